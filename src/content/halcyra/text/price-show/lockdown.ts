// What a killer hears on the empty stage. Off the air Vexalon is small and quick, and sells nothing.
import { isKillingRoute } from '#content/common/story/run';
import { heardBefore } from '#content/common/text/heard';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { dark, notice, ring, vexalon } from '../lines';

/** What Vexalon says into the silence. A player who has heard it in another life gets less of it. */
const remark =
  (first: readonly string[], again: string) =>
  (times = 0): string[] =>
    vexalon(...(times ? [again] : first));

/**
 * The ringing entries, moneyX1, moneyX5a and moneyX5b, each open a call, and the vexalon lines
 * without a ring carry one on. The moneyT entries are functions made by remark: moneyT5() gives
 * both lines about the plant, moneyT5(1) the single short one. Their times follow the fifteen
 * minutes promised in moneyX2b, counting up to ten and then down from two, so a change to that
 * span touches them all. Endings come in pairs: X4a and X5a belong to the switch, X4b and X5b to
 * waiting it out.
 */
export const lockdown = {
  moneyX1: [ring, ...vexalon("Hello. It's me. That was the floor. I pulled it in, on both sides.")],
  moneyX2a: vexalon(
    'This would have been the second show. Four players. I asked around.',
    "No one could come. Most of them couldn't because of you.",
  ),
  moneyX2b: vexalon(
    'In fifteen minutes the floor comes back. Nothing else happens. No one gets hurt.',
    "The red switch up there does it right away. It's a step too high for you. I measured.",
  ),
  moneyX3: heardBefore(
    'ga_tavrinMoneyX3',
    [
      ['huh', 'Fifteen minutes? That is his weapon?'],
      ['smirk', 'He measured you, $(name). He forgot to measure us both.'],
    ],
    [['ohReally', 'The step again. He still has not measured us both.']],
    [['ohReallyClosed', '...The step.']],
  ),
  moneyX4: heardBefore(
    'ga_tavrinMoneyX4',
    [
      ['plain', 'Well? Climb up. We make an excellent ladder.'],
      ['focusSide', 'Or wait, if you would rather listen to him.'],
    ],
    [['plainClosed', 'You know where our shoulders are.']],
  ),

  moneyT1: remark(
    ["That's half a minute. You're doing very well. Most people have hit something by now."],
    "Half a minute. You've stood here before, haven't you? You stand like it.",
  ),
  moneyT2: remark(
    ['I sat down here to practice once. No lights. I did the applause myself.', 'I was pretty good.'],
    'I still do my own applause.',
  ),
  moneyT3: remark(
    ["There's a desk with a cushion. It was for you. You'd have been player three."],
    'Player three. The cushion is still there.',
  ),
  moneyT4: remark(
    [
      "Two minutes. Behind me they're carrying boxes to the boat. That's what the time is for.",
      "I thought I'd just say it.",
    ],
    "They're carrying boxes. You know that. You let them go, or you didn't.",
  ),
  moneyT5: remark(
    ['Five minutes. One of them went back for a plant.', 'I shouted at him. On the phone I can shout.'],
    'Five minutes. He went back for the plant again.',
  ),
  moneyT6: remark(
    ['Ten. You could have been up here long ago. Why do you stay?', "Don't tell me. I'd just build a show around it."],
    'Ten. I never found out why you stay.',
  ),
  moneyT7: remark(
    ['Two minutes left. The boat is full. It sits low in the water.'],
    'Two minutes. The boat sits low again.',
  ),
  moneyT8: remark(['One minute left. They have gone. I can see the light from here.'], 'One minute. There they go.'),
  moneyT9: remark(
    ["Half a minute. I'd like to say something kind. I don't have a card for it."],
    'Half a minute. Thank you. Probably.',
  ),

  // The switch, or the whole quarter of an hour.
  moneyX4a: dark(['smirk', 'There. The floor comes back. Like a dog.']),
  moneyX4b: dark(['ohReally', 'Fifteen minutes. We stood still, and the floor came to us.']),
  moneyX5a: [ring, ...vexalon("You found the switch. I should have hung it higher. I can't reach higher.")],
  moneyX5b: [ring, ...vexalon('You waited. All of it. I told them to row slowly.')],
  moneyX5c: vexalon("There's one stage left, and then it's just me. I'll put the lights on."),
  moneyX6a: dark(['plain', 'He is afraid. One hears it between the words.']),
  moneyX6b: dark(['focusSide', 'And yet he always picks up the phone.']),
  moneyX7: dark(['plain', 'Come down from there. No. Not like th...']),
  moneyX8: dark(['plainClosed', 'We have lost time. Let us go and find it.']),
};

/** The switch is pressed from behind its desk. */
export const kneeling = {
  // Gives the answer for a switch that is examined from the wrong place, and presses nothing
  // itself. The first test that fits wins. isUp tells whether the player already stands at the
  // height of the desk, and so whether the advice is to walk round it or to climb first.
  m2switch: (isUp: boolean) => {
    // Has to come first: the lines below speak of what "we" wanted, which suits a killing run and
    // no other.
    if (!isKillingRoute()) return notice('A red switch, for whoever stands behind it.');
    // Tested before the advice, or a player who is past this point would still be sent behind the
    // desk. The stage at.opera itself already counts as past.
    if (SAVE.data.n.plot >= at.opera) return dark(['plainClosed', 'It has done what we wanted. Leave it.']);
    return dark([
      'plain',
      isUp ? 'Not from the side. Go behind the desk.' : 'Not from down here. We have to get up there.',
    ]);
  },
  // Takes up the offer of a ladder from moneyX4 and ends by asking for another climb. It reads no
  // state, so repeating it is harmless.
  kneeler: () => dark(['booped', 'W-we were testing your helmet. It holds. Now climb.']),
  // The next step after the climb. It names the same goal that m2switch gives when isUp is true.
  kneeler2: () => dark(['plain', 'Now go behind that desk and press the red thing.']),
};

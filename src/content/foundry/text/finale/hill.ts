import { isKillingRoute, isOsbrickDoomed, killCount } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { respecc } from '../../story';
import { osbricksReport } from '../../story/report';
import { helmet, nereth } from '../lines';

/** Whether Nereth has seen the player walk away from Bimm, who needed them. */
const hasBetrayed = () => SAVE.data.b.f_state_bimm_betray;

/** Whether Nereth has come with something worse than a song. She won't say what before the player sees her face. */
const isGrave = () => killCount() > 0 || hasBetrayed();

/** What Nereth has read about a player who has killed nobody, and what she makes of it. */
const judged = (): readonly [report: string, advice: string] =>
  osbricksReport() === 'young'
    ? ['Osbrick filed a report on you. One word. It said: young.', 'So grow UP and lift your SHIELD when I say so!']
    : ['Osbrick filed a report on you. One word. It said: polite.', 'So be polite and lift your SHIELD when I say so!'];

/** Nereth speaks from the hill above the last bridge. */
export const hill = {
  nerethfinal1a: () => {
    if (isOsbrickDoomed()) return helmet('{#x1}Stop there.');
    return hasBetrayed()
      ? helmet('{#x1}So here you are.', '{#x2}I took the boy home. He said thank you. He has never been so polite.')
      : helmet(
          isGrave()
            ? '{#x1}STOP there, human. I know your steps by now.'
            : '{#x1}STOP there, human! The spot under your feet is yours. I measured it.',
          '{#x2}I have been writing this for nine years.',
        );
  },
  nerethfinal1b: () => [
    ...helmet('{#x3}My ballad is about the seventh guest. The king has six. He is waiting for you.'),
    ...(respecc()
      ? helmet('{#x4}You beat everyone I have, and they all walked home! Who DOES that?')
      : helmet("{#x4}It's only missing the last verse. That one is a FIGHT.")),
    ...helmet(isGrave() ? "{#x5}I'll count us in anyway." : '{#x5}Let me count us in!'),
  ],
  // One for each beat, so there is no time to read much.
  nerethfinal1c: () => helmet('{*}ONE hill!'),
  nerethfinal1d: () => helmet('{*}TWO voices!'),
  nerethfinal1e: () => helmet(hasBetrayed() ? '{*}THREE of us, once!' : '{*}THREE spears!'),
  nerethfinal1f: helmet('{*}And FOUR!'),
  nerethfinal1g: () =>
    isGrave()
      ? nereth(
          ['pensive', "There. Now you can see who you're fighting."],
          ['pensive', 'No one wears a helmet in a last verse.'],
        )
      : nereth(
          ['beingAwesomeForTenMinutesStraight', "There! Now you can see who you're FIGHTING!"],
          ['imOntoYouPunk', 'No one wears a helmet in a last verse.'],
        ),
  // To a player who has killed nobody. The others are read a list.
  nerethfinal2a: () =>
    hasBetrayed()
      ? nereth(
          ['pensive', 'Everyone you met got home. I asked them all.'],
          ['grrSide', 'Then a boy needed ONE hand. I have no rhyme for that.'],
          ['imOntoYouPunk', "You get a SHIELD. Walk on when you're ready."],
        )
      : respecc()
        ? nereth(
            ['laughcrazy', "Do you know how long I've waited for someone who HITS BACK?"],
            ['pensive', 'And all of them are alive. I knocked on every door and asked.'],
            ['uwu', "Don't you dare go easy on me!"],
            ['imOntoYouPunk', "Walk on when you're ready, second voice. I'm coming DOWN!"],
          )
        : nereth(
            ['pensive', 'I asked about you, all along your road.'],
            SAVE.data.n.bully > 0
              ? ['sus', 'Some say you LISTEN. Some say OW. All of them got home.']
              : ['sus', 'They say you LISTEN. Even to the ones with the teeth.'],
            ['pensive', judged()[0]],
            ['sweating', 'That makes it a much harder verse to write.'],
            ['beingAwesomeForTenMinutesStraight', judged()[1]],
            ['imOntoYouPunk', "Walk on when you're ready, second voice. I'm coming DOWN!"],
          ),

  // With Osbrick dead there is no song. From x1 to x11 Nereth turns: down, right, down, right, down, right, left, down,
  // left, up, down.
  nerethfinal2c1: helmet(
    'Osbrick reports at noon. He comes early and waits outside until it is noon.',
    'Today I opened the door, and there was only the road.',
  ),
  nerethfinal2c2: () =>
    nereth(
      ['youKilledHim', '{#x1}There was a page in my box. He must have sent it the day before.'],
      ['youKilledHimSide', '{#x2}It was about you. It had one word on it.'],
      ['youKilledHimPensive', '{#x3}It said: polite.'],
      ['youKilledHimSide', '{#x4}I frame all his reports. I have a whole wall of them.'],
      ['youKilledHimSmile', '{#x5}He thinks I do that for everyone.'],
      ['youKilledHimSide', '{#x6}He cooked for two every evening. {#x7}I always meant to go.'],
      ['youKilledHimStare', "{#x8}I had a ballad for today. I'm not going to sing it."],
      ['youKilledHimPensive', '{#x9}You will have a shield. {#x10}He would have wanted the form filled out.'],
      ['youKilledHimStare', "{#x11}Walk on when you're ready."],
    ),

  nerethfinal3: () => {
    if (isKillingRoute()) return helmet("That's far enough.");
    if (isOsbrickDoomed()) return nereth(['youKilledHimStare', "That's far enough."]);
    // She has just read out who is missing, or has spoken of Bimm.
    if (isGrave()) return nereth(['grr', "That's far enough."]);
    return respecc()
      ? nereth(['laughcrazy', 'At LAST! Hit me the way you hit THEM!'])
      : nereth(['laughcrazy', 'And the second voice comes in... NOW!']);
  },
  // Nereth is cut off by her own arrival.
  nerethfinal3x: helmet('Shield {#x1}up!'),
};

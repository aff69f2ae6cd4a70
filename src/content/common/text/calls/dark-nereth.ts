// Nereth is queen. Tessop calls from a pay phone in the thrift shop, on a line that two others are listening to.
import type { Facts } from './facts';
import { type Caller, click, ring, tessop } from './lines';

/**
 * One of the two who listen in. Each line becomes a string of its own, in the order given, with
 * the font size, the speaker basic, the color and the asterisk in front. pink('No!') gives a list
 * with one string, and two lines give two, each with the whole prefix. They never say their names
 * and both use the speaker basic, so the color is what tells them apart. Tessop's lines come from
 * a helper that also takes a face; these two have none.
 */
const pink = (...lines: string[]) => lines.map(line => `<32>{#p/basic}{@fill=#ffbbdc}* ${line}`);
/**
 * The same for the other voice, in its own color. The three dots and the small letters are not
 * added here. They are part of the lines, so a new line has to bring them along.
 */
const violet = (...lines: string[]) => lines.map(line => `<32>{#p/basic}{@fill=#d4bbff}* ${line}`);

/** What Nereth builds for the dead, and for the living. */
function works({ morvena, osbrick: hasOsbrick }: Facts): string[] {
  // Two independent choices make four versions. Morvena alive gets a lamp, and dead a bench;
  // Osbrick alive inspects everything, and dead he gets a gate on his road. The remark in between,
  // that they're ugly, has to fit the lamp as well as the bench. "She" is Nereth from the first
  // line on, so this can only follow where Tessop has just told what Nereth builds.
  return [
    ...(morvena
      ? [
          ...tessop(
            ['IDK3', "She got carried away. She built a lamp for a lady who's alive."],
            ['WTF', "It's in the Outlands. You can see it from h-here."],
          ),
          ...pink('So THAT is why I wake up at four!'),
          ...violet("...it's a kind thought. with a lot of watts."),
          ...tessop(
            ['IDK2', 'The lady wrote back. She said: thank you, dear.'],
            ['garbo', 'And: now you can all see where to come for tea.'],
          ),
        ]
      : [
          ...tessop(
            ['IDK3', 'She built a bench for a lady in the Outlands.'],
            ['WTF', 'No one here knew her. But she always wrote to ask if we were w-warm.'],
          ),
          ...pink('We sat on it! It tips over!'),
          ...violet('...you have to sit on both ends. then it works.'),
          ...tessop(['IDK2', "Nereth says that's what it's for."], ['garbo', "She'd wanted it to be straight."]),
        ]),
    ...violet("...they're ugly. i walk past them every day. on purpose."),
    ...(hasOsbrick
      ? tessop(
          ['neutralSweat', 'Osbrick inspects them all. He always says: APPROVED.'],
          ['IDK3', 'At night he comes back and tightens the screws.'],
        )
      : tessop(
          ['neutralSweat', "She built a gate on Osbrick's road. It says: HALT, AND SIT."],
          ['uhButHeresTheDeal', 'There is no chair. She stands there sometimes.'],
        )),
  ];
}

/**
 * The coin sets the order: ninety seconds in a, then eighty, sixty, thirty and ten, until pink
 * puts in another. The parts that vary come after that, so the countdown stays the same however
 * long works turns out. Nereth's crown and the machine taken apart are stated without a check, so
 * this call needs her alive and Vexalon dead. The kills only choose the last report: at 19 people
 * ask about the player, at 20 how many are left. Tessop hangs up before the end, and the two
 * others keep the line open until the click.
 */
export const dark_nereth: Caller = facts => ({
  a: [
    ...ring,
    ...tessop(
      ['yupEverythingsFine', 'Hello! This is the office of Her Majesty!'],
      ['smarmy', "She thinks I'm ordering spears."],
      ['welp', 'This is a pay phone. One coin is ninety seconds.'],
      ['cutscene1', 'I have one coin.'],
    ),
  ],
  b: [
    ...tessop(
      ['yeahYouKnowWhatsUpCenter', 'So. Nereth is the queen.'],
      ['yeahYouKnowWhatsUp', "She didn't want to be. But no one else could lift the crown."],
      ['cutscene2', "The king left it behind. He's flying six guests home."],
      ['smileSweat', 'She has one law. It says: shoes OFF.'],
    ),
    ...pink('Did you hear that? Shoes off!'),
    ...violet("...and that's how he lost the other toe."),
    ...tessop(['smarmyAggressive', 'Is there someone on this line?']),
    ...pink('No!'),
    ...violet('...never was.'),
    ...tessop(
      ['IDK2', "Eighty seconds. I'll talk faster."],
      ['theFactIs', 'I build machines. You met one of them. He had legs, and a show.'],
      ['uhButHeresTheDeal', 'I built him because someone wanted so badly to be looked at.'],
      ['neutralSweat', 'You looked at him. Then you took him apart.'],
      ['garbo', 'I have his screws in a jar.'],
      ['garboCenter', "One's still missing. I keep going back for it."],
    ),
    ...pink('Oh, the poor thing! Is she crying?'),
    ...violet("...that's the line. it crackles."),
    ...tessop(
      ['whyOhWhy', "It's not the line."],
      ['garboCenter', 'Sixty seconds.'],
      ['garbo', "I keep trying to do the math. I'm good at math."],
      ['neutralSweat', "One: you're a child."],
      ['garbo', 'Two: no one stopped you.'],
      ['garboCenter', 'Three: I watched all of it, on forty cameras.'],
      ['garbo', 'Then I draw a line and add it up.'],
      ['cutscene3', 'It never comes to what happened.'],
      ['IDK2', 'I tried it backward, too.'],
    ),
    ...pink('Maybe she forgot to carry the one.'),
    ...violet('...somebody should carry that girl.'),
    ...tessop(['smarmyAggressive', 'I can HEAR you.']),
    ...pink("We're not here, dear!"),
    ...tessop(['neutralSweat', "Thirty seconds. And I haven't even asked you."]),
    ...violet('...asked what?'),
    ...tessop(
      ['WTF2', "That's what I'm t-trying to say!"],
      ['nervousLaugh', "It isn't: why. Everyone asks why."],
      ['cutscene2', 'Why is such a big word. You can hide behind it.'],
      ['thatSucks', 'I want to know when.'],
      ['FR', "At which door? I've watched the tapes. You opened so many."],
      ['welp', 'Most of them you just opened, like anyone.'],
      ['garbo', "There's one where you wait a little before you go in."],
      ['garboCenter', 'Was it that one?'],
    ),
    ...pink('Oh.'),
    ...violet('...oh.'),
    ...tessop(['neutralSweat', 'Ten seconds.'], ['WTF', "There's more. It's on the b-back of the page."]),
    ...pink('Wait, dear! I have a coin!'),
    ...violet("...that's for our cake."),
    ...pink("Then we'll look at the cake! Go on!"),
    ...tessop(
      ['IDK3', "Th-thank you. Whoever you aren't."],
      ['yeahYouKnowWhatsUp', "Nereth doesn't ask anything. She can't sit still for that long."],
      ['cutscene2', "She builds things. One for everyone who's gone."],
      ['smileSweat', "She's very bad at it. I hold the nails."],
      ['inquisitive', "So far she's hit two nails, and me."],
    ),
    ...works(facts),
    ...(facts.kills > 19
      ? tessop(
          ['welp', 'People ask me how many are left.'],
          ['uhButHeresTheDeal', 'I say: enough.'],
          ['FR', 'Then they look around. You can see a long way now.'],
          ['inquisitive', 'What would you have said?'],
        )
      : tessop(
          ['welp', 'People ask me about you. I tell them the facts.'],
          ['uhButHeresTheDeal', 'They say: yes, but what were they like?'],
          ['cutscene3', 'I say: they stopped to look at every single lamp.'],
          ['FR', "That's a fact, too. I hate that one."],
        )),
    ...tessop(['cutscene1', "So that's my question. Which door was it?"]),
    ...pink('They need an address, dear! For the answer!'),
    ...violet('...thrift shop. phone on the left. behind the hats.'),
    ...tessop(['yupEverythingsFine', 'I have to go. I still have to order spears!']),
    ...pink('We wrote it down for you! Forty! With ribbons!'),
    ...violet('...she hung up. the human is still there.'),
    ...pink('Then say something, child! Anything!'),
    ...violet("...let them. i've put in another coin."),
    ...click,
  ],
});

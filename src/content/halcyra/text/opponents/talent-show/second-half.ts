// Rounds five to seven: dancing, and the mad dummy, a partner without legs. Then the verdict, and what comes after it.
import { isKilled } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { dummy, host } from './lines';

/**
 * Holds the dancing and the verdict. Turn 7 splits after turn7a into three courses that exclude
 * each other: turn7b1 to turn7g2 with a furious dummy, turn7h to turn7m with a willing one, and
 * turn7n to turn7o2 with nothing but a letter. After the letter there is no dance, so turn7statusX
 * stands in for turn7status. The dummy's speaker name is 'basic}{~', which closes its tag early
 * and opens another: dummy('YOU.') gives "<18>{#p/basic}{~}YOU." The keys marked MD1 and MD2 are
 * the dummy's own words on a good and a poor second dance.
 */
export const secondHalf = {
  turn6: host('Next round: DANCING!', 'Catch the moves, and your hips will know!'),
  turn6react1: host('Thirteen viewers! One is dancing with a lamp!'),
  turn6react2: host("The floor moved! You didn't, but the FLOOR did!"),
  turn6status: status({ alone: 'Tessop grades your feet. The left one gets eighty percent.' }),

  turn7a: host('You need a partner!', 'With rhythm, and a TEMPER!'),
  // The mad dummy has heard what the player did to Morvena.
  turn7b1: dummy('YOU.'),
  turn7b2: dummy('You came here to DANCE?'),
  // Asks at the call whether Morvena was killed. Any other outcome counts as having walked out on
  // her, so this course fits only a player who did one or the other. A misspelled name in the
  // string could pick the wrong reproach.
  turn7b3: () =>
    dummy(
      isKilled('wastelands_morvena')
        ? 'I KNOW what you did to the lady with the DUSTER!'
        : 'You WALKED OUT on the lady with the DUSTER!',
    ),
  turn7c: host("That's not on my card."),
  turn7d1: dummy('Write it down.'),
  turn7d2: dummy('In BIG letters!'),
  turn7e: host('This is a family show.'),
  // Puts the same question as turn7b3 and needs the same name in the string. If only one of them
  // were changed, the dummy could accuse the player of a killing and then speak of her as alive.
  turn7f: () => dummy(isKilled('wastelands_morvena') ? 'She was FAMILY.' : "She's FAMILY."),
  turn7g1: host('Music. Please. Any music.'),
  turn7g2: dummy('I LEAD!'),
  // The mad dummy has nothing against the player but the usual.
  turn7h: dummy('Is it on? Am I ON?'),
  turn7i: host("You're live! Say something nice!"),
  turn7j1: dummy('NICE? After forty years of being HIT?'),
  turn7j2: dummy('...Hello, cousins.'),
  turn7k: host('And can you dance?'),
  turn7l1: dummy('I have no LEGS!'),
  turn7l2: dummy('...I sway.'),
  turn7l3: dummy('I sway a LOT!'),
  turn7m: host('He SWAYS! And he has no LEGS!'),
  // The mad dummy has nobody left to be angry for.
  turn7n: host('Our guest has sent a letter.', '"I am not angry anymore."', '"There is nobody left to be angry for."'),
  // A function without a choice in it, between two finished lists. It has to be called, and it
  // makes sense only after turn7n has read the letter aloud.
  turn7o1: () => host('...Nice handwriting. For someone without hands.'),
  turn7o2: host('No singer and no dancer.', 'That leaves me with a lizard.'),
  turn7statusX: status({ alone: 'Nobody says another word about the letter. It was a good letter.' }),
  turn7react1: host('What a pair! He led, you lived!'),
  turn7react2: host('He dances like someone owes him money!'),
  turn7status: status({ alone: 'The dummy complains to the jury. The dummy IS the jury.' }),

  turn8a1: host('Again! He stopped shouting! He likes it!'),
  turn8a2: host('Again! He says you dance like a target!'),
  turn8react1: host('They moved as one! As one and a half!'),
  turn8react2: host("I've seen furniture argue like that!"),
  turn8reactMD1a: dummy("That's just a TEAR! In my FABRIC!"),
  turn8reactMD1b: dummy('Forty years, and THAT is my partner?'),
  turn8reactMD2a: dummy("She'd have clapped. I WON'T."),
  turn8reactMD2b: dummy('You dance like you say GOODBYE! BADLY!'),

  turn8end1a: host('The jury has voted! It says: YES! All of it!'),
  turn8end1b: host('You started like a chair and ended like a star!'),
  // The name in $(…) is plain text to TypeScript, because the string has single quotes. The page
  // leaves here as "<18>{#p/vexalon}$(moniker1u)! Almost as good as ME!" and still needs the name
  // put in before it is shown.
  turn8end2a: () => host('$(moniker1u)! Almost as good as ME!'),
  // Uses the same placeholder as turn8end2a, so whatever fills in the name has to do so for both.
  turn8end2b: () => host('$(moniker1u)! Even the beat fears you!'),
  turn8end3a: host('You started as a singer! Then came the dancing!'),
  turn8end3b: host('The jury has asked for another jury!'),
  turn8end4: host('"And now: the LAST number."'),
  turn8end5: host('It has never been shown! There are reasons!'),
  turn8end6: host('E-LEC-TRI-CI-TY!'),
  turn8status: status({ alone: "Something hums below the stage. It isn't in tune with anything." }),
};

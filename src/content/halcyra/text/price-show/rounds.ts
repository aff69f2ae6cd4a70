// Three prizes. What each of them costs can be worked out from what Vexalon lets slip.
import { isSullimoopHurt } from '#content/common/story/run';
import { bimm } from '#content/common/text/lines';
import { iRespeccYourVilliany, isCaptainMissed, isTessopGlad } from '../../story';
import { isBimmAway, isBimmSubdued, isGraduate } from '../../story/panel';
import { ask, nereth, tessop, think } from '../lines';
import { host, sullimoop, yibb } from './lines';

/**
 * Each prize uses the same letters: a gives the clues, b and c reveal the price, d is a lost
 * round, e a won one, and f and g are ties lost and won by who spoke first. The sums are 100 - 10
 * - 10 = 80, 3 × 80 + 10 = 250 and 1000 - 1 = 999. A clue in a and the price in c have to be
 * changed together. Only d has to be called; the others are finished arrays.
 */
export const rounds = {
  moneyItem1: {
    a: host(
      ['points', 'Prize ONE! The VXO RADIO! It gets one station! MINE!'],
      ['flies', 'New, it cost a HUNDRED. Then I dropped it. TWICE.'],
      ['waits', 'Each time it got TEN cheaper. So what does it cost NOW?'],
    ),
    b: host(['gasps', 'All the numbers are in! And the price IS...']),
    c: host(['gasps', 'EIGHTY!'], ['pouts', 'And ten LESS if I drop it AGAIN!']),
    // isTooHigh tells apart the two ways to lose without a tie. At a price of 80, a guess of 81 is
    // too high, however near it is; a guess of 70 loses to someone's 75 and gets the other line.
    d: (isTooHigh: boolean) =>
      isTooHigh
        ? host(['pouts', 'Player THREE was too HIGH! No RADIO! Try HUMMING!'])
        : host(['pouts', 'Someone was CLOSER than player THREE! No RADIO! Try HUMMING!']),
    e: host(['laughs', 'Player THREE is CLOSEST! The RADIO moves in with a HELMET!']),
    f: host(['pouts', 'A TIE! The FIRST one to say it wins! That was NOT player THREE! No RADIO!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST, and wins the RADIO!']),
  },
  moneyItem2: {
    a: host(
      ['points', 'Prize TWO! VXO FIREWORKS! Three ROCKETS in one BOX!'],
      ['flies', 'A rocket costs EIGHTY. The box costs TEN. It has a handle.'],
      ['gasps', 'What does it ALL cost? Hurry! One of them is TICKING!'],
    ),
    b: host(['waits', 'It was my WATCH. And the price IS...']),
    c: host(['gasps', 'TWO HUNDRED AND FIFTY!'], ['laughs', "I'm just selling it to get it out of the BUILDING!"]),
    // The same split for a price of 250. Forgetting the box gives 240, which is not too high, but
    // 245 would beat it.
    d: (isTooHigh: boolean) =>
      isTooHigh
        ? host(['pouts', 'Player THREE was too HIGH! No BANG tonight!'])
        : host(['pouts', 'Someone was CLOSER than player THREE! No BANG tonight!']),
    e: host(['laughs', 'Player THREE is CLOSEST! The ROCKETS are yours! Now RUN!']),
    f: host(['pouts', 'A TIE! The FIRST one to say it wins! That was NOT player THREE! No BANG tonight!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST! The ROCKETS are yours! Now RUN!']),
  },
  moneyItem3: {
    a: host(
      ['waits', 'The LAST prize. PURRLA. There were thousands of her. They are all SOLD.'],
      ['flies', 'She would cost a THOUSAND. But no one pays a THOUSAND for a doll.'],
      ['points', 'So we took ONE off! Now EVERYONE does! What does she cost? Take your TIME!'],
    ),
    b: host(['waits', 'No one BREATHE! I never do! And the price IS...']),
    c: host(['gasps', 'NINE HUNDRED AND NINETY-NINE!'], ['laughs', "That's NOTHING! That's not even a THOUSAND!"]),
    // Here the round number is the trap: 1000 is one above 999, and so it gets the line for too
    // high.
    d: (isTooHigh: boolean) =>
      isTooHigh
        ? host(['pouts', 'Player THREE was too HIGH! So LONG, PURRLA!'])
        : host(['pouts', 'Someone was CLOSER than player THREE! So LONG, PURRLA!']),
    e: host(['laughs', 'Player THREE is CLOSEST, and wins PURRLA! No one is CLAPPING! We ALL wanted her!']),
    f: host(['pouts', 'A TIE! The FIRST one to say it wins! That was NOT player THREE! Oh, PURRLA!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST! PURRLA is going HOME!']),
  },

  moneyItemPut1: think('You get the VXO Radio. It is still warm from the lights.'),
  moneyItemPut2: think('You get the VXO Fireworks. You put them away very, very slowly.'),
  moneyItemPut3: think('You get the Purrla Doll. Everybody looks at you.'),
  moneyItemPut4: host(['pouts', "Your pockets are FULL! We'll leave it lying around! You'll trip over it!"]),

  moneyHelper: 'It costs: $(x)G\n← → Change     [Z] Say it',

  // One desk too many.
  moneyFinal0a: () =>
    iRespeccYourVilliany()
      ? host(['points', 'One prize left, and one player too MANY! Player ONE! That was GREAT! Goodbye!'])
      : host(['points', 'One prize left, and one player too MANY! Player FOUR! That was GREAT! Goodbye!']),
  // Spoken by whoever moneyFinal0a has just sent away, so the first test has to match the one
  // there. Nereth leaves desk one; in the other case desk four leaves, and the remaining tests
  // find out who stands at it. The Captain's talk about rules in moneyFinal0c and moneyFinal0d
  // follows Nereth's protest alone.
  moneyFinal0b: () => {
    if (iRespeccYourVilliany()) return nereth(['angryTomato', "GOODBYE? I'm still WARMING UP!"]);
    // Comes before the test for an absent Bimm, as in the opening, so that a Yibb who has studied
    // keeps the slow way of talking.
    if (isGraduate()) return yibb('Goodbye. I have. An exam.');
    if (isBimmAway()) return yibb('I left the shop open goodbye!');
    if (isBimmSubdued()) return bimm(['neutral', 'Thank you for having me.']);
    return bimm(['serene', 'I LOST! On TELEVISION!'], ['aww', 'Did you see? I was so close to the front!']);
  },
  moneyFinal0c: host(['waits', "It's in the RULES, Captain."]),
  moneyFinal0d: nereth(
    ['pensive', 'Rules?'],
    ['beingAwesomeForTenMinutesStraight', "I LOVE rules! I'm going home RIGHT now!"],
  ),
  // Counts who is left after two departures. If Nereth played, desk two went after the vote and
  // desk one just now, which leaves the player and desk four. If Gribb played, he went after the
  // vote and desk four just now, which leaves the player and Sullimoop.
  moneyFinal1: () => {
    if (!iRespeccYourVilliany()) return host(['gasps', 'And then there were TWO! Player THREE, and a GHOST!']);
    // The guest from the shop and Bimm need different words here, but whether Yibb has studied
    // makes no difference to the announcement.
    if (isBimmAway()) return host(['gasps', 'And then there were TWO! Player THREE, and a SHOPKEEPER!']);
    return host(['gasps', 'And then there were TWO! Player THREE, and a very small FAN!']);
  },
  // The rival from moneyFinal1 sees the prize. Without Nereth that is Sullimoop, and desk four is
  // not asked about at all.
  moneyFinal2: () => {
    if (!iRespeccYourVilliany()) return sullimoop("Oh. It's Purrla.");
    if (isGraduate()) return yibb('That is. Purrla. I need. A chair.');
    if (isBimmAway()) return yibb("It's PURRLA it's PURRLA it's PURRLA!");
    return bimm(['starstruck', "It's PURRLA! The REAL one! First time I'm in a room with her!"]);
  },
  moneyFinal3: host(['gasps', 'WAIT! Is that the TELEPHONE? We have a TELEPHONE?']),
  // The call that moneyFinal3 announces. moneyFinal6 is for a show in which the telephone stays
  // silent.
  moneyFinal4: () => {
    // Goes before the question of Tessop's mood: if the captain is missed, the line about the
    // patient is used whether or not Tessop is glad.
    if (isCaptainMissed())
      return tessop(['theFactIs', "Is that Purrla? I'd pay anything. I have a patient who'd hug her."]);
    return isTessopGlad()
      ? tessop(
          ['shocked', "Is that P-PURRLA? Don't let them TOUCH her! Not with those GLOVES!"],
          ['nervousLaugh', "I'll pay d-double! Ninety percent of d-double!"],
        )
      : tessop(
          ['side', "I only turned on the TV so it wouldn't be so quiet."],
          ['neutralSweat', "But that's Purrla. I'd pay a lot for her."],
        );
  },
  moneyFinal5: host(['pouts', 'PAY for it? This is a PRICE show! No one PAYS!']),
  // Nobody phones.
  moneyFinal6: host(
    ['waits', 'At this point someone always calls.'],
    ['waits', '...'],
    ['flies', "We'll go on, then."],
  ),

  // The way Sullimoop asks depends on whether he has been hurt, but the promise is the same. A yes
  // leads to moneyWhisper2a, where he means to guess badly, and a no to moneyWhisper2b, where he
  // plays to win. This needs Sullimoop among the last two, so it belongs to the show with Gribb. A
  // promise that is kept is taken up again in sullchat0.
  moneyWhisper1: () =>
    ask(
      isSullimoopHurt()
        ? sullimoop(
            'Hello. This is a whisper. I know. We are not on speaking terms.',
            "But if you win her... she'd have somewhere to sit, at my place.",
          )
        : sullimoop(
            "Hello. This is a whisper. You needn't turn around.",
            'If you win her, may I have her? I only play to walls. She has a face.',
          ),
      'Promise Sullimoop the doll?',
    ),
  moneyWhisper2a: sullimoop("Thank you. I'll guess something silly. Then you'll win."),
  moneyWhisper2b: sullimoop("That's all right. I'll have to win her myself."),
  moneyWhisper3: host(['pouts', 'No WHISPERING! My microphone gets JEALOUS!']),
  moneyWhisper4: sullimoop("We weren't. I always sound like this."),

  // Sullimoop has gone before the lights were off.
  moneyTrash1: host(['gasps', 'Player TWO has left! Through the SCENERY!']),
  moneyTrash2: host(['waits', "...He didn't leave a hole. That's manners."]),
};

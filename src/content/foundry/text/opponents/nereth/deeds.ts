// What the player tries on Nereth, the captain, and what comes of it.
import { isKillingRoute } from '#content/common/story/run';
import { isGrieving, respecc } from '../../../story';
import { done, says, told } from './lines';

/**
 * Four entries are functions, name, act_check, earlyChallenge and spaghetti2, because they depend
 * on how the run has gone and have to ask at the moment of use. The others are built once, when
 * the module loads. Where a letter or an x marks a variant, as with epiphaNOPEx, the choice is
 * left to whoever picks the key.
 */
export const deeds = {
  // Asks the same question as act_check below, so her name and the numbers shown for her change
  // together.
  name: () => (isKillingRoute() ? '* Nereth, Still Here' : '* Nereth'),
  // The numbers are part of the text, 8 and 5 on the killing route and 5 and 0 otherwise. Changing
  // them here changes what the player reads and nothing else.
  act_check: () =>
    isKillingRoute()
      ? told('NERETH - ATK 8 DEF 5\n* Should have fallen. Has decided against it.')
      : told('NERETH - ATK 5 DEF 0\n* Has a song about this fight. It has no end yet.'),

  // Pleading slows Nereth, as long as the player's hands say the same.
  pleadText1: done('You ask her to slow down. You were the one who asked for this.'),
  pleadText2: done('You ask her to stop. She throws gently and hopes you think it was the wind.'),
  pleadText3: done('You ask her to stop. She looks at what your hands have done.'),
  pleadText4: done('You say please. She says no. It takes her a while.'),
  // Once Nereth is in earnest, and then to a player who asks again. The last one stays.
  pleadText5: done("You ask her to stop. She isn't going easy on you anymore."),
  pleadText5b: done('You ask her to stop. She asks if that is the second voice.'),
  pleadText5c: done('You ask her to stop. She has used that line already. It was good.'),
  pleadText5d: done('You ask what would make her stop. She thinks about it and throws while she thinks.'),
  pleadText5e: done('You ask her to stop. "I CAN\'T," she says. "It\'s my song. YOU could go."'),
  pleadText5f: done('You say please. "Turn AROUND," she says. "See? No one in your way."'),
  pleadText6: done('You tell her to lie down. She would have to get up again.'),
  pleadText7a: done("You say that's enough. She takes it as praise and throws faster."),
  pleadText7b: done('You ask her to stop. Neither of you believes it.'),
  pleadText7c: done('You ask her to stop. "To stop holding BACK?" she asks.'),
  pleadText8: done('You ask the helmet to stop. It was built not to hear that.'),

  challengeText1: done('You wave her closer. She was going to come anyway.'),
  challengeText2: done("You ask if that was all. It wasn't. The spears get faster."),
  challengeText3: done('You yawn. She throws as fast as she can.'),
  challengeText4: done('You tell her to skip the lesson.'),
  challengeText5: done("You wave her closer. She can't throw any faster."),
  challengeText7: done("You wave the helmet closer. It isn't here to play."),
  // Three answers to a player who wants to skip the lesson. The tests run from the narrowest mood
  // to the plain case, and each returns at once, so exactly one of them is heard.
  earlyChallenge: () => {
    // Grief comes first and settles it. If respecc() held as well, the cheerful lines about page
    // nine would otherwise be heard in the middle of mourning.
    if (isGrieving()) return says(['stern', 'No lesson. He would have insisted on one.']);
    // The ordinary answer, for a player who is neither mourned at nor respected.
    if (!respecc()) return says(['startled', 'Skip the LESSON?'], ['keen', 'Page nine! At a run!']);
    // Reached when she isn't grieving and respecc() holds. Her words about everyone limping home
    // would be wrong in the two cases above.
    return says(
      ['rival', 'You beat everyone, and they all limp HOME.'],
      ['laughing', "Then I won't hold back! Page nine! At a run!"],
    );
  },

  spaghetti1: done('She knows that smell and throws more gently.'),
  // She drops her guard in both versions; the route decides whether she does it fondly or with
  // bared teeth. spaghetti1 needs no such choice and stays a fixed text.
  spaghetti2: () =>
    isKillingRoute()
      ? done('She knows that smell. She forgets her guard and bares her teeth.')
      : done("She knows that smell. It's the last there will be. She forgets her guard."),
  artifact: done('She has sung about it. In the song it is taller.'),
  epiphaNOPE: says(['doubtful', 'You READ how this ends?'], ['fierce', "I write the endings here, and I'm not DONE!"]),
  epiphaNOPEx: says(['sad', 'You read how this ends.'], ['stern', "It ends without him. That's all I need to know."]),

  // Nereth to a player who beats everybody and kills nobody.
  respeccTalk1: says(['startled', 'Stop. STOP! Shield down. No more spears today.']),
  respeccTalk2: says(
    ['thoughtful', 'Everyone you met has a bruise. I went and asked.'],
    ['fond', 'And everyone opened the door.'],
  ),
  respeccTalk3: says(
    ['pleased', "So that's my verse: two of them fight, and BOTH go home."],
    ['peaceful', "Light's on, human."],
  ),
};

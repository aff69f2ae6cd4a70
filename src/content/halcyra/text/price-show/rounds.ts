// Three prizes. What each of them costs can be worked out from what the host lets slip.
import { bimm } from '#content/common/text/lines';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway, isGraduate } from '../../story/panel';
import { ask, nereth, think, unlessMissed } from '../lines';
import { host, sullimoop, yibb } from './lines';

export const rounds = {
  moneyItem1: {
    a: host(
      ['points', 'Prize ONE! The VXO RADIO! It gets one station! MINE!'],
      ['flies', 'New it cost a HUNDRED. Then I dropped it. TWICE.'],
      ['waits', 'Each time it got TEN cheaper. So what does it cost NOW?'],
    ),
    b: host(['gasps', 'All numbers are in! And the price IS...']),
    c: host(['gasps', 'EIGHTY!'], ['pouts', 'And ten LESS if I drop it AGAIN!']),
    d: host(['pouts', 'Player THREE was too far OFF! No RADIO! It can hum!']),
    h: host(['pouts', 'Player THREE said too MUCH! No RADIO! It can hum!']),
    e: host(['laughs', 'Player THREE is NEAREST! The RADIO moves in with a HELMET!']),
    f: host(['pouts', 'TWO of you said the same! And player THREE said it LAST! No RADIO!']),
    g: host(['laughs', 'TWO of you said the same! But player THREE was FIRST! It wins the RADIO!']),
  },
  moneyItem2: {
    a: host(
      ['points', 'Prize TWO! VXO FIREWORKS! Three ROCKETS in one BOX!'],
      ['flies', 'A rocket costs EIGHTY. The box costs TEN. It has a handle.'],
      ['gasps', 'What does it cost TOGETHER? Hurry! One of them is TICKING!'],
    ),
    b: host(['waits', 'It was my WATCH. And the price IS...']),
    c: host(['gasps', 'TWO HUNDRED AND FIFTY!'], ['laughs', 'I only sell it to get it out of the BUILDING!']),
    d: host(['pouts', 'Player THREE was too far OFF! No BANG tonight!']),
    h: host(['pouts', 'Player THREE said too MUCH! No BANG tonight!']),
    e: host(['laughs', 'Player THREE is NEAREST! Here are your ROCKETS! Run!']),
    f: host(['pouts', 'TWO of you said the same! And player THREE said it LAST! No BANG tonight!']),
    g: host(['laughs', 'TWO of you said the same! But player THREE was FIRST! Here are your ROCKETS!']),
  },
  moneyItem3: {
    a: host(
      ['waits', 'The LAST prize. PURRLA. There are thousands of her, and they are all SOLD.'],
      ['flies', 'She would cost a THOUSAND. But nobody pays a THOUSAND for a doll.'],
      ['points', 'So we took ONE off! Now EVERYBODY does! What does she cost? Take your TIME!'],
    ),
    b: host(['waits', 'Nobody BREATHE! I never do! And the price IS...']),
    c: host(['gasps', 'NINE HUNDRED AND NINETY-NINE!'], ['laughs', "That's NOTHING! That's not even a THOUSAND!"]),
    d: host(['pouts', 'Player THREE was too far OFF! PURRLA waves! From over THERE!']),
    h: host(['pouts', 'Player THREE said too MUCH! PURRLA waves! From over THERE!']),
    e: host(['laughs', 'Player THREE is NEAREST! It has won PURRLA! I need to sit DOWN!']),
    f: host(['pouts', 'TWO of you said the same! And player THREE said it LAST! Oh, PURRLA!']),
    g: host(['laughs', 'TWO of you said the same! But player THREE was FIRST! PURRLA is going HOME!']),
  },

  /** Who has it then, by their desks. */
  moneyWinner: {
    0: host(['points', 'It goes to player ONE! Somebody wake the DESK!']),
    1: host(['points', 'It goes to player TWO! He has asked whether it MINDS!']),
    3: host(['points', 'It goes to player FOUR! Somebody hold the DESK!']),
  },

  moneyItemPut1: think('You get the VXO Radio. It is still warm from the lights.'),
  moneyItemPut2: think('You get the VXO Fireworks. You hold them a little away from you.'),
  moneyItemPut3: think('You get the Purrla Doll. Everybody looks at you.'),
  moneyItemPut4: host(['pouts', "Your pockets are FULL! We'll leave it lying about! You'll trip over it!"]),

  moneyHelper: 'It costs: $(x)G\n← → Change     [Z] Say it',

  // One desk too many.
  moneyFinal0a: () =>
    iRespeccYourVilliany()
      ? host(['points', 'One prize left, and one player too MANY! Player ONE! That was GREAT! Goodbye!'])
      : host(['points', 'One prize left, and one player too MANY! Player FOUR! That was GREAT! Goodbye!']),
  moneyFinal0b: () => {
    if (iRespeccYourVilliany()) return nereth(['angryTomato', "GOODBYE? I'm still WARMING UP!"]);
    if (isGraduate()) return yibb('Goodbye. I have. An exam.');
    if (isBimmAway()) return yibb("I've left the shop open goodbye!");
    if (SAVE.data.b.f_state_bimm_betray) return bimm(['neutral', 'Thank you for having me.']);
    return bimm(['serene', "I've LOST! On TELEVISION!"], ['aww', 'Did you see? I was so close to the front!']);
  },
  moneyFinal0c: host(['waits', "It's in the RULES, Captain."]),
  moneyFinal0d: nereth(
    ['pensive', 'Rules?'],
    ['beingAwesomeForTenMinutesStraight', 'I LOVE rules! I go home at ONCE!'],
  ),
  moneyFinal1: () => {
    const rival = iRespeccYourVilliany() ? (isBimmAway() ? 'a SHOPKEEPER' : 'a CHILD') : 'a GHOST';
    return {
      'a SHOPKEEPER': host(['gasps', 'And then there were TWO! Player THREE, and a SHOPKEEPER!']),
      'a CHILD': host(['gasps', 'And then there were TWO! Player THREE, and a very small FAN!']),
      'a GHOST': host(['gasps', 'And then there were TWO! Player THREE, and a GHOST!']),
    }[rival];
  },
  moneyFinal2: () => {
    if (!iRespeccYourVilliany()) return sullimoop("Oh. It's her.");
    if (isGraduate()) return yibb('That is. Purrla. I need. A chair.');
    if (isBimmAway()) return yibb("It's PURRLA it's PURRLA it's PURRLA!");
    return bimm(['starstruck', "It's PURRLA! The REAL one! First time I'm in a room with her!"]);
  },
  moneyFinal3: host(['gasps', 'WAIT! That is the TELEPHONE! We have a telephone?']),
  moneyFinal4: unlessMissed(
    [
      ['shocked', "Is that P-PURRLA? Don't let it TOUCH her! It has GLOVES on!"],
      ['nervousLaugh', "I'll pay d-double! I'll pay ninety percent of d-double!"],
    ],
    [
      ['theFactIs', "Is that Purrla? There's one on the captain's pillow."],
      ['cutscene3', "I've turned it to the wall."],
    ],
  ),
  moneyFinal5: host(['pouts', 'This is a GUESSING show! You can only buy things by being WRONG!']),
  // Nobody phones.
  moneyFinal6: host(
    ['waits', 'At this point somebody always phones.'],
    ['waits', '...'],
    ['flies', "We'll go on, then."],
  ),

  moneyWhisper1: () =>
    ask(
      world.sad_ghost
        ? sullimoop(
            'Hello. This is a whisper. I know. We are not on speaking terms.',
            "But if you win her... she'd have somewhere to sit, at my place.",
          )
        : sullimoop(
            "Hello. This is a whisper. You needn't turn round.",
            'If you win her... I only play to walls, you see. She has a face.',
          ),
      'Promise Sullimoop the doll?',
    ),
  moneyWhisper2a: sullimoop("Thank you. I'll say a silly number, then. So that you win."),
  moneyWhisper2b: sullimoop("That's all right. Then I'll have to know the price."),
  moneyWhisper3: host(['pouts', 'No WHISPERING! My microphone gets JEALOUS!']),
  moneyWhisper4: sullimoop("We weren't. I always sound like this."),

  // He has gone before the lights were off.
  moneyTrash1: host(['gasps', 'Player TWO has left! Through the SCENERY!']),
  moneyTrash2: host(['waits', "...He hasn't made a hole. That's manners."]),
};

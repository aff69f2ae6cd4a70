// Three prizes. What each of them costs can be worked out from what the host lets slip.
import { bimm } from '#content/common/text/lines';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway, isGraduate } from '../../story/panel';
import { ask, isMissed, nereth, tessop, think } from '../lines';
import { host, sullimoop, yibb } from './lines';

export const rounds = {
  moneyItem1: {
    a: host(['points', 'A RADIO! It cost a HUNDRED! I dropped it TWICE! TEN off each time!']),
    b: host(['gasps', 'And the price IS...']),
    c: host(['gasps', 'EIGHTY!']),
    d: host(['pouts', 'Player THREE was too far OFF!']),
    h: host(['pouts', 'Player THREE guessed too HIGH!']),
    e: host(['laughs', 'Player THREE is CLOSEST! A RADIO for a HELMET!']),
    f: host(['pouts', 'A TIE! But player THREE said it LAST! No RADIO!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST, and wins!']),
  },
  moneyItem2: {
    a: host(['gasps', 'Three ROCKETS, EIGHTY each! The box is TEN! And it is TICKING!']),
    b: host(['waits', 'It was my WATCH. It costs...']),
    c: host(['gasps', 'TWO HUNDRED AND FIFTY!']),
    d: host(['pouts', 'Player THREE was too far OFF!']),
    h: host(['pouts', 'Player THREE guessed too HIGH! No BANG!']),
    e: host(['laughs', 'Player THREE is CLOSEST! Now RUN!']),
    f: host(['pouts', 'A TIE! But player THREE said it LAST! No BANG!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST! Run!']),
  },
  moneyItem3: {
    a: host(['points', 'Nobody pays a THOUSAND for a doll! So we took ONE off!']),
    b: host(['waits', 'Nobody BREATHE!']),
    c: host(['gasps', "NINE HUNDRED AND NINETY-NINE! That's NOTHING!"]),
    d: host(['pouts', 'Player THREE was too far OFF! PURRLA waves!']),
    h: host(['pouts', 'Player THREE guessed too HIGH! PURRLA waves!']),
    e: host(['laughs', 'Player THREE has won PURRLA! I need to sit DOWN!']),
    f: host(['pouts', 'A TIE! But player THREE said it LAST! Oh, PURRLA!']),
    g: host(['laughs', 'A TIE! But player THREE said it FIRST! Oh, PURRLA!']),
  },

  /** Who has it then, by their desks. */
  moneyWinner: {
    0: host(['points', 'Player ONE gets it! WAKE him!']),
    1: host(['points', 'Player TWO gets it! He asks if it MINDS!']),
    3: host(['points', 'Player FOUR gets it! HOLD the desk!']),
  },
  /** The first one never gets anything twice. */
  moneyWinnerAgain: {
    1: host(['gasps', "Player TWO, AGAIN! He says it's free to LEAVE!"]),
    3: host(['gasps', 'Player FOUR, AGAIN! The desk is FULL!']),
  },

  moneyItemPut1: think('You get the VXO Radio. It is still warm.'),
  moneyItemPut2: think("You get the VXO Fireworks. You hold them at arm's length."),
  moneyItemPut3: think('You get the Purrla Doll. Everybody looks at you.'),
  moneyItemPut4: host(['pouts', "Your pockets are FULL! We'll leave it lying about! You'll trip over it!"]),

  moneyHelper: 'It costs: $(x)G\n← → Change     [Z] Say it',

  // One desk too many.
  moneyFinal0a: () =>
    iRespeccYourVilliany()
      ? host(['points', 'Player ONE! That was GREAT! Goodbye!'])
      : host(['points', 'Player FOUR! That was GREAT! Goodbye!']),
  moneyFinal0b: () => {
    if (iRespeccYourVilliany()) return nereth(['angryTomato', "GOODBYE? I'm still WARMING UP!"]);
    if (isGraduate()) return yibb('Goodbye. I have. An exam.');
    if (isBimmAway()) return yibb("I've left the shop open goodbye!");
    if (SAVE.data.b.f_state_bimm_betray) return bimm(['neutral', 'Thank you for having me.']);
    return bimm(['serene', 'I LOST! On TELEVISION!']);
  },
  moneyFinal0c: host(['waits', "It's in the RULES, Captain."]),
  moneyFinal0d: nereth(['beingAwesomeForTenMinutesStraight', 'I LOVE rules! I go home at ONCE!']),
  moneyFinal1: () => {
    const rival = iRespeccYourVilliany() ? (isBimmAway() ? 'a SHOPKEEPER' : 'a CHILD') : 'a GHOST';
    return {
      'a SHOPKEEPER': host(['gasps', 'Player THREE against a SHOPKEEPER!']),
      'a CHILD': host(['gasps', 'Player THREE against a very small FAN!']),
      'a GHOST': host(['gasps', 'Player THREE against a GHOST!']),
    }[rival];
  },
  moneyFinal2: () => {
    if (!iRespeccYourVilliany()) return sullimoop("Oh. It's her.");
    if (isGraduate()) return yibb('That is. Purrla. I need. A chair.');
    if (isBimmAway()) return yibb("It's PURRLA it's PURRLA it's PURRLA!");
    return bimm(['starstruck', "It's PURRLA! First time I'm in a room with her!"]);
  },
  moneyFinal3: host(['gasps', 'WAIT! We have a TELEPHONE?']),
  moneyFinal4: () =>
    isMissed()
      ? tessop(['theFactIs', "Is that Purrla? I'd pay anything. I have a patient who'd hug her."])
      : tessop(['shocked', "Is that P-PURRLA? I'll pay ninety percent of d-double!"]),
  moneyFinal5: host(['pouts', 'PAY for it? This is a PRICE show! Nobody PAYS!']),
  // Nobody phones.
  moneyFinal6: host(['waits', 'At this point somebody always calls.'], ['flies', "...We'll go on, then."]),

  moneyWhisper1: () =>
    ask(
      world.sad_ghost
        ? sullimoop(
            'This is a whisper. I know. We are not on speaking terms.',
            "But if you win her... she'd have somewhere to sit, at my place.",
          )
        : sullimoop('If you win her... I only play to walls. She has a face.'),
      'Promise Sullimoop the doll?',
    ),
  moneyWhisper2a: sullimoop("Thank you. I'll guess something silly."),
  moneyWhisper2b: sullimoop("That's all right. I'll have to win her myself."),
  moneyWhisper3: host(['pouts', 'No WHISPERING!']),
  moneyWhisper4: sullimoop('I always sound like this.'),

  // He has gone before the lights were off.
  moneyTrash1: host(['gasps', 'Player TWO has left! Through the SCENERY!']),
  moneyTrash2: host(['waits', "...He hasn't made a hole. That's manners."]),
};

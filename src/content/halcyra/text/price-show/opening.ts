// The evening begins: the players come in one by one, and say who they are.
import { bimm } from '#content/common/text/lines';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway, isGraduate } from '../../story/panel';
import { gribb, nereth } from '../lines';
import { host, hostTo, sullimoop, yibb } from './lines';

const hasBetrayed = () => SAVE.data.b.f_state_bimm_betray;

export const opening = {
  moneyPre1: hostTo(
    [['gasps', "You're LATE! Whoever you are!"]],
    [['gasps', "It's $(moniker1u)! What have you stolen? Never mind! Bring it!"]],
  ),
  moneyPre2: () => host(['waits', 'My card says: "Wait until they stop shaking."']),
  moneyPre3: () => host(['flies', 'Good ENOUGH! In from the LEFT!']),
  // In the dark.
  moneyPre4: host(['flies', 'Three! Two! ...And then?']),

  moneyIntro1: ['<32>{#p/vexalon}{#z5}* {#x1}"WHO!"{^10} {#x2}"KNOWS!"{^10} {#x3}"WHAT IT COSTS!"'],
  moneyIntro2: host(['laughs', 'Good evening, all THIRTY-ONE of you!']),
  moneyIntro3a: () =>
    iRespeccYourVilliany()
      ? host(['points', 'Player ONE fights for JUSTICE! Or for a RADIO!'])
      : host(['points', 'Player ONE has brought his CHAIR!']),
  moneyIntro3b: () => {
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'I have trained for this! Since LUNCH!']);
    if (world.dead_skeleton) return gribb(['normal', 'evening.']);
    return gribb(['wink', "it's not mine."]);
  },
  moneyIntro4b: () => host(['points', 'Player TWO! Known for his SILENCES!']),
  moneyIntro5a: hostTo(
    [['points', 'Player THREE has no IDEA!']],
    [['points', 'Player THREE is $(moniker1u)! Wanted in FOUR areas!']],
  ),
  moneyIntro6a: host(['laughs', 'Look at that WALK!']),
  moneyIntro6b: () =>
    hasBetrayed()
      ? bimm(['neutral', 'Good evening. I was asked to turn around once.'])
      : bimm(['shocked', 'Was that the side with my face?']),
  moneyIntro7: host(['points', 'Now get PERSONAL!']),
  // Bimm has stayed at home.
  moneyIntro8: host(
    ['waits', '...Player FOUR has sent a card. It only says "no."'],
    ['flies', 'So we borrowed somebody! From a SHOP! We have the RECEIPT!'],
  ),
  moneyIntro9: yibb('Is this the line?'),
  moneyIntro10: yibb('A desk!'),
  moneyIntro11: yibb("It's mine!"),

  moneyChat1: () => {
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'I know what a thing costs by LIFTING it!']);
    if (world.dead_skeleton) return gribb(['normal', 'gribb. i had a brother.']);
    return gribb(['wink', 'gribb. i sell things. some are mine.']);
  },
  moneyChat1a: () => {
    if (iRespeccYourVilliany()) return host(['gasps', "And what if you CAN'T lift it?"]);
    if (world.dead_skeleton) return host(['waits', '...And what would you like to win tonight?']);
    return host(['gasps', 'Then you know the PRICES!']);
  },
  moneyChat1b: () => {
    if (iRespeccYourVilliany()) return nereth(['laughcrazy', "Then it's FREE! No one else can take it, either!"]);
    if (world.dead_skeleton) return gribb(['blink', "you don't have it."]);
    return gribb(['wink', 'no. i say a number and look tired.']);
  },

  moneyChat2: sullimoop("I'm Sullimoop. You don't have to clap."),
  moneyChat2c: () => host(['points', 'Do you know my SHOWS?']),
  moneyChat2d: () => sullimoop('I know your voice. It lived next door. It borrowed sugar.'),
  moneyChat2e: () => host(['waits', '...My card says: "Laugh." Ha! NEXT!']),

  moneyChat3: () =>
    world.sad_ghost
      ? sullimoop("They don't say much. They do things instead.")
      : sullimoop("You don't have to say anything."),
  moneyChat3a: hostTo([['gasps', 'NOTHING! Our best number yet!']], [['gasps', 'Not a WORD! Check your POCKETS!']]),

  moneyChat4: () => {
    if (isGraduate()) return yibb('Good. Evening. I am. From the shop. I have. Studied.');
    if (isBimmAway()) return yibb("I'm from the shop we sell flakes I don't know what anything costs!");
    if (hasBetrayed()) return bimm(['neutral', "I'm Bimm. I live in Brumewick."]);
    return bimm(['serene', "I'm Bimm! Can I keep this light?"]);
  },
  moneyChat4a: () => host(['points', 'And if you WIN?']),
  moneyChat4b: () => {
    if (isGraduate()) return yibb('Then. I shall say. Thank you.');
    if (isBimmAway()) return yibb('I sell it!');
    if (hasBetrayed()) return bimm(['neutral', 'I go home.']);
    return bimm(['aww', 'I write it in my diary! If I lose, too! Smaller!']);
  },
  moneyChat4c1: yibb('Flakes!'),

  // What there is to know about the game is said here.
  moneyTr1: host(['points', 'GUESS what it costs! The CLOSEST guess wins! Too HIGH gets NOTHING!']),
  moneyTr2: host(['pouts', 'Questions? They are MINE!']),
};

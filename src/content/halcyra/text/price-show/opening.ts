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
    [['gasps', "You're LATE! I don't know who you are! That's the IDEA!"]],
    [['gasps', "It's $(moniker1u)! What have you stolen? Never mind! Bring it!"]],
  ),
  moneyPre2: () => host(['waits', 'My card says: "Wait until the guest has stopped shaking."']),
  moneyPre3: () => host(['flies', 'Good ENOUGH! Round the back with you! Guests come in from the LEFT!']),
  // In the dark.
  moneyPre4: host(['flies', 'Three! Two! ...What comes after two?']),

  moneyIntro1: [
    '<32>{#p/vexalon}{#z0}* Live from a room with a curtain:',
    '<32>{#z5}* {#x1}"WHO!"{^10} {#x2}"KNOWS!"{^10} {#x3}"WHAT IT COSTS!"',
  ],
  moneyIntro2: host(['laughs', 'Good evening to all THIRTY-ONE of you! We had to fetch a second bench!']),
  moneyIntro3a: () =>
    iRespeccYourVilliany()
      ? host(['points', "Player ONE fights for JUSTICE! Tonight she's fighting for a RADIO!"])
      : host(['points', 'Player ONE comes straight from work! He has brought his CHAIR!']),
  moneyIntro3b: () => {
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'I have trained for this! Since LUNCH!']);
    if (world.dead_skeleton) return gribb(['normal', 'evening.']);
    return gribb(['wink', "it's not my chair."]);
  },
  moneyIntro4b: () => host(['points', 'Player TWO is a musician! You may know his SILENCES!']),
  moneyIntro5a: hostTo(
    [['points', 'Player THREE has no name, no ticket and no IDEA! Walk, please!']],
    [['points', 'Player THREE is $(moniker1u)! Wanted in FOUR areas! Seen in all of them!']],
  ),
  moneyIntro6a: host(['laughs', 'Look at it WALK! One foot! And then the OTHER one!']),
  moneyIntro6b: () =>
    hasBetrayed()
      ? bimm(['neutral', 'Good evening. I was asked to turn round once.'])
      : bimm(['shocked', 'First spin on television! Was that the side with my face?']),
  moneyIntro7: host(['points', 'Lights DOWN! Now each of them says something PERSONAL!']),
  // Bimm has stayed at home.
  moneyIntro8: host(
    ['waits', '...Player FOUR has not come. He has sent a card. It only says "no".'],
    ['flies', 'So we have borrowed somebody. From a SHOP! We still have the RECEIPT!'],
  ),
  moneyIntro9: yibb('Is this the queue?'),
  moneyIntro10: yibb('A desk!'),
  moneyIntro11: yibb("It's mine!"),

  moneyChat1: () => {
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'Nereth! Captain! I know what a thing costs by LIFTING it!']);
    if (world.dead_skeleton) return gribb(['normal', 'gribb. i had a brother.']);
    return gribb(['wink', 'gribb. i sell things. some of them are mine.']);
  },
  moneyChat1a: () => {
    if (iRespeccYourVilliany()) return host(['gasps', "And what if you CAN'T lift it?"]);
    if (world.dead_skeleton) return host(['waits', '...'], ['flies', 'And what would you like to win tonight?']);
    return host(['gasps', 'A SALESMAN! Then you know what everything COSTS!']);
  },
  moneyChat1b: () => {
    if (iRespeccYourVilliany()) return nereth(['laughcrazy', "Then it's FREE! Nobody else can carry it off, either!"]);
    if (world.dead_skeleton) return gribb(['blink', "you haven't got it."]);
    return gribb(['wink', 'no idea. i just say a number and look tired.']);
  },
  moneyChat1c: () => {
    if (iRespeccYourVilliany()) return host(['gasps', 'Put the DESK down! Next light! Quick!']);
    if (world.dead_skeleton) return host(['waits', 'Next light. Please.']);
    return host(['gasps', 'He said the SECRET! Cut that out! ...What do you mean, "LIVE"?']);
  },

  moneyChat2: sullimoop("Hello. It's Sullimoop. You needn't clap."),
  moneyChat2a: () => {
    if (iRespeccYourVilliany()) return nereth(['squidgames', 'LOUDER! From the belly!']);
    if (world.dead_skeleton) return gribb(['blink', 'nobody was going to.']);
    return gribb(['wink', "i wasn't going to. i'm on my break."]);
  },
  moneyChat2b: () =>
    sullimoop(iRespeccYourVilliany() ? "I haven't got one." : 'Thank you. That was very quiet of you.'),
  moneyChat2c: () => host(['points', 'A GHOST! Tell us, ghost: have you ever been on a show like THIS?']),
  moneyChat2d: () => sullimoop('No. But I know your voice. It used to live next door. It borrowed sugar.'),
  moneyChat2e: () => host(['waits', '...My card says: "Laugh it off."'], ['laughs', 'Ha! Ha! Ha! NEXT LIGHT!']),

  moneyChat3: () =>
    world.sad_ghost
      ? sullimoop("It doesn't say much. I've met it. It does things instead.")
      : sullimoop("You needn't say anything. I'm only telling you that it's your turn."),
  moneyChat3a: hostTo(
    [['gasps', 'Eleven seconds of NOTHING! Our best number yet! Give it a SPOON!']],
    [['gasps', 'It says NOTHING! Not even with a LAWYER! Check your POCKETS!']],
  ),

  moneyChat4: () => {
    if (isGraduate()) return yibb('Good. Evening. I am. From the shop. I have. Studied.');
    if (isBimmAway()) return yibb("I'm from the shop we sell flakes I don't know what anything costs!");
    if (hasBetrayed()) return bimm(['neutral', "I'm Bimm. I live in Brumewick."]);
    return bimm(
      ['serene', "I'm Bimm Pemberkin! Is this light just for me? Can I keep it?"],
      ['shocked', "And that's the HUMAN! At the next desk! I can smell the helmet!"],
    );
  },
  moneyChat4a: () => host(['points', 'And what do you do if you WIN?']),
  moneyChat4b: () => {
    if (isGraduate()) return yibb('Then. I shall say. Thank you.');
    if (isBimmAway()) return yibb('I sell it!');
    if (hasBetrayed()) return bimm(['neutral', 'I go home.']);
    return bimm(['aww', 'I write it in my diary! And if I lose I write it, too! Just smaller!']);
  },
  moneyChat4c1: yibb('Flakes!'),

  // What there is to know about the game is said here.
  moneyTr1: host(
    ['points', 'Rule ONE! I show a thing. You say what it COSTS. Whoever is NEAREST gets it!'],
    ['points', "Rule TWO! Whoever says too MUCH gets NOTHING! Even if it's only by ONE!"],
  ),
  moneyTr2: host(['pouts', 'Are there any questions? No! It is a QUIZ! The questions are MINE!']),
  moneyTr3: ['<32>{#p/vexalon}{#z5}* {#x1}"WHO!"{^10} {#x2}"KNOWS!"{^10} {#x3}"WHAT IT COSTS!"'],
};

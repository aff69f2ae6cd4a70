// Vexalon's price show begins: the players come in one by one, and say who they are.
import { isOsbrickDoomed, isSullimoopHiding, isSullimoopHurt } from '#content/common/story/run';
import { bimm } from '#content/common/text/lines';
import { iFancyYourVilliany } from '#framework';
import { iRespeccYourVilliany } from '../../story';
import { isBimmAway, isBimmSubdued, isGraduate } from '../../story/panel';
import { gribb, nereth } from '../lines';
import { host, hostTo, sullimoop, yibb } from './lines';

/** The lights follow the three parts of it. */
const title = '<32>{#p/vexalon}{#z5}* {#x1}"WHO!"{^10} {#x2}"KNOWS!"{^10} {#x3}"WHAT IT COSTS!"';

/**
 * Desk one is Nereth or Gribb, desk two Sullimoop, desk three the player, and desk four Bimm or
 * Yibb. Entries that hang on the run are functions, so the state is read when the line is spoken;
 * hostTo makes such a function too, while a bare host(...) is a finished array. These keys are
 * spread into priceShow before those of rounds, vote, ending and lockdown, so a key used again
 * there would silently replace the one here.
 */
export const opening = {
  moneyPre1: hostTo(
    [
      ['gasps', "You're LATE! We start in ten seconds!"],
      ['points', "I don't know who you are! That's the IDEA!"],
    ],
    [
      ['gasps', "It's $(moniker1u)! You're LATE! We start in ten seconds!"],
      ['points', 'What did you steal? Never mind! Bring it!'],
    ],
  ),
  // Called like moneyPre1, although nothing is chosen. moneyPre4 is an array already and must not
  // be called.
  moneyPre2: () => host(['waits', 'My card says: "Wait until they stop shaking."'], ['waits', '...']),
  moneyPre3: () => host(['flies', 'Good ENOUGH! Now go around! Guests come in from the LEFT!']),
  // In the dark.
  moneyPre4: host(['flies', 'Three! Two! ...What comes after two?']),

  moneyIntro1: ['<32>{#p/vexalon}{#z0}* Live from a room with a curtain:', title],
  moneyIntro2: host(
    ['laughs', 'Good evening to all THIRTY-ONE of you! We needed a second ROW!'],
    ['points', 'Four players! Three prizes! Two rules! And ONE of me!'],
  ),
  // Uses the same test as moneyIntro3b, so the person announced is the person who then speaks. The
  // hat in the second version is what Gribb answers to.
  moneyIntro3a: () =>
    iRespeccYourVilliany()
      ? host(['points', "Player ONE fights for JUSTICE! Tonight she's fighting for a RADIO!"])
      : host(['points', "Player ONE came straight from work! He's still in his HAT!"]),
  // Player one introduces himself or herself in one of three ways.
  moneyIntro3b: () => {
    // Nereth is settled first. From here on it can only be Gribb, and isOsbrickDoomed merely
    // decides how he sounds.
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'I have trained for this! Since LUNCH!']);
    if (isOsbrickDoomed()) return gribb(['normal', 'evening.']);
    return gribb(['wink', "it's not my hat."]);
  },
  moneyIntro4a: host(['laughs', 'What a START! It can only go downhill from HERE!']),
  moneyIntro4b: () => host(['points', 'Player TWO is a musician! You may know his SILENCES!']),
  moneyIntro5a: hostTo(
    [['points', 'Player THREE has no name, no ticket and no IDEA! Walk, please!']],
    [['points', 'Player THREE is $(moniker1u)! Wanted in FOUR areas! Seen in all of them!']],
  ),
  moneyIntro6a: host(['laughs', 'Did you see that WALK? One foot! And then the OTHER one!']),
  // Has no version for Yibb, since this is Bimm's walk. When Bimm stays at home, moneyIntro8 to
  // moneyIntro11 fill the same place.
  moneyIntro6b: () =>
    isBimmSubdued()
      ? bimm(['neutral', 'Good evening. They told me to spin. So I did.'])
      : bimm(
          ['shocked', 'First time on television! First spin on television!'],
          ['aww', 'Was that the side with my face?'],
        ),
  moneyIntro7: host(['points', 'Lights DOWN! Now get PERSONAL!']),
  // Bimm has stayed at home.
  moneyIntro8: host(
    ['waits', '...Player FOUR isn\'t coming. He sent a card. It just says "no."'],
    ['flies', 'So we borrowed someone! From a SHOP! We still have the RECEIPT!'],
  ),
  moneyIntro9: yibb('Is this the line?'),
  moneyIntro10: yibb('A desk!'),
  moneyIntro11: yibb("It's mine!"),

  // Starts a talk of four parts that goes on through moneyChat1a, 1b and 1c. All four make the
  // same tests in the same order, and that keeps question and answer together. Nereth lifts
  // things, is asked what happens if she can't, calls it free, and is told to put the desk down. A
  // change to one part has to fit the other three.
  moneyChat1: () => {
    if (iRespeccYourVilliany())
      return nereth(['beingAwesomeForTenMinutesStraight', 'Nereth! Captain! I know what a thing costs by LIFTING it!']);
    if (isOsbrickDoomed()) return gribb(['normal', 'gribb. i had a brother.']);
    return gribb(['normal', 'gribb. i sell things.'], ['wink', 'some of them are mine.']);
  },
  moneyChat1a: () => {
    if (iRespeccYourVilliany()) return host(['gasps', "And what if you CAN'T lift it?"]);
    // Vexalon passes over the brother and asks about prizes, which is what makes "you don't have
    // it" the reply in moneyChat1b.
    if (isOsbrickDoomed()) return host(['waits', '...And what would you like to win tonight?']);
    return host(['gasps', 'A SALESMAN! Then you know what everything COSTS!']);
  },
  moneyChat1b: () => {
    if (iRespeccYourVilliany()) return nereth(['laughcrazy', "Then it's FREE! No one else can take it, either!"]);
    if (isOsbrickDoomed()) return gribb(['blink', "you don't have it."]);
    return gribb(['normal', 'no idea.'], ['wink', 'i just say a number and look tired.']);
  },
  moneyChat1c: () => {
    if (iRespeccYourVilliany()) return host(['gasps', 'Put the DESK down! Next light! Quick!']);
    if (isOsbrickDoomed()) return host(['waits', 'Next light. Please.']);
    return host(['gasps', 'That was the SECRET! Cut that out! ...What do you mean, "LIVE"?']);
  },

  moneyChat2: sullimoop("Hello. It's Sullimoop. You needn't clap."),
  // Player one calls out during Sullimoop's turn, so this goes by who stands at desk one and not
  // by anything about Sullimoop.
  moneyChat2a: () => {
    if (iRespeccYourVilliany()) return nereth(['squidgames', 'LOUDER! From the belly!']);
    if (isOsbrickDoomed()) return gribb(['blink', 'nobody was going to.']);
    return gribb(['normal', "i wasn't going to."], ['wink', "i'm on my break."]);
  },
  moneyChat2b: () => sullimoop(iRespeccYourVilliany() ? "I don't have one." : 'Thank you. That was very quiet of you.'),
  moneyChat2c: () => host(['points', 'A GHOST! Tell us, ghost: have you ever been on a show like THIS?']),
  // The neighbour and the sugar come back in sullchat2b of the ending, so the two have to agree.
  moneyChat2d: () =>
    sullimoop('No. But I know your voice. It used to live next door.', 'It was smaller. It borrowed sugar.'),
  moneyChat2e: () =>
    host(['waits', '...'], ['pouts', 'The card says: "Laugh it off."'], ['laughs', 'Ha! Ha! Ha! NEXT LIGHT!']),

  // Either condition is enough. Then Sullimoop talks about the player to the others; otherwise he
  // talks to the player and explains the turn. In both cases the player says nothing, and
  // moneyChat3a is Vexalon's comment on that silence.
  moneyChat3: () =>
    isSullimoopHurt() || isSullimoopHiding()
      ? sullimoop("They don't say much. I've met them. They do things instead.")
      : sullimoop("You're on. You can say something.", "You needn't. I'm just telling you it's your turn."),
  moneyChat3a: hostTo(
    [
      ['gasps', 'Eleven seconds of NOTHING! In PRIME TIME!'],
      ['laughs', "That's our best number YET!"],
    ],
    [
      ['gasps', 'Not a WORD! A true PROFESSIONAL!'],
      ['laughs', '$(moniker1u), everyone! Check your POCKETS!'],
    ],
  ),

  // Desk four has four voices. The graduate is tested before the absent Bimm, so if both hold, the
  // halting Yibb speaks and not the hurried one.
  moneyChat4: () => {
    if (isGraduate()) return yibb('Good. Evening. I am. From the shop. I have. Studied.');
    if (isBimmAway()) return yibb("I'm from the shop we sell flakes I don't know what anything costs!");
    // Reached only when Bimm is here himself. He keeps to his name and home, and leaves out the
    // friend at the next desk.
    if (isBimmSubdued()) return bimm(['neutral', "I'm Bimm. I live in Brumewick."]);
    return bimm(
      ['serene', "I'm Bimm Pemberkin! Is this light just for me? Can I keep it?"],
      ['shocked', "And that's my FRIEND! One desk over! On the same television!"],
    );
  },
  moneyChat4a: () => host(['points', 'And what will you do if you WIN?']),
  // Repeats the order of tests from moneyChat4, so the voice that gave its name also answers the
  // question about winning.
  moneyChat4b: () => {
    if (isGraduate()) return yibb('Then. I shall say. Thank you.');
    if (isBimmAway()) return yibb("I'll sell it!");
    if (isBimmSubdued()) return bimm(['neutral', "I'll go home."]);
    return bimm(
      ['aww', "I'll write it in my diary!"],
      ['serene', "And if I lose, I'll write that, too! Just smaller!"],
    );
  },
  moneyChat4c1: yibb('Flakes!'),
  // The villain's version still adds up to four: the player, Sullimoop as the voice from next
  // door, and desks one and four as the two who know nothing.
  moneyChat5: () =>
    iFancyYourVilliany()
      ? host(['gasps', 'A villain, a voice from NEXT DOOR, and two people who know NOTHING!'])
      : host(['gasps', 'Four players! And not ONE of them knows what things cost!']),

  // What there is to know about the game is said here.
  moneyTr1: host(
    ['points', 'Rule ONE! GUESS what a thing costs! The CLOSEST guess wins it!'],
    ['laughs', 'Two of you guess the SAME? Then the FIRST one to say it wins!'],
    ['points', "Rule TWO! Guess too HIGH, and you get NOTHING! Even if it's only by ONE!"],
  ),
  moneyTr2: host(
    ['waits', 'My card says: "Are there any questions?"'],
    ['pouts', "No! It's a QUIZ! The questions are MINE!"],
  ),
  moneyTr3: [title],
};

// The field is struck, and everybody comes: first the friends, one by one, then Zimble, then all the others.
import { isAfterRewind } from '#content/common/story/run';
import type { Said } from '#content/common/text/lines';
import { iFancyYourVilliany, nth } from '#framework';
import { SAVE } from '#game/save';
import { cup } from '#game/story';
import { gribb, morvena, nereth, orvald, osbrick, tessop, zimble } from './lines';

/** What there is to see above the menu. */
const told = (...lines: string[]): string[] => lines.map(line => `<32>{#p/story}* ${line}`);

/** The ghost and Vexalon have no faces that change with each line. */
const sullimoop = (...lines: string[]): string[] => lines.map(line => `<17>{#p/sullimoop}{~}${line}`);
/**
 * The number each pose has in Vexalon's face tag. The names are for whoever writes the lines, and
 * the numbers are what ends up in the text, so changing one changes the pose wherever its name is
 * used. Being const, the table also gives the type that turns down a misspelled pose.
 */
const arms = { shrugs: 0, reads: 1, thinks: 2, cheers: 3, hangs: 4 } as const;
/**
 * Each line carries its own speaker and pose, so the pose can change from one line to the next:
 * cheers becomes 3, and hangs, used for the silent line, becomes 4. Unlike the helpers for
 * Sullimoop and Tavrin, this one doesn't put the tilde tag before the words.
 */
const vexalon = (...lines: [pose: keyof typeof arms, line: string][]): string[] =>
  lines.map(([pose, line]) => `<17>{#p/vexalon}{#e/vexalon/${arms[pose]}}${line}`);

/** Tavrin himself, who hasn't spoken for a hundred years. */
const prince = (...lines: string[]): string[] => lines.map(line => `<17>{#p/tavrin3}{~}${line}`);

/** What Nereth poured when the player was her guest. */
const drinks: Readonly<Record<number, string[]>> = {
  [cup.water]: nereth(['flustered', 'Human! You asked me for WATER! I told everyone!']),
  [cup.punch]: nereth(['flustered', 'Human! You finished my PUNCH! No one finishes it!']),
  [cup.cocoa]: nereth(['flustered', 'Human! There is COCOA at my place after this!']),
  [cup.tea]: nereth(['flustered', "Human! I still have your TEA cup! I won't wash it!"]),
};

/**
 * What Zimble adds in friend67, by the number of times the player has gone home. Empty entries in
 * the list of endings are dropped before counting, so two endings and a blank count as two and
 * pick the row about never coming to see him. The first row is empty on purpose: with no endings
 * he goes straight to his reason. Each row is a list of face and line pairs, because it is spread
 * in front of his other lines.
 */
const returns: readonly Said<'zimble'>[][] = [
  [],
  [['side', 'You have gone home before. You came back.']],
  [['side', 'You go home. You come back. You never come to see me.']],
  [['side', 'Home and back. Home and back. You walk past me each time.']],
];

/** Those in the vines have few faces left. */
const bound = <Speaker extends string>(speaker: Speaker, face: number, ...lines: string[]): string[] =>
  lines.map(line => `<17>{#p/${speaker}}{#e/${speaker}/${face}}{~}${line}`);

/**
 * Three kinds of entries live here. Most are finished lists of lines, built at load. Those that
 * depend on the save are functions, so they see its state when they are called, and must stay
 * functions for that. The short calls of those in hiding are bare strings with their own line
 * breaks, and have no speaker tag. From friend49 to friend53, the a lines and the b lines are two
 * separate conversations with Morvena; taking one from each would break the replies.
 */
export const gathering = {
  name: '* The Field',
  act_check: told("THE FIELD - ATK 0 DEF 0\n* It doesn't hit back. It never had to."),
  status0: told('The field. Everywhere else is behind it. FIGHT it.'),
  // With oops set, the sentence about the fingers in her ears is left out, and the call to FIGHT
  // stays the same. Either way it is one string, so the menu gets a single line.
  status1: (): string[] =>
    told(
      SAVE.data.b.oops
        ? 'Behind you, Tessop calls: FIGHT it!'
        : 'Behind you, Tessop calls: FIGHT it! She has a finger in each ear.',
    ),
  status1x: told('Tessop drew an arrow on the floor. It says FIGHT.'),
  /** One for each blow, from the first to the last but one. */
  status2: told(
    'The whole field rings. Nobody has ever knocked on it before.',
    'Tessop writes down: two. She underlines it.',
    'All over the outpost, the cups ring along.',
    'The rings of light come faster now. The field has noticed you.',
    'You strike, and it rings. Nobody else says a word.',
    'Far behind you a door opens. Nobody comes.',
    'The field gives way by a hair. Tessop measures the hair.',
    'Halfway there. Tessop claps and drops her pencil.',
    'You can almost hear the other side. It sounds like wind.',
    'It bends when you hit it. Then it bends back.',
  ),
  status3: told('The field rattles like the lid of a pot.', 'It rattles on by itself for a while. So do you.'),
  status4: told('It barely bends anymore. Your hands hurt.', 'Tessop blows on her own hands, to help.'),
  status5: told('One more, says Tessop. She leaves out the percent.'),

  // Orvald has heard it.
  friend1: orvald(['side', 'I heard knocking.'], ['pensive', 'It came from the inside.']),
  friend2: tessop(['shocked', 'O-Orvald! I can explain! Sixty percent of it!']),
  friend3: orvald(['contemplative', 'One of the six spoke today. In their sleep.']),
  friend4a: tessop(['staring', 'They never talk!']),
  friend4b: tessop(['doubtful', 'Wh-what did they say?']),
  friend5: orvald(['pensiveSmile', 'Breakfast.']),
  friend6: tessop(['sad', 'And what did you do?']),
  friend7: orvald(['pensive', 'I put out six plates. Then I sat there.']),
  friend8: tessop(['sadAside', "They c-can't come, Orvald. They're asleep."]),
  friend9a: orvald(['contemplative', 'I kept them safe.']),
  friend9b: orvald(['bouttacry', 'I never asked if they were hungry.']),
  friend9c: orvald(['hopeful', 'So. How do we open this?']),
  friend10: tessop(['nervous', 'We h-hit it! That was the whole plan!']),

  // Nereth has been called, and that was enough.
  friend11: nereth(['fierce', "You're hitting it OFF the beat!"]),
  friend12: tessop(['dazzled', "N-Nereth! Wh-where's your armor?"]),
  friend13: nereth(['brave', 'You called! I said: on my WAY!']),
  friend14: tessop(['doubtful', "You didn't ask what for."]),
  friend15: nereth(['laughing', 'I NEVER ask what for!']),
  friend16a: tessop(['aside', 'Wh-why not?']),
  friend16b: nereth(['flustered', "...Because it's you."]),
  // Looks up the cup Nereth filled. A number with no entry in the table gives undefined, and the
  // water line steps in, so the scene can't lose this reply. The lists were built at load and are
  // handed out as they are, not copied, so a caller must not change what it gets.
  friend17: (): string[] => drinks[SAVE.data.n.nereth_drink] ?? drinks[cup.water],
  friend18: tessop(['smiling', "You're talking to the human. You're looking at me."]),
  friend19: nereth(['sweating', 'I can do BOTH!']),
  friend20: tessop(['doubtful', 'Am I in your b-ballad?']),
  friend21: orvald(['hopeful', 'I am. I sit down a lot.']),
  friend22: nereth(['sad', "You're not in it. NOTHING rhymes with Tessop."]),
  friend23: tessop(['dazzled', 'You t-tried?']),
  friend24: orvald(['side', 'Ketchup.']),
  friend25: nereth(['startled', 'Nine YEARS! And he just says ketchup!']),
  friend26: tessop(['smiling', 'I l-like ketchup.']),
  friend27: nereth(['fond', '...So do I.']),
  friend28: tessop(['glad', "Nereth, I'm p-pretty sure that..."]),

  // Osbrick has brought a camera.
  friend29: osbrick(['battleHapp', 'APPROVED! THIS PHOTO GOES ON THE WALL!']),
  // Two separate choices in one speech: the cousin depends on a_state_wendimoop, the greeting on
  // iFancyYourVilliany. That makes four possible versions, each with two lines, first the shrug
  // and then the cheer. The moniker is written in an ordinary string, so JavaScript leaves it
  // alone and it goes into the text as a placeholder.
  friend30: (): string[] =>
    vexalon(
      [
        'shrugs',
        SAVE.data.b.a_state_wendimoop
          ? 'Good evening! I found my old body! And a COUSIN!'
          : 'Good evening! I found my old body in the attic! It still fits!',
      ],
      [
        'cheers',
        iFancyYourVilliany()
          ? 'And there: $(moniker1u)! LIVE! Applause!'
          : 'And there: my favorite GUEST! LIVE! Applause!',
      ],
    ),
  friend31: sullimoop("Hello. It's Sullimoop.", "I pushed him in. You needn't look."),
  friend32a: vexalon(['cheers', 'Stay! I kept you a seat! In the FRONT!']),
  friend32b: sullimoop("That's what I was afraid of."),
  friend33: nereth(['stern', 'WHO let the radio in?']),
  friend34: osbrick(['battleConfident', 'I HELD THE DOOR. I AM HIS LOUDEST FAN.']),
  // The choice is between whole pairs, so the face changes along with the words: rival with
  // nereth_respecc, pleased without it. Both end with the same invitation, which keeps the scene
  // going the same way.
  friend35: (): string[] =>
    nereth(
      SAVE.data.b.nereth_respecc
        ? ['rival', 'Rival! You fought me FAIR! Stand next to me!']
        : ['pleased', 'Human! When I FELL, you stayed! Stand next to me!'],
    ),
  friend36: vexalon(['reads', 'And how many of you are watching at HOME?']),
  friend37: tessop(['nervous', 'None.']),
  friend38: nereth(['startled', 'NONE? On the whole outpost?']),
  friend39: tessop(['neutral', "They're all on their way here. No one is home."]),
  friend40: osbrick(['battleSus', 'THEN WHO IS WATCHING?']),
  friend41: vexalon(['hangs', '...']),

  // Gribb has been there for a while.
  friend42: gribb(
    ['usual', "there's a line at the lift. it's everybody."],
    ['winking', 'nobody has said good evening to them.'],
  ),
  friend43: osbrick(['battleShock', 'HE IS FAST, FOR FURNITURE.']),
  friend44: osbrick(['battleHappAgain', 'BROTHER! YOU ARE ON TIME!']),
  friend45: gribb(['shut', "don't tell anybody."]),
  friend46: orvald(['wat', 'You smell like cinnamon.']),
  friend47: gribb(['aside', 'a lady gave me pie.'], ['usual', 'she asked if the king eats.']),

  // Morvena hasn't been home for a while. First if she has only let the player go, then if they have waited for her.
  friend48: orvald(['itsHim', 'Morvena.']),
  friend49a: morvena(['compassion', 'Now then, Orvald. Is the kettle on?']),
  friend50a: tessop(['fond', "It's n-never off."]),
  friend51a: gribb(['usual', 'he gets up at night for it.']),
  friend52a1: orvald(['pensive', 'I put out four cups.']),
  friend52a2: morvena(['cryLaugh', 'You always put out four cups.']),
  friend52a3: orvald(['bouttacry', 'Today I will need more.']),
  friend53a: nereth(['weeping', "I'm not CRYING! It's steam!"]),
  friend49b: morvena(['compassionFrown', 'This child stood in my fire until I was done being afraid.']),
  friend50b: tessop(['staring', 'How l-long did it take?']),
  friend51b: gribb(['shut', "as long as it took. i'd have sat down."]),
  friend52b1: orvald(['pensive', 'I never waited for you like that.']),
  friend52b2: nereth(['weeping', 'He puts out FOUR CUPS! Every day! I have SEEN it!']),
  friend52b3: orvald(['bouttacry', 'They get cold.']),
  friend53b: nereth(['furious', 'Then someone put the KETTLE on!']),

  // All together, then.
  friend54: tessop(['nervous', "S-sorry. It's just... the field is still shut."]),
  friend55: morvena(['straightUp', 'Then we shall all knock.']),
  // The order decides who hears what. Any bully count above zero comes first, so a count of 3 with
  // oops set still gets the line about scaring people. With a count of zero, oops picks the one
  // about stopping in time. The praise for never hitting anyone is left for a player with neither,
  // and would be untrue any higher up.
  friend56: (): string[] =>
    nereth(
      SAVE.data.n.bully > 0
        ? ['keen', 'Human! You know how to SCARE people! Now scare a wall!']
        : SAVE.data.b.oops
          ? ['keen', "Human! You always stopped in time! TODAY, don't!"]
          : ['keen', 'Human! You never hit anyone! TODAY you may!'],
    ),
  // The kinder memory wins: a player who said mom and was also rude on the phone hears only about
  // mom. One insult is enough for the second line, and more don't change it. Without either,
  // Morvena asks about food and answers herself.
  friend57: (): string[] =>
    morvena(
      SAVE.data.b.cell_mom
        ? ['blush', 'You called me mom once, on the phone. I wrote down the date.']
        : SAVE.data.n.cell_insult > 0
          ? ['compassionSmile', 'You were rude to me on the phone once. You sounded homesick.']
          : ['compassionSmile', 'Have you eaten, traveler? You have. I can see it.'],
    ),
  friend58: tessop(['glad', 'On th-three, everyone!']),
  friend59: nereth(['laughing', 'ONE! TWO!']),
  friend60: tessop(['shocked', 'W-wait! On three, or after three?']),
  friend61: osbrick(['battleHapp', 'HOW NICE OF THE FLOWER TO INVITE US ALL!']),
  friend62: nereth(['doubtful', 'What flower?']),
  friend63: osbrick(['battleSweat', 'A SMALL ONE. VERY POLITE. IT KNEW MY NAME.']),
  friend64: morvena(['concern', 'It asked me to come, too. It wanted us all in one place.']),
  friend65: nereth(['tense', 'No one MOVE.']),

  // It was Zimble who has invited them all.
  friend66: (): string[] =>
    zimble(
      ['nice', "Thank you all for coming! Please don't get up."],
      isAfterRewind()
        ? ['wink', 'Last time, six friends helped you. These are the rest.']
        : ['wink', 'Step one took a hundred years: all of you, in one place.'],
    ),
  /** How often the player has gone home without Tavrin, and come back. */
  friend67: (endings: readonly string[] = []): string[] =>
    zimble(
      ...(nth(returns, endings.filter(Boolean).length) ?? []),
      ['plain', 'If the field opens, everybody goes home.'],
      ['evil', 'And who would look for ME?'],
    ),
  friend68: zimble(['sassy', 'Step two: hold out your SOUL. You know how this goes.']),
  friend69: zimble(['gonk', "...Who did that? You're all tied UP!"]),

  // Bound, and not finished.
  friend70: bound('orvald', 2, 'I did.', 'Let the child go.'),
  friend71: bound('osbrick', 2, 'NOBODY HITS MY FRIEND!', 'IT IS NOT EVEN A REGULATION!'),
  friend72: nereth(['fierce', 'Shield UP, human!']),
  friend73: bound('gribb', 2, "my break's over."),
  friend74: bound('tessop', 2, "You'll make it.", 'One hundred percent!'),
  friend75: bound('morvena', 3, 'Now then. Who is still hiding?', "ALL HOME, LIGHT'S ON!"),

  // Those who were still hiding. Each has room for two rows of seven letters.
  friend76: 'I came\nfirst!',
  /** Bimm was once left behind. */
  friend76b: 'I came,\ntoo.',
  friend77: 'Drop\nit!',
  friend78: 'Dirty\ntrick!',
  friend79: 'For\nshame!',
  friend80: 'La!\nLA!',
  friend81: 'Stop.',
  friend82: "I'm\nup!",
  friend83: 'Next\none!',
  friend84: 'Guard\nhere!',
  friend85: "I'll\nstay!",
  friend86a: 'GWARK!',
  friend86b: 'Unhand\nthem!',
  friend87: zimble(
    ['gonk', "Stop it! That's what you call when the game is OVER!"],
    ['evil', "It's not over. Nobody has found ME."],
  ),

  // Nobody else hears the rest.
  friend88: zimble(
    ['plain', 'There. Now nobody moves.'],
    ['side', 'Look at them. They all came out. Every heart on the outpost.'],
    ['lose1', "I don't have one."],
    ['evil', "So I'll take theirs."],
  ),
  friend89: zimble(['twisted', "Come in, all of you! There's ROOM!{^20}{%}"]),
  // This asks SAVE.flag, while the other direct checks in this table ask SAVE.data, so the two
  // must not be swapped. A count of 1 or more gives a single line about a face the player knows;
  // zero gives two, a silence and then the cold feet. Both lead to friend91, where he says his
  // name, so neither version should give it away.
  friend90: (): string[] =>
    SAVE.flag.n.killed_gribb > 0
      ? prince('You know this face. You have walked beside it.')
      : prince('...', 'Feet. I had forgotten. They are cold.'),
  friend91: prince('It is Tavrin, $(name).', 'You stopped looking.'),
  friend92: '{*}{#p/tavrin3}{#i/3}COME AND FIND ME.{^20}{%}',
};

// Zeffa has six complaints, of which the last one isn't read out. She is all antenna and grievance, and on a break
// since spring.
import { status } from '#content/common/text/opponents/company';

/**
 * Builds a speaker in two steps: first the name, then any number of lines, each of which becomes a
 * page. No lines at all give an empty list. The pages carry no ending that moves them on by
 * themselves.
 */
const bubbles =
  (speaker: string) =>
  (...lines: string[]): string[] =>
    lines.map(line => `<18>{#p/${speaker}}${line}`);

/** Zeffa's faces, by where they stand in the picture. */
const moods = { angry: 1, firm: 2, aside: 3, shocked: 4, smile: 5, furious: 7, thinks: 8, shut: 9, sad: 10 };

const zeffa = (...lines: [mood: keyof typeof moods, line: string][]): string[] =>
  lines.map(([mood, line]) => `<18>{#p/basic}{~}{#e/zeffa/${moods[mood]}}${line}`);
/**
 * The odd name closes the speaker tag early and opens a second one, so that the pages begin with
 * "<18>{#p/basic}{~}". The last brace is left out on purpose of the form: bubbles adds it.
 */
const clerk = bubbles('basic}{~');
const host = bubbles('vexalon');
const tessop = bubbles('tessop');

/**
 * Adds the star and the brackets around what the player does. Texts for it must come without them,
 * or they would show up twice.
 */
const done = (...lines: string[]): string[] => lines.map(line => `<32>{#p/human}* (${line})`);

/**
 * Keeps the stats in one place, so that the check texts can't drift apart. The clue is the second
 * line of the same page and is passed without its star.
 */
const about = (clue: string) => [`<32>{#p/story}* ZEFFA - ATK 34 DEF 14\n* ${clue}`];

/**
 * Follows a list of six complaints, one per turn, with the check texts, blows and presents that
 * may interrupt it. act_check is indexed by the points already read: 0 gives "You are not on it
 * yet", 5 gives "One point is left", and 6 is past the end. hurtTalk starts with the second blow,
 * since turn1b answers the first, so blow n finds its answer at n - 2. Its five entries last for
 * exactly six blows, one in each turn. A longer fight would need more entries or a limit on the
 * index.
 */
export const diva = {
  name: '* Zeffa',
  epiphaNOPE: zeffa(['firm', 'That is not on the LIST.']),
  /** By how many points Zeffa has read out. */
  act_check: [
    about('Has a list of complaints. You are not on it yet.'),
    about('Six points. She has rehearsed them alone, to a fryer.'),
    about('Reads with one eye on you. A kind word would throw her off.'),
    about('Is not angry right now. Tell her something nice!'),
    about('Knows the last two by heart. She wishes she did not.'),
    about('One point is left. She underlined it in red.'),
  ],
  act_checkFlattered: about('Has put your compliment on the list. Under "Other."'),
  act_checkFed: about('Eyes your bag. One more thing from it would end the list.'),
  act_checkHurt: about('You are on her list now. Near the top.'),
  act_checkBadlyHurt: about('Hurt. Keeps reading. Nobody has ever let her finish.'),
  act_flirt: done('You say she has a fine antenna. She wants that on her list.'),
  act_flirtAgain: done("You say it again. It's on her list already, she says, word for word."),
  act_secret1: done('You whisper, and she loses her place in the list. Whisper again when she looks up.'),
  act_secret2: done('You whisper: "I liked your voice best." You have only heard her shout.'),

  intro1: zeffa(['angry', 'STOP the music!']),
  // Comes between two finished lists but is a function, so it must be called. The host objects to
  // the order in intro1 to stop the music, and intro2b is the reply to him.
  intro2a: () => host("That's not in the score!"),
  intro2b: zeffa(['furious', 'You took MY part!']),
  intro2c: host("I'll be outside. Singing quietly."),
  intro3: zeffa(['firm', 'SIX complaints! Stand STILL!']),

  // The regular opening of the first turn. The entries from turn1b to turn1e answer something the
  // player did instead.
  turn1a: () => zeffa(['angry', 'Point one! He sings it all FLAT!']),
  // Meant for the first blow only; later ones have their answers in hurtTalk.
  turn1b: () => zeffa(['shocked', 'You HIT me? That goes on the LIST!']),
  turn1c: zeffa(['aside', 'Compliments go to the END of the list!']),
  turn1d: zeffa(['firm', 'Do not read ME! I am reading!']),
  turn1e: zeffa(['shut', 'I can hold that note for a WEEK!']),
  turn2: zeffa(
    ['angry', 'Point two! My dressing room has no DOOR!'],
    ['furious', "It is a CURTAIN! You can't SLAM a curtain!"],
  ),
  turn3: zeffa(['angry', 'Point three! I flip BURGERS! With WINGS!'], ['shocked', 'They land NEXT DOOR!']),
  turn4: zeffa(['angry', 'Point four! The WEATHER!'], ['furious', "There ISN'T any! I had an umbrella MADE!"]),
  // Leaves the point unread on purpose of the scene: Tessop's words in turn5a are what make Zeffa
  // admit it in turn5c. The four entries only make sense in this order.
  turn5: () => zeffa(['thinks', "Point five! ...I can't read that one. It got wet."]),
  turn5a: tessop('{#x1}My lab is next to the burger place.', "I've heard you practice. Every n-night."),
  turn5b: zeffa(['shocked', '...You heard that?']),
  turn5c: zeffa(['sad', '...THAT was point five.']),
  turn6a: zeffa(['angry', 'Point SIX! The BIG one! It is about...']),
  turn6b: zeffa(['shocked', '...Is that YARN?']),
  // Breaks in after turn6a, where point six is cut off in the middle. Its text stays open until
  // turn6g.
  turn6c: () => clerk('Zeffa. Your break was over at nine. In spring.'),
  turn6d: host("Who's that? Does he sing?"),
  // Answers the question in turn6d, so the host has to speak first.
  turn6e: () => clerk("I'm from the grill. Thank you for not eating during the show."),
  // Brings the talk back to the sentence that turn6a left unfinished. turn6g is the answer and has
  // to follow directly.
  turn6f: () => host('But what was point six?'),
  turn6g: clerk('"No one ever asks me to stay." It\'s in our complaint box, too. Daily.'),
  turn6h: host('"Next opera: ask her." ...I can read my own writing!'),

  /** What Zeffa says to all blows but the first. She only has six turns to be hit in. */
  hurtTalk: [
    zeffa(['furious', 'AGAIN? You are your own PAGE now!']),
    zeffa(['angry', 'Hit me at the COMMA! Not in the MIDDLE!']),
    zeffa(['shocked', '...I lost my PLACE. No one MOVE.']),
    zeffa(['sad', 'You could just SAY you are bored.']),
    zeffa(['shut', '...I will read faster.']),
  ],
  /** The player has hit Zeffa, and she has gone on reading. */
  bruises1: clerk('She has bruises. She had none when she left the fryer.'),
  bruises2: host('Was that REAL? I was promised DANCING!'),

  // The same shocked face in both cases, with only the words depending on the flag.
  // fightItem1(true) mentions point one and asks for more, so it belongs in the first turn;
  // fightItem1(false) gives "Is that... for ME?" and fits any later one.
  fightItem1: (isFirst: boolean) =>
    zeffa(['shocked', isFirst ? "What's THAT? During point ONE? ...Is there more?" : 'Is that... for ME?']),
  // Two pages with two faces, 4 for shocked and then 5 for smile. The text counts a second
  // present, so fightItem1 has to have come before it.
  fightItem2: () =>
    zeffa(['shocked', '...TWO? For ONE of me?'], ['smile', "I'll have to sit down. And say thank you."]),
  fightEnder1: zeffa(['shocked', 'A present AND a compliment?']),
  fightEnder2: zeffa(['aside', '...Say that again. No. Save it.']),
  fightEnder3: zeffa(['smile', "I'll go now, while it's still true."]),

  status1: status({ alone: 'Zeffa has pinned her list of complaints to her wing, so everybody can see it.' }),
  turnStatus1: status({ alone: "Zeffa's stomach has a complaint, too. She would stop for a bite to eat." }),
  turnStatus2: status({
    alone: 'Zeffa looks up to see if you are still there. You could tell her a secret.',
  }),
  turnStatus3: status({ alone: 'She has never gotten this far before. She clears her throat.' }),
  turnStatus4: status({ alone: 'Zeffa waits until somebody in the first row has nodded.' }),
  turnStatus5: status({ alone: 'Zeffa says that was all. Then she thinks of one more point.' }),
};

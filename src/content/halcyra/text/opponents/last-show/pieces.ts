// What Vexalon says before each piece of his program. It warns of what comes.
import { hasGoneOnKilling, hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import { host } from './lines';

/**
 * The place in the list is the turn, less one. Moving a line breaks its match with the turn, and
 * pieceTalk counts on the eleventh being the one about "Break."
 */
const program = [
  host('Watch my LEGS! Shoot the ARROW!'),
  host('And now they take TURNS!'),
  host('GATES! Shoot the spark!'),
  host('Boxes! ONE of them hops!'),
  host('QUIZ time! No one help them!'),
  host('And now: my HEART! Aim well!'),
  host('DISCO! If it turns BLUE, stand STILL!'),
  host('FASTER! Hit the DJ! He swaps colors!'),
  host('BOMBS! Shoot one, duck THE REST!'),
  host('MORE bombs! They were on SALE!'),
  host('...My heart says: "Break."'),
  host('My HEART again! It practiced!'),
  host('A KISS for everyone!'),
  host('You MISSED it? We can REWIND!'),
  host('And BACK! And FORTH!'),
  host('LASERS! Orange means: MOVE!'),
  host('The same, but ALL of it!'),
  host('My heart. One last time.'),
];

/**
 * Used in a circle once the eighteen pieces are through.
 */
const encores = [
  host('They want MORE! So do I!'),
  host('An ENCORE! You know this one!'),
  host("No one is leaving! I've LOCKED it!"),
  host('Once more, with FEELING!'),
];

/**
 * The first twelve are heard once, the last six go round. pieceTalk has that 12 and 6 written out,
 * so change them together.
 */
const hard = [
  host('The lift is behind me.', "You won't see it."),
  host('The walls are closing in. Yes.'),
  host('There were people in row one.'),
  host('I read their names on air.'),
  host('No one calls anymore.'),
  host('You want my heart? Try.'),
  host('We used to dance to this.'),
  host("The cables don't get tired."),
  host('Two gates, two guns.', 'There was a joke. I left it out.'),
  host('The same, faster. No joke, either.'),
  host('Here come the extras.', 'I have no one else.'),
  host('My heart again.', 'It knows you now.'),
  // From here on the pieces come back in no order.
  host('Still here?', 'So am I.'),
  host('I had nine viewers once.', 'It was plenty.'),
  host('This was a family show.'),
  host('I keep looking at row one.'),
  host('You know this one.', "Don't clap."),
  host('A kid wrote to me.', 'She asked about you.'),
];

/** Nothing holds Vexalon back anymore. */
const loose = [
  host('Look.', 'No strings.'),
  host('Everything is so slow.', 'Hit me again.'),
  host("I can't stop dancing.", "I haven't tried."),
  host('No cards now. I know what comes.'),
  host('Look at me.', 'Someone has to.'),
  host('I hear a heart.', "It isn't mine."),
  host('Is it late?', 'It feels late.'),
  host('One more number.', 'And one more.'),
];

/**
 * Takes the place of one line in the program, on turn 11.
 */
const noTime = host('No break. No one brings the tea.');

/**
 * Mind the two ways of counting: pieceTalk starts at 1, looseTalk at 0.
 */
export const pieces = {
  /** By the turn of the program, from 1 on. */
  pieceTalk: (turn = 1): string[] => {
    // Turn 18 gives the last line. Turn 19 gives 12 + 18 % 6 = 12, which is "Still here?", and
    // turn 25 gives it again.
    if (hasGoneOnKilling()) return hard[turn > hard.length ? 12 + ((turn - 1) % 6) : turn - 1];
    // Only the usual program has this exception; after the return above, the hard lines never
    // reach it.
    if (turn === 11 && hasTessopTurnedAway()) return noTime;
    // Past turn 18 the program has nothing, so an encore steps in: 19 % 4 = 3 starts with the last
    // one, and 20 goes on with the first.
    return program[turn - 1] ?? encores[turn % encores.length];
  },
  /** The last cable is cut: by how often Vexalon has spoken since. */
  looseTalk: (count = 0): string[] => loose[count % loose.length],
  /** Vexalon sees a player again who has lost to him. */
  retryTalk: () =>
    hasGoneOnKilling() ? host('You again.', 'I kept your spot warm.') : host("You're BACK! We kept your light on!"),
  // The killing route is asked first and wins if both hold. The strings carry width 18 themselves,
  // since host would make it 13.
  epiphaNOPE: () => {
    if (isKillingRoute()) return ['<18>{#p/vexalon}I know what you want. Everyone does by now.'];
    return hasGoneOnKilling()
      ? ['<18>{#p/vexalon}I have thought about it. For days. I am staying here.']
      : ["<18>{#p/vexalon}A deep thought? In the FINALE? That's what the credits are for!"];
  },
};

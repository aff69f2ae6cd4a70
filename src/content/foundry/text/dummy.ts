// The mad dummy, the youngest of the ghosts, lives in a dummy by the ladder, and complains on behalf of Ghastrel, the
// oldest, who never does.
import { areOutlandsEmpty, isKilled } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { ask, resident, tell, think } from './lines';

/**
 * These are the values that the save keeps for the cousin's fate. They serve twice: as keys of the
 * complaints, and in the comparisons of the dummy1 entries.
 */
const { hugged, slapped, struck, fled, bored, talked, flattered } = outcome.wastelands_dummy;

/** How the player has treated the mad dummy's cousin. */
const deed = () => SAVE.data.n.state_wastelands_dummy;
/**
 * A flag that was never set counts as gentle. The question in dummypunch1 and the result in
 * dummypunch2b both ask this, so a player who agrees to a hug isn't told of a punch.
 */
const isGentle = () => !SAVE.data.b.oops;

/**
 * It closes several of the complaints, and is the whole complaint where there is no other.
 */
const verdict = "Someone's going to PAY for that! With INTEREST!";
const wayToHer = 'So he packed his hat. He went to the lady who runs the place.';
/** What Ghastrel found there after the player had killed Morvena, or walked away from her. */
const foundNobody = [wayToHer, 'There was a CHAIR for him! There was no LADY!', 'YOU had been there first!', verdict];
const foundHerLeft = [
  wayToHer,
  'She stood on a BRIDGE! All ALONE!',
  'You had left in the middle of her SENTENCE!',
  verdict,
];

/** What the mad dummy has been told about the player, by what they did to his cousin. */
const complaints: Readonly<Record<number, readonly string[]>> = {
  [talked]: [
    'You TALKED to him! And then you LEFT!',
    '"How are you," you said! He had prepared an ANSWER!',
    'So he packed his hat. He went to tell the lady who runs the place.',
    'She has time! She has CHAIRS!',
    'And who was there already? FIGHTING her?',
    verdict,
  ],
  [struck]: [
    'You HIT him! All right! That is the JOB!',
    'But did you say thank you? Did you say GOODBYE?',
    wayToHer,
    'She would have sewn him up!',
    'And then you hit HER!',
    verdict,
  ],
  [fled]: [
    'You RAN from him! From a mattress in a HAT!',
    "He's been wondering what's wrong with his FACE!",
    'So he went to ask the lady who runs the place.',
    'She would have said something KIND!',
    "But you didn't run from HER, did you?",
    verdict,
  ],
  [bored]: [
    'You stood there! And STOOD there!',
    'He had his GOOD hat on!',
    'He thinks HE was the boring one!',
    "He has taken up KNITTING! He's MADE of it!",
    'But the lady who runs the place? SHE gets a whole SHOW!',
    'I want my forty years BACK!',
  ],
  [hugged]: [
    'You HUGGED him! THREE times!',
    'No one hugs a practice dummy! He went SOFT!',
    'Now he wants a home! And a garden! And FRIENDS!',
    'He went to the lady who runs the place, to ask for a ROOM!',
    'And there you were! And THAT was no HUG!',
    'Make up your MIND!',
  ],
  [slapped]: [
    'You SLAPPED him! Left, right, LEFT!',
    'He thought it was a HANDSHAKE!',
    'So he went to ask the lady who runs the place what hands are FOR!',
    'She was going to SHOW him!',
    'And you showed HER!',
    verdict,
  ],
  [flattered]: [
    'You called him DASHING!',
    'He bought a MIRROR!',
    'He wanted to show himself to the lady who runs the place!',
    'He had planned an ENTRANCE!',
    "And she wasn't well enough to LOOK! Guess WHY!",
    verdict,
  ],
};

/** First what the player did to Ghastrel, and then how he found Morvena, the lady. */
function complaint(): readonly string[] {
  // An outcome without an entry, or none at all, gets the verdict alone, so there is at least one
  // line to say.
  const points = complaints[deed()] ?? [verdict];
  // The first two lines of an entry deal with Ghastrel alone, and what comes after them is his
  // visit to Morvena. With her dead, that visit is replaced. So the first two lines have to make
  // sense without the rest. For a player who struck him, the result is those two and the four of
  // foundNobody, six in all.
  if (isKilled('wastelands_morvena')) return [...points.slice(0, 2), ...foundNobody];
  // This comes second, so her death outweighs having left her if both are true. The full entry is
  // only for the remaining case, since its ending speaks of a fight with her.
  return SAVE.data.b.w_state_lateleave ? [...points.slice(0, 2), ...foundHerLeft] : points;
}

export const dummy = {
  dummypunch1: () =>
    ask(tell('A practice dummy. Nothing stands that still by accident.'), isGentle() ? 'Hug it?' : 'Punch it?'),
  dummypunch2a: think('You look at it. It looks at you.'),
  dummypunch2b: () => (isGentle() ? think("You hug the dummy. It's shaking.") : think('You punch the dummy.')),
  dummypunch3: () => tell("He's reading a speech to the wall. The wall has been warned.", 'He waves you on.'),

  // The mad dummy can't hold still any longer: hugged, walked past, stared at, or struck.
  dummy1x(): string[] {
    // Two questions give four versions. Flirting is asked about first and decides the speech.
    // Within it, the cousin's hug changes only the opening line.
    const isKnown = deed() === hugged;
    if (SAVE.data.b.flirt_maddummy)
      return resident(
        isKnown ? "YOU! I've heard about those ARMS!" : 'What was THAT? Did you mean ME?',
        'And the way you LOOKED at me!',
        'I am FURIOUS! I have no time to be PRETTY!',
        '...Is my button straight?',
      );
    return isKnown
      ? resident(
          "YOU! You're the HUGGER!",
          'He wrote to me about you! Four PAGES!',
          'I said that could never happen to ME!',
        )
      : resident('What was THAT?', "I'm ANGRY! You can't hug someone who's ANGRY!", "...I'm still angry.");
  },
  // This and the next two each look for the one old deed that resembles what the player does now.
  // Here it is running from the cousin. Every other outcome, or none, gets the general answer.
  dummy1a: () =>
    deed() === fled
      ? resident('RUNNING again? Of COURSE!', 'All he ever saw of you was your BACK!')
      : resident('Oh, just walk PAST! Everyone does!', 'Forty years, and not ONE hello!'),
  dummy1b: () =>
    deed() === struck
      ? resident('Well? You hit the OTHER one right away!', "What's wrong with ME?")
      : resident('What are you LOOKING at?', "It's rude to stare! I've stared at you for a MINUTE!"),
  dummy1c: () =>
    deed() === struck
      ? resident("I KNEW it! That's how you say HELLO!", 'I have a letter here about that SWING!')
      : resident('Not a word first? Not ONE?', "So you didn't come to TALK! FINE!"),

  // Every version starts with the same four lines. Then the first ending that fits is returned, so
  // the order of the checks matters: peace with Morvena, then empty Outlands, then the complaint.
  dummy2(): string[] {
    const opening = [
      "I'm a GHOST! You can't hurt me! You can only hurt the UPHOLSTERY!",
      'It runs in the family! My cousin lives in a dummy, too!',
      'In the Outlands! As a PRACTICE dummy! For FORTY YEARS!',
      'He has never complained! So I do it FOR him!',
    ];
    // Peace has to be checked before the blame is added, as the cousin is content here and there
    // is nothing to pay for. The cue x1 occurs in this ending and in the next, but not in the
    // complaints.
    if (SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt)
      return resident(
        ...opening,
        "And now he writes that he's MOVED!",
        'He lives with the lady who runs the place. He has a CHAIR.',
        "{#x1}He'd never sat down before. He says it's nice.",
        'I had a whole speech ready about you.',
        'It had eleven POINTS.',
        "...I'll read it to the wall.",
        'Go on, then. Watch the ladder. I REPORTED it.',
      );
    const blame = 'He was HAPPY there! Until YOU came along!';
    if (areOutlandsEmpty())
      return resident(
        ...opening,
        blame,
        'First you took care of HIM. Then you took care of his neighbors.',
        'ALL of his neighbors.',
        'Do you know how LOUD they were?',
        "{#x1}He writes that it's quiet now. So very quiet.",
        "I've never had service like that! THANK you!",
      );
    // After striking the cousin, with Morvena neither killed nor left, this makes eleven lines:
    // four to open, one of blame and six of complaint.
    return resident(...opening, blame, ...complaint());
  },
};

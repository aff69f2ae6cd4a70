/*
 * Holds what is said around the tower's game: the words on its screen, the vendor's remarks, two
 * lines beside a killer, Tavrin's comment and Gribb's phone call. The plain entries are built
 * once, when the module loads. Gribb's call is a method instead, because it has to look at the
 * story at the moment the phone rings. Nothing here keeps score or picks a remark; that is up to
 * whoever reads the entries.
 */
import { isBrumewickWarnedOrDead, isKilled, isKillingRoute } from '#content/common/story/run';
import { dark, gribb, resident, type Said, tavrin, think } from './lines';

/** What the tower's screen says. */
const screen = {
  xtowerHiscoreNames: {
    gribb: 'gribb',
    bimm: 'Bimm',
    osbrick: 'OSBRICK',
    sullimoop: 'Sullimoop',
    nereth: 'Nereth',
    you: 'YOU',
  },
  xtowerAdvice: 'If one burns out, you lose!\nOne shot can hit several.',
  xtowerKeys: 'Arrows: Move   [Z] Shoot',
  xtowerLeave: '[X] Leave',
  // Name and score are printed just as they come in, the score without separators: 'OSBRICK' and
  // 42_732 give "Next: OSBRICK, 42732".
  xtowerNext: (name: string, score: number) => `Next: ${name}, ${score}`,
  xtowerPassed: (name: string) => `You passed ${name}!`,
  xtowerBest: 'A new best!',
  xtowerFirst: 'Nobody left to pass!',
  xtowerMessage1: 'That is your best so far!',
  xtowerMessage2: 'You have done better.',
  xtowerMessage3: 'No new best this time.',
};

/** Frostello, the ice-cream vendor, looks on. Without customers he trails off. */
const vendor = {
  frostelloScoreReaction1a: resident('That was... good. For a first try.'),
  frostelloScoreReaction1b: resident("Your first time? And you're this GOOD already!"),
  frostelloScoreReaction2a: resident("You've done better... I was watching. I've got nothing but time."),
  frostelloScoreReaction2b: resident("You can do better! I've SEEN you do better!"),
  frostelloScoreReaction3a: resident("You've beaten Gribb... No one beats Gribb..."),
  frostelloScoreReaction3b: resident("You've beaten GRIBB! Free napkins for everyone!"),
  frostelloScoreReaction4a: resident("You're pretty good at this... I only know about cones."),
  frostelloScoreReaction4b: resident("You're good at this! And I'm good at cones!"),
  frostelloScoreReaction5a: resident("That's a new best for you... I could write it on a wrapper."),
  frostelloScoreReaction5b: resident("A new best! I'm writing it on a wrapper!"),
  frostelloScoreReaction6a: resident('You almost had Gribb... Almost...'),
  frostelloScoreReaction6b: resident('You ALMOST had Gribb! I dropped a scoop!'),
  frostelloScoreReaction7a: resident('It takes practice... So does selling ice cream.'),
  frostelloScoreReaction7b: resident('Keep practicing! I did, and look, I sold one!'),
  frostelloScoreReaction8a: resident('That was better than before... I think.'),
  frostelloScoreReaction8b: resident('Better than before! Just like my sales!'),
  frostelloScoreReaction9a: resident('It was your first time... and you beat everyone?'),
  frostelloScoreReaction9b: resident('Your FIRST time, and you beat EVERYONE!'),
  frostelloScoreReaction10a: resident('So many points... And it was only your first time.'),
  frostelloScoreReaction10b: resident('So many points, on your FIRST try! I ran out of fingers!'),
  frostelloScoreReaction11a: resident("So close... I couldn't look."),
  frostelloScoreReaction11b: resident('SO close! I bit into the cart!'),
};

/** A call from Gribb, who held the record. He leaves out what he doesn't want to talk about. */
const call = (...lines: Said<'gribb'>[]): string[] => [
  '<32>{#p/event}* Ring...',
  ...gribb(...lines),
  '<32>{#s/equip}{#p/event}* Click...',
];

/**
 * The two tables are spread into one flat object, so their keys share one namespace. A key used
 * twice would silently keep only the later text.
 */
export const arcade = {
  ...screen,
  ...vendor,
  // Beside a killer, once.
  xtowerTemptation: dark(['plainClosed', 'A toy. We have no time for toys.'], ['focusSide', '...\n* One game.']),
  xtowerTavrin: tavrin(
    ['kawaii', 'A million. I counted along.'],
    ['smirkHappy', 'That took Gribb nine years. I shall tell him at supper.'],
  ),
  // The first case that fits wins, so the killing route has to be asked about before the milder
  // cases. It also does without call(), which would add Gribb's words and the click of somebody
  // hanging up.
  xtowerGribb(): string[] {
    // Gribb can't call anymore.
    if (isKillingRoute())
      return ['<32>{#p/event}* Ring...', ...think('Nobody is there.'), ...think('You have 0G now.')];
    // Here Gribb mentions no prize, and no line about money follows the click.
    if (isBrumewickWarnedOrDead() || isKilled('brumewick_osbrick'))
      return call(['normal', 'a million.'], ['blink', "you don't miss, do you."]);
    // The line about the money stands outside call(), so it comes after Gribb has hung up. It is
    // only text: this method pays nothing out, and the amount has to agree with whatever does.
    return [
      ...call(
        ['normal', "hey. it's gribb. you broke my record."],
        ['wink', 'it took me nine years of breaks.'],
        ['normal', "there's a prize. it was in the machine, next to my lunch."],
      ),
      ...think('You got 10000G.'),
    ];
  },
};

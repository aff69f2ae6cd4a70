// What the player can do with Tavrin, and what it does to him.
import { haveAllFled } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { nth, pager } from '#framework';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';

/**
 * Gives one string and not an array, so it has to be put in brackets wherever a whole text is
 * expected. The parentheses are added here, and the full stop belongs inside them, with the
 * thought.
 */
const think = (line: string): string => `<32>{#p/human}* (${line})`;
/**
 * Gives a single string, as think does, so the two can be mixed freely in one array. The star is
 * added here; text that already begins with one must not go through it.
 */
const story = (line: string): string => `<32>{#p/story}* ${line}`;

/** What the player thinks of is told the first time, and what it does each time. */
const onceWith = (thought: string, effect: string) => pager.create(0, [think(thought), story(effect)], [story(effect)]);

/**
 * This brings its own star, so both checks put it straight after the voice and don't pass it
 * through story, which would add another.
 */
const figures = '* TAVRIN VANDRELL - ATK {^2}∞{^1} DEF {^2}∞{^1}';

/** Each time running there is a little more of it. */
const pets = [
  'You reach up and scratch him behind the ear. He demands to know who did that.',
  'You do it again. He forgets the word he was shouting.',
  'The other ear wants some, too. He pretends not to know it.',
  'You find the place where the horn begins. He says "ah," and calls it a battle cry.',
  'He holds still, to aim better.',
  'He has lost his place in the speech. He says it was nearly over.',
  'You comb a hundred years out of his mane. There was a pencil in it.',
  'He stops in the middle of a threat. You can hear the stars.',
  'He says this changes nothing. He says it into your sleeve.',
  'You scratch both ears at once. You have to stand on your toes.',
  'He has forgotten what you were fighting about. Then he remembers.',
  'He purrs. It is in tune. He says that was a comet, and keeps purring.',
  'He purrs. It is in tune. He says that was a comet, and keeps purring.',
];

/**
 * Counts the markers that are set, whatever their order: with the first and the third set it gives
 * 2, and four friends are out. The result runs from 0 to 3 and is used as an index into within,
 * which therefore needs exactly one entry for each of these four numbers.
 */
const saved = (): number => {
  const { pacifist_marker_save1: one, pacifist_marker_save2: two, pacifist_marker_save3: three } = SAVE.flag.b;
  return [one, two, three].filter(Boolean).length;
};

/** Who is still in there, by how many pairs are out. */
const within: readonly (readonly [sight: Provider<string>, plain: string])[] = [
  [
    // One after the other, for a player who doesn't call yet.
    pager.create(
      1,
      'They are all in there. Somebody wants to know if you have eaten. SAVE them.',
      'Somebody in there is humming. Somebody else has a question about it. SAVE them.',
      "It's crowded in there. They have kept a chair free for you. SAVE them.",
      'Somebody in there tells a joke. Nobody laughs yet. SAVE them.',
    ),
    'Six friends are in there. SAVE them.',
  ],
  ['There is a draft in him now. He wonders where it comes from.', 'Four friends are in there. SAVE them.'],
  ["He counts who is left. It doesn't take him long.", 'Two friends are in there. SAVE them.'],
  ['All of them are out. Somebody in there is still being very quiet.', 'Nobody else is in there. Almost nobody.'],
];

/**
 * Texts that depend on the save are functions, so that they are decided when they are shown. As
 * plain arrays they would be fixed when the module loads, before anything has happened in the
 * fight.
 */
export const deeds = {
  artifact: [think('He looks at it for a long time. It is a door latch.')],

  // Both lines are one string. The longer second line is broken by hand, and the two spaces after
  // the break set its rest under the words and not under the star.
  act_check: (): string[] => [
    `<32>{#p/story}${figures}\n${SAVE.data.b.oops ? '* He is eleven, and has been for\n  a hundred years.' : '* ...'}`,
  ],
  // The last index of within is 3, so the first test means that all three pairs are out. It comes
  // before the look at oops and wins over it: from then on both kinds of player read the same
  // three dots.
  act_check2(): string[] {
    if (saved() === within.length - 1) return [`<33>{#p/story}${figures}\n* ...`];
    return SAVE.data.b.oops
      ? [`<33>{#p/story}${figures}\n* He holds on to everybody.`]
      : [`<32>{#p/story}${figures}\n* They know your voice. Use it.`];
  },
  act_hope: onceWith(
    'You think of a window with a light in it. Somebody there is keeping a plate warm.',
    'Your DEFENSE is up for this turn!',
  ),
  act_dream: onceWith(
    'You think of a house. It has a front door you hung yourself. It sticks a little.',
    'Your REGEN is up for this turn!',
  ),
  act_flirt1: [think('You bow, all the way down. He says good evening. He was brought up well.')],
  act_flirt2: [
    think('You tell him his ears are the finest thing in this sky.'),
    '<32>{#p/basic}* He asks you to say that again, into the other one.',
    '<32>* It does you good, too.',
  ],
  // While the marker stands at saving, he is out of reach: the count is ignored and no effect is
  // told. Otherwise there are two strings, the scratch picked by count and then the effect. The
  // effect is only announced here; the ATTACK itself is not changed by this text.
  act_pet: (count: number): string[] =>
    SAVE.flag.n.pacifist_marker === trueEnding.saving
      ? [think('You stretch as far as you can. He is too far up.')]
      : [think(nth(pets, count)), story("Tavrin's ATTACK is down for this turn!")],

  /** The names of those who are called for stand in the menu. */
  mercy_save1: pager.create(
    0,
    (): string[] => [
      think('You stretch out your hand and call.'),
      ...(saved() > 0 ? [] : ['<32>{#p/basic}* It is a long way in. A name reaches farther than a hand.', '<32>* ...']),
      story('In there, two people turn around.'),
    ],
    [story('In there, two people turn around.')],
  ),
  /** Tavrin is the one who didn't come out when everybody was called. */
  mercy_save2: [
    think('You count them. Six are out. And all the others came when they were called.'),
    think('There was one more in this game.'),
    think('He has been in there the longest.'),
    think('Nobody has ever called for him alone.'),
    think('You put both hands to your mouth.'),
    "<32>{#p/event}* All home, light's on!",
    think('It goes quiet. He has heard it.'),
  ],

  // The flight of everybody is tested first and hides all the rest. After that the number of pairs
  // picks the entry, and oops picks the half: with one pair out it is "Four friends are in there.
  // SAVE them." or the draft. The pager in the first entry is asked only when its line is really
  // shown, so no line of it is used up unseen.
  status13: (): string[] => {
    if (haveAllFled()) return [story('...')];
    const [sight, plain] = within[saved()];
    return SAVE.data.b.oops ? [story(plain)] : [`<32>{#p/basic}* ${KintarUtils.provide(sight)}`];
  },
};

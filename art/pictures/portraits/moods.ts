export type Mouth = 'line' | 'smile' | 'open' | 'grin' | 'smirk' | 'frown' | 'wave' | 'teeth' | 'grit' | 'o' | 'sigh';

/** What the rest of the head does: ears sink, petals close, manes rise. It reads where brows do not. */
export type Air = 'calm' | 'glad' | 'low' | 'fierce' | 'startled';

/** A face in a handful of numbers. */
export interface Mood {
  air: Air;
  /** How far the lid covers the eye at its inner and outer end: a low outer end is sad, a low inner end angry. */
  lids?: readonly [inner: number, outer: number];
  eyes?: 'open' | 'wide' | 'shut' | 'resting' | 'squeezed' | 'smiling' | 'star' | 'hollow';
  /** The eye on the left of the picture, where it differs. */
  left?: 'shut' | 'squeezed' | 'smiling' | 'hollow';
  /** Both eyes turn that many pixels aside. */
  look?: number;
  /** Height at the inner end, the middle and the outer end; down is positive. */
  brows: readonly [inner: number, middle: number, outer: number];
  /** How much higher the brow on the right of the picture stands. */
  raised?: number;
  mouth: Mouth;
  blush?: boolean;
  tear?: boolean;
  sweat?: boolean;
  vein?: boolean;
  crack?: boolean;
}

/** The expressions that the keys speak of. */
export const moods = {
  neutral: { air: 'calm', brows: [0, 0, 0], mouth: 'line' },
  shut: { air: 'calm', eyes: 'shut', brows: [0, 0, 0], mouth: 'line' },
  side: { air: 'calm', look: 2, brows: [0, 0, 0], mouth: 'line' },
  smile: { air: 'glad', brows: [-1, -2, -1], mouth: 'smile', blush: true },
  laugh: { air: 'glad', eyes: 'smiling', brows: [-2, -3, -1], mouth: 'open', blush: true },
  sly: { air: 'calm', lids: [0.34, 0.4], brows: [1, -1, -1], raised: 3, mouth: 'smirk' },
  sad: { air: 'low', lids: [0.08, 0.46], brows: [-3, -1, 2], mouth: 'frown' },
  cry: { air: 'low', eyes: 'shut', brows: [-3, -1, 2], mouth: 'wave', tear: true },
  pain: { air: 'low', lids: [0.1, 0.44], left: 'squeezed', brows: [-4, -1, 3], mouth: 'grit', sweat: true },
  relief: { air: 'low', eyes: 'resting', brows: [-2, -1, 1], mouth: 'sigh' },
  angry: { air: 'fierce', lids: [0.5, 0.1], brows: [4, 1, -2], mouth: 'teeth' },
  evil: { air: 'fierce', eyes: 'wide', brows: [5, 1, -3], mouth: 'grin' },
  shock: { air: 'startled', eyes: 'wide', brows: [-3, -4, -3], mouth: 'o', sweat: true },
  fear: { air: 'low', eyes: 'wide', brows: [-5, -2, 2], mouth: 'wave', sweat: true },
  doubt: { air: 'calm', lids: [0.36, 0.36], brows: [1, 0, 0], raised: 4, mouth: 'line' },
  think: { air: 'calm', look: -2, brows: [0, -1, 0], raised: 3, mouth: 'line' },
  sweat: { air: 'low', brows: [-3, -1, 1], mouth: 'smile', sweat: true },
  strain: { air: 'glad', eyes: 'smiling', brows: [-3, -1, 2], mouth: 'teeth', sweat: true },
  blush: { air: 'low', look: 2, brows: [-2, -2, 0], mouth: 'smile', blush: true },
  star: { air: 'glad', eyes: 'star', brows: [-3, -4, -2], mouth: 'open', blush: true },
  tired: { air: 'low', lids: [0.55, 0.5], brows: [0, 0, 1], mouth: 'line' },
  blank: { air: 'calm', eyes: 'hollow', brows: [0, 0, 0], mouth: 'line' },
  broken: { air: 'fierce', left: 'hollow', brows: [0, 0, 0], mouth: 'line', crack: true },
} as const satisfies Record<string, Mood>;

/** A word, or a word with something of its own. */
export type Expression = keyof typeof moods | readonly [keyof typeof moods, Partial<Mood>];

export const moodOf = (expression: Expression): Mood =>
  typeof expression === 'string' ? moods[expression] : { ...moods[expression[0]], ...expression[1] };

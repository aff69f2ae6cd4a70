/*
 * Paints one flower-like portrait and lists the expressions that go with it. A head is built up
 * from back to front: stem, tendril, petals, round cream face and features, with an outline round
 * the whole at the end, so the order of calls decides what covers what. The mood's air picks how
 * the petals are set, while the whole mood goes on to the shared face painter.
 */
import { Canvas, ellipse, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { type Head, size } from './heads';
import type { Air, Expression } from './moods';

const { magenta, cream } = stuff;
const stem: Ramp = stuff.teal;

/** Seven petals like a hand: how far they spread, how their tips bend, how long they grow. */
const petals: Readonly<Record<Air, readonly [spread: number, bend: number, longer: number]>> = {
  calm: [1.28, 0.07, 0],
  glad: [1.28, 0.1, 0],
  low: [1.5, 0.3, -1],
  fierce: [1.06, -0.34, 1],
  startled: [1.4, 0, 1],
};

export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  const [x, y] = [33, 34];
  // The table is keyed by Air, so a new air fails to compile until it has a row there.
  const [spread, bend, longer] = petals[mood.air];
  c.part(stem, rope('33,46,2.2 35.4,55,2.3 32,66,2.8'), { depth: 1 });
  // The banding comes while the stem is alone on the canvas: the tendril shares teal and mint with
  // it, and would be striped too.
  for (const [from, to] of [
    ['teal', 'mint'],
    ['petrol', 'jade'],
    ['aqua', 'white'],
  ] as const)
    c.weave(from, to, (_, row) => row % 6 < 3);
  const tendril = `34,60,1.1 43,59,1.1 48,${55 - longer},1 45.6,${51 - longer},.9 42.6,${53 - longer},.8 44.4,${55 - longer},.7`;
  c.part(['petrol', 'teal', 'mint'], rope(tendril), { depth: 0, raw: true });
  // From the outermost pair inward, so that the upright middle petal, 3, lies over its neighbors.
  for (const petal of [0, 6, 1, 5, 2, 4, 3]) {
    // In calm, petal 0 starts at 1.14π, petal 3 at 0.5π, which is straight up, and petal 6 at
    // -0.14π.
    const root = Math.PI * (0.5 + spread / 2 - (petal * spread) / 6);
    // A positive bend turns the outer tips up towards the middle, a negative one flings them
    // outward; petal 3 never bends.
    const tip = root + (petal - 3) * bend;
    const at = (reach: number, radius: number, angle = root) => [
      x + reach * Math.cos(angle),
      y - reach * Math.sin(angle),
      radius,
    ];
    c.part(magenta, rope([at(9, 3), at(16, 3.7), at(21.4 + longer, 3.2, (root + tip) / 2), at(25 + longer, 1.9, tip)]));
    c.part(
      ['blush', 'white', 'white'],
      rope([at(23 + longer, 2.5, (root + tip * 2) / 3), at(25.4 + longer, 1.8, tip)]),
      { depth: 1, line: false },
    );
  }
  c.part(cream, ellipse(x, y + 2, 14, 13.4), { depth: 3, drop: 3, line: 'plum' });
  const brows = { color: 'bark', thick: 0.7, rise: 1 } as const;
  face(c, { y: 34.5, gap: 6, mouth: { y: 44.4 }, skin: 'cream', iris: 'magenta', brows, sweat: [50, 18] }, mood, talks);
  return c.outline('bone');
};

/** What Zimble says stands right above him, and takes up to three rows. */
const CLEARANCE = 16;
/**
 * Keeps the top 16 rows empty above a head that isn't talking.
 */
export const below = (mood: Parameters<Head>[0]): Canvas =>
  new Canvas(size, size + CLEARANCE).put(head(mood, false), 0, CLEARANCE);

export const faces: Readonly<Record<string, Expression>> = {
  Broken: ['broken', { mouth: 'grin' }],
  Capping: ['evil', { eyes: 'open', lids: [0.24, 0.02], mouth: 'smile' }],
  Crazed: ['evil', { vein: true, mouth: 'open' }],
  Dead: ['blank', { air: 'low', mouth: 'wave', crack: true }],
  Evil: 'evil',
  Gonk: ['shock', { sweat: false, mouth: 'open' }],
  Grin: ['sly', { mouth: 'grin' }],
  Hurt: ['cry', { tear: false, mouth: 'teeth', air: 'startled' }],
  Kawaii: 'star',
  Laugh: ['laugh', { brows: [3, -1, -3], blush: false }],
  Lose1: ['fear', { sweat: true }],
  Lose2: ['sad', { tear: true }],
  Lose3: 'cry',
  Lose4: ['tired', { mouth: 'wave', crack: true }],
  Nice: 'smile',
  Pissed: ['angry', { vein: true }],
  Plain: ['neutral', { mouth: 'smile' }],
  Plead: ['sad', { lids: [0, 0.2], mouth: 'wave' }],
  Sassy: ['sly', { eyes: 'open', raised: 4 }],
  Side: ['side', { lids: [0.1, 0.26], brows: [-1, 0, 1] }],
  Twisted: ['evil', { left: 'smiling', mouth: 'teeth' }],
  Wink: ['smile', { left: 'smiling' }],
};

/** What he says after a reset depends on what was done; one face for each way to say it. */
export const regrets: readonly Expression[] = [
  'neutral',
  'smile',
  'side',
  'sad',
  ['sad', { mouth: 'line' }],
  'think',
  'doubt',
  'sly',
  'tired',
  'cry',
  'fear',
  'shut',
  'strain',
  'angry',
  ['evil', { eyes: 'open', lids: [0.3, 0] }],
  'evil',
];

/*
 * Draws a hooded head for a mood, and lists the expressions it can wear. The layers go from back
 * to front: scales below the chin, hood and flaps, then the round of the face and its fringe, and
 * at last the features that all heads share. The mood reaches the flaps through its air, and the
 * rest through the shared face.
 */
import { Canvas, ellipse, lathe, mix, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { droop, type Head, size } from './heads';
import type { Expression } from './moods';

const { lime, sand, clay } = stuff;

/** A pine cone's face in a hood with ear flaps. */
export const head: Head = (mood, talks) => {
  const c = new Canvas(size, size);
  // Flaps move less than ears would: a low air lowers them by 7 * 0.4 = 2.8, a startled one lifts
  // them by 3.2.
  const flap = droop[mood.air] * 0.4;
  for (const [x, y] of [
    [24, 56],
    [33, 57],
    [42, 56],
    [28.5, 60],
    [37.5, 60],
  ] as const)
    c.part(clay, ellipse(x, y, 5, 4.4));
  c.part(lime, lathe(33, '8,5 12,13 20,19.6 30,21.6 40,20.4 48,15 54,11'), { depth: 5, drop: 3 });
  // The upper ends stay at 34 and only the lower points follow the air, so the flaps stretch
  // instead of coming off the hood.
  c.part(
    lime,
    [
      rope(`14,34,4.4 10.6,${44 + flap},4.2 12,${52 + flap},2.6`),
      rope(`52,34,4.4 55.4,${44 + flap},4.2 54,${52 + flap},2.6`),
    ],
    { depth: 2 },
  );
  // Knitted, so that it isn't taken for hair.
  c.weave('lime', mix('lime', 'leaf', 0.45), (x, y) => y % 4 < 2 && (x + (y % 8 < 4 ? 0 : 3) + (y % 4)) % 6 < 2);
  c.fill(rope('33,9,1.4 32,5,1.6'), 'leaf');
  c.part(sand, ellipse(33, 35, 15.4, 14), { depth: 3, drop: 3, line: 'moss' });
  // A fringe of scales.
  for (const [x, y, r] of [
    [22.6, 22.8, 2.4],
    [43.4, 22.8, 2.4],
    [27.6, 20.8, 3],
    [38.4, 20.8, 3],
    [33, 19.8, 3.4],
  ] as const)
    c.part(clay, ellipse(x, y, r), { depth: 1 });
  c.rows(31, 39, ['.BB.', 'BBBB']);
  const brows = { color: 'bark', thick: 0.9, rise: 1.2 } as const;
  // Drawn after the fringe, so that raised brows lie over the scales and not under them.
  face(c, { y: 33, gap: 8, mouth: { y: 43.6 }, skin: 'sand', iris: 'leaf', brows, sweat: [53, 18] }, mood, talks);
  return c.outline('bone');
};

/**
 * A pair changes only what it names: Killer keeps the mouth of "tired", but its calm air holds the
 * flaps up.
 */
export const faces: Readonly<Record<string, Expression>> = {
  Aww: ['smile', { eyes: 'star', mouth: 'smile' }],
  Cutscene1: ['neutral', { brows: [-2, -1, 1], mouth: 'smile' }],
  Determined: ['neutral', { brows: [1.6, 0, -1], mouth: 'smile' }],
  Huh: 'think',
  Killer: ['tired', { air: 'calm', brows: [1, 1, 1], lids: [0.4, 0.4] }],
  Neutral: 'neutral',
  Serene: ['shut', { mouth: 'smile', air: 'glad' }],
  Shocked: 'shock',
  Side: 'side',
  Starstruck: 'star',
};

import { box, type Canvas, mix, rope } from '#art/kit';

interface QuenbyPose {
  /** Leans its back so far to the side; its feet stay. */
  sway?: number;
  /** How much wider it is than usual, after something long. */
  wide?: number;
  /** Dots, dashes or nothing for eyes. */
  eyes?: 'open' | 'shut' | 'sad';
  barks?: boolean;
  /** The wooden end that wags. */
  tail?: number;
  /** Legs in step: -1, 0 or 1. */
  step?: number;
}

/** The small dog is a floor brush with two dots, hanging ears and a tongue. It stands on the given foot line, 24 wide and 18 high, facing left. */
export function quenby(
  c: Canvas,
  x: number,
  foot: number,
  { sway = 0, wide = 1, eyes = 'open', barks = false, tail = 0, step = 0 }: QuenbyPose = {},
): void {
  const half = Math.round(11 * wide);
  const rows = 13;
  // The handle's stump.
  c.fill(
    rope([
      [x + half - 2 + sway, foot - 13, 1.4],
      [x + half + 2 + sway + tail, foot - 17, 1.4],
    ]),
    'clay',
  ).set(x + half + 2 + sway + tail, foot - 18, 'sand');
  for (let row = 0; row < rows; row++) {
    const aside = Math.round((sway * (rows - row)) / rows);
    const bulge = half - (row === 0 ? 2 : row < 2 ? 1 : 0);
    for (let i = -bulge; i < bulge; i++) {
      const bristle = (((i + 40) % 4) + 4) % 4;
      // The longest bristles are the feet.
      const length = rows - (bristle === 0 ? 0 : bristle === 2 ? 2 : 1) - (Math.abs(i) < 2 ? 1 : 0);
      if (row >= length + (step && (i < 0 ? 1 : -1) * step > 0 ? -1 : 0)) continue;
      const tone = bristle === 3 ? 'bark' : row < 4 ? 'copper' : 'rust';
      c.set(x + i + aside, foot - rows + row, i === -bulge ? 'copper' : i > bulge - 3 ? mix(tone, 'bark', 0.5) : tone);
    }
  }
  c.fill(box(x - half + 1 + sway, foot - rows - 2, half * 2 - 2, 3), 'clay').fill(
    box(x - half + 2 + sway, foot - rows - 2, half * 2 - 4, 1),
    'sand',
  );
  const face = x - Math.round(half * 0.45) + Math.round(sway * 0.6);
  const y = foot - 9;
  for (const ear of [face - 8, face + 5]) c.fill(box(ear, y - 2, 3, 7), 'bark').fill(box(ear, y + 5, 2, 1), 'bark');
  c.fill(box(face - 3, y + 2, 6, 3), 'sand').fill(box(face - 1, y + 5, 2, 2), 'coral');
  if (eyes === 'shut') c.fill([box(face - 4, y + 1, 3, 1), box(face + 2, y + 1, 3, 1)], 'ink');
  else
    c.fill([box(face - 4, y, 2, 2), box(face + 2, y, 2, 2)], 'ink')
      .set(face - 4, y, 'cream')
      .set(face + 2, y, 'cream');
  if (eyes === 'sad')
    c.fill([box(face - 5, y - 1, 2, 1), box(face + 4, y - 1, 2, 1)], 'ink').fill(box(face - 4, y + 3, 1, 2), 'sky');
  c.fill(box(face - 1, y + 2, 2, 2), 'ink');
  if (barks) c.fill(box(face - 3, y + 4, 5, 3), 'ink').fill(box(face - 2, y + 5, 3, 2), 'coral');
}

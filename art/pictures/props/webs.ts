import { type Canvas, type Color, mix } from '#art/kit';

export type Spot = readonly [x: number, y: number];

type Silk = Readonly<Record<'spoke' | 'cross', Color>>;

/** The colors of spokes and of the threads between them. Small webs catch less light, or they hide who walks there. */
export const silks = {
  large: { spoke: 'mist', cross: 'fog' },
  small: { spoke: mix('fog', 'mist', 0.3), cross: mix('fog', 'iron', 0.2) },
} satisfies Record<string, Silk>;

/** A thread without a gap. */
export function thread(c: Canvas, [x, y]: Spot, [toX, toY]: Spot, color: Color): void {
  const steps = Math.max(Math.abs(toX - x), Math.abs(toY - y), 1);
  for (let step = 0; step <= steps; step++)
    c.set(Math.round(x + ((toX - x) * step) / steps), Math.round(y + ((toY - y) * step) / steps), color);
}

/** The place on the way from one spot to another. */
export const between = ([x, y]: Spot, [toX, toY]: Spot, share: number): Spot => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];

/** A thread that hangs from spoke to spoke, a little towards the middle. */
export function hang(c: Canvas, middle: Spot, from: Spot, to: Spot, color: Color): void {
  const slack = between(middle, between(from, to, 0.5), 0.88);
  thread(c, from, slack, color);
  thread(c, slack, to, color);
}

/** Spokes from a middle to where they are tied, and threads that hang from spoke to spoke. */
export function web(
  c: Canvas,
  middle: Spot,
  ends: readonly Spot[],
  rings: readonly number[],
  { spoke, cross }: Silk,
): void {
  for (const [index, end] of ends.entries())
    for (const ring of rings)
      hang(c, middle, between(middle, end, ring), between(middle, ends[(index + 1) % ends.length], ring), cross);
  for (const end of ends) thread(c, middle, end, spoke);
}

/** The heart of a web that is spun on over the floor, seen from the middle of its picture. No spoke is upright or level. */
export const heart: { middle: Spot; ends: readonly Spot[] } = {
  middle: [-1, 0],
  ends: [
    [-9, -3],
    [-4, -5],
    [4, -5],
    [9, -2],
    [7, 3],
    [1, 5],
    [-7, 4],
  ],
};

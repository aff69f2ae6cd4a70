// The far side of the dome glows in another color at each part of the road.

/** From where on the road it glows like that. */
const glows: readonly (readonly [way: number, color: number])[] = [
  [1050, 0x8f8fc8],
  [1990, 0x7f9ee0],
  [2630, 0x74b8d8],
  [3130, 0x6cc0b0],
  [3770, 0x98d8bc],
  [4090, 0xc8d4e4],
  [4870, 0xe8b0c4],
  [6050, 0xe088a0],
  [6790, 0xc080c0],
  [7430, 0x8f8fc8],
];

const channels = [16, 8, 0];

/** The color of the sky, so many pixels along the road. */
export function glowAt(way: number): number {
  const next = glows.findIndex(([from]) => from > way);
  if (next <= 0) return glows[0][1];
  const [[from, old], [to, color]] = [glows[next - 1], glows[next]];
  const share = (way - from) / (to - from);
  return channels.reduce((glow, shift) => {
    const [before, after] = [old, color].map(value => (value >> shift) & 255);
    return glow | (Math.round(before + (after - before) * share) << shift);
  }, 0);
}

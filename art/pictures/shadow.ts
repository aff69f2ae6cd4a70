import { Canvas } from '#art/kit';
import type { Drawing, Frame } from '#art/types';

/** Parts of figures, who flies and who sits on something: nothing below them is the floor they stand on. */
const aloft =
  /Jetpack$|Anchor|Arm(Left|Out|Wave)$|Dance(Arm|Body|Leg)|Dive|Fly|Neowings|Note$|Sit|Skolarships|Sleeping|VexalonBro/;

/** How high a foot is lifted while it walks. */
const stride = 4;

/** Everybody who stands on a floor throws a small shadow on it, or they would float. */
export const grounded = (key: string, drawing: Drawing | undefined): Drawing | undefined =>
  drawing && !aloft.test(key) ? { ...drawing, frames: drawing.frames.map(shaded) } : drawing;

function shaded(frame: Frame): Frame {
  const figure = Canvas.of(frame);
  const { width, height } = figure;
  const columns = Array.from({ length: width }, (_, x) => x);
  const drawn = (from: number) =>
    columns.filter(x => Array.from({ length: height - from }, (_, row) => figure.get(x, from + row)).some(Boolean));
  // Leaping is leaving the floor.
  if (!drawn(height - 1).length) return frame;
  const soles = drawn(height - stride);
  const [left, right] = [soles[0], soles.at(-1)!];
  const shadow = figure.blank();
  for (const [row, reach] of [2, 1].entries()) {
    for (let x = left - reach; x <= right + reach + 1; x++) shadow.blend(x, height - 2 + row, 'ink', 0.5);
  }
  return { ...frame, ...shadow.put(figure).frame(frame.duration) };
}

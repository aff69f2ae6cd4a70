/*
 * Draws a looping animation of a swinging lamp, working out each of its 16 frames afresh from the
 * angle of a pendulum hung at the top centre. Within a frame, chain and glow come first and the
 * lamp covers them.
 */
import { animation, box, Canvas, ellipse, polygon } from '#art/kit';
import type { Drawing } from '#art/types';
import { halo } from '../sky';

/** A lamp that swings on its chain while the game fetches something. */
export function drawWaiting(): Drawing {
  const steps = 16;
  const frames = Array.from({ length: steps }, (_, step) => {
    const canvas = new Canvas(160, 120).fill(box(0, 0, 160, 120), 'black');
    // A full sine wave, so the step after the last equals the first and the loop has no jump. At
    // step 4 the lean is 0.3 radians, which puts the lamp near 99.5,63.
    const lean = Math.sin((step / steps) * Math.PI * 2) * 0.3;
    const [x, y] = [80 + Math.sin(lean) * 66, Math.cos(lean) * 66];
    // Links stop at 48 of 66, because the lamp's cap takes over there.
    for (let link = 0; link < 50; link += 4) {
      const way = link / 66;
      canvas.fill(box(Math.round(80 + (x - 80) * way) - 1, Math.round(y * way), 2, 3), link % 8 ? 'copper' : 'amber');
    }
    halo(canvas, [x, y + 2], 40, 'rust', { strength: 0.4, rings: 4 });
    const [cx, cy] = [Math.round(x), Math.round(y)];
    canvas
      .fill(ellipse(cx, cy, 12, 13), 'amber')
      .fill(ellipse(cx, cy, 11, 12), 'honey')
      .fill(ellipse(cx, cy + 1, 8, 9), 'cream');
    canvas.fill(ellipse(cx, cy + 2, 4, 5), 'white').fill(
      polygon([
        [cx - 8, cy - 10],
        [cx + 8, cy - 10],
        [cx + 5, cy - 16],
        [cx - 5, cy - 16],
      ]),
      'copper',
    );
    return canvas
      .fill(box(cx - 6, cy + 11, 12, 4), 'copper')
      .fill([box(cx - 6, cy + 11, 4, 4), box(cx - 5, cy - 15, 3, 5)], 'amber');
  });
  return animation(frames, 3);
}

import { box, Canvas, ellipse, still } from '#art/kit';
import type { Drawing } from '#art/types';

/**
 * The faint texture in every box and behind every menu: lamps on slack lines, row after row, none of them more important
 * than the others. Boxes show whatever part lies under them.
 */
export function drawBackdrop(): Drawing {
  const canvas = new Canvas(640, 480).fill(box(0, 0, 640, 480), 'black');
  const [across, down, sag] = [90, 40, 9];
  for (let row = 0; row < 13; row++) {
    const y = row * down + 6;
    const aside = row % 2 ? across / 2 : 0;
    for (let x = 0; x < 640; x++) {
      const way = ((x + aside) % across) / across;
      const sunk = Math.round(y + 4 * sag * way * (1 - way));
      canvas.set(x, sunk, 'petrol').set(x, sunk + 1, 'petrol');
    }
    for (let x = across / 2 - aside; x < 640 + across; x += across) drawLamp(canvas, x, y + sag, row % 2 === 0);
  }
  return still(canvas);
}

/** So dim that nobody reads one as a full stop. */
function drawLamp(canvas: Canvas, x: number, y: number, round: boolean): void {
  canvas.fill([box(x - 1, y, 2, 5), box(x - 4, y + 5, 8, 2)], 'petrol');
  canvas.fill(round ? ellipse(x, y + 12, 6, 5.5) : box(x - 5, y + 7, 10, 10), 'petrol');
  canvas.fill(round ? ellipse(x, y + 12, 3, 3) : box(x - 3, y + 9, 6, 6), 'teal');
  canvas.fill(box(x - 4, y + 17, 8, 2), 'petrol');
}

import { Canvas, type Color, lightness, mix, type Shapes, toneOf } from '#art/kit';
import { drawPerson } from '../../people';
import { chanceAt } from '../../sky';

// The story's pictures are as wide as its window. The first ones are seen through the upper 107 rows.

export const slideWidth = 200;
export const slideHeight = 131;
export const blankSlide = (): Canvas => new Canvas(slideWidth, slideHeight);

export type Place = readonly [x: number, y: number];

/** Light on paper: flat rings round a lamp, from the last color of the ramp to the first. */
export function shine(canvas: Canvas, [cx, cy]: Place, reach: number, ramp: readonly Color[], flat = 0.8): Canvas {
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      const near = 1 - Math.hypot(x + 0.5 - cx, (y + 0.5 - cy) / flat) / reach;
      canvas.set(x, y, toneOf(ramp, near * (ramp.length - 1), 2));
    }
  }
  return canvas;
}

/** A figure of the game as a picture to stand in a scene. */
export const figure = (key: string, frame = 0): Canvas => Canvas.of(drawPerson(key)!.frames[frame]);

interface CutOptions {
  /** The edge that the light touches. */
  rim?: Color;
  /** What is light in the picture: it lets a little through. */
  thin?: Color;
  /** Where the light is: shapes left of it are lit from the right. */
  light?: number;
}

/** Cuts a picture out of dark paper. */
export function cutOut(
  canvas: Canvas,
  picture: Canvas,
  [left, top]: Place,
  color: Color,
  options: CutOptions = {},
): void {
  const { rim, thin, light = canvas.width / 2 } = options;
  picture.each((value, x, y) => {
    const towards = left + x < light ? 1 : -1;
    const lit = rim !== undefined && (!picture.get(x + towards, y) || !picture.get(x, y - 1));
    canvas.set(left + x, top + y, lit ? rim : thin !== undefined && lightness(value) > 0.62 ? thin : color);
    return value;
  });
}

/** The same for shapes in the picture's own coordinates. */
export function cut(canvas: Canvas, shapes: Shapes, color: Color, options?: CutOptions): void {
  cutOut(canvas, canvas.blank().fill(shapes, 'ink'), [0, 0], color, options);
}

/** The underside of a raft: stones in courses, darker further down. */
export function drawRock(canvas: Canvas, shape: Shapes): void {
  const rock = canvas.blank().fill(shape, 'ink');
  rock.each((value, x, y) => {
    const course = y >> 2;
    const stone = Math.floor((x + (course % 2) * 5) / 11);
    const joint = y % 4 === 3 || (x + (course % 2) * 5) % 11 === 0;
    const tone = 1.7 + chanceAt(stone, course, 9) * 0.5 - (joint ? 0.5 : 0) - (rock.get(x - 3, y) ? 0 : -0.5);
    const depth = Array.from({ length: 60 }, (_, k) => k).findIndex(k => !rock.get(x, y - k));
    canvas.set(x, y, toneOf(['ink', 'pitch', 'plum', mix('plum', 'fog', 0.35)], tone - depth * 0.016, 4));
    return value;
  });
}

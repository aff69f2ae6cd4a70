import { animation, Canvas } from '#art/kit';
import type { Drawing } from '#art/types';

/** One frame of a bystander. */
interface Moment {
  /** 0 is at rest with the mouth shut; odd ones speak, dance or breathe. */
  frame: number;
  talks: boolean;
  back: boolean;
}

export type Draw = (c: Canvas, moment: Moment) => unknown;

interface Options {
  frames?: number;
  ticks?: number;
  back?: boolean;
}

/** Somebody who stands there, and has a shape of their own. */
export const resident =
  (width: number, height: number, draw: Draw, { frames = 2, ticks = 6, back = false }: Options = {}) =>
  (): Drawing =>
    animation(
      Array.from({ length: frames }, (_, frame) => {
        const c = new Canvas(width, height);
        draw(c, { frame, talks: frame % 2 === 1, back });
        return c.outline('ink');
      }),
      ticks,
    );

/** Who is seen from behind dances: to one side, straight, to the other. */
export const dancer = (width: number, height: number, draw: Draw) => (): Drawing =>
  animation(
    [0, -1, 0, 1].map((side, frame) => {
      const c = new Canvas(width, height);
      draw(c, { frame: frame % 2, talks: false, back: true });
      return lean(c.outline('ink'), side);
    }),
    6,
  );

/** The feet stay where they are, and the head goes farthest. */
function lean(figure: Canvas, side: number): Canvas {
  const { height, width } = figure;
  const c = figure.blank(width + 4, height);
  for (let y = 0; y < height; y++) c.put(figure.crop(0, y, width, 1), 2 + side * Math.round(2 * (1 - y / height)), y);
  return c;
}

const eyes = {
  round: ['wo', 'oo', 'oo'],
  tired: ['ii', 'oo'],
  glad: ['.o', 'o.'],
  angry: ['o.', 'oo', '.o'],
  shut: ['..', 'oo'],
  wide: ['www', 'wow', 'www'],
} as const;

interface Face {
  gap?: number;
  look?: keyof typeof eyes;
  /** How far below the eyes the mouth stands; none without a number. */
  mouth?: number | false;
  cheeks?: boolean;
}

/** Two eyes and a mouth about a point: enough to be somebody at true size. */
export function gaze(
  c: Canvas,
  x: number,
  y: number,
  talks: boolean,
  { gap = 4, look = 'round', mouth = 4, cheeks = false }: Face = {},
): Canvas {
  const eye = eyes[look];
  const wide = eye[0].length;
  const left = c.blank(wide, eye.length).rows(0, 0, eye);
  c.put(left, Math.round(x - gap / 2 - wide), y);
  c.put(look === 'round' || look === 'tired' ? left : left.mirrored(), Math.round(x + gap / 2), y);
  if (mouth !== false) c.rows(Math.round(x - 2), y + mouth, talks ? ['oooo', 'oCCo', '.oo.'] : ['.oo.']);
  if (cheeks)
    c.rows(Math.round(x - gap / 2 - wide - 1), y + 3, ['uu']).rows(Math.round(x + gap / 2 + wide - 1), y + 3, ['uu']);
  return c;
}

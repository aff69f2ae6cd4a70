import { animation, Canvas, ellipse, type Shape, tick } from '#art/kit';
import type { Drawing } from '#art/types';

export type Facing = 'down' | 'left' | 'right' | 'up';

/** How a person stands in one frame. */
export interface Pose {
  facing: Facing;
  /** 0 and 2 stand (2 a pixel lower), 1 has the left sole in front, 3 the right one. */
  step: number;
  /** The mouth is open. */
  talks: boolean;
  /** The words of a key that are no direction: "Sad", "Home", "Water". Each person knows their own. */
  traits: ReadonlySet<string>;
}

export type Figure = (pose: Pose) => Canvas;

/** A person: the figure for all directions, and the pictures that no direction describes, by the end of their keys. */
export interface Person {
  figure: Figure;
  /** Draws the right side as well, because gloves or the like would change hands in a mirror. */
  lopsided?: boolean;
  scenes?: Readonly<Record<string, () => Drawing>>;
}

export const standing: Pose = { facing: 'down', step: 0, talks: false, traits: new Set() };

export const posed = (pose: Partial<Omit<Pose, 'traits'>>, ...traits: string[]): Pose => ({
  ...standing,
  ...pose,
  traits: new Set(traits),
});

/** How high each foot of the picture is lifted (seen from the front or behind), and how deep the body sinks. */
export function gait({ facing, step }: Pose): { left: number; right: number; sink: number; stride: number } {
  const ahead = facing === 'up' ? 3 : 1;
  return {
    left: step === ahead ? 2 : 0,
    right: step === 4 - ahead ? 2 : 0,
    sink: step === 2 ? 1 : 0,
    stride: step === 1 ? 1 : step === 3 ? -1 : 0,
  };
}

interface Soles {
  /** Where the near and the far one stand, seen from the side, and the two from the front. */
  aside: readonly [number, number];
  ahead: readonly [number, number];
  y: number;
  rx: number;
  ry: number;
}

/** Both soles on the floor: seen from the side they swing about the places given, else they are lifted in turn. */
export function soles(pose: Pose, { aside: [near, far], ahead: [first, second], y, rx, ry }: Soles): Shape[] {
  const { left, right, stride } = gait(pose);
  return pose.facing === 'left'
    ? [ellipse(near - 3 * stride, y, rx, ry), ellipse(far + 3 * stride, y, rx, ry)]
    : [ellipse(first, y - left, rx, ry), ellipse(second, y - right, rx, ry)];
}

const steps = [0, 1, 2, 3];

export function walking(figure: Figure, pose: Pose, ticks = 5): Drawing {
  return animation(
    steps.map(step => figure({ ...pose, step })),
    ticks,
  );
}

export function talking(figure: Figure, pose: Pose): Drawing {
  return animation(
    [false, true].map(talks => figure({ ...pose, talks })),
    4,
  );
}

/** Most figures draw three sides; their right one is the left one in the mirror. */
export function seen(figure: Figure, pose: Pose): Canvas {
  return pose.facing === 'right' ? figure({ ...pose, facing: 'left' }).mirrored() : figure(pose);
}

/**
 * Followers walk 21 pixels behind, so that from the side a long nose or an arm would touch whoever goes ahead: they are
 * drawn a little further back. In a mirror that goes the other way, as it should.
 */
export const keepingBack = (figure: Canvas, { facing }: Pose, by: number): Canvas =>
  facing === 'left' ? figure.blank().put(figure, by, 0) : figure;

/** Several figures in one picture, each as far beside its middle and above its floor as given. */
export function together(
  width: number,
  height: number,
  ...figures: readonly (readonly [figure: Canvas, aside: number, up?: number])[]
): Canvas {
  const picture = new Canvas(width, height);
  for (const [figure, aside, up = 0] of figures) {
    picture.put(figure, Math.round((width - figure.width) / 2 + aside), height - figure.height - up);
  }
  return picture;
}

/** Frames that last differently long: canvas and ticks in turn. */
export const timed = (...frames: readonly (readonly [Canvas, ticks: number])[]): Drawing => ({
  frames: frames.map(([canvas, ticks]) => canvas.frame(ticks * tick)),
});

export const count = (length: number): number[] => Array.from({ length }, (_, index) => index);

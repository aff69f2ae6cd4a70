// What Osbrick's attacks are written with.
import {
  type BlasterOptions,
  type BoneOptions,
  type Cue,
  osbrWaver,
  type Step,
  sendBlaster,
  sendBone,
  type Timetable,
  type Turn,
  unfold,
} from '#content/common';
import { flourish } from '#framework';

/** What a throw is called with. `side` is 1 to play it as written, -1 to play it from the other side. */
interface Hands {
  side: 1 | -1;
  turn: Turn;
}

export type Throw = Cue<Hands>;
export type Throws = Timetable<Hands>;

/** A bone that stands on the floor, or hangs from the ceiling. It may grow and shrink. */
const bone =
  (color: BoneOptions['color']) =>
  (size: number, speed: number, swing?: readonly [step: number, min: number, max: number]): Throw =>
  ({ side, turn }) => {
    flourish(3);
    const { bullet, detached } = sendBone(turn, { color, size, speed: side * speed });
    if (swing) bullet.on('tick', osbrWaver(...swing));
    return detached;
  };

/** Always hurts. */
export const white = bone('white');
/** Hurts a heart that moves, or is in the air. */
export const blue = bone('blue');
/** Hurts a heart that keeps still. */
export const orange = bone('orange');

const mirror = ({ aim, from, rotation, to, ...options }: BlasterOptions): BlasterOptions => ({
  ...options,
  aim: -aim,
  from: { ...from, x: 320 - from.x },
  rotation: -rotation,
  to: { ...to, x: 320 - (to.x ?? from.x) },
});

/** A pot that lets off steam. */
export const pot =
  (options: BlasterOptions): Throw =>
  ({ side, turn }) =>
    sendBlaster(turn, side < 0 ? mirror(options) : options);

/** The same from the other side. */
export const mirrored =
  (...steps: Step<Hands>[]): Throw =>
  ({ side, turn }) =>
    unfold(steps, { side: side < 0 ? 1 : -1, turn });

/** From both sides at once. */
export const both = (...steps: Step<Hands>[]): Throws => [...steps, mirrored(...steps)];

/** What anything of Osbrick's does to a child. */
export const DAMAGE = 5;

export const play = (turn: Turn, steps: Throws): Promise<void> => turn.follow(steps, { side: 1, turn });

// What Osbrick's attacks are written in: what comes, from where and how fast, and the milliseconds in between.
import {
  type BlasterOptions,
  type BoneSpawner,
  type BoneState,
  osbrBlaster,
  osbrPattern,
  osbrWaver,
} from '#content/common';
import { flourish } from '#framework';
import { renderer } from '#game/core';

const colors = { white: 0, blue: 1, orange: 2 } as const;

/** A bone that stands on the floor, or with a negative size hangs from the ceiling. */
interface Bone {
  color: keyof typeof colors;
  size: number;
  /** Pixels a tick: from the right, or with a negative speed from the left. */
  speed: number;
  /** Lets it grow and shrink, by so much a tick, between two sizes. */
  swing?: readonly [step: number, min: number, max: number];
}

/**
 * Something that comes, or a pause. Without a pause in between, things come together. A function is called when its time
 * has come, and may answer with further steps.
 */
export type Step = number | Bone | BlasterOptions | (() => Step[] | undefined);

const bone =
  (color: Bone['color']) =>
  (size: number, speed: number, swing?: Bone['swing']): Bone => ({ color, size, speed, swing });

/** Always hurts. */
export const white = bone('white');
/** Hurts a heart that moves, or is in the air. */
export const blue = bone('blue');
/** Hurts a heart that keeps still. */
export const orange = bone('orange');

function mirror(step: Step): Step {
  if (typeof step !== 'object') return step;
  if ('size' in step) return { ...step, speed: -step.speed };
  const { aim, from, rotation, to } = step;
  return {
    ...step,
    aim: -aim,
    from: { ...from, x: 320 - from.x },
    rotation: -rotation,
    to: { ...to, x: 320 - (to.x ?? from.x) },
  };
}

/** The same from the other side. */
export const mirrored = (...steps: Step[]): Step[] => steps.map(mirror);

/** From both sides at once. */
export const both = (...steps: Step[]): Step[] => [...steps, ...mirrored(...steps)];

/** One after the other, with the same pause between them. What stands in brackets belongs together. */
export const spaced = (pause: number, ...parts: (Step | Step[])[]): Step[] =>
  parts.flatMap((part, index) => [index === 0 ? [] : pause, part].flat());

export const times = <Part>(count: number, part: Part): Part[] => Array.from({ length: count }, () => part);

/** What anything of Osbrick's does to a child. */
export const DAMAGE = 5;

/** Runs the steps. Done when all that came is gone, or soon after the state has ended. */
export function play(state: BoneState, steps: readonly Step[]): Promise<void> {
  const script = async (spawn: BoneSpawner) => {
    const pots: Promise<void>[] = [];
    const run = async (steps: readonly Step[]): Promise<void> => {
      for (const step of steps) {
        if (state.d) return;
        if (typeof step === 'number') {
          await renderer.pause(step);
        } else if (typeof step === 'function') {
          await run(step() ?? []);
        } else if ('size' in step) {
          flourish(3);
          const bone = spawn(colors[step.color], step.size, step.speed);
          if (step.swing) bone.on('tick', osbrWaver(...step.swing));
        } else {
          pots.push(osbrBlaster(state, { damage: DAMAGE, ...step }));
        }
      }
    };
    await run(steps);
    await Promise.all(pots);
  };
  return osbrPattern(state, script, { damage: DAMAGE });
}

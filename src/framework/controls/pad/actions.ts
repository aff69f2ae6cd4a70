import { keys } from '#game/core';
import { SAVE } from '#game/save';

/** What a pad can do, in the order in which it is set up. All hold a key but the last, which fills the screen. */
export const actions = {
  z: keys.interactKey,
  x: keys.specialKey,
  c: keys.menuKey,
  u: keys.upKey,
  l: keys.leftKey,
  d: keys.downKey,
  r: keys.rightKey,
  f: 'f',
} as const;

export type PadAction = keyof typeof actions;
export const padActions = Object.keys(actions) as PadAction[];

/** The numbers of an action's controls, without those that a pad with so many of them doesn't have. */
export function readControls(action: PadAction, count: number): number[] {
  const stored = `${SAVE.flag.s[`$gamepad_input_${action}`]}`.split(',').map(Number.parseFloat);
  return stored.filter(index => Number.isInteger(index) && index >= 0 && index < count);
}

export function storeControls(action: PadAction, numbers: Iterable<number>): void {
  SAVE.flag.s[`$gamepad_input_${action}`] = [...numbers].join();
}

import { renderer } from '#game/core';
import { systemsText } from '#game/texts';

/** The speeds of the game that one steps through: standing still, some seconds for each frame, and up from there. */
export const speedValues: readonly number[] = [
  0,
  ...[150, 120, 90, 60, 30].map(ticks => 1 / ticks),
  ...[0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1],
  ...[1.1, 1.2, 1.3, 1.4, 1.5, 1.6, 1.7, 1.8, 1.9],
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10, 25],
];

/** A speed that isn't in the list belongs to a scene, and stays. */
function step(way: 1 | -1): void {
  const index = speedValues.indexOf(renderer.speed.value);
  if (index !== -1) renderer.speed.value = speedValues[index + way] ?? speedValues[index];
}

export const increaseSpeed = (): void => step(1);
export const decreaseSpeed = (): void => step(-1);

export function speedLabel(speed = renderer.speed.value): string {
  const { fps, halt, multiplier, sec } = systemsText.developer.control.p_speed;
  if (speed === 0) return halt;
  if (Number.isInteger(speed)) return fps.replace('$(x)', `${speed * 30}`);
  if ((1 / speed) % 30 === 0) return sec.replace('$(x)', `${1 / speed / 30}`);
  return multiplier.replace('$(x)', `${speed}`.slice(0, 13));
}

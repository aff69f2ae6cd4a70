import { keyState } from '#game/core';
import { line } from '../box-state';
import { SOUL, shadow } from '../heart-state';
import { battle } from '../state';
import { noteAirborne } from './bounce';
import { bounds, confine, measureBounds, turn } from './bounds';
import { rideLine } from './lines';

/** The speeds of a jump: at its beginning, and the most that is left of it when the key is let go. */
const JUMP = -3;
const CUT = -0.5;

/** What a tick of falling adds to the heart's speed. It hangs in the air for a moment, and doesn't fall ever faster. */
function gravity(speed: number): number {
  if (speed <= -2) return 0.1;
  if (speed <= -0.5) return 0.25;
  if (speed <= 0.25) return 0.1;
  return speed < 4 ? 0.3 : 0;
}

/** Whether the heart moves a target, and leaps there. */
export const aims = (): boolean => SOUL.metadata.color === 'cyan' || SOUL.metadata.color === 'cyangreen';

/** How far the keys move the heart in a tick. */
function pace(): number {
  const { color, orangeFactors } = SOUL.metadata;
  const factor = aims() ? 2 : color === 'orange' ? 0.75 - 0.05 * orangeFactors.length : 1;
  return Math.round((1000 * battle.stat.speed.compute() * factor) / (keyState.special ? 2 : 1)) / 1000;
}

/** Moves the heart, or its target, as the keys say. */
export function steer(): void {
  const { metadata, velocity } = SOUL;
  const { color } = metadata;
  const { position } = aims() ? shadow : SOUL;
  metadata.moved = false;
  // A heart that has just been blue doesn't go on falling.
  if (color !== 'blue') velocity.y = 0;
  measureBounds();
  let onFloor = confine(position);
  if (metadata.cyanLeap || color === 'green') return;

  const { x, y } = position;
  const { down, left, right, up } = keyState;
  const speed = pace();
  const across = left ? -speed : right ? speed : 0;
  if (color === 'purple' && line.active) {
    turn(position, -bounds.tilt);
    position.x += across;
    rideLine();
    turn(position, bounds.tilt);
  } else {
    position.x += across;
    if (color === 'blue') {
      if (!up) velocity.y = Math.max(velocity.y, CUT);
      else if (onFloor) velocity.y = JUMP;
      velocity.y += gravity(velocity.y);
    } else if (color !== 'cyangreen') {
      position.y += up ? -speed : down ? speed : 0;
    }
  }
  onFloor = confine(position);
  if (position !== SOUL.position) confine(SOUL.position);
  if (color === 'blue') noteAirborne(!onFloor);

  if (across !== 0 && differ(SOUL.position.x, x)) metadata.moved = true;
  else if (color === 'blue') metadata.moved = !onFloor;
  else if (color !== 'purple' && (up || down) && differ(SOUL.position.y, y)) metadata.moved = true;
}

/** Compares two coordinates. A turned wall stops the heart with a rounding error. */
const differ = (one: number, other: number) => Math.abs(one - other) > 1e-6;

import { player } from '#framework';
import { renderer } from '#game/core';
import { outlandsStates } from '../states';

const move = (x: number, y: number) =>
  player.move({ x, y }, renderer, ['below', 'main'], hitbox => hitbox.metadata.barrier === true);

/** Whether the player would come to the height at which the stairs end for them. */
function hasRoom(x: number, y: number): boolean {
  const start = player.position.clone();
  move(x, y);
  const missing = Math.abs(player.y - start.y - y);
  player.position.set(start);
  return missing < 1;
}

/**
 * On stairs that are drawn sideways, a step to the side is also one up or down. Whoever comes too near to the rail is led
 * along it first, to where the stairs begin.
 */
export function climb(...[slope, left, right]: string[]): void {
  const state = outlandsStates.script('x-elevation');
  const { face, x } = player;
  const before = state.wsPosition?.x ?? x;
  const way = x - before;
  if (way !== 0 && x >= Number(left) && x <= Number(right)) {
    const rest = Number(way > 0 ? right : left) - x;
    if (hasRoom(rest, Number(slope) * rest)) move(0, Number(slope) * way);
    else {
      player.position.x = before;
      move(0, -Number(slope) * way);
    }
    player.face = face;
  }
  state.wsPosition = player.position.value();
}

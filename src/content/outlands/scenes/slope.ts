import type { KintarHitbox } from '#engine/scene';
import { player } from '#framework';
import { renderer } from '#game/core';
import { outlandsStates } from '../states';

const isBarrier = ({ metadata }: KintarHitbox) => metadata.barrier === true;
const move = (x: number, y: number) => player.move({ x, y }, renderer, ['below', 'main'], isBarrier);

/** Whether the player could stand at this offset without touching a wall. */
function hasRoom(x: number, y: number): boolean {
  const start = player.position.value();
  player.position.set(start.x + x, start.y + y);
  const walls = renderer.calculate('below', isBarrier).concat(renderer.calculate('main', isBarrier));
  const isFree = renderer.detect(player, ...walls).length === 0;
  player.position.set(start);
  return isFree;
}

/**
 * On stairs that are drawn sideways, a step to the side is also one up or down. A player who comes too near to the rail
 * is led along it first, to where the stairs begin.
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

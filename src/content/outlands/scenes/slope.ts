import { player } from '#framework';
import { renderer } from '#game/core';
import { outlandsStates } from '../states';

/** On stairs that are drawn sideways, a step to the side is also one up or down. */
export function climb(...[slope, left, right]: string[]): void {
  const state = outlandsStates.script('x-elevation');
  const { x } = player.position;
  const way = state.wsPosition ? x - state.wsPosition.x : 0;
  if (way !== 0 && x >= Number(left) && x <= Number(right))
    player.move(
      { x: 0, y: Number(slope) * way },
      renderer,
      ['below', 'main'],
      hitbox => hitbox.metadata.barrier === true,
    );
  state.wsPosition = player.position.value();
}

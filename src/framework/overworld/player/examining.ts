import { atlas, game, renderer } from '#game/core';
import { useHeart } from '../../battle/ability';
import { battle } from '../../battle/state';
import { keyState } from './key-state';
import { examine } from './triggers';

/** The interact key goes down: the player examines what they face, or the heart does what it can. */
export function interact(): void {
  keyState.interact = true;
  if (!game.input || !game.movement) return;
  if (battle.active) {
    if (useHeart()) return;
  } else if (game.interact && !game.noclip) {
    // Until the next picture is drawn, the press that begins a talk can't also go on with it.
    game.interact = false;
    examine();
    void renderer.on('render').then(() => {
      game.interact = true;
    });
    return;
  }
  if (atlas.target === 'dialoguerBase') atlas.next();
}

import { game, renderer } from '#game/core';
import { examine } from './triggers';

/**
 * The player reaches for what they face. Tells whether they can: until the next picture is drawn, the press that begins a
 * talk does nothing else.
 */
export function reach(): boolean {
  if (!game.interact || game.noclip) return false;
  game.interact = false;
  examine();
  void renderer.on('render').then(() => {
    game.interact = true;
  });
  return true;
}

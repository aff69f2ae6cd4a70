import type { KintarEntity } from '#engine/scene';
import { type DialogueBox, dialogue, fetchCharacters, player } from '#framework';
import { game, renderer } from '#game/core';
import { characters } from '../characters';

/** A figure that stands lower than this on the screen is hidden by the box at the bottom. */
const LOW = 170;
/** How much of the screen a figure takes up above its feet, and the box at the top below its edge. */
const TOP = 45 + 60;

/** The box that hides neither the child nor those who talk with them. With one at each end, the child waits behind it. */
export function freeBox(): DialogueBox {
  // A player who has just come in is followed by the camera from the next tick on.
  const heightOf = ({ position }: KintarEntity) => renderer.projection(position, game.camera.position).y;
  const others = fetchCharacters()
    .filter(({ preset }) => preset !== characters.none)
    .map(heightOf)
    .filter(y => y > 0 && y < 300);
  const child = heightOf(player);
  const isHidden = others.some(y => y > LOW) || (child > LOW && !others.some(y => y < TOP));
  return isHidden ? 'dialoguerTop' : 'dialoguerBottom';
}

/** Shows lines where they hide nobody. */
export const say = (...lines: string[]): Promise<void> => dialogue(freeBox(), ...lines);

/** Shows lines at the bottom or at the top, where a scene has left the room free. */
export const sayBelow = (...lines: string[]): Promise<void> => dialogue('dialoguerBottom', ...lines);
export const sayAbove = (...lines: string[]): Promise<void> => dialogue('dialoguerTop', ...lines);

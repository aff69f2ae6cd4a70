import type { KintarEntity } from '#engine/scene';
import { type DialogueBox, dialogue, fetchCharacters, heightOf, player } from '#framework';
import { game, renderer } from '#game/core';
import { characters } from '../characters';

/** How far down the box at the top reaches, and from where on the one at the bottom hides more than feet. */
const TOP = 81;
const BOTTOM = 170;

/** How much of a figure each box hides. */
function hidden(figure: KintarEntity): { above: number; below: number } {
  // A player who has just come in is followed by the camera from the next tick on.
  const { y } = renderer.projection(figure.position, game.camera.position);
  const height = heightOf(figure);
  const within = (length: number) => Math.min(Math.max(length, 0), height);
  return y > 0 && y - height < 240
    ? { above: within(TOP - (y - height)), below: within(y - BOTTOM) }
    : { above: 0, below: 0 };
}

/** How much it matters that somebody is seen: whoever speaks, the child, or those who only stand there. */
const SPEAKER = 4;
const CHILD = 2;
const BYSTANDER = 1;

/** The box that hides less of the child, of those who talk with them and of whoever else is there. */
export function freeBox(lines: readonly string[] = []): DialogueBox {
  const speaks = (key: string) => lines.some(line => line.includes(`{#p/${key}}`));
  let balance = 0;
  const weigh = (figure: KintarEntity, weight: number) => {
    const { above, below } = hidden(figure);
    balance += weight * (below - above);
  };
  weigh(player, CHILD);
  for (const somebody of fetchCharacters())
    if (somebody.preset !== characters.none) weigh(somebody, speaks(somebody.key) ? SPEAKER : BYSTANDER);
  return balance > 0 ? 'dialoguerTop' : 'dialoguerBottom';
}

/** Shows lines where they hide nobody. */
export const say = (...lines: string[]): Promise<void> => dialogue(freeBox(lines), ...lines);

/** Shows lines at the bottom or at the top, where a scene has left the room free. */
export const sayBelow = (...lines: string[]): Promise<void> => dialogue('dialoguerBottom', ...lines);
export const sayAbove = (...lines: string[]): Promise<void> => dialogue('dialoguerTop', ...lines);

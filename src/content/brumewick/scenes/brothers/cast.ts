import { characters } from '#content/common';
import type { KintarCharacter } from '#engine/scene';
import { character, temporary } from '#framework';
import type { Facing } from '#game/records';
import { plays } from '../../stage/things';

type Actor = 'gribb' | 'osbrick';

/**
 * Lets one of the brothers stand in the room, until the player leaves it. Gribb or Osbrick speaks with the voice of his
 * name.
 */
export const enter = (
  who: Actor,
  [x, y]: readonly [x: number, y: number],
  face: Facing,
  look: keyof typeof characters = who,
): KintarCharacter => temporary(character(who, characters[look], { x, y }, face, {}, null), 'main');

/** Lets the player talk to him. */
export function listen(brother: KintarCharacter, answer = plays('sandinter')): void {
  brother.anchor.set(0, 1);
  brother.size.set(25, 5);
  Object.assign(brother.metadata, answer);
}

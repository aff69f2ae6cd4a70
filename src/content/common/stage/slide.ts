import type { PlainPoint } from '#engine/core';
import { player } from '#framework';
import { renderer } from '#game/core';

/** The child takes a step or two, and looks where they have looked before. */
export async function slide(place: Partial<PlainPoint>): Promise<void> {
  player.sprite.enable();
  await player.position.modulate(renderer, 300, place);
  player.sprite.reset();
}

/** Brings a child who has come in by a door at the top out from under its lamp. */
export const stepFromDoor = (): Promise<void> | undefined =>
  player.face === 'down' ? slide({ y: player.y + 12 }) : undefined;

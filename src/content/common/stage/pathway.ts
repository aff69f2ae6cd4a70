import { sounds } from '#assets';
import { shake } from '#framework';
import { renderer } from '#game/core';

/** Lets the player hear and feel that a way has opened somewhere. */
export function announceWay(): void {
  sounds.pathway.instance(renderer);
  void shake(2, 1000);
}

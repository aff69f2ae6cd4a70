import { sounds } from '#assets';
import type { KintarCharacter, KintarObject } from '#engine/scene';
import { dialogue, instance, saver, talkFinder } from '#framework';
import { events, game, renderer } from '#game/core';
import type { LayerName } from '#game/records';
import { SAVE } from '#game/save';
import { talkerEngine } from './talker';

/** What a room calls for, with the words that stand behind its name there. */
export type Scene = (...args: string[]) => unknown;

/** A scene for which the player has to be free to move, and that holds them still until it is over. */
export function held(play: Scene): Scene {
  return async (...args) => {
    if (!game.movement) return;
    game.movement = false;
    try {
      await play(...args);
    } finally {
      game.movement = true;
    }
  };
}

/** Gives the player an item, if they can still carry one. */
export function receive(item: string): boolean {
  if (!saver.add(item)) return false;
  sounds.equip.instance(renderer);
  return true;
}

export const handsFull = (): boolean => SAVE.storage.inventory.size >= SAVE.storage.inventory.capacity;

/** Shows lines while the figure with that tag speaks those after the cue "n1". */
export async function speakAs(tag: string, ...lines: string[]): Promise<void> {
  const speaker = instance('main', tag);
  const mouth = speaker && talkFinder()(speaker.object);
  const talker = talkerEngine('n1', ...(mouth ? [mouth] : []));
  await dialogue('dialoguerBottom', ...lines);
  talker.end();
}

/** Lets something fade, and be gone; at once, if the player changes the room meanwhile. */
export async function fadeAway(thing: KintarObject, duration = 300, layer: LayerName = 'main'): Promise<void> {
  await Promise.race([events.on('teleport'), thing.alpha.modulate(renderer, duration, 0)]);
  renderer.detach(layer, thing);
}

/** Lets somebody go off on their way, fade and be gone; at once, if the player changes the room meanwhile. */
export async function walkOff(somebody: KintarCharacter, way: () => Promise<unknown>): Promise<void> {
  const left = events.on('teleport');
  await Promise.race([left, way().then(() => somebody.alpha.modulate(renderer, 300, 0))]);
  renderer.detach('main', somebody);
}

import { events, keys, renderer } from '#game/core';
import { registerSystemTexts } from '#game/texts';
import { interact } from './overworld/player/examining';
import { player } from './overworld/player/player';
import { trackPlayer } from './overworld/player/tracker';
import { tickOverworld } from './overworld/tick';
import { placePlayer } from './overworld/travel/teleport';

/**
 * Joins the framework to the events of the game, once. Listeners of the same event run in the order in which they are
 * added here, and before those of the areas.
 */
export function wire(): void {
  events.on('teleport-update', placePlayer);

  keys.interactKey.on('down', interact);

  renderer.on('tick', tickOverworld);
  player.on('tick', trackPlayer);

  registerSystemTexts();
}

/*
 * Gathers the core's modules behind one entrance. `movement` from `hold.ts` isn't passed on; other
 * code reaches it through `game.movement`.
 */
import { loadLine } from '#engine/core';

export { atlas } from './atlas';
export { type Backend, backend } from './backend';
export { dialog } from './dialog';
export { events, type GameEvents } from './events';
export { freetext } from './freetext';
export { game } from './game';
export { currentFight, Hold } from './hold';
export { keyState } from './key-state';
export { keys, releaseKeys } from './keys';
export { launch, param, params } from './launch';
export { exit, fullscreen, reload, reload_full } from './page';
export { type ItemDefinition, itemName, items, maps, rooms, spawn, withValue } from './registries';
export { init, renderer } from './renderer';
export { rng } from './rng';
export { speech } from './speech';
export { typer } from './typer';

// Imports are evaluated first, so the modules above have run by now.
loadLine('CORE');

// What happens in the Outlands' rooms: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { game } from '#game/core';
import { armchair } from './scenes/armchair';
import { bedroom } from './scenes/bedroom';
import { departures } from './scenes/departures';
import { finds } from './scenes/finds';
import { flower } from './scenes/flower';
import { ghost } from './scenes/ghost';
import { homecoming } from './scenes/homecoming';
import { house } from './scenes/house';
import { independence } from './scenes/independence';
import { lessons } from './scenes/lessons';
import { puzzles } from './scenes/puzzles';
import { residents } from './scenes/residents';
import { secrets } from './scenes/secrets';
import { climb } from './scenes/slope';
import { keepUp } from './scenes/upkeep';
import { outlandsStates } from './states';

const script: Scenes = {
  ...flower,
  ...lessons,
  ...independence,
  ...puzzles,
  ...ghost,
  ...residents,
  ...finds,
  ...homecoming,
  ...armchair,
  ...house,
  ...secrets,
  ...bedroom,
  ...departures,
  'x-elevation': climb,
};

/** Plays a scene; "tick" is what happens all the time. Some names in the rooms stand for nothing. */
export async function outlandsScript(event: string, ...args: string[]): Promise<void> {
  const { rooms, scripts } = outlandsStates;
  rooms[game.room] ??= {};
  if (event === 'tick') {
    keepUp();
    return;
  }
  scripts[event] ??= {};
  if (Object.hasOwn(script, event)) await script[event](...args);
}

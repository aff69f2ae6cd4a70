// The power core.

import { tavrinAlong } from '#content/common/party';
import { held, type Scenes, say } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { player } from '#framework';
import { game } from '#game/core';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { pressSwitch } from './lamps';
import { pressExitSwitch } from './switches';
import { useTerminal } from './terminal';

const { overworld } = halcyraText.a_halcyra;

/**
 * The gap has room for one. When Tavrin and the player stand in it, he says something, once until they have stepped
 * apart.
 */
function squeezeIn(): unknown {
  const friend = tavrinAlong();
  if (!friend || !game.movement) return undefined;
  const state = halcyraStates.room('a_core_main');
  const areClose = Math.abs(player.x - 260) <= 10 && player.y >= 270 && friend.y >= 270;
  const hasSaid = state.close;
  state.close = areClose;
  return areClose && !hasSaid ? held(() => say(...(isRescue() ? overworld.nuzzle() : overworld.boop())))() : undefined;
}

export const core = {
  boop: squeezeIn,
  corepuzzle: pressSwitch,
  coreswitch: pressExitSwitch,
  coreterminal: useTerminal,
} satisfies Scenes;

/*
 * Sets up the bridge and the two streets. An evacuation found on the bridge leaves `fled` in the
 * state of `s_town1`, which reads it on the next visit, clears it and tells the player once.
 */
import { evacuate } from '#content/common';
import { type Arrivals, say } from '#content/common/stage';
import { haveAllDiedHere, isOver } from '#content/common/story/run';
import { KintarRectangle } from '#engine/scene';
import { temporary } from '#framework';
import { game, renderer } from '#game/core';
import { letKidOut } from '../scenes/streets/kid';
import { brumewickStates } from '../states';
import { brumewickText } from '../text';

/** The town, from the bridge on. */
export const streets: Arrivals = {
  s_bridge() {
    if (evacuate('brumewick')) brumewickStates.room('s_town1').fled = true;
  },
  s_town1() {
    brumewickStates.room('s_robot').isChipNew = false;
    letKidOut();
    dim();
    return findTownEmpty();
  },
  s_town2() {
    letKidOut();
    dim();
  },
};

/** Where nobody is left, nobody tends the lamps. */
function dim(): void {
  if (isOver() || !haveAllDiedHere()) return;
  const dusk = { alpha: 0.62, fill: 0x0a0c2a, position: { y: -60 }, size: { x: 1000, y: 460 } };
  temporary(new KintarRectangle(dusk), 'above');
}

/** Whoever sees a killer on the bridge has told the others. */
async function findTownEmpty(): Promise<void> {
  const memory = brumewickStates.room('s_town1');
  if (!memory.fled) return;
  // Cleared before the wait, so leaving early uses up the message too.
  memory.fled = false;
  // The wait also ends when the room changes. Otherwise it would linger until the player could
  // move somewhere else, hence the second look at the room below.
  await renderer.when(() => game.movement || game.room !== 's_town1');
  if (game.room === 's_town1') await say(...brumewickText.a_brumewick.evac);
}

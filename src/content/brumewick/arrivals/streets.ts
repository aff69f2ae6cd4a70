import { evacuate } from '#content/common';
import { type Arrivals, say } from '#content/common/stage';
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
    letKidOut();
    return findTownEmpty();
  },
  s_town2: letKidOut,
};

/** Whoever sees a killer on the bridge has told the others. */
async function findTownEmpty(): Promise<void> {
  const memory = brumewickStates.room('s_town1');
  if (!memory.fled) return;
  memory.fled = false;
  await renderer.when(() => game.movement || game.room !== 's_town1');
  if (game.room === 's_town1') await say(...brumewickText.a_brumewick.evac);
}

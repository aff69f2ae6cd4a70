// An ending that was broken off goes on where it was, before anything else is seen.

import { queue } from '#content/common';
import type { KintarAsset } from '#engine/assets';
import { teleporter, world } from '#framework';
import { events, launch } from '#game/core';
import { SAVE } from '#game/save';
import { azAssets7 } from './battles/last/packs';
import { leaveAlone } from './scenes/barrier';
import { sad } from './scenes/farewell';

/** Sends the player straight to the place of an ending, and tells when they come in. */
async function goOnIn(room: string, ...assets: KintarAsset[]): Promise<void> {
  launch.intro = false;
  world.cutscene_override = true;
  queue.assets.push(...assets);
  SAVE.data.s.room = room;
  await events.on('init-overworld');
  events.on('ready').then(() => {
    world.cutscene_override = false;
  });
  teleporter.movement = false;
}

/** Nobody was asked, and the ship may have left. */
async function resumeFlight(): Promise<void> {
  const isAboard = SAVE.flag.n.lv20 > 2;
  await goOnIn(isAboard ? '_cockpit' : 'c_exit');
  if (!isAboard) await leaveAlone();
}

/** The fight is over, and the player hasn't saved since. */
async function resumeFarewell(): Promise<void> {
  await goOnIn('c_exit', azAssets7);
  await events.on('teleport');
  await sad();
}

/** The parts of the true ending, in `pacifist_marker`. */
const FAREWELL = 11;
const SAVED = 16.1;

/** One ending at most is under way. After a reset there is none. */
export function resumeEnding(): void {
  const { b, n } = SAVE.flag;
  if (b.true_reset || b.neutral_reload) return;
  if (n.pacifist_marker >= FAREWELL && n.pacifist_marker < SAVED) resumeFarewell();
  else if (n.lv20) resumeFlight();
}

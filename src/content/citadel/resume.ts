// An ending that was broken off goes on where it was, before anything else is seen.
import { teleporter, world } from '#framework';
import { events, launch } from '#game/core';
import { SAVE } from '#game/save';
import { leaveAlone } from './scenes/barrier';

/** Sends the player straight to the place of an ending, and tells when they come in. */
async function goOnIn(room: string): Promise<void> {
  launch.intro = false;
  world.cutscene_override = true;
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

/** One ending at most is under way. After a reset there is none. */
export function resumeEnding(): void {
  const { b, n } = SAVE.flag;
  if (b.true_reset || b.neutral_reload) return;
  if (n.lv20) resumeFlight();
}

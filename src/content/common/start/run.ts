// What a run begins or goes on with, before anything is seen of it.
import { hashes, lampUntil, player, type RoomKey, updateArmor } from '#framework';
import { game, init, rng, rooms, spawn } from '#game/core';
import { SAVE } from '#game/save';
import { isKillingRoute } from '../story/run';
import { updateMoniker, updateName } from './names';
import { oversaver } from './oversaver';
import { queueLoader } from './queue';

export async function beginRun(): Promise<void> {
  await lampUntil(queueLoader);
  init();

  const { n, s } = SAVE.data;
  updateArmor(s.armor || 'spacesuit');
  n.hp ||= 20;
  s.weapon ||= 'spanner';
  updateName();
  updateMoniker();
  seed();
  // A damaged save, or one of another version, may name a room that there isn't.
  game.room = rooms.has(s.room) ? (s.room as RoomKey) : spawn;
  game.camera = player;

  if (!oversaver.primed) return;
  if (isKillingRoute()) oversaver.primed = false;
  else oversaver.capture(game.room);
}

/** The random streams go on where they were saved. A new run has its own ones, which belong to the player's name. */
function seed(): void {
  for (const stream of ['attack', 'battle', 'dialogue', 'overworld', 'pattern'] as const) {
    const saved = SAVE.data.n[`base_${stream}`];
    rng[stream].value = saved || hashes.of(SAVE.data.s.name || String(Math.random()));
  }
}

// A memory ends with somebody who is let go, and the player wakes up in the hall before it.
import { music } from '#assets';
import { battler, engageDelay, player, type RoomKey, teleport, world } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import type { Facing, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { archiver } from '../../stage';

async function wakeUp(hall: RoomKey, face: Facing): Promise<void> {
  const { n } = SAVE.data;
  const { spawn } = rooms.of(hall);
  n.state_citadel_archive++;
  const options = { cutscene: true, fade: false, fast: true };
  await Promise.all([renderer.pause(2500), teleport(hall, face, spawn.x ?? 0, spawn.y ?? 0, options)]);
  world.cutscene_override = false;
  const song = music.archive.instance(renderer, archiver.offset, true);
  song.loop = true;
  game.music = song;
  renderer.alpha.value = 1;
  n.hp = Math.max(n.hp, 20);
  game.movement = true;
  engageDelay();
}

/** Meets whoever a memory is about. `hall` is where the player comes back to. */
export async function archiveBattle(group: ZorvaneGroup, hall: RoomKey, face: Facing): Promise<void> {
  // The fight only ends when the player stands in the hall again.
  const end = () => {
    events.off('battle-exit', end);
    return wakeUp(hall, face);
  };
  events.on('battle-exit', end);
  game.music?.stop();
  await battler.encounter(player, group, { keepMusic: true });
}

// A memory ends when the one it is about is let go, and the player wakes up in the hall before it. So does the child
// who dreamed it.
import { music, sounds } from '#assets';
import { hop, sayBelow, still } from '#content/common/stage';
import { battler, engageDelay, player, type RoomKey, teleport, world } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import type { Facing, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { archiver, guest } from '../../stage';
import { citadelText } from '../../text';
import { lookBehindRings } from './sight';

const { awake } = citadelText.a_citadel.story.sleepers;

/** Where the child stands, seen from the player, and which way they look, by the player's direction. */
const opposite: Readonly<Record<Facing, readonly [x: number, y: number, face: Facing]>> = {
  down: [0, 32, 'up'],
  left: [-32, 0, 'right'],
  right: [32, 0, 'left'],
  up: [0, -32, 'down'],
};

/** The child who has dreamed the memory says something, and disappears. */
async function meetGuest(index: number, side: Facing): Promise<void> {
  const [x, y, face] = opposite[side];
  const child = guest(index, { x: player.x + x, y: player.y + y }, face);
  player.face = side;
  child.alpha.value = 0;
  await child.alpha.modulate(renderer, 500, 1);
  await hop(child);
  await sayBelow(...awake[index]);
  sounds.heal.instance(renderer);
  await Promise.all([
    child.position.modulate(renderer, 1000, { y: child.y - 40 }),
    child.alpha.modulate(renderer, 1000, 1, 0),
  ]);
  renderer.detach('main', child);
}

async function wakeUp(hall: RoomKey, face: Facing): Promise<void> {
  const { n } = SAVE.data;
  const { spawn } = rooms.of(hall);
  const memory = n.state_citadel_archive++;
  const options = { cutscene: true, fade: false, fast: true };
  await Promise.all([renderer.pause(2500), teleport(hall, face, spawn.x ?? 0, spawn.y ?? 0, options)]);
  world.cutscene_override = false;
  const song = music.archive.instance(renderer, archiver.offset, true);
  song.loop = true;
  game.music = song;
  renderer.alpha.value = 1;
  n.hp = Math.max(n.hp, 20);
  lookBehindRings[hall]?.();
  // From behind nobody would see who it is.
  await meetGuest(memory, face === 'down' ? 'right' : face);
  void engageDelay();
}

/** Meets the one a memory is about. `hall` is where the player comes back to. */
export async function archiveBattle(group: ZorvaneGroup, hall: RoomKey, face: Facing): Promise<void> {
  // The fight only ends when the player stands in the hall again.
  const end = () => {
    events.off('battle-exit', end);
    return wakeUp(hall, face);
  };
  events.on('battle-exit', end);
  game.music?.stop();
  await still(() => battler.encounter(player, group, { keepMusic: true }));
}

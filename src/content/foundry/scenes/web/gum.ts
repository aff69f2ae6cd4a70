// Tibbra's web is hung across the way. A player who walks into it takes some of it along.
import { content } from '#assets';
import { bimmo } from '#content/common';
import { FEET, KintarAnimation, type KintarObject, KintarRectangle } from '#engine/scene';
import { player, rand_rad, temporary } from '#framework';
import { events, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** The middle of the web, where the player is stuck. */
export const MIDDLE = 500;

/** What sticks to the player's shoes at that distance from the middle, and what is left of their speed. */
const zones = [
  { reach: 40, gum: content.iooFGunk3, speed: 1 / 4 },
  { reach: 110, gum: content.iooFGunk2, speed: 1 / 3 },
  { reach: 180, gum: content.iooFGunk1, speed: 1 / 2 },
];

function stickTo(walker: KintarObject): void {
  const gum = new KintarAnimation({ alpha: 0, anchor: FEET, priority: 1000000 });
  const isPlayer = walker === player;
  let last = walker.position.clone();
  const cling = () => {
    if (SAVE.data.n.plot >= at.tibbra) {
      renderer.detach('main', gum);
      if (isPlayer) player.metadata.speed = 1;
      gum.off('tick', cling);
      return;
    }
    const distance = Math.abs(MIDDLE - walker.x);
    const zone = zones.find(({ reach }) => distance < reach);
    gum.alpha.value = zone ? 1 : 0;
    if (zone && gum.resources !== zone.gum) gum.use(zone.gum);
    if (isPlayer) player.metadata.speed = distance < 0.1 ? 0 : (zone?.speed ?? 1);
    gum.active = walker.position.extentOf(last) > 0;
    last = walker.position.clone();
    gum.position.set(last);
  };
  gum.on('tick', cling);
  temporary(gum, 'main');
}

/** The web sticks to the player and to Bimm until they have met Tibbra. */
export function hangWeb(): void {
  stickTo(player);
  stickTo(bimmo);
  void events.on('teleport').then(() => {
    player.metadata.speed = 1;
  });
}

/** Threads behind the room, the thinner the farther away. */
export function spinThreads(): void {
  const random = rand_rad(rng.overworld.value);
  for (let index = 0; index < 40; index++) {
    const nearness = random.next();
    const thread = new KintarRectangle({
      alpha: nearness / 4,
      anchor: { x: 0 },
      fill: 0xffffff,
      parallax: { x: 1 - nearness },
      position: { x: 25 * index + 25 * random.next() },
      priority: -1000,
      rotation: random.next() * 80 - 40,
      size: { x: 1, y: 300 },
    });
    temporary(thread, 'below');
  }
}

// A player who runs from the fight with Nereth is hunted through all of the Foundry, until they are out of it.
import { inventories } from '#assets';
import { ulneth } from '#content/common';
import { fadeOut, still } from '#content/common/stage';
import { isAfterRewind, isKilled } from '#content/common/story/run';
import { battler, player, quickresume, tracker, world } from '#framework';
import { atlas, events, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryGroups } from '../../battles';
import { reactToDeath } from './reactions';

const isOn = () => SAVE.data.n.plot === at.captainHunts;

/** Brings Nereth to where the player is, and gives them a second's start. */
export function resetPhish(): void {
  const { metadata, position } = ulneth;
  renderer.detach('menu', metadata.notifier);
  metadata.tick = 0;
  position.set(player.position);
  tracker.gather(player.face, player.position);
}

/** Lets Nereth run until the player is on the way out. */
export async function hunt(): Promise<void> {
  game.menu = false;
  resetPhish();
  renderer.attach('main', ulneth);
  let to = '';
  while (to !== 'f_exit') [, to] = await events.on('teleport-start');
  const { chaser } = ulneth.metadata;
  ulneth.metadata.chaser = null;
  await fadeOut(chaser);
}

/** In this house the music of its host, Sullimoop, plays on, whoever comes in. */
const isSong = () => game.room === 'f_sullimoop' && SAVE.data.n.state_foundry_moopmusic !== 0;

/** How near Nereth has to be, and how many ticks after she has begun. */
const REACH = 25;
const START = 30;

async function catchPlayer(): Promise<void> {
  const { metadata } = ulneth;
  const { n, s } = SAVE.data;
  // Nothing that is being read or chosen goes on.
  typer.reset(true);
  atlas.switch(null);
  renderer.detach('menu', metadata.notifier);
  metadata.override = true;
  ulneth.sprite.reset();
  metadata.chaser?.stop();
  metadata.chaser = null;
  await battler.encounter(player, foundryGroups.nereth, { notify: false, keepMusic: !isSong() });
  if (isKilled('foundry_nereth')) {
    s.state_foundry_deathroom = game.room;
    await reactToDeath(game.room);
  }
  if (n.plot === at.captain) {
    if (isAfterRewind()) world.nootflags.add('nereth');
    if (!isSong()) quickresume();
    game.menu = true;
    inventories.chaseAssets.unload();
  }
  resetPhish();
  metadata.override = false;
}

/** Has Nereth catch the player whom she reaches, and follow them from room to room. */
export function watchHunt(): void {
  ulneth.on('tick', () => {
    const { metadata, position } = ulneth;
    if (metadata.override || metadata.tick < START || !game.movement) return;
    if (position.extentOf(player.position) <= REACH) void still(catchPlayer);
  });

  events.on('teleport-update', () => {
    if (isOn()) resetPhish();
  });

  // The house with the music on drowns Nereth out.
  events.on('teleport-start', (from, to) => {
    const { chaser } = ulneth.metadata;
    if (!chaser || !isOn() || SAVE.data.n.state_foundry_moopmusic === 0) return;
    if (to === 'f_sullimoop') void chaser.gain.modulate(renderer, 300, 0);
    else if (from === 'f_sullimoop') void events.on('teleport').then(() => chaser.gain.modulate(renderer, 300, 1));
  });

  // A saved hunt goes on when the game is loaded.
  void events.on('init-overworld').then(async () => {
    await events.on('teleport');
    if (isOn()) void hunt();
  });
}

// The battlefield: what has to be there for a battle, and how it is cleared.
import { inventories } from '#assets';
import type { KintarAsset } from '#engine/assets';
import type { PointLike } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { events, renderer } from '#game/core';
import { BattleEntry, type ZorvaneGroup, type ZorvaneOpponent } from '#game/records';
import { calmHeart } from './heart';
import { battle } from './state';

export const FADE = 300;

function assetsOf({ assets, opponents }: ZorvaneGroup): KintarAsset[] {
  const kinds = new Set(opponents.map(([opponent]) => opponent));
  return [inventories.battleAssets, assets, ...[...kinds].map(opponent => opponent.assets)];
}

/** Loads all that a battle with the group needs. */
export async function load(group: ZorvaneGroup): Promise<void> {
  await Promise.all(assetsOf(group).map(asset => asset.load()));
}

export function unload(group: ZorvaneGroup): void {
  for (const asset of assetsOf(group)) asset.unload();
}

/** An opponent with its figure, for the battlefield or wherever else it is shown. */
export function createEntry(opponent: ZorvaneOpponent, position: PointLike = 0): BattleEntry {
  const entry = new BattleEntry(opponent, new KintarObject({ position }));
  entry.container.attach(opponent.sprite(entry));
  return entry;
}

/** Puts an opponent on the battlefield and gives its target. */
export function add(opponent: ZorvaneOpponent, position: PointLike): number {
  const entry = createEntry(opponent, position);
  battle.overlay.attach(entry.container);
  return battle.volatile.push(entry) - 1;
}

/** Takes all objects in `battle.garbage` off their layers or parents. */
export function dumpster(): void {
  for (const [place, object] of battle.garbage.splice(0)) {
    if (typeof place === 'string') renderer.detach(place, object);
    else place.detach(object);
  }
}

/** Clears the battle away. Whoever listens is waited for. */
export async function cleanup(): Promise<void> {
  battle.at = -2;
  renderer.detach('menu', battle.SOUL);
  calmHeart();
  battle.SOUL.metadata.orangeTick = 0;
  dumpster();
  battle.active = false;
  await Promise.all(events.fire('battle-exit'));
  if (!battle.instafade) void renderer.alpha.modulate(renderer, FADE, 1);
}

/** Takes away all bullets. */
export function deAllB(): void {
  const isBullet = ({ metadata }: KintarObject) => typeof metadata.bullet === 'boolean';
  renderer.detach('menu', ...renderer.layers.menu.list.filter(isBullet));
  battle.bullets.detach(...battle.bullets.children.filter(isBullet));
}

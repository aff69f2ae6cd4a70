/*
 * Picks the assets that the saved game needs at its present point in the story. Each row pairs a
 * condition with assets, and those whose condition holds are returned in the order of the table;
 * loading them is left to the caller.
 */
import { content, inventories } from '#assets';
import type { KintarAsset } from '#engine/assets';
import { rooms, spawn } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { world } from '../../run/world';

/** What has to be loaded before the saved game can go on. */
export function fastAssets(): KintarAsset[] {
  const { b, n, s } = SAVE.data;
  // The first row always holds, with the spawn room standing in for an empty room name.
  const needs: [now: boolean, assets: KintarAsset][] = [
    [true, rooms.of(s.room || spawn).preload],
    [n.plot === at.fieldOpen && !b.freedom, b.svr ? inventories.svrAssets : content.amReunited],
    [world.genocide, inventories.tavrinAssets],
    [world.bimmo, inventories.bimmAssets],
    [n.plot === at.captainHunts, inventories.chaseAssets],
    [n.plot === at.kingWalks ? b.armaloop : n.plot === at.judgement && n.armaloop > 0, content.amApproach],
    [n.plot === at.judgement && b.choiceloop, content.amChoice],
    [n.plot === at.archiveEnd && n.exp <= 0 && n.plot_date >= evening.captainEnd, inventories.tessopAssets],
  ];
  return needs.filter(([now]) => now).map(([, assets]) => assets);
}

// Osbrick's kitchen lies under the gallery. A player who goes in sees the gallery lifted off, with all that stands on
// it.
import { pictureOf, type Scenes } from '#content/common/stage';
import type { KintarObject } from '#engine/scene';
import { instance, instances, player, type Tag } from '#framework';
import { game, renderer } from '#game/core';
import { brumewickStates } from '../../states';
import { meetDog } from './sink';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The mark that a piece of furniture gets back when the player is in the kitchen. */
    restore?: 'barrier' | 'interact';
  }
}

/** The y of the kitchen's doorway. */
const SILL = 140;

const thing = (tag: Tag): KintarObject => instance('main', tag)!.object;
const furniture = () => instance('below', 'kitchenwallv1')!.object.children;
const railing = () => instance('below', 'kitchenwallv2electricboogaloo')!.box('barrier')!;

/** Turns off the furniture's barriers while the player walks on the gallery above it. */
export function shutKitchen(): void {
  for (const { metadata } of furniture()) {
    if (metadata.barrier) metadata.restore = 'barrier';
    else if (metadata.interact) metadata.restore = 'interact';
    else continue;
    metadata[metadata.restore] = false;
  }
}

function openKitchen(): void {
  for (const { metadata } of furniture()) if (metadata.restore) metadata[metadata.restore] = true;
}

async function visitKitchen(): Promise<void> {
  const state = brumewickStates.room('s_bonehouse');
  if (state.kitchen || !(player.y < SILL || state.forcedY)) return;
  state.forcedY = false;
  state.kitchen = true;
  const [bin, gallery] = [thing('osbrtrashie'), thing('bonetop')];
  const stands = [...instances('main', 'toppo')].map(({ object }) => object);
  bin.priority.value = pictureOf(bin).position.y;
  for (const { priority } of stands) priority.value = 4000;
  state.osbrs?.priority.set(4100);
  gallery.priority.value = 2000;
  openKitchen();
  railing().metadata.barrier = false;
  void gallery.alpha.modulate(renderer, 300 * gallery.alpha.value, 0);

  await renderer.when(() => game.room === 's_bonehouse' && (player.y > SILL || state.forcedY === true));
  state.kitchen = false;
  for (const { priority } of [bin, gallery, ...stands]) priority.value = 0;
  if (!state.forcedY) state.osbrs?.priority.set(0);
  railing().metadata.barrier = true;
  shutKitchen();
  void gallery.alpha.modulate(renderer, 300 * (1 - gallery.alpha.value), 1);
}

export const kitchen = { kitchen: visitKitchen, osbrsink: meetDog(visitKitchen) } satisfies Scenes;

import { items, keys } from '#game/core';
import { SAVE } from '#game/save';
import { neighbor } from '../neighbor';

type Container = keyof typeof SAVE.storage;

const containers = Object.keys(SAVE.storage) as Container[];

/** Which list of items is edited. */
export const storage = { container: containers[0] };

/** What a slot can hold: nothing, or any item. */
export const itemEntries = (): (string | null)[] => [null, ...[...items.keys()].sort()];

/** Whether a slot can be edited: those with an item, and the one that the next item goes to. */
export function isOpen(slot: number): boolean {
  const { capacity, size } = SAVE.storage[storage.container];
  return slot <= Math.min(size, capacity - 1);
}

function turnItem(slot: number, way: 1 | -1): void {
  const list = SAVE.storage[storage.container];
  // With the alt key held, the items go by faster.
  const item = neighbor(itemEntries(), list.of(slot), way * (keys.altKey.active() ? 10 : 1));
  if (item === null) list.remove(slot);
  else list.set(slot, item);
}

export const prevItem = (slot: number): void => turnItem(slot, -1);
export const nextItem = (slot: number): void => turnItem(slot, 1);

function turnContainer(way: 1 | -1): void {
  storage.container = neighbor(containers, storage.container, way);
}

export const prevContainer = (): void => turnContainer(-1);
export const nextContainer = (): void => turnContainer(1);

import { KintarImage } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarRegistry, KintarUtils, type Provider } from '#engine/core';
import { ZorvaneMap, ZorvaneRoom } from '../records';

/** Something that the player can carry. */
export interface ItemDefinition {
  type: 'consumable' | 'armor' | 'weapon' | 'special';
  /** The HP that it heals, or what it adds to attack or defense. */
  value: number;
  /** Ticks that it adds to the time without harm after a hit. */
  inv?: number;
  /** The sum of these two is what it adds to the ratings when it is put on in Vexalon's last show. */
  sell1?: number;
  sell2?: number;
  text: {
    battle: { name: string; description: Provider<string> };
    name: Provider<string>;
    drop: Provider<string[]>;
    info: Provider<string[]>;
    use: Provider<string[]>;
  };
  /** Played when it is used; true stands for the usual sound of its type. */
  useSFX?: true | KintarDaemon;
  healSFX?: KintarDaemon;
}

export const rooms = new KintarRegistry<string, ZorvaneRoom>(new ZorvaneRoom());

export const maps = new KintarRegistry<string, ZorvaneMap>(new ZorvaneMap('', new KintarImage('')));

export const items = new KintarRegistry<string, ItemDefinition>({
  type: 'consumable',
  value: 0,
  text: { battle: { description: '', name: '' }, drop: [], info: [], name: '', use: [] },
});

/** The name of an item, as lists have it. */
export const itemName = (item: string): string => KintarUtils.provide(items.of(item).text.name);

/** Writes what an item heals, or adds to attack or defense, into a text about it: for "$(hp)", "$(at)" or "$(df)". */
export const withValue = (item: string, text: string): string =>
  text.replaceAll(/\$\((hp|at|df)\)/g, () => `${items.of(item).value}`);

/** The room where a new game begins. */
export const spawn = 'w_start';

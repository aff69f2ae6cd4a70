import type { KintarDaemon } from '#engine/audio';
import type { Provider } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { applyOptions } from './options';

/** A shop scene: what is shown and said, and what happens at each choice. */
export class ZorvaneShop {
  background: KintarObject = new KintarSprite();
  /** Called when a row of the shop menu or of the item list is chosen. */
  handler: () => unknown = () => {};
  keeper: KintarObject = new KintarSprite();
  music: KintarDaemon | null = null;
  /** The rows of the item list. */
  options: Provider<string[]> = [];
  /** Whether the keeper stays when nobody else is left in the world. */
  persist: () => boolean = () => false;
  /** Poses the keeper, by the numbers that the text carries. */
  preset: (...numbers: number[]) => void = () => {};
  price: Provider<number> = 0;
  /** The question before a purchase; "$(x)" in it is the price. */
  prompt: Provider<string> = '';
  /** Yes and no, in the language of that question; the one of the menus, if it has none. */
  answers: Provider<readonly string[]> = [];
  /** Called with the answer to that question; true keeps it open. */
  purchase: (accepted: boolean) => boolean | undefined = () => false;
  /** The number of rows of the item list. */
  size: Provider<number> = 0;
  /** What is typed when the shop opens. */
  status: Provider<string | string[]> = '';
  tooltip: Provider<string | null> = null;
  /** Scratch notes of the handlers, emptied when the shop closes. */
  vars: Record<string, unknown> = {};

  constructor(options: Partial<ZorvaneShop> = {}) {
    applyOptions(this, options);
  }
}

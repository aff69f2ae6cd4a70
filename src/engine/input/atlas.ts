import { KintarRegistry } from '#engine/core';
import type { KintarRenderer } from '#engine/scene';
import { type Direction, KintarNavigator, type MenuTarget } from './navigator';

/** All menus by name, of which one may be open. */
export class KintarAtlas {
  /** A name never registered behaves as an empty menu. */
  readonly navigators = new KintarRegistry<string, KintarNavigator>(new KintarNavigator());

  /** The name of the open menu. */
  target: string | null = null;

  constructor(navigators: Readonly<Record<string, KintarNavigator>> = {}) {
    this.navigators.register(navigators);
  }

  /** Shows the objects of the menus on a layer. */
  attach<Layer extends string>(renderer: KintarRenderer<Layer>, layer: Layer, ...names: string[]): void {
    for (const name of names) renderer.attach(layer, ...this.navigators.of(name).objects);
  }

  detach<Layer extends string>(renderer: KintarRenderer<Layer>, layer: Layer, ...names: string[]): void {
    for (const name of names) renderer.detach(layer, ...this.navigators.of(name).objects);
  }

  /** The open menu. */
  navigator(): KintarNavigator | undefined {
    return this.target === null ? undefined : this.navigators.of(this.target);
  }

  seek(direction: Direction): void {
    this.navigator()?.seek(direction);
  }

  /** Confirms in the open menu. */
  next(): void {
    const navigator = this.navigator();
    this.switch(typeof navigator?.next === 'function' ? navigator.next(navigator) : navigator?.next);
  }

  /** Goes back from the open menu. */
  prev(): void {
    const navigator = this.navigator();
    this.switch(typeof navigator?.prev === 'function' ? navigator.prev(navigator) : navigator?.prev);
  }

  /** Opens the named menu, closes the open one at null, and does nothing without a name. */
  switch(name: MenuTarget): void {
    if (name === undefined) return;
    const previous = this.navigator();
    previous?.fire('to', name, previous);
    const left = this.target;
    this.target = name;
    this.navigator()?.fire('from', left, previous);
  }
}

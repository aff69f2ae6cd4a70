import { KintarEventHost, type PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';

export type Direction = 'up' | 'down' | 'left' | 'right';

/** The menu to go to: its name, null to close all menus, nothing to stay. */
export type MenuTarget = string | null | undefined;

/** The entries of a menu, column by column. */
export type MenuGrid<Entry> = readonly (readonly Entry[])[];

// The type of a method, so that a menu of whatever entries counts as a KintarNavigator.
type Provider<Entry, Value> = { provide(navigator: KintarNavigator<Entry>): Value }['provide'];

export interface NavigatorEvents<Entry> {
  /** The cursor has moved onto another entry. */
  change: [before: Entry | undefined, after: Entry | undefined];
  /** The menu opens; with the menu left for it, if any. */
  from: [name: string | null, navigator: KintarNavigator | undefined];
  /** The menu is left for another one, or for none. */
  to: [name: string | null, navigator: KintarNavigator];
}

export interface NavigatorOptions<Entry> {
  /** Up and down move between the columns, left and right within one. */
  flip?: boolean;
  /** A function is asked anew at every use, for menus whose entries come and go. */
  grid?: MenuGrid<Entry> | Provider<Entry, MenuGrid<Entry>>;
  /** Where confirming leads. */
  next?: MenuTarget | Provider<Entry, MenuTarget>;
  /** Where going back leads. */
  prev?: MenuTarget | Provider<Entry, MenuTarget>;
  /** What is shown while the menu is attached to a layer. */
  objects?: KintarObject[];
  position?: Readonly<Partial<PlainPoint>>;
}

const STEPS: Record<Direction, PlainPoint> = {
  up: { x: 0, y: -1 },
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
};

/** One menu: a grid of entries with a cursor, and the ways out of it. */
export class KintarNavigator<Entry = unknown> extends KintarEventHost<NavigatorEvents<Entry>> {
  flip: boolean;
  grid: NonNullable<NavigatorOptions<Entry>['grid']>;
  next: NavigatorOptions<Entry>['next'];
  prev: NavigatorOptions<Entry>['prev'];
  objects: KintarObject[];

  /** The cursor: the column, and the entry within it. */
  position: PlainPoint;

  constructor({ flip = false, grid = [], next, prev, objects = [], position }: NavigatorOptions<Entry> = {}) {
    super();
    this.flip = flip;
    this.grid = grid;
    this.next = next;
    this.prev = prev;
    this.objects = objects;
    this.position = { x: position?.x ?? 0, y: position?.y ?? 0 };
  }

  selection(): Entry | undefined {
    return this.#columns()[this.position.x]?.[this.position.y];
  }

  setpos(x = 0, y = 0): void {
    this.position.x = x;
    this.position.y = y;
  }

  seek(direction: Direction): void {
    const before = this.selection();
    const { x, y } = STEPS[direction];
    const columns = this.#columns();
    const column = move(this.position.x, this.flip ? y : x, columns.length);
    this.setpos(column, move(this.position.y, this.flip ? x : y, columns[column]?.length ?? 0));
    const after = this.selection();
    if (after !== before) this.fire('change', before, after);
  }

  #columns(): MenuGrid<Entry> {
    return typeof this.grid === 'function' ? this.grid(this) : this.grid;
  }
}

/** The index `step` places on, starting again past either end. `index` may lie past the end of a shortened list. */
function move(index: number, step: number, length: number): number {
  const target = Math.min(index, length - 1) + step;
  if (target < 0) return Math.max(length - 1, 0);
  return target < length ? target : 0;
}

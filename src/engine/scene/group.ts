import type { Container } from 'pixi.js';
import { fleetingList, type PlainPoint } from '#engine/core';
import { SceneNode } from './node';
import type { KintarObject } from './object';
import type { Style } from './style';
import { watchArray } from './watched';

/**
 * Objects that are ticked and drawn together: those on a layer, or the children of an object. One that fails is
 * reported and keeps none of the others from its turn.
 */
export class ObjectGroup {
  /** Numbers each sorting of a container: objects that belong there get the number, those without it are removed. */
  static #stackings = 0;

  /** Whether the list has changed since the last tick. */
  dirty = false;

  readonly #list = fleetingList<KintarObject>();
  #objects: KintarObject[] | undefined;
  #dumpster: Set<KintarObject> | undefined;

  /** The objects that have something to show, from the lowest to the highest. */
  #drawn = fleetingList<KintarObject>();
  /** The objects whose nodes lie in the container at present. */
  readonly #shown = fleetingList<KintarObject>();
  /** Whether those nodes lie there in the right order. */
  #stacked = true;

  /**
   * `parent` is the object whose children these are; the objects on a layer have none. Children get a container with
   * the first of them that has something to show.
   */
  constructor(
    readonly parent?: KintarObject,
    public container?: Container,
  ) {}

  /** The objects in order, quick to walk. */
  get list(): readonly KintarObject[] {
    return this.#list;
  }

  /** The same list, to be edited like any array: parents and drawing follow. What is removed isn't torn down. */
  get objects(): KintarObject[] {
    this.#objects ??= watchArray(
      this.#list,
      object => this.#joined(object),
      object => this.#left(object),
    );
    return this.#objects;
  }

  /** Appends an object, unless it is here already. */
  add(object: KintarObject): boolean {
    if (this.#list.includes(object)) return false;
    this.push(object);
    return true;
  }

  /** Appends an object, whether it is here or not. */
  push(object: KintarObject): void {
    this.#list.push(object);
    if (object) this.#joined(object);
  }

  /** Takes an object out, to be torn down at the next tick if it hasn't come back by then. */
  remove(object: KintarObject): void {
    const index = this.#list.indexOf(object);
    if (index !== -1) this.#discard(...this.#list.splice(index, 1));
  }

  clear(): void {
    this.#discard(...this.#list.splice(0));
  }

  /** Called when an object of the group gets something to show. */
  admit(): void {
    this.dirty = true;
    if (this.container) return;
    this.container = new SceneNode();
    this.parent?.seat(this.container);
  }

  tick(): void {
    this.tearDown();
    if (this.dirty) this.#refill();
    // Ticking may change the list, and what comes in has its first turn at the next tick.
    const { length } = this.#list;
    const objects = length > 1 ? this.#list.slice() : this.#list;
    for (let index = 0; index < length; index++) {
      try {
        objects[index]?.tick();
      } catch (error) {
        reportError(error);
      }
    }
  }

  render(camera: PlainPoint, scale: PlainPoint, style: Style): void {
    for (let index = 0; index < this.#list.length; index++) {
      try {
        this.#list[index]?.render(camera, scale, style);
      } catch (error) {
        reportError(error);
      }
    }
  }

  /** Gives every object its place in the drawing order: its priority, or else how far down it stands. */
  arrange(vertical = false): void {
    let sorted = true;
    let last = -Infinity;
    for (const object of this.#drawn) {
      object.update(object.priority.value || (vertical ? object.position.y : 0));
      if (object.z < last) sorted = false;
      last = object.z;
    }
    if (!sorted) this.#drawn.sort((one, other) => one.z - other.z);
    if (!sorted || !this.#stacked) this.#stack();
  }

  /** Tears down what has left for good. */
  protected tearDown(): void {
    if (!this.#dumpster) return;
    const gone = [...this.#dumpster].filter(object => !this.#list.includes(object));
    this.#dumpster = undefined;
    for (const object of gone) attempt(object, 'teardown');
  }

  #refill(): void {
    this.dirty = false;
    this.#stacked = false;
    const objects = this.#list.filter(object => object);
    this.#drawn = objects.filter(object => object.drawn);
    for (const object of objects) attempt(object, 'setup');
  }

  /**
   * Touches only nodes that come, go or change their place, since PixiJS is slow to take them in. In a battle this
   * happens on every tick, so it makes no lists of its own.
   */
  #stack(): void {
    this.#stacked = true;
    const { container } = this;
    if (!container) return;
    const stacking = ++ObjectGroup.#stackings;
    // An object may have moved on to another group within this tick.
    for (const object of this.#drawn) if (object.group === this) object.stacking = stacking;
    for (const object of this.#shown) if (object.stacking !== stacking) container.removeChild(object.container);
    let count = 0;
    for (const object of this.#drawn) {
      if (object.stacking !== stacking) continue;
      if (container.children[count] !== object.container) container.addChildAt(object.container, count);
      this.#shown[count++] = object;
    }
    this.#shown.length = count;
  }

  #discard(...objects: KintarObject[]): void {
    for (const object of objects) {
      this.#left(object);
      this.#dumpster ??= new Set();
      this.#dumpster.add(object);
    }
  }

  #joined(object: KintarObject): void {
    object.group = this;
    this.dirty = true;
    if (object.drawn) this.admit();
  }

  #left(object: KintarObject): void {
    // By now it may be in another group, or stand at another place of this list.
    if (object.group === this && !this.#list.includes(object)) object.group = undefined;
    this.dirty = true;
  }
}

function attempt(object: KintarObject, step: 'setup' | 'teardown'): void {
  try {
    object[step]();
  } catch (error) {
    reportError(error);
  }
}

import { Container } from 'pixi.js';
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from './object';
import type { Style } from './style';
import { watchArray } from './watched';

/**
 * Objects that are ticked and drawn together: those on a layer, or the children of an object. One that fails is
 * reported and keeps none of the others from its turn.
 */
export class ObjectGroup {
  readonly container = new Container({ sortableChildren: true });

  /** Whether the container has to be filled anew from the list. */
  dirty = false;

  readonly #list: KintarObject[] = [];
  #objects: KintarObject[] | undefined;
  readonly #dumpster = new Set<KintarObject>();

  /** `parent` is the object whose children these are; the objects on a layer have none. */
  constructor(readonly parent?: KintarObject) {}

  /** The objects in order, quick to walk. */
  get list(): readonly KintarObject[] {
    return this.#list;
  }

  /** The same list for editing in any way: parents and drawing follow. What it loses is not torn down. */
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
    this.#list.push(object);
    this.#joined(object);
    return true;
  }

  /** Takes an object out, to be torn down at the next tick if it hasn't come back by then. */
  remove(object: KintarObject): void {
    const index = this.#list.indexOf(object);
    if (index === -1) return;
    this.#list.splice(index, 1);
    this.#left(object);
    this.#dumpster.add(object);
  }

  clear(): void {
    for (const object of this.#list.splice(0)) {
      this.#left(object);
      this.#dumpster.add(object);
    }
  }

  tick(): void {
    this.discard();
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

  /** Tears down what has left for good. */
  discard(): void {
    if (!this.#dumpster.size) return;
    const gone = [...this.#dumpster].filter(object => !this.#list.includes(object));
    this.#dumpster.clear();
    for (const object of gone) attempt(object, 'teardown');
  }

  /** Gives every object its place in the drawing order: its priority, or else how far down it stands. */
  arrange(vertical = false): void {
    for (const object of this.#list) object?.update(object.priority.value || (vertical ? object.position.y : 0));
  }

  #refill(): void {
    this.dirty = false;
    const { container } = this;
    const objects = this.#list.filter(object => object);
    const shown = new Set<Container>(objects.map(object => object.container));
    for (const child of container.children.slice()) if (!shown.has(child)) container.removeChild(child);
    // What is there already only changes its place, which costs far less than coming in.
    for (const object of objects) {
      container.addChild(object.container);
      attempt(object, 'setup');
    }
  }

  #joined(object: KintarObject): void {
    if (this.parent) object.parent = this.parent;
    this.dirty = true;
  }

  #left(object: KintarObject): void {
    // By now it may have moved on to another parent, or stand at another place of the list.
    if (object.parent === this.parent && !this.#list.includes(object)) object.parent = undefined;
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

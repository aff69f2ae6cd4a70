import type { Container, Filter } from 'pixi.js';
import { KintarEventHost, KintarPoint, KintarValue, type PointLike, type ValueHolder } from '#engine/core';
import { adjustFilters, assignFilters, type ScreenArea } from './filters';
import { SceneNode } from './node';
import type { Style } from './style';

/** What renderers and display objects fire on every game tick: before and after they draw, and when they move. */
export interface FrameEvents {
  tick: [];
  'pre-render': [];
  render: [];
}

export interface BaseOptions extends Partial<Style> {
  /** Opacity, from 0 to 1. */
  alpha?: number | ValueHolder;
  /** The part of the canvas that filters work on; without it they cover what the object draws. */
  area?: ScreenArea;
  filters?: Filter[];
  position?: PointLike;
  /** Degrees, clockwise. */
  rotation?: number | ValueHolder;
  /** A missing axis is 1. */
  scale?: PointLike;
}

/** What the renderer and the objects it draws have in common. A style value left undefined is inherited. */
export class KintarBase extends KintarEventHost<FrameEvents> implements Partial<Style> {
  alpha: KintarValue;
  area: ScreenArea | undefined;
  blend: Style['blend'] | undefined;
  border: number | undefined;
  fill: number | undefined;
  fontFamily: Style['fontFamily'];
  fontSize: number | undefined;
  position: KintarPoint;
  rotation: KintarValue;
  scale: KintarPoint;
  stroke: number | undefined;
  tint: number | undefined;

  #container: Container | undefined;
  #filters: Filter[] | undefined;

  constructor(options: BaseOptions = {}) {
    super();
    this.alpha = new KintarValue(options.alpha ?? 1);
    this.area = options.area;
    this.blend = options.blend;
    this.border = options.border;
    this.fill = options.fill;
    this.fontFamily = options.fontFamily;
    this.fontSize = options.fontSize;
    this.position = new KintarPoint(options.position);
    this.rotation = new KintarValue(options.rotation);
    this.scale = KintarPoint.from(options.scale ?? 1, 1);
    this.stroke = options.stroke;
    this.tint = options.tint;
    this.#filters = options.filters;
  }

  /** The node in the GPU's scene. It is made when it is first asked for, since much of a scene has nothing to show. */
  get container(): Container {
    if (!this.#container) {
      this.#container = new SceneNode();
      this.appear();
    }
    return this.#container;
  }

  /** Whether there is such a node. */
  get drawn(): boolean {
    return this.#container !== undefined;
  }

  get x(): number {
    return this.position.x;
  }

  get y(): number {
    return this.position.y;
  }

  /** The filters in the order in which they apply. The list may be edited in place; it counts from the next draw on. */
  get filters(): Filter[] {
    return (this.#filters ??= [...(this.#container?.filters ?? [])]);
  }
  set filters(filters: Filter[] | null | undefined) {
    this.#filters = filters ?? [];
  }

  /** Brings the container in line with the filter list, the area and the graphics setting; done at every draw. */
  updateFilters(): void {
    if (this.#filters) assignFilters(this.container, this.#filters);
    adjustFilters(this.container, this.area);
  }

  /** Called when the object has got its node. */
  protected appear(): void {}

  /** Fires an event of the frame. A listener that fails is reported and keeps none of the others from its turn. */
  protected signal(name: 'tick' | 'pre-render' | 'render'): void {
    const handlers = this.events[name]?.handlers;
    if (!handlers?.length) return;
    // Listeners may come and go meanwhile. Most objects have a single one, and need no copy.
    const { length } = handlers;
    const due = length > 1 ? handlers.slice() : handlers;
    for (let index = 0; index < length; index++) {
      const handler = due[index];
      try {
        (typeof handler === 'function' ? handler : handler.listener).call(this);
      } catch (error) {
        reportError(error);
      }
    }
  }
}

import { Sprite, Texture, Ticker, UPDATE_PRIORITY } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import {
  type Clock,
  KintarMath,
  KintarPoint,
  KintarValue,
  KintarValueLinked,
  type PlainPoint,
  type PointLike,
  type ValueHolder,
} from '#engine/core';
import { type BaseOptions, KintarBase } from './base';
import { adjustFilters, quality } from './filters';
import { findHitboxes, type HitboxFilter, type KintarHitbox, overlapped } from './hitbox';
import { KintarLayer, type LayerModifier } from './layer';
import type { KintarObject } from './object';
import { Screen } from './screen';
import type { Style } from './style';

export interface RendererOptions<Layer extends string> extends BaseOptions {
  /** Whether it runs and shows its canvas from the beginning, or only after `start`. */
  auto?: boolean;
  freecam?: boolean;
  /** The size of the canvas in its pixels. */
  height?: number;
  width?: number;
  /** The layers from the lowest to the highest. */
  layers?: Readonly<Record<Layer, readonly LayerModifier[]>>;
  shake?: number | ValueHolder;
  shake_limit?: number;
  speed?: number;
  ticks?: number;
  /** The page element that takes the canvas, or its selector. */
  wrapper?: Element | string;
  zoom?: number | ValueHolder;
}

/** A condition that `when` waits for. */
export interface PendingCondition {
  condition: (subtick: boolean) => boolean;
  resolve: () => void;
  reject: (reason: unknown) => void;
}

/**
 * Pixels by which the whole picture is off: too few to be seen, but enough that a sprite of odd size, whose middle lies
 * on the edge of a pixel, does not lose a row there and double another. GPUs round to sixteenths.
 */
const NUDGE = 1 / 8;

/** Frames are measured in fractions, and sixty of them must still make sixty sub-ticks. */
const WHOLE = 1 - 1e-6;

/**
 * Draws layers of objects onto a canvas and keeps the time for everything that moves. Elapsed time, at the game's speed,
 * is cut into sub-ticks of 1/60 s that waits and tweens are counted in; every second one is a game tick, on which
 * objects move and the picture is set up anew. Without a canvas it is a mere clock and takes nothing from the GPU.
 */
export class KintarRenderer<Layer extends string = string> extends KintarBase implements Clock {
  /** The default of every style value that neither an object nor its parents nor the renderer sets. */
  static style: Style = {
    blend: 'normal',
    border: 1,
    fill: -1,
    fontFamily: undefined,
    fontSize: 0,
    stroke: -1,
    tint: 0xffffff,
  };

  /** Stops all renderers where they are. */
  static suspend = false;

  /** Off, nothing is drawn while the game goes on as ever: tests run through hours of play in seconds that way. */
  static drawing = true;

  /** Whether filters that cost much are on. */
  static get fancy(): boolean {
    return quality.fancy;
  }
  static set fancy(fancy: boolean) {
    quality.fancy = fancy;
  }

  /** Whether the camera is free of `region`. */
  freecam: boolean;
  readonly height: number;
  readonly width: number;
  readonly layers: Readonly<Record<Layer, KintarLayer>>;
  /** The corners that the camera stays between. */
  region: [min: Partial<PlainPoint>, max: Partial<PlainPoint>] = [
    { x: -Infinity, y: -Infinity },
    { x: Infinity, y: Infinity },
  ];
  /** How far the picture shakes, in logical pixels. */
  shake: KintarValue;
  shake_limit: number;
  /** A factor on the time that passes. */
  readonly speed: KintarValueLinked;
  /** Called whenever the speed is set. */
  readonly speeders: (() => void)[] = [];
  wrapper: Element | null;
  zoom: KintarValue;

  /** The sub-ticks that have run. */
  ticks: number;
  /** The part of a sub-tick that is still to run. */
  delta = 0;
  /** Whether this sub-tick is one without a game tick. */
  subtick = false;
  whens: PendingCondition[] = [];
  posts: (() => void)[] = [];

  /** Darkens the picture. */
  readonly fader = new Sprite({ texture: Texture.WHITE, tint: 0, zIndex: Infinity });

  readonly #layers: readonly KintarLayer[];
  readonly #ticker = new Ticker();
  #screen: Screen | undefined;

  constructor(options: RendererOptions<Layer> = {}) {
    super(options);
    this.freecam = options.freecam ?? false;
    this.height = options.height ?? 1;
    this.width = options.width ?? 1;
    this.shake = new KintarValue(options.shake);
    this.shake_limit = options.shake_limit ?? Infinity;
    this.speed = new KintarValueLinked(notifyingValue(options.speed ?? 1, this.speeders));
    this.ticks = options.ticks ?? 0;
    const { wrapper = null } = options;
    this.wrapper = typeof wrapper === 'string' ? document.querySelector(wrapper) : wrapper;
    this.zoom = new KintarValue(options.zoom ?? 1);

    const layers = Object.entries<readonly LayerModifier[]>(options.layers ?? {}).map(
      ([name, modifiers]) => [name, new KintarLayer(modifiers)] as const,
    );
    this.layers = Object.fromEntries(layers) as Record<Layer, KintarLayer>;
    this.#layers = layers.map(([, layer]) => layer);

    const center = { x: this.width / 2, y: this.height / 2 };
    this.container.pivot = center;
    this.container.position = { x: center.x - NUDGE, y: center.y - NUDGE };
    this.fader.setSize(this.width, this.height);
    this.container.addChild(...this.#layers.map(layer => layer.container), this.fader);

    this.#ticker.add(() => this.#draw(), undefined, UPDATE_PRIORITY.LOW);
    this.#ticker.add(({ deltaTime }) => this.#advance(deltaTime), undefined, UPDATE_PRIORITY.UTILITY);
    if (options.auto ?? true) this.#run();
  }

  get canvas(): HTMLCanvasElement {
    this.#screen ??= new Screen(this.width, this.height);
    return this.#screen.canvas;
  }

  get size(): KintarPoint {
    return new KintarPoint(this.width, this.height);
  }

  /** Whether time passes for it. */
  get running(): boolean {
    return this.#ticker.started;
  }

  /** Game time in milliseconds. */
  get time(): number {
    return this.ticks * KintarMath.FRAME_2;
  }

  /** Puts objects on a layer, above those that it has. */
  attach(layer: Layer, ...objects: KintarObject[]): void {
    for (const object of objects) this.layers[layer].add(object);
  }

  /** Takes objects off a layer. */
  detach(layer: Layer, ...objects: KintarObject[]): void {
    for (const object of objects) this.layers[layer].remove(object);
  }

  /** Takes everything off the layers. */
  clear(...layers: Layer[]): void {
    for (const layer of layers) this.layers[layer].clear();
  }

  /** The hitboxes of a layer, or among all that is inside an object. */
  calculate(source: Layer | KintarObject, filter: HitboxFilter = true): KintarHitbox[] {
    return findHitboxes(typeof source === 'string' ? this.layers[source].list : source.children, filter);
  }

  /** Finds which of the other hitboxes this one overlaps, as they were last calculated. */
  detect(hitbox: KintarHitbox, ...others: KintarHitbox[]): KintarHitbox[] {
    return overlapped(hitbox, others);
  }

  /**
   * Waits for a condition, which is tested on every sub-tick from the next one on. Whoever waits goes on after the
   * frame, when all its sub-ticks have run. A condition that throws ends the wait with its error.
   */
  when(condition: (subtick: boolean) => boolean): Promise<void> {
    return new Promise((resolve, reject) => {
      this.whens.push({ condition, resolve, reject });
    });
  }

  /** Waits for so much game time; the least is one sub-tick. */
  pause(ms = 0): Promise<void> {
    if (ms === Infinity) return new Promise(() => {});
    const target = this.ticks + Math.round(ms / KintarMath.FRAME_2);
    return this.when(() => this.ticks >= target);
  }

  /** Waits for the end of the sub-tick that runs, or else of the next. */
  post(): Promise<void> {
    return new Promise(resolve => {
      this.posts.push(resolve);
    });
  }

  /** Where a point of the world appears on the screen, in logical pixels, zoom and rotation aside. */
  projection(point: PointLike, camera: PointLike = this.position): KintarPoint {
    return this.#center().subtract(this.#camera(camera)).add(point);
  }

  /** The point of the world that appears there on the screen. */
  resolve(point: PointLike, camera: PointLike = this.position): KintarPoint {
    return this.#camera(camera).subtract(this.#center()).add(point);
  }

  /** The style that objects fall back on. */
  style(): Style {
    const { style } = KintarRenderer;
    return {
      blend: this.blend ?? style.blend,
      border: this.border ?? style.border,
      fill: this.fill ?? style.fill,
      fontFamily: this.fontFamily ?? style.fontFamily,
      fontSize: this.fontSize ?? style.fontSize,
      stroke: this.stroke ?? style.stroke,
      tint: this.tint ?? style.tint,
    };
  }

  /** Begins to run, with the time at 0. */
  start(): void {
    this.delta = 0;
    this.subtick = false;
    this.ticks = 0;
    this.#run();
  }

  /** Stops where it is and gives the canvas back; the next one after a start is another. */
  stop(): void {
    this.#ticker.stop();
    this.#screen?.canvas.remove();
    this.#screen?.close();
    this.#screen = undefined;
    // What was prepared for that canvas is of no use to the next.
    for (const { container } of [this, ...this.#layers])
      if (container.renderGroup) container.renderGroup.structureDidChange = true;
  }

  /** One game tick; run by the loop. */
  tick(): void {
    this.signal('tick');
    for (const layer of this.#layers) layer.tick();
    this.signal('pre-render');
    this.#render();
    this.signal('render');
    for (const texture of KintarImageUtils.dumpster.splice(0)) texture.destroy();
  }

  #run(): void {
    this.wrapper?.append(this.canvas);
    this.#ticker.start();
  }

  #draw(): void {
    if (KintarRenderer.drawing) guard(() => this.#screen?.draw(this.container));
  }

  /** Runs the sub-ticks that are due, `elapsed` being in units of them. */
  #advance(elapsed: number): void {
    if (KintarRenderer.suspend) return;
    this.delta += this.speed.value * elapsed;
    while (this.delta >= WHOLE) {
      this.ticks++;
      this.delta--;
      this.subtick = !this.subtick;
      this.#test();
      if (!this.subtick) guard(() => this.tick());
      for (const complete of this.posts.splice(0)) complete();
    }
  }

  #test(): void {
    if (!this.whens.length) return;
    // What is queued by a condition is first tested on the next sub-tick.
    const due = this.whens;
    this.whens = [];
    const open = due.filter(pending => !settle(pending, this.subtick));
    this.whens.unshift(...open);
  }

  #render(): void {
    this.fader.alpha = 1 - this.alpha.value;
    // A transparent fader is hidden: the GPU would still fill the whole canvas with it.
    this.fader.visible = this.fader.alpha > 0;
    this.updateFilters();
    const camera = this.#camera(this.position);
    const style = this.style();
    const shakeX = this.#shaken();
    const shakeY = this.#shaken();
    const canvas = { x: 0, y: 0, width: this.width, height: this.height };
    for (const layer of this.#layers) {
      if (!layer.active) continue;
      const { container } = layer;
      const fixed = layer.modifiers.includes('fixed');
      const scale = fixed ? this.scale : this.scale.multiply(this.zoom.value);
      container.angle = fixed ? 0 : this.rotation.value;
      // The camera's point comes to the middle of the canvas, whatever the zoom.
      container.position.set(
        Math.round(fixed ? shakeX * scale.x : this.width / 2 + (shakeX - camera.x) * scale.x),
        Math.round(fixed ? shakeY * scale.y : this.height / 2 + (shakeY - camera.y) * scale.y),
      );
      container.scale.set(scale.x, scale.y);
      adjustFilters(container, canvas);
      layer.render(camera, scale, style);
    }
  }

  #shaken(): number {
    const offset = this.shake.value * (Math.random() * 2 - 1);
    return Math.min(Math.max(offset, -this.shake_limit), this.shake_limit);
  }

  #camera(point: PointLike): KintarPoint {
    return this.freecam ? this.position : new KintarPoint(point).clamp(...this.region);
  }

  /** The middle of the canvas in logical pixels. */
  #center(): KintarPoint {
    return this.size.divide(this.scale.multiply(2));
  }
}

/** Tests a condition and ends its wait if it holds, or if it fails: left open, that would hold its scene for ever. */
function settle({ condition, resolve, reject }: PendingCondition, subtick: boolean): boolean {
  try {
    if (!condition(subtick)) return false;
    resolve();
  } catch (error) {
    reject(error);
  }
  return true;
}

/** An exception that gets out of a frame would stop the ticker for good. */
function guard(step: () => void): void {
  try {
    step();
  } catch (error) {
    reportError(error);
  }
}

function notifyingValue(value: number, listeners: readonly (() => void)[]): ValueHolder {
  return {
    get value() {
      return value;
    },
    set value(next) {
      value = next;
      for (const listener of listeners) listener();
    },
  };
}

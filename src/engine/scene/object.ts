import type { Container } from 'pixi.js';
import { KintarPoint, KintarValue, type PlainPoint, type PointLike, type ValueHolder } from '#engine/core';
import { type BaseOptions, KintarBase } from './base';
import { ObjectGroup } from './group';
import type { Metadata } from './metadata';
import type { Style } from './style';
import { fillArray } from './watched';

export interface ObjectOptions extends BaseOptions {
  /** A factor for velocity and spin on every tick. */
  acceleration?: number | ValueHolder;
  /** Added to the velocity on every tick. */
  gravity?: PointLike;
  metadata?: Metadata;
  objects?: KintarObject[];
  /** Added to the position for drawing alone. */
  offsets?: PointLike[];
  /** The part of the camera's way that the object goes along with: 1 keeps it in its place on the screen. */
  parallax?: PointLike;
  /** Its place in the drawing order, higher above lower. */
  priority?: number | ValueHolder;
  /** Degrees added to the rotation on every tick. */
  spin?: number | ValueHolder;
  /** Added to the position on every tick. */
  velocity?: PointLike;
}

const NO_CHILDREN: readonly KintarObject[] = [];

/** Anything that is drawn or moves: a node with children that goes its way and inherits the style of its parents. */
export class KintarObject extends KintarBase {
  acceleration: KintarValue;
  gravity: KintarPoint;
  metadata: Metadata;
  parallax: KintarPoint;
  priority: KintarValue;
  spin: KintarValue;
  velocity: KintarPoint;

  /** The children or the layer that this object belongs to. */
  group: ObjectGroup | undefined;

  /** Its place in the drawing order of the group. */
  z = 0;
  /** The number of the last sorting (see `ObjectGroup`) in which a group drew the object. */
  stacking = 0;

  // Most objects have neither children nor offsets.
  #children: ObjectGroup | undefined;
  #offsets: KintarPoint[] | undefined;
  #editedOffsets: KintarPoint[] | undefined;
  #picture: Container | undefined;

  constructor(options: ObjectOptions = {}) {
    super(options);
    this.acceleration = new KintarValue(options.acceleration ?? 1);
    this.gravity = new KintarPoint(options.gravity);
    this.metadata = options.metadata ?? {};
    this.parallax = new KintarPoint(options.parallax);
    this.priority = new KintarValue(options.priority);
    this.spin = new KintarValue(options.spin);
    this.velocity = new KintarPoint(options.velocity);
    if (options.offsets) this.#offsets = options.offsets.map(offset => new KintarPoint(offset));
    if (options.objects) for (const child of options.objects) this.#group().push(child);
    // Subclasses that draw get their node at once, so that it already lies in its place when they first draw.
    if (this.draw !== KintarObject.prototype.draw) void this.container;
  }

  /** The object among whose children this one is; what lies on a layer has none. */
  get parent(): KintarObject | undefined {
    return this.group?.parent;
  }

  /** The children in order, quick to walk. */
  get children(): readonly KintarObject[] {
    return this.#children?.list ?? NO_CHILDREN;
  }

  /** The children for editing, in any way that an array allows. Assigning a list replaces them all. */
  get objects(): KintarObject[] {
    return this.#group().objects;
  }
  set objects(objects: readonly KintarObject[]) {
    const next = [...objects];
    const group = this.#group();
    group.clear();
    for (const child of next) group.push(child);
  }

  /** Points that move the drawing only. A missing one comes into being when it is first read. */
  get offsets(): KintarPoint[] {
    this.#offsets ??= [];
    this.#editedOffsets ??= fillArray(this.#offsets, () => new KintarPoint());
    return this.#editedOffsets;
  }
  set offsets(offsets: readonly KintarPoint[]) {
    this.#offsets = [...offsets];
    this.#editedOffsets = undefined;
  }

  /** Whether the object's own picture is shown. */
  get visible(): boolean {
    return this.#picture !== undefined;
  }

  attach(...children: KintarObject[]): this {
    const group = this.#group();
    for (const child of children) if (group.add(child)) child.setup();
    return this;
  }

  detach(...children: KintarObject[]): this {
    for (const child of children) this.#children?.remove(child);
    return this;
  }

  /** Draws the object's own picture; for subclasses. */
  draw(_style: Style): void {}

  getBlend(style: Style): Style['blend'] {
    return this.blend ?? this.parent?.getBlend(style) ?? style.blend;
  }

  getBorder(style: Style): number {
    return this.border ?? this.parent?.getBorder(style) ?? style.border;
  }

  getFill(style: Style): number {
    return this.fill ?? this.parent?.getFill(style) ?? style.fill;
  }

  getFontFamily(style: Style): Style['fontFamily'] {
    return this.fontFamily ?? this.parent?.getFontFamily(style) ?? style.fontFamily;
  }

  getFontSize(style: Style): number {
    return this.fontSize ?? this.parent?.getFontSize(style) ?? style.fontSize;
  }

  getStroke(style: Style): number {
    return this.stroke ?? this.parent?.getStroke(style) ?? style.stroke;
  }

  getTint(style: Style): number {
    return this.tint ?? this.parent?.getTint(style) ?? style.tint;
  }

  /** Brings the object and its children to the screen; `scale` is the layer's. */
  render(camera: PlainPoint, scale: PlainPoint, style: Style): void {
    this.signal('pre-render');
    if (this.drawn) this.#place(camera, style);
    this.#children?.render(camera, scale, style);
    this.signal('render');
  }

  /** Called whenever the object comes into a list or that list is shown anew: more than once, then. */
  setup(): void {
    for (const child of this.children) child?.setup();
  }

  /** Called on the tick after the object has left its list. It may come back later. */
  teardown(): void {
    for (const child of this.children) child?.teardown();
  }

  tick(): void {
    const { acceleration, gravity, position, rotation, spin, velocity } = this;
    velocity.x = (velocity.x + gravity.x) * acceleration.value;
    velocity.y = (velocity.y + gravity.y) * acceleration.value;
    spin.value *= acceleration.value;
    rotation.value += spin.value;
    position.x += velocity.x;
    position.y += velocity.y;
    this.#children?.tick();
    this.signal('tick');
  }

  /** Whether the object or one of its parents is fully transparent. */
  transparent(): boolean {
    for (let object: KintarObject | undefined = this; object; object = object.parent)
      if (object.alpha.value === 0) return true;
    return false;
  }

  /** Puts the object at `z` in the drawing order of its list, and its children in theirs. */
  update(z: number): void {
    this.z = z;
    this.#children?.arrange();
  }

  /** Takes in the container of the children, above the object's own picture. */
  seat(children: Container): void {
    this.container.addChildAt(children, this.#picture ? 1 : 0);
  }

  protected override appear(): void {
    this.group?.admit();
  }

  /** Shows the object's own picture, beneath its children, or none. */
  protected show(picture: Container | undefined): void {
    if (picture === this.#picture) return;
    if (this.#picture) this.container.removeChild(this.#picture);
    if (picture) this.container.addChildAt(picture, 0);
    this.#picture = picture;
  }

  #group(): ObjectGroup {
    this.#children ??= new ObjectGroup(this);
    return this.#children;
  }

  #place(camera: PlainPoint, style: Style): void {
    const { container, parallax } = this;
    let { x, y } = this.position;
    if (this.#offsets) {
      for (const offset of this.#offsets) {
        if (!offset) continue;
        x += offset.x;
        y += offset.y;
      }
    }
    container.alpha = this.alpha.value;
    container.angle = this.rotation.value;
    container.position.set(x + parallax.x * camera.x, y + parallax.y * camera.y);
    container.scale.set(this.scale.x, this.scale.y);
    this.draw(style);
    this.updateFilters();
  }
}

// Vexalon's second form where nobody is left to watch: armored, with wings of glass.
import { DropShadowFilter, OutlineFilter, ZoomBlurFilter } from 'pixi-filters';
import { content } from '#assets';
import type { KintarAnimationResources, KintarImage } from '#engine/assets';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { flush, place, unfold } from './place';

const middle = { x: 0 };
const PINK = 0xff007f;

const openingPose = () => ({
  /** The part of its shield that is broken. The more, the longer a blow shows. */
  ap: 0,
  /** When it was last hit, and whether that was the end. */
  hit: -Infinity,
  dead: false,
  /** The chest is open. */
  bodyActive: false,
  hideWings: false,
  freeze: false,
  /** How far it trembles. */
  shakenbake: new KintarValue(),
  ticks: 0,
});

/** Its own index is that of its face. */
export class Armored extends KintarSprite {
  /** What the fight does with it. */
  readonly pose = openingPose();
  readonly leftWing: KintarSprite;
  readonly rightWing: KintarSprite;
  readonly legs: KintarSprite;
  readonly rightArm: KintarSprite;
  readonly leftArm: KintarSprite;
  readonly body: KintarAnimation;
  readonly head: KintarAnimation;
  /** Blurs the picture where something hits it. */
  readonly blow = new ZoomBlurFilter({ center: { x: 320, y: 120 }, innerRadius: 0, radius: 250, strength: 0 });

  readonly #outline = new OutlineFilter({ alpha: 1, color: PINK, quality: 1, thickness: 1 });
  readonly #shine = new DropShadowFilter({ alpha: 0, blur: 1, color: PINK, offset: { x: 0, y: 0 }, quality: 1 });

  constructor() {
    super({ anchor: FEET, area: renderer.area, metadata: { size: { y: 100 } }, tint: 0xffffff });
    this.filters = [this.#outline, this.#shine, this.blow];
    const sprite = (image: KintarImage, x: number, y: number, anchor: object | number = middle) =>
      new KintarSprite({ anchor, frames: [image], offsets: [{ x, y }] });
    const animation = (resources: KintarAnimationResources, y: number) =>
      new KintarAnimation({ anchor: middle, offsets: [{ y }], resources });
    this.leftWing = sprite(content.ibcVexalonNeoWings, 3, 33, -1);
    this.rightWing = sprite(content.ibcVexalonNeoWings, -3, 33, -1);
    this.legs = sprite(content.ibcVexalonNeoLegs, 0, 30, FEET);
    this.rightArm = sprite(content.ibcVexalonNeoArm2, 30, 35);
    this.leftArm = sprite(content.ibcVexalonNeoArm1, -30, 35);
    this.body = animation(content.ibcVexalonNeoBody, 0);
    this.head = animation(content.ibcVexalonNeoHead, 14.5);
    const { body, head, leftArm, leftWing, legs, rightArm, rightWing } = this;
    this.objects = [leftWing, rightWing, legs, rightArm, leftArm, body, head];
    this.on('tick', () => this.#move());
  }

  #move(): void {
    const { pose } = this;
    const { ticks } = pose;
    if (pose.dead) pose.ticks = 0;
    else if (!pose.freeze) pose.ticks++;
    const tremor = pose.shakenbake.value;
    if (tremor > 0) this.offsets[0].set(tremor * (2 * Math.random() - 1), tremor * (2 * Math.random() - 1));
    unfold(this.body, pose.bodyActive, 5);

    const { x, y } = this.position;
    const breath = Math.sin(ticks / 3);
    const tilt = 2 * Math.sin(ticks / 6);
    const alpha = pose.hideWings ? 0 : Math.abs(Math.sin(0.3 * ticks)) * 0.5 + 0.4;
    place(this.leftWing, 0, x - 26, y + 18 + breath, { alpha, scale: [-2, 2], tilt });
    place(this.rightWing, 0, x + 26, y + 18 + breath, { alpha, tilt: -tilt });
    place(this.legs, 0, x, y + 196, { scale: [2, 2 - 0.05 * breath] });
    place(this.rightArm, 0, x + 26 + 2 * breath, y + 40, { tilt });
    place(this.leftArm, 0, x - 26 - 2 * breath, y + 40, { tilt: -tilt });
    place(this.body, this.body.index, x, y + 36 + 2 * breath);
    place(this.head, this.index, x, y + 3 * breath);
    this.#flash();
  }

  /** A blow lights it up, longer when its shield is broken. */
  #flash(): void {
    const { ap, dead, hit } = this.pose;
    const share = dead ? 1 : KintarMath.remap_clamped(renderer.time - hit, 1, 0, 0, 300 + 900 * ap);
    if (this.tint !== undefined) this.tint = flush(PINK, share);
    this.#outline.alpha = share;
    this.#shine.alpha = share;
    this.#shine.blur = 2 * share;
  }
}

/** Vexalon's figure on the killing route. */
export const armoredOf = (entry: BattleEntry): Armored => entry.figureAs(Armored);

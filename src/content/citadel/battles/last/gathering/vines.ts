// What Zimble has brought: a vine that binds the friends one by one, and itself.
import { content } from '#assets';
import { faceHolder } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { speech } from '#game/core';
import { SAVE } from '#game/save';
import type { FriendKey } from '../cast';

/** Whom the vine reaches, from the left to the right, and where they hang in it. */
export const row: readonly (readonly [who: FriendKey, place: PlainPoint])[] = [
  ['orvald', { x: 35, y: 56 }],
  ['nereth', { x: 85, y: 72 }],
  ['osbrick', { x: 135, y: 61 }],
  ['tessop', { x: 185, y: 52 }],
  ['gribb', { x: 235, y: 50 }],
  ['morvena', { x: 285, y: 61 }],
];

const pictures = {
  gribb: [content.ibcGribbWrap, content.ibcGribbWrapShock],
  morvena: [content.ibcMorvenaWrap, content.ibcMorvenaWrapShock],
  nereth: [content.ibcNerethWrap, content.ibcNerethWrapShock],
  orvald: [content.ibcOrvaldWrap, content.ibcOrvaldWrapShock],
  osbrick: [content.ibcOsbrickWrap, content.ibcOsbrickWrapShock],
  tessop: [content.ibcTessopWrap, content.ibcTessopWrapShock],
} as const;

/** The vine at its full length, its tip at the right. */
export const makeVine = (y: number): KintarSprite =>
  new KintarSprite({ anchor: { x: 1, y: -1 }, frames: [content.ibcTavrinGigavine], position: { x: 330, y } });

const [WHITE, PAIN] = [0xffffff, 0xff7f7f];

/** All six of them in the vine. They sway only as long as time goes on for them. */
export class Bundle extends KintarObject {
  /** How hard they struggle. */
  readonly struggle = new KintarValue(0.5);
  readonly bodies = new Map<FriendKey, KintarAnimation>();
  readonly #vine = makeVine(60);
  #time = 0;

  constructor() {
    super();
    this.attach(this.#vine);
    for (const [who, place] of row) this.attach(this.#bind(who, place));
    const { x, y } = this.#vine.position;
    this.on('tick', () => {
      this.#time += KintarMath.FRAME;
      this.#vine.position.set(x + this.#swing(1500, 5, 0.75), y + this.#swing(1500, 2.5, 0.75));
    });
  }

  #swing(period: number, reach: number, phase: number): number {
    return sineWaver(0, period, -reach, reach, phase, this.#time);
  }

  #bind(who: FriendKey, { x, y }: PlainPoint): KintarAnimation {
    const [resources, shock] = pictures[who];
    const body = new KintarAnimation({ anchor: 0, position: { x, y }, resources });
    const spark = new KintarSprite({ anchor: 0, frames: [shock], priority: 1 });
    const [sideways, upwards, pain, flicker] = [0, 0, 0, 0].map(() => Math.random());
    let isLit = false;
    body.on('tick', () => {
      const { value } = this.struggle;
      body.position.set(x + this.#swing(500, value, sideways), y + this.#swing(2000, 10 * value, upwards));
      body.tint = KintarImageUtils.gradient(WHITE, PAIN, sineWaver(0, 1500, 0, value, pain, this.#time));
      isLit = !isLit || SAVE.flag.b.$option_epilepsy;
      spark.alpha.value = isLit ? Math.max(this.#swing(1500, value, flicker), 0) : 0;
    });
    speech.emoters[who] = who === 'nereth' ? this.#headOf(body) : body;
    this.bodies.set(who, body);
    return body.attach(spark);
  }

  /** Nereth's head is free, and so is her hair. */
  #headOf(body: KintarAnimation): KintarAnimation {
    const head = new KintarAnimation({
      active: true,
      anchor: FEET,
      resources: content.ibcNerethWrapped,
    });
    const hair = new KintarAnimation({
      active: true,
      anchor: FEET,
      objects: [head],
      position: { y: 64 },
      resources: content.ibcNerethHair,
    });
    body.enable().attach(hair);
    return head;
  }
}

/** Where it comes up from. */
const GROUND = 260;

/** Zimble's face. It comes up as high as `height` says, and floats there. */
export class Flower extends KintarObject {
  readonly height = new KintarValue();
  #time = 0;

  constructor() {
    const face = faceHolder('zimble', 0, { x: 0, y: 0 });
    super({ objects: [face], position: { x: 160, y: GROUND } });
    speech.emoters.zimble = face;
    this.on('tick', () => {
      this.#time += KintarMath.FRAME;
      this.position.y = GROUND - this.height.value + sineWaver(0, 2500, 0, 5, 0, this.#time);
    });
  }
}

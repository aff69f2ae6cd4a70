// Tavrin, who is fought last: first the boy in his poncho, then what a hundred years of waiting have made of him.
import { content } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarRectangle, KintarSprite } from '#engine/scene';
import type { Metadata } from '#engine/scene/metadata';
import { battler, battleScreens, sineWaver } from '#framework';
import { events, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { arena, type Boss } from '../boss';
import { faceNow, lookOf } from './faces';
import { Trail } from './trail';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether Tavrin has come to power: the window's border and his name tell it, too. */
    power?: boolean;
  }
}

/** How much lower Tavrin is drawn in the last form. */
const SUNK = 7;
/** How far Tavrin sways when he has come to power, and how far he breathes before that. */
const SWAY = { x: 80, y: 8 };
const BREATH = 2;
/** The most that Tavrin's opacity changes in a tick. */
const FADE = 1 / 9;
/** In how many steps everything but Tavrin's face goes. */
const STEPS = 4;

const mirrored = { x: -1 };

export class Tavrin implements Boss {
  alpha = 1;
  pause = SAVE.flag.n.pacifist_marker > trueEnding.game;
  power = SAVE.flag.n.pacifist_marker >= trueEnding.game && SAVE.flag.n.pacifist_marker_turns > 0;
  readonly size = { y: 80 };

  readonly head = new KintarAnimation({ anchor: FEET, extrapolate: true, resources: content.ibcTavrinFullhead });
  readonly arms: KintarAnimation[] = [-1, 1].map(
    side =>
      new KintarAnimation({
        active: true,
        anchor: 0,
        position: { x: 28.5 * side, y: -70 },
        priority: 1,
        resources: content.ibcTavrinHyperarm,
        scale: side > 0 ? mirrored : 1,
      }),
  );
  readonly figure: KintarSprite;

  readonly #body = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcTavrinFullbody1 });
  readonly #trail = new Trail([this.#body, this.head]);
  readonly #cover = new KintarRectangle({ alpha: 0, anchor: 0, fill: 0, priority: 2, size: 2000 });
  #isHyper = false;
  #start = renderer.time;
  /** Whether Tavrin begins to sway to the other side. */
  #isFlipped = false;
  #steps = 0;
  /** How loud the song is before it goes, too. */
  #loudness = 0;

  constructor() {
    this.figure = new KintarSprite({
      anchor: FEET,
      index: faceNow(),
      // Modifications have only the figure. What it can do is noted on it.
      metadata: this as unknown as Metadata,
      offsets: [0],
      objects: [this.#body, this.head, this.#trail],
    });
    this.figure.on('tick', () => this.#move());
    if (SAVE.flag.n.pacifist_marker >= trueEnding.sky) this.hyper();
    this.#show();
  }

  /** Whether Tavrin has the last form, by the name that modifications know. */
  get xyz(): boolean {
    return this.#isHyper;
  }

  armRotate(slightly = false): readonly KintarAnimation[] {
    const [ms, angle] = slightly ? [300, 102.5] : [600, -235];
    for (const [index, { rotation }] of this.arms.entries())
      void rotation.modulate(renderer, ms, index ? -angle : angle);
    return this.arms;
  }

  armUnrotate(atOnce = false): void {
    for (const { rotation } of this.arms) {
      if (!atOnce) {
        void rotation.modulate(renderer, 600, 0);
        continue;
      }
      rotation.task?.();
      rotation.value = 0;
    }
  }

  hyper(): void {
    this.#isHyper = true;
    const wings = [1, -1].map(
      side =>
        new KintarAnimation({
          active: true,
          anchor: { x: 1, y: 0 },
          priority: -1,
          resources: content.ibcTavrinHyperwing,
          scale: side < 0 ? mirrored : 1,
        }),
    );
    const start = renderer.time;
    this.figure.attach(...wings, ...this.arms).on('tick', () => {
      for (const { position } of wings) position.y = sineWaver(start, 4000, -2, 2);
      this.#beat();
    });
    this.figure.offsets[0].set(0);
    this.#body.position.y = this.head.position.y = SUNK;
    this.#body.use(content.ibcTavrinHyperbody);
  }

  reset(atOnce = false): void {
    this.#isFlipped = !this.#isFlipped;
    this.#start = renderer.time;
    this.alpha = 1;
    this.pause = false;
    this.figure.index = 0;
    this.figure.offsets[0].set(0);
    this.armUnrotate(atOnce);
    if (atOnce) this.figure.alpha.value = 1;
  }

  fade(): void {
    if (this.#steps === 0) this.#stayAlone();
    const left = (1 - Math.min(this.#steps++, STEPS) / STEPS) ** Math.SQRT2;
    this.#cover.alpha.value = 1 - left;
    battler.alpha.value = left;
    battler.music?.gain.set(left * this.#loudness);
  }

  /** Tavrin's face, the box and the one button stay when everything else goes. */
  #stayAlone(): void {
    const { box, buttons, music } = battler;
    const save = buttons[3];
    const { hud } = battleScreens.full;
    this.#loudness = music?.gain.value ?? 0;
    this.figure.attach(this.#cover);
    this.head.priority.value = 3;
    box.metadata.alpha = 1;
    hud.detach(save);
    renderer.attach('menu', save);
    void events.on('battle-exit').then(() => {
      box.metadata.alpha = undefined;
      renderer.detach('menu', save);
      hud.attach(save);
    });
  }

  #move(): void {
    this.#show();
    if (!this.#isHyper) this.#sway();
    const { alpha } = this.figure;
    alpha.value = Math.min(Math.max(this.alpha, alpha.value - FADE), alpha.value + FADE);
  }

  #sway(): void {
    const [offset] = this.figure.offsets;
    const isSwaying = this.power && !this.pause;
    if (this.power) {
      const aim: PlainPoint = isSwaying ? this.#swing() : KintarMath.ORIGIN;
      offset.set((4 * offset.x + aim.x) / 5, (4 * offset.y + aim.y) / 5);
    } else {
      offset.set(0, sineWaver(this.#start, 4000, -BREATH, BREATH));
    }
    this.#trail.follow(offset, isSwaying);
  }

  #swing = (): PlainPoint => ({
    x: sineWaver(this.#start, 6000, -SWAY.x, SWAY.x, this.#isFlipped ? 0.5 : 0),
    y: sineWaver(this.#start, 3000, -SWAY.y, SWAY.y),
  });

  /** The arms only move by themselves while they hang. */
  #beat(): void {
    const [left, right] = this.arms;
    if (left.rotation.value === 0) left.enable();
    else left.reset();
    right.disable().index = left.index;
  }

  #show(): void {
    const look = lookOf(this.#isHyper, this.figure.index);
    if (!look) return;
    const { head } = this;
    if (head.resources !== look.head) head.use(look.head);
    if (look.frame === undefined) {
      head.enable();
    } else {
      head.disable().index = look.frame;
    }
    if (look.body && this.#body.resources !== look.body) this.#body.use(look.body);
  }
}

/** Brings Tavrin. Texts set his face, and the turns and stages of the fight find him in the arena. */
export function appear(): KintarSprite {
  const boss = new Tavrin();
  arena.boss = boss;
  speech.emoters.tavrin = boss.figure;
  return boss.figure;
}

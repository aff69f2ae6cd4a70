// Vexalon opens his chest. What lies in there weeps, rages, and can be broken.
import { content, sounds } from '#assets';
import { hasGoneOnKilling } from '#content/common/story/run';
import { KintarMath, type KintarPoint, KintarValue, Vow } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { type Dancer, dancerOf } from '../figure';
import { shed } from '../figure/limbs';
import { vxb } from '../kit';
import { accompany, type Company, fling, pour } from '../outpour';
import { applaud } from '../ratings';
import type { Piece, Show } from './score';

/** One appearance of Vexalon's heart. */
interface Act {
  /** How long Vexalon bears it, in milliseconds, and how many shots his heart does. */
  ms: number;
  hits: number;
  /** How far it hovers to the sides, and up and down. */
  hover: readonly [x: number, y: number];
  /** Whether Vexalon loses more than his heart. */
  sheds: boolean;
  /** The face that Vexalon makes afterwards. */
  face: number;
  /** What comes down meanwhile. */
  company: Company;
}

const STARS = 13;

const top = { x: 0, y: -1 };

/** A tear one way, and anger the other. */
const feelings = (from: KintarPoint, way: number) => [
  fling(from, way + 90, 3, {
    anchor: top,
    objects: [new KintarSprite({ alpha: 0.8, anchor: top, frames: [content.ibbExTear], scale: 0.5 })],
    rotation: way,
    size: { x: 8, y: 12 },
  }),
  fling(from, way + 270, 3, {
    anchor: top,
    objects: [new KintarAnimation({ active: true, anchor: top, resources: content.ibbExFury, scale: 0.5 })],
    size: 20,
  }),
];

const sparks = (from: KintarPoint, way: number) =>
  [90, 270].map(turn =>
    fling(from, way + turn, 3.5, {
      objects: [new KintarAnimation({ anchor: 0, resources: content.ibbLightning })],
      size: 10,
    }),
  );

/** Stars fly off, turn and go out. */
function scatterStars(from: KintarPoint): void {
  for (let index = 0; index < STARS; index++) {
    const way = (360 * index) / STARS;
    const star = new KintarSprite({
      acceleration: 0.95,
      anchor: 0,
      frames: [content.ibcVexalonExStarburst],
      position: from,
      priority: 21,
      rotation: way,
      spin: 4,
      velocity: KintarMath.ray(way, 3),
    });
    star.on('tick', () => {
      star.alpha.value *= 0.95;
      star.scale.set(star.alpha.value);
      if (star.alpha.value < 0.05) renderer.detach('menu', star);
    });
    renderer.attach('menu', star);
  }
}

/** A pair of limbs comes off: the arms first, and the legs another time. */
function loseLimbs(figure: Dancer): void {
  const { b } = SAVE.data;
  const pair = b.a_state_armwrecker ? 'legs' : 'arms';
  b[pair === 'legs' ? 'a_state_legwrecker' : 'a_state_armwrecker'] = true;
  sounds.noise.instance(renderer);
  shed(figure, pair);
}

/** Vexalon's heart, as long as it hangs in the open. */
class Heart extends KintarHitbox {
  /** It has been broken, or been out for long enough. */
  readonly end = new Vow();
  /** Completes when it has pulled itself together. */
  bursting: Promise<void> | undefined;

  readonly #jitter = new KintarValue();
  #taken = 0;

  constructor(
    readonly figure: Dancer,
    readonly act: Act,
  ) {
    const picture = new KintarAnimation({ anchor: 0, resources: content.ibbExHeart });
    super({
      anchor: 0,
      metadata: { bombexempt: true, shootable: true },
      objects: [picture],
      priority: 20,
      size: 10,
    });
    const start = renderer.time;
    const [x, y] = act.hover;
    const tremor = () => this.#jitter.value * (2 * Math.random() - 1);
    this.on('tick', () => {
      picture.position.set(tremor(), tremor());
      if (this.end.active)
        this.position.set(this.home.add(sineWaver(start, 3000, -x, x), sineWaver(start, 1500, -y, y)));
    });
    this.on('shot', () => this.#suffer());
    this.position.set(this.home);
  }

  /** Its place in the chest, which moves when Vexalon dances. */
  get home(): KintarPoint {
    const { parent, plate, position } = this.figure;
    return position
      .add(plate.position)
      .add(parent?.position ?? 0)
      .add(0, -8);
  }

  #suffer(): void {
    if (!this.end.active) {
      sounds.swallow.instance(renderer);
      return;
    }
    sounds.hit.instance(renderer);
    applaud('hurt', 10);
    this.#taken++;
    this.#jitter.value = 2;
    if (!hasGoneOnKilling() && this.#taken >= this.act.hits) {
      this.bursting = this.#burst();
      this.end.confirm();
    } else void this.#jitter.modulate(renderer, 300, 0);
  }

  async #burst(): Promise<void> {
    if (this.act.sheds) loseLimbs(this.figure);
    this.figure.face.index = 16;
    await this.scale.modulate(renderer, 300, 0);
    sounds.boom.instance(renderer);
    applaud('hearthurt', 50);
    scatterStars(this.position);
    // It takes more than that to stay broken.
    void this.#jitter.modulate(renderer, 300, 0);
    await this.scale.modulate(renderer, 150, 2);
    await this.scale.modulate(renderer, 150, 1);
  }
}

async function bare({ turn: { volatile: entry } }: Show, act: Act): Promise<void> {
  const figure = dancerOf(entry);
  const { body, face, plate, pose } = figure;
  pose.bodyActive = true;
  await renderer.when(() => body.index === 4);
  plate.index = 1;
  await renderer.pause(100);
  plate.tint = 0;

  const heart = new Heart(figure, act);
  const { end } = heart;
  renderer.attach('menu', heart);
  const attack = [pour(heart, end, hasGoneOnKilling() ? sparks : feelings), accompany(act.company, end)];
  await Promise.race([renderer.pause(act.ms), end]);
  end.confirm();
  await heart.bursting;

  await heart.position.modulate(renderer, 300, heart.home);
  await renderer.pause(100);
  renderer.detach('menu', heart);
  plate.tint = undefined;
  await renderer.pause(100);
  plate.index = 0;
  pose.bodyActive = false;
  if (!hasGoneOnKilling()) face.index = act.face;
  await Promise.all(attack);
}

const heart = (act: Act): Piece => ({ steps: [show => bare(show, act)], width: 80 });

const gate = () => vxb.buzzgate(undefined, { gap: 12 });
const gunner = () => vxb.paratrooper({ shotSpeed: 7 });
const parasol = () => vxb.parasol(undefined, { speed: 6 });
const arm = () => vxb.gunarm(rng.attack.next() < 0.5 ? 0.25 : 0.75, { hold: 750 });

const calm = { hits: 12, hover: [3, 0], ms: 10_000, sheds: false, face: 0 } as const;
const upset = { hits: 14, hover: [6, 3], ms: 13_000, sheds: true, face: 15 } as const;
const wild = { hits: 16, hover: [6, 3], ms: 16_000, sheds: true, face: 14 } as const;

/** For the first, second and third time that the heart is shown. */
export const hearts = [
  heart({ ...calm, company: { pause: 3000, send: gate } }),
  heart({ ...upset, company: { delay: 1000, pause: 1000, send: parasol } }),
  heart({ ...wild, company: { pause: 3000, send: gate } }),
];
/** The same where it doesn't break. */
export const heartsHard = [
  heart({ ...calm, company: { pause: 1000, send: gunner } }),
  heart({ ...upset, company: { delay: 1000, pause: 3000, send: arm } }),
];

import { content, sounds } from '#assets';
import { KintarPoint, KintarUtils } from '#engine/core';
import { KintarAnimation, type KintarSprite } from '#engine/scene';
import { battler, throwSpecks } from '#framework';
import { renderer } from '#game/core';
import { holderOf, nrtCage, nrtState, type ShieldHolder, type SpearSide, shieldAngles } from './cage';
import { swing, vanish, warp } from './flights';

/** The frame of each color's spear. */
export const nrtColors = { blue: 0, yellow: 2, purple: 3, green: 4 } as const;
/** The next blue one to arrive. */
const NEXT = 1;

export type SpearColor = keyof typeof nrtColors;

export interface SpearOptions {
  /** A round cage stands still and guards all sides. Any other moves, and guards only its own column. */
  circular?: boolean;
  cage?: KintarSprite;
  /** The column that the spear flies in. */
  x?: number;
  /** Flashes when the spear hits. */
  l?: KintarSprite | null;
  /** A dog that catches the spear in the heart's place. `value` is null when there is none left. */
  dogtrigger?: { value: (() => void) | null };
  /** Where the shield's side is noted. */
  vars?: ShieldHolder;
  /** When this promise completes, the spear is taken away. */
  p?: Promise<unknown> | null;
}

const ways: Readonly<Record<SpearSide, { x: number; y: number }>> = {
  up: { x: 0, y: -1 },
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
};
const opposite: Readonly<Record<SpearSide, SpearSide>> = { up: 'down', down: 'up', left: 'right', right: 'left' };

/** What flies off the shield. */
const PARRIED = [0x59d1d6, 0xffffff];

/** From where it starts to the heart. */
const DISTANCE = 160;

/** Marks the blue spear that arrives next. */
export function nrtUpdateSpawns(): void {
  nrtState.spawned.sort((a, b) => a.time - b.time);
  for (const [index, { sprite }] of nrtState.spawned.entries()) sprite.index = index === 0 ? NEXT : nrtColors.blue;
}

/** One that is on its way to the caged heart. */
export class Spear {
  readonly sprite: KintarAnimation;
  readonly target: KintarPoint;
  /** Whether it can be blocked and can hit yet. */
  active: boolean;
  /** Whether the shield could have met it. */
  met = false;
  /** Whether it has been at the heart. */
  passed = false;
  done = false;
  readonly #end = KintarUtils.hyperpromise<boolean>();
  /** Tells whether all went well. */
  readonly over = this.#end.promise;
  readonly #start: KintarPoint;
  readonly #entry: (typeof nrtState.spawned)[number];
  readonly #follow: () => void;

  constructor(
    readonly color: SpearColor,
    readonly side: SpearSide,
    readonly speed: number,
    readonly damage: number,
    readonly options: SpearOptions,
  ) {
    const { p: stop, x = 160 } = options;
    const way = ways[side];
    this.active = color !== 'yellow';
    this.target = new KintarPoint(x, 120);
    this.#start = new KintarPoint(x + DISTANCE * way.x, 120 + DISTANCE * way.y);
    this.sprite = new KintarAnimation({
      anchor: { x: 1, y: 0 },
      index: nrtColors[color],
      position: this.#start,
      priority: 3,
      resources: content.ibbArrow,
      // Yellow spears fly backwards until they have turned round behind the heart.
      rotation: shieldAngles[side] + (color === 'yellow' ? 0 : 180),
      scale: 0.5,
    });
    this.fly(speed);
    this.#entry = { sprite: this.sprite, time: nrtState.time + 145 / speed };
    if (color === 'blue') {
      nrtState.spawned.push(this.#entry);
      nrtUpdateSpawns();
    }
    this.#follow = { blue: () => () => {}, green: vanish, purple: warp, yellow: swing }[color](this);
    void stop?.then(() => {
      if (!this.done) this.finish(true);
    });
    this.sprite.on('tick', () => this.#tick());
    renderer.attach('menu', this.sprite);
    battler.garbage.push(['menu', this.sprite]);
  }

  /** Goes on so fast towards the heart's side, or away from it. */
  fly(speed: number): void {
    const { x, y } = ways[this.side];
    this.sprite.velocity.set(-speed * x, -speed * y);
  }

  distance(): number {
    return this.sprite.position.extentOf(this.target);
  }

  finish(result: boolean): void {
    this.done = true;
    const index = nrtState.spawned.indexOf(this.#entry);
    if (index !== -1) {
      nrtState.spawned.splice(index, 1);
      nrtUpdateSpawns();
    }
    void renderer.post().then(() => {
      renderer.detach('menu', this.sprite);
      this.#end.resolve(result);
    });
  }

  #tick(): void {
    if (this.done) return;
    this.#follow();
    if (this.done || !this.active) return;
    const { cage = nrtCage, circular = true, vars, x = 160 } = this.options;
    const aligned = circular || Math.abs(cage.x - x) < 13;
    if (!this.met && aligned && this.#isWithin(14)) {
      this.met = true;
      const arrival = this.color === 'yellow' ? opposite[this.side] : this.side;
      if (holderOf(vars).shield === arrival) {
        void this.#block();
        return;
      }
    }
    if (this.passed || !this.#isWithin(circular || Math.abs(battler.SOUL.x - x) < 4 ? 4 : 2)) return;
    this.passed = true;
    if (this.color !== 'green') void this.#hit();
  }

  /** Whether the spear has come within this distance of the heart, or is already past it. */
  #isWithin(reach: number): boolean {
    const flown = this.sprite.position.extentOf(this.#start);
    return this.color === 'yellow' ? flown < DISTANCE + reach : flown > DISTANCE - reach;
  }

  async #block(): Promise<void> {
    const { sprite } = this;
    nrtState.belltimer = 3;
    this.done = true;
    if (this.color !== 'green') {
      sounds.bell.instance(renderer);
      const angle = this.target.angleTo(sprite.position);
      throwSpecks(sprite.position, { angle, count: 8, speed: 3.5, tints: PARRIED, weight: 0 }, true);
      sprite.alpha.value = 0;
      this.finish(true);
      return;
    }
    if (!(await this.#intercept())) {
      this.#halt();
      sprite.alpha.value = 0.75;
      sounds.bomb.instance(renderer);
      this.#hurt();
      await this.#swell(200, 2.5, 200);
    }
    this.finish(false);
  }

  async #hit(): Promise<void> {
    const { l: flash } = this.options;
    this.done = true;
    if (!(await this.#intercept())) {
      this.#hurt();
      if (flash) {
        flash.alpha.value = 1;
        void flash.alpha.modulate(renderer, 300, 0.1);
        sounds.smallelectroshock.instance(renderer, 0.28);
      }
    }
    this.finish(false);
  }

  /** The dog takes the blow. */
  async #intercept(): Promise<boolean> {
    const { dogtrigger: dog } = this.options;
    if (!dog?.value) return false;
    this.#halt();
    this.sprite.alpha.value = 1;
    dog.value();
    await this.#swell(500, 2, 500);
    return true;
  }

  #halt(): void {
    this.done = true;
    this.fly(0);
    this.sprite.anchor.x = 0;
  }

  #hurt(): void {
    if (battler.invulnerable === 0) battler.damage(battler.bonus_var(this.damage));
  }

  #swell(ms: number, size: number, fade: number): Promise<unknown> {
    return Promise.all([
      this.sprite.alpha.modulate(renderer, fade, 0, 0),
      this.sprite.scale.modulate(renderer, ms, { x: size, y: size }, { x: size, y: size }),
    ]);
  }
}

/**
 * Throws a spear at the caged heart, from one side. Blue ones fly straight; yellow ones turn round behind the heart;
 * purple ones go through a portal; green ones hurt only when the shield stops them. Tells whether all went well.
 */
export const nrtSpear = (
  color: SpearColor,
  side: SpearSide = 'up',
  speed = 4,
  damage = 5,
  options: SpearOptions = {},
): Promise<boolean> => new Spear(color, side, speed, damage, options).over;

import { content, sounds } from '#assets';
import { KintarMath, KintarPoint, KintarUtils } from '#engine/core';
import { KintarAnimation, KintarRenderer, type KintarSprite } from '#engine/scene';
import { battler, quickshadow } from '#framework';
import { renderer } from '#game/core';
import { holderOf, nrtCage, nrtState, type ShieldHolder, type SpearSide, shieldAngles } from './cage';

/** The frame of each colour's spear. */
export const nrtColors = { blue: 0, yellow: 2, purple: 3, green: 4 } as const;
/** The next blue one to arrive, the green one while it fades, the purple one once it is through. */
const NEXT = 1;
const FADED = 5;
const THROUGH = 6;

export type SpearColor = keyof typeof nrtColors;

export interface SpearOptions {
  /** Whether the cage is round and stands still; else it moves, and guards only the column that it is in. */
  circular?: boolean;
  cage?: KintarSprite;
  /** The column that the spear flies in. */
  x?: number;
  /** Flashes when the spear hits. */
  l?: KintarSprite | null;
  /** The dog who catches the spear in the heart's place, as long as there is anybody. */
  dogtrigger?: { value: (() => void) | null };
  /** Where the shield's side is noted. */
  vars?: ShieldHolder;
  /** Takes the spear away when it completes. */
  p?: Promise<unknown> | null;
}

const ways: Readonly<Record<SpearSide, { x: number; y: number }>> = {
  up: { x: 0, y: -1 },
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
};
const opposite: Readonly<Record<SpearSide, SpearSide>> = { up: 'down', down: 'up', left: 'right', right: 'left' };

/** From where it starts to the heart. */
const DISTANCE = 160;
/** The length of its picture, which a portal swallows bit by bit. */
const LENGTH = 25;

/** Marks the blue spear that arrives next. */
export function nrtUpdateSpawns(): void {
  nrtState.spawned.sort((a, b) => a.time - b.time);
  for (const [index, { sprite }] of nrtState.spawned.entries()) sprite.index = index === 0 ? NEXT : nrtColors.blue;
}

/**
 * Throws a spear at the caged heart, from one side. Blue ones fly straight; yellow ones turn round behind the heart;
 * purple ones go through a portal; green ones hurt only when the shield stops them. Tells whether all went well.
 */
export function nrtSpear(
  color: SpearColor,
  side: SpearSide = 'up',
  speed = 4,
  damage = 5,
  { cage = nrtCage, circular = true, dogtrigger: interceptor, l: flash, p: stop, vars, x = 160 }: SpearOptions = {},
): Promise<boolean> {
  const { promise, resolve } = KintarUtils.hyperpromise<boolean>();
  const target = new KintarPoint(x, 120);
  const way = ways[side];
  const start = new KintarPoint(x + DISTANCE * way.x, 120 + DISTANCE * way.y);
  const spear = new KintarAnimation({
    anchor: { x: 1, y: 0 },
    index: nrtColors[color],
    position: start,
    priority: 3,
    resources: content.ibbArrow,
    // Yellow ones fly with the wrong end first, until they turn.
    rotation: shieldAngles[side] + (color === 'yellow' ? 0 : 180),
    scale: 0.5,
    velocity: { x: -speed * way.x, y: -speed * way.y },
  });
  const arrival = color === 'yellow' ? opposite[side] : side;
  /** Whether it can be blocked and can hit yet. */
  let active = color !== 'yellow';
  let met = false;
  let passed = false;
  let done = false;

  const distance = () => spear.position.extentOf(target);
  /** Whether it is that near to the heart, or has been. */
  const within = (reach: number) => {
    const flown = spear.position.extentOf(start);
    return color === 'yellow' ? flown < DISTANCE + reach : flown > DISTANCE - reach;
  };

  const entry = { sprite: spear, time: nrtState.time + 145 / speed };
  if (color === 'blue') {
    nrtState.spawned.push(entry);
    nrtUpdateSpawns();
  }

  function finish(result: boolean): void {
    done = true;
    const index = nrtState.spawned.indexOf(entry);
    if (index !== -1) {
      nrtState.spawned.splice(index, 1);
      nrtUpdateSpawns();
    }
    renderer.post().then(() => {
      renderer.detach('menu', spear);
      resolve(result);
    });
  }

  const halt = () => {
    done = true;
    spear.velocity.set(0);
    spear.anchor.x = 0;
  };

  const swell = (ms: number, size: number, fade: number) =>
    Promise.all([
      spear.alpha.modulate(renderer, fade, 0, 0),
      spear.scale.modulate(renderer, ms, { x: size, y: size }, { x: size, y: size }),
    ]);

  const hurt = () => {
    if (battler.invulnerable === 0) battler.damage(battler.bonus_var(damage));
  };

  /** The dog takes the blow. */
  async function intercept(): Promise<boolean> {
    if (!interceptor?.value) return false;
    halt();
    spear.alpha.value = 1;
    interceptor.value();
    await swell(500, 2, 500);
    return true;
  }

  async function block(): Promise<void> {
    nrtState.belltimer = 3;
    done = true;
    if (color !== 'green') {
      sounds.bell.instance(renderer);
      spear.alpha.value = 0;
      finish(true);
      return;
    }
    if (!(await intercept())) {
      halt();
      spear.alpha.value = 0.75;
      sounds.bomb.instance(renderer);
      hurt();
      await swell(200, 2.5, 200);
    }
    finish(false);
  }

  async function hit(): Promise<void> {
    done = true;
    if (!(await intercept())) {
      hurt();
      if (flash) {
        flash.alpha.value = 1;
        flash.alpha.modulate(renderer, 300, 0.1);
        sounds.smallelectroshock.instance(renderer, 0.28);
      }
    }
    finish(false);
  }

  const follow = { blue: () => () => {}, green: vanish, purple: warp, yellow: swing }[color]();

  /** A green one fades on its way and glides through the heart as a ghost of itself. */
  function vanish(): () => void {
    let fading = false;
    return () => {
      const left = distance();
      if (!fading && left < 96) {
        fading = true;
        spear.index = FADED;
        spear.alpha.modulate(renderer, 200, 0);
      }
      if (passed && left > 48) finish(true);
      else if (fading) haunt(KintarMath.remap_clamped(left, 0.4, 0, passed ? 14 : 28, passed ? 48 : 96));
    };
  }

  function haunt(opacity: number): void {
    if (KintarRenderer.fancy) {
      const shadow = quickshadow(spear, { minimum: 0.001, opacity, stop: () => done });
      shadow.priority.value = 2;
    } else if (!spear.alpha.task) spear.alpha.value = opacity;
  }

  /** A purple one goes into a portal, and comes out of it later. */
  function warp(): () => void {
    let portal: KintarAnimation | undefined;
    let wait = 24 + 3000 / speed / KintarMath.FRAME;
    const { subcrop } = spear;
    return () => {
      if (!portal) {
        if (distance() >= 72) return;
        spear.velocity.set(0);
        portal = new KintarAnimation({
          active: true,
          anchor: { x: 1, y: 0 },
          position: spear.position,
          priority: 20,
          resources: content.ibbArrowportal,
          rotation: spear.rotation,
          scale: 0.5,
        });
        renderer.attach('menu', portal);
        battler.garbage.push(['menu', portal]);
        promise.then(() => portal && renderer.detach('menu', portal));
      }
      if (wait > 0) {
        wait--;
        // Head first.
        subcrop.right = Math.min(subcrop.right + speed, LENGTH);
        if (subcrop.right === LENGTH) spear.alpha.value = portal.alpha.value = 0;
        if (wait > 0) return;
        spear.index = THROUGH;
        subcrop.right = 0;
        subcrop.left = LENGTH;
        spear.alpha.value = portal.alpha.value = 1;
        portal.rotation.value += 180;
        spear.velocity.set((-speed / 2) * way.x, (-speed / 2) * way.y);
      } else if (subcrop.left > 0) {
        subcrop.left = Math.max(subcrop.left - speed, 0);
        if (subcrop.left > 0) return;
        renderer.detach('menu', portal);
        spear.velocity.set(-speed * way.x, -speed * way.y);
      }
    };
  }

  /** A yellow one swings round the heart and comes back from behind. */
  function swing(): () => void {
    let turning = false;
    return () => {
      const left = distance();
      if (turning || left >= 40) return;
      turning = true;
      spear.velocity.set(0);
      const ahead = spear.position.angleTo(target);
      const room = left / 0.8 - left;
      const end = target.endpoint(ahead, left + room);
      const bend = spear.position
        .add(end)
        .divide(2)
        .endpoint(ahead - 90, (2 * left + room) * 0.8);
      spear.position.modulate(renderer, 400, bend, end).then(() => {
        if (done) return;
        active = true;
        spear.velocity.set(speed * way.x, speed * way.y);
      });
    };
  }

  stop?.then(() => {
    if (!done) finish(true);
  });

  spear.on('tick', () => {
    if (done) return;
    follow();
    if (done || !active) return;
    const aligned = circular || Math.abs(cage.x - x) < 13;
    if (!met && aligned && within(14)) {
      met = true;
      if (holderOf(vars).shield === arrival) {
        block();
        return;
      }
    }
    if (passed || !within(circular || Math.abs(battler.SOUL.x - x) < 4 ? 4 : 2)) return;
    passed = true;
    if (color !== 'green') hit();
  });
  renderer.attach('menu', spear);
  battler.garbage.push(['menu', spear]);
  return promise;
}

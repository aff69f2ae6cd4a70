// Yellow things cross the box, for the heart to catch.
import type { Filter } from 'pixi.js';
import { sounds } from '#assets';
import type { KintarAnimationResources } from '#engine/assets';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { bulletSetup } from './bullets';
import { TopSign } from './top-sign';

export const YELLOW = 0xfaff29;

export const LANES = 5;
export const laneX = (lane: number): number => box.x1 + ((lane + 0.5) * box.sx) / LANES;

export interface Prize {
  resources: KintarAnimationResources;
  scale?: number;
  filters?: Filter[];
  speed: number;
  lane: number;
  fromTop: boolean;
  /** What it heals. */
  worth?: number;
}

/** It fades while it crosses the box. Tells whether it got away, and gives the picture for what comes then. */
export async function cross(
  { filters, fromTop, lane, resources, scale, speed, worth = 0 }: Prize,
  end?: Promise<unknown>,
): Promise<{ missed: boolean; picture: KintarAnimation }> {
  const far = fromTop ? box.y2 : box.y1;
  const way = fromTop ? 1 : -1;
  const { bullet, detach, detached } = bulletSetup(
    new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, color: 'yellow', damage: worth },
      position: { x: laneX(lane), y: fromTop ? box.y1 - 10 : box.y2 + 10 },
      size: 10,
      velocity: { y: speed * way },
    }),
  );
  const picture = new KintarAnimation({
    anchor: 0,
    area: filters && renderer.area,
    extrapolate: false,
    filters,
    resources,
    scale,
    tint: YELLOW,
  });
  battler.bullets.attach(picture);
  let missed = false;
  const follow = () => {
    picture.position.set(bullet);
    picture.alpha.value = Math.min(Math.max(((far - bullet.y) * way) / box.sy, 0), 1);
  };
  follow();
  bullet.on('tick', () => {
    follow();
    if ((bullet.y - far) * way < 10) return;
    missed = true;
    detach();
  });
  void end?.then(detach);
  await detached;
  return { missed, picture };
}

/** It was caught. The further it had come, the lower it sounds. */
export async function celebrate(picture: KintarAnimation, isLoud = true): Promise<void> {
  const { value } = picture.alpha;
  if (isLoud) chime(1.2 + 0.6 * value, 0.8);
  picture.enable(2);
  await Promise.all([picture.scale.modulate(renderer, 600, 7), picture.alpha.modulate(renderer, 600, 0)]);
  battler.bullets.detach(picture);
}

export function chime(rate: number, gain: number): void {
  const sound = sounds.upgrade.instance(renderer);
  sound.rate.value = rate;
  sound.gain.value *= gain;
}

/** It got away. */
export async function mourn(picture: KintarAnimation): Promise<void> {
  sounds.bomb.instance(renderer);
  if (SAVE.data.n.hp > 0) void shake();
  picture.tint = undefined;
  const { alpha } = picture;
  alpha.value = 0.5;
  await alpha.modulate(renderer, 300, 1);
  await renderer.pause(300);
  await alpha.modulate(renderer, 300, 0);
  battler.bullets.detach(picture);
}

/** Shows a number at the top, in place of the "$(x)" of a text, until the answer is called. */
export function showCount(text: string, count: () => number, colorOf = (_count: number) => 0xffffff): () => void {
  const sign = new TopSign();
  sign.on('tick', () => {
    sign.content = text.replace('$(x)', `${count()}`);
    sign.fill = colorOf(count());
  });
  void sign.comeDown();
  return () => void sign.goUp();
}

/*
 * Announces a strike on a column, drops a rock there, and lets the column blaze up. The three
 * steps run strictly one after another, and the promise completes when the blaze has faded. The
 * damage is set on a hitbox inside the blaze, not on the mark or the rock.
 */
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, sounds } from '#assets';
import { alarm, bulletSetup, chips } from '#content/common';
import { FEET, KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { box, quickshadow, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { column, DAMAGE } from './thrown';

export interface MeteorOptions {
  speed?: number;
  /** For how long it is announced. */
  warning?: number;
}

/**
 * A function, so that the rock and the fire each get a filter of their own.
 */
const glow = () => new AdvancedBloomFilter({ bloomScale: 0.2, brightness: 1, threshold: 0 });

/** A meteor strikes a column of the box, which blazes up. */
export async function meteor(at = rng.attack.next(), { speed = 24, warning = 600 }: MeteorOptions = {}): Promise<void> {
  const x = column(at);
  const mark = new KintarRectangle({
    anchor: FEET,
    fill: -1,
    position: { x, y: box.y2 - 2 },
    size: 12,
    stroke: 0xffffff,
  });
  alarm(mark, { fontSize: 16, position: { x: 0, y: -6 } });
  const warned = bulletSetup(mark, false, null);
  await renderer.pause(warning);
  // The mark goes before the rock appears, so the warning time is over when the fall begins.
  warned.detach();

  const rock = new KintarAnimation({
    active: true,
    anchor: FEET,
    filters: [glow()],
    position: { x, y: -10 },
    priority: 1,
    resources: content.ibbMeteor,
  });
  rock.on('tick', () => {
    quickshadow(rock).priority.value = 0;
  });
  const falling = bulletSetup(rock, true, null);
  await rock.position.step(renderer, speed, { y: box.y2 });
  falling.detach();
  await blaze(x);
}

/** It hurts for one moment, when it is brightest. */
async function blaze(x: number): Promise<void> {
  void shake(4, 500);
  sounds.bomb.instance(renderer);
  sounds.boom.instance(renderer, 0.2).rate.value = 1.6;
  throwSpecks({ x, y: box.y2 - 2 }, { count: 16, life: 20, size: 1.5, speed: 5, tints: chips.ember, weight: 0.2 });
  const fire = new KintarRectangle({
    alpha: 0,
    anchor: FEET,
    fill: 0xffffff,
    filters: [glow()],
    position: { x, y: box.y2 },
    size: { x: 4, y: 1000 },
  });
  const { detach, detached } = bulletSetup(fire, false, null);
  // The width runs beside the brightness without being awaited. Both take 600 milliseconds: 300
  // out and 300 back here, 150 up and 450 down there.
  void fire.size.modulate(renderer, 300, { x: 15 }).then(() => fire.size.modulate(renderer, 300, { x: 4 }));
  await fire.alpha.modulate(renderer, 150, 1);
  // Made only after the 150 milliseconds of brightening, so touching the column earlier does
  // nothing. It is as high as the box, though the fire is drawn 1000 high.
  const heat = new KintarHitbox({
    anchor: FEET,
    metadata: { bullet: true, damage: DAMAGE },
    size: { x: 11, y: box.sy },
  });
  // The flag drops at the first render, which leaves a single chance to hit; without this the heat
  // would hurt through the whole fade.
  heat.on('render', () => {
    heat.metadata.bullet = false;
  });
  fire.attach(heat);
  await fire.alpha.modulate(renderer, 450, 0);
  detach();
  await detached;
}

// Tadrook's attacks: others of its kind hop across the lilies, or flies get caught. Alone it may try its charm.
import { content, sounds } from '#assets';
import { bulletSequence, charmHeart, createPads, type Launched, sendFrog, snatch } from '#content/common';
import { KintarAnimation, type KintarHitbox, KintarObject } from '#engine/scene';
import { battler, box, flourish, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { touched } from './fliers';
import { DAMAGE, launch } from './launch';

const CHARM_CHANCE = 1 / 100;

/**
 * Begins one of the frog's attacks. With the moth there are starflies in the box, which frogs eat. Answers a promise if
 * the attack ends the turn by itself.
 */
export function tadrook(variant?: 0 | 1, withMoth = false): Promise<void> | false {
  let roll = rng.pattern.next();
  if (battler.alive.length === 1) {
    if (roll < CHARM_CHANCE) return charmHeart({ damage: DAMAGE, pace: 0.75, pull: 40, tremor: 2 });
    roll = (roll - CHARM_CHANCE) / (1 - CHARM_CHANCE);
  }
  if ((variant ?? battler.pattern('tadrook', [0, 1], roll)) === 0) void crossPond(withMoth);
  else void catchFlies(withMoth);
  return false;
}

/** Frogs hop from the right to the left, from one pad to the next. */
async function crossPond(withMoth: boolean): Promise<void> {
  const start = renderer.time;
  const phase = rng.attack.next();
  const pads = createPads(DAMAGE);
  const pond = new KintarObject({ objects: pads.map(({ leaf }) => leaf), position: { x: 160, y: box.y2 + 15 } });
  const frogs: Launched[] = [];
  let countdown = 0;
  pond.on('tick', () => {
    pond.position.set(box.x + sineWaver(start, 5000, -30, 30, phase), pond.y + (box.y2 - pond.y) / 4);
    if (countdown-- > 0) return;
    countdown = 40;
    flourish();
    const frog = sendFrog(pond, pads, { damage: DAMAGE, height: withMoth ? 30 : 60 });
    frogs.push(frog);
    if (!withMoth) return;
    const { bullet } = frog;
    bullet.on('tick', () => {
      if (bullet.x > box.x1 && bullet.x < box.x2) swallow(bullet);
    });
  });
  battler.bullets.attach(pond);
  await events.on('turn-timer');
  battler.bullets.detach(pond);
  for (const { detach } of frogs) detach();
}

/** A frog that has eaten a starfly turns green, and does a heart that touches it good. */
function swallow(frog: KintarHitbox): void {
  const starfly = touched(frog, ({ metadata, x }) => metadata.flier === 'starfly' && x < box.x2 - 10);
  if (!starfly?.metadata.detach) return;
  starfly.metadata.detach();
  starfly.metadata.flier = undefined;
  sounds.swallow.instance(renderer);
  frog.tint = 0x00ff5e;
  frog.metadata.color = 'green';
}

/** Flies come in from the right, and each is snatched from below. */
function catchFlies(withMoth: boolean): Promise<void> {
  const start = renderer.time;
  const swing = withMoth ? 3 : 6;
  return bulletSequence(async (stoppers, state) => {
    const strike = box.x1 + rng.attack.next() * box.sx;
    const height = box.y1 + (rng.attack.next() * box.sy) / 2;
    const phase = rng.attack.next();
    const fly = launch({
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogfly })],
      position: { x: box.x2 + 5, y: height },
      size: 6,
      velocity: { x: -2 },
    });
    stoppers.push(fly.detach);
    fly.bullet.on('tick', () => {
      if (fly.bullet.x > strike) fly.bullet.position.y = height + sineWaver(start, 2000, -swing, swing, phase);
    });
    void snatch(fly, { damage: DAMAGE, x: strike }, state, stoppers);
    await renderer.pause(1000);
  });
}

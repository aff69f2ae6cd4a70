// Tadrook's attacks: others of its kind hop across the lilies, or flies get caught. Alone it may try its charm.
import { content, sounds } from '#assets';
import { charmHeart, createPads, sendFrog, snatch, Turn } from '#content/common';
import { KintarAnimation, type KintarHitbox, KintarObject } from '#engine/scene';
import { battler, box, flourish, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';
import { touched } from './fliers';

const CHARM_CHANCE = 1 / 100;

/**
 * Begins one of the frog's attacks. With the moth there are starflies in the box, which frogs eat. Answers a promise if
 * the attack ends the turn by itself.
 */
export function tadrook(variant?: 0 | 1, withMoth = false): Promise<void> | false {
  const turn = new Turn(DAMAGE);
  let roll = rng.pattern.next();
  if (battler.alive.length === 1) {
    if (roll < CHARM_CHANCE) return charmHeart(turn, { pace: 0.75, pull: 40, tremor: 2 });
    roll = (roll - CHARM_CHANCE) / (1 - CHARM_CHANCE);
  }
  if ((variant ?? battler.pattern('tadrook', [0, 1], roll)) === 0) crossPond(turn, withMoth);
  else catchFlies(turn, withMoth);
  return false;
}

/** Frogs hop from the right to the left, from one pad to the next. */
function crossPond(turn: Turn, withMoth: boolean): void {
  const start = renderer.time;
  const phase = rng.attack.next();
  const pads = createPads(turn);
  const pond = new KintarObject({ objects: pads.map(({ leaf }) => leaf), position: { x: 160, y: box.y2 + 15 } });
  let countdown = 0;
  pond.on('tick', () => {
    pond.position.set(box.x + sineWaver(start, 5000, -30, 30, phase), pond.y + (box.y2 - pond.y) / 4);
    if (countdown-- > 0) return;
    countdown = 40;
    flourish();
    const { bullet } = sendFrog(turn, pond, pads, { height: withMoth ? 30 : 60 });
    if (!withMoth) return;
    bullet.on('tick', () => {
      if (bullet.x > box.x1 && bullet.x < box.x2) swallow(bullet);
    });
  });
  turn.show(pond);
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
function catchFlies(turn: Turn, withMoth: boolean): void {
  const start = renderer.time;
  const swing = withMoth ? 3 : 6;
  turn.repeat(async () => {
    const strike = box.x1 + rng.attack.next() * box.sx;
    const height = box.y1 + (rng.attack.next() * box.sy) / 2;
    const phase = rng.attack.next();
    const fly = turn.launch({
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrogfly })],
      position: { x: box.x2 + 5, y: height },
      size: 6,
      velocity: { x: -2 },
    });
    fly.bullet.on('tick', () => {
      if (fly.bullet.x > strike) fly.bullet.position.y = height + sineWaver(start, 2000, -swing, swing, phase);
    });
    void snatch(turn, fly, { x: strike });
    await turn.pause(1000);
  });
}

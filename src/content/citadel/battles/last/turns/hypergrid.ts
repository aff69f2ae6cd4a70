// The box opens until it is the whole sky, and Tavrin gathers all there is. Nothing in this can hurt.
import { Graphics } from 'pixi.js';
import { content, sounds } from '#assets';
import { brez } from '#content/common';
import { KintarValue, type PlainPoint } from '#engine/core';
import { KintarObject, type KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, fader, heartSprite } from '#framework';
import { renderer, rng } from '#game/core';
import { arena } from '../boss';
import { bright, soft } from './colors';
import type { TavrinTurn } from './turn';

const CENTER: PlainPoint = { x: 160, y: 120 };
/**
 * Slightly more than the 320 by 240 around `CENTER`, so the edges of the box end up outside the
 * picture.
 */
const SKY = { x: 325, y: 245 };
/** Frames of the tunnel that are seen at a time. */
const FRAMES = 9;

export async function hypergrid(turn: TavrinTurn): Promise<void> {
  const { SOUL, box } = battler;
  await turn.wait(brez(120, 65));
  void box.size.modulate(renderer, 1000, SKY);
  void box.position.modulate(renderer, 1000, CENTER);
  // Shared by the tunnel, the stars and the echoes, which read it on each tick and so speed up
  // together.
  const speed = new KintarValue();
  void speed.modulate(renderer, 6000, 2, 2);
  // Slows the sound to about 0.81, which stretches 9.7 seconds to 12: the 9 of the pause and the 3
  // in which the screen turns white.
  sounds.goner_charge.instance(renderer).rate.value *= 9700 / 12_000;
  const ungrid = openGrid(turn, speed);
  const unstars = fly(turn, speed);
  await turn.pause(9000);

  const white: KintarRectangle = fader({ fill: 0xffffff, priority: 2000 });
  // Registered before the first wait on it, so the white goes away even if the turn ends early.
  turn.atEnd(() => renderer.detach('menu', white));
  await white.alpha.modulate(turn, 3000, 1);
  // Only now does white cover everything. The tunnel, the stars and the size of the box are all
  // changed behind it, and the boss is shown again before it clears.
  ungrid();
  await turn.pause(1000);
  unstars();
  box.size.task?.();
  box.position.task?.();
  box.size.set(120, 65);
  box.position.set(160);
  SOUL.position.set(160);
  if (arena.boss) arena.boss.alpha = 1;
  sounds.upgrade.instance(renderer);
  await white.alpha.modulate(turn, 500, 0);
}

/** Frames that come out of the distance, with the lines that lead there. */
function openGrid(turn: TavrinTurn, speed: KintarValue): () => void {
  const lines = new Graphics();
  const tunnel = new KintarObject();
  tunnel.container.addChild(lines);
  const shade = new KintarSprite({ anchor: 0, blend: 'multiply', frames: [content.ibbHypergrid] });
  const grid = new KintarObject({ alpha: 0, objects: [tunnel, shade], position: CENTER });
  let time = 0;
  let hue = 0;
  grid.on('tick', () => {
    time += speed.value;
    // The lines are drawn in white and tinted as a whole, going once around the colors in 30
    // ticks.
    lines.tint = bright((hue += 12));
    lines.clear();
    for (const [x, y] of [
      [160, 0],
      [0, 120],
      [160, 120],
      [160, -120],
    ])
      lines.moveTo(-x, -y).lineTo(x, y);
    lines.stroke({ color: 0xffffff, width: 1 });
    // The first frame moves from 0 towards 1/9 while `time` grows by 30, then starts over just as
    // it reaches the place of the second. So the tunnel seems endless. At `time` 15 the frames
    // stand at 0.5/9, 1.5/9 and so on.
    for (let step = ((time / 30) % 1) / FRAMES; step < 1; step += 1 / FRAMES) {
      // Growing by powers gives the depth: width 1 at step 0, about 18 at 0.5 and 325 at 1.
      const width = 325 ** step;
      const look = { alpha: step, color: 0xffffff, width: 0.5 + 2 * step ** 2 };
      lines.rect(-width / 2, -0.375 * width, width, 0.75 * width).stroke(look);
    }
  });
  void grid.alpha.modulate(renderer, 1000, 1);
  return turn.show(grid);
}

/** Whatever flies past grows the faster the nearer it is. */
const nearness = (depth: number): number => 4 ** depth / 4;

/** Stars, and echoes of the heart, fly towards the viewer. */
function fly(turn: TavrinTurn, speed: KintarValue): () => void {
  const space = new KintarObject({ position: CENTER });
  let due = 0;
  space.on('tick', () => {
    // At speed 2 one star comes per tick, at 0.5 one in four ticks. At 0 this is Infinity, and
    // none comes. What is left in `due` carries over, so fractions aren't lost.
    const every = 2 / speed.value;
    for (due++; due >= every; due -= every) space.attach(star(space, speed));
    space.attach(echo(space, speed));
  });
  return turn.show(space);
}

/** Past the viewer, it is soon gone. */
function pass(space: KintarObject, thing: KintarSprite): void {
  // From full alpha this takes 21 ticks to fall below 0.01. It has to be called on each tick,
  // since it does one step only.
  thing.alpha.value /= 1.25;
  if (thing.alpha.value < 0.01) space.detach(thing);
}

function star(space: KintarObject, speed: KintarValue): KintarSprite {
  // The offset from the middle that the star has at depth 1. Before that it is on the same line,
  // nearer the middle: a quarter of the way at depth 0, half at 0.5.
  const way = { x: 320 * (rng.attack.next() - 0.5), y: 240 * (rng.attack.next() - 0.5) };
  const picture = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbStardrop],
    scale: 0.25,
    spin: rng.attack.next() < 0.5 ? -3 : 3,
    tint: soft(360 * Math.random()),
  });
  let time = 0;
  void picture.alpha.modulate(renderer, 500, 1);
  picture.on('tick', () => {
    // Depth 1 is reached after 60 units of `time`, which is 30 ticks at speed 2. Only from there
    // on does the star fade.
    const depth = time / 60;
    const near = nearness(depth);
    picture.position.set(way.x * near, way.y * near);
    picture.scale.set(near);
    picture.priority.value = near;
    time += speed.value;
    if (depth >= 1) pass(space, picture);
  });
  return picture;
}

function echo(space: KintarObject, speed: KintarValue): KintarSprite {
  const { SOUL } = battler;
  const way = { x: SOUL.x - CENTER.x, y: SOUL.y - CENTER.y };
  const frame = heartSprite.frame();
  // The alpha follows the speed, so echoes are faint at first and full at speed 2.
  const picture = new KintarSprite({
    alpha: speed.value / 2,
    anchor: 0,
    crop: heartSprite.crop,
    frames: frame ? [frame] : [],
    position: way,
    scale: 0.5,
  });
  // Depth 1 gives scale 0.5 and the heart's own place, so an echo sets out exactly from the heart.
  let depth = 1;
  picture.on('tick', () => {
    depth += speed.value / 30;
    // The sign is kept apart because a negative number to a broken power is NaN. An offset of -20
    // at depth 1.5 becomes about -89, while 0 stays 0.
    picture.position.set(Math.sign(way.x) * Math.abs(way.x) ** depth, Math.sign(way.y) * Math.abs(way.y) ** depth);
    picture.scale.set(nearness(depth) / 2);
    picture.tint = soft(120 * depth);
    pass(space, picture);
  });
  return picture;
}

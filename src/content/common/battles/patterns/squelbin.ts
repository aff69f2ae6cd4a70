import { content, sounds } from '#assets';
import { KintarMath, KintarPoint, KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { boxCheck, chips, Turn, trail } from '../../kit';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** A jelly's body, and the drops that it loses. */
    gel?: boolean;
    mold?: boolean;
    /** A factor on the size of a jelly and of its next drops, by which it pulses. */
    sp?: KintarValue;
  }
}

/** What the jellies of the Outlands do hurts less. */
const damageNow = () => (SAVE.data.n.plot < at.outlandsEnd ? 3 : 4);

/** A drop of jelly that soon dries up. `aim` gives its start and direction, from the random number behind its speed. */
function drip(turn: Turn, size: number, aim: (draw: number) => { position: PlainPoint; angle: number }): void {
  const weight = rng.attack.next();
  const speed = rng.attack.next();
  const { angle, position } = aim(speed);
  const { bullet: pellet, detach } = turn.launch({
    acceleration: 0.99,
    metadata: { mold: true },
    objects: [new KintarSprite({ alpha: KintarMath.remap(weight, 0.5, 1), anchor: 0, frames: [content.ibbOctagon] })],
    position,
    scale: KintarMath.remap(weight, 0.25, 0.5) * size,
    size: 10,
    velocity: KintarMath.ray(angle, KintarMath.remap(speed, 1, 2.5)),
  });
  pellet.metadata.detach = detach;
  pellet.on('tick', () => {
    if (boxCheck(pellet.position, 10)) detach();
    if (pellet.velocity.extent >= 0.15) return;
    pellet.metadata.bullet = false;
    pellet.alpha.value -= 0.05;
    if (pellet.alpha.value <= 0) detach();
  });
}

/** One jelly after the other crawls along the ceiling and drips. */
function crawl(turn: Turn, index: number): void {
  let delay = index * 1200;
  turn.repeat(async () => {
    await turn.pause(delay);
    delay = 0;
    inch(turn, hang(turn));
    await turn.pause(battler.alive.length * 1500 + rng.attack.next() * 200);
  });
}

/** The width of the jelly's picture. */
const LENGTH = 23;

interface Crawler {
  jelly: KintarSprite;
  body: KintarHitbox;
  /** How far the jelly is stretched on each axis. Its pulse is a factor on that. */
  shape: KintarPoint;
  /** Ticks from one drop to the next, and until the next. */
  pace: { gap: number; left: number };
}

function hang(turn: Turn): Crawler {
  const pulse = new KintarValue(1);
  const shape = new KintarPoint(0, -1);
  const pace = { gap: 60, left: 0 };
  const body = new KintarHitbox({
    anchor: { x: -1, y: 1 },
    metadata: { bullet: true, damage: turn.damage, gel: true, sp: pulse },
    position: { x: 2 },
    size: { x: 19, y: 11 },
  });
  const jelly = new KintarSprite({
    anchor: { x: -1, y: 1 },
    frames: [content.ibbGelatin],
    objects: [body],
    position: { x: box.x1 - LENGTH, y: box.y1 },
    priority: 10,
    scale: shape,
  });
  jelly.on('tick', () => {
    jelly.scale.set(shape.x * pulse.value, shape.y * pulse.value);
    if (pace.left-- > 0) return;
    pace.left = pace.gap - 1;
    drip(turn, pulse.value, draw => ({
      angle: 90,
      position: { x: jelly.x - (LENGTH / 2) * (1 + jelly.anchor.x) + draw * LENGTH * shape.x, y: jelly.y },
    }));
  });
  turn.show(jelly);
  return { body, jelly, pace, shape };
}

/** Like a caterpillar: it stretches from its tail, then its head holds on while the tail catches up. */
function inch(turn: Turn, { body, jelly, pace, shape }: Crawler): void {
  const hold = (side: -1 | 1, way: number) => {
    jelly.anchor.x = body.anchor.x = side;
    jelly.position.x += way;
    body.position.x = -2 * side;
  };
  turn.repeat(async () => {
    const long = { x: 1.5, y: -0.8 };
    await shape.modulate(turn, 550, shape, long, long);
    hold(1, 1.5 * LENGTH);
    pace.gap = pace.left = 10;
    const there = { x: jelly.x + 30 };
    const short = { x: 1, y: -1 };
    await turn.wait(
      shape.modulate(turn, 750, shape, short, short),
      jelly.position.modulate(turn, 750, jelly.position, there, there),
    );
    hold(-1, -LENGTH);
    pace.gap = pace.left = 60;
  });
}

/** A jelly falls into the box, wobbles there, and loses drops in all directions. */
function drop(turn: Turn): void {
  const pulse = new KintarValue(1);
  const shape = new KintarPoint(0.95, 1.125);
  const picture = new KintarSprite({ anchor: FEET, frames: [content.ibbGelatin], position: { y: -1 } });
  const jelly = new KintarHitbox({
    alpha: 0,
    anchor: FEET,
    gravity: { y: 0.2 },
    metadata: { bullet: true, damage: turn.damage, gel: true, sp: pulse },
    objects: [picture],
    position: { x: box.x + KintarMath.remap(rng.attack.next(), -10, 10), y: box.y1 - 42 },
    priority: 10,
    scale: shape,
    size: { x: 19, y: 11 },
  });
  let landed = false;
  /** Ticks since it landed. */
  let time = 0;

  jelly.on('tick', () => {
    if (landed) wobble();
    else if (jelly.y + jelly.velocity.y < box.y2 + 1) {
      shape.set(shape.x - 0.01, shape.y + 0.01);
      trail(jelly, { position: { x: jelly.x, y: jelly.y - 1 } });
      jelly.scale.set(shape.multiply(pulse.value));
    } else {
      landed = true;
      jelly.gravity.y = jelly.velocity.y = 0;
      jelly.position.y = box.y2 + 1;
      throwSpecks({ x: jelly.x, y: box.y2 - 2 }, { count: 14, life: 18, speed: 3, tints: chips.jelly, weight: 0.2 });
    }
  });

  function wobble(): void {
    if (time % 15 === 0) drip(turn, pulse.value, aim);
    const way = KintarMath.wave((time / 30) % 1);
    const { x, y } = shape;
    jelly.scale.set(KintarMath.remap(way, x, 1 / x) * pulse.value, KintarMath.remap(way, y, 1 / y) * pulse.value);
    if (time++ < 100) shape.set(x ** 0.98, y ** 0.98);
  }

  /** Upwards, or now and then right at the heart. */
  function aim(): { position: PlainPoint; angle: number } {
    const chance = rng.attack.next();
    const way = KintarMath.remap(rng.attack.next(), -160, -20);
    return {
      angle: chance < 1 / 6 ? jelly.position.angleTo(battler.SOUL.position) - 5 : way,
      position: jelly.position,
    };
  }

  turn.show(jelly, true);
  void jelly.alpha.modulate(turn, 300, 1);
  if (sounds.appear.lastPlayed !== renderer.ticks) sounds.appear.instance(renderer);
}

/** The jelly's turn. With several of them, the `index` lets them begin one after the other. */
export const squelbin = (index = 0): void => battler.pattern('squelbin', [crawl, drop])(new Turn(damageNow()), index);

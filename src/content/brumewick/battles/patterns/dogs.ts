// Tarrak and Tarrelina, who share an axe, chop with it, or send love, which is hard to stand still for.
import { content, sounds } from '#assets';
import { chips, screenCheck, starGenerator, Turn, trail } from '#content/common';
import { KintarMath, KintarPoint, KintarUtils, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { battler, box, flourish, rand_rad, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';
import { pup } from './pup';

/** Begins one of their attacks, or that of the one who is left. */
export function dogs(variant: 0 | 1, survivor?: string): void {
  const turn = new Turn(DAMAGE);
  if (variant === 0) chop(turn);
  else if (survivor === 'tarrelina') pounce(turn);
  else sendLove(turn, survivor === 'tarrak');
}

// ---- Axes: one from each side. Between them there is always room.

/** What of an axe hurts, along its picture: the pole, and the blade at its end. */
const edges = [
  { position: { x: 0, y: -5 }, size: { x: 197, y: 11 } },
  { position: { x: 133, y: -5 }, size: { x: 50, y: 44 } },
  { position: { x: 125, y: 39 }, size: { x: 66, y: 24 } },
];

/** How far the edge of the blade is from the grip, and at which angle to the pole. */
const EDGE = { far: 100, angle: 38 };

/** An axe with its grip at its place. The one on the right is the mirror image. */
function swing(turn: Turn, side: -1 | 1): { axe: KintarObject; blunt: () => void; remove: () => void } {
  const parts = edges.map(
    ({ position: { x, y }, size }) =>
      // The axe's scale sizes its parts, but doesn't move them.
      new KintarHitbox({
        anchor: -1,
        metadata: { bullet: true, damage: DAMAGE },
        position: { x: (side * x) / 2, y: y / 2 },
        size,
      }),
  );
  const picture = new KintarAnimation({
    anchor: { x: -1, y: 0 },
    index: side > 0 ? 0 : 1,
    resources: content.ibbAx,
  });
  const axe = new KintarObject({
    objects: [picture, ...parts],
    position: { y: box.y1 + 5 },
    priority: 2,
    scale: { x: side / 2, y: 0.5 },
  });
  const { detach } = turn.send(axe, false, null);
  const blunt = () => {
    for (const { metadata } of parts) metadata.bullet = false;
  };
  return { axe, blunt, remove: detach };
}

function chop(turn: Turn): void {
  turn.repeat(async () => {
    const spin = new KintarValue(360);
    const gap = new KintarValue(box.sx / 2);
    const middle = box.x + 80 * rng.attack.next() - 40;
    let swift = false;
    const pair = ([1, -1] as const).map(side => {
      const swung = swing(turn, side);
      const { axe } = swung;
      const place = () => {
        axe.position.x = middle - side * (gap.value + 140.5);
        axe.rotation.value = side * spin.value;
      };
      place();
      axe.on('tick', () => {
        place();
        if (swift) trail(axe);
      });
      return swung;
    });
    sounds.appear.instance(renderer);
    await gap.modulate(turn, 800, -15, -15);
    swift = true;
    flourish();
    await spin.modulate(turn, 1000, 360, -15, -15);
    await spin.modulate(turn, 300, -15, 25);
    swift = false;
    sounds.bomb.instance(renderer);
    sounds.noise.instance(renderer);
    void shake();
    for (const [index, { axe }] of pair.entries()) {
      const angle = index === 0 ? EDGE.angle : 180 - EDGE.angle;
      const { x, y } = KintarMath.ray(axe.rotation.value + angle, EDGE.far);
      throwSpecks(axe.position.add(x, y), {
        count: 12,
        life: 16,
        speed: 3.5,
        spread: 80,
        tints: chips.steel,
        weight: 0.2,
      });
    }
    void turn.pause(500).then(async () => {
      for (const { blunt } of pair) blunt();
      await turn.wait(...pair.map(({ axe }) => axe.alpha.modulate(turn, 500, 0)));
      for (const { remove } of pair) remove();
    });
    await turn.pause(1000);
  });
}

// ---- Hearts: a star of them crosses the box. Orange ones let through a heart that moves.

const HEARTS = 30;
const colors = { orange: 2, white: 0 } as const;

/** When the star changes its color, in milliseconds, and to which. A short orange flash warns of the first long one. */
const changes = [
  [500, 'orange'],
  [600, 'white'],
  [700, 'orange'],
  [1300, 'white'],
  [1900, 'orange'],
  [2500, 'white'],
  [3100, 'orange'],
  [3700, 'white'],
] as const;

/** What the hearts have in common while they hold together. */
interface Star {
  /** How far it is turned. */
  angle: KintarValue;
  center: KintarPoint;
  radius: KintarValue;
  /** How much the hearts tremble, from 0 to 1. Each falls out of the star at a level of its own. */
  nerves: KintarValue;
  color: keyof typeof colors;
}

/** A heart that has given up falls out of the star. */
function addHeart(turn: Turn, star: Star, index: number): () => void {
  const luck = rand_rad(rng.attack.next());
  const hold = luck.next();
  const picture = new KintarAnimation({ anchor: 0, resources: content.ibbHeart });
  const { bullet, detach } = turn.launch({
    lasting: true,
    objects: [picture],
    place: true,
    position: star.center,
    priority: 1000,
    scale: 0.5,
    size: 8,
  });
  let loose = false;
  bullet.on('tick', () => {
    if (loose) {
      if (screenCheck(bullet.position, 10)) detach();
      return;
    }
    const { angle, center, color, nerves, radius } = star;
    bullet.metadata.color = color;
    picture.index = colors[color];
    const jitter = () => 3 * nerves.value * (2 * luck.next() - 1);
    const place = starGenerator(radius.value, radius.value, 5, (index / HEARTS) * 360, angle.value);
    bullet.position.set(center.add(place).add(jitter(), jitter()));
    if (nerves.value <= hold) return;
    loose = true;
    bullet.velocity.set(2 * luck.next() - 1, 0.5 - 0.5 * luck.next());
    bullet.gravity.y = 0.2;
  });
  return detach;
}

function sendLove(turn: Turn, isLeft: boolean): void {
  const [rest, bark] = isLeft ? [content.ibbPomSad, content.ibbPombarkSad] : [content.ibbPomwag, content.ibbPombark];
  const small = [40, 280].slice(0, isLeft ? 1 : 2).map(x => pup(rest, FEET, { x, y: 181 }));
  // The picture looks to the left.
  small[0].scale.x *= -1;
  for (const dog of small) turn.show(dog, true);
  turn.repeat(async () => {
    const pace = isLeft ? 2 : 1;
    const star: Star = {
      angle: new KintarValue(360 * rng.attack.next()),
      center: new KintarPoint(45, 170),
      radius: new KintarValue(),
      nerves: new KintarValue(),
      color: 'white',
    };
    const { angle, center, nerves, radius } = star;
    const removals = KintarUtils.populate(HEARTS, index => addHeart(turn, star, index));

    sounds.bark.instance(renderer);
    small[0].use(bark);
    void turn.pause(150).then(() => small[0].use(rest));
    if (isLeft) void nerves.modulate(turn, 6000, 0, 0, 1);
    for (const [ms, next] of isLeft ? changes.slice(0, 3) : changes)
      void turn.pause(ms).then(() => {
        star.color = next;
        if (next === 'orange' && ms < 1000) sounds.noise.instance(renderer);
      });
    void radius.modulate(turn, 750 * pace, 20).then(async () => {
      if (isLeft) return;
      await turn.pause(2500);
      void radius.modulate(turn, 750, 0);
    });
    void angle.modulate(turn, 4000 * pace, angle.value + 180 / pace);
    await center.modulate(turn, 4000 * pace, { x: 275 });
    for (const remove of removals) remove();
  });
}

/** Tarrelina has only the small dog left, which goes for the heart. */
function pounce(turn: Turn): void {
  const look = pup(content.ibbPomwalkSad, FEET, { x: 0, y: 1 });
  const { bullet: small } = turn.launch({
    anchor: FEET,
    lasting: true,
    objects: [look],
    position: { x: 280, y: 180 },
    size: { x: 17, y: 15 },
  });
  let crouching = true;
  const offset = small.offsets[0];
  small.on('tick', () => {
    const jitter = () => (crouching ? 2 * Math.random() - 1 : 0);
    offset.set(jitter(), jitter());
  });
  turn.repeat(async () => {
    await turn.pause(200);
    crouching = false;
    sounds.bark.instance(renderer);
    look.use(content.ibbPomjumpSad);
    void turn.pause(400).then(() => look.use(content.ibbPomwalkSad));
    await small.position.modulate(turn, 700, battler.SOUL.position.value());
    crouching = true;
  });
}

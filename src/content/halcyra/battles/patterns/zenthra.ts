// Zenthra's attacks: a flock drops feathers that swing as they fall, or one bird hovers above and throws them on the
// beat.
import { content } from '#assets';
import { type Bullet, boxCheck, screenCheck, Turn } from '#content/common';
import { KintarMath, type KintarPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, flourish, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { MILD } from './damage';

const SIZE = { x: 15, y: 6 };

const feather = () => [new KintarSprite({ anchor: 0, frames: [content.ibbFeather] })];

/** It grows into its full size while it falls. */
function grow({ bullet }: Bullet): void {
  if (bullet.scale.x < 1) bullet.scale.set(Math.min(bullet.scale.x + 0.1, 1));
}

/** It hangs on a thread that nobody sees. */
function drop(turn: Turn, from: KintarPoint): void {
  const thread = from.subtract(0, 30);
  const start = renderer.time;
  const falling = turn.launch({ objects: feather(), place: true, position: from, scale: 0.5, size: SIZE });
  const { bullet, detach } = falling;
  bullet.on('tick', () => {
    grow(falling);
    bullet.rotation.value = sineWaver(start, 1300, -30, 30);
    bullet.position.set(thread.add(KintarMath.ray(90 + bullet.rotation.value, 30)));
    thread.y += 2.5;
    if (screenCheck(bullet.position, 20)) detach();
  });
}

function flyPast(turn: Turn): void {
  turn.repeat(async () => {
    const start = renderer.time;
    const picture = new KintarAnimation({
      active: true,
      anchor: 0,
      resources: content.ibbBird,
      scale: { x: -1, y: 1 },
    });
    const bird = new KintarHitbox({
      objects: [picture],
      position: { x: 330, y: box.y1 - 5 - 15 * rng.attack.next() },
      priority: 4,
      velocity: { x: -4 - 2 * rng.attack.next() },
    });
    const leave = turn.show(bird, true);
    let ticks = 0;
    bird.on('tick', () => {
      picture.position.y = sineWaver(start, 1000, -3, 0);
      if (ticks++ % 12 === 0) drop(turn, bird.position.clone());
      if (bird.x < -25) leave();
    });
    await turn.pause(800);
  });
}

/** Three feathers at a time; after every third time it takes a breath. */
async function hover(turn: Turn): Promise<void> {
  const start = renderer.time;
  const picture = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbBirdfront });
  const bird = turn.launch({
    objects: [picture],
    place: true,
    position: { x: 160, y: -15 },
    scale: 1.5,
    size: { x: 17, y: 8 },
  });
  const { bullet } = bird;
  bullet.on('tick', () => {
    picture.position.y = sineWaver(start, 1500, -3, 3);
  });
  const y = box.y1 + box.sy / 4;
  await bullet.position.modulate(turn, 1000, { y }, { y });
  let volleys = 0;
  let wait = 0;
  bullet.on('tick', () => {
    if (bird.gone || --wait > 0) return;
    wait = ++volleys % 3 === 0 ? 20 : 10;
    throwFeathers(turn, bullet.position.add(picture.position));
  });
}

function throwFeathers(turn: Turn, from: KintarPoint): void {
  flourish();
  const aim = from.angleTo(battler.SOUL.position);
  const spin = rng.attack.next() < 0.5 ? 10 : -10;
  for (const angle of [-35, 0, 35]) {
    const thrown = turn.launch({
      acceleration: 0.98,
      objects: feather(),
      position: from,
      scale: 0.5,
      size: SIZE,
      spin,
      velocity: KintarMath.ray(aim + angle, 5),
    });
    const { bullet, detach } = thrown;
    bullet.on('tick', () => {
      grow(thrown);
      if (boxCheck(bullet.position, 20)) detach();
    });
  }
}

/** Begins one of its attacks. */
export function zenthra(): void {
  void (battler.pattern('zenthra', [true, false]) ? flyPast : hover)(new Turn(MILD));
}

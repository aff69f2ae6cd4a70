// Fulgrin's attacks: a burning rope crosses the box and runs along itself, or two bombs fly at each other. Its fires
// only bite a heart that waits.
import { content, sounds } from '#assets';
import { type Bullet, screenCheck, Turn } from '#content/common';
import { KintarMath, KintarPoint, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, sawWaver, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { MILD } from './damage';

/** How far the ends of the rope begin from the middle of the stretch that burns, and where on it the fires are. */
const ROPE = 20;
const fires = [-12, 0, 12];

const rope = (turn: Turn, anchor: PlainPoint, rotation: number) =>
  turn.launch({
    anchor,
    lasting: true,
    objects: [new KintarSprite({ anchor, frames: [content.ibbRope] })],
    rotation,
    scale: 0.5,
    size: { x: 10, y: 120 },
  });

const fire = (turn: Turn) =>
  turn.launch({
    lasting: true,
    metadata: { color: 'orange' },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFulgrinfire, tint: 0xff993d })],
    priority: 1,
    scale: 0.5,
    size: 2,
  });

function swing(turn: Turn, pause: number): void {
  let count = 0;
  turn.repeat(async () => {
    const side = count++ % 2 === 0 ? 1 : -1;
    const middle = new KintarPoint(side > 0 ? box.x2 + 10 : box.x1 - 10, box.y);
    const tilt = 40 * rng.attack.next() - 20;
    const phase = rng.attack.next();
    const start = renderer.time;
    const pieces: [along: number, piece: Bullet][] = [
      [ROPE, rope(turn, { x: 0, y: 1 }, tilt)],
      [-ROPE, rope(turn, { x: 0, y: -1 }, tilt)],
      ...fires.map((along): [number, Bullet] => [along, fire(turn)]),
    ];
    const remove = () => {
      for (const [, { detach }] of pieces) detach();
    };
    const move = () => {
      middle.x -= 2 * side;
      const slide = sawWaver(start, 2000, -30, 30, phase);
      for (const [along, { bullet }] of pieces)
        bullet.position.set(middle.add(KintarMath.ray(tilt - 90, along + slide)));
      if (side * (160 - middle.x) > 170 + 1.2 * Math.abs(tilt)) remove();
    };
    move();
    pieces[0][1].bullet.on('tick', move);
    await turn.pause(pause);
  });
}

/** An explosion throws everything that is `pyExplodable` off its way, and leaves a word in the air. */
function blast(turn: Turn, at: PlainPoint): void {
  const center = new KintarPoint(at);
  for (const object of renderer.layers.menu.list) {
    if (!object.metadata.pyExplodable) continue;
    object.metadata.pyExplodable = false;
    const way = center.angleTo(object.position);
    const { velocity } = object;
    velocity.set(velocity.add(KintarMath.ray(way, 75 / Math.max(center.extentOf(object.position), 1))));
    velocity.extent = Math.max(velocity.extent, 4);
    const { x, y } = KintarMath.ray(way, 1);
    object.spin.value += (2 + 10 * x) * (y < 0 ? -1 : 1);
  }
  sounds.bomb.instance(renderer);
  void shake();
  const boom = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: turn.damage },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbFulgrinbom] })],
    position: center,
    size: { x: 27, y: 35 },
  });
  const remove = turn.show(boom, true);
  boom.on('tick', () => {
    boom.metadata.bullet = boom.scale.x < 1.5;
  });
  void boom.alpha.modulate(turn, 650, 1, 0);
  void boom.scale.modulate(turn, 650, 2, 2).then(remove);
}

/** They burst where they meet, or the first one that finds the heart does. */
function collide(turn: Turn, pause: number): void {
  turn.repeat(async () => {
    const meeting = new KintarPoint(box.x1 + rng.attack.next() * box.sx, box.y1 + rng.attack.next() * box.sy);
    let burst = false;
    for (const way of [1, -1]) {
      const { bullet, detach, detached } = turn.launch({
        objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFulgrinbomb })],
        place: true,
        position: meeting.subtract(way * (170 + box.sx / 2), 0),
        scale: { x: way, y: 1 },
        size: 2,
        velocity: { x: 4 * way },
      });
      let lost = false;
      bullet.on('tick', () => {
        if (burst && screenCheck(bullet.position, 15)) lost = true;
        if (lost || (!burst && (meeting.x - bullet.x) * way <= 0)) detach();
        else quickshadow(bullet.children[0] as KintarSprite, { position: bullet.position });
      });
      void turn.wait(detached).then(() => {
        if (burst || lost) return;
        burst = true;
        blast(turn, bullet);
      });
    }
    await turn.pause(pause);
  });
}

/** Begins one of its attacks. Beside a pilot it takes its time. */
export function fulgrin(besidePilot = false): void {
  (battler.pattern('fulgrin', [true, false]) ? swing : collide)(new Turn(MILD), besidePilot ? 2000 : 1000);
}

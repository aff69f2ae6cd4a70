/*
 * Repeats one attack until the turn ends: a point near the left or right edge of the box is
 * chosen, two beams slide to it from above and below, two flames follow the same way, and twelve
 * more spread from where they met. The three steps share no state but that point, and the warning
 * and the meeting are awaited in order, so the wheel can't open early. The wheel isn't awaited, so
 * the next warning may begin while it is still spreading.
 */
import { content, sounds } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarRectangle } from '#engine/scene';
import { box, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { chips } from '../impact';
import { boxCheck } from '../places';
import { trail } from '../trail';
import type { Turn } from '../turn';
import { flame } from './flame';

/** Two flames meet where two beams have pointed, and burst into a wheel of fire. */
export function crossfire(turn: Turn, hard: boolean): void {
  turn.repeat(async () => {
    // The line lies 16 pixels inside either edge and the next step strays up to 8 from it, so the
    // point stays 8 to 24 pixels from that side.
    const edge = rng.attack.next() < 0.5 ? box.x1 + 16 : box.x2 - 16;
    const point = new KintarPoint(
      edge + KintarMath.remap(rng.attack.next(), -8, 8),
      box.y1 + 8 + rng.attack.next() * (box.sy - 16),
    );
    await warn(turn, point, hard);
    await meet(turn, point);
    burst(turn, point, hard);
    await turn.pause(hard ? 300 : 600);
  });
}

/**
 * Pixels above and below the point at which beams and flames start. The warning and the flames
 * share it, so the beams show the path the flames will take.
 */
const FAR = 80;

async function warn(turn: Turn, { x, y }: KintarPoint, hard: boolean): Promise<void> {
  await turn.wait(
    ...[-1, 1].map(async side => {
      const beam = new KintarRectangle({
        alpha: 0.5,
        anchor: { x: 0, y: -side },
        fill: 0xffffff,
        position: { x, y: y + side * FAR },
        size: { x: 3, y: FAR },
      });
      const remove = turn.show(beam);
      const ms = hard ? 400 : 600;
      // The slide takes 200 ms, while brightening and widening from 3 to 7 run on to 400 or 600
      // ms. That rest is the time the player has to leave the line.
      await turn.wait(
        beam.position.modulate(turn, 200, beam.position, { x, y }),
        beam.alpha.modulate(turn, ms, 0.5, 1),
        beam.size.modulate(turn, ms, beam.size, { x: 7 }),
      );
      remove();
    }),
  );
}

async function meet(turn: Turn, { x, y }: KintarPoint): Promise<void> {
  await turn.wait(
    ...[-1, 1].map(async side => {
      const { bullet, detach } = flame(turn, { position: { x, y: y + side * FAR } });
      bullet.on('tick', () => void trail(bullet));
      await bullet.position.modulate(turn, 300, { x, y });
      // Both flames go once they have met; the wheel brings twelve of its own.
      detach();
    }),
  );
}

function burst(turn: Turn, center: KintarPoint, hard: boolean): void {
  void flash(turn, center);
  sounds.bomb.instance(renderer);
  sounds.boxpush.instance(renderer);
  void shake();
  throwSpecks(center, { count: 18, life: 18, speed: 3.5, spread: 180, tints: chips.ember, weight: 0 });
  const start = rng.attack.next() * 30;
  const turning = rng.attack.next() < 0.5 ? -0.5 : 0.5;
  for (let index = 0; index < 12; index++) {
    let angle = start + 30 * index;
    let radius = 4;
    // Reads the angle and radius as they are now, so the same function gives the starting place
    // and each later one. The angle is rounded to whole degrees, so at half a degree a tick the
    // direction changes every second tick.
    const place = () => KintarMath.ray(Math.round(angle), radius);
    const { bullet, detach } = flame(turn, { position: center.add(place()), priority: 1 });
    // The course is set by hand, not by velocity. The wheel's radius goes 4, 6, 8 or, when hard,
    // 4, 7, 10, and each flame leaves on its own once it is more than 20 pixels outside the box.
    bullet.on('tick', () => {
      angle += turning;
      radius += hard ? 3 : 2;
      const { x, y } = place();
      bullet.position.set(center.x + x, center.y + y);
      if (boxCheck(bullet.position, 20)) detach();
    });
  }
}

async function flash(turn: Turn, position: KintarPoint): Promise<void> {
  const blaze = new KintarAnimation({
    active: true,
    anchor: 0,
    position,
    priority: 2,
    resources: content.ibbFirebol,
    scale: 0.5,
  });
  const remove = turn.show(blaze);
  await turn.wait(blaze.scale.modulate(turn, 1000, 2), blaze.alpha.modulate(turn, 1000, 0));
  remove();
}

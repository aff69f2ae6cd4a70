// Rain that mostly only looks like harm, a wind that pushes the heart about, and lightning.
import { content, sounds } from '#assets';
import { brez, trail } from '#content/common';
import { KintarMath, type KintarValue } from '#engine/core';
import { FEET, KintarAnimation, type KintarHitbox } from '#engine/scene';
import { box, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { soft } from './colors';
import { warnAt } from './floor';
import type { TavrinTurn } from './turn';
import { blow, lightUp, pour } from './weather';

/** Every so many steps the wind turns, and lightning strikes. */
const usual = { steps: 100, gust: 0.3, bolts: { least: 5, more: 10 }, warning: 1000 };
/**
 * A step lasts 100 to 150 ms, so 150 of them take 15 to 22.5 seconds, against 10 to 15 for the
 * usual 100.
 */
const hard = { steps: 150, gust: 0.5, bolts: { least: 4, more: 8 }, warning: 800 };
/** The least strength of the wind. */
const BREEZE = 0.2;
/**
 * The share of drops that can't hurt: about 15 in 100 can.
 */
const HARMLESS = 0.85;

export async function storm(turn: TavrinTurn, isHard = false): Promise<void> {
  const { bolts, gust, steps, warning } = isHard ? hard : usual;
  await turn.wait(brez(120, 65));
  const wind = blow(turn);
  pour(turn, wind);
  let untilGust = 0;
  let untilBolt = 0;
  for (let step = 0; step < steps; step++) {
    const x = box.x1 + 5 + rng.attack.next() * (box.sx - 10);
    // The count is compared before it is lowered, so the first step brings a gust at once, and a
    // count of 20 set here runs out 21 steps later. The count for bolts works alike.
    if (untilGust-- === 0) {
      untilGust = 20 + rng.attack.int(10);
      const way = (2 * rng.attack.next() - 1) * gust;
      // The breeze is added away from zero, so that no gust aims at a standstill: with a gust of
      // 0.3, a draw of 0.4 gives -0.06 and then -0.26. Strengths lie between 0.2 and 0.5, or 0.7
      // when hard.
      void wind.modulate(renderer, 500, way < 0 ? way - BREEZE : way + BREEZE);
    }
    if (untilBolt-- === 0) {
      untilBolt = bolts.least + rng.attack.int(bolts.more);
      // Not awaited, so rain and wind go on while the warning runs. A step that sends a bolt sends
      // no drop.
      void strike(turn, x, warning);
    } else drip(turn, x, wind);
    await turn.pause(100 + 50 * rng.attack.next());
  }
}

async function strike(turn: TavrinTurn, x: number, warning: number): Promise<void> {
  await warnAt(turn, x, warning);
  const { bullet, detach } = turn.launch({
    anchor: FEET,
    lasting: true,
    objects: [new KintarAnimation({ active: true, anchor: FEET, resources: content.ibbBigbolt })],
    place: true,
    position: { x, y: box.y2 },
    priority: 2,
    size: { x: 16, y: 200 },
  });
  let hue = 0;
  bullet.on('tick', () => {
    hue += 24;
    bullet.tint = soft(hue);
  });
  void lightUp(turn);
  turn.sound(sounds.lightningstrike);
  void turn.sound(sounds.boom, { offset: 0.16, rate: 0.8 }).gain.modulate(renderer, 1000, 0);
  void shake(2, 500);
  await turn.pause(150);
  // The bolt can hurt for 150 ms. From here on it is only a picture that fades.
  bullet.metadata.bullet = false;
  await bullet.alpha.modulate(renderer, 300, 0);
  detach();
}

const drop = () => new KintarAnimation({ anchor: { x: 1, y: 0 }, resources: content.ibbWater });

function drip(turn: TavrinTurn, x: number, wind: KintarValue): void {
  const isHarmless = rng.attack.next() < HARMLESS;
  const size = isHarmless ? 0.5 : 1;
  const { bullet, detach } = turn.launch({
    alpha: isHarmless ? 0.25 : 1,
    anchor: { x: 1, y: 0 },
    gravity: { y: 0.3 },
    metadata: { bullet: !isHarmless },
    objects: [drop()],
    place: true,
    position: { x, y: -10 },
    priority: 1,
    rotation: 90,
    scale: { x: 0.6 * size, y: 0.4 * size },
    size: { x: 10, y: 11 },
  });
  bullet.on('tick', () => {
    // Above the box a drop falls straight. From the top edge on, the wind is read anew at each
    // tick, so a gust also bends drops that are already falling.
    if (bullet.y >= box.y1) bullet.gravity.x = wind.value / 2;
    // Being past a side counts only below the middle of the box. Such a drop goes without a
    // splash, as do the harmless ones.
    const isBlownOut = bullet.y > box.y && Math.abs(bullet.x - box.x) > box.sx / 2;
    if (isBlownOut || bullet.y > box.y2) {
      detach();
      if (!isBlownOut && !isHarmless) splash(turn, bullet, wind.value);
      return;
    }
    trail(bullet, { opacity: 0.6 * bullet.alpha.value, parent: 'menu', position: bullet.position.add(0, 1) });
  });
}

function splash(turn: TavrinTurn, { x }: KintarHitbox, wind: number): void {
  for (let index = 0; index < 4; index++) {
    // The droplets are only for show, so they use Math.random: draws from rng.attack would shift
    // the places of later drops and bolts.
    const way = Math.round(KintarMath.spread(20, index, 4) - 90 + 10 * Math.random() - 5);
    const droplet = drop();
    Object.assign(droplet.alpha, { value: 0.25 });
    droplet.position.set(x, box.y2);
    droplet.scale.set(0.25);
    droplet.gravity.set(wind, 0.3);
    droplet.velocity.set(KintarMath.ray(way, 3 + 2 * Math.random()));
    const gone = turn.show(droplet);
    droplet.on('tick', () => {
      droplet.rotation.value = droplet.velocity.angle;
      if (droplet.y > box.y2 + 10) gone();
    });
  }
}

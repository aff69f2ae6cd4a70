// Fexa, the guard dog, fights with spears, as Nereth has taught her: all at once, in order, and with her eyes shut.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, bulletSetup, chips, type SequenceStep, trail } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite, type SizedOptions } from '#engine/scene';
import { battler, box, flourish, shake, throwSpecks, world } from '#framework';
import { renderer, rng } from '#game/core';
import { fexacon } from '../../story';

/** Whether Fexa fights as one who has lost a friend. */
export const isInEarnest = (): boolean => fexacon() || world.hornkin;

const point = { x: 0, y: -1 };

/** A spear that turns about its point. It hangs straight down from there. */
export function fexaSpear(damage: number, { anchor = point, ...options }: SizedOptions = {}): KintarHitbox {
  return new KintarHitbox({
    anchor: point,
    metadata: { bullet: true, damage },
    objects: [new KintarAnimation({ anchor, resources: content.ibbSpear })],
    scale: 0.5,
    size: { x: 4, y: 88 },
    ...options,
  });
}

/** White, and orange for those who keep moving. */
function paint(spear: KintarHitbox, isOrange: boolean): void {
  (spear.children[0] as KintarAnimation).index = Number(isOrange);
  spear.metadata.color = isOrange ? 'orange' : 'white';
}

const SPEARS = 7;

/**
 * A ring of spears closes in, spins, and flies apart through the middle. One of them lets through a heart that moves.
 */
async function ring(damage: number): Promise<void> {
  const start = 360 * rng.attack.next();
  const way = rng.attack.next() < 0.5 ? -1 : 1;
  const spin = new KintarValue(2 * way);
  const reach = new KintarValue(150);
  const spears = Array.from({ length: SPEARS }, (_, index) => {
    const spear = fexaSpear(damage, { rotation: start + (360 * index) / SPEARS });
    const place = () => {
      const { x, y } = KintarMath.ray(spear.rotation.value + 90, reach.value);
      spear.position.set(box.x + x, box.y + y);
    };
    place();
    spear.on('tick', () => {
      spear.rotation.value += spin.value;
      place();
    });
    return bulletSetup(spear);
  });
  const open = async () => {
    await renderer.pause(600);
    const { bullet } = spears[rng.attack.int(SPEARS)];
    for (const isOrange of [true, false, true]) {
      paint(bullet, isOrange);
      await renderer.pause(350);
    }
  };
  void open();
  const hard = isInEarnest();
  await reach.modulate(renderer, hard ? 800 : 1000, 12.5, 12.5);
  await spin.modulate(renderer, hard ? 1200 : 1800, way, way, 4 * way);
  void spin.modulate(renderer, 600, way / 2, way / 2);
  await reach.modulate(renderer, 1200, 60, 60, 60, -150);
  for (const { detach } of spears) detach();
}

async function rings(damage: number): Promise<void> {
  for (let round = isInEarnest() ? 2 : 1; round > 0; round--) await ring(damage);
}

/** How far to either side a wall can push the box. */
const FIELD = [100, 220] as const;

/** Fexa shows from which side she comes. */
async function aim(side: number): Promise<void> {
  const cross = new KintarSprite({
    alpha: 0.5,
    anchor: 0,
    frames: [content.ibbCrosshair],
    position: { x: side < 0 ? 40 : 280, y: box.y },
    spin: 5 * side,
  });
  renderer.attach('menu', cross);
  await cross.scale.modulate(renderer, 500, 1, 1, 0);
  renderer.detach('menu', cross);
}

/** Spears in a row push the whole box before them, and then others push it back. */
function push(damage: number): Promise<void> {
  let side = rng.attack.next() < 0.5 ? -1 : 1;
  void aim(side);
  return bulletSequence(async (stoppers, state) => {
    const from = side;
    side = -side;
    const spears = Array.from({ length: SPEARS }, (_, index) =>
      fexaSpear(damage, {
        position: { y: KintarMath.spread_quantize(box.sy / 2, index, SPEARS) },
        rotation: -90 * from,
        size: { x: 50, y: 88 },
      }),
    );
    const wall = new KintarObject({
      gravity: { x: -0.5 * from },
      objects: spears,
      position: { x: from < 0 ? -10 : 330, y: box.y },
    });
    const { detach } = bulletSetup(wall, true, null);
    stoppers.push(detach);
    const home = box.x;
    const edge = home + 0.45 * box.sx * from;
    await renderer.when(() => !state.b || (wall.x - edge) * from <= 0);
    if (!state.b) return;

    wall.gravity.x = 0;
    wall.velocity.x = -4 * from;
    wall.position.x = edge;
    wall.acceleration.value = 1 / 1.005;
    void shake(2, 500);
    sounds.boxpush.instance(renderer);
    for (const { y } of spears)
      throwSpecks(
        { x: edge, y: wall.y + y },
        { angle: from < 0 ? 0 : 180, count: 3, speed: 3, tints: chips.steel },
        true,
      );
    const follow = () => {
      if (state.b) battler.box.position.x = home + wall.x - edge;
    };
    wall.on('tick', follow);
    const end = renderer.time + 500 + 1000 * rng.attack.next();
    await renderer.when(() => !state.b || renderer.time >= end || box.x < FIELD[0] || box.x > FIELD[1]);
    if (!state.b) return;

    wall.off('tick', follow);
    battler.box.position.x = Math.min(Math.max(box.x, FIELD[0]), FIELD[1]);
    wall.velocity.x = 0;
    for (const { metadata } of spears) metadata.bullet = false;
    await wall.alpha.modulate(renderer, 500, 0);
    detach();
    await renderer.pause(isInEarnest() ? 300 : 400);
  });
}

/** Two spears take the heart between them, hold still for a moment, and stab. */
const close =
  (damage: number): SequenceStep =>
  async (stoppers, state) => {
    const x = box.x1 + 25 + rng.attack.next() * (box.sx - 50);
    const gap = new KintarValue(box.sx);
    const jitter = new KintarValue();
    let height = () => battler.SOUL.y;
    let stabbing = false;
    const tremble = () => (Math.random() * 2 - 1) * jitter.value;
    const spears = [-1, 1].map(side => {
      const spear = fexaSpear(damage, { rotation: -90 * side });
      const place = () => spear.position.set(x + side * gap.value + tremble(), height() + tremble());
      place();
      spear.on('tick', () => {
        place();
        if (stabbing) trail(spear);
      });
      return bulletSetup(spear, false, null);
    });
    const end = () => {
      for (const { detach } of spears) detach();
    };
    stoppers.push(end);
    await gap.modulate(renderer, isInEarnest() ? 1000 : 1200, 10, 10);
    const { y } = battler.SOUL;
    height = () => y;
    await Promise.all([jitter.modulate(renderer, 300, 1), gap.modulate(renderer, 300, 12, 12)]);
    if (!state.b) return;
    stabbing = true;
    jitter.value = 0;
    flourish();
    throwSpecks({ x, y }, { count: 10, spread: 180, speed: 3, tints: chips.steel });
    sounds.stab.instance(renderer);
    await gap.modulate(renderer, 400, -box.sx);
    end();
  };

/** One spear comes down while another goes up, both a little slanted. */
const sweep =
  (damage: number): SequenceStep =>
  async stoppers => {
    const speed = isInEarnest() ? 2 : 1.5;
    for (const way of [1, -1]) {
      const spear = fexaSpear(damage, {
        position: { x: box.x, y: box.y - (way * box.sy) / 2 },
        rotation: -20 - 90 * way,
        velocity: { y: speed * way },
      });
      const { detach } = bulletSetup(spear, false, null);
      stoppers.push(detach);
      spear.on('tick', () => {
        if (boxCheck(spear.position, 40)) detach();
      });
    }
    await renderer.pause(1000);
  };

/** How Fexa attacks, and for how long: longer in earnest. Rings take their own time. */
const attacks: readonly ((damage: number) => unknown)[] = [
  rings,
  damage => timed(7500, () => push(damage)),
  damage => timed(8000, () => bulletSequence(close(damage))),
  damage => timed(8000, () => bulletSequence(sweep(damage))),
];

function timed(duration: number, begin: () => unknown): Promise<void> {
  begin();
  return battler.turnTimer(duration + (isInEarnest() ? 2000 : 0));
}

/** Attacks, and ends by itself: first with everything that Fexa can do, one after the other, and then as she likes. */
export async function fexa(damage: number, turn: number): Promise<void> {
  await (attacks[turn] ?? battler.pattern('fexa', attacks))(damage);
}

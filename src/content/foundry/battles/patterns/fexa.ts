// Fexa, the guard dog, fights with spears, as Nereth has taught her: all at once, in order, and with her eyes shut.
import { content, sounds } from '#assets';
import { boxCheck, chips, Turn, trail } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite, type SizedOptions } from '#engine/scene';
import { battler, box, flourish, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { fexacon } from '../../story';

/** Whether Fexa fights as one who has lost a friend. */
export const isInEarnest = (): boolean => fexacon() || isTavrinAlong();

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

/** Makes a spear white, or orange. Orange ones don't hurt a heart that moves. */
function paint(spear: KintarHitbox, isOrange: boolean): void {
  (spear.children[0] as KintarAnimation).index = Number(isOrange);
  spear.metadata.color = isOrange ? 'orange' : 'white';
}

const SPEARS = 7;

/**
 * A ring of spears closes in, spins, and flies apart through the middle. One of them lets through a heart that moves.
 */
async function ring(turn: Turn): Promise<void> {
  const start = 360 * rng.attack.next();
  const way = rng.attack.next() < 0.5 ? -1 : 1;
  const spin = new KintarValue(2 * way);
  const reach = new KintarValue(150);
  const spears = Array.from({ length: SPEARS }, (_, index) => {
    const spear = fexaSpear(turn.damage, { rotation: start + (360 * index) / SPEARS });
    const place = () => {
      const { x, y } = KintarMath.ray(spear.rotation.value + 90, reach.value);
      spear.position.set(box.x + x, box.y + y);
    };
    place();
    spear.on('tick', () => {
      spear.rotation.value += spin.value;
      place();
    });
    return turn.send(spear);
  });
  const open = async () => {
    await turn.pause(600);
    const { bullet } = spears[rng.attack.int(SPEARS)];
    for (const isOrange of [true, false, true]) {
      paint(bullet, isOrange);
      await turn.pause(350);
    }
  };
  void open();
  const hard = isInEarnest();
  await reach.modulate(turn, hard ? 800 : 1000, 12.5, 12.5);
  await spin.modulate(turn, hard ? 1200 : 1800, way, way, 4 * way);
  void spin.modulate(turn, 600, way / 2, way / 2);
  await reach.modulate(turn, 1200, 60, 60, 60, -150);
  for (const { detach } of spears) detach();
}

async function rings(turn: Turn): Promise<void> {
  for (let round = isInEarnest() ? 2 : 1; round > 0; round--) await ring(turn);
}

/** How far to either side a wall can push the box. */
const FIELD = [100, 220] as const;

/** Fexa shows from which side she comes. */
async function aim(turn: Turn, side: number): Promise<void> {
  const cross = new KintarSprite({
    alpha: 0.5,
    anchor: 0,
    frames: [content.ibbCrosshair],
    position: { x: side < 0 ? 40 : 280, y: box.y },
    spin: 5 * side,
  });
  const remove = turn.show(cross, true);
  await cross.scale.modulate(turn, 500, 1, 1, 0);
  remove();
}

/** Spears in a row push the whole box before them, and then others push it back. */
function push(turn: Turn): void {
  let side = rng.attack.next() < 0.5 ? -1 : 1;
  void aim(turn, side);
  turn.repeat(async () => {
    const from = side;
    side = -side;
    const spears = Array.from({ length: SPEARS }, (_, index) =>
      fexaSpear(turn.damage, {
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
    const { detach } = turn.send(wall, true, null);
    const home = box.x;
    const edge = home + 0.45 * box.sx * from;
    await turn.when(() => (wall.x - edge) * from <= 0);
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
      battler.box.position.x = home + wall.x - edge;
    };
    wall.on('tick', follow);
    const end = renderer.time + 500 + 1000 * rng.attack.next();
    await turn.when(() => renderer.time >= end || box.x < FIELD[0] || box.x > FIELD[1]);
    wall.off('tick', follow);
    battler.box.position.x = Math.min(Math.max(box.x, FIELD[0]), FIELD[1]);
    wall.velocity.x = 0;
    for (const { metadata } of spears) metadata.bullet = false;
    await wall.alpha.modulate(turn, 500, 0);
    detach();
    await turn.pause(isInEarnest() ? 300 : 400);
  });
}

/** Two spears take the heart between them, hold still for a moment, and stab. */
async function close(turn: Turn): Promise<void> {
  const x = box.x1 + 25 + rng.attack.next() * (box.sx - 50);
  const gap = new KintarValue(box.sx);
  const jitter = new KintarValue();
  let height = () => battler.SOUL.y;
  let stabbing = false;
  const tremble = () => (Math.random() * 2 - 1) * jitter.value;
  const spears = [-1, 1].map(side => {
    const spear = fexaSpear(turn.damage, { rotation: -90 * side });
    const place = () => spear.position.set(x + side * gap.value + tremble(), height() + tremble());
    place();
    spear.on('tick', () => {
      place();
      if (stabbing) trail(spear);
    });
    return turn.send(spear, false, null);
  });
  await gap.modulate(turn, isInEarnest() ? 1000 : 1200, 10, 10);
  const { y } = battler.SOUL;
  height = () => y;
  await turn.wait(jitter.modulate(turn, 300, 1), gap.modulate(turn, 300, 12, 12));
  stabbing = true;
  jitter.value = 0;
  flourish();
  throwSpecks({ x, y }, { count: 10, spread: 180, speed: 3, tints: chips.steel });
  sounds.stab.instance(renderer);
  await gap.modulate(turn, 400, -box.sx);
  for (const { detach } of spears) detach();
}

/** One spear comes down while another goes up, both a little slanted. */
async function sweep(turn: Turn): Promise<void> {
  const speed = isInEarnest() ? 2 : 1.5;
  for (const way of [1, -1]) {
    const spear = fexaSpear(turn.damage, {
      position: { x: box.x, y: box.y - (way * box.sy) / 2 },
      rotation: -20 - 90 * way,
      velocity: { y: speed * way },
    });
    const { detach } = turn.send(spear, false, null);
    spear.on('tick', () => {
      if (boxCheck(spear.position, 40)) detach();
    });
  }
  await turn.pause(1000);
}

/** How Fexa attacks, and for how long: longer in earnest. Rings take their own time. */
const attacks: readonly ((turn: Turn) => unknown)[] = [
  rings,
  turn => timed(7500, () => push(turn)),
  turn => timed(8000, () => turn.repeat(() => close(turn))),
  turn => timed(8000, () => turn.repeat(() => sweep(turn))),
];

function timed(duration: number, begin: () => void): Promise<void> {
  begin();
  return battler.turnTimer(duration + (isInEarnest() ? 2000 : 0));
}

/** Attacks, and ends by itself: first with everything that Fexa can do, one after the other, and then as she likes. */
export async function fexa(damage: number, round: number): Promise<void> {
  await (attacks[round] ?? battler.pattern('fexa', attacks))(new Turn(damage));
}

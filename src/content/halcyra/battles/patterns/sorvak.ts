// Sorvak, the conjurer, has two tricks, and a hole in the air between them. Cards fall into it from all around, each a
// star, and the heart with them; or lightning comes out. Asked for more, he shows both at once.
import { content, sounds } from '#assets';
import { chips, idleTurn, Turn, trail } from '#content/common';
import { KintarMath, type KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, flourish, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

interface Trick {
  /** How wide the hole is at first, and the quarter turns that it makes in a tick, at first and later. */
  width: number;
  turns: readonly [from: number, to: number];
  /** How hard it pulls at the heart. */
  pull: number;
  /** The time between two throws, at first and once Sorvak has warmed up. */
  pauses: readonly [ms: number, warm: number];
  throws: (turn: Turn, hole: Hole) => void;
}

const STARS = 1;
const LIGHTNING = 2;
const ENOUGH = 3;

const tricks: Readonly<Record<number, Trick>> = {
  [STARS]: { width: 20, turns: [1 / 6, 1 / 2], pull: 50, pauses: [400, 300], throws: throwStar },
  [LIGHTNING]: { width: 70, turns: [1 / 2, 1 / 6], pull: 0, pauses: [500, 400], throws: strike },
};
const both: Trick = {
  width: 45,
  turns: [1 / 3, 1 / 3],
  pull: 25,
  pauses: [600, 500],
  throws: (turn, hole) => (rng.attack.next() < 0.5 ? throwStar : strike)(turn, hole),
};

interface Hole {
  position: KintarPoint;
  width: KintarValue;
}

const isNear = ({ position, width }: Hole, point: KintarPoint, margin: number): boolean =>
  position.extentOf(point) < width.value / 2 + margin;

/** It pulls, and hurts a heart that falls in. */
function openHole(turn: Turn, { pull, turns: [from, to], width }: Trick): Hole {
  const { SOUL } = battler;
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbOrb], position: { x: box.x, y: box.y } });
  const hole = { position: picture.position, width: new KintarValue(width) };
  const pace = new KintarValue(from);
  void pace.modulate(turn, 3000, to);
  const quarter = Math.random() < 0.5 ? -90 : 90;
  let turned = 0;
  picture.on('tick', () => {
    picture.scale.set(hole.width.value / 40);
    turned += pace.value;
    picture.rotation.value = quarter * Math.round(turned);
    if (pull > 0) streak(hole);
    if (battler.invulnerable === 0 && isNear(hole, SOUL.position, 4)) battler.damage(battler.bonus_var(DAMAGE));
    if (!pull) return;
    const distance = SOUL.position.extentOf(hole.position);
    const draft = Math.min(Math.max(pull / (distance + hole.width.value / 2), 0.15), 1.5);
    SOUL.velocity.set(KintarMath.ray(SOUL.position.angleTo(hole.position), draft));
  });
  turn.show(picture);
  turn.atEnd(() => void SOUL.velocity.set(0));
  return hole;
}

/** Shows that there is a draught. */
function streak({ position }: Hole): void {
  const strength = Math.random();
  const way = 360 * Math.random();
  const line = new KintarRectangle({
    alpha: 0,
    anchor: 0,
    fill: 0xffffff,
    gravity: KintarMath.ray(way + 180, 1),
    position: position.endpoint(way, 100),
    rotation: way,
    size: { x: 4 + 8 * strength, y: 1 },
    stroke: -1,
    velocity: KintarMath.ray(way + 180, 2),
  });
  let age = 0;
  line.on('tick', () => {
    line.alpha.value = (0.2 + 0.4 * strength) * Math.min(++age / 8, 1);
    // The faster it is, the further it would fly past the middle.
    if (line.position.extentOf(position) < 5 + line.velocity.extent) battler.bullets.detach(line);
  });
  battler.bullets.attach(line);
}

/** Somewhere around the hole, mostly where the heart is. */
function aim({ position }: Hole): number {
  const spread = rng.attack.next() ** 2;
  return position.angleTo(battler.SOUL.position) + spread * (rng.attack.next() < 0.5 ? -180 : 180);
}

/** A line shows the way, and then a card falls along it. */
async function throwStar(turn: Turn, hole: Hole): Promise<void> {
  const { position, width } = hole;
  const way = aim(hole);
  const weight = rng.attack.next();
  const spin = (30 - 20 * weight) * (rng.attack.next() < 0.5 ? -1 : 1);
  const from = position.endpoint(way, 104);
  const { bullet, detach } = turn.launch({
    gravity: KintarMath.ray(way + 180, 0.2 - 0.1 * weight),
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbStarcard], scale: 0.5 })],
    position: from,
    priority: -50,
    rotation: 90,
    scale: 0.5 + 0.5 * weight,
    size: 8,
    spin,
  });
  bullet.on('tick', () => {
    trail(bullet);
    if (!isNear(hole, bullet.position, -4)) return;
    detach();
    throwSpecks(bullet.position, { angle: way, tints: chips.ice, weight: 0 });
    void width.modulate(turn, 100, width.value + 1.5);
    sounds.swallow.instance(renderer);
  });

  const line = new KintarRectangle({
    alpha: 0.8,
    anchor: { x: 1, y: 0 },
    fill: 0xffffff,
    position: from,
    priority: -100,
    rotation: way,
    size: { x: 0, y: 1 + weight },
    stroke: -1,
  });
  const remove = turn.show(line);
  await line.size.modulate(turn, 200, { x: 104 });
  line.anchor.x = -1;
  line.position.set(position);
  await line.size.modulate(turn, 200, { x: 0 });
  remove();
}

/** Three places at its rim light up. When they are bright, lightning comes out of them. */
function strike(turn: Turn, hole: Hole): void {
  for (const isFirst of [true, false, false]) void discharge(turn, hole, isFirst);
}

async function discharge(turn: Turn, hole: Hole, isFirst: boolean): Promise<void> {
  const { position, width } = hole;
  const way = aim(hole);
  const warning = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbArccircle],
    priority: -10,
    rotation: way + 45,
    scale: 0.5,
  });
  const keepWarning = () => {
    warning.position.set(position.endpoint(way, width.value / 2 + 2 - 3 * warning.scale.x));
  };
  keepWarning();
  const forget = turn.show(warning.on('tick', keepWarning));
  void warning.scale.modulate(turn, 1500, 1);
  await warning.alpha.modulate(turn, 1500, 1);
  forget();

  const { bullet, detach } = turn.launch({
    anchor: { x: -1, y: 0 },
    lasting: true,
    objects: [new KintarAnimation({ active: true, anchor: { x: -1, y: 0 }, resources: content.ibbWhitelightning })],
    position: position.endpoint(way, width.value / 2),
    priority: -10,
    rotation: way,
    scale: 1.5,
    size: { x: 100, y: 3 },
  });
  if (isFirst) {
    void width.modulate(turn, 100, width.value - 1.5);
    turn.play(sounds.lightningstrike);
    void shake();
    flourish();
  }
  throwSpecks(bullet.position, { angle: way, count: 5, speed: 4, spread: 40, tints: chips.ice, weight: 0 });
  await turn.pause(150);
  bullet.metadata.bullet = false;
  await bullet.alpha.modulate(turn, 150, 0);
  detach();
}

/** Sorvak's turn: the first trick, the second one, nothing at all, or one of the two if he may choose. */
export async function sorvak(trick = 0, isAsked = false): Promise<void> {
  if (trick === ENOUGH) {
    await idleTurn();
    return;
  }
  const isWarm = isAsked || trick > 0;
  const chosen = isAsked ? both : tricks[trick || battler.pattern('sorvak', [STARS, LIGHTNING])];
  battler.SOUL.position.y = box.y2 - 8;
  const turn = new Turn(DAMAGE);
  const hole = openHole(turn, chosen);
  turn.repeat(async () => {
    chosen.throws(turn, hole);
    await turn.pause(chosen.pauses[Number(isWarm)]);
  });
  await battler.turnTimer(isWarm ? 12_000 : 10_000);
}

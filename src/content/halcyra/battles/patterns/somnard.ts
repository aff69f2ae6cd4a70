// What Somnard, the knight, dreams comes true in the box: two worlds that turn, with a path between their woods, or a
// rain from which trees grow up and down. The green ones do good.
import { content } from '#assets';
import { Turn } from '#content/common';
import { KintarMath, KintarValue, type PlainPoint, type PointLike } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite, type SizedOptions } from '#engine/scene';
import { battler, box, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

const GREEN = 4;

/** How far it is from the middle of a world to its ground, and how many trees stand on it. */
const GROUND = 140;
const TREES = 14;

const crowns: readonly { anchor?: PointLike; position?: { y: number }; size: PlainPoint }[][] = [
  [{ size: { x: 3, y: 29 } }, { size: { x: 9, y: 21 } }, { size: { x: 13, y: 14 } }, { size: { x: 17, y: 8 } }],
  [{ size: { x: 9, y: 15 } }],
  [{ size: { x: 5, y: 14 } }, { size: { x: 11, y: 10 } }],
  [
    { anchor: 1, size: { x: 6, y: 8 } },
    { anchor: { x: -2 / 7, y: 1 }, size: { x: 7, y: 15 } },
  ],
  [
    { size: { x: 1, y: 3 } },
    { position: { y: -3 }, size: { x: 15, y: 6 } },
    { position: { y: -9 }, size: { x: 11, y: 3 } },
    { position: { y: -12 }, size: { x: 9, y: 6 } },
  ],
];

/** How high each of them is. */
const HEIGHTS = [30, 15, 14, 15, 18];

/** How large one gets that grows in the box. */
const GROWN = 1.5;

const pickTree = (): number =>
  KintarMath.weigh(
    [
      [1, 9],
      [2, 9],
      [3, 9],
      [GREEN, 1],
    ],
    rng.attack.next(),
  );

/** What of a tree hurts or, if it is green, heals. To be in its place on a tree that grows, that needs to know the size. */
export const treevis = (kind: number, scale = 1): KintarHitbox[] =>
  crowns[kind].map(
    ({ position, ...shape }) =>
      new KintarHitbox({
        anchor: FEET,
        metadata: { bullet: true, ...(kind === GREEN ? { color: 'green', damage: 3 } : { damage: DAMAGE }) },
        position: { y: scale * (position?.y ?? 0) },
        ...shape,
      }),
  );

/** A green tree heals once, and is gone with that. */
function plant(turn: Turn, kind: number, options: SizedOptions, scale?: number): KintarSprite {
  const isGreen = kind === GREEN;
  const tree = new KintarAnimation({
    anchor: FEET,
    index: kind,
    resources: content.ibbTree,
    tint: isGreen ? 0x00ff5e : undefined,
    ...options,
  });
  const crown = treevis(kind, scale);
  if (!isGreen) return tree.attach(...crown);
  const parts = crown.map(part => turn.send(part, tree));
  void Promise.race(parts.map(({ detached }) => detached)).then(() => {
    for (const part of crown) part.metadata.bullet = false;
    tree.alpha.value = 0;
  });
  return tree;
}

/** A world full of trees, above the box or below it. Its ground burns. */
function addWorld(turn: Turn, side: 1 | -1, isAwake: boolean): void {
  const start = renderer.time;
  const spin = new KintarValue();
  void spin.modulate(turn, 1500, isAwake ? 1.1 : 0.9);
  const world = new KintarSprite({ anchor: 0, frames: [content.ibbPlanet] });
  for (let index = 0; index < TREES; index++) {
    const kind = index % 2 === 0 ? 0 : pickTree();
    const angle = Math.round((index / TREES) * 360 + 8 * rng.attack.next() - 4);
    world.attach(plant(turn, kind, { position: KintarMath.ray(angle, GROUND - 1), rotation: angle + 90 }));
  }
  const roll = () => {
    world.rotation.value += spin.value;
    world.position.set(box.x, box.y + 165 * side + 3 * spin.value * sineWaver(start, 1500, -1, 1));
    if (battler.invulnerable === 0 && battler.SOUL.position.extentOf(world.position) < GROUND + 4)
      battler.damage(battler.bonus_var(DAMAGE));
  };
  roll();
  turn.show(world.on('tick', roll));
}

/** Where a drop comes from, where it goes, and which way that is. */
interface Fall {
  near: number;
  far: number;
  way: 1 | -1;
}

const drop = (kind: number) =>
  new KintarAnimation({ anchor: { x: 1, y: 0 }, index: Number(kind === GREEN), resources: content.ibbWater });

/** It falls faster and faster, and grows longer. */
function release(turn: Turn, drop: KintarHitbox, way: number): void {
  const long = { x: drop.scale.y, y: drop.scale.x };
  drop.velocity.y = way;
  drop.gravity.y = way / 2;
  void drop.scale.modulate(turn, 500, long, long);
}

/** Most drops are only wet. */
function drizzle(turn: Turn, x: number, { far, near, way }: Fall): void {
  const { bullet, detach } = turn.launch({
    alpha: 0.25,
    metadata: { bullet: false },
    objects: [drop(0)],
    position: { x, y: near - 10 * way },
    rotation: 90 * way,
    scale: { x: 0.1, y: 0.15 },
  });
  release(turn, bullet, way);
  bullet.on('tick', () => {
    if ((bullet.y - far) * way >= 0) detach();
  });
}

/** A seed hangs at the edge for a moment, and a tree grows where it lands. */
async function sow(turn: Turn, x: number, kind: number, { far, near, way }: Fall): Promise<void> {
  const seed = turn.launch({
    anchor: { x: 1, y: 0 },
    metadata: kind === GREEN ? { color: 'green', damage: 3 } : {},
    objects: [drop(kind)],
    position: { x, y: near - 10 * way },
    rotation: 90 * way,
    scale: { x: 0.4, y: 0.6 },
    size: { x: 10, y: 11 },
  });
  const { bullet, detach } = seed;
  const edge = { y: near + 5 * way };
  await bullet.position.modulate(turn, 500, edge, edge);
  release(turn, bullet, way);
  await turn.when(() => seed.gone || (bullet.y - far) * way >= 0);
  if (seed.gone) return;
  detach();
  splash({ x, y: far }, kind, way);
  void grow(turn, { x, y: far }, kind, way);
}

function splash(from: PlainPoint, kind: number, way: number): void {
  for (const tilt of [-20, -7, 7, 20]) {
    const angle = Math.round(-90 * way + tilt + 10 * Math.random() - 5);
    const spray = drop(kind);
    spray.alpha.value = 0.5;
    spray.gravity.y = way / 2;
    spray.position.set(from);
    spray.scale.set(0.25);
    spray.velocity.set(KintarMath.ray(angle, 3 + 2 * Math.random()));
    spray.on('tick', () => {
      spray.rotation.value = spray.velocity.angle;
      if ((spray.y - from.y) * way > 10) battler.bullets.detach(spray);
    });
    battler.bullets.attach(spray);
  }
}

/** It shoots up, stands for a while and withers. */
async function grow(turn: Turn, { x, y }: PlainPoint, kind: number, way: number): Promise<void> {
  const options = {
    position: { x, y: y + HEIGHTS[kind] * 1.125 * way },
    priority: 1,
    rotation: way > 0 ? 0 : 180,
    scale: { x: 1.875, y: 1.125 },
  };
  const tree = plant(turn, kind, options, GROWN);
  const remove = turn.show(tree);
  const slim = { x: 1.125, y: 1.875 };
  void tree.position.modulate(turn, 150, { y });
  void tree.scale.modulate(turn, 150, slim, slim, GROWN);
  await turn.pause(kind === GREEN ? 3000 : 1000);
  for (const part of tree.children) part.metadata.bullet = false;
  await tree.alpha.modulate(turn, 300, 0);
  remove();
}

function rain(turn: Turn, isAwake: boolean): void {
  let drops = 0;
  let seeds = 0;
  turn.repeat(async () => {
    const x = battler.SOUL.x + 20 * rng.attack.next() - 10;
    const isSeed = drops++ % 4 === 0;
    const kind = isSeed && seeds++ % 3 > 0 ? pickTree() : 0;
    const fall: Fall =
      rng.attack.next() < 0.5 ? { far: box.y2, near: box.y1, way: 1 } : { far: box.y1, near: box.y2, way: -1 };
    if (isSeed) void sow(turn, x, kind, fall);
    else drizzle(turn, x, fall);
    await turn.pause(isAwake ? 66 : 100);
  });
}

/** One of Somnard's dreams. The light makes them faster. */
export async function somnard(isAwake = false): Promise<void> {
  const turn = new Turn(DAMAGE);
  if (battler.pattern('somnard', [0, 1])) rain(turn, isAwake);
  else for (const side of [-1, 1] as const) addWorld(turn, side, isAwake);
  await battler.turnTimer(isAwake ? 12_000 : 10_000);
}

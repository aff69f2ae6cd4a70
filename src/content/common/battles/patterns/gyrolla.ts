import { content, sounds } from '#assets';
import { KintarAnimation, KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { events, renderer, rng } from '#game/core';
import { bulletSequence, bulletSetup, explosionPower } from '../../kit';

interface Bomb {
  bomb: KintarHitbox;
  burst: boolean;
  /** Blows it up where it is. */
  explode: () => void;
}

/** A burst, from its smoke to its core: rectangles round one middle, and together as large as what it hits. */
const burst: readonly (readonly [fill: number, ...sizes: (readonly [width: number, height: number])[]])[] = [
  [0xbf6a2b, [11, 1.4], [10, 6.2], [9.2, 7], [5.6, 8.6], [4, 13.8], [3, 15]],
  [0xffd05a, [9.4, 1.4], [8.2, 3.4], [6.6, 5.4], [4.2, 7], [2.6, 10.6], [1.2, 13]],
  [0xffffff, [7, 0.8], [5.4, 2], [3.8, 3.6], [2.4, 5], [1.4, 7.6]],
];
const sparks = [
  [-4.8, -4.6],
  [5, 4.4],
  [3.6, -5.8],
  [-3.4, 6],
] as const;

/** The battery itself, five times as large, would be a wall of squares. */
const flash = (): KintarRectangle[] => [
  ...burst.flatMap(([fill, ...sizes]) =>
    sizes.map(([x, y]) => new KintarRectangle({ anchor: 0, fill, size: { x, y } })),
  ),
  ...sparks.map(([x, y]) => new KintarRectangle({ anchor: 0, fill: 0xffd05a, position: { x, y }, size: 0.8 })),
];

/** A battery that bursts when it touches the heart, or whenever it is told to. */
function charge(stoppers: (() => void)[], position: { x: number; y: number }): Bomb {
  const piece = (size: { x: number; y: number }) =>
    new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: 4 }, size });
  const bomb = piece({ x: 10, y: 7 });
  const pole = piece({ x: 4, y: 15 });
  bomb.position.set(position);
  const battery = new KintarAnimation({
    active: true,
    anchor: 0,
    index: Math.floor(Math.random() * 4),
    resources: content.ibbLithium,
  });
  bomb.attach(battery);
  const body = bulletSetup(bomb, false, null);
  const cross = bulletSetup(pole, bomb, null);
  stoppers.push(body.detach, cross.detach);
  const charged: Bomb = { bomb, burst: false, explode };
  const touch = (source: unknown) => {
    if (source === bomb || source === pole) explode();
  };
  events.on('hurt', touch);
  body.detached.then(() => {
    events.off('hurt', touch);
    cross.detach();
  });

  async function explode(): Promise<void> {
    if (charged.burst) return;
    charged.burst = true;
    bomb.gravity.set(0);
    bomb.velocity.set(0);
    shake();
    explosionPower(bomb);
    sounds.bomb.instance(renderer);
    battery.alpha.value = 0;
    bomb.attach(...flash());
    bomb.scale.modulate(renderer, 300, { x: 5, y: 5 }, { x: 5, y: 5 });
    await renderer.pause(150);
    bomb.metadata.bullet = pole.metadata.bullet = false;
    await bomb.alpha.modulate(renderer, 150, 0);
    body.detach();
  }
  return charged;
}

/** A bar blinks where a bomb is going to fly from one side to the other. */
function across(slow: boolean): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    const y = box.y1 + 5 + rng.attack.next() * (box.sy - 10);
    const lane = new KintarRectangle({
      alpha: 0.5,
      anchor: 0,
      fill: 0xffffff,
      position: { x: box.x, y },
      size: { x: box.sx, y: 4 },
    });
    const hide = () => void battler.bullets.detach(lane);
    stoppers.push(hide);
    battler.bullets.attach(lane);
    for (const [alpha, ms] of [
      [0.5, 100],
      [0, 100],
      [0.5, 300],
    ]) {
      lane.alpha.value = alpha;
      await renderer.pause(ms);
      if (!state.b) return;
    }
    hide();
    const way = rng.attack.next() < 0.5 ? 1 : -1;
    const charged = charge(stoppers, { x: box.x - way * (box.sx / 2 + 10), y });
    const { bomb } = charged;
    bomb.rotation.value = 90;
    bomb.velocity.x = 4 * way;
    bomb.on('tick', () => {
      const wall = way > 0 ? box.x2 : box.x1;
      if (charged.burst || (wall - bomb.x) * way > 0) return;
      bomb.position.x = wall;
      charged.explode();
    });
    await renderer.pause(slow ? 1300 : 700);
  });
}

/** A bomb looks in from above, and falls. */
function down(slow: boolean): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    fall(charge(stoppers, { x: box.x1 + 5 + rng.attack.next() * (box.sx - 10), y: box.y1 - 10 }), state);
    await renderer.pause(slow ? 2000 : 1000);
  });
}

async function fall(charged: Bomb, state: { b: boolean }): Promise<void> {
  const { bomb } = charged;
  await bomb.position.modulate(renderer, 500, { y: box.y1 });
  await renderer.pause(500);
  if (!state.b || charged.burst) return;
  bomb.gravity.y = 0.5;
  bomb.on('tick', () => {
    if (charged.burst || bomb.y < box.y2) return;
    bomb.position.y = box.y2;
    charged.explode();
  });
}

const ways = [across, down];

/** Bombs until the turn ends: 0 from side to side, 1 from above. When others attack, too, they come slowly. */
export function gyrolla(variant = battler.pattern('gyrolla', [0, 1]), slow = false): void {
  ways[variant](slow);
}

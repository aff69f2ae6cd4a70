import { Graphics } from 'pixi.js';
import { content, sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { events, renderer, rng } from '#game/core';
import { explosionPower, Turn } from '../../kit';

interface Bomb {
  bomb: KintarHitbox;
  burst: boolean;
  /** Blows it up where it is. */
  explode: () => void;
}

const DAMAGE = 4;

/** How far a battery grows when it bursts. */
const GROWTH = 5;
/** How far its fire reaches up and down, in pixels. */
const REACH = 38;

/** The puffs of a burst that has grown: together as large as what it hits. */
const puffs = [
  [0, 0, 21],
  [-15, -9, 11],
  [-17, 6, 11],
  [16, 9, 11],
  [17, -6, 11],
  [4, -19, 13],
  [-5, -22, 9],
  [-1, -30, 8],
  [-4, 19, 13],
  [5, 22, 9],
  [1, 30, 8],
] as const;

/** The colors of the fire, from the smoke to the core, each with the pixels that it leaves free around it. */
const heat = [
  [0x7a3b1e, 0],
  [0xbf6a2b, 1],
  [0xf2a033, 3],
  [0xffd05a, 5],
  [0xffffff, 7],
] as const;

/** The pixels that the puffs cover in a row, as ranges from left to right. */
function runs(row: number, grown: number, less: number): [from: number, to: number][] {
  const merged: [number, number][] = [];
  const covered = puffs.flatMap(([x, y, radius]): [number, number][] => {
    const half = Math.sqrt((Math.max(0, radius - less) * grown) ** 2 - (row + 0.5 - y * grown) ** 2);
    return half >= 0.5 ? [[Math.round(x * grown - half), Math.round(x * grown + half)]] : [];
  });
  for (const [from, to] of covered.sort(([a], [b]) => a - b)) {
    const last = merged.at(-1);
    if (last && from <= last[1]) last[1] = Math.max(last[1], to);
    else merged.push([from, to]);
  }
  return merged;
}

const sparks = [
  [-25, -21],
  [26, 20],
  [19, -27],
  [-18, 28],
  [-29, 17],
  [30, -16],
] as const;

/** The fire of a bomb that grows. Its pixels don't: they stay as large as all others. */
class Burst extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #bomb: KintarHitbox;

  constructor(bomb: KintarHitbox) {
    super();
    this.#bomb = bomb;
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const { x: size } = this.#bomb.scale;
    this.scale.set(1 / size);
    this.#paint(size / GROWTH);
  }

  #paint(grown: number): void {
    const graphics = this.#graphics.clear();
    for (const [color, less] of heat) {
      for (let row = -REACH; row < REACH; row++)
        for (const [from, to] of runs(row, grown, less)) graphics.rect(from, row, to - from, 1);
      graphics.fill(color);
    }
    for (const [x, y] of sparks) graphics.rect(Math.round(x * grown), Math.round(y * grown), 2, 2);
    graphics.fill(0xffd05a);
  }
}

/** A battery that bursts when it touches the heart, or whenever it is told to. */
function charge(turn: Turn, position: PlainPoint): Bomb {
  const { damage } = turn;
  const piece = (size: PlainPoint) => new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage }, size });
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
  const body = turn.send(bomb, false, null);
  const cross = turn.send(pole, bomb, null);
  const charged: Bomb = { bomb, burst: false, explode };
  const touch = (source: unknown) => {
    if (source === bomb || source === pole) void explode();
  };
  const forget = turn.listen(events, 'hurt', touch);
  void body.detached.then(() => {
    forget();
    cross.detach();
  });

  async function explode(): Promise<void> {
    if (charged.burst) return;
    charged.burst = true;
    bomb.gravity.set(0);
    bomb.velocity.set(0);
    void shake();
    explosionPower(bomb);
    sounds.bomb.instance(renderer);
    battery.alpha.value = 0;
    bomb.attach(new Burst(bomb));
    void bomb.scale.modulate(turn, 300, { x: GROWTH, y: GROWTH }, { x: GROWTH, y: GROWTH });
    await turn.pause(150);
    bomb.metadata.bullet = pole.metadata.bullet = false;
    await bomb.alpha.modulate(turn, 150, 0);
    body.detach();
  }
  return charged;
}

/** A bar blinks where a bomb is going to fly from one side to the other. */
function across(turn: Turn, slow: boolean): void {
  turn.repeat(async () => {
    const y = box.y1 + 5 + rng.attack.next() * (box.sy - 10);
    const lane = new KintarRectangle({
      alpha: 0.5,
      anchor: 0,
      fill: 0xffffff,
      position: { x: box.x, y },
      size: { x: box.sx, y: 4 },
    });
    const hide = turn.show(lane);
    for (const [alpha, ms] of [
      [0.5, 100],
      [0, 100],
      [0.5, 300],
    ]) {
      lane.alpha.value = alpha;
      await turn.pause(ms);
    }
    hide();
    const way = rng.attack.next() < 0.5 ? 1 : -1;
    const charged = charge(turn, { x: box.x - way * (box.sx / 2 + 10), y });
    const { bomb } = charged;
    bomb.rotation.value = 90;
    bomb.velocity.x = 4 * way;
    bomb.on('tick', () => {
      const wall = way > 0 ? box.x2 : box.x1;
      if (charged.burst || (wall - bomb.x) * way > 0) return;
      bomb.position.x = wall;
      charged.explode();
    });
    await turn.pause(slow ? 1300 : 700);
  });
}

/** A bomb looks in from above, and falls. */
function down(turn: Turn, slow: boolean): void {
  turn.repeat(async () => {
    void fall(turn, charge(turn, { x: box.x1 + 5 + rng.attack.next() * (box.sx - 10), y: box.y1 - 10 }));
    await turn.pause(slow ? 2000 : 1000);
  });
}

async function fall(turn: Turn, charged: Bomb): Promise<void> {
  const { bomb } = charged;
  await bomb.position.modulate(turn, 500, { y: box.y1 });
  await turn.pause(500);
  if (charged.burst) return;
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
  ways[variant](new Turn(DAMAGE), slow);
}

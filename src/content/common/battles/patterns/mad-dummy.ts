// How the mad dummy fights: it sends others, and shakes the box.
import { KintarMath, KintarPoint, type PlainPoint } from '#engine/core';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import { type DummyKind, type DummyOptions, dumPattern, type Volley } from '../../kit';
import { dummyNotes } from '../opponents/mad-dummy/notes';
import { puppetOf } from '../opponents/mad-dummy/puppet';

type Side = Volley['side'];
type Axis = 'x' | 'y';
/** Where along a side of the box the dummies appear, from 0 to 1: at one place, or anywhere between two. */
type Range = number | readonly [from: number, to: number];

/** The commands that an attack's script is written with. */
interface Stage {
  /** So many dummies, one every `interval` milliseconds. Without an interval it doesn't wait for them. */
  send: (kind: DummyKind, side: Side, range: Range, count?: number, interval?: number) => Promise<void>;
  wait: (ms: number) => Promise<void>;
  /** Pushes the box to a place, seen from where it was, along one axis. It wobbles there and comes to rest. */
  jolt: (axis: Axis, offset: number, wobble: number, phase: number) => Promise<void>;
  /** Lets the box glide to such a place. */
  glide: (axis: Axis, offset: number, ms: number) => Promise<void>;
  /** Lets the box swing along an axis, once in `period` milliseconds. */
  swing: (axis: Axis, width: number, period: number, ms: number) => Promise<void>;
  /** Its own dummies have bumped into the mad one, which goes out of their way. */
  knock: () => Promise<void>;
}

type Script = (stage: Stage) => Promise<void>;

const BROAD = [0.1, 0.9] as const;
const MIDDLE = [0.2, 0.8] as const;
const thirds = [
  [0.1, 0.3],
  [0.4, 0.6],
  [0.7, 0.9],
] as const;

async function times(count: number, step: (index: number) => Promise<unknown>): Promise<void> {
  for (let index = 0; index < count; index++) await step(index);
}

/** Dummies from a third of the side after the other. */
async function sweep({ send, wait }: Stage, kind: DummyKind, side: Side, count: number, gap: number, back = false) {
  const order = back ? [...thirds].reverse() : thirds;
  for (const [index, third] of order.entries()) {
    if (index > 0) await wait(gap);
    await send(kind, side, third, count, 20);
  }
}

/** Attacks of phases 2 and 3 end with nine dummies at the bottom: what they throw upwards can hit the mad dummy. */
const close = (stage: Stage, kind: 'dummy' | 'robot' = 'dummy') => sweep(stage, kind, 'bottom', 3, 600);

/** A wall of dummies in one color, all at once. A player who knows the color gets through. */
async function wall({ send, wait }: Stage, side: Side): Promise<void> {
  const color = rng.attack.next() < 0.5 ? 'blue' : 'orange';
  await times(9, index => send(color, side, (index + 1) / 10, 1, 20));
  await wait(800);
}

/** The attacks of phase 1, also used after the player has hugged or slapped the mad dummy. One is picked at random. */
const calm: readonly Script[] = [
  async ({ send, wait }) => {
    await send('dummy', 'top', BROAD, 6, 100);
    await wait(2000);
    await send('dummy', 'bottom', BROAD, 3, 100);
  },
  async stage => {
    await sweep(stage, 'dummy', 'top', 2, 800, true);
    await stage.wait(2000);
    await stage.send('dummy', 'bottom', BROAD, 3, 100);
  },
  async ({ send, wait }) => {
    await send('dummy', 'left', [0.1, 0.6], 3, 60);
    await wait(1600);
    await send('dummy', 'right', [0.1, 0.6], 3, 60);
    await wait(2000);
    await send('dummy', 'bottom', BROAD, 3, 100);
  },
];

/** The attacks of phase 2, by turn. It begins when the dummy is first hit by one of its own helpers' missiles. */
const angry: Readonly<Record<number, Script>> = {
  async 1(stage) {
    const { jolt, wait } = stage;
    await jolt('y', -20, 20, 0.5);
    await sweep(stage, 'dummy', 'top', 2, 800);
    await wait(1600);
    await jolt('y', 0, 20, 0);
    await close(stage);
  },
  async 2(stage) {
    const { jolt, send, wait } = stage;
    const volleys = async (side: Side) => {
      await send('dummy', side, MIDDLE, 3, 20);
      await wait(800);
      await send('dummy', side, MIDDLE, 3, 20);
      await wait(1600);
    };
    await jolt('x', -20, 20, 0.5);
    await volleys('left');
    await jolt('x', 20, 30, 0);
    await volleys('right');
    await jolt('x', 0, 20, 0.5);
    await close(stage);
  },
  async 3(stage) {
    const { send, swing, wait } = stage;
    await send('knife', 'left', BROAD, 2);
    await wait(600);
    await send('knife', 'right', BROAD, 2);
    await wait(800);
    void swing('x', 20, 2000, 1000);
    await times(8, async () => {
      await send('charge', rng.attack.next() < 0.5 ? 'left' : 'right', BROAD, 2);
      await wait(500);
    });
    await swing('x', 0, 2000, 1000);
    await close(stage);
  },
  async 4(stage) {
    const { glide, jolt, knock, send, swing, wait } = stage;
    void swing('x', 2.5, 500, 4000);
    void glide('y', -60, 4000);
    await times(8, async () => {
      await send('knife', 'top', BROAD, 2);
      await wait(500);
    });
    await wait(300);
    void swing('x', 0, 500, 2000);
    for (const side of ['left', 'right', 'top'] as const) {
      await send('dummy', side, MIDDLE, 4, 20);
      await wait(800);
    }
    void knock();
    await wait(800);
    await jolt('y', 0, 40, 0);
    await wait(1000);
    await close(stage);
  },
  async 5(stage) {
    const { glide, knock, send, wait } = stage;
    const volleys = async (side: Side, count: number) => {
      await times(count, async () => {
        const throwing = rng.attack.int(2) === 0;
        await send(throwing ? 'dummy' : 'charge', side, BROAD, throwing ? 4 : 2, 20);
        await wait(400);
      });
    };
    void glide('x', -80, 2000);
    await volleys('left', 3);
    await wait(1600);
    void glide('x', 80, 4000);
    await volleys('right', 6);
    await wait(1600);
    void glide('x', -80, 4000);
    await volleys('left', 6);
    await wait(1600);
    void glide('x', 0, 2000);
    await volleys('right', 3);
    await wait(800);
    void knock();
    await wait(800);
    await close(stage);
  },
  async 6(stage) {
    const { jolt, knock, send, wait } = stage;
    await times(4, pass => wall(stage, pass % 2 === 0 ? 'right' : 'left'));
    await wait(800);
    await times(4, async pass => {
      const left = pass % 2 === 0;
      await jolt('x', left ? -20 : 20, pass === 0 ? 20 : 30, left ? 0.5 : 0);
      await send('knife', left ? 'left' : 'right', MIDDLE, 2, 100);
      await wait(400);
      await send('dummy', left ? 'top' : 'bottom', MIDDLE, 4, 20);
      if (pass < 3) await wait(800);
    });
    void knock();
    await wait(800);
    await jolt('x', 0, 20, 0.5);
    await wait(800);
    await close(stage);
  },
};

/** The attacks of phase 3, by turn: robots with batteries come, too. */
const furious: Readonly<Record<number, Script>> = {
  async 1(stage) {
    const { jolt, wait } = stage;
    await jolt('y', -20, 20, 0.5);
    await sweep(stage, 'robot', 'top', 2, 800);
    await wait(1600);
    await jolt('y', 0, 20, 0);
    await close(stage, 'robot');
  },
  async 2(stage) {
    const { jolt, wait } = stage;
    await jolt('x', -20, 20, 0.5);
    await times(2, () => wall(stage, 'right'));
    await wait(800);
    await jolt('x', 20, 30, 0);
    await times(2, () => wall(stage, 'left'));
    await wait(800);
    await jolt('x', 0, 20, 0.5);
    await close(stage, 'robot');
  },
  async 3(stage) {
    const { send, wait } = stage;
    const round = ['top', 'right', 'bottom', 'left'] as const;
    await times(4, async turn => {
      const [first, second, third, fourth] = [0, 1, 2, 3].map(index => round[(turn + index) % 4]);
      await Promise.all([first, second].flatMap(side => [0.3, 0.7].map(place => send('robot', side, place))));
      await wait(2400);
      await Promise.all([third, fourth].map(side => send('knife', side, MIDDLE)));
      await wait(800);
    });
    await close(stage, 'robot');
  },
  async 4(stage) {
    const { glide, send, wait } = stage;
    const salvo = async (kind: 'robot' | 'charge' | 'knife', side: Side, count: number, rest: number) => {
      await times(count, async () => {
        await send(kind, side, BROAD, kind === 'robot' ? 1 : 2);
        await wait(kind === 'robot' ? 400 : 500);
      });
      await wait(rest);
    };
    void glide('x', -100, 2000);
    await salvo('robot', 'bottom', 3, 1600);
    await salvo('charge', 'left', 4, 1100);
    void glide('y', -100, 2000);
    await salvo('robot', 'left', 3, 1600);
    await salvo('charge', 'top', 4, 1100);
    void glide('x', 100, 4000);
    await salvo('robot', 'top', 6, 1600);
    await salvo('knife', 'right', 2, 1100);
    void glide('y', 0, 2000);
    await salvo('robot', 'right', 3, 1600);
    await salvo('knife', 'bottom', 2, 1100);
    void glide('x', 0, 2000);
    await salvo('robot', 'bottom', 3, 1500);
    await close(stage, 'robot');
  },
};

function choose(): Script | undefined {
  const { pauseact, phase, semiTurn, turns } = dummyNotes(battler.volatile[0]);
  if (pauseact || phase === 1) return calm[rng.pattern.int(calm.length)];
  if (phase === 3) return furious[turns];
  const turn = turns + (semiTurn ? 1 : 0);
  return angry[turn < 7 ? turn : battler.pattern('maddummy', [3, 4, 5, 6])];
}

/** The turn of the mad dummy itself. Done when the last of its helpers has gone, and the box is at rest where it was. */
async function attack(): Promise<void> {
  const { position } = battler.box;
  const home = position.clone();
  const base = position.clone();
  const wobble = new KintarPoint();
  const phase = new KintarPoint();
  let period = 1000;
  let time = 0;
  const move = () => {
    time += KintarMath.FRAME / period;
    const at = (axis: Axis) =>
      base[axis] + KintarMath.remap(KintarMath.wave((time + phase[axis]) % 1), -wobble[axis], wobble[axis]);
    position.set(at('x'), at('y'));
  };
  const puppet = puppetOf(battler.volatile[0]);
  const center = puppet?.movement.center.clone();
  let knocked = false;

  renderer.on('tick', move);
  await dumPattern((volley, pending) => {
    const glide = (axis: Axis, offset: number, ms: number) =>
      base.modulate(renderer, ms, { [axis]: home[axis] + offset } as Partial<PlainPoint>);
    return choose()?.({
      glide,
      async jolt(axis, offset, width, start) {
        void wobble.modulate(renderer, 0, 0);
        await glide(axis, offset, 100);
        time = 0;
        phase[axis] = start;
        wobble[axis] = width;
        period = 400;
        const calmer = [width / 4, 0, 0].map(value => ({ [axis]: value }) as Partial<PlainPoint>);
        pending.push(wobble.modulate(renderer, 60 * width, ...calmer));
      },
      async knock() {
        knocked = true;
        const aside = () => (rng.attack.next() < 0.5 ? -1 : 1);
        const way = { x: 100 * aside(), y: 20 * aside() };
        if (!puppet) return;
        const { movement } = puppet;
        movement.intensity = 0;
        const place = movement.center.add(way);
        await movement.center.modulate(renderer, 500, place, place);
      },
      send(kind, side, range, count, interval) {
        const [from, to] = typeof range === 'number' ? [range, range] : range;
        return volley({ count, from, interval, kind, side, to });
      },
      swing(axis, width, length, ms) {
        if (width > 0) time = 0;
        period = length;
        return wobble.modulate(renderer, ms, { [axis]: width } as Partial<PlainPoint>);
      },
      wait: ms => renderer.pause(ms),
    });
  });
  renderer.off('tick', move);
  position.set(home);
  if (knocked && center) await puppet?.movement.center.modulate(renderer, 500, center, center);
}

/** One wave of dummies from above or below, for other fights. */
const wave = (count: number, robot = false, options: DummyOptions = {}): Promise<void> =>
  dumPattern(
    volley =>
      volley({
        count,
        from: 0.1,
        interval: 400,
        kind: robot ? 'robot' : 'dummy',
        side: rng.attack.next() < 0.5 ? 'top' : 'bottom',
        to: 0.9,
      }),
    options,
  );

/** Dummies gather on all four sides to listen. They leave when the mad dummy has shocked and then saddened them. */
function gather(): void {
  void dumPattern(volley =>
    Promise.all(
      (['top', 'left', 'bottom', 'right'] as const).map(side =>
        volley({ count: 8, from: 0.1, kind: 'dummy', reactions: true, side, to: 0.9 }),
      ),
    ),
  );
}

export const maddummy = { attack, gather, wave };

/*
 * Checks how the kit's attacks answer the heart's shot, its ring and a bomb's blast, and that
 * their promises complete when they should. A test sends an attack, puts it where it is needed,
 * lets ticks pass with play, strikes, and compares what can still be shot and where it stands. The
 * setup before each test mutes the sound and puts the box and the heart into the menu layer first,
 * because the tests find what they sent by its place after these two.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarValue, Vow } from '#engine/core';
import { KintarHitbox } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { battler, keyState } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { vxb } from '.';
import { blast } from './blast';

const { SOUL, box } = battler;
const frames = takeFrames();

/** Lets so many game ticks pass. */
const play = (ticks: number) => frames.run(ticks, 2);

beforeEach(() => {
  // One mute object serves as every sound. Its gain and rate are real values because attacks write
  // to them, as playShot does.
  const silence = { gain: new KintarValue(), rate: new KintarValue(), stop() {} } as unknown as KintarInstance;
  vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue(silence);
  SAVE.ready = true;
  // The test of the orb's ring tells a hit by health below this 20.
  SAVE.state = { n: { hp: 20 } };
  renderer.start();
  renderer.clear('menu');
  battler.reset(100);
  game.input = battler.dodging = true;
  SOUL.alpha.value = 1;
  SOUL.position.set(160);
  renderer.attach('menu', box, SOUL);
});

/**
 * Without speed and sway a thing stays where the test puts it, so a change of place can be put
 * down to the strike.
 */
const still = { speed: 0, sway: 0 };
const things = {
  box: () => vxb.fodder(0.5, still),
  'blastable box': () => vxb.fodder(0.5, { ...still, blastable: true }),
  hopbox: () => vxb.hopbox(0.5, still),
  bomb: () => vxb.bomb(0.5, still),
  parasol: () => vxb.parasol(0.5, still),
  leg: () => vxb.sideleg({ side: 1, speed: 0 }),
  arm: () => vxb.sidearm({ side: 1, offset: -10, speed: 0 }),
  arc: () => vxb.buzzgate(0.5, still),
  pillar: () => vxb.buzzgate(0.9, still),
};

/**
 * The things are set to y 100, so ring(20) puts the heart at 120 and ring(45) at 145.
 */
const ring = (distance: number) => async () => {
  SOUL.metadata.color = 'orange';
  SOUL.position.y = 100 + distance;
  battler.activate_ability();
};
/**
 * The blast isn't awaited; its centre stays in the layer for three ticks. From (160, 30) it comes
 * from above a thing at y 100, from (20, 100) from the side at the same height.
 */
const explode = (x: number, y: number) => async () => {
  const center = new KintarHitbox({ position: { x, y } });
  renderer.attach('menu', center);
  void blast(center);
  await play(3);
  renderer.detach('menu', center);
};
const strikes = [
  async () => {
    SOUL.metadata.color = 'yellow';
    battler.activate_ability();
  },
  ring(20),
  ring(45),
  explode(160, 30),
  explode(20, 100),
];

// They stand 60 above the heart. "-" is left as it was, "moves" goes on with it, "goes" has been dealt with for good.
test.for<[thing: keyof typeof things, shot: string, near: string, far: string, upright: string, sideways: string]>([
  ['box', 'goes', 'goes', 'goes', 'goes', 'goes'],
  ['blastable box', '-', 'moves', 'moves', '-', 'goes'],
  ['hopbox', 'moves', 'moves', 'moves', 'moves', 'moves'],
  ['bomb', 'goes', 'goes', 'goes', '-', '-'],
  ['parasol', 'goes', 'goes', 'goes', 'goes', 'goes'],
  ['leg', 'moves', 'moves', 'moves', 'moves', 'moves'],
  ['arm', 'moves', 'moves', 'moves', 'moves', 'moves'],
  ['arc', 'goes', 'goes', '-', '-', '-'],
  ['pillar', 'moves', '-', '-', '-', '-'],
])('%s: shot %s, ring near %s and far %s, blast upright %s and sideways %s', async ([thing, ...expected]) => {
  const outcomes: string[] = [];
  for (const strike of strikes) {
    SOUL.position.set(160);
    void things[thing]();
    // Box and heart are entries 0 and 1, so what was just sent is entry 2. That holds for the next
    // strike only because the layer is cleared and refilled below.
    const target = renderer.layers.menu.list[2];
    target.position.y = 100;
    // This counts what can still be shot, not what is still drawn: a parasol that is breaking up
    // has already dropped its flag.
    const targets = () => renderer.calculate('menu', ({ metadata }) => metadata.shootable === true).length;
    const before = [targets(), target.x, target.y];
    await play(1);
    await strike();
    await play(16);
    const after = [targets(), target.x, target.y];
    // A lower count decides first. Otherwise count, x and y must all be unchanged for "-", so a
    // leg that only shifts sideways gives "moves".
    outcomes.push(after[0] < before[0] ? 'goes' : `${after}` === `${before}` ? '-' : 'moves');
    renderer.clear('menu');
    renderer.attach('menu', box, SOUL);
  }
  expect(outcomes).toEqual(expected);
});

test('a gate that was shot open keeps nobody waiting', async () => {
  const over = vi.fn();
  void vxb.buzzgate(0.5, still).then(over);
  renderer.layers.menu.list[2].position.y = 100;
  await play(1);
  SOUL.metadata.color = 'yellow';
  battler.activate_ability();
  await play(60);
  expect(over).toHaveBeenCalled();
});

test('what has fallen far out of the picture comes back when the tape runs backwards', async () => {
  const reverse = new Vow();
  const back = vi.fn();
  void vxb.fodder(0.5, { reverse, speed: 8 }).then(back);
  // By the rule in rewind, 200 ticks at speed 8 lead about 1600 down. Turning 8 into -8 by 0.2 a
  // tick takes 80 ticks and ends at about the same height; the other 120 climb 960, which isn't
  // enough, but 150 more climb another 1200.
  await play(200);
  reverse.confirm();
  await play(200);
  expect(back).not.toHaveBeenCalled();
  await play(150);
  expect(back).toHaveBeenCalled();
});

test.for<[color: 'blue' | 'orange', moves: boolean, hurts: boolean]>([
  ['blue', true, true],
  ['blue', false, false],
  ['orange', true, false],
  ['orange', false, true],
])('the ring of an orb that was shot: %s, to a heart that moves %s: hurts %s', async ([color, moves, hurts]) => {
  void vxb.gunarm(0.5, { color, hold: 0 });
  await play(50);
  const [orb] = renderer.calculate('menu', ({ metadata }) => metadata.shootable === true);
  orb.fire('shot', 0, 0);
  for (let step = 0; step < 12; step++) {
    // Left and right take turns every five ticks, so the heart keeps moving but stays near its
    // place.
    keyState.left = moves && step % 2 === 0;
    keyState.right = moves && step % 2 === 1;
    await play(5);
  }
  expect(SAVE.data.n.hp < 20).toBe(hurts);
});

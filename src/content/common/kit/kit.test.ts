/*
 * Checks the kit against the real battler and renderer: where bullets start, when they are
 * removed, and what ends together with a turn, a timetable or a sequence. The renderer is started
 * once and shared by the tests, while the battler and its bullets are cleared before each. Time
 * moves only as a test drives it, by running frames or by ticking the renderer itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#areas';
import { KintarHitbox } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import {
  boxCheck,
  bulletSequence,
  bulletSetup,
  pastBox,
  pastScreen,
  spaced,
  starGenerator,
  Turn,
  times,
  until,
} from '.';

const frames = takeFrames();
renderer.start();

beforeEach(() => {
  battler.reset();
  // A later test compares this whole list, so bullets left from an earlier one would break it.
  battler.bullets.objects = [];
});

const bullet = () => new KintarHitbox({ metadata: { bullet: true }, size: 10 });

// The numbers follow from a box reaching from 18.75 to 301.25 across and from 127.5 to 192.5 down.
// Side 1 at 0.25 gives x = 301.25 + 10, and y = 160 - 65 / 4 = 143.75.
test.for<[side: number, fraction: number, x: number, y: number]>([
  [0, 0, 301.25, 117.5],
  [1, 0.25, 311.25, 143.75],
  [2, 0, 18.75, 202.5],
  [3, 0.25, 8.75, 176.25],
])('ten pixels past side %d of the box, at %d of its length', ([side, fraction, x, y]) => {
  const { position, vector } = pastBox(10, side, fraction);
  expect(position.value()).toEqual({ x, y });
  // One more step leads out of what the bullet may be away from the box.
  expect([boxCheck(position, 10), boxCheck(position.add(vector), 10)]).toEqual([false, true]);
});

test('places at random keep to the screen', () => {
  const sides = new Set(Array.from({ length: 100 }, () => pastScreen(0).side));
  expect([...sides].sort()).toEqual([0, 1, 2, 3]);
  expect(Array.from({ length: 100 }, () => pastBox(0).side)).not.toContain(3);
});

test('a star has its tips and notches in their places', () => {
  // With five points a tip and the next notch are 36 degrees apart. Angle 0 is a tip at 60 + 40 =
  // 100, 36 a notch at 60, and 18 lies halfway along the edge between them.
  const points = [0, 36, 18].map(angle => starGenerator(60, 40, 5, angle));
  expect(points[0].value()).toEqual({ x: 0, y: -100 });
  expect([points[1].extent, points[1].angle]).toEqual([expect.closeTo(60), expect.closeTo(-54)]);
  expect(points[2].extentOf(points[0])).toBeCloseTo(points[2].extentOf(points[1]));
});

test('a bullet goes with its hit, which is the last, unless nothing is to end it', async () => {
  const [plain, lasting, other] = [bullet(), bullet(), bullet()];
  const note = new KintarHitbox({ objects: [other] });
  // The third argument names the hitbox whose hit ends the flight: by default the bullet itself,
  // with null none, and for the note its child.
  const flights = [bulletSetup(plain), bulletSetup(lasting, false, null), bulletSetup(note, false, other)];
  for (const source of [plain, lasting, other]) events.fire('hurt', source, 1, false);
  expect([plain, lasting, other].map(({ metadata }) => metadata.bullet)).toEqual([false, true, false]);
  await flights[2].detached;
  expect(flights.map(({ hit }) => hit)).toEqual([true, false, true]);
  expect(battler.bullets.objects).toEqual([lasting]);
});

test('a bullet that has left the field is gone', async () => {
  const [gone, coming] = [bullet(), bullet()];
  gone.position.set(160, 160);
  // This one starts far outside but is heading in, so it must stay: being out of sight isn't
  // enough to be removed.
  coming.position.set(160, -900);
  coming.velocity.y = 5;
  gone.velocity.x = 20;
  for (const object of [gone, coming]) bulletSetup(object, true);
  for (let tick = 0; tick < 60; tick++) {
    renderer.ticks += 2;
    renderer.tick();
  }
  // Lets promise callbacks that are already waiting run before the layer is read.
  await Promise.resolve();
  expect(renderer.layers.menu.list).toContain(coming);
  expect(renderer.layers.menu.list).not.toContain(gone);
});

test('the turn takes along all that was begun in it', async () => {
  // Counted beforehand, because the layer may hold other things; the end compares with this
  // number.
  const things = renderer.layers.menu.list.length;
  const turn = new Turn(3);
  const repeated = vi.fn(() => turn.pause(400));
  const heard = vi.fn();
  const late = vi.fn();
  turn.launch({ place: true, size: 10 });
  turn.show(bullet(), true);
  turn.listen(events, 'swing', heard);
  turn.repeat(repeated);
  void turn.when(() => false).then(late);
  // In 1000 ms the repeated step starts at about 0, 400 and 800, hence three calls. The fade below
  // would need 1100 ms, so its callback never runs.
  const over = battler.turnTimer(1000);
  void bullet().alpha.modulate(turn, 1100, 0).then(late);
  await frames.run(60);
  await over;
  // Launched after the end, this must leave nothing on the layer either.
  turn.launch({ place: true, size: 10 });
  events.fire('swing');
  await frames.run(60);
  expect(repeated).toHaveBeenCalledTimes(3);
  expect(heard).not.toHaveBeenCalled();
  expect(late).not.toHaveBeenCalled();
  expect([renderer.layers.menu.list.length, renderer.whens.length]).toEqual([things, 0]);
});

test('a timetable is over when the last thing has gone, or with its turn', async () => {
  const log: string[] = [];
  const say = (word: string, ms: number) => async (name: string) => {
    log.push(`${name} ${word}`);
    // Pauses on the renderer, so a cue that has begun still finishes after its turn is over.
    await renderer.pause(ms);
    log.push(`${word} gone`);
  };
  function* chance() {
    yield* times(2, say('echo', 0));
    yield 200;
  }
  const timetable = [100, say('slow', 900), until(say('short', 200)), [chance, spaced(200, say('a', 0), say('b', 0))]];
  const over = vi.fn();
  // The 2 shortens the timetable's own waits, not the pauses inside the cues. The slow cue is
  // still running at the first check, so the timetable isn't over although its last step has been
  // sent.
  void new Turn().follow(timetable, 'he', 2).then(over);
  await frames.run(30);
  expect(log.join()).toBe('he slow,he short,short gone,he echo,he echo,echo gone,echo gone,he a,a gone,he b,b gone');
  expect(over).not.toHaveBeenCalled();
  await frames.run(30);
  expect(over).toHaveBeenCalledOnce();

  log.length = 0;
  const turn = new Turn();
  const cut = turn.follow(timetable, 'she');
  await frames.run(10);
  turn.end();
  await cut;
  // A turn that has ended sends nothing more, so this name never reaches the log.
  await turn.follow(timetable, 'nobody');
  await frames.run(60);
  expect(log.join()).toBe('she slow,she short,short gone,slow gone');
});

test('a sequence ends with the turn, and stops what it has begun', async () => {
  let passes = 0;
  const flights: ReturnType<typeof bulletSetup>[] = [];
  const over = bulletSequence(async stoppers => {
    passes++;
    flights.push(bulletSetup(bullet()));
    stoppers.push(flights[flights.length - 1].detach);
    // The third pass waits for the turn's end, and no fourth may follow.
    if (passes === 3) await battler.turnTimer();
  });
  await over;
  // Would never resolve if a stopper had been left out, as nothing else here ends these bullets.
  await Promise.all(flights.map(({ detached }) => detached));
  expect(passes).toBe(3);
});

/*
 * Runs the real heart tick by tick with keys faked through the shared key state, then checks where
 * it stands, what HP is left and which events came. The objects under test are live singletons
 * shared by all the tests, so the setup puts back what an earlier test may have turned, moved or
 * hurt. A test gives the heart a color and a place, may lay a bullet on it, and lets ticks pass;
 * nothing moves between ticks.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarValue, KintarValueRandom } from '#engine/core';
import { KintarHitbox } from '#engine/scene';
import { events, game, keyState, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { battler, calmHeart, sonic } from '..';
import type { HeartColor } from '../heart-state';
import { changeLine } from './lines';

const { SOUL, box, line, shadow } = battler;

type Held = Partial<typeof keyState>;

/** Lets ticks pass while keys are held. */
function play(ticks: number, held: Held = {}): void {
  // The five keys are let go before the held ones are set, so a key from an earlier call doesn't
  // stay down.
  Object.assign(keyState, { down: false, left: false, right: false, special: false, up: false }, held);
  for (let tick = 0; tick < ticks; tick++) renderer.tick();
}

/** Begins a turn in a box of 100 x 65, whose floor the heart stands on at y 188.5. */
function begin(color: HeartColor, y = 160): void {
  SOUL.metadata.color = color;
  SOUL.position.set(160, y);
  // In this tick without keys the color takes hold; for cyan, the target is put where the heart
  // is.
  play(1);
}

function bullet(metadata: KintarHitbox['metadata']): KintarHitbox {
  // The given metadata comes last, so a test can also turn `bullet` off.
  const hitbox = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: 3, ...metadata }, size: 10 });
  hitbox.position.set(SOUL.position);
  battler.bullets.attach(hitbox);
  return hitbox;
}

// No sound is loaded here.
vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue({ rate: new KintarValue() } as KintarInstance);

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = { n: { hp: 20 } };
  battler.reset(100);
  box.rotation.value = 0;
  battler.bullets.objects = [];
  line.reset();
  game.input = game.movement = true;
  SOUL.alpha.value = 1;
  SOUL.metadata.color = 'red';
  renderer.clear('menu');
  renderer.attach('menu', box, SOUL);
  // Ten ticks outlast what a test may leave behind: the cyan target fades in 9, and the red of a
  // hit border in 10. A target that still showed wouldn't be put at the heart again.
  play(10);
});

// The full pace is 2 a tick. Left wins over right, the special key halves the pace (10 x 1), and
// orange goes at 0.75 of it (10 x 1.5). Purple moves freely here, as its lines aren't active.
test.for<[color: HeartColor, held: Held, x: number, y: number]>([
  ['red', { right: true, up: true }, 20, -20],
  ['red', { left: true, right: true, down: true, special: true }, -10, 10],
  ['yellow', { down: true }, 0, 20],
  ['orange', { right: true }, 15, 0],
  ['green', { right: true, up: true }, 0, 0],
  ['purple', { left: true, up: true }, -20, -20],
])('in ten ticks the %s heart goes with %o by %d, %d', ([color, held, x, y]) => {
  begin(color);
  play(10, held);
  expect([SOUL.x - 160, SOUL.y - 160]).toEqual([x, y]);
});

test('the blue heart jumps from the floor alone, and lower when the key is let go', () => {
  begin('blue', 188.5);
  // Heights count only after the key is let go. Held for 2 ticks, the speed is cut from -2.8 to
  // -0.5 and the rise soon ends. Held for 60, the heart has landed, jumped again at once, and is
  // in the air when the count begins.
  const rise = (held: number) => {
    play(held, { up: true });
    const heights = Array.from({ length: 60 }, () => {
      play(1);
      return 188.5 - SOUL.y;
    });
    return Math.max(...heights);
  };
  const [hop, leap] = [rise(2), rise(60)];
  expect(hop).toBeLessThan(10);
  expect(leap).toBeGreaterThan(30);
  expect(SOUL.y).toBe(188.5);
});

test('in a box that turns, the heart keeps inside, and the blue one stands on the side below', () => {
  for (const turn of [20, 90, 200]) {
    box.rotation.value = turn;
    for (const color of ['red', 'blue'] as const) {
      begin(color);
      play(60, { down: true, right: true });
      // Turning the position back by the box's angle gives distances along the box's own sides.
      // The limits are half of 100 and of 65, each less 4: 46 and 28.5.
      const { x, y } = SOUL.position.shift(-turn, 0, box.position).subtract(box.position).abs();
      expect(Math.max(x - 46, y - 28.5), `${color} at ${turn}`).toBeLessThan(0.001);
    }
    // The color loop ended with blue, so the heart rests on the lower side here. The first eight
    // speeds of a free jump, -2.9 to -2.2, add up to 20.4.
    const { y } = SOUL;
    play(8, { up: true });
    expect(SOUL.y, `a jump at ${turn}`).toBeLessThan(y - 15);
  }
});

test('the purple heart changes lines in three ticks, and pays for being carried over the edge', () => {
  begin('purple');
  Object.assign(line, { active: true, loop: 0, pos: { x: 160, y: 32.5 } });
  changeLine(1);
  // A change covers 20 in three ticks: 32.5, 39.2, 45.8, 52.5. After two, the next line is still
  // 6.7 away, beyond the reach of 3.5.
  play(2);
  expect(line.swap).toBe(1);
  play(2);
  expect([line.swap, SOUL.y - 127.5, SAVE.data.n.hp]).toEqual([0, 52.5, 20]);

  // From 180 the scrolling line carries the heart past the limit of 188.5 within these ticks; that
  // costs 6 HP and sends it back up a line.
  line.loop = 1.5;
  play(8);
  expect([SAVE.data.n.hp, SOUL.y < 180]).toEqual([14, true]);
});

test('nothing hits the cyan heart on its leap', () => {
  begin('cyan');
  play(5, { right: true });
  expect([SOUL.x, shadow.x]).toEqual([160, 180]);
  battler.activate_ability();
  // The bullet stands halfway. The leap goes over 166.7 and 173.3, where bullets aren't checked,
  // and the check comes back only with the landing at 180.
  bullet({}).position.set(170, 160);
  play(2);
  expect([SOUL.x > 170, SAVE.data.n.hp]).toEqual([true, 20]);
  play(1);
  expect([SOUL.x, SAVE.data.n.hp]).toEqual([180, 20]);
});

// One hit takes 3, and the respite after it covers the second tick, hence 7. Green heals in both
// ticks, `passthrough` ignores the respite and hits twice, and `osbrick` leaves 1 HP.
test.for<[metadata: KintarHitbox['metadata'], still: number, moving: number]>([
  [{}, 7, 7],
  [{ color: 'blue' }, 10, 7],
  [{ color: 'orange' }, 7, 10],
  [{ color: 'green' }, 16, 16],
  [{ damage: 50, osbrick: true }, 1, 1],
  [{ passthrough: true }, 4, 4],
  [{ bullet: false }, 10, 10],
])('two ticks in a bullet of %o leave %d of 10 HP, and %d on the way', ([metadata, ...expected]) => {
  const left = [{}, { right: true }].map(held => {
    SAVE.data.n.hp = 10;
    battler.invulnerable = 0;
    begin('red');
    const hitbox = bullet(metadata);
    play(2, held);
    // Left in place, it would hit the heart in the tick that `begin` plays for the second run.
    battler.bullets.detach(hitbox);
    return SAVE.data.n.hp;
  });
  expect(left).toEqual(expected);
});

test('a lucky armor heals in place of the hit, and nobody takes that for a green bullet', () => {
  SAVE.state = { n: { hp: 10 }, s: { armor: 'sonic' } };
  sonic.random = new KintarValueRandom();
  // The first draw, 0, is below the chance of 1/25; a later one of 0.5 would be a plain hit.
  vi.spyOn(sonic.random, 'next').mockReturnValue(0.5).mockReturnValueOnce(0);
  const caught = vi.fn();
  events.on('heal', caught);
  begin('red');
  bullet({});
  play(10);
  events.off('heal', caught);
  expect([SAVE.data.n.hp, caught.mock.calls.length]).toEqual([13, 0]);
});

test.for([
  [false, true],
  [true, false],
] as const)('where flashes are reduced (%s), the box shows a hit for a moment: %s', ([isReduced, shows]) => {
  SAVE.flag.b.$option_epilepsy = isReduced;
  begin('red');
  const { graphics } = battler.box;
  battler.damage(1);
  play(1);
  expect(graphics.tint !== 0xffffff).toBe(shows);
  play(15);
  expect(graphics.tint).toBe(0xffffff);
  // The setup doesn't set this flag, so the test puts it back for those that follow.
  SAVE.flag.b.$option_epilepsy = false;
});

test.for(['yellow', 'orange'] as const)('the %s heart hits what can be shot at, and is calmed', color => {
  begin(color);
  const target = bullet({ bullet: false, shootable: true });
  target.position.y -= 20;
  let hits = 0;
  target.on('shot', () => {
    hits++;
  });
  battler.activate_ability();
  play(3);
  expect(hits).toBe(color === 'yellow' ? 1 : 0);
  play(15);
  expect(hits).toBeGreaterThan(0);
  expect(SOUL.metadata.shot_obj).toHaveLength(0);

  hits = 0;
  battler.activate_ability();
  // No tick has passed since the key press, so yellow has only a pulled trigger and no shot in
  // flight yet.
  calmHeart();
  expect(SOUL.container.children).not.toContain(SOUL.metadata.orangeGraphics);
  play(15);
  // A shot is gone, while a blast that has begun spreads unseen.
  expect(hits > 0).toBe(color === 'orange');
  expect(SOUL.metadata.orangeTick).toBe(0);
});

/*
 * Drives tweens of numbers, linked numbers and points by a clock that moves only inside `run`. A
 * tween leaves its condition with `when`; `run` asks it once a sub-tick, lets awaiting code go on
 * and takes a reading. A tween must therefore be started before the `run` that is to move it.
 */
import { expect, test } from 'vitest';
import type { Clock } from './clock';
import { KintarPoint } from './point';
import { KintarValue, KintarValueLinked } from './value';

/** Runs its sub-ticks by hand. */
class HandClock implements Clock {
  ticks = 0;
  #waiting: { condition: (subtick: boolean) => boolean; resolve: () => void }[] = [];

  when(condition: (subtick: boolean) => boolean): Promise<void> {
    return new Promise(resolve => this.#waiting.push({ condition, resolve }));
  }

  /** Lets the waiting code go on after each sub-tick, and gives what `read` reads then. */
  async run<Reading>(ticks: number, read: () => Reading): Promise<Reading[]> {
    const readings: Reading[] = [];
    for (let tick = 0; tick < ticks; tick++) {
      this.ticks++;
      // The list is swapped before the loop: conditions that still wait are pushed back, and in
      // the same array the loop would meet them again without end.
      const waiting = this.#waiting;
      this.#waiting = [];
      for (const wait of waiting) {
        if (wait.condition(this.ticks % 2 === 1)) wait.resolve();
        else this.#waiting.push(wait);
      }
      // A timer fires after the pending promise reactions, so `step` has begun its next target
      // before the next sub-tick.
      await new Promise(resolve => setTimeout(resolve));
      readings.push(read());
    }
    return readings;
  }
}

test('a value takes its time in sub-ticks and ends exactly', async () => {
  const clock = new HandClock();
  const value = new KintarValue(0);
  void value.modulate(clock, 100, 10);
  expect(value.task).not.toBeNull();
  expect(await clock.run(6, () => value.value)).toEqual([1, 2, 3, 4, 5].map(k => (k / 6) * 10).concat(10));
  expect(value.task).toBeNull();

  void value.modulate(clock, 0, 3);
  // Even a tween of no length places its end only when the clock next asks.
  expect(value.value).toBe(10);
  expect(await clock.run(1, () => value.value)).toEqual([3]);
});

test('a new tween takes over and ends the wait of the old one', async () => {
  const clock = new HandClock();
  const gain = { value: 0 };
  const linked = new KintarValueLinked(gain);
  let ended = false;
  void linked.modulate(clock, 1000, 60).then(() => {
    ended = true;
  });
  await clock.run(3, () => {});
  void linked.modulate(clock, 50, 0);
  expect(ended).toBe(false);
  // The second tween starts from 3 and has 3 sub-ticks. The old wait ends at the first of them,
  // when its condition finds itself canceled.
  expect(await clock.run(3, () => [gain.value, ended])).toEqual([
    [2, true],
    [1, true],
    [0, true],
  ]);
});

test('a point keeps the axis that a target leaves out, and steps at its speed', async () => {
  const clock = new HandClock();
  const point = new KintarPoint(0, 8);
  void point.modulate(clock, 100 / 3, { x: 4 });
  expect(await clock.run(2, () => point.value())).toEqual([
    { x: 2, y: 8 },
    { x: 4, y: 8 },
  ]);
  // Two units a game tick are one a sub-tick.
  void point.step(clock, 2, { x: 6 }, { y: 7 });
  // Two units take two sub-ticks; only then is the way to y 7 measured, one unit and so one
  // sub-tick.
  expect(await clock.run(3, () => point.value())).toEqual([
    { x: 5, y: 8 },
    { x: 6, y: 8 },
    { x: 6, y: 7 },
  ]);
});

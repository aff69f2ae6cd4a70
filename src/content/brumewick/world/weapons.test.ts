/*
 * Plays the real strikes of the gloves frame by frame, presses the key a given number of times and
 * checks the multiplier that is left in battler.
 */
import { expect, test, vi } from 'vitest';
import { content } from '#assets';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarPoint } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { battler } from '#framework';
import { keys, renderer } from '#game/core';
import { brumewickWeapons } from './weapons';

await Promise.all([content.ibuFist1.load(), content.ibuFist2.load()]);
const frames = takeFrames();
renderer.start();
// No sound is played. An empty object will do, as punch never looks at the instance.
vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue({} as KintarInstance);

test.each([
  ['glove', 0, 0.25],
  ['glove', 2, 0.75],
  ['glove', 5, 1],
  // It is in a hurry: the second press comes too late.
  ['glove_x', 2, 0.5],
])(
  'the %s strikes with a quarter of its force, and one more for each of %d presses in time: %d',
  async (key, presses, force) => {
    let over = false;
    const strike = brumewickWeapons[key].animation!({
      bar: 0,
      crit: false,
      meanScore: 1,
      barObject: new KintarRectangle(),
      sprite: new KintarObject(),
      topLeft: new KintarPoint(100),
      halfSize: new KintarPoint(20),
    });
    void Promise.resolve(strike).then(() => {
      over = true;
    });
    // Presses once per round until none are left, then lets the strike run out. Two presses with
    // the glove make 0.25 + 2 × 0.25 = 0.75; five would pass 1, where the force ends.
    for (let left = presses; !over; left--) {
      await frames.run(33);
      if (left > 0) keys.interactKey.fire('down', 'KeyZ');
    }
    expect(battler.attackMultiplier).toBe(force);
  },
);

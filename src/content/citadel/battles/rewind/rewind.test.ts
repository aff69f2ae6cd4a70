/*
 * Checks that a round can be turned back faithfully. The hooks put the arena and the heart on the
 * menu layer and hang `hypervisor.tick` on the renderer, so that `watch` can move time by hand and
 * write down what it sees. A round is recorded for 100 ticks from a saved moment, loaded back to
 * it and recorded again, and both records must be equal. The last test covers the heart's color,
 * which is shared between fights.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hyper, hyper_phases, hypervisor } from '.';

const { SOUL } = battler;
const silent = { gain: new KintarValue(), off() {}, on() {}, rate: new KintarValue(), stop() {} };

beforeEach(() => {
  // No sound is loaded here.
  vi.spyOn(KintarDaemon.prototype, 'instance').mockImplementation(function (this: KintarDaemon) {
    return { ...silent, daemon: this } as unknown as KintarInstance;
  });
  SAVE.ready = true;
  SAVE.state = { n: { hp: 7 } };
  battler.reset();
  battler.box.position.set(160, 120);
  battler.box.size.set(325, 245);
  battler.avert = true;
  battler.dodging = true;
  SOUL.alpha.value = 1;
  renderer.attach('menu', battler.box, hyper.arena, SOUL);
  renderer.on('tick', hypervisor.tick);
});

afterEach(() => {
  renderer.off('tick', hypervisor.tick);
  renderer.detach('menu', battler.box, hyper.arena, SOUL);
  hyper.color_reset();
  SOUL.metadata.spriteoverride = null;
  battler.active = battler.avert = battler.dodging = false;
  vi.restoreAllMocks();
});

/** The heart, and what can touch it, in each of the next ticks. */
const watch = (ticks: number) =>
  Array.from({ length: ticks }, () => {
    // Refilled before each tick, so hits can't add up over a long watch and end the heart.
    SAVE.data.n.hp = 7;
    renderer.tick();
    const boxes = renderer.calculate(hyper.arena, ({ metadata }) => metadata.bullet === true);
    const places = boxes.map(({ region: [min, max] }) => `${min.x} ${min.y} ${max.x} ${max.y}`);
    // Sorted, because the order in which the boxes are found is no part of the comparison.
    return [`${SOUL.x} ${SOUL.y}`, ...places.sort()];
  });

test.for(hyper_phases.slice(0, 6).map(({ save_times }, phase) => [phase, save_times[0]]))(
  'turned back in round %d to %d, time brings the same again',
  ([phase, time]) => {
    SOUL.position.set(160, 160);
    hypervisor.begin(phase);
    hypervisor.time_load = -1;
    watch(time);
    // Taken at the saved moment and put back before loading, so both runs of 100 ticks draw the
    // same random numbers.
    const { value } = hypervisor.random;
    const before = watch(100);
    hypervisor.random.value = value;
    hypervisor.load(hypervisor.files.findLastIndex(file => file.time === time));
    expect(watch(100)).toEqual(before);
  },
);

test('a heart that was green in a round is not dyed in the fights that follow', () => {
  hyper.color_update('green');
  hyper.color_reset();
  expect(SOUL.children[0].tint).toBeUndefined();
});

/*
 * Surrounds the box with a turning ring of 16 spears, which narrows and speeds up while single
 * spears stab inward. Shared radius and turned place the whole ring, and each spear's own depth
 * and jitter are added on every tick, so a thrust only has to change those two. The ring is
 * detached after the last thrust has ended.
 */
import { sounds } from '#assets';
import { nrtBoxTo, type Turn } from '#content/common';
import { KintarUtils, KintarValue } from '#engine/core';
import { battler, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { RED_CHIPS, redspear } from '../../red-spear';

const SPEARS = 16;
const THRUSTS = 15;
/** Nereth has made up her mind. */
const WARNING = 0xff6969;

/** Spears stand round the box. One after the other trembles, and thrusts. */
export async function thrusts(turn: Turn): Promise<void> {
  await nrtBoxTo(90, 90);
  const center = battler.box.position.clone();
  const radius = new KintarValue(55);
  const spin = new KintarValue(rng.attack.next() < 0.5 ? -2 : 2);
  let turned = 0;
  turn.listen(renderer, 'tick', () => {
    turned += spin.value;
  });

  const ring = KintarUtils.populate(SPEARS, index => {
    const jitter = new KintarValue();
    const depth = new KintarValue();
    const spear = redspear();
    // Math.random leaves the sequence of rng.attack untouched, however many ticks pass.
    const tremble = () => (2 * Math.random() - 1) * jitter.value;
    const place = () => {
      const angle = (index * 360) / SPEARS + turned;
      spear.position.set(center.endpoint(angle, radius.value - depth.value).add(tremble(), tremble()));
      spear.rotation.value = angle + 180;
    };
    place();
    spear.on('tick', place);
    return { ...turn.send(spear, false, null), depth, isBusy: false, jitter, spear };
  });

  async function thrust(index: number): Promise<void> {
    const lance = ring[index];
    const { depth, jitter, spear } = lance;
    // Set before the first await, so the spear is taken as soon as thrust is called. It is free
    // again after 1950 ms, and as a new thrust starts every 1100 ms, no more than two overlap.
    lance.isBusy = true;
    spear.tint = WARNING;
    await jitter.modulate(turn, 850, 0, 3, 3);
    void shake(1, 300);
    sounds.stab.instance(renderer);
    throwSpecks(spear.position, { angle: spear.rotation.value, count: 8, spread: 30, speed: 4, tints: RED_CHIPS });
    void jitter.modulate(turn, 166, 0);
    spear.tint = undefined;
    // The depth is taken off the radius: 48 - 50 = -2, just past the middle. The spear goes on
    // turning with the ring meanwhile.
    await depth.modulate(turn, 200, 50, 50);
    await turn.pause(300);
    await depth.modulate(turn, 100, 50, 0, 0);
    await turn.pause(500);
    lance.isBusy = false;
  }

  await radius.modulate(turn, 700, 48, 48);
  // The ring tightens during the first 12 of the 15 thrusts, at 1100 ms each; the last three come
  // at full speed and the smallest radius.
  void radius.modulate(turn, 12 * 1100, 40);
  // Keeps the direction: -2 grows to -3, and 2 to 3.
  void spin.modulate(turn, 12 * 1100, 1.5 * spin.value);
  const all: Promise<void>[] = [];
  for (let count = 0; count < THRUSTS; count++) {
    await turn.pause(400);
    let index: number;
    do index = rng.attack.int(SPEARS);
    while (ring[index].isBusy);
    all.push(thrust(index));
    await turn.pause(700);
  }
  await Promise.all(all);
  for (const { detach } of ring) detach();
}

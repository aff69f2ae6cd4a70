/*
 * Runs one attack from the side as a single sequence: slide in, charge, fire, fade. `group`
 * carries arm and beam and is mirrored by `side`, so one layout serves both edges. While it
 * charges, the beam is only a faint picture that widens; it hurts just between attaching and
 * detaching `ray`. The promise resolves once the group is gone.
 */
import { content, sounds } from '#assets';
import { beamVoice, bulletSetup } from '#content/common';
import { KintarValue } from '#engine/core';
import { KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { box, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { anySide, DAMAGE, type Side } from './thrown';

export interface BlasterOptions {
  side?: Side;
  y?: number;
  /** How long it charges, and how long it fires. */
  charge?: number;
  fire?: number;
}

/** An arm comes in from the side, charges for a long while, and fires across the whole screen. */
export async function blaster({
  side = anySide(),
  y = box.y,
  charge = 5000,
  fire = 500,
}: BlasterOptions = {}): Promise<void> {
  const beam = new KintarSprite({
    alpha: 0.25,
    anchor: { x: 1, y: 0 },
    frames: [content.ibbBigblaster],
    scale: { y: 0 },
  });
  const arm = new KintarSprite({
    anchor: { x: (17 / 62) * 2 - 1, y: (13 / 22) * 2 - 1 },
    frames: [content.ibcVexalonNeoArm1],
  });
  // Side 1 starts at 350 and slides in to 320; side -1 starts at -30 and slides in to 0.
  const far = 160 + 190 * side;
  const group = new KintarObject({ objects: [beam, arm], position: { x: far, y }, scale: { x: side } });
  const tremble = new KintarValue();
  group.on('tick', () => {
    // The recoil during the shot pulls the arm outwards, and this stops it at its starting place.
    group.position.x = Math.min(Math.max(group.x, -30), 350);
    arm.position.set(tremble.value * (2 * Math.random() - 1), tremble.value * (2 * Math.random() - 1));
  });
  const { detach, detached } = bulletSetup(group, true, null);
  await group.position.modulate(renderer, 600, { x: 160 + 160 * side });

  const hum = sounds.goner_charge.instance(renderer, 1.5);
  // A shorter charge plays the hum faster: 5000 ms gives a rate of 1.7.
  hum.rate.value = 8500 / charge;
  const { value: gain } = hum.gain;
  hum.gain.value /= 4;
  void hum.gain.modulate(renderer, Math.min(500, charge), gain);
  void tremble.modulate(renderer, charge, 2);
  await beam.scale.modulate(renderer, charge, { y: 1 });
  hum.stop();

  sounds.specout.instance(renderer);
  beamVoice.instance(renderer);
  tremble.value = 4;
  beam.alpha.value = 1;
  const start = renderer.time;
  const ray = new KintarHitbox({
    anchor: { x: 1, y: 0 },
    metadata: { absorb: true, bullet: true, damage: DAMAGE, shootable: true },
    size: { x: 1000, y: 40 },
  });
  const pulse = () => {
    beam.scale.y = sineWaver(start, 800, 0.8, 1);
    renderer.shake.value = 6;
  };
  beam.attach(ray);
  beam.on('tick', pulse);
  group.gravity.x = side / 10;
  await renderer.pause(fire);

  // The pulse sets the shake back to 6 at each tick, so it has to end before the shake can fade.
  beam.off('tick', pulse);
  beam.detach(ray);
  void renderer.shake.modulate(renderer, 600, 0);
  await beam.alpha.modulate(renderer, 300, 0);
  detach();
  await detached;
}

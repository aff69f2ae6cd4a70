/*
 * Makes the heart keep moving, with spears that follow it while they fade in and then fly
 * straight. The loop starts each shot without waiting for it, so several run at once, and the
 * attack ends when the last spear is detached.
 */
import { sounds } from '#assets';
import { nrtBoxTo, pastBox, screenCheck, type Turn } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import { notesOn } from '../../../captain/notes';
import { redspear } from '../../red-spear';

const SPEARS = 20;
const SPEED = 5;

/** A spear turns once round itself until it points at the heart, and then it flies there. */
async function shoot(turn: Turn): Promise<void> {
  const { position } = pastBox(20, rng.attack.int(3));
  const spear = redspear({ alpha: 0, position });
  const aside = new KintarValue(360);
  const look = () => {
    spear.rotation.value = position.angleTo(battler.SOUL.position) - aside.value;
  };
  // Gives the spear its angle before it is sent, without waiting for a tick.
  look();
  spear.on('tick', look);
  const { detach, detached } = turn.send(spear, true, null);
  sounds.appear.instance(renderer);
  void spear.alpha.modulate(turn, 800, 1);
  await aside.modulate(turn, 800, 0, 0);
  // From here the angle is fixed. The velocity is taken from it once, so a heart that moves on can
  // get out of the way.
  spear.off('tick', look);
  spear.velocity.set(KintarMath.ray(spear.rotation.value, SPEED));
  spear.on('tick', () => {
    if (screenCheck(spear, 20)) detach();
  });
  sounds.arrow.instance(renderer);
  await detached;
}

export async function aim(turn: Turn): Promise<void> {
  await nrtBoxTo(120, 120);
  const { speed } = notesOn(battler.volatile[0]);
  const spears: Promise<void>[] = [];
  for (let count = 0; count < SPEARS; count++) {
    spears.push(shoot(turn));
    // A lower speed widens the gap: 650 ms at 1, 1300 ms at 0.5.
    await turn.pause(650 / speed);
  }
  await Promise.all(spears);
}

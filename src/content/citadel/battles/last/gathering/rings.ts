// Zimble's box with no way out, and rings that close round it.
import { commonPatterns, faces } from '#content/common';
import { wait } from '#content/common/stage';
import type { KintarValue } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { laughAloud, look } from './flower';
import type { Action, Cue } from './stage';

const BOX = { size: 12, x: 160, y: 170 };

/** Opens a box with just enough room for a heart. */
export function openBox(): void {
  const { SOUL, alpha, box } = battler;
  box.position.set(BOX);
  box.size.set(BOX.size);
  SOUL.position.set(BOX);
  alpha.value = SOUL.alpha.value = 1;
  battler.dodging = true;
}

/** Plays cues in a pause of the attack: the heart is hidden and safe meanwhile. */
export const between =
  (...cues: Cue[]): Action =>
  async stage => {
    const { alpha } = battler.SOUL;
    battler.dodging = false;
    alpha.value = 0;
    await stage.play(cues);
    alpha.value = 1;
    battler.dodging = true;
  };

/** The HP that the player has left after the four rings. */
export const LAST = 1;

async function close(ring: KintarValue, damage: number): Promise<void> {
  await ring.modulate(renderer, 500, 0);
  battler.invulnerable = 0;
  battler.damage(damage, { cannotKill: true, countHit: false, modifier: 0 });
  await ring.modulate(renderer, 5000, 10);
  ring.value = 10;
}

/** Four rings close, one after the other. There is no way out of them. */
export const rings: Action = async stage => {
  const { n } = SAVE.data;
  const appear = (angle: number) => commonPatterns.zimble.ring({ angle, harmful: false });
  const quarter = Math.floor(n.hp / 4);
  let ring = appear(90);
  await wait(2000);
  await between(['zimble', 'friend68'])(stage);
  for (const next of [-90, 90, -90, undefined]) {
    laughAloud();
    void close(ring, next === undefined ? n.hp - LAST : quarter);
    await wait(250);
    if (next !== undefined) ring = appear(next);
    await wait(1250);
  }
  n.hp = LAST;
};

/** The fifth would be the end. Something drives it back. */
export const lastRing: Action = async stage => {
  const ring = commonPatterns.zimble.ring({ angle: 90, ms: 2000, rescue: true, scale: 1.5 });
  await wait(2750);
  await ring.modulate(renderer, 3500, 0.3);
  ring.value = 0.3;
  void stage.bundle?.struggle.modulate(renderer, 2000, 0.05);
  await wait(1000);
  faces.zimbleLaugh.reset();
  look('plain')(stage);
  await wait(1500);
};

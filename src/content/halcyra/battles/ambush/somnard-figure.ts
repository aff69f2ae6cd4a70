// Somnard, the knight, sleeps in his bed, standing up. In the light he shakes, and blinks.
import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { result } from './hooks';
import type { Notes } from './somnard';

/** How hard Somnard shakes, from 0 to 1; nothing while he is asleep. */
function fright({ vars = {} }: BattleEntry): number | undefined {
  // The notes are copied into `vars` only when the battle starts, so any of them may still be
  // missing here.
  const notes = vars as Partial<Notes>;
  // Undefined means asleep, while 0 means awake but calm, and the two are treated differently
  // below.
  return notes.result === result.shocked ? notes.shakeFactor?.value : undefined;
}

/**
 * Puts the knight together from his parts and lets him move by himself: two tick handlers read the
 * notes in `entry` again each time, so a change of mood shows without anybody calling the figure.
 */
export function sleeper(entry: BattleEntry): KintarSprite {
  const playing = { active: true };
  const ball = new KintarAnimation({
    ...playing,
    anchor: 0,
    position: { x: 8, y: 62 },
    resources: content.ibcSomnardArmball,
  });
  const arm = new KintarSprite({
    frames: [content.ibcSomnardArmstaff],
    objects: [ball],
    position: { x: -77, y: -85 },
  });
  const eyes = new KintarAnimation({
    ...playing,
    position: { x: -18, y: -66 },
    resources: content.ibcSomnardEyes,
  });
  const fur = new KintarAnimation({
    ...playing,
    position: { x: -28, y: -55 },
    resources: content.ibcSomnardDragonfur,
  });
  const base = new KintarSprite({
    anchor: FEET,
    frames: [content.ibcSomnardBase],
    objects: [eyes, fur],
  });
  const pillow = new KintarAnimation({ position: { x: -23, y: -111 }, resources: content.ibcSomnardHeadpiece });
  const mouth = new KintarAnimation({
    ...playing,
    position: { x: -12, y: -60 },
    resources: content.ibcSomnardMouthpiece,
  });
  const figure = new KintarSprite({ objects: [arm, base, pillow, mouth] });

  eyes.on('tick', () => {
    const fear = fright(entry);
    eyes.extrapolate = fear === undefined;
    // Somnard has never opened them so wide.
    eyes.scale.y = 1 + (fear ?? 0);
    const frames = content.ibcSomnardEyes.data.value?.frames;
    if (fear === undefined || !frames) return;
    // The factor falls from 2 to 0.25 as fear rises from 0 to 1, so at full fright a frame lasts
    // an eighth as long as when he is awake and calm.
    eyes.duration = Math.round((frames[eyes.index].duration / KintarMath.FRAME) * (2 - 1.75 * fear));
  });

  // The time at which the pillow moves next; 0 means that none has been chosen yet.
  let next = 0;
  figure.on('tick', () => {
    const fear = fright(entry);
    if (pillow.active) {
      // Stopped at this frame, so one `enable` gives a single short movement and not a loop.
      if (pillow.index === 2) pillow.reset();
    } else if (next === 0) {
      // Asleep he waits 2000 to 7000 on the renderer's clock. Awake it is 4000 to 14000 at no
      // fear, and 500 to 1750 at full fear.
      const pace = fear === undefined ? 1000 : 2000 - 1750 * fear;
      next = renderer.time + (2 + 5 * Math.random()) * pace;
    } else if (renderer.time >= next) {
      next = 0;
      pillow.enable();
    }
    // Drawn anew for each axis, up to half a unit either way at full fear. Asleep it gives 0,
    // which also puts the figure back in its place.
    const shake = () => (fear ?? 0) * (Math.random() - 0.5);
    figure.offsets[0].set(shake(), shake());
  });
  return figure;
}

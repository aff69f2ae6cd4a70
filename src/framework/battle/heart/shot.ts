// The yellow heart's shots.
import { content, sounds } from '#assets';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { renderer } from '#game/core';
import { reached } from '../../effects/reached';
import { isShootable } from '../bullet';
import { SOUL } from '../heart-state';
import { attachToHeartLayer, detachFromHeartLayer } from './heart-layer';

/** The ticks from one shot to the next. */
const PAUSE = 4;

/**
 * A press during the pause is dropped, not kept for later.
 */
export function pullTrigger(): void {
  const { metadata } = SOUL;
  if (metadata.shot_tick === 0) metadata.shot_tick = PAUSE;
}

/** Shoots if the trigger has been pulled. */
export function shoot(): void {
  const { metadata } = SOUL;
  // The old value is compared while the counter goes down. Only 4 gets past this line and fires;
  // 3, 2 and 1 merely run out, so the trigger works again for the fourth tick after a shot.
  if (metadata.shot_tick === 0 || metadata.shot_tick-- < PAUSE) return;
  sounds.heartshot.instance(renderer);
  const flash = new KintarAnimation({ active: true, anchor: { x: 0 }, resources: content.ibuYellowShot });
  const shot = new KintarHitbox({
    anchor: { x: 0, y: -0.75 },
    objects: [flash],
    position: SOUL.position,
    priority: SOUL.priority.value + 1,
    scale: 0.5,
    size: { x: 2, y: 20 },
    velocity: { y: -8 },
  });
  shot.on('tick', () => {
    if (reached(flash, 5)) flash.disable();
    if (shot.y < 0 || strikes(shot)) spend(shot);
  });
  // `calmHeart` finds the shots still in flight through this list.
  metadata.shot_obj.push(shot);
  attachToHeartLayer(shot);
}

/** Hits what the shot touches. Tells whether something has stopped it. */
function strikes(shot: KintarHitbox): boolean {
  for (const target of renderer.detect(shot, ...renderer.calculate('menu', isShootable))) {
    if (target.metadata.absorb) sounds.swallow.instance(renderer);
    target.fire('shot', 0, 0);
    // With `scissors` a target gets its event but lets the shot fly on to others, and may be
    // struck again in the next tick.
    if (!target.metadata.scissors) return true;
  }
  return false;
}

function spend(shot: KintarHitbox): void {
  const { shot_obj } = SOUL.metadata;
  const index = shot_obj.indexOf(shot);
  // For a shot that is no longer listed, splicing at -1 would drop the last of the others.
  if (index !== -1) shot_obj.splice(index, 1);
  detachFromHeartLayer(shot);
}

// The cyan heart: its target, and the leap there.
import { sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { renderer } from '#game/core';
import { quickshadow } from '../../effects/quickshadow';
import { battleBox } from '../box-state';
import { heartSprite, SOUL, shadow } from '../heart-state';
import { battle } from '../state';
import { attachToHeartLayer, detachFromHeartLayer } from './heart-layer';
import { aims } from './steering';

/** The ticks that the target takes to appear, and those of a leap. */
const FADE = 9;
const LEAP = 3;

/** Shows the target while the heart can leap. */
export function showTarget(): void {
  const { metadata } = SOUL;
  if (battle.dodging && SOUL.alpha.value > 0 && aims()) {
    metadata.cyanShadowTick = Math.min(metadata.cyanShadowTick + 1, FADE);
    if (!metadata.cyanShadowVisible) {
      metadata.cyanShadowVisible = true;
      shadow.position.set(SOUL.position);
      if (metadata.cyanShadowInner) battleBox.front.attach(shadow);
      else attachToHeartLayer(shadow);
    }
  } else {
    metadata.cyanShadowTick = Math.max(metadata.cyanShadowTick - 1, 0);
    if (metadata.cyanShadowTick === 0 && metadata.cyanShadowVisible) {
      metadata.cyanShadowVisible = false;
      metadata.cyanShadowInner = false;
      detachFromHeartLayer(shadow);
    }
  }
  const shown = metadata.cyanShadowTick / FADE;
  shadow.alpha.value = shown;
  shadow.scale.set(1.5 - shown);
}

export function beginLeap(): void {
  const { metadata, position } = SOUL;
  if (metadata.cyanLeap || (shadow.x === position.x && shadow.y === position.y)) return;
  metadata.cyanLeap = true;
  metadata.cyanLeapTick = 0;
}

/** Takes the heart further on its leap. Tells whether it is still in the air, where nothing can hit it. */
export function leap(): boolean {
  const { metadata, position } = SOUL;
  const { cyanLeapFrom: from, cyanLeapTo: to } = metadata;
  if (!metadata.cyanLeap) return false;
  if (metadata.cyanLeapTick === 0) {
    from.set(position);
    to.set(shadow.position);
    sounds.arrow_leap.instance(renderer);
  }
  if (++metadata.cyanLeapTick >= LEAP) {
    position.set(to);
    metadata.cyanLeap = false;
    return false;
  }
  const way = metadata.cyanLeapTick / LEAP;
  position.set(from.x + (to.x - from.x) * way, from.y + (to.y - from.y) * way);
  leaveEcho();
  return true;
}

/** Leaves an image of the heart behind that fades away. */
export function leaveEcho(position: PlainPoint = SOUL.position, opacity = 0.4): void {
  const { cyanLeapEcho, layer } = SOUL.metadata;
  const echo = quickshadow(heartSprite, {
    divisor: 10 / 9,
    minimum: 0,
    opacity,
    parent: layer ?? 'menu',
    position,
    stop(echo) {
      if (echo.alpha.value >= 0.2) return false;
      const index = cyanLeapEcho.indexOf(echo);
      if (index !== -1) cyanLeapEcho.splice(index, 1);
      return true;
    },
  });
  echo.tint = heartSprite.tint;
  // Without costly effects there is none.
  if (echo.frames.length) cyanLeapEcho.push(echo);
}

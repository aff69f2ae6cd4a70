// All that the heart is doing at a moment, for scenes in which time is turned back to it.
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { line } from '../box-state';
import { newDeeds, SOUL, shadow } from '../heart-state';
import { battle } from '../state';
import { showBlast } from './blast';
import { attachToHeartLayer, detachFromHeartLayer } from './heart-layer';
import { leaveEcho } from './leap';

/** Notes all that the heart is doing. Its color isn't among it: that is the scene's to know. */
export function captureHeart() {
  const { metadata, position, velocity } = SOUL;
  const { amount: _, pos, ...lines } = line;
  return {
    cyanLeap: metadata.cyanLeap,
    cyanLeapEcho: metadata.cyanLeapEcho.map(({ alpha, x, y }) => ({ alpha: alpha.value, x, y })),
    cyanLeapFrom: metadata.cyanLeapFrom.value(),
    cyanLeapTick: metadata.cyanLeapTick,
    cyanLeapTo: metadata.cyanLeapTo.value(),
    cyanShadow: shadow.position.value(),
    cyanShadowTick: metadata.cyanShadowTick,
    cyanShadowVisible: metadata.cyanShadowVisible,
    hp: SAVE.data.n.hp,
    invulnerable: battle.invulnerable,
    lines: { ...lines, pos: { ...pos } },
    orangeFactors: [...metadata.orangeFactors],
    orangeTick: metadata.orangeTick,
    velocityY: velocity.y,
    x: position.x,
    y: position.y,
  };
}

export type HeartMoment = ReturnType<typeof captureHeart>;

/** Takes away the images that leaps have left behind. */
function dropEchoes(): void {
  for (const echo of SOUL.metadata.cyanLeapEcho.splice(0)) {
    detachFromHeartLayer(echo);
    // An image that was left in this tick joins the picture only at its end.
    void renderer.post().then(() => detachFromHeartLayer(echo));
  }
}

function showReticle(shown: boolean): void {
  const { metadata } = SOUL;
  if (shown !== metadata.cyanShadowVisible) (shown ? attachToHeartLayer : detachFromHeartLayer)(shadow);
  metadata.cyanShadowVisible = shown;
}

/** Lets the heart go on from a moment that was noted. */
export function restoreHeart(moment: HeartMoment): void {
  const { metadata, position, velocity } = SOUL;
  dropEchoes();
  for (const echo of moment.cyanLeapEcho) leaveEcho(echo, echo.alpha);
  metadata.cyanLeap = moment.cyanLeap;
  metadata.cyanLeapFrom.set(moment.cyanLeapFrom);
  metadata.cyanLeapTick = moment.cyanLeapTick;
  metadata.cyanLeapTo.set(moment.cyanLeapTo);
  metadata.cyanShadowTick = moment.cyanShadowTick;
  showReticle(moment.cyanShadowVisible);
  shadow.position.set(moment.cyanShadow);

  SAVE.data.n.hp = moment.hp;
  battle.invulnerable = moment.invulnerable;
  Object.assign(line, moment.lines, { pos: { ...moment.lines.pos } });

  showBlast(moment.orangeTick !== 0);
  metadata.orangeFactors = [...moment.orangeFactors];
  metadata.orangeTick = moment.orangeTick;
  velocity.y = moment.velocityY;
  position.set(moment.x, moment.y);
}

/**
 * Ends all that the heart is doing, whatever its color. The time of a blast still runs out, though nobody sees it anymore.
 */
export function calmHeart(): void {
  const { metadata, velocity } = SOUL;
  const { orangeTick } = metadata;
  dropEchoes();
  showReticle(false);
  showBlast(false);
  metadata.shot_obj.forEach(detachFromHeartLayer);
  Object.assign(metadata, newDeeds(), { orangeTick });
  line.reset();
  line.iterations = 0;
  velocity.y = 0;
}

// The orange heart's blast: a ring that grows around it, and hits what can be shot at.
import { sounds } from '#assets';
import { KintarPoint } from '#engine/core';
import { renderer } from '#game/core';
import { shake } from '../../effects/screen';
import { isShootable } from '../bullet';
import { SOUL } from '../heart-state';

/** The ticks of a blast, and those for which it slows the heart down. */
const BLAST = 15;
const SLOW = 60;

const slowDown = () => SOUL.metadata.orangeFactors.push(SLOW);

export function beginBlast(): void {
  const { metadata } = SOUL;
  if (metadata.orangeTick !== 0) return;
  metadata.orangeTick = BLAST;
  slowDown();
}

/** Shows the ring of a blast around the heart, or takes it away. */
export function showBlast(shown: boolean): void {
  const { orangeFilter: bloom, orangeGraphics: ring } = SOUL.metadata;
  SOUL.area = shown ? renderer.area : undefined;
  SOUL.filters = SOUL.filters.filter(filter => filter !== bloom);
  ring.removeFromParent();
  if (!shown) return;
  SOUL.filters.push(bloom);
  SOUL.container.addChild(ring);
}

/** Takes the blast one tick on. */
export function blast(): void {
  const { metadata } = SOUL;
  const { orangeFilter: bloom, orangeGraphics: ring } = metadata;
  if (metadata.orangeTick === 0) return;
  if (metadata.orangeTick === BLAST) {
    showBlast(true);
    if (metadata.orangeShake) void shake();
    sounds.boom_orange.instance(renderer);
    slowDown();
  }
  const left = --metadata.orangeTick;
  ring.clear();
  if (left === 0) {
    showBlast(false);
    return;
  }
  bloom.bloomScale = left / BLAST;
  if (left > 2) spread(BLAST + 2 - left);
}

function spread(step: number): void {
  const radius = 4 * step;
  const alpha = Math.max(1 - step / 10, 0);
  SOUL.metadata.orangeGraphics.circle(0, 0, radius - 1).stroke({ alpha, color: 0xffffff, width: 2 });
  const middle = new KintarPoint(SOUL.calculate().polygon.pos);
  for (const target of renderer.calculate('menu', isShootable)) {
    const { x, y } = target.polygon.pos;
    const distance = middle.extentOf(x, y);
    if (distance < radius) target.fire('shot', middle.angleTo(x, y), distance);
  }
}

/** The heart gets over its blasts, one tick at a time. */
export function recover(): void {
  const { metadata } = SOUL;
  if (metadata.orangeFactors.length)
    metadata.orangeFactors = metadata.orangeFactors.map(ticks => ticks - 1).filter(ticks => ticks > 0);
}

// The cross of fire that a bomb leaves.
import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { reached } from '#framework';
import { renderer } from '#game/core';
import { DAMAGE } from './thrown';

const isInReach = ({ metadata }: KintarHitbox) => Boolean(metadata.shootable && !metadata.bombignore);

/** Lets a blast go out from something. Done when it is over. */
export async function blast(center: KintarHitbox): Promise<void> {
  const core = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbExBombBlastCore });
  center.attach(core, arm({ x: 10, y: 1000 }, burn), arm({ x: 1000, y: 10 }, clear), ...[0, 90, 180, 270].map(ray));
  await renderer.when(() => reached(core, 7));

  function ray(rotation: number): KintarAnimation {
    const picture = new KintarAnimation({
      anchor: { x: -1, y: 0 },
      position: core.position.endpoint(rotation, 5),
      resources: content.ibbExBombBlastRay,
      rotation,
    });
    picture.on('tick', () => {
      picture.index = core.index;
    });
    return picture;
  }
}

/** It hurts for a moment only, and reaches one thing after the other as long as it is seen. */
function arm(size: PlainPoint, act: (target: KintarHitbox) => void): KintarHitbox {
  const arm = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: DAMAGE }, size });
  arm.on('render', () => {
    arm.metadata.bullet = false;
    const [target] = renderer.detect(arm, ...renderer.calculate('menu', isInReach));
    if (target && !target.metadata.bombexempt) act(target);
  });
  return arm;
}

/** The upright arm hits things like a shot that comes from infinitely far away. */
function burn(target: KintarHitbox): void {
  if (!target.metadata.blastable) target.fire('shot', 0, Infinity);
}

/** The arm across the screen also removes `blastable` things. */
function clear(target: KintarHitbox): void {
  if (!target.metadata.blastable) {
    burn(target);
    return;
  }
  target.alpha.value = 0;
  target.metadata.shootable = target.metadata.bullet = false;
}

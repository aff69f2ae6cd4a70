// How the spears of three colors come to the heart; blue ones just fly straight.
import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarRenderer } from '#engine/scene';
import { battler, quickshadow } from '#framework';
import { renderer } from '#game/core';
import type { Spear } from './spear';

/** The frames of the green one while it fades, and of the purple one once it is through. */
const FADED = 5;
const THROUGH = 6;
/** The length of its picture, which a portal swallows bit by bit. */
const LENGTH = 25;

/** What a spear does in each tick. */
type Flight = () => void;

/** A green one fades on its way and glides through the heart as a ghost of itself. */
export function vanish(spear: Spear): Flight {
  const { sprite } = spear;
  let fading = false;

  function haunt(opacity: number): void {
    if (KintarRenderer.fancy) {
      const shadow = quickshadow(sprite, { minimum: 0.001, opacity, stop: () => spear.done });
      shadow.priority.value = 2;
    } else if (!sprite.alpha.task) sprite.alpha.value = opacity;
  }

  return () => {
    const left = spear.distance();
    if (!fading && left < 96) {
      fading = true;
      sprite.index = FADED;
      void sprite.alpha.modulate(renderer, 200, 0);
    }
    const { passed } = spear;
    if (passed && left > 48) spear.finish(true);
    else if (fading) haunt(KintarMath.remap_clamped(left, 0.4, 0, passed ? 14 : 28, passed ? 48 : 96));
  };
}

/** Opens one at the spear's head, until the spear is gone. */
function openPortal({ over, sprite }: Spear): KintarAnimation {
  const portal = new KintarAnimation({
    active: true,
    anchor: { x: 1, y: 0 },
    position: sprite.position,
    priority: 20,
    resources: content.ibbArrowportal,
    rotation: sprite.rotation,
    scale: 0.5,
  });
  renderer.attach('menu', portal);
  battler.garbage.push(['menu', portal]);
  void over.then(() => renderer.detach('menu', portal));
  return portal;
}

/** A purple one goes into a portal, and comes out of it later. */
export function warp(spear: Spear): Flight {
  const { speed, sprite } = spear;
  const { subcrop } = sprite;
  let portal: KintarAnimation | undefined;
  let wait = 24 + 3000 / speed / KintarMath.FRAME;

  function goIn(portal: KintarAnimation): void {
    wait--;
    // Head first.
    subcrop.right = Math.min(subcrop.right + speed, LENGTH);
    if (subcrop.right === LENGTH) sprite.alpha.value = portal.alpha.value = 0;
    if (wait > 0) return;
    sprite.index = THROUGH;
    subcrop.right = 0;
    subcrop.left = LENGTH;
    sprite.alpha.value = portal.alpha.value = 1;
    portal.rotation.value += 180;
    spear.fly(speed / 2);
  }

  function comeOut(portal: KintarAnimation): void {
    subcrop.left = Math.max(subcrop.left - speed, 0);
    if (subcrop.left > 0) return;
    renderer.detach('menu', portal);
    spear.fly(speed);
  }

  return () => {
    if (!portal) {
      if (spear.distance() >= 72) return;
      spear.fly(0);
      portal = openPortal(spear);
    }
    if (wait > 0) goIn(portal);
    else if (subcrop.left > 0) comeOut(portal);
  };
}

/** A yellow one swings round the heart and comes back from behind. */
export function swing(spear: Spear): Flight {
  const { speed, sprite, target } = spear;
  let turning = false;
  return () => {
    const left = spear.distance();
    if (turning || left >= 40) return;
    turning = true;
    spear.fly(0);
    const ahead = sprite.position.angleTo(target);
    const room = left / 0.8 - left;
    const end = target.endpoint(ahead, left + room);
    const bend = sprite.position
      .add(end)
      .divide(2)
      .endpoint(ahead - 90, (2 * left + room) * 0.8);
    void sprite.position.modulate(renderer, 400, bend, end).then(() => {
      if (spear.done) return;
      spear.active = true;
      spear.fly(-speed);
    });
  };
}

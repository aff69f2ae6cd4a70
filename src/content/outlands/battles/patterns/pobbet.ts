// The gunner's attacks: it takes the heart between four shots, or shoots into the box from all around.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, type Launched, pastBox, type SequenceState, trail } from '#content/common';
import { KintarMath } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { launch } from './launch';

const SPEED = 7;

/** How long a line or cross-hair is seen in full before the shot, in milliseconds. */
const WARNING = 400;

/** How far it aims to the left of somebody who has praised its aim, and how much longer it takes over each shot. */
const [ASIDE, LEISURE] = [25, 1.5];

/** Begins one of the gunner's attacks; who has challenged it gets nearly twice as many shots. */
export function pobbet(fast = false, polite = false): Promise<void> {
  const aside = polite ? ASIDE : 0;
  const pace = polite ? LEISURE : 1;
  return battler.pattern('pobbet', [false, true])
    ? surround((fast ? 1200 : 2200) * pace, aside)
    : snipe((fast ? 800 : 1500) * pace, aside);
}

/** A cartridge that points along its way. */
const cartridge = (position: { x: number; y: number }, angle: number): Launched =>
  launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbLiteralBullet] })],
    position,
    rotation: angle + 90,
    scale: 0.25,
    size: 20,
  });

function surround(pause: number, aside: number): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    const { SOUL } = battler;
    const target = SOUL.position
      .subtract(20)
      .clamp({ x: box.x1, y: box.y1 }, { x: box.x2 - 40, y: box.y2 - 40 })
      .add(rng.attack.next() * 40 - aside, rng.attack.next() * 40);
    const crosshair = new KintarSprite({
      alpha: 0,
      anchor: 0,
      frames: [content.ibbCrosshair],
      position: target,
      priority: -10,
      scale: 0.4,
    });
    // The shots go on beyond the cross-hair, right through the box.
    const lanes = [45, 135].map(
      rotation =>
        new KintarRectangle({
          alpha: 0,
          anchor: 0,
          fill: 0xffffff,
          position: target,
          priority: -10,
          rotation,
          size: { x: 300, y: 2 },
        }),
    );
    battler.bullets.attach(crosshair, ...lanes);
    const fire = async () => {
      await Promise.all([
        crosshair.scale.modulate(renderer, 300, 0.25, 0.25, 0.25),
        crosshair.alpha.modulate(renderer, 300, 0.7, 0.7, 0.7),
        ...lanes.map(({ alpha }) => alpha.modulate(renderer, 300, 0.3)),
      ]);
      await renderer.pause(WARNING);
      battler.bullets.detach(...lanes);
      if (!state.b) return;
      sounds.node.instance(renderer).rate.value = 1.2;
      await Promise.all(
        [0, 1, 2, 3].map(side => {
          const angle = 45 + 90 * side;
          const { bullet, detach, detached } = cartridge(target.endpoint(angle + 180, 100), angle);
          stoppers.push(detach);
          bullet.velocity.set(KintarMath.ray(angle, SPEED));
          let inside = false;
          bullet.on('tick', () => {
            const outside = boxCheck(bullet.position, 10);
            if (inside && outside) detach();
            inside ||= !outside;
            trail(bullet);
          });
          return detached;
        }),
      );
      await Promise.all([
        crosshair.scale.modulate(renderer, 300, 0.4, 0.4, 0.4),
        crosshair.alpha.modulate(renderer, 300, 0),
      ]);
      battler.bullets.detach(crosshair);
    };
    fire();
    await renderer.pause(pause);
  });
}

function snipe(pause: number, aside: number): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    const { position } = pastBox(10);
    const angle = position.angleTo(box.x + rng.attack.next() * 20 - 10 - aside, box.y + rng.attack.next() * 20 - 10);
    shoot(position, angle, stoppers, state);
    await renderer.pause(pause);
  });
}

/** A line shows where the shot will go. */
async function shoot(
  position: { x: number; y: number },
  angle: number,
  stoppers: (() => void)[],
  state: SequenceState,
): Promise<void> {
  const line = new KintarRectangle({
    alpha: 0.7,
    anchor: { x: -1, y: 0 },
    fill: 0xffffff,
    position,
    priority: -5,
    rotation: angle,
    size: { x: 0, y: 4 },
  });
  battler.bullets.attach(line);
  const { bullet, detach } = cartridge(position, angle);
  stoppers.push(detach);
  sounds.arrow.instance(renderer).rate.value = 0.75;
  await line.size.modulate(renderer, 600, { x: 200 }, { x: 200 }, { x: 200 });
  await renderer.pause(WARNING);
  if (!state.b) return;
  sounds.node.instance(renderer).rate.value = 1.2;
  bullet.velocity.set(KintarMath.ray(angle, SPEED));
  bullet.on('tick', () => {
    if (boxCheck(bullet.position, 20)) detach();
    else trail(bullet);
  });
  line.alpha.value = 1;
  await line.alpha.modulate(renderer, 400, 0.75, 0);
  battler.bullets.detach(line);
}

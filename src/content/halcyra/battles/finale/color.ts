// The heart's color is changed on stage, with all that belongs to it.
import { content, sounds } from '#assets';
import { screenCheck } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { battler, reached } from '#framework';
import { renderer } from '#game/core';

/** A shine flies to the middle, and fades. */
function shine(from: KintarAnimation, side: number, fall: number): void {
  const light = new KintarAnimation({
    active: true,
    anchor: 0,
    position: from.position,
    resources: content.ibbExShine,
    velocity: { x: -side * (0.8 + 0.4 * Math.random()), y: fall },
  });
  light.on('tick', () => {
    light.alpha.value *= 0.95;
    if (screenCheck(light.position, 10)) renderer.detach('menu', light);
  });
  renderer.attach('menu', light);
}

/** A sparkler rises beside the box, pauses to let off its light, and goes on. Done when it has. */
function launch(side: -1 | 1): Promise<void> {
  const sparkler = new KintarAnimation({
    anchor: { x: 0 },
    position: { x: 160 + 50 * side, y: 240 },
    resources: content.ibbExTiny3,
    scale: 0.5,
    velocity: { y: -4 },
  });
  return new Promise(done => {
    let isLit = false;
    async function light(): Promise<void> {
      sparkler.enable();
      await renderer.when(() => reached(sparkler, 2));
      sounds.sparkle.instance(renderer).rate.value = 0.69;
      for (let ray = -3; ray <= 3; ray++) shine(sparkler, side, 0.2 * ray);
      done();
    }
    sparkler.on('tick', () => {
      const { velocity, y } = sparkler;
      if (y < 0) renderer.detach('menu', sparkler);
      else if (y < 144) {
        if (velocity.y > -4) velocity.y -= 0.2;
      } else if (y < 164) {
        if (isLit) return;
        isLit = true;
        void light();
      } else if (y < 200 && velocity.y < -1) velocity.y += 0.2;
    });
    renderer.attach('menu', sparkler);
  });
}

/** Makes the heart yellow, which shoots, or orange, which pushes things away. */
export async function switchColor(orange = false): Promise<void> {
  await Promise.all([launch(-1), launch(1)]);
  await renderer.pause(3500);
  const { SOUL } = battler;
  SOUL.metadata.color = orange ? 'orange' : 'yellow';
  const pulse = new KintarAnimation({
    alpha: 0.8,
    anchor: 0,
    resources: orange ? content.ibuOrangeSOUL : content.ibuYellowSOUL,
    scale: 0.5,
  });
  SOUL.attach(pulse);
  sounds.bell.instance(renderer);
  await Promise.all([pulse.scale.modulate(renderer, 500, 1, 1), pulse.alpha.modulate(renderer, 500, 1, 0)]);
  SOUL.detach(pulse);
  await renderer.pause(850);
}

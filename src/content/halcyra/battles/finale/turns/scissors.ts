// Scissors float along the upper edge of the box. Six good shots, and they cut a cable.
import { content, sounds } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { box, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { dancerOf } from '../figure';
import type { ShowAnswer } from '../vars';

/** The shots that it takes, and the ticks in which they don't feel another one. */
const SHOTS = 6;
const REST = 15;

/** Shows the scissors. Gives a function that takes them away, a second later or when they have cut a cable. */
export function scissors({ vars, volatile: entry }: ShowAnswer): () => Promise<void> {
  const start = renderer.time;
  const { pose } = dancerOf(entry);
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbScissors] });
  const target = new KintarHitbox({
    anchor: 0,
    metadata: { bombignore: true, scissors: true, shootable: true },
    objects: [picture],
    size: 18,
  });
  let rest = 0;
  let isCut = false;
  const float = () => {
    const side = sineWaver(start, 6000, -1, 1, 0.125);
    target.position.set(box.x + 0.4 * box.sx * side, box.y1 + 0.4 * box.sy * sineWaver(start, 3000, -1, 1, 0.125));
    target.scale.y = 1 - 0.5 * side * side;
    picture.tint = KintarImageUtils.gradient(0x00ff00, 0xcc3300, Math.min(vars.wireprogress, 1));
  };
  target.on('tick', () => {
    rest--;
    float();
  });
  target.on('shot', () => {
    if (rest > 0 || isCut) return;
    rest = REST;
    sounds.bell.instance(renderer);
    ring(target, picture.tint);
    vars.wireprogress += 1 / SHOTS;
    // Sixths don't add up to a whole.
    if (vars.wireprogress < 1 - 1e-6) return;
    vars.wireprogress = 1;
    isCut = true;
    renderer.detach('menu', target);
    // The fewer cables are left, the less Vexalon sways.
    const pace = Math.max((vars.wires - 1) / 8, 0);
    void pose.tickSpeed.modulate(renderer, 500, pace).then(() => {
      if (pace === 0) pose.doTick = false;
    });
  });
  float();
  renderer.attach('menu', target);
  return async () => {
    const end = renderer.time + 1000;
    await renderer.when(() => isCut || renderer.time >= end);
    renderer.detach('menu', target);
  };
}

/** A hit is seen as a growing image of them. */
function ring(target: KintarHitbox, tint: number | undefined): void {
  const image = new KintarSprite({ anchor: 0, frames: [content.ibbScissors], tint });
  target.attach(image);
  void image.alpha.modulate(renderer, 500, 0);
  void image.scale.modulate(renderer, 500, 2).then(() => target.detach(image));
}

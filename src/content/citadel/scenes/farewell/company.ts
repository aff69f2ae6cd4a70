// Until Tavrin lets them go, he has everybody with him.
import { smallLight } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import type { Tavrin } from './stage';

/** As the lanterns are. */
const colors = [0xffe9b0, 0xffb46b, 0x9df0d0, 0xff9c9c, 0xa9d8ff];
const COUNT = 15;
/** How far they go around him, and how long that takes. */
const orbit = { x: 40, y: 14, height: 14, ms: 24_000 };

/**
 * Gathers everybody around Tavrin, each as a light that circles him. If they are afraid of the player, they stay behind
 * his back.
 */
export function gatherAround(tavrin: Tavrin): KintarObject {
  const areAfraid = haveAllFled();
  const start = renderer.time;
  const lights = KintarUtils.populate(COUNT, index => {
    const light = smallLight({ x: 0, y: 0 }, index / COUNT, colors[index % colors.length]);
    light.scale.set(index % 3 ? 0.75 : 1);
    return light.on('tick', () => {
      const angle = 2 * Math.PI * (index / COUNT + (renderer.time - start) / orbit.ms);
      const near = Math.sin(angle);
      light.position.set(orbit.x * Math.cos(angle), orbit.y * (areAfraid ? -Math.abs(near) : near) - orbit.height);
    });
  });
  const company = new KintarObject({ objects: lights, priority: 1 });
  return company.on('tick', () => company.position.set(tavrin.position));
}

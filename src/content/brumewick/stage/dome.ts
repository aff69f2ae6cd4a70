import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { game, renderer } from '#game/core';
import { glowAt } from './sky';

/** How far along the road each room under the dome begins. */
export const biorooms: Readonly<Record<string, number>> = {
  w_alley4: 0,
  w_bridge: 50,
  w_exit: 50,
  s_start: 50,
  s_gribb: 1050,
  s_crossroads: 1670,
  s_human: 1990,
  s_osbrick: 2310,
  s_vesto: 2630,
  s_robot: 2630,
  s_maze: 3130,
  s_dogs: 3450,
  s_lesser: 3770,
  s_spaghetti: 4090,
  s_bros: 4410,
  s_puzzle1: 4870,
  s_puzzle2: 5550,
  s_jenga: 6050,
  s_pacing: 6370,
  s_puzzle3: 6790,
  s_greater: 7110,
  s_math: 7140,
  s_secret: 7150,
  s_bridge: 7430,
  s_town1: 8430,
  s_taxi: 9430,
  s_town2: 8430,
  s_battle: 9430,
  s_exit: 10430,
};
const roadLength = 10590;

export const isUnderDome = (room: string): boolean => room in biorooms;

/** How far along the road the middle of the picture is. */
export const wayAlong = (): number => biorooms[game.room] + renderer.resolve({ x: 160, y: 120 }).x;

/** Coming out of the Outlands one sees it through their haze. */
const haze: Readonly<Record<string, number>> = { w_alley4: 1 / 2, w_bridge: 2 / 3, w_exit: 5 / 6 };

/** The dome's far side. It moves by 80 pixels while the player walks the whole road. */
export const biodome = new KintarSprite({
  anchor: { x: -1, y: 0 },
  frames: [content.iooSBiodome],
  parallax: 1,
  priority: -99999,
});
biodome.on('tick', () => {
  const { room } = game;
  if (!isUnderDome(room)) {
    renderer.detach('below', biodome);
    return;
  }
  const scale = 1 / renderer.zoom.value;
  biodome.alpha.value = haze[room] ?? 1;
  biodome.scale.set(scale);
  biodome.tint = glowAt(wayAlong());
  biodome.position.x = scale * ((-80 * wayAlong()) / roadLength - 160);
});

export function showDome(room: string): void {
  if (isUnderDome(room)) renderer.attach('below', biodome);
  else renderer.detach('below', biodome);
}

/*
 * Rents out a telescope once: after the player agrees, a black screen with a movable white spot
 * covers the room until the special key is pressed. A saved flag then leaves only a short reply
 * for later tries.
 */
import { held, type Scenes, say } from '#content/common/stage';
import { KintarPoint } from '#engine/core';
import { KintarCircle, KintarRectangle } from '#engine/scene';
import { choicer, keyState } from '#framework';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

/**
 * The lower bound is always 0, so `most` alone gives the range.
 */
const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** All that is seen is a white spot, which can be moved about. */
async function lookThrough(): Promise<void> {
  const spot = new KintarCircle({ r: 32 });
  spot.fill = 0xffffff;
  spot.scale.x = 1.25;
  spot.position = new KintarPoint({ x: 160, y: 120 });
  const tube = new KintarRectangle({ fill: 0, objects: [spot], priority: 1000, size: { x: 320, y: 240 } });
  renderer.attach('menu', tube);
  await renderer.pause(500);
  tube.on('tick', () => {
    const { x, y } = spot.position;
    // Four pixels a tick, and opposite keys cancel out. From 318, a step right gives 322, which is
    // cut to 320, so the centre of the spot stays on the screen.
    spot.position.x = clamp(x + 4 * (Number(keyState.right) - Number(keyState.left)), 320);
    spot.position.y = clamp(y + 4 * (Number(keyState.down) - Number(keyState.up)), 240);
  });
  await keys.specialKey.on('down');
  renderer.detach('menu', tube);
}

async function rentTelescope(): Promise<void> {
  const { b } = SAVE.data;
  if (b.f_state_telescope) return say(...text.telescopeZ);
  await say(...text.telescopeX());
  // The first choice, 0, accepts. Anything else returns before the flag is set, so the offer
  // stands.
  if (choicer.result !== 0) return;
  b.f_state_telescope = true;
  await lookThrough();
  // The voucher has been stamped, which its description tells from now on.
  if (b.voucher) b.f_state_voucher = true;
  return say(...text.telescopeY());
}

export const telescope = { sandinter: held(rentTelescope) } satisfies Scenes;

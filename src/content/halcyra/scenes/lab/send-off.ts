// After the show Tessop gives the player a better phone, and a goodbye that goes wrong.
import { sounds } from '#assets';
import { sayAbove } from '#content/common/stage';
import { player } from '#framework';
import { renderer } from '#game/core';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import { sitDown, type Visit } from './visit';

/**
 * Ends the visit in one of two ways: Tessop either leaves at once after a few words, or comes
 * close, goes off to work on something, returns and finally sits down.
 */
const text = halcyraText.a_halcyra.story;

/** Tessop is needed elsewhere, and goes. */
async function hurryAway({ camera, tessop }: Visit): Promise<void> {
  tessop.face = 'down';
  await renderer.pause(1650);
  tessop.face = 'left';
  await sayAbove(...text.tessop13());
  // Not awaited, so the visit can end while she is still walking; she is removed once she arrives.
  void tessop.walk(renderer, 4, { x: camera.x + 180 }).then(() => renderer.detach('main', tessop));
}

export async function sendOff(visit: Visit): Promise<void> {
  const { camera, tessop } = visit;
  player.face = 'right';
  if (isCaptainMissed()) return hurryAway(visit);
  // A point to the player's right, on the same height. Tessop stops at 40 first and then comes
  // nearer, to 30.
  const beside = (gap: number) => player.position.add(gap, 0);
  tessop.face = 'left';
  await tessop.walk(renderer, 3, beside(40));
  await renderer.pause(1250);
  await sayAbove(...text.tessop13());
  await tessop.walk(renderer, 1.5, beside(30));
  await renderer.pause(1450);
  await sayAbove(...text.tessop14);
  // Far enough from the camera's middle that the work is only heard, during the long pause, before
  // she walks back.
  await tessop.walk(renderer, 3, { x: camera.x + 180, y: player.y });
  await renderer.pause(1650);
  sounds.tessopfix.instance(renderer);
  await renderer.pause(3450);
  await tessop.walk(renderer, 3, beside(30));
  await sayAbove(...text.tessop15());
  tessop.face = 'right';
  await renderer.pause(650);
  tessop.face = 'left';
  await renderer.pause(1150);
  await sayAbove(...text.tessop16);
  void sitDown(tessop);
}

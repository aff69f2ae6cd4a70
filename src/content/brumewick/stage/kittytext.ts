import { say, still } from '#content/common/stage';
import { game, renderer } from '#game/core';
import { brumewickStates } from '../states';
import { brumewickText } from '../text';

/** Osbrick comments on a guest who has vanished into the sanctuary and come back. */
export async function kittytext(): Promise<void> {
  const state = brumewickStates.room(game.room as 's_bonehouse' | 's_osbrickroom');
  const { osbrroom1, osbrroom2, osbrroom3, osbrroom4, osbrroom5 } = brumewickText.a_brumewick;
  const remarks = [osbrroom1, osbrroom2, osbrroom3, osbrroom4, osbrroom5];
  const count = state.kitty ?? 0;
  state.kitty = count + 1;
  await still(async () => {
    await renderer.pause(600);
    await say(...(remarks[count] ?? osbrroom5));
  });
}

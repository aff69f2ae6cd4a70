// A plate of Osbrick's spaghetti stands by the road for a guest. It has stood there for a while.
import { sounds } from '#assets';
import { handsFull, held, pictureWith, receive, say } from '#content/common/stage';
import { choicer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { trueSpaghettiState } from '../../story';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

const plate = outcome.brumewick_spaghetti;
const frost = 0x9fc4ff;

export function layTable(): void {
  const food = pictureWith('spagheddy');
  if (!food) return;
  const state = trueSpaghettiState();
  food.alpha.value = state >= plate.taken ? 0 : 1;
  food.tint = state === plate.frozen ? frost : undefined;
  if (state === plate.frozen) food.disable();
  else food.enable();
}

/** It can be taken as soon as it lets go of the table. */
export const useTable = held(async () => {
  const state = trueSpaghettiState();
  if (state >= plate.taken) return say(...text.spagtable3());
  if (state === plate.frozen) return say(...text.spagtable1());
  await say(...text.spagtable2());
  if (choicer.result !== 0) return undefined;
  if (handsFull()) return say(...text.spagtableFull);
  receive('spaghetti');
  SAVE.data.n.state_brumewick_spaghetti = plate.taken;
  layTable();
  return say(...text.spagtableTaken());
});

/** Its door is missing, so it warms whatever stands nearby. */
export const useMicrowave = held(async () => {
  if (trueSpaghettiState() !== plate.frozen) return say(...text.microwave3());
  await say(...text.microwave1());
  if (choicer.result !== 0) return undefined;
  const hum = sounds.noise.instance(renderer);
  hum.rate.value = 0.4;
  await renderer.pause(1500);
  SAVE.data.n.state_brumewick_spaghetti = plate.thawed;
  layTable();
  sounds.landing.instance(renderer);
  await renderer.pause(450);
  return say(...text.microwave2);
});

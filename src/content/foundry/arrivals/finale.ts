import { evacuate } from '#content/common';
import { type Arrivals, onEntry, say } from '#content/common/stage';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { awaitCollapse } from '../scenes/finale/collapse';
import { awaitPlank } from '../scenes/finale/plank';
import { awaitRain } from '../scenes/finale/rain';
import { foundryText } from '../text';

/** Once nobody is met by chance any more, those whom a killer has left over go, too. */
async function clearOut(): Promise<void> {
  const { plot } = SAVE.data.n;
  if (plot < at.bimmHanging || plot >= at.captain || !evacuate('foundry')) return;
  await onEntry(() => say(...foundryText.a_foundry.evac));
}

/** From the plank to the way out. */
export const finale: Arrivals = {
  f_plank: awaitPlank,
  f_prespear: awaitRain,
  f_story2: clearOut,
  f_exit: awaitCollapse,
};

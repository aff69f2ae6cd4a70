import { evacuate } from '#content/common';
import { type Arrivals, say, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { comeDown } from '../scenes/dark-road/boy';
import { awaitCollapse } from '../scenes/finale/collapse';
import { resumeSong } from '../scenes/finale/hill';
import { awaitPlank } from '../scenes/finale/plank';
import { awaitRain } from '../scenes/finale/rain';
import { foundryText } from '../text';

const text = foundryText.a_foundry;

/** On the killing route Bimm speaks here. After many deaths, the residents who are left leave the area. */
async function clearOut(): Promise<void> {
  const { n } = SAVE.data;
  const words: string[] = [];
  if (isKillingRoute() && n.plot < at.bimmSpeaks) {
    n.plot = at.bimmSpeaks;
    // Well past the first flower, which would grow out of Tavrin's head.
    await still(() => comeDown(136));
    words.push(...text.genotext.bimmFinal2());
  }
  if (n.plot >= at.bimmHanging && n.plot < at.captain && evacuate('foundry')) words.push(...text.evac);
  await say(...words);
}

/** From the plank to the way out. */
export const finale: Arrivals = {
  f_plank: awaitPlank,
  f_prespear: awaitRain,
  f_story2: clearOut,
  f_battle: resumeSong,
  f_exit: awaitCollapse,
};

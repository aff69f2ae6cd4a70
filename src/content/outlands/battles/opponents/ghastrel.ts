import { content } from '#assets';
import { float } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { ZorvaneOpponent } from '#game/records';
import { dummy } from './dummy';

/** Ghastrel, who lives in the practice dummy. Nobody ever fights him; he is only seen at the end. */
export const finalghost = new ZorvaneOpponent({
  assets: new KintarInventory(content.ibcDummyFinalghost),
  flirted: dummy.flirted,
  sprite: () => float(new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcDummyFinalghost })),
});

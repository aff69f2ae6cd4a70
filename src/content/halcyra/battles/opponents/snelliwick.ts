import { content } from '#assets';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { ZorvaneOpponent } from '#game/records';

/** How Snelliwick looks after a day on which he could say no once, and after all the others. */
const face = { brave: 6, polite: 12 };

/** Snelliwick has never fought anybody. He is in the cast all the same, and has a seat for the premiere. */
export const snelliwick = new ZorvaneOpponent({
  assets: new KintarInventory(content.ibcSnelliwickBody),
  sprite: ({ sparable }) =>
    new KintarAnimation({
      anchor: FEET,
      index: sparable ? face.brave : face.polite,
      resources: content.ibcSnelliwickBody,
    }),
});

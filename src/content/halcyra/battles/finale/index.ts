// The host's second form, in his last show.
import { inventories } from '#assets';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { ZorvaneOpponent } from '#game/records';
import { halcyraText } from '../../text';
import { createHost } from './figure';
import { showAssets } from './turns';
import type { ShowNotes } from './vars';

const text = halcyraText.b_opponent_vexalon2;

export const vexalon2 = new ZorvaneOpponent({
  acts: [['check', () => text.act_check()]],
  assets: new KintarInventory(inventories.avVexalon, showAssets),
  ghost: true,
  hp: 400,
  name: () => text.name,
  sprite: createHost,
  handler: battler.opponentHandler<ShowNotes>({
    bubble: [{ x: 160, y: 128 }, battler.bubbles.vxo],
  }),
});

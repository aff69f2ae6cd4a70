// How a fight with Vexalon begins.
import { content, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import { isLastShow, openFinale } from '../finale/box';
import { goOnAir } from '../finale/live';
import { vexalon1 } from '.';
import { spawnTessop } from './tessop';

/**
 * Sets up the fight: on an ordinary show Tessop is put beside the stage and the fight goes on,
 * while on the last one the finale is opened instead and init returns false without her.
 */
export const hostGroups = {
  /** Vexalon's talent show in the laboratory, and the beginning of his last one. */
  vexalon1: new ZorvaneGroup({
    assets: new KintarInventory(
      content.amSexyrectangle,
      content.asBell,
      content.asSparkle,
      content.ibbExShine,
      content.ibbExTiny3,
      content.ibcTessopBody,
      content.ibcTessopHead,
    ),
    flee: false,
    handler: goOnAir,
    opponents: [[vexalon1, { x: 160, y: 115 }]],
    status: () => halcyraText.b_opponent_vexalon1.status1(),
    init() {
      battler.music = music.sexyrectangle.instance(renderer);
      if (isLastShow()) {
        void openFinale();
        return false;
      }
      // spawnTessop hangs her on the first opponent's container, so that opponent must already be
      // there. It returns her head, whose index is her face.
      spawnTessop({ x: 265, y: 122 }).index = isCaptainMissed() ? 15 : 0;
      return true;
    },
  }),
};

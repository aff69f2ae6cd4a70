// How a fight with the host begins.
import { content, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { type BattleHandler, ZorvaneGroup } from '#game/records';
import { halcyraText } from '../../text';
import { vexalon1 } from '.';
import { isMissed } from './stage';
import { spawnTessop } from './tessop';

/** He has had his turn already. */
const handler: BattleHandler<ZorvaneGroup> = async () => {
  if (battler.alive.length) await battler.resume();
};

export const hostGroups = {
  /** His talent show in the laboratory. */
  vexalon1: new ZorvaneGroup({
    assets: new KintarInventory(content.amSexyrectangle, content.ibcTessopBody, content.ibcTessopHead),
    flee: false,
    handler,
    opponents: [[vexalon1, { x: 160, y: 115 }]],
    status: () => halcyraText.b_opponent_vexalon1.status1(),
    init() {
      battler.music = music.sexyrectangle.instance(renderer);
      spawnTessop({ x: 265, y: 122 }).index = isMissed() ? 15 : 0;
      return true;
    },
  }),
};

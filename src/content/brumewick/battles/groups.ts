// Who comes together, and what happens when their bullets meet.
import { content, music } from '#assets';
import { addGroups, standardMusic } from '#content/common';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import { loadLine } from '#engine/core';
import { battler, world } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { brumewickText } from '../text';
import { brumewickOpponents } from './opponents';
import { residentPlans } from './residents';

const { vesto } = brumewickOpponents;

interface GuardPlan extends Pick<ZorvaneGroup, 'opponents' | 'status'> {
  /** What they fight to, if it isn't the music of the area. */
  song?: KintarDaemon;
  assets: readonly KintarAsset[];
  init?: () => void;
}

/** Nobody runs away from a guard. With a killer on the road all of them fight to the same piece. */
const guards = ({ assets, init, song, ...group }: GuardPlan): ZorvaneGroup =>
  new ZorvaneGroup({
    assets: new KintarInventory(content.amShock, ...assets),
    flee: false,
    grid: content.ibuGrid1,
    ...group,
    init() {
      for (const { opponent } of battler.volatile) opponent.bullyable = false;
      const piece = world.genocide ? music.shock : song;
      if (piece) battler.music = piece.instance(renderer);
      else standardMusic();
      init?.();
      return true;
    },
  });

/** All who are met in Brumewick, by chance or because the story wants it. */
export const brumewickGroups = addGroups({
  ...residentPlans,
  vesto: guards({
    assets: [content.amBattle1, content.amBattle2],
    opponents: [[vesto, { x: 160, y: 120 }]],
    status: () => brumewickText.b_opponent_vesto.status1(),
  }),
});

loadLine('BRUMEWICK GROUPS');

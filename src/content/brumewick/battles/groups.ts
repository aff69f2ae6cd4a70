// Which guards and residents come together, and what happens when their bullets meet.
import { content, music } from '#assets';
import { edgeHud, makeGroups, standardMusic } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { brumewickText } from '../text';
import { bringAxe, couple } from './couple';
import { brumewickOpponents } from './opponents';
import { appear } from './opponents/shock';
import { firstStatus, meetOsbrick } from './osbrick';
import { residentPlans } from './residents';

const { greatdog, lesserdog, osbrick, shockorvald, tarrak, tarrelina, vesto } = brumewickOpponents;

interface GuardPlan extends Pick<ZorvaneGroup, 'opponents' | 'status'> {
  /** What they fight to, if it isn't the music of the area. */
  song?: KintarDaemon;
  assets: readonly KintarAsset[];
  init?: () => void;
  handler?: ZorvaneGroup['handler'];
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
      const piece = isKillingRoute() ? music.shock : song;
      if (piece) battler.music = piece.instance(renderer);
      else standardMusic();
      init?.();
      return true;
    },
  });

/** All who are met in Brumewick, by chance or because the story wants it. */
export const brumewickGroups = makeGroups({
  ...residentPlans,
  vesto: guards({
    assets: [content.amBattle1, content.amBattle2],
    opponents: [[vesto, { x: 160, y: 120 }]],
    status: () => brumewickText.b_opponent_vesto.status1(),
  }),
  lesserdog: guards({
    assets: [content.amDogsong],
    opponents: [[lesserdog, { x: 122.5, y: 120 }]],
    song: music.dogsong,
    status: () => brumewickText.b_opponent_lesserdog.status0(),
    // Its neck may grow down behind the buttons.
    init: edgeHud,
  }),
  dogs: guards({
    assets: [content.amBattle1, content.amBattle2],
    opponents: [
      [tarrak, { x: 100, y: 120 }],
      [tarrelina, { x: 125, y: 120 }],
    ],
    status: () => brumewickText.b_group_brumewick.dogs(),
    init: bringAxe,
    handler: couple,
  }),
  greatdog: guards({
    assets: [content.amDogsong],
    opponents: [[greatdog, { x: 160, y: 120 }]],
    song: music.dogsong,
    status: () => brumewickText.b_opponent_greatdog.status1(),
  }),
  osbrick: new ZorvaneGroup({
    assets: new KintarInventory(content.amOsbrick, content.amOsbrickboss, content.amSpecatk),
    flee: false,
    grid: content.ibuGrid1,
    opponents: [[osbrick, { x: 130, y: 14 }]],
    status: firstStatus,
    init() {
      meetOsbrick();
      return true;
    },
  }),
  shockorvald: new ZorvaneGroup({
    assets: new KintarInventory(content.amShock),
    flee: false,
    opponents: [[shockorvald, { x: 160, y: 122.5 }]],
    init() {
      void appear();
      return false;
    },
  }),
});

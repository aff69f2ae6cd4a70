// Which opponents come together, and what happens when their bullets meet.
import { content, music } from '#assets';
import { commonOpponents, commonPatterns, commonText, type GroupPlan, isHere, makeGroups } from '#content/common';
import { hasOneDied } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { type BattleEntry, ZorvaneGroup } from '#game/records';
import { outlandsText } from '../text';
import { lesson } from './lesson';
import { outlandsOpponents } from './opponents';
import { cheerUp } from './opponents/yurvo';
import { outlandsPatterns } from './patterns';

const { pobbet, sebbly, tadrook, yorv, yurvo } = outlandsOpponents;
const { squelbin } = commonOpponents;

const shared = outlandsText.b_group_outlands;

const TURN = 6000;

/** Where they stand: on the ground, or in the air like Sebbly, the moth, whose antennae just fit into the picture. */
const ground = (x: number) => ({ x, y: 120 });
const air = (x: number) => ({ x, y: 56 });

/** The frog's attack, which may end the turn by itself. */
const frogTurn = () => outlandsPatterns.tadrook() || battler.turnTimer(TURN);

/** The roach, if the others have gone: it has nobody to impress anymore, and can be spared. */
function loneRoach(): BattleEntry | undefined {
  const [entry, ...others] = battler.alive;
  return entry?.opponent === yurvo && !others.length ? entry : undefined;
}

/** Lets a roach that is left alone dance instead of the usual attack. */
const unlessRoachDances = (assault: () => unknown) => async (): Promise<void> => {
  const roach = loneRoach();
  if (roach) {
    roach.sparable = true;
    cheerUp(roach);
    await outlandsPatterns.yurvoDance();
  } else {
    await assault();
  }
};

/** What the menu tells of those who are left: `death` if somebody was killed, `farewell` if the others went home. */
const afterLoss = (death: string[], farewell: string[]): string[] => (hasOneDied() ? death : farewell);

const roachStatus = outlandsText.b_opponent_yurvo;

const plans = {
  tadrook: {
    id: 0,
    opponents: [[tadrook, ground(135)]],
    status: () => outlandsText.b_opponent_tadrook.status1,
    assault: frogTurn,
  },
  sebbly: {
    id: 1,
    opponents: [[sebbly, air(135)]],
    status: () => outlandsText.b_opponent_sebbly.status1,
    assault() {
      outlandsPatterns.sebbly();
      return battler.turnTimer(TURN);
    },
  },
  tadrookSebbly: {
    id: 2,
    opponents: [
      [tadrook, ground(85)],
      [sebbly, air(185)],
    ],
    status: () => shared.tadrookSebbly,
    statusOfRest: () =>
      isHere(tadrook)
        ? afterLoss(shared.tadrookSebbly2a, shared.tadrookSebbly2aHome)
        : afterLoss(shared.tadrookSebbly2b, shared.tadrookSebbly2bHome),
    assault() {
      if (!isHere(sebbly)) return frogTurn();
      if (isHere(tadrook)) {
        const variant = battler.pattern('fw1', [0, 1] as const);
        void outlandsPatterns.tadrook(variant, true);
        outlandsPatterns.sebbly(variant, { crowded: true, edible: variant === 0 });
      } else {
        outlandsPatterns.sebbly();
      }
      return battler.turnTimer(TURN);
    },
  },
  squelbinYurvo: {
    id: 3,
    // Here and below, so that one's speech doesn't hide the other.
    opponents: [
      [squelbin, ground(38)],
      [yurvo, ground(192)],
    ],
    status: () => shared.squelbinYurvo,
    statusOfRest: () => (loneRoach() ? roachStatus.soloStatus : commonText.b_opponent_squelbin.status8()),
    assault: unlessRoachDances(() => {
      if (isHere(yurvo)) outlandsPatterns.yurvo({ jellies: true });
      commonPatterns.squelbin();
      return battler.turnTimer(TURN);
    }),
  },
  yorv: {
    id: 4,
    opponents: [
      [yorv, ground(46)],
      [yorv, ground(196)],
    ],
    status: () => outlandsText.b_opponent_yorv.status1,
    statusOfRest() {
      const { status7, status7Home } = outlandsText.b_opponent_yorv;
      return afterLoss(status7, status7Home);
    },
    assault() {
      if (battler.alive.length > 1) {
        outlandsPatterns.yorv(0);
        outlandsPatterns.yorv(1);
      } else {
        outlandsPatterns.yorv();
      }
      return battler.turnTimer(TURN);
    },
  },
  pobbet: {
    id: 5,
    opponents: [[pobbet, ground(135)]],
    status: () => outlandsText.b_opponent_pobbet.status1,
    assault(choice) {
      outlandsPatterns.pobbet(choice.type === 'act' && choice.act === 'challenge');
      return battler.turnTimer(TURN);
    },
  },
  yorvYurvoSebbly: {
    id: 6,
    opponents: [
      // So that each has room for a speech bubble on its right.
      [yorv, ground(50)],
      [yurvo, ground(200)],
      [sebbly, air(130)],
    ],
    status: () => shared.yorvYurvoSebbly,
    statusOfRest() {
      if (loneRoach()) return roachStatus.soloStatus;
      return battler.alive.length > 1
        ? afterLoss(shared.yorvYurvoSebbly2, shared.yorvYurvoSebbly2Home)
        : shared.yorvYurvoSebbly3;
    },
    assault: unlessRoachDances(() => {
      const [roaches, starflies] = [isHere(yurvo), isHere(sebbly)];
      const crowd = battler.alive.length;
      if (isHere(yorv)) outlandsPatterns.yorv(roaches ? 1 : undefined, { roaches, starflies });
      if (roaches) outlandsPatterns.yurvo({ starflies });
      if (starflies) outlandsPatterns.sebbly(([undefined, 0, 1] as const)[crowd - 1], { crowded: crowd > 1 });
      return battler.turnTimer(TURN);
    }),
  },
} satisfies Readonly<Record<string, GroupPlan>>;

/** All who are met in the Outlands, by chance or because the story wants it. */
export const outlandsGroups = makeGroups({
  dummy: new ZorvaneGroup({
    assets: new KintarInventory(content.amPrebattle),
    grid: content.ibuGrid1,
    init() {
      battler.music = music.prebattle.instance(renderer);
      return true;
    },
    opponents: [[outlandsOpponents.dummy, { x: 108, y: 68 }]],
    status: () => commonText.b_opponent_dummy.status1,
  }),
  faketadrook: lesson,
  ...plans,
  sullimoop: new ZorvaneGroup({
    assets: new KintarInventory(content.amGhostbattle),
    flee: false,
    grid: content.ibuGrid2,
    music: music.ghostbattle,
    opponents: [[outlandsOpponents.sullimoop, { x: 160, y: 120 }]],
    status: () => outlandsText.b_opponent_sullimoop.status1,
  }),
  morvena: new ZorvaneGroup({
    assets: new KintarInventory(content.amMorvenaboss),
    grid: content.ibuGrid2,
    music: music.morvenaboss,
    opponents: [[outlandsOpponents.morvena, { x: 160, y: 120 }]],
    status: () => outlandsText.b_opponent_morvena.status1,
  }),
});

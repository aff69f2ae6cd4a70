// Blushwing, Fulgrin, Zenthra and Gyrolla, who are met on the walkways, and who of them flies together.
import { commonOpponents, commonPatterns, type GroupPlan, isHere } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { battler } from '#framework';
import type { BattleEntry } from '#game/records';
import { halcyraText } from '../text';
import { halcyraOpponents } from './opponents';
import { halcyraPatterns } from './patterns';

const { blushwing, fulgrin, zenthra } = halcyraOpponents;
const { gyrolla } = commonOpponents;
const { b_group_halcyra: pairs, b_opponent_blushwing, b_opponent_fulgrin, b_opponent_zenthra } = halcyraText;

const TURN = 9000;

/** Blushwing is kind to a player who talks to her. */
const flyShips = ({ vars }: BattleEntry, inCompany = false) => halcyraPatterns.blushwing(inCompany, vars.greenmode);

const flying = { x: 185, y: 57.5 };

export const residentPlans = {
  fulgrin: {
    id: 30,
    opponents: [[fulgrin, { x: 135, y: 120 }]],
    status: () => (isTavrinAlong() ? b_opponent_fulgrin.genoStatus : b_opponent_fulgrin.status1)(),
    assault() {
      halcyraPatterns.fulgrin();
      return battler.turnTimer(TURN);
    },
  },
  zenthra: {
    id: 31,
    opponents: [[zenthra, { x: 135, y: 120 }]],
    status: () => (isTavrinAlong() ? b_opponent_zenthra.genoStatus : b_opponent_zenthra.status1)(),
    size: { x: 100, y: 140 },
    recenter: true,
    assault() {
      halcyraPatterns.zenthra();
      return battler.turnTimer(TURN);
    },
  },
  gyrollaBlushwing: {
    id: 32,
    opponents: [
      [gyrolla, { x: 85, y: 120 }],
      [blushwing, flying],
    ],
    status: pairs.gyrollaBlushwing,
    statusOfRest: () => pairs.gyrollaBlushwingX(isHere(gyrolla)),
    assault(_, __, entry) {
      const [spins, flies] = [isHere(gyrolla), isHere(blushwing)];
      if (spins) commonPatterns.gyrolla();
      if (flies) flyShips(entry, spins);
      return battler.turnTimer(TURN);
    },
  },
  fulgrinBlushwing: {
    id: 33,
    opponents: [
      [fulgrin, { x: 85, y: 120 }],
      [blushwing, flying],
    ],
    status: pairs.fulgrinBlushwing,
    statusOfRest: () => pairs.fulgrinBlushwingX(isHere(fulgrin)),
    assault(_, __, entry) {
      const [burns, flies] = [isHere(fulgrin), isHere(blushwing)];
      if (burns) halcyraPatterns.fulgrin(flies);
      if (flies) flyShips(entry, burns);
      return battler.turnTimer(TURN);
    },
  },
  blushwing: {
    id: 34,
    opponents: [[blushwing, { x: 135, y: 57.5 }]],
    status: () => b_opponent_blushwing.status1(),
    assault(_, __, entry) {
      flyShips(entry);
      return battler.turnTimer(TURN);
    },
  },
} satisfies Readonly<Record<string, GroupPlan>>;

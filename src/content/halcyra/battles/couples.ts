// The couples who guard the core. Neither leaves without the other if it can help it, and each fights differently alone.
import { type GroupPlan, idleTurn } from '#content/common';
import { battler, world } from '#framework';
import type { BattleChoice, BattleEntry, ZorvaneOpponent } from '#game/records';
import { halcyraText } from '../text';
import { halcyraOpponents } from './opponents';
import { isWatching } from './opponents/blinkrel';
import { countRound } from './opponents/rounds';
import { cheerUp } from './opponents/yurvoel';
import { halcyraPatterns } from './patterns';

const { blinkrel, sebblore, tadrookex, yurvoel } = halcyraOpponents;
const { b_group_halcyra: pairs, b_opponent_yurvoel } = halcyraText;

const TURN = 10_000;

/** They stand so far apart that one's speech doesn't hide the other. */
const ground = (x: number) => ({ x, y: 120 });

const find = (who: ZorvaneOpponent): BattleEntry | undefined => battler.alive.find(({ opponent }) => opponent === who);

const isAct = (choice: BattleChoice, act: string): boolean => choice.type === 'act' && choice.act === act;

export const couplePlans = {
  tadrookexSebblore: {
    opponents: [
      [tadrookex, ground(40)],
      [sebblore, { x: 188, y: 114 }],
    ],
    flee: false,
    quiet: true,
    status: pairs.tadrookexSebblore,
    statusOfRest: () => pairs.tadrookexSebbloreX(find(sebblore) !== undefined),
    assault(choice, _, { opponent }) {
      countRound();
      const [sage, knight] = [find(tadrookex), find(sebblore)];
      const hasDone = (act: string, to: ZorvaneOpponent) => isAct(choice, act) && opponent === to;
      const isComposing = sage?.vars.poems === 1 && hasDone('flirt', tadrookex);
      const takesPart = sage && !isComposing && !hasDone('challenge', sebblore);
      if (!takesPart && !knight) return idleTurn();
      if (knight) halcyraPatterns.sebblore(takesPart, knight.sparable || hasDone('flirt', sebblore));
      const trance = takesPart && halcyraPatterns.tadrookex(!!knight, sage.sparable || Boolean(sage.vars.taught));
      return trance || battler.turnTimer(TURN);
    },
  },
  blinkrelYurvoel: {
    opponents: [
      [blinkrel, ground(40)],
      [yurvoel, ground(188)],
    ],
    flee: false,
    quiet: true,
    status: pairs.blinkrel,
    statusOfRest: () => (find(blinkrel) ? pairs.blinkrelYurvoelX : b_opponent_yurvoel.soloStatus)(),
    init() {
      if (!world.genocide) return;
      const [dancer, beetle] = battler.volatile;
      dancer.container.position.x = 135;
      beetle.alive = false;
      beetle.container.alpha.value = 0;
    },
    async assault(choice) {
      countRound();
      const [dancer, beetle] = [find(blinkrel), find(yurvoel)];
      if (dancer) {
        const { sparable, vars } = dancer;
        const isGentle = sparable || Boolean(vars.dances) || isAct(choice, 'flirt');
        const usual = beetle ? 0.7 : 0.9;
        halcyraPatterns.blinkrel(isGentle ? 0.5 : usual, !isWatching(dancer) || isAct(choice, 'praise'));
        await battler.turnTimer(TURN);
        if (vars.shut) vars.shut--;
      } else if (beetle) {
        beetle.sparable = true;
        cheerUp(beetle);
        await halcyraPatterns.yurvoel();
      }
    },
  },
} satisfies Readonly<Record<string, GroupPlan>>;

// The couples who guard the core: Tadrookex and Sebblore, Yurvoel and Blinkrel. Neither leaves without the other if it
// can help it, and each fights differently alone.
import { type GroupPlan, isHere } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import type { BattleEntry, ZorvaneOpponent } from '#game/records';
import { halcyraText } from '../text';
import { halcyraOpponents } from './opponents';
import { countRound } from './opponents/rounds';
import { cheerUp } from './opponents/yurvoel';
import { halcyraPatterns } from './patterns';

const { blinkrel, sebblore, tadrookex, yurvoel } = halcyraOpponents;
const { b_group_halcyra: pairs, b_opponent_yurvoel } = halcyraText;

const TURN = 10_000;

/** They stand so far apart that one's speech doesn't hide the other. */
const ground = (x: number) => ({ x, y: 120 });

/**
 * Compares by identity and looks only among the living, so one who has died or left gives
 * undefined.
 */
const find = (who: ZorvaneOpponent): BattleEntry | undefined => battler.alive.find(({ opponent }) => opponent === who);

export const couplePlans = {
  tadrookexSebblore: {
    opponents: [
      [tadrookex, ground(40)],
      [sebblore, { x: 188, y: 114 }],
    ],
    flee: false,
    quiet: true,
    status: pairs.tadrookexSebblore,
    statusOfRest: () => pairs.tadrookexSebbloreX(isHere(sebblore)),
    assault() {
      countRound();
      // Both are looked up before a pattern starts, since each pattern is told whether the other
      // one is there.
      const [sage, knight] = [isHere(tadrookex), isHere(sebblore)];
      if (knight) halcyraPatterns.sebblore(sage);
      const trance = sage && halcyraPatterns.tadrookex(knight);
      // Sebblore's pattern isn't waited for. The turn lasts as long as Tadrookex's trance, or as
      // the timer if he is gone or gives none.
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
    // Picks one of two functions first and calls it after that.
    statusOfRest: () => (isHere(blinkrel) ? pairs.blinkrelYurvoelX : b_opponent_yurvoel.soloStatus)(),
    init() {
      if (!isKillingRoute()) return;
      // Follows the order of `opponents`. Yurvoel is made absent before the first round, so `find`
      // doesn't see him, and Blinkrel moves from 40 to 135.
      const [dancer, beetle] = battler.volatile;
      dancer.container.position.x = 135;
      beetle.alive = false;
      beetle.container.alpha.value = 0;
    },
    async assault() {
      countRound();
      const [dancer, beetle] = [find(blinkrel), find(yurvoel)];
      if (dancer) {
        halcyraPatterns.blinkrel();
        await battler.turnTimer(TURN);
        // Counted after the turn, so the eye stays shut through the round: 2 becomes 1, and 0
        // stays 0.
        if (dancer.vars.shut) dancer.vars.shut--;
      } else if (beetle) {
        // Reached only when Blinkrel is gone. Yurvoel can then be spared even before his own
        // pattern begins.
        beetle.sparable = true;
        cheerUp(beetle);
        await halcyraPatterns.yurvoel();
      }
    },
  },
} satisfies Readonly<Record<string, GroupPlan>>;

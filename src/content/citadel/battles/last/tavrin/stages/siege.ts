// While Tavrin holds the others he lets nobody come near, and a player who came to hit has to come through the same.
import { brez, resetBox } from '#content/common';
import { wait } from '#content/common/stage';
import { battler, fader } from '#framework';
import { SAVE } from '#game/save';
import { beating, trueEnding } from '#game/story';
import { citadelText } from '../../../../text';
import { azSaveInvAndHP, azUpdateBullyMarker } from '../../checkpoint';
import { azPreBullyScene } from '../../force';
import { azReturnToOW } from '../../homecoming';
import { azInstaResetBox, azResetBattleMenu } from '../../menu';
import { ENOUGH } from '../blow';
import type { Answer } from '../notes';
import { attacks, type Chapter, MENU, survives } from './chapter';

const text = citadelText.b_opponent_tavrin;

/** The harder Tavrin has been hit, the less he has left to hit with. */
function strength(hits: number): { sub: number; damage: number; duration: number } {
  if (hits === 0) return { damage: 99, duration: 4000, sub: 2 };
  if (hits < 5) return { damage: 11 - hits, duration: 4000, sub: 1 };
  return hits === 5 ? { damage: 6, duration: 6000, sub: 4 } : { damage: 5, duration: 6000, sub: 0 };
}

/** Tavrin doesn't get up. */
async function end({ dialogue }: Answer): Promise<void> {
  await wait(2000);
  battler.music?.stop();
  void dialogue(true, ...text.attackTalk7x);
  await azReturnToOW();
}

export const siege: Chapter = {
  until: trueEnding.found,
  async play(answer) {
    const { vars, volatile: entry } = answer;
    if (SAVE.flag.n.pacifist_marker_bully === beating.lastPair) {
      await azPreBullyScene(fader({ alpha: 1 }));
      azResetBattleMenu();
      return MENU;
    }
    if (vars.hits === ENOUGH) {
      await end(answer);
      return MENU;
    }
    await brez(100, 65);
    if (await survives(answer, attacks.stream, strength(vars.hits))) {
      azUpdateBullyMarker(vars.hits);
      azSaveInvAndHP();
      await resetBox(true);
      return MENU;
    }
    azInstaResetBox();
    if (vars.bully) {
      entry.hp = vars.hp;
      SAVE.flag.n.pacifist_marker_bully_hits = --vars.hits;
    }
    return MENU;
  },
};

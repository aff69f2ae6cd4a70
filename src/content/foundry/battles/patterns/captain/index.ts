// The turn of Nereth, the captain: rehearsed runs at first, and whatever comes to her hand later.
import { helmetneth, Turn } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler, calcLVX, mechanics } from '#framework';
import { SAVE } from '#game/save';
import { notesOn } from '../../captain/notes';
import { effortOf, playChain } from './chain';
import { lessonOf } from './lessons';
import { nrtStandard } from './red';
import { nrtSequence, paceOf } from './shield-run';

const BASE_RESPITE = 30;

/** On the killing route, the stronger the player, the shorter the time after a hit in which nothing hurts. */
function shortenRespite(): void {
  const level = calcLVX();
  const isOdd = SAVE.data.b._overrideStat || mechanics.base_inv !== BASE_RESPITE;
  battler.stat.invulnerability.modifiers.push(
    isOdd ? ['multiply', 1 - (level - 1) / 30, 1] : ['add', -Math.ceil(level / 2), 1],
  );
}

/**
 * Plays the turn of a phase, from 0 to 5. With `swing` Nereth strikes the heart at its end, which changes its color.
 */
export async function nereth(phase: number, turn: number, swing: boolean, maxhp: number): Promise<void> {
  if (isKillingRoute()) shortenRespite();
  const isFree = helmetneth() || isKillingRoute() || phase === 5;
  if (isFree && battler.SOUL.metadata.color !== 'red') {
    const effort = effortOf(phase, turn, maxhp);
    return nrtSequence(swing, (spawn, pause) => playChain(effort, { pause, spawn }));
  }
  const lesson = isFree ? undefined : lessonOf(phase, turn);
  if (!lesson) return nrtStandard(swing);
  // A player who is hit in lesson 0 gets lesson 2, a simpler one; unless phase 0 is over already.
  const notes = notesOn(battler.volatile[0]);
  if (notes.phase === 0 && turn === 0) notes.turns++;
  return nrtSequence(swing, spawn => new Turn(0, ['battle-exit']).follow(lesson, spawn, paceOf(notes)));
}

// Tavrin plays, turn by turn. A player who dies goes back two turns, to what they had then.
import { resetBox } from '#content/common';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { arena } from '../../boss';
import { azSaveInvAndHP, belongings } from '../../checkpoint';
import { azInstaResetBox } from '../../menu';
import type { Answer, Notes } from '../notes';
import { attacks, type Chapter, MENU, survives } from './chapter';

/** After so many turns Tavrin has no more games. */
const TURNS = 13;
/** How many turns back the player is put. */
const BACK = 2;

async function closeBox(): Promise<void> {
  const { position, size } = battler.box;
  if (size.y !== 65) {
    await Promise.all([size.modulate(renderer, 150, { y: 65 }), position.modulate(renderer, 150, { y: 160 })]);
  }
  await resetBox(true);
}

/** What the player had two turns ago is what a death gives back. */
function remember(vars: Notes): void {
  vars.memory = [...vars.memory, belongings()];
  if (vars.memory.length <= BACK) return;
  const { n } = SAVE.flag;
  const [oldest, ...others] = vars.memory;
  n.pacifist_marker_turns = Math.max(vars.turns - BACK, n.pacifist_marker_turns);
  azSaveInvAndHP(undefined, oldest);
  vars.memory = others;
}

function rewind(vars: Notes): void {
  vars.turns = SAVE.flag.n.pacifist_marker_turns;
  vars.memory = [];
  vars.pets = 0;
  azInstaResetBox();
}

/** An attack that doesn't count as a turn. */
async function warmUp(answer: Answer): Promise<void> {
  if (await survives(answer, attacks.warmUp)) await resetBox(true);
  else rewind(answer.vars);
}

export const game: Chapter = {
  until: trueEnding.change,
  async play(answer) {
    const { vars } = answer;
    if (!vars.power) {
      await warmUp(answer);
      return MENU;
    }
    const { boss } = arena;
    if (boss) boss.alpha = 0;
    if (!(await survives(answer, vars.turns++))) {
      rewind(vars);
      return MENU;
    }
    if (boss) {
      boss.alpha = 1;
      boss.figure.index = 0;
    }
    if (vars.turns === TURNS) {
      azSaveInvAndHP(trueEnding.change);
      return;
    }
    remember(vars);
    await closeBox();
    return MENU;
  },
};

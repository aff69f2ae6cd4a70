import { battler } from '#framework';
import { atlas } from '#game/core';
import { stageNow } from '../../stage';
import type { Answer } from '../notes';
import { foundChapters } from './found';
import { game } from './game';
import { siege } from './siege';
import { skyChapters } from './sky';

const chapters = [game, ...skyChapters, siege, ...foundChapters];

/** The ticks in which a dream gives back 1 HP. */
const DREAM = 40;

/** Plays on from wherever the fight is, until the player has something to choose or it is over. */
export async function playOn(answer: Answer): Promise<void> {
  atlas.switch(null);
  battler.dodging = true;
  if (answer.vars.dream) battler.regen.time = DREAM;
  const [next, ...others] = chapters.filter(({ until }) => stageNow() < until);
  await next?.resume?.();
  if (!(await next?.play(answer)))
    for (const chapter of others) if (stageNow() < chapter.until && (await chapter.play(answer))) break;
  battler.dodging = false;
}

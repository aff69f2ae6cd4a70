import { battler } from '#framework';
import { atlas } from '#game/core';
import { stageNow } from '../../stage';
import type { Turn } from '../notes';
import { foundChapters } from './found';
import { game } from './game';
import { siege } from './siege';
import { skyChapters } from './sky';

const chapters = [game, ...skyChapters, siege, ...foundChapters];

/** The ticks in which a dream gives back 1 HP. */
const DREAM = 40;

/** Plays on from wherever the fight is, until the player has something to choose or it is over. */
export async function playOn(turn: Turn): Promise<void> {
  atlas.switch(null);
  battler.dodging = true;
  if (turn.vars.dream) battler.regen.time = DREAM;
  const [next, ...others] = chapters.filter(({ until }) => stageNow() < until);
  await next?.resume?.();
  if (!(await next?.play(turn)))
    for (const chapter of others) if (stageNow() < chapter.until && (await chapter.play(turn))) break;
  battler.dodging = false;
}

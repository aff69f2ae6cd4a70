import { isBrumewickWarnedOrDead, isRoadDogDead } from '#content/common/story/run';
import { SAVE } from '#game/save';

/**
 * What Osbrick reports on the player. It is always one word: on a player who only stopped when he asked, on one who has
 * killed a dog that guarded his road, on one who has hit him, and on everybody else. What follows in the Foundry
 * doesn't change it.
 */
export type Report = 'stopped' | 'alone' | 'young' | 'polite';

export function osbricksReport(): Report {
  if (isBrumewickWarnedOrDead()) return 'stopped';
  if (isRoadDogDead()) return 'alone';
  return SAVE.data.b.bullied_osbrick ? 'young' : 'polite';
}

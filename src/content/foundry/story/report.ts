import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/**
 * What Osbrick reports on the player. It is always one word: on a player who only stopped when he asked, on one who has
 * killed a dog that guarded his road, on one who has hit him, and on everybody else. What follows in the Foundry
 * doesn't change it.
 */
export type Report = 'stopped' | 'alone' | 'young' | 'polite';

const hasLostDog = (): boolean => {
  const { n } = SAVE.data;
  return [
    n.state_brumewick_vesto,
    n.state_brumewick_lesserdog,
    n.state_brumewick_dogs,
    n.state_brumewick_greatdog,
  ].some(state => state === outcome.brumewick_vesto.killed);
};

export function osbricksReport(): Report {
  if (world.edgy_x) return 'stopped';
  if (hasLostDog()) return 'alone';
  return SAVE.data.b.bullied_osbrick ? 'young' : 'polite';
}

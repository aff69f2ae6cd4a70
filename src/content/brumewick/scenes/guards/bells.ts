import { sounds } from '#assets';
import { player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/**
 * Which of the guards is near enough to hear a bell. The bells of Tarrak's and Tarrelina's posts sound well together.
 */
const posts = {
  s_vesto: { hears: 'dogs', pitch: () => 1 },
  s_dogs: { hears: 'vesto', pitch: () => (player.x < 160 ? 0.8 : 1) },
  s_pacing: { hears: 'greatdog', pitch: () => 1.2 },
} as const;

/** The guards ring when nothing has happened. The next post rings back, as long as a guard is there. */
export async function dogbell(): Promise<void> {
  // Waits, since the same key press may also reach the board beside the bell: then the player reads that.
  await Promise.resolve();
  if (!game.movement) return;
  const { hears, pitch } = posts[game.room as keyof typeof posts];
  sounds.bell.instance(renderer).rate.value = pitch();
  if (SAVE.data.n[`state_brumewick_${hears}`] === outcome[`brumewick_${hears}`].killed) return;
  await renderer.pause(1200);
  const answer = sounds.bell.instance(renderer);
  answer.rate.value = 1.1;
  answer.gain.value /= 4;
}

// A story is over, and Zimble, or a voice without a face, asks the player about that before the next one.
import { content, inventories } from '#assets';
import { haveAllFled, isRescue } from '#content/common/story/run';
import { launch, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isPastAsking } from '../../story';
import { citadelText } from '../../text';
import { type Say, speak, speakAsFlower } from './speech';

const text = citadelText.a_citadel.story;

/** The beats of a speech: lines, and pauses in milliseconds. */
const recite =
  (...beats: (string[] | number)[]) =>
  async (say: Say): Promise<void> => {
    for (const beat of beats) await (typeof beat === 'number' ? renderer.pause(beat) : say(beat));
  };

/** Lets a voice without a face speak. */
async function plead(play: (say: Say) => Promise<void>): Promise<void> {
  await speak(async say => {
    await Promise.all([content.avNarrator.load(inventories.lazyAssets), renderer.pause(1500)]);
    await play(say);
  });
}

function judge(): Promise<void> {
  const { b } = SAVE.data;
  if (isRescue()) return plead(recite(text.please1, 1500, text.please2, 1500, text.please3));
  if (haveAllFled() || b.ufokinwotm8)
    return plead(recite(text.forget1, 3000, text.forget2, 3000, text.forget3, 1500, text.forget4));
  const { killer1, killer2, killer3, killer4, killer5, regret1, regret2, regret3, regret4, regret5 } = text;
  return isPastAsking()
    ? speakAsFlower(15, recite(killer1, 3000, killer2, 1500, killer3, 1500, killer4, 3000, killer5))
    : speakAsFlower(0, recite(regret1, 3000, regret2, 3000, regret3, 1500, regret4, 3000, regret5));
}

/** Said once in a slot, to a player who sees the title. */
export async function lookBack(): Promise<void> {
  // A player who stood on the balcony last is there again, and it is night.
  if (SAVE.data.b.freedom) SAVE.data.s.room = '_frontier8';
  if (!launch.intro || SAVE.flag.b.true_reset_spiel) return;
  await judge();
  SAVE.flag.b.true_reset_spiel = true;
}

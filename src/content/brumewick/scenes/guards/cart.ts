// The clearing with Frostello and his ice-cream cart: nobody wants ice cream in the fog.
import { content } from '#assets';
import { cs_state } from '#content/common';
import { handsFull, held, pictureWith, receive, say } from '#content/common/stage';
import { isInArchive } from '#content/common/story/run';
import { saver } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

/** In the archive Frostello is remembered with one ice cream left. */
async function giveCopy(): Promise<void> {
  if (cs_state.nc) return say(...text.cream_empty_archive);
  if (!saver.add('archive_frostello')) return say(...text.cream_full_archive);
  cs_state.nc = true;
  pictureWith('s_frostello')?.use(content.ionSFrostelloHappi);
  return say(...text.cream_get_archive);
}

/** He gives the first customer an ice cream, in the Foundry one more and a card in the box, and keeps the rest. */
export const frostello = held(async () => {
  if (isInArchive()) return giveCopy();
  const { b, n } = SAVE.data;
  // Who has just lost customers sells until the player leaves: the cart shuts while nobody looks.
  const look = pictureWith('s_frostello')?.resources;
  if (look === content.ionSFrostello) return say(...text.cream_gone);
  if (look === content.ionSFrostelloShocked) return say(...text.cream_shocked);
  const isKnown = n.state_brumewick_frostello === outcome.brumewick_frostello.sold;
  const hasMoved = game.room === 'f_stand';
  if (hasMoved ? b.f_state_frostello_purchase : isKnown) return say(...text.cream_deny);
  await say(...(isKnown ? text.cream_back : text.cream_hello));
  if (handsFull()) return say(...text.cream_full);
  receive('frostello');
  n.state_brumewick_frostello = outcome.brumewick_frostello.sold;
  if (hasMoved) {
    b.f_state_frostello_purchase = true;
    n.state_foundry_punchcards++;
  }
  pictureWith('s_frostello')?.use(content.ionSFrostelloHappi);
  return say(...text.cream_get);
});

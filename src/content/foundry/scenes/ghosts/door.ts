/*
 * Lets the player through the cousins' door if it is open or the key is at hand, and otherwise
 * turns them back.
 */
import { doors, say } from '#content/common/stage';
import { isPacking } from '#content/common/story/run';
import { player, teleport, world } from '#framework';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Since Wendimoop comes home for supper, he leaves the door open for everybody. */
const isOpen = () => SAVE.data.b.f_state_wendidoor || (isPacking() && SAVE.data.b.a_state_wendimoop);

export async function openCousinsDoor(): Promise<void> {
  const { b } = SAVE.data;
  if (!isOpen()) {
    if (!b.item_mystery_key) {
      await say(...text.wendidoor1());
      player.position.y += 3;
      player.face = 'down';
      return;
    }
    // Only the key opens the door for good. While packing the way through leaves this flag alone,
    // so the door depends on isOpen each time.
    b.f_state_wendidoor = true;
    await say(...text.wendidoor2);
  }
  await teleport(...doors['foundry wendidoor'], world);
}

// The two doors of the new home that lead outside.
import { choicer, player, quickresume, splash, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { blackout } from '../../stage/blackout';
import { say } from '../../stage/say';
import { commonText } from '../../text';

/**
 * The nearest places from which neither door is touched. A player who runs gets further in than one step would undo.
 */
const BEFORE_FRONT_DOOR = 234;
const BEFORE_BALCONY = 104;

export async function tryFrontDoor(): Promise<void> {
  await say(...commonText.a_common.frontstop());
  player.position.y = Math.min(player.y - 3, BEFORE_FRONT_DOOR);
  player.face = 'up';
}

/** Behind it the balcony takes over, and the player doesn't walk again. */
export async function tryBalconyDoor(): Promise<void> {
  await say(...commonText.a_common.view());
  if (choicer.result === 1) {
    player.position.y = Math.max(player.y + 3, BEFORE_BALCONY);
    player.face = 'down';
    return;
  }

  void game.music?.gain.modulate(renderer, 3000, 0);
  await blackout({ rise: 3000 }, async () => {
    await renderer.pause(1000);
    await splash();
    await renderer.pause(2000);
    await teleport('_frontier8', 'up', 149.5, 230, world);
  });
  quickresume(true);
}

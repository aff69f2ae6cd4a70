// The two doors of the new home that lead outside.
import { choicer, player, quickresume, splash, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { blackout } from '../../stage/blackout';
import { say } from '../../stage/say';
import { commonText } from '../../text';

export async function tryFrontDoor(): Promise<void> {
  await say(...commonText.a_common.frontstop());
  player.position.y -= 3;
  player.face = 'up';
}

/** Leads out to the balcony, where the game ends. */
export async function tryBalconyDoor(): Promise<void> {
  await say(...commonText.a_common.view());
  if (choicer.result === 1) {
    player.position.y += 3;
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

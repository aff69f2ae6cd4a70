// The fight with Tavrin is over, however it was won. Everything turns white, and the player is at the end of the road
// again.
import { antifreeze, battler, calcHP, fader, teleport, world } from '#framework';
import { events, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { azSaveInvAndHP } from './checkpoint';
import { azAssets7 } from './packs';

const SLOW = 5000;

/** Ends the battle. Its last line has just begun. */
export async function azReturnToOW(): Promise<void> {
  const loading = azAssets7.load();
  await typer.on('idle');
  await renderer.pause(1000);
  typer.reset(true);
  const white = fader({ fill: 0xffffff, priority: 2000 });
  await white.alpha.modulate(renderer, SLOW, 1);
  const way =
    game.room === 'c_exit' ? undefined : teleport('c_exit', 'down', 0, 0, { ...world, fade: false, fast: true });
  await antifreeze([Promise.resolve(way), loading, renderer.pause(3000)]);
  battler.fakehp = null;
  SAVE.data.n.hp = calcHP();
  azSaveInvAndHP(trueEnding.tears);
  void events.on('battle-exit').then(async () => {
    await white.alpha.modulate(renderer, SLOW, 0);
    renderer.detach('menu', white);
  });
  battler.instafade = true;
  events.fire('exit');
}

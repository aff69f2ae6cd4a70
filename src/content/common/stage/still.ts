import { atlas, events, game, Hold, renderer, typer } from '#game/core';

/**
 * Plays a scene for which the player stands still, and lets them go however it ends. A scene may let them go earlier,
 * before its last words. One that fails clears the stage, so that the player can go on, and its caller is told.
 */
export async function still<Result>(play: (letGo: () => void) => Result): Promise<Awaited<Result>> {
  const hold = Hold.take();
  const letGo = () => {
    hold.active = false;
  };
  try {
    return await play(letGo);
  } catch (failure) {
    clearStage();
    throw failure;
  } finally {
    letGo();
  }
}

/** Plays a scene as soon as the battle under way is over, before the player walks on. */
export const afterBattle = (play: () => unknown): Promise<unknown> =>
  still(async () => {
    await events.on('battle-exit');
    await play();
  });

/** Takes away what would keep the player from going on: open words, a dark screen, a locked menu. */
function clearStage(): void {
  typer.reset(true);
  atlas.switch(null);
  renderer.alpha.value = 1;
  game.input = game.interact = game.menu = true;
}

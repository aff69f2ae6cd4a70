// The room that Morvena gives the child: the lamp, the bed and the pie.

import { tavrinAlong } from '#content/common';
import { doors, fadeOut, held, type Scenes, say } from '#content/common/stage';
import { choicer, player, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { clickLamp, lampOut, tunes } from '../stage/lamp';
import { outlandsStates } from '../states';
import { morvSV } from '../story/morvena';
import { outlandsText } from '../text';
import { exitscene } from './exit-scene';
import { BED, passFirstNight, sleepAtHome, wakeUp } from './night';
import { layPie, takePie } from './pie';

const text = outlandsText.a_outlands;

/** Asks a player who goes to bed instead of home. If they sleep, the journey ends here. */
async function staysForGood(): Promise<boolean> {
  await say(...text.midsleep());
  if (choicer.result !== 0) return false;
  // Neither fade is awaited, so both tunes die away while the closing scene begins.
  void fadeOut(game.music, 3000);
  void fadeOut(outlandsStates.script('morvena_tavrin_lamp').music, 3000);
  await exitscene(false, true);
  return true;
}

/** Tavrin, if he came along, lies down as well. */
function lieDown(): () => void {
  // Whoever calls this must also call the function it returns, or Tavrin would keep his override
  // after getting up. Without him the player takes the middle of the bed and there is nothing to
  // undo.
  const friend = tavrinAlong();
  if (!friend) {
    player.position.set(BED);
    player.face = 'down';
    return () => {};
  }
  player.position.set(216, 137);
  player.face = 'right';
  friend.metadata.override = true;
  friend.position.set(226, 137);
  friend.face = 'left';
  friend.sprite.reset();
  return () => {
    friend.metadata.override = false;
  };
}

async function sleep(): Promise<void> {
  if (player.face !== 'right') return;
  const { b, n } = SAVE.data;
  // Within this stretch of the story there is no ordinary night: the player either stays for good
  // or doesn't lie down at all.
  if (n.plot >= at.homesick && n.plot < at.caretaker) {
    await staysForGood();
    return;
  }
  // Does nothing until fallAsleep replaces it, so that getUp can call it in any case.
  let friendUp = () => {};
  void tunes()[0]?.gain.modulate(renderer, 1000, 0);
  await sleepAtHome({
    dusk: 1000,
    async fallAsleep() {
      friendUp = lieDown();
      await renderer.pause(1000);
      // What follows happens once at most, as the flag it sets is among the conditions that skip
      // it, and only from caretaker until just before gribbMet.
      if (n.plot < at.caretaker || n.plot >= at.gribbMet || morvSV() || b.w_state_catnap) return;
      b.w_state_catnap = true;
      lampOut();
      await say(...text.bedfailMorvena);
    },
    async getUp() {
      // Later nights must not pass the first one again.
      if (n.plot < at.firstNight) passFirstNight();
      await wakeUp();
      friendUp();
      await renderer.pause(2000);
      const [heard, silent] = tunes();
      // Both versions get the same rate, so that they stay in step, but only the heard one becomes
      // louder.
      for (const tune of [heard, silent]) if (tune) tune.rate.value = world.ambiance;
      void heard?.gain.modulate(renderer, 300, world.level);
    },
  });
}

export const bedroom = {
  bed: held(sleep),
  morvena_tavrin_lamp: clickLamp,
  // Rooms call this on every tick while the player stands there. The check on movement keeps it
  // from teleporting while they can't move.
  morvena_tavrin_exit: () => game.movement && teleport(...doors['outlands morvena_tavrin_exit'], world),
  beddoor: () => game.movement && teleport(...doors['outlands beddoor'], world),
  pie: (what?: 'spawn') => (what === 'spawn' ? layPie() : held(takePie)()),
} satisfies Scenes;

// He comes to power when his song does: four flashes, and then the sky. A death before that begins the song anew, and this with it.
import { borderManager } from '#content/common';
import type { KintarInstance } from '#engine/audio';
import { KintarRectangle } from '#engine/scene';
import { battler, shake } from '#framework';
import { atlas, events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../../text';
import { arena } from '../boss';
import type { Backdrop } from '.';
import { beat, POWER } from './score';

const text = citadelText.b_opponent_tavrin;

/** The beats on which it flashes, on which the last light goes, after which he has it all. */
const FLASHES = [56, 58, 59.5];
const DARK = 63;

/** Tells what the player has to expect, even if the menu is open already. */
function warn(): void {
  if (!SAVE.data.b.oops) return;
  const lines = text.status0(true);
  battler.status = () => lines;
  if (atlas.target === 'battlerAdvanced') atlas.switch('battlerAdvanced');
}

function empower(behind: Backdrop): void {
  if (arena.boss) arena.boss.power = true;
  borderManager.updateBorder();
  behind.lit = true;
}

export async function powerUp(behind: Backdrop): Promise<void> {
  const isGentle = SAVE.flag.b.$option_epilepsy;
  const light = new KintarRectangle({ alpha: 0, anchor: 0, fill: isGentle ? 0x5f5f5f : 0xffffff, size: 1000 });
  let isOver = false;
  events.on('battle-exit').then(() => {
    isOver = true;
  });

  /** Plays along with the song. Tells whether it was heard far enough. */
  async function follow(song: KintarInstance): Promise<boolean> {
    const start = renderer.time;
    const reaches = async (seconds: number) => {
      await renderer.when(() => song.stopped || isOver || renderer.time - start >= 1000 * seconds);
      return !(song.stopped || isOver);
    };
    for (const count of FLASHES) {
      if (!(await reaches(beat(count)))) return false;
      behind.attach(light);
      light.alpha.value = 1;
      light.alpha.modulate(renderer, 2000, 0.4);
      shake(4);
    }
    if (!(await reaches(beat(DARK)))) return false;
    behind.detach(light);
    shake(4);
    if (!(await reaches(POWER))) return false;
    warn();
    empower(behind);
    shake(4);
    return true;
  }

  while (!isOver && !(await follow(battler.music!))) {
    behind.detach(light);
    light.alpha.task?.();
    if (isOver) return;
    await renderer.when(() => isOver || battler.music?.stopped === false);
  }
}

// Tavrin comes to power when his song does: four flashes, and then the sky. A death begins the song anew, and this with
// it.
import { borderManager } from '#content/common';
import type { KintarInstance } from '#engine/audio';
import { KintarRectangle } from '#engine/scene';
import { battler, shake } from '#framework';
import { atlas, events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../../text';
import { arena } from '../boss';
import type { Backdrop } from '.';
import { beat } from './score';

const text = citadelText.b_opponent_tavrin;

/** The beats on which it flashes, on which the last light goes, and on which everything is there. */
const FLASHES = [56, 58, 59.5];
const DARK = 63;
const ALL = 64;

/** Tells what the player has to expect, even if the menu is open already. */
function warn(): void {
  if (!SAVE.data.b.oops) return;
  const lines = text.status0(true);
  battler.status = () => lines;
  if (atlas.target === 'battlerAdvanced') atlas.switch('battlerAdvanced');
}

function empower(behind: Backdrop, isPowerful: boolean): void {
  if (arena.boss) arena.boss.power = isPowerful;
  borderManager.updateBorder();
  behind.lit = isPowerful;
}

export async function powerUp(behind: Backdrop): Promise<void> {
  const isGentle = SAVE.flag.b.$option_epilepsy;
  const light = new KintarRectangle({ alpha: 0, anchor: 0, fill: isGentle ? 0x5f5f5f : 0xffffff, size: 1000 });
  let isOver = false;
  void events.on('battle-exit').then(() => {
    isOver = true;
  });

  /** Plays along with the song. Tells whether it was heard far enough for the fight not to come back here. */
  async function follow(song: KintarInstance): Promise<boolean> {
    const start = renderer.time;
    const reaches = async (count: number) => {
      await renderer.when(() => song.stopped || isOver || renderer.time - start >= 1000 * beat(count));
      return !(song.stopped || isOver);
    };
    for (const count of FLASHES) {
      if (!(await reaches(count))) return false;
      behind.attach(light);
      light.alpha.value = 1;
      void light.alpha.modulate(renderer, 2000, 0.4);
      void shake(4);
    }
    if (!(await reaches(DARK))) return false;
    behind.detach(light);
    void shake(4);
    if (!(await reaches(ALL))) return false;
    warn();
    empower(behind, true);
    void shake(4);
    await renderer.when(() => song.stopped || isOver || SAVE.flag.n.pacifist_marker_turns > 0);
    return SAVE.flag.n.pacifist_marker_turns > 0;
  }

  while (!isOver && !(await follow(battler.music!))) {
    behind.detach(light);
    light.alpha.task?.();
    if (isOver) return;
    if (arena.boss?.power) empower(behind, false);
    await renderer.when(() => isOver || battler.music?.stopped === false);
  }
}

import type { Arrivals } from '#content/common/stage';
import { pictureOf } from '#content/common/stage';
import { instances, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** The posts before the alley stay up for nobody but those of whom the city is afraid, until both switches are found. */
function openFence(): void {
  const { b, n } = SAVE.data;
  const isWelcome = !world.genocide && !world.bad_robot;
  if (!isWelcome && !(b.c_state_switch1 && b.c_state_switch2) && n.plot !== at.fieldOpen) return;
  for (const { object } of instances('main', 'c_pylon')) {
    const post = pictureOf(object);
    post.index = post.frames.length - 1;
    object.objects = [post];
  }
}

/** The streets of the city, and the halls behind them. */
export const streets: Arrivals = {
  c_courtyard: openFence,
};

// Ways out of Brumewick, and out of Osbrick's cell.
import { held, type Scenes, say } from '#content/common/stage';
import { teleport, world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;

export const ways: Scenes = {
  async exit() {
    if (!game.movement) return;
    const { n } = SAVE.data;
    n.plot = Math.max(n.plot, at.brumewickEnd);
    await teleport('f_start', 'up', 160, 490, world);
  },
  whew: held(async () => {
    await say(...text.whew1());
    if (SAVE.data.n.state_osbrick_capture >= 3) await say(...text.whew2);
  }),
};

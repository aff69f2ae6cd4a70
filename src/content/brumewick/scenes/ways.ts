// Ways out of Brumewick, and out of Osbrick's cell.
import { blackout, doors, held, type Scenes, say } from '#content/common/stage';
import { choicer, teleport, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;

/** A player who has been locked up three times and dozes off in the tub wakes up three areas farther on. */
async function doze(): Promise<void> {
  const { b, n } = SAVE.data;
  await say(...text.whew3);
  const morning = await blackout({ rise: 1000 }, async () => {
    await renderer.pause(3000);
    await say(...text.whew4);
    await renderer.pause(2000);
    await say(...text.whew5);
    b.nk_gallomere = b.ultrashortcut = true;
    n.plot = at.kingWalks;
    return events.fire('script', 'citadel', 'oversleep');
  });
  await Promise.all(morning);
  if (!b.oops) await say(...text.whew6());
}

export const ways = {
  async exit() {
    if (!game.movement) return;
    const { n } = SAVE.data;
    n.plot = Math.max(n.plot, at.brumewickEnd);
    await teleport(...doors['brumewick exit'], world);
  },
  whew: held(async () => {
    await say(...text.whew1());
    if (SAVE.data.n.state_osbrick_capture < 3) return;
    await (choicer.result === 0 ? say(...text.whew2) : doze());
  }),
} satisfies Scenes;

// A player who crosses the crossing for the first time has come to a concert of Quavra's.
import { comesTo } from '#content/common/stage';
import { battler, player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryGroups } from '../battles';

/** On any of the three ways out. */
const isLeaving = () => player.x > 290 || player.y > 230 || (player.x > 120 && player.x < 200 && player.y < 90);

export async function awaitSinger(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.quavra || !(await comesTo(isLeaving))) return;
  await battler.encounter(player, foundryGroups.quavra);
  n.plot = at.quavra;
}

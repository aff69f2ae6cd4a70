import { held, say } from '#content/common/stage';
import { player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelText } from '../../text';

const { truetext } = citadelText.a_citadel;

/** How far one has to have come with the evening that was promised to Osbrick, and to Nereth. */
const osbrick = 1.1;
const captain = 2.1;

const remind = (lines: string[]) => held(() => say(...lines))();

/**
 * A player who leaves the first street has perhaps promised somebody an evening. They hear of it once, or once for
 * each.
 */
export function forget(): unknown {
  const { b, n } = SAVE.data;
  if (b.oops || b.ultrashortcut || n.plot === at.fieldOpen || n.plot_datecheck > 1 || player.x <= 400) return undefined;
  if (n.plot_datecheck === 0 && n.plot_date < osbrick) {
    n.plot_datecheck = 1;
    return remind(truetext.monologue1());
  }
  if (n.plot_date < osbrick || n.plot_date >= captain) return undefined;
  const lines = n.plot_datecheck === 0 ? truetext.monologue2 : truetext.monologue3;
  n.plot_datecheck = 2;
  return remind(lines);
}

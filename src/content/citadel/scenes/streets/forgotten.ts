import { held, say } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { player } from '#framework';
import { SAVE } from '#game/save';
import { evening, reminded } from '#game/story';
import { citadelText } from '../../text';

const { truetext } = citadelText.a_citadel;

const remind = (lines: string[]) => held(() => say(...lines))();

/**
 * A player who leaves the first street has perhaps promised somebody an evening. They hear of it once, or once for
 * each.
 */
export function forget(): unknown {
  const { b, n } = SAVE.data;
  if (b.oops || b.ultrashortcut || isOver() || n.plot_datecheck > reminded.ofOsbrick || player.x <= 400)
    return undefined;
  if (n.plot_datecheck === reminded.never && n.plot_date < evening.osbrickEnd) {
    n.plot_datecheck = reminded.ofOsbrick;
    return remind(truetext.monologue1());
  }
  if (n.plot_date < evening.osbrickEnd || n.plot_date >= evening.captainEnd) return undefined;
  const lines = n.plot_datecheck === reminded.never ? truetext.monologue2 : truetext.monologue3;
  n.plot_datecheck = reminded.ofCaptain;
  return remind(lines);
}

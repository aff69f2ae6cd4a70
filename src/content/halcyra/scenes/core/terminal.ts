import { sounds } from '#assets';
import { held, say } from '#content/common/stage';
import { battler, choicer, fader, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { canSmash } from '../../text/core';

const text = halcyraText.a_halcyra;

/** The player smashes the glass before the core, and doesn't survive it. */
async function smash(): Promise<void> {
  await say(...text.termsmash2);
  const isGentle = SAVE.flag.b.$option_epilepsy;
  const white = fader({ anchor: 0, fill: 0xffffff, position: { x: 160, y: 120 }, size: 1000 });
  await white.alpha.modulate(renderer, isGentle ? 300 : 150, 1);
  sounds.stab.instance(renderer);
  await renderer.pause(isGentle ? 450 : 600);
  battler.SOUL.position.set(renderer.projection(player.position.subtract(0, 15)));
  await battler.defeat();
}

/** A cruel player to whom Tessop no longer speaks can smash the terminal. */
export const useTerminal = held(async () => {
  const isFragile = canSmash();
  choicer.result = 1;
  await say(...text.coreterminal());
  if (isFragile) {
    if (choicer.result === 0) return smash();
    await say(...text.termsmash1);
  }
});

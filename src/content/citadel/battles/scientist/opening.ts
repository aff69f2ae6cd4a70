// Tessop attacks before she is seen. A player who lives through it gets to see her.
import { edgeHud, resetBox, standardPos } from '#content/common';
import { whiteout } from '#content/common/stage';
import { battler, reachMilestone } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { citadelText } from '../../text';
import { stand } from './figure';
import { openTunnel, playFull, showTunnel } from './songs';
import { openingStatus } from './status';
import { AMBUSH, tessop } from './turns';

const text = citadelText.b_opponent_tessop;

const SQUARE = 65;

/** Lets Tessop say something, beside her head. */
export const speakAt = (x: number, y: number, ...lines: string[]): Promise<void> => {
  const { position } = battler.volatile[0].container;
  return battler.monster(false, position.add(x, y), battler.bubbles.zimble, ...lines);
};

async function reveal(showBehind: () => void): Promise<void> {
  await whiteout({ fall: 300, priority: 2000, rise: 300 }, () => {
    showBehind();
    battler.volatile[0].figure = stand();
    reachMilestone(milestone.tessopFound);
  });
  await renderer.pause(1000);
}

/** Begins the fight with Tessop's turn. The menu opens when it is over. */
export function ambush(): boolean {
  const { alpha, box, SOUL } = battler;
  const remark = openingStatus();
  alpha.value = 1;
  box.size.set(SQUARE);
  standardPos(true);
  battler.status = remark.lines;
  void battler.resume(async () => {
    const tunnel = (battler.volatile[0].vars.tunnel = openTunnel());
    edgeHud();
    await tessop(AMBUSH);
    await reveal(() => showTunnel(tunnel));
    await speakAt(27.5, -70, ...text.gotcha);
    battler.dodging = false;
    SOUL.metadata.cyanLeap = false;
    await resetBox(true);
    playFull();
    if (remark.step) SAVE.flag.n.ga_tavrinTessopMonologue = remark.step;
  });
  return false;
}

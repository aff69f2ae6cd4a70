// Tessop has stopped believing in the player, and comes to see for herself.
import { sounds } from '#assets';
import { characters } from '#content/common';
import { say, still, wait, walkOff } from '#content/common/stage';
import { hasGoneOnKilling } from '#content/common/story/run';
import { character, notifier, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach } from '#game/story';
import { citadelText } from '../../text';

/**
 * Plays two short encounters with Tessop, one in the courtyard and one before the hall. Both share
 * plot_approach, which is raised before the first wait, so a repeated call ends at the guard. The
 * second can play without the first, but once it has played, the first no longer can.
 */
const { story } = citadelText.a_citadel;

/** Tessop is there first, and leaves before anybody can come close. */
export async function meetInCourtyard(): Promise<void> {
  const { n } = SAVE.data;
  if (!hasGoneOnKilling() || n.plot_approach > approach.none) return;
  n.plot_approach = approach.courtyard;
  const tessop = temporary(character('tessop', characters.tessop, { x: 300, y: 390 }, 'left'), 'main');
  await still(async () => {
    await wait(850);
    await say(...story.tessopApproach1);
  });
  await tessop.walk(renderer, 4, { x: 400, y: 290 }, { y: 240 }, { x: 440, y: 200 }, { x: 510 });
  // The walk runs outside still, so the player may act while she leaves. She may have lost her
  // group by its end, and then the exit is silent.
  if (tessop.group) sounds.retract.instance(renderer);
  renderer.detach('main', tessop);
}

/** Before the hall Tessop looks at the player for a long time. */
export async function meetUpstairs(): Promise<void> {
  const { n } = SAVE.data;
  if (!hasGoneOnKilling() || n.plot_approach > approach.courtyard) return;
  n.plot_approach = approach.upstairs;
  await still(async () => {
    const tessop = temporary(character('tessop', characters.tessopSad, { x: 230, y: 240 }, 'up'), 'main');
    await tessop.walk(renderer, 2, { y: player.y });
    void notifier(tessop, true, 30);
    tessop.face = 'left';
    await wait(1650);
    await say(...story.tessopApproach2);
    // She stops 30 to the right of the player: with the player at 160, she goes from 230 to 190.
    await tessop.walk(renderer, 2, { x: player.x + 30 });
    await wait(3000);
    await say(...story.tessopApproach3);
    await walkOff(tessop, () => tessop.walk(renderer, 4, { x: 10, y: player.y + 10 }));
  });
}

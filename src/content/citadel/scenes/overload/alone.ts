import { sayAbove } from '#content/common/stage';
import { notifier } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import { type Scene, show } from './scene';

const text = citadelText.a_citadel.genotext;
const wait = (ms: number) => renderer.pause(ms);

/** The court is gone, and there is nothing to hold the core with. */
export async function standAlone(scene: Scene): Promise<void> {
  const { alive, core, dummy, osbrick } = scene;
  if (alive.dummy || alive.osbrick) scene.raiseSong();
  await wait(2000);
  if (alive.osbrick) {
    await osbrick.walk(renderer, 4, { y: 570 });
    await sayAbove(...text.coreboomA1);
    await wait(1000);
    await osbrick.walk(renderer, 2, { y: 545 });
    core.boom();
    await notifier(osbrick, true, 45);
    await sayAbove(...text.coreboomA2);
    core.idealLevel = 0;
    await wait(2450);
    osbrick.face = 'down';
    if (!alive.dummy) return scene.hearLast(...text.coreboomA4);
    await scene.riseDummy();
    await scene.hearLast(...text.coreboomA3);
    show(dummy, 'ionODummyShock');
    return;
  }
  await wait(1650);
  core.boom();
  await wait(1250);
  core.idealLevel = 0;
  await wait(1650);
  if (!alive.dummy) return scene.song.stop();
  await scene.riseDummy();
  await scene.hearLast(...text.coreboomA5);
  show(dummy, 'ionODummyShock');
}

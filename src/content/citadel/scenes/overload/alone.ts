import { sounds } from '#assets';
import { sayAbove, sayBelow } from '#content/common/stage';
import { KintarObject } from '#engine/scene';
import { notifier, player } from '#framework';
import { game, renderer } from '#game/core';
import { citadelText } from '../../text';
import { type Scene, show } from './scene';

const text = citadelText.a_citadel.genotext;
const wait = (ms: number) => renderer.pause(ms);

/** From the door to the core. */
const DOOR = 120;
const CORE = 410;

/** Nobody comes. The hall does what it has been told to do when there are people in it. */
async function hearRecording({ core, song }: Scene): Promise<void> {
  song.stop();
  const camera = new KintarObject({ position: { x: player.x, y: DOOR } });
  game.camera = camera;
  await wait(3000);
  await sayBelow(...text.coreempty1);
  const way = camera.position.modulate(renderer, 9000, { y: CORE });
  for (let rings = 0; rings < 3; rings++) {
    await wait(1500);
    sounds.phone.instance(renderer);
  }
  await way;
  await wait(1000);
  await sayBelow(...text.coreempty2);
  await wait(3500);
  await sayBelow(...text.coreempty3);
  await wait(1000);
  core.boom();
  await wait(1250);
  core.idealLevel = 0;
  await wait(1650);
}

/** The court is gone, and there is nothing to hold the core with. */
export async function standAlone(scene: Scene): Promise<void> {
  const { alive, core, dummy, osbrick } = scene;
  if (!alive.dummy && !alive.osbrick) return hearRecording(scene);
  scene.raiseSong();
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
  await scene.riseDummy();
  await scene.hearLast(...text.coreboomA5);
  show(dummy, 'ionODummyShock');
}

// The flower has lost count. What is left of it lies at the end of the road.
import { content, inventories, sounds } from '#assets';
import { fadeIn, fadeOut, sayAbove } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, type KintarCharacter, KintarObject, KintarRectangle } from '#engine/scene';
import { fader, instance, quickresume, shake, teleport } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hyper, twAssets16 } from '../../battles';
import { hyper_pacifist } from '../../story';
import { citadelText } from '../../text';
import { chooseMercy } from './choice';
import { reach, stage } from './stage';

const text = citadelText.a_citadel.flower;
const wait = (ms: number) => renderer.pause(ms);

/** What is written of the answer: 0 is mercy. */
const answers = { mercy: 0, fight: 1 };

/** Finds the flower, and asks the player what becomes of it, unless they have said so. */
export async function find(): Promise<void> {
  const assets = new KintarInventory(twAssets16, inventories.zimbleAssets, content.ibcZimbleHeart1);
  assets.name = 'foundAssets';
  await assets.load();
  const { n } = SAVE.flag;
  const night = new KintarRectangle({ fill: 0x05060c, size: { x: 320, y: 240 } });
  const flower = new KintarAnimation({
    alpha: 0,
    anchor: { x: 0, y: 1 },
    position: { x: 160, y: 150 },
    resources: content.iocZimbleMain,
    rotation: 74,
    tint: 0xa9a4bd,
  });
  renderer.attach('menu', night, flower);
  const wind = fadeIn(sounds.wind, 2000);
  await flower.alpha.modulate(renderer, 2000, 1);
  if (n.neutral_zimble_stage < stage.answered) {
    await sayAbove(...text.found1);
    n.neutral_zimble_choice = (await chooseMercy()) ? answers.mercy : answers.fight;
    reach(stage.answered);
  }
  if (n.neutral_zimble_choice === answers.mercy) {
    await wait(1500);
    flower.rotation.modulate(renderer, 1800, 74, 8, 8);
    await sayAbove(...text.spared1);
  } else {
    sounds.boom.instance(renderer);
    shake(3, 900);
    await wait(1500);
    await sayAbove(...text.struck1);
    await flower.alpha.modulate(renderer, 2500, 0);
    await wait(2000);
  }
  await Promise.all([fadeOut(wind, 1200), flower.alpha.modulate(renderer, 1200, 0)]);
  renderer.detach('menu', night, flower);
  assets.unload();
}

const findKing = () => instance('main', 'observer')?.object as KintarCharacter | undefined;

/** Whoever hasn't made friends everywhere is sent home, and so are the others. */
export async function sendHome(): Promise<void> {
  await content.asStep.load();
  for (let step = 0; step < 6; step++) {
    sounds.step.instance(renderer);
    await wait(260);
  }
  await wait(900);
  await sayAbove(...text.awake());
  await findKing()?.walk(renderer, 2, { y: 30 });
  await fader().alpha.modulate(renderer, 2000, 1);
}

/** It is as if nothing had been. */
export async function returnToKing(): Promise<void> {
  const cover = fader({ alpha: 1 });
  const noise = new KintarInventory(content.iooSNoise, content.asStatic);
  noise.name = 'noiseAssets';
  await noise.load();
  await hyper.static();
  noise.unload();
  reach(stage.over);
  await teleport('c_exit', 'up', 120, 50, { cutscene: true, fade: false, fast: true });
  game.movement = false;
  game.camera = new KintarObject({ position: { x: 120, y: -40 } });
  await cover.alpha.modulate(renderer, 1500, 0);
  renderer.detach('menu', cover);
  quickresume(true);
  const king = findKing();
  await wait(1200);
  if (king) king.face = 'down';
  await wait(800);
  await sayAbove(...text.back);
  if (hyper_pacifist()) await sayAbove(...text.bed);
}

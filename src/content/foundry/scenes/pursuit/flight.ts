// Nereth is faster than a raft. From here on there is only one way for Bimm and the player, and she is behind it.
import { content, inventories, music, musicConvolver, musicFilter, sounds } from '#assets';
import { bimmo, characters } from '#content/common';
import { type Camera, comesTo, fadeOut, lookAway, runTo, sayBelow, still, tripper } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { antifreeze, apart, player, quickresume, type RoomKey, shake, tracker, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain } from '../../stage/captain';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** The child is on the run between the raft and the grass. */
const isHunted = () => SAVE.data.n.plot === at.raft && !isKillingRoute();
const memory = () => foundryStates.script('flight');

/** Behind the landing Nereth hangs in the air, and has been waiting. */
export async function awaitReturn(): Promise<void> {
  if (memory().isOn || !(await comesTo(() => isHunted() && player.x > 1360))) return;
  memory().isOn = true;
  await still(async letGo => {
    game.music?.stop();
    musicConvolver.value = musicFilter.value = 0;
    player.face = 'right';
    await sayBelow(...text.nereth1p);
    await lookAway(camera => meetCaptain(camera, letGo));
  });
}

async function meetCaptain(camera: Camera, letGo: () => void): Promise<void> {
  const [min, max] = renderer.region;
  renderer.region = [min, { ...max, x: Infinity }];
  const captain = new Captain({ x: 1470, y: 260 }, 'left');
  const { figure } = captain;
  figure.preset = characters.nerethArmorJetpack;
  figure.alpha.value = 0;
  captain.gleam.value = 1;
  await camera.look(400, { x: 1340 });
  await renderer.pause(250);
  void figure.alpha.modulate(renderer, 450, 1);
  captain.hover();
  sounds.fear.instance(renderer);
  await renderer.pause(1000);
  memory().song = music.nerethfast.instance(renderer);
  await renderer.pause(1650);
  await sayBelow(...text.nereth1q);

  world.cutscene_override = true;
  const left = events.on('teleport');
  // A player who waits finds out that Nereth doesn't.
  void figure.position.step(renderer, 0.75, { x: 1415 });
  letGo();
  await left;
  renderer.detach('main', figure);
  captain.cutEngine(0);
}

/** In the dark there is time for one piece of advice. */
export async function enterMaze(from: RoomKey): Promise<void> {
  if (from !== 'f_prechase' || !isHunted() || memory().isWarned) return;
  memory().isWarned = true;
  await still(async () => {
    // Where there is room for Bimm beside them.
    await player.walk(renderer, 3, { y: 66 });
    await renderer.pause(1250);
    await sayBelow(...text.nereth1r);
  });
}

/** Where Bimm and the player can duck into the grass, one of them farther in. */
const HIDDEN = { player: { x: 436, y: 130 }, bimm: { x: 402, y: 126 } };

/** At the way out Nereth is there again, and there is nothing but grass to hide in. */
export async function awaitLanding(): Promise<void> {
  if (isHunted() && (await comesTo(() => player.x > 220))) await still(hideInGrass);
}

async function hideInGrass(): Promise<void> {
  world.cutscene_override = true;
  player.face = 'right';
  const loading = inventories.bimmAssets.load();
  const captain = new Captain({ x: 280, y: player.y - 160 }, 'down');
  captain.loudness = ({ x }) => Math.min(Math.max((x - 120) / 280, 0), 1);
  captain.tremor.value = 1;
  captain.hover();
  bimmo.metadata.override = true;
  renderer.attach('main', bimmo);
  await sayBelow(...text.nereth1s);
  // The music stays outside of the grass.
  void fadeOut(memory().song, 5000);
  await Promise.all([player.walk(renderer, 3, HIDDEN.player), bimmo.walk(renderer, 3, HIDDEN.bimm)]);
  player.face = bimmo.face = 'left';
  await renderer.pause(1350);
  await touchDown(captain);
  await search(captain);
  await standUp();
  await antifreeze([loading, renderer.pause(850)]);
  await sayBelow(...text.nereth2d);

  player.face = 'right';
  tracker.supplant('right');
  bimmo.metadata.override = false;
  world.cutscene_override = false;
  quickresume();
  SAVE.data.n.plot = at.bimmCarried;
  game.menu = true;
}

async function touchDown(captain: Captain): Promise<void> {
  const { figure } = captain;
  void captain.tremor.modulate(renderer, 1000, 0);
  const ground = HIDDEN.bimm.y;
  const landing = figure.position.modulate(renderer, 1150, { y: ground }, { y: ground });
  // The rest of the way Nereth drops.
  await renderer.when(() => figure.y > ground - 15);
  captain.cutEngine();
  await landing;
  sounds.stomp.instance(renderer).gain.value *= 0.6;
  void shake(1.25, 500);
  await renderer.pause(650);
}

/** Nereth comes nearer, step by step, and reaches for the first whom she finds. */
async function search(captain: Captain): Promise<void> {
  const { figure } = captain;
  figure.face = 'right';
  await captain.march(1, 6, `right ${bimmo.x - 19}`);
  figure.face = 'right';
  await renderer.pause(2150);

  const grip = new KintarAnimation({
    anchor: FEET,
    position: figure.position,
    priority: figure.y + 1,
    resources: content.iocNerethGrabBimm,
  });
  figure.alpha.value = bimmo.alpha.value = 0;
  renderer.attach('main', grip);
  await runTo(grip, 1);
  sounds.grab.instance(renderer);
  void shake(1, 300);
  await runTo(grip, 29);
  renderer.detach('main', grip);
  // Bimm has slipped out of her hand, and she looks for him on the wrong side.
  figure.alpha.value = 1;
  await renderer.pause(850);
  figure.face = 'left';
  await renderer.pause(1350);
  await captain.march(2, 4, 'left 120');
  renderer.detach('main', figure);
}

/** It is over, and one of the two has time to fall over. */
async function standUp(): Promise<void> {
  await renderer.pause(850);
  bimmo.alpha.value = 1;
  const rush = bimmo.walk(renderer, 4, { x: 500 });
  player.face = 'right';
  await rush;
  await tripper(bimmo);
  for (const face of ['left', 'up', 'down'] as const) {
    await renderer.pause(500);
    bimmo.face = face;
  }
  await renderer.pause(1150);
  await sayBelow(...text.nereth2a);
  await renderer.pause(850);
  bimmo.face = 'left';
  await renderer.pause(1150);
  await sayBelow(...text.nereth2b);
  await player.walk(renderer, 2, { x: bimmo.x - apart.pixels, y: bimmo.y });
  player.face = 'right';
  await renderer.pause(1000);
  await sayBelow(...text.nereth2c);
  await bimmo.walk(renderer, 2, { x: player.x, y: player.y + 14 }, { x: player.x - apart.pixels }, { y: player.y });
  await renderer.pause(350);
  bimmo.face = 'right';
  // Bimm asks from behind.
  player.face = 'left';
}

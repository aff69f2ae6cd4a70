// Away over the water, on the first raft that Bimm hasn't fallen off.
import { sounds, tints } from '#assets';
import { bimmo, picture } from '#content/common';
import { type Camera, fadeOut, sayBelow, walkRoute } from '#content/common/stage';
import type { KintarInstance } from '#engine/audio';
import { FEET, type KintarCharacter, type KintarObject, type KintarSprite } from '#engine/scene';
import { apart, player, quickresume, shake, temporary, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import type { Captain } from '../../stage/captain';
import { foundryText } from '../../text';
import { ROAD } from './camera';

const text = foundryText.a_foundry;

/** Where the water begins and ends. The quays stand higher than the raft, which lies partly under them. */
const SHORES = [602, 1258] as const;

/** The raft lies at the end of the road. */
export function moorRaft(): KintarSprite {
  const raft = picture('iooFRaft', {
    anchor: FEET,
    position: { x: 610, y: 270 },
    priority: -1e6,
    tint: tints.dark03,
  });
  const { width } = raft.frame()!.value;
  const slip = () => {
    const left = raft.x - width / 2;
    const [under, beyond] = [SHORES[0] - left, left + width - SHORES[1]].map(part => Math.max(part, 0));
    raft.alpha.value = Math.max(under, beyond) < width ? 1 : 0;
    if (raft.alpha.value === 0) return;
    Object.assign(raft.crop, { left: under, right: beyond });
    // What is left of it stays where it is.
    raft.offsets[0].x = (under - beyond) / 2;
  };
  raft.on('tick', slip);
  slip();
  return temporary(raft, 'main');
}

/** Takes everybody across, side by side as they stand. */
export const cross = (...aboard: KintarObject[]): Promise<unknown> =>
  Promise.all(aboard.map(({ position }) => position.step(renderer, 3, { x: position.x + 640 })));

/** The raft goes back to where it belongs, with nobody on it. */
export async function driftBack(raft: KintarSprite): Promise<void> {
  await raft.position.step(renderer, 3, { x: 0 });
  renderer.detach('main', raft);
}

/** Nereth takes to the air, and the camera comes down to those who had better run. */
export async function takeAim(camera: Camera, captain: Captain): Promise<void> {
  void captain.takeOff();
  void captain.gleam.modulate(renderer, 800, 0, 1);
  void hunt(captain).then(() => touchDown(captain));
  await renderer.pause(450);
  void sayBelow(...text.nereth1l);
  await camera.look(1000, { y: ROAD });
}

export async function takeRaft(bimm: KintarCharacter, song: KintarInstance): Promise<void> {
  const raft = moorRaft();
  await Promise.all([player.walk(renderer, 3, { x: 605, y: 260 }), bimm.walk(renderer, 4, { x: 615, y: 260 })]);
  SAVE.data.n.plot = at.raft;
  void renderer.pause(3000).then(() => fadeOut(song, 5000));
  // What waits behind the landing isn't seen yet.
  const [min, max] = renderer.region;
  renderer.region = [min, { ...max, x: 1260 }];
  await cross(raft, player, bimm);
  await land(bimm, raft);
}

/** Nereth aims from the air, until they are too far away. */
async function hunt({ figure }: Captain): Promise<void> {
  await figure.position.modulate(renderer, 800, { y: figure.y - 10 });
  await renderer.pause(1650);
  const hunter = picture('iocNerethDownArmorSpear', {
    active: true,
    alpha: 0.7,
    anchor: FEET,
    position: figure.position,
    tint: tints.dark03,
  });
  temporary(hunter, 'main');
  renderer.detach('main', figure);
  await renderer.when(() => player.x > hunter.x + 320);
  renderer.detach('main', hunter);
}

/** Somewhere in the dark the engine stops, and something heavy comes down. */
async function touchDown(captain: Captain): Promise<void> {
  captain.cutEngine(0.1);
  await renderer.pause(1150);
  sounds.stomp.instance(renderer).gain.value *= 0.06;
  void shake(1, 500);
}

/** On the other side Bimm finds out that he is on the other side. */
async function land(bimm: KintarCharacter, raft: KintarSprite): Promise<void> {
  await walkRoute(bimm, 2, `right ${bimm.x + 20}`, `up ${bimm.y - 10}`, 'down');
  await sayBelow(...text.nereth1m);
  await renderer.pause(1000);
  await sayBelow(...text.nereth1n);
  await walkRoute(player, 2, `right ${player.x + 25}`);
  void driftBack(raft);
  await walkRoute(player, 2, `right ${bimm.x + apart.pixels}`);
  await walkRoute(bimm, 2, `down ${player.y}`);
  player.face = 'left';
  await renderer.pause(650);
  bimm.face = 'left';
  await renderer.pause(1250);
  bimm.face = 'right';
  await sayBelow(...text.nereth1o);

  player.face = 'right';
  renderer.detach('main', bimm);
  bimmo.position.set(bimm.position);
  bimmo.face = 'right';
  renderer.attach('main', bimmo);
  tracker.supplant('right');
  // Nobody stops to look into a menu while Nereth is about.
  game.menu = false;
  quickresume();
}

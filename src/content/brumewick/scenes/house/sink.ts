// Quenby, the small dog, lives under the sink, and has come by a good many bones of Osbrick's.
import { content, inventories, music, sounds } from '#assets';
import { characters } from '#content/common';
import { aboveBox, fadeOut, held, pictureWith, type Scene, sayAbove, sayBelow } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { antifreeze, instance, player, quickresume, reached } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { type Host, isHosting } from './host';

const text = brumewickText.a_brumewick;

/**
 * Loaded in findDog and unloaded once chaseOut is over, so whatever the scene shows from here must
 * be detached by then.
 */
const dogAssets = new KintarInventory(
  content.amDogsigh,
  content.amDogdance,
  content.iooQuenby3,
  content.iooQuenby2,
  content.iooQuenby1,
  content.ibbSpecatkBone,
  content.iocOsbrickPresent,
  content.asSwallow,
  content.iocGribbTrombone,
  content.asTrombone,
  content.asGrab,
  inventories.idcGribb,
);
dogAssets.name = 'sinkAssets';

/** A sixteenth at 110 beats a minute, in milliseconds. */
const BEAT = (6 / 11 / 4) * 1000;

/** Looks under the sink. `lookIn` shows the kitchen. */
export const meetDog = (lookIn: () => unknown): Scene =>
  held(async () => {
    await sayBelow(...text.osbrsink0());
    const state = brumewickStates.room('s_bonehouse');
    // The first words come on every look, but the chase needs a hosting Osbrick and happens once
    // for this room state. The flag is set before the chase begins, not after it.
    if (state.sink || !isHosting()) return;
    state.sink = true;
    SAVE.data.b.s_state_osbrsink = true;
    await chaseOut(state.osbrs!, lookIn);
    dogAssets.unload();
  });

/** The cupboard is opened, and Osbrick calls from the hall what he sees in it. */
async function findDog() {
  // Loading and speech are both started before either is awaited, so the time spent reading also
  // serves the loading.
  await antifreeze([dogAssets.load(), sayBelow(...text.osbrsink1)]);
  const cupboard = pictureWith('osbrsink')!;
  const dog = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: 226, y: 72 },
    priority: -4999,
    resources: content.iooQuenby3,
  });
  await renderer.pause(350);
  renderer.attach('main', dog);
  cupboard.index = 1;
  sounds.door.instance(renderer);
  game.music?.stop();
  await renderer.pause(650);
  const sigh = music.dogsigh.instance(renderer);
  await renderer.pause(1150);
  await sayBelow(...text.osbrsink2);
  return { cupboard, dog, sigh };
}

/**
 * Runs the scene from the open cupboard to Gribb's exit. It borrows the host, the priorities and
 * the kitchen view, and has to give each of them back before it ends.
 */
async function chaseOut(host: Host, lookIn: () => unknown): Promise<void> {
  const { cupboard, dog, sigh } = await aboveBox(findDog, host.y);

  // Both stand so that the dog can be seen.
  host.override = true;
  // The override comes first because Host otherwise attends on every tick and would pull Osbrick
  // back towards his usual spot during this walk.
  await Promise.all([
    player.walk(renderer, 3, { y: 116 }, { x: 215 }),
    host.walk(renderer, 4, { x: 245 }, { y: 110 }, { x: 268, y: 96 }),
  ]);
  player.face = 'up';
  host.face = 'left';
  await renderer.pause(650);
  await sayBelow(...text.osbrsink3);
  await throwBone(host, dog);
  sigh.stop();

  sounds.swallow.instance(renderer);
  dog.use(content.iooQuenby2);
  await renderer.pause(1150);
  const dance = music.dogdance.instance(renderer);
  dog.use(content.iooQuenby1);
  await renderer.pause(650);
  await sayBelow(...text.osbrsink4);

  // Noted before both are lowered, so that play can put the same values back at the end.
  const above = { host: host.priority.value, player: player.priority.value };
  player.priority.value = -9000;
  host.priority.value = -8000;
  const brother = openSmallDoor();
  // This ends the visit that waits in kitchen.ts although the player is still inside: the gallery
  // fades back in. While the flag is true, that visit also leaves Osbrick's priority alone, so the
  // -8000 set above survives.
  brumewickStates.room('s_bonehouse').forcedY = true;
  void fadeOut(dance, 500);
  await brother.slide(37);
  sounds.trombone.instance(renderer);
  cupboard.index = 0;
  renderer.detach('main', dog);
  host.preset = characters.osbrickMad;

  // Runs beside play, so Osbrick walks out and scolds while the trombone is still heard.
  const scold = async () => {
    await host.walk(renderer, 4, { x: 240 }, { y: 185 });
    await renderer.pause(850);
    host.preset = characters.osbrick;
    host.face = 'up';
    await renderer.pause(650);
    await sayAbove(...text.osbrsink5);
  };
  const play = async () => {
    await brother.play();
    // Not awaited, because a visit lasts until the player leaves the kitchen. It clears forcedY,
    // fades the gallery out again and sets Osbrick's priority, which is why the saved priorities
    // are restored only after it.
    lookIn();
    await brother.slide(-37);
    brother.shut();
    player.priority.value = above.player;
    host.priority.value = above.host;
  };
  await Promise.all([scold(), play()]);
  // Released only when both branches are done, or Host would start moving him in the middle of his
  // walk.
  host.override = false;
  quickresume(true);
}

/** Osbrick has one special bone. It turns over seven times on its way. */
async function throwBone(host: Host, dog: KintarAnimation): Promise<void> {
  const present = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: host.position,
    priority: 10_000,
    resources: content.iocOsbrickPresent,
  });
  // The animation takes Osbrick's place at the same position, so he is made invisible rather than
  // detached, and Host keeps its state.
  host.alpha.value = 0;
  renderer.attach('main', present);
  await renderer.when(() => reached(present, 3));
  const noise = sounds.grab.instance(renderer);
  await renderer.when(() => reached(present, 5));
  present.disable();

  const bone = new KintarSprite({
    anchor: 0,
    frames: [content.ibbSpecatkBone],
    position: host.position.add(17, -30.5),
    priority: 9999,
    rotation: 90,
  });
  renderer.attach('main', bone);
  // Not awaited, so the bone is already flying when Osbrick reappears. The 850 ms end well within
  // the flight of 4000 ms, so he is back before this method returns.
  void renderer.pause(850).then(() => {
    renderer.detach('main', present);
    host.alpha.value = 1;
    host.face = 'left';
    noise.stop();
  });
  const top = { x: bone.x, y: -50 };
  await Promise.all([
    bone.position.modulate(renderer, 4000, top, top, top, top, dog.position.subtract(8, 4.5)),
    bone.rotation.modulate(renderer, 4000, 90, 2520),
  ]);
  renderer.detach('main', bone);
}

/** Gribb comes out of his room for a moment. He has brought his trombone. */
function openSmallDoor() {
  const door = new KintarSprite({
    frames: [content.iooSGribbdoor],
    position: { x: 253, y: 12 },
    priority: 6500,
  });
  const gribb = new KintarAnimation({
    anchor: { x: 1 },
    position: door.position.add(30, 10),
    priority: 6499,
    resources: content.iocGribbTrombone,
  });
  const gallery = instance('main', 'bonetop')!.object;
  // Door and Gribb copy the gallery's alpha on each tick, so they fade in with it and vanish with
  // it when lookIn fades it out.
  for (const part of [door, gribb]) part.on('tick', () => part.alpha.set(gallery.alpha));
  renderer.attach('main', door, gribb);
  sounds.door.instance(renderer);
  return {
    // The way is counted from where Gribb is at the call, so 37 and later -37 bring him back to
    // his start, provided the first slide has ended.
    slide: (way: number) => gribb.position.modulate(renderer, 650, { x: gribb.x + way, y: gribb.y }),
    async play() {
      for (let beat = 1; beat <= 12; beat++) {
        await renderer.pause(BEAT);
        // The picture flips on five of the twelve beats: index 1, 0, 1, 0, then 1 on beat 6, which
        // is held through beat 12. With a beat of about 136 ms the whole takes about 1.6 seconds.
        if ([1, 2, 3, 4, 6].includes(beat)) gribb.index = 1 - gribb.index;
      }
      gribb.index = 0;
    },
    shut() {
      renderer.detach('main', door, gribb);
      sounds.doorClose.instance(renderer);
    },
  };
}

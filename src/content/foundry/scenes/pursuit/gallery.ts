// Above the road Osbrick and Nereth talk about the player, who stands under them in the dark.
import { inventories, music, musicConvolver, musicFilter, sounds, tints } from '#assets';
import { characters, hornkin } from '#content/common';
import { type Camera, comesTo, fadeIn, fadeOut, lookRound, sayBelow, still, walkRoute } from '#content/common/stage';
import { isAfterRewind, isKillingRoute, isOsbrickDoomed } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter } from '#engine/scene';
import { apart, character, notifier, player, quickresume, shake, tracker, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain, onTread } from '../../stage/captain';
import { foundryText } from '../../text';
import { askForOsbrick } from '../dark-road/captain';
import { lookAbove, ROAD } from './camera';
import { takeAim, takeRaft } from './raft';

const text = foundryText.a_foundry;

/** How high the camera looks then, and how high when Osbrick looks down. */
const GALLERY = 140;
const GLANCE = 200;
/** Where Nereth stands, and the edge from which she looks down. */
const POST = { x: 420, y: 80 };
const EDGE = 115;

/** So far down the box hides those on the road when the camera looks up. Further down, their feet would be seen below it. */
const COVER = 252;

/** The player and Tavrin keep to the back of the road, where nobody up there sees them. */
async function duck(): Promise<void> {
  const { x } = player;
  const y = Math.min(player.y, COVER);
  const isAlong = isKillingRoute();
  hornkin.metadata.override = isAlong;
  await Promise.all([
    player.walk(renderer, 2, { y }),
    isAlong && hornkin.walk(renderer, 2, { x: x - apart.pixels, y }),
  ]);
  player.face = hornkin.face = 'right';
  tracker.supplant('right');
  hornkin.metadata.override = false;
}

export async function awaitCaptain(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.captainSeen || !(await comesTo(() => player.x > 419))) return;
  n.plot = at.captainSeen;
  await still(overhear);
}

async function overhear(): Promise<void> {
  game.music?.stop();
  musicConvolver.value = musicFilter.value = 0;
  void duck();
  const loading = isKillingRoute() ? undefined : inventories.bimmAssets.load();
  const captain = new Captain(POST, 'up');
  captain.loudness = ({ y }) => Math.min(y, 90) / 90;
  if (isKillingRoute()) {
    await lookAbove(ROAD, async camera => {
      const song = await notice(camera, captain);
      await lookRound('up', () => askForOsbrick({ camera, captain, song }));
    });
    hornkin.face = 'right';
    await lookRound('left', () => sayBelow(...text.madfish3()));
    hornkin.face = 'up';
    quickresume();
    return;
  }

  const bimm = character('bimm', characters.bimm, { x: player.x + 200, y: Math.min(player.y, COVER) }, 'down', {
    tint: tints.dark02,
  });
  const song = await lookAbove(ROAD, async camera => {
    await renderer.pause(850);
    await camera.look(2000, { y: GALLERY });
    await (isOsbrickDoomed() ? waitInVain(captain) : report(camera, captain));
    await camera.look(2000, { y: ROAD });
    await loading;
    await whisper(bimm);
    const song = await notice(camera, captain, text.nereth1k);
    await takeAim(camera, captain);
    return song;
  });
  await takeRaft(bimm, song);
}

/** Nereth has heard something, and so have they. */
async function notice(camera: Camera, captain: Captain, remark?: string[]): Promise<KintarInstance> {
  await camera.look(400, { y: GALLERY });
  void notifier(captain.figure);
  captain.figure.face = 'down';
  await renderer.pause(650);
  const song = music.nereth.instance(renderer);
  await Promise.all([captain.march(1, 6, `down ${EDGE}`), remark && sayBelow(...remark)]);
  await renderer.pause(remark ? 1850 : 850);
  return song;
}

/** Nobody comes with a report anymore. */
async function waitInVain({ figure }: Captain): Promise<void> {
  for (const [ms, face] of [
    [5350, 'left'],
    [1350, 'right'],
    [2350, 'up'],
  ] as const) {
    await renderer.pause(ms);
    figure.face = face;
  }
}

async function report(camera: Camera, { figure }: Captain): Promise<void> {
  const osbrick = character('osbrick', characters.osbrickStark, { x: 280, y: POST.y }, 'right', {
    tint: tints.dark02,
  });
  await walkRoute(osbrick, 2, 'right 340');
  await renderer.pause(1350);
  const song = fadeIn(music.nerethpre, 1000, music.nerethpre.gain / 8);
  await sayBelow(...text.nereth1a);
  await renderer.pause(350);
  figure.face = 'left';
  await renderer.pause(850);
  await sayBelow(...text.nereth1b);
  osbrick.preset = characters.osbrickSpecial;
  await sayBelow(...text.nereth1c());
  await renderer.pause(1250);
  osbrick.preset = characters.osbrickStark;
  // Osbrick looks down as he wonders, and there the player stands.
  osbrick.face = 'down';
  await sayBelow(...text.nereth1d);

  // The words are going to lie over the player, so they are seen before it.
  await camera.look(450, { y: GLANCE });
  await renderer.pause(400);
  await camera.look(450, { y: GALLERY });
  await sayBelow(...text.nereth1e);
  osbrick.face = 'right';
  await sayBelow(...text.nereth1f());
  figure.face = 'up';
  await renderer.pause(750);
  await sayBelow(...text.nereth1g());
  const turn = renderer.pause(850).then(() => {
    figure.face = 'left';
  });
  await Promise.all([walkRoute(osbrick, 1, 'right 390'), sayBelow(...text.nereth1h()), turn]);
  await renderer.pause(2150);
  await sayBelow(...text.nereth1i());
  if (isAfterRewind()) world.nootflags.add('osbrick');

  osbrick.face = 'left';
  await renderer.pause(650);
  await Promise.all([stampAway(osbrick), fadeOut(song, 2000)]);
  figure.face = 'up';
  await renderer.pause(850);
}

/** Osbrick goes as loudly as he can, so that nobody else is heard. */
async function stampAway(osbrick: KintarCharacter): Promise<void> {
  onTread(osbrick, () => {
    sounds.stomp.instance(renderer);
    void shake(0.5, 200);
  });
  await walkRoute(osbrick, 2, 'left 200');
  renderer.detach('main', osbrick);
}

/** Bimm has heard all of it, too, and can't keep it to himself. */
async function whisper(bimm: KintarCharacter): Promise<void> {
  await walkRoute(bimm, 4, `left ${player.x + apart.pixels}`);
  for (const [face, ms] of [
    ['down', 650],
    ['up', 650],
    ['right', 1150],
  ] as const) {
    bimm.face = face;
    await renderer.pause(ms);
  }
  bimm.face = 'left';
  await sayBelow(...text.nereth1j);
}

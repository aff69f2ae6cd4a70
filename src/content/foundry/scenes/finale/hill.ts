// Nereth, the captain, stands on a hill above the last bridge, because that is where one gives a speech.
import { content, inventories, music, sounds } from '#assets';
import { characters, helmetneth, picture } from '#content/common';
import {
  atCues,
  type Camera,
  type Cues,
  fadeIn,
  runTo,
  sayAbove,
  sayBelow,
  still,
  turn,
  whiteout,
} from '#content/common/stage';
import { isKillingRoute, isOsbrickDoomed, killCount } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { FEET, type KintarAnimation, type KintarCharacter } from '#engine/scene';
import { antifreeze, character, dialogue_primitive, fader, player } from '#framework';
import { atlas, events, game, renderer, typer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { lookAbove } from '../pursuit/camera';
import { rollCall } from './roll';

const text = foundryText.a_foundry;

const TOP = { x: 500, y: -354 };
/** How high the camera looks on the bridge. */
const BRIDGE = 160;
/** A bar of four beats, at 180 beats a minute. */
const BAR = 240_000 / 180;
/** How long a strike can be seen. */
const FLASH = 250;

const cast = new KintarInventory(inventories.iocNereth, content.iocNerethTurn, content.asStrike);
cast.name = 'foundry::hill';

/** She turns at each cue. */
const turning = (captain: KintarCharacter, ...faces: Facing[]): Cues =>
  Object.fromEntries(faces.map((face, index) => [`x${index + 1}`, turn(captain, face)]));

export async function giveSpeech(): Promise<void> {
  const { n } = SAVE.data;
  if (game.movement && n.plot <= at.bimmSpeaks && !helmetneth() && !isKillingRoute()) await still(speak);
}

async function speak(): Promise<void> {
  player.position.x = TOP.x;
  player.face = 'right';
  const piece = speechSong();
  const loading = piece.audio.load();
  const captain = character('nereth', characters.nerethArmor, TOP, 'up', {}, null);
  await antifreeze([cast.load(), renderer.pause(1000)]);
  renderer.attach('main', captain);

  await lookAbove(BRIDGE, async camera => {
    await camera.look(3000, { y: TOP.y });
    await renderer.pause(2000);
    const turns = turning(captain, 'right', 'up', 'down', 'right', 'down');
    await atCues(turns, () => sayBelow(...text.nerethfinal1a()));
    await antifreeze([loading, renderer.pause(1000)]);
    if (isOsbrickDoomed()) await mourn(captain);
    else {
      await atCues(turns, () => sayBelow(...text.nerethfinal1b()));
      await perform(captain, camera);
    }
    SAVE.data.n.plot = at.captainSpeech;
    await camera.look(3000, { y: BRIDGE });
    renderer.detach('main', captain);
    cast.unload();
  });
  if (!SAVE.data.b.oops) await sayAbove(...text.truetext.prenereth);
}

const speechSong = () => (isOsbrickDoomed() ? music.youscreweduppal : music.nerethpreboss);

/** A player who comes back to the bridge after the speech finds its song still in the air. */
export async function resumeSong(): Promise<void> {
  if (SAVE.data.n.plot !== at.captainSpeech || helmetneth() || isKillingRoute()) return;
  const memory = foundryStates.script('nerethboss');
  memory.battlefall = false;
  const piece = speechSong();
  await piece.audio.load();
  if (game.room === 'f_battle' && !memory.battlefall) void playOn(fadeIn(piece));
  else piece.audio.unload();
}

/** Goes on after the speech, until the player leaves or Nereth comes down. */
async function playOn(song: KintarInstance): Promise<void> {
  const memory = foundryStates.script('nerethboss');
  memory.battlefall = false;
  const left = events.on('teleport-start').then(() => song.gain.modulate(renderer, 300, 0));
  await Promise.race([left, renderer.when(() => memory.battlefall === true)]);
  song.stop();
  song.daemon.audio.unload();
}

/** Without Osbrick there is nothing to sing about. */
async function mourn(captain: KintarCharacter): Promise<void> {
  captain.face = 'right';
  await renderer.pause(850);
  await sayBelow(...text.nerethfinal2c1);
  sounds.noise.instance(renderer);
  captain.preset = characters.nerethStoic;
  void playOn(fadeIn(music.youscreweduppal, 500));
  await renderer.pause(1000);
  const sides = ['down', 'right', 'down', 'right', 'down', 'right', 'left', 'down', 'left', 'up', 'down'] as const;
  await atCues(turning(captain, ...sides), () => sayBelow(...text.nerethfinal2c2()));
}

async function perform(captain: KintarCharacter, camera: Camera): Promise<void> {
  await centered(camera, countIn);
  await unmask(captain);
  await sayBelow(...text.nerethfinal1g());
  if (killCount() === 0) await sayBelow(...text.nerethfinal2a());
  else for (const key of rollCall()) await sayBelow(...lines(key));
}

const lines = (key: ReturnType<typeof rollCall>[number]): string[] => {
  const said = text[key];
  return typeof said === 'function' ? said() : said;
};

/** The picture turns around the origin of the world, so what the camera looks at goes there meanwhile. */
async function centered(camera: Camera, play: () => Promise<void>): Promise<void> {
  const { below, main, above } = renderer.layers;
  const things = new Set([camera, ...below.list, ...main.list, ...above.list]);
  const middle = camera.position.value();
  const shift = (way: 1 | -1) => {
    for (const { position } of things) position.set(position.x + way * middle.x, position.y + way * middle.y);
  };
  const { region } = renderer;
  renderer.region = [{}, {}];
  player.metadata.notracker = true;
  shift(-1);
  try {
    await play();
  } finally {
    shift(1);
    renderer.region = region;
    player.metadata.notracker = false;
  }
}

/** Nereth counts the song in, and each count strikes like a drum. */
async function countIn(): Promise<void> {
  // The box stays, and nobody can read on.
  atlas.switch(null);
  atlas.attach(renderer, 'menu', 'dialoguerBottom');
  const flash = fader({ fill: 0xffffff });
  void playOn(music.nerethpreboss.instance(renderer));

  for (const [zoom, rotation, words] of [
    [1.6, 15, text.nerethfinal1c()],
    [1.8, -20, text.nerethfinal1d()],
    [2, 25, text.nerethfinal1e()],
    [1.8, 0, text.nerethfinal1f],
  ] as const) {
    renderer.zoom.value = zoom;
    renderer.rotation.value = rotation;
    flash.alpha.value = SAVE.flag.b.$option_epilepsy ? 0.3 : 1;
    sounds.strike.instance(renderer);
    void dialogue_primitive(...words);
    await flash.alpha.modulate(renderer, FLASH, 0);
    if (rotation !== 0) await renderer.pause(BAR - FLASH);
  }
  renderer.detach('menu', flash);
  // In the last bar the light goes up until nothing else is seen, and comes back to a bridge that stands still.
  void whiteout({ fall: BAR - FLASH, rise: BAR - FLASH }, () => renderer.pause(BAR / 2));
  await renderer.pause(BAR - FLASH);
  renderer.zoom.value = 1;
  renderer.rotation.value = 0;
  atlas.detach(renderer, 'menu', 'dialoguerBottom');
  typer.reset(true);
  game.text = '';
}

async function unmask(captain: KintarCharacter): Promise<void> {
  const turn = picture('iocNerethTurn', { anchor: FEET, position: captain.position }) as KintarAnimation;
  renderer.detach('main', captain);
  renderer.attach('main', turn);
  await renderer.pause(2 * BAR);
  await runTo(turn, 8);
  await renderer.pause(2 * BAR);
  renderer.detach('main', turn);
  captain.preset = characters.nereth;
  captain.face = 'down';
  renderer.attach('main', captain);
}

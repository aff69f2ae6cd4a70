// Gribb waits between the pillars before the king's door, and reads out what the player has done.
import { music, ShaderFilter, shaders, sounds } from '#assets';
import { characters } from '#content/common';
import { type Camera, lookAway, sayAbove, still, wait } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { calcLV, character, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelStates } from '../../states';
import { isPastAsking } from '../../story';
import { citadelText } from '../../text';
import { eatIceCream, loadIceCream } from './ice-cream';
import { loadSong, readReceipt } from './receipt';
import { awaitStrike } from './strike';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Gribb is out of sight while something else is drawn in his place. */
    hidden?: boolean;
  }
}

const text = citadelText.a_citadel.story;

/**
 * Where the player is stopped, and how far the camera then goes over to Gribb, until both stand between two pillars.
 * Each steps out into the same row while a pillar passes before them.
 */
const views = {
  ahead: { line: 810, camera: 904.25, passes: (x: number) => x > 840, sees: (x: number) => x > 840 },
  /** Above this level one walks past Gribb without a look. */
  behind: { line: 1110, camera: 984, passes: (x: number) => x < 1110, sees: (x: number) => x < 1074 },
};

/** Where Gribb stands. */
const POST = 930;

/** Runs along the heads and shoulders of those who stand dark before the windows. */
const windowLight = new ShaderFilter(shaders.rim);
windowLight.padding = 2;

/** Gribb has nothing to add, and takes long for it. */
async function letPass(): Promise<void> {
  await sayAbove(...text.jspeech10b);
  await wait(5000);
  await sayAbove(...text.jspeech10c);
  await wait(3000);
  await sayAbove(...text.jspeech10d);
  await wait(1000);
}

/** Waits for the player in the middle of the hall, also when they turn round first and come back later. */
export async function holdCourt(): Promise<void> {
  const memory = citadelStates.room('c_courtroom');
  if (memory.active) return;
  memory.active = true;
  const { n } = SAVE.data;
  if (isKillingRoute()) return n.plot < at.offer ? awaitStrike() : undefined;
  if (n.plot >= at.judgement) return;
  const level = calcLV();
  const isPast = isPastAsking();
  const view = views[isPast ? 'behind' : 'ahead'];
  await renderer.when(() => game.room === 'c_courtroom' && game.movement && player.x >= view.line);
  await still(() => judge(view, isPast, level));
}

async function judge(view: (typeof views)[keyof typeof views], isPast: boolean, level: number): Promise<void> {
  player.position.x = view.line;
  player.face = 'right';
  music.zorvane.stop();
  SAVE.data.n.plot = at.judgement;
  const { ultrashortcut } = SAVE.data.b;
  const byWindows = player.y < 140;
  const loading = isPast ? Promise.resolve() : ultrashortcut ? loadIceCream() : loadSong();
  if (isPast) await sayAbove(...text.jspeech10a);
  else await wait(1000);
  const { y } = player;
  await lookAway(async camera => {
    const gribb = comeOut(camera, view);
    await camera.look(3000, { x: view.camera });
    await wait(1000);
    if (isPast) await letPass();
    else {
      sounds.judgement.instance(renderer);
      await (ultrashortcut ? eatIceCream(gribb, byWindows, loading) : readReceipt(level, byWindows, loading));
    }
    await camera.look(3000, { x: view.line });
    renderer.detach('main', gribb);
    player.filters = [];
    player.position.y = y;
  });
}

/** Puts Gribb behind his pillar, and both into one row as soon as nobody sees it. */
function comeOut(camera: Camera, view: (typeof views)[keyof typeof views]): KintarCharacter {
  const { y } = player;
  const row = Math.min(Math.max(y, 150), 190);
  const gribb = character('sus', characters.gribb, { x: POST, y: row }, 'left', { alpha: 0, tint: 0 });
  gribb.on('tick', () => {
    gribb.alpha.value = view.sees(camera.x) && !gribb.metadata.hidden ? 1 : 0;
    player.position.y = view.passes(camera.x) ? row : y;
  });
  gribb.filters = player.filters = [windowLight];
  return gribb;
}

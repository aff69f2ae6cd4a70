// Orvald speaks into a radio every evening. This time the player has heard him.
import { content, inventories, music } from '#assets';
import { characters } from '#content/common';
import {
  aboveBox,
  atCues,
  type Camera,
  comesTo,
  fadeAway,
  lookAway,
  sayAbove,
  sayBelow,
  still,
  wait,
} from '#content/common/stage';
import { hasGoneOnKilling, isKillingRoute, isTessopGlad, isTessopGrieving } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, player } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelText } from '../../text';
import { showLeftOut } from './left-out';
import { Pace } from './pace';
import { lead, SPEED, setOut } from './tour';

/**
 * Puts a guide into the street, waits for the player to come near, and plays the greeting. Then
 * the guide either walks off, or leads the player through the whole tale and an ending that
 * depends on the save. In the long form one Pace gets the cues and times the pauses, so reading
 * speed carries over from the tour into the farewell.
 */
const { story, truetext } = citadelText.a_citadel;

/** The slot knows whether the tale has been heard. */
const HEARD = 'waaaaaooaaooooaaaaaaooohooohooohstooooryofvelmmoriiiiin';

/**
 * One inventory, so that comeAlong can load everything for the tale at once and tour can unload it
 * again.
 */
const assets = new KintarInventory(inventories.iocOrvald, content.amZorvane, content.avOrvald, inventories.idcOrvald);
assets.name = 'storyAssets';

/** Orvald is busy at the end of the street, and notices the player only when they have come near. */
export async function meetKing(): Promise<void> {
  if (SAVE.data.n.plot >= at.kingWalks || isKillingRoute()) return;
  const isHers = hasGoneOnKilling();
  const guide = isHers
    ? character('tessop', characters.tessop, { x: 960, y: 190 }, 'left')
    : character('orvald', characters.orvald, { x: 920, y: 150 }, 'up');
  // If the player doesn't come, the guide is removed and plot stays as it was, so a later call can
  // try again.
  if (!(await comesTo(() => player.x > 720))) {
    renderer.detach('main', guide);
    return;
  }
  await still(() => comeAlong(guide));
}

async function comeAlong(guide: KintarCharacter): Promise<void> {
  SAVE.data.n.plot = at.kingWalks;
  player.face = 'right';
  const isHers = hasGoneOnKilling();
  const isShort = isHers || SAVE.flag.b[HEARD];
  // Loading starts here without being awaited, so the greeting covers the time it takes. The short
  // form needs none of these assets.
  const loading = isShort ? Promise.resolve() : assets.load();
  await wait(1450);
  const song = await lookAway(async camera => {
    await greet(camera, guide, loading);
    if (!isShort) {
      const song = music.zorvane.instance(renderer);
      // This already makes the move to the first stop, which is why lead skips it for index 0.
      await setOut(guide);
      return song;
    }
    void guide.walk(renderer, isHers ? SPEED + 1 : SPEED, { x: 990 });
    await camera.look(2000, { x: player.x });
    return undefined;
  });
  if (song) return tour(guide, song);
  renderer.detach('main', guide);
}

async function greet(camera: Camera, guide: KintarCharacter, loading: Promise<unknown>): Promise<void> {
  void camera.look(2000, { x: 840 });
  await wait(3250);
  await sayAbove(...story.orvaldStoryPre1());
  await wait(1250);
  guide.face = 'left';
  await sayAbove(...story.orvaldStoryPre2());
  if (hasGoneOnKilling()) return;
  await guide.walk(renderer, SPEED, { y: 190 }, { x: 960 });
  await wait(650);
  guide.face = 'left';
  // Goes on when the assets are there, but after 1250 ms at the earliest.
  await antifreeze([loading, wait(1250)]);
  await sayAbove(...story.orvaldStoryPre3());
}

async function tour(king: KintarCharacter, song: KintarInstance): Promise<void> {
  const pace = new Pace();
  await atCues(pace.note, async () => {
    await lead(king, pace);
    // A credit of -200 from slow reading makes this pause 650 and is then used up, so the next
    // lasts its full 1250.
    await pace.wait(850);
    king.face = 'left';
    await pace.wait(1250);
    await sayAbove(...story.orvaldStory18());
    // Set only after the whole tour, so a tale broken off earlier is told in full again.
    SAVE.flag.b[HEARD] = true;
    await (SAVE.data.b.killed_vexalon || isTessopGrieving() ? goAlone(king, pace) : bringMessage(king, pace));
  });
  if (!SAVE.data.b.oops) await showLeftOut(() => aboveBox(() => sayBelow(...truetext.storyEnding())));
  // Not awaited: the assets stay loaded until the song has stopped, while the scene itself may end
  // before.
  void renderer.when(() => song.stopped).then(() => assets.unload());
}

/** On to the long hall. */
async function goOn(somebody: KintarCharacter, ...way: Parameters<KintarCharacter['walk']>[2][]): Promise<void> {
  await somebody.walk(renderer, SPEED, ...way, { y: 230 });
  await fadeAway(somebody);
}

async function goAlone(king: KintarCharacter, pace: Pace): Promise<void> {
  await pace.wait(4150);
  await sayAbove(...story.orvaldStory21);
  await pace.wait(2000);
  king.face = 'down';
  await pace.wait(1250);
  await sayAbove(...story.orvaldStory22);
  await goOn(king);
}

/** Tessop has been looking for them everywhere, and goes on looking when she stands before them. */
async function bringMessage(king: KintarCharacter, pace: Pace): Promise<void> {
  await pace.wait(1650);
  const tessop = character('tessop', characters.tessop, { x: 20, y: 180 }, 'right', { alpha: 0 });
  void tessop.alpha.modulate(renderer, 300, 1);
  // Each pass steps in the old direction for 500 ms and then turns, so she looks right, up, down
  // and left, and faces right again for the walk to the player.
  for (const face of ['up', 'down', 'left', 'right'] satisfies Facing[]) {
    tessop.sprite.enable();
    await pace.wait(500);
    tessop.sprite.reset();
    tessop.face = face;
  }
  await pace.wait(1650);
  await tessop.walk(renderer, SPEED, { x: player.x - 30 });
  player.face = 'left';
  await sayAbove(...(isTessopGlad() ? story.orvaldStory19 : story.orvaldStory19b));
  await pace.wait(850);
  king.face = 'down';
  player.face = 'right';
  await pace.wait(1250);
  await sayAbove(...story.orvaldStory20a);
  // Not awaited, so Orvald is already leaving while the next lines are said.
  void goOn(king);
  player.face = 'left';
  await sayAbove(...story.orvaldStory20b);
  await goOn(tessop, { x: 230, y: 190 });
}

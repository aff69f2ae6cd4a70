// An evening at the bar. Gribb pays, in his way.
import { content, music, sounds } from '#assets';
import { characters } from '#content/common';
import {
  belowBox,
  fadeOut,
  held,
  type Scenes,
  Spotlight,
  sayAbove,
  sayBelow,
  slide,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { isBrumewickWarnedOrDead } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, choicer, instance, player, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';
import { Cook, polish } from './cook';
import { greetGuests } from './guests';
import { squirt } from './ketchup';
import { Stool } from './stool';

const text = foundryText.a_foundry;

/**
 * goOut starts to load these as soon as the player agrees, and lets go of them after the goodbye.
 */
const assets = new KintarInventory(
  content.amSpookydate,
  content.asDephase,
  content.asLongElevator,
  content.asPhase,
  content.asRimshot,
  content.asWhoopee,
  content.idcGribbBlinkTomato,
  content.idcGribbWinkTomato,
  content.iocGribbDownTomato,
  content.iocGribbLeftTomato,
  content.iocGribbStool,
  content.iocGribbStoolComb,
  content.iocGribbStoolLeft,
  content.iocGribbStoolRight,
  content.iocGribbStoolScratch,
  content.iocTorvashDown,
  content.iocTorvashUp,
  content.iooSKetch,
);
assets.name = 'eveningAssets';

/** So far down the head of a player at Gribb's counter doesn't hide his mouth, and they can still talk to him. */
const CUSTOMER = 123;

/** A player who stands in front of Gribb's counter is a customer. */
async function meetGribb(): Promise<void> {
  // A player who doesn't look up gets one of two remarks, by which side of y 90 they stand on, and
  // is never asked. At y 90 itself it is the first one.
  if (player.face !== 'up') return sayBelow(...(player.y <= 90 ? text.spookydate0y : text.spookydate0z));
  // Not awaited, so Gribb begins to speak while the player still slides. From y 110 they end at
  // 123; at 123 or below they stay put.
  if (player.y < CUSTOMER) void slide({ y: CUSTOMER });
  // This comes before the check of the plot, so it also wins after the evening is over.
  if (isBrumewickWarnedOrDead()) return sayBelow(...text.spookydate0x());
  if (SAVE.data.n.plot >= at.evening) return sayBelow(...text.spookydate0());
  await sayBelow(...text.spookydate1());
  // The answer is kept, because it is needed again after the next lines have been said.
  const isWilling = choicer.result === 0;
  await sayBelow(...(isWilling ? text.spookydate2a() : text.spookydate2b()));
  if (isWilling) await goOut();
}

async function goOut(): Promise<void> {
  // Loading runs along with the walk and the teleport, and is waited for at the bar, behind a
  // pause that takes a second anyway.
  const loading = assets.load();
  await leavePost(foundryStates.room('f_gribb').sand!);
  await teleport('s_torvashs', 'up', 177.5, 230, world);
  const gribb = character('gribb', characters.gribb, { x: 177.5, y: 200 }, 'down');
  await antifreeze([loading, renderer.pause(1000)]);
  await greetGuests(gribb);
  await sayBelow(...text.spookydate10);

  const stool = await sitDown(gribb);
  await order(stool);
  await confide();
  await season(stool);
  // sayGoodbye makes the walking Gribb visible again before it first waits. With another wait in
  // between, he would be gone from the bar for a moment.
  renderer.detach('main', stool);
  await sayGoodbye(gribb);
  assets.unload();
  // Set at the very end, so an evening that breaks off doesn't count. From here on meetGribb says
  // its short lines instead of asking.
  SAVE.data.n.plot = at.evening;
}

/** The way back to town is long. Gribb doesn't walk much of it. */
async function leavePost(gribb: KintarCharacter): Promise<void> {
  // Otherwise he could be in the way of the player, or be talked to, while he walks.
  gribb.metadata.barrier = gribb.metadata.interact = false;
  await walkRoute(gribb, 3, 'left 200', 'down 160', 'right 280', 'left');
  player.face = 'down';
  await renderer.pause(850);
  await sayBelow(...text.spookydate3);
  // Both walk at once, and the longer walk decides when it goes on. The player stops at y 240, 40
  // pixels short of Gribb's 280.
  await Promise.all([
    walkRoute(gribb, 3, 'right 340', 'down 280'),
    player.walk(renderer, 3, { y: 160 }, { x: 340 }, { y: 240 }),
  ]);
}

/** The small stool is for customers. */
async function sitDown(gribb: KintarCharacter): Promise<Stool> {
  const stool = new Stool();
  await gribb.walk(renderer, 2, { y: 116 });
  // The stool has its own pictures of Gribb, so the one who walked in turns invisible. He stays
  // where he is, and sayGoodbye walks him on from there.
  gribb.preset = characters.none;
  renderer.attach('main', stool);
  await player.walk(renderer, 3, { x: 187.5, y: 127 });
  await player.walk(renderer, 1.5, { y: 106.5 });
  sounds.whoopee.instance(renderer).rate.value = 1.25;
  await renderer.pause(2500);
  return stool;
}

async function order(stool: Stool): Promise<void> {
  await sayBelow(...text.spookydate11());
  // This answer goes into the save and so outlasts the scene. The answer to spookydate13 only
  // picks the next lines.
  SAVE.data.b.fryz = choicer.result === 0;
  await sayBelow(...(SAVE.data.b.fryz ? text.spookydate12a : text.spookydate12b));
  stool.pose('combing');
  const cook = new Cook();
  await cook.leave();
  await renderer.pause(4000);
  stool.pose('aside');
  await sayBelow(...text.spookydate13());
  await sayBelow(...(choicer.result === 0 ? text.spookydate14a : text.spookydate14b));
  await renderer.pause(3000);
  await cook.comeBack();
  // Kept as a promise, so that serving overlaps with the talk: the cook begins after 850 ms, and
  // Gribb speaks after 1250. Further down, the scratching lasts until the serving is done, and at
  // least two seconds.
  const serving = renderer.pause(850).then(() => cook.serve());
  await renderer.pause(1250);
  await sayBelow(...text.spookydate15);
  stool.pose('scratching');
  await Promise.all([serving, renderer.pause(2000)]);
  stool.pose('aside');
  await sayBelow(...text.spookydate16);
  stool.pose('away');
}

/** For a moment there is only Gribb and the player. */
async function confide(): Promise<void> {
  // The music of the bar is turned down and not stopped, so that it can come back later. There may
  // be none, hence the question mark.
  await game.music?.gain.modulate(renderer, 2500, 0);
  await renderer.pause(1500);
  await sayBelow(...text.spookydate17);
  await renderer.pause(850);
  const light = new Spotlight({ at: { x: 200, y: 92 }, radii: { x: 27.5, y: 30.5 } });
  renderer.attach('menu', light);
  polish(false);
  sounds.noise.instance(renderer);
  await renderer.pause(1150);
  const song = music.spookydate.instance(renderer);
  await sayBelow(...text.spookydate18());
  await sayBelow(...(choicer.result === 0 ? text.spookydate19a : text.spookydate19b));
  await sayBelow(...text.spookydate20);
  // Awaited, so that the song is gone before the music of the bar rises again.
  await fadeOut(song, 1000);
  await renderer.pause(450);
  void game.music?.gain.modulate(renderer, 1000, world.level);
  polish(true);
  await light.alpha.modulate(renderer, 850, 0);
  renderer.detach('menu', light);
  await renderer.pause(1000);
}

/** The child looks, and looks away, and looks. */
async function glance(): Promise<void> {
  // The looks come 2500, 5000 and 7000 ms after the start. The ketchup takes about 9500, so the
  // last one holds until it is over.
  for (const [wait, face] of [
    [2500, 'right'],
    [2500, 'up'],
    [2000, 'right'],
  ] as const) {
    await renderer.pause(wait);
    player.face = face;
  }
}

/** Gribb offers ketchup, and gets all of it on himself. */
async function season(stool: Stool): Promise<void> {
  await sayBelow(...text.spookydate21);
  await renderer.pause(350);
  // Stool.squirt changes the picture of this pose, so it has to be the one on show by then. No
  // pose may follow, since pose() resets all pictures and the ketchup would be gone.
  stool.pose('waiting');
  await renderer.pause(350);
  await Promise.all([squirt(stool), glance()]);
  await renderer.pause(1250);
  await sayBelow(...text.spookydate22);
  await renderer.pause(200);
}

async function sayGoodbye(gribb: KintarCharacter): Promise<void> {
  const [, plate] = instance('main', 'foodz')!.object.children;
  // Hidden but not detached, so the other children keep their places.
  plate.alpha.value = 0;
  gribb.preset = characters.gribbTomato;
  await gribb.walk(renderer, 1.5, { y: 130 });
  await gribb.walk(renderer, 3, { x: 177.5 }, { y: 200 });
  await Promise.all([player.walk(renderer, 1.5, { y: 130 }), renderer.pause(1650)]);
  gribb.face = 'up';
  player.face = 'down';
  // The plate on the bar is spoken of.
  await belowBox(() => sayAbove(...text.spookydate23()), 30);
  await walkOff(gribb, () => walkRoute(gribb, 3, 'down 240'));
}

export const evening = { spookydate: held(meetGribb) } satisfies Scenes;

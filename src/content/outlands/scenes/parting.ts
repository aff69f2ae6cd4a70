// How the child and Morvena part, before the way out: with a fight, whatever comes of it.

import { content, music, sounds } from '#assets';
import { characters } from '#content/common';
import { endWithRoom, fadeIn, fadeOut, sayAbove, sayBelow, slide, walkOff, walkRoute } from '#content/common/stage';
import { FEET, KintarAnimation, type KintarCharacter, KintarRectangle } from '#engine/scene';
import { battler, calcHP, heal, outlandsKills, player, resetThreshold } from '#framework';
import { events, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { outlandsGroups } from '../battles/groups';
import { drawAsOne } from '../stage/hand-in-hand';
import { morvenaOverride } from '../stage/morvena';
import { outlandsText } from '../text';
import { exitscene } from './exit-scene';
import { keepUp } from './upkeep';

const text = outlandsText.a_outlands;

/** The light goes out, lamp after lamp. */
async function darken(cover: KintarRectangle): Promise<void> {
  for (let beat = 1; beat <= 4; beat++) {
    sounds.noise.instance(renderer);
    cover.alpha.value = beat / 4;
    await renderer.pause(beat < 4 ? 350 : 850);
  }
  await battler.battlefall(player);
}

/** Fights Morvena, and plays what the fight has come to. */
export async function fightHer(morvena: KintarCharacter): Promise<void> {
  const { b, n } = SAVE.data;
  const group = outlandsGroups.morvena;
  morvena.preset = characters.morvenaSpecial;
  const cover = new KintarRectangle({
    alpha: 0,
    anchor: 0,
    fill: 0,
    position: { x: 160, y: 120 },
    priority: -1,
    size: 1000,
  });
  renderer.attach('main', cover);
  await Promise.all([battler.load(group), darken(cover)]);
  await battler.start(group);
  battler.unload(group);
  renderer.detach('main', cover);
  const { state_wastelands_morvena: end } = n;
  const { fledFight, fledMercy, killed, unhurt } = outcome.wastelands_morvena;
  if (end !== unhurt) b.oops = true;
  n.plot = at.caretaker;
  player.position.set(230, 240);
  player.face = 'up';
  if (end === killed) await dieOut(morvena);
  else if (end === fledMercy || end === fledFight) await turnAway(morvena, end === fledMercy);
  else await letGo(morvena);
}

/** After Morvena's death the alley is empty, or Tavrin stands there, who has come to life from her heart. */
async function dieOut(morvena: KintarCharacter): Promise<void> {
  morvenaOverride();
  if (outlandsKills() >= 16 && SAVE.flag.n.genocide_zimble < resetThreshold()) {
    morvena.preset = characters.tavrin;
    morvena.position.y = 200;
    morvena.face = 'up';
    keepUp.w_alley4?.();
    await renderer.pause(300);
    await morvena.walk(renderer, 3, { y: 160 });
    await morvena.alpha.modulate(renderer, 300, 0);
  }
  renderer.detach('main', morvena);
  SAVE.flag.b._primer = true;
}

async function playHerTune() {
  await content.amMorvena.load();
  const song = fadeIn(music.morvena);
  void endWithRoom(song);
  return song;
}

/** Morvena takes a child home who has run from her fight. The journey ends there. */
async function turnAway(morvena: KintarCharacter, wasOpen: boolean): Promise<void> {
  morvena.preset = characters.morvena;
  morvena.face = 'down';
  const song = await playHerTune();
  const [first, ...rest] = wasOpen ? text.goodbye5a : text.goodbye5b;
  await sayBelow(first);
  // She comes for their hand.
  await walkRoute(morvena, 2, `down ${player.y - 32}`);
  await sayBelow(...rest);
  void fadeOut(song, 3000);
  await exitscene();
}

/** How far Morvena stands from the child when she takes them into her arms. */
const APART = 18;
/** How far when she has let go of them. */
const FREE = 26;

async function letGo(morvena: KintarCharacter): Promise<void> {
  const { oops } = SAVE.data.b;
  morvena.preset = characters.morvena;
  morvena.face = 'down';
  // One step nearer, so that her horns are in the picture.
  void slide({ y: player.y - 12 });
  await playHerTune();
  await sayBelow(...(oops ? text.goodbye1b : text.goodbye1a));
  // Morvena and the child come to stand beside each other, as they are seen in the other's arms.
  const middle = (player.y + morvena.y) / 2;
  const left = player.x - APART;
  await Promise.all([
    walkRoute(morvena, 3, `down ${middle - 0.5}`).then(() => walkRoute(morvena, 3, `left ${left}`)),
    walkRoute(player, 3, `up ${middle + 0.5}`),
  ]);
  morvena.position.set(left, middle - 0.5);
  player.position.y = middle + 0.5;
  morvena.face = 'right';
  player.face = 'left';
  await hug(morvena);
  void slide({ x: left + FREE });
  await sayBelow(...(oops ? text.goodbye3 : text.goodbye2));
  // In `goodbye3` Morvena asks the child not to look back, so they look ahead.
  player.face = oops ? 'up' : 'down';

  const speed = oops ? 4 : 3;
  SAVE.flag.b._primer = true;
  void events.on('teleport').then(() => {
    SAVE.data.b.w_state_fightroom = true;
  });
  await walkRoute(morvena, speed, 'left 180', 'down 240', 'right 230', 'down 310');
  await renderer.pause(650);
  morvena.face = 'up';
  await renderer.pause(950);
  if (!oops) await sayAbove(...text.goodbye4);
  await renderer.pause(1250);
  void walkOff(morvena, async () => {
    await walkRoute(morvena, speed, 'down 520', 'left 35');
    morvena.metadata.tags = [];
  });
}

/** The hug lasts some seconds, and then for as long as the player holds the key. */
async function hug(morvena: KintarCharacter): Promise<void> {
  const pair = new KintarAnimation({
    anchor: FEET,
    position: player.position.subtract(11, 0),
    priority: player.y,
    resources: content.iocMorvenaHug,
  });
  await drawAsOne(morvena, pair, async () => {
    await renderer.pause(60);
    pair.index = 1;
    await renderer.pause(120);
    pair.index = 2;
    await renderer.pause(850);
    if (SAVE.data.n.hp < calcHP()) heal();
    await renderer.pause(3300);
    if (keys.interactKey.active()) await keys.interactKey.on('up');
    pair.index = 1;
    await renderer.pause(120);
    pair.index = 0;
    await renderer.pause(850);
  });
}

// A bridge ends over the abyss, and Bimm, Nereth and the player are on it.

import { inventories, sounds } from '#assets';
import { bimmo, hornkin, picture } from '#content/common';
import { type Camera, comesTo, fadeOut, lookAway, sayBelow, still } from '#content/common/stage';
import { isBimmHushed, isKilled, isKillingRoute } from '#content/common/story/run';
import { FEET } from '#engine/scene';
import { player, quickresume, shake, teleport, tracker, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { Captain } from '../../stage/captain';
import { stabbie } from '../../stage/spears';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Where the planks end, and the row in the middle of them. */
const EDGE = 148;
const ROW = 112;
/** The other half of the bridge, which Tavrin has come to by another way. */
const BEYOND = { x: 438, y: ROW };
/** How near Nereth comes. */
const REACH = 36;

/** What Bimm says on the bridge, by what he has seen on the way. */
const moods = {
  bright: { first: text.plank1, click: text.plank2, plea: text.plank4 },
  sad: { first: text.plankSad1, click: text.plankSad2, plea: text.plankSad4 },
  dark: { first: text.plankDark1, click: text.plankSad2, plea: text.plankDark4 },
};
type Mood = keyof typeof moods;

function moodOf(): Mood {
  if (isKillingRoute()) return 'dark';
  return isKilled('foundry_tibbra') ? 'sad' : 'bright';
}

export async function awaitPlank(): Promise<void> {
  if (SAVE.data.n.plot >= at.plank || !(await comesTo(() => player.x > 70))) return;
  game.menu = false;
  const mood = moodOf();
  const captain = await still(() => trap(mood));
  await drive(captain);
  await still(() => castDown(captain, mood));
  game.menu = true;
}

/** Spears bar the way back, and Nereth comes. */
async function trap(mood: Mood): Promise<Captain> {
  const { click, first } = moods[mood];
  bimmo.metadata.override = true;
  await Promise.all([
    bimmo.walk(renderer, 3, { y: ROW - 28 }, { x: EDGE - 6 }),
    player.walk(renderer, 2, { x: 96, y: ROW }),
  ]);
  player.face = bimmo.face = 'right';
  const isHushed = mood === 'bright' && isBimmHushed();
  await sayBelow(...(isHushed ? text.plank1x : first));
  await renderer.pause(1250);

  sounds.appear.instance(renderer);
  await renderer.pause(850);
  bimmo.face = 'left';
  await sayBelow(...click);
  await stabbie(true, ...[80, 100, 120].map(y => ({ x: 0, y })));
  void shake(1, 300);
  player.face = 'left';
  await renderer.pause(1350);
  if (mood === 'bright') await sayBelow(...text.plank3);
  await renderer.pause(1150);

  return rise();
}

async function castDown(captain: Captain, mood: Mood): Promise<void> {
  await Promise.all([player.walk(renderer, 2, { x: EDGE - 4, y: ROW }), bimmo.walk(renderer, 2, { x: EDGE - 28 })]);
  player.face = bimmo.face = 'left';
  await sayBelow(...moods[mood].plea);
  if (mood === 'bright') await hesitate(captain);
  await lookAway(async camera => {
    camera.position.set(160, 120);
    await kick(captain);
    await (mood === 'dark' ? lose(captain, camera) : mourn(mood));
    await fall(captain);
  });
  await land();
}

/** Nereth comes up out of the abyss. */
const rise = (): Promise<Captain> =>
  lookAway(async camera => {
    const captain = new Captain({ x: 250, y: 330 }, 'left');
    const { figure } = captain;
    captain.gleam.value = 1;
    captain.hover();
    player.face = bimmo.face = 'right';
    await camera.look(1000, { x: 230, y: 120 });
    sounds.fear.instance(renderer);
    await figure.position.modulate(renderer, 2200, { x: 250, y: 90 }, { x: 250, y: 100 });
    await renderer.pause(1650);

    void camera.look(1000, { x: 160, y: 120 });
    const flight = figure.position.modulate(renderer, 1200, { x: 150, y: 10 }, { x: 46, y: 30 }, { x: 46, y: ROW });
    await renderer.pause(500);
    player.face = bimmo.face = 'left';
    await flight;
    captain.cutEngine();
    sounds.stomp.instance(renderer);
    figure.face = 'right';
    void shake(2, 500);
    await renderer.pause(1350);
    return captain;
  });

/** The player can walk, but only one way. Nereth takes a step whenever they have had time to think about it. */
async function drive(captain: Captain): Promise<void> {
  const { figure } = captain;
  await sayBelow(...text.plankBack);
  const push = () => {
    if (player.x < figure.x + REACH) player.position.x = figure.x + REACH;
  };
  figure.on('tick', push);
  for (const x of [56, 66, 76, 86, 96]) {
    // A player who has got the idea needn't wait for Nereth.
    const end = renderer.time + 950;
    await renderer.when(() => renderer.time >= end || player.x >= EDGE - 8);
    if (player.x >= EDGE - 8) break;
    await captain.march(1, 6, `right ${x}`);
  }
  figure.off('tick', push);
}

/** Bimm has quoted Nereth's own song at her, and is right. */
async function hesitate({ figure }: Captain): Promise<void> {
  await bimmo.walk(renderer, 2, { x: figure.x + 22, y: ROW });
  bimmo.face = 'left';
  for (const [ms, face] of [
    [2650, 'down'],
    [1650, 'up'],
    [1350, 'right'],
  ] as const) {
    await renderer.pause(ms);
    figure.face = face;
  }
  await renderer.pause(850);
  bimmo.face = 'right';
  await sayBelow(...text.plank5);
}

/** Nereth puts Bimm aside, where it is safe. Then there is room for one kick. */
async function kick(captain: Captain): Promise<void> {
  const { figure } = captain;
  const { n } = SAVE.data;
  sounds.grab.instance(renderer);
  await bimmo.position.modulate(renderer, 200, { x: 100, y: 84 }, { x: 84, y: 92 });
  bimmo.face = 'right';
  await captain.march(4, 3, `right ${EDGE - 32}`);
  const leg = picture('iocNerethKick', { anchor: FEET, position: figure.position, priority: ROW });
  leg.index = 1;
  figure.alpha.value = 0;
  renderer.attach('main', leg);
  await renderer.pause(450);
  leg.index = 0;
  sounds.kick.instance(renderer);
  void shake(4, 600);
  n.plot = at.plank;
  await tumble();
  renderer.detach('main', leg);
  figure.alpha.value = 1;
  // Below the plank there is nobody left whom the box could hide.
  await sayBelow(...text.bruh);
  await renderer.pause(1250);
}

async function tumble(): Promise<void> {
  player.metadata.notracker = true;
  void player.rotation.modulate(renderer, 1900, 500);
  await player.position.modulate(renderer, 600, { x: 200, y: 40 }, { x: 222, y: 110 });
  await player.position.modulate(renderer, 1300, { x: 236, y: 180 }, { x: 240, y: 420 });
  player.alpha.value = 0;
}

/** Bimm looks down for a long time. */
async function mourn(mood: 'bright' | 'sad'): Promise<void> {
  if (mood === 'sad') {
    await bimmo.walk(renderer, 1, { x: 120, y: 92 });
    await renderer.pause(1250);
    await sayBelow(...text.plankSad6);
    return;
  }
  await bimmo.walk(renderer, 4, { x: EDGE, y: 98 });
  const child = picture('iocBimmCrouch', { anchor: FEET, position: bimmo.position, priority: ROW + 1 });
  bimmo.alpha.value = 0;
  renderer.attach('main', child);
  await renderer.pause(1850);
  await sayBelow(...text.plank6);
  await renderer.pause(650);
  renderer.detach('main', child);
  bimmo.alpha.value = 1;
}

/** Nereth has come to bring Bimm home. Tavrin has only waited for that. */
async function lose(captain: Captain, camera: Camera): Promise<void> {
  captain.figure.face = 'left';
  await renderer.pause(850);
  await sayBelow(...text.plankDark5);
  await renderer.pause(1250);
  await sayBelow(...text.plankDark6);
  hornkin.metadata.override = true;
  hornkin.position.set(BEYOND);
  hornkin.face = 'left';
  renderer.attach('main', hornkin);
  await camera.look(2150, { x: 400 });
  await sayBelow(...text.plankDark7);
  sounds.fear.instance(renderer);
  // From here on Bimm does what Tavrin wants.
  SAVE.data.n.plot = at.fallen;
  await camera.look(1350, { x: 160 });
  renderer.detach('main', hornkin);
  hornkin.metadata.override = false;
  await sayBelow(...text.plankDark8);
  // Bimm fits between Nereth's spears, and she doesn't. Behind them are the stairs.
  await Promise.all([
    bimmo.walk(renderer, 2, { y: 110 }, { x: -20 }),
    renderer.pause(850).then(() => captain.march(1, 6, 'left 44')),
  ]);
  await renderer.pause(1650);
}

/** It is a long way down, and there is time to listen to it. */
async function fall({ figure }: Captain): Promise<void> {
  const wind = sounds.wind.instance(renderer);
  await renderer.alpha.modulate(renderer, 1500, 0);
  renderer.detach('main', figure, bimmo);
  await renderer.pause(1650);
  await fadeOut(wind, 1200);
  // Bimm walks on by himself later, if at all.
  bimmo.metadata.override = false;
  if (!isKillingRoute()) inventories.bimmAssets.unload();
  bimmo.alpha.value = player.alpha.value = 1;
  player.rotation.value = 0;
  player.metadata.notracker = false;
}

async function land(): Promise<void> {
  await teleport('f_tunnel', 'down', 160, 152, world);

  const { y } = player.position;
  player.position.y = -40;
  await player.position.modulate(renderer, 420, { y }, { y });
  sounds.landing.instance(renderer);
  void shake(3, 700);
  tracker.gather('down', player.position);
  await renderer.pause(1850);
  await sayBelow(...(SAVE.data.b.oops ? text.landingMarked : text.landing));
  quickresume(true);
}

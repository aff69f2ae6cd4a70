// On the way into Brumewick Gribb keeps pace with the child, unseen.
import { content, music, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { comedy, fadeIn, fadeOut, held, lookAway, type Scenes, say, still } from '#content/common/stage';
import { isBrumewickWarned, isKillingRoute } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { KintarCharacter } from '#engine/scene';
import { antifreeze, choicer, instance, notifier, player, quickresume, type RoomKey } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { gribby, shadowyboi } from '../../stage';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enter } from './cast';
import { meetOsbrick } from './death';

const text = brumewickText.a_brumewick;

/** Where the shadow shows itself, and how fast the music is from then on. */
const sightings = [
  { room: 's_start', x: 360, rate: 0.77 },
  { room: 's_start', x: 700, rate: 0.81 },
  { room: 's_gribb', x: 0, rate: 0.85 },
] as const;
const SLOWEST = 0.73;

const isAt = (room: RoomKey, x: number) => game.room === room && player.x > x;
/** A player who turns back leaves the fog behind, and it begins anew when they return. */
const hasLeft = () => game.room !== 's_start' && game.room !== 's_gribb';

/** Waits until the child is so far along Gribb's part of the road, and tells whether they have come there. */
async function comesTo(x: number): Promise<boolean> {
  await renderer.when(() => hasLeft() || (game.movement && isAt('s_gribb', x)));
  return !hasLeft();
}

export async function walkThroughFog(): Promise<void> {
  const fog = brumewickStates.script('fog');
  if (fog.active || SAVE.data.n.plot >= at.gribb) return;
  fog.active = true;
  if (isKillingRoute()) {
    hornkin.fire('tick');
    renderer.attach('main', hornkin);
  }
  const song = fadeIn(music.preshock, 2000, 0);
  song.rate.value = sightings[SAVE.data.n.shadowgribb - 1]?.rate ?? SLOWEST;
  await bePursued(song);
  if (isKillingRoute()) {
    if (await comesTo(220)) void scareOff();
    if (await comesTo(330)) await still(() => meetOsbrick(song));
  } else if (await comesTo(220)) await still(() => meetGribb(song));
  if (hasLeft()) void fadeOut(song);
  fog.active = false;
}

async function bePursued(song: KintarInstance): Promise<void> {
  const { n } = SAVE.data;
  for (const [index, { rate, room, x }] of sightings.entries()) {
    await renderer.when(() => hasLeft() || isAt(room, x) || isAt('s_gribb', 0));
    if (hasLeft()) return;
    if (n.shadowgribb > index) continue;
    n.shadowgribb = index + 1;
    void song.rate.modulate(renderer, 500, rate);
    if (game.room === 's_gribb') continue;
    await shadowyboi();
    if (isKillingRoute() && index === 1) await say(...text.genotext.tavrin1());
  }
}

/** Gribb has come to have a look, and has seen Tavrin beside the child. */
async function scareOff(): Promise<void> {
  const gribb = enter('gribb', [40, player.y], 'right');
  gribb.tint = 0;
  await gribb.walk(renderer, 1, { x: 70 });
  void notifier(gribb, false);
  const { right } = characters.gribb.walk;
  right.duration = 15;
  right.enable();
  await gribb.position.modulate(renderer, 1000, { x: 60 });
  right.reset();
  await renderer.pause(650);
  await gribb.walk(renderer, 4, { x: 35 });
  renderer.detach('main', gribb);
}

/** Steps come nearer from behind, for as long as Gribb walks. */
async function approach(walk: Promise<void>): Promise<void> {
  let isNear = false;
  void walk.then(() => {
    isNear = true;
  });
  for (let volume = 0.3; !isNear; volume = Math.min(1, volume + 0.08)) {
    const step = sounds.step.instance(renderer);
    step.gain.value *= volume;
    await renderer.pause(500);
  }
}

async function meetGribb(song: KintarInstance): Promise<void> {
  const { n } = SAVE.data;
  n.plot = at.fog;
  player.face = 'right';
  song.stop();
  const loading = content.amMuscle.load();
  const gribb = enter('gribb', [40, player.y], 'right');
  gribb.tint = 0;
  await renderer.pause(850);
  await approach(gribb.walk(renderer, 1.5, { x: player.x - 32 }));
  await renderer.pause(850);
  await say(...text.gribb1);
  await antifreeze([loading, renderer.pause(1250)]);

  // It is only Gribb, with a ticket.
  sounds.noise.instance(renderer);
  gribb.tint = undefined;
  player.face = 'left';
  const tune = isBrumewickWarned() ? null : fadeIn(music.muscle);
  await renderer.pause(850);
  if (isBrumewickWarned()) await say(...text.gribb5);
  else {
    await say(...text.gribb2());
    const takes = choicer.result === 0;
    if (takes) sounds.equip.instance(renderer);
    await say(...(takes ? text.gribb3a : text.gribb3b));
    await say(...text.gribb4());
  }

  void fadeOut(tune, 1000).then(() => content.amMuscle.unload());
  const side = player.y < 400 ? 20 : -20;
  await gribb.walk(renderer, 3, { y: player.y + side }, { x: 380 }, { y: 380 });
  renderer.detach('main', gribb);
  gribby();
  n.plot = at.gribbMet;
  quickresume(true);
}

/** A plate in the road sounds the alarm. It used to be a trumpet. */
async function soundAlarm(): Promise<void> {
  const plate = brumewickStates.script('jumptrap');
  const gribb = instance('main', 'gribby')?.object;
  if (plate.sprung || SAVE.data.n.plot !== at.gribbMet || !(gribb instanceof KintarCharacter)) return;
  plate.sprung = true;
  if (isBrumewickWarned()) {
    await renderer.pause(850);
    return say(...text.alarm3);
  }
  const level = game.music?.gain.value ?? 0;
  game.music?.gain.set(0);
  const alarm = sounds.whoopee.instance(renderer);
  alarm.rate.value *= 1.25;
  // Gribb looks at the child, and at nobody in particular, and at the child.
  for (const looks of [false, true, false, true]) {
    gribb.talk = looks;
    await renderer.pause(850);
  }
  alarm.stop();
  await renderer.pause(850);
  gribb.talk = false;
  await lookAway(async camera => {
    // Gribb stands at the edge of the picture.
    void camera.look(450, { x: camera.x + 40 });
    await say(...text.alarm1);
    await comedy({ x: gribb.x, y: gribb.y - 20 });
    await say(...text.alarm2);
    await camera.lookBack(450);
  });
  void game.music?.gain.modulate(renderer, 300, level);
}

export const fog = { jumptrap: held(soundAlarm) } satisfies Scenes;

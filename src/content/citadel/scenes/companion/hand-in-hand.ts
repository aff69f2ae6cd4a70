// When both switches are found the gate stands open, and Tavrin wants to be held by the hand.
import { content, music } from '#assets';
import { hornkin } from '#content/common';
import { say, wait } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation } from '#engine/scene';
import { apart, player, type RoomKey, teleport, tracker, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { inPassing } from '../../stage';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';
import { takeTurn } from './monologues';

const text = citadelText.a_citadel.genotext;

/** How far each of them stands from the middle of the picture that shows both. */
const SIDE = { child: 6.25, friend: 12.5 };
const SPEED = 3;

/** Out of the city: each street to its end, the long one more slowly. */
const streets: readonly (readonly [end: number, next: RoomKey, speed: number])[] = [
  [510, 'c_alley', SPEED],
  [470, 'c_story', 2],
  [1990, 'c_elevator2', SPEED],
];
const STAIRS = 230;

/** On the long street one has time to notice something. */
async function notice(pair: KintarAnimation): Promise<void> {
  for (const [x, words] of [
    [600, text.monologueX3a],
    [1300, text.monologueX3b],
  ] as const) {
    await renderer.when(() => pair.x > x);
    await say(...inPassing(words));
  }
}

async function walkTogether(): Promise<void> {
  const pair = new KintarAnimation({
    anchor: FEET,
    position: player.position.add(SIDE.child, 0),
    resources: SAVE.data.b.water ? content.iocTavrinRightHandholdWater : content.iocTavrinRightHandhold,
  });
  let speed = SPEED;
  pair.on('tick', () => {
    if (pair.active) pair.position.x += speed;
  });
  player.alpha.value = hornkin.alpha.value = 0;
  renderer.attach('main', pair);
  const isFirst = SAVE.flag.n.ga_tavrinMonologueX < 2;
  if (isFirst) {
    await wait(850);
    await say(...text.monologueX3);
  }
  // The song plays to its end now.
  for (const song of music.approach.instances) song.loop = false;
  for (const [end, next, pace] of streets) {
    pair.enable();
    await renderer.when(() => pair.x > end);
    pair.reset();
    await teleport(next, 'right', 20, 180, world);
    game.camera = pair;
    pair.position.set(player.position);
    speed = pace;
    if (isFirst && next === 'c_story') void notice(pair);
  }
  pair.enable();
  await renderer.when(() => pair.x >= STAIRS);
  renderer.detach('main', pair);
  player.position.set(pair.position.subtract(SIDE.child, 0));
  hornkin.position.set(player.position.add(SIDE.friend, 0));
  player.alpha.value = hornkin.alpha.value = 1;
}

/** What Tavrin says beforehand he says once; the way is the same each time. */
export async function leaveCity(): Promise<void> {
  const memory = citadelStates.room('c_courtyard');
  const { b, n } = SAVE.data;
  if (memory.leaving || !isKillingRoute() || n.plot >= at.judgement) return;
  memory.leaving = true;
  const isTime = () => game.room === 'c_courtyard' && player.x > 460 && b.c_state_switch1 && b.c_state_switch2;
  await takeTurn(isTime, walkOut);
}

async function walkOut(): Promise<void> {
  const { b, n } = SAVE.data;
  n.plot = at.judgement;
  player.face = 'right';
  if (SAVE.flag.n.ga_tavrinMonologueX++ < 1) await say(...text.monologueX1);

  hornkin.metadata.override = true;
  const { x, y } = player;
  await hornkin.walk(renderer, SPEED, { y: y > 200 ? y - 10 : y + 10 }, { x: x + apart.pixels }, { y });
  await wait(1000);
  hornkin.face = 'left';
  await say(...text.monologueX2());
  await hornkin.walk(renderer, SPEED, { x: x + SIDE.friend });
  await walkTogether();
  await hornkin.walk(renderer, SPEED, { x: player.x + apart.pixels });
  hornkin.face = 'left';
  await wait(850);
  SAVE.flag.n.ga_tavrinMonologueY++;
  await say(...text.monologueX4());
  await hornkin.walk(renderer, SPEED, player.position.add(0, apart.pixels), player.position.subtract(apart.pixels, 0));
  await wait(650);
  hornkin.face = 'right';
  await wait(850);
  await say(...text.monologueX5);
  hornkin.metadata.override = false;
  tracker.supplant('right', player);
  b.armaloop = false;
  game.camera = player;
}

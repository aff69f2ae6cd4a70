// From one place on the way the city can be seen. It flickers, and those who look at it, Bimm or the player, stand in
// its light.
import { content, filters, music } from '#assets';
import { bimmo, galaxy, hornkinTrue } from '#content/common';
import { fadeOut, ground, type Scenes, sayBelow } from '#content/common/stage';
import { haveAllGone, isBimmAlong, isKilled, isOver } from '#content/common/story/run';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { FEET, type KintarObject, KintarSprite } from '#engine/scene';
import { apart, player, temporary, tracker } from '#framework';
import { game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { cityView } from '#game/story';
import { says } from '../stage/things';
import { foundryStates } from '../states';
import { foundryText } from '../text';

/** Where it is seen best. */
const SPOT: PlainPoint = { x: 500, y: 85 };
const NEAR = 140;

const distance = () => Math.abs(SPOT.x - player.x);

/** Hangs up the far city, which grows clearer and louder towards the best place. */
export function showCity(): void {
  const [{ x: left = 0 }, { x: right = 0 }] = rooms.of('f_view').region as [Partial<PlainPoint>, Partial<PlainPoint>];
  const depth = (right - 30) / right;
  const city = new KintarSprite({
    alpha: 0.65,
    anchor: FEET,
    scale: 0.5,
    area: renderer.area,
    filters: [filters.bloomX],
    frames: [content.iooFViewBackdrop],
    parallax: { x: depth },
    position: { x: 175 - depth * left, y: 20 },
  });
  const isQuiet = haveAllGone();
  const song = isQuiet ? undefined : music.splendor.instance(renderer);
  if (song) song.gain.value = 0;
  const floor = ground()!;

  city.on('tick', () => {
    const far = distance();
    const clear = KintarMath.bezier(Math.min(far, 400) / 400, 0.95, 1, 1);
    const flicker = SAVE.flag.b.$option_epilepsy ? 0.05 : Math.random() * 0.1;
    city.alpha.value = KintarMath.remap(clear, 0, 0.65 + flicker, 1, 0.95);
    const light = Math.min(Math.max(300 - far, 0) / 250, 1);
    const isEpilogue = isOver();
    if (song) song.gain.value = isEpilogue ? 0 : light / 2;
    galaxy.alpha.value = light * (isEpilogue ? 0.75 : 0.25);
    const tint = KintarImageUtils.gradient(0xffffff, 0x353535, light);
    for (const lit of [bimmo, player, hornkinTrue, floor]) lit.tint = tint;
  });
  temporary(city, 'main', () => {
    void fadeOut(song);
    callBimm();
  });
}

/** Bimm comes along through the door, even if the player has run and he is still on his way. */
function callBimm(): void {
  const memory = foundryStates.room('f_view');
  if (memory.mode && memory.mode !== 'follow') walkAlong(memory);
}

const isBarrier = ({ metadata }: KintarObject) => metadata.barrier === true;

const STEP = 4.5;

/** A step towards a place, by at most so much each way. */
function strideTo(goal: PlainPoint, most: number): PlainPoint {
  const limit = (way: number) => Math.min(Math.max(way, -most), most);
  return { x: limit(goal.x - bimmo.x), y: limit(goal.y - bimmo.y) };
}

/** Bimm runs ahead to look, and catches up when the player goes on without him. */
export function letBimmLook(): void {
  const { n } = SAVE.data;
  if (!isBimmAlong() || isKilled('foundry_tibbra')) return;
  const memory = foundryStates.room('f_view');
  memory.trail ??= [];
  memory.trail.push(player.position.value());
  if (memory.trail.length > 7) memory.trail.shift();
  memory.mode ??= 'follow';

  const isNear = distance() < NEAR;
  if (n.plot_bimm < cityView.left && memory.mode === (isNear ? 'follow' : 'onlook')) {
    memory.mode = 'transition';
    bimmo.metadata.barrier = false;
    bimmo.metadata.override = true;
    if (!isNear && player.x > SPOT.x) n.plot_bimm = cityView.left;
  }
  if (memory.mode !== 'transition') return;
  if (isNear) runAhead(memory);
  else catchUp(memory);
}

type Memory = NonNullable<(typeof foundryStates.rooms)['f_view']>;

function runAhead(memory: Memory): void {
  bimmo.sprite.duration = 4;
  bimmo.move(strideTo(SPOT, 4));
  if (bimmo.x !== SPOT.x || bimmo.y !== SPOT.y) return;
  bimmo.face = 'up';
  bimmo.sprite.reset();
  memory.mode = 'onlook';
  Object.assign(bimmo.metadata, says('f_view'));
  if (SAVE.data.n.plot_bimm >= cityView.left) SAVE.data.n.plot_bimm = cityView.seen;
  makeRoom();
}

/** Moves the player aside if Bimm has stopped on the same spot. */
function makeRoom(): void {
  const reach = bimmo.size.x / 2 + player.size.x / 2;
  const aside = player.x - bimmo.x;
  if (Math.abs(aside) < reach && Math.abs(player.y - bimmo.y) < bimmo.size.y)
    player.position.x = bimmo.x + (aside < 0 ? -reach : reach);
}

function catchUp(memory: Memory): void {
  const { position } = bimmo;
  const back = player.x < SPOT.x;
  if (position.extentOf(player.position) > apart.pixels + STEP) {
    bimmo.move(strideTo(memory.trail![0], STEP), renderer, ['below', 'main'], isBarrier);
    return;
  }
  position.set(player.x + (back ? apart.pixels : -apart.pixels), player.y);
  bimmo.face = player.face;
  walkAlong(memory);
  tracker.supplant(back ? 'left' : 'right');
}

/** From now on, Bimm follows the player again. */
function walkAlong(memory: Memory): void {
  memory.mode = 'follow';
  Object.assign(bimmo.metadata, { barrier: false, interact: false, move: 0, override: false });
}

/** Three seconds, in ticks. */
const LOOK = 90;

/** A player who stands still before the city for long enough is told something about it. */
async function linger(): Promise<void> {
  const { b, n } = SAVE.data;
  const state = foundryStates.script('viewchat');
  if (n.plot_bimm >= cityView.left || b.oops) return;
  if (distance() >= 120 || player.face !== 'up' || player.y >= 110) {
    state.ticks = 0;
    return;
  }
  state.ticks = (state.ticks ?? 0) + 1;
  if (state.ticks !== LOOK + 1 || b.f_state_viewchat || n.plot_bimm >= cityView.told) return;
  await renderer.when(() => game.movement);
  b.f_state_viewchat = true;
  await sayBelow(...foundryText.a_foundry.truetext.view1);
}

export const sights = { viewchat: linger } satisfies Scenes;

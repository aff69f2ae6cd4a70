import { content, sounds } from '#assets';
import { type Arrivals, comesTo, endCall, pictureWith, say, sayBelow, still } from '#content/common/stage';
import { cart } from '#content/common/story/cart';
import {
  hasTessopTurnedAway,
  haveAllGone,
  isKillingRoute,
  isRescue,
  isVexalonOffAir,
  killCount,
} from '#content/common/story/run';
import { KintarRectangle } from '#engine/scene';
import { instance, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { approach, at, judged, phoned } from '#game/story';
import { showSafe } from '../scenes/hotel/counters';
import { awaitGuest, serveDish } from '../scenes/hotel/dinner';
import { welcomeFriends } from '../scenes/hotel/friends';
import { meetShalloto } from '../scenes/hotel/lookout';
import { halcyraStates } from '../states';
import { adultEvac, isHotelAvoided } from '../story';
import { halcyraText } from '../text';

const text = halcyraText.a_halcyra;

/** Shows the keeper of a counter, or hides one who has left. */
function tendCounter(tag: 'a_bedreceptionist' | 'a_foodreceptionist'): void {
  const keeper = pictureWith(tag);
  if (keeper) keeper.alpha.value = isRescue() || adultEvac() ? 0 : 1;
}

/** From the door on the left, until Tavrin is in the picture as well. */
async function comeIn(): Promise<void> {
  if (player.x < 50) await still(() => player.walk(renderer, 3, { x: 50 }));
}

/** What Tavrin says of the hotel, once. */
async function passRemark(): Promise<void> {
  if (!isKillingRoute() || SAVE.data.n.plot_approach >= approach.hotel) return;
  SAVE.data.n.plot_approach = approach.hotel;
  await comeIn();
  await say(...text.genotext.hotel2());
}

/** A player who has come by boat before the opera is no guest. Tells whether that is so. */
function turnUpEarly(): boolean {
  const { b, n } = SAVE.data;
  if (n.plot >= at.operaEnd) return false;
  n.plot = at.darkFiguresEnd;
  n.bad_lizard = judged.suspect;
  n.state_halcyra_basebully = n.bully;
  n.state_halcyra_basekill = killCount();
  b.ubershortcut = true;
  return true;
}

/** The drake mother plays chess there, unless there is a reason to get up. */
function layBoard(): void {
  const board = instance('main', 'chesstable');
  const { ubershortcut } = SAVE.data.b;
  if (board) board.index = Number(ubershortcut || haveAllGone() || isKillingRoute());
}

/** Frostello, the ice-cream vendor, is happy where there are children. */
function parkCart(): void {
  pictureWith('s_frostello')?.use(cart.a_hub4.isShut() ? content.ionSFrostello : content.ionSFrostelloHappi);
}

/** The player listens to Tessop on the phone until she hangs up. */
const hearOut = (...lines: string[]) =>
  still(async () => {
    await sayBelow(...lines);
    await endCall('dialoguerBottom');
  });

async function callAgain(): Promise<void> {
  if (hasTessopTurnedAway() || !SAVE.data.b.a_state_corecall || SAVE.data.n.plot >= at.lastShow) return;
  SAVE.data.b.a_state_corecall = false;
  await hearOut(...text.core2b());
}

/** Beside the last lift the phone rings. */
async function callAboutCore(): Promise<void> {
  const state = halcyraStates.room('a_hub5');
  if (state.active || hasTessopTurnedAway() || SAVE.data.n.plot_call >= phoned.lift) return;
  state.active = true;
  const hasCome = await comesTo(() => player.x < 200 && player.y < 200);
  state.active = false;
  if (!hasCome) return;
  SAVE.data.n.plot_call = phoned.lift;
  sounds.phone.instance(renderer);
  await hearOut(...text.core1());
  if (SAVE.data.n.plot < at.hotel) SAVE.data.n.plot = at.hotel;
}

/** Somebody has hung a note in the door behind the stage, for the guests who are still coming. */
function hangNote(): void {
  const line = (y: number, width: number) =>
    new KintarRectangle({ fill: 0x6b7280, position: { x: 2, y }, size: { x: width, y: 1 } });
  const pin = new KintarRectangle({ fill: 0xd8343f, position: { x: 5, y: -1 }, size: { x: 2, y: 2 } });
  const objects = [pin, line(3, 8), line(5, 6), line(7, 8), line(9, 5)];
  const paper = { fill: 0xf4efe0, objects, position: { x: 154, y: 89 }, size: { x: 12, y: 12 } };
  temporary(new KintarRectangle(paper), 'below');
}

/** The frame of a pod that King Orvald has given away, with umbrellas in it. */
const UMBRELLAS = 11;

/** The hotel, and the halls on both sides of it. */
export const hotel: Arrivals = {
  a_aftershow() {
    const pod = pictureWith('bbox');
    if (pod) pod.index = UMBRELLAS;
    if (isHotelAvoided()) hangNote();
    awaitGuest();
  },
  a_hub1: passRemark,
  a_dining() {
    tendCounter('a_foodreceptionist');
    if (SAVE.data.b.a_state_hotelfood) serveDish();
  },
  a_hub2() {
    const isEarly = turnUpEarly();
    layBoard();
    showSafe();
    return isEarly ? sayBelow(...text.escape) : undefined;
  },
  a_lookout: meetShalloto,
  a_hub3: passRemark,
  a_plaza() {
    const table = instance('main', 'pottedtable');
    if (table) table.object.priority.value = 208;
    if (isVexalonOffAir()) pictureWith('vending_machine')?.reset();
  },
  a_hub4() {
    parkCart();
    welcomeFriends();
  },
  a_hub5: async () => {
    await callAgain();
    await callAboutCore();
  },
  a_sleeping1: () => tendCounter('a_bedreceptionist'),
};

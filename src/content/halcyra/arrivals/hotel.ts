import { content, sounds } from '#assets';
import { type Arrivals, comesTo, endCall, onEntry, pictureWith, say, sayBelow, seeOff } from '#content/common/stage';
import { instance, player, postSIGMA, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { showSafe } from '../scenes/hotel/counters';
import { awaitGuest, serveDish } from '../scenes/hotel/dinner';
import { welcomeFriends } from '../scenes/hotel/friends';
import { meetShalloto } from '../scenes/hotel/lookout';
import { halcyraStates } from '../states';
import { adultEvac, childEvac } from '../story';
import { type Guest, hasCheckedOut, isCartThere, isRegAt } from '../story/guests';
import { isPrizeWaiting } from '../story/wares';
import { halcyraText } from '../text';

const text = halcyraText.a_halcyra;

const seeOffGuests = (...guests: Guest[]) => seeOff(hasCheckedOut, ...guests);

const leave = {
  a_hub1: seeOffGuests('a_scorvin', 'a_fumarel', 'a_fulgrin'),
  a_dining: seeOffGuests('a_ulmeric', 'a_drakedad', 'a_oni'),
  a_hub2: seeOffGuests(
    ...(['a_slime_kid1', 'a_slime_kid2', 'a_slime_mother', 'a_slime_father'] as const),
    ...(['a_diamond1', 'a_diamond2', 'a_drakemom'] as const),
  ),
  a_hub3: seeOffGuests('a_yuldrek', 'a_giftbear', 'a_dragon'),
  a_plaza: seeOffGuests('a_artgirl', 'a_bowtie', 'a_thisisnotabomb', 'ringerNPC'),
  a_hub4: seeOffGuests('a_boomer'),
};

/** A keeper behind a counter leaves it where it is. */
function tendCounter(tag: 'a_bedreceptionist' | 'a_foodreceptionist'): void {
  const keeper = pictureWith(tag);
  if (keeper) keeper.alpha.value = SAVE.data.b.svr || adultEvac() ? 0 : 1;
}

/** What Tavrin says of the hotel, once. */
async function passRemark(): Promise<void> {
  if (!world.genocide || SAVE.data.n.plot_approach >= 3) return;
  SAVE.data.n.plot_approach = 3;
  await onEntry(() => say(...text.genotext.hotel2()));
}

/** A player who has come by boat before the opera is no guest. Tells whether that is so. */
function turnUpEarly(): boolean {
  const { b, n } = SAVE.data;
  if (n.plot >= at.operaEnd) return false;
  n.plot = at.darkFiguresEnd;
  n.bad_lizard = 1;
  n.state_halcyra_basebully = n.bully;
  n.state_halcyra_basekill = world.trueKills;
  b.ubershortcut = true;
  return true;
}

/** The drake mother plays chess there, unless there is a reason to get up. */
function layBoard(): void {
  const board = instance('main', 'chesstable');
  const { svr, ubershortcut } = SAVE.data.b;
  if (board) board.index = Number(ubershortcut || svr || world.runaway || world.genocide);
}

/**
 * Frostello, the ice-cream vendor, is happy where there are children, and keeps the place beside the cart free for
 * them.
 */
function parkCart(): void {
  const cart = pictureWith('s_frostello');
  const hasChildren = isCartThere() && !childEvac(true) && !world.runaway;
  cart?.use(hasChildren ? content.ionSFrostelloHappi : content.ionSFrostello);
  if (!isCartThere()) instance('main', 's_frostello')?.destroy();
  if (!hasChildren) instance('below', 'xtrabarrier')?.destroy();
}

async function callAgain(): Promise<void> {
  if (world.badder_lizard || !SAVE.data.b.a_state_corecall || SAVE.data.n.plot >= at.lastShow) return;
  SAVE.data.b.a_state_corecall = false;
  await onEntry(async () => {
    await sayBelow(...text.core2b());
    await endCall('dialoguerBottom');
  });
}

/** Beside the last lift the phone rings. */
async function callAboutCore(): Promise<void> {
  const state = halcyraStates.room('a_hub5');
  if (state.active || world.badder_lizard || SAVE.data.n.plot_call >= 7) return;
  state.active = true;
  const hasCome = await comesTo(() => player.x < 200 && player.y < 200);
  state.active = false;
  if (!hasCome) return;
  SAVE.data.n.plot_call = 7;
  game.movement = false;
  sounds.phone.instance(renderer);
  await sayBelow(...text.core1());
  await endCall('dialoguerBottom');
  if (SAVE.data.n.plot < at.hotel) SAVE.data.n.plot = at.hotel;
  game.movement = true;
}

/** The hotel, and the halls on both sides of it. */
export const hotel: Arrivals = {
  a_aftershow: awaitGuest,
  a_elevator5() {
    if (!isRegAt('lift')) instance('main', 'a_reg')?.destroy();
  },
  a_hub1() {
    leave.a_hub1();
    return passRemark();
  },
  a_dining() {
    leave.a_dining();
    tendCounter('a_foodreceptionist');
    if (SAVE.data.b.a_state_hotelfood) serveDish();
  },
  a_hub2() {
    const isEarly = turnUpEarly();
    leave.a_hub2();
    layBoard();
    showSafe();
    return isEarly ? onEntry(() => say(...text.escape)) : undefined;
  },
  a_lookout: meetShalloto,
  a_hub3() {
    leave.a_hub3();
    return passRemark();
  },
  a_plaza() {
    leave.a_plaza();
    const table = instance('main', 'pottedtable');
    if (table) table.object.priority.value = 208;
    if (postSIGMA()) pictureWith('vending_machine')?.reset();
    for (const prize of ['qox_fireworks', 'qox_radio'] as const)
      if (!isPrizeWaiting(prize)) instance('main', prize)?.destroy();
    if (SAVE.data.b.item_moonpie) instance('main', 'moonpie')?.destroy();
  },
  a_hub4() {
    leave.a_hub4();
    if (!isRegAt('hall')) instance('main', 'a_reg')?.destroy();
    parkCart();
    welcomeFriends();
  },
  a_hub5: async () => {
    await callAgain();
    await callAboutCore();
  },
  a_sleeping1: () => tendCounter('a_bedreceptionist'),
};

// In an emptied city he has the time to tell his life, in fourteen parts, wherever the player comes by.
import { say } from '#content/common/stage';
import { player, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.genotext;

type Room = keyof typeof spots;

const hasFirstSwitch = () => SAVE.data.b.c_state_switch1;

/** Where he begins the next part, by room. The order is that in which the player comes there. */
const spots = {
  c_elevator1: [() => player.x > 700, () => player.x > 900],
  c_pacing: [() => player.x > 320],
  c_courtyard: [() => player.x > 180 || player.y < 340, () => player.y < 160],
  c_orvald_front: [() => player.x < 40 || player.x > 280],
  c_orvald_living: [
    () => player.x < 140 && player.y < 140,
    () => player.y > 140 && player.x > 260 && SAVE.data.b.c_state_switch2,
  ],
  c_orvald_kitchen: [() => player.y < 180],
  c_orvald_hallway: [
    () => player.x > 220,
    () => player.x > 480,
    () => player.x < 480 && hasFirstSwitch(),
    () => player.x < 220 && hasFirstSwitch(),
  ],
  c_orvald_orvald: [() => player.x < 160],
} as const satisfies Record<string, readonly (() => boolean)[]>;

/** Those at which he already waits to begin. */
const awaited = new Set<() => boolean>();
/** He has noticed that the player knows it all. */
let isCutShort = false;
/** The run has been loaded in the midst of the tale. */
let isResumed = false;

events.on('init-between', () => {
  isResumed = SAVE.flag.n.ga_tavrinMonologue > 0;
});

async function goOn(): Promise<void> {
  const { n } = SAVE.flag;
  if (isCutShort) return;
  if (n.ga_tavrinMonologueX > 0) {
    isCutShort = true;
    return say(...text.monologueY);
  }
  if (!isResumed) n.ga_tavrinMonologue++;
  const part = text.monologue[n.ga_tavrinMonologue - 1];
  const lines = part?.(isResumed) ?? [];
  isResumed = false;
  await say(...lines);
}

/** Waits until the player is free, and keeps them still. Of several who wait only one gets them at a time. */
export async function takeTurn(isTime: () => boolean): Promise<void> {
  do await renderer.when(() => game.movement && isTime());
  while (!game.movement);
  game.movement = false;
}

async function wait(room: Room, isThere: () => boolean): Promise<void> {
  awaited.add(isThere);
  await takeTurn(() => game.room === room && isThere());
  await goOn();
  game.movement = true;
}

/** He listens for the player's steps in each room of the way. */
export function listen(room: Room): void {
  if (isCutShort || !world.genocide || SAVE.data.n.plot !== at.kingWalks) return;
  for (const isThere of spots[room]) if (!awaited.has(isThere)) wait(room, isThere);
}

export const toldRooms = Object.keys(spots) as Room[];

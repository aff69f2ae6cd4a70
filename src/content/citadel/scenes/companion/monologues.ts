// In an emptied city Tavrin has the time to tell his life, in fourteen parts, wherever the player comes by.
import { hornkin } from '#content/common';
import { lookRound, say, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { player, type RoomKey, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.genotext;

/**
 * The number of a place, whether the player is there, and the switch that has to be thrown then. A player who comes in with
 * it thrown passes by in silence.
 */
type Spot = readonly [index: number, isThere: () => boolean, after?: 1 | 2];

const isThrown = (after: 1 | 2) => SAVE.data.b[`c_state_switch${after}`];

/** Where Tavrin begins the next part, by room. The order is that in which the player comes there. */
const spots: Readonly<Record<string, readonly Spot[]>> = {
  c_elevator1: [
    [1, () => player.x > 700],
    [2, () => player.x > 900],
  ],
  c_pacing: [[3, () => player.x > 320]],
  c_courtyard: [
    [4, () => player.x > 180 || player.y < 340],
    [5, () => player.y < 160],
  ],
  c_orvald_front: [[6, () => player.x < 40 || player.x > 280]],
  c_orvald_living: [
    [7, () => player.x < 140 && player.y < 140],
    [8, () => player.y > 140 && player.x > 260, 2],
  ],
  c_orvald_kitchen: [[9, () => player.y < 180]],
  c_orvald_hallway: [
    [10, () => player.x > 220],
    [11, () => player.x > 480],
    [12, () => player.x < 480, 1],
    [13, () => player.x < 220, 1],
  ],
  c_orvald_orvald: [[15, () => player.x < 160]],
};

/** Lasts until the page is loaded again, which it is whenever the player goes back to a save. */
export const monologuer = {
  /** The places at which Tavrin already waits to begin. */
  c: [] as number[],
  /** The run has been loaded in the midst of the tale. */
  r: false,
  /** Tavrin has noticed that the player knows it all. */
  x: false,
  /** Lets Tavrin wait until the player comes to a place, and go on with his tale there. */
  async aw(index: number, isThere: () => boolean, room: RoomKey = game.room): Promise<void> {
    const { c, x } = monologuer;
    if (x || !isKillingRoute() || SAVE.data.n.plot !== at.kingWalks || c.includes(index)) return;
    c.push(index);
    await takeTurn(() => game.room === room && isThere(), goOn);
  },
};

export function resumeTale(): void {
  monologuer.r = SAVE.flag.n.ga_tavrinMonologue > 0;
}

/** Tavrin steps beside the player, and they look at each other for as long as he speaks. */
async function tell(...lines: string[]): Promise<void> {
  const look = () => {
    hornkin.face = ultimaFacer(hornkin);
    player.face = ultimaFacer(hornkin, true);
  };
  hornkin.on('tick', look);
  try {
    await lookRound(player.face, () => say(...lines));
  } finally {
    hornkin.off('tick', look);
  }
}

async function goOn(): Promise<void> {
  const { n } = SAVE.flag;
  if (monologuer.x) return;
  if (n.ga_tavrinMonologueX > 0) {
    monologuer.x = true;
    return tell(...text.monologueY);
  }
  if (!monologuer.r) n.ga_tavrinMonologue++;
  const part = text.monologue[n.ga_tavrinMonologue - 1];
  const lines = part?.(monologuer.r) ?? [];
  monologuer.r = false;
  await tell(...lines);
}

/** Waits until the player is free, and stops them for a scene. Of several who wait only one gets them at a time. */
export async function takeTurn(isTime: () => boolean, play: () => unknown): Promise<void> {
  do await renderer.when(() => game.movement && isTime());
  while (!game.movement);
  await still(play);
}

/** Tavrin listens for the player's steps in each room of the way. */
export function listen(room: RoomKey): void {
  for (const [index, isThere, after] of spots[room])
    if (!after || !isThrown(after)) void monologuer.aw(index, () => isThere() && (!after || isThrown(after)), room);
}

export const toldRooms = Object.keys(spots) as RoomKey[];

// In an emptied city Tavrin has the time to tell his life, in fourteen parts, wherever the player comes by.
import { hasRoom, hornkin } from '#content/common';
import { lookRound, say, still } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { player, type RoomKey } from '#framework';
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
    await takeTurn(
      () => game.room === room && isThere(),
      () => goOn(index),
    );
  },
};

export function resumeTale(): void {
  monologuer.r = SAVE.flag.n.ga_tavrinMonologue > 0;
}

/** How far beside the player Tavrin stands when he speaks. */
const BESIDE = 26;

/** At these places flowers, a fire or a bed are behind Tavrin, so that he goes round to the player's other side. */
const crossings = [4, 7, 15];

/** On which side of the player Tavrin speaks: on the one where he is, or on the other if he would stand in a wall there. */
function isLeftAt(index: number): boolean {
  const isLeft = hornkin.x < player.x !== crossings.includes(index);
  return isLeft === hasRoom(player.y, player.x, player.x + (isLeft ? -BESIDE : BESIDE));
}

/**
 * Tavrin steps beside the player, and they look at each other for as long as he speaks. Only his picture does: he himself
 * stays on the trail, on which he follows.
 */
async function tell(index: number, ...lines: string[]): Promise<void> {
  const isLeft = isLeftAt(index);
  const step = hornkin.offsets[0];
  const stand = () => {
    hornkin.face = isLeft ? 'right' : 'left';
    player.face = isLeft ? 'left' : 'right';
    // He may still be catching up.
    const x = player.x + (isLeft ? -BESIDE : BESIDE) - hornkin.x;
    step.x += (x - step.x) / 4;
    // Nobody walks through the player, but round them.
    const isBefore = Math.abs(x - step.x) > BESIDE / 2;
    step.y += (player.y - hornkin.y + (isBefore ? BESIDE : 0) - step.y) / 4;
  };
  hornkin.on('tick', stand);
  try {
    await lookRound(player.face, () => say(...lines));
  } finally {
    hornkin.off('tick', stand);
    void step.modulate(renderer, 150, { x: 0, y: 0 });
  }
}

async function goOn(index: number): Promise<void> {
  const { n } = SAVE.flag;
  if (monologuer.x) return;
  if (n.ga_tavrinMonologueX > 0) {
    monologuer.x = true;
    return tell(index, ...text.monologueY);
  }
  if (!monologuer.r) n.ga_tavrinMonologue++;
  const part = text.monologue[n.ga_tavrinMonologue - 1];
  const lines = part?.(monologuer.r) ?? [];
  monologuer.r = false;
  await tell(index, ...lines);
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

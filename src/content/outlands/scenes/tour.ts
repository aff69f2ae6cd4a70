// After the true ending the child leaves place after place for the last time, and has something to say about each.

import { hornkinTrue } from '#content/common';
import { say } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { player, type RoomKey } from '#framework';
import { renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { reminder } from '#game/story';
import { holdOut } from '../stage/hold-out';
import { outlandsText } from '../text';

type Farewell = `e${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13}`;

/** The room that the player leaves, the neighboring room that doesn't count, since it leads back, and the farewell. */
export const epilogueTour: readonly (readonly [room: RoomKey, back: RoomKey, farewell: Farewell])[] = [
  ['w_zigzag', 'w_danger', 'e1'],
  ['w_courtyard', 'w_junction', 'e2'],
  ['s_gribb', 's_start', 'e3'],
  ['s_jenga', 's_puzzle2', 'e4'],
  ['s_bridge', 's_greater', 'e5'],
  ['f_start', 's_exit', 'e6'],
  ['f_story1', 'f_puzzle2', 'e7'],
  ['f_telescope', 'f_error', 'e8'],
  ['f_story2', 'f_corner', 'e9'],
  ['a_start', 'f_exit', 'e10'],
  ['a_hub5', 'a_hub4', 'e11'],
  ['c_courtyard', 'c_pacing', 'e12'],
  ['c_courtroom', 'c_elevator2', 'e13'],
];

/** Where the player stops: what Tavrin speaks of is in the picture, and nothing stands right behind their heads. */
const lookouts: Partial<Record<RoomKey, PlainPoint>> = {
  w_zigzag: { x: 808, y: 136 },
  w_courtyard: { x: 445, y: 165 },
  s_gribb: { x: 560, y: 422 },
  s_jenga: { x: 266, y: 56 },
  s_bridge: { x: 972, y: 60 },
  f_start: { x: 174, y: 118 },
  f_story1: { x: 172, y: 48 },
  f_telescope: { x: 300, y: 150 },
  f_story2: { x: 190, y: 466 },
  a_start: { x: 162, y: 160 },
  a_hub5: { x: 118, y: 196 },
  c_courtyard: { x: 262, y: 180 },
  c_courtroom: { x: 1062, y: 122 },
};
/** From a door that is this many pixels of walking away, nobody goes there. */
const FAR = 200;

/** How many pixels there are between the two. On a path for one there is just enough room for that. */
const APART = 24;
/** So many pixels below a door above them, the player is past the wall beside it, and past what stands at the wall. */
const OUT = 24;

/** Takes the player and Tavrin back from the door, where the picture's edge or Tavrin would hide the player. */
async function turnBack(room: RoomKey): Promise<void> {
  const { x, y } = hornkinTrue;
  const isBelow = player.face === 'up';
  const way = player.face === 'left' ? 1 : -1;
  const lookout = lookouts[room];
  const isNear = lookout && Math.abs(player.x - lookout.x) + Math.abs(player.y - lookout.y) < FAR;
  const place = isNear ? lookout : { x: isBelow ? x + APART / 2 : x, y };
  const beside = { x: place.x + way * APART, y: place.y };
  hornkinTrue.metadata.override = true;
  // Tavrin stands behind the player. Below a door he makes room first, so that they don't walk through him.
  const clear = player.y + OUT;
  await Promise.all(
    isBelow
      ? [
          hornkinTrue.walk(renderer, 3, { y: Math.max(y, clear) }, { x: beside.x }, beside),
          player.walk(renderer, 3, { y: clear }, { x: place.x }, place),
        ]
      : [hornkinTrue.walk(renderer, 3, beside), player.walk(renderer, 3, { y: place.y }, place)],
  );
  hornkinTrue.face = way > 0 ? 'left' : 'right';
  player.face = way > 0 ? 'right' : 'left';
}

/** How many lines have been said when Tavrin has asked the player not to look at him, and when they may look again. */
const secret = { begins: 7, ends: 9 };

/** Lets the player look out of the window meanwhile. */
async function lookAside(talk: () => Promise<unknown>): Promise<void> {
  const { face } = player;
  const turn = () => {
    const { index_line: said } = typer;
    player.face = said >= secret.begins && said < secret.ends ? 'up' : face;
  };
  player.on('tick', turn);
  try {
    await talk();
  } finally {
    player.off('tick', turn);
  }
}

/** What the player does while Tavrin speaks. */
const gestures: Partial<Record<Farewell, (talk: () => Promise<unknown>) => Promise<unknown>>> = {
  e7: talk => holdOut('radio', 6, talk),
  e8: lookAside,
};

/** Says goodbye to the room, if it is the next one on the tour. The change of room waits for that. */
export async function sayFarewell(from: RoomKey, to: RoomKey): Promise<void> {
  const { n } = SAVE.data;
  const { landing: beginning } = reminder;
  if (!isRescue() || n.svr_adv >= beginning + epilogueTour.length || to === from || to === '_void') return;
  n.svr_adv = Math.max(n.svr_adv, beginning);
  const [room, back, farewell] = epilogueTour[n.svr_adv - beginning];
  if (from !== room || to === back) return;
  const lines = outlandsText.a_outlands.finaltext[farewell];
  await turnBack(room);
  const talk = () => say(...(typeof lines === 'function' ? lines() : lines));
  await (gestures[farewell]?.(talk) ?? talk());
  hornkinTrue.metadata.override = false;
  n.svr_adv++;
}

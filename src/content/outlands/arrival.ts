// What the Outlands' rooms set up when the player comes in.

import { sounds } from '#assets';
import { type Arrivals, fadeOut, onEntry } from '#content/common/stage';
import { dialogue, instance } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { alleys } from './arrivals/alleys';
import { calls } from './arrivals/calls';
import { homeRooms } from './arrivals/home';
import { landing } from './arrivals/landing';
import { rooms } from './arrivals/rooms';
import { outlandsText } from './text';

const arrivals: Arrivals = { ...rooms, ...calls, ...homeRooms, ...alleys, ...landing };

/** The ways deeper into the alleys. */
const deeper = ['w_courtyard', 'w_alley1', 'w_alley2', 'w_alley3', 'w_alley4'];

export async function outlandsTPE(from: string, to: string): Promise<void> {
  if (from === 'w_zigzag' && SAVE.data.n.plot === at.longRoom) SAVE.data.n.plot = at.longRoomLeft;
  if (wondersAbout(to)) await wonder(to);
  if (Object.hasOwn(arrivals, to)) await arrivals[to](from);
  const step = deeper.indexOf(to);
  if (step > 0 && deeper[step - 1] === from && SAVE.data.n.plot < at.caretaker) rumble();
}

/** After everything, whoever comes back has the feeling that something is left to do. */
const wondersAbout = (room: string): boolean => {
  const { b, n } = SAVE.data;
  return (room === 'w_annex' || room === 'w_alley4') && n.plot === at.fieldOpen && !b.svr && !b.oops && n.svr_adv < 1;
};

async function wonder(room: string): Promise<void> {
  if (room === 'w_alley4') instance('below', 'stalker')?.destroy();
  SAVE.data.n.svr_adv = 1;
  await onEntry(() => dialogue('auto', ...outlandsText.a_outlands.finaltext.a));
}

/** Something heavy moves far below, until the player goes on. */
async function rumble(): Promise<void> {
  const impact = sounds.impact.instance(renderer);
  impact.rate.value = 1 / 3;
  await events.on('teleport-start');
  await fadeOut(impact);
}

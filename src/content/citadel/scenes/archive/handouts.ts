// What machines and boxes in the memories still give.
import type { ItemKey } from '#content/common';
import { handsFull, held, lookInBox, receive, type Scenes, say } from '#content/common/stage';
import { game } from '#game/core';
import { citadelStates } from '../../states';
import { cf2_state } from '../../story';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.overworld;

type Source = 'c_archive_wastelands1' | 'c_archive_brumewick2' | 'c_archive_foundryA3';

/** Counts what is taken in this room, up to a limit. Tells whether there was anything left. */
function takeOne(most: number): boolean {
  const memory = citadelStates.room(game.room as Source);
  const { c = 0 } = memory;
  if (c < most) memory.c = c + 1;
  return c < most;
}

/** A machine gives so many of a kind, then it is empty. */
const machine = (item: ItemKey, most: number, key: 'cw_vender' | 'cs_vender') =>
  held(() => {
    if (handsFull()) return say(...text.toomuch3);
    if (!takeOne(most)) return say(...text[`${key}2`]);
    receive(item);
    return say(...text[`${key}1`]);
  });

/** In each of the corridor's years there is one meal in the machine. */
function takeRations(): Promise<void> {
  const years = citadelStates.room('c_archive_foundryB2');
  const year = `c${cf2_state.time}` as const;
  if (handsFull()) return say(...text.toomuch3);
  if (years[year]) return say(...text.cf2_vender2);
  years[year] = true;
  receive('archive_rations');
  return say(...text.cf2_vender1);
}

/** The player needs a free hand only as long as there is something left in the box. */
function takeChew(): Promise<void> {
  const { c = 0 } = citadelStates.room('c_archive_foundryA3');
  if (c < 2 && handsFull()) return say(...text.toomuch2);
  if (!takeOne(2)) return say(...text.cf1_dimbox2);
  receive('archive_tzn');
  return say(...text.cf1_dimbox1);
}

export const handouts = {
  cw_vender: machine('archive_candy', 4, 'cw_vender'),
  cs_vender: machine('archive_berry', 8, 'cs_vender'),
  cf1_cardbox: held(() => lookInBox(takeChew)),
  cf2_vender: held(takeRations),
} satisfies Scenes;

// Orvald's home, in which four chairs stand.
import { hornkin, picture } from '#content/common';
import {
  behind,
  belowBox,
  blackout,
  crawlBehindFire,
  held,
  putOn,
  receive,
  type Scenes,
  say,
  sayAbove,
  spendNight,
} from '#content/common/stage';
import { hasTooMuchGoneWrong, isParty, isTavrinAlong } from '#content/common/story/run';
import { choicer, instance, player, type Tag, teleport } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';

const { noequip, overworld: text, trivia } = citadelText.a_citadel;

/** A birthday present that nobody has ever unwrapped. The box stays, and stands open. */
const unwrap = (item: 'big_dipper' | 'heart_locket', box: Tag, words: () => Record<'ask' | 'found', () => string[]>) =>
  held(async () => {
    const { ask, found } = words();
    if (SAVE.data.b[`item_${item}`]) return say(...text.giftbox3());
    await say(...ask());
    if (choicer.result !== 0) return say(...text.giftbox4);
    if (!receive(item)) return say(...text.toomuch1);
    SAVE.data.b[`item_${item}`] = true;
    showOpened(box);
    // He looks at the wall, and not at what was meant for him.
    if (isTavrinAlong() && item === 'big_dipper') hornkin.face = 'up';
    await say(...found());
    return choicer.result === 0 ? putOn(item) : say(...noequip);
  });

export function showOpened(box: Tag): void {
  const opened = instance('main', box);
  if (opened) opened.index = 1;
}

async function takeTea(): Promise<void> {
  if (SAVE.data.b.item_lumivet_tea) return say(...text.tea2());
  await say(...text.tea0());
  if (!receive('lumivet_tea')) return say(...text.toomuch1);
  SAVE.data.b.item_lumivet_tea = true;
  instance('below', 'startea')?.destroy();
  return say(...text.tea1);
}

async function openFridge(): Promise<void> {
  await say(...text.fridgetrap1());
  if (SAVE.data.b.oops) return;
  await say(...text.fridgetrap2());
  if (choicer.result !== 0) return say(...text.fridgetrap3);
  if (!receive('chocolate')) return say(...text.toomuch1);
  SAVE.data.n.chocolates++;
  return say(...text.fridgetrap4);
}

/** How much higher the camera sees the hearth, and the player in it. */
const HEARTH = 56;

async function lookAtFire(): Promise<void> {
  await say(...text.fireplace1());
  if (hasTooMuchGoneWrong()) return;
  if (choicer.result !== 0) return say(...text.fireplace2a);
  await crawlBehindFire(async () => {
    await say(...text.fireplace2b());
    if (isParty()) await belowBox(() => sayAbove(...text.fireplace2c), HEARTH);
  });
}

const bed = { place: { x: 221, y: 137 }, up: { face: 'left', x: 195 } } as const;
const cover = () => picture('iooCOrvaldTavrinOver', { position: { x: 206, y: 119 } });

async function sleep(): Promise<void> {
  if (player.face === 'right') await spendNight({ ...bed, cover: cover() });
}

/** A player who has fallen asleep elsewhere is put to bed here, with a note for when they are up. */
async function oversleep(): Promise<void> {
  await blackout({}, async () => {
    await teleport('c_orvald_tavrin', 'down', 221, 137, { fade: false, fast: true });
    const note = instance('below', 'ultranote')?.object;
    note?.alpha.set(0);
    // It is found there by a player who gets up.
    void renderer.when(() => player.x === bed.up.x).then(() => note?.alpha.set(1));
  });
  await spendNight({ ...bed, cover: cover(), isDark: true });
}

export const home = {
  bed: held(sleep),
  fireplace: held(lookAtFire),
  fridge: held(openFridge),
  oversleep,
  giftbox1: unwrap('big_dipper', 'giftbox1', () => ({ ask: text.giftbox1a, found: text.giftbox2a })),
  giftbox2: unwrap('heart_locket', 'giftbox2', () => ({ ask: text.giftbox1b, found: text.giftbox2b })),
  startea: held(takeTea),
  // The guest who cooks there has more to say.
  stoveinter: behind(
    held(() => say(...trivia.c_ak_stove())),
    'picnic_osbrick',
  ),
} satisfies Scenes;

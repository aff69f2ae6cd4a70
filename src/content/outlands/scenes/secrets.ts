// A drawer that Morvena hopes nobody opens, and the room that its key opens.
import { picture } from '#content/common';
import { doors, held, type Scenes, say, sayAbove, sayBelow, slide } from '#content/common/stage';
import { hasTooMuchGoneWrong, isRescue } from '#content/common/story/run';
import { choicer, player, teleport, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Rummages in the drawer. Tells whether that has led to the key. */
async function rummage(): Promise<boolean> {
  const { b } = SAVE.data;
  if (isRescue()) {
    await sayBelow(...text.socks0);
    return false;
  }
  if (b.cetadel) {
    const left = !b.oops && !b.key_coffin;
    await sayBelow(...(left ? text.socks3() : text.socks7()));
    return left;
  }
  await sayBelow(...text.socks1());
  if (!hasTooMuchGoneWrong() && choicer.result !== 0) {
    await sayBelow(...text.socks4);
    return false;
  }
  b.cetadel = true;
  if (hasTooMuchGoneWrong()) return false;
  await sayBelow(...text.socks2());
  return !b.oops;
}

/** Where the child stands before the drawers, by their x. */
const [LEFT, RIGHT] = [216, 248];

async function openDrawer(): Promise<void> {
  void slide({ x: Math.min(Math.max(player.x, LEFT), RIGHT) });
  if (!(await rummage())) return;
  if (choicer.result !== 0) return sayBelow(...text.socks6);
  await sayBelow(...text.socks5);
  SAVE.data.b.key_coffin = true;
}

async function tryDoor(): Promise<void> {
  const { b } = SAVE.data;
  if (!b.key_coffin) {
    await say(...text.secret1());
    player.position.x += 3;
    player.face = 'right';
    return;
  }
  if (!b.w_state_secret) {
    b.w_state_secret = true;
    await say(...text.secret2);
  }
  await teleport(...doors['outlands secret'], world);
}

/** Shows the open diary below the words, with a picture for each entry, until it is closed. */
async function readPages(read: (...lines: string[]) => Promise<void>): Promise<void> {
  const diary = picture('iooOTavrinDiary', { alpha: 0, anchor: 0, position: { x: 160, y: 161 }, priority: -10 });
  renderer.attach('menu', diary);
  void diary.alpha.modulate(renderer, 200, 1);
  try {
    for (const [index, page] of text.tavrinDiary.entries()) {
      diary.index = index;
      await read(...page, ...text.w_coffin3());
      if (index === text.tavrinDiary.length - 1) SAVE.data.b.w_state_diary = true;
      if (choicer.result !== 0) return;
    }
    await read(...text.w_coffin4);
  } finally {
    void diary.alpha.modulate(renderer, 200, 0).then(() => renderer.detach('menu', diary));
  }
}

/** In the coffin lies Tavrin's diary. The child reads on for as long as they want to. */
async function readDiary(): Promise<void> {
  const { b } = SAVE.data;
  const read = (...lines: string[]) => sayAbove(...lines);
  if (b.oops) return read(...text.w_coffin1());
  if (b.w_state_diary) return read(...text.w_coffin0());
  await read(...text.w_coffin2());
  if (choicer.result === 0) await readPages(read);
  return read(...text.w_coffin5);
}

export const secrets = {
  socks: held(openDrawer),
  secret: held(tryDoor),
  coffin: held(readDiary),
} satisfies Scenes;

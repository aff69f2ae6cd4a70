// What the last fight does to the battle's menu.
import { ColorMatrixFilter } from 'pixi.js';
import { content } from '#assets';
import { haveAllFled } from '#content/common/story/run';
import { battler, type StatusLines } from '#framework';
import { atlas, events, renderer } from '#game/core';
import { citadelText } from '../../text';
import { azTurns } from './checkpoint';

const text = citadelText.b_opponent_tavrin;

/** The turn in which there is nothing to choose, and so nothing to tell. */
const SPEECHLESS = 14;

/** What the menu tells in a turn of the last fight. */
export const azStatus =
  (turn = azTurns()): StatusLines =>
  () => {
    if (turn === SPEECHLESS) return [];
    const key = turn < SPEECHLESS ? `status${turn}` : `endStatus${turn - SPEECHLESS}`;
    return text[key as 'status1']();
  };

/** Puts the box where the menu needs it, without a way there. */
export function azInstaResetBox(): void {
  battler.SOUL.alpha.value = 0;
  battler.box.position.set(160);
  battler.box.size.set(282.5, 65);
}

/** Opens the menu as if it were the first time: the cursors are where they begin. */
export function azResetBattleMenu(): void {
  for (const name of ['battlerAdvanced', 'battlerAdvancedTarget']) atlas.navigators.of(name).position.y = 0;
  battler.refocus();
}

/**
 * Turns the MERCY button into SAVE for the rest of the battle, whenever Tavrin is there. A player from whom everybody
 * has fled keeps MERCY.
 */
export function azActivateSaveButton(): void {
  const button = battler.buttons[3];
  const rainbow = new ColorMatrixFilter();
  let hue = 0;
  const show = (resources: typeof button.resources, isSave: boolean) => {
    const { index } = button;
    if (resources) button.use(resources).index = index;
    button.area = isSave ? renderer.area : undefined;
    button.filters = isSave ? [rainbow] : [];
    button.tint = isSave ? 0xff0000 : undefined;
  };
  const look = (isSave: boolean) => {
    const resources = isSave ? content.ibuSave : content.ibuMercy;
    if (button.resources !== resources) show(resources, isSave);
    hue = isSave ? (hue + 1) % 360 : 0;
    if (isSave) rainbow.hue(2 * hue, false);
  };
  const follow = () => look(battler.volatile[0]?.alive && !haveAllFled());
  button.on('tick', follow);
  void events.on('battle-exit').then(() => {
    button.off('tick', follow);
    look(false);
  });
}

/** Hides all other buttons until the battle is over. */
export function azIsolateSaveButton(): void {
  const others = battler.buttons.slice(0, 3);
  for (const { alpha } of others) alpha.value = 0;
  void events.on('battle-exit').then(() => {
    for (const { alpha } of others) alpha.value = 1;
  });
}

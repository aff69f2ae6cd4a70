// What can be touched in Morvena's house.

import { sounds } from '#assets';
import {
  crawlBehindFire,
  flashTimes,
  handsFull,
  held,
  type Scenes,
  say,
  sayAbove,
  whiteout,
} from '#content/common/stage';
import { hasTooMuchGoneWrong, isKillingRoute, isOver, isPlayerCruel, isRescue } from '#content/common/story/run';
import { choicer, instance, saver, shake, talkFinder } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { CHAIR, morvCheck } from '../story/morvena';
import { outlandsText } from '../text';

/**
 * Each of the three handlers plays a text and then branches on choicer.result, where 0 means the
 * child goes ahead. The outcome is written to SAVE.data, which decides what the pie and the fridge
 * still offer on a later visit. mashPie and crawlIn are reached only through such a choice.
 */
const text = outlandsText.a_outlands;

/** Whether the child is in a mood to smash a pie that is there to be smashed. */
const mayMash = (): boolean => {
  const { plot, state_wastelands_mash, state_wastelands_morvena } = SAVE.data.n;
  return (
    plot > at.broughtHome &&
    !isOver() &&
    isPlayerCruel() &&
    state_wastelands_mash < outcome.wastelands_mash.early &&
    state_wastelands_morvena !== outcome.wastelands_morvena.killed
  );
};

async function lookAtPie(): Promise<void> {
  // Taken before the text runs, so that choicer.result is read only when smashing was possible.
  const offered = mayMash();
  await say(...text.piecheck());
  if (offered) await (choicer.result === 0 ? mashPie() : say(...text.piesmash1));
}

async function mashPie(): Promise<void> {
  const { n } = SAVE.data;
  const { early, late } = outcome.wastelands_mash;
  // Once this is early, mayMash turns false and the pie can't be smashed again.
  n.state_wastelands_mash = n.plot < at.firstNight ? early : late;
  await say(...text.piesmash2);
  const { rise, stay } = flashTimes();
  await whiteout({ fall: 300, goesOn: true, rise }, () => {
    const pan = instance('main', 'w_piepan');
    if (pan) pan.index = 2;
    sounds.stab.instance(renderer);
    void shake(4, 800);
    // The callback lasts as long as this pause, while the shaking isn't waited for.
    return renderer.pause(stay);
  });
  await renderer.pause(1500);
  await say(...text.piesmash3);
}

async function openFridge(): Promise<void> {
  const { a, b, b1, b2, c, d } = text.fridgetrap;
  if (SAVE.data.b.item_chocolate) return sayAbove(...c());
  await sayAbove(...a());
  if (SAVE.data.b.oops) return;
  await sayAbove(...b());
  if (choicer.result !== 0) return sayAbove(...b1);
  // Tested after the child accepts but before anything is saved: with full hands item_chocolate
  // stays unset, and the chocolate can still be taken later.
  if (handsFull()) return sayAbove(...d);
  sounds.equip.instance(renderer);
  saver.add('chocolate');
  SAVE.data.b.item_chocolate = true;
  return sayAbove(...b2());
}

/** It is a cold fire, and there is room behind it. */
const crawlIn = () =>
  crawlBehindFire(async () => {
    await say(...text.fireplace2b());
    if (morvCheck()) await instance('main', CHAIR)?.talk('a', talkFinder(), 'auto', ...text.fireplace2c);
    else if (!isRescue() && !isKillingRoute()) await say(...text.fireplace2d);
  });

async function lookAtFire(): Promise<void> {
  await say(...text.fireplace1());
  // Leaves before choicer.result is looked at, so the child can't crawl in then.
  if (hasTooMuchGoneWrong()) return;
  await (choicer.result === 0 ? crawlIn() : say(...text.fireplace2a));
}

export const house = {
  piecheck: held(lookAtPie),
  fridgetrap: held(openFridge),
  fireplace: held(lookAtFire),
} satisfies Scenes;

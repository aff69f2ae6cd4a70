/*
 * Plays the ending in which no court is held. The song rises if the dummy or Osbrick is left, then
 * either Osbrick's orders or a wordless blast leaves the core sinking towards level 0, and the
 * dummy, if alive, comes up for the last line. The explosion itself is left to the caller, which
 * gets control back with the song stopped.
 */
import { sayAbove, wait } from '#content/common/stage';
import { notifier } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import { type Scene, show } from './scene';

const text = citadelText.a_citadel.genotext;

/** Osbrick has a regulation for most things. */
async function giveOrders({ core, osbrick }: Scene): Promise<void> {
  await osbrick.walk(renderer, 4, { y: 570 });
  await sayAbove(...text.coreboomA1);
  await wait(1000);
  await osbrick.walk(renderer, 2, { y: 545 });
  core.boom();
  await notifier(osbrick, true, 45);
  await sayAbove(...text.coreboomA2);
  // It has to follow boom(), which sets idealLevel to calm: the other way round, the core would
  // recover.
  core.idealLevel = 0;
  await wait(2450);
  osbrick.face = 'down';
}

/** The core burns, and nobody speaks. */
async function burn({ core }: Scene): Promise<void> {
  await wait(1650);
  core.boom();
  await wait(1250);
  core.idealLevel = 0;
  await wait(1650);
}

/** The court is gone, and there is nothing to hold the core with. */
export async function standAlone(scene: Scene): Promise<void> {
  const { alive, dummy, song } = scene;
  if (alive.dummy || alive.osbrick) scene.raiseSong();
  await wait(2000);
  await (alive.osbrick ? giveOrders : burn)(scene);
  if (alive.dummy) {
    await scene.riseDummy();
    await scene.hearLast(...(alive.osbrick ? text.coreboomA3 : text.coreboomA5));
    show(dummy, 'ionODummyShock');
  } else if (alive.osbrick) await scene.hearLast(...text.coreboomA4);
  else song.stop();
}

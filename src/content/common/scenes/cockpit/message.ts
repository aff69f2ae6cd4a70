// Tamsel and Tavrin sit in a ship. The last thing that they hear from home depends on whether there still is one.
import { inventories, sounds, tints } from '#assets';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, credits, fader, instances } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { characters } from '../../characters';
import type { Flight } from '../../sky/flight';
import { sayBelow } from '../../stage/say';
import { wait } from '../../stage/wait';
import { isSaved } from '../../story/survivors';
import { commonText } from '../../text';
import { lampsAtHome } from './lamps';

const text = commonText.a_common;

/** The king appears as a hologram: he flickers, and widens from a line to his full shape. */
async function phaseIn(king: KintarCharacter): Promise<void> {
  // Two timelines run at once and end together: the flicker takes 35 + 40 + 100 = 175, the
  // widening 50 + 125 = 175. Only the widening is awaited, so a change to one side's times needs
  // the same change on the other.
  sounds.dephase.instance(renderer);
  renderer.attach('main', king);
  void wait(35)
    .then(() => {
      king.alpha.value = 0;
      return wait(40);
    })
    .then(() => {
      king.alpha.value = 0.8;
      return king.alpha.modulate(renderer, 100, 1);
    });
  await king.scale.modulate(renderer, 50, { x: 1.05, y: 1 });
  await king.scale.modulate(renderer, 125, { x: 1, y: 1 });
}

/**
 * Runs the flicker and the narrowing side by side. Alpha is back at 1 after 100 + 40 = 140, while
 * the width reaches 0 only at 175, so it is the width that finally hides him. He stays attached,
 * and the caller has to detach him.
 */
async function phaseOut(king: KintarCharacter): Promise<void> {
  sounds.phase.instance(renderer);
  void king.alpha
    .modulate(renderer, 100, 0.8)
    .then(() => {
      king.alpha.value = 0;
      return wait(40);
    })
    .then(() => {
      king.alpha.value = 1;
    });
  await king.scale.modulate(renderer, 125, { x: 1.05, y: 1 });
  await king.scale.modulate(renderer, 50, { x: 0, y: 1 });
}

/** The outpost is destroyed, far behind the ship, which shakes. */
async function feelEnd(): Promise<void> {
  const rumble = sounds.deeploop2.instance(renderer);
  // The sound's own gain is kept before it is silenced, since the rise below needs it as its
  // target.
  const { value } = rumble.gain;
  rumble.gain.value = 0;
  rumble.rate.value = 1.2;
  await Promise.all([renderer.shake.modulate(renderer, 5000, 4), rumble.gain.modulate(renderer, 5000, value)]);
  rumble.stop();
  renderer.shake.value = 0;
  sounds.noise.instance(renderer);
  game.music?.stop();
  fader({ alpha: 1 });
  await wait(2000);

  // The gentle flash rises more slowly but is held for less time, so both take equally long: 300 +
  // 850 = 150 + 1000 = 1150.
  const isGentle = SAVE.flag.b.$option_epilepsy;
  sounds.boom.instance(renderer);
  const white = fader({ fill: 0xffffff });
  await white.alpha.modulate(renderer, isGentle ? 300 : 150, 1);
  await wait(isGentle ? 850 : 1000);
  await white.alpha.modulate(renderer, 3000, 0);
}

/** The engines rest, and it gets dark. There is time to listen. */
async function hearMessage(flight: Flight): Promise<void> {
  sounds.noise.instance(renderer);
  game.music?.stop();
  for (const heart of instances('above', 'hearts')) heart.destroy();
  for (const layer of ['below', 'main', 'above'] as const)
    for (const thing of renderer.layers[layer].list) thing.tint = tints.dark01;
  const start = renderer.time;
  flight.on('tick', () => {
    // Speed falls evenly from 1 to a tenth over 5000: 0.55 at 2500, then 0.1 from 5000 on, where
    // the lower bound stops it from reaching zero or turning negative.
    flight.speed = Math.max(1 - (0.9 * (renderer.time - start)) / 5000, 0.1);
  });
  await wait(1000);
  await fader().alpha.modulate(renderer, 3000, 1);
  await wait(3000);
  const lamps = lampsAtHome();
  // The lamps follow the lines being told, so they have to be attached before the message starts.
  renderer.attach('menu', lamps);
  await sayBelow(...text.neutral2);
  renderer.detach('menu', lamps);
}

export async function hearKing(flight: Flight): Promise<void> {
  // Loading starts here so that it overlaps with the scene, and is awaited only before the
  // credits.
  const loading = inventories.splashAssets.load();
  await wait(8000);
  for (let index = 0; index < 5; index++) {
    sounds.menu.instance(renderer).rate.value = 0.8;
    await wait(166);
  }
  await wait(1000);
  // He starts with no width and on no layer, because phaseIn attaches him and widens him from 0.
  const king = character('orvald', characters.orvald, { x: 160, y: 120 }, 'down', { scale: { x: 0, y: 1 } }, null);
  await phaseIn(king);
  await wait(850);
  await sayBelow(...(isSaved() ? text.end2 : text.end1));
  await phaseOut(king);
  renderer.detach('main', king);
  await (isSaved() ? hearMessage(flight) : feelEnd());
  await wait(2000);
  await antifreeze([loading, wait(0)]);
  await credits();
}

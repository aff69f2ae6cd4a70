// What a blow looks like, whoever takes it.
import { KintarMath } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { events } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { battleBox } from './box-state';
import { measure } from './figure';
import { type HeartColor, SOUL } from './heart-state';
import { type SpecksOptions, throwSpecks } from './specks';

const hearts: Readonly<Record<HeartColor, number>> = {
  red: 0xff2b2b,
  blue: 0x2b6bff,
  purple: 0xd535d9,
  cyan: 0x27e0ff,
  cyangreen: 0x27e0ff,
  green: 0x2ce05a,
  yellow: 0xfff12e,
  orange: 0xff9a1f,
};

/** For how many ticks the border of the box shows a hit. */
const SORE = 10;
/**
 * The ticks of red still to show. A new hit starts them over at 10, even while the last one shows.
 */
let sore = 0;

const wound: SpecksOptions = { count: 14, life: 16, size: 1.5, speed: 3.5, spread: 180 };
const relief: SpecksOptions = { count: 8, life: 18, size: 1.5, speed: 1.5, tints: [0x2ce05a], weight: -0.05 };
const blow: SpecksOptions = {
  count: 18,
  life: 20,
  size: 2,
  speed: 5,
  spread: 180,
  tints: [0xffffff, 0xffd05a],
  weight: 0.2,
};

events.on('hurt', () => {
  // `wound` has no tints of its own, since they depend on the heart's color at the moment of the
  // hit.
  throwSpecks(SOUL.position, { ...wound, tints: [hearts[SOUL.metadata.color], 0xffffff] }, true);
  if (!SAVE.flag.b.$option_epilepsy) sore = SORE;
});

events.on('heal', () => throwSpecks(SOUL.position, relief, true));

battleBox.on('tick', () => {
  if (sore === 0) return;
  // Counting down before dividing matters: the first tick gives 0.9 and a strong red with pale
  // near 61, the last gives 0 and 255. That is plain white, so the tint needs no reset afterwards;
  // dividing first would leave the border reddish.
  const pale = Math.round(KintarMath.remap(--sore / SORE, 255, 40));
  battleBox.graphics.tint = 0xff0000 | (pale << 8) | pale;
});

/** Lets a blow of the player's strike sparks from an opponent. */
export function showBlow(entry: BattleEntry, figure: KintarObject): void {
  const { corner, half } = measure(entry, figure);
  throwSpecks(corner.add(half), blow, true);
}

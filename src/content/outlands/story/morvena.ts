// Where Morvena, the caretaker, is, and what the story has made of her.

import { content } from '#assets';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** The tag of Morvena's chair in the living room. */
export const CHAIR = 'theOneAndOnlyBenchora';

/** Whether Morvena has seen the child's unkind side; once the Outlands are left, whether it came to a fight. */
export const morvSV = (): boolean =>
  SAVE.data.n.plot < at.outlandsEnd
    ? SAVE.data.b.oops
    : SAVE.data.n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt;

/** Whether Morvena has been insulted on the phone until she gave up on the child. */
export const isEstranged = (): boolean => SAVE.data.n.cell_insult >= 3;

/** Whether Morvena is at home and can be talked to. */
export function morvCheck(): boolean {
  const { plot } = SAVE.data.n;
  if (plot <= at.broughtHome || plot >= at.archiveEnd) return false;
  return plot < at.cooking || plot === at.breakfast || (!morvSV() && (SAVE.data.b.w_state_catnap || plot > at.gribb));
}

/** A home without Morvena sounds different. */
export function morvenaOverride(): void {
  for (const { score } of rooms.values()) {
    if (score.music !== 'home') continue;
    score.music = 'morvena';
    score.rate = 0.375;
  }
}

/** Puts the breakfast that Morvena has made beside her chair. */
export function spawnBreakfast(): void {
  const breakfast = new KintarHitbox({
    anchor: 0,
    metadata: { args: ['breakfast'], interact: true, name: 'outlands', tags: ['aClassicVandrellBreakfast'] },
    objects: [new KintarSprite({ anchor: 0, frames: [content.iooOBreakfast] })],
    position: { x: 90, y: 155 },
    priority: 9999,
    size: { x: 12, y: 14 },
  });
  temporary(breakfast, 'main');
}

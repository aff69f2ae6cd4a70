// Who says what in the Outlands, and what that depends on.

import { haveAllFled, isAreaEmpty, isKilled, isOver } from '#content/common/story/run';
import { byPlot as byPlotOf } from '#content/common/text/by-plot';
import { morvena, portrayed, think } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';

export * from '#content/common/text/lines';
export { hasSeenKilling } from '../story/lessons';

/** Morvena in her armchair, where her picture moves. */
export const seated = portrayed('morvena', '{#n1}');
/** Morvena where a scene has put her, and moves her picture. */
export const onTheSpot = portrayed('morvena', '{#npc/a}');
/** The player can carry no more. `rest` says what becomes of the thing. */
export const bagFull = (rest: string): string[] => think(`Your bag is full. Use something, or drop it. ${rest}`);

export const isDead = (): boolean => isKilled('wastelands_morvena');
/** How many seats a frog keeps warm for those who said they'd be right back. It was nineteen before anybody got hurt. */
export const seatsKept = (): number => 35 - world.population_area('w');

/** After the ending everybody packs, unless they have fled from the player. */
export const isMoving = (): boolean => isOver() && !isDead() && !haveAllFled();

export const { sight, sights } = lookAround({
  isEmpty: isAreaEmpty,
  isMoving,
  isOrphaned: () => isDead() || haveAllFled(),
});

/** What Morvena says on the phone, as far as the story has come. */
export const byPlot = byPlotOf(morvena);

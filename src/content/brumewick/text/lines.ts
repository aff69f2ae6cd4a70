// Who says what in Brumewick, and what that depends on.
import {
  haveAllFled,
  isAreaEmpty,
  isCaptainMissed,
  isOsbrickDoomed,
  isOver,
  isRescue,
  isTavrinAlong,
} from '#content/common/story/run';
import { byPlot as byPlotOf } from '#content/common/text/by-plot';
import { osbrick, plain, type Said, tell } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { KintarUtils, type Provider } from '#engine/core';
import { SAVE } from '#game/save';
import { evening } from '#game/story';

export * from '#content/common/text/lines';

/** What the player puts away, with the sound of a find. */
export const find = plain('human}{#s/equip', '(', ')');

export const { sight, sights } = lookAround({
  isEmpty: isAreaEmpty,
  isMoving: () => isOver() && !isOsbrickDoomed() && !haveAllFled(),
  isOrphaned: () => isOsbrickDoomed(),
});

/**
 * What is said of a thing once the people who belong to it are missing. The usual words stay while Tavrin walks along,
 * and in the run in which he is fetched back.
 */
export const without = (isMissing: () => boolean, usual: () => string[], rest: string) => (): string[] =>
  isMissing() && !isRescue() && !isTavrinAlong() ? tell(rest) : usual();

/** What Osbrick says until the story has come so far, and then until the next point. */
export const byPlot = byPlotOf(osbrick);

/** What Osbrick says about a place, and what he says once somebody is missing whom it reminds him of. */
export const until =
  (isMissing: () => boolean) =>
  (usual: Provider<string[]>, ...later: Said<'osbrick'>[]) =>
  (): string[] =>
    isMissing() ? osbrick(...later) : KintarUtils.provide(usual);

/** The same for Nereth, who doesn't pick up anymore. Nobody has told him why. */
export const untilSheIsGone = until(isCaptainMissed);

/** Friends of the player have a holiday in Halcyra as soon as there is a hotel to go to. */
export const untilHoliday = until(() => SAVE.data.n.plot_date >= evening.captain);

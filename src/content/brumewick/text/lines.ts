// Who says what in Brumewick, and what that depends on.
import { byPlot as byPlotOf } from '#content/common/text/by-plot';
import { osbrick, type Said } from '#content/common/text/lines';
import { lookAround } from '#content/common/text/sights';
import { KintarUtils, type Provider } from '#engine/core';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

export * from '#content/common/text/lines';

export const { sight, sights } = lookAround({
  isEmpty: () => world.killed0 || world.runaway,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.dead_skeleton && !world.runaway,
  isOrphaned: () => world.dead_skeleton,
});

/** What Osbrick says until the story has come so far, and then until the next point. */
export const byPlot = byPlotOf(osbrick);

/** What Osbrick says there, and what once Nereth doesn't pick up anymore. Nobody has told him why. */
export const untilSheIsGone =
  (usual: Provider<string[]>, ...later: Said<'osbrick'>[]) =>
  (): string[] =>
    SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.killed ? osbrick(...later) : KintarUtils.provide(usual);

/** Whether the player has killed a guard of the road. */
export const isKilled = (who: 'dogs' | 'greatdog' | 'lesserdog' | 'vesto'): boolean =>
  SAVE.data.n[`state_brumewick_${who}`] === outcome[`brumewick_${who}`].killed;

// Two corridors without end: ways in, loops, panels, and Tessop's help by phone.
import { doors, held, type Scenes, say, skipPuzzle, still } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { teleport, world } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraText } from '../../../text';
import {
  type Corridor,
  enterCorridor,
  holdSpire,
  isSolved,
  loopOf,
  releaseSpire,
  setView,
  shiftPanel,
} from './corridor';
import { first, useFirst } from './first';
import { spreadHaze } from './haze';
import { showNumbers } from './panel';
import { second, useSecond } from './second';

/**
 * Joins the two corridors to the scenes and prepares each one when its room is entered. `arrive`
 * takes one of two courses: an unsolved corridor becomes a loop with haze, numbers and a held
 * view, while a solved one only gets its panel moved. The scenes then lead in, answer at the
 * panels and, from the second corridor, lead back once it is solved.
 */
const text = halcyraText.a_halcyra;

export const corridors = {
  p1teleport: () => enterCorridor(first),
  p2teleport: () => enterCorridor(second),
  p2return() {
    if (isSolved(second)) void teleport(...doors['halcyra p2return'], world);
  },
  puzzle1: useFirst,
  puzzle2: useSecond,
  /** Tessop explains the number, once, to a player to whom she still speaks. */
  tessop5() {
    const { b, n } = SAVE.data;
    const isCalm = !hasTessopTurnedAway() && n.state_foundry_nereth === outcome.foundry_nereth.alive;
    if (!isCalm || isSolved(first) || b.a_state_puzzlehelp) return;
    // Set before the talk begins, so that a second call returns at the test above.
    b.a_state_puzzlehelp = true;
    held(() => say(...text.puzzlehelp))();
  },
} satisfies Scenes;

/** Sets up a corridor: as a loop with its numbers, or as the way on. */
function arrive(corridor: Corridor, signs: readonly PlainPoint[], surprise: () => string[]): unknown {
  // Without a checkpoint `mindRounds` falls back to 25 rounds, even if an earlier visit had raised
  // it to 27 or 29. The offset itself is not touched here.
  loopOf(corridor).offsetCheckpoint = undefined;
  const isSkipped = skipPuzzle(corridor.room, corridor.solvedAt);
  if (!isSolved(corridor)) {
    setView(corridor.loopView);
    spreadHaze(corridor);
    for (const { x, y } of signs) showNumbers(corridor, x, y);
    holdSpire(corridor.view);
    void events.on('teleport').then(releaseSpire);
    return undefined;
  }
  shiftPanel(corridor);
  const isLyingThere = SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying;
  // The surprise belongs to a skipped puzzle alone; a player who solved it has heard the praise at
  // the panel.
  if (!isSkipped || hasTessopTurnedAway() || isLyingThere) return undefined;
  return still(async () => {
    await renderer.pause(600);
    await say(...surprise());
  });
}

export const arriveFirst = () =>
  arrive(
    first,
    [
      { x: 161, y: 111 },
      { x: 161, y: 311 },
    ],
    text.puzzlenoot1,
  );

export const arriveSecond = () =>
  arrive(
    second,
    [
      { x: 1121, y: 191 },
      { x: 521, y: 191 },
      { x: 821, y: 191 },
      { x: 821, y: 431 },
    ],
    text.puzzlenoot2,
  );

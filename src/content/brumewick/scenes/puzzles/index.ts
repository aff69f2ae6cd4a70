// Osbrick's machines, which bar the road, and what stands by it to be used.
import { held, type Scenes, say } from '#content/common/stage';
import { game } from '#game/core';
import type { Line } from '../../story/tiles';
import { brumewickText } from '../../text';
import { boards, pressHiddenSwitch } from './boards';
import { help } from './keeper';
import { useMicrowave, useTable } from './supper';
import { useTower } from './tiles';
import { answerTower } from './tower';

/**
 * Ties the names of things that can be used on the road to their handlers. Only the boards and the
 * sentry also depend on the room that the player is in.
 */
const text = brumewickText.a_brumewick;
const posts = { s_gribb: text.trivia.s_sentry_gribb, s_osbrick: text.trivia.s_sentry_osbrick };

export const puzzles = {
  // The cast checks nothing: this works only in a room that has an entry in `boards`.
  puzzlechip: (tower: string) => boards[game.room as keyof typeof boards].touch(tower),
  trickswitch: pressHiddenSwitch,
  osbrsinter: help,
  // With no line, `useTower` darkens all the tiles and drops the chosen line.
  puzzle3: line => useTower(line as Line | undefined),
  ctower: answerTower,
  spagtable: useTable,
  microwave: useMicrowave,
  sentry: held(() => say(...posts[game.room as keyof typeof posts]())),
} satisfies Scenes;

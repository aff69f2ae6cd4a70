// The machines that bar the road, and what stands by it to be used.
import type { Scenes } from '#content/common/stage';
import { game } from '#game/core';
import { boards, pressHiddenSwitch } from './boards';
import { help } from './keeper';
import { useMicrowave, useTable } from './supper';
import { type Line, useTower } from './tiles';
import { answerTower } from './tower';

export const puzzles: Scenes = {
  puzzlechip: tower => boards[game.room as keyof typeof boards].touch(tower),
  trickswitch: pressHiddenSwitch,
  osbrsinter: help,
  puzzle3: line => useTower(line as Line | undefined),
  ctower: answerTower,
  spagtable: useTable,
  microwave: useMicrowave,
};

// The flames of the maze: seven columns, in each of which a gap moves.
import { pictureOf, tagged } from '#content/common/stage';
import type { KintarAnimation } from '#engine/scene';
import { player } from '#framework';
import { rng } from '#game/core';
import { brumewickStates } from '../../states';

/** Where the first flame stands, how big each one's place is, and how many there are. */
const field = { x: 100, y: 35, width: 20, height: 10, columns: 7, rows: 14 };

/** How long a gap stays where it is, in ticks. */
const STAY = 15;

/** How far from the middle of the boots a flame still burns them. */
const BOOT = 3;

const state = () => brumewickStates.room('s_maze');

/** Whether there is a gap in the flames. It is three rows high, and goes on from the last row to the first. */
function isGap(column: number, row: number): boolean {
  const away = Math.abs(state().cycles![column] - row);
  return away <= 1 || away === field.rows - 1;
}

/** Lights the flames. */
export function layFire(): void {
  const flames = tagged('osbrfire');
  const maze = state();
  if (maze.fired || flames.length === 0) return;
  maze.fired = true;
  // No gap is far from the next one.
  const gaps = [rng.overworld.int(field.rows)];
  while (gaps.length < field.columns) gaps.push((gaps.at(-1)! + rng.overworld.int(5) + 12) % field.rows);
  maze.cycles = gaps;

  for (const [index, flame] of flames.entries()) {
    const picture = pictureOf(flame);
    const column = (flame.x - field.x) / field.width;
    const row = (flame.y - field.y) / field.height;
    picture.index = ((index + 1) * 4) % 5;
    picture.on('tick', () => {
      picture.alpha.value = maze.ablaze && !maze.fail && !isGap(column, row) ? 1 : 0;
    });
    if (row === 0) moveGap(picture, column);
  }
}

/** The gaps of neighboring columns move past each other. */
function moveGap(flame: KintarAnimation, column: number): void {
  const gaps = state().cycles!;
  let count = 0;
  flame.on('tick', () => {
    if (++count < STAY) return;
    count = 0;
    gaps[column] = (gaps[column] + (column % 2 ? field.rows - 1 : 1)) % field.rows;
  });
}

/** Notes whether the child is in the maze, and whether a flame has got them. */
export function feelFire(): void {
  const maze = state();
  const column = Math.floor((player.x - field.x) / field.width);
  maze.step = column >= 0 && column < field.columns;
  if (!maze.step || !maze.ablaze) return;
  const rows = [-BOOT, BOOT].map(reach => Math.floor((player.y + reach - field.y) / field.height));
  // A player between two rows is safe if one of them is in the gap.
  if (!rows.some(row => isGap(column, row))) maze.fail = true;
}

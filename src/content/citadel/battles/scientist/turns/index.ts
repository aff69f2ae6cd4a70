// Tessop's attacks by the number of the turn. The first one comes before anybody has been seen.
import { brez, standardPos, type Timetable, Turn } from '#content/common';
import { battler, calcLVX, mechanics } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { notesOn } from '../notes';
import { ambush, early } from './early';
import { grids } from './grids';
import { late } from './late';
import { reshape } from './notation';
import { calls } from './phone';

export const AMBUSH = -1;

/** The turns in which Tessop's machines run down, and the one in which they have more power than ever. */
export const STANDSTILL = 10;
export const FULL_POWER = 15;

const timetables: readonly Timetable[] = [...early, ...grids, ...calls, ...late];

/** The turns that are repeated after the last one, and the turn numbers that stand for them. */
const encores = [17, 18, 19, 20];
const calling = [21, 22];

const SQUARE = 65;
/** In these the box is a square from the start, or tall. Those that make it tall leave it so. */
const inSquare = [11, 12, 13, 14];
const inTall = [7, 8];
const endTall = [...inTall, 9, 15, 19];

async function shape(number: number): Promise<void> {
  if (number === AMBUSH) return;
  if (!inTall.includes(number)) return brez(inSquare.includes(number) ? SQUARE : 100, SQUARE);
  await battler.box.size.modulate(renderer, 300, { x: 120 });
  await reshape({ x: 120, y: 120 }, 120);
  standardPos(true);
}

/** A strong player has less time to recover from a hit. */
function sharpen(): void {
  const { invulnerability } = battler.stat;
  const level = calcLVX();
  const isUsual = !SAVE.data.b._overrideStat && mechanics.base_inv === 30;
  invulnerability.modifiers.push(isUsual ? ['add', -Math.ceil(level / 2), 1] : ['multiply', 1 - (level - 1) / 40, 1]);
}

/** One of Tessop's turns. Done when all of it is gone. */
export async function tessop(number: number): Promise<void> {
  sharpen();
  if (calling.includes(number)) {
    // The call below sharpens once more, so a repeated turn shortens the player's time to recover twice.
    const notes = notesOn(battler.volatile[0]);
    return tessop(encores[notes.bonusTurns++ % encores.length]);
  }
  // From here on Tessop's machines have the whole city's power, but spread thin: each hit takes 1 HP less.
  if (number === FULL_POWER) battler.stat.monsteratk.modifiers.push(['add', -1, Infinity]);
  await renderer.on('tick');
  const timetable = number === AMBUSH ? ambush : timetables[number];
  if (!timetable) return;
  await shape(number);
  await new Turn(0, ['battle-exit']).follow(timetable);
  if (endTall.includes(number)) await reshape({ x: SQUARE, y: SQUARE }, 160);
}

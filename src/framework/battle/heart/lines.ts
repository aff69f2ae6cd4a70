import { game, keys } from '#game/core';
import { battleBox, LINE_GAP, line } from '../box-state';
import { damage, withBonus } from '../damage';
import { SOUL } from '../heart-state';
import { battle } from '../state';
import { bounds } from './bounds';

/** The ticks from one line to the next. */
const SWAP = 3;

/** How close to a line the heart catches hold of it. */
const REACH = 3.5;

function swap(way: 1 | -1): void {
  line.swap = way;
  line.swap_invuln = true;
}

/** The player changes to the next line: down by 1, up by -1. Lines that scroll that way can be left over the edge. */
export function changeLine(way: 1 | -1): void {
  const rides = battle.active && SOUL.metadata.color === 'purple' && line.swap === 0;
  if (!rides || !game.input || !battle.dodging || keys.altKey.active()) return;
  const { y } = line.pos;
  const isNext = way === 1 ? y <= battleBox.size.y - LINE_GAP - 4 : y >= LINE_GAP + 4;
  if (isNext || line.loop * way > 0) swap(way);
}

/** Takes the heart along with its line, or on its way to the next one. */
export function rideLine(): void {
  const { loop, pos } = line;
  const justLeft = line.swap_invuln;
  line.swap_invuln = false;
  if (line.swap !== 0) SOUL.metadata.moved = true;
  pos.y += loop + (line.swap * LINE_GAP) / SWAP;
  if (line.swap === 0) pos.y = line.offset + Math.round((pos.y - line.offset) / LINE_GAP) * LINE_GAP;
  const y = (line.box_override ?? battleBox.position.y - battleBox.size.y / 2) + pos.y;
  SOUL.position.y = y;

  const carriedOut = loop > 0 ? y > (line.maxY ?? bounds.bottom) : loop < 0 && y < (line.minY ?? bounds.top);
  if (carriedOut) {
    damage(withBonus(line.damage));
    swap(loop > 0 ? -1 : 1);
  } else if (line.swap !== 0 && !justLeft && onLine(pos.y)) {
    line.swap = 0;
  }
}

function onLine(y: number): boolean {
  for (let index = 0; index < line.amount(); index++)
    if (Math.abs(line.offset + index * LINE_GAP - y) <= REACH) return true;
  return false;
}

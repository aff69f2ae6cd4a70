/*
 * Sends 30 spears up through the box, in three waves of ten. Each wave empties a list of column
 * numbers in random order, and rise hands back a promise that is settled by the spear itself, so
 * later spears start while earlier ones still climb.
 */
import { sounds } from '#assets';
import { boxCheck, nrtBoxTo, type Turn } from '#content/common';
import { box, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { RED_CHIPS, redspear } from '../../red-spear';

const COLUMNS = 10;
const WAVES = 3;
/** From one spear to the next, and between the waves, in milliseconds. */
const PAUSE = 250;

function rise(turn: Turn, column: number): Promise<void> {
  const speed = 2 + 2.5 * rng.attack.next();
  // Aims at the middle of a column: in a box 100 wide, column 0 is 5 pixels from the left edge and
  // column 9 is 95.
  const spear = redspear({
    position: { x: box.x1 + ((column + 0.5) * box.sx) / COLUMNS, y: box.y2 + 15 },
    rotation: -90,
    velocity: { y: -speed },
  });
  const { detach, detached } = turn.send(spear, false, null);
  let isIn = false;
  spear.on('tick', () => {
    if (!isIn && spear.y < box.y2 + 12) {
      isIn = true;
      throwSpecks({ x: spear.x, y: box.y2 - 1 }, { tints: RED_CHIPS });
    }
    // The first test holds back the border check until the spear is in the upper half, since it
    // starts below the floor.
    if (spear.y < box.y && boxCheck(spear, 25)) detach();
  });
  sounds.arrow.instance(renderer);
  return detached;
}

/** Spears rise through the floor, each column once in a wave, in any order. */
export async function columns(turn: Turn): Promise<void> {
  await nrtBoxTo(100, 100);
  const spears: Promise<void>[] = [];
  for (let wave = 0; wave < WAVES; wave++) {
    // Adds to the pause before the first spear, so waves are 500 ms apart.
    if (wave > 0) await turn.pause(PAUSE);
    const left = [...Array(COLUMNS).keys()];
    while (left.length) {
      await turn.pause(PAUSE);
      const [column] = left.splice(rng.attack.int(left.length), 1);
      spears.push(rise(turn, column));
    }
  }
  await Promise.all(spears);
}

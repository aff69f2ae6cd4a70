import { sounds } from '#assets';
import { nrtBoxTo, type Turn } from '#content/common';
import { KintarUtils, KintarValue } from '#engine/core';
import { box } from '#framework';
import { renderer, rng } from '#game/core';
import { redspear } from '../../red-spear';

const COLUMNS = 25;
/** How far a gap is open on either side, and how much it closes for each pixel beside its middle. */
const OPEN = 25;
const SLOPE = 0.6;
/** How many pixels in a tick the gap moves, how often, and how far at least. */
const PACE = 1.6;
const MOVES = 4;
const LEAST = 80;

/** Two rows of spears meet in the middle of the box, but for a gap that wanders. */
export async function rows(turn: Turn): Promise<void> {
  await nrtBoxTo(282.5, 65);
  const gap = new KintarValue(box.x);
  const alpha = new KintarValue();
  const width = box.sx / COLUMNS;
  const spears = KintarUtils.populate(COLUMNS, column => box.x1 + (column + 0.5) * width).flatMap(x =>
    [-1, 1].map(side => {
      const spear = redspear({ alpha: 0, anchor: { x: 1, y: 0 }, rotation: side * -90 });
      const place = () => {
        const reach = OPEN - SLOPE * Math.min(Math.abs(gap.value - x), 40);
        spear.position.set(x, box.y + side * reach);
        spear.alpha.value = alpha.value;
      };
      place();
      spear.on('tick', place);
      return turn.send(spear, false, null);
    }),
  );
  sounds.appear.instance(renderer);
  await alpha.modulate(turn, 300, 1);
  for (let move = 0; move < MOVES; move++) {
    let target: number;
    do target = box.x + (rng.attack.next() - 0.5) * box.sx;
    while (Math.abs(target - gap.value) < LEAST);
    await gap.step(turn, PACE, target);
  }
  for (const { detach } of spears) detach();
}

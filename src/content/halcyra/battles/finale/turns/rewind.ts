// The same scene twice: once forwards, and once as the tape runs back. What was shot stays shot.
import { content } from '#assets';
import { Vow } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { vxb } from '../kit';
import { type Piece, row, shuffled } from './score';

const COUNT = 6;

/** The corner of the picture says whether it is being recorded or rewound. */
function recorder(): KintarAnimation {
  const mark = new KintarAnimation({
    anchor: 1,
    position: { x: box.x2 - 2.5, y: box.y2 - 2.5 },
    resources: content.ibcVexalonRecbox,
    scale: 0.5,
  });
  let ticks = 0;
  mark.on('tick', () => {
    mark.alpha.value = Math.floor(++ticks / 15) % 2 ? 0 : 1;
  });
  renderer.attach('menu', mark);
  return mark;
}

export const rewind = (speed: number): Piece => ({
  width: 80,
  steps: [
    function* () {
      const mark = recorder();
      const reverse = new Vow();
      const boxes: Promise<void>[] = [];
      for (const weak of shuffled(COUNT)) {
        if (boxes.length) yield 2000;
        for (const [place, at] of row(COUNT, 15).entries())
          boxes.push(vxb.fodder(at, { blastable: place % 3 !== weak % 3, reverse, speed, sway: 0 }));
      }
      reverse.confirm();
      mark.index = 1;
      yield Promise.all(boxes).then(() => renderer.detach('menu', mark));
    },
  ],
});

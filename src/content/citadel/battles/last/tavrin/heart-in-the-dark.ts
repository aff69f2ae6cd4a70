// In the dark the player finds their heart, which has come apart, holds it together, and hears the others.
import { content } from '#assets';
import { lineRead, smallLight, whileTold } from '#content/common/stage';
import { KintarObject, KintarSprite } from '#engine/scene';

/** The lines on which they find it, and put it together, and on which the first of the others is heard. */
const lines = { found: 2, mended: 4, heard: 9 };
/** How far each half lies from the middle, and how far when they fit. */
const gap = { apart: 16, mended: -1 };
const HALF = 10;

function makeHeart(): KintarObject {
  const frames = [content.ibuBreak];
  const left = new KintarSprite({ anchor: { x: 1, y: 0 }, crop: { right: HALF }, frames });
  const right = new KintarSprite({ anchor: { x: -1, y: 0 }, crop: { left: HALF }, frames });
  let distance = gap.apart;
  const heart = new KintarObject({ objects: [left, right], position: { x: 160, y: 84 }, scale: 2 });
  heart.on('tick', () => {
    const aim = lineRead() < lines.mended ? gap.apart : gap.mended;
    // A part of the way on each tick.
    distance += (aim - distance) / 12;
    left.position.x = -distance;
    right.position.x = distance;
  });
  return whileTold(heart, lines.found);
}

/** One of the friends, who are heard one after the other. */
const makeLight = (index: number): KintarObject =>
  whileTold(
    smallLight({ x: 35 + 50 * index, y: 40 - 12 * Math.sin((index * Math.PI) / 5) }, index / 6),
    lines.heard + index / 2,
  );

/** Shows what is read in the dark. */
export const heartInTheDark = (): KintarObject =>
  new KintarObject({ objects: [makeHeart(), ...[0, 1, 2, 3, 4, 5].map(makeLight)] });

// In the dark the player finds their heart, which has come apart, holds it together, and hears the others.
import { content } from '#assets';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { typer } from '#game/core';

/** The lines on which they find it, and put it together, and on which the first of the others is heard. */
const lines = { found: 2, mended: 4, heard: 9 };
/** How far each half lies from the middle, and how far when they fit. */
const gap = { apart: 16, mended: -1 };
const HALF = 10;

/** Which line is being read, from 0 on. */
const line = () => typer.index_line - (typer.mode === 'idle' ? 1 : 0);

/** Goes a part of the way on each tick. */
const near = (value: number, aim: number) => value + (aim - value) / 12;

function makeHeart(): KintarObject {
  const frames = [content.ibuBreak];
  const left = new KintarSprite({ anchor: { x: 1, y: 0 }, crop: { right: HALF }, frames });
  const right = new KintarSprite({ anchor: { x: -1, y: 0 }, crop: { left: HALF }, frames });
  let distance = gap.apart;
  return new KintarObject({ alpha: 0, objects: [left, right], position: { x: 160, y: 84 }, scale: 2 }).on(
    'tick',
    function () {
      const isMended = line() >= lines.mended;
      distance = near(distance, isMended ? gap.mended : gap.apart);
      left.position.x = -distance;
      right.position.x = distance;
      this.alpha.value = near(this.alpha.value, line() < lines.found ? 0 : 1);
    },
  );
}

/** One of the friends, too far away to be more than a light. */
function makeLight(index: number): KintarObject {
  const dot = (size: number, alpha: number) =>
    new KintarRectangle({ alpha, anchor: 0, fill: 0xffe9b0, size: { x: size, y: size } });
  const light = new KintarObject({
    alpha: 0,
    objects: [dot(9, 0.2), dot(4, 1)],
    position: { x: 35 + 50 * index, y: 40 - 12 * Math.sin((index * Math.PI) / 5) },
  });
  return light.on('tick', () => {
    const isHeard = line() >= lines.heard + index / 2;
    light.alpha.value = near(light.alpha.value, isHeard ? sineWaver(0, 2400, 0.5, 1, index / 6) : 0);
  });
}

/** Shows what is read in the dark. */
export const heartInTheDark = (): KintarObject =>
  new KintarObject({ objects: [makeHeart(), ...[0, 1, 2, 3, 4, 5].map(makeLight)] });

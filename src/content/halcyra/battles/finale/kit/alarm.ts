import { content, sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';
import { YELLOW } from './thrown';

const RED = 0xff0000;

/**
 * Has a mark flash red and yellow, with an exclamation mark in it, where something is about to strike. `gain` tells how
 * loud it beeps by now; at 0 it flashes on in silence.
 */
export function alarm(mark: KintarObject, position: PlainPoint, gain = () => 1): void {
  const sign = new KintarText({
    anchor: 0,
    content: '!',
    fontFamily: content.fCryptOfTomorrow,
    fontSize: 16,
    position,
    stroke: -1,
  });
  mark.attach(sign);
  mark.tint = sign.fill = RED;
  let ticks = 0;
  mark.on('tick', () => {
    if (++ticks % 2 !== 0) return;
    mark.tint = sign.fill = mark.tint === RED ? YELLOW : RED;
    if (mark.tint === RED || gain() === 0) return;
    const beep = sounds.prebomb.instance(renderer);
    beep.rate.value = 1.2;
    beep.gain.value *= gain();
  });
}

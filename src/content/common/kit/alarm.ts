import { content, sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

const RED = 0xff0000;
const YELLOW = 0xffff00;

export interface AlarmOptions {
  /** Where the exclamation mark stands, seen from the mark, and how large it is. */
  position?: PlainPoint;
  fontSize?: number;
  /** How loud it beeps by now; at 0 it flashes on in silence. */
  gain?: () => number;
}

/** Has a white mark flash red and yellow, with an exclamation mark in it, where something is about to strike. */
export function alarm(mark: KintarObject, { fontSize = 8, gain = () => 1, position }: AlarmOptions = {}): void {
  const sign = new KintarText({
    anchor: 0,
    content: '!',
    fontFamily: content.fCryptOfTomorrow,
    fontSize,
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

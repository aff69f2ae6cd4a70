import { content } from '#assets';
import { KintarRectangle } from '#engine/scene';
import { KintarText, type TextOptions } from '#engine/text';

const WHITE = 0xffffff;
const GRAY = 0x808080;

/** Words at a place. What they are, whether they show and how bright they are is asked anew on every tick. */
export interface Label extends TextOptions {
  x: number;
  y: number;
  words: () => string;
  shown?: () => boolean;
  lit?: () => boolean;
  colors?: readonly [lit: number, dark: number];
}

const always = () => true;

export function createLabel(label: Label): KintarText {
  const { x, y, words, shown = always, lit = always, colors = [WHITE, GRAY], ...options } = label;
  const style = { anchor: 0, fontFamily: content.fKorrimono, fontSize: 16 };
  const text = new KintarText({ position: { x, y }, ...style, ...options });
  return text.on('tick', () => {
    text.content = shown() ? words() : '';
    text.fill = colors[lit() ? 0 : 1];
  });
}

/** A box in the middle of the screen. It covers what lies behind the words in it. */
export function createFrame(y: number, width: number, height: number, lit: () => boolean): KintarRectangle {
  const frame = new KintarRectangle({ anchor: 0, fill: 0, position: { x: 160, y }, size: { x: width, y: height } });
  return frame.on('tick', () => {
    frame.stroke = lit() ? WHITE : GRAY;
  });
}

import { KintarImageUtils } from '#engine/assets';
import { comp } from './comp';
import { numeric } from './pen';

/** What the codes need to know of the text they stand in. */
export interface CodedText {
  /** Its own color, and the one it shades to or -1. */
  readonly memory: { readonly fill: number; readonly stroke: number };
  /** The width of a word as it is drawn there. */
  measure(word: string): number;
  /** The chance by which a word is chosen. */
  chance(): number;
}

type DisplayCode = (value: string, text: CodedText) => void;

/** Back to how the text looks by itself. */
export const resetLook: DisplayCode = (_, { memory }) => {
  const { shake, swirl, wordify, mystify } = comp;
  comp.fill = memory.fill;
  comp.stroke = memory.stroke;
  shake.x = shake.y = 0;
  swirl.h = false;
  swirl.p = swirl.r = swirl.s = 0;
  wordify.index = -1;
  mystify.length = 0;
};

/** What a code between section signs does to the glyphs after it, besides those that only move the pen. */
export const displayCodes = new Map<string, DisplayCode>(
  Object.entries({
    fill(value) {
      comp.fill = KintarImageUtils.color.of(value);
    },
    stroke(value) {
      comp.stroke = KintarImageUtils.color.of(value);
    },
    hue() {
      comp.swirl.h = !comp.swirl.h;
    },
    random(value) {
      const [x, y] = value.split('/');
      comp.shake.x = numeric(x);
      comp.shake.y = numeric(y);
    },
    swirl(value) {
      const [radius, speed, period] = value.split('/');
      comp.swirl.r = numeric(radius);
      comp.swirl.s = numeric(speed);
      comp.swirl.p = numeric(period);
    },
    mystify(value) {
      comp.mystify.length = comp.mystify_bucket.length = 0;
      for (let index = 0; index < value.length; index++) if (value[index] !== '/') comp.mystify.push(value[index]);
    },
    wordify(value, text) {
      const words = value.split('/').filter(word => word !== '');
      comp.wordify.index = words.length > 0 ? 0 : -1;
      if (words.length === 0) return;
      const word = words[Math.floor(text.chance() * words.length)];
      comp.wordify.word = word;
      comp.wordify.room = Math.max(...words.map(other => text.measure(other))) - text.measure(word);
    },
    reset: resetLook,
  } satisfies Record<string, DisplayCode>),
);

/** Whether the glyphs to come look different at each draw. */
export function animated(): boolean {
  const { shake, swirl, wordify, mystify } = comp;
  return (
    mystify.length > 0 || shake.x !== 0 || shake.y !== 0 || (swirl.r !== 0 && swirl.s !== 0) || wordify.index !== -1
  );
}

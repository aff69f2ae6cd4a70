/*
 * Shows the recorded errors as wrapped text above a button that resumes the game. The text is
 * computed from errors by a function, and its colour follows errors.errored at each tick.
 */
import { KintarObject } from '#engine/scene';
import { systemsText } from '#game/texts';
import { pallete } from '../palette';
import { button, caption, titledBox } from '../widgets';
import { errors } from './errors';

const WIDTH = 33;
const HEIGHT = 21;

/** The newest errors, each of their lines marked, as far as there is room. */
function consoleText(): string {
  // Every error takes at least one row, so HEIGHT errors are enough to fill the box. A line of 70
  // characters becomes 72 with its mark and is cut into rows of 33, 33 and 6; the mark also keeps
  // an empty line from matching nothing.
  const lines = errors.inspect(errors.error.slice(0, HEIGHT)).split('\n');
  return lines
    .flatMap(line => `> ${line}`.match(new RegExp(`.{1,${WIDTH}}`, 'gs'))!)
    .slice(0, HEIGHT)
    .join('\n');
}

const text = caption(consoleText, { alpha: 0.7, anchor: -1, position: { x: -130, y: 25 } });
text.on('tick', () => {
  text.fill = errors.errored ? 0xff7f7f : pallete.c7;
});

const words = () => systemsText.developer.console;

export const consolePage = new KintarObject({
  objects: [
    titledBox({ height: 336, title: () => words().header, y: 7 }, text),
    titledBox(
      { height: 80, title: () => words().p_resume.header, y: 350 },
      button({ click: errors.resume, label: () => words().p_resume.resume, lit: () => false, width: 255, y: 30 }),
    ),
  ],
});

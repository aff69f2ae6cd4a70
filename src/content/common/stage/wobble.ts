import type { KintarObject } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer, typer } from '#game/core';
import { Mark } from './mark-speaker';

/**
 * Lets two figures without moving pictures show who of them speaks. It listens to the typewriter's cues: "x1" and "x2"
 * give them the floor, "x3" ends the talk.
 */
export function rgHeaders(first: KintarObject, second: KintarObject): (cue: string) => void {
  let start = 0;
  function wobble(this: KintarObject): void {
    this.scale.set(sineWaver(start, 1000, 0.9, 1.1), sineWaver(start, 1000, 1.1, 0.9));
  }
  const speak = (figure: KintarObject) => {
    start = renderer.time;
    figure.off('tick', wobble).on('tick', wobble);
  };
  return cue => {
    if (cue === 'x1') speak(first);
    else if (cue === 'x2') speak(second);
    else if (cue === 'x3') for (const figure of [first, second]) figure.off('tick', wobble).scale.set(1);
  };
}

/** Shows with the same cues who of two guards speaks, for as long as they talk. A mark stays until the line has been read. */
export async function talkWobbling(
  first: KintarObject,
  second: KintarObject,
  talk: () => Promise<unknown>,
): Promise<void> {
  const wobble = rgHeaders(first, second);
  const mark = new Mark();
  const show = (cue: string) => {
    wobble(cue);
    if (cue === 'x1' || cue === 'x2') mark.point(cue === 'x1' ? first : second);
  };
  const hide = () => mark.point();
  typer.on('header', show).on('empty', hide);
  renderer.attach('menu', mark);
  await talk();
  typer.off('header', show).off('empty', hide);
  renderer.detach('menu', mark);
}

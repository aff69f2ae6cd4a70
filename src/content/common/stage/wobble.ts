import type { KintarObject } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import { withMark } from './mark-speaker';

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
  const speakers: Readonly<Record<string, KintarObject>> = { x1: first, x2: second };
  await withMark((mark, cue) => {
    wobble(cue);
    if (Object.hasOwn(speakers, cue)) mark.point(speakers[cue]);
  }, talk);
}

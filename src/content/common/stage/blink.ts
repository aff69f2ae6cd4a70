import { renderer } from '#game/core';

/** How something that has been done wrong flashes before it is as it was. */
export async function blink(show: (frame: number) => void, [a, b]: readonly [number, number], rest: number) {
  show(a);
  await renderer.pause(200);
  for (const frame of [b, a, b]) {
    show(frame);
    await renderer.pause(75);
  }
  show(a);
  await renderer.pause(350);
  show(rest);
}

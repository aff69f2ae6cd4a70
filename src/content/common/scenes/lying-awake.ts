// All that is seen of a night without sleep: the child's eyes, and what they can't stop seeing.
import { KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import { lineRead, whileTold } from '../stage/while-told';

const HONEY = 0xffd05a;
const WHITE = 0xe6eef4;

/** In ticks. */
const BLINK = { every: 130, lasts: 5 };

const dot = (fill: number, x: number, width: number, height = width) =>
  new KintarRectangle({ anchor: 0, fill, position: { x }, size: { x: width, y: height } });

/** The eyes narrow with every thought, but shut only to blink. */
function eyes(tiredness: () => number): KintarObject {
  const pair = new KintarObject({ objects: [dot(WHITE, -7, 5, 8), dot(WHITE, 7, 5, 8)], position: { x: 160, y: 108 } });
  let tick = 0;
  return pair.on('tick', () => {
    const isShut = tick++ % BLINK.every < BLINK.lasts;
    pair.scale.y = isShut ? 1 / 8 : 1 - 0.6 * tiredness();
  });
}

const QUEUE = 14;
/** From this line on, counted from 0, those who leave walk faster, since they have seen the child wave. */
const WAVE = 3;

/** Everybody who left today, with a lamp each. */
function leaving(): KintarObject {
  const lamps = Array.from({ length: QUEUE }, (_, index) => dot(HONEY, 40 + 14 * index, 3));
  const queue = whileTold(new KintarObject({ objects: lamps, position: { y: 64 } }), 0);
  let way = 0;
  return queue.on('tick', () => {
    way += lineRead() < WAVE ? 0.15 : 0.8;
    for (const [index, lamp] of lamps.entries()) {
      lamp.position.x = 40 + 14 * index + way;
      lamp.position.y = Math.round(Math.sin(way / 2 + index * 2));
    }
  });
}

/** The number of the thought during which those who leave are shown. */
const DEPARTURE = 6;

/** Lets the child think one thing after the other, and shows it. */
export async function seeThrough(
  thoughts: readonly string[][],
  think: (lines: string[]) => Promise<void>,
): Promise<void> {
  let progress = 0;
  const sight = new KintarObject({ alpha: 0, objects: [eyes(() => progress)] });
  renderer.attach('menu', sight);
  void sight.alpha.modulate(renderer, 2000, 1);
  for (const [index, lines] of thoughts.entries()) {
    progress = index / thoughts.length;
    const queue = index === DEPARTURE ? [leaving()] : [];
    sight.attach(...queue);
    await think(lines);
    sight.detach(...queue);
  }
  renderer.detach('menu', sight);
}

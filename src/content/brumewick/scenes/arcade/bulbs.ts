import { KintarCircle, KintarObject } from '#engine/scene';

const COUNT = 19;
/** Ticks that each half of them shines. */
const BEAT = 14;

/** The bulbs over the tower's screen shine in turn, four times as fast while there is something to cheer. */
export function hangBulbs(cheers: () => boolean): KintarObject {
  let time = 0;
  const shades = Array.from({ length: COUNT }, (_, index) => {
    const shade = new KintarCircle({ r: 3 });
    shade.position.x = 16 * index;
    return shade.on('tick', () => {
      shade.alpha.value = (Math.floor(time / BEAT) + index) % 2 ? 0.7 : 0;
    });
  });
  return new KintarObject({ fill: 0x34184f, objects: shades, position: { x: 16, y: 8 } }).on('tick', () => {
    time += cheers() ? 4 : 1;
  });
}

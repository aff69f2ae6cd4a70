import { alpha, type Canvas, type Color, darkened, lightness, pixel } from '#art/kit';
import { paintRoom } from './painter';
import { tonesOf } from './tones';

/** The ground in the dark: from its joints to the stones on which a lamp would shine. */
const dusk = tonesOf(['ink', 'pitch', 'slate', 'iron'] satisfies Color[]);

/** So much of the ground may be red: a mark in it, but no stain all over it. */
const ACCENT = 0.12;

/**
 * A room whose lamps are out, so nothing shines into the air. The ground stays the lightest large thing in it,
 * whatever its color was, or nobody would find the way.
 */
export function paintUnlit(...[key, plan, style, dressing]: Parameters<typeof paintRoom>): Canvas {
  const lit = paintRoom(key, plan, style, dressing).each(value => (alpha(value) < 255 ? 0 : value));
  const dark = darkened(lit);
  const wine = pixel('wine');
  const ground: (readonly [x: number, y: number, light: number])[] = [];
  let red = 0;
  for (let y = 0; y < lit.height; y++)
    for (let x = 0; x < lit.width; x++) {
      const value = lit.get(x, y);
      if (!value || !plan.floor.has(x + plan.frame.x, y + plan.frame.y)) continue;
      ground.push([x, y, lightness(value)]);
      if (dark.get(x, y) === wine) red++;
    }
  const lights = ground.map(([, , light]) => light).sort((a, b) => a - b);
  const [low, high] = [0.04, 0.96].map(share => lights[Math.floor(share * (lights.length - 1))] ?? 0) as [
    number,
    number,
  ];
  const isMarked = red < ground.length * ACCENT;
  for (const [x, y, light] of ground)
    if (!isMarked || dark.get(x, y) !== wine)
      dark.set(x, y, dusk(1 + (1.5 * (light - low)) / Math.max(0.1, high - low)));
  // The lift to the core has a button that is never out.
  const button = pixel('mint');
  if (key === 'a_citadelevator') dark.each((value, x, y) => (lit.get(x, y) === button ? button : value));
  return dark;
}

import { type Color, mix, pixel } from '#art/kit';
import type { Surface } from './surfaces';

interface RailColors {
  /** Handrail and posts. */
  metal: readonly [light: Color, middle: Color, dark: Color];
  /** What hangs between them; most of it is air. */
  bars?: Color;
}

const every = 20;

/** A slim rail behind the floor: one sees what lies beyond. */
export const rail =
  ({ metal: [light, middle, dark], bars }: RailColors): Surface =>
  (x, up, height) => {
    const along = ((x % every) + every) % every;
    if (along < 3) return up === height ? mix(light, 'white', 0.5) : pixel([light, middle, dark][along]);
    if (up === height - 1) return pixel(light);
    if (up === height - 2) return pixel(middle);
    if (up === height - 3) return mix(dark, 'ink', 0.4);
    if (up === 5) return mix(middle, dark, 0.3);
    return bars && along % 4 === 1 && up < height - 3 ? mix(bars, 'ink', 0.15) : 0;
  };

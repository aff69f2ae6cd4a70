import { type Colour, mix } from '#art/kit';
import type { Region } from './region';
import type { Site } from './site';
import type { Surface } from './surfaces';

export interface RailColours {
  /** Handrail and posts. */
  metal: readonly [light: Colour, middle: Colour, dark: Colour];
  /** What hangs between them; most of it is air. */
  bars?: Colour;
}

const every = 20;

/** A slim rail behind the floor: one sees what lies beyond. */
export const rail =
  ({ metal: [light, middle, dark], bars }: RailColours): Surface =>
  (x, up, height) => {
    const along = ((x % every) + every) % every;
    if (along < 3)
      return up === height
        ? mix(light, 'white', 0.5)
        : mix(along === 0 ? light : along === 1 ? middle : dark, 'ink', 0);
    if (up === height - 1) return mix(light, light, 0);
    if (up === height - 2) return mix(middle, middle, 0);
    if (up === height - 3) return mix(dark, 'ink', 0.4);
    if (up === 5) return mix(middle, dark, 0.3);
    return bars && along % 4 === 1 && up < height - 3 ? mix(bars, 'ink', 0.15) : 0;
  };

/** The rail before a floor: it covers whoever walks behind it up to the knees. */
export function nearRail(site: Site, floor: Region, open: Region, surface: Surface, height: number): void {
  const { x: left, y: top, width, height: tall } = site.frame;
  for (let x = left; x < left + width; x++)
    for (let y = top; y < top + tall; y++) {
      if (!floor.has(x, y) || floor.has(x, y + 1) || open.has(x, y)) continue;
      for (let up = 1; up <= height; up++) {
        const colour = surface(x, up, height, 0.8);
        if (colour) site.set(x, y + 3 - up, colour);
      }
    }
}

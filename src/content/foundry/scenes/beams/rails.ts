import type { Rail } from '#content/common/beams';

const square = (x: number): Rail[] => [
  [x, 200, x + 60, 200],
  [x, 260, x + 60, 260],
  [x, 200, x, 260],
  [x + 60, 200, x + 60, 260],
];

/** By the name of a pylon, the rails on which it can be pushed. */
export const rails: Readonly<Record<string, readonly Rail[]>> = {
  '1A': [[70, 180, 70, 260]],
  '1B': [[130, 200, 190, 200]],
  '2A': [
    [310, 120, 310, 200],
    [310, 200, 350, 200],
  ],
  '2B': [[230, 200, 270, 200]],
  '2C': [[270, 120, 270, 160]],
  '2D': [
    [350, 120, 350, 160],
    [350, 120, 390, 120],
  ],
  '3A': square(590),
  '3B': square(590),
  '3D': square(730),
  '3E': square(730),
  '3F': [[590, 320, 650, 320]],
  '3H': [[730, 320, 790, 320]],
};

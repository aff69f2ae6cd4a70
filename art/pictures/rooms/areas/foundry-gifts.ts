import { Canvas } from '#art/kit';
import type { Site } from '../site';

// What has been left ready for a stranger, beside the lamps at which a game can be saved. The lamps' own words tell of it.

const gift =
  (...rows: readonly string[]) =>
  (site: Site, x: number, y: number): Site =>
    site.put(
      new Canvas(Math.max(...rows.map(row => row.length)) + 2, rows.length + 2).rows(1, 1, rows).outline('ink'),
      x,
      y,
    );

/** Anybody may borrow the saw, the tongs, or the hammer on a string. The hook for returns is as good as new. */
export const tools = gift(
  'dddddddddddddddddddddddddddd',
  'BBBBBBBBBBBBBBBBBBBBBBBBBBBB',
  'bbbbbbbbbbbbbbbbbbbbbbbbbbbb',
  '..cc....f.f......n......y...',
  '.c..c...f.f......n......y...',
  '.cccc...f.f..kkkkn......y...',
  '.ffff...f.f..kCCkn......y...',
  '.ffff....F...kkkkn......y...',
  '.fff....f.f......d......y...',
  '.fff...f...f.....d...w..y...',
  '.fff...f...f.....d...y..y...',
  '.ff....f...f.....d...yyyy...',
  '.ff.....f.f......d..........',
  '.ff............fffff........',
  '.f.............FFFFF........',
);

/** One half has a little flag. It says: you. */
export const sandwich = gift(
  '.............kkkk...',
  '.............kCCk...',
  '....d........kkkk...',
  '...dkd.......d......',
  '..dkkkd.....dkd.....',
  '..lgllg....dkkkd....',
  '.dcccccd...lglgl....',
  'ddkkkkkdd.dcccccd...',
  'nnnnnnnnnnnnnnnnnnnn',
  'BBBBBBBBBBBBBBBBBBBB',
  'bbbbbbbbbbbbbbbbbbbb',
);

export const earplugs = gift(
  '.y..y..y..y.',
  '.a..a..a..a.',
  'qqqqqqqqqqqq',
  'TkkkkkkkkkkT',
  'TkkCCkkCkCkT',
  'TkkCkkkkCkkT',
  'TkkCCkkCkCkT',
  'TkkkkkkkkkkT',
  'tttttttttttt',
);

/** Tied to the edge. The handle hangs low, so that a child can reach it. */
export const rope = gift(
  '...ddppppppp',
  '..dB.rrrrrrr',
  '..d.........',
  '..B.........',
  '..d.........',
  '..B.........',
  '..d.........',
  '..B.........',
  '..d.........',
  'kkkkk.......',
  'BBBBB.......',
  'bbbbb.......',
);

export const ticket = gift(
  '......C......',
  'kkkkkkkkknkkk',
  'kCCkCkCCknkck',
  'kkkkkkkkknkck',
  'kCkCCCkCknkck',
  'kkkkkkkkknkkk',
);

export const bandages = gift(
  '....ffffff....',
  '....f....f....',
  'nnnnnnnnnnnnnn',
  'nnnnccnccnnnnn',
  'nnnncccccnnnnn',
  'nnnnncccnnnnnn',
  'nnnnnncnnnnnnn',
  'ffffffffffffff',
  'FFFFFFFFFFFFFF',
);

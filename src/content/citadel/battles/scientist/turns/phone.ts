// Tessop has no strength left to aim. The phone does it for her, and it always says before what it will do.
import type { Timetable } from '#content/common';
import { fade, flash, phone, ring } from './notation';

const slow = { approach: 400, hold: 200, star: 400 };

// biome-ignore format: a row for each figure.
export const calls: readonly Timetable[] = [
  // Nothing comes.
  [10_000],
  [phone(0, 1, 2, 3, 0, 1, 2, 3)],
  [
    phone(3, 2, 0, 1, 3, 2, 0, 1, 3), 500,
    fade([0], 1200, { speed: 3 }), 2200, fade([2], 1200, { speed: 3 }), 2200, fade([0], 1200, { speed: 3 }), 2200, fade([2], 1200, { speed: 3 }),
  ],
  [
    phone(0, 1, 2, 3, 0, 1, 2, 3, 0, 1), 500,
    ring(0.1, 0.5, slow), 2100, ring(0.5, 0.5, slow), 2100, ring(0.9, 0.5, slow), 2100, flash(0.5, 0.5),
  ],
  [
    phone(3, 2, 0, 1, 3, 2, 0, 1, 3, 2, 0), 500,
    flash(0.1, 0.1), 2000, flash(0.9, 0.1), 2000, flash(0.9, 0.9), 2000, flash(0.1, 0.9), 2000, flash(0.1, 0.1),
  ],
];

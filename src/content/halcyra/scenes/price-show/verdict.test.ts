/*
 * Runs judge through a table of guesses for a thing worth 80 and compares each result with the
 * entry of verdict named in the row.
 */
import { expect, test } from 'vitest';
import { judge, verdict } from './verdict';

/**
 * The 150 is over 80 and never counts, so 70, said at 3700, is the bid to beat.
 */
const others = [
  { price: 40, time: 9100 },
  { price: 70, time: 3700 },
  { price: 150, time: 8100 },
];

test.each<[guess: number, time: number, rivals: typeof others, end: keyof typeof verdict]>([
  [80, 9000, others, 'nearest'],
  [71, 9000, others, 'nearest'],
  [81, 1000, others, 'beaten'],
  [69, 1000, others, 'beaten'],
  [70, 3600, others, 'faster'],
  [70, 3700, others, 'slower'],
  // Everybody else has said too much.
  [1, 9000, others.slice(2), 'nearest'],
  [0, 9000, others.slice(2), 'slower'],
])('%i for a thing worth 80, after %i ms: %#', (price, time, rivals, end) => {
  expect(judge({ price, time }, rivals, 80)).toBe(verdict[end]);
});

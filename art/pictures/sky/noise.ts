/** A number from 0 to 1 that belongs to a place. */
export function chanceAt(x: number, y: number, seed = 0): number {
  let hash = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(seed, 974634777);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 4294967296;
}

/** Soft hills between 0 and 1, one to each unit of length. */
export function hills(x: number, y: number, seed = 0): number {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const ease = (t: number) => t * t * (3 - 2 * t);
  const [u, v] = [ease(x - left), ease(y - top)];
  const row = (j: number) => chanceAt(left, top + j, seed) * (1 - u) + chanceAt(left + 1, top + j, seed) * u;
  return row(0) * (1 - v) + row(1) * v;
}

/** Hills with smaller ones on them: clouds, dust, rock. */
export const clouds = (x: number, y: number, seed = 0): number =>
  hills(x, y, seed) * 0.66 + hills(x * 2.1, y * 2.1, seed + 1) * 0.34;

// Angles are degrees: 0 points right, 90 down, 180 left, 270 up.

/** One degree in radians. */
export const DEGREE = Math.PI / 180;

/** The cosine and the sine of every whole degree, since bullets ask for them on every tick. */
export const COS_ARRAY: readonly number[] = Array.from({ length: 360 }, (_, degree) => Math.cos(degree * DEGREE));
export const SIN_ARRAY: readonly number[] = Array.from({ length: 360 }, (_, degree) => Math.sin(degree * DEGREE));

const lookUp = (table: readonly number[], angle: number) => table[((angle % 360) + 360) % 360];

export const cos = (angle: number) => (Number.isInteger(angle) ? lookUp(COS_ARRAY, angle) : Math.cos(angle * DEGREE));

export const sin = (angle: number) => (Number.isInteger(angle) ? lookUp(SIN_ARRAY, angle) : Math.sin(angle * DEGREE));

/** The offset of `length` in the direction `angle`. */
export const ray = (angle: number, length: number) => ({ x: length * sin(angle + 90), y: -length * cos(angle + 90) });

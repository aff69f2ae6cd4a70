/** The HP that a hit by a guard takes. */
export const DAMAGE = 5;

/** The HP that a hit by a resident takes. */
export const MILD = 4;

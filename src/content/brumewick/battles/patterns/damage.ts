/** What the guards' bullets take. */
export const DAMAGE = 5;

/** What those take that live along the road. */
export const MILD = 4;

/** The HP that a resident's bullet takes. */
export const DAMAGE = 4;

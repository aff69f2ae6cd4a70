/** What the bullets of the residents take. */
export const DAMAGE = 4;

/** What the bullets of the Outlands take; Morvena's fires are milder. */
export const DAMAGE = 3;

import { launcher } from '#content/common';

/** What the bullets of the Outlands take; Morvena's fires are milder. */
export const DAMAGE = 3;

export const launch = launcher(DAMAGE);

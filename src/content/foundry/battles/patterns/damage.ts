/** The damage of a resident's bullet, before the player's defense. */
export const DAMAGE = 4;

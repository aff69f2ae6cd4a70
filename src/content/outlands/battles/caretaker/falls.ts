/**
 * How much lower Morvena's head is than when she stands, picture by picture: ducking under the bar that shows what a
 * blow did, then in each step of her fall.
 */
export const falls: readonly number[] = [25, 26, 28, 30, 31, 32];

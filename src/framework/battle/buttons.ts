/** Shows the buttons that the story leaves to the player. */
export function computeButtons(): void {}

/** Marks the chosen button, and puts the heart on it. */
export function refocus(): void {}

/** The height of the player's picture with some room above it, in pixels. */
const HEIGHT = 30;

/** The most that the view is raised, in pixels. For feet that are higher still it stays as it is. */
const MOST = 20;

/** How much must be seen above a picture in which somebody's feet stand so far down, or their head would be cut off. */
export const headroom = (feet: number): number => (feet >= HEIGHT - MOST && feet < HEIGHT ? HEIGHT - feet : 0);

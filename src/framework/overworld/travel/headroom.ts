/** How high the player is, with some air. */
const HEIGHT = 30;

/** Where the camera has no region of its own for them, people stand elsewhere than they are put. */
const MOST = 20;

/** How much must be seen above a picture in which somebody's feet stand so far down, or their head would be cut off. */
export const headroom = (feet: number): number => (feet >= HEIGHT - MOST && feet < HEIGHT ? HEIGHT - feet : 0);

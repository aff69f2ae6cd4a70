/** How far a box reaches left, up, right and down from where the player stands. */
export type Sides = readonly [left: number, up: number, right: number, down: number];

/** The box around the player's feet, with which they run into things. */
export const feet: Sides = [10, 3, 10, 0];

/** The box in which the player can use things, by the side that they face. */
export const hands = {
  up: [2.5, 20, 2.5, 0],
  down: [2.5, 0, 2.5, 20],
  left: [20, 2.5, 0, 2.5],
  right: [0, 2.5, 20, 2.5],
} satisfies Record<string, Sides>;

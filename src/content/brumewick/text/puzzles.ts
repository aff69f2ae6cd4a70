/** What is said at the machines that bar the road. */
export const puzzles = {};

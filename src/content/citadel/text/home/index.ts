/** The king's home, in which four chairs stand. */
export const home = { overworld: {}, trivia: {} };

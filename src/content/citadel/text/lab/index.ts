/** The laboratory behind the throne. */
export const lab = { story: {}, trivia: {} };

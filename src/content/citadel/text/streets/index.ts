/** The streets of the city, and the halls behind them. */
export const streets = { overworld: {}, trivia: {} };

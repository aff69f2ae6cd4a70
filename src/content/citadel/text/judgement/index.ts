/** The long hall, in which somebody waits who knows what the player has done. */
export const judgement = { story: {} };

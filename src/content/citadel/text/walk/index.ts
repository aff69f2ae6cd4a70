/** The king goes ahead through the city, and tells. */
export const walk = { story: {}, truetext: {} };

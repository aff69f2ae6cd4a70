/** The question at the last door. */
export const choice = { story: {} };

/** What is said and done in fights. */
export const opponents = {};

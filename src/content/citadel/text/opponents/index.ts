/** What is said in the fights, by opponent. */
export const opponents = {};

/** What is said before the last show, and after it. */
export const finaleStory = {};

/** What there is to say about the things of the Foundry. */
export const trivia = {};

import { sights } from './lines';

/** What is said and done in the laboratory. */
export const lab = {};

/** What happens there with the story. */
export const labStory = {};

/** What there is to see. */
export const labTrivia = sights({});

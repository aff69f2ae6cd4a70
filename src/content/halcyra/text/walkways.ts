import { sights } from './lines';

/** What is said and done on the walkways in the sky. */
export const walkways = {};

/** What happens there with the story. */
export const walkwaysStory = {};

/** What those say who stand about there, by the names that the rooms give them. */
export const walkwaysNpc = {};

/** What there is to see. */
export const walkwaysTrivia = sights({});

/** The seconds that sixteen beats of each of the three songs take. The credits are timed by them. */
export const PHRASE_1 = (60 / 117) * 16;
export const PHRASE_2 = (60 / 134) * 16;
export const PHRASE_3 = (60 / 77) * 16;

/** How long sixteen beats of the three songs take, in seconds. Everything is told by them. */
export const PHRASE_1 = (60 / 117) * 16;
export const PHRASE_2 = (60 / 134) * 16;
export const PHRASE_3 = (60 / 77) * 16;

import { core } from './core';
import { hotel } from './hotel';
import { roadside } from './roadside';

/** What there is to look at outside the laboratory, by the names that the rooms give it. */
export const trivia = { ...core, ...hotel, ...roadside };

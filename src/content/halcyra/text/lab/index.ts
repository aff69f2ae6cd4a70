import { machines, overworldOfLab } from './machines';
import { meeting } from './meeting';
import { notes } from './notes';
import { phoneCall } from './phone-call';
import { sightsOfLab } from './sights';

/** What is said and done in the laboratory. */
export const lab = { genotext: notes, overworld: overworldOfLab };

/** What happens there with the story. */
export const labStory = { ...machines, ...meeting, ...phoneCall };

/** What there is to see. */
export const labTrivia = sightsOfLab;

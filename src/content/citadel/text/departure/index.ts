import { hangar } from './hangar';
import { questions } from './questions';

/** The way to the ship, and everybody at the window before they leave. */
export const departure = { story: { ...questions, ...hangar } };

import { isOver } from './run';

/** Wraps a check whether an area has been emptied: once the story is over, everybody is back, so the answer is no. */
export const epilogueOverride = (empty: boolean): boolean => empty && !isOver();

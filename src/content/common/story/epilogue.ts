import { isOver } from './run';

/** When the story is over, everybody is back, however empty the areas were. This wraps what asks who is left. */
export const epilogueOverride = (empty: boolean): boolean => empty && !isOver();

import { foundryStates } from '../states';

/** Who has spoken last, by the name that their room gives them. */
export const heardLast = (): string | undefined => foundryStates.script('npc').last;

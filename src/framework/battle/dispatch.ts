import type { BattleEntry } from '#game/records';

/** Lets all the others have their idle turn, at the same time. */
export async function idle(_except?: BattleEntry): Promise<void> {}

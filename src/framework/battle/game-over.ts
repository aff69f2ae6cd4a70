/** The player has died: the game starts again from the last save. */
export async function defeat(): Promise<void> {}

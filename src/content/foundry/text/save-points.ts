/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_foundry = {};

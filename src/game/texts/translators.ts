/** Who has put the game into this language, a page for each list. Translations bring pages of their own. */
export const translators: string[][] = [];

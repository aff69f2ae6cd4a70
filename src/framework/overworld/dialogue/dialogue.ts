/** The boxes that dialogue is shown in; "auto" is the one away from the player. */
export type DialogueBox = 'auto' | 'dialoguerBottom' | 'dialoguerTop' | 'battlerAdvancedText';

/** Shows the lines one after the other, while the player stands still. */
export async function dialogue(_box: DialogueBox, ..._lines: string[]): Promise<void> {}

/** The enemy's turn: ends without the menu when it answers with the record that it is given. */
export type Phase = (token: object) => unknown;

/** Runs the enemy's turn, if there is one, and brings the menu back. */
export async function resume(_phase?: Phase): Promise<void> {}

/** Ends the enemy's turn, after so many milliseconds. */
export async function turnTimer(_ms = 0): Promise<void> {}

/** Takes one step after the other, and then waits for what the steps have put on the list. */
export async function sequence(count: number, step: (promises: unknown[], index: number) => unknown): Promise<void> {
  const promises: unknown[] = [];
  for (let index = 0; index < count; index++) await step(promises, index);
  await Promise.all(promises);
}

/** Types lines in the text box of the battle, whatever is going on. */
export async function human(..._lines: string[]): Promise<void> {}

/** How long a line can be read, in letters. */
const TIME = 40;

/** Lines that go on by themselves, for a player who is being led and has no hand free. */
export const inPassing = (lines: readonly string[]): string[] => lines.map(line => `${line}{%${TIME}}`);

// Names are put into lines before the lines' codes are read, so a name must not bring any.
// biome-ignore lint/suspicious/noControlCharactersInRegex: control characters go too.
const CODES = /[{}§$<>\u0000-\u001f\u007f-\u009f]/g;

/** A name as the game may show it. Applied when one is entered and when one is read from a save. */
export const cleanName = (name: string): string => name.replace(CODES, '');

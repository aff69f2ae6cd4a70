/** The text as it is read: without the codes in braces and between section signs. */
export const strip = (text: string) => text.replace(/\{[^}]*\}|§[^§]*§/g, '');

/** The place of the brace that closes the one at `start`. Braces within belong to the code. */
export function closingBrace(line: string, start: number): number {
  let open = 0;
  for (let i = start; i < line.length; i++) {
    if (line[i] === '{') open++;
    else if (line[i] === '}' && --open === 0) return i;
  }
  throw new Error(`Unmatched { detected : ${open}`);
}

/** Fills in the variables and wraps the line if it opens with a width: "<24>", or "<#24>" to keep its outer spaces. */
export function prepareLine(
  line: string,
  variables: Readonly<Record<string, string>>,
  formatter: (text: string, width: number) => string,
): string {
  for (const [name, value] of Object.entries(variables)) line = line.replaceAll(`$(${name})`, () => value);
  const [, width, text] = /^<#?([^>]*)>(.*)/s.exec(line) ?? [];
  const wrapped = text === undefined ? line : formatter(text, Number(width) === 99 ? Infinity : Number(width));
  // Lines that open with a cue for the game, such as "{#p/basic}", keep their outer spaces too.
  return line[1] === '#' ? wrapped : wrapped.trim();
}

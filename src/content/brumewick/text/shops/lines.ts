// How those speak who keep the shops. A pose comes with the first line.
const keeper =
  (speaker: string) =>
  (pose: number, ...lines: string[]): string[] =>
    lines.map((line, index) => `<30>${index ? '' : `{#p/${speaker}}{#k/${pose}}`}* ${line}`);

export const hare = keeper('basic');
export const moop = keeper('sullimoop');

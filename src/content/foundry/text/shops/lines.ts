// How Old Drogmel speaks, who changes his pose from line to line.
const poses = { smile: 0, cross: 1, laugh: 2, grave: 3, stare: 4 } as const;
export type Said = readonly [pose: keyof typeof poses, line: string];

const boxed =
  (width: string) =>
  (...lines: Said[]): string[] =>
    lines.map(([pose, line], index) => `<${width}>${index ? '' : '{#p/basic}'}{#k/${poses[pose]}}* ${line}`);

/** In his wide box, over his menu, and beside his lists. */
export const drogmel = boxed('30');
export const greeting = (pose: Said[0], line: string): string => boxed('23')([pose, line])[0];
export const aside = (pose: Said[0], line: string): string => boxed('09')([pose, line])[0];

import { plain } from '#content/common/text/lines';

/** One of the six who sleep behind the throne. Each is heard in a color of their own. */
const guest = (voice: number, color: string) => plain(`human}{#v/${voice}`, `{@fill=${color}}`);

export const patience = guest(1, '#42fcff');
export const bravery = guest(2, '#ff993d');
/** The blue of the heart itself can't be read on black. */
export const integrity = guest(3, '#5c8cff');
export const perseverance = guest(4, '#d535d9');
export const kindness = guest(5, '#00c000');
export const justice = guest(6, '#faff29');

// How the captain speaks in a fight: a bubble for each line, and a face.
import { type Posed, posed } from '#content/common/text/lines';
import { isGrieving } from '../../../story';

/** Her faces by their numbers in the picture of her head. */
const heads = {
  cool: 0,
  stern: 1,
  grieving: 2,
  pleased: 3,
  doubtful: 4,
  laughing: 5,
  keen: 6,
  aside: 7,
  fierce: 8,
  startled: 9,
  thoughtful: 10,
  calm: 11,
  merry: 12,
  shut: 13,
  flustered: 14,
  sweating: 15,
  straining: 16,
  weary: 17,
  sad: 18,
  brave: 19,
  tired: 20,
  rival: 22,
  undying: 23,
  fading: 24,
  fond: 25,
  furious: 27,
  weeping: 28,
  mourning: 29,
  peaceful: 30,
  averted: 33,
  tense: 37,
  hurt: 39,
} as const;

export type Line = Posed<keyof typeof heads>;

export const says = posed(heads, '<17>{#p/nereth}{#e/nereth');
/** The same in her last form; the higher the number, the deeper she has sunk. */
export const growls = (voice: 1 | 2 | 3 | 4) => posed(heads, `<17>{#p/nereth}{#v/${voice}}{#e/nereth`);

/** What she says, and what she says to whoever killed her friend: no shouting then, and no capitals. */
export const either = (usual: Line[], grieving: Line[]) => (): string[] => says(...(isGrieving() ? grieving : usual));

export const told = (...lines: string[]): string[] => lines.map(line => `<32>{#p/story}* ${line}`);
export const done = (line: string): string[] => [`<32>{#p/human}* (${line})`];

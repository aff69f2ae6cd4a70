// How Nereth speaks in a fight: a bubble for each line, and a face.
import { heads } from '#content/common/speech/heads';
import { killCount } from '#content/common/story/run';
import { type Posed, posed } from '#content/common/text/lines';
import { isGrieving } from '../../../story';

export type Line = Posed<keyof typeof heads.nereth>;

export const says = posed(heads.nereth, '<17>{#p/nereth}{#e/nereth');
/** The same in Nereth's last form; the higher the number, the deeper she has sunk. */
export const growls = (voice: 1 | 2 | 3 | 4) => posed(heads.nereth, `<17>{#p/nereth}{#v/${voice}}{#e/nereth`);

/**
 * What Nereth says, and what she says to a player who killed Osbrick: no shouting then, and no capitals. Where she would
 * joke, she has something else for one who has killed others: she has just read out who they were.
 */
export const either =
  (usual: Line[], grieving: Line[], missing = usual) =>
  (): string[] =>
    says(...(isGrieving() ? grieving : killCount() > 0 ? missing : usual));

export const told = (...lines: string[]): string[] => lines.map(line => `<32>{#p/story}* ${line}`);
export const done = (line: string): string[] => [`<32>{#p/human}* (${line})`];

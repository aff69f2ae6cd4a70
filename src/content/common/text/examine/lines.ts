import { SAVE } from '#game/save';
import { isRescue } from '../../story/run';

export const thought = (text: string) => `<32>{#p/human}* (${text})`;
export const remark = (text: string, width = 32) => `<${width}>{#p/basic}* ${text}`;

interface Thing {
  /** What the player thinks of it in the bleak home, where nothing else is said. */
  bleak: string;
  /** What the player thinks of it first in the rescue run. */
  rescue: string;
  remarks: string[];
}

/** Something in the new home. */
export const thing =
  ({ bleak, rescue, remarks }: Thing) =>
  (): string[] => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    if (ufokinwotm8) return [thought(bleak)];
    return svr ? [thought(rescue), ...remarks] : remarks;
  };

/** Whether Morvena and Orvald have taken each other's secret to heart, and share a table again. */
export const reunited = (): boolean => SAVE.data.b.c_state_secret1_used && SAVE.data.b.c_state_secret5_used;

/** One of three wordings: the family is whole, somebody is back, or nobody is. */
export function byFamily(whole: string, partly: string, alone: string): string {
  const returns = Number(isRescue()) + Number(reunited());
  return [alone, partly, whole][returns];
}

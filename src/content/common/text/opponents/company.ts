import { isBimmAlong, isBimmHushed, isKilled, isTavrinAlong } from '../../story/run';

/** What is said between the turns, by Bimm or Tavrin, who walk along. */
interface Remarks {
  tavrin?: string;
  bimm?: string;
  /** Bimm's words after somebody has died beside him, if he can't say the same then. */
  hushed?: string;
  alone: string;
}

export const status =
  ({ tavrin, bimm, hushed = bimm, alone }: Remarks) =>
  (): string[] => {
    if (tavrin && isTavrinAlong()) return [`<32>{#p/tavrin2}* ${tavrin}`];
    if (bimm && isBimmAlong() && !isKilled('foundry_tibbra'))
      return [`<32>{#p/bimming}* ${isBimmHushed() ? hushed : bimm}`];
    return [`<32>{#p/story}* ${alone}`];
  };

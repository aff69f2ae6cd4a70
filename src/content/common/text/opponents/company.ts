import { world } from '#framework';
import { face } from '../../speech/expressions';
import { isKilled } from '../../story/run';

/** What is said between the turns, by Bimm or Tavrin, who walk along. */
interface Remarks {
  tavrin?: string;
  bimm?: string;
  alone: string;
}

export const status =
  ({ tavrin, bimm, alone }: Remarks) =>
  (): string[] => {
    if (tavrin && world.hornkin) return [`<32>{#p/tavrin2}* ${tavrin}`];
    if (bimm && world.bimmo && !isKilled('foundry_tibbra'))
      return [`<25>{#p/bimming}${face('bimm', 'neutral')}* ${bimm}`];
    return [`<32>{#p/story}* ${alone}`];
  };

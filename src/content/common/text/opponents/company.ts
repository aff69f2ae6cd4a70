import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { face } from '../../speech/expressions';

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
    if (bimm && world.bimmo && SAVE.data.n.state_foundry_tibbra !== outcome.foundry_tibbra.killed)
      return [`<25>{#p/bimming}${face('bimm', 'neutral')}* ${bimm}`];
    return [`<32>{#p/story}* ${alone}`];
  };

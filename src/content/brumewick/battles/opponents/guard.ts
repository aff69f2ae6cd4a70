// What Vesto, Lesserdog, Greatdog, Tarrak and Tarrelina have in common, who guard the road. Who of them has died, the
// outcomes of their fights tell.
import { sounds } from '#assets';
import { type ActKey, type CreateOptions, createOpponent } from '#content/common';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { battler, type OpponentAnswer } from '#framework';
import type { ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

type Guard = 'lesserdog' | 'tarrak' | 'tarrelina' | 'vesto';

interface GuardOptions<Vars, Name extends ActKey> extends Omit<CreateOptions<Vars, Name>, 'assets'> {
  assets: readonly KintarAsset[];
}

/** All of them run after a spanner. */
export const dog = { hurt: sounds.whimper, metadata: { reactSpanner: true } };

/** A dog that can only be scared away after it has been hit. */
export function guard<Vars extends object, Name extends ActKey>(
  key: Guard,
  { assets, ...options }: GuardOptions<Vars, Name>,
): ZorvaneOpponent {
  return createOpponent({
    ...dog,
    ...options,
    assets: new KintarInventory(...assets),
    bullied: () => SAVE.data.b[`bullied_${key}`],
    bully() {
      SAVE.data.b[`bullied_${key}`] = true;
      SAVE.data.n.bully++;
    },
    flirted: () => SAVE.data.b[`flirt_${key}`],
  });
}

/** How the fight with a dog ends that guards alone: its hooks for blows and mercy. */
export const alone = (key: 'lesserdog' | 'vesto') => {
  const outcomes = outcome[`brumewick_${key}`];
  const note = (way: 'bullied' | 'killed') => {
    SAVE.data.n[`state_brumewick_${key}`] = outcomes[way];
  };
  return {
    kill: () => note('killed'),
    postfight({ hurt, opponent }: Pick<OpponentAnswer, 'hurt' | 'opponent'>) {
      if (hurt) opponent.bullyable = true;
    },
    spare({ volatile: entry }: Pick<OpponentAnswer, 'volatile'>) {
      if (battler.bullied.includes(entry)) note('bullied');
      battler.spare();
    },
  };
};

// What Vesto, Lesserdog, Greatdog, Tarrak and Tarrelina have in common, who guard the road. Who of them has died, the
// outcomes of their fights tell.
import { sounds } from '#assets';
import { endMusic } from '#content/common';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { battler, type StatusLines } from '#framework';
import { type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

type Guard = 'lesserdog' | 'tarrak' | 'tarrelina' | 'vesto';

interface GuardOptions extends Partial<Omit<ZorvaneOpponent, 'assets'>> {
  assets: readonly KintarAsset[];
}

/** All of them run after a spanner. */
export const dog = { hurt: sounds.whimper, metadata: { reactSpanner: true } };

/** A dog that can only be scared away after it has been hit. */
export function guard(key: Guard, { assets, ...options }: GuardOptions): ZorvaneOpponent {
  return new ZorvaneOpponent({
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

/** What follows from the player's choice: what is told, what the dog says, and what the menu tells then. One is picked. */
export interface DogTurn<Notes> {
  entry: BattleEntry;
  notes: Notes;
  story: string[];
  talk: string[][];
  status: StatusLines[];
}

/** Lets a dog go, if it may; tells whether it has. */
export function part(entry: BattleEntry, key: 'lesserdog' | 'vesto'): boolean {
  if (battler.bullied.includes(entry)) SAVE.data.n[`state_brumewick_${key}`] = outcome[`brumewick_${key}`].bullied;
  else if (!entry.sparable) return false;
  battler.spare();
  endMusic();
  return true;
}

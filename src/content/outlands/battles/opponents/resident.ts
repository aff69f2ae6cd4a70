import { type KintarAsset, KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { battler, type OpponentOptions, world } from '#framework';
import { type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outlandsText } from '../../text';

/** Who is met in the corridors. */
type Resident = 'pobbet' | 'sebbly' | 'tadrook' | 'yorv' | 'yurvo';

interface ResidentOptions<Vars>
  extends Pick<
    Partial<ZorvaneOpponent>,
    'acts' | 'bullyable' | 'df' | 'exp' | 'g' | 'goodbye' | 'hp' | 'hurt' | 'sprite'
  > {
  assets: readonly KintarAsset[];
  /** Where its words come from, as seen from where it stands. */
  mouth: PlainPoint;
  /** How it answers. */
  turn: OpponentOptions<Vars>;
}

/** Whether the next good hit would kill it. */
export const isPerishing = (entry: BattleEntry): boolean => battler.hurt.includes(entry);

/** The player has won it over by listening. */
export function befriend(key: Resident, entry: BattleEntry): void {
  SAVE.data.b[`spared_${key}`] = true;
  entry.sparable = true;
}

/** The player has charmed it. */
export function charm(key: Resident, entry: BattleEntry): void {
  SAVE.data.b[`flirt_${key}`] = true;
  entry.flirted = true;
}

/** Makes an opponent of one of the residents. */
export function resident<Vars extends object>(
  key: Resident,
  { assets, bullyable = true, mouth, turn, ...options }: ResidentOptions<Vars>,
): ZorvaneOpponent {
  return new ZorvaneOpponent({
    ...options,
    assets: new KintarInventory(...assets),
    bullied: () => bullyable && SAVE.data.b[`bullied_${key as Exclude<Resident, 'yorv'>}`],
    bully() {
      SAVE.data.b[`bullied_${key as Exclude<Resident, 'yorv'>}`] = true;
      world.bully();
    },
    bullyable,
    flirted: () => SAVE.data.b[`flirt_${key}`],
    handler: battler.opponentHandler({
      bubble: ({ x, y }) => [{ x: x + mouth.x, y: y + mouth.y }, battler.bubbles.dummy],
      kill: () => world.kill(),
      ...turn,
    }),
    // In a crowd, the music changes when few are left.
    metadata: { automusic: key !== 'pobbet' },
    name: () => outlandsText[`b_opponent_${key}`].name,
  });
}

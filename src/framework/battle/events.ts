// What happens in a battle, for opponents, groups and scenes.
import type { KintarHitbox, KintarRenderer } from '#engine/scene';
import type { BattleChoice, BattleEntry } from '#game/records';

declare module '#game/core/events' {
  interface GameEvents {
    battle: [];
    /** The player chooses in a menu. Comes without arguments when they have picked the opponent that an item is for. */
    select: [kind?: string, detail?: string];
    choice: [choice: BattleChoice];
    /** The menu comes back. */
    resume: [];
    /** The enemy's turn ends. The bullets stay until everything that the handlers begin is done. */
    'turn-timer': [];

    hurt: [source: KintarHitbox, damage: number, spared: boolean];
    heal: [bullet: KintarHitbox, amount: number];
    /** An opponent is about to die, or is driven away. */
    fatal: [entry: BattleEntry];
    swing: [];

    // The first of these ends the battle.
    victory: [];
    escape: [];
    exit: [];
    /** The battle is cleared away. The overworld waits for everything that the handlers begin. */
    'battle-exit': [];

    /** The player has died. From now on there is only this screen. */
    'game-over': [screen: KintarRenderer<'menu'>];

    // Several opponents talk at once.
    'talk-multi': [index: number];
    'shut-multi': [index: number];
  }
}

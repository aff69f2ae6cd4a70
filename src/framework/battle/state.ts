import { content } from '#assets';
import type { KintarImage } from '#engine/assets';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarRegistry, KintarValue } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { atlas, fray, Hold, items } from '#game/core';
import { type BattleEntry, type LayerName, type ZorvaneGroup, ZorvaneOpponent, ZorvaneStat } from '#game/records';
import { SAVE } from '#game/save';
import { battleBox, line } from './box-state';
import { SOUL, shadow } from './heart-state';
import { mechanics } from './mechanics';
import { weapons } from './weapons';

const button = (name: string, resources: KintarAnimation['resources'], x: number) =>
  new KintarAnimation({ metadata: { button: name }, position: { x, y: 216 }, resources, scale: 0.5 });

/**
 * The battle under way, and what outlasts it. This is the state alone, for whoever works beneath the battles; the
 * folder's index adds the operations to the same record.
 */
export const battle = {
  /** The opponents by the order of their coming, dead ones included. The place in this list is an opponent's target. */
  volatile: [] as BattleEntry[],
  groups: [] as ZorvaneGroup[],

  // What the MERCY menu offers.
  flee: true,
  assist: false,

  // What has been won so far.
  exp: 0,
  g: 0,

  music: null as KintarInstance | null,
  /** The lines that are typed whenever the menu opens. */
  status: (): string[] => [],
  /** Those that have had their turn. */
  told: new Set<string>(),
  /** Fades everything but the opponents. */
  alpha: new KintarValue(1),
  /** Holds the opponents. */
  overlay: new KintarObject(),
  /** Shows the picture behind them. */
  gridder: new KintarSprite({ position: { x: 7.5, y: 4.5 }, scale: 0.5 }),
  /** The last pick of each family of patterns, and how often it came in a row. */
  patterns: {} as Record<string, [pick: unknown, count: number]>,
  /** What is taken off its layer or parent when the battle ends. */
  garbage: [] as [place: LayerName | KintarObject, object: KintarObject][],
  /** Whether the battle ends without a fade. */
  instafade: false,
  /** The opponent that the next choice is aimed at, whatever the menu says. */
  targetOverride: null as number | null,
  /** Whether the player is on the way into a battle or back, or fights. */
  encounter_state: new Hold(),

  /** The four buttons of the menu; a hidden one can't be chosen. */
  buttons: [
    button('fight', content.ibuFight, 16),
    button('act', content.ibuAct, 16 + 233 / 3),
    button('item', content.ibuItem, 16 + 233 / 1.5),
    button('mercy', content.ibuMercy, 249),
  ],
  /** Which one is hidden: -1 the first, 1 the last, 0 none. */
  buttonState: 0,
  /** Set by an item that comes to nothing, so that its use costs no turn. */
  noItemChoice: false,
  /** Shown in place of the player's HP. */
  fakehp: null as string | null,
  /** Asks the HP display to flash when it is next drawn. */
  sparkle: false,

  // The player's strength.

  /** Added to the attack. Items raise it for one battle. */
  at: -2,
  /** A factor on the attack, for one choice. */
  attackMultiplier: 1,
  /** Calls off the next death. */
  avert: false,
  /** Ticks during which nothing can hurt the player. */
  invulnerable: 0,
  stat: {
    invulnerability: new ZorvaneStat(() => {
      if (SAVE.data.b._overrideStat) return SAVE.data.n._INV;
      const { armor, weapon } = SAVE.data.s;
      return Math.max(mechanics.base_inv + (items.of(armor).inv ?? 0) + (items.of(weapon).inv ?? 0), 1);
    }),
    speed: new ZorvaneStat(mechanics.base_speed),
    monsterdef: new ZorvaneStat(0),
    monsteratk: new ZorvaneStat(0),
  },
  /** HP that the end of the turn may bring back: what was promised, and what was lost. */
  hpboost: { direct: 0, magic: 0 },
  /** Heals 1 HP every so many ticks of the enemy's turn; 0 stands for never. */
  regen: {
    time: 0,
    value: 0,
    reset(): void {
      battle.regen.time = battle.regen.value = 0;
    },
  },

  // What the enemy's turn is played with.
  SOUL,
  shadow,
  box: battleBox,
  line,
  /** Several opponents talking at once. */
  multitext: {
    active: false,
    done: 0,
    targets: [] as Set<KintarSprite>[],
    typers: [] as KintarTyper[],
    sounds: new Set<KintarDaemon>(),
  },

  // What the areas bring.
  opponentRegistry: new KintarRegistry<string, ZorvaneOpponent>(new ZorvaneOpponent()),
  /** The labels of the ACT menu. */
  acts: new KintarRegistry<string, () => string>(() => ''),
  weapons,

  get active(): boolean {
    return fray.active;
  },
  set active(active) {
    fray.active = active;
  },
  /** Whether the enemy's turn runs, and the heart moves. */
  get dodging(): boolean {
    return fray.dodging;
  },
  set dodging(dodging) {
    fray.dodging = dodging;
  },

  /** The picture behind the battle. */
  get grid(): KintarImage | null {
    return battle.gridder.frames[0] ?? null;
  },
  set grid(image) {
    battle.gridder.frames = image ? [image] : [];
  },

  get alive(): BattleEntry[] {
    return battle.volatile.filter(entry => entry.alive);
  },
  get opponents(): ZorvaneOpponent[] {
    return battle.alive.map(entry => entry.opponent);
  },
  /** The targets that are left. */
  get indexes(): number[] {
    return [...battle.volatile.keys()].filter(index => battle.volatile[index].alive);
  },
  /** The opponent that the cursor of the target list is at. */
  get target(): BattleEntry | undefined {
    return battle.volatile[atlas.navigators.of('battlerAdvancedTarget').selection() as number];
  },
  get bullets(): KintarObject {
    return battleBox.objects[1];
  },

  // Called from the overworld, and given their meaning by the battles.
  /** What the heart does at a key press; tells whether it can do anything. */
  activate_ability: (): boolean => false,
  /** The player has died: the game starts again from the last save. */
  defeat: async (): Promise<void> => {},
};

import { content } from '#assets';
import type { KintarImage } from '#engine/assets';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarRegistry, KintarValue } from '#engine/core';
import { KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { atlas, currentFight, Hold, items } from '#game/core';
import { type BattleEntry, type LayerName, type ZorvaneGroup, ZorvaneOpponent, ZorvaneStat } from '#game/records';
import { SAVE } from '#game/save';
import { battleBox, line, reposition } from './box-state';
import { heartSprite, SOUL, shadow } from './heart-state';
import { mechanics } from './mechanics';
import { weapons } from './weapons';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a button of the battle's menu: what it is for. */
    button?: string;
  }
}

/**
 * What belongs to one battle. `reset` makes all of it anew, so that no battle inherits anything from the last one. Until
 * then it can be read, also when the battle is over.
 */
const newBattle = () => ({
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
  /** The lines above the menu that this battle has had. */
  told: new Set<string>(),
  /** What opponents are saying right now, out of several things that they could say. */
  saying: new Set<string>(),
  /** The last pick of each family of patterns, and how often it came in a row. */
  patterns: {} as Record<string, [pick: unknown, count: number]>,
  /** Several opponents talking at once. */
  multitext: {
    active: false,
    done: 0,
    targets: [] as Set<KintarSprite>[],
    typers: [] as KintarTyper[],
    sounds: new Set<KintarDaemon>(),
  },
  /** Ticks during which nothing can hurt the player. */
  invulnerable: 0,
  /** Whether the battle ends without a fade. */
  instafade: false,
});

const button = (name: string, resources: KintarAnimation['resources'], x: number) =>
  new KintarAnimation({ metadata: { button: name }, position: { x, y: 216 }, resources, scale: 0.5 });

/**
 * The battle under way and all else that battles are played with, by how long it lives. This is the state alone, for
 * whoever works beneath the battles; the folder's index adds the operations to the same record.
 */
export const battle = {
  ...newBattle(),

  // Until the battle is cleared away.

  /** Added to the attack. Items raise it for one battle. */
  at: -2,
  /** Objects to be taken off their layers or parents by `dumpster`. */
  garbage: [] as [place: LayerName | KintarObject, object: KintarObject][],

  // Until the menu comes back.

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

  // Until it has been used.

  /** The opponent that the next choice is aimed at, whatever the menu says. */
  targetOverride: null as number | null,
  /** Set by an item that comes to nothing, so that its use costs no turn. */
  noItemChoice: false,
  /** Calls off the next death. */
  avert: false,
  /** Asks the HP display to flash when it is next drawn. */
  sparkle: false,

  // Until something else is set.

  /** The lines that are typed whenever the menu opens. */
  status: (): string[] => [],
  /** Shown in place of the player's HP. */
  fakehp: null as string | null,
  /** A factor on the attack. Each of the player's blows begins with 1. */
  attackMultiplier: 1,
  /** Which of the buttons is hidden: -1 the first, 1 the last, 0 none. */
  buttonState: 0,

  // For good. What battles change about these, `reset` sets right.

  /** Whether the player is on the way into a battle or back, or fights. */
  encounter_state: new Hold(),
  /** Fades everything but the opponents. */
  alpha: new KintarValue(1),
  /** Holds the opponents. */
  overlay: new KintarObject(),
  /** Shows the picture behind them. */
  gridder: new KintarSprite({ position: { x: 7.5, y: 4.5 }, scale: 0.5 }),
  /** The four buttons of the menu; a hidden one can't be chosen. */
  buttons: [
    button('fight', content.ibuFight, 16),
    button('act', content.ibuAct, 16 + 233 / 3),
    button('item', content.ibuItem, 16 + 233 / 1.5),
    button('mercy', content.ibuMercy, 249),
  ],
  SOUL,
  shadow,
  box: battleBox,
  bullets: battleBox.bullets,
  line,
  /** What a battle does to these wears off with its turns, or ends with it. */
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

  // Filled by the areas.
  opponentRegistry: new KintarRegistry<string, ZorvaneOpponent>(new ZorvaneOpponent()),
  /** The labels of the ACT menu. */
  acts: new KintarRegistry<string, () => string>(() => ''),
  weapons,

  get active(): boolean {
    return currentFight.active;
  },
  set active(active) {
    currentFight.active = active;
  },
  /** Whether the enemy's turn runs, and the heart moves. */
  get dodging(): boolean {
    return currentFight.dodging;
  },
  set dodging(dodging) {
    currentFight.dodging = dodging;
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

  // Called from the overworld, and given their meaning by the battles.
  /** What the heart does at a key press; tells whether it can do anything. */
  activate_ability: (): boolean => false,
  /** The player has died: the game starts again from the last save. */
  defeat: async (): Promise<void> => {},
};

/** Begins a new battle. */
export function reset(boxWidth = 282.5, flee = true): void {
  Object.assign(battle, newBattle());
  battle.active = true;
  battle.dodging = false;
  battle.flee = flee;
  battle.grid = null;
  battle.alpha.value = 1;
  battle.overlay.area = undefined;
  battle.overlay.filters = [];
  for (const stat of Object.values(battle.stat)) stat.reset();
  heartSprite.reset();
  reposition(boxWidth);
}

import { content } from '#assets';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { items } from '#game/core';
import { type BattleState, type LayerName, ZorvaneBox, type ZorvaneGroup, ZorvaneStat } from '#game/records';
import { SAVE } from '#game/save';
import { mechanics } from './mechanics';

export type HeartColor = 'red' | 'blue' | 'purple' | 'cyan' | 'cyangreen' | 'green' | 'yellow' | 'orange';

/** The player's heart: the cursor of the battle menus, and what the bullets are after. */
const SOUL = Object.assign(
  new KintarHitbox({
    alpha: 0,
    anchor: 0,
    objects: [new KintarAnimation({ anchor: 0, resources: content.ibuSOUL, scale: 0.5 })],
    priority: 1000,
    size: 6,
  }),
  {
    metadata: {
      collision: true,
      color: 'red' as HeartColor,
      /** Whether it moved in this tick, which some bullets care about. */
      moved: false,
      /** Whether it has had its turn in this tick. */
      ticked: false,
    },
  },
);

/**
 * The battle under way, and what outlasts it. This is the state alone, for whoever works beneath the battles; the
 * folder's index adds the operations to the same record.
 */
export const battle = {
  active: false,
  /** The opponents by the order of their coming, dead ones included. */
  volatile: [] as BattleState[],
  groups: [] as ZorvaneGroup[],

  // What the MERCY menu offers.
  flee: true,
  assist: false,

  // What has been won so far.
  exp: 0,
  g: 0,

  music: null as KintarInstance | null,
  /** The lines above the menu. */
  status: (): string[] => [],
  /** Fades everything but the opponents. */
  alpha: new KintarValue(1),
  /** Holds the opponents. */
  overlay: new KintarObject(),
  /** The picture behind them. */
  gridder: new KintarSprite({ position: { x: 7.5, y: 4.5 }, scale: 0.5 }),
  /** The last pick of each family of patterns, and how often it came in a row. */
  patterns: {} as Record<string, [pick: unknown, count: number]>,
  /** What is taken off its layer or parent when the battle ends. */
  garbage: [] as [place: LayerName | KintarObject, object: KintarObject][],
  /** Whether the battle ends without a fade. */
  instafade: false,
  /** The opponent that the next choice is aimed at, whatever the menu says. */
  targetOverride: null as number | null,
  /** What the overworld gets back after the battle. */
  encounter_state: { movement: false },

  at: -2,
  attackMultiplier: 1,
  avert: false,
  fakehp: null as string | null,
  noItemChoice: false,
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
  /** HP that the end of the turn may bring back. */
  hpboost: { direct: 0, magic: 0 },
  /** Heals 1 HP every so many ticks of the enemy's turn; 0 stands for never. */
  regen: { time: 0, value: 0 },

  SOUL,
  /** The box that the bullets stay in. Its children: the lines, the bullets, and what follows the heart. */
  box: new ZorvaneBox({ objects: [new KintarObject(), new KintarObject(), new KintarObject()] }),
  /** Several opponents talking at once. */
  multitext: {
    active: false,
    done: 0,
    targets: [] as Set<KintarSprite>[],
    typers: [] as KintarTyper[],
    sounds: new Set<KintarDaemon>(),
  },
  /** Asks the HP display to flash when it is next drawn. */
  sparkle: false,

  get bullets(): KintarObject {
    return battle.box.objects[1];
  },

  // Called from the overworld, and given their meaning by the battles.
  /** What the heart does at a key press; tells whether it can do anything. */
  activate_ability: (): boolean => false,
  /** The player has died: the game starts again from the last save. */
  defeat: async (): Promise<void> => {},
};

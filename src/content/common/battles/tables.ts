// Who can be met, and with whom. Every area adds its own, and modifications see them all.
import { content } from '#assets';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { loadLine, type PlainPoint, type Provider } from '#engine/core';
import { battler, flourish, type StatusLines, selectElement } from '#framework';
import { ZorvaneGroup, type ZorvaneOpponent } from '#game/records';
import { isTavrinAlong } from '../story/run';
import { autoMusic, standardMusic } from './music';
import { type Assault, defaultSetup, idleTurn, turnSkip } from './turn';

declare module '#game/records/battle' {
  interface BattleVars {
    /** On the first opponent: how many there were when the last turn began. */
    enemies?: number;
  }
}

/** An ordinary fight: the music of the area plays, and whoever is left attacks after each choice. */
export interface GroupPlan {
  /**
   * Keeps a random encounter from being repeated too soon. Each group has its own number: the Outlands those below 10,
   * Brumewick the tens, the Foundry the twenties, Halcyra the thirties; the common groups are among them.
   */
  id?: number;
  /** Who stands where. Several of them talk at the same time. */
  opponents: ZorvaneGroup['opponents'];
  /** What the menu tells first. */
  status: () => string[];
  /** Other things that it may tell first, since one meets the same people often. */
  openings?: readonly StatusLines[];
  /** What the menu tells once one of several opponents has gone. */
  statusOfRest?: () => string[];
  /** How the group attacks. An opponent whose `answers` have an `attack` fights alone and needs none. */
  assault?: Assault;
  /** Whether all opponents that are left are hiding, and so don't attack. */
  hides?: () => boolean;
  /** What the menu tells of those in hiding, once the opponent that the player spoke to or struck has gone. */
  statusOfHidden?: readonly StatusLines[];
  /** The size of the box; 100 x 65 if nothing is said. */
  size?: Provider<PlainPoint>;
  /** Whether the box grows upwards from where the menu's is. */
  recenter?: boolean;
  /** Whether the player can run away, as nearly always. */
  flee?: boolean;
  /** Whether the fight has no music of its own, so that the room's goes on. */
  quiet?: boolean;
  /** Loaded besides the music and what the opponents bring. */
  assets?: readonly KintarAsset[];
  /** Called when the battle begins, when everybody is in place. */
  init?: () => void;
}

/** All groups by their keys. */
export const groups: Record<string, ZorvaneGroup> = {};

/** All kinds of opponents by their keys. */
export const opponents: Record<string, ZorvaneOpponent> = {};

/** What opponents attack with. A pattern begins its bullets in the box as it is; most end with the turn. */
export const patterns: Record<string, unknown> = {};

export function addPatterns<Table extends object>(table: Table): Table {
  Object.assign(patterns, table);
  return table;
}

/** Makes groups of plans for ordinary fights, and passes on those that are special. */
export function makeGroups<Key extends string>(
  plans: Readonly<Record<Key, GroupPlan | ZorvaneGroup>>,
): Record<Key, ZorvaneGroup> {
  const made = {} as Record<Key, ZorvaneGroup>;
  for (const key of Object.keys(plans) as Key[]) {
    const plan = plans[key];
    made[key] = plan instanceof ZorvaneGroup ? plan : makeGroup(plan);
    made[key].assets.name = `groups::${key}`;
  }
  return made;
}

/** Adds groups, or plans of ordinary fights, to those that can be met. */
export function addGroups<Key extends string>(
  plans: Readonly<Record<Key, GroupPlan | ZorvaneGroup>>,
): Record<Key, ZorvaneGroup> {
  const made = makeGroups(plans);
  Object.assign(groups, made);
  return made;
}

/** Makes opponents known to the battles, and to whoever shows them elsewhere. */
export function addOpponents<Key extends string>(
  table: Readonly<Record<Key, ZorvaneOpponent>>,
): Readonly<Record<Key, ZorvaneOpponent>> {
  for (const key of Object.keys(table) as Key[]) table[key].assets.name = `opponents::${key}`;
  battler.opponentRegistry.register(table);
  Object.assign(opponents, table);
  return table;
}

/** Makes the fights of an area known, under its name in the console. */
export function addFights(
  area: string,
  attacks: object,
  people: Readonly<Record<string, ZorvaneOpponent>>,
  encounters: Readonly<Record<string, ZorvaneGroup>>,
): void {
  addPatterns(attacks);
  loadLine(`${area} PATTERNS`);
  addOpponents(people);
  loadLine(`${area} OPPONENTS`);
  addGroups(encounters);
  loadLine(`${area} GROUPS`);
}

function makeGroup(plan: GroupPlan): ZorvaneGroup {
  const {
    assault,
    assets = [],
    flee = true,
    hides = () => false,
    id,
    init,
    openings = [],
    quiet = false,
    recenter,
    size,
    status,
    statusOfHidden = [],
  } = plan;
  const attack: Assault = async (choice, target, entry) => {
    const isStill = hides();
    if (!isStill) noteLosses(plan);
    else if (statusOfHidden.length && !entry.alive) battler.tellNext(statusOfHidden);
    autoMusic();
    if (turnSkip() || isStill) return idleTurn();
    flourish();
    await assault?.(choice, target, entry);
  };
  const songs = quiet ? [] : [content.amBattle1, content.amBattle2];
  return new ZorvaneGroup({
    assets: new KintarInventory(...songs, ...assets),
    flee,
    grid: content.ibuGrid1,
    id,
    opponents: plan.opponents,
    status,
    init() {
      battler.multitext.active = plan.opponents.length > 1;
      if (!quiet) standardMusic();
      // With Tavrin along, `status` has his words, so the other openings aren't used.
      if (!isTavrinAlong()) battler.status = selectElement([status, ...openings]);
      init?.();
      return true;
    },
    handler: assault ? defaultSetup(attack, size, recenter) : null,
  });
}

/** Sets `statusOfRest` when somebody has gone since the last turn. The number is kept with the first opponent. */
function noteLosses({ opponents, statusOfRest }: GroupPlan): void {
  const [{ vars }] = battler.volatile;
  const { length } = battler.alive;
  if (statusOfRest && length < (vars.enemies ?? opponents.length)) battler.status = statusOfRest;
  vars.enemies = length;
}

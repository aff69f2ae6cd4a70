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
   * By this number, which it has for itself, a random encounter isn't repeated too soon. The Outlands have those below 10,
   * Brumewick the tens, the Foundry the twenties and Halcyra the thirties; the common groups are among them.
   */
  id?: number;
  /** Who stands where. Several of them talk at the same time. */
  opponents: ZorvaneGroup['opponents'];
  /** What the menu tells first. */
  status: () => string[];
  /** Other things that it may tell first, since one meets the same people often. */
  openings?: readonly StatusLines[];
  /** What it tells once somebody has gone and others are left. */
  statusOfRest?: () => string[];
  /** How they attack. Who has an `attack` among the answers needs none. */
  assault?: Assault;
  /** Whether all who are left keep still. Then there is no attack. */
  hides?: () => boolean;
  /** What it tells of them when whoever was spoken to or struck has gone. */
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
      // Tavrin, if he is along, has his own words for it.
      if (!isTavrinAlong()) battler.status = selectElement([status, ...openings]);
      init?.();
      return true;
    },
    handler: assault ? defaultSetup(attack, size, recenter) : null,
  });
}

/** The first opponent keeps the group's memory, even when it has gone. */
function noteLosses({ opponents, statusOfRest }: GroupPlan): void {
  const [{ vars }] = battler.volatile;
  const { length } = battler.alive;
  if (statusOfRest && length < (vars.enemies ?? opponents.length)) battler.status = statusOfRest;
  vars.enemies = length;
}

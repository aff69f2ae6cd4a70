// Whom the player runs into on the way.
import { KintarMath, KintarUtils, type WeightedTable } from '#engine/core';
import { battler, player, type RoomKey, world } from '#framework';
import { game, rng } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { nobody } from './nobody';

/** Who can be met, and how likely each is. */
export type Candidates = WeightedTable<ZorvaneGroup>;

/** The steps to the first encounter after the player has come to the wilds, to the second, and to each that follows. */
const distances = [120, 240, 480];

/** The last four groups that the player has met don't come again, as long as there are others. */
const MEMORY = 4;

/**
 * Decides whether this step leads into a fight, and begins it. `emptied` is the part of the area's inhabitants that has
 * gone: the more, the longer the way. A `rate` of 0 keeps a place peaceful, and the next fight some way off.
 * Gives false when nothing happens, and nothing when the player can't move just now.
 */
export function runEncounter(emptied: number, rate: number, candidates: Candidates): false | undefined | Promise<void> {
  const { n, s } = SAVE.data;
  if (rate === 0) {
    n.steps = 0;
    n.encounters = 1;
    return false;
  }
  const way = n.steps * rate - (distances[Math.floor(n.encounters)] ?? distances[2]);
  if (way < 0 || Math.min(way / 300, 1) < n.steps_factor * (1 - (1 - emptied) ** 7)) return false;
  if (!game.movement) return undefined;

  n.steps = 0;
  n.encounters++;
  n.steps_factor = rng.overworld.next();
  const recent = KintarUtils.parse<number[]>(s.encounters, []);
  const group = world.population > 0 ? choose(candidates, recent) : nobody;
  if (!Number.isNaN(group.id)) s.encounters = KintarUtils.serialize([...recent, group.id].slice(-MEMORY));
  game.music_offset = game.music?.position ?? 0;
  return battler.encounter(player, group);
}

function choose(candidates: Candidates, recent: readonly number[]): ZorvaneGroup {
  const fresh = candidates.filter(([{ id }]) => !recent.includes(id));
  return KintarMath.weigh(fresh.length ? fresh : candidates, rng.overworld.next());
}

/** Where an area has random encounters, and whom. */
export interface Wilds {
  /** What the keys of the area's rooms begin with. */
  letter: string;
  /** Whether the story still has encounters there. */
  open: () => boolean;
  /** The rooms with encounters; a test tells whether one can begin at this step. */
  rooms: Readonly<Partial<Record<RoomKey, true | (() => boolean)>>>;
  candidates: Candidates;
  /** Called after each encounter. */
  after?: () => unknown;
}

/** Makes the "step" handler of an area. The player's way into any other of its rooms starts the count anew. */
export function roam({ after, candidates, letter, open, rooms }: Wilds): () => boolean | undefined {
  return () => {
    if (!game.movement || !game.room.startsWith(letter) || !open()) return undefined;
    const wild = rooms[game.room as RoomKey];
    if (wild === undefined) {
      SAVE.data.n.steps = SAVE.data.n.encounters = 0;
      return undefined;
    }
    const emptied = 1 - world.population / world.popmax_area();
    const encounter = runEncounter(emptied, wild === true || wild() ? 1 : 0, candidates);
    if (encounter && after) void encounter.then(after);
    return Boolean(encounter);
  };
}

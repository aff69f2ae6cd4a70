// How many monsters are left, and whether it was killing or bullying that drove the others away.

import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** The areas that can be emptied, in the order of the journey, and how many live there at first. */
const areas = [
  { letter: 'w', name: 'wastelands', size: 16 },
  { letter: 's', name: 'brumewick', size: 13 },
  { letter: 'f', name: 'foundry', size: 11 },
  { letter: 'a', name: 'halcyra', size: 10 },
] as const;

export type Area = (typeof areas)[number];

/** The letter that the keys of an area's rooms begin with. */
export const currentLetter = (): string => (game.room || SAVE.data.s.room).charAt(0);

export const findArea = (letter: string): Area | undefined => areas.find(area => area.letter === letter);

/** The kills in the Outlands: until the player leaves them, all kills of the run. */
export const outlandsKills = (): number =>
  SAVE.data.n.plot < at.outlandsEnd ? Math.min(SAVE.data.n.kills, areas[0].size) : SAVE.data.n.kills_wastelands;

export const killsIn = ({ name }: Area): number =>
  name === 'wastelands' ? outlandsKills() : SAVE.data.n[`kills_${name}`];

export const bulliesIn = ({ name }: Area): number => SAVE.data.n[`bully_${name}`];

/** How many were bullied away from an area, without those who were brought to safety. */
const chasedFrom = (area: Area): number => bulliesIn(area) - SAVE.data.n[`evac_${area.name}`];

const emptied = (area: Area): boolean => mostIn(area) <= killsIn(area) + chasedFrom(area);

/** How many live in an area before the player comes: word of each area that was emptied keeps two more away. */
export function mostIn(area: Area): number {
  const earlier = areas.slice(0, areas.indexOf(area));
  return area.size - 2 * earlier.filter(emptied).length;
}

const leftIn = (area: Area): number => Math.max(mostIn(area) - killsIn(area) - bulliesIn(area), 0);

/** How many are left in an area. Places outside the areas always have somebody. */
export function population(letter = currentLetter()): number {
  const area = findArea(letter);
  return area ? leftIn(area) : 1;
}

/** Whether the player is out to kill everybody, which shows from the parting with Morvena on. */
export const isGenocide = (): boolean => SAVE.data.b.genocide && SAVE.data.n.plot >= at.caretaker;

/** Whether the present area is nearly empty because many were killed; `extra` looks that many kills ahead. */
export function ateThreshold(extra = 0): boolean {
  if (population() - extra >= 6) return false;
  if (isGenocide()) return true;
  const area = findArea(currentLetter());
  return area !== undefined && killsIn(area) + extra > mostIn(area) / 3;
}

/** Whether the present area is nearly empty because most were bullied. */
export function antiAteThreshold(extra = 0): boolean {
  if (population() - extra >= 6 || isGenocide()) return false;
  const area = findArea(currentLetter());
  return area !== undefined && chasedFrom(area) + extra >= (mostIn(area) * 2) / 3;
}

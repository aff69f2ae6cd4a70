import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { haveMoreFledThanDied, isBrumewickWarned, isKilled, isKillingRoute, isThreatToTessop, roadDogs } from './run';

/** A stretch of numbered messages, each `tessop` and its name. */
const run = (name: string, first: number, last: number): string[] =>
  Array.from({ length: last - first + 1 }, (_, index) => `tessop${name}${first + index}`);

/** What Tessop, the scientist, has heard of the player, as far as she writes about it. */
function hearsay() {
  const { b, n } = SAVE.data;
  return {
    vesto: isKilled('brumewick_vesto'),
    town: world.popmax(0) - n.kills_brumewick < 6,
    works: world.popmax(1) - n.kills_foundry < 6,
    guards: roadDogs.filter(isKilled).length > 1,
    women: isKilled('foundry_fexa') || isKilled('foundry_tibbra'),
    osbrick: isKilled('brumewick_osbrick'),
    captain: n.state_foundry_nereth > outcome.foundry_nereth.alive,
    drakes: b.s_state_rimewyrm,
    anyoneInWorks: n.kills_foundry > 0 || b.killed_quavra || isKilled('foundry_maddummy'),
  };
}

/** Which of two things has happened: the one, the other, or both. */
const which = (first: boolean, second: boolean): 'a' | 'b' | 'c' => (first && second ? 'c' : first ? 'a' : 'b');

/** Tessop's last chat with Gribb, which has stayed on the phone. */
function chat(): string[] {
  const heard = hearsay();
  const { captain, drakes, guards, osbrick, town, vesto, women, works } = heard;
  const isBadInTown = town || guards;
  const isBadInWorks = works || women;
  const list = ['tessopX9', ...run('Y', 1, 7)];
  if (vesto) list.push(...run('Yvesto', 1, 6));
  if (isBadInTown)
    list.push('tessopY8A1', `tessopY8A1${vesto ? 'd' : which(town, guards)}`, 'tessopY8A2', 'tessopY8A3');
  if (drakes) list.push(...run('Ydrake', 1, 6));
  if (isBadInTown && !osbrick) list.push(...run('Y8A', 4, heard.anyoneInWorks || women ? 8 : 6));
  if (osbrick) {
    const isTownAfraid = isBrumewickWarned() || (world.population_area('s') < 6 && !haveMoreFledThanDied('s'));
    list.push(...run('Y8B', 1, 3), `tessopY8B4${isTownAfraid ? 'a' : 'b'}`, ...run('Y8B', 5, 15));
  }
  if (!isBadInTown && !osbrick) list.push(...run('Y7A', 1, 7));
  if (isBadInWorks)
    if (isBadInTown || osbrick)
      list.push(...run('Y8B', 16, 17), `tessopY8B18${works ? '' : 'x'}`, ...run('Y8B', 19, 20));
    else list.push('tessopY8C1', `tessopY8C2${which(works, women)}`, 'tessopY8C3a', ...run('Y8C', 4, 7));
  const mood = isBadInTown || osbrick || isBadInWorks ? 'a' : 'b';
  list.push(...run('Y8C', 8, 9), ...run('Y8C', 10, 13).map(key => `${key}${mood}`), 'tessopY8C14');
  list.push(...(captain ? farewell(heard) : ['1x', '2x', '3x', '4x'].map(key => `tessopY8D${key}`)));
  return [...list, ...run('Y8D', 5, 9)];
}

/** What they write about Nereth depends on whom they have lost before her. */
function farewell({ guards, osbrick, town, women, works }: ReturnType<typeof hearsay>): string[] {
  if (SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying)
    return ['tessopY8D1', ...run('Y8D1c', 1, 4), 'tessopY8D2b', 'tessopY8D3b1', 'tessopY8D3b2', 'tessopY8D4'];
  const worst = [osbrick, women, guards, works, town].indexOf(true) + 1;
  return ['tessopY8D1', worst ? `tessopY8D1a${worst}` : 'tessopY8D1b', 'tessopY8D2a', 'tessopY8D3a', 'tessopY8D4'];
}

/** Whether the phone shows what everybody posts. */
export const hasFeed = (): boolean => !isThreatToTessop() && !isKilled('foundry_nereth');

/**
 * The messages on the player's phone, the oldest first: the posts that have arrived, or what Tessop has written to
 * somebody else.
 */
export function pms(): string[] {
  if (hasFeed()) return ['tessop0', ...SAVE.data.s.pms.split(',').filter(Boolean)];
  return [...run('X', 0, 8), ...(isKillingRoute() ? run('Z', 1, 18) : chat())];
}

// Who is still at home in the town.
import { epilogueOverride } from '#content/common';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** Whether somebody keeps the inn. */
export const isInnKept = (): boolean => world.population > 0 && !SAVE.data.b.svr && !world.runaway;

const fewer = (count: number) => () => world.population < count;
/** Some come back when everything is over. */
const fewerFor = (count: number) => () => epilogueOverride(world.population < count);
const killed = (guard: 'dogs' | 'greatdog' | 'vesto') => () =>
  SAVE.data.n[`state_brumewick_${guard}`] === outcome[`brumewick_${guard}`].killed;

/** Who is missing in the bar and in the library, and why. */
const absences = {
  g_vesto: [killed('vesto'), fewer(2)],
  g_greatdog: [killed('greatdog'), fewerFor(2)],
  g_tarrak: [killed('dogs'), fewerFor(2)],
  g_tarrelina: [killed('dogs'), fewerFor(2)],
  g_beautifulfish: [fewer(6)],
  g_hoppet: [fewer(4)],
  g_bigmouth: [fewerFor(4)],
  g_punkhamster: [fewerFor(2)],
  g_torvash: [() => world.genocide || world.killed0],
  g_redbird: [() => world.genocide || world.killed0],
  l_sweetie: [fewerFor(4)],
  l_nibbelo: [fewerFor(3)],
  l_kakurolady: [fewerFor(2)],
  l_librarian: [fewerFor(1)],
} satisfies Record<string, (() => boolean)[]>;

/** Those whose seats are empty. After the ending all have gone ahead. */
export const absentGuests = (): string[] =>
  Object.entries(absences)
    .filter(([, reasons]) => SAVE.data.b.svr || world.runaway || reasons.some(isGone => isGone()))
    .map(([tag]) => tag);

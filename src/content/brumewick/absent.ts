// Who and what isn't in the rooms of Brumewick, and why.
import { epilogueOverride } from '#content/common';
import type { Absences } from '#content/common/stage';
import {
  haveAllDiedHere,
  haveAllGone,
  isKillingRoute,
  isOsbrickDoomed,
  isOver,
  isPacking,
} from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { isInnKept } from './story/town';

const fewer = (count: number) => () => world.population < count;
/** Whether fewer than `count` people are left here. Once the story is over, they come back. */
const fewerFor = (count: number) => () => epilogueOverride(world.population < count);
const killed = (guard: 'dogs' | 'greatdog' | 'lesserdog' | 'vesto') => () =>
  SAVE.data.n[`state_brumewick_${guard}`] === outcome[`brumewick_${guard}`].killed;
const isEmptied = () => isKillingRoute() || haveAllDiedHere();

/** Gone once everybody has gone ahead, or earlier for one of these reasons. */
const gone =
  (...reasons: (() => boolean)[]) =>
  () =>
    haveAllGone() || reasons.some(isGone => isGone());

/** Who and what is gone when the player comes in. */
export const absent: Absences = {
  // In the bar.
  g_vesto: gone(killed('vesto'), fewer(2)),
  g_greatdog: gone(killed('greatdog'), fewerFor(2)),
  g_tarrak: gone(killed('dogs'), fewerFor(2)),
  g_tarrelina: gone(killed('dogs'), fewerFor(2)),
  g_beautifulfish: gone(fewer(6)),
  g_hoppet: gone(fewer(4)),
  g_bigmouth: gone(fewerFor(4)),
  g_punkhamster: gone(fewerFor(2)),
  g_torvash: gone(isEmptied),
  g_redbird: gone(isEmptied),

  // In the library.
  l_sweetie: gone(fewerFor(4)),
  l_nibbelo: gone(fewerFor(3)),
  l_kakurolady: gone(fewerFor(2)),
  l_librarian: gone(fewerFor(1)),

  /** The lesser dog, at the card table. */
  lesser: gone(killed('lesserdog'), fewer(2)),
  i_innkeep: () => !isInnKept(),
  /** Gribb on the ceiling, who is done there when Quenby, the small dog, is let out of its cage. */
  aussiegribb: () => SAVE.data.n.state_brumewick_trashprogress === outcome.brumewick_trashprogress.free,
  quenbycage: () => SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free,

  /** The flames of the maze, until Osbrick and Gribb have shown what they can do. */
  osbrfire: () => SAVE.data.n.plot >= at.maze || isKillingRoute(),
  s_spagnote: room => room === 's_puzzle3' && (isKillingRoute() || isOver()),
  osbrtv: isPacking,
  /** The shut door of the brothers' house. It opens when Osbrick, if alive, has met the player at the road's end. */
  s_bonedoor: () => SAVE.data.n.plot >= at.osbrick && !isOsbrickDoomed(),
};

/** People by the road leave when a killer comes, or when fewer than `count` people are left. */
const leaves = (count: number) => gone(() => isKillingRoute(), fewer(count));

/** Who and what goes when the player comes in, or right after a battle. */
export const leaving: Absences = {
  s_flurwyrm: leaves(6),
  s_moonrocks1: leaves(6),
  s_moonrocks2: leaves(6),
  s_faun: leaves(4),
  s_npc98: leaves(1),
  t_icewolf: leaves(6),
  t_politics: leaves(6),
  t_rabbit: leaves(4),
};

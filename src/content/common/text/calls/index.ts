// Who phones when it is over, for everybody whose story ends early.
import { music, sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { areOutlandsEmpty, hasGoneOnKilling, isThreatToTessop } from '../../story/run';
import { dark_aborted } from './dark-aborted';
import { dark_death } from './dark-death';
import { dark_generic } from './dark-generic';
import { dark_nereth } from './dark-nereth';
import { dark_purrla } from './dark-purrla';
import { dark_tessop } from './dark-tessop';
import { dark_tessop_therapy } from './dark-tessop-therapy';
import { dark_tessop_virtual } from './dark-tessop-virtual';
import { dark_ulmeric } from './dark-ulmeric';
import { type Facts, readFacts } from './facts';
import { light_dog } from './light-dog';
import { light_generic } from './light-generic';
import { light_gribb } from './light-gribb';
import { light_morvena } from './light-morvena';
import { light_nereth } from './light-nereth';
import { light_osbrick } from './light-osbrick';
import { light_runaway } from './light-runaway';
import { light_tibbra } from './light-tibbra';
import { light_ultra } from './light-ultra';
import type { Call, Caller } from './lines';

/**
 * Decides which phone call a run ends with and packs it together with its music. `neutral0` reads
 * the facts once, lets `hasGoneOnKilling` send them to the dark or the light chooser, and gets
 * back a key into this table. It then runs the caller under that key with the same facts, so the
 * choice and the wording can't disagree. Both choosers return at the first condition that fits, so
 * the order of their checks is part of the rules.
 */
const calls = {
  dark_aborted,
  dark_death,
  dark_generic,
  dark_nereth,
  dark_purrla,
  dark_tessop,
  dark_tessop_therapy,
  dark_tessop_virtual,
  dark_ulmeric,
  light_dog,
  light_generic,
  light_gribb,
  light_morvena,
  light_nereth,
  light_osbrick,
  light_runaway,
  light_tibbra,
  light_ultra,
} satisfies Record<string, Caller>;
/**
 * The keys come from the table itself, which works because `satisfies` checks the entries without
 * widening the names to plain strings. A new caller entered there becomes a valid key at once, and
 * a chooser that returns a name not in the table doesn't compile.
 */
export type CallKey = keyof typeof calls;

/**
 * A finished call: the lines that the caller made, plus what `neutral0` adds about how they were
 * chosen and what plays with them.
 */
export interface neutralCallRecord extends Call {
  /** Whether it isn't only a message. */
  d: boolean;
  /**
   * The key the chooser returned, kept so that whoever gets the record can tell which call it is
   * without looking at the lines.
   */
  k: CallKey;
  /**
   * Taken from `songs`, or `music.ending` where the key has no entry there.
   */
  m: KintarDaemon;
}

/** With the star gone, nobody holds the others together. */
function chooseDark({ guards, nereth, osbrick }: Facts): CallKey {
  // Nereth's survival outranks everything else on this path, so all the checks below can count on
  // her not being alive. Here no guard and one guard count the same; from two guards on it is her
  // ordinary call.
  if (nereth) return guards < 2 ? 'dark_death' : 'dark_nereth';
  // Two to eight guards. Past this line there is one guard or none.
  if (guards > 1) return 'dark_generic';
  // Both calls look up the last guard by `firstLeft`, so neither may be chosen with zero guards.
  // Osbrick speaks in the therapy call, so it needs him alive.
  if (guards === 1) return osbrick ? 'dark_tessop_therapy' : 'dark_tessop';
  // No guard is left at this point, which is what lets Osbrick play all of them himself.
  if (osbrick) return 'dark_tessop_virtual';
  // Read from the save because the facts tell just whether Morvena was killed, not whether she got
  // away unhurt.
  const { state_wastelands_morvena } = SAVE.data.n;
  // Purrla needs both conditions. If Morvena is unhurt, or if the Outlands are empty, the choice
  // falls to Ulmeric, whatever the other condition says.
  return state_wastelands_morvena !== outcome.wastelands_morvena.unhurt && !areOutlandsEmpty()
    ? 'dark_purrla'
    : 'dark_ulmeric';
}

/**
 * The first match wins, so each check may rely on those above having failed. The shortcuts come
 * before any look at who is alive, because those runs went past much of the story.
 */
function chooseLight({ dead, guards, morvena, nereth, nerethLies, osbrick, tibbra }: Facts): CallKey {
  const { b, n } = SAVE.data;
  // The one way from this chooser to a dark key: a run can get here without having gone on killing
  // and still end in the aborted call.
  if (b.ubershortcut || isThreatToTessop()) return 'dark_aborted';
  if (b.ultrashortcut) return 'light_ultra';
  // No EXP isn't enough by itself. If Nereth was left lying, the run moves on to the checks below
  // even at 0 EXP.
  if (n.exp <= 0 && !nerethLies) return 'light_generic';
  if (nereth) return 'light_nereth';
  // Past this line both Nereth and Morvena are gone, so the calls below may speak of them as lost.
  if (morvena) return b.w_state_lateleave ? 'light_runaway' : 'light_morvena';
  // Royalguards, Sorvak and Somnard are left out because the next line needs exactly those three
  // to be dead.
  const dogs = [dead.vesto, dead.lesserdog, dead.dogs, dead.greatdog, dead.fexa];
  // There are eight guards, so five left means three dead, and with all of these five alive the
  // dead must be the other three. The count alone wouldn't do: with Fexa, Sorvak and Somnard dead
  // it is also 5, but then the royalguards are still there and the guard isn't all dogs.
  if (guards === 5 && !dogs.includes(true)) return 'light_dog';
  if (tibbra) return 'light_tibbra';
  // Gribb is the last resort, reached when Nereth, Morvena, Tibbra and Osbrick are all gone.
  return osbrick ? 'light_osbrick' : 'light_gribb';
}

/**
 * A partial table, as calls without a song of their own fall back to `music.ending`. The wind
 * under `light_gribb` is a sound rather than a piece of music, which fits as both have the same
 * type.
 */
const songs: Partial<Record<CallKey, KintarDaemon>> = {
  dark_death: music.youscreweduppal,
  dark_purrla: music.gameshow,
  dark_ulmeric: music.letsmakeabombwhydontwe,
  light_dog: music.dogsong,
  light_gribb: sounds.wind,
  light_osbrick: music.osbrick,
  light_tibbra: music.spiderboss,
  light_ultra: music.gribbdate,
};

/** The call that this run has earned. */
export function neutral0(): neutralCallRecord {
  const facts = readFacts();
  const k = hasGoneOnKilling() ? chooseDark(facts) : chooseLight(facts);
  // The caller's lines are spread first, so `d`, `k` and `m` set here would win over fields of the
  // same name. `d` is true for `dark_death` alone.
  return { ...calls[k](facts), d: k === 'dark_death', k, m: songs[k] ?? music.ending };
}

// Who phones when it is over, for everybody whose story ends early.
import { music, sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { type Facts, readFacts } from './facts';
import * as gribbs from './gribb';
import type { Call, Caller } from './lines';
import * as nereths from './nereth';
import * as others from './others';

const calls = { ...gribbs, ...nereths, ...others } satisfies Record<string, Caller>;
export type CallKey = keyof typeof calls;

export interface neutralCallRecord extends Call {
  /** Whether it isn't only a message. */
  d: boolean;
  k: CallKey;
  m: KintarDaemon;
}

/** With the star gone, nobody holds the others together. */
function chooseDark({ guards, nereth, osbrick }: Facts): CallKey {
  if (nereth) return guards < 2 ? 'dark_death' : 'dark_nereth';
  if (guards > 1) return 'dark_generic';
  if (guards === 1) return osbrick ? 'dark_tessop_therapy' : 'dark_tessop';
  if (osbrick) return 'dark_tessop_virtual';
  const { kills_wastelands, state_wastelands_morvena } = SAVE.data.n;
  return state_wastelands_morvena !== 0 && kills_wastelands < 16 ? 'dark_purrla' : 'dark_ulmeric';
}

function chooseLight({ dead, guards, morvena, nereth, nerethLies, osbrick, tibbra }: Facts): CallKey {
  const { b, n } = SAVE.data;
  if (b.ubershortcut || world.bad_lizard > 1) return 'dark_aborted';
  if (b.ultrashortcut) return 'light_ultra';
  if (n.exp <= 0 && !nerethLies) return 'light_generic';
  if (nereth) return 'light_nereth';
  if (morvena) return b.w_state_lateleave ? 'light_runaway' : 'light_morvena';
  const dogs = [dead.vesto, dead.lesserdog, dead.dogs, dead.greatdog, dead.fexa];
  if (guards === 5 && !dogs.includes(true)) return 'light_dog';
  if (tibbra) return 'light_tibbra';
  return osbrick ? 'light_osbrick' : 'light_gribb';
}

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
  const k = world.bad_robot ? chooseDark(facts) : chooseLight(facts);
  return { ...calls[k](facts), d: k === 'dark_death', k, m: songs[k] ?? music.ending };
}

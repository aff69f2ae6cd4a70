/*
 * Turns the deaths in the save into an ordered list of text keys. The opening, middle and closing
 * keys are fixed; between them come up to three remarks: the heaviest loss, an even spread over
 * the areas, and a last word on the whole count. Each remark is handled as a bare ending until
 * rollCall puts the prefix back.
 */
import { isKilled, killCount } from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import type { roll } from '../../text/finale/roll';

type Remark = keyof typeof roll;
/**
 * Keys without this prefix become never and drop out of the union, so a mistyped ending in the
 * tables below fails to compile.
 */
type Ending<Key extends Remark> = Key extends `nerethfinal2b2${infer Rest}` ? Rest : never;

/** Nereth's remark on the death of several dogs. The keys' letters: couple, Greatdog, Lesserdog, Vesto. */
const packs: Readonly<Record<string, Ending<Remark>>> = {
  CGLV: 'd',
  GLV: 'u2',
  CLV: 'u1',
  CGV: 'u3',
  CGL: 'u4',
  CG: 'v1',
  GL: 'v2',
  GV: 'v3',
  CL: 'v4',
  CV: 'v5',
  LV: 'v6',
};

/** The loss that weighs most. */
function heaviest(): Ending<Remark> | undefined {
  const { n } = SAVE.data;
  // One value serves for all four states below, which holds only as long as these outcomes share
  // the same number for killed.
  const { killed } = outcome.brumewick_vesto;
  const couple = n.state_brumewick_dogs === killed;
  const greatdog = n.state_brumewick_greatdog === killed;
  const lesserdog = n.state_brumewick_lesserdog === killed;
  const vesto = n.state_brumewick_vesto === killed;
  const fexa = isKilled('foundry_fexa');
  const tibbra = isKilled('foundry_tibbra');
  // The letters must keep the order used in the keys of packs: Greatdog and Vesto give GV, thus
  // v3. A single letter isn't in there and falls through to the single losses.
  const pack = [couple && 'C', greatdog && 'G', lesserdog && 'L', vesto && 'V'].filter(Boolean).join('');
  // A count of 17 gives a, since 10 > 9; 16 gives b.
  if (pack.length === 4 && fexa && tibbra) return killCount() - 7 > 9 ? 'a' : 'b';
  // The order is the ranking, as the first pair that applies wins. A new remark must stand above
  // everything it outweighs.
  const remarks: readonly [boolean, Ending<Remark>][] = [
    [pack in packs, packs[pack]],
    [fexa && tibbra, 'c'],
    [fexa, 'g'],
    [greatdog, 'h'],
    [couple, 'i'],
    [lesserdog, 'j'],
    [vesto, 'k'],
    [tibbra, 'f'],
    [isKilled('foundry_maddummy'), 'e'],
    [isKilled('wastelands_morvena'), 'l'],
    [n.kills_foundry === world.popmax(1), 'm'],
    [n.kills_brumewick === world.popmax(0), 'n'],
    [n.kills_foundry > 1, 'o'],
    [n.kills_brumewick > 1, 'p'],
    [isEven(1), 'q1'],
  ];
  return remarks.find(([applies]) => applies)?.[1];
}

/** Whether exactly that many have died in each of the areas. */
const isEven = (count: number): boolean => {
  const { kills_brumewick, kills_foundry, kills_wastelands } = SAVE.data.n;
  return [kills_brumewick, kills_foundry, kills_wastelands].every(kills => kills === count);
};

/** What Nereth says, one after the other, to a player who has killed. */
export function rollCall(): Remark[] {
  const { kills_wastelands, state_wastelands_morvena } = SAVE.data.n;
  const wasMorvena = state_wastelands_morvena === outcome.wastelands_morvena.killed;
  const wasFarAway = killCount() === kills_wastelands + Number(wasMorvena);
  // One death in each area is left to heaviest, as q1, and five to the last remark, as q5, so no
  // even count is mentioned twice.
  const evenly = ([2, 3, 4] as const).find(isEven);
  const last = isEven(5) ? 'q5' : wasFarAway ? 'r' : killCount() === 1 ? 's' : 't';
  const remarks = [heaviest(), evenly && (`q${evenly}` as const), last] as const;
  return [
    'nerethfinal2b1',
    wasFarAway ? 'nerethfinal2b1b' : 'nerethfinal2b1a',
    'nerethfinal2b2',
    ...remarks.filter(remark => remark !== undefined).map(remark => `nerethfinal2b2${remark}` as const),
    'nerethfinal2b3',
  ];
}

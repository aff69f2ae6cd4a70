/*
 * Runs neutral0 against eighteen hand-made saves and checks who calls and whether slips finds
 * anything in the texts. Each row holds the expected key and two sets of save values, b and n. The
 * test lays 27 shades over a row, one after another, and replaces SAVE.state before it asks for
 * the call. The first three shades must still give the row's key; for the others only the texts
 * are checked.
 */
import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { evening, judged, outcome } from '#game/story';
import { slips } from '../slips.fixture';
import { neutral0 } from '.';

const killed = {
  state_brumewick_dogs: outcome.brumewick_dogs.killed,
  state_brumewick_greatdog: outcome.brumewick_greatdog.killed,
  state_brumewick_lesserdog: outcome.brumewick_lesserdog.killed,
  state_brumewick_vesto: outcome.brumewick_vesto.killed,
  state_foundry_fexa: outcome.foundry_fexa.killed,
};
const palace = { killed_somnard: true, killed_sorvak: true };
const nobody = { ...killed, state_halcyra_royalguards: outcome.halcyra_royalguards.killed };
/**
 * Mixes flags that belong in b with numbers that belong in n. The test writes each of the eight
 * entries into both maps, so it needn't know which map an entry belongs to.
 */
const guards = { ...nobody, ...palace };
const dark = { killed_vexalon: true };
/** The scientist has turned away for good. */
const alone = { bad_lizard: judged.threat, state_halcyra_basekill: -90 };
const gone = {
  exp: 900,
  state_foundry_nereth: outcome.foundry_nereth.killed,
  state_wastelands_morvena: outcome.wastelands_morvena.killed,
};

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

// Some neighbors differ in a single value, the one that moves the call on. With Osbrick killed the
// first row expects dark_tessop, and without that entry the second expects dark_tessop_therapy. In
// the same way kills_wastelands: 16 turns dark_purrla into dark_ulmeric.
test.each<[key: string, b: object, n: object]>([
  [
    'dark_tessop',
    { ...dark, killed_sorvak: true },
    { ...alone, ...gone, ...nobody, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
  ],
  ['dark_tessop_therapy', { ...dark, killed_sorvak: true }, { ...alone, ...gone, ...nobody }],
  ['dark_tessop_virtual', { ...dark, ...palace }, { ...alone, ...gone, ...nobody }],
  [
    'dark_purrla',
    { ...dark, ...palace },
    { ...alone, ...gone, ...nobody, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
  ],
  [
    'dark_ulmeric',
    { ...dark, ...palace },
    { ...alone, ...gone, ...nobody, kills_wastelands: 16, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
  ],
  ['dark_generic', dark, { ...alone, ...gone }],
  ['dark_death', { ...dark, ...palace }, { ...alone, ...nobody }],
  ['dark_nereth', dark, { ...alone }],
  ['dark_aborted', { ubershortcut: true, ultrashortcut: true }, {}],
  ['light_ultra', { ultrashortcut: true }, {}],
  ['light_dog', palace, { ...gone, state_halcyra_royalguards: outcome.halcyra_royalguards.killed }],
  [
    'light_gribb',
    {},
    {
      ...gone,
      state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
      state_foundry_tibbra: outcome.foundry_tibbra.killed,
    },
  ],
  ['light_osbrick', {}, { ...gone, state_foundry_tibbra: outcome.foundry_tibbra.killed }],
  ['light_tibbra', {}, gone],
  ['light_runaway', { w_state_lateleave: true }, { state_foundry_nereth: outcome.foundry_nereth.leftLying }],
  ['light_morvena', {}, { exp: 10, state_foundry_nereth: outcome.foundry_nereth.killed }],
  ['light_nereth', {}, { exp: 10 }],
  ['light_generic', {}, {}],
])('%s', (key, b, n) => {
  // The dogs' outcome numbers stand in for all the other guards, too. New shades belong after the
  // third, because the loop below goes by position.
  const { bullied, fetched, spared } = outcome.brumewick_dogs;
  // What they say depends on how feared the player is, and on who is missing.
  const shades: { b?: object; n?: object }[] = [
    {},
    { n: { bully: 40 } },
    { n: { kills: 25, kills_brumewick: 12, kills_halcyra: 13, plot_date: evening.doorOpen } },
    { b: { nereth_respecc: true }, n: { state_foundry_nereth: outcome.foundry_nereth.killed } },
    { b: { f_state_bimm_betray: true, flirt_osbrick: true }, n: { plot_date: evening.captainEnd } },
    { b: { killed_vexalon: true }, n: { state_foundry_nereth: outcome.foundry_nereth.leftLying } },
    { n: { state_brumewick_osbrick: outcome.brumewick_osbrick.killed } },
    { n: { state_wastelands_morvena: outcome.wastelands_morvena.killed } },
    { b: palace, n: { state_halcyra_royalguards: outcome.halcyra_royalguards.killed } },
    ...[fetched, bullied].map(state => ({ n: Object.fromEntries(Object.keys(killed).map(guard => [guard, state])) })),
    ...Object.entries(guards).flatMap(([guard, end]) => [
      { b: { [guard]: end }, n: { [guard]: end } },
      { b: { ...palace, [guard]: false }, n: { ...nobody, [guard]: spared } },
    ]),
  ];
  for (const [index, shade] of shades.entries()) {
    // The shade is spread last and wins over the row, but keys it doesn't name stay: the third
    // shade sets kills to 25 and leaves a row's kills_wastelands at 16. Both maps are built anew,
    // so no shade leaks into the next.
    SAVE.state = { b: { ...b, ...shade.b }, n: { ...n, ...shade.n } };
    const call = neutral0();
    // With others missing, others may call.
    if (index < 3) expect(call.k).toBe(key);
    expect(slips({ a: call.a, b: call.b })).toEqual([]);
  }
});

// The archive plays back what it has kept: the tunes of the areas, all on one grid of sixteen beats, so that a walk from
// one memory to the next never stumbles. Every copy is a little worn.
import type { Score, Section } from '../score/score';
import { backwards, stretched } from '../score/tune';
import { dust, echoStep, farLamp, highWalk, lamps, strandedStep, works } from './themes';

const worn = { beats: 4, level: -4, tape: { bits: 6, cents: 6 }, room: { seconds: 2.2, level: 1.2 } } as const;

/** Four bars of a memory: pads hold the chords, a figure keeps the grid. */
const kept = (chords: string, figure: string, tunes: Section['tunes'] = {}, more: Section = { chords }): Section => ({
  drums: { tick: 'x...x...' },
  ...more,
  chords,
  tunes,
  figures: { pad: '=x', grid: figure, ...more.figures },
});

const voices = {
  grid: { on: 'glass', octaves: -1, level: -1 },
  lead: { echo: 0.35 },
  far: { on: 'reed', level: -3 },
  last: { on: 'bell' },
} as const;

/** The first three memories come back at the end, on something that rings. */
const recalled = (...sections: Section[]): Section[] => [
  ...sections,
  ...sections.slice(0, 3).map(({ tunes: { lead, ...others } = {}, ...section }) => ({
    ...section,
    tunes: lead ? { last: lead, ...others } : others,
  })),
];
const pulse: Section = { chords: '', figures: { tri: '1..1..1.' }, drums: { thud: 'x..x..x.', tick: 'x.x.x.x.' } };

/** The hub: weightless, cold, and somebody hums the title far away. */
export const amArchive: Score = {
  ...worn,
  tonic: 'C',
  voices,
  sections: recalled(
    kept('i | % | bVII | %', 'a.c.b.d.'),
    kept('i | bIII | IV | v', 'a.c.b.d.', { lead: farLamp.call, far: "-:8 | -:4 2 4 b7:2 | -:8 | -:4 2 4 1':2" }),
    kept('i | bIII | v | v', 'a.c.b.d.', { lead: farLamp.answer }),
    kept('bVI | % | bVII | %', 'd.b.c.a.', { far: "1':8 | b3':8 | 2':8 | b7:8" }),
    kept('i | bIII | IV | v', 'abcdcbcd', { lead: farLamp.call }, pulse),
    kept('i | bIII | bVII | i', 'abcdcbcd', { lead: farLamp.home, far: "1':8 | b7:8 | b7:8 | 5:8" }, pulse),
    kept('bIII | IV | IV | v', 'abcdcbcd', { far: farLamp.away }, pulse),
    kept(
      'i | % | bVII | %',
      'a.c.b.d.',
      { lead: '5:8 | -:8 | 4:8 | -:8', far: '-:8 | -:4 1 b3 5:2 | -:8 | -:4 2 4 b7:2' },
      pulse,
    ),
  ),
};

/** The memory of the Outlands: old stone in a new light. */
export const amOutlandsArchive: Score = {
  ...worn,
  tonic: 'A',
  voices: { ...voices, grid: { on: 'pluck' } },
  sections: recalled(
    kept('i | IV i | bVII bIII | v', '1.5.8.5.', { lead: `${dust.call} | ${dust.answer}` }),
    kept('i | IV i | IV bVII | v i', '1.5.8.5.', { lead: `${dust.call} | ${dust.close}` }),
    kept('i | IV | i | v', 'a.b.d.c.', { far: stretched(dust.call, 2) }, pulse),
    kept('IV | ii | bIII | v', 'a.b.d.c.', { lead: dust.away }, pulse),
    kept('i | IV | i | v', 'a.b.d.c.', { far: stretched(dust.answer, 2) }, pulse),
    kept(
      'i | IV i | bVII bIII | v',
      'abdcabdc',
      { lead: `${dust.call} | ${dust.answer}`, far: "1':8 | 6:4 5:4 | 4:4 5:4 | 2:8" },
      pulse,
    ),
    kept(
      'i | IV i | IV bVII | v i',
      'abdcabdc',
      { lead: `${dust.call} | ${dust.close}`, far: "1':8 | 6:4 5:4 | 6:4 4:4 | 2:4 1:4" },
      pulse,
    ),
    kept('i | % | v | %', '1.5.8.5.', { lead: '-:8 | -:8 | -:4 5:2 b7:2 | 5:8' }, pulse),
  ),
};

/** The memory of Brumewick: lamps through glass. */
export const amBrumewickArchive: Score = {
  ...worn,
  tonic: 'E',
  voices: { ...voices, grid: { on: 'musicbox', octaves: -1, level: -1 } },
  sections: recalled(
    kept('I | vi I | IV | I V', 'd.b.c.b.'),
    kept('I | vi I | IV | I V', 'd.b.c.b.', { lead: `${lamps.call} | ${lamps.answer}` }),
    kept('I | vi I | ii V | I', 'd.b.c.b.', { lead: `${lamps.call} | ${lamps.close}` }),
    kept('vi | iii | ii | V', 'a.d.b.c.', { far: lamps.away }, pulse),
    kept(
      'vi | iii | IV | V',
      'a.d.b.c.',
      { lead: "6:2 7 1':3 6 5 | _:3 3 5:4 | 4:2 6:2 1':4 | 7:8", far: '3:8 | 7,:8 | 6,:8 | 2:8' },
      pulse,
    ),
    kept(
      'I | vi I | IV | I V',
      'abcdbcdb',
      { lead: `${lamps.call} | ${lamps.answer}`, far: '3:8 | 1:4 3:4 | 1:8 | 3:4 2:4' },
      pulse,
    ),
    kept('I | vi I | ii V | I', 'abcdbcdb', { lead: `${lamps.call} | ${lamps.close}` }, pulse),
    kept('IV | V/4 | I | %', 'd...b...', { far: "1':8 | 7:8 | 5:8 | -:8" }),
  ),
};

/** The memory of the Foundry: clockwork in glass, whose fifth beat was lost when it was copied. */
export const amFactoryArchive: Score = {
  ...worn,
  tonic: 'C',
  voices: { ...voices, grid: { on: 'anvil', level: -3 } },
  sections: recalled(
    kept('i | % | bVI | v', '1..1..5.', { lead: `${works.inFour} | -:8 | b6 b6 5:2 4 b3 4:2 | -:8` }),
    kept(
      'i | % | bVI | v',
      '1..1..5.',
      { lead: `${works.inFour} | 1 1 5,:2 b3 4 5:2 | b6 b6 5:2 4 b3 4:2 | 5:8` },
      pulse,
    ),
    kept(
      'bIII | bVII | iv | v',
      '1..1..5.',
      { far: "5:2 b7 5:3 b3 4 | _:3 5 4:2 2:2 | b6:3 1' b6:2 4:2 | 5:8" },
      pulse,
    ),
    kept(
      'i | % | bVI | v',
      '1.1.1.1.',
      { lead: `${works.inFour} | 1 1 5,:2 b3 4 5:2 | b6 b6 5:2 4 b3 4:2 | 5:8`, far: "1':8 | -:8 | b3':8 | 2':8" },
      pulse,
    ),
    kept('bVI | bVII | i | %', '1...5...', { far: "b3':4 1':4 | 2':4 b7:4 | 1':8 | -:8" }),
    kept('bVI | bVII | bIII | v', '1...5...', { far: "b3':4 1':4 | 2':4 4':4 | b3':4 b7:4 | 2':8" }),
    kept(
      'i | % | iv | v',
      '1..1..5.',
      { lead: "1' 1' 5:2 b3' 2' b7:2 | 1' 1' 5:2 b3' 4' 5':2 | 4' 4' 1':2 b6 5 4 5 | _:8" },
      pulse,
    ),
    kept('i | % | % | %', '1..1..5.', { lead: `${works.inFour} | -:8 | ${works.inFour} | -:8` }),
  ),
};

/** The memory of the inhabited part of the Foundry: a far supper. */
export const amFactoryquietArchive: Score = {
  ...worn,
  tonic: 'Eb',
  voices: { ...voices, grid: { on: 'keys' } },
  sections: recalled(
    kept('I | IV | I | V', 'a.cb.c.b', { lead: "1 1 5,:2 3 2 7,:2 | 1 1 4:2 6 5 4:2 | 1' 1' 5:2 3 2 1 2 | _:8" }),
    kept('I | IV | V | I', 'a.cb.c.b', { lead: '1 1 5,:2 3 2 7,:2 | 1 1 4:2 6 5 4:2 | 7 7 5:2 4 3 2 1 | _:8' }),
    kept('vi | iii | IV | V', 'a.cb.c.b', { far: "6:2 7 1':3 3' 7 | _:3 6 5:2 3:2 | 6:3 5 4:2 1':2 | 2':8" }, pulse),
    kept(
      'vi | iii | IV | V',
      'a.cb.c.b',
      { far: "6:3 7:3 1' 3' | 5':3 3' 7:2 5 6 | _:3 1' 4':2 1':2 | 7:8", lead: "-:8 | -:8 | -:8 | -:4 5 7 2':2" },
      pulse,
    ),
    kept('I | I7 | IV | iv', 'a...c...', { lead: '5:8 | b7:8 | 6:8 | b6:8' }),
    kept('I | V | I | V', 'a...c...', { lead: '5:4 3:4 | 2:8 | 3:4 1:4 | 7,:8' }),
    kept(
      'I | IV | V | I',
      'abcbdbcb',
      { lead: '1 1 5,:2 3 2 7,:2 | 1 1 4:2 6 5 4:2 | 7 7 5:2 4 3 2 1 | _:8', far: "3':8 | 4':8 | 2':8 | 1':8" },
      pulse,
    ),
    kept('IV | iv | I | I', 'a...c...', { far: "1':8 | b6:8 | 5:8 | -:8" }),
  ),
};

/** The memory of Halcyra: bright air without a floor. */
export const amHalcyraArchive: Score = {
  ...worn,
  tonic: 'Ab',
  voices,
  sections: recalled(
    kept(
      'Imaj7 | vi II | vi7 | V I',
      'acbdacbd',
      { lead: `${highWalk.call} | ${highWalk.answer}` },
      { chords: '', drums: { tick: '..x...x.' } },
    ),
    kept(
      'Imaj7 | vi II | vi7 | V I',
      'acbdacbd',
      { lead: `${highWalk.call} | ${highWalk.answer}`, far: '3:8 | 1:4 2:4 | 3:8 | 2:4 1:4' },
      pulse,
    ),
    kept('II/1 | Imaj7 | II/1 | Imaj7', 'd.c.b.a.', { far: "2':8 | 7:8 | 6:8 | 5:8" }),
    kept('V | I/3 | IV | V', 'a.c.b.d.', { lead: highWalk.away }, pulse),
    kept(
      'V | I/3 | II7 | V',
      'a.c.b.d.',
      { lead: "2':2 1' 7:3 5 3' | _:3 5' 3':4 | 2':3 1' 6:2 #4:2 | 5:8", far: '7,:8 | 1:8 | 2:8 | 2:8' },
      pulse,
    ),
    kept('II/1 | Imaj7 | II/1 | Imaj7', 'd.c.b.a.', { far: "#4':8 | 5':8 | 6:8 | 7:8" }),
    kept(
      'Imaj7 | vi II | IV V | I',
      'acbdacbd',
      { lead: "3 5 7:2 2':2 7:2 | 6 5 3:2 #4:2 6:2 | 1' 6 4:2 7 5 2 3 | _:8" },
      pulse,
    ),
    kept('Imaj7 | % | II/1 | %', 'a.c.b.d.', { lead: '-:4 7:4 | -:8 | -:4 6:4 | -:8' }, pulse),
  ),
};

// The ghost's machine: 1 is a kick, 2 a snare, 3 both. One sign is a sixteenth, one line two bars.
const machine =
  '10002000300000200010300030002020' +
  '10002000300022200010300030203020' +
  '10002000300000200010302230002020' +
  '10002000300022200030301030203220';

/** What the machine plays from one bar on; bullets jump to the same table. */
function beat(first: number, bars: number, thin = false): Section['drums'] {
  const word = (bar: number, codes: string, sparse: boolean) =>
    Array.from({ length: 16 }, (_, i) => {
      const code = machine[(bar * 16 + i) % machine.length];
      return codes.includes(code) && (!sparse || i === 8) ? 'x' : '.';
    }).join('');
  const words = (codes: string, sparse: boolean) =>
    Array.from({ length: bars }, (_, n) => word(first + n, codes, sparse)).join(' ');
  return { kick: words('13', false), snare: words('23', thin), hat: thin ? 'x...x...' : 'x.o.x.o.x.o.x.o.' };
}

const floating = '5:4 b3:2 2:2 | 1:6 -:2 | - 4:3 b3:2 1:2 | b7,:8';
const swap = 'i7 | % | bVImaj7 | %';

/** Fights in the archive: driven, glitchy, and exact to the sixteenth, since all bullets follow it. */
export const amAmalgam: Score = {
  tonic: 'G',
  beats: 4,
  tape: { bits: 6, cents: 6 },
  voices: {
    lead: { on: 'theremin', echo: 0.25 },
    arp: { on: 'keys', level: 1 },
    hum: { on: 'choir', octaves: -1, level: 2 },
    spots: { on: 'glass', level: -4, echo: 0.3 },
  },
  sections: [
    { beats: 1, chords: 'v', drums: { kick: 'xxxx', snare: 'xxxx' } },
    { chords: `${swap} | ${swap}`, figures: { bass: '1..1..1.1..1..5.', arp: 'a..b..c.b..a..b.' }, drums: beat(0, 8) },
    {
      chords: `${swap} | ${swap}`,
      tunes: {
        lead: `${floating} | 5:4 b3:2 2:2 | 1:4 5:3 1' | _:4 b7:2 5:2 | b6:8`,
        spots: "-:8 | -:5 5 b3 1 | -:8 | -:4 1 b3 5:2 | -:8 | -:8 | -:8 | -:2 1' b7 1' b3':3",
      },
      figures: { bass: '1..1..1.1..1..5.', arp: 'a..b..c.b..a..b.' },
      drums: beat(8, 8),
    },
    {
      chords: `${swap} | ${swap}`,
      tunes: {
        hum: "b3':8 | 2':4 1':4 | _:8 | b7:4 b6:4 | b3':8 | 4':4 5':4 | _:4 b3':4 | 1':8",
        spots: "-:4 b3' 5' b7':2 | -:8 | -:4 b3' 1' b6:2 | -:8 | -:4 b3' 5' b7':2 | -:8 | -:8 | - b3' 5' b3' 1':4",
      },
      figures: { bass: '1.11..1.1.11..5.', arp: 'abcbabcbabcbabcb' },
      drums: beat(16, 8),
    },
    {
      chords: `${swap} | i7 | % | bVImaj7`,
      tunes: {
        lead: "5':4 b3':2 2':2 | 1':6 -:2 | - 4':3 b3':2 1':2 | b7:8 | 5':4 b3':2 2':2 | 1':4 5:3 1' | _:4 b7:2 5:2",
      },
      seconds: { hum: 'lead' },
      figures: { bass: '1.11..1.1.11..5.', arp: 'abcbabcbabcbabcb' },
      drums: beat(24, 7),
    },
    // He looks up: one bar without ground.
    { chords: 'v7', tunes: { lead: '2 4 b7 2 4 b7 2:2' }, drums: beat(31, 1), still: true },
    {
      chords: 'bVII | % | bVImaj7 | % | bVII | % | i7 | v7',
      tunes: {
        lead: "4':3 2' b7:4 | 2':3 b7 4:4 | b3':3 1' b6:4 | _:3 1' 5:4 | 4':3 2' b7:4 | 2':3 4' b7':3 5' | _:4 b3':4 | 4':4 2':4",
      },
      figures: { bass: '1.11..1.1.11..5.', arp: 'abcbdbcbabcbdbcb', strings: '=x' },
      drums: beat(32, 8),
    },
    // Somebody in the first row knows it, too.
    {
      chords: 'iv7 | % | i7 | % | iv7 | % | i7 | %',
      tunes: {
        hum: "1':3 b7 b6:2 4:2 | - b3:3 4:4 | 5:4 b3:2 2:2 | 1:6 -:2 | b6:3 1' 4':2 1':2 | - b3':3 4':4 | 5':4 b3':2 2':2 | 1':6 -:2",
        spots: "-:8 | -:8 | -:8 | -:4 1' b3' 5':2 | -:8 | -:8 | -:8 | -:4 b3' 1' 5:2",
      },
      seconds: { lead: 'hum' },
      figures: { bass: '1.11..1.1.11..5.', arp: 'abcbdbcbabcbdbcb' },
      drums: beat(40, 8),
    },
    {
      chords: 'i7 | % | bVImaj7 | % | i7 | % | v7',
      tunes: { hum: `${floating} | 5:4 b3:2 2:2 | 1:8 | 2:8` },
      figures: { arp: 'a..b..c.b..a..b.' },
      drums: beat(48, 7, true),
    },
    { chords: 'v7', figures: { arp: 'a..b..c.b..a..b.' }, force: [0.9, 0.5] },
  ],
};

/**
 * The slot selector, the storyteller behind the game, and the last look out of the hangar: a burnt page, read from the
 * last word to the first. Mostly heard so slowly that one note fills a breath.
 */
export const amRedacted: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  tape: { bits: 6, cents: 12 },
  room: { seconds: 2.8, level: 1.4 },
  voices: {
    page: { on: 'lead', octaves: 1 },
    ash: { on: 'bell', octaves: 2, level: -5 },
    pad: { octaves: 2 },
  },
  sections: [
    { chords: 'v | IV | bVII | i', tunes: { page: backwards(farLamp.call) }, figures: { pad: '=x' } },
    {
      chords: 'i | bVII | bIII | i',
      tunes: { page: backwards(farLamp.home), ash: '-:4 5:4 | -:8 | -:4 b7:4 | -:8' },
      figures: { pad: '=x' },
    },
    { chords: 'bII/1 | i', tunes: { ash: 'b6:4 4:4 | 5:8' }, figures: { pad: '=x' } },
  ],
};

const echoing = {
  tonic: 'G',
  beats: 4,
  level: -4,
  tape: { bits: 7, cents: 6 },
  room: { seconds: 3, level: 1.5 },
} as const;

/** Veyra's theme: somebody walks like the player, one step late. */
export const amVeyra: Score = {
  ...echoing,
  voices: { step: { on: 'keys' }, late: { on: 'lead', octaves: -1, level: -3 } },
  sections: [
    {
      chords: 'i | iv | iv i',
      tunes: { step: `${echoStep} | -:8`, late: '-:8 | b3:4 -:4 | 4:4 2:2 1:2' },
      figures: { pad: '=x' },
    },
    {
      chords: 'bVI | iv | i',
      tunes: { step: 'b3:8 | b6:4 5:2 4:2 | 5:8', late: '-:8 | 1:8 | b3:4 2:2 1:2' },
      figures: { pad: '=x' },
    },
    {
      chords: 'bVI | v | i',
      tunes: { step: "1':8 | b7:4 4:2 2:2 | 1:8", late: '-:8 | 5:8 | b3:8' },
      figures: { pad: '=x' },
    },
  ],
};

/**
 * Veyra's theme when a call in the dark interrupts the fight with Morvena, and in a memory near the end: the echo
 * answers, and this time it doesn't repeat what was said.
 */
export const amVeyracutscene: Score = {
  ...echoing,
  voices: { step: { on: 'keys' }, late: { on: 'lead', octaves: -1, level: -1 } },
  sections: [
    {
      chords: 'i | iv | bVII | bIII',
      tunes: { step: 'b3:4 -:4 | 4:2 2:2 1:4 | - 4:3 -:4 | 5:2 4:2 b3:4', late: '-:4 b3:4 | -:8 | -:4 4:4 | -:8' },
      figures: { pad: '=x' },
    },
    {
      chords: 'bVI | iv | i | V',
      tunes: { step: "b3:4 -:4 | 4:2 b6:2 1':4 | b3':4 -:4 | 2':8", late: "-:4 1':4 | -:8 | -:4 5:4 | 7:8" },
      figures: { pad: '=x' },
    },
    {
      chords: 'bVI | bVII | i | IV',
      tunes: {
        late: "b3':4 1':2 b7:2 | 2':4 4:4 | b3:8 | 6:8",
        step: "-:4 b6 1' b3':2 | -:4 b7 2' 4':2 | 5:8 | -:4 1':4",
      },
      figures: { pad: '=x', sub: '1-------' },
      force: [1, 0.85],
    },
  ],
};

/**
 * The last words near the end, and the heart that opens: two steps together. The bell strikes after 2, 7, 10, 15, 17
 * and 22 seconds, mostly when something is said or the heart changes.
 */
export const amVeyrafinal: Score = {
  tonic: 'G',
  beats: 4,
  level: -2,
  room: { seconds: 3, level: 1.4 },
  voices: {
    bell: { level: 1 },
    step: { on: 'lead', level: 1 },
    late: { on: 'keys' },
    choir: { level: 2 },
  },
  sections: [
    { beats: 2, chords: 'i', figures: { pad: '=x' }, force: 0.7 },
    {
      beats: 5,
      chords: 'bVI',
      tunes: { bell: 'b3:10', late: '-:2 b3:4 4:2 b3:2' },
      figures: { pad: '=x' },
      force: 0.8,
    },
    { beats: 3, chords: 'iv', tunes: { bell: '1:6', late: '1:6' }, figures: { pad: '=x' }, force: 0.8 },
    {
      beats: 5,
      chords: 'bIII',
      tunes: { bell: '5:10', step: '-:2 1 2 4:2 b3:4' },
      figures: { pad: '=x', choir: '=x' },
      force: 0.9,
    },
    { beats: 2, chords: 'bVII', tunes: { bell: '2:4', step: '1 2 b7,:2' }, figures: { pad: '=x', choir: '=x' } },
    {
      beats: 5,
      chords: 'IV',
      tunes: { bell: "1':10", step: "4:4 6:2 1':4" },
      figures: { strings: '=x', choir: '=x', sub: '1---------' },
    },
    {
      chords: 'I | bVII I | IV',
      tunes: {
        bell: "5':8 | -:8 | 1':8",
        step: `${strandedStep.call} | 4:2 6:2 1':4`,
        late: `${strandedStep.call} | 1:8`,
      },
      seconds: { strings: 'step' },
      figures: { choir: '=x', sub: '1-------' },
    },
    { beats: 2, chords: 'I', tunes: { step: "3':4", bell: "5':4" }, figures: { pad: '=x' }, force: 0.6 },
  ],
};

// The opera, its empty twin, and two knights who only get one bar each.
import type { Score, Section } from '../score/score';

/** Line A is sung on beats 1 to 5, line B on 8 to 14; between them the orchestra holds its breath. */
const sung = (a: string, b: string) => `${a} -:4 ${b} -:4`;

/** Eight pairs of lines. `staging` says what else is different in each of them. */
const aria = (accompaniment: Section, staging: readonly Partial<Section>[] = []): Section[] => {
  const part = (chords: string, a: string, b: string): Section => ({
    ...accompaniment,
    chords,
    tunes: { singer: sung(a, b) },
  });
  return [
    part('i iv | i iv | bVII | bIII', "5:2 ~1':3 b7 b6:2 5:2", '4:2 5:2 b7:3 b6 5:2 b3:4'),
    part('bVI | iv | V | V7', 'b3:2 b6:3 5 4:2 1:2', '4:2 5:2 7:3 b6 5:2 7:4'),
    part('i | iv | bVII | bIII', "5:2 ~b3':3 2' 1':2 b6:2", "2':2 1':2 b7:3 5 b7:2 b3':4"),
    part('bVI | iv | V7 | i', "1':2 b6:3 b3 b6:2 4:2", 'b6:2 5:2 4:3 2 7,:2 1:4'),
    part('bVI | bVII | i | i', "b3':2 1':3 b6 1':2 2':2", "4':2 2':2 b3':3 1' 5:2 1':4"),
    part('bVI | bVII | V | V7', "b3':2 b6':3 5' 4':2 2':2", "4':2 2':2 5':3 4' 2':2 7:4"),
    // How it began, as high as it goes.
    part('i iv | i iv | bVII | bIII', "5':2 ~1'':3 b7' b6':2 5':2", "4':2 5':2 b7':3 b6' 5':2 b3':4"),
    part('bVI | bII | V7 | i', "1':2 b3':3 1' b6:2 b2':2", "b6:2 4:2 2':3 7 4:2 1':4"),
  ].map((section, n) => ({ ...section, ...staging[n], tunes: { ...section.tunes, ...staging[n]?.tunes } }));
};

const quiet: Partial<Section> = {
  figures: { bass: '1--.5-1-', keys: 'a.bcd.cb' },
  drums: { thud: 'x.......' },
};
const storm: Partial<Section> = {
  figures: { bass: '1.1.1.5.', bows: 'aaaabbbbccccbbbb', strings: '=x' },
  drums: { floor: 'x..x..x.', snare: '..o...oo' },
};

/**
 * A grand tragic duet about a dungeon with very good catering. One voice begins, the orchestra answers at the end of each
 * pair of lines, a storm comes up in the cellar, and from then on there are two.
 */
export const amOpera: Score = {
  tonic: 'Ab',
  beats: 4,
  room: { seconds: 2, level: 1.2 },
  voices: {
    singer: { on: 'choir', octaves: -1, level: 3 },
    other: { on: 'talkbox', octaves: -1, level: 1 },
    flute: { level: -2 },
    horn: { octaves: -1, level: -2 },
    strings: { level: 1 },
  },
  sections: [
    {
      chords: 'i | iv | V7 | i',
      tunes: { strings: "5:4 1':2 b3':2 | 4':3 b3' 1':2 b6:2 | 2':4 7:4 | 1':8" },
      figures: { bass: '1--.5-1-', keys: 'a.bcd.cb' },
    },
    {
      chords: 'bVI | bII | V | V7',
      tunes: { strings: "b6:4 1':2 b3':2 | 4':3 b2' b6:4 | 7:3 1' 2':4 | 5':8" },
      figures: { bass: '1--.5-1-', keys: 'a.bcd.cb' },
      drums: { swell: '........ ........ ........ x-------' },
    },
    ...aria(
      {
        chords: '',
        figures: { bass: '1--.5-1-', keys: 'a.bcd.cb', strings: '=x' },
        drums: { thud: 'x.....x.', brush: '..x...x.' },
      },
      [
        { ...quiet, tunes: { flute: "-:28 b7 b3' 5':2" } },
        { ...quiet, tunes: { flute: "-:28 5 7 2':2" } },
        { tunes: { flute: "-:28 b3' 5' b7':2" } },
        { tunes: { flute: "-:28 1' b3' 5':2" } },
        { ...storm, tunes: { horn: "-:28 5 1' b3':2" } },
        { ...storm, tunes: { horn: "-:28 7 2' 5':2" }, force: [1, 1.15] },
        { seconds: { other: 'singer' }, drums: { kick: 'x.....x.', snare: '..x...x.', crash: 'x... .... .... ....' } },
        { seconds: { other: 'singer' }, force: [1, 0.85] },
      ],
    ),
    {
      chords: 'iv | bII | V7 | i | bVI | i',
      tunes: {
        singer: 'b6:4 4:4 | b6:4 4:4 | 2:4 7,:4 | 1:8 | -:8 | -:8',
        flute: "1':8 | b2':8 | 7:8 | b3':8 | 1':8 | 5:8",
      },
      figures: { keys: 'a.b.c.b. a.b.c.b. a.b.c.b. a.b.c.b. x------- x-------' },
      force: [0.85, 0.5],
    },
  ],
};

/** The opera on the dark route: the same song to an empty house. */
export const amOperaAlt: Score = {
  tonic: 'F',
  beats: 4,
  level: -4,
  room: { seconds: 3.5, level: 1.8 },
  voices: { singer: { on: 'flute', level: 2 }, piano: { octaves: -1, level: 3 } },
  sections: [
    { chords: 'i | iv | V7 | i', tunes: { piano: '-:8 | -:8 | 2:4 7,:4 | 1:8' }, figures: { pad: '=x' } },
    { chords: 'bVI | bII | V | V7', tunes: { piano: 'b3:4 b6,:4 | 4:4 b2:4 | 7,:8 | -:8' }, figures: { pad: '=x' } },
    ...aria({ chords: '', figures: { piano: 'a...c... b.......', sub: '1-------' } }, [
      {},
      {},
      { figures: { pad: '=x', sub: '1-------' } },
      { figures: { pad: '=x', piano: '....a...' } },
      // The place at which two would have sung.
      { figures: { piano: '1...5...' }, force: 0.8 },
      { figures: { piano: '1...5...', pad: '=x' }, force: [0.8, 1] },
    ]),
    {
      chords: 'iv | bII | V7 | i | i | i',
      tunes: { singer: 'b6:4 4:4 | 4:8 | 2:8 | 1:8 | -:8 | -:8' },
      figures: { pad: '=x' },
      force: [0.8, 0.4],
    },
  ],
};

/** Before Somnard appears: an armor yawns. */
export const amSomnardSting: Score = {
  tonic: 'F',
  beats: 4,
  room: { seconds: 2 },
  sections: [
    {
      chords: 'i',
      tunes: { brass: '1 b3 b2 1 - 1,:3' },
      figures: { pad: '=x', sub: '1-------' },
      drums: { floor: 'x....x..' },
    },
  ],
};

/** Before Sorvak appears: a cape snaps. */
export const amSorvakSting: Score = {
  tonic: 'Ab',
  beats: 4,
  room: { seconds: 2 },
  sections: [
    {
      chords: 'i',
      tunes: { bell: "5:.5 b6:.5 7:.5 2':.5 b3':1 1':5" },
      figures: { strings: '....x---' },
      drums: { crash: '..x.', snare: 'xxxx....' },
    },
  ],
};

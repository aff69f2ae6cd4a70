// The Foundry: works that go on making parts for ships nobody will fly again, and people who live between the machines.
import type { Score, Section } from '../score/score';
import { inMajor, remains } from '../score/tune';
import { beats, crashFirst, grooves } from './grooves';
import { works } from './themes';

/** The whole round of the works: four bars of five beats. */
const round = `${works.call} | ${works.answer} | ${works.third} | ${works.close}`;

/**
 * Two bars of bass, split by the space: ten marks each, two for every one of the five beats. They
 * differ in the ninth mark, 3 in the first bar and 5 in the second, so a section of four bars goes
 * through the pair twice. It has a name of its own because the first section of amFactory replaces
 * the figures of the shift, and has to put the same bass back by hand.
 */
const chain = '1..1..v.3. 1..1..v.5.';
/**
 * The working machine, spread into sections of amFactory. Organ and kick strike together on marks
 * 1 and 7, which are beats 1 and 4, so the five beats fall into three and two; the hat on marks 3,
 * 5 and 9 takes beats 2, 3 and 5. Move one of them and the others have to follow. Don't mix up
 * this constant with the field of the same name: "...shift" copies these keys, while "shift: 3"
 * sets a number on a section.
 */
const shift: Section = {
  chords: 'i | bIII | bVI | v i',
  figures: { organ: 'x.....x...', tri: chain, pluck: 'a.b.c.b.c.' },
  drums: { kick: 'x.....x...', hat: '..x.x...x.' },
  still: true,
};

/** The belt stands for four bars, and one hears how large the hall is. */
const stopped: Section = {
  chords: 'bIII | bVII | iv | v',
  figures: { organ: '=x', tri: '1.....3...', pluck: 'a.b.c.b.c.' },
  drums: { hat: '..x.x...x.', rim: '......x...' },
  still: true,
};
/**
 * A tune for the chords of the stopped belt. The worker plays it over that section, and later the
 * horn plays it over the running machine, which is why that section borrows stopped.chords in
 * place of its own. Each bar adds up to ten units, and a note without a length counts one: "4:3 5
 * 4:2 2:3 b6" is 3+1+2+3+1. The "_:3" that opens the third bar takes up time as a note does, so it
 * belongs in the sum.
 */
const hall = "5:3 b7 5:2 b3:4 | 4:3 5 4:2 2:3 b6 | _:3 1' b6:2 4:4 | 5:4 4:2 2:2 b7,:2";

/**
 * Built on the shift, from which it keeps the three figures. The drums are replaced as a whole, so
 * the kick and hat of the shift don't sound underneath. The new kick on marks 1, 4 and 7 meets the
 * first three strokes of the chain, where the old one left out the fourth mark. The spread brings
 * "still: true" along, so false has to be written out after it; dropping that line would quietly
 * turn it back on.
 */
const everybody: Section = {
  ...shift,
  players: 'all',
  chords: 'i | bVI | iv | v',
  drums: { kick: 'x..x..x...', clap: '....x....x', hat: 'x.x.x.x.x.' },
  still: false,
};
/**
 * The tune for the chords of everybody, four bars of ten units: the last is "_:6 5,:4", 6+4. First
 * the worker leads and the strings second it, then the horn leads and the worker seconds. An entry
 * in seconds names a voice that has a tune in the same section, so whoever hands this tune to
 * another voice has to change that name as well.
 */
const together = "1 1 5:2 b3' 2' 1':2 b7:2 | 1' 1' b6:2 b3' 1' b6:2 4:2 | b6 b6 5:2 4 b3 4:2 2 5 | _:6 5,:4";

/** The Foundry: clockwork in the dark. Dark rooms slow and muffle it, so the tune stays in the middle. */
export const amFactory: Score = {
  tonic: 'C',
  beats: 5,
  level: -3.5,
  voices: {
    horn: { on: 'brass', level: 1 },
    anvil: { level: 1 },
    worker: { on: 'organ', level: 1 },
    organ: { hold: 0.5 },
    stove: { on: 'keys', level: 1 },
  },
  sections: [
    {
      ...shift,
      chords: 'i | i | bVI | v',
      tunes: { anvil: round },
      figures: { tri: chain, pluck: 'a.b.c.b.c.' },
      force: 0.9,
    },
    // The machine has been listening.
    { ...shift, tunes: { worker: round, anvil: "-:10 | -:10 | -:10 | -:6 1' 1' 5:2" } },
    { ...stopped, tunes: { worker: hall, anvil: "-:10 | -:10 | 1':2 -:8 | 2':2 -:4 5:2 -:2" } },
    { ...everybody, tunes: { worker: together }, seconds: { strings: 'worker' } },
    { ...shift, tunes: { horn: round }, force: 0.95 },
    // Through a grating one hears that somebody has put the soup on.
    {
      shift: 3,
      chords: 'I | IV | I | V',
      tunes: { stove: inMajor(`${works.call} | 1 1 4:2 6 5 4:2 6:2 | 1' 1' 5:2 3 2 1:2 5:2 | 2:6 5,:4`) },
      figures: { pluck: '1..x..5.x.', tri: '1-----5---' },
      drums: { hat: '..x.x...x.' },
      still: true,
    },
    {
      ...shift,
      chords: stopped.chords,
      tunes: { horn: hall, stove: "-:10 | -:10 | -:5 b6' 1'' b6' 4':2 | -:6 2' 4' 5':2" },
    },
    {
      ...everybody,
      tunes: { horn: together, anvil: "1':4 -:6 | 1':4 -:6 | 4':4 -:6 | 5:6 5:4" },
      seconds: { worker: 'horn' },
    },
  ],
};

/** The Foundry on the dark route: belts without hands. */
export const amFactoryEmpty: Score = {
  tonic: 'C',
  beats: 5,
  level: -6,
  again: { anvil: 'keys' },
  lowPass: 900,
  room: { seconds: 3, level: 1.8 },
  sections: [
    {
      chords: 'i | i | bVI | v',
      tunes: { anvil: remains(round) },
      figures: { organ: '=1', sub: '1---------' },
    },
    {
      chords: 'i | bII | iv | i',
      tunes: { anvil: '1:4 -:6 | b2:4 -:6 | -:6 4:4 | 1:4 -:6' },
      figures: { organ: '=1', sub: '1---------' },
      drums: { thud: 'x.........' },
    },
  ],
};

/**
 * The ground of amFactoryquiet, with the chords and figures of the stove section in amFactory and
 * a brush on the marks where that one has a hat. That section is shifted by 3 from C, and this
 * score has Eb as its tonic, three semitones above C. The two are written out separately, so a
 * change to one doesn't reach the other. Here the second section replaces the figures to add keys,
 * and therefore repeats pluck and tri; without them the keys would be left alone.
 */
const supper: Section = {
  chords: 'I | IV | I | V',
  figures: { pluck: '1..x..5.x.', tri: '1-----5---' },
  drums: { brush: '..x.x...x.' },
};

/** The inhabited part of the Foundry: the same machine after the shift, with a cloth over it. */
export const amFactoryquiet: Score = {
  tonic: 'Eb',
  beats: 5,
  level: -3.5,
  again: { keys: 'flute', flute: 'strings' },
  voices: { keys: { level: 1 }, cups: { on: 'glass', octaves: 1, level: -6 } },
  sections: [
    {
      ...supper,
      tunes: {
        keys: inMajor(`${works.call} | 1 1 4:2 6 5 4:2 6:2 | 1' 1' 5:2 3 2 1:2 3:2 | 2:6 5,:4`),
        cups: '-:10 | -:10 | -:10 | -:2 2 4 5:2 7:4',
      },
      force: 0.9,
    },
    {
      ...supper,
      chords: 'vi | iii | IV | V',
      tunes: {
        flute: "6:3 7 1':2 3':4 | 7:3 6 5:2 3:4 | - 6:2 5 4:2 1':4 | 2':6 7:4",
        cups: '-:6 1 3 6:2 | -:10 | -:6 1 4 6:2 | -:10',
      },
      figures: { pluck: '1..x..5.x.', tri: '1-----5---', keys: '=x' },
    },
    {
      players: 'all',
      ...supper,
      chords: 'I | IV | V | I',
      tunes: {
        keys: "1 1 5:2 3' 2' 1':2 5:2 | 1' 1' 6:2 5 4 6:2 4:2 | 7 7 5:2 4 3 2:2 7,:2 | - 1:5 -:4",
        cups: '-:10 | -:10 | -:10 | -:6 1 1 5:2',
      },
      seconds: { flute: 'keys' },
    },
  ],
};

/** That part on the dark route: cold stoves. */
export const amFactoryquietEmpty: Score = {
  tonic: 'C',
  beats: 5,
  level: -6,
  again: { keys: 'glass' },
  lowPass: 900,
  room: { seconds: 3, level: 1.8 },
  sections: [
    { chords: 'i | iv | v', tunes: { keys: '1:4 -:4 5,:2 | b6,:6 -:4 | -:4 b7,:6' }, figures: { pad: '=x' } },
    { chords: 'bVI | iv | i', tunes: { keys: 'b3:4 -:4 2:2 | 1:6 -:4 | 5,:10' }, figures: { pad: '=x' } },
  ],
};

/**
 * Shared by amDrone and amGenerator, which add voices and sections but override nothing here. "as
 * const" keeps the tonic typed as the literal 'C'; without it the spread would hand on a plain
 * string. Both scores hold the same room object, since a spread copies just the top level. Eight
 * beats make sixteen marks to a bar, which is the length of the plate and thud patterns in
 * amGenerator, so a change of beats means writing those again.
 */
const hum = { tonic: 'C', beats: 8, level: -3, room: { seconds: 2.4 } } as const;

/** The hum of lifts and of Tessop's laboratory. Mostly heard at half speed, and never heard to begin. */
export const amDrone: Score = {
  ...hum,
  voices: {
    low: { on: 'engine', octaves: 1, level: 6 },
    turning: { on: 'engine', octaves: 2, level: 3 },
    air: { on: 'engine', octaves: 3, level: -2 },
  },
  sections: [
    {
      chords: 'I5 | I5 | I5 | I5 | I5',
      figures: { low: '=1', turning: '=1', air: '=5' },
    },
  ],
};

/** The ways of the Foundry on which nobody works: a deep engine with one loose plate. */
export const amGenerator: Score = {
  ...hum,
  voices: {
    low: { on: 'engine', level: 4 },
    second: { on: 'engine', octaves: 1, level: 4 },
    air: { on: 'engine', octaves: 3, level: 5 },
    plate: { on: 'anvil', octaves: -1, level: -14 },
  },
  sections: [
    {
      chords: 'I5 | bVII5/1 | I5 | IV5/1 | I5',
      figures: { low: '=1', second: '=5', air: '=5', plate: '1..1....1..1....' },
      drums: { thud: 'xxxxxxxxxxxxxxxx' },
      still: true,
      force: 0.9,
    },
  ],
};

/**
 * Bass and pluck share the bar between them: the bass has marks 1, 3, 5 and 7, the pluck 2, 4, 6
 * and 8. Kick and clap take turns on the beats in the same way, kick on 1 and 3, clap on 2 and 4.
 * The patterns are written straight, because the swing of 0.62 is set once on the score. Just the
 * first section keeps these chords. The last has two bars of chords for two bars of tune, and
 * those counts have to agree.
 */
const hop: Section = {
  chords: 'I | IV | I | V',
  figures: { bass: '1.5.1.5.', pluck: '.x.x.x.x' },
  drums: { kick: 'x...x...', clap: '..x...x.', shaker: 'xxxxxxxx' },
};

/** A mushroom's dance: a jig in which the cap does the swinging. */
export const amMushroomdance: Score = {
  tonic: 'Eb',
  beats: 4,
  swing: 0.62,
  voices: { pipe: { on: 'flute', octaves: 1, level: 1 } },
  sections: [
    { ...hop, tunes: { pipe: "1 1 5:2 3 2 5:2 | 6 6 1':2 6 4 6:2 | 1 1 5:2 3 2 5:2 | 4 3 2 7, 2:4" } },
    {
      ...hop,
      chords: 'I | IV | V | I',
      tunes: { pipe: "1' 1' 5:2 3' 2' 5:2 | 6 6 1':2 6 4 6:2 | 7 5 7 2' 4' 2' 7 1' | _:2 5:2 1':2 -:2" },
      seconds: { reed: 'pipe' },
    },
    {
      players: 'few',
      ...hop,
      chords: 'vi | iii | IV | V',
      tunes: { reed: "6 - 6 1' - 6 3:2 | 5 - 5 7 - 5 3:2 | 4 - 4 6 - 1' 6:2 | 5 4 3 4 5:4" },
      figures: { bass: '1.5.1.5.', pluck: 'abcbabcb' },
    },
    {
      players: 'all',
      ...hop,
      chords: 'I | IV | V | I',
      tunes: { pipe: "1' 1' 5:2 3' 2' 5:2 | 6 1' 4' 1' 6 4 6:2 | 7 5 7 2' 4' 2' 7 1' | _:2 5:2 1':2 -:2" },
      seconds: { reed: 'pipe' },
    },
    { ...hop, chords: 'IV | V', tunes: { reed: "6 6 6 1' 4':4 | 5 5 5 7 2':4" } },
  ],
};

/**
 * The "%" stands for another bar of the chord before it, so this is four bars, as crashFirst(4)
 * and the tunes expect. A section that wants a crash has to spread grooves.gallop again beside it,
 * because its drums replace these whole. Likewise the two sections with a xylo figure restate the
 * bass and go without bows. The two sections shifted by 2 repeat the xylo tunes of the first two
 * races note for note, so an edit to one of those tunes has to be made in both places.
 */
const race: Section = {
  chords: 'I | % | IV | V',
  figures: { bass: '1.11.11.', bows: 'xxx.xxx.' },
  drums: grooves.gallop,
};

/** The snail race: very slow, with very fast music. It lasts exactly as long as the slowest snail may take. */
export const amThundersnail: Score = {
  tonic: 'Eb',
  beats: 4,
  voices: { trumpet: { on: 'brass' }, xylo: { on: 'musicbox', octaves: 1, level: -1 }, bows: { level: -1 } },
  sections: [
    {
      chords: 'I | V | V7',
      tunes: { trumpet: "5 5 5:2 1':4 | 5 5 5:2 2':4 | - 5 5 5 5:4" },
      drums: { snare: 'x.xxx.x. x.xxx.x. xxxxxxxx' },
    },
    {
      ...race,
      tunes: { xylo: '1 1 5 3 2 1 5, 7, | 1 1 5 3 2 1 5,:2 | - 1 6 4 3 1 6, 1 | 2 4 3 2 5:2 -:2' },
      drums: { ...grooves.gallop, crash: crashFirst(4) },
    },
    {
      ...race,
      chords: 'I | % | IV V | I',
      tunes: { xylo: "1 1 5 3 2 1 5, 7, | - 3 5 1' 3' 1' 5:2 | 6 4 1' 6 7 5 2' 7 | 1':2 5 5 1:2 -:2" },
    },
    {
      players: 'few',
      ...race,
      chords: 'vi | ii | V | I',
      tunes: { trumpet: "6:2 1' 6 3:4 | 4:2 6 4 2:3 5 | _:2 7 5 2':4 | 1':2 5:2 3:4" },
      figures: { bass: '1.11.11.', xylo: 'abcdcbcb' },
    },
    {
      ...race,
      chords: 'vi | II7 | V | V7',
      tunes: { trumpet: "1':2 3' 1' 6:4 | #4:2 6 1' 2':3 7 | _:2 2' 7 5:4 | 5 5 5 5 4':4" },
      figures: { bass: '1.11.11.', xylo: 'abcdcbcb' },
    },
    // The last stretch goes up a step, as last stretches do.
    {
      ...race,
      shift: 2,
      tunes: { xylo: '1 1 5 3 2 1 5, 7, | 1 1 5 3 2 1 5,:2 | - 1 6 4 3 1 6, 1 | 2 4 3 2 5:2 -:2' },
      seconds: { trumpet: 'xylo' },
    },
    {
      ...race,
      shift: 2,
      chords: 'I | % | IV V | I',
      tunes: { xylo: "1 1 5 3 2 1 5, 7, | - 3 5 1' 3' 1' 5:2 | 6 4 1' 6 7 5 2' 7 | 1':2 5 5 1:2 -:2" },
      seconds: { trumpet: 'xylo' },
    },
    {
      players: 'all',
      ...race,
      chords: 'bVI | bVII | I | V7',
      tunes: { trumpet: "b6:2 1' b6 b3':4 | b7:2 2' b7 4':3 5' | _:2 3' 1' 5:2 3:2 | 5 5 5 5 5:2 -:2" },
      drums: { ...grooves.gallop, crash: 'x... x... x... ....' },
    },
  ],
};

/**
 * All five sections of amScramble start from this. The bass is sixteen marks without a space, one
 * bar at four to the beat, against eight for the bows. Degrees are counted from the major scale,
 * so flats are spelled out even in minor: the V here is a major chord holding a plain 7, and the
 * tunes end on that 7 in the fourth bar. A small v would bring b7 against it. The first two
 * sections add a tick, and must spread the charge groove again to keep the rest of the drums.
 */
const countdown: Section = {
  chords: 'i | % | bVI | V',
  figures: { bass: '1111111111111111', bows: 'a..a..a.' },
  drums: beats.works.charge,
};

/** The countdown of fifteen seconds in which the player can save somebody. */
export const amScramble: Score = {
  tonic: 'C',
  beats: 4,
  voices: { siren: { on: 'brass' }, bows: { level: 2 } },
  sections: [
    {
      ...countdown,
      tunes: { lead: '1 1 5,:2 b3 2 b7,:2 | 1 1 5,:2 b3 4 5:2 | b6 b6 5:2 4 b3 4 5 | _:4 7:4' },
      drums: { ...beats.works.charge, tick: 'xxxxxxxx' },
    },
    {
      ...countdown,
      tunes: { lead: "1' 1' 5:2 b3' 2' b7:2 | 1' 1' 5:2 b3' 4' 5':2 | b6' b6' 5':2 4' b3' 1' 2' | _:4 7:4" },
      drums: { ...beats.works.charge, tick: 'xxxxxxxx' },
    },
    {
      ...countdown,
      chords: 'iv | i/3 | iiø | V | iv | i/3 | bII | V',
      tunes: {
        siren:
          "4:3 5 b6:4 | 5:3 4 b3:3 4 | _:3 5 b6:2 1':2 | 7:8 | 1':3 2' b3':3 5' | _:3 b3' 1':4 | b2':3 1' b6:4 | 7:4 2':4",
      },
    },
    {
      ...countdown,
      chords: 'i | bII | i | bII',
      tunes: { lead: "1 1 1 b3 1 1 1 5 | b2 b2 b2 4 b2 b2 b2 b6 | 1' 1' 1' b3' 1' 1' 1' 5 | b2' b2' b2' 4' b2':4" },
      figures: { bass: '1.1.1.1.', bows: beats.works.chords },
    },
    {
      players: 'all',
      ...countdown,
      chords: 'i | bVII | bVI | V | i | bVII | bVI | V',
      tunes: {
        lead: "1 1 5:2 b3' 2' b7:2 | 2' 2' b7:2 4 2 b7:2 | 1' 1' b6:2 b3' 1' b6 7 | _:2 5:2 2':4 | 1' 1' 5:2 b3' 2' 1':2 | 2' 2' b7:2 4' 2' b7:2 | b3' b3' 1':2 b6 1' b3':2 | 2' 7 5 7 2' 4' 5':2",
      },
      seconds: { siren: 'lead' },
    },
  ],
};

/**
 * The six sections of amDummyboss differ in tunes, chords and once in figures, but all keep these
 * drums. One bar has sixteen marks: the snare falls on 5 and 13, beats 2 and 4, and the floor on
 * the last two. The leading tune of each section closes with "-:2", two of its eight units, which
 * is marks 13 to 16, so snare and floor are heard in that gap. A tune that runs on to the bar line
 * would cover them. The fourth section replaces the figures and so has to give bass and strings
 * both.
 */
const stuffing: Section = {
  chords: 'i | % | bVI | bVII',
  figures: { bass: '1.1.3.1.', strings: 'xx..xx..' },
  drums: { kick: 'x.x...x.x.x.....', snare: '....X.......X...', floor: '..............xx' },
};

/**
 * The fight with the mad dummy: a tantrum on a spring. It may stop dead and take a breath, so every bar can end there.
 */
export const amDummyboss: Score = {
  tonic: 'C',
  beats: 4,
  // The complaint is made a second time, in a shriller voice.
  again: { lead: 'shriek' },
  voices: {
    stamp: { on: 'anvil' },
    lead: { on: 'organ', level: 1 },
    shriek: { on: 'reed', level: 1 },
    strings: { hold: 0.5 },
  },
  sections: [
    {
      ...stuffing,
      tunes: { stamp: '1 1 5,:2 1 1 5,:2 | 1 1 5,:2 b3 2 1:2 | - b6, 1:2 b6, b6, b3:2 | 2 2 2 2 b7,:2 -:2' },
    },
    {
      ...stuffing,
      tunes: { lead: "1 1 5:2 1 1 5:2 | b7 5 4 b3 4:2 1:2 | - b6 b3:2 b6 b6 1':2 | b7 4 b7 2' b7:2 -:2" },
      seconds: { stamp: 'lead' },
    },
    {
      ...stuffing,
      chords: 'iv | i | iv | V7',
      tunes: { lead: "4 4 b6:2 4 4 1':2 | - 2' 1' b7 5:4 | 4 4 b6:2 4 4 1':2 | 7 7 2' 2' 4':2 -:2" },
    },
    {
      players: 'few',
      ...stuffing,
      chords: 'bII | i | bII | V7',
      tunes: { lead: "b2' - b2' - 4' - b6:2 | 5 - 5 - 1' - b3:2 | - b2' b2' b2' 4':4 | 5' 4' 2' 7 5:2 -:2" },
      figures: { bass: '1.1.1.1.', strings: 'X...X...' },
    },
    {
      ...stuffing,
      chords: 'i | bVI | bIII | V',
      tunes: {
        lead: "1 1 5:2 b3' 2' 1':2 | 1' 1' b6:2 4' b3' 1':2 | - b7 5:2 b3' b7 5:2 | 7 5 7 2' 7:2 -:2",
        stamp: '1:4 1:4 | b6,:4 b6,:4 | b3:4 b3:4 | 5,:4 5,:4',
      },
    },
    {
      players: 'all',
      ...stuffing,
      chords: 'i | bVI | bII V | i',
      tunes: { lead: "1' 1' 5:2 b3' 2' 1':2 | 1' 1' b6:2 4' b3' 1':2 | - 4 b6 b2' 2' 7 5 4 | 1:2 1 1 1:2 -:2" },
      seconds: { stamp: 'lead' },
    },
  ],
};

/** The mad dummy bursts in: something rattles in the bin, and it has forty years of receipts. */
export const amPredummy: Score = {
  tonic: 'C',
  beats: 4,
  voices: { stamp: { on: 'anvil', level: 1 } },
  sections: [
    {
      chords: 'i | % | % | %',
      tunes: { stamp: '1 1 5,:2 -:4 | -:8 | 1 1 5,:2 -:4 | -:4 b3 2 1:2' },
      figures: { bows: 'a.a.a.a.', sub: '1-------' },
      drums: { rim: 'x..x..x.', tom: '......xx' },
    },
    {
      chords: 'bII | % | i | %',
      tunes: { stamp: 'b2 b2 b6,:2 -:4 | -:4 b2 b2 b2:2 | 1 1 5,:2 -:4 | -:4 1 1 1:2' },
      figures: { bows: 'a.aba.ab', sub: '1-------' },
      drums: { rim: 'x..x..x.', tom: '....x.xx' },
    },
    {
      chords: 'iv | % | V | %',
      tunes: { stamp: '4 4 1:2 4 4 1:2 | b6 5 4 1 4:4 | - 5 2:2 5 5 2:2 | 7 5 4 2 7,:4' },
      figures: { bows: 'abababab', sub: '1---1---' },
      drums: { kick: 'x...x...', tom: '..x...xx' },
    },
    {
      chords: 'i | bII | i | bII',
      tunes: {
        strings: "5:8 | b6:8 | 1':8 | b2':8",
        stamp: '1 1 5,:2 1 1 5,:2 | - b2 b6,:2 b2 b2 b6,:2 | 1 1 5,:2 1 1 5,:2 | b2 b2 b2 b2 b2:4',
      },
      figures: { bows: 'abcbabcb', sub: '1---1---' },
      drums: { kick: 'x.x.x.x.', snare: '....x..x' },
    },
    {
      chords: 'V | % | V7 | %',
      tunes: {
        strings: "2':8 | 2':4 5':4 | 4':8 | 4':6 -:2",
        stamp: '5, 5, 5, 5, 5,:4 | 5, 5, 5, 5, 5,:4 | - 5 5 5 5:4 | 5 5 5 5 5:2 -:2',
      },
      figures: { sub: '1-1-1-1-' },
      drums: { kick: 'xxxxxxxx', snare: 'oooooooo xxxxxxxx' },
      force: [0.8, 1.05],
    },
  ],
};

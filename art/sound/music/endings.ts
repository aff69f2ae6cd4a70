// What is heard when a story is over.
import type { Score, Section } from '../score/score';
import { grooves } from './grooves';
import { farLamp } from './themes';

/**
 * Six scores hold this same object as their room: amEnding, amEndingexcerpt, amFinalpower,
 * amNewworld, amSaved and amTheend. A new value here changes all six together, and so would
 * assigning to the room of one of them at run time. A score that needs a different space has to
 * bring its own object, as amEndofdays does with 3.2 seconds at level 1.5, and amReunited with 1.4
 * seconds and no level. The constant is local to this module. The one called hall in foundry.ts is
 * a string of notes, not a room, so the two can't be swapped.
 */
const hall = { seconds: 2.2, level: 1.2 };
/**
 * The pieces call, home and away are pasted into the tunes as text, and each has to fill four
 * bars. In amTheend call and home are joined by a bar line, so 4 + 4 bars meet the eight bars of
 * chords, and a piece that grew or shrank would push what follows off its harmony. Each piece also
 * expects its own chords: call stands over "I IV | V | IV | V" wherever it is used, home over "I
 * IV | I/3 V | IV V | I", away over "IV | V/7 | vi | V". Change a piece in the themes and those
 * chord lines have to be checked too.
 */
const major = farLamp.major;

/** A quiet farewell over the telephone. Some have a lot to say, so it takes a way round before it comes home again. */
export const amEnding: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: hall,
  voices: { keys: { level: 1 }, lamp: { on: 'glass', level: 1, echo: 0.25 }, tri: { level: -5 } },
  sections: [
    {
      chords: 'I IV | V | IV | V',
      tunes: { keys: major.call },
      figures: { pluck: 'a...c...', tri: '1-----5-' },
      players: 'few',
      force: 0.9,
    },
    {
      players: 'all',
      chords: 'vi | iii | IV | V',
      tunes: {
        strings: "- 1':2 2' 3':2 1':2 | 7:3 6 5:4 | 6:3 5 4:2 1:2 | 2:8",
        keys: '-:8 | -:4 3 5 7:2 | -:8 | -:4 2 4 5:2',
      },
      figures: { pluck: 'a...c...', tri: '1-----5-' },
    },
    {
      chords: 'I IV | I/3 V | IV iv | I',
      tunes: { keys: '5:3 1 2:2 4:2 | 3:3 4 5:4 | _ 4:2 3 b6:2 4:2 | 1:8' },
      seconds: { strings: 'keys' },
      figures: { pluck: 'a...c...', tri: '1-----5-' },
      force: [1, 0.85],
    },
    // Somebody remembers something else, and for a moment it's another evening.
    {
      chords: 'ii | vi | bVII | V',
      tunes: {
        flute: "4:3 6 2':2 1':2 | 6:6 3:2 | 4:2 b7:2 2':4 | _:2 1' 7 5:4",
        keys: "-:8 | -:2 3 6 1':4 | -:8 | -:8",
      },
      figures: { pluck: 'a.b.c.b.', tri: '1-------' },
    },
    {
      chords: 'I IV | V | IV | V',
      tunes: { lamp: major.call, strings: "-:8 | -:4 5 7 2':2 | -:8 | -:2 2' 1' 7:4" },
      figures: { pluck: 'a.b.c.b.', tri: '1-----5-' },
    },
    {
      chords: 'I IV | I/3 V | vi IV | I',
      tunes: { keys: '5:3 1 2:2 4:2 | 3:3 4 5:4 | _ 3 1:2 6:2 4:2 | 3:8', lamp: "-:8 | -:8 | -:8 | -:4 1':4" },
      figures: { pluck: 'a...c...', tri: '1-----5-', strings: '=x' },
      force: [0.95, 0.75],
    },
  ],
};

/** Nereth refuses to die: the farewell, with three beats to the bar. */
export const amEndingexcerpt: Score = {
  tonic: 'D',
  beats: 3,
  room: hall,
  voices: {
    horn: { on: 'brass', octaves: -1 },
    spear: { on: 'brass', level: 1 },
    above: { on: 'strings', level: -4 },
    strings: { level: 1 },
    pad: { level: 3 },
  },
  sections: [
    {
      chords: 'I IV | ii | V | V | IV | ii | V | V7',
      tunes: { piano: '1:3 5 4:2 | 2:4 -:2 | 2:3 4 2:2 | 7,:6 | 1:3 5 6:2 | - 4:3 -:2 | 5:6 | -:6' },
      figures: { pad: '=x' },
      force: 0.7,
    },
    {
      chords: 'I | ii | I/3 | V | IV | V | vi | V',
      tunes: {
        piano: "5:3 1 2:2 | - 4:3 -:2 | 3:3 4 5:2 | 7:6 | 6:3 5 4:2 | 2:3 4 5:2 | 1':6 | _ 7:5",
        strings: '1:6 | 2:6 | 3:6 | 2:6 | 4:6 | 5:6 | 3:6 | 2:6',
      },
      figures: { bows: 'a.b.c.' },
      force: [0.75, 0.9],
    },
    {
      chords: 'vi | iii | IV | I | vi | iii | IV | V',
      tunes: { strings: "1':3 2' 3':2 | - 7:3 5:2 | 6:3 7 1':2 | 5:6 | 1':3 2' 3':2 | 5':4 7:2 | - 1':2 7 6:2 | 7:6" },
      seconds: { horn: 'strings' },
      figures: { bows: 'a.b.c.', tri: '1.....' },
      drums: { floor: 'x.....', snare: '..o.oo' },
    },
    {
      chords: 'IV | V | iii | vi | ii | V | I | V',
      tunes: {
        strings: "4':3 3' 1':2 | 2':3 3' 5':2 | - 7:3 3':2 | 1':6 | 4':3 3' 2':2 | 7:3 1' 2':2 | - 3':5 | 5:3 4 2:2",
      },
      seconds: { horn: 'strings' },
      figures: { bows: 'abcbab', tri: '1...1.' },
      drums: { floor: 'x.....', snare: 'x.x.xx' },
    },
    // She stands. It goes round for as long as she does.
    {
      chords: 'I IV | ii | V | V | IV | ii | V | V',
      tunes: {
        spear: '1:3 5 4:2 | - 2:3 4:2 | 5:3 4 2:2 | 7,:6 | 1:3 5 6:2 | 4:4 6:2 | _ 5:5 | 7:4 5:2',
        above: "5':6 | 4':6 | 2':6 | 5':6 | 4':6 | 4':6 | 2':6 | 2':6",
      },
      figures: { bows: 'abcbab', tri: '1.1.1.' },
      drums: { kick: 'x.....', snare: 'x.xxxx', crash: 'x.. ... ... ... ... ... ... ...' },
    },
    // And she lifts the spear once more, in major.
    {
      chords: 'I | V/7 | IV | V | I | V/7 | IV | V',
      tunes: {
        spear: "1 5 1':4 | 7 6 5:4 | 4 5 6:4 | 5:6 | 1' 5 3':4 | 2' 1' 7:2 5:2 | 4':3 3' 1':2 | 2':4 -:2",
        above: "-:6 | -:6 | -:6 | - 2' 5' 4' 2':2 | 5':6 | 5':6 | 6':6 | 5':6",
      },
      seconds: { horn: 'spear' },
      figures: { bows: 'abcbab', tri: '1.1.1.' },
      drums: { kick: 'x...x.', snare: '..x.xx' },
    },
  ],
};

/**
 * The ending for players who have beaten others up. Every note of the title is there, and each is the last one. Then
 * two steps are practiced, and where somebody would answer them there is room for an answer.
 */
export const amEndofdays: Score = {
  tonic: 'D',
  beats: 4,
  level: -6,
  room: { seconds: 3.2, level: 1.5 },
  voices: {
    piano: { level: 1 },
    cello: { octaves: -1, level: -3 },
    far: { on: 'glass', octaves: 1, level: -4, echo: 0.4 },
  },
  sections: [
    {
      chords: 'i | bVII | bIII | bVII | IV',
      tunes: { piano: '1:6 5:2 | 4:4 2:4 | b3:6 2:2 | b7,:8 | 1:4 6:4' },
      figures: { sub: '1-------', pad: '=x' },
    },
    {
      chords: 'v | bVI | iv | v | i',
      tunes: { piano: '5:8 | b3:6 1:2 | 4:4 b6,:4 | 2:8 | 1:8', cello: '-:8 | -:4 b6:4 | b6:8 | 5:8 | b3:8' },
      figures: { sub: '1-------', pad: '=x' },
    },
    {
      chords: 'i | bIII | bVII | i | i',
      tunes: { piano: '1:3 2 4:4 | b3:8 | 1:3 2 b7,:4 | 1:8 | -:8' },
      figures: { sub: '1-------', pad: '=x' },
      force: 0.9,
    },
    {
      chords: 'bVI | iv | bIII | v | i',
      tunes: {
        piano: '1:3 2 b3:4 | 4:8 | - 5:3 b3:4 | 2:8 | 1:8',
        cello: "b6:8 | 1':8 | b7:8 | 5:8 | 5:8",
        far: '-:8 | -:8 | -:8 | -:8 | -:4 5:4',
      },
      figures: { sub: '1-------', pad: '=x' },
      force: [0.95, 0.8],
    },
  ],
};

/**
 * The field round the outpost breaks. White after twelve seconds, a crack at sixteen, and at eighteen the two halves
 * part. It's Tavrin who does it, so where there is nothing to see one hears his horns, in the key in which he was
 * found.
 */
export const amFinalpower: Score = {
  tonic: 'D',
  beats: 4,
  room: hall,
  voices: {
    horn: { on: 'brass', octaves: -1, level: 1 },
    boy: { on: 'horn', level: 2 },
    choir: { level: 1 },
    strings: { level: 1 },
  },
  sections: [
    {
      chords: 'I IV | bVII',
      tunes: { horn: "1':3 5' 4':2 2':2 | b7:4 4':4" },
      figures: { strings: 'x-x-x-x-', sub: '1-------' },
      drums: { floor: 'x...x... x.x.x.x.' },
      force: [0.25, 0.5],
    },
    {
      chords: 'bVI bVII',
      tunes: { horn: "1':2 b3':2 2':2 4':2" },
      figures: { strings: 'xxxxxxxx', choir: '=x', sub: '1---1---' },
      drums: { snare: 'oooooooooooooooo', swell: 'x-------' },
      force: [0.5, 0.9],
    },
    {
      chords: 'I',
      figures: { choir: '=x', strings: '=x', brass: 'X-------', sub: '1-------' },
      tunes: { boy: '5:3 6 5:2 4 3', bell: "1':8" },
      drums: { crash: 'X...', kick: 'X...' },
      force: 1.1,
    },
    {
      beats: 2,
      chords: 'V',
      figures: { choir: '=x', sub: '1---' },
      tunes: { boy: '2:4', bell: "2':4" },
      drums: { crash: 'X.', floor: 'X..x' },
      force: 1.05,
    },
    {
      beats: 2,
      chords: 'I',
      tunes: { boy: '1:2 3:2', bell: "5':4" },
      figures: { choir: '=x', brass: 'X---', sub: '1---' },
      drums: { crash: 'X.', kick: 'X.', floor: 'X.xx' },
      force: 1.1,
    },
    {
      chords: 'I',
      tunes: { boy: '5:8', bell: "1':4 3':4" },
      figures: { choir: '=x', sub: '1-------' },
      force: [0.8, 0.4],
    },
  ],
};

/** A letter in eight pages, eight beats each. */
export const amNewworld: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: hall,
  voices: { keys: { level: 1 } },
  sections: [
    { chords: 'I IV | V', tunes: { keys: '1:3 5 4:2 2:2 | 3:3 2 7,:4' }, force: 0.8 },
    { chords: 'IV | V', tunes: { keys: '1:3 5 6:2 4:2 | 5:8' }, figures: { pad: '=x' }, force: 0.85 },
    { chords: 'I | IV', tunes: { keys: '5:3 1 2:2 3 4 | _:3 5 6:4' }, figures: { pad: '=x' } },
    {
      chords: 'V/7 | I',
      tunes: { keys: '7:3 6 5:2 2:2 | 3:8', musicbox: "-:4 5:4 | -:4 1':4" },
      figures: { pad: '=x' },
    },
    {
      chords: 'vi | iii',
      tunes: { strings: "1':3 2' 3':2 1' 7 | _:4 5:4", musicbox: "-:4 6:4 | -:4 3':4" },
      figures: { keys: 'a.b.c.b.' },
    },
    {
      chords: 'IV | I/3',
      tunes: { strings: "6:3 7 1':2 4' 3' | _:4 1':4", musicbox: "-:4 4':4 | -:4 5':4" },
      figures: { keys: 'a.b.c.b.' },
    },
    {
      chords: 'ii | V',
      tunes: { strings: "4':3 3' 2':2 6:2 | 7:4 2':4" },
      figures: { keys: 'abcdcbcb', sub: '1-------' },
    },
    {
      chords: 'I IV | I/3 V',
      tunes: { strings: "5:3 1' 2':2 4':2 | 3':3 4' 5':4" },
      seconds: { musicbox: 'strings' },
      figures: { keys: 'abcdcbcb', sub: '1---1---' },
    },
    {
      chords: 'IV V | I',
      tunes: { strings: "4':3 3' 2':2 7 1' | _:8" },
      figures: { keys: 'a.b.c.b.', sub: '1-------' },
      force: 0.9,
    },
    { chords: 'IV | iv', tunes: { musicbox: "1':3 5 6:2 4:2 | 4:4 b6:4" }, figures: { pad: '=x' }, force: 0.75 },
    { chords: 'I | I', tunes: { musicbox: '5:8 | 1:4 -:4' }, figures: { pad: '=x' }, force: [0.7, 0.4] },
  ],
};

/**
 * Five sections of amReunited spread this and then write over what differs, so the spread has to
 * come before those keys. The copy is shallow: a section that gives its own figures loses both
 * pluck and tri from here and must name all it wants, as the belt section does with keys and tri.
 * That section is also the one that keeps these chords. The last section sets players ahead of the
 * spread, which holds as long as no players key is added here. Tunes count two units to the beat,
 * so "5:2 7 6 5:2 4:2" is 2+1+1+2+2 = 8, one bar of four beats.
 */
const stroll: Section = {
  chords: 'I | IV | V | I',
  figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
  drums: grooves.stroll,
};

/**
 * Everyone is here, and most of them brought something to eat. It plays in all rooms from then on, so it goes for the same
 * walk: old steps, windows, belts, high air, bells, and home again.
 */
export const amReunited: Score = {
  tonic: 'D',
  beats: 4,
  level: -2,
  room: { seconds: 1.4 },
  voices: {
    keys: { level: 1 },
    windows: { on: 'glass', level: 1 },
    belt: { on: 'pluck', octaves: 1, level: 1 },
    air: { on: 'brass' },
    flute: { level: -6 },
    strings: { level: 1 },
  },
  sections: [
    {
      chords: 'I IV | V | IV | V',
      tunes: { keys: major.call },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      players: 'few',
    },
    {
      chords: 'I | IV | V7 | I',
      tunes: { flute: '3:3 2 3:2 5:2 | 6:4 5:4 | _ 4:2 3 2:2 3:2 | 1:8' },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.brushes,
    },
    // The lamp and the kitchen, at the same table.
    {
      players: 'all',
      chords: 'I IV | V | IV V | I',
      tunes: {
        strings: "1':3 5' 4':2 2':2 | 3':3 2' 7:4 | - 4':2 3' 2':2 7:2 | 1':8",
        flute: '3:3 2 4:2 6:2 | 5:4 5:4 | 6:3 5 4:2 2:2 | 3:8',
      },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.stroll,
    },
    {
      chords: 'vi | V7sus V',
      tunes: { strings: "6:4 1':4 | 1':4 7:4" },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.brushes,
    },
    {
      ...stroll,
      chords: 'I | vi | IV | V I',
      tunes: {
        reed: '5:2 7 6 5:2 4:2 | 3:2 4 2 1:4 | 4:2 6 5 4:2 3 2 | _ 3 7,:2 1:4',
        flute: "-:8 | -:5 3 6 1' | -:8 | -:8",
      },
    },
    {
      ...stroll,
      shift: 5,
      chords: 'I | vi I | ii V | I',
      tunes: { windows: "1:2 5:2 3' 2' 5:2 | 6:2 3:2 5:4 | 6:2 5:2 4 3 2:2 | 1:6 -:2" },
      seconds: { strings: 'windows' },
      drums: grooves.brushes,
    },
    {
      ...stroll,
      shift: 5,
      tunes: {
        belt: '1 1 5,:2 3 2 5,:2 | 1 1 4:2 6 5 4:2 | 7 7 5:2 4 3 2 1 | _:8',
        flute: "-:8 | -:8 | -:8 | -:3 5 1' 3' 5':2",
      },
      figures: { keys: '..x...x.', tri: '1..1..5.' },
      drums: { thud: 'x..x..x.', tick: 'x.x.x.x.' },
    },
    {
      ...stroll,
      shift: -5,
      chords: 'Imaj7 | vi II | IV V | I',
      tunes: { air: "3 5 7:2 2':2 7:2 | 6 5 3:2 #4:2 6:2 | 1' 6 4:2 7 5 2 3 | _:2 5:2 1':4" },
      seconds: { strings: 'air' },
      figures: { keys: '..x..x.x', tri: '1..1..5.' },
    },
    {
      chords: 'I | V/7 | IV I/3 | I',
      tunes: { bell: '1:4 5:4 | _ 4 3:2 2:4 | 6:4 5:4 | 1:8' },
      figures: { choir: '=x', tri: '1-------' },
      force: 0.85,
    },
    {
      players: 'all',
      ...stroll,
      chords: 'I IV | V | IV V | I | IV | iv | I/5 | V7sus V',
      tunes: {
        strings:
          "1':3 5' 4':2 2':2 | 3':3 2' 7:4 | - 4':2 3' 2':2 7:2 | 1':8 | 4':3 3' 1':2 6:2 | 4':3 3' 1':2 b6:2 | _:2 5:2 3':4 | 1':4 7:4",
        flute: "3:3 2 4:2 6:2 | 5:4 5:4 | 6:3 5 4:2 2:2 | 3:4 5 1' 3':2 | -:8 | -:8 | -:8 | -:8",
      },
    },
  ],
};

/** Somebody has been disarmed or beaten: breath out. */
export const amSaved: Score = {
  tonic: 'D',
  beats: 4,
  level: -2,
  room: hall,
  voices: { keys: { level: 1 }, tri: { level: -5 } },
  sections: [
    {
      chords: 'I IV | I/3 V | IV V | I',
      tunes: { keys: major.home },
      figures: { strings: '=x', tri: '=1' },
      force: [1, 0.8],
    },
    { beats: 2, chords: 'I', tunes: { keys: "1':4" }, figures: { pad: '=x', tri: '=1' }, force: 0.6 },
  ],
};

/**
 * The last title. After two minutes only the last half minute goes round, and whoever sits under the title puts in a
 * word: Tamsel, Tavrin, Bimm.
 */
export const amTheend: Score = {
  tonic: 'D',
  beats: 4,
  level: -3,
  room: hall,
  voices: {
    glass: { level: 1 },
    keys: { level: 1 },
    step: { on: 'lead', level: -4 },
    horn: { level: -4 },
    ocarina: { level: -4 },
  },
  sections: [
    {
      chords: 'I IV | V | IV | V | I IV | I/3 V | IV V | I',
      tunes: { glass: `${major.call} | ${major.home}` },
      figures: { pad: '=x' },
      force: 0.85,
    },
    {
      chords: 'I | IV | V7 | I | I | vi | IV | V',
      tunes: {
        flute: "3:3 2 3:2 5:2 | 6:4 5:4 | _ 4:2 3 2:2 3:2 | 1:8 | 3:3 2 3:2 5:2 | 1':4 6:4 | - 6:2 5 4:2 1:2 | 2:8",
      },
      figures: { keys: 'a.bcd.cb', pad: '=x' },
    },
    {
      chords: 'IV | V/7 | vi | V | IV | I/3 | ii | V',
      tunes: { strings: `${major.away} | 6:3 7 1':2 4' 3' | _:4 1':4 | 4':3 3' 2':2 6:2 | 5:6 4 2` },
      seconds: { flute: 'strings' },
      figures: { keys: 'abcdcbcb', tri: '1-------' },
    },
    {
      chords: 'I IV | V | IV | V | IV | V/7 | vi | V',
      tunes: {
        glass: `${major.call} | ${major.away}`,
        step: "-:8 | -:3 5 6 1' 7:2 | -:8 | -:8 | -:8 | -:8 | -:8 | -:8",
        horn: "-:8 | -:8 | -:8 | 5':3 6' 5':2 4' 3' | 1':8 | -:8 | -:8 | -:8",
        ocarina: "-:8 | -:8 | -:8 | -:8 | -:8 | -:8 | -:8 | - 5 6 7 2':2 7:2",
      },
      figures: { pad: '=x' },
      force: 0.9,
    },
  ],
};

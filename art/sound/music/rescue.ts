// Nobody is left behind: friends walk in with their tunes, and one by one everybody is remembered.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';
import { ember, grandPlan, noHurry, sweetTooth, thrownSpear, twoHorns, umSo } from './themes';

/** A music box winds down. Then somebody who knows the tune hums it, and the box remembers how it goes on. */
export const amMemory: Score = {
  tonic: 'E',
  beats: 3,
  level: -5,
  room: { seconds: 1.8, level: 1.2 },
  voices: {
    musicbox: { octaves: 1, level: 1 },
    key: { on: 'musicbox', octaves: -1, level: -2 },
    hum: { on: 'strings', level: 1 },
  },
  sections: [
    {
      players: 'few',
      chords: 'I | V/7 | ii | I',
      tunes: { musicbox: '5:2 6 5 4 3 | - 1:2 7,:3 | 4:2 5 3:2 2 | 1:6' },
      figures: { key: '1.5.8.' },
    },
    {
      players: 'all',
      chords: 'I | V/7 | IV | V',
      tunes: { musicbox: "5:2 6 5 7 1' | - 2':2 5:3 | 6:2 5 4:2 3 | ~5:6" },
      figures: { key: '1.5.8.' },
    },
    {
      chords: 'vi | iii | IV | I',
      tunes: { musicbox: "1':2 7 6:2 3 | - 5:2 3:3 | 6:2 5 4:2 1 | 3:6" },
      figures: { key: '1...5.' },
    },
    { chords: 'ii | V7 | I', tunes: { musicbox: '4:3 2:3 | 7,:4 5,:2 | 1:6' }, figures: { key: '1.....' } },
    {
      chords: 'I | V/7 | ii | I',
      tunes: {
        hum: '5:2 6 5 4 3 | - 1:2 7,:3 | 4:2 5 3:2 2 | 1:6',
        musicbox: '-:6 | -:6 | -:6 | - 1 3 5 3:2',
      },
      figures: { key: '1.5.8.', tri: '1.....' },
      force: 0.9,
    },
    {
      chords: 'I | V/7 | IV | V',
      tunes: {
        hum: "5:2 6 5 7 1' | - 2':2 5:3 | 6:2 5 4:2 3 | 5:6",
        musicbox: '-:6 | -:6 | -:6 | - 2 4 5 7:2',
      },
      figures: { key: '1.5.8.', tri: '1.....' },
    },
    {
      chords: 'vi | iii | IV | iv',
      tunes: { hum: "1':2 7 6:2 3 | - 5:2 7:3 | 6:2 7 1':2 4' | 1':3 b6:3", musicbox: '1:6 | 7,:6 | 6,:6 | b6,:6' },
      figures: { key: '1...5.', tri: '1.....' },
    },
    {
      chords: 'I/5 | V7 | I',
      tunes: { musicbox: '5:3 3:3 | 2:4 7,:2 | 1:6' },
      figures: { key: '1.....' },
      force: [0.85, 0.65],
    },
  ],
};

/**
 * The common ground under the friends as they arrive. A section copies it with a spread and writes
 * its own fields after it, so the later field wins. The copy is shallow: a section that names
 * figures or drums replaces that whole object. This is why the cello's section spreads grooves.pop
 * again before it changes the snare; with the snare alone, the rest of the groove would be gone.
 * The crash is added in the same way, on a fresh object, so the shared groove stays as it was.
 * These four chords are heard only under "Everybody", whose two tunes are four bars long to fit
 * them.
 */
const together: Section = {
  chords: 'I | V | vi | IV',
  figures: { keys: 'x..x..x.', bass: '1.1.1.5.', pad: '=x' },
  drums: grooves.pop,
};

/**
 * The friends fight back in the last fight. One after another walks in with their own tune: Morvena, Osbrick, Gribb,
 * Nereth, Tessop, Orvald; then nobody can tell any more who began.
 */
export const amDontgiveup: Score = {
  tonic: 'F',
  beats: 4,
  level: 1,
  voices: { horn: { on: 'brass', octaves: -1 }, cello: { octaves: -1 }, lead: { on: 'horn', level: 1 } },
  sections: [
    {
      chords: 'I | IV | V7 | I',
      tunes: { flute: '3:3 2 3:2 5 6 | _:4 5:4 | 4:3 3 2:2 3:2 | 1:8' },
      figures: { keys: 'x.......', pad: '=x' },
      force: 0.65,
    },
    {
      ...together,
      chords: 'I | IV | I | bVII I',
      tunes: { reed: `${grandPlan.call} | ${grandPlan.answer}` },
      drums: { thud: 'x...x...', brush: '..x...x.' },
      force: 0.75,
    },
    {
      ...together,
      chords: 'I7 | % | I7 | IV V',
      tunes: { sax: `${noHurry.call} | b3 3 5:3 - 6:2 | 4:2 6:2 7:4` },
      drums: { thud: 'x...x...', brush: '..x...x.' },
      force: 0.8,
    },
    {
      ...together,
      chords: 'I | iv I | bVI | bVII',
      tunes: { horn: `${thrownSpear.call} | 1':3 b7 b6:2 b3' 2' | _:4 4':4` },
      force: 0.88,
    },
    {
      ...together,
      chords: 'I | V | I | V7',
      tunes: { armonica: `3 - 3 4 - 5:2 4 | 2 - 2 3 - 2:3 | ${umSo.answer}` },
      force: 0.92,
    },
    {
      ...together,
      chords: 'vi | iii | IV | V',
      tunes: { cello: "6:4 1':2 2':2 | 3':6 2' 7 | 1':4 6:2 4 5 | _:8" },
      seconds: { strings: 'cello' },
      drums: { ...grooves.pop, snare: '..x...x. ..x...x. ..x...x. x.x.xxxx' },
      force: [0.92, 1.05],
    },
    // Everybody.
    {
      ...together,
      tunes: {
        lead: "3':3 2' 3':2 5':2 | 2':3 1' 7:3 1' | _:3 7 6:2 1':2 | 6:4 4:4",
        horn: "1 1 3:2 5 6 5:2 | 5 5 7:2 2':4 | - 6 1':2 6:4 | 4 4 6:2 1':4",
      },
      drums: { ...grooves.pop, crash: crashFirst(4) },
    },
    {
      ...together,
      chords: 'I | V | IV | V',
      tunes: {
        lead: "3':3 2' 3':2 5':2 | 7:2 2':2 5':4 | 6':3 5' 4':2 1':2 | 2':8",
        horn: "1 1 3:2 5 6 5:2 | 5 5 7:2 2':3 4 | _:2 6:2 1':4 | 7:2 5:2 2:4",
      },
      drums: grooves.pop,
    },
    {
      ...together,
      chords: 'IV | V | iii | vi',
      tunes: { strings: "- 6:2 5 6:2 1':2 | 2':3 1' 2':2 5':2 | 3':4 7:4 | 1':8" },
      seconds: { horn: 'strings' },
      drums: grooves.drive,
    },
    // And once more, for as long as it takes.
    {
      ...together,
      chords: 'I | V/7 | vi | IV',
      tunes: {
        lead: "3':3 2' 3':2 5':2 | 2':3 1' 7:2 5 3' | _:3 2' 1':2 6:2 | 4':4 1':4",
        horn: "1':8 | 7:8 | 6:8 | 6:4 1':4",
      },
      figures: { keys: 'abcdcbcd', bass: '1.1.1.5.', choir: '=x' },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...together,
      chords: 'I | III7 | vi | II7',
      tunes: {
        lead: "3':3 2' 3':2 5' 3' | _:3 7 #5:4 | 1':3 3' 6':2 3':2 | #4':4 2':4",
        horn: "1':8 | 7:8 | 1':8 | 1':8",
      },
      figures: { keys: 'abcdcbcd', bass: '1.1.1.5.', choir: '=x' },
      drums: grooves.charge,
    },
    {
      ...together,
      chords: 'IV | iv | I/5 | V',
      tunes: {
        lead: "6':3 5':3 4' 1' | b6:3 1' 4':3 3' | _:2 5':2 1':4 | 2':8",
        horn: '4:4 6:4 | 4:4 b6:4 | 5:8 | 5:4 7:4',
      },
      figures: { keys: 'abcdcbcd', bass: '1.1.1.5.', choir: '=x' },
      drums: grooves.pop,
    },
  ],
};

/**
 * A quiet bed with no drums, so percussion enters only where a section adds it, from the part
 * where all play together. Every section lays its own eight bars of chords over these four, and
 * its tunes must fill the same eight. Two friends share a part by resting in turn: the reed plays
 * four bars and then rests with four times -:8, while the sax does the reverse. Lengths count half
 * beats, with 1 where none is written, so "1 6,:5 -:2" makes 1 + 5 + 2 = 8, one bar of four beats.
 * A section that writes figures loses both keys and pad from here and must name what it wants to
 * keep.
 */
const mild: Section = { chords: 'I | V/7 | vi | IV', figures: { keys: 'abcdcbcb', pad: '=x' } };

/**
 * Tavrin has been found, and the player reaches him. After his tune come those of the friends, in parts of eight bars.
 * A player who comes back later begins with the part for that moment.
 */
export const amEmotion: Score = {
  tonic: 'E',
  beats: 4,
  level: -3,
  room: { seconds: 2.2, level: 1.2 },
  voices: { spear: { on: 'brass', octaves: -1 }, cello: { octaves: -1 }, horn: { octaves: -1 }, choir: { level: 1 } },
  sections: [
    {
      ...mild,
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: {
        musicbox:
          "5:3 6 5:2 4 3 | 2:4 7,:4 | _ 6,:2 1 3:2 5:2 | 4:8 | 5:3 6 5:2 7 1' | 2':3 1' 7:4 | _ 6:2 5 4:2 3:2 | 2:8",
      },
      figures: { pad: '=x', keys: 'a...c...' },
      force: 0.75,
    },
    // Osbrick, then Gribb
    {
      ...mild,
      chords: 'I | IV | I | bVII I | I7 | IV | I | V',
      tunes: {
        reed: '1 1 3:2 5 b7 5:2 | 6:2 5 3 4:4 | 1 1 3:2 5 b7 5:2 | _ 4 3 2 1:4 | -:8 | -:8 | -:8 | -:8',
        sax: '-:8 | -:8 | -:8 | -:8 | b3 3 1:3 - 6,:2 | 1 6,:5 -:2 | b3 3 5:3 - 6:2 | _ 5:7',
      },
    },
    // Nereth, then Tessop
    {
      ...mild,
      chords: 'I | IV I | ii | V | I | V | vi | V',
      tunes: {
        spear: "1 5 1':2 7 6 5:2 | 4 5 6:2 5:4 | 4 6 1':2 6 4 2:2 | 5:8 | -:8 | -:8 | -:8 | -:8",
        armonica: "-:8 | -:8 | -:8 | -:8 | 3 - 3 4 - 5:2 4 | 2 - 2 3 - 2:3 | - - 3 4 - 6:2 1' | 7 - 5 4 - 2:3",
      },
    },
    // Morvena
    {
      ...mild,
      chords: 'I | IV | V7 | I | IV | I/3 | ii | V',
      tunes: {
        flute: "3:3 2 3:2 5:2 | 6:4 5:4 | _ 4:2 3 2:2 3:2 | 1:8 | 6:3 7 1':2 6:2 | _ 5:3 3:4 | 4:3 5 6:2 4:2 | 5:8",
      },
    },
    // Orvald
    {
      ...mild,
      chords: 'vi | iii | ii | V | vi | iii | IV | V',
      tunes: {
        cello:
          "6:4 1':2 2':2 | 3':6 4' 3' | 2':4 1':2 6:2 | _ 5:7 | 6:4 1':2 2':2 | - 3':3 7:2 5:2 | 6:4 4':2 1':2 | 2':8",
      },
      seconds: { strings: 'cello' },
      figures: { keys: 'abcdcbcb', sub: '1-------' },
    },
    // All of them, each a little late
    {
      ...mild,
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: {
        strings:
          "5:3 6 5:2 4 3 | 2:4 5:4 | - 6:2 1' 3':2 1':2 | 6:8 | 5:3 6 5:2 7 1' | 2':3 1' 7:4 | _ 6:2 5 4:2 6:2 | 7:8",
        flute:
          "-:4 1 1 3:2 | -:4 5 4 2:2 | -:4 3 3 5:2 | -:4 6 4 1':2 | -:4 1' 1' 3':2 | -:4 5' 4' 2':2 | -:4 1' 6 4:2 | -:4 2' 7 5:2",
      },
      drums: { thud: 'x.....x.', brush: '..x...x.' },
    },
    {
      ...mild,
      chords: 'IV | V | iii | vi | IV | iv | I/5 | V',
      tunes: {
        strings:
          "- 1':2 2' 1':2 6:2 | 2':3 3' 2':2 7:2 | 3':4 5':4 | 1':8 | 4':3 3' 1':2 6:2 | 4':3 3' 1':2 b6:2 | _ 5:3 1':4 | 2':8",
      },
      seconds: { horn: 'strings' },
      figures: { keys: 'abcdcbcb', choir: '=x', tri: '1-----5-' },
      drums: { thud: 'x.....x.', brush: '..x...x.' },
    },
    // "I had an apology in four movements."
    {
      ...mild,
      chords: 'I | V/7 | vi | IV | I/5 | V | IV | V',
      tunes: {
        strings:
          "5:3 6 5:2 4 3 | 2:4 5:4 | - 6:2 1' 3':2 1':2 | 6:8 | 5':3 3' 1':2 5:2 | - 7:2 1' 2':4 | 4':3 3' 1':2 6:2 | 7:8",
      },
      seconds: { flute: 'strings' },
      figures: { keys: 'abcdcbcb', choir: '=x', tri: '1-----5-' },
      drums: { thud: 'x.....x.', brush: '..x...x.' },
    },
  ],
};

/**
 * The full charge for the saved souls. The strings have a chord figure here, so where they carry
 * the tune or second the lead, the section writes new figures without them; otherwise they would
 * hold two parts at once. Chords are replaced by each section that spreads this, and the tune has
 * to match them. With twoHorns.found, four bars are written out after it under eight bars of
 * chords, so that theme must fill exactly four, or everything behind it slides against the
 * harmony. The raised key is not kept here: both sections that go up write shift: 1 themselves.
 */
const dawn: Section = {
  chords: 'I | V/7 | vi | IV',
  figures: { strings: beats.tavrin.chords, bass: '1.11.11.', choir: '=x' },
  drums: beats.tavrin.charge,
};

/** The lost souls are saved: all lamps at once. */
export const amSavetheworld: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  room: { seconds: 1.6 },
  voices: { lead: { on: 'horn', level: 1, echo: 0.12 }, horn: { octaves: -1 }, bell: { level: -3 } },
  sections: [
    {
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: {
        glass:
          "5:3 6 5:2 4 3 | 2:4 7,:3 6, | _:3 1 3:2 1:2 | 6,:8 | 5:3 6 5:2 7 1' | 2':3 1' 7:3 6 | _:3 5 4:2 1:2 | 2:8",
      },
      figures: { pad: '=x' },
      force: [0.6, 0.75],
    },
    {
      chords: 'IV | V | V7sus | V',
      tunes: { horn: "1:4 4:4 | 2:4 5:4 | 1':8 | 7:8" },
      figures: { bows: 'abcbabcb', bass: '1.1.1.1.' },
      drums: { snare: 'oooooooo oooooooo xxxxxxxx xxxxxxxx' },
      force: [0.75, 1.05],
    },
    {
      ...dawn,
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: { lead: `${twoHorns.found} | 5':3 6' 5':2 7' 1'' | 7':3 5' 2':3 6' | _:3 5' 4':2 1':2 | 2':8` },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
    },
    {
      ...dawn,
      chords: 'I | V/7 | vi | IV | I | III7 | vi IV | V',
      tunes: { lead: `${twoHorns.found} | 5':3 6' 5':2 7' 1'' | 7':3 5' 3':4 | 1':2 3':2 4':2 6':2 | 5':8` },
      seconds: { horn: 'lead' },
    },
    // The first lamps of the game, all still on
    {
      ...dawn,
      chords: 'I IV | V | IV | V | I IV | I/3 V | IV V | I',
      tunes: {
        bell: "1':3 5' 4':2 2':2 | 3':3 2' 7:3 1' | _:3 5' 6':2 4':2 | 5':8 | 5':3 1' 2':2 4' 3' | _:3 4' 5':4 | 4':3 3' 2':2 7:2 | 1':8",
        horn: '1:4 1:4 | 2:4 5:4 | 4:4 6:4 | 7:4 5:4 | 3:4 4:4 | 5:4 7:4 | 6:4 5:4 | 3:8',
      },
      figures: { bows: 'abcbabcb', bass: '1...5...', choir: '=x' },
      drums: grooves.half,
    },
    {
      ...dawn,
      chords: 'vi | iii | IV | I | vi | iii | II7 | V',
      tunes: {
        strings:
          "- 1':2 2' 3':2 6':2 | 5':3 3' 7:4 | 1':3 2' 4':2 6':2 | 5':8 | 1':3 2' 3':2 6':2 | 5':3 7' 3':3 2' | _:3 3' #4':2 6':2 | 5':8",
      },
      seconds: { horn: 'strings' },
      figures: { bass: '1.11.11.', keys: 'abcdcbcb' },
      drums: beats.tavrin.drive,
    },
    // Voices one can tell apart: step by step, one answer each
    {
      ...dawn,
      chords: 'IV | V | IV | V | IV | V | bVI | bVII',
      tunes: {
        lead: "6 1' 4':2 -:4 | 7 2' 5':2 -:4 | 6' 4' 1':2 -:4 | 5' 2' 7:2 -:4 | 6 1' 4':2 1' 4' 6':2 | 7 2' 5':2 2' 5' 7':2 | b6':4 b3':3 b7' | _:4 4':4",
        horn: "-:4 4 6 1':2 | -:4 5 7 2':2 | -:4 1' 6 4:2 | -:4 7 5 2:2 | 4:8 | 5:8 | 1':8 | 2':8",
      },
      drums: beats.tavrin.charge,
    },
    {
      ...dawn,
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: {
        lead: `${twoHorns.found} | 5':3 6' 5':2 7' 1'' | 7':3 5' 2':3 6' | _:3 5' 4':2 1':2 | 2':8`,
        bell: "1':8 | 2':8 | 3':8 | 4':8 | 5':8 | 2':8 | 1':8 | 7:8",
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
    // Nobody fights back any more
    {
      chords: 'I | V/7 | vi | IV | I/5 | V | IV | iv',
      tunes: {
        lead: "5:3 6 5:2 4 3 | 2:4 5:3 6 | _:3 5 3:2 1:2 | 4:8 | 5:3 6 5:2 7 1' | 2':8 | 1':3 6 4:3 1' | _:3 b6 4:4",
      },
      figures: { pad: '=x', keys: 'a.b.c.b.' },
      force: 0.65,
    },
    {
      chords: 'I/5 | V7sus | V | V',
      tunes: { lead: "5:4 1':4 | 2':8 | 7:4 5:4 | -:8", horn: "-:8 | -:8 | 5:4 7:4 | 2':4 5':4" },
      figures: { pad: '=x', bass: '1.1.1.1.' },
      drums: { snare: '........ ........ oooooooo xxxxxxxx' },
      force: [0.65, 1],
    },
    {
      ...dawn,
      shift: 1,
      chords: 'I | V/7 | vi | IV | I | III7 | vi IV | V',
      tunes: { lead: `${twoHorns.found} | 5':3 6' 5':2 7' 1'' | 7':3 5' 3':4 | 1':2 3':2 4':2 6':2 | 5':8` },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
    {
      ...dawn,
      shift: 1,
      chords: 'IV | V | iii | vi | IV | V | I | I7',
      tunes: {
        lead: "6':3 5':3 4' 1' | 2':3 5' 7':4 | 7':3 5' 3':3 6' | _:2 3':2 1':4 | 6':3 5' 4':2 1' 2' | _:3 5' 7':4 | 1'':4 5':4 | 3':4 1':4",
        bell: "4':8 | 5':8 | 3':8 | 1':8 | 4':8 | 5':8 | 5':8 | b7:8",
      },
      seconds: { strings: 'lead' },
      figures: { bass: '1.11.11.', choir: '=x' },
    },
    {
      ...dawn,
      chords: 'IV | V | bVI | bVII | V7sus | V',
      tunes: { horn: "1':4 4':4 | 2':4 5':4 | b3':4 1':4 | 4':4 2':4 | 1':8 | 7:8" },
      figures: { bows: 'abcbabcb', bass: '1.1.1.1.' },
      drums: {
        ...beats.tavrin.drive,
        snare: '....X.......X..o ....X.......X..o ....X.......X..o ....X.......X..o xxxxxxxx xxxxxxxx',
      },
    },
  ],
};

/**
 * The bed for the second half of the morning; the first five sections write their parts out, so a
 * change here doesn't reach them. With three beats a bar has six steps: "x.xx.x" is one bar of
 * shaker, and "5:2 6 5 7 1'" adds up to 2 + 1 + 1 + 1 + 1 = 6. An eight-step pattern from the
 * other scores would not fit. Where the window opens, players stands before the spread. That works
 * only because this object has no players field; if one were added here, it would silently win
 * over the section's own.
 */
const morning: Section = {
  chords: 'I | V/7 | IV | V',
  figures: { pluck: 'a.cbdb', tri: '1...5.' },
  drums: { shaker: 'x.xx.x' },
};

/**
 * Everywhere after the true ending: a small new morning. It stays for as long as one walks about in it, and whoever is
 * awake comes by: Tamsel, Morvena, and a flower that has nothing to hide any more.
 */
export const amUwa: Score = {
  tonic: 'E',
  beats: 3,
  level: -3,
  room: { seconds: 1.4 },
  voices: { horn: { octaves: -1 }, step: { on: 'lead', level: -1 }, flute: { level: -2 } },
  sections: [
    {
      players: 'few',
      chords: 'I | V/7 | vi | IV',
      tunes: { horn: '5:2 6 5 4 3 | - 2:2 5:3 | 6:2 5 3:2 1 | 1:6' },
      figures: { pluck: 'a.cbdb' },
    },
    {
      chords: 'I | V/7 | IV | V',
      tunes: { horn: "5:2 6 5 7 1' | - 2':2 5:3 | 6:2 5 4:2 6 | 5:6" },
      figures: { pluck: 'a.cbdb', strings: '=x' },
    },
    {
      players: 'all',
      chords: 'IV | iii | ii | I',
      tunes: {
        strings: "1':2 7 6:2 4 | - 5:2 3:3 | 4:2 6 1':2 6 | 5:6",
        flute: "-:6 | - 3' 5' 7:3 | -:6 | - 3' 5' 1'':3",
      },
      figures: { pluck: 'a.cbdb', tri: '1.....' },
      drums: { shaker: 'x.xx.x' },
    },
    {
      chords: 'IV | V | vi | II7',
      tunes: { strings: "1':2 2' 1':2 6 | - 7:2 5:3 | 1':2 3' 1':2 6 | #4:6" },
      seconds: { flute: 'strings' },
      figures: { pluck: 'a.cbdb', tri: '1.....' },
      drums: { shaker: 'x.xx.x' },
    },
    {
      chords: 'I/5 | V | IV | I',
      tunes: { horn: "5:2 6 5 7 1' | 2':3 5':3 | _ 4' 3' 1':2 6 | 1':6" },
      seconds: { strings: 'horn' },
      figures: { pluck: 'a.cbdb', tri: '1.....' },
      drums: { shaker: 'x.xx.x' },
    },
    {
      ...morning,
      chords: 'I | I | IV | V | IV | I/3 | ii | V',
      tunes: {
        step: "1 2 4:2 3:2 | 1 2 5:2 3:2 | 4 5 1':2 6:2 | 5 4 2:4 | 6 7 1':2 6:2 | 5 4 3:4 | 4 3 2:2 6:2 | 5:6",
        flute: "-:6 | -:6 | -:6 | -:3 2' 5':2 | -:6 | -:3 1' 5':2 | -:6 | - 5' 4' 2' 7:2",
      },
    },
    {
      ...morning,
      chords: 'I | IV | V7 | I | IV | iii | ii | V',
      tunes: { flute: `${ember.call} | ${ember.away}` },
      seconds: { strings: 'flute' },
      figures: { keys: 'a.b.c.', tri: '1.....' },
      drums: { brush: '..x.x.' },
    },
    {
      ...morning,
      chords: 'I | II V | I | II V | IV | iv | I/5 | V',
      tunes: {
        musicbox: `${sweetTooth.call} | 3 #4 5:2 1' 7 | 6:2 #4 5:3 | 1' 6 4:2 6:2 | b6:4 4:2 | 5 6 1':2 3' 1' | 2':6`,
      },
      figures: { pluck: '1.x.x.', tri: '1.....' },
    },
    // Somebody opens a window on the other side of the house.
    {
      players: 'all',
      ...morning,
      shift: 3,
      chords: 'I | V/7 | IV | V | I/5 | V | IV | I',
      tunes: {
        horn: "5:2 6 5 7 1' | - 2':2 5:3 | 6:2 5 4:2 6 | 5:6 | 5:2 6 5 7 1' | 2':3 5':3 | _ 4' 3' 1':2 6 | 1':6",
        flute: "-:6 | -:6 | -:6 | - 5 7 2' 5':2 | -:6 | -:6 | -:6 | - 1' 3' 5' 1'':2",
      },
      seconds: { strings: 'horn' },
    },
    {
      ...morning,
      chords: 'IV | iii | ii | I/3 | IV | II7 | V7sus | V',
      tunes: { strings: "1':2 7 6:2 4 | - 5:2 3:3 | 4:2 6 1':2 6 | 5:6 | 6:2 7 1':2 4' | 3':3 1':3 | 1':4 5:2 | 7:6" },
      force: [1, 0.8],
    },
  ],
};

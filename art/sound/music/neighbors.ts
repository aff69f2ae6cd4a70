// Who lives between the machines: a guard dog, a spider with manners, the Yibbies, and a very small ferry bird.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';
import { upAgain } from './themes';

/**
 * Base of all six sections of amFexabattle. Pluck and drums come from beats.fexa by reference, so
 * an edit there is heard here; the section with the crash spreads the charge into a new object
 * rather than adding to the shared one. The bark is written into the gaps of the lead: "5 4 b3 - 5
 * 4 b3 -" rests on steps 4 and 8, and "-:3 5 -:3 5" sounds on exactly those. Move one and the
 * other must follow. The two sections with bows replace figures whole, so they lose the fexa
 * pluck, and only the first of them also changes the drums.
 */
const leash: Section = {
  chords: 'i | bVII | i | v',
  figures: { bass: '1.1.8.1.', pluck: beats.fexa.chords },
  drums: beats.fexa.charge,
};

/** The fight with Fexa: three steps, a bark, three steps. */
export const amFexabattle: Score = {
  tonic: 'G',
  beats: 4,
  // In her second report it was a larger leaf.
  again: { lead: 'report' },
  voices: {
    lead: { on: 'bows', hold: 0.9 },
    report: { on: 'reed', level: 1 },
    bark: { on: 'brass', octaves: -1, level: -4 },
  },
  sections: [
    {
      ...leash,
      tunes: {
        lead: "5 4 b3 - 5 4 b3 - | 4 b3 2 - 4 b3 2 - | 5 4 b3 5 b7 5 1' b7 | _:2 5:2 4:2 2:2",
        bark: '-:3 5 -:3 5 | -:3 4 -:3 4 | -:8 | -:8',
      },
    },
    {
      ...leash,
      chords: 'i | bVII | bVI | V',
      tunes: {
        lead: "5 4 b3 - 5 4 b3 - | 4 b3 2 - 4 b3 2 - | b3 4 5 b6 1' b3' 1' 7 | _:4 2':4",
        bark: '-:3 5 -:3 5 | -:3 4 -:3 4 | -:8 | -:8',
      },
    },
    {
      players: 'few',
      ...leash,
      chords: 'iv | i | iv | V',
      tunes: { lead: "1':3 b7:3 b6 4 | 5:3 4 b3:3 1' | _:3 2' b3':2 1':2 | 2':6 7:2" },
      figures: { bass: '1...5...', bows: 'abcbabcb' },
      drums: grooves.half,
    },
    {
      ...leash,
      chords: 'bVI | bVII | i | V',
      tunes: { lead: "b3':3 1' b6:3 4' | _:3 2' b7:4 | 5':2 b3':2 1':2 5:2 | 7 5 7 2' 7:4" },
      figures: { bass: '1...5...', bows: 'abcbabcb' },
    },
    {
      ...leash,
      chords: 'i | bVII | i | bVI V',
      tunes: {
        lead: "5' 4' b3' - 5' 4' b3' - | 4' b3' 2' - 4' b3' 2' - | 1' b7 5 b3 4 5 1' b6 | _:2 1':2 7:2 5:2",
        bark: '-:3 5 -:3 5 | -:3 4 -:3 4 | -:8 | -:8',
      },
      drums: { ...beats.fexa.charge, crash: crashFirst(4) },
    },
    {
      players: 'all',
      ...leash,
      chords: 'i | iv | V | i',
      tunes: { lead: "b3 5 1' - b3 5 1' - | 4 b6 1' - 4 b6 1' - | 7 5 4 2 7:2 5:2 | 1 1 1:2 -:4" },
      seconds: { bark: 'lead' },
    },
  ],
};

/** Fexa is content: a belly is being rubbed, and one leg keeps time. */
export const amFexarelax: Score = {
  tonic: 'G',
  beats: 4,
  level: -2,
  swing: 0.58,
  voices: { flute: { octaves: -1 } },
  sections: [
    {
      players: 'few',
      chords: 'I | IV | I | V',
      tunes: { flute: '5:2 4 3:5 | 4:2 3 1:5 | 5:2 4 3 5 6 5:2 | - 2:5 -:2' },
      figures: { pluck: '1.x.5.x.', tri: '1---5---' },
      drums: { thud: '......xx' },
    },
    {
      players: 'all',
      chords: 'I | IV | ii V | I',
      tunes: { flute: "5:2 4 3:3 5:2 | 6:2 5 4:3 6 1' | _:2 6:2 7 5 4 2 | 1:6 -:2" },
      figures: { pluck: '1.x.5.x.', tri: '1---5---' },
      drums: { thud: '......xx' },
    },
    {
      chords: 'vi | I/3 | IV | V',
      tunes: { strings: '3:4 6:4 | 5:6 3:2 | 4:4 6:4 | 5:8' },
      figures: { pluck: 'a.cbd.cb', tri: '1---5---' },
      drums: { thud: '......xx' },
    },
  ],
};

/**
 * Ten of the eleven sections of amSpiderboss spread this; the pause leaves it out and so has
 * neither bass nor drums. Bass and kick divide the eight steps 3+3+2, striking on 1, 4 and 7, and
 * the keys answer on 3, 6 and 8, one step ahead of the next stroke. Edits here reach less than
 * they seem to: the drums are used by the first four sections only, and the chords by the first
 * and the tenth, since the second writes out the same chords itself. The dance runs eight bars, so
 * its crashFirst takes 8 where the others take 4.
 */
const tea: Section = {
  chords: 'i | V7 | V7 | i',
  figures: { bass: '1..1..5.', keys: '..x..x.x' },
  drums: { kick: 'x..x..x.', rim: '..x..x..', shaker: 'xxxxxxxx' },
};

/**
 * The fight with Tibbra, who serves tea at knife point: a tango that curtsies. After the pause for the spoons come the
 * exhibits, the verdict and the dance.
 */
export const amSpiderboss: Score = {
  tonic: 'C',
  beats: 4,
  voices: {
    fiddle: { on: 'bows', level: 1, hold: 0.9 },
    web: { on: 'musicbox', level: -3 },
    squeeze: { on: 'reed', level: -3 },
  },
  sections: [
    { ...tea, tunes: { squeeze: '5:3 b6 5 4 b3 2 | - 4:2 5 4 b3 2 7, | 2:3 4 b6 5 4 2 | ~b3:2 1:2 5:2 -:2' } },
    {
      ...tea,
      chords: 'i | V7 | V7 | i',
      tunes: {
        squeeze: "5:3 b6 5 4 b3 2 | 4:3 5 4 b3 2 7, | 7 2' 7 5 4 2 7, 1 | _:2 b3 5 1':2 -:2",
        web: "-:4 1' b3' 5':2 | -:8 | -:4 4' 2' 7:2 | -:8",
      },
    },
    {
      ...tea,
      chords: 'iv | i | II7 | V7',
      tunes: { fiddle: "1':2 1' b7 b6 1' 4':2 | b3':2 b3' 2' 1' b3' 5':2 | #4':2 3' 2' 1' 6 #4 5 | _:4 7:4" },
      seconds: { squeeze: 'fiddle' },
    },
    {
      ...tea,
      chords: 'bVI | bIII | iv | V7',
      tunes: {
        fiddle: "b3':2 2' 1':3 b6 b7 | _:3 b6 5:2 b3:2 | 4:3 5 b6:2 1':2 | 7:2 2':2 5:2 -:2",
        web: "-:8 | -:4 5' b3' b7:2 | -:8 | 7 2' 4' 5' -:4",
      },
    },
    // A polite pause: two spoons, then the knives are back.
    {
      chords: 'I | IV | I | V7',
      tunes: { web: "5':2 3':2 1':2 5:2 | 6:2 1':2 4':3 5' | _:2 3':2 1':2 3':2 | 2':4 7:4" },
      figures: { pluck: '1.x.5.x.' },
      force: 0.85,
    },
    {
      ...tea,
      chords: 'i | bII | V7 | i',
      tunes: { fiddle: "5':2 5' b6' 5' 4' b3' 4' | _:2 4' b2' b6 4 b2':2 | 2' 7 5 7 2' 4' 5':2 | 1' 1' 1':2 -:4" },
      seconds: { squeeze: 'fiddle' },
      drums: { kick: 'x..x..x.', snare: '..x..xx.', shaker: 'xxxxxxxx', crash: crashFirst(4) },
    },
    {
      ...tea,
      chords: 'i | iv | V7 | i',
      tunes: {
        squeeze: '1:3 7, 1 2 b3:2 | 4:3 b3 4 5 b6:2 | 5 4 2 7, 2:2 5,:2 | - 1:3 -:4',
        web: "-:8 | -:8 | -:8 | -:4 5' b3' 1':2",
      },
      figures: { bass: '1..1..5.', pluck: '..x..x.x' },
      drums: { rim: 'x..x..x.', block: '....x...' },
    },
    {
      ...tea,
      chords: 'bIII | bVII | iv | V7',
      tunes: {
        fiddle: "5:2 b7:2 b3':4 | 4':2 b3' 2' b7:4 | 1':2 b6:2 4':4 | 4':2 2' 7 5:4",
        squeeze: '-:8 | -:4 4 2 b7,:2 | -:8 | -:4 4 2 7,:2',
      },
      drums: { kick: 'x..x..x.', rim: '..x..x..', shaker: 'xxxxxxxx' },
    },
    // Eight legs, and every one of them dances.
    {
      ...tea,
      chords: 'i | V7 | i | V7 | iv | i | II7 | V7',
      tunes: {
        fiddle:
          "1' b3' 1' 5 b3 5 1' b3' | 2' 4' 2' 7 5 7 2' 4' | b3' 5' b3' 1' 5 1' b3' 5' | 4' 2' 7 5 4' 2' 7 5 | 4' b6' 4' 1' b6 1' 4' b6' | 5' b3' 1' 5 5' b3' 1' 5 | #4' 6' #4' 2' 1' 2' #4' 6' | 5':2 2':2 7:2 5:2",
        squeeze: '5:8 | 4:8 | 5:8 | 7:8 | b6:8 | 5:8 | #4:8 | 5:8',
      },
      figures: { bass: '1.5.1.5.', keys: '.x.x.x.x' },
      drums: { kick: 'x...x...', snare: '..x...x.', shaker: 'xxxxxxxx', crash: crashFirst(8) },
    },
    {
      players: 'all',
      ...tea,
      tunes: {
        fiddle: "5':3 b6' 5' 4' b3' 2' | - 4':2 5' 4' b3' 2' 7 | 2':3 4' b6' 5' 4' 2' | ~b3':2 1':2 5:2 -:2",
        web: "-:8 | -:8 | -:8 | -:6 5' 5'",
      },
      seconds: { squeeze: 'fiddle' },
      drums: { kick: 'x..x..x.', snare: '..x..xx.', shaker: 'xxxxxxxx', crash: crashFirst(4) },
    },
    {
      ...tea,
      chords: 'bVI | bII | V7 | V7',
      tunes: { fiddle: "b3':3 1' b6:4 | 4':3 b2' b6:4 | 7 2' 4' 2' 7 5 4 2 | 5:2 7:2 2':2 -:2" },
      seconds: { squeeze: 'fiddle' },
      drums: { kick: 'x..x..x.', snare: '..x..xx.', shaker: 'xxxxxxxx' },
    },
  ],
};

/** Tibbra has been paid, and pours the second cup. */
export const amSpiderrelax: Score = {
  tonic: 'C',
  beats: 3,
  level: -2,
  voices: { web: { on: 'musicbox', octaves: 1 } },
  sections: [
    {
      players: 'few',
      chords: 'I | V7 | V7 | I',
      tunes: { web: '5:2 6 5 4 3 | 4:2 5 4 3 2 | 2:2 4 6 5 4 | - 3:3 -:2' },
      figures: { pluck: '1.x.x.', tri: '1...5.' },
      drums: { shaker: '..x.x.' },
    },
    {
      chords: 'I | V7 | V7 | I',
      tunes: { web: "5:2 6 5 4 3 | 4:2 5 4 3 2 | 7:2 2' 7 5 4 | 3:2 5:2 1':2" },
      figures: { pluck: '1.x.x.', tri: '1...5.' },
      drums: { shaker: '..x.x.' },
    },
    {
      chords: 'IV | I | II7 | V7',
      tunes: { flute: "1':2 1' 7 6 4 | - 5:3 3:2 | #4:2 #4 6 1' 6 | 5:6" },
      figures: { pluck: '1.x.x.', strings: '=x', tri: '1...5.' },
    },
    {
      players: 'all',
      chords: 'IV | I | V7 | I',
      tunes: { flute: "1':2 1' 7 6 4 | - 5:3 3:2 | 4:2 3 4 2 7, | 1:6" },
      seconds: { web: 'flute' },
      figures: { pluck: '1.x.x.', strings: '=x', tri: '1...5.' },
    },
  ],
};

/**
 * Three of the four sections of amYibbie spread this, and each keeps its eight bars; the % signs
 * hold a bar's place in that count. In the first section the voices take turns: one has the odd
 * bars, two the even ones, and they share the last bar, "1:4 -:4" against "-:4 1 1 1:2", so
 * neither covers the other. The third section joins call and reply into a single line for one, and
 * two seconds it. The closing section stands alone with six bars, no figures and just the block
 * for drums. The shop below takes its drums from grooves.pop instead.
 */
const babble: Section = {
  chords: 'I | % | IV | V | I | % | V7 | I',
  figures: { bass: '1...5...', keys: '..x...x.' },
  drums: { kick: 'x...x...', rim: '..x...x.', block: 'x..x..x.', shaker: 'x.x.x.x.' },
};

/**
 * The Yibbies' village, nine tongues at once: one begins, the next has to have the last word, and somebody is always
 * late.
 */
export const amYibbie: Score = {
  tonic: 'C',
  beats: 4,
  level: -2,
  again: { one: 'two', two: 'one' },
  voices: {
    one: { on: 'lead' },
    two: { on: 'reed' },
    three: { on: 'musicbox', octaves: 1, level: -2 },
    keys: { hold: 0.4 },
  },
  sections: [
    {
      ...babble,
      tunes: {
        one: '5:2 3:2 5 5 3:2 | -:8 | 6:2 4:2 6 6 4:2 | -:8 | 5:2 3:2 5 5 3:2 | -:8 | 4 4 2:2 5 4 2:2 | 1:4 -:4',
        two: "-:8 | 1':2 7 6 5:4 | -:8 | 7:2 6 5 2:4 | -:8 | 1':2 7 6 5:4 | -:8 | -:4 1 1 1:2",
      },
    },
    {
      ...babble,
      chords: 'vi | iii | IV | I | vi | iii | II7 | V',
      tunes: {
        two: "6:2 1':2 3':4 | 7:2 1' 7 5:4 | 4:2 6:2 1':4 | 1':2 6 5 3:4 | 6:2 1':2 3':4 | 7:2 1' 7 5:4 | #4:2 6:2 1' 1' 6:2 | 5:2 6 7 2':4",
        three: '-:5 3 3 3 | -:8 | -:5 1 1 1 | -:8 | -:5 3 3 3 | -:8 | -:8 | -:8',
      },
      figures: { bass: '1...5...', keys: 'a.b.c.b.' },
    },
    // By now everybody knows it, a little higher.
    {
      players: 'all',
      ...babble,
      shift: 2,
      tunes: {
        one: "5:2 3:2 5 5 3:2 | 1':2 7 6 5:4 | 6:2 4:2 6 6 4:2 | 7:2 6 5 2:4 | 5:2 3:2 5 5 3:2 | 1':2 3' 2' 1':4 | 4' 4' 2':2 5' 4' 2':2 | 1':4 -:4",
        three: '-:8 | -:8 | -:8 | -:4 2 4 5:2 | -:8 | -:8 | -:8 | -:4 1 1 1:2',
      },
      seconds: { two: 'one' },
      drums: { kick: 'x...x...', snare: '..x...x.', block: 'x..x..x.', shaker: 'x.x.x.x.' },
    },
    // All of them notice the guest.
    {
      chords: 'bVI | bVI | V | V | V | V7',
      tunes: {
        one: "b3':2 1':2 b6:4 | -:8 | 2':2 7:2 5:4 | -:8 | 5 5 5 5 5 5 5:2 | 5 6 7 2' 4':2 -:2",
        two: "-:8 | 1':2 b6:2 b3:4 | -:8 | 7:2 5:2 2:4 | -:8 | 2:2 2:2 7:2 -:2",
      },
      drums: { block: 'x.x.x.x.' },
    },
  ],
};

/** The Yibbies' shop: sale, sale, sale. It is the same flake. */
export const amYibbShop: Score = {
  tonic: 'C',
  beats: 4,
  voices: { till: { on: 'glass', level: -2 } },
  sections: [
    {
      chords: 'I | I | IV | V',
      tunes: { lead: "5 5 5 - 6 6 6 - | 5 5 5 - 3 3 3 - | 6 6 6 - 1' 1' 1' - | 7:2 5:2 2':2 -:2" },
      figures: { bass: '1...5...', pluck: '..x...x.' },
      drums: grooves.pop,
    },
    {
      chords: 'I | I | IV V | I',
      tunes: {
        lead: "5 5 5 - 6 6 6 - | 5 5 5 - 3 3 3 - | 6 6 4:2 7 7 5 1' | _:2 -:6",
        till: "-:8 | -:8 | -:8 | -:4 5' 3' 1'':2",
      },
      figures: { bass: '1...5...', pluck: '..x...x.' },
      drums: grooves.pop,
    },
    {
      players: 'few',
      chords: 'bVII | IV | bVII | V',
      tunes: { till: "4':2 2':2 b7:4 | 1':2 6:2 4:3 4' | _:2 2':2 b7:2 2':2 | 7 2' 5' 2' 7:4" },
      figures: { bass: '1.1.1.1.', keys: 'x..x..x.' },
      drums: grooves.pop,
    },
    {
      chords: 'I | III7 | vi | II7',
      tunes: { lead: "1' 1' 5 5 3 3 1:2 | 7 7 #5 #5 3 3 7,:2 | 1' 1' 6 6 3 3 1:2 | #4 6 1' 6 #4:2 -:2" },
      figures: { bass: '1...5...', pluck: '..x...x.' },
      drums: grooves.pop,
    },
    {
      players: 'all',
      chords: 'I | I | IV V | I | IV V | I',
      tunes: {
        lead: "5 5 5 - 6 6 6 - | 5 5 5 - 3' 3' 3' - | 6 6 4:2 7 7 5 1' | _:2 5:2 3:4 | 6 4 6 4 7 5 7 5 | 1':2 1 1 1:2 -:2",
      },
      seconds: { till: 'lead' },
      figures: { bass: '1...5...', pluck: '..x...x.' },
      drums: grooves.pop,
    },
  ],
};

/**
 * Base of all six sections of amRise. Only the first two use these chords; the fifth writes out
 * the same four, so a change of harmony has to be made there too. The fourth section has a snare
 * line in four groups, one for each bar: two silent, then two hits, then six, which leads into the
 * crash at the start of the fifth. Adding or dropping a bar there would break that approach. The
 * last section has five bars, which works because the patterns it takes from here are one bar
 * long. Its third bar splits as the harmony does, 1' over IV and 7 2' over V.
 */
const wings: Section = {
  chords: 'I | V/7 | vi | IV',
  figures: { pluck: 'abcdcbcd', bass: '1..1..1.' },
  drums: { kick: 'x...x...', shaker: 'xoxxxoxx' },
};

/** The flight with the ferry, a bird that is one thimble high and carries anybody. */
export const amRise: Score = {
  tonic: 'G',
  beats: 4,
  voices: { strings: { level: -1 } },
  sections: [
    { ...wings, tunes: { ocarina: `${upAgain.call} | ${upAgain.answer}` }, players: 'few' },
    {
      ...wings,
      tunes: { ocarina: "1 2 3 5 1':2 - 2' | 7 5 2:2 -:2 5:2 | 6 1' 3' 1' 6:2 - 5 | - 6:3 4:4" },
      seconds: { strings: 'ocarina' },
    },
    {
      ...wings,
      chords: 'IV | V | iii | vi',
      tunes: {
        strings: "- 6:2 5 6:2 1':2 | 2':3 1' 7:2 5:2 | 3':6 2' 7 | 1':8",
        ocarina: "-:8 | -:4 5 7 2':2 | -:8 | -:4 3' 1' 6:2",
      },
    },
    {
      ...wings,
      chords: 'IV | V | IV | V',
      tunes: { strings: "- 6:2 5 6:2 1':2 | 2':3 1' 2':2 4':2 | 6':6 4' 1' | 5':4 2':4" },
      drums: { kick: 'x...x...', shaker: 'xoxxxoxx', snare: '........ ........ ....x.x. x.x.xxxx' },
    },
    {
      players: 'all',
      ...wings,
      chords: 'I | V/7 | vi | IV',
      tunes: {
        strings: "1:2 2 3 5:4 | 5:2 7:2 2':3 3' | _:4 1':4 | 6:4 1':4",
        ocarina: "3':4 5':4 | 2':4 5':4 | 1':4 6:4 | 4':4 6:4",
      },
      drums: { kick: 'x...x...', snare: '..x...x.', shaker: 'xoxxxoxx', crash: crashFirst(4) },
    },
    {
      ...wings,
      chords: 'I | V/7 | IV V | I | V7',
      tunes: { ocarina: "1 2 3 5 3:2 - 6 | 5 7 2':2 -:2 5 6 | _:2 1':2 7:2 2':2 | 1':4 -:4 | 5 6 7 2' 5:2 -:2" },
      seconds: { strings: 'ocarina' },
    },
  ],
};

// Where every journey begins: old stone, kept clean by somebody who hopes for guests.
import type { Score, Section } from '../score/score';
import { grooves } from './grooves';
import { dust } from './themes';

/**
 * Holds the scores for the Outlands, the shop, the chase after Morvena, the radio at the docks and
 * Zimble's welcome. They are only data: rendering, loudness and loops are dealt with elsewhere.
 * Four of them rest on a small backing that their sections spread and partly replace, and the
 * radio song, in three beats, writes out each section. Chords, tunes and patterns have to cover
 * the same bars, 8 half beats each in four-beat pieces and 6 in the radio song.
 */
const steps: Section = {
  chords: 'i | IV i | bVII bIII | v',
  figures: { pluck: 'a.cbd.cb', tri: '1--.5-1-' },
  drums: grooves.brushes,
};

/** The Outlands: first steps on old stone. */
export const amOutlands: Score = {
  tonic: 'A',
  beats: 4,
  level: -3.5,
  again: { reed: 'pipe', reply: 'far' },
  voices: {
    pipe: { on: 'flute' },
    far: { on: 'strings', octaves: -1, level: -5 },
    reed: { echo: 0.2 },
    reply: { on: 'flute', level: -5, octaves: -1 },
  },
  sections: [
    { ...steps, tunes: { reed: `${dust.call} | ${dust.answer}` }, players: 'few' },
    {
      ...steps,
      chords: 'i | IV i | IV bVII | v i',
      tunes: { reed: `${dust.call} | ${dust.close}`, reply: "1':8 | 1':4 5:4 | 6:4 4:4 | 2:4 5:4" },
      drums: grooves.stroll,
    },
    {
      players: 'all',
      ...steps,
      chords: 'IV | ii | bIII | v',
      tunes: { reed: dust.away, reply: '4:4 6 5 4:2 | 4:8 | 5:4 b7:2 5:2 | 2:4 b7,:4' },
      drums: grooves.stroll,
    },
    // The last two bars only look round, so that the first step comes as a beginning again.
    {
      chords: 'i IV | v',
      tunes: { reed: '1:4 -:2 5, b7, | 2:6 -:2', pluck: "- 5 1' b7 6 4:3 | - 2 4 5 b7 5 4 2" },
      figures: { tri: '1-----5- 1-------' },
      drums: grooves.brushes,
    },
  ],
};

/**
 * Bass and keys never strike together: tri takes steps 1, 3, 5 and 7, the keys 2, 4, 6 and 8, and
 * the rim falls on beats 2 and 4. No section replaces the drums, so they run through the whole
 * piece. In the third section tri drops to two notes a bar, and the keys are written out again
 * there because figures are replaced as a whole. The pluck tune of the second section comes back
 * word for word in the fourth, so edit both.
 */
const counter: Section = {
  chords: 'I IV | I | vi | V7',
  figures: { keys: '.x.x.x.x', tri: '1.5.1.5.' },
  drums: { rim: '..x...x.', shaker: 'xoxoxoxo' },
};

/** Shops: coins in a tin, and the old steps, but somebody hops up them with a full purse. */
export const amShop: Score = {
  tonic: 'C',
  beats: 4,
  level: -2,
  voices: { pluck: { octaves: 1, level: 1 }, reed: { level: -1 }, tin: { on: 'glass', level: -6 } },
  sections: [
    { ...counter, tunes: { pluck: '5 5 b7 6 5 - 4:2 | - 4 2 - 1:2 -:2 | 1 1 3 2 1 - 6,:2 | 2 - 5, - 5:2 -:2' } },
    {
      ...counter,
      chords: 'I IV | I | ii V7 | I',
      tunes: {
        pluck: "5 5 b7 6 5 - 4:2 | - 4 5 - 1':2 -:2 | 6 6 4 6 5 - 2:2 | 1 - 5 - 1:2 -:2",
        tin: "-:8 | -:6 5' 3' | -:8 | - 3' - 5' 1':4",
      },
    },
    {
      players: 'few',
      ...counter,
      chords: 'IV | I/3 | II7 | V',
      tunes: {
        reed: "6:2 1' 6:3 4 5 | _:3 6 5:2 3:2 | #4:2 6:2 1' 7 6:2 | 5:2 4 3 2:2 -:2",
        tin: "1' - 1' - - - 4':2 | 1' - 1' - - - 3':2 | -:8 | -:8",
      },
      figures: { keys: '.x.x.x.x', tri: '1...5...' },
    },
    {
      players: 'all',
      ...counter,
      chords: 'I IV | I | ii V7 | I',
      tunes: { pluck: "5 5 b7 6 5 - 4:2 | - 4 5 - 1':2 -:2 | 6 6 4 6 5 - 2:2 | 1 - 5 - 1:2 -:2" },
      seconds: { reed: 'pluck' },
    },
    {
      ...counter,
      chords: 'vi II7 | V7',
      tunes: { tin: "1' - 3' - #4' - 6':2 | 5' - 2' - 7 - 5:2", pluck: '-:8 | - 5 6 7 2:2 5,:2' },
    },
  ],
};

/**
 * The bows leave out steps 2 and 6, and every section keeps them and the sub, so the pulse never
 * stops. In the first section with a tune, keys hold a long note in bars 2 and 4, which is where
 * her voice hums; moving either part makes them collide. The last section has only two bars and
 * sinks from 0.8 to 0.6, below the 0.9 at which the piece begins.
 */
const running: Section = {
  chords: 'i | % | bVI | v',
  figures: { bows: 'a.aba.ab', sub: '1-------' },
  drums: grooves.clock,
};

/** Morvena runs ahead, and hums, so that one doesn't lose her. The clock doesn't wait either. */
export const amTension: Score = {
  tonic: 'A',
  beats: 4,
  voices: { keys: { octaves: -1, echo: 0.3 }, her: { on: 'flute', level: -3, wet: 0.6 } },
  sections: [
    { ...running, force: [0.9, 1] },
    {
      ...running,
      tunes: { keys: '5:4 b7 6 5 4 | _:8 | b3:4 4 2 1:2 | b7,:8', her: '-:8 | -:2 b3 2 b3 5:3 | -:8 | -:2 2 1 2 5:3' },
    },
    {
      ...running,
      chords: 'i | iv | bII | v',
      tunes: { keys: '5:4 b7 6 5:2 | 4:6 b3 b2 | _:4 4 b3 b2:2 | 2:8', strings: "1':8 | b6:8 | b6:8 | 5:8" },
      drums: { tick: 'xxxxxxxx', thud: 'x...x...' },
    },
    {
      ...running,
      chords: 'iv | bVI | iiø | V7',
      tunes: {
        strings: "1':6 b7:2 | b6:8 | b6:4 4:4 | 5:8",
        keys: '- 4 - 4 - 5 b6:2 | - 1 - 1 - 2 b3:2 | - 2 - 2 - 4 b6:2 | - 3 - 3 - 5 b7:2',
      },
      drums: { tick: 'xxxxxxxx', thud: 'x..xx..x' },
    },
    { ...running, chords: 'i | v', tunes: { keys: '1:8 | -:8' }, force: [0.8, 0.6] },
  ],
};

/** The docks of the river taxi: a dance band on a bad radio, some evening long ago. */
export const amRadiosong: Score = {
  tonic: 'G',
  beats: 3,
  level: -3,
  swing: 0.62,
  lowPass: 3200,
  tape: { bits: 7, cents: 9 },
  voices: { singer: { on: 'reed', octaves: -1, wet: 0.4 }, band: { on: 'brass', level: -2 } },
  sections: [
    {
      players: 'few',
      chords: 'I | I/3 | vi | V | ii | V7 | I | V7',
      tunes: {
        singer: "1:2 5:2 3' 2' | ~5:5 6 | _:2 3:2 5:2 | 5:4 -:2 | 4:2 6:2 1' 7 | 6:4 5:2 | 3:6 | - 5, 6, 7, 2 4",
      },
      figures: { piano: '.xx', bass: '1--' },
      drums: grooves.waltz,
    },
    {
      players: 'all',
      chords: 'I | I7 | IV | iv | I/5 | V7 | I | %',
      tunes: {
        singer: "1:2 5:2 3' 2' | 5:4 b7:2 | _ 6 5:2 6:2 | b6:4 4:2 | 5:2 3:2 5:2 | 4:2 2 3 2:2 | 1:6 | -:6",
        band: "-:6 | -:2 3 5 b7:2 | -:6 | -:2 1' b6 4:2 | -:6 | -:6 | - 3 5 6 1':2 | 6 5 3:4",
      },
      figures: { piano: '.xx', bass: '1--' },
      drums: grooves.waltz,
    },
    {
      chords: 'IV | iv | vi II7 | V7',
      tunes: { band: "6:3 1' 6 4 | - b6:2 1' b6 4 | 3:2 6 #4:3 | 5:4 -:2" },
      figures: { piano: '.xx', bass: '1--' },
      drums: grooves.waltz,
    },
  ],
};

/**
 * II/1 is the chord on the second degree over a bass that stays on 1: in C, D major above a C. Its
 * third is F sharp, the #4 of the music box, so chord and tune have to change together. The shaker
 * goes through all four sections. The third one names the pluck again beside its glass, since it
 * would otherwise lose it.
 */
const welcome: Section = {
  chords: 'I | II/1 | I | V',
  figures: { pluck: '1.x.5.x.' },
  drums: { shaker: 'x.x.x.x.' },
};

/**
 * Zimble welcomes the player, too friendly. It slows down with every volley that the player dodges, and must stay
 * pleasant to the end.
 */
export const amLillop: Score = {
  tonic: 'C',
  beats: 4,
  level: -2,
  voices: { musicbox: { octaves: 1, level: 1, echo: 0.25 }, smile: { on: 'flute', level: -3 } },
  sections: [
    {
      ...welcome,
      tunes: { musicbox: "3 #4 5:2 3 1 -:2 | 6:3 #4 5:2 -:2 | - #4 5:2 1' 7 -:2 | 5:4 -:4" },
      players: 'few',
    },
    {
      players: 'all',
      ...welcome,
      chords: 'I | II/1 | IV V | I',
      tunes: {
        musicbox: '3 #4 5:2 3 1 -:2 | 6:3 #4 5:2 -:2 | 6 5 4:2 2 7, -:2 | 1:4 -:4',
        smile: "-:6 5 6 | 1':4 -:4 | -:8 | 5 6 5 3 1:4",
      },
    },
    {
      ...welcome,
      chords: 'vi | II | vi | V',
      tunes: { smile: "1':3 7:3 6 3 | #4:3 3 #4:2 6 1' | _:3 7 6:2 5 6 | 7:4 5:4" },
      figures: { pluck: '1.x.5.x.', glass: 'a...c...' },
    },
    {
      ...welcome,
      chords: 'I | II/1 | IV V | I',
      tunes: { musicbox: '3 #4 5:2 3 1 -:2 | 6:3 #4 5:2 -:2 | 6 5 4:2 2 7, -:2 | 1:6 1:2' },
      seconds: { smile: 'musicbox' },
    },
  ],
};

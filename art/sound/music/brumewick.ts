// Brumewick: fog, steps, bells, and a light in every window.
import type { Score, Section } from '../score/score';
import { inMinor, remains } from '../score/tune';
import { lamps } from './themes';

/**
 * The four sections of amBrumewick spread this first and then override it. The spread is shallow:
 * a section that names figures replaces the whole object, so the third one loses the pluck and has
 * to write organ and tri out again. A bar of four beats counts eight steps, in tunes as in drums:
 * -:4 1' 3' 5':2 gives 4 + 1 + 1 + 2 = 8. New chords must keep four bars, or the bells no longer
 * fit them.
 */
const path: Section = {
  chords: 'I | vi I | IV | I V',
  figures: { organ: '=x', tri: '1...5...', pluck: 'd.c.d.e.' },
  drums: { brush: 'x.o.x.oo' },
};

/** The forest path: crisp underfoot, and kind. */
export const amBrumewick: Score = {
  tonic: 'E',
  beats: 4,
  level: -3.5,
  again: { reed: 'flute', flute: 'strings' },
  voices: {
    reed: { on: 'glass', echo: 0.35 },
    flute: { level: -1 },
    organ: { level: -3 },
    pluck: { octaves: 1, level: -2 },
    bells: { on: 'bell', level: -5 },
  },
  sections: [
    // One window after another lights up.
    {
      ...path,
      tunes: { reed: `${lamps.call} | ${lamps.answer}`, bells: "-:8 | -:4 1' 3' 5':2 | -:8 | -:4 - 2' 5' 7'" },
    },
    {
      ...path,
      chords: 'I | vi I | ii V | I',
      tunes: { reed: `${lamps.call} | ${lamps.close}`, bells: "-:8 | -:8 | -:8 | -:4 3':2 5':2" },
    },
    {
      players: 'few',
      ...path,
      chords: 'vi | iii | ii | V',
      tunes: { flute: lamps.away, bells: "1':8 | 7:8 | 6:8 | 7:8" },
      figures: { organ: '=x', tri: '1...5...' },
    },
    {
      players: 'all',
      ...path,
      chords: 'IV | I/3 | ii V | I',
      tunes: { reed: "- 6:2 1' 4':2 3':2 | 2':2 1' 7 5:4 | 4:2 6:2 5 4 2:2 | 1:4 -:2 5,:2" },
      seconds: { flute: 'reed' },
    },
  ],
};

/**
 * Base for the five town sections. Where the whistle alone has the tune, the accordion moves into
 * figures; that replaces the object as a whole, so pluck and tri are repeated there and would fall
 * silent otherwise. The patterns are one bar long and therefore also fit the closing section,
 * which has two bars instead of four: 4 x 4 + 2 makes 18 bars a round.
 */
const stalls: Section = {
  chords: 'I | IV | I | V',
  figures: { pluck: '1.x.5.x.', tri: '1...5...' },
  drums: { thud: 'x...x...', shaker: 'xoxxxoxx', rim: '...x..x.' },
};

/** The town on market day: whoever has warm bread has friends. */
export const amBrumewickTown: Score = {
  tonic: 'E',
  beats: 4,
  level: -3.5,
  swing: 0.56,
  again: { accordion: 'whistle', whistle: 'accordion' },
  voices: {
    accordion: { on: 'organ', level: 1 },
    pluck: { level: 1 },
    whistle: { on: 'flute', level: -2 },
  },
  sections: [
    {
      ...stalls,
      tunes: { accordion: "1 3 5:2 3' 2' 5:2 | 6 1' 6 5 4:4 | - 3 5:2 3' 2' 5:2 | 6 5 4 3 2:4" },
    },
    {
      ...stalls,
      chords: 'I | IV | ii V | I',
      tunes: { accordion: "1 3 5:2 3' 2' 5:2 | 6 1' 6 5 4:4 | - 6 1' 6 7 5 4 2 | 1:2 3 5 1':2 -:2" },
      seconds: { whistle: 'accordion' },
    },
    {
      players: 'few',
      ...stalls,
      chords: 'vi | II | V | I',
      tunes: { whistle: "1':2 3':2 1' 7 6:2 | #4 6 1':2 6:3 7 | _:2 2':2 7 6 5:2 | 3 5 1':2 5:4" },
      figures: { pluck: '1.x.5.x.', accordion: '.x.x.x.x', tri: '1...5...' },
    },
    {
      players: 'all',
      ...stalls,
      chords: 'vi | II | V | V7',
      tunes: {
        whistle: "1':2 3':2 1' 7 6:2 | #4 6 1':2 3':3 2' | _:2 7:2 1' 7 6 5 | 4:2 6:2 5:4",
        bell: "-:8 | -:8 | 7:4 2':4 | 4':4 5:4",
      },
      figures: { pluck: '1.x.5.x.', accordion: '.x.x.x.x', tri: '1...5...' },
    },
    { ...stalls, chords: 'IV V | I', tunes: { accordion: "6 5 6 1' 7 6 5 4 | 3:2 5:2 1:4" } },
  ],
};

/**
 * Settings for a whole score, not for a section: both dark pieces spread them first, and a key
 * written after the spread would win. The two scores then hold the very same room object, so it
 * must not be changed in place for one of them. TypeScript doesn't report unknown keys that arrive
 * through a spread, so a misspelt name here would go unnoticed.
 */
const bare = { beats: 4, level: -6, lowPass: 900, room: { seconds: 3, level: 1.8 } };

/** The forest path on the dark route: nobody is home, and somebody forgot a lamp. */
export const amBrumewickEmpty: Score = {
  ...bare,
  tonic: 'E',
  again: { glass: 'keys' },
  voices: { organ: { level: 4 } },
  sections: [
    {
      chords: 'i | bVI | iv | v',
      tunes: { glass: remains(inMinor(`${lamps.call} | ${lamps.answer}`)) },
      figures: { organ: '=1', sub: '1-------' },
    },
    {
      chords: 'i | bVI | iiø | i',
      tunes: { glass: remains(inMinor(`${lamps.call} | ${lamps.close}`)) },
      figures: { organ: '=1', sub: '1-------' },
    },
  ],
};

/** The town on the dark route: shutters closed, and a sign that swings in the wind. */
export const amBrumewickTownEmpty: Score = {
  ...bare,
  tonic: 'E',
  again: { accordion: 'keys' },
  voices: { accordion: { on: 'organ', octaves: -1 } },
  sections: [
    {
      chords: 'i | bVII | iv | i',
      tunes: { accordion: '5:6 - b3 | 4:4 -:4 | b6:3 5 4:2 -:2 | 5:4 -:4' },
      figures: { pad: '=x' },
      drums: { rim: '......x. ........' },
    },
    {
      chords: 'bVI | iv | i | v | i',
      tunes: { accordion: '-:4 1:2 b3 5 | 4:6 -:2 | -:8 | b7,:4 2:4 | 1:8' },
      figures: { pad: '=x' },
      drums: { rim: '......x. ........' },
    },
  ],
};

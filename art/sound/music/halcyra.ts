// Halcyra: high walks, a hotel full of strangers, a laboratory that hums, and far below the core.
import type { Score, Section } from '../score/score';
import { inMinor, remains } from '../score/tune';
import { beats, crashFirst, grooves } from './grooves';
import { highWalk, works } from './themes';

/**
 * Every section of amHalcyra spreads this base and then names what differs, so order matters:
 * chords written after the spread win, while a players value written before it survives only
 * because this object has none. Figures and drums are shared by reference across all five
 * sections. The harmony runs four bars, two of them split between two chords, and each replacement
 * keeps four. A tune bar must add up to 8, with an unmarked note counting 1: "6:3 7:3 1' 4'" is
 * 3+3+1+1. The highWalk phrases also open amHalcyraEmpty, so a change of their length must suit
 * both pieces.
 */
const air: Section = {
  chords: 'Imaj7 | vi II | vi7 | V I',
  figures: { keys: '..x..x.x', tri: '1..1..5.' },
  drums: { kick: 'x..x....', clap: '....x...', hat: 'xoxxxoxx' },
};

/** The walkways of Halcyra: bright air, and the ground far below. */
export const amHalcyra: Score = {
  tonic: 'Ab',
  beats: 4,
  level: -3.5,
  again: { flute: 'vibes', horn: 'strings' },
  voices: {
    vibes: { on: 'glass' },
    horn: { on: 'brass', octaves: -1, level: -1 },
    bell: { level: -5 },
    flute: { level: 1 },
    keys: { level: 2 },
  },
  sections: [
    {
      ...air,
      tunes: { flute: `${highWalk.call} | ${highWalk.answer}`, bell: "-:8 | -:8 | -:8 | -:4 - 5 1' 3'" },
    },
    {
      ...air,
      tunes: { flute: `${highWalk.call} | ${highWalk.answer}`, horn: '1:4 3:4 | 1:4 2:4 | 1:4 3:4 | 2:4 1:4' },
    },
    {
      players: 'few',
      ...air,
      chords: 'V | I/3 | IV | V',
      tunes: {
        horn: highWalk.away,
        bell: "-:8 | -:4 5 1' 3':2 | -:8 | - 7 2' 5' 7':4",
      },
    },
    {
      ...air,
      chords: 'IV | I/3 | II7 | V',
      tunes: { horn: "6:3 7:3 1' 4' | 3':3 1' 5:3 #4 | _:3 6 2':2 1':2 | 7:4 5:4" },
      seconds: { flute: 'horn' },
    },
    {
      players: 'all',
      ...air,
      chords: 'Imaj7 | vi II | IV V | I',
      tunes: { flute: "3 5 7:2 2':2 7:2 | 6 5 3:2 #4:2 6:2 | 1' 6 4:2 7 5 2 3 | _:2 5:2 1':4" },
      seconds: { horn: 'flute' },
    },
  ],
};

/** Halcyra on the dark route: muzak for nobody. */
export const amHalcyraEmpty: Score = {
  tonic: 'Ab',
  beats: 4,
  level: -6,
  again: { keys: 'glass' },
  lowPass: 900,
  room: { seconds: 3, level: 1.8 },
  sections: [
    {
      chords: 'i7 | bVI | iv7 | v',
      tunes: { keys: remains(inMinor(`${highWalk.call} | ${highWalk.answer}`)) },
      figures: { pad: '=x', sub: '1-------' },
    },
    {
      chords: 'bVImaj7 | i | iv7 | v | bVI | i',
      tunes: { keys: '5:6 -:2 | b3:6 -:2 | -:4 4:4 | 2:6 -:2 | -:8 | 1:8' },
      figures: { pad: '=x', sub: '1-------' },
      drums: { brush: '..o.....' },
    },
  ],
};

/**
 * All five sections of amMall keep these figures and drums, whose patterns are one bar of eight
 * steps, so they also fit the last section, which has only two bars. Chords and tune have to
 * change together. In the second section the third bar becomes "ii9 V7", and its tune splits the
 * same way: 4 6 1' 3' are notes of ii9, then 2' 7 5 4 are notes of V7, four steps for each chord.
 * Likewise the #1' at the end of the first bar belongs to the VI7 that follows it.
 */
const marble: Section = {
  chords: 'Imaj7 | VI7 | ii9 | V7',
  figures: { keys: 'x..x..x.', bass: '1..55..1' },
  drums: { rim: 'x..x..x.', shaker: 'xxxxxxxx', thud: 'x..xx..x' },
};

/** The hotel: nobody listens to it, and everybody could whistle it. */
export const amMall: Score = {
  tonic: 'Ab',
  beats: 4,
  level: -3.5,
  again: { flute: 'vibes', vibes: 'flute' },
  voices: { vibes: { on: 'glass', level: -1, echo: 0.3 }, keys: { level: 1 } },
  sections: [
    { ...marble, tunes: { flute: "3 5 7:3 - 2' #1' | _:2 7 6 5:2 -:2 | 4 6 1':3 - 3':2 | 2':2 1' 7 5:2 -:2" } },
    {
      ...marble,
      chords: 'Imaj7 | VI7 | ii9 V7 | I6',
      tunes: { flute: "3 5 7:3 - 2' #1' | _:2 7 6 5:2 -:2 | 4 6 1' 3' 2' 7 5 4 | 3:4 -:4" },
      seconds: { vibes: 'flute' },
    },
    {
      players: 'few',
      ...marble,
      chords: 'IVmaj7 | iv6 | iii7 | VI7',
      tunes: { vibes: "- 1':2 6 5:2 3:2 | 1':3 b6 4:4 | 7:3 5 3:2 2:2 | #1:4 3:4" },
    },
    {
      players: 'all',
      ...marble,
      chords: 'ii9 | V7sus | Imaj7 | %',
      tunes: {
        vibes: "4:2 6 1':3 3' 2' | _:3 1' 5:4 | 7:4 5:4 | 3:6 -:2",
        flute: "-:8 | -:8 | -:4 3' 2' 7:2 | 5 7 2' 5' -:4",
      },
    },
    { ...marble, chords: 'ii9 | V7', tunes: { vibes: '- 4 6 4 - 4 6:2 | - 5 7 5 - 4 2:2' } },
  ],
};

/** The thrift shop of two gossips: one knows the beginning of every story, the other the end of a different one. */
export const amThriftShop: Score = {
  tonic: 'Ab',
  beats: 4,
  level: -2,
  swing: 0.6,
  voices: {
    yimmy: { on: 'reed' },
    pellox: { on: 'reed', octaves: -1 },
    keys: { hold: 0.5 },
  },
  sections: [
    {
      chords: 'I | vi | ii | V7',
      tunes: {
        yimmy: "3 5 7 5 -:4 | 6 5 3 5 -:4 | 4 6 1' 6 -:4 | 5 5 5 5 -:4",
        pellox: "-:4 7 5 3:2 | -:4 6 1' 3:2 | -:4 6 4 2:2 | -:4 2' 7 5:2",
      },
      figures: { keys: '..x...x.', bass: '1...5...' },
      drums: grooves.swing,
    },
    {
      chords: 'I | vi | ii V7 | I',
      tunes: {
        yimmy: "3 5 7 5 -:4 | 6 5 3 5 -:4 | 4 6 1':2 7 5 2':2 | 1':2 -:6",
        pellox: "-:2 7 5 7 5 3:2 | -:2 6 1' 6 1' 3:2 | -:2 6 4 -:2 7 4 | 3 5 1' 5 1:2 -:2",
      },
      figures: { keys: '..x...x.', bass: '1...5...' },
      drums: grooves.swing,
    },
    // They have found a subject.
    {
      players: 'all',
      chords: 'IV | #IVo7 | I/5 | VI7',
      tunes: { yimmy: "6 1' 6 1' 4':2 1':2 | 6 1' 6 1' b3':2 1':2 | - 1' 5 1' 3':2 1':2 | #1' 3' 5':2 3':2 #1':2" },
      seconds: { pellox: 'yimmy' },
      figures: { keys: 'x.x.x.x.', bass: '1.1.1.1.' },
      drums: grooves.swing,
    },
    {
      chords: 'ii7 | V7 | I | II7',
      tunes: {
        yimmy: "4' 2' 1' 6 4:4 | 2' 7 5 4 2:4 | - 5 7 5 -:4 | #4 6 1' 6 -:4",
        pellox: "-:4 6 4 2:2 | -:4 7 5 4:2 | -:4 7 5 3:2 | -:4 2' 1' 6:2",
      },
      figures: { keys: '..x...x.', bass: '1...5...' },
      drums: grooves.swing,
    },
    {
      chords: 'V7 | %',
      tunes: { yimmy: "2' - 2' - 2' - 2':2 | -:8", pellox: '- 7 - 7 - 7 -:2 | -:2 5 6 7:2 5:2' },
      figures: { bass: '1...5...' },
      drums: { brush: 'x.x.x.xo' },
      force: 0.9,
    },
  ],
};

/** Two guards lower their weapons: shy tenderness. */
export const amConfession: Score = {
  tonic: 'Ab',
  beats: 4,
  level: -3,
  room: { seconds: 1.8, level: 1.2 },
  voices: { one: { on: 'keys', level: 1 }, other: { on: 'strings', octaves: -1 } },
  sections: [
    {
      chords: 'Imaj7 | vi7 | IVmaj7 | V7sus',
      tunes: { one: '3:2 5:2 7:4 | 6:2 5:2 3:4 | -:8 | -:8', other: '-:8 | -:8 | 3:2 5:2 6:4 | 5:6 -:2' },
      figures: { pluck: 'a.b.c.b.' },
    },
    {
      players: 'all',
      chords: 'Imaj7 | iii7 | ii7 | V7',
      tunes: { one: "3:2 5:2 7:4 | - 2':2 7 5:4 | 1':3 6 4:2 6:2 | 7:6 -:2", other: '1:8 | 7,:8 | 2:8 | 4:4 2:4' },
      figures: { pluck: 'a.b.c.b.' },
    },
    {
      chords: 'vi7 | IV | ii7 V7 | I',
      tunes: { one: "- 3':2 2' 1':2 7:2 | 6:4 1':4 | 4:2 6:2 7:2 5:2 | 1':6 -:2" },
      seconds: { other: 'one' },
      figures: { pluck: 'a.bcd.cb', tri: '1-------' },
    },
  ],
};

/**
 * Base of all seven sections of amBattle3. A section that gives its own figures replaces the whole
 * object, which is why the two with bows write out a bass again and have no brass. Accidentals in
 * the tunes are spelled against the major scale although the harmony is minor, so the seventh
 * depends on the chord: in the last section the bVII bar has b7 and the V bar has a plain 7.
 * Changing bVII to V, or back, means respelling the tune. The opening section cuts the harmony to
 * "i | %", two bars, and has no tune to fit.
 */
const drill: Section = {
  chords: 'i | bVI | bIII | bVII',
  figures: { brass: 'x..xx...', bass: '1.1.1.51' },
  drums: { kick: 'x...x...', snare: 'x.xxx.xxx.x.xxxx', hat: '..x...x.' },
};

/**
 * Copies the drums of the march and replaces kick and hat, so the snare still follows any edit
 * made to drill. It has to stand below drill, because the spread reads that constant while the
 * module loads. The hat goes from two hits in eight steps to four. A pattern of sixteen steps is
 * one bar at twice the resolution, as the long snare line further down shows with four groups for
 * four chords: its X on the ninth step of sixteen falls halfway through the bar. The section that
 * adds a crash spreads this object again, so the last section stays without one.
 */
const doubleTime = { ...drill.drums, kick: 'x.x.x...x...x...', hat: 'x.x.x.x.' };

/** The fight with the royal guards, a drilled march: left, right, and neither of them looks at the other. */
export const amBattle3: Score = {
  tonic: 'E',
  beats: 4,
  // The slow one gives the orders, and the quick one finishes them.
  again: { cat: 'slow', bug: 'cat' },
  voices: {
    cat: { on: 'lead', level: 1 },
    slow: { on: 'reed', level: 1 },
    bug: { on: 'reed', octaves: -1 },
    brass: { hold: 0.5 },
  },
  sections: [
    { ...drill, chords: 'i | %', force: [0.8, 1] },
    { ...drill, tunes: { cat: "b3 5 b7:2 2':2 b7:2 | b6 5 b3:2 4:2 b3:2 | b3 5 b7:2 b3':2 b7 4 | _:2 b7:2 2':4" } },
    {
      ...drill,
      tunes: {
        bug: "b3 5 b7:2 2':2 b7:2 | b6 5 b3:2 4:2 b3:2 | b3 5 b7:2 b3':2 b7 4 | _:2 b7:2 2':4",
        cat: "-:6 5' 5' | -:6 b3' b3' | -:6 5' 5' | -:4 4' 2' b7:2",
      },
    },
    {
      ...drill,
      chords: 'iv | i | iv | V',
      tunes: { cat: "1':3 b6:3 4 b6 | 5:3 b3 1:3 1' | _:3 b6 4:2 1':2 | 7:4 5:4" },
      figures: { bows: 'abcbabcb', bass: '1...5...' },
      drums: grooves.half,
    },
    {
      ...drill,
      chords: 'iv | i | bVI | V',
      tunes: { cat: "4':2 1' b6:3 1' b3' | _:3 1' 5:4 | b3':3 1' b6:2 1':2 | 7:2 2':2 5':4" },
      seconds: { bug: 'cat' },
      figures: { bows: 'abcbabcb', bass: '1...5...' },
      drums: { ...grooves.half, snare: '........X....... ........X....... ........X....... ..xx..xx..xxxxxx' },
    },
    {
      ...drill,
      tunes: { cat: "b3 5 b7:2 2':2 b7:2 | b6 5 b3:2 4:2 b3:2 | b3 5 b7:2 b3':2 b7 4 | _:2 b7:2 2':4" },
      seconds: { bug: 'cat' },
      drums: { ...doubleTime, crash: crashFirst(4) },
    },
    {
      ...drill,
      chords: 'i | bVI | bVII | V',
      tunes: { cat: "5':3 b3' 1':3 b3' | _:3 1' b6:4 | 4':3 2' b7:4 | 2' 7 5 7 2':2 5:2" },
      drums: doubleTime,
    },
  ],
};

/**
 * Base of all five sections of amLab. The tunes are picked from the chords, so the two move
 * together: over iv the armonica has b6 4 1, and over II7 in the third section the reed has #4 6
 * 1'. Rests count towards the bar as well, so "3 - 3 4 - 5:2 4" is six single steps and one
 * double, 8 in all. The third section replaces figures entirely and therefore repeats the pluck it
 * wants to keep. The last one is two bars long and brings its own drums, which drops the rim and
 * the shaker.
 */
const bubbles: Section = {
  chords: 'I | iv | I | V7',
  figures: { pluck: '1..5.1.5', organ: 'x.......', tri: '1...5...' },
  drums: { tick: 'x..x..x.', rim: '....x...', shaker: 'xoxoxoxo' },
};

/** Tessop's laboratory: bubbling worry, sixty percent of it under control. It must still make sense at double speed. */
export const amLab: Score = {
  tonic: 'E',
  beats: 4,
  voices: { armonica: { echo: 0.2 }, glass: { octaves: 1 }, organ: { level: 1 } },
  sections: [
    { ...bubbles, tunes: { armonica: '3 - 3 4 - 5:2 4 | - - b6 4 - 1:3 | 3 - 3 4 - 5:2 6 | 5 - 4 2 - 7,:3' } },
    {
      ...bubbles,
      tunes: {
        armonica: "3 - 3 4 - 5:2 4 | - - b6 1' - 4:3 | 3 - 3 4 - 5:2 1' | 7 - 5 4 - 2:3",
        reed: '-:8 | -:6 1 4 | -:8 | -:6 2 7,',
      },
    },
    {
      players: 'few',
      ...bubbles,
      chords: 'vi | II7 | vi | II7',
      tunes: { reed: "6 - 6 5 - 3:2 1 | #4 - 6 1' - 6:3 | - - 6 5 - 3:2 6 | 1' - 6 #4 - 2:3" },
      figures: { pluck: '1..5.1.5', organ: 'x...x...', glass: 'd...e...', tri: '1-------' },
    },
    {
      players: 'all',
      ...bubbles,
      chords: 'IV | iv | I | V7',
      tunes: {
        reed: "1':2 6 4 - 6:2 1' | _:2 b6 4 - b6:3 | 5 - 5 3 - 1:3 | 2 - 4 5 - 7:3",
        glass: "-:7 1' | -:7 1' | -:8 | -:8",
      },
    },
    {
      ...bubbles,
      chords: 'bVI | V7',
      tunes: { armonica: "b3' - 1' b6 - b3:3 | 2 - 4 5 - 7:3" },
      drums: { tick: 'xxxxxxxx', thud: 'x..x..x.' },
    },
  ],
};

/**
 * Base of all six sections of amCore. The bass, kick and snare have sixteen steps to the bar and
 * the organ eight, so the bass can move twice as fast. Two sections replace figures to add bows;
 * they repeat the bass line because nothing is merged, and lose the organ. An edit to the bass
 * here must be made in those two as well. In the first section works.inFour is used twice, for the
 * bars of "i | %", and the hammer then moves to b2 where the harmony reaches bII. The fifth
 * section swaps the drums for beats.works.charge with a crash on top.
 */
const melt: Section = {
  chords: 'i | % | bII | i',
  figures: { bass: '1.11.11.1.11.1.5', organ: 'x.....x.' },
  drums: { kick: 'x...x...x...x...', snare: '....x.......x..x' },
};

/** The core: a molten machine of four floors, each one warmer. */
export const amCore: Score = {
  tonic: 'F',
  beats: 4,
  level: -3.5,
  again: { horn: 'lead', lead: 'horn' },
  voices: { hammer: { on: 'anvil' }, horn: { on: 'brass' } },
  sections: [
    { ...melt, tunes: { hammer: `${works.inFour} | ${works.inFour} | b2 b2 b6,:2 4 b3 b2:2 | 1 1 5,:2 1:4` } },
    {
      ...melt,
      tunes: {
        horn: '1:2 5,:2 b3:3 2 | 1:4 b7,:3 b2 | _:2 b6,:2 4:3 b3 | 1:8',
        hammer: "1':4 -:4 | 1':4 -:4 | b2':4 -:4 | 1':4 1':4",
      },
    },
    {
      players: 'few',
      ...melt,
      chords: 'bVI | bVII | i | %',
      tunes: { horn: "b3:3 4 b6:4 | 4:3 5 b7:3 5 | _:3 b7 1':4 | b3':4 1':4" },
      figures: { bass: '1.11.11.1.11.1.5', bows: 'abcbabcb' },
    },
    {
      ...melt,
      chords: 'bVI | bVII | bII | V',
      tunes: { lead: "1':3 b3' b6:4 | 2':3 4' b7:3 b2' | _:3 4' b6:4 | 7:2 2':2 5':4" },
      seconds: { horn: 'lead' },
      figures: { bass: '1.11.11.1.11.1.5', bows: 'abcbabcb' },
    },
    {
      players: 'all',
      ...melt,
      tunes: {
        lead: "1' 1' 5:2 b3' 2' b7:2 | 1' 1' 5:2 4' b3' 1':2 | b2' b2' b6:2 4' b3' b2' 1' | _:2 5:2 1:4",
        hammer: '1:4 1:4 | 1:4 1:4 | b2:4 b2:4 | 1:4 1:4',
      },
      drums: { ...beats.works.charge, crash: crashFirst(4) },
    },
    {
      ...melt,
      chords: 'i | bVII | bVI | V',
      tunes: {
        horn: '- 5:2 4 b3:2 5:2 | 4:3 b3 2:2 4:2 | b3:3 2 1:2 b3:2 | 2:4 7,:4',
        lead: "-:8 | -:4 2' b7 4':2 | -:8 | - 7 2' 4' 5':4",
      },
    },
  ],
};

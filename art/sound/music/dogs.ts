// Guards with four legs. All of them play by ear, none of them stops in time.
import type { Score, Section } from '../score/score';
import { grooves } from './grooves';

const strut = '1 - 1 3 - 5 - 3 | 6 - 5 - 3 2 1:2';

/** Two dogs strut, just as long as their dance. */
export const amDogbass: Score = {
  cut: true,
  tonic: 'D',
  beats: 4,
  voices: { bass: { level: 4 }, reed: { octaves: -1 } },
  sections: [
    {
      chords: 'I | IV I',
      tunes: { reed: strut },
      figures: { bass: '1.83.58. 1.531.18' },
      drums: { kick: 'x..xx...', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
  ],
};

/** Their dance on the dark route: the same strut, gone sour. */
export const amDogbeat: Score = {
  cut: true,
  tonic: 'D',
  beats: 4,
  voices: { bass: { level: 4 }, reed: { octaves: -1 } },
  sections: [
    {
      chords: 'i | bII i',
      tunes: { reed: '1 - 1 b3 - b5 - 4 | b6 - 5 - b3 b2 1:2' },
      figures: { bass: '1..1..5. 1...1...' },
      drums: { kick: 'x..x..x.', floor: '....x..x', hat: 'x.x.x.x.' },
    },
  ],
};

const cage: Section = {
  chords: 'I | % | IV | V',
  figures: { bass: '18181818', keys: '..x..x..' },
  drums: grooves.disco,
};

/**
 * The small dog has got a bone, and dances. From then on this is heard beside its cage, too. The trombone may answer at
 * any moment, so the off-beats stay free.
 */
export const amDogdance: Score = {
  tonic: 'D',
  beats: 4,
  voices: { stab: { on: 'brass', level: -3 } },
  sections: [
    { ...cage, tunes: { lead: "1 3 5 6 - 5 3:2 | 1 3 5 6 - 5 3:2 | 4 6 1' 6 - 4 6 5 | _:2 4 2 5:4" } },
    {
      ...cage,
      tunes: {
        lead: "1 3 5 6 - 5 3:2 | 1 3 5 6 - 1' 6:2 | 4 6 1' 2' - 1' 6 7 | _:2 5:2 2:4",
        stab: '-:7 5 | -:7 5 | -:7 6 | -:2 5 5 -:4',
      },
    },
    {
      players: 'few',
      ...cage,
      chords: 'vi | ii | V | I',
      tunes: { stab: "6:3 5 3:3 4 | _:3 3 2:4 | 2:3 4 5:4 | 3:2 5:2 1':4" },
      figures: { bass: '18181818', keys: 'abcbabcb' },
    },
    {
      players: 'all',
      ...cage,
      chords: 'vi | II7 | IV | V',
      tunes: { stab: "1':3 7 6:4 | #4:3 6 1':3 6 | _:3 5 4:4 | 5 5 5 - 7:4" },
      figures: { bass: '18181818', keys: 'abcbabcb' },
    },
  ],
};

/** The secret room without the dog: the door was left open. */
export const amDogfreedom: Score = {
  tonic: 'G',
  beats: 4,
  sections: [
    {
      players: 'few',
      chords: 'I | V/7 | vi | IV',
      tunes: { flute: "5:3 3:3 1 5 | 7:3 5 2:3 1' | _:3 7 6:2 3:2 | 4:6 -:2" },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.brushes,
    },
    {
      chords: 'I | V/7 | IV V | I',
      tunes: { flute: "5:2 3 1:3 5 7 | _:3 1' 2':4 | 1':2 6:2 7:2 5:2 | 1':6 -:2" },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.brushes,
    },
    {
      chords: 'IV | I | ii | V',
      tunes: { flute: "6:2 1':2 6 5 4:2 | 3:2 5:2 3:4 | 4:2 6:2 4 3 2 5 | _:8" },
      seconds: { strings: 'flute' },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.stroll,
    },
    {
      players: 'all',
      chords: 'IV | iii vi | ii V | I',
      tunes: { flute: "6:2 1':2 3':2 1':2 | 7:2 5:2 6:4 | 4 6 1':2 7 5 2 1 | _:6 -:2" },
      seconds: { strings: 'flute' },
      figures: { pluck: 'a.cbd.cb', tri: '1-----5-' },
      drums: grooves.stroll,
    },
  ],
};

/** The small dog is found, in a cage or in a cupboard, with one long sigh. */
export const amDogsigh: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  voices: { sigh: { on: 'reed', octaves: -1 } },
  sections: [
    {
      chords: 'i | iv | V | i',
      tunes: { sigh: '5:5 4 b3:2 | 4:5 b3 1:2 | - 2:4 1 7,:2 | 1:6 -:2' },
      figures: { keys: 'x...x...' },
    },
    {
      chords: 'bVI | bIII | iiø V | i',
      tunes: { sigh: "1':5 b7 b6:2 | b7:5 b6 5:2 | b6:2 4:2 5:2 2:2 | _ 1:5 -:2" },
      figures: { keys: 'x...x...', sub: '1-------' },
    },
  ],
};

const paws: Section = {
  chords: 'I | % | V7 | %',
  figures: { left: '1...5...', chop: '..x...x.' },
  // A tail on the floorboards.
  drums: { thud: 'x..xx...', shaker: 'x.x.x.x.' },
};

/** Fights with the small and the great dog: paws on piano keys, always two neighbors at once. */
export const amDogsong: Score = {
  tonic: 'D',
  beats: 4,
  voices: {
    left: { on: 'piano', octaves: -1, floor: 50 },
    chop: { on: 'piano', floor: 50, hold: 0.4 },
    piano: { level: 1 },
    paw: { on: 'piano', level: -5 },
    yawn: { on: 'reed', octaves: -1, level: -3 },
  },
  sections: [
    { ...paws, tunes: { piano: "3 5 3 5 - 6 5:2 | 3 5 3 5 - 1' 5:2 | 2 4 2 4 - 5 4:2 | 2 4 2 4 - 7 5:2" } },
    {
      ...paws,
      chords: 'I | % | V7 | I',
      tunes: {
        piano: "3 5 3 5 - 6 5:2 | 3 5 1' 7 6 5 3:2 | 2 4 5 4 - 3 2 1 | _:2 5 5 1:2 -:2",
        paw: '-:8 | -:8 | -:6 3:2 | 2:2 -:2 2:2 -:2',
      },
    },
    {
      players: 'few',
      ...paws,
      chords: 'IV | I | II7 | V7',
      tunes: { piano: "6 1' 6 4 - 6 1':2 | 5 1' 5 3 - 5 1':2 | #4 1' 6 #4 - 6 2' 5 | _:2 6 7 5:2 -:2" },
    },
    {
      players: 'all',
      ...paws,
      chords: 'IV | I/3 | V7 | I',
      tunes: {
        piano: "6 1' 6 4 - 6 1':2 | 5 1' 3' 1' - 5 3:2 | 4 5 7 5 4 2 7, 1 | _:2 5:2 1:2 -:2",
        yawn: '4:8 | 3:8 | 4:4 2:4 | 3:4 -:4',
      },
      drums: { ...paws.drums, rim: '..x...x.' },
    },
    // Somebody scratches an ear.
    {
      ...paws,
      chords: 'I | vi | II7 | V7 | I',
      tunes: { piano: '- 5 - 5 - 5 5:2 | - 6 - 6 - 6 6:2 | #4 #4 #4 #4 #4 #4 #4:2 | 5:2 4:2 2:2 -:2 | 1:2 -:6' },
    },
  ],
};

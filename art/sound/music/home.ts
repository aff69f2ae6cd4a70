// Morvena's house, and whoever is at home in it.
import type { Score, Section } from '../score/score';
import { ember } from './themes';

const rooms = ['I | IV | V7 | I', 'I | vi | IV | V', 'IV | I/3 | ii | V', 'IV | vi | V7 | I'] as const;

const fire: Section = {
  chords: rooms[0],
  figures: { pluck: 'a.bcb.', keys: '=x', tri: '1---5-' },
  drums: { brush: '..o.o.' },
};

/** Kettle and fire. Its night version may fade in at any moment, so both keep the same bars and chords. */
export const amHome: Score = {
  tonic: 'F',
  beats: 3,
  level: -3.5,
  again: { tune: 'keys' },
  voices: {
    pluck: { level: 1 },
    tune: { on: 'flute' },
    window: { on: 'strings', level: -5 },
    kettle: { on: 'flute', octaves: 1, level: -8 },
  },
  sections: [
    { ...fire, tunes: { tune: ember.call, window: '-:6 | -:6 | -:6 | -:2 5, 6, 1:2' } },
    { ...fire, chords: rooms[1], tunes: { tune: ember.answer, window: '5:6 | 3:6 | 1:6 | -:2 7, 2 4:2' } },
    {
      ...fire,
      chords: rooms[2],
      tunes: {
        window: ember.away,
        tune: '-:6 | - 5 6 5 3:2 | -:6 | - 5 4 3 2:2',
        kettle: "-:6 | -:6 | -:6 | -:2 5:.5 6:.5 7:.5 1':.5 2':2",
      },
      figures: { pluck: 'a..b..', keys: '=x', tri: '1-----' },
      drums: {},
    },
    {
      players: 'all',
      ...fire,
      chords: rooms[3],
      tunes: { tune: ember.home },
      seconds: { window: 'tune' },
      figures: { pluck: 'abcdcb', keys: '=x', tri: '1---5-' },
    },
  ],
};

const cradle: Section = { chords: rooms[0], figures: { keys: '..b.c.', tri: '1---v-' } };

/**
 * The same house at night. A clockwork toy has what is left of her tune when one is nearly asleep, and somebody hums along;
 * on the second round it is the other way about.
 */
export const amHomeAlt: Score = {
  tonic: 'F',
  beats: 3,
  level: -3.5,
  room: { seconds: 1.6, level: 1.2 },
  again: { musicbox: 'hum', hum: 'musicbox' },
  voices: {
    musicbox: { octaves: 1, echo: 0.2 },
    hum: { on: 'flute', level: -6 },
    tri: { level: -3 },
    keys: { level: -1 },
  },
  sections: [
    { players: 'few', ...cradle, tunes: { musicbox: '3:4 5:2 | 6:4 5:2 | 4:2 3:2 2:2 | 3:4 -:2' } },
    {
      ...cradle,
      chords: rooms[1],
      tunes: { musicbox: "3:4 5:2 | 1':4 7:2 | 6:2 5:2 4:2 | 5:4 -:2", hum: '5,:6 | 3:6 | 1:6 | -:2 2:2 4:2' },
    },
    // Out of the window, and a long way up.
    {
      ...cradle,
      chords: rooms[2],
      tunes: { musicbox: "6:2 1':2 4':2 | 3':4 1':2 | 2':2 1':2 6:2 | 7:4 -:2", hum: '4:6 | 3:6 | 2:6 | -:2 5:2 4:2' },
      figures: { pad: '=x', tri: '1-----' },
    },
    {
      players: 'all',
      ...cradle,
      chords: rooms[3],
      tunes: { musicbox: '6:4 5:2 | 6:4 5:2 | 4:2 3:2 2:2 | 1:6', hum: '1:6 | 1:6 | 2:4 7,:2 | 1:4 -:2' },
      figures: { keys: 'a.b.c.', pad: '=x', tri: '1---v-' },
    },
  ],
};

/** Morvena's theme: warm hands. Slowed to a third it is a dirge, so the tune rests on long notes. */
export const amMorvena: Score = {
  tonic: 'F',
  beats: 3,
  level: -3.5,
  room: { seconds: 1.4 },
  again: { flute: 'cello', reply: 'flute' },
  voices: {
    piano: { level: 3 },
    reply: { on: 'strings', octaves: -1, level: -3 },
    flute: { level: -5 },
    cello: { octaves: -1, level: 2 },
  },
  sections: [
    { chords: 'I | IV | V7 | I', tunes: { flute: ember.call }, figures: { piano: '1.5.8.' }, players: 'few' },
    {
      chords: 'I | vi | IV | V',
      tunes: { flute: ember.answer, reply: '3:6 | 1:4 3:2 | 4:4 6:2 | 5:6' },
      figures: { piano: '1.5.83' },
    },
    {
      players: 'all',
      chords: 'IV | iii | ii | V',
      tunes: { flute: ember.away, reply: '1:4 4:2 | 3:6 | 6,:4 2:2 | 7,:6' },
      // The left hand rocks, as one does with somebody on one's arm.
      figures: { piano: '1.5385' },
    },
    {
      chords: 'IV | V7 | I',
      tunes: { flute: "1':2 6:2 4:2 | 5 4 3 2 3:2 | - 1:5" },
      seconds: { reply: 'flute' },
      figures: { piano: '1.5.8. 1.5.83 1-----' },
    },
  ],
};

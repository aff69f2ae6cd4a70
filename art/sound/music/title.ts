// The title grows with the story: one lamp, a second one, a street of them, a city. And the tale from before the walls.
import type { Score, Section } from '../score/score';
import { farLamp } from './themes';

const hall = { seconds: 2.4, level: 1.3 };

/** One lamp: somebody has left it on, and around it is the dark. */
export const amMenu0: Score = {
  tonic: 'D',
  beats: 4,
  level: -5,
  room: { seconds: 2.8, level: 1.6 },
  voices: { glass: { octaves: 1, echo: 0.6 }, dark: { on: 'pad', level: -3 } },
  sections: [
    { chords: 'i IV | bIII | IV | v', tunes: { glass: farLamp.call }, figures: { dark: '=x' } },
    { chords: 'i IV | bIII | v | v', tunes: { glass: farLamp.answer }, figures: { dark: '=x' } },
    { chords: 'i IV | bIII | bVII | i', tunes: { glass: farLamp.home }, figures: { dark: '=x' }, force: [0.9, 0.7] },
  ],
};

const call: Section = { chords: 'I IV | V | IV | V', tunes: { glass: farLamp.major.call } };
const away: Section = { chords: 'IV | V/7 | vi | V', tunes: { glass: farLamp.major.away } };
const home: Section = { chords: 'I IV | I/3 V | IV V | I', tunes: { glass: farLamp.major.home } };

/** Two lamps: the second answers whenever the first one waits. */
export const amMenu1: Score = {
  tonic: 'D',
  beats: 4,
  level: -3,
  room: hall,
  voices: { glass: { octaves: 1, echo: 0.35 }, reply: { on: 'keys', level: -3 }, pad: { level: -3 } },
  sections: [
    {
      ...call,
      tunes: { ...call.tunes, reply: '-:8 | -:4 5, 7, 2:2 | -:8 | - 2 4 3 2:2 7,:2' },
      figures: { pad: '=x' },
    },
    {
      players: 'few',
      ...away,
      tunes: { ...away.tunes, reply: '-:4 1:2 6,:2 | 7,:8 | -:4 3:2 5:2 | 2:2 7, 2 5,:4' },
      figures: { pad: '=x' },
    },
    {
      players: 'all',
      ...home,
      tunes: { ...home.tunes, reply: '-:8 | 1:4 7,:4 | 6,:4 5,:4 | -:2 3 2 1:2 5,:2' },
      figures: { pad: '=x' },
    },
  ],
};

/** Three lamps: under them somebody begins to walk. */
export const amMenu2: Score = {
  tonic: 'D',
  beats: 4,
  level: -2,
  room: hall,
  voices: {
    glass: { octaves: 1, echo: 0.35 },
    reply: { on: 'keys', level: -5 },
    tri: { level: -4 },
    pad: { level: -3 },
  },
  sections: [
    {
      ...call,
      tunes: { ...call.tunes, reply: '-:8 | -:4 2 3 5:2 | -:8 | 2:4 - 7, 2 4' },
      figures: { pad: '=x', tri: '1---5---' },
    },
    {
      players: 'few',
      chords: 'vi | iii | IV | V7sus V',
      tunes: {
        glass: "- 1':2 7 6:2 3:2 | 5:3 6 7:4 | 6:3 7 1':2 6:2 | 5:4 4 3 2:2",
        reply: '-:8 | -:4 3 5 7:2 | -:8 | 1:4 2:4',
      },
      figures: { pad: '=x', tri: '1---5---' },
    },
    {
      players: 'all',
      ...home,
      tunes: { ...home.tunes, reply: '3:4 4:4 | 5:4 7:4 | _ 6:3 5:4 | 3:2 4 5 1:4' },
      figures: { pad: '=x', tri: '1---5---' },
    },
  ],
};

/** A street of lamps: doors open, and there is a pulse. */
export const amMenu3: Score = {
  tonic: 'D',
  beats: 4,
  level: -1,
  room: { seconds: 1.6 },
  voices: { glass: { octaves: 1, level: 1, echo: 0.35 }, street: { on: 'pluck', level: 1 } },
  sections: [
    {
      ...call,
      figures: { street: 'a.cbd.cb', strings: '=x', tri: '1-----v-' },
      drums: { brush: '..x...xo' },
    },
    {
      players: 'few',
      chords: 'vi | V/7 | I | II7 V',
      tunes: {
        glass: "- 3':2 2' 1':2 6:2 | 7:3 1' 2':4 | 1':3 7 5:2 3:2 | #4:4 5:4",
        strings: "1':8 | 7:8 | 5:8 | 6:4 5:4",
      },
      figures: { street: 'a.cbd.cb', tri: '1-----v-' },
      drums: { brush: '..x...xo' },
    },
    {
      players: 'all',
      ...home,
      seconds: { strings: 'glass' },
      figures: { street: 'a.cbd.cb', tri: '1---5-1-' },
      drums: { thud: 'x.......', brush: '..x...xo' },
    },
  ],
};

/** A lit city: everybody is up, and everybody sings. */
export const amMenu4: Score = {
  tonic: 'D',
  beats: 4,
  room: { seconds: 1.8 },
  voices: { strings: { octaves: 1 }, glass: { octaves: 1, level: -5 } },
  sections: [
    {
      ...call,
      tunes: { strings: farLamp.major.call, glass: "-:8 | -:4 7 5 2':2 | -:8 | 2' 7 5 7 2':2 5:2" },
      figures: { choir: '=x', keys: 'abcdcbcd', tri: '1---1-v-' },
      drums: { thud: 'x...x..o', brush: '..x...xo', crash: 'x... .... .... ....' },
    },
    {
      players: 'few',
      chords: 'IV | V | iii vi | ii V',
      tunes: {
        strings: "6:3 5 4 5 6:2 | 7:3 5 7 1' 2':2 | - 3':2 2' 1':2 3:2 | 4:2 6 4 5:4",
        bell: '1:8 | 2:8 | 3:4 1:4 | 2:4 5:4',
      },
      figures: { choir: '=x', keys: 'abcdcbcd', tri: '1---1-v-' },
      drums: { thud: 'x...x..o', brush: '..x...xo' },
    },
    {
      players: 'all',
      ...home,
      tunes: { strings: farLamp.major.home, glass: "3':4 4':4 | 5':4 2':4 | 4':4 2':4 | 3' 2' 1' 5 3:4" },
      seconds: { brass: 'strings' },
      figures: { choir: '=x', keys: 'abcdcbcd', tri: '1---1-v-' },
      drums: { thud: 'x...x.xo', brush: '..x...xx', swell: '.... .... .... x---' },
    },
  ],
};

/**
 * Once, before the walls: a lamp, and a night on which it went out. Six bells for the guests who were kept; the seventh is the
 * first note of the lamp's own tune. It comes home when the last picture has risen, after 56 beats; readers who take their
 * time hear the rest.
 */
export const amStory: Score = {
  tonic: 'D',
  beats: 4,
  level: -3,
  room: hall,
  voices: {
    // Above the voice that tells it.
    musicbox: { octaves: 1, level: 2 },
    strings: { octaves: 1 },
    low: { on: 'strings', octaves: -1 },
    keys: { level: -4 },
    pad: { level: -2 },
    tri: { level: -4 },
  },
  sections: [
    {
      chords: 'I IV | V',
      tunes: { musicbox: '1:3 5 4:2 2:2 | 3:3 2 7,:4' },
      figures: { pad: '=x', keys: 'a.b.c.b.' },
      force: 0.95,
    },
    {
      chords: 'i iv | V',
      tunes: { low: '1:3 5 b6:2 4:2 | 5:8' },
      figures: { pad: '=x', tri: '=1' },
      drums: { floor: 'x..xo.x. x...o...' },
    },
    { chords: 'bVI bIII | iv V', tunes: { low: "1':3 b7 5:2 b3:2 | 4:2 1:2 2:4" }, figures: { pad: '=x', tri: '=1' } },
    {
      chords: 'i | iv V',
      tunes: { bell: '1:2 b3:2 4:2 5:2 | b6:2 7:2 -:4' },
      figures: { pad: '=x', tri: '=1' },
      force: [0.8, 0.9],
    },
    {
      chords: 'I IV | V',
      tunes: { musicbox: '1:3 5 4:2 2:2 | 3:3 2 7,:4', strings: '-:8 | -:4 2:2 4:2' },
      figures: { keys: 'a.bcd.cb', tri: '=1' },
    },
    {
      chords: 'I IV | I/3 V | IV V | I',
      tunes: {
        strings: farLamp.major.home,
        musicbox: farLamp.major.home,
        low: '3:4 4:4 | 5:4 2:4 | 4:4 2:4 | 3:8',
      },
      figures: { keys: 'abcdcbcb', tri: '1---1---' },
      force: [1, 1.15],
    },
    {
      chords: 'IV | V/7 | vi | V',
      tunes: { musicbox: farLamp.major.away, low: '1:8 | 2:8 | 3:8 | 2:4 7,:4' },
      figures: { pad: '=x', keys: 'a.b.c.b.' },
      force: 0.85,
    },
    {
      chords: 'I IV | I/3 V | IV V | I | IV | iv | I',
      tunes: { musicbox: `${farLamp.major.home} | 6:4 1':4 | b6:4 4:4 | 3:8` },
      figures: { pad: '=x' },
      force: [0.8, 0.5],
    },
  ],
};

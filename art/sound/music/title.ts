// The title grows with the story: one lamp, then a street of them, then a city.
import type { Score } from '../score/score';
import { inMajor } from '../score/tune';
import { farLamp } from './themes';

export const amMenu0: Score = {
  tonic: 'D',
  beats: 4,
  room: { seconds: 2.4, level: 1.4 },
  sections: [
    { chords: 'i | bVII | IV | v', tunes: { glass: farLamp.call } },
    { chords: 'i | bIII | v | i', tunes: { glass: farLamp.answer } },
    { chords: 'bIII bVII | IV bIII | IV | v', tunes: { glass: farLamp.away } },
  ],
};

export const amMenu1: Score = {
  tonic: 'D',
  beats: 4,
  room: { seconds: 2.4 },
  sections: [{ chords: 'I | bVII | IV | V', tunes: { glass: inMajor(farLamp.call) }, figures: { pad: '=x' } }],
};

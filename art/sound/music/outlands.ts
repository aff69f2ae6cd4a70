import type { Score } from '../score/score';
import { dust } from './themes';

export const amOutlands: Score = {
  tonic: 'A',
  beats: 4,
  sections: [
    {
      chords: 'i IV | i | bVII bIII | v',
      tunes: { reed: `${dust.call} | ${dust.answer}` },
      figures: { pluck: 'a.bcb.c.', tri: '1--.5-1-' },
      drums: { brush: '..x...xo' },
    },
    {
      chords: 'i IV | i | IV | bVII i',
      tunes: { reed: `${dust.call} | ${dust.close}` },
      figures: { pluck: 'a.bcb.c.', tri: '1--.5-1-' },
      drums: { brush: '..x...xo', thud: 'x...x..o' },
    },
    {
      chords: 'bIII | IV | bVII | v | i | v',
      tunes: {
        reed: "1':3 b7 6:2 5:2 | 6:2 5 4 6:4 | b7:3 6 5:2 4:2 | 5:2 b3:2 4:2 2:2 | 1:4 -:4 | -:8",
        pluck: "-:8 | -:8 | -:8 | -:8 | -:4 1' b7 5 4 | 2:2 b7,:2 2:2 4:2",
      },
      figures: { tri: '1--.5-1-' },
      drums: { brush: '..x...xo' },
    },
  ],
};

// Zimble, when head office is empty: thirteen pieces that belong together, one for every heart that speaks against him.
// They run at double speed on paper, so a bar has eight beats and a word of sixteen signs is one of sixteenths.
//
// His five boxes of toys end alike: somebody who is shut in there takes a few steps, and stops on a question. In the last
// piece all of them go on, on the same instruments.
import type { Score } from '../score/score';
import { crashFirst } from './grooves';
import { sweetTooth } from './themes';

/** Tamsel's step, with one foot still in the air. */
const question = "5:2 6:2 1':4 7:8";
/**
 * Rests for three bars, then plays the question in the fourth. The number after a colon counts
 * sixteenths, and a bar of eight beats holds sixteen: 2 + 2 + 4 + 8 fills the last bar exactly, as
 * each -:16 fills one of the first three. So it fits only a section of four bars at eight beats,
 * and all five sections that use it have four chord bars ending on V or V7, where the closing 7
 * belongs to the chord. The main tune there falls silent after two sixteenths of that bar. Each
 * piece has to name its own heart voice.
 */
const lastOfFour = `-:16 | -:16 | -:16 | ${question}`;

/**
 * Zimble laughs at the player's bound friends: a playground taunt, in three. The second half goes round for as long as
 * he laughs.
 */
export const amIdiot: Score = {
  tonic: 'C',
  beats: 3,
  voices: { musicbox: { octaves: 1, level: 1 }, crowd: { on: 'reed', level: -1 } },
  sections: [
    {
      players: 'few',
      chords: 'I | II/1 | I | II/1 | I | bII | I | V',
      tunes: {
        musicbox: `${sweetTooth.call} | ${sweetTooth.answer} | 3 #4 5:2 3 1 | - 4:2 b6 b2':2 | 5:2 #4 6:3 | 2 4 5:4`,
      },
      figures: { bass: '1.5.5.' },
      drums: { shaker: 'x.x.x.' },
      force: [0.7, 0.9],
    },
    {
      chords: 'I | II/1 | I | II/1 | bII | I | V7 | V7',
      tunes: {
        musicbox:
          "5 3 6 5 3:2 | #4 2 6 #4 2:2 | - 3 6 5 3:2 | 1' 6 #4:4 | b6 4 b2' b6 4:2 | 5 3 1':4 | - 5 4 2 7,:2 | 2 4 5:4",
      },
      figures: { bass: '1.5.5.', pluck: '..x.x.' },
      drums: { shaker: 'x.x.x.', thud: 'x.....' },
    },
    {
      chords: 'I | II/1 | I | II/1 | I | bII | I | V',
      tunes: {
        crowd:
          "5 3 6 5 3:2 | #4 2 6 #4 2:2 | - 5 3 3 6:2 | 6:2 #4:4 | 5' 3' 6' 5' 3':2 | 4' b2' b6' 4' b2':2 | 5' 3' 1' 5 3 2 | _:2 5:4",
      },
      seconds: { musicbox: 'crowd' },
      figures: { bass: '1.5.5.', keys: '.xx.xx' },
      drums: { kick: 'x.....', clap: '..x.x.', shaker: 'xxxxxx' },
    },
    {
      players: 'all',
      chords: 'bII | I | bII | I | IV | iv | V7 | V7',
      tunes: {
        crowd:
          "4 b2 b6 4 b2:2 | 5 3 1':4 | - b2' b6 4 b2:2 | 3 5 1':4 | 6 4 1' 6 4:2 | b6 4 1' b6 4:2 | - 5 4 2 7,:2 | 2 4 5:4",
      },
      seconds: { musicbox: 'crowd' },
      figures: { bass: '1.5.5.', keys: '.xx.xx' },
      drums: { kick: 'x.....', clap: '..x.x.', shaker: 'xxxxxx' },
    },
  ],
};

/**
 * What the thirteen pieces share. It is spread first in each score, so a key written after it
 * wins: amSng12 lowers level to -5, and amSng13 sets cut to false. Keep the spread at the top, or
 * it would overwrite those values. The eight beats are what make a bar sixteen sixteenths long, as
 * in 2 + 2 + 4 + 2 + 2 + 4 for the first bar of the lead in amSng1; change them and the tunes no
 * longer fill their bars. The short openings set beats to 4 for their own section only, and the
 * taunt above doesn't use this at all.
 */
const boss = { beats: 8, level: 1, cut: true } as const;
/**
 * Brass, one octave down. amSng1 takes it whole as its horn, and amSng6 takes it whole as its
 * heart, which is why the question there sounds on the same low brass as the fourth voice of
 * amSng13; change one and the other has to follow. amSng8 and amSng11 spread it and then set
 * octaves themselves, so a new octave here would reach amSng1 and amSng6 but not those two. The
 * horn of amSng5 is written out separately, without the octave, and doesn't follow this.
 */
const horn = { on: 'brass', octaves: -1 } as const;
/**
 * One bar of the full beat, sixteen signs to a word. The snare has its X on signs 5 and 13, which
 * are beats 3 and 7 of the eight, and the kick falls on both of them too; the hat marks each beat.
 * Pieces 1, 9, 10, 11 and 13 draw on it, some sections by handing over this very object, so a
 * change here is heard in all of them. To add a drum or alter one for a single section, spread it
 * and write the new key afterwards. The last section of amSng13 replaces all three words with four
 * bars of its own, so edits here don't reach it.
 */
const heavy = { kick: 'x.x.x.....x.x...', snare: '....X.......X..o', hat: 'x.x.x.x.x.x.x.x.' };

/** Red: the sun overhead. */
export const amSng1: Score = {
  ...boss,
  tonic: 'C',
  voices: { lead: { on: 'musicbox', level: 1 }, horn },
  sections: [
    { beats: 4, chords: 'i', figures: { brass: 'X...', bass: '1...' }, drums: { crash: 'X...', snare: '..xx' } },
    {
      chords: 'i | bII | i | bII',
      tunes: {
        lead: "b3:2 #4:2 5:4 b3:2 1:2 b6:4 | 4:2 b6:2 4:4 b2:8 | b3:2 #4:2 5:4 b3:2 5:2 1':2 b2':2 | _:4 b6:4 4:8",
      },
      figures: { strings: 'x.x.x...x.x.x...', bass: '1.111.111.111.11' },
      drums: heavy,
    },
    {
      chords: 'i | bVI | iv | V',
      tunes: { lead: "b3':2 #4':2 5':4 b3':2 1':2 b6:2 b3':2 | _:6 1':2 b6:8 | 4':4 1':4 b6:4 4:4 | 7:8 2':8" },
      seconds: { horn: 'lead' },
      figures: { strings: 'x.x.x...x.x.x...', bass: '1.111.111.111.11' },
      drums: heavy,
    },
    {
      chords: 'bVI | bVII | i | i',
      tunes: { horn: "1':6 b7:2 b6:8 | 2':6 1':2 b7:6 b3':2 | _:6 2':2 1':4 5:4 | 1':16" },
      figures: { choir: '=x', bass: '1...1...1...1...' },
      drums: { kick: 'x.......x.......', snare: '........X.......', floor: '............x.xx' },
    },
    {
      chords: 'bVI | bVII | bII | V | V',
      tunes: { horn: "b3':6 2':2 1':8 | 4':6 b3':2 2':8 | b2':4 b6:4 4:6 7:2 | _:8 5:8 | 5:2 5:2 5:2 5:2 7:8" },
      figures: { choir: '=x', bass: '1.1.1.1.1.1.1.1.' },
      drums: { ...heavy, crash: crashFirst(5) },
    },
  ],
};

/** The toy factory: belts, springs, and a ladle boat. */
export const amSng2: Score = {
  ...boss,
  tonic: 'C',
  voices: { toy: { on: 'musicbox', level: 1 }, heart: { on: 'reed' }, pluck: { level: 1 } },
  sections: [
    {
      chords: 'i | % | iv | V7',
      tunes: {
        toy: "b3:2 4:2 5:2 -:2 b3:2 1:2 5:2 -:2 | -:2 4:2 5:2 -:2 1':4 -:4 | b6:2 5:2 4:2 -:2 1:2 4:2 b6:2 -:2 | 5:4 2:4 7,:4 -:4",
      },
      figures: { pluck: '1...x...5...x...', tri: '1.......5.......' },
      drums: { block: 'x.x.x.x.x.x.x.x.', thud: 'x.......x.......' },
    },
    {
      chords: 'i | bVI | iiø | V7',
      tunes: {
        toy: "5:2 1':2 b3':2 -:2 1':2 5:2 b3:2 -:2 | b6:2 1':2 b3':2 -:2 1':4 -:4 | 4:2 b6:2 2':2 -:2 b6:2 4:2 2:2 -:2 | 7:4 5:4 2':4 -:4",
      },
      figures: { pluck: '1...x...5...x...', organ: '....x.......x...', tri: '1.......5.......' },
      drums: { block: 'x.x.x.x.x.x.x.x.', thud: 'x.......x.......' },
    },
    {
      chords: 'bIII | bVII | iv | V7',
      tunes: {
        toy: "b7:4 5:4 b3:4 5:4 | 4:4 b7:4 2':8 | 1':2 b7:2 b6:2 5:2 4:4 b6:2 5:2 | _:2 -:14",
        heart: lastOfFour,
      },
      figures: { pluck: '1...x...5...x...', organ: '....x.......x...', tri: '1.......5.......' },
      drums: { block: 'x.xxx.x.x.xxx.x.', thud: 'x.......x.......' },
    },
  ],
};

/** Cyan: held breath, leap. */
export const amSng3: Score = {
  ...boss,
  tonic: 'A',
  voices: {
    breath: { on: 'choir', level: 1 },
    glass: { level: 1, echo: 0.3 },
    grin: { on: 'musicbox', level: -2 },
    bows: { level: 1, hold: 0.9 },
  },
  sections: [
    { beats: 4, chords: 'i', figures: { breath: 'x---' } },
    {
      chords: 'i | i | bVII | bVII',
      // He can't stand it when somebody waits.
      tunes: {
        glass: "b3:2 4:2 5:2 -:10 | b3:2 4:2 5:2 b7:2 1':2 -:6 | 2:2 b3:2 4:2 -:10 | 2:2 b3:2 4:2 b7:2 2':2 -:6",
        grin: "-:10 5' b3' 5' b3' 1':2 | -:16 | -:10 4' 2' 4' 2' b7:2 | -:16",
      },
      figures: { breath: '1---------------', sub: '1.....1.........' },
      drums: { kick: 'x.....x.........', tick: 'x...x...x...x...' },
    },
    {
      chords: 'bVI | v | iv | V',
      tunes: {
        glass: "b3:2 4:2 5:2 b6:2 1':4 -:4 | -:2 4:2 5:2 b7:2 2':4 -:4 | 4:2 b6:2 1':2 b6:2 4':4 -:4 | 7:8 -:8",
        grin: "-:16 | -:16 | -:16 | -:8 7' 5' 2' 7 2' 5' 7':2",
      },
      figures: { breath: '=x', sub: '1.....1.....1...' },
      drums: { kick: 'x.....x.....x...', rim: '....x.......x...', tick: 'x...x...x...x...' },
    },
    {
      chords: 'i | bVII | bVI | V',
      tunes: { glass: "b3':4 1':4 5:8 | 2':4 b7:4 4:6 1':2 | _:4 b6:4 b3:8 | 2':4 7:4 5:4 -:4" },
      figures: { bows: 'a...b...c...b...', bass: '1.....1.....1...' },
      drums: { kick: 'x.....x.....x...', snare: '........x.......', hat: 'x.x.x.x.x.x.x.x.' },
    },
    {
      chords: 'i | bVII | bVI | bII | V',
      tunes: { bows: "5':4 b3':4 1':4 -:4 | 4':4 2':4 b7:4 -:4 | b3':4 1':4 b6:4 -:4 | b2':8 b6:8 | 7:12 -:4" },
      seconds: { glass: 'bows' },
      figures: { breath: '=x', bass: '1.....1.....1...' },
      drums: { kick: 'x.....x.....x...', snare: '........x.......', hat: 'x.x.x.x.x.x.x.x.' },
    },
  ],
};

/** A corridor of doors. Each one opens on the same corridor, one step higher. */
export const amSng4: Score = {
  ...boss,
  tonic: 'A',
  voices: { reed: { octaves: -1 }, heart: { on: 'strings' }, door: { on: 'anvil', octaves: -1, level: -3 } },
  sections: [
    {
      chords: 'i | V | i | V',
      tunes: {
        reed: "1:2 5:2 4:2 b3:2 5:2 1':2 7:4 | 7,:2 5:2 4:2 2:2 5:4 -:4 | 1:2 5:2 4:2 b3:2 5:2 1':2 b3':2 2':2 | _:4 7:4 5:4 -:4",
        door: '-:12 5,:4 | -:12 5,:4 | -:12 1:4 | -:12 5,:4',
      },
      figures: { bass: '1.......5.......', organ: '..x...x...x...x.' },
      drums: { rim: '....x.......x...' },
    },
    {
      shift: 1,
      chords: 'i | V | i | V',
      tunes: {
        reed: "b3:2 5:2 1':2 5:2 b3':4 1':4 | 2':2 7:2 5:2 4:2 2:4 -:4 | b3:2 5:2 1':2 5:2 5':4 b3':2 2':2 | _:4 7:4 5:4 -:4",
        door: '-:12 1:4 | -:12 5,:4 | -:12 1:4 | -:12 5,:4',
      },
      figures: { bass: '1.......5.......', organ: '..x...x...x...x.' },
      drums: { rim: '....x.......x...', shaker: 'xoxoxoxoxoxoxoxo' },
    },
    {
      shift: 2,
      chords: 'bVI | bIII | iiø | V',
      tunes: {
        reed: "b3':4 1':4 b6:4 1':4 | b7:4 5:4 b3:8 | 4:2 b6:2 2':2 b6:2 4':4 2':2 7:2 | _:2 -:14",
        heart: lastOfFour,
        door: '-:12 b6,:4 | -:12 b3:4 | -:12 2:4 | 5,:4 5,:4 5,:4 -:4',
      },
      figures: { bass: '1.......5.......', organ: '..x...x...x...x.' },
      drums: { rim: '....x.......x...', kick: 'x.......x.......', shaker: 'xoxoxoxoxoxoxoxo' },
    },
  ],
};

/** Orange: shock waves. Everything happens on one, and then it is everywhere. */
export const amSng5: Score = {
  ...boss,
  tonic: 'F#',
  voices: { horn: { on: 'brass' }, lead: { octaves: -1 } },
  sections: [
    { beats: 4, chords: 'i', figures: { bass: '1.1.' }, drums: { snare: 'xxxxxxxx' } },
    {
      chords: 'i | i | bVI | V',
      tunes: {
        horn: "1':6 -:10 | b3':2 4':2 5':2 -:10 | 1':6 -:10 | 7:2 1':2 2':2 -:10",
        lead: "-:6 5:2 b3:2 5:2 1:4 | -:6 5:2 b3:2 5:2 1':4 | -:6 b3:2 1:2 b3:2 b6,:4 | -:6 5:2 2:2 5:2 7:4",
      },
      figures: { bass: '1.......1.1.1.1.', strings: 'X...............' },
      drums: { crash: 'x...', kick: 'x.......x.x.x.x.', snare: '............x.xx' },
    },
    {
      chords: 'iv | i | bII | V',
      tunes: { horn: "b6:4 1':4 4':8 | 5:4 1':4 b3':6 b6:2 | _:4 b2':4 4':8 | 7:4 2':4 5':8" },
      figures: { bass: '1.11.11.1.11.11.', strings: 'x..x..x...x..x..' },
      drums: { kick: 'x..x..x...x..x..', snare: '....x.......x...', hat: 'xxxxxxxxxxxxxxxx' },
    },
    {
      chords: 'i | bVI | bVII | i',
      tunes: {
        lead: "5':2 b3':2 1':2 5:2 5':2 b3':2 1':2 5:2 | b6':2 b3':2 1':2 b6:2 b6':2 b3':2 1':2 b6:2 | b7':2 4':2 2':2 b7:2 b7':2 4':2 2':2 b7:2 | 5':4 b3':4 1':8",
      },
      seconds: { horn: 'lead' },
      figures: { bass: '1.11.11.1.11.11.' },
      drums: { kick: 'x..x..x...x..x..', snare: '....x.......x...', hat: 'xxxxxxxxxxxxxxxx' },
    },
    {
      chords: 'iv | bVI | bII | V | V',
      tunes: { horn: "4':6 b3':2 1':8 | b3':6 1':2 b6:6 b2':2 | _:6 b6:2 4:8 | 7:8 2':8 | 5':16" },
      figures: { bass: '1.......1.1.1.1.', strings: 'X.......X.......' },
      drums: { crash: 'x...', kick: 'x.......x.x.x.x.', snare: '............x.xx' },
    },
  ],
};

/** Rolling hexagons: six beats against eight. */
export const amSng6: Score = {
  ...boss,
  tonic: 'F#',
  voices: { arp: { on: 'keys' }, heart: horn },
  sections: [
    {
      chords: 'i | % | bVII | %',
      figures: { arp: 'abcdcbabcdcbabcd cbabcdcbabcdcbab', bass: '1.....1.....1...' },
      tunes: { lead: '5:12 b3:4 | 1:12 -:4 | 4:12 2:4 | b7,:12 -:4' },
      drums: { kick: 'x.....x.....x...', hat: 'x.x.x.x.x.x.x.x.' },
    },
    {
      chords: 'bVI | % | V | %',
      figures: { arp: 'abcdcbabcdcbabcd cbabcdcbabcdcbab', bass: '1.....1.....1...' },
      tunes: { lead: "b3:6 5:6 b6:4 | 1':12 -:4 | 2:6 5:6 7:2 2':2 | _:12 -:4" },
      drums: { kick: 'x.....x.....x...', clap: '....x.......x...', hat: 'x.x.x.x.x.x.x.x.' },
    },
    {
      chords: 'i | bVII | bVI | V',
      figures: { arp: 'abcdcbabcdcbabcd cbabcdcbabcdcbab', bass: '1.....1.....1...' },
      tunes: { lead: "5':6 b3':6 1':4 | 4':6 2':6 b7:2 b3':2 | _:6 1':6 b6:4 | 2':2 -:14", heart: lastOfFour },
      drums: { kick: 'x.....x.....x...', clap: '....x.......x...', hat: 'x.x.x.x.x.x.x.x.' },
    },
  ],
};

/** Blue: weight and water. */
export const amSng7: Score = {
  ...boss,
  tonic: 'Eb',
  voices: { wave: { on: 'strings', level: 1 } },
  sections: [
    { beats: 4, chords: 'i', figures: { sub: '1---' }, drums: { floor: 'x.x.' } },
    {
      chords: 'i | bVI | bIII | bVII',
      tunes: { wave: "1:4 b3:4 5:4 1':4 | b7:2 b6:2 5:4 b3:6 5:2 | _:4 b7:4 b3':4 5':4 | 4':2 b3':2 2':4 b7:8" },
      figures: { keys: 'abcdefedcbabcdef', sub: '1-------1-------' },
      drums: { thud: 'x.......x.x.....', brush: '....x.......x...' },
    },
    {
      chords: 'iv | i | bII | V',
      tunes: { wave: "b6':4 4':4 1':4 b6:4 | 5':4 b3':4 1':8 | 4':4 b2':4 b6:4 4:2 5:2 | _:8 7:8" },
      figures: { keys: 'abcdefedcbabcdef', sub: '1-------1-------' },
      drums: { thud: 'x.......x.x.....', snare: '....x.......x...', hat: 'x.o.x.o.x.o.x.o.' },
    },
    // Dropped from a height, four times
    {
      chords: 'i | bVII | bVI | V',
      tunes: {
        lead: "1'':2 5':2 b3':2 1':2 5:2 b3:2 1:4 | b7':2 4':2 2':2 b7:2 4:2 2:2 b7,:4 | b6':2 b3':2 1':2 b6:2 b3:2 1:2 b6,:4 | 5':2 2':2 7:2 5:2 2:2 7,:2 5,:4",
      },
      figures: { bass: '1.......1.......', strings: 'x.......x.......' },
      drums: { kick: 'x...........x.x.', crash: 'x...', floor: '........x.x.x.x.' },
    },
    {
      chords: 'iv | bVI | bII | V | i',
      tunes: { wave: "4':8 b6:8 | 1':8 b3':6 b2':2 | _:8 b6:8 | 7:4 2':4 5':8 | b3':16" },
      seconds: { lead: 'wave' },
      figures: { keys: 'abcdefedcbabcdef', sub: '1-------1-------' },
      drums: { thud: 'x.......x.x.....', snare: '....x.......x...', hat: 'x.o.x.o.x.o.x.o.' },
    },
  ],
};

/** Pipes and flags: a brass band that lives in a drain. */
export const amSng8: Score = {
  ...boss,
  tonic: 'Eb',
  swing: 0.5,
  voices: { horn: { ...horn, octaves: -1, level: 1 }, heart: { on: 'bell' }, reed: { octaves: -1, level: -1 } },
  sections: [
    {
      chords: 'i | % | V7 | i',
      tunes: { horn: "1:2 1:2 5:4 4:2 b3:2 5:4 | 1:2 1:2 5:4 1':8 | 7:2 7:2 5:4 4:2 2:2 5:2 b3:2 | _:4 2:4 1:4 -:4" },
      figures: { bass: '1...5...1...5...', reed: '..x...x...x...x.' },
      drums: { snare: 'x.xxx.xxx.xxx.xx', kick: 'x...x...x...x...' },
    },
    {
      chords: 'bIII | bVII | V7 | i',
      tunes: { horn: "b3':4 5:4 b7:4 b3':2 4':2 | _:4 b7:4 2':8 | 2':2 2':2 7:4 5:2 4:2 2:4 | b3:4 5:4 1':4 -:4" },
      seconds: { reed: 'horn' },
      figures: { bass: '1...5...1...5...' },
      drums: { snare: 'x.xxx.xxx.xxx.xx', kick: 'x...x...x...x...' },
    },
    {
      chords: 'iv | i | II7 | V7',
      tunes: {
        reed: "4':4 1':2 b6:2 4:4 1':2 b3':2 | _:4 1':2 5:2 b3:8 | #4:2 6:2 1':2 6:2 2':4 #4:4 | 5:2 -:14",
        heart: lastOfFour,
      },
      figures: { bass: '1...5...1...5...', horn: '....x.......x...' },
      drums: { snare: 'x.xxx.xxx.xxx.xx', kick: 'x...x...x...x...' },
    },
  ],
};

/** Purple: caught in strings. Two voices pull at one tune. */
export const amSng9: Score = {
  ...boss,
  tonic: 'C',
  voices: { left: { on: 'bows', level: 1, hold: 0.9 }, right: { on: 'strings', octaves: -1, level: 1 } },
  sections: [
    { beats: 4, chords: 'io', figures: { bows: 'abcd' } },
    {
      chords: 'i | V | i | V',
      tunes: {
        left: "b3:2 4:2 5:2 b6:2 5:8 | 4:2 5:2 b6:2 5:2 4:8 | -:2 4:2 5:2 1':2 b7:8 | 7:2 1':2 2':2 1':2 7:8",
        right: "-:8 b3:2 4:2 5:2 b6:2 | -:8 2:2 4:2 5:2 4:2 | -:8 b3:2 4:2 5:2 1':2 | -:8 5:2 7:2 2':2 5:2",
      },
      figures: { tri: '1.1.1.1.1.1.1.1.' },
      drums: { kick: 'x...x...x...x...', rim: '..x...x...x...x.' },
    },
    {
      chords: 'bVI | iv | bII | V',
      tunes: {
        left: "1':2 b3':2 1':2 b6:2 b3:8 | -:2 4':2 1':2 b6:2 4:8 | b2':2 4':2 b2':2 b6:2 4:8 | 2':2 5':2 2':2 7:2 5:8",
        right:
          "-:8 1':2 b3':2 1':2 b6:2 | -:8 1':2 4':2 1':2 b6:2 | -:8 b2':2 4':2 b2':2 b6:2 | -:8 2':2 5':2 2':2 7:2",
      },
      figures: { tri: '1.1.1.1.1.1.1.1.' },
      drums: { kick: 'x...x...x...x...', snare: '....x.......x...', hat: '..x...x...x...x.' },
    },
    {
      chords: 'i | iv | i | iv',
      tunes: {
        right: "5:12 4:2 b3:2 | b6:16 | 1':12 b7:2 b6:2 | 4':16",
        left: "1 b3 5 b3 1 b3 5 b3 1' 5 b3 5 1' 5 b3 1 | 4 b6 1' b6 4 b6 1' b6 4' 1' b6 1' 4' 1' b6 4 | 1 b3 5 b3 1 b3 5 b3 1' 5 b3 5 1' 5 b3 1 | 4 b6 1' b6 4 b6 1' b6 4' 1' b6 1' 4' 1' b6 4",
      },
      figures: { tri: '1.......1.......' },
      drums: { floor: 'x.....x.x.......' },
    },
    {
      chords: 'bVI | bVII | i | V | V',
      tunes: {
        right: "b3':8 1':8 | 4':8 2':8 | -:2 5':6 b3':8 | 2':8 7:8 | 5:16",
        left: "b6 1' b3' 1' b6 1' b3' 1' b6 1' b3' 1' b6:4 | b7 2' 4' 2' b7 2' 4' 2' b7 2' 4' 2' b7:4 | - b3' 5' b3' 1' b3' 5' b3' 1' b3' 5' b3' 1':4 | 7 2' 5' 2' 7 2' 5' 2' 7 2' 5' 2' 7:4 | 5:2 7:2 2':2 5':2 2':8",
      },
      figures: { tri: '1.1.1.1.1.1.1.1.' },
      drums: heavy,
    },
  ],
};

/** Batons and chimes: a band parades past and takes the metronome along. */
export const amSng10: Score = {
  ...boss,
  tonic: 'C',
  voices: { chime: { on: 'glass', level: 1 }, baton: { on: 'lead', level: -1 }, heart: { on: 'flute', octaves: 1 } },
  sections: [
    {
      chords: 'i | bVII | bVI | V',
      tunes: { chime: "5:4 1':4 b3':4 1':4 | 4:4 b7:4 2':4 b7:2 b3:2 | _:4 b6:4 1':4 b6:4 | 2:4 5:4 7:8" },
      figures: { tri: '1...1...1...1...' },
      drums: { tick: 'x...x...x...x...', snare: '........x...xxxx' },
    },
    {
      chords: 'i | bVII | bVI | V',
      tunes: {
        chime: "5:4 1':4 b3':4 1':4 | 4:4 b7:4 2':4 b7:4 | b3:4 b6:4 1':4 b6:4 | 2:4 5:4 7:8",
        baton:
          'b3:2 4:2 5:2 b3:2 1:4 -:4 | 2:2 b3:2 4:2 2:2 b7,:4 -:4 | 1:2 2:2 b3:2 1:2 b6,:4 -:4 | 7,:2 2:2 4:2 5:2 7:4 -:4',
      },
      figures: { tri: '1...1...1...1...' },
      drums: { tick: 'x...x...x...x...', kick: 'x.......x.......', snare: '....x.......xxxx' },
    },
    {
      chords: 'bIII | IV | bVI | V7',
      tunes: {
        baton: "5:4 b7:4 b3':6 6:2 | _:4 1':4 4':8 | b3':4 1':4 b6:8 | 7:2 -:14",
        chime: "b3':8 5':8 | 4':8 6':8 | b6:8 1':8 | -:16",
        heart: lastOfFour,
      },
      figures: { bass: '1...5...1...5...', organ: '..x...x...x...x.' },
      drums: { ...heavy, tick: 'x...x...x...x...' },
    },
  ],
};

/** Green: behind the shield. */
export const amSng11: Score = {
  ...boss,
  tonic: 'A',
  voices: { horn: { ...horn, octaves: -1 }, shield: { on: 'organ', level: 1 }, bell: { level: -1 } },
  sections: [
    { beats: 4, chords: 'i', figures: { brass: 'x.xx' }, drums: { snare: 'x.xx' } },
    {
      chords: 'i | bVII | i | bVII',
      tunes: { horn: "b3:4 5:2 b3:2 1:4 5:4 | 4:4 2:2 4:2 b7:6 b3:2 | _:4 5:2 b3:2 1:4 1':4 | 2':4 b7:4 4:8" },
      figures: { shield: 'x...x...x...x...', bass: '1...1...1...1...' },
      drums: { kick: 'x...x...x...x...', snare: '..xx....x.xx....' },
    },
    {
      chords: 'bIII | bVII | iv | v',
      tunes: {
        horn: "b3':4 b7:4 5:4 b7:4 | 4':4 2':4 b7:6 1':2 | _:4 b6:4 4:4 b6:4 | b7:4 5:4 2:8",
        bell: "5':16 | 4':16 | 4':16 | 2':16",
      },
      figures: { shield: '=x', bass: '1...1...1...1...' },
      drums: { kick: 'x...x...x...x...', snare: '..xx....x.xx....' },
    },
    {
      chords: 'bVI | bVII | I | I',
      tunes: {
        horn: "1':6 b7:6 b6:2 1':2 | 2':6 1':2 b7:4 2':2 3':2 | _:4 1':4 5:8 | 3':4 5':4 1':8",
        bell: "b3':16 | 4':16 | 5':16 | 3':16",
      },
      figures: { strings: '=x', bass: '1.1.1.1.1.1.1.1.' },
      drums: heavy,
    },
    {
      chords: 'bVI | bVII | i | V | i',
      tunes: { horn: "-:2 b3':4 2':2 1':4 b6:4 | 4':6 b3':2 2':4 b7:4 | 5':4 b3':4 1':8 | 2':4 7:4 5:8 | 1':16" },
      seconds: { shield: 'horn' },
      figures: { strings: '=x', bass: '1.1.1.1.1.1.1.1.' },
      drums: { ...heavy, crash: crashFirst(5) },
    },
  ],
};

/** The empty stage: nobody comes, and he doesn't know what usually follows after four. */
export const amSng12: Score = {
  ...boss,
  tonic: 'A',
  level: -5,
  room: { seconds: 2.6, level: 1.4 },
  voices: { musicbox: { octaves: -1 } },
  sections: [
    {
      chords: 'i | % | % | bVII',
      tunes: { musicbox: 'b3:2 4:2 5:4 -:8 | -:16 | b3:2 4:2 5:4 -:8 | -:16' },
      figures: { sub: '1...............' },
      drums: { tick: 'x.......x.......' },
    },
    {
      chords: 'i | % | bVI | V',
      tunes: { musicbox: 'b3:2 4:2 5:4 b3:2 1:2 -:4 | -:16 | b3:2 4:2 b6:4 -:8 | 5:8 -:8' },
      figures: { sub: '1...............', pad: '=x' },
      drums: { tick: 'x.......x.......' },
    },
    {
      chords: 'iv | i | iv | V',
      tunes: { musicbox: "b6:4 4:4 1:8 | 5:4 b3:4 1:8 | b6:4 4:4 1':6 7:2 | _:16" },
      figures: { sub: '1...............', pad: '=x' },
      drums: { tick: 'x...x...x...x...' },
    },
    {
      chords: 'i | % | bVI | %',
      tunes: { musicbox: 'b3:2 4:2 5:4 -:8 | -:8 b3:2 4:2 5:4 | -:8 b3:2 1:2 b6,:4 | -:16' },
      figures: { sub: '1.......1.......' },
      drums: { tick: 'x...x...x...x...', thud: 'x...............' },
    },
    {
      chords: 'bVI | bII | i | i',
      tunes: { strings: "1':16 | b6:16 | 5:16 | -:16", musicbox: '-:16 | -:8 4:4 b2:4 | -:16 | b3:2 4:2 5:4 -:8' },
      figures: { pad: '=x' },
    },
    {
      chords: 'bVI | V | i | i',
      tunes: { strings: "b3':16 | 2':16 | 1':16 | -:16" },
      figures: { pad: '=x' },
      drums: { tick: 'x.......x.......' },
      force: [0.95, 0.75],
    },
  ],
};

/** Step by step, one more of them each time. */
const step = '1:2 2:2 4:4 3:8 | 1:2 2:2 b7,:4 1:8';

/** Everybody answers: for half a minute one tune alone, then six who walk with it. */
export const amSng13: Score = {
  ...boss,
  cut: false,
  tonic: 'C',
  room: { seconds: 1.8 },
  voices: {
    first: { on: 'lead' },
    second: { on: 'reed', level: -2 },
    third: { on: 'strings', octaves: -1, level: -2 },
    fourth: { on: 'brass', octaves: -1, level: -3 },
    fifth: { on: 'bell', level: -7 },
    sixth: { on: 'flute' },
    choir: { level: 1 },
  },
  sections: [
    {
      chords: 'i | bIII | IV | v | i bVII | bIII | bVII | i',
      tunes: {
        first:
          '1:6 5:2 4:4 2:2 b3:2 | _:6 2:2 b7,:8 | 1:6 5:2 6:4 4:4 | 5:16 | 5:6 1:2 2:4 4:4 | b3:6 4:2 5:6 4:2 | _:6 b3:2 2:4 b7,:4 | 1:16',
      },
      figures: { pad: '=x' },
      force: 0.6,
    },
    {
      chords: 'bIII | IV | IV | v | IV | V/4 | I | V',
      tunes: {
        first:
          "-:2 b3':4 2':2 1':4 b7:4 | 6:6 b7:2 5:8 | 4:6 5:2 6:4 4:4 | 5:16 | 6:6 5:2 4:4 1':4 | 7:14 3:2 | _:8 5:8 | 2:8 5:8",
      },
      figures: { pad: '=x', keys: 'a...b...c...b...' },
      force: [0.6, 0.75],
    },
    {
      chords: 'I | bVII I',
      tunes: { first: step },
      figures: { bass: '1.......5.......' },
      drums: { thud: 'x.......x.......' },
      force: 0.8,
    },
    {
      chords: 'I | bVII I',
      tunes: { first: step, second: "5:2 5:2 1':4 5:8 | 4:2 4:2 2:4 3:8" },
      figures: { bass: '1.......5.......' },
      drums: { thud: 'x.......x.......', brush: '....x.......x...' },
      force: 0.85,
    },
    {
      chords: 'I | bVII I',
      tunes: { first: step, second: "5:2 5:2 1':4 5:8 | 4:2 4:2 2:4 3:8", third: '5:8 5:8 | 4:8 3:8' },
      figures: { bass: '1...5...1...5...' },
      drums: { kick: 'x.......x.......', brush: '....x.......x...' },
      force: 0.9,
    },
    {
      chords: 'I | bVII I',
      tunes: {
        first: step,
        second: "5:2 5:2 1':4 5:8 | 4:2 4:2 2:4 3:8",
        third: '5:8 5:8 | 4:8 3:8',
        fourth: "1':4 5:4 1':8 | 2':4 b7:4 1':8",
      },
      figures: { bass: '1...5...1...5...' },
      drums: { kick: 'x.......x.......', snare: '....x.......x...' },
      force: 0.95,
    },
    {
      chords: 'I | bVII I',
      tunes: {
        first: step,
        second: "5:2 5:2 1':4 5:8 | 4:2 4:2 2:4 3:8",
        third: '5:8 5:8 | 4:8 3:8',
        fourth: "1':4 5:4 1':8 | 2':4 b7:4 1':8",
        fifth: "5':8 3':8 | 4':8 3':8",
      },
      figures: { bass: '1.1.5.1.1.1.5.1.' },
      drums: heavy,
      force: 1,
    },
    {
      chords: 'I | bVII I',
      tunes: {
        sixth: "1':2 2':2 4':4 3':8 | 1':2 2':2 b7:4 1':8",
        first: step,
        third: '5:8 5:8 | 4:8 3:8',
        fourth: "1':4 5:4 1':8 | 2':4 b7:4 1':8",
        fifth: "5':8 3':8 | 4':8 3':8",
      },
      figures: { bass: '1.1.5.1.1.1.5.1.', choir: '=x' },
      drums: { ...heavy, crash: 'x...' },
      force: 1.05,
    },
    // And the lamp.
    {
      chords: 'I IV | V | IV V | I',
      tunes: {
        sixth: "1':6 5':2 4':4 2':4 | 3':6 2':2 7:8 | 1':6 5':2 4':4 2':4 | 1':16",
        fourth: '5:8 6:8 | 7:8 5:8 | 6:8 7:8 | 5:16',
        first: "1:2 2:2 4:4 6:8 | 5:2 4:2 2:4 7:8 | 1':2 2':2 4':4 2':6 1':2 | _:16",
        fifth: "3':8 4':8 | 5':8 2':8 | 4':8 2':8 | 3':16",
      },
      seconds: { third: 'sixth' },
      figures: { bass: '1.1.5.1.1.1.5.1. 1.1.5.1.1.1.5.1. 1.1.5.1.1.1.5.1. 1...............', choir: '=x' },
      drums: {
        ...heavy,
        kick: 'x.....x.x.x..... x.....x.x.x..... x.....x.x.x..... x...............',
        snare: '....X.......X..o ....X.......X..o ....X.......X.xx ................',
        hat: 'x.x.x.x.x.x.x.x. x.x.x.x.x.x.x.x. x.x.x.x.x.x.x.x. ................',
        crash: 'x... .... .... x...',
      },
      force: 1.08,
    },
  ],
};

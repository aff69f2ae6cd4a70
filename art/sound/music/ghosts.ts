// Sullimoop and his cousins: songs for one listener, and a party in the cellar.
import type { Score, Section } from '../score/score';
import { crashFirst, grooves } from './grooves';
import { adrift } from './themes';

/**
 * Holds a set of songs in Db as plain Score data, some of them built from the same few strings.
 * Chords, verse, refrain and drum pattern are kept as constants, so that a song and its jukebox
 * version can share a melody while their voices, figures and room differ. Each of the three cellar
 * dances has a Section of its own as ground, which its sections spread and then partly replace.
 * Chords and notes are written as steps of the scale, not as fixed pitches, so a shared line
 * follows the tonic of the score it is put in. All constants are filled when the module loads and
 * must come before the scores that read them.
 */
const drift = 'Imaj7 | vi7 | II vi7 | V7sus';
/**
 * One room for two pieces, the ghost's home and the secret song; the jukebox version of that song
 * sets none. Both scores hold the same object, so a longer echo for one is a longer echo for the
 * other, and a piece that should differ needs its own literal, as the other scores with a room
 * have. As this is a named constant and not a literal written in place, TypeScript does not
 * complain about a surplus or misspelt extra key when it is handed to a score.
 */
const night = { seconds: 1.8, level: 1.2 };
/**
 * Sixteen letters to the bar, because two strokes would not fit on a grid of eighths: the kick on
 * the sixth and the extra hat on the eighth, just ahead of beat three. The rim marks beats two and
 * four on letters five and thirteen, and its o on the last sixteenth leads over into the next bar.
 * All three words need the same sixteen letters, or their strokes no longer line up like this. Two
 * jukebox songs use the pattern for four sections each, with slightly different swing, so it has
 * to sit well with both.
 */
const lazy = { kick: 'x....x..x.......', rim: '....x.......x..o', hat: 'x.x.x.xxx.x.x.x.' };

/** The ghost's home: one chair, one lamp. Whenever he has to breathe, the lamp goes on for him. */
export const amSullihouse: Score = {
  tonic: 'Db',
  beats: 4,
  level: -2,
  swing: 0.6,
  room: night,
  again: { hum: 'lamp', lamp: 'hum' },
  voices: {
    hum: { on: 'theremin', level: 1 },
    keys: { level: 2 },
    lamp: { on: 'glass', level: -3 },
    pluck: { octaves: 1, level: -1 },
  },
  sections: [
    {
      chords: drift,
      tunes: { hum: adrift.call, lamp: "-:8 | -:4 5 1' 3':2 | -:8 | -:4 4 5 2':2" },
      figures: { keys: 'x--.x---', bass: '1--.5-8-' },
      drums: grooves.brushes,
    },
    {
      chords: 'Imaj7 | iii7 | vi7 | II',
      tunes: { hum: adrift.answer, lamp: "-:8 | -:4 7 2' 5':2 | -:8 | -:4 #4' 6' 1'':2" },
      figures: { keys: 'x--.x---', pluck: '..b...c.', bass: '1--.5-8-' },
      drums: grooves.brushes,
    },
    {
      chords: 'vi7 | iii7 | IVmaj7 | V7',
      tunes: {
        hum: "3':3 2' 1':2 6:2 | 7:4 5:2 -:2 | 6:3 7 1':2 4':2 | 2':6 -:2",
        lamp: "-:8 | -:6 3' 2' | -:8 | -:4 2' 7 5:2",
      },
      figures: { keys: 'x--.x---', pluck: 'a.bcd.c.', bass: '1--.5---' },
      drums: grooves.stroll,
    },
    // He forgets that he was playing, and the lamp finishes the sentence.
    {
      chords: 'Imaj7 | vi7 | V7sus',
      tunes: { hum: '7:4 5:2 #4:2 | -:8 | -:8', lamp: '-:8 | -:4 3:4 | -:4 2:4' },
      figures: { keys: '=x', bass: '1-------' },
      still: true,
    },
  ],
};

/** Two friends on the floor, looking up. Heard very soft, at first almost standing still. */
export const amSullichords: Score = {
  tonic: 'Db',
  beats: 4,
  level: -5,
  room: { seconds: 3.5, level: 1.8 },
  voices: { star: { on: 'glass', octaves: 1, level: -9 }, choir: { octaves: 1 } },
  sections: [
    {
      chords: 'Imaj9 | II/1 | Imaj9 | II/1 | vi9',
      figures: { pad: '=x', choir: '=x' },
      tunes: { star: '-:4 5:4 | -:4 #4:4 | -:4 7:4 | -:4 6:4 | -:4 3:4' },
    },
    {
      chords: 'IVmaj9 | iii7 | IVmaj9 | iv6 | V7sus',
      figures: { pad: '=x', choir: '=x' },
      tunes: { star: "-:4 1':4 | -:4 7:4 | -:4 5:4 | -:4 b6:4 | -:4 5:4" },
    },
  ],
};

/** The ghost's shop, where the till apologises for every coin. */
export const amMoopShop: Score = {
  tonic: 'Db',
  beats: 4,
  level: -2,
  swing: 0.58,
  voices: { till: { on: 'glass', octaves: 1, echo: 0.25 }, keys: { hold: 0.5 } },
  sections: [
    {
      players: 'few',
      chords: 'Imaj7 | II7 | Imaj7 | II7',
      tunes: { till: "7:2 5 #4 3:2 -:2 | 6 - 6 - #4:2 -:2 | 7:2 5 #4 3:2 -:2 | 1' - 1' - 6:2 -:2" },
      figures: { keys: '..x...x.', tri: '1...5...' },
      drums: { brush: '..x...x.' },
    },
    {
      players: 'all',
      chords: 'IVmaj7 | I/3 | ii7 | V7',
      tunes: { theremin: "- 6:2 5 4:2 1:2 | 5:3 4 3:4 | 4:2 6:2 1' 7 6 4 | 5:4 -:4" },
      figures: { keys: '..x...x.', tri: '1...5...' },
      drums: { brush: '..x...x.', rim: '......x.' },
    },
    {
      chords: 'Imaj7 | II7 | ii7 V7 | I6',
      tunes: { till: "7:2 5 #4 3:2 -:2 | 6 - 6 - #4:2 -:2 | 4 6 1':2 7 5 4 2 | 3:2 5:2 1:2 -:2" },
      seconds: { theremin: 'till' },
      figures: { keys: '..x...x.', tri: '1...5...' },
      drums: { brush: '..x...x.' },
    },
    // He has miscounted, and says so.
    {
      chords: 'iii7 VI7 | ii7 V7',
      tunes: { till: "7 - 5 - #1' - 6:2 | 1' - 6 - 7:2 -:2" },
      figures: { keys: 'x---x---', tri: '1---1---' },
    },
  ],
};

/** A fight with somebody who would rather not be looked at. */
export const amGhostbattle: Score = {
  tonic: 'Db',
  beats: 4,
  voices: { spook: { on: 'theremin', level: 1, echo: 0.25 }, bows: { level: 1 }, peek: { on: 'glass', level: -3 } },
  sections: [
    {
      chords: 'Imaj7 | II/1 | Imaj7 | II/1',
      // Whenever he thinks that nobody is looking, he looks.
      tunes: {
        spook: '7:3 5 #4:2 -:2 | 3:2 - 2 #4:2 -:2 | 7:3 5 #4:2 -:2 | 6 5 3 2 #4:2 -:2',
        peek: "-:6 5' 3' | -:6 #4' 2' | -:6 5' 3' | -:5 2' #4' 6'",
      },
      figures: { pluck: '1.x..x.x', tri: '1...1.5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', shaker: 'xoxoxoxo' },
    },
    {
      chords: 'vi | II | iii | II V',
      tunes: { spook: "1':3 7:3 6 3 | #4:3 6 2':3 7 | _:3 5 3':4 | 2':2 1' 6 7:2 -:2" },
      figures: { pluck: '1.x..x.x', tri: '1...1.5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', shaker: 'xoxoxoxo' },
    },
    // He looks away; so does the tune.
    {
      players: 'few',
      chords: 'bVImaj7 | % | bII | V7',
      tunes: {
        bows: '5:2 5 5 -:4 | b3:2 b3 b3 -:4 | 4:2 4 4 -:2 b6 5 | _:2 4 2 7,:2 -:2',
        spook: "-:4 1':4 | -:4 b6:4 | -:4 b2':4 | -:8",
      },
      figures: { tri: '1...1...' },
      drums: { kick: 'x....x..', tick: 'x.x.x.x.' },
    },
    {
      chords: 'Imaj7 | II/1 | vi | II',
      tunes: {
        spook: "7 5 7 2' #4':2 -:2 | 1' 6 #4:2 6:2 1' 3' | _:3 1' 6:2 5:2 | #4 6 1' 2' #4':2 -:2",
        peek: "-:5 3' 5' 7' | -:8 | -:8 | -:6 6' #4'",
      },
      figures: { pluck: '1.x..x.x', tri: '1.511.5.' },
      drums: { kick: 'x..x.x..', snare: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      players: 'all',
      chords: 'IVmaj7 | iii7 | II7 | V7',
      tunes: { spook: "1':2 7 6:3 4 7 | _:3 6 5:2 3:2 | 6:2 #4:2 2:2 1:2 | 7,:2 2:2 4:2 -:2" },
      seconds: { bows: 'spook' },
      figures: { pluck: '1.x..x.x', tri: '1.511.5.' },
      drums: { kick: 'x..x.x..', snare: '..x...x.', hat: 'xoxoxoxo' },
    },
  ],
};

/**
 * His concert in the front room. He begins with one finger and finds five more parts, always where the light changes;
 * then he remembers that people are listening and pulls the plugs one after another.
 */
export const amDjbeat: Score = {
  tonic: 'Db',
  beats: 2,
  room: { seconds: 1.1 },
  voices: {
    hum: { on: 'theremin', level: 1 },
    wah: { on: 'brass', octaves: -1, level: -2 },
    keys: { level: 3 },
  },
  sections: [
    { chords: 'ii9 | % | V7 | % | Imaj9', figures: { keys: 'x..x' } },
    { chords: 'Imaj9 | vi7 | % | ii9 | %', figures: { keys: 'x..x' }, drums: { kick: 'x..o', hat: 'xxxx' } },
    {
      chords: 'V7 | % | Imaj9 | % | vi7 | % | ii9 | % | V7 | % | Imaj9',
      figures: { keys: 'x..x', bass: '1..5' },
      drums: { kick: 'x..o', hat: 'xxxx' },
    },
    {
      chords: 'Imaj9 | vi7 | % | ii9 | % | V7 | % | Imaj9 | %',
      tunes: { hum: '7:2 5 #4 | 3:4 | -:4 | 4:2 3 2 | 4:4 | - 7:2 6 | 5:4 | 7:2 5 #4 | 3:4' },
      figures: { keys: 'x..x', bass: '1..5' },
      drums: { kick: 'x..o', hat: 'xxxx' },
    },
    {
      chords: 'vi7 | % | ii9 | % | V7',
      tunes: { hum: "1':3 7 | - 6 3:2 | 4:2 3 2 | 4:4 | 7:3 6" },
      figures: { keys: 'x..x', bass: '1..5' },
      drums: { kick: 'x..o', hat: 'xxxx', clap: '..x.' },
    },
    {
      chords: 'Imaj9 | % | vi7 | % | ii9 | % | V7 | % | Imaj9 | % | vi7 | % | ii9 | V7',
      tunes: {
        hum: "7:2 5 #4 | 3:4 | 1':3 7 | - 6 3:2 | 4:2 6:2 | 1':4 | - 7:2 6 | 5:4 | 7:2 5 7 | 2':4 | 1':3 7 | - 6 3:2 | 4:2 6:2 | 5:4",
        wah: '- 5 - 5 | 7 5 -:2 | - 3 - 3 | 5 3 -:2 | - 4 - 4 | 6 4 -:2 | - 4 - 4 | 5 4 -:2 | - 5 - 5 | 7 5 -:2 | - 3 - 3 | 5 3 -:2 | - 4 - 4 | 5 5 5:2',
      },
      figures: { keys: 'x..x', bass: '1..5' },
      drums: { kick: 'x..o', hat: 'xxxx', clap: '..x.' },
    },
    // Every 66 milliseconds one part less, a beat in the dark, and nothing.
    {
      chords: 'ii9 | %',
      tunes: { wah: '4:.27 -:7.73', hum: '6:.53 -:7.47', keys: '1:.79 -:7.21', bass: '2,:1.06 -:6.94' },
      force: 0.8,
    },
    { chords: 'Imaj9 | %', drums: { kick: 'x. ..' }, force: 0.8 },
  ],
};

/** The first song on the jukebox: laid back so far that it nearly falls over. */
export const amDjbeatLoop: Score = {
  tonic: 'Db',
  beats: 4,
  swing: 0.57,
  voices: {
    hum: { on: 'theremin', level: 1 },
    keys: { level: 3 },
    wah: { on: 'brass', octaves: -1, level: -3 },
  },
  sections: [
    { chords: 'ii9 | V7 | Imaj9 | vi7', figures: { keys: 'x..x..x.', bass: '1..5..1.' }, drums: lazy },
    {
      chords: 'ii9 | V7 | Imaj9 | vi7',
      tunes: { hum: "4:3 3:3 2 4 | 7:3 6 5:3 7 | _:2 5 #4 3:4 | 1':3 7 6:2 3:2" },
      figures: { keys: 'x..x..x.', bass: '1..5..1.' },
      drums: lazy,
    },
    {
      chords: 'ii9 | V7 | Imaj9 | %',
      tunes: {
        hum: "4:3 6 1':4 | 7:3 6 5:2 4:2 | 3:6 -:2 | -:8",
        wah: "- 4 - 4 6 4 -:2 | - 4 - 4 5 4 -:2 | - 5 - 5 7 5 -:2 | - 5 - 5 7 2' 5:2",
      },
      figures: { keys: 'x..x..x.', bass: '1..5..1.' },
      drums: lazy,
    },
    {
      chords: 'IVmaj7 | iv6 | iii7 | VI7',
      tunes: { hum: "6:4 5 4 3:2 | b6:4 5 4 1 5 | _:4 7:4 | #1':6 -:2" },
      figures: { keys: 'x--.x---', bass: '1-----5-' },
      drums: { rim: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      chords: 'ii9 | V7 | Imaj9 | vi7',
      tunes: { hum: "4:2 6 4 1':4 | 7:2 5 7 2':3 7 | _:2 5 #4 3:4 | 6:8" },
      seconds: { wah: 'hum' },
      figures: { keys: 'x..x..x.', bass: '1..5..1.' },
      drums: lazy,
    },
  ],
};

/**
 * Bass and keys share the eighths between them: the bass plays on 1, 4, 5, 7 and 8, the keys on 3
 * and 6, where it is silent. The two middle sections bring figures of their own and give this up.
 * IV7 is major, which is why the lead may sing a plain 6 in its second bar; where the fourth
 * section turns to iv7, the theremin goes to b6' instead. Some sections write players before the
 * spread. That works as long as no players is set here, since a later spread would overwrite 'few'
 * and 'all'.
 */
const cellar: Section = {
  chords: 'i7 | IV7 | i7 | IV7',
  figures: { bass: '1..18.71', keys: '..x..x..' },
  drums: { kick: 'x..x..x.', snare: '..x...x.', hat: 'xxxxxxxx' },
};

/** Cellar party, first dance: everybody moves one sleeve. */
export const amSpooktune: Score = {
  tonic: 'Db',
  beats: 4,
  voices: { theremin: { level: 1 }, lead: { octaves: -1 } },
  sections: [
    { ...cellar, tunes: { lead: '5 b7 - 5 - 4 b3:2 | 6 5 - 4 - 3 1:2 | - b7 - 5 - 4 b3:2 | 4 4 6:2 4 b3 1:2' } },
    {
      ...cellar,
      tunes: {
        lead: '5 b7 - 5 - 4 b3:2 | 6 5 - 4 - 3 1:2 | - b7 - 5 - 4 b3:2 | 4 4 6:2 4 b3 1:2',
        theremin: "1':6 b7:2 | 6:8 | b3':6 2':2 | 1':8",
      },
    },
    {
      players: 'few',
      ...cellar,
      chords: 'bVImaj7 | bVII | i7 | %',
      tunes: { theremin: "1':4 5:4 | 2':4 4':3 b3' | _:3 2' 1':4 | b7:2 5:2 1':4" },
      figures: { bass: '1..1..5.', keys: 'x..x..x.' },
    },
    {
      ...cellar,
      chords: 'bVImaj7 | bVII | iv7 | V7',
      tunes: { theremin: "1':4 5:4 | 2':4 4':3 b6' | _:3 5' 4':2 1':2 | 7:4 2':4" },
      figures: { bass: '1..1..5.', keys: 'x..x..x.' },
    },
    {
      players: 'all',
      ...cellar,
      tunes: { lead: "5 b7 1' 5 - 4 b3:2 | 6 1' - 6 - 4 3:2 | - b7 1' b3' - 1' b7:2 | 6 5 4 3 1:2 -:2" },
      seconds: { theremin: 'lead' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx', crash: crashFirst(4) },
    },
  ],
};

/** How the second dance rolls in: long, long, short. */
const wave = '7:3 5:3 #4:2';

/**
 * Words of different length share one bar: the four letters of the kick are beats, the eight of
 * the shaker are eighths. The bass plays on eighths 1, 4 and 7, which is where the three notes of
 * wave begin (3+3+2 = 8), and the keys take 3, 6 and 8 in between. To add a part without losing
 * these, later sections spread lights.figures or lights.drums inside their own group. The section
 * on the other color does not spread this one at all, so it has no drums and the beat stops for
 * four bars.
 */
const lights: Section = {
  chords: 'Imaj7 | vi7 | II | V7sus',
  figures: { keys: '..x..x.x', bass: '1..1..5.' },
  drums: { kick: 'xxxx', clap: '.x.x', shaker: 'xoxxxoxx' },
};

/** Second dance: slow lights on the ceiling. Whatever he sings runs up the wall once more on its own. */
export const amSpookwave: Score = {
  tonic: 'Db',
  beats: 4,
  room: { seconds: 1.6, level: 1.1 },
  voices: {
    hum: { on: 'theremin', level: 1, echo: 0.2 },
    spots: { on: 'glass', level: -3 },
    keys: { level: 1 },
    arp: { on: 'pluck', octaves: 1, level: -1 },
  },
  sections: [
    {
      ...lights,
      tunes: {
        hum: `${wave} | 3:5 -:3 | 6:3 5:3 3:2 | 2:5 -:3`,
        spots: "-:8 | -:5 5' #4' 3' | -:8 | -:5 5' 3' 2'",
      },
    },
    {
      ...lights,
      chords: 'Imaj7 | vi7 | IVmaj7 | V7',
      tunes: { hum: `${wave} | 3:3 5:3 7:2 | 1':3 7:3 6:2 | 5:6 -:2`, spots: "-:8 | -:8 | -:8 | -:5 2' 5' 7'" },
      figures: { ...lights.figures, arp: 'a.bcd.cb' },
    },
    // The lights get stuck on another color, and for four bars everybody stands in it.
    {
      players: 'few',
      chords: 'bVImaj7 | bVII | bVImaj7 | V7',
      tunes: { hum: "b3':3 2':3 1':2 | b7:6 -:2 | 1':3 b7:3 5:2 | 5:3 7:3 2':2" },
      figures: { arp: 'abcdcbcb', bass: '1---..5-' },
    },
    {
      players: 'all',
      ...lights,
      chords: 'Imaj7 | vi7 | ii7 V7 | I6',
      tunes: {
        hum: `${wave} | 3:3 5:3 7:2 | 2':3 1':3 7:2 | 1':5 - 5 6`,
        spots: "7':3 5':3 #4':2 | 3':8 | -:8 | -:4 5' 3' 1':2",
      },
      figures: { keys: '..x..x.x', bass: '1.81..58', arp: 'a.bcd.cb' },
      drums: { ...lights.drums, hat: '.x.x.x.x' },
    },
  ],
};

/**
 * In three beats each word has three letters, one for each beat: bass and thud take the first,
 * keys and brush the other two. The tunes above still count eighths, so their bars add up to six,
 * as in 7:4 5:2. All four sections of the waltz keep these figures and drums and replace only the
 * chords, so a change here is heard from the first bar to the last. Two of them write players
 * ahead of the spread, so a players entry in this object would win over theirs.
 */
const floor: Section = {
  chords: 'I | % | II | %',
  figures: { bass: '1..', keys: '.xx' },
  drums: { thud: 'x..', brush: '.xo' },
};

/** Third dance: a waltz with dust on its shoulders. */
export const amSpookwaltz: Score = {
  tonic: 'Db',
  beats: 3,
  voices: { waltz: { on: 'strings' }, keys: { hold: 0.5 } },
  sections: [
    {
      ...floor,
      chords: 'Imaj7 | vi | II | V | Imaj7 | iii | II7 | V7',
      tunes: { waltz: "7:4 5:2 | 3:6 | 6:4 #4:2 | 2:6 | 7:4 5:2 | 7:4 2' 1' | _:2 6:2 #4:2 | 5:6" },
    },
    {
      players: 'all',
      ...floor,
      chords: 'Imaj7 | vi | II | V | iii | VI7 | II7 V7 | I',
      tunes: { theremin: "7:4 5:2 | 3:5 6 | _:4 #4:2 | 2:6 | 5:4 7 #1' | _:4 6:2 | #4 6 1' 2' 7:2 | 1':6" },
      seconds: { waltz: 'theremin' },
    },
    {
      players: 'few',
      ...floor,
      chords: 'vi | iii | vi | iii | IV | I/3 | II7 | V7',
      tunes: {
        waltz: "3':2 1':2 6 7 | _:4 5:2 | 3':2 1':2 6:2 | 5':4 7:2 | 6:2 1':2 4' 3' | _:4 1':2 | 2':2 1':2 #4:2 | 5:6",
        theremin: "-:6 | - 7 3' 5':3 | -:6 | -:6 | -:6 | - 5 1' 3':3 | -:6 | - 7 2' 4':3",
      },
      force: 0.9,
    },
    // Six bars for putting the gloves back on.
    {
      ...floor,
      chords: 'bVI | bII | V7 | Imaj7 | II/1 | V7',
      tunes: { waltz: "1':4 b6:2 | 4:4 b2:2 | 7,:2 2:2 4 3 | _:4 5:2 | #4:4 6:2 | 5:4 -:2" },
      force: [1, 0.8],
    },
  ],
};

/**
 * Four bars of eight eighths, made for the chords in drift and put over them both times, once for
 * the theremin and once for the choir an octave down. The first bar, 4+2+1+1, ends on 3, and the
 * second opens with _:4 and no new note; 3 is the fifth of vi7, so it suits the chord that comes
 * in there. The last note, 2, is likewise the fifth of V7sus. If drift changes, check these two
 * places first.
 */
const verse = '7:4 5:2 #4 3 | _:4 -:2 3:2 | 6:3 5 3:2 5:2 | 2:6 -:2';
/**
 * Needs a major II7 in its third bar, because the #4 there is the third of that chord. Both
 * sections that use it provide one. The sections right after them have ii7 V7 in that bar, whose
 * plain 4 would clash, so they write out a tune of their own that begins like this one and turns
 * away at the end of bar two. The closing 5:6 sounds past the middle of the bar, where the song
 * moves from V7sus to V and the jukebox version stays put; 5 is the root of both, so the same line
 * fits either way.
 */
const refrain = "3':3 2':3 7 5 | 6:4 1':2 3' 2' | _:3 1' 6:2 #4:2 | 5:6 -:2";

/** The song he never shows. Played once, to the end, with the door shut. */
export const amSecretsong: Score = {
  tonic: 'Db',
  beats: 4,
  level: -2,
  room: night,
  voices: { hum: { on: 'theremin', level: 1 }, keys: { level: 3 }, strings: { level: -1 } },
  sections: [
    { chords: 'Imaj7 | II/1', figures: { keys: 'a.bcd.cb' }, force: 0.8 },
    { chords: drift, tunes: { hum: verse }, figures: { keys: 'a.bcd.cb' } },
    {
      chords: 'Imaj7 | iii7 | IVmaj7 | V7sus V',
      tunes: { hum: "7:4 5:2 #4 5 | _:4 -:2 7:2 | 1':3 7 6:2 5:2 | 5:6 -:2" },
      figures: { keys: 'a.bcd.cb', tri: '1-----5-' },
    },
    {
      chords: 'vi7 | IVmaj7 | II7 | V7sus V',
      tunes: { hum: refrain },
      figures: { keys: 'abcdcbcd', tri: '1--.1-5-', strings: '=x' },
      drums: { brush: '..x...xo', thud: 'x....x..' },
    },
    {
      chords: 'vi7 | IVmaj7 | ii7 V7 | Imaj7',
      tunes: { hum: "3':3 2':3 7 5 | 6:4 1':2 4' 3' | _:2 1':2 2':2 7:2 | 1':6 -:2" },
      figures: { keys: 'abcdcbcd', tri: '1--.1-5-', strings: '=x' },
      drums: { brush: '..x...xo', thud: 'x....x..' },
    },
    {
      chords: 'bVImaj7 | bIII | iv6 | V7sus',
      tunes: { strings: "1':4 5:4 | b7:4 b3':4 | 1':4 b6:4 | 5:8", hum: '-:8 | -:8 | -:8 | -:4 5:2 6:2' },
      figures: { keys: 'a.bcd.cb', tri: '1-------' },
      force: [0.8, 1.05],
    },
    {
      chords: 'Imaj7 | iv6 | Imaj7 | Imaj9',
      tunes: { hum: '7:4 5:2 #4:2 | 4:6 -:2 | 3:3 2 1:3 5 | _:8' },
      figures: { keys: 'x-------' },
      force: [0.85, 0.6],
    },
  ],
};

/** The same song on the jukebox, hummed, because he has the words in the other room. */
export const amSecretsongLoop: Score = {
  tonic: 'Db',
  beats: 4,
  level: -2,
  swing: 0.56,
  voices: { hum: { on: 'choir', octaves: -1 }, keys: { level: 2 }, reed: { level: -2 } },
  sections: [
    { chords: drift, tunes: { hum: verse }, figures: { keys: '..x...x.', bass: '1..1..5.' }, drums: lazy },
    {
      chords: 'Imaj7 | iii7 | IVmaj7 | V7sus',
      tunes: {
        hum: "7:4 5:2 #4 5 | _:4 -:2 7:2 | 1':3 7 6:2 5:2 | 5:6 -:2",
        reed: "-:8 | -:4 7 5 2':2 | -:8 | -:4 2' 1' 7:2",
      },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: lazy,
    },
    {
      players: 'few',
      chords: 'vi7 | IVmaj7 | II7 | V7sus',
      tunes: { hum: refrain },
      seconds: { reed: 'hum' },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: lazy,
    },
    {
      players: 'all',
      chords: 'vi7 | IVmaj7 | ii7 V7 | Imaj7',
      tunes: { hum: "3':3 2':3 7 5 | 6:4 1':2 4' 3' | _:2 1':2 2':2 7:2 | 1':6 -:2" },
      seconds: { reed: 'hum' },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: lazy,
    },
    {
      chords: 'II/1 | V7sus',
      tunes: { reed: '6:2 #4:2 2:4 | 5:2 4:2 2:4' },
      figures: { keys: 'x--.x---', bass: '1-------' },
      drums: grooves.brushes,
    },
  ],
};

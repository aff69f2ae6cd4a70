// Captain Nereth. She throws, she sings about it, and she never strikes first.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';
import type { Opening } from './record';
import { thrownSpear } from './themes';

/**
 * Writes Nereth's music down as plain data: a score holds a tonic, the beats in a bar, the voices
 * and the sections in the order they are heard. Nothing sounds here; recordMusic looks a piece up
 * by key and renders it, and the one Opening is instead cut out of the start of the score it
 * names. Sections of a piece spread a shared backing and then replace whole fields of it, while
 * the spear theme returns from piece to piece. Tunes are scale degrees with lengths in half beats,
 * so a bar of four beats has to add up to 8.
 */
const spear = `${thrownSpear.call} | ${thrownSpear.answer}`;
const high = "1' 5 1':2 b2' 3' 5':2 | 4' 3' b2':2 1':4 | 5' 4' 3':2 b2' 1' b7 b6 | _:2 b2':2 1':4";

/**
 * Backing for the ledge piece. Spreading is shallow: a section that names figures or drums
 * replaces that whole object, not single parts of it. So the first section writes tri out again
 * beside its bows, and has no strings, because it doesn't name them. In eight steps to a bar, tri
 * and kick both fall on steps 1, 4 and 7, a grouping of 3+3+2; change one and they drift apart.
 * The closing section has its own two chords, since its tune has only two bars and the four from
 * here would run on past it.
 */
const ledge: Section = {
  chords: 'I | iv I | I | bII I',
  figures: { strings: beats.nereth.chords, tri: '1..1..5.' },
  drums: { kick: 'x..x..x.', snare: 'o.x.o.xo', floor: 'x.......' },
};

/** Nereth notices the player for the first time. */
export const amNereth: Score = {
  tonic: 'D',
  beats: 4,
  voices: { horn: { on: 'brass', octaves: -1 }, lead: { on: 'brass' }, strings: { hold: 0.5 } },
  sections: [
    {
      ...ledge,
      chords: 'I | bII | I | bII',
      tunes: { horn: "1 5 1':2 -:4 | -:8 | 1 5 1':2 -:4 | b2 b6 b2':2 -:4" },
      figures: { tri: '1..1..5.', bows: 'a..a..a.' },
    },
    { ...ledge, tunes: { lead: spear } },
    {
      ...ledge,
      chords: 'i | bVI | iv | V',
      tunes: { lead: thrownSpear.away },
      drums: beats.nereth.drive,
      players: 'few',
    },
    {
      ...ledge,
      tunes: { lead: spear },
      seconds: { horn: 'lead' },
      drums: { ...beats.nereth.drive, crash: crashFirst(4) },
      players: 'all',
    },
    {
      ...ledge,
      chords: 'bII | V',
      tunes: { lead: "b2':3 1' b6:4 | 7:2 5:2 2':4" },
      drums: { floor: 'x..x..x. x.x.xxxx' },
    },
  ],
};

/**
 * Backing for the boss fight after its introduction. Only the verses with spear and with high
 * straight after it keep all of this; the long minor verse, the sung one, 'From the top!' and the
 * second voice replace chords, figures and drums, so a change here doesn't reach them. Where
 * players stands before the spread it survives only because this object has no players of its own;
 * add one and it would win. The whole piece is 56 bars, or 224 beats. Loop points come from the
 * timetable and not from the score, so bars added or removed here don't move them.
 */
const duel: Section = {
  chords: 'I | iv I | I | bII I',
  figures: { bows: 'abcbabcb', bass: '1.1.5.1.' },
  drums: beats.nereth.drive,
};

/**
 * The fight with Nereth: her ballad, seven verses, and the last one missing. The fight is as long as the song, so there
 * is one verse in it that is sung and not thrown.
 */
export const amNerethboss: Score = {
  tonic: 'D',
  beats: 4,
  voices: {
    lead: { on: 'brass', level: 1, echo: 0.12 },
    horn: { on: 'brass', octaves: -1, level: -2 },
    ballad: { on: 'strings', level: 1 },
    strings: { hold: 0.6 },
  },
  sections: [
    {
      chords: 'I | bII | I | bII I',
      tunes: { horn: "1:2 - 1 5:4 | b6:2 - 4 b2':3 1 | _:2 - 1 5:4 | b6 5 4 b2 1:4" },
      figures: { strings: 'X..X..X.', bass: '1..1..1.' },
      drums: { kick: 'x..x..x.', snare: '..x...xo', crash: 'x... .... x... ....' },
    },
    { ...duel, tunes: { lead: spear } },
    { ...duel, tunes: { lead: high }, seconds: { horn: 'lead' } },
    {
      ...duel,
      chords: 'i | bVI | iv | V | i | bVI | bVII | V',
      tunes: {
        lead: `${thrownSpear.away} | b3':3 2' 1':2 5' 4' | _:3 b3' 1':2 b6:2 | b7:3 1' 2':2 4':2 | 5':4 7:4`,
        horn: "5:8 | b6:8 | 1':8 | 7:8 | 5:8 | b6:8 | 4:4 b7:4 | 7:8",
      },
      figures: { strings: beats.nereth.chords, bass: '1.1.5.1.' },
      drums: { ...grooves.half, crash: crashFirst(8) },
    },
    {
      ...duel,
      tunes: { lead: "5 1' 5 3 5:2 1':2 | 4 b6 1' b6 5:4 | - 5 3 5 1':2 3':2 | b2' 1' b6 4 1':4" },
      drums: { ...beats.nereth.charge, crash: crashFirst(4) },
    },
    {
      players: 'all',
      ...duel,
      chords: 'I | iv | bII | V',
      tunes: { lead: "1 5 1':2 b7 b6 5:2 | 4 5 b6:2 1':4 | - 1' b6:2 4 b6 b2':2 | 2' 7 5 7 2':4" },
      seconds: { horn: 'lead' },
      drums: { ...beats.nereth.charge, snare: '....X..o....X.oo ....X..o....X.oo ....X..o....X.oo X...X...X.X.XXXX' },
    },
    // The verse that she sings. Whoever listens hears the spear being lifted again.
    {
      ...duel,
      chords: 'bVI | bIII | iv | i | bVI | bIII | bII | V',
      tunes: {
        ballad:
          "b3':3 2' 1':2 b6:2 | b7:3 1' b3':4 | 4':3 b3' 1':2 b6:2 | 5:6 -:2 | b3':3 4' b6':2 b3':2 | 5':3 b3' b7:4 | b2':3 4' b6':4 | 5':6 -:2",
        lead: "-:8 | -:8 | -:8 | -:4 1 5 1':2 | -:8 | -:8 | -:8 | -:4 5 7 2':2",
      },
      figures: { bows: 'a.b.c.b.', bass: '1..1..5.' },
      drums: { kick: 'x.....x...x.....', rim: '........x.......', tom: '............x.xx' },
      force: 0.9,
    },
    // "From the top!" She throws, waits to see whether the shield is up, and throws.
    {
      ...duel,
      chords: 'I | I | bII | V',
      tunes: { lead: "1 5 1':2 -:4 | -:8 | b2 b6 b2':2 -:4 | -:4 5 7 2':2" },
      seconds: { horn: 'lead' },
      figures: { strings: 'X..X.... ........ X..X.... ....x.X.', bass: '1..1.... ........ 1..1.... 1.1.1.1.' },
      drums: {
        kick: 'x..x.... ........ x..x.... x.x.x.x.',
        tom: '....x.xx x.x..x.. ....x.xx ........',
        floor: '........ .x.xx.xx ........ xxxxxxxx',
        crash: 'x... .... x... ....',
      },
    },
    // The second voice: a blow, and the same blow held off.
    {
      ...duel,
      chords: 'i | bVII | bVI | V | i | bVII | bVI | V',
      tunes: {
        lead: "1' b3' 5':2 -:4 | b7 2' 4':2 -:4 | b6 1' b3':2 -:4 | 7 2' 5':2 -:4 | 5' b3' 1':2 -:4 | 4' 2' b7:2 -:4 | b3' 1' b6:2 1' b3' b6':2 | 5':4 7:4",
        horn: "-:4 1' b3' 5':2 | -:4 b7 2' 4':2 | -:4 b6 1' b3':2 | -:4 7 2' 5':2 | -:4 5' b3' 1':2 | -:4 4' 2' b7:2 | b6:4 1':4 | 7:4 2':4",
      },
      figures: { bows: 'abcbabcb', bass: '1.111.11' },
      drums: { ...beats.nereth.charge, crash: crashFirst(8) },
    },
    {
      players: 'all',
      ...duel,
      shift: 2,
      tunes: { lead: high },
      seconds: { horn: 'lead' },
      drums: { ...beats.nereth.charge, crash: crashFirst(4) },
    },
    {
      ...duel,
      shift: 2,
      chords: 'I | iv | bVII | bVII',
      tunes: { lead: "1 5 1':2 b7 b6 5:2 | 4 5 b6:2 1':3 b7 | _:2 2':2 4':2 2':2 | b7:4 4:2 -:2" },
      seconds: { horn: 'lead' },
      drums: beats.nereth.charge,
    },
  ],
};

/** Nereth chases the player: boots behind you. */
export const amNerethfast: Score = {
  tonic: 'D',
  beats: 4,
  voices: { lead: { on: 'brass' }, horn: { on: 'brass', octaves: -1 }, bows: { level: 2 } },
  sections: [
    {
      chords: 'i | % | bVI | V',
      figures: { bows: 'aabaacab', bass: '1.111.11' },
      drums: { ...beats.nereth.charge, crash: crashFirst(4) },
    },
    {
      chords: 'i | % | bVI | V',
      tunes: { horn: "1:2 5:2 1':4 | b7 b6 5:2 4:4 | b6:2 b3:2 1':3 7 | _:4 5:4" },
      figures: { bows: 'aabaacab', bass: '1.111.11' },
      drums: beats.nereth.charge,
    },
    {
      chords: 'I | iv I | I | bII I',
      tunes: { lead: "1' 5 1' 5 b7 b6 5:2 | 4 5 b6 5 5:4 | - 5 1' 5 b7 b6 5:2 | 4 3 b2 3 1:4" },
      figures: { strings: beats.nereth.chords, bass: '1.111.11' },
      drums: beats.nereth.charge,
    },
    {
      chords: 'i | bVII | bVI | V',
      tunes: { lead: "b3':2 1' b3' 5':2 b3':2 | 2':2 b7 2' 4':2 2' 1' | _:2 b6 1' b3':2 1':2 | 7:2 5 7 2':4" },
      seconds: { horn: 'lead' },
      figures: { bows: 'abababab', bass: '1.111.11' },
      drums: beats.nereth.charge,
    },
    {
      chords: 'i | bVII | bVI | V',
      tunes: { lead: "5':3 4' b3':3 4' | _:3 b3' 2':4 | b3':3 2' 1':4 | 2' 1' 7 1' 2':2 5:2" },
      figures: { bows: 'abababab', bass: '1.111.11' },
      drums: beats.nereth.charge,
    },
    // She has stopped. No: she has jumped.
    {
      chords: 'bVI | % | bII | V',
      tunes: { horn: "1':6 b6:2 | b3':8 | b2':6 b6:2 | 7:8" },
      figures: { bass: '1.......' },
      drums: { floor: 'x....... x....... x.x..... x.x.xxxx' },
      force: [0.75, 1],
    },
    {
      players: 'all',
      chords: 'I | iv I | I | bII V',
      tunes: { lead: "1' 5 1' 5 b7 b6 5:2 | 4 5 b6 5 5:4 | - 5 1' 3' 5' 4' 3':2 | b2' 1' b6 4 5:2 -:2" },
      seconds: { horn: 'lead' },
      figures: { strings: beats.nereth.chords, bass: '1.111.11' },
      drums: { ...beats.nereth.charge, crash: crashFirst(4) },
    },
  ],
};

/**
 * Backing for the helmet fight. All five sections keep the figures; the last three bring their own
 * chords and march drums. The voice called iron is something else than this constant: it is the
 * anvil, and it has a written tune. Once the horn is in, its blows follow the roots of the chords,
 * 1, 1, b2, 1 under 'i | % | bII | i' and then 4, 1, b2, 5, under 'iv | i | bII | V', so new
 * chords need new blows. Each lasts 4 half beats, which puts two in a bar, on steps 1 and 5
 * together with kick and organ.
 */
const iron: Section = {
  chords: 'i | % | bII | i',
  figures: { organ: 'x...x...', tri: '1.1.1.1.' },
  drums: { kick: 'x...x...', snare: '..x...x.' },
};

/** The fight with Nereth in her helmet: the same spear, but nobody behind it that one could talk to. */
export const amNerethhelmet: Score = {
  tonic: 'D',
  beats: 4,
  // The second time there isn't even breath in it.
  again: { horn: 'pipes', lead: 'pipes' },
  voices: { iron: { on: 'anvil', level: 1 }, horn: { on: 'brass' }, lead: { on: 'brass' }, pipes: { on: 'organ' } },
  sections: [
    { ...iron, tunes: { iron: "1 5 1':2 -:4 | -:4 b7 b6 5:2 | b2:4 b6:4 | 5:2 -:2 1:2 -:2" }, players: 'few' },
    {
      ...iron,
      tunes: {
        horn: "1 5 1':2 b7 b6 5:2 | 4 5 b6:2 5:3 4 | _:2 b6:2 b2':4 | 1':6 -:2",
        iron: '1:4 1:4 | 1:4 1:4 | b2:4 b2:4 | 1:4 1:4',
      },
    },
    {
      ...iron,
      chords: 'iv | i | bII | V',
      tunes: {
        horn: "1':4 b6:2 4 5 | _:4 b3:4 | 4:3 b6 b2':4 | 2':4 7:4",
        iron: '4:4 4:4 | 1:4 1:4 | b2:4 b2:4 | 5,:4 5,:4',
      },
      drums: grooves.march,
    },
    {
      ...iron,
      chords: 'bVI | % | bII | %',
      tunes: { lead: "b3':3 1' b6:4 | 1':3 b6 b3:3 4' | _:3 b2' b6:4 | b2':3 b6 4:4" },
      drums: grooves.march,
    },
    {
      players: 'all',
      ...iron,
      chords: 'i | iv i | bII | i',
      tunes: { lead: "1' 5 1':2 b7 b6 5:2 | 4 5 b6:2 5:3 b2' | _:2 b6:2 4 b2 4 b6 | 5:2 b3:2 1:4" },
      seconds: { horn: 'lead' },
      drums: grooves.march,
    },
  ],
};

/** Nereth practices the piano alone. She stops twice at the same place. */
export const amNerethpiano: Score = {
  tonic: 'Bb',
  beats: 4,
  level: -3,
  room: { seconds: 1.2 },
  voices: { piano: { octaves: -1, level: 1 }, left: { on: 'piano', octaves: -1, level: 1 } },
  sections: [
    {
      players: 'few',
      chords: 'I | IV I | vi | V',
      tunes: { piano: "1 5 1':2 7 6 5:2 | 4 5 6:2 5:4 | 1' 7 6:2 3:2 6:2 | _ 5:3 -:4" },
      figures: { left: '1.5.8.5.' },
    },
    {
      chords: 'I | IV I | ii | V7',
      tunes: { piano: "1 5 1':2 7 6 5:2 | 4 5 6:2 5:4 | 4 6 1':2 6 4 2:2 | 5 4 2 - -:4" },
      figures: { left: '1.5.8.5. 1.5.8.5. 1.5.8.5. 1.5.....' },
    },
    {
      players: 'all',
      chords: 'ii | V7 | I IV | I',
      tunes: { piano: "4 6 1':2 6 4 2:2 | 5 4 2 7, 2:2 4:2 | _ 3 5:2 6 4 1:2 | 3:2 2 1 1:4" },
      figures: { left: '1.5.8.5.' },
    },
  ],
};

/** Osbrick reports to Nereth on a ledge, and adds that it was polite. */
export const amNerethpre: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: { seconds: 2.4, level: 1.2 },
  voices: { horn: { on: 'brass', octaves: -1 }, second: { on: 'reed', octaves: -1, level: -3 } },
  sections: [
    {
      chords: 'i | % | bII | %',
      tunes: { horn: '1:2 5:2 1:4 | -:8 | -:8 | -:8', second: '-:8 | -:2 b3 3 5:2 b7:2 | -:8 | -:2 4 4 b2:4' },
      figures: { sub: '1-------', bows: 'a.......' },
    },
    {
      chords: 'iv | i | bVI | V',
      tunes: { horn: "4:2 b6:2 1':4 | -:8 | b6:3 5 b3:4 | -:8", second: '-:8 | -:2 5 5 b3:4 | -:8 | -:2 5 4 2:4' },
      figures: { sub: '1-------', bows: 'a...a...' },
    },
    {
      players: 'all',
      chords: 'bVI | bII | i',
      tunes: { horn: "1':4 b6:4 | b6:3 4 b2:4 | _ 1:7" },
      figures: { sub: '1-------', bows: 'a...a...' },
      drums: { floor: 'x.......' },
    },
  ],
};

/**
 * Her speech from a rock, with four blows for its first four words. In the fifth bar the wind rises, two bars later the
 * helmet comes off, and then she has to be heard over her own orchestra.
 */
export const amNerethpreboss: Score = {
  tonic: 'D',
  beats: 4,
  voices: {
    lead: { on: 'brass' },
    horn: { on: 'brass', octaves: -1, level: 1 },
    choir: { level: 2 },
    strings: { level: 1 },
  },
  sections: [
    {
      chords: 'i | bVI | bII | V',
      figures: { choir: 'X---....', brass: 'X-......', bass: '1---....' },
      drums: { kick: 'X...', crash: 'X...', floor: 'X.....xx' },
      force: 1.1,
    },
    { chords: 'V | %', figures: { strings: '=x' }, drums: { swell: 'x------- ........' }, force: [0.4, 1] },
    {
      chords: 'I | % | bII | %',
      tunes: { lead: "1:2 5:2 1':4 | 3':6 -:2 | b2':4 4':4 | _:2 b6':4 -:2" },
      figures: { strings: beats.nereth.chords, bass: '1..1..1.' },
      drums: { kick: 'x..x..x.', crash: 'x... .... x... ....' },
    },
    {
      chords: 'I | iv I | I | bII I',
      tunes: { horn: spear },
      figures: { bows: 'a..a..a.', bass: '1...1...' },
      drums: { snare: 'o.ooo.xo' },
      force: 0.85,
    },
    {
      chords: 'i | bVI | iv | V',
      tunes: { strings: thrownSpear.away },
      figures: { bows: 'a.b.c.b.', bass: '1...1...' },
      drums: { snare: 'o.ooo.xo' },
      force: 0.85,
    },
    {
      chords: 'i | bVII | bVI | V',
      tunes: { horn: "5:4 1':4 | 4:4 b7:3 b3 | _:4 b6:4 | 5:4 7:4", strings: "1':8 | 2':8 | 1':8 | 2':8" },
      figures: { bows: 'abcbabcb', bass: '1.1.1.1.' },
      drums: { kick: 'x...x...', snare: 'o.ooo.xo' },
      force: 0.9,
    },
    {
      chords: 'I | iv I | I | bII I',
      tunes: { lead: spear },
      seconds: { horn: 'lead' },
      figures: { strings: beats.nereth.chords, bass: '1..1..5.' },
      drums: beats.nereth.drive,
    },
    {
      chords: 'i | bVI | iv | V',
      tunes: { lead: "- b3':2 2' 1':2 5':2 | 4':3 b3' 1':2 b6:2 | b6':3 5' 4':2 1':2 | 2':8" },
      figures: { strings: beats.nereth.chords, bass: '1..1..5.' },
      drums: beats.nereth.drive,
    },
    {
      chords: 'I | % | bII | %',
      tunes: { horn: "1 5 1':2 5 1' 3' 5' | _:8 | b2 b6 b2':2 b6 b2' 4':2 | b6':8" },
      figures: { strings: beats.nereth.chords, bass: '1..1..1.' },
      drums: beats.nereth.charge,
    },
    {
      chords: 'V | %',
      figures: { brass: '=x', bass: '1.1.1.1.' },
      drums: { snare: 'oooooooooooooooo xxxxxxxxxxxxxxxx', kick: 'x.......' },
      force: [0.7, 1.1],
    },
  ],
};

/** Nereth gets up again after a deadly blow. */
export const amNerethpregeno: Score = {
  cut: true,
  tonic: 'D',
  beats: 4,
  room: { seconds: 3, level: 1.4 },
  voices: { low: { on: 'choir', octaves: -2, level: 2 } },
  sections: [
    {
      chords: 'I5 | I5 | bII5/1',
      figures: { low: '=x', engine: '=1', brass: '........ ........ 1-------' },
      drums: { swell: '........ ....x--- --------', floor: '........ x....... x...x.xx' },
      force: [0.4, 1.1],
    },
  ],
};

/**
 * Backing for the last fight after its introduction. The organ is heard only where a section
 * leaves figures alone, so it is gone in the two sections with the half-time groove and in the
 * closing one. The order and length of the first three sections matter beyond this score:
 * amNerethgenoStart takes 48 beats from its beginning, which is 12 bars of 4 beats, the
 * introduction, the spear and its minor turn at 4 bars each. Lengthen or move one of them and the
 * opening stops in the middle of a section, unless its beats change too.
 */
const stand: Section = {
  chords: 'I | iv I | I | bII I',
  figures: { strings: beats.nereth.chords, bass: '1.1.1.5.', organ: '=x' },
  drums: beats.nereth.drive,
};

/** The fight with Nereth in her last form. The first time round, the opening has already been heard on its own. */
export const amNerethgeno: Score = {
  tonic: 'D',
  beats: 4,
  level: 1,
  voices: {
    lead: { on: 'brass', level: 1, echo: 0.12 },
    horn: { on: 'brass', octaves: -1, level: -1 },
    lamp: { on: 'bell', level: -3 },
  },
  sections: [
    {
      chords: 'I | bII | I | bII',
      tunes: { horn: "1:4 5:3 b2 | _:4 b6:4 | 1 5 1':2 -:4 | b6 4 b2:2 -:4" },
      figures: { choir: '=x', bass: '1...1...' },
      drums: { kick: 'x...x...', floor: '....x.xx', crash: 'x... .... x... ....' },
    },
    { ...stand, tunes: { lead: spear } },
    { ...stand, chords: 'i | bVI | iv | V', tunes: { lead: thrownSpear.away }, seconds: { horn: 'lead' } },
    // From here she isn't fighting for herself: the lamp is in the bells, the spear under it.
    {
      ...stand,
      chords: 'i | bIII | IV | V',
      tunes: {
        lamp: '1:3 5 4:2 2:2 | b3:3 2 b7,:3 1 | _:3 5 6:2 4:2 | 5:8',
        horn: "1 5 1:2 -:4 | b7, 4 b7,:2 -:4 | 4 1' 4:2 -:4 | 5 2 5:2 -:4",
      },
      figures: { choir: '=x', bass: '1.1.1.5.' },
      drums: { ...grooves.half, crash: crashFirst(4) },
    },
    {
      players: 'few',
      ...stand,
      chords: 'i bVII | bIII | v | V',
      tunes: { lead: "5':3 1' 2':2 4':2 | b3':3 4' 5':3 5 | _:3 1' b7:2 4:2 | 5:8", lamp: '1:8 | b3:8 | 2:8 | 5:8' },
      figures: { choir: '=x', bass: '1.1.1.5.' },
      drums: grooves.half,
    },
    {
      ...stand,
      tunes: { lead: high },
      seconds: { horn: 'lead' },
      drums: { ...beats.nereth.charge, crash: crashFirst(4) },
    },
    {
      players: 'all',
      ...stand,
      chords: 'i | bVI | iv | V',
      tunes: {
        lead: "- b3':2 2' 1':2 5':2 | 4':3 b3' 1':2 b6:2 | 4:3 5 b6:2 b7:2 | 7:8",
        lamp: "5:8 | b6:8 | 1':8 | 2':8",
      },
      drums: beats.nereth.charge,
    },
    {
      ...stand,
      chords: 'bVI | bVII | bVI | bVII',
      tunes: { lead: "1':2 b3':2 1':3 2' | _:2 4':2 2':4 | b3':2 5':2 b3':4 | 4':2 b7':2 4':4" },
      seconds: { horn: 'lead' },
    },
    {
      ...stand,
      chords: 'V | % | V7 | %',
      tunes: { horn: "5:8 | 7:8 | 2':8 | 4':4 5:4" },
      figures: { bass: '1.1.1.1.', strings: '=x' },
      drums: { floor: 'x..x..x.', snare: '........ ........ o.o.o.o. xxxxxxxx' },
      force: [0.8, 1.1],
    },
  ],
};

/** The opening of that fight: she stands up again. */
export const amNerethgenoStart: Opening = { openingOf: 'amNerethgeno', beats: 48 };

/** Nereth dies: the spear lies down. */
export const amNerethgenoFinal: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: { seconds: 3, level: 1.4 },
  voices: { horn: { on: 'brass', octaves: -1 }, tri: { level: -5 } },
  sections: [
    {
      chords: 'I IV | I',
      tunes: { horn: "1:2 5:2 1':3 6 | 5:6 -:2" },
      figures: { strings: '=x', tri: '=1' },
      force: 0.9,
    },
    {
      chords: 'IV iv | I',
      tunes: { horn: '4:2 5:2 b6:2 4:2 | 5:8' },
      figures: { strings: '=x', tri: '=1' },
      force: [0.8, 0.6],
    },
    { beats: 6, chords: 'I', tunes: { horn: "1:2 5:2 1':8" }, figures: { strings: '=x', tri: '=1' }, force: 0.5 },
  ],
};

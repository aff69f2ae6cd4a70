// The skeleton brothers. Osbrick marches, Gribb has a break; the road between them is never closed.
import type { Score, Section } from '../score/score';
import { inMinor } from '../score/tune';
import { beats, crashFirst, grooves } from './grooves';
import { grandPlan, noHurry } from './themes';

/**
 * Holds the music of two brothers as plain data, from marches and fights to dates. In the scores
 * built on a base Section, each section spreads the base and then overrides chords, tunes, figures
 * or drums, so whatever is written last decides what is heard. Tunes come from themes, from
 * constants used twice or from strings written in place, and seconds lets another voice double a
 * tune without repeating it. Scores with an again field hand parts to other voices for the repeat.
 */
const parade: Section = {
  chords: 'I | IV | I | bVII I',
  figures: { brass: '.x.x.x.x', bass: '1.5.1.5.' },
  drums: grooves.march,
};

/** Osbrick's theme: he marches with a ladle. */
export const amOsbrick: Score = {
  tonic: 'A',
  beats: 4,
  // On the way back the ladle has the tune.
  again: { reed: 'ladle', ladle: 'reed' },
  voices: { ladle: { on: 'musicbox', level: -3 }, brass: { level: 1 }, reed: { level: 1 } },
  sections: [
    { ...parade, tunes: { reed: `${grandPlan.call} | ${grandPlan.answer}` } },
    {
      ...parade,
      tunes: { reed: `${grandPlan.call} | ${grandPlan.answer}`, ladle: "- 1' - 1' - 3' - 3' | - 4' - 4' - 1' - 1'" },
    },
    {
      players: 'few',
      ...parade,
      chords: 'IV | I | II7 | V',
      tunes: { reed: grandPlan.away, ladle: "-:8 | - 5 - 3' - 5' - 3' | -:8 | 5' 4' 2' 7 5:4" },
    },
    {
      players: 'all',
      ...parade,
      tunes: { brass: `${grandPlan.call} | ${grandPlan.answer}` },
      seconds: { reed: 'brass' },
      figures: { bass: '1.5.1.5.' },
    },
    {
      ...parade,
      chords: 'bVII | IV | I | bVII | IV | V',
      tunes: {
        reed: "4:2 2 b7,:3 2 4 | _:2 6:2 1':4 | 5:3 3 1:2 3:2 | 4:2 b7:2 2':4 | 1' 6 4 6 1':2 6:2 | 7:2 - 5 5:2 -:2",
      },
      drums: { kick: 'x...x...', snare: 'x.xxx.xo x.xxx.xo x.xxx.xo x.xxx.xo x.xxx.xo x.x.xxxx' },
    },
  ],
};

/**
 * Rhythm base for ten of the twelve sections of amOsbrickboss. The opening replaces figures with
 * the bass alone, so the strings hold back until the theme arrives; the minor section changes the
 * bass and must name the strings again to keep them. Spreading beats.osbrick.drive and then giving
 * a snare swaps that single line, as just before the rag, while the drums of the last section
 * replace everything. beats.osbrick.charge also drives amSpecatk and the duel, so a change to it
 * is heard there too.
 */
const bravado: Section = {
  chords: 'I | bVII | IV | V',
  figures: { strings: beats.osbrick.chords, bass: '11.11.15' },
  drums: beats.osbrick.drive,
};

/**
 * Played twice from the same string: by lead at first, then by brass in a section with shift: 2,
 * where seconds lets lead double it. The closing rests make room for rattle. Bar two is '_:2 5 3
 * 4:2 -:2', with the 4 on steps 5 and 6 and a rest on 7 and 8; rattle waits five steps and enters
 * on step 6, over the tail of that note. Bar four works the same way. Fill in those rests and the
 * two talk over each other.
 */
const theme = "1 1 3:2 5 b7 5 6 | _:2 5 3 4:2 -:2 | 1' 1' b7:2 5 6 b7:2 | 2':2 b7:2 1':2 -:2";
/** His ribs have learned the rhythm, and put in a word wherever he takes a breath. */
const rattle = "-:8 | -:5 4' 4' 6' | -:8 | -:5 1' 1' 3'";
/**
 * Serves two neighbouring sections: bones by themselves, then the same with lead on top. There are
 * no drums here, so the first of the two has none, and the second brings in thud, rim and block.
 * Bass on steps 1 and 5 and pluck on 3 and 7 make a plain frame for the busier ribs. Both tunes
 * are spelled to these chords: turn VI7 into vi, for instance, and the #1' in their second bar no
 * longer belongs to the harmony.
 */
const rag: Section = {
  chords: 'I | VI7 | II7 | V7',
  figures: { pluck: '..x...x.', bass: '1...5...' },
};
const ribs = "1' 3' - 5' - 3' 1':2 | #1' 3' - 5' - 3' #1':2 | 2' #4' - 6' - #4' 2':2 | 4' 2' 7 5 7:2 -:2";

/**
 * The fight with Osbrick: bones and bravado. He fights for a long time, so the song has a second half: he checks
 * whether anybody is watching, is in earnest for eight bars, and then takes it a step higher.
 */
export const amOsbrickboss: Score = {
  tonic: 'A',
  beats: 4,
  voices: { lead: { on: 'reed', echo: 0.15 }, bones: { on: 'musicbox', level: -1 }, strings: { hold: 0.6 } },
  sections: [
    {
      ...bravado,
      chords: 'I | %',
      tunes: { bones: "1' 1' 3':2 5' - 3':2 | 1' 1' 3':2 5' 3' 1':2" },
      figures: { bass: '11.11.15' },
      force: [0.7, 1],
    },
    {
      ...bravado,
      chords: 'I | IV | I | bVII I',
      tunes: { lead: theme, bones: rattle },
      drums: { ...beats.osbrick.drive, crash: crashFirst(4) },
    },
    {
      ...bravado,
      chords: 'I | IV | I | bVII I',
      tunes: { lead: "1 1 3:2 5 b7 5 6 | _:2 5 3 4:4 | 1' 1' 3':2 2' 1' b7 4' | _:2 2':2 1':4" },
      seconds: { brass: 'lead' },
    },
    {
      ...bravado,
      chords: 'vi | IV | I | V | vi | IV | bVII | V',
      tunes: {
        lead: "- 1':2 7 1':2 3':2 | 4':2 3' 1' 6:4 | 5:3 6 5:2 3:2 | 2:2 3 4 5:4 | 1':3 7 1':2 3':2 | 4':2 3' 1' 6:3 b7 | _:3 1' 2':2 4':2 | 5':4 7:4",
        bones: "-:8 | -:5 1' 4' 6' | -:8 | -:5 7 2' 5' | -:8 | -:5 1' 4' 6' | -:8 | -:5 2' 4' 5'",
      },
      drums: { ...beats.osbrick.charge, crash: crashFirst(8) },
    },
    {
      ...bravado,
      chords: 'IV | I | IV | V',
      tunes: { brass: "6 6 1':2 6 4 6:2 | 5 5 3':2 1' 5 3:2 | 6 6 1':2 6 4 6 7 | _:2 5:2 2':4" },
      figures: { bows: 'abcbabcb', bass: '1.1.1.1.' },
    },
    {
      ...bravado,
      chords: 'I | IV | bVII | V',
      tunes: { lead: "1 1 3:2 5 b7 5 6 | _:2 5 3 4:4 | b7 b7 4':2 2' b7 4:2 | 5:2 - 5 5 5 5:2" },
      drums: { ...beats.osbrick.drive, snare: '....X.......X..o ....X.......X..o ....X.......X..o X...X...X.X.XXXX' },
    },
    { players: 'few', ...rag, tunes: { bones: ribs } },
    {
      ...rag,
      tunes: { lead: "- 5:2 3 5:2 1':2 | #1':3 5 3':4 | - 2':2 1' 6:2 #4:2 | 7:2 2':2 5':4", bones: ribs },
      drums: { thud: 'x...x...', rim: '..x...x.', block: 'x.xx.xx.' },
    },
    {
      ...bravado,
      chords: 'i | bVI | bIII | bVII | i | bVI | iv | V',
      tunes: {
        brass:
          "1 1 b3:2 5 b7 5 b6 | _:2 5 b3 1:4 | b3 b3 5:2 b7 2' b7 4' | _:2 2' b7 4:4 | 1' 1' b3':2 2' 1' b7 b3' | _:2 1':2 b6:4 | 4' 4' b3':2 1' b6 4 5 | _:2 7:2 2':4",
        bones: "-:8 | -:4 b3' b3' 1':2 | -:8 | -:4 4' 4' 2':2 | -:8 | -:4 b6' b6' b3':2 | -:8 | -:4 5' 5' 5':2",
      },
      figures: { strings: beats.osbrick.chords, bass: '1.111.11' },
      drums: { ...beats.osbrick.charge, crash: crashFirst(8) },
    },
    {
      ...bravado,
      shift: 2,
      chords: 'I | IV | I | bVII I',
      tunes: { brass: theme, bones: rattle },
      seconds: { lead: 'brass' },
      drums: { ...beats.osbrick.charge, crash: crashFirst(4) },
    },
    {
      ...bravado,
      shift: 2,
      chords: 'vi | IV | bVII | IV',
      tunes: {
        lead: "- 1':2 7 1':2 3':2 | 4':2 3' 1' 6:3 b7 | _:3 1' 2':2 4':2 | 4':2 3' 1' 6:2 -:2",
        bones: "-:8 | -:5 1' 4' 6' | -:8 | -:5 6' 4' 1'",
      },
    },
    {
      ...bravado,
      chords: 'V | V7',
      tunes: { brass: "5 5 7:2 2' 5' 2':2 | - 5 5 5 5:2 -:2" },
      drums: { kick: 'x...x...x...x...', snare: 'X...X...X...X... X.XXX.XXX.XXXXXX' },
    },
  ],
};

const drumroll: Section = {
  chords: 'V7 | %',
  // Only his knees give him away.
  tunes: { bones: "-:8 | 5' - 5' - 5' 5' 5' 5'" },
  figures: { bows: 'a-b-c-d-', tri: '1.1.1.1.' },
  drums: { snare: 'oooooooooooooooo xxxxxxxxxxxxxxxx' },
  force: [0.5, 1],
};

/** The end of Osbrick's fight: here comes the special attack. (It doesn't.) */
export const amSpecatk: Score = {
  tonic: 'A',
  beats: 4,
  voices: { lead: { on: 'reed', echo: 0.15 }, bones: { on: 'musicbox', level: -1 }, brass: { level: -4 } },
  sections: [
    drumroll,
    {
      chords: 'I | bVII | IV | I',
      tunes: { lead: "1 1 3:2 5 b7 5:2 | 4 4 b7:2 2' 4' 2':2 | 1' 1' 6:2 4 6 1' 5 | _:2 3:2 1:2 -:2" },
      figures: { strings: 'x.xx.xx.', bass: '1.511.51' },
      drums: { ...beats.osbrick.charge, crash: crashFirst(4) },
    },
    {
      chords: 'vi | II7 | ii | V',
      tunes: { lead: "6 1' 3':2 1' 6 3':2 | - 6 2':2 1' 6 #4:2 | 4 6 1':2 6 4 2:2 | 5 7 2':2 4':4" },
      figures: { strings: 'x.xx.xx.', bass: '1.511.51' },
      drums: beats.osbrick.charge,
    },
    // And then he has to look something up.
    {
      chords: 'I | II7 | V7 | I',
      tunes: { flute: '5 - 3 - 5 - 6 #4 | _:2 - 6 2:2 -:2 | 5 - 4 - 2 - 7,:2 | 1:2 -:2 -:4' },
      figures: { pluck: '1...5...', keys: '..x...x.' },
      drums: { rim: '..x...x.' },
      force: 0.75,
    },
    drumroll,
    {
      chords: 'I | bVII | IV | V | I | bVII | bVI | bVII',
      tunes: {
        lead: "1' 1' 3':2 5' 3' 1':2 | - 2' b7:2 4' 2' b7:2 | 1' 6 4:2 1' 6 4:2 | 5 7 2':2 5':4 | 1' 1' 3':2 5' 3' 1':2 | 4' 2' b7:2 4' 2' b7 b3' | _:3 1' b6:4 | 4':3 2' b7:4",
        brass: "1:4 5:4 | 4:4 b7:4 | 6:4 1':4 | 7:4 5:4 | 5:4 3:4 | 4:4 2:4 | 1:4 b3:4 | 2:4 4:4",
      },
      figures: { strings: 'x.xx.xx.', bass: '1.511.51' },
      drums: { ...beats.osbrick.charge, crash: crashFirst(4) },
    },
    {
      chords: 'I | IV | II7 | V',
      tunes: { lead: "1' - - 1' - - 1':2 | 6 - - 6 - - 6:2 | - 6 1' 2' #4' 2' 1' 6 | 7:2 2':2 5':2 -:2" },
      figures: { strings: 'X.......', bass: '1.......' },
      drums: { kick: 'x..x..x.', crash: 'x...', snare: '........ ........ ........ x.x.xxxx' },
    },
  ],
};

const corridor: Section = {
  chords: 'I | vi | ii | V7',
  figures: { pluck: '..x...x.', keys: '...x...x', bass: '1...5...' },
  drums: { rim: '..x...x.', shaker: 'xoxoxoxo' },
};

/** The cheerful part of the date with Osbrick: he has prepared a program, with a map. */
export const amDatingstart: Score = {
  tonic: 'A',
  beats: 4,
  swing: 0.58,
  // He whistles the second half of the program.
  again: { reed: 'whistle' },
  voices: { whistle: { on: 'flute' }, strings: { level: -3 }, bubbles: { on: 'glass', level: -5 } },
  sections: [
    { ...corridor, tunes: { reed: "1 1 3:2 5 7 5 6 | _:2 5 3 1:4 | 2 2 4:2 6 1' 6:2 | 5:2 4 2 7,:4" } },
    {
      ...corridor,
      chords: 'I | vi | ii V7 | I',
      tunes: {
        reed: "1 1 3:2 5 7 5 6 | _:2 1' 7 6:4 | 4 6 1' 6 7 5 4 2 | 3:2 - 5 1':2 -:2",
        bubbles: "-:8 | -:4 6' 5' 3':2 | -:8 | -:4 - 5' 7' 1''",
      },
    },
    {
      players: 'few',
      ...corridor,
      chords: 'IV | I | II7 | V',
      tunes: {
        strings: '6:6 5 4 | 5:4 3:4 | #4:6 3 2 | 2:4 5:4',
        bubbles: "1' 4' 6' 4' 1' 4' 6' 4' | 1' 3' 5' 3' 1' 3' 5' 3' | 1' 2' #4' 6' 1' 2' #4' 6' | 7 2' 4' 5' -:4",
      },
      figures: { pluck: '..x...x.', bass: '1-------' },
    },
    {
      ...corridor,
      chords: 'I7 | IV | iv | V7',
      tunes: { reed: "b7:2 5 3 b7:2 5 3 | 6:2 1' 6 4:3 b6 | _:2 4 1 b6:2 4 1 | 7, 2 4 5 7:2 -:2" },
    },
    {
      players: 'all',
      ...corridor,
      chords: 'I | vi | ii V7 | I',
      tunes: { reed: "1 1 3:2 5 7 5 6 | _:2 1' 7 6:4 | 4 6 1' 6 7 5 4 2 | 1:2 5:2 1:2 -:2" },
      seconds: { strings: 'reed' },
    },
  ],
};

/** The tense part of that date: one plucked string at a time, and each one squeaks. */
export const amDatingtense: Score = {
  tonic: 'A',
  beats: 4,
  again: { pluck: 'drops' },
  voices: {
    pluck: { level: 2, echo: 0.2 },
    drops: { on: 'glass', echo: 0.2 },
    low: { on: 'pluck', octaves: -1, level: -3 },
  },
  sections: [
    {
      players: 'few',
      chords: 'i | iv | i | V7',
      tunes: { pluck: inMinor('1 1 3:2 - 5 - b7 | 6 - 5 - 4:2 -:2 | 1 1 3:2 - 5 - 5 | - - 3 - 2:2 -:2') },
      figures: { low: '1...5...' },
      drums: { tick: 'x...x...' },
      force: 0.9,
    },
    {
      players: 'all',
      chords: 'i | iv | V7 | i',
      tunes: {
        pluck: '1 1 b3:2 - 5 - b7 | - - b7 - b6:2 -:2 | 7 - 5 - 4 - 2 7, | 1:2 -:2 -:4',
        bows: '-:8 | -:6 4:2 | 5:8 | b3:4 -:4',
      },
      figures: { low: '1...5...' },
      drums: { tick: 'x...x...' },
    },
    {
      chords: 'bVI | bII | iv | V7',
      tunes: { pluck: "- b3 - 1 - b3 - 5 | - 4 - b2 - 4 - b6 | - b6 - 4 - b6 - 1' | 7 - - 7 - - 2':2" },
      figures: { low: '1.......', strings: '=x' },
      drums: { tick: 'x.x.x.x.', thud: 'x..x....' },
    },
    {
      chords: 'i | io7 | i/5 | V7',
      tunes: { pluck: "1 - b3 - 5 - b3 - | 1 - b3 - b5 - 6 - | 1' b7 5 b3 1:2 -:2 | -:4 7,:2 -:2" },
      figures: { low: '1.......' },
      drums: { tick: 'xxxxxxxx', thud: 'x..x..x.' },
      force: [0.8, 1],
    },
  ],
};

/**
 * strings has no figure here, because it carries the tune in the third section and doubles hero in
 * the last. In the third the two take turns: hero rests for 8 + 4 steps and answers in the last 4
 * of each pair of bars, until the final pair, where the answer fills the whole second bar. The
 * serious section replaces both figures and drums, so the brass and the whole charge drop out and
 * floor is left alone.
 */
const duel: Section = {
  chords: 'I | IV | bVII | V',
  figures: { bows: 'abcbabcb', brass: 'x.....x.', bass: '1.1.5.5.' },
  drums: beats.osbrick.charge,
};

/** The dramatic part of that date: mock heroics, with swords. */
export const amDatingfight: Score = {
  tonic: 'A',
  beats: 4,
  voices: { hero: { on: 'reed' }, brass: { octaves: -1 } },
  sections: [
    {
      ...duel,
      tunes: { hero: "1:2 3 5 1':4 | 6:2 4 6 1':3 4 | _:2 b7 2' 4':4 | 5':2 4' 2' 7:4" },
      drums: { ...beats.osbrick.charge, crash: crashFirst(4) },
    },
    {
      ...duel,
      chords: 'I | IV | bVII | V',
      tunes: { hero: "1 1 3:2 5 b7 5 6 | _:2 5 3 4:4 | b7 b7 2':2 4' 2' b7:2 | 7:2 2':2 5:4" },
    },
    {
      ...duel,
      chords: 'vi | iii | IV | I | ii | vi | II7 | V7',
      tunes: {
        strings: "3':4 1':4 | 7:4 5:3 6 | _:3 7 1':2 6:2 | 5:8 | 4':4 2':3 1' | _:4 6:4 | #4:3 6 1':2 2':2 | 2':8",
        hero: '-:8 | -:4 5 5 5:2 | -:8 | -:4 5 3 1:2 | -:8 | -:4 6 6 6:2 | -:8 | 5 5 5:2 7:4',
      },
    },
    {
      ...duel,
      chords: 'I | % | i | %',
      // For two bars it becomes serious. Nobody is sure whether that was planned.
      tunes: { hero: "1':3 5 3:4 | 5 6 5 4 3:3 b3' | _:3 1' 5:4 | b6 5 4 b3 1:4" },
      figures: { bows: 'aaaaaaaa', bass: '1...1...' },
      drums: { floor: 'x..x..x.' },
      force: 0.85,
    },
    {
      players: 'all',
      ...duel,
      chords: 'I | IV | bVII | V | I | IV | V7 | I',
      tunes: {
        hero: "1:2 3 5 1':4 | 6:2 4 6 1':3 4 | _:2 b7 2' 4':4 | 5':2 4' 2' 7:4 | 1 1 3:2 5 b7 5 6 | _:2 5 3 4:4 | 7 5 7:2 2' 4' 2':2 | 1':2 - 5 1:2 -:2",
      },
      seconds: { strings: 'hero' },
    },
  ],
};

/**
 * The bass '1356 8765' is two bars with one note per beat, up and then down, so it goes round
 * twice in a four-bar section. The piano has eight steps to its bar; a bass note between two beats
 * would mean rewriting both groups on eight steps as well, starting from '1.3.5.6. 8.7.6.5.'. No
 * section overrides figures or drums, so this one groove carries all of amMuscle. The four bars of
 * I7 are there for noHurry.call and noHurry.answer, which together must fill them exactly.
 */
const bar: Section = {
  chords: 'I7 | % | % | %',
  figures: { piano: '..x..x..', bass: '1356 8765' },
  drums: grooves.swing,
};

/** Gribb's theme: swing with hands in pockets. It may go on for as long as an ice cream lasts. */
export const amMuscle: Score = {
  tonic: 'C',
  beats: 4,
  swing: 0.66,
  level: -2,
  again: { sax: 'muted', vibes: 'sax' },
  voices: {
    muted: { on: 'brass' },
    sax: { level: 1 },
    piano: { level: 2 },
    vibes: { on: 'glass', level: -4, echo: 0.3 },
  },
  sections: [
    {
      ...bar,
      tunes: { sax: `${noHurry.call} | ${noHurry.answer}`, vibes: "-:8 | -:3 5 b7 1':3 | -:8 | -:4 b3' 3' 1':2" },
    },
    {
      ...bar,
      chords: 'IV7 | I7 | IV7 | V7',
      tunes: { sax: noHurry.away, vibes: "-:8 | -:2 3' 1' b7 5 -:2 | -:8 | -:8" },
    },
    // He looks out of the window for a while.
    {
      players: 'few',
      ...bar,
      chords: 'I7 | VI7 | ii7 | V7',
      tunes: { vibes: "3':3 2' 1':2 5:2 | #1':6 -:2 | 1':3 7 6:2 4:2 | 5:4 4 2 5,:2" },
    },
    {
      players: 'all',
      ...bar,
      chords: 'I7 | IV7 | ii7 V7 | I6',
      tunes: { sax: 'b3 3 1:3 - 6,:2 | 1 b3 4:3 - 4 b5 | 4 2 - 4 - b3 2 7, | - 1:2 - -:2 5,:2' },
      seconds: { vibes: 'sax' },
    },
  ],
};

/** Dinner with Gribb: the same two bars, but somebody put a cloth on the table. */
export const amGribbdate: Score = {
  tonic: 'C',
  beats: 4,
  level: -2,
  swing: 0.64,
  room: { seconds: 1.4 },
  // Between two courses the band changes places.
  again: { sax: 'muted', vibes: 'sax' },
  voices: { muted: { on: 'brass' }, vibes: { on: 'glass', octaves: 1, level: -2 }, keys: { level: 1 } },
  sections: [
    {
      players: 'few',
      chords: 'Imaj9 | vi9 | ii9 | V7sus V7b9',
      tunes: { sax: '-:2 b3 3 5:4 | 6:3 5 3:4 | -:2 3 4 6:4 | 5:4 b6:4' },
      figures: { keys: 'x--.x---', bass: '1--.5-1- 1--.5-1- 1--.5-1- 1---5---' },
      drums: { brush: 'x.xox.xo' },
    },
    {
      chords: 'Imaj9 | vi9 | IVmaj7 iv6 | I6',
      tunes: {
        sax: "-:2 b3 3 5:4 | 1':3 7 5:4 | 6:3 5 b6:2 4:2 | 3:6 -:2",
        vibes: '-:8 | -:4 3 5 6:2 | -:8 | -:3 5 6 3:3',
      },
      figures: { keys: 'x--.x---', bass: '1--.5-1-' },
      drums: { brush: 'x.xox.xo' },
    },
    {
      players: 'all',
      chords: 'IVmaj7 | iii7 VI7 | ii9 | V7sus V7',
      tunes: { sax: '6:4 5 4 3:2 | 5:4 3:2 #1:2 | 2:3 4 6:4 | _ 5:5 -:2', vibes: "-:8 | -:8 | -:8 | -:4 2' 7 5 4" },
      figures: { keys: 'x--.x---', bass: '1--.5-1-' },
      drums: { brush: 'x.xox.xo' },
    },
  ],
};

/**
 * Has to work without a tune, because the first section of amGribbboss is this and nothing more,
 * at force 0.85. The bass takes two bars, '1..1.5.7' and '1..1.8.7', which differ on step 6 alone,
 * and the kick lands with it on steps 1 and 4; move one of them and they come apart. The fourth
 * section replaces the drums to bring in a snare, and writes out a hat of its own to keep one. The
 * last section has five bars, so the two-bar bass doesn't divide evenly into it.
 */
const smoke: Section = {
  chords: 'i | % | % | %',
  figures: { bass: '1..1.5.7 1..1.8.7', piano: '...x....' },
  drums: { kick: 'x..x....', rim: '..x...x.', hat: 'x.xox.xo' },
};

/** The third song on the jukebox: a grin in the smoke, one bass line, and somebody who doesn't get up for it. */
export const amGribbboss: Score = {
  tonic: 'C',
  beats: 4,
  swing: 0.62,
  voices: { muted: { on: 'brass', level: -3 }, vibes: { on: 'glass', level: -3, echo: 0.25 } },
  sections: [
    { ...smoke, force: 0.85 },
    {
      ...smoke,
      tunes: {
        sax: 'b3 4 1:3 - b7,:2 | 1 5,:5 -:2 | b3 4 5:3 - b7:2 | - b5 4 b3 1:4',
        vibes: "-:8 | -:4 1' - b7 5 | -:8 | -:6 1' b3'",
      },
    },
    {
      ...smoke,
      chords: 'iv | % | i | %',
      tunes: {
        sax: '4 b5 4:3 - b3:2 | 4 1:5 -:2 | b3 4 5:3 - 4:2 | b3 1:5 -:2',
        muted: "-:8 | -:4 1' - b6:2 | -:8 | -:4 5 - b3:2",
      },
    },
    {
      ...smoke,
      chords: 'bVI7 | V7 | bVI7 | V7',
      tunes: { muted: "1':3 b6 1':4 | 7:3 5 4:3 b3' | _:3 1' b6:4 | 2':2 b2' 7 5:4" },
      drums: { kick: 'x...x...', snare: '....X..o', hat: 'x.xox.xo' },
    },
    {
      ...smoke,
      chords: 'i | % | iv V7 | i | i',
      tunes: {
        sax: 'b3 4 1:3 - b7,:2 | 1 5,:5 -:2 | 4 b6 - 4 5 - 4 2 | 1:2 -:6 | -:8',
        vibes: "-:8 | -:4 1' - b7 5 | -:8 | -:3 b3' 4' b3' 1':2 | -:4 b7 5 4 b3",
      },
      seconds: { muted: 'sax' },
    },
  ],
};

/** Gribb becomes serious: his longest notes are left, and somebody at the piano who pretends not to listen. */
export const amSpookydate: Score = {
  tonic: 'C',
  beats: 4,
  level: -5,
  room: { seconds: 2.2, level: 1.2 },
  voices: { sax: { level: 1 }, thread: { on: 'strings', level: -4 }, piano: { level: -1 }, bass: { level: -3 } },
  sections: [
    {
      players: 'few',
      chords: 'i | iv | bVI | V',
      tunes: { sax: 'b3:2 b3:2 1:4 | - 4:3 1:4 | b3:4 b6,:4 | 7,:6 -:2' },
      figures: { piano: '....x---', bass: '1-----5-' },
    },
    {
      players: 'all',
      chords: 'i | iv | iiø | V7',
      tunes: {
        sax: 'b3:2 4:2 1:4 | b6:4 5 4 1:2 | - 2:3 4:4 | 5:6 -:2',
        thread: "-:4 5:4 | -:4 1':4 | b6:8 | -:4 2' b2' 7:2",
      },
      figures: { piano: '....x---', bass: '1-----5-' },
    },
    {
      chords: 'bVI iv | i',
      tunes: { sax: '1:4 b6:4 | 5:8', thread: "b3':4 1':4 | -:4 b3':4" },
      figures: { piano: 'x---x---', bass: '1-------' },
      force: [0.95, 0.8],
    },
  ],
};

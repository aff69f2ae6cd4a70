// Vexalon is on air. Whatever happens, there is a band.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';

/**
 * The house band in its usual groove. Two sections take it whole and add only tunes; the others
 * replace what they need. While the clock runs, new drums with a tick drop the hat and the clap,
 * because the object is replaced and not merged. For the right answer, band.drums is spread again
 * so that the crash joins the full kit. Two chords in one bar share it: under "ii V7" the tune "4'
 * 2' 6 4 7 5 4 2" gives four steps to the notes of ii and four to those of V7. Keep both halves
 * together when either changes. The last section needs its own chords, as its tune has a fifth
 * bar.
 */
const band: Section = {
  chords: 'I | vi | ii | V7',
  figures: { brass: 'x..x....', bass: '1.5.8.5.' },
  drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', clap: '......x.' },
};

/** Quiz fanfare and groove. Under a countdown it runs a quarter faster. */
export const amGameshow: Score = {
  tonic: 'G',
  beats: 4,
  voices: { host: { on: 'talkbox', level: 1 }, bulbs: { on: 'glass', level: -3 }, trumpet: { on: 'brass' } },
  sections: [
    {
      chords: 'I | II7 | V7',
      tunes: { host: "5 5 5 1':3 5:2 | 6 6 6 2':3 1':2 | 7 5 6 7 5:4" },
      figures: { brass: 'x.x.x.x.', bass: '1.5.1.5.' },
      drums: { snare: 'xxxxx.x.', crash: crashFirst(3) },
    },
    { ...band, tunes: { host: "5, 1 3 5:3 #5 6 | - 3':3 1':2 6:2 | 6, 2 4 6:3 #6 7 | 4':4 2':2 5:2" } },
    {
      ...band,
      chords: 'I | vi | ii V7 | I',
      tunes: {
        host: "5, 1 3 5:3 #5 6 | - 3':3 1':4 | 4' 2' 6 4 7 5 4 2 | 1':2 5:2 1:4",
        bulbs: "-:8 | -:4 3' 1' 6:2 | -:8 | -:2 3' 5' 1'':4",
      },
    },
    {
      players: 'few',
      ...band,
      chords: 'IV | #IVo7 | I/5 | VI7 | ii7 | V7',
      tunes: {
        bulbs: "1':2 6:2 4':4 | 1':2 6:2 b3':3 1' | _:2 5:2 3':4 | #1':2 5:2 3':4 | 4' 2' 1' 6 4:2 6:2 | 5 6 7 2' 4':4",
        host: "-:8 | -:8 | -:8 | -:8 | -:8 | 2':2 7:2 5:4",
      },
    },
    {
      players: 'all',
      ...band,
      tunes: { host: '5, 1 3 5:3 3 1 | 6, 1 3 6:3 3 1 | 4, 6, 2 4:3 2 6, | 5, 7, 2 4:2 5, 7,:2' },
      seconds: { bulbs: 'host' },
    },
    // Somebody thinks, and the clock thinks faster.
    {
      chords: 'vi | III7 | vi | III7',
      tunes: {
        bulbs: "6:2 1':2 3':2 1':2 | 7:2 #5:2 3:4 | 6:2 1':2 3':2 6':2 | 2':2 7:2 #5:4",
        host: '-:8 | -:4 3 3 3:2 | -:8 | -:4 7 7 7:2',
      },
      figures: { pluck: '1.x.1.x.' },
      drums: { tick: 'x.x.x.x.', thud: 'x.......' },
    },
    {
      ...band,
      chords: 'IV | #IVo7 | I/5 | V7',
      tunes: { host: "6 6 6 1':3 6:2 | 6 6 6 b3':3 1':2 | 5 5 5 3':3 1':2 | 7 5 6 7 2':4" },
      drums: { tick: 'xxxxxxxx', kick: 'x...x...', snare: '..x...x.' },
    },
    // The answer counts, and the band is allowed to play.
    {
      ...band,
      chords: 'I | vi | ii | V7 | iii | VI7 | ii V7 | I',
      tunes: {
        trumpet:
          "5:3 #5 6:2 1':2 | 3':3 1' 6:4 | 4' 2' 6 4' - 2' 6:2 | 7:2 2':2 5':4 | 5':3 3' 7:2 5:2 | #1':3 3' 5':4 | 4' 2' 6 4 7 2' 4':2 | 3':2 1':2 5:2 -:2",
        bulbs: "-:8 | -:5 3' 1' 6 | -:8 | -:5 2' 5' 7' | -:8 | -:5 3' 5' #1' | -:8 | -:6 5' 3'",
      },
      drums: { ...band.drums, crash: crashFirst(8) },
    },
    {
      players: 'all',
      ...band,
      chords: 'I | vi | ii | V7 | V7',
      tunes: {
        host: "5, 1 3 5:3 #5 6 | - 3':3 1':2 6:2 | 6, 2 4 6:3 #6 7 | 4':4 2':3 4' | _ 5' 4' 2' 7:2 5:2",
      },
      seconds: { trumpet: 'host' },
    },
  ],
};

/** Vexalon's second form is only a shadow on the stage. It loops until a flash shows him. */
export const amOhmy: Score = {
  tonic: 'G',
  beats: 4,
  voices: { lead: { on: 'talkbox', octaves: -1 } },
  sections: [
    {
      chords: 'V7 | % | V7 | %',
      figures: { bows: 'a.b.c.b.', tri: '1...1...' },
      drums: { snare: 'oooooooo', tick: 'x...x...' },
    },
    {
      chords: 'bVI7 | % | V7 | %',
      tunes: { brass: 'b3:4 1:4 | b6:8 | 2:4 7,:4 | 5:8' },
      figures: { bows: 'a.b.c.b.', tri: '1...1...' },
      drums: { snare: 'oooooooo', tick: 'x.x.x.x.' },
    },
    {
      chords: 'I7 | IV7 | II7 | V7',
      tunes: { lead: "5, 1 3 5:3 b7 5 | 6:4 1':4 | 6, 2 #4 6:3 1' 6 | - 7:3 2':4" },
      figures: { bows: 'abcbabcb', tri: '1.1.1.1.' },
      drums: { snare: 'oxoxoxox', kick: 'x...x...' },
    },
    {
      chords: 'bVI7 | % | V7 | %',
      tunes: { lead: "b3':3 1' b6:4 | b3' 1' b6 1' b3':3 4' | _:3 2' 7:4 | 2' 4' 5' 4' 2':2 7:2" },
      figures: { brass: 'x..x..x.', tri: '1.1.1.1.' },
      drums: { snare: 'xxxxxxxx', kick: 'x.x.x.x.' },
    },
  ],
};

/** The curtain rips open. */
export const amGrandfinale: Score = {
  tonic: 'G',
  beats: 4,
  voices: { brass: { level: 2 } },
  sections: [
    {
      chords: 'bVI bVII | I | I',
      tunes: { brass: "b6 b6 1' b3' b7 b7 2' 4' | 5':4 3' 1' 5' 1' | _:2 -:6" },
      seconds: { strings: 'brass' },
      figures: { bass: '1.1.1.1. 1...5.5. 1.......' },
      drums: { snare: 'xxxxxxxx x...x.xx x.......', crash: '.... x... x...', kick: 'x...x... x...x... x.......' },
    },
  ],
};

const tears: Section = {
  chords: 'I | iii | IV | V7',
  figures: { keys: 'abcdcbcb', bass: '1-----5-' },
  drums: { kick: 'x.....x.', rim: '....x...' },
};

/**
 * The audience's verdict, a tearful farewell with phone calls: his signature tune, as slowly as he can bear it. The
 * callers talk over it, so it is carried high.
 */
export const amForthefans: Score = {
  tonic: 'G',
  beats: 4,
  room: { seconds: 1.6 },
  voices: { host: { on: 'talkbox' }, horn: { on: 'brass', octaves: -1, level: -2 } },
  sections: [
    {
      chords: 'I | V/7 | vi | IV',
      tunes: { strings: "-:8 | -:4 5:4 | 3:4 6:4 | 4:4 1':4" },
      figures: { keys: 'abcdcbcb', pad: '=x' },
      force: [0.85, 1],
    },
    {
      ...tears,
      chords: 'I | I+ vi | I/3 | V7',
      tunes: { host: "5,:2 1:2 3:2 5:2 | _ 5 #5:2 6:4 | 3':4 1':4 | 2':6 -:2", horn: "-:8 | -:8 | -:8 | -:4 5 7 2':2" },
    },
    {
      ...tears,
      chords: 'I | I+ vi | IV V7 | I',
      tunes: { host: "5,:2 1:2 3:2 5:2 | _ 5 #5:2 6:2 1':2 | 4':3 1' 7:2 2' 1' | _:8" },
      figures: { ...tears.figures, pad: '=x' },
    },
    {
      ...tears,
      chords: 'vi | iii | IV | I | vi | iii | II7 | V7',
      tunes: {
        strings: "6:4 3':4 | 2':3 1' 7:3 1' | _:4 6:2 4:2 | 5:8 | 6:4 3':3 5' | _:3 3' 7:4 | 6:3 7 1':2 #4':2 | 2':8",
      },
      seconds: { horn: 'strings' },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      ...tears,
      chords: 'I | I+ vi | IV | iv | I/5 | VI7 | ii7 V7 | I',
      tunes: {
        strings:
          "5:2 1':2 3':2 5':2 | _ 5' #5':2 6':4 | 4':4 1':4 | 4':4 b6:4 | 5':4 3' 1' 5 #1' | _:4 3':4 | 4':2 2':2 7:2 2':2 | 1':8",
        horn: '1:8 | #5,:4 6,:4 | 6,:8 | b6,:8 | 5:8 | 5:8 | 4:4 2:4 | 3:8',
      },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', crash: crashFirst(8) },
    },
    // For those who stayed on the line: up a tone, once more with feeling.
    {
      ...tears,
      shift: 2,
      chords: 'I | I+ vi | IV V7 | I',
      tunes: { strings: "5:2 1':2 3':2 5':2 | _ 5' #5':2 6':2 3':2 | 4':3 1' 7:2 2' 3' | _:8" },
      seconds: { horn: 'strings' },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', crash: crashFirst(4) },
    },
    {
      ...tears,
      shift: 2,
      chords: 'IV | iv | I | I',
      tunes: { host: "6:4 1':2 4':2 | b6:4 1':2 4' 3' | _:8 | 1':4 -:4" },
      figures: { keys: 'a.b.c.d. a.b.c.d. x------- x---....' },
      drums: {},
      force: [0.9, 0.6],
    },
  ],
};

/**
 * The flight at full speed. The first two sections stay outside it and grow towards it: the bows
 * go from four notes a bar to eight, and the bass from "1...1..." to the "1.1.1.1." used here,
 * twice as many. After that, all five sections keep these figures, so a change to bows or bass is
 * heard through the whole rest of the flight. The strings can sing above them because the running
 * pattern belongs to bows, a separate voice name. The last section has six chords, six bars of
 * tune and crashFirst(6); whoever adds or removes a bar there has to look at all three.
 */
const wind: Section = {
  chords: 'I | V | vi | IV',
  figures: { bows: 'abcbdbcb', bass: '1.1.1.1.' },
  drums: grooves.pop,
};

/** The flight with a jetpack: it takes eight bars to believe that one is flying. */
export const amLetsflyajetpackwhydontwe: Score = {
  tonic: 'G',
  beats: 4,
  voices: {
    lead: { on: 'talkbox', level: 1, echo: 0.15 },
    horn: { on: 'brass', octaves: -1, level: -1 },
  },
  sections: [
    {
      chords: 'I | V/7 | vi | IV',
      figures: { bows: 'a.b.c.b.', pad: '=x' },
      drums: { hat: '..o...o.' },
      force: [0.7, 0.9],
    },
    {
      chords: 'I | V/7 | vi | IV',
      tunes: { lead: '5,:2 1:2 3:3 5 | _:4 2:4 | 3:3 2 1:2 6,:2 | 1:8' },
      figures: { bows: 'abcbdbcb', bass: '1...1...' },
      drums: { kick: 'x...x...', hat: 'o.o.o.o.' },
      force: [0.75, 1],
    },
    {
      ...wind,
      tunes: { lead: "5, 1 3 5:3 #5 6 | - 7:3 5:4 | 6 1' 3' 1':3 7 6 | 6:4 4:4" },
      drums: { ...grooves.pop, crash: crashFirst(4) },
    },
    {
      ...wind,
      tunes: { lead: "5 1' 3' 5':3 3' 1' | - 2':3 7:4 | 3' 1' 6 1':3 3' 5' | 4':4 1':4" },
      seconds: { horn: 'lead' },
    },
    {
      ...wind,
      chords: 'ii | iii | IV | V',
      tunes: {
        strings: "4':4 2':4 | 5':4 3':4 | 6':3 5' 4':2 1':2 | 2':8",
        lead: "-:4 4 6 2':2 | -:4 5 7 3':2 | -:4 6 1' 4':2 | -:4 7 2' 5':2",
      },
    },
    {
      ...wind,
      chords: 'bVI | bVII | I | V',
      tunes: {
        strings: "b6':4 b3':3 4' | _:4 b7':4 | 5':3 3' 1':4 | 2':4 7:4",
        horn: '1:4 b3:4 | 2:4 4:4 | 3:4 5:4 | 2:4 5:4',
      },
      drums: beats.vexalon.drive,
    },
    {
      ...wind,
      chords: 'I | V | vi | IV | bVII | V',
      tunes: {
        lead: "5 1' 3' 5':3 3' 5' | 5':4 2':3 6' | _:3 3' 1':4 | 4' 6' 4' 1' 6:4 | b7:3 2' 4':4 | 5':2 2':2 7:2 5:2",
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.vexalon.charge, crash: crashFirst(6) },
    },
  ],
};

/**
 * The bustle of the first theme. Bass and keys interlock: the bass plays steps 1, 3, 5 and 7, the
 * keys 2, 4, 6 and 8, so together they fill the bar and never meet. Moving one means moving the
 * other. The dominant chords colour the tune, which is written to match: over VI7 the xylo plays
 * #1', the third of that chord, and over II7 it plays #4 for the same reason. With plain vi or ii
 * those notes would rub. The ticking second theme is in minor and doesn't spread this object, so
 * nothing changed here is heard there.
 */
const kitchen: Section = {
  chords: 'I | VI7 | II7 | V7',
  figures: { bass: '1.5.1.5.', keys: '.x.x.x.x' },
  drums: { snare: 'xoxoxoxo', kick: 'x...x...', block: '..x..x..' },
};

/** The craft show: kitchen hurry; then the clock is on the table, too. */
export const amLetsmakeabombwhydontwe: Score = {
  tonic: 'G',
  beats: 4,
  voices: {
    xylo: { on: 'musicbox', level: 1 },
    host: { on: 'talkbox', level: 1 },
    keys: { hold: 0.4 },
  },
  sections: [
    {
      chords: 'I | V7',
      tunes: { xylo: "5 #5 6 b7 7 1' #1' 2' | 2':2 5:2 5:2 -:2" },
      figures: { bass: '1.5.1.5.' },
      drums: { snare: 'oooooooo xxxxxxxx' },
    },
    {
      ...kitchen,
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | - #1' 2' 6 #4 6 2':2 | 2' 1' 7 6 5:2 -:2" },
    },
    {
      ...kitchen,
      chords: 'I | VI7 | II7 V7 | I',
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | - 1' 6 #4 7 5 4 2 | 1:2 5 5 1':2 -:2" },
      seconds: { host: 'xylo' },
    },
    {
      players: 'few',
      ...kitchen,
      chords: 'IV | I | II7 | V7',
      tunes: {
        host: '- 6:2 5 4:2 6:2 | 5:3 #4 5:2 3:2 | #4:3 3 #4:2 6:2 | 5:4 -:4',
        xylo: "-:8 | -:8 | -:8 | - 2' 2' - 2' 2' 5':2",
      },
    },
    {
      ...kitchen,
      chords: 'IV | #IVo7 | I/5 VI7 | II7 V7',
      tunes: { host: "- 6:2 5 4:2 6:2 | 6:3 5 b3:2 6:2 | 5:2 1':2 #1':2 5:2 | #4 6 1' 2' 7:2 5:2" },
      seconds: { xylo: 'host' },
    },
    {
      ...kitchen,
      chords: 'I | VI7 | II7 V7 | I',
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | - 1' 6 #4 7 5 4 2 | 1:2 5 5 1':2 -:2" },
      seconds: { host: 'xylo' },
      drums: grooves.pop,
    },
    // The second theme: the same kitchen, and something ticks.
    {
      chords: 'i | % | bVI | V',
      figures: { bass: '1.11.11.', bows: 'a.b.c.b.' },
      tunes: { host: '5, 1 b3 5:5 | -:4 4 b3 2:2 | b6, 1 b3 b6:5 | 5:4 7,:4' },
      drums: { tick: 'xxxxxxxx', kick: 'x..x..x.' },
    },
    {
      chords: 'i | % | bVI | V',
      figures: { bass: '1.11.11.', bows: 'abcbabcb' },
      tunes: { host: "5 1' b3' 5':5 | -:4 4' b3' 2':2 | b6 1' b3' b6':5 | 5':4 7:4" },
      drums: { tick: 'xxxxxxxx', kick: 'x..x..x.', snare: '..x...x.' },
    },
    {
      chords: 'iv | i | iv | V',
      figures: { bass: '1.11.11.', strings: beats.vexalon.chords },
      tunes: { host: "4':2 1':2 b6:2 4:2 | 5':2 b3':2 1':2 5 4' | _:2 1':2 b6:2 1':2 | 7:2 2':2 5':4" },
      drums: beats.vexalon.drive,
    },
    {
      players: 'all',
      chords: 'i | bII | V | V',
      figures: { bass: '1111111111111111', strings: beats.vexalon.chords },
      tunes: { host: "1' 1' 1':2 5':4 | b2' b2' b2':2 b6':4 | - 7 7:2 5':4 | 5 5 5 5 5:2 -:2" },
      drums: { ...beats.vexalon.charge, tick: 'xxxxxxxx' },
    },
  ],
};

/**
 * The cabinet's basic walk, spread from the point where she speaks up. The first three sections
 * have the same figures or nearly the same written out, so a new step has to be made there as
 * well. Brass, kick and bass meet on steps 4 and 7, which gives the bar its push: "...x..x."
 * against "x..x..x." and "1..1.35.". The bass line is two bars long, the first passing through 3
 * and the second through 7, and the sign % repeats the chord before it, so both bars lie over one
 * I7. An odd number of bars would cut that pair in half.
 */
const hips: Section = {
  chords: 'I7 | % | IV7 | I7',
  figures: { bass: '1..1.35. 1..1.75.', brass: '...x..x.' },
  drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
};

/** The host's number in the laboratory: a cabinet with hips. Whose laboratory it is, one hears in the pauses. */
export const amSexyrectangle: Score = {
  tonic: 'G',
  beats: 4,
  swing: 0.58,
  voices: {
    host: { on: 'talkbox', octaves: -1, level: 1 },
    lead: { on: 'talkbox' },
    brass: { hold: 0.5 },
    lab: { on: 'armonica', level: -3 },
  },
  sections: [
    {
      chords: 'I7 | % | IV7 | %',
      tunes: { lab: '-:8 | -:8 | 4 - 4 5 - 6:3 | -:8' },
      figures: { bass: '1..1.35. 1..1.75.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'I7 | % | IV7 | I7',
      tunes: {
        host: "5, 1 3 5:3 #5 6 | b7 6 5 3 -:2 1:2 | 4 b6 6 1':3 6 4 | 5 b3 3 1 -:4",
        lab: '-:8 | -:8 | -:8 | -:4 5 - 5 b7',
      },
      figures: { bass: '1..1.35. 1..1.75.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'V7 | IV7 | I7 | V7',
      tunes: { host: "- 2':2 1' 7:2 5:2 | 1':3 b7 6:2 4:2 | 5 b3 3 5 b7 5 3:2 | 2:2 4:2 5:4" },
      figures: { bass: '1..1.35.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'bVI7 | % | I7 | %',
      tunes: { lead: "b3':4 1':4 | b6 b6 - b6 1' b3' 1' 3' | _:4 1':4 | 5 5 - 5 1' 3' 1':2" },
      figures: { bass: '1.1.1.1.', organ: 'x-x-..x.' },
      drums: grooves.disco,
    },
    {
      chords: 'bVI7 | bVII7 | I7 | V7',
      tunes: { lead: "b3':4 1':3 4' | _:4 2':4 | 5':3 3' 1' 5 3:2 | 7:2 2':2 5:2 -:2" },
      seconds: { host: 'lead' },
      figures: { bass: '1.1.1.1.', organ: 'x-x-..x.' },
      drums: { ...grooves.disco, crash: crashFirst(4) },
    },
    // She has an opinion, too.
    { players: 'few', ...hips, tunes: { lab: "3 - 3 4 - 5:2 3 | - - 3 5 - b7:3 | 4 - 4 6 - 1':2 6 | - - b3 3 - 1:3" } },
    {
      ...hips,
      chords: 'I7 | % | IV7 | V7',
      tunes: {
        host: "-:4 5 b7 5 3 | 1:2 -:6 | -:4 6 1' 6 4 | 5 5 - 5 7:2 -:2",
        lab: '3 - 3 5 -:4 | -:4 5 - 5 b7 | 4 - 4 6 -:4 | -:8',
      },
    },
    {
      ...hips,
      chords: 'vi | II7 | ii7 | V7 | vi | II7 | bVI7 | V7',
      tunes: {
        lead: "6:3 1' 3':4 | #4':3 3' 1':4 | 4':3 2' 6:4 | 7:2 2':2 4':4 | 3':3 1' 6:3 #4' | _:3 3' 2':4 | b3':3 1' b6:4 | 5 5 - 5 7 2' 4':2",
        host: "-:8 | -:4 6 - 6 1' | -:8 | -:4 5 7 2':2 | -:8 | -:4 6 - 6 1' | -:8 | -:8",
      },
      figures: { bass: '1.1.1.1.', organ: 'x-x-..x.' },
      drums: { ...grooves.disco, crash: crashFirst(8) },
    },
    {
      ...hips,
      shift: 2,
      chords: 'I7 | % | IV7 | %',
      tunes: {
        lead: "5, 1 3 5:3 #5 6 | b7 6 5 3 -:2 1:2 | 4 b6 6 1':3 6 4 | 6 4 b3 1 -:4",
        lab: "-:8 | -:8 | -:8 | -:4 6 - 6 1'",
      },
      seconds: { host: 'lead' },
      drums: { ...grooves.disco, crash: crashFirst(4) },
    },
  ],
};

/** Before the last show: the footlights are off. */
export const amVexasuspense: Score = {
  tonic: 'G',
  beats: 4,
  level: -4,
  room: { seconds: 2.4, level: 1.2 },
  voices: { low: { on: 'talkbox', octaves: -1 }, bell: { level: -2 } },
  sections: [
    {
      players: 'few',
      chords: 'i | % | bVI | V',
      tunes: { low: '5,:2 1:2 b3:2 5:2 | b6:4 5:4 | -:8 | -:8', bell: "-:8 | -:8 | b3':4 1':4 | 7:8" },
      figures: { sub: '1-------', strings: '=x' },
    },
    {
      chords: 'i | % | iv | V',
      tunes: { low: "5,:2 1:2 b3:2 5:2 | - b3':3 1':4 | b6:4 4:4 | 5:8", bell: "-:8 | -:8 | -:4 1':4 | -:4 2':4" },
      figures: { sub: '1-------', strings: '=x' },
    },
    {
      players: 'all',
      chords: 'bVI | bII | V | V',
      tunes: { low: "1':4 b6:4 | b2':4 b6:4 | 7:4 2':4 | 5:8" },
      figures: { sub: '1---1---', strings: '=x' },
      drums: { floor: 'x....... x....... x...x... x.x.x.x.' },
    },
  ],
};

/**
 * The stumble is built into the patterns. Bass, pluck and hat are all silent on steps 7 and 8, the
 * last beat, and the lead mostly rests there too: "5, 1 3 5:3 -:2" is 1 + 1 + 1 + 3 + 2 = 8. The
 * bar keeps its full length; only the sound drops out, while the snare on step 7 still marks the
 * time. Into that hole falls the glass voice: "-:7 5'" waits seven steps and sounds on the eighth,
 * "-:6 5' 3'" sounds on both. Filling the last two steps of these figures would cover it. The
 * section with the invitation writes its own figures and doesn't spread this.
 */
const oops: Section = {
  chords: 'I | IV | V7 | I',
  figures: { bass: '1.5.1...', pluck: '.x.x.x..' },
  drums: { kick: 'x...x...', snare: '..x...x.', hat: 'xoxoxo..' },
};

/** The fight with Zeffa, who has only come to complain: every other bar loses its last beat and apologises. */
export const amWrongenemy: Score = {
  tonic: 'G',
  beats: 4,
  // The others apologise as well.
  again: { lead: 'reed' },
  voices: { lead: { on: 'talkbox', level: 1 }, hic: { on: 'glass', level: -2 } },
  sections: [
    {
      ...oops,
      tunes: {
        lead: '5, 1 3 5:3 -:2 | - 5 4 1:3 -:2 | 5, 7, 2 4:3 -:2 | 3 2 1 5,:3 -:2',
        hic: "-:7 5' | -:7 4' | -:7 5' | -:7 3'",
      },
    },
    {
      ...oops,
      tunes: {
        lead: "5 1' 3' 1':3 -:2 | 1' 6 4 6:3 -:2 | - 2' 4' 2':3 -:2 | 1' 5 3 1:3 -:2",
        hic: "-:6 5' 3' | -:6 4' 1' | -:6 5' 2' | -:7 3'",
      },
    },
    {
      ...oops,
      chords: 'vi | iii | IV | I',
      tunes: { lead: "3' 1' 6 3:3 -:2 | 7 5 3 7,:3 -:2 | - 6 4 1:3 -:2 | 5:2 3:2 1:2 -:2" },
      drums: grooves.drive,
    },
    // Both sides read the invitation again.
    {
      chords: 'II7 | % | V7 | %',
      tunes: { hic: "#4:2 -:2 6:2 -:2 | 2':4 -:4 | 7:2 -:2 2':2 -:2 | 4':4 -:4" },
      figures: { pluck: '1.x.5.x.', bass: '1...5...' },
      drums: { rim: '..x...x.' },
    },
    {
      ...oops,
      tunes: { lead: "5, 1 3 5:3 #5 6 | 1':2 6:2 4:2 -:2 | - 2 4 7:3 5 4 | 3:2 5:2 1:2 -:2" },
      drums: grooves.drive,
    },
    {
      ...oops,
      chords: 'bVI | bVII | I | V7',
      tunes: {
        lead: "1' b3' 1' b6:3 -:2 | 2' 4' 2' b7:3 -:2 | - 5' 3' 1':3 -:2 | 2' 7 5 4 2:2 -:2",
        hic: "-:7 b6' | -:7 b7' | -:7 5' | -:8",
      },
    },
  ],
};

// Vexalon is on air. Whatever happens, there is a band.
import type { Score, Section } from '../score/score';
import { crashFirst, grooves } from './grooves';
import type { Opening } from './record';
import { onAir } from './themes';

const band: Section = {
  chords: 'I | vi | ii | V7',
  figures: { brass: 'x..x....', bass: '1.5.8.5.' },
  drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', clap: '......x.' },
};

/** Quiz fanfare and groove. Under a countdown it runs a quarter faster. */
export const amGameshow: Score = {
  tonic: 'G',
  beats: 4,
  voices: { host: { on: 'lead', octaves: -1, level: 1 }, bulbs: { on: 'glass', octaves: 0, level: -3 } },
  sections: [
    {
      chords: 'I | II7 | V7',
      tunes: { host: "5 5 5 1':3 5:2 | 6 6 6 2':3 1':2 | 7 5 6 7 2':4" },
      figures: { brass: 'x.x.x.x.', bass: '1.5.1.5.' },
      drums: { snare: 'xxxxx.x.', crash: crashFirst(3) },
    },
    { ...band, tunes: { host: "5, 1 3 5:3 #5 6 | 3':4 1':4 | 6, 2 4 6:3 #6 7 | 4':4 2':4" } },
    {
      ...band,
      chords: 'I | vi | ii V7 | I',
      tunes: {
        host: "5, 1 3 5:3 #5 6 | 3':4 1':4 | 4' 2' 6 4 7 5 4 2 | 1':2 5:2 1:4",
        bulbs: "-:8 | -:4 3' 1' 6:2 | -:8 | -:2 3' 5' 1'':4",
      },
    },
    {
      ...band,
      chords: 'IV | #IVo7 | I/5 | VI7 | ii7 | V7',
      tunes: {
        bulbs: "1':2 6:2 4':4 | 1':2 6:2 b3':4 | 1':2 5:2 3':4 | #1':2 5:2 3':4 | 4' 2' 1' 6 4:2 6:2 | 5 6 7 2' 4':4",
        host: "-:8 | -:8 | -:8 | -:8 | -:8 | 2':2 7:2 5:4",
      },
    },
    {
      ...band,
      tunes: { host: "5 1' 3' 5':3 3' 1' | 6 1' 3' 6':3 3' 1' | 4 6 2' 4':3 2' 6 | 5 7 2' 4':2 5 7:2" },
      seconds: { bulbs: 'host' },
    },
  ],
};

/** Who is behind the curtain? Loops until somebody pulls it. */
export const amOhmy: Score = {
  tonic: 'G',
  beats: 4,
  voices: { lead: { octaves: -1 } },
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
      tunes: { lead: "5, 1 3 5:3 b7 5 | 6:4 1':4 | 6, 2 #4 6:3 1' 6 | 7:4 2':4" },
      figures: { bows: 'abcbabcb', tri: '1.1.1.1.' },
      drums: { snare: 'oxoxoxox', kick: 'x...x...' },
    },
    {
      chords: 'bVI7 | % | V7 | %',
      tunes: { lead: "b3':3 1' b6:4 | b3' 1' b6 1' b3':4 | 4':3 2' 7:4 | 2' 4' 5' 4' 2':2 7:2" },
      figures: { brass: 'x..x..x.', tri: '1.1.1.1.' },
      drums: { snare: 'xxxxxxxx', kick: 'x.x.x.x.' },
    },
  ],
};

const kick: Section = {
  chords: 'I | vi | ii | V7',
  figures: { brass: '..x...x.', bass: '1.5.1.5.' },
  drums: grooves.charge,
};

/** High kicks. The show starts behind the stairs, so its first four bars are heard again only on the second round. */
export const amLegs: Score = {
  tonic: 'G',
  beats: 4,
  voices: { lead: { octaves: 0, level: 1 }, brass: { level: 1 }, strings: { level: 0 } },
  sections: [
    // Heels on a stair, four steps at a time.
    {
      chords: 'I | bVII | bVI | V7',
      tunes: { brass: "1 1 1 1 1':4 | b7, b7, b7, b7, b7:4 | b6, b6, b6, b6, b6:4 | 5 6 7 2' 5':4" },
      seconds: { strings: 'brass', lead: 'brass' },
      figures: { bass: '1.1.1.1.' },
      drums: { kick: 'xxxxx...', snare: '....X.xx', crash: '..x.' },
      force: 1.1,
    },
    { ...kick, tunes: { lead: `${onAir.call} | ${onAir.answer}` }, drums: { ...grooves.charge, crash: crashFirst(4) } },
    {
      ...kick,
      chords: 'iii | VI7 | ii7 V7 | I',
      tunes: { lead: "7:2 5:2 3':4 | #1':2 6:2 5:4 | 4' 2' 6 4 5' 4' 2' 7 | 1':6 -:2" },
      seconds: { strings: 'lead' },
    },
    {
      ...kick,
      chords: 'IV | iv | I/3 | VI7',
      tunes: {
        strings: "6:3 7 1':2 4':2 | b6:3 b7 1':2 4':2 | 5':3 3' 1':4 | 5:2 6 7 #1':4",
        lead: "-:8 | -:8 | -:4 3' 5' 1'':2 | -:8",
      },
      drums: grooves.drive,
    },
    {
      ...kick,
      chords: 'ii7 | II7 | V7sus | V7',
      tunes: { strings: "4':3 2' 6:4 | #4':3 2' 1':4 | 5:2 1':2 2':2 4':2 | 7:8" },
      drums: { ...grooves.drive, snare: '....X.......X..o ....X.......X..o X...X...X...X... XXXXXXXXXXXXXXXX' },
    },
    {
      ...kick,
      tunes: { lead: "5 1' 3' 5':3 3' 5' | 6':4 3':4 | 6 2' 4' 6':3 4' 6' | 4':4 5':4" },
      seconds: { brass: 'lead' },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...kick,
      chords: 'bVI | bVII | I | V7',
      tunes: { brass: "1':3 b3' b6':4 | 2':3 4' b7':4 | 5':2 3':2 1':2 5:2 | 7 5 7 2' 4':2 -:2" },
    },
  ],
};

export const amLegsIntro: Opening = { openingOf: 'amLegs', beats: 16 };

/** A flashy fight with too many arms, all of them waving. */
export const amArms: Score = {
  tonic: 'A',
  beats: 4,
  voices: { lead: { octaves: -1, level: 1 }, arm: { on: 'brass', octaves: -1, level: -1 } },
  sections: [
    // A drum call.
    {
      chords: 'i | i | i | V',
      figures: {
        arm: 'X--....X X--....X X--.X--. x.x.x.x.',
        strings: '...x..x. ...x..x. ...x..x. x.x.x.x.',
        bass: '1..1..1.',
      },
      drums: {
        tom: 'x.xx..x. x.xx..x. x.xxx.xx ........',
        floor: '....x..x ....x..x ....x..x x.x.xxxx',
        clap: '..x...x. ..x...x. ..x...x. ........',
        kick: 'x...x...',
      },
    },
    {
      chords: 'i | bVI | bVII | V',
      tunes: { lead: "5, 1 b3 5:3 b6 5 | b3':4 1':4 | b7, 2 4 b7:3 5 4 | 2':4 7:4" },
      figures: { strings: 'x..x..x.', bass: '11.11.15' },
      drums: { ...grooves.drive, crash: crashFirst(4) },
    },
    {
      chords: 'i | bVI | bVII | V',
      tunes: { lead: "1' b3' 5':2 b3' 1' 5:2 | b3' 1' b6:2 1' b6 b3:2 | 2' 4' 2':2 b7 4 b7:2 | 7 2' 5':2 2':4" },
      seconds: { arm: 'lead' },
      figures: { strings: 'x..x..x.', bass: '11.11.15' },
      drums: grooves.drive,
    },
    {
      chords: 'iv | bVII | bIII | bVI | iiø | V7 | i | V',
      tunes: {
        arm: "4:3 5 b6:2 1':2 | 2':3 1' b7:4 | 5:3 b6 b7:2 b3':2 | 1':6 b6:2 | 4:3 b6 2':4 | 7:3 5 4:4 | b3':4 1':4 | 7:2 5:2 2':4",
      },
      figures: { bows: 'abcbabcb', bass: '1...5...' },
      drums: grooves.half,
    },
    {
      chords: 'i | bVI | bVII | V',
      tunes: { lead: "5 1' b3' 5':3 b6' 5' | b3':4 1':4 | 4 b7 2' 4':3 5' 4' | 2':4 5':4" },
      seconds: { arm: 'lead' },
      figures: { strings: 'x..x..x.', bass: '11.11.15' },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      chords: 'bVI | bVII | i | V',
      tunes: { lead: "1':2 b3' 1' b6:4 | 2':2 4' 2' b7:4 | b3':2 5' b3' 1':4 | 7 7 7 7 5:2 -:2" },
      figures: { strings: 'x..x..x.', bass: '11.11.15' },
      drums: { ...grooves.charge, tom: '........ ........ ........ ....xxxx' },
    },
  ],
};

export const amArmsIntro: Opening = { openingOf: 'amArms', beats: 16 };

const pain: Section = {
  chords: 'i | bVI | iv | V',
  figures: { bass: '1111111111111111', strings: 'x..x..x.' },
  drums: grooves.charge,
};

/** A machine in pain, smiling for the camera. */
export const amGloves: Score = {
  tonic: 'B',
  beats: 4,
  voices: { lead: { octaves: -1, level: 1 }, choir: { level: 2 }, static: { on: 'organ', octaves: 0, level: -4 } },
  sections: [
    // Power-up.
    {
      chords: 'i | % | bII | V',
      tunes: { lead: "1:6 b3:2 | 1:2 b3:2 5:4 | b2:2 4:2 b6:2 b2':2 | 5 7 2' 4' 5':4" },
      figures: {
        strings: 'x--.x--. x--.x--. x.x.x.x. xxxxxxxx',
        choir: '=x',
        bass: '1.......1....... 1...1...1...1... 1.1.1.1.1.1.1.1. 1111111111111111',
        static: 'a...b...c...b...',
      },
      drums: {
        kick: 'x....... x...x... x.x.x.x. xxxxxxxx',
        snare: '........ ........ ....x... xxxxxxxx',
        hat: '..x...x.',
      },
      force: [0.7, 0.9],
    },
    {
      ...pain,
      tunes: { lead: "5, 1 b3 5:3 b6 5 | b3':4 1':4 | 1 4 5 b6:3 5 4 | 2':4 7:4" },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      tunes: { lead: "5 1' b3' 5':3 4' b3' | 1':4 b6:4 | 4 b6 1' 4':3 b3' 1' | 7:2 2':2 5':4" },
      seconds: { static: 'lead' },
    },
    {
      ...pain,
      chords: 'bVI | bVII | i | %',
      tunes: {
        choir: "b3:4 b6:4 | 4:4 b7:4 | 5:4 1':4 | b3':8",
        lead: "-:8 | -:4 2' 4' b7':2 | -:8 | - 1' b3' 5' 1'':4",
      },
      drums: grooves.half,
    },
    {
      ...pain,
      chords: 'bVI | iv | bII | V',
      tunes: { choir: "1':4 b6:4 | 4:4 b6:4 | b2':4 b6:4 | 7:8", lead: "-:8 | -:4 1' 4' b6':2 | -:8 | - 7 2' 5' 7':4" },
      drums: grooves.half,
    },
    {
      ...pain,
      chords: 'i | bII | i | bII',
      tunes: {
        lead: "1' 1' 1':2 5 5 5:2 | b2' b2' b2':2 b6 b6 b6:2 | b3' b3' b3':2 1' 1' 1':2 | 4' 4' 4':2 b2':2 b6:2",
      },
      drums: grooves.gallop,
    },
    {
      ...pain,
      chords: 'bVI | bVII | V | V',
      tunes: { lead: "b3' 1' b6 1' b3':4 | 4' 2' b7 2' 4':4 | 5' 2' 7 2' 5':4 | 5' 4' 2' 7 5:2 -:2" },
      seconds: { choir: 'lead' },
    },
  ],
};

export const amGlovesIntro: Opening = { openingOf: 'amGloves', beats: 16 };

/** Sparks fly. Nobody counts viewers any more. */
export const amGlovesFinal: Score = {
  tonic: 'B',
  beats: 4,
  voices: { lead: { octaves: -1, level: 1 }, choir: { level: 1 }, bell: { level: -3 } },
  sections: [
    {
      ...pain,
      chords: 'bVI | bVII | i | V',
      tunes: { choir: "1':3 b7 b6:4 | 2':3 1' b7:4 | b3':3 2' 1':4 | 7:8" },
      seconds: { strings: 'choir' },
      figures: { bass: '1.11.11.1.11.11.' },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      chords: 'bVI | bVII | I | I',
      tunes: {
        lead: "1' b3' 1':2 b6 1' b3':2 | 2' 4' 2':2 b7 2' 4':2 | 5, 1 3 5:3 #5 6 | 3':4 1':4",
        choir: '1:8 | 2:8 | 3:8 | 5:8',
      },
      figures: { bass: '1.11.11.1.11.11.', strings: 'x..x..x.' },
    },
    {
      ...pain,
      chords: 'IV | iv | I/5 | V7',
      tunes: { lead: "4':3 1' 6:4 | 4':3 1' b6:4 | 3':3 1' 5:4 | 4' 2' 7 5 2':4", bell: '6:8 | b6:8 | 5:8 | 7:8' },
      figures: { bass: '1.11.11.1.11.11.', strings: 'x..x..x.' },
      drums: grooves.drive,
    },
    {
      ...pain,
      chords: 'i | bVI | iv | V',
      tunes: { lead: "5' b3' 1' 5 b3' 1' 5 b3 | b3' 1' b6 b3 1' b6 b3 1 | 4' 1' b6 4 1' b6 4 1 | 5' 2' 7 5 2' 7 5 2" },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      chords: 'bII | % | V | %',
      tunes: {
        choir: "b2':4 4':4 | b6:8 | 7:4 2':4 | 5:8",
        lead: "- b2' 4' b6' - b2' 4' b6' | - b2' 4' b6' - b2' 4' b6' | - 7 2' 5' - 7 2' 5' | 5' 4' 2' 7 5':2 -:2",
      },
      drums: grooves.gallop,
    },
    {
      ...pain,
      chords: 'bVI | bVII | bVI | V7',
      tunes: {
        choir: "b3':4 1':4 | 4':4 2':4 | b3':4 b6:4 | 5:8",
        lead: "1' 1' 1' b3' -:4 | 2' 2' 2' 4' -:4 | 1' 1' 1' b3' -:4 | 7 7 7 2' 4':2 -:2",
      },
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
      tunes: { brass: "b6 b6 1' b3' b7 b7 2' 4' | 5':4 3' 1' 5':2 | 1':2 -:6" },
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

/** A tearful farewell with phone calls. The callers talk over it, so it carries its tune high and slowly. */
export const amForthefans: Score = {
  tonic: 'G',
  beats: 4,
  room: { seconds: 1.6 },
  voices: { strings: { level: 0 }, horn: { on: 'brass', octaves: -1, level: -2 }, flute: { level: 0 } },
  sections: [
    {
      chords: 'I | V/7 | vi | IV',
      tunes: { strings: "-:8 | -:4 5:4 | 3:4 6:4 | 4:4 1':4" },
      figures: { keys: 'abcdcbcb', pad: '=x' },
      force: [0.85, 1],
    },
    { ...tears, tunes: { flute: "5:4 1':2 3':2 | 2':3 1' 7:4 | 1':3 7 6:2 4:2 | 5:8" } },
    {
      ...tears,
      chords: 'I | iii | IV V7 | I',
      tunes: { flute: "5:4 1':2 3':2 | 5':3 3' 7:4 | 1':2 6:2 7:2 2':2 | 1':8" },
      figures: { ...tears.figures, pad: '=x' },
    },
    {
      ...tears,
      chords: 'vi | iii | IV | I | vi | iii | II7 | V7',
      tunes: {
        strings: "6:4 3':4 | 2':3 1' 7:4 | 1':4 6:2 4:2 | 5:8 | 6:4 3':4 | 5':3 3' 7:4 | 6:3 7 1':2 #4':2 | 2':8",
      },
      seconds: { horn: 'strings' },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      ...tears,
      chords: 'I | iii | IV | iv | I/5 | VI7 | ii7 V7 | I',
      tunes: {
        strings:
          "5:4 1':2 3':2 | 2':3 1' 7:4 | 1':4 4':4 | 1':4 b6:4 | 5':4 3' 1' 5:2 | #1':4 3':4 | 4':2 2':2 7:2 2':2 | 1':8",
        horn: '1:8 | 7,:8 | 6,:8 | b6,:8 | 5:8 | 5:8 | 4:4 2:4 | 3:8',
      },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', crash: crashFirst(8) },
    },
    // For those who stayed on the line: up a tone, once more with feeling.
    {
      ...tears,
      shift: 2,
      chords: 'I | iii | IV V7 | I',
      tunes: { strings: "5:4 1':2 3':2 | 5':3 3' 7:4 | 1':2 6:2 7:2 2':2 | 3':8" },
      seconds: { horn: 'strings' },
      drums: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo', crash: crashFirst(4) },
    },
    {
      ...tears,
      shift: 2,
      chords: 'IV | iv | I | I',
      tunes: { flute: "6:4 1':2 4':2 | b6:4 1':2 4':2 | 3':8 | 1':4 -:4" },
      figures: { keys: 'a.b.c.d. a.b.c.d. x------- x---....' },
      drums: {},
      force: [0.9, 0.6],
    },
  ],
};

const wind: Section = {
  chords: 'I | V | vi | IV',
  figures: { bows: 'abcbdbcb', bass: '1.1.1.1.' },
  drums: grooves.pop,
};

/** The rush of wind: it takes eight bars to believe that one is flying. */
export const amLetsflyajetpackwhydontwe: Score = {
  tonic: 'G',
  beats: 4,
  voices: {
    lead: { octaves: -1, level: 1, echo: 0.15 },
    strings: { level: 0 },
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
      tunes: { lead: '5,:2 1:2 3:4 | 5:4 2:4 | 3:3 2 1:2 6,:2 | 1:8' },
      figures: { bows: 'abcbdbcb', bass: '1...1...' },
      drums: { kick: 'x...x...', hat: 'o.o.o.o.' },
      force: [0.75, 1],
    },
    {
      ...wind,
      tunes: { lead: "5, 1 3 5:3 #5 6 | 7:4 5:4 | 6 1' 3' 1':3 7 6 | 6:4 4:4" },
      drums: { ...grooves.pop, crash: crashFirst(4) },
    },
    {
      ...wind,
      tunes: { lead: "5 1' 3' 5':3 3' 1' | 2':4 7:4 | 3' 1' 6 1':3 3' 5' | 4':4 1':4" },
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
        strings: "b6':4 b3':4 | 4':4 b7':4 | 5':3 3' 1':4 | 2':4 7:4",
        horn: '1:4 b3:4 | 2:4 4:4 | 3:4 5:4 | 2:4 5:4',
      },
      drums: grooves.drive,
    },
    {
      ...wind,
      chords: 'I | V | vi | IV | bVII | V',
      tunes: {
        lead: "5 1' 3' 5':3 3' 5' | 5':4 2':4 | 6':3 3' 1':4 | 4' 6' 4' 1' 6:4 | b7:3 2' 4':4 | 5':2 2':2 7:2 5:2",
      },
      seconds: { horn: 'lead' },
      drums: { ...grooves.charge, crash: crashFirst(6) },
    },
  ],
};

const kitchen: Section = {
  chords: 'I | VI7 | II7 | V7',
  figures: { bass: '1.5.1.5.', keys: '.x.x.x.x' },
  drums: { snare: 'xoxoxoxo', kick: 'x...x...', block: '..x..x..' },
};

/** Kitchen hurry; then the clock is on the table, too. */
export const amLetsmakeabombwhydontwe: Score = {
  tonic: 'G',
  beats: 4,
  voices: {
    xylo: { on: 'musicbox', octaves: -1, level: 1 },
    host: { on: 'reed', octaves: -1, level: 1 },
    keys: { hold: 0.4 },
    lead: { octaves: -1 },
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
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | 2' #1' 2' 6 #4 6 2':2 | 2' 1' 7 6 5:2 -:2" },
    },
    {
      ...kitchen,
      chords: 'I | VI7 | II7 V7 | I',
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | 2' 1' 6 #4 7 5 4 2 | 1:2 5 5 1':2 -:2" },
      seconds: { host: 'xylo' },
    },
    {
      ...kitchen,
      chords: 'IV | I | II7 | V7',
      tunes: {
        host: '6:3 5 4:2 6:2 | 5:3 #4 5:2 3:2 | #4:3 3 #4:2 6:2 | 5:4 -:4',
        xylo: "-:8 | -:8 | -:8 | - 2' 2' - 2' 2' 5':2",
      },
    },
    {
      ...kitchen,
      chords: 'IV | #IVo7 | I/5 VI7 | II7 V7',
      tunes: { host: "6:3 5 4:2 6:2 | 6:3 5 b3:2 6:2 | 5:2 1':2 #1':2 5:2 | #4 6 1' 2' 7:2 5:2" },
      seconds: { xylo: 'host' },
    },
    {
      ...kitchen,
      chords: 'I | VI7 | II7 V7 | I',
      tunes: { xylo: "1' 7 1' 5 3 5 1':2 | #1' 1' #1' 6 5 3 6:2 | 2' 1' 6 #4 7 5 4 2 | 1:2 5 5 1':2 -:2" },
      seconds: { host: 'xylo' },
      drums: grooves.pop,
    },
    // The second theme: the same kitchen, and something ticks.
    {
      chords: 'i | % | bVI | V',
      figures: { bass: '1.11.11.', bows: 'a.b.c.b.' },
      tunes: { lead: '5, 1 b3 5:5 | -:4 4 b3 2:2 | b6, 1 b3 b6:5 | 5:4 7,:4' },
      drums: { tick: 'xxxxxxxx', kick: 'x..x..x.' },
    },
    {
      chords: 'i | % | bVI | V',
      figures: { bass: '1.11.11.', bows: 'abcbabcb' },
      tunes: { lead: "5 1' b3' 5':5 | -:4 4' b3' 2':2 | b6 1' b3' b6':5 | 5':4 7:4" },
      drums: { tick: 'xxxxxxxx', kick: 'x..x..x.', snare: '..x...x.' },
    },
    {
      chords: 'iv | i | iv | V',
      figures: { bass: '1.11.11.', strings: 'x..x..x.' },
      tunes: { lead: "4':2 1':2 b6:2 4:2 | 5':2 b3':2 1':2 5:2 | 4':2 1':2 b6:2 1':2 | 7:2 2':2 5':4" },
      drums: grooves.drive,
    },
    {
      chords: 'i | bII | V | V',
      figures: { bass: '1111111111111111', strings: 'x..x..x.' },
      tunes: { lead: "1' 1' 1':2 5':4 | b2' b2' b2':2 b6':4 | 7 7 7:2 5':4 | 5 5 5 5 5:2 -:2" },
      drums: { ...grooves.charge, tick: 'xxxxxxxx' },
    },
  ],
};

/** The host's number in the laboratory: a cabinet with hips. */
export const amSexyrectangle: Score = {
  tonic: 'G',
  beats: 4,
  swing: 0.58,
  voices: { sax: { on: 'reed', octaves: -1, level: 1 }, brass: { hold: 0.5 } },
  sections: [
    {
      chords: 'I7 | % | IV7 | %',
      figures: { bass: '1..1.35. 1..1.75.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'I7 | % | IV7 | I7',
      tunes: { sax: "5, 1 3 5:3 #5 6 | b7 6 5 3 -:2 1:2 | 4 b6 6 1':3 6 4 | 5 b3 3 1 -:4" },
      figures: { bass: '1..1.35. 1..1.75.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'V7 | IV7 | I7 | V7',
      tunes: { sax: "2':3 1' 7:2 5:2 | 1':3 b7 6:2 4:2 | 5 b3 3 5 b7 5 3:2 | 2:2 4:2 5:4" },
      figures: { bass: '1..1.35.', brass: '...x..x.' },
      drums: { kick: 'x..x..x.', clap: '..x...x.', hat: 'xxxxxxxx' },
    },
    {
      chords: 'bVI7 | % | I7 | %',
      tunes: { lead: "b3':4 1':4 | b6 b6 - b6 1' b3' 1':2 | 3':4 1':4 | 5 5 - 5 1' 3' 1':2" },
      figures: { bass: '1.1.1.1.', organ: 'x-x-..x.' },
      drums: grooves.disco,
    },
    {
      chords: 'bVI7 | bVII7 | I7 | V7',
      tunes: { lead: "b3':4 1':4 | 4':4 2':4 | 5':3 3' 1' 5 3:2 | 7:2 2':2 5:2 -:2" },
      seconds: { sax: 'lead' },
      figures: { bass: '1.1.1.1.', organ: 'x-x-..x.' },
      drums: { ...grooves.disco, crash: crashFirst(4) },
    },
  ],
};

/** The footlights are off. */
export const amVexasuspense: Score = {
  tonic: 'G',
  beats: 4,
  room: { seconds: 2.4, level: 1.2 },
  voices: { low: { on: 'brass', octaves: -1, level: 0 }, bell: { level: -2 } },
  sections: [
    {
      chords: 'i | % | bVI | V',
      tunes: { low: '5,:2 1:2 b3:2 5:2 | b6:4 5:4 | -:8 | -:8', bell: "-:8 | -:8 | b3':4 1':4 | 7:8" },
      figures: { sub: '1-------', strings: '=x' },
    },
    {
      chords: 'i | % | iv | V',
      tunes: { low: "5,:2 1:2 b3:2 5:2 | b3':4 1':4 | b6:4 4:4 | 5:8", bell: "-:8 | -:8 | -:4 1':4 | -:4 2':4" },
      figures: { sub: '1-------', strings: '=x' },
    },
    {
      chords: 'bVI | bII | V | V',
      tunes: { low: "1':4 b6:4 | b2':4 b6:4 | 7:4 2':4 | 5:8" },
      figures: { sub: '1---1---', strings: '=x' },
      drums: { floor: 'x....... x....... x...x... x.x.x.x.' },
    },
  ],
};

const oops: Section = {
  chords: 'I | IV | V7 | I',
  figures: { bass: '1.5.1...', pluck: '.x.x.x..' },
  drums: { kick: 'x...x...', snare: '..x...x.', hat: 'xoxoxo..' },
};

/** Sorry, wrong fight: every other bar loses its last beat and apologises. */
export const amWrongenemy: Score = {
  tonic: 'G',
  beats: 4,
  voices: { lead: { octaves: -1, level: 1 }, hic: { on: 'glass', octaves: 0, level: -2 } },
  sections: [
    {
      ...oops,
      tunes: {
        lead: '5, 1 3 5:3 -:2 | 6 5 4 1:3 -:2 | 5, 7, 2 4:3 -:2 | 3 2 1 5,:3 -:2',
        hic: "-:7 5' | -:7 4' | -:7 5' | -:7 3'",
      },
    },
    {
      ...oops,
      tunes: {
        lead: "5 1' 3' 1':3 -:2 | 1' 6 4 6:3 -:2 | 7 2' 4' 2':3 -:2 | 1' 5 3 1:3 -:2",
        hic: "-:6 5' 3' | -:6 4' 1' | -:6 5' 2' | -:7 3'",
      },
    },
    {
      ...oops,
      chords: 'vi | iii | IV | I',
      tunes: { lead: "3' 1' 6 3:3 -:2 | 7 5 3 7,:3 -:2 | 1' 6 4 1:3 -:2 | 5:2 3:2 1:2 -:2" },
      drums: grooves.drive,
    },
    // Both sides read the invitation again.
    {
      chords: 'II7 | % | V7 | %',
      tunes: { hic: "#4:2 -:2 6:2 -:2 | 2':4 -:4 | 7:2 -:2 2':2 -:2 | 4':4 -:4" },
      figures: { pluck: '1...5...', bass: '1...5...' },
      drums: { rim: '..x...x.' },
    },
    {
      ...oops,
      tunes: { lead: "5, 1 3 5:3 #5 6 | 1':2 6:2 4:2 -:2 | 6, 2 4 7:3 5 4 | 3:2 5:2 1:2 -:2" },
      drums: grooves.drive,
    },
    {
      ...oops,
      chords: 'bVI | bVII | I | V7',
      tunes: {
        lead: "1' b3' 1' b6:3 -:2 | 2' 4' 2' b7:3 -:2 | 3' 5' 3' 1':3 -:2 | 2' 7 5 4 2:2 -:2",
        hic: "-:7 b6' | -:7 b7' | -:7 5' | -:8",
      },
    },
  ],
};

/** Line A is sung on beats 1 to 5, line B on 8 to 14; between them the orchestra holds its breath. */
const sung = (a: string, b: string) => `${a} -:4 ${b} -:4`;

const aria = (accompaniment: Section): Section[] => {
  const part = (chords: string, a: string, b: string, more: Section['drums'] = {}): Section => ({
    ...accompaniment,
    chords,
    tunes: { singer: sung(a, b) },
    drums: { ...accompaniment.drums, ...more },
  });
  return [
    part('i | iv | bVII | bIII', "5:2 1':3 b7 b6:2 5:2", '4:2 5:2 b7:3 b6 5:2 b3:4'),
    part('bVI | iv | V | V7', 'b3:2 b6:3 5 4:2 1:2', '4:2 5:2 7:3 b6 5:2 7:4'),
    part('i | iv | bVII | bIII', "5:2 b3':3 2' 1':2 b6:2", "2':2 1':2 b7:3 5 b7:2 b3':4"),
    part('bVI | iv | V7 | i', "1':2 b6:3 b3 b6:2 4:2", 'b6:2 5:2 4:3 2 7,:2 1:4'),
    part('bVI | bVII | i | i', "b3':2 1':3 b6 1':2 2':2", "4':2 2':2 b3':3 1' 5:2 1':4"),
    part('bVI | bVII | V | V7', "b3':2 b6':3 5' 4':2 2':2", "4':2 2':2 5':3 4' 2':2 7:4"),
    part('i | iv | bVII | bIII', "5':2 1':3 b3' 5':2 4':2", "1':2 2':2 4':3 2' b7:2 b3':4"),
    part('bVI | bII | V7 | i', "1':2 b3':3 1' b6:2 b2':2", "b6:2 4:2 2':3 7 4:2 1':4"),
  ];
};

/** A grand tragic duet about a dungeon with very good catering. */
export const amOpera: Score = {
  tonic: 'Ab',
  beats: 4,
  room: { seconds: 2, level: 1.2 },
  voices: {
    singer: { on: 'choir', octaves: -1, level: 3 },
    box: { on: 'reed', octaves: -1, level: -2 },
    strings: { level: 1 },
  },
  sections: [
    {
      chords: 'i | iv | V7 | i',
      tunes: { strings: "5:4 1':2 b3':2 | 4':3 b3' 1':2 b6:2 | 2':4 7:4 | 1':8" },
      figures: { bass: '1--.5-1-', keys: 'a.bcd.cb' },
    },
    {
      chords: 'bVI | bII | V | V7',
      tunes: { strings: "b6:4 1':2 b3':2 | 4':3 b2' b6:4 | 7:3 1' 2':4 | 5':8" },
      figures: { bass: '1--.5-1-', keys: 'a.bcd.cb' },
      drums: { swell: '........ ........ ........ x-------' },
    },
    ...aria({
      chords: '',
      figures: { bass: '1--.5-1-', keys: 'a.bcd.cb', strings: '=x' },
      drums: { thud: 'x.....x.', brush: '..x...x.' },
    }),
    {
      chords: 'iv | bII | V7 | i | bVI | i',
      tunes: {
        singer: 'b6:4 4:4 | b6:4 4:4 | 2:4 7,:4 | 1:8 | -:8 | -:8',
        strings: "4':8 | 4':8 | 2':8 | b3':8 | 1':8 | 5:8",
      },
      figures: { keys: 'a.b.c.b. a.b.c.b. a.b.c.b. a.b.c.b. x------- x-------' },
      force: [0.85, 0.5],
    },
  ],
};

/** The same song to an empty house. */
export const amOperaAlt: Score = {
  tonic: 'F',
  beats: 4,
  room: { seconds: 3.5, level: 1.8 },
  voices: { singer: { on: 'flute', octaves: -1, level: 2 }, piano: { octaves: -1, level: 3 } },
  sections: [
    { chords: 'i | iv | V7 | i', tunes: { piano: '-:8 | -:8 | 2:4 7,:4 | 1:8' }, figures: { pad: '=x' } },
    { chords: 'bVI | bII | V | V7', tunes: { piano: 'b3:4 b6,:4 | 4:4 b2:4 | 7,:8 | -:8' }, figures: { pad: '=x' } },
    ...aria({ chords: '', figures: { piano: 'a...c... b.......', sub: '1-------' } }),
    {
      chords: 'iv | bII | V7 | i | i | i',
      tunes: { singer: 'b6:4 4:4 | 4:8 | 2:8 | 1:8 | -:8 | -:8' },
      figures: { pad: '=x' },
      force: [0.8, 0.4],
    },
  ],
};

/** An armour yawns. */
export const amSomnardSting: Score = {
  tonic: 'F',
  beats: 4,
  room: { seconds: 2 },
  sections: [
    {
      chords: 'i',
      tunes: { brass: '1 b3 b2 1 - 1,:3' },
      figures: { pad: '=x', sub: '1-------' },
      drums: { floor: 'x....x..' },
    },
  ],
};

/** A cape snaps. */
export const amSorvakSting: Score = {
  tonic: 'Ab',
  beats: 4,
  room: { seconds: 2 },
  sections: [
    {
      chords: 'i',
      tunes: { bell: "5:.5 b6:.5 7:.5 2':.5 b3':1 1':5" },
      figures: { strings: '....x---' },
      drums: { crash: '..x.', snare: 'xxxx....' },
    },
  ],
};

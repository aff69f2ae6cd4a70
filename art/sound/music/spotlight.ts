// Vexalon fights on stage. Each number has an entrance, which is heard on its own before the number goes round. The second time
// round somebody else has the tune: he changes behind the curtain, and the band covers for him.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';
import type { Opening } from './record';
import { onAir } from './themes';

/**
 * Six of the seven sections of amLegs spread this in and then name what differs. The spread is
 * shallow, so a section that sets figures or drums replaces the whole field: to add a crash it has
 * to spread beats.vexalon.charge again, or the other drums would be gone. Keys must stand behind
 * ...kick to win over it; players may stand before it only because it isn't set here. The chords
 * make four bars, just enough for onAir.call and onAir.answer with two each. Eight characters fill
 * a bar of four beats, so the bass strikes on every beat, 1 and 5 in turn.
 */
const kick: Section = {
  chords: 'I | vi | ii | V7',
  figures: { brass: '..x...x.', bass: '1.5.1.5.' },
  drums: beats.vexalon.charge,
};

/**
 * The last show: high kicks. Its first four bars have already been heard on their own as the opening, so it starts
 * behind them, and they come again only on the second round.
 */
export const amLegs: Score = {
  tonic: 'G',
  beats: 4,
  again: { lead: 'organ' },
  voices: { lead: { on: 'talkbox', level: 1 }, brass: { level: 1 }, strings: { level: -3 } },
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
    {
      ...kick,
      tunes: { lead: `${onAir.call} | ${onAir.answer}` },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      ...kick,
      chords: 'iii | VI7 | ii7 V7 | I',
      tunes: { lead: "7:2 5:2 3':3 #1' | _:2 6:2 5:4 | 4' 2' 6 4 5' 4' 2' 7 | 1':6 -:2" },
      seconds: { strings: 'lead' },
    },
    {
      ...kick,
      chords: 'IV | iv | I/3 | VI7',
      tunes: {
        strings: "6:3 7:3 1' 4' | b6:3 b7 1':2 4' 5' | _:3 3' 1':4 | 5:2 6 7 #1':4",
        lead: "-:8 | -:8 | -:4 1' 3' 5':2 | -:8",
      },
      drums: beats.vexalon.drive,
    },
    {
      players: 'few',
      ...kick,
      chords: 'ii7 | II7 | V7sus | V7',
      tunes: { strings: "4':3 2' 6:3 #4' | _:3 2' 1':4 | 5:2 1':2 2':2 4':2 | 7:8" },
      drums: { ...beats.vexalon.drive, snare: '....X.......X..o ....X.......X..o X...X...X...X... XXXXXXXXXXXXXXXX' },
    },
    {
      players: 'all',
      ...kick,
      tunes: { lead: "5, 1 3 5:3 3 5 | 6:4 3':4 | 6, 2 4 6:3 4' 2' | - 4':3 2':4" },
      seconds: { brass: 'lead' },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      ...kick,
      chords: 'bVI | bVII | I | V7',
      tunes: { brass: "1':3 b3' b6':3 2' | _:3 4' b7':4 | 5':2 3':2 1':2 5:2 | 7 5 7 2' 4':2 -:2" },
    },
  ],
};

/**
 * The length has to match the stair section that opens amLegs: four bars of chords, and with
 * beats: 4 that makes 4 × 4 = 16. One more bar there would need 20 here, or the seam between
 * opening and round would fall inside the phrase. All seven sections have four bars, 112 beats in
 * all, so the first time round 96 of them are left. The score is named by a string, so whoever
 * renames the constant has to change the name here as well.
 */
export const amLegsIntro: Opening = { openingOf: 'amLegs', beats: 16 };

/** The fight with Vexalon in armor: too many arms, all of them waving. */
export const amArms: Score = {
  tonic: 'A',
  beats: 4,
  again: { lead: 'hand' },
  voices: {
    lead: { on: 'talkbox', octaves: -1, level: 1 },
    hand: { on: 'lead' },
    arm: { on: 'brass', octaves: -1, level: -1 },
  },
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
      tunes: { lead: "5, 1 b3 5:3 b6 5 | b3':4 1':4 | b7, 2 4 b7:3 5 4 | - 2':3 7:4" },
      figures: { strings: beats.vexalon.chords, bass: '11.11.15' },
      drums: { ...beats.vexalon.drive, crash: crashFirst(4) },
    },
    {
      players: 'few',
      chords: 'i | bVI | bVII | V',
      tunes: { lead: "1' b3' 5':2 b3' 1' 5:2 | b3' 1' b6:2 1' b6 b3:2 | 2' 4' 2':2 b7 4 b7:2 | 7 2' 5':2 2':4" },
      seconds: { arm: 'lead' },
      figures: { strings: beats.vexalon.chords, bass: '11.11.15' },
      drums: beats.vexalon.drive,
    },
    {
      chords: 'iv | bVII | bIII | bVI | iiø | V7 | i | V',
      tunes: {
        arm: "- 4:2 5 b6:2 1':2 | 2':3 1' b7:4 | 5:3 b6 b7:2 b3':2 | 1':6 b6:2 | 4:3 b6 2':4 | 7:3 5 4:3 b3' | _:4 1':4 | 7:2 5:2 2':4",
      },
      figures: { bows: 'abcbabcb', bass: '1...5...' },
      drums: grooves.half,
    },
    {
      chords: 'i | bVI | bVII | V',
      tunes: { lead: "5 1' b3' 5':3 b6' 5' | - b3':3 1':4 | 4 b7 2' 4':3 5' 4' | 2':4 5':4" },
      seconds: { arm: 'lead' },
      figures: { strings: beats.vexalon.chords, bass: '11.11.15' },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      players: 'all',
      chords: 'bVI | bVII | i | V',
      tunes: { lead: "1':2 b3' 1' b6:3 2' | _:2 4' 2' b7:4 | b3':2 5' b3' 1':4 | 7 7 7 7 5:2 -:2" },
      figures: { strings: beats.vexalon.chords, bass: '11.11.15' },
      drums: { ...beats.vexalon.charge, tom: '........ ........ ........ ....xxxx' },
    },
  ],
};

/**
 * Sixteen beats again, counted from the drum call: i | i | i | V is four bars of four. That
 * section has figures and drums but no tunes, so the opening is over before lead has its first
 * note in the next section. The fourth bar prepares the entry: tom and clap have nothing but dots
 * there, arm and strings share x.x.x.x., and floor runs on to x.x.xxxx. If the drum call grows or
 * shrinks, this number has to follow, or the fill is cut off from the entry it leads to.
 */
export const amArmsIntro: Opening = { openingOf: 'amArms', beats: 16 };

/**
 * Shared by amGloves, which spreads it into all sections but the first, and by amGlovesFinal,
 * which spreads it into all six, so a change here is heard in both. The bass has sixteen
 * characters to the bar, twice as fine as the usual eight. A section with figures of its own loses
 * both lines given here: the second and third of amGlovesFinal therefore repeat
 * beats.vexalon.chords beside their new bass, while its first leaves it out and lets the strings
 * take their part from choir. Sections without drums of their own keep the charge.
 */
const pain: Section = {
  chords: 'i | bVI | iv | V',
  figures: { bass: '1111111111111111', strings: beats.vexalon.chords },
  drums: beats.vexalon.charge,
};

/** The fight in which Vexalon hangs on cables: a machine in pain, smiling for the camera. */
export const amGloves: Score = {
  tonic: 'B',
  beats: 4,
  again: { lead: 'scream' },
  voices: {
    lead: { on: 'talkbox', octaves: -1, level: 1 },
    scream: { on: 'armonica' },
    choir: { level: 2 },
    static: { on: 'organ', level: -4 },
  },
  sections: [
    // Power-up.
    {
      chords: 'i | % | bII | V',
      tunes: { lead: "1:6 b3:2 | 1:2 b3:2 5:3 b2 | _:2 4:2 b6:2 b2':2 | 5 7 2' 4' 5':4" },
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
      tunes: { lead: "5, 1 b3 5:3 b6 5 | b3':4 1':4 | 1 4 5 b6:3 5 4 | - 2':3 7:4" },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      tunes: { lead: "5 1' b3' 5':3 4' b3' | - 1':3 b6:4 | 4 b6 1' 4':3 b3' 1' | 7:2 2':2 5':4" },
      seconds: { static: 'lead' },
    },
    {
      players: 'few',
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
      players: 'all',
      ...pain,
      chords: 'i | bII | i | bII',
      tunes: {
        lead: "1' 1' 1':2 5 5 5:2 | b2' b2' b2':2 b6 b6 b6:2 | - b3' b3':2 1' 1' 1':2 | 4' 4' 4':2 b2':2 b6:2",
      },
      drums: beats.vexalon.charge,
    },
    {
      ...pain,
      chords: 'bVI | bVII | V | V',
      tunes: { lead: "b3' 1' b6 1' b3':4 | - 2' b7 2' 4':4 | 5' 2' 7 2' 5':4 | 5' 4' 2' 7 5:2 -:2" },
      seconds: { choir: 'lead' },
    },
  ],
};

/**
 * These are the four bars of the power-up, 4 × 4 = 16 beats. In them the bass doubles its strokes
 * from bar to bar, 2, 4, 8 and 16, and the kick does the same with 1, 2, 4 and 8. The last bar of
 * that bass is the very pattern that pain repeats, so the round takes over at the pace the opening
 * has reached. With another count the seam would fall inside the climb or behind the first bars of
 * the next tune.
 */
export const amGlovesIntro: Opening = { openingOf: 'amGloves', beats: 16 };

/** The last part of that fight: sparks fly, and nobody counts viewers any more. */
export const amGlovesFinal: Score = {
  tonic: 'B',
  beats: 4,
  level: 1,
  voices: {
    lead: { on: 'talkbox', octaves: -1, level: 1 },
    choir: { level: 1 },
    low: { on: 'choir', level: -8 },
    bell: { level: -5 },
  },
  sections: [
    {
      ...pain,
      chords: 'bVI | bVII | i | V',
      tunes: { choir: "1':3 b7 b6:4 | 2':3 1' b7:3 b3' | _:3 2' 1':4 | 7:8" },
      seconds: { strings: 'choir' },
      figures: { bass: '1.11.11.1.11.11.' },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      chords: 'bVI | bVII | I | I',
      tunes: {
        lead: "1' b3' 1':2 b6 1' b3':2 | 2' 4' 2':2 b7 2' 4':2 | 5 1' 3' 5':3 #5' 6' | - 5':3 3':4",
        low: '1:8 | 2:8 | 3:8 | 5:8',
      },
      figures: { bass: '1.11.11.1.11.11.', strings: beats.vexalon.chords },
    },
    {
      ...pain,
      chords: 'IV | iv | I/5 | V7',
      tunes: { lead: "4':3 1' 6:3 4' | _:3 1' b6:4 | 3':3 1' 5:4 | 4' 2' 7 5 2':4", bell: '6:8 | b6:8 | 5:8 | 7:8' },
      figures: { bass: '1.11.11.1.11.11.', strings: beats.vexalon.chords },
      drums: beats.vexalon.drive,
    },
    {
      players: 'all',
      ...pain,
      chords: 'i | bVI | iv | V',
      tunes: { lead: "5' b3' 1' 5 b3' 1' 5 b3 | b3' 1' b6 b3 1' b6 b3 1 | 4' 1' b6 4 1' b6 4 1 | 5' 2' 7 5 2' 7 5 2" },
      drums: { ...beats.vexalon.charge, crash: crashFirst(4) },
    },
    {
      ...pain,
      chords: 'bII | % | V | %',
      tunes: {
        choir: "b2':4 4':4 | b6:8 | 7:4 2':4 | 5:8",
        lead: "- b2' 4' b6' - b2' 4' b6' | - b2' 4' b6' - b2' 4' b6' | - 7 2' 5' - 7 2' 5' | 5' 4' 2' 7 5':2 -:2",
      },
      drums: beats.vexalon.charge,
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

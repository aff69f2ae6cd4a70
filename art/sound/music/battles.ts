// Fights that anybody may run into, and what is heard just before them.
import type { Score, Section } from '../score/score';
import { beats, crashFirst, grooves } from './grooves';
import { ember, twoHorns } from './themes';

/**
 * Sets out fight music as plain data: each exported Score fixes a tonic, the beats in a bar and
 * the voices, then lists its sections in playing order. The strings and objects are put together
 * once, while the module loads, so the imported grooves and themes must be ready by then. Three of
 * the scores spread a shared base Section into each of their sections and override what differs;
 * the others write every section out. Inside a section, chords and tunes run side by side as
 * strings split into bars by '|', and their bar counts have to agree.
 */
const stepping = '1 2 4:2 b3:4 | 1 2 b7,:2 1:4 | 1 2 4:2 5:2 b7 5 | - 4:2 b3 2:4';
/**
 * Starts like stepping and parts from it halfway through the second bar, where '1:2 5 b6' replaces
 * the long 1:4 and the tune climbs on. The last bar, '4 b3 2 b7, 1:4', comes home to 1, which is
 * why its section overrides the chords to end on 'bVII i'. The rhythm is tied to the behind part:
 * that one waits four steps and then walks in bars one and four, exactly under the held b3:4 and
 * 1:4. Put moving notes there and the steps behind are covered.
 */
const arriving = '1 2 4:2 b3:4 | 1 2 b7,:2 1:2 5 b6 | _:2 5 4 5:2 b3:2 | 4 b3 2 b7, 1:4';
/**
 * Common ground for the six sections of amBattle1. The spread is shallow, and a field written
 * after it replaces the whole field: the two sections that bring in bows lose the strings pattern
 * and have to write the bass out again. For the same reason a crash is added by spreading
 * grooves.drive once more; drums with nothing but a crash would drop the rest of the groove. Two
 * sections put players before the spread, so a players field added here would override theirs.
 * Sections that keep these figures share one object, and a write through one of them would show in
 * the others.
 */
const fight: Section = {
  chords: 'i | bVI | bIII | bVII',
  figures: { strings: 'xxx.x...', bass: '1.1.8.1.' },
  drums: grooves.drive,
};

/** An ordinary fight, which is a way of saying hello. Brisk: one foot, then the other. */
export const amBattle1: Score = {
  tonic: 'A',
  beats: 4,
  again: { lead: 'horn' },
  voices: {
    horn: { on: 'brass' },
    lead: { level: 1, echo: 0.1 },
    strings: { hold: 0.6 },
    reed: { octaves: -1 },
    behind: { on: 'keys', level: -2 },
  },
  sections: [
    { ...fight, tunes: { lead: stepping }, drums: { ...grooves.drive, crash: crashFirst(4) } },
    // Whoever walks like that hears steps behind them.
    {
      ...fight,
      chords: 'i | bVI | iv i | bVII i',
      tunes: { lead: arriving, behind: '-:4 1 2 b3:2 | -:8 | -:8 | -:4 1 2 b3:2' },
    },
    {
      players: 'few',
      ...fight,
      chords: 'bIII | bVI | bVII | v',
      tunes: {
        lead: "- 5 b7 b3':3 2' b7 | 1':3 b6:3 1':2 | - b7 2' 4':3 b3' 2' | b7:3 5:5",
        reed: '5:8 | b3:8 | 4:8 | 2:4 b7,:4',
      },
      figures: { bows: 'abcbabcb', bass: '1.1.8.1.' },
    },
    {
      ...fight,
      chords: 'bIII | bVI | iv | V',
      tunes: {
        lead: "- 5 b7 b3':3 4' 5' | b3':3 1':3 b6:2 | - 1' b3' 4':3 b3' 1' | 2':3 7:5",
        reed: "5:8 | b6:8 | 1':8 | 7:4 2:4",
      },
      figures: { bows: 'abcbabcb', bass: '1.1.8.1.' },
    },
    {
      players: 'all',
      ...fight,
      tunes: { lead: "1' 2' 4':2 b3':4 | 1' 2' b7:2 1':4 | 1' 2' 4':2 5':2 4' b3' | - 2':3 b7:4" },
      seconds: { reed: 'lead' },
      drums: { ...grooves.charge, crash: crashFirst(4) },
    },
    {
      ...fight,
      chords: 'i | bVI | iv i | V',
      tunes: { lead: "1' 2' 4':2 b3':4 | 1' 2' b7:2 1':3 b6 | _:2 5 4 5:2 b3:2 | 2 4 5 7 5:2 -:2" },
      seconds: { reed: 'lead' },
      drums: grooves.charge,
    },
  ],
};

/**
 * Base for the six sections of amBattle2. Counting eight steps to the bar, tri falls on 1 and 7,
 * pluck on 4 and 8, rim on 3 and 7, thud on 1 and 6, so steps 2 and 5 stay empty; a stroke put
 * there closes the gaps that keep it sparse. Overrides replace whole groups: the third and fourth
 * sections give tri and bows and so lose pluck, the fifth repeats rim because its drums would
 * otherwise drop it, and the last keeps a single thud. The chords here serve the first, second and
 * fifth sections, so check those tunes before changing them.
 */
const thin: Section = {
  chords: 'i | bVII | bVI | iv',
  figures: { tri: '1.....5.', pluck: '...a...c' },
  drums: { rim: '..x...x.', thud: 'x....x..' },
};

/** Fights in an area that is nearly emptied: the same street with fewer people in it, thinned out and wary. */
export const amBattle2: Score = {
  tonic: 'A',
  beats: 4,
  room: { seconds: 1.8, level: 1.2 },
  voices: { lead: { octaves: -1 }, wind: { on: 'strings', level: -4 } },
  sections: [
    { ...thin, tunes: { lead: '1 2 4:2 b3:4 | -:8 | 1 2 b7,:2 1:4 | -:8' } },
    { ...thin, tunes: { lead: '1 2 4:2 b3:4 | -:4 2 4 b7,:2 | 1 2 b7,:2 1:4 | -:8', wind: '5:8 | 4:8 | b3:8 | 1:8' } },
    {
      players: 'few',
      ...thin,
      chords: 'iv | i | bII | V',
      tunes: { wind: 'b6:6 5 4 | 5:7 b6 | _:6 4 b2 | 2:8', lead: '-:4 4 b3 1:2 | -:8 | -:4 b2 4 b6:2 | 5:8' },
      figures: { tri: '1...1...', bows: 'a.a.b.b.' },
    },
    {
      ...thin,
      chords: 'bVI | bVII | i | i',
      tunes: { wind: "1':6 b7 b6 | b7:8 | 5:8 | -:8", lead: '-:8 | -:4 4 2 b7,:2 | 1 2 4:2 b3:4 | 1 2 b7,:2 1:4' },
      figures: { tri: '1...1...', bows: 'a.a.b.b.' },
    },
    {
      players: 'all',
      ...thin,
      tunes: { lead: "5 b7 1':2 5:4 | 4 5 2:2 4:4 | b3 4 1:2 b3:3 1 | _:8" },
      drums: { rim: '..x...x.', kick: 'x..x....', tick: 'x.x.x.x.' },
    },
    {
      ...thin,
      chords: 'i | bVII | iv | v',
      tunes: { lead: '1 2 4:2 b3:4 | -:8 | 1 4 b6:2 4:4 | -:8', wind: '5:8 | 4:8 | 4:8 | 2:8' },
      drums: { thud: 'x.......' },
      force: [0.95, 0.8],
    },
  ],
};

/**
 * Three beats to the bar, so a bar of tune is six steps and the patterns divide by three: '.xx'
 * has one step per beat, '1...5.' has two. The first two sections have eight chords and add four
 * bars of their own to ember.minor, so that fragment has to supply exactly four; twoHorns.call in
 * the boy part is under the same rule. A change to these drums reaches the first section, which
 * spreads them and adds its crash, and the second and last, which take them as they are; the other
 * five write their own.
 */
const plea: Section = {
  chords: 'i | bVI | V7 | i',
  figures: { strings: '.xx', bass: '1...5.' },
  drums: { kick: 'x.....', snare: '..x.x.', hat: 'xxxxxx' },
};

/**
 * The fight with Morvena: her own lullaby, thrown instead of sung, and later on Tavrin's horns, since she keeps a chair
 * for him.
 */
export const amMorvenaboss: Score = {
  tonic: 'F',
  beats: 3,
  voices: {
    strings: { hold: 0.7 },
    lead: { on: 'flute' },
    under: { on: 'reed', octaves: -1 },
    cello: { octaves: -1 },
    boy: { on: 'horn', octaves: -1 },
  },
  sections: [
    {
      ...plea,
      chords: 'i | bVI | V7 | i | i | iv | bVI | V',
      tunes: {
        lead: `${ember.minor} | b3:2 2 b3 5:2 | 1':4 b7:2 | b6:2 5 4 b3:2 | 2:6`,
        cello: "-:6 | -:6 | -:6 | - 5 1' b3' 1':2 | -:6 | -:6 | -:6 | - 5 7 2' 5':2",
      },
      drums: { ...plea.drums, crash: 'x.. ... ... ... ... ... ... ...' },
    },
    {
      ...plea,
      chords: 'i | bVI | V7 | i | i | bVI | V7 | i',
      tunes: { lead: `${ember.minor} | 5:2 4 5 1':2 | b3':4 1':2 | 2':2 7 5 4:2 | b3:6` },
      seconds: { under: 'lead' },
    },
    // For eight bars she remembers how it goes.
    {
      players: 'few',
      ...plea,
      chords: 'bVI | bIII | iv | bIII | bVI | bIII | bII | V7',
      tunes: {
        lead: "b3':2 2' 1' b6 b7 | _:4 5:2 | b6:2 5 4 1':2 | b7:4 5:2 | b3':2 2' 1' b6 b7 | _:4 b3':2 | 4':2 b2' b6 4:2 | 5:6",
      },
      figures: { keys: 'a.b.c.', bass: '1..', pad: '=x' },
      drums: { brush: '.xx' },
      force: 0.9,
    },
    {
      players: 'all',
      ...plea,
      chords: 'i | bVI | V7 | V7',
      tunes: { lead: "b3':2 2' b3' 5' b6' | _:4 5':2 | 4':2 2' 7 5:2 | 7:4 -:2" },
      drums: { kick: 'x...x.', snare: '..x.xx', hat: 'xxxxxx' },
    },
    // She means it more quietly now, and sparks fly off every long note.
    {
      ...plea,
      chords: 'i | v | bVI | bIII | iv | i | iiø | V7',
      tunes: {
        cello: "5:3 b6 1':2 | b7:4 5:2 | b6:3 1' b3':2 | b7:6 | 1':3 b7 b6:2 | 5:4 1':2 | b6:2 5 4 2':2 | 7:4 -:2",
        lead: "-:6 | -:2 b7 2' 5':2 | -:6 | -:2 b7 b3' 5':2 | -:6 | -:2 1' b3' 5':2 | -:6 | - 7 2' 4' 5':2",
      },
      figures: { bows: 'abcbab', bass: '1...5.' },
      drums: { kick: 'x.....', rim: '..x.x.', hat: 'x.x.x.' },
    },
    // There is another chair at her table, and one hears whose it is.
    {
      ...plea,
      chords: 'i | bVII | iv | i | i | bVII | iv | V',
      tunes: {
        boy: `${twoHorns.call} | 5:2 b6 5 b7 1' | 2':3 b7:3 | b6:2 5 4:2 b3 | 5:6`,
        lead: "-:6 | -:6 | -:6 | - 5 1' b3' 5':2 | -:6 | -:6 | -:6 | - 2' 5' 4' 2':2",
      },
      figures: { bows: 'abcbab', pad: '=x', bass: '1.....' },
      drums: { floor: 'x.....', brush: '..x.x.' },
      force: [0.8, 1],
    },
    {
      players: 'all',
      ...plea,
      chords: 'i | bVI | V7 | i | i | iv | bVI | V',
      tunes: {
        lead: "b3':2 2' b3' 5':2 | b6':4 5':2 | _ 4' b3' 2':3 | b3':6 | b3':2 4' 5' 1'':2 | b6':4 4':2 | b3':2 1' b3' b6':2 | 5':6",
        boy: "1':4 5:2 | b6:4 1':2 | 7:4 5:2 | 1':6 | 1':4 b3':2 | 1':4 b6:2 | b3':4 1':2 | 7:4 2':2",
      },
      drums: { kick: 'x...x.', snare: '..x.xx', hat: 'xxxxxx', crash: 'x.. ... ... ... ... ... ... ...' },
    },
    {
      ...plea,
      chords: 'bVI | iiø | V7 | V7',
      tunes: { lead: "b3':3 1' b6:2 | 1':3 b6 4:2 | 5:2 7 2' 4':2 | 5':4 -:2" },
      seconds: { under: 'lead' },
    },
  ],
};

/** Tension before a fight: somebody looks at you. Slowed to a quarter it becomes a drone, so it lives high up. */
export const amPrebattle: Score = {
  tonic: 'E',
  beats: 4,
  level: -3,
  room: { seconds: 2.4, level: 1.2 },
  voices: {
    eye: { on: 'choir', octaves: 1, level: 2 },
    glass: { octaves: 1, level: 3 },
    bows: { octaves: 1, level: 1 },
  },
  sections: [
    {
      chords: 'i | % | bII/1 | i',
      figures: { eye: '=x', bows: 'a.a.a.a.', tri: '1.......' },
      tunes: { glass: '-:4 5:4 | -:4 b3:4 | -:4 b6:4 | -:4 5:4' },
      force: [0.7, 0.85],
    },
    {
      chords: 'i | bVI | bII | V',
      figures: { eye: '=x', bows: 'a.aba.ab', tri: '1.......' },
      tunes: { glass: "-:2 5 b6 5:4 | -:2 b3 4 b3:4 | -:2 4 b6 b2':4 | 7:8" },
      drums: { tick: 'x...x...' },
    },
    {
      chords: 'iv | i | bII | i',
      figures: { eye: '=x', bows: 'abababab', tri: '1...1...' },
      tunes: { glass: "1':4 b6:4 | 5:8 | b2':4 b6:4 | 5:8" },
      drums: { tick: 'x.x.x.x.' },
    },
    {
      chords: 'bVI | iiø | V',
      figures: { eye: '=x', bows: 'abababab', tri: '1...1...' },
      tunes: { glass: "b3':4 1':4 | b6:4 4:4 | 5:8" },
      drums: { tick: 'xxxxxxxx' },
      force: [0.95, 0.75],
    },
  ],
};

/** The fog on the way into Brumewick, in which Gribb follows the player unseen. */
export const amPreshock: Score = {
  tonic: 'E',
  beats: 4,
  level: -2,
  voices: { horn: { octaves: -1 } },
  sections: [
    {
      chords: 'i | % | bVI | %',
      tunes: { horn: '5:2 b6 5 4:2 b3:2 | 1:8 | 1:2 b3:2 b6:4 | -:8' },
      figures: { bows: 'a.a.a.a.', sub: '1-------' },
      drums: grooves.clock,
    },
    {
      chords: 'iv | i | bII | V',
      tunes: { horn: "4:2 5 4 b3:2 1 5 | _:8 | 4:2 b6:2 b2':4 | 7:8" },
      figures: { bows: 'a.aba.ab', sub: '1-------' },
      drums: { tick: 'xxxxxxxx', thud: 'x...x...' },
    },
    {
      chords: 'i | bVII | bVI | V | i | V',
      tunes: {
        horn: "1':4 5:4 | b7:4 4:3 b6 | _:4 b3:4 | 5:8 | 5:2 b6 5 4:2 b3:2 | 2:4 7,:4",
        strings: "b3':8 | 2':8 | 1':8 | 7:8 | 1':8 | 7:8",
      },
      figures: { bows: 'abababab', sub: '1---1---' },
      drums: { tick: 'xxxxxxxx', thud: 'x..xx..x' },
    },
  ],
};

/** Fights with the guards of Brumewick on the dark route: two against one, and the one isn't you. */
export const amShock: Score = {
  tonic: 'E',
  beats: 4,
  // Then the other one leads.
  again: { lead: 'other', shadow: 'lead' },
  voices: {
    other: { on: 'strings', level: 1 },
    lead: { on: 'horn', level: 1 },
    shadow: { on: 'reed', octaves: -1, level: -1 },
    bows: { level: 1 },
  },
  sections: [
    {
      chords: 'i | bII',
      figures: { bass: '1.11.11.', bows: beats.tavrin.chords },
      drums: { kick: 'x..x..x.', snare: '........ ..x.xxxx', crash: 'x... ....' },
    },
    {
      chords: 'i | bVII | iv | i',
      tunes: { lead: '5:3 b6 5:2 4 b3 | 1:4 b7,:3 4 | _:3 5 b3:2 2:2 | 1:8' },
      figures: { bass: '1.11.11.', bows: beats.tavrin.chords },
      drums: beats.tavrin.charge,
    },
    {
      chords: 'i | bVII | iv | v',
      tunes: { lead: twoHorns.answerInFour },
      seconds: { shadow: 'lead' },
      figures: { bass: '1.11.11.', bows: beats.tavrin.chords },
      drums: beats.tavrin.charge,
    },
    // The second one answers before the first has finished.
    {
      chords: 'bVI | bVII | i | % | bVI | bVII | V | %',
      tunes: {
        lead: "b3':3 1' b6:2 -:2 | 2':3 b7 4:2 -:2 | b3':3 1' 5:2 -:2 | 5' 4' b3' 1' 5:2 -:2 | b3':3 1' b6:2 -:2 | 4':3 2' b7:2 -:2 | 7 2' 5':2 4':2 2' 7 | _:4 5:4",
        shadow:
          '-:4 b6 b3 1:2 | -:4 b7 4 2:2 | -:4 5 b3 1:2 | -:4 5 b3 1:2 | -:4 b6 b3 1:2 | -:4 b7 4 2:2 | -:4 7 5 2:2 | 5:4 2:4',
      },
      figures: { bass: '1.1.1.1.', strings: '=x' },
      drums: beats.tavrin.drive,
    },
    {
      chords: 'i | bII | i | bII',
      tunes: { lead: "5' 5' b6' 5' 4':2 b3':2 | - 4' b6' 4' b2':4 | 5' 5' b6' 5' 1':2 b3':2 | b2' b2' 4' b2' b6:4" },
      figures: { bass: '1111111111111111', bows: beats.tavrin.chords },
      drums: beats.tavrin.charge,
    },
    {
      chords: 'i | bVII | iv | V',
      tunes: { lead: "5':3 b6' 5':2 4' b3' | 1':4 b7:3 4' | _:3 5' b6':2 4':2 | 5':2 2':2 7:2 5:2" },
      seconds: { shadow: 'lead' },
      figures: { bass: '1.11.11.', bows: beats.tavrin.chords },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
  ],
};

/** The long walk to the sun. */
export const amTerror: Score = {
  tonic: 'C',
  beats: 4,
  voices: { grin: { on: 'musicbox', octaves: 1, level: 1 }, low: { on: 'brass', octaves: -1 } },
  sections: [
    {
      chords: 'i | bII/1 | i | bII/1',
      tunes: { low: '1:4 b2:3 1 | _:4 b2:4 | 1:2 b2:2 1:2 b2:2 | 1 b2 1 b2 1 b2 1 b2' },
      figures: { bass: '1.......' },
      drums: { floor: 'x...x...' },
      force: [0.8, 1],
    },
    {
      chords: 'io | bII | io | bII',
      tunes: { grin: "5:2 #4 6:3 - 1 | 4 b6:2 4 b2:3 5 | _:2 #4 6:3 - 1' | b6 4 b2 4 b6:4" },
      figures: { bass: '1.1.1.11', bows: 'xxx.xx..' },
      drums: { kick: 'x.x...x.', snare: '....x...', floor: '......xx' },
    },
    {
      chords: 'iv | io | bII | V',
      tunes: {
        low: "4:3 b6 1':4 | b5:3 b3 1:4 | b2:3 4 b6:4 | 5:4 7,:4",
        grin: "-:4 1' b6 4:2 | -:4 b5 b3 1:2 | -:4 b2' b6 4:2 | 7 5 7 2' 5':2 -:2",
      },
      figures: { bass: '1.1.1.11', bows: 'xxx.xx..' },
      drums: { kick: 'x.x...x.', snare: '....x...', floor: '......xx' },
    },
    {
      players: 'all',
      chords: 'io | bII | io | bII | V',
      tunes: {
        grin: "b5':2 b3':2 1':3 4' | _:2 b2':2 b6:4 | b5' b5' b3':2 1' 1' b5:2 | 4' 4' b2':2 b6 b6 4:2 | 7:2 -:6",
        low: '1:8 | b2:8 | 1:8 | b2:8 | 5,:8',
      },
      figures: { bass: '11111111', bows: 'xxxxxxxx' },
      drums: { kick: 'x.x.x.x.', snare: '..x...x.' },
    },
    {
      chords: 'i | bII | bII | i',
      tunes: { low: '1:8 | b2:8 | b2:4 b6:4 | 1:8' },
      figures: { bass: '1-------' },
      drums: { floor: 'x..x..x.', swell: '........ ........ ........ x-------' },
    },
  ],
};

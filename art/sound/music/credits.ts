// Three songs for the names of everybody who was there. Pictures and pages turn with their phrases.
import type { Score, Section } from '../score/score';
import { crashFirst, grooves } from './grooves';
import { adrift, grandPlan } from './themes';

const road: Section = {
  chords: 'I | IV | I | V',
  figures: { pluck: 'x.xxx.xx', bass: '1...5...' },
  drums: grooves.pop,
};

/** The open road. Osbrick reads the map, Gribb has both hands in his pocket. */
export const amCredits1: Score = {
  tonic: 'G',
  beats: 4,
  voices: {
    reed: { level: 1 },
    sax: { octaves: -1 },
    horn: { on: 'brass', octaves: -1, level: -1 },
  },
  sections: [
    // The cast
    {
      ...road,
      tunes: { sax: '1 1 3:2 5 3 1:2 | 6,:2 1:2 4:4 | 1 1 3:2 5 6 5 2 | _:4 5,:4' },
      figures: { pluck: '1.x.5.x.' },
      drums: { brush: 'x.o.x.oo' },
    },
    {
      ...road,
      chords: 'I | IV | I | bVII I',
      tunes: { reed: `${grandPlan.call} | ${grandPlan.answer}` },
      figures: { pluck: '1.x.5.x.' },
      drums: grooves.stroll,
    },
    {
      ...road,
      chords: 'I7 | % | IV | V',
      tunes: { sax: "b3 3 5:3 - 6:2 | 5 3 1:4 -:2 | 4 b5 4:2 6 1' 6 7 | _:4 5:4" },
      figures: { pluck: '1.x.5.x.' },
      drums: grooves.stroll,
    },
    {
      ...road,
      chords: 'IV | I | II7 | V',
      tunes: { reed: "4 4 6:2 1':3 6 | 5:2 3 5 1:4 | 2 2 #4:2 6:3 1' | 7:2 2' 7 5:4" },
      seconds: { sax: 'reed' },
      drums: grooves.stroll,
    },
    {
      ...road,
      chords: 'vi | iii | IV | V',
      tunes: { flute: "1':3 7:3 6 3 | 5:3 3 7:3 6 | _:3 1' 4':2 1':2 | 2':8" },
      drums: { ...grooves.pop, snare: '..x...x. ..x...x. ..x...x. x.x.xxxx' },
      force: [0.95, 1.05],
    },
    // The drive
    {
      ...road,
      tunes: { horn: "1 1 3:2 5 6 5:2 | 6:2 5 3 4:4 | 1' 1' 3':2 1' 6 5 7 | _:2 5:2 2':4" },
      seconds: { reed: 'horn' },
      drums: { ...grooves.pop, crash: crashFirst(4) },
    },
    {
      ...road,
      chords: 'vi | IV | I | V',
      tunes: { reed: "- 3':2 1' 6:2 1':2 | 4':3 1' 6:4 | 5':3 3' 1':2 5:2 | 2':4 7:4" },
      seconds: { horn: 'reed' },
    },
    // The long page
    {
      ...road,
      chords: 'I | V/7 | vi | IV',
      tunes: { flute: "5:4 1':4 | 2':3 7 5:3 1' | _:3 3' 6:4 | 6:4 4:4" },
      figures: { pluck: 'abcdcbcd', bass: '1...5...' },
    },
    {
      ...road,
      chords: 'I | V/7 | IV | V',
      tunes: {
        flute: "5:4 1':4 | 2':3 5' 2':4 | 4':3 1' 6:4 | 7:8",
        sax: "1 1 3:2 5 6 5:2 | -:8 | 4 4 6:2 1':4 | -:8",
      },
      figures: { pluck: 'abcdcbcd', bass: '1...5...' },
    },
    {
      ...road,
      chords: 'I | IV | I | bVII I',
      tunes: { reed: `${grandPlan.call} | ${grandPlan.answer}`, flute: "3':8 | 4':8 | 5':8 | 4':4 3':4" },
      drums: { ...grooves.pop, crash: crashFirst(4) },
    },
    {
      ...road,
      chords: 'vi | IV | ii | V7',
      tunes: { sax: "6:2 5 3 1':4 | 6:2 4 1 4:3 2 | _:2 4 6 1':4 | 7 5 4 2 5:4" },
      seconds: { flute: 'sax' },
    },
    {
      ...road,
      chords: 'IV | V | I | I',
      tunes: { reed: "6:2 1':2 4':3 2' | _:2 7:2 5:4 | 1 1 3:2 5 3 1:2 | 1:2 -:6" },
      figures: { pluck: 'x.xxx.xx x.xxx.xx x.x.x... x-------', bass: '1...5... 1...5... 1...5... 1-------' },
      drums: {
        kick: 'x..xx... x..xx... x..xx... x.......',
        snare: '..x...x. ..x...x. ..x...x. ........',
        hat: 'xoxoxoxo xoxoxoxo xoxoxoxo ........',
        crash: '.... .... .... x...',
      },
    },
  ],
};

/**
 * One section between the dances returns to this base, so a change here is heard there as well as
 * at the start of amCredits2. The opening section needs its empty drums object, because leaving
 * the key out would bring in the brushes. Horn and armonica take turns, two bars each, one resting
 * with -:8 while the other plays. On the return the horn repeats its first two bars note for note,
 * so new chords must suit it both times. From adrift.call to the singer's first bars, chords,
 * figures and drums are all replaced, and nothing set here is heard.
 */
const bench: Section = {
  chords: 'Imaj7 | vi7 | IVmaj7 | V7sus',
  figures: { keys: 'x--.x---', bass: '1--.5---' },
  drums: grooves.brushes,
};
/**
 * A single bar of six beats counts the dance in: the singer's 5:2 -:2 5:2 -:2 5:2 5:2 makes 12
 * half-beats, and the block's x.x.xx, one character a beat, falls on the same beats 1, 3, 5 and 6.
 * The microphone section before it has these same four chords but spells them out itself, so a
 * change here doesn't reach it. The last dance section writes its patterns out for four bars, to
 * end kick, bass and keys in the third and rest in the fourth; it must name the strings again,
 * since its figures replace these.
 */
const party: Section = {
  chords: 'I | V | vi | IV',
  figures: { bass: '1.1.1.1.', keys: '..x...x.', strings: '=x' },
  drums: grooves.disco,
};

/** Two on a bench who don't say it; then somebody counts in, and it doesn't matter any more. */
export const amCredits2: Score = {
  tonic: 'D',
  beats: 4,
  voices: {
    horn: { on: 'brass', octaves: -1 },
    singer: { on: 'choir', level: 2 },
    keys: { level: 1 },
    lead: { on: 'talkbox' },
  },
  sections: [
    // The bench: one spear, one stammer
    { ...bench, drums: {}, force: 0.8 },
    {
      ...bench,
      tunes: {
        horn: "1 5 1':2 7 6 5:2 | 3 5 6:2 5:4 | -:8 | -:8",
        armonica: '-:8 | -:8 | 3 - 3 4 - 6:3 | - 5 4 2 - 2:3',
      },
    },
    {
      ...bench,
      chords: 'ii7 | V7 | iii7 | vi7',
      tunes: {
        armonica: '6 - 6 4 - 2:3 | 7 - 5 4 - 2:3 | -:8 | -:8',
        horn: "-:8 | -:8 | 5 7 2':2 7 5 3 1' | _ 6 5:2 3:4",
      },
    },
    {
      ...bench,
      chords: 'IVmaj7 | iv6 | I/5 | V7',
      tunes: { horn: "6:4 1':4 | _:2 b6:2 1':4 | 5:8 | 7:8", glass: '4:4 6:4 | 4:4 b6:4 | 3:8 | 2:8' },
      force: [1, 0.85],
    },
    // A page, and the ghost at the piano
    {
      ...bench,
      chords: 'Imaj7 | vi7 | II vi7 | V7sus',
      tunes: { theremin: adrift.call },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      ...bench,
      chords: 'Imaj7 | iii7 | vi7 | II',
      tunes: { theremin: adrift.answer },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      ...bench,
      chords: 'vi7 | iii7 | IVmaj7 | V7sus',
      tunes: { theremin: "3':3 2':3 1' 6 | 7:4 5:3 6 | _:3 1' 3':2 1':2 | 2':8" },
      seconds: { glass: 'theremin' },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', hat: 'xoxoxoxo' },
    },
    {
      ...bench,
      chords: 'ii7 | V7 | Imaj7 | I6',
      tunes: { theremin: "4':3 3':3 2' 6 | 7:3 6 5:2 4:2 | 3:8 | -:8" },
      figures: { keys: '..x...x.', bass: '1..1..5.' },
      drums: { kick: 'x....x..', rim: '..x...x.', hat: 'xoxoxoxo' },
    },
    // The microphone is on; the singing starts when two and a half bars are gone
    {
      ...bench,
      chords: 'I | V | vi | IV',
      tunes: { singer: "-:8 | -:8 | -:3 5 6:2 1':2 | 1':3 6 4:4" },
      figures: { keys: 'x..x..x.', bass: '1...5...' },
      drums: { kick: 'x...x...', clap: '..x...x.' },
    },
    {
      ...bench,
      chords: 'I | V',
      tunes: { singer: "3':3 2' 1':2 5:2 | 2':3 1' 7:2 5:2" },
      figures: { keys: 'x..x..x.', bass: '1...5...' },
      drums: { kick: 'x...x...', clap: '..x...x.' },
    },
    {
      beats: 2,
      chords: 'IV',
      tunes: { singer: "6:2 1':2" },
      figures: { keys: 'x...', bass: '1...' },
      drums: { kick: 'x.' },
    },
    // "One, two ..."
    {
      beats: 6,
      chords: 'V7',
      tunes: { singer: '5:2 -:2 5:2 -:2 5:2 5:2' },
      drums: { block: 'x.x.xx', snare: '........xxxx' },
    },
    // The dance
    {
      ...party,
      tunes: { lead: "5, 1 3 5:3 #5 6 | - 7:3 5:4 | 6 1' 3' 1':3 7 6 | 6:4 4:4" },
      drums: { ...grooves.disco, crash: crashFirst(4) },
    },
    {
      ...party,
      chords: 'I | V | IV | V',
      tunes: { lead: "5 1' 3' 5':3 3' 1' | - 2':3 7:4 | 6 1' 4' 6':3 4' 1' | 7:2 2':2 5':4" },
      seconds: { horn: 'lead' },
    },
    // The long page: all of them cut in
    {
      ...party,
      chords: 'ii | V | iii | vi',
      tunes: {
        horn: "4 6 1':2 6 4 2:2 | 5 7 2':2 7 5 2:2 | 3 5 7:2 5 3 7, 1 | _:4 6:4",
        flute: "4':8 | 5':8 | 5':8 | 3':8",
      },
    },
    {
      ...party,
      chords: 'IV | V | I | I',
      tunes: {
        horn: "4 6 1':2 6 4 6:2 | 5 7 2':2 7 5 7:2 | - 5 1':2 7 6 5:2 | 3 5 6:2 5:4",
        flute: "6':8 | 5':8 | 3':8 | 5':8",
      },
    },
    {
      ...party,
      tunes: {
        singer: "5:2 1':2 3':4 | 2':3 1' 7:4 | 1':3 2' 3':2 1':2 | 6:4 4:4",
        armonica: "3 - 3 5 - 1':3 | 2 - 2 5 - 7:3 | - - 3 6 - 1':3 | 4 - 4 6 - 1':3",
      },
    },
    {
      ...party,
      chords: 'I | V | IV | V',
      tunes: { singer: "5:2 1':2 3':4 | 5':3 3' 2':3 4' | _:3 3' 1':2 6:2 | 7:8" },
      seconds: { lead: 'singer' },
    },
    // Between two dances they are back on the bench, out of breath.
    {
      ...bench,
      tunes: {
        horn: "1 5 1':2 7 6 5:2 | 3 5 6:2 5:4 | -:8 | -:8",
        armonica: "-:8 | -:8 | 3' - 3' 4' - 6':3 | 5' - 4' 2' - 2':3",
      },
      force: [0.8, 1],
    },
    {
      ...party,
      chords: 'bVI | bVII | I | V',
      tunes: { lead: "1':3 b3' b6':3 2' | _:3 4' b7':4 | 5':3 3' 1':4 | 7:2 2':2 5':4" },
      seconds: { horn: 'lead' },
      drums: grooves.drive,
    },
    {
      ...party,
      tunes: {
        lead: "5 1' 3' 5':3 3' 5' | 5':4 2':4 | 3' 6' 3' 1':3 3' 6' | 6':4 4':4",
        singer: "3':8 | 2':8 | 1':8 | 1':8",
        horn: "1 5 1':2 7 6 5:2 | 5 7 2':2 7:4 | - 1' 3':2 1' 6 3:2 | 4 6 1':2 6:4",
      },
      drums: { ...grooves.disco, crash: crashFirst(4) },
      force: 0.85,
    },
    {
      ...party,
      chords: 'IV | iv | I/5 | V7',
      tunes: { lead: "6':4 4':4 | b6':4 4':3 5' | _:4 3':4 | 4':4 2':4" },
      seconds: { singer: 'lead', horn: 'lead' },
      force: 0.85,
    },
    {
      ...party,
      chords: 'IV V | I | I | I',
      tunes: { lead: "6 1' 4':2 7 2' 5':2 | 1'':4 5' 3' 1':2 | 1':2 -:6 | -:8" },
      figures: {
        bass: '1.1.1.1. 1.1.1.1. 1------- ........',
        keys: '..x...x. ..x...x. x------- ........',
        strings: '=x',
      },
      drums: {
        kick: 'xxxx xxxx x... ....',
        clap: '.x.x .x.x .... ....',
        crash: '.... x... x... ....',
        open: '.x.x.x.x .x.x.x.x ........ ........',
      },
      force: [1, 0.8],
    },
  ],
};

/**
 * Used for amCredits3 alone; the Citadel music has its own constant of this name with other
 * values, and neither affects the other. The sections of this song share no base, so each one
 * carries its own chords and figures. Short bars need tunes to match: beats: 2 takes 4:2 2:2, four
 * half-beats, and beats: 3 takes 5:6, six of them. From the closing words on, force only falls or
 * holds, 0.85 to 0.7, 0.6, 0.6 to 0.35, then 0.3, so raising one value alone would break the fade.
 * The whole song lasts 75 beats.
 */
const hall = { seconds: 2.2, level: 1.2 };

/** Home at dusk. Two cups, four chairs; the lamp is already on when the words come. */
export const amCredits3: Score = {
  tonic: 'F',
  beats: 4,
  level: -2,
  room: hall,
  voices: {
    cello: { octaves: -1, level: -2 },
    keys: { level: 1 },
    flute: { level: -3 },
    lamp: { on: 'glass', octaves: 1, level: 2, echo: 0.25 },
  },
  sections: [
    {
      chords: 'I | IV | V7 | I',
      tunes: { flute: '3:3 2 3:2 5:2 | 6:4 5:4 | _ 4:2 3 2:2 3:2 | 1:8' },
      figures: { keys: 'a.bcd.cb', pad: '=x' },
    },
    {
      chords: 'vi | iii | IV | V',
      tunes: {
        cello: "6:4 1':2 2':2 | 3':6 4' 3' | 4':4 1':2 6:2 | _ 5:7",
        flute: "-:4 3':4 | 2':4 7:4 | 1':4 6:4 | 7:8",
      },
      figures: { keys: 'a.bcd.cb', strings: '=x' },
    },
    // The last picture
    {
      chords: 'I | IV | IV V',
      tunes: { strings: "3':3 2' 3':2 5':2 | 6':4 5':4 | _ 4':2 3' 2':2 7:2" },
      seconds: { cello: 'strings' },
      figures: { keys: 'abcdcbcb', sub: '1---1---' },
    },
    { beats: 2, chords: 'V7', tunes: { strings: '4:2 2:2' }, figures: { keys: 'abcb' }, force: 0.9 },
    // The closing words
    {
      chords: 'I IV | V | IV',
      tunes: { lamp: '1:3 5 4:2 2:2 | 3:3 2 7,:4 | 1:3 5 6:2 4:2' },
      figures: { pad: '=x', keys: 'a...c...' },
      force: [0.85, 0.7],
    },
    { beats: 3, chords: 'I/5', tunes: { lamp: '5:6' }, figures: { pad: '=x' }, force: 0.6 },
    // Nothing moves any more
    { chords: 'I | I | I', tunes: { keys: "1':8 | 5:8 | 1:8" }, figures: { pad: '=x' }, force: [0.6, 0.35] },
    { beats: 2, chords: 'I', figures: { pad: '=x' }, force: 0.3 },
  ],
};

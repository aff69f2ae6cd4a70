// The Citadel: a house in which somebody is asleep, and a king who speaks softly because of it.
import type { Score, Section } from '../score/score';
import { remains } from '../score/tune';
import { crashFirst } from './grooves';
import { bells, farLamp, heavyCrown, twoHorns, works } from './themes';

const hall = { seconds: 2.6, level: 1.3 };
const tread: Section = { chords: 'i | iv | bVI | v', figures: { sub: '1---1---' }, drums: { floor: 'x...o...' } };
const march: Section = {
  ...tread,
  figures: { tri: '1.1.1.1.', organ: '=x' },
  drums: { floor: 'x...x...', thud: '..o...oo' },
};

/** The last bar before the loop and the last bar inside it are the same, so the walk never stumbles. */
const turn = { horn: '_:4 4 b3 2:2', bell: '5:8' };

/**
 * The way through the Citadel on the dark route: doom that walks beside you. It gathers one instrument every eight
 * bars; from the tenth round on it only marks time, until Tavrin takes the player by the hand and it plays to its end.
 */
export const amApproach: Score = {
  tonic: 'D',
  beats: 4,
  level: -2.5,
  room: hall,
  voices: { horn: { octaves: -1 }, choir: { octaves: -1, level: 2 } },
  sections: [
    {
      ...tread,
      chords: 'i | % | % | % | i | % | iv | v',
      tunes: { bell: '1:8 | -:8 | 5:8 | -:8 | 1:8 | -:8 | 4:8 | -:4 5:4' },
    },
    {
      ...tread,
      chords: 'i | iv v | bVI bIII | i | i | iv | bVII | v',
      tunes: { bell: `${bells.call} | ${bells.answer}` },
    },
    {
      ...tread,
      chords: 'i | bVII | iv | i | i | bVII | iv | v',
      tunes: {
        horn: `${twoHorns.inFour} | 5:3 b6 5:2 4 b3 | _ 4:3 2:4 | 1:3 b3 4:2 b6:2 | 5:8`,
        bell: "1:8 | -:8 | 1':8 | -:8 | 1:8 | -:8 | 1':8 | -:8",
      },
    },
    {
      ...march,
      chords: 'i | iv v | bVI bIII | i | i | iv | bVII | v',
      tunes: { horn: `${bells.call} | ${bells.answer}` },
      seconds: { bell: 'horn' },
    },
    {
      ...march,
      chords: 'bVI | bVII | i | % | bVI | bVII | V | %',
      tunes: { horn: "1':4 b6:4 | 2':4 b7:4 | - b3':2 2' 1':4 | 5:8 | 1':4 b6:4 | 2':4 4':4 | - 2':2 1' 7:4 | 5:8" },
    },
    {
      ...march,
      chords: 'i | bVII | iv | i | i | bVII | iv | v',
      tunes: { strings: `${twoHorns.inFour} | 5:3 b6 5:2 b7 1' | 2':3 1' b7:3 b6 | _:3 5 4:2 b6:2 | 5:8` },
      seconds: { horn: 'strings' },
      figures: { tri: '1.1.1.1.', choir: '=x' },
    },
    {
      ...march,
      chords: 'i | bII | i | bII | iv | i | bII | V',
      tunes: {
        horn: "1:2 1:2 5:4 | b2:2 b2:2 b6:3 1 | _:2 1:2 1':4 | b2:2 b2:2 b2':4 | 4:4 b6:4 | _ 5:3 b3:4 | 4:4 b2:4 | 5:8",
      },
      figures: { tri: '1.1.1.1.', choir: '=x' },
      drums: { floor: 'x..xx..x', thud: '..o...oo' },
    },
    {
      ...march,
      chords: 'bVI | bVII | i | % | bVI | bVII | V | %',
      tunes: {
        strings: "b3':4 1':4 | - 4':3 2':4 | 5':3 4' b3':4 | 1':8 | b3':4 1':4 | 4':4 b7':4 | - 5':2 4' 2':4 | 7:8",
        horn: '1:8 | 2:8 | b3:8 | 5:8 | 1:8 | 2:8 | 2:8 | 5:8',
      },
      figures: { tri: '1.1.1.1.', choir: '=x' },
      drums: { floor: 'x..xx..x', snare: 'o.ooo.oo' },
    },
    {
      ...march,
      chords: 'i | iv v | bVI bIII | i | i | iv | bVII | v',
      tunes: { strings: `${bells.call} | ${bells.answer}`, bell: `${bells.call} | ${bells.answer}` },
      seconds: { horn: 'strings' },
      figures: { tri: '1.1.1.1.', choir: '=x' },
      drums: { floor: 'x..xx..x', snare: 'o.ooo.oo' },
    },
    { ...march, chords: 'i | v', tunes: { horn: `1:4 5:4 | ${turn.horn}`, bell: `1:8 | ${turn.bell}` }, still: true },
    {
      ...march,
      still: true,
      chords: 'i | iv | bVI bIII | v',
      tunes: { horn: `1:4 5:4 | 4:2 b3:2 2:4 | b6:4 5:4 | ${turn.horn}`, bell: `1:8 | 4:8 | b6:4 5:4 | ${turn.bell}` },
    },
    {
      ...tread,
      chords: 'i | iv | i | i',
      tunes: { horn: '1:8 | -:8 | -:8 | -:8', bell: '1:8 | 4:8 | 1:8 | -:8' },
      drums: { floor: 'x...o... x....... x....... ........' },
      force: [0.95, 0.4],
    },
  ],
};

/** The hum of the field round the outpost. It has no beat and no beginning. */
export const amBarrier: Score = {
  tonic: 'D',
  beats: 8,
  level: -3,
  room: { seconds: 3.5, level: 1.6 },
  voices: {
    low: { on: 'engine', level: 2 },
    wall: { on: 'engine', octaves: 2, level: 2 },
    shimmer: { on: 'engine', octaves: 3, level: -4 },
  },
  sections: [
    {
      chords: 'I5 | I5 | I5 | I5',
      figures: { low: '=1', wall: '=1', shimmer: '=5' },
    },
  ],
};

/** Held breath, from the judgement to the question. */
export const amChoice: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: hall,
  again: { cello: 'breath', breath: 'cello' },
  voices: { cello: { octaves: -1 }, breath: { on: 'strings', level: -3 }, bell: { level: -6 }, tri: { level: -3 } },
  sections: [
    {
      players: 'few',
      chords: 'i | v | iv | bVII',
      tunes: { cello: heavyCrown.call },
      figures: { pad: '=x' },
    },
    {
      players: 'all',
      chords: 'i | v | bVI | v',
      tunes: { cello: '1:4 b3:2 4:2 | 5:8 | - b6:3 5:2 4:2 | 5:8', breath: "1':8 | b7:8 | 1':8 | 2':8" },
      figures: { pad: '=x', tri: '=1' },
      // A heart, somewhere.
      drums: { thud: 'x.o.....' },
    },
    {
      chords: 'bVI | bIII | iv | i',
      tunes: { breath: "b3':6 2':2 | b7:8 | 1':4 b6:4 | 5:8", cello: '-:4 b6,:4 | -:4 b3:4 | -:4 4:4 | 1:8' },
      figures: { pad: '=x', bell: 'a.......', tri: '=1' },
      force: [1, 0.85],
    },
  ],
};

const dark: Section = { chords: 'i | iv bVII', figures: { harp: 'a.bcd.cb', choir: '=x', tri: '=1' } };

/**
 * Game over: a kind voice in the dark. Whoever has heard it before may leave after a few seconds, so it says the whole
 * sentence at once; whoever stays finds that it ends in major, and that somebody has left a lamp on.
 */
export const amGameover: Score = {
  tonic: 'D',
  beats: 4,
  level: -5,
  room: { seconds: 2.6, level: 1.2 },
  voices: {
    voice: { on: 'cello', level: 1 },
    harp: { on: 'pluck' },
    choir: { level: -1 },
    lamp: { on: 'glass', octaves: 1, echo: 0.3 },
    tri: { level: -4 },
  },
  sections: [
    { ...dark, tunes: { voice: '1:2 b3 4 5:3 b6:.5 5:.5 | 4:2 b3 1 b7,:4' } },
    { ...dark, chords: 'i bIII | iv V', tunes: { voice: "1:2 b3 4 5:2 1' b7 | b6:2 5 4 5:4" } },
    {
      ...dark,
      chords: 'bVI bVII | bIII',
      tunes: { voice: "1':2 b3' 2' b7:4 | b7:2 5 b7 b3':4", lamp: '-:8 | -:4 b7:2 5:2' },
    },
    { ...dark, chords: 'i | iv I', tunes: { voice: '1:2 b3 4 5:3 b6:.5 5:.5 | 4:2 b3 2 3:4' } },
    {
      ...dark,
      chords: 'I IV | V',
      tunes: { lamp: '1:3 5 4:2 2:2 | 3:3 2 7,:4' },
      figures: { choir: '=x', tri: '=1' },
      force: [0.85, 0.7],
    },
  ],
};

/** A city across the gulf, and not one window dark. */
export const amSplendor: Score = {
  tonic: 'D',
  beats: 4,
  level: -4,
  room: { seconds: 3, level: 1.5 },
  voices: { choir: { level: 2 }, horn: { on: 'brass', octaves: -1, level: -2 }, tri: { level: -4 } },
  sections: [
    {
      players: 'few',
      chords: 'I | V/7 | IV | I',
      tunes: { bell: '1:4 5:4 | _ 4 3:2 2:4 | 6:4 5:4 | 1:8' },
      figures: { choir: '=x', keys: 'a.b.c.d.', tri: '=1' },
    },
    {
      chords: 'vi | iii | IV | V',
      tunes: { horn: "1':4 3':4 | 2':2 1':2 7:4 | _ 6:3 1':4 | 2':8", bell: "6:8 | 7:8 | 1':8 | 5:8" },
      figures: { choir: '=x', keys: 'a.b.c.d.', tri: '=1' },
    },
    {
      players: 'all',
      chords: 'bVI | bVII | I | V',
      tunes: { horn: "b3':4 1':4 | 4':4 2':4 | 3':4 5':4 | 2':8", bell: "1':8 | 2':8 | 1':4 5:4 | 7:8" },
      figures: { choir: '=x', strings: '=x', keys: 'abcdcbcb', tri: '1---5---' },
    },
  ],
};

const reluctant: Section = {
  chords: 'i | v | iv | bVII',
  figures: { bass: '1..1..1.1..1..5.', bows: 'abcbabcbabcbabcb', choir: '=x' },
  drums: { floor: 'x.....x...x..x..', snare: '........X.......', hat: '....x.......x...' },
};

/**
 * The fight with Orvald, who doesn't want it. The first beat belongs to the last bar: he starts on the second. In the
 * middle he stops, because he has heard somebody else's tune in a music box, and from then on it doesn't leave him.
 */
export const amOrvald: Score = {
  tonic: 'Bb',
  beats: 4,
  level: 1,
  room: { seconds: 2 },
  voices: {
    crown: { on: 'cello', octaves: -1, level: 1 },
    boy: { on: 'musicbox' },
    choir: { level: 2 },
    bell: { level: -3 },
  },
  sections: [
    { beats: 1, chords: 'V', tunes: { crown: '5:2' }, figures: { sub: '1-' }, drums: { floor: 'x.xx' } },
    {
      ...reluctant,
      tunes: { crown: heavyCrown.call, strings: "-:8 | -:8 | -:8 | -:2 b7 2' 4':4" },
      drums: { ...reluctant.drums, crash: crashFirst(4) },
    },
    {
      players: 'few',
      ...reluctant,
      chords: 'i | v i | bVI | V',
      tunes: { strings: "1':4 b3':2 4':2 | 5':4 1':2 b7:2 | _ b6:3 5:2 4:2 | 5:8" },
    },
    {
      players: 'all',
      ...reluctant,
      chords: 'bVI | bVII | i | V',
      tunes: {
        crown: "1':4 b6:2 1':2 | 2':4 b7:2 4':2 | _ b3':3 5:2 1':2 | 7:4 2':4",
        bell: "1':8 | 2':8 | 1':8 | 5:8",
      },
      seconds: { strings: 'crown' },
    },
    {
      chords: 'I | V/7 | vi | IV iv',
      tunes: { boy: '5:3 6 5:2 4 3 | 2:4 7,:4 | - 6,:2 1 3:2 5:2 | 4:4 b6:4' },
      figures: { pad: '=x', sub: '1-------' },
      drums: { thud: 'x.o.....' },
      force: 0.6,
    },
    {
      ...reluctant,
      chords: 'i | v | iv | V',
      tunes: {
        crown: "1:4 b3:2 4:2 | 5:6 b6 5 | 4:4 b6:2 1':2 | 7:4 2':4",
        boy: "5':3 b6' 5':2 4' b3' | 2':4 b7:4 | 1':3 b6 4:4 | 5:8",
      },
      drums: { ...reluctant.drums, crash: crashFirst(4) },
    },
    {
      ...reluctant,
      chords: 'bVI | bVII | i',
      tunes: { crown: "b3':4 1':2 b3':2 | 4':4 2':2 b7:2 | _ b3':3 1':4", bell: "1':8 | 2':8 | 1':8" },
      seconds: { strings: 'crown' },
    },
    {
      beats: 3,
      chords: 'V',
      tunes: { crown: '7:4 2:2' },
      figures: { sub: '1-----', choir: '=x' },
      drums: { floor: 'x.x.xx' },
    },
  ],
};

/** The hotel and the core on the dark route: a lid closes. */
export const amYouscreweduppal: Score = {
  tonic: 'D',
  beats: 4,
  level: -5,
  lowPass: 900,
  room: { seconds: 3, level: 1.8 },
  again: { lid: 'toll' },
  voices: { lid: { on: 'anvil', octaves: -1 }, toll: { on: 'bell', octaves: -1 }, engine: { level: 4 } },
  sections: [
    {
      chords: 'i | i | bII/1 | i',
      tunes: { lid: remains(`${works.inFour} | ${works.inFour} | b2 b2 b6,:2 4 b3 b2:2 | 1:8`) },
      figures: { engine: '1-------', organ: '........ 1------- ........ 1-------' },
    },
    {
      chords: 'i | bII/1 | i | i',
      tunes: { lid: '1:4 -:4 | b2:8 | 1:4 -:4 | -:8' },
      figures: { engine: '1-------', organ: '........ 1-------' },
      drums: { thud: 'x....... ........' },
    },
  ],
};

/**
 * A king tells it once, eighteen sentences from the shining seas to a door. Three bars for each of them: what he says is
 * in the tune, what he leaves out is in the pauses.
 */
export const amZorvane: Score = {
  tonic: 'D',
  beats: 4,
  level: -3,
  room: hall,
  voices: {
    crown: { on: 'cello', octaves: -1, level: -1 },
    lamp: { on: 'glass', level: -1 },
    bell: { level: -3 },
    voice: { on: 'strings', level: 1 },
    keys: { level: 1 },
  },
  sections: [
    // The homeworld, and its sun.
    {
      chords: 'I IV | V | IV | V | IV | iv',
      tunes: { lamp: `${farLamp.major.call} | 6:4 1':4 | b6:8` },
      figures: { pad: '=x' },
    },
    // The ferry, and one night in a harbour.
    {
      chords: 'I | V/7 | vi | i | bVI | V',
      tunes: { voice: "5:3 6 5:2 3:2 | _ 2:3 5:4 | 1':8 | b3':3 2' 1':4 | _:3 b6 b3':4 | 2':8" },
      figures: { keys: 'a.b.c.b.' },
      drums: { floor: '........ ........ ........ x..x..x. x..x..x. x.......' },
    },
    // An agreement; a hearth for guests.
    {
      chords: 'i | iv v | bVI bIII | i | IV | I',
      tunes: { bell: `${bells.call} | 6:4 4:4 | 3:8`, voice: "-:8 | -:8 | -:8 | -:8 | 1':4 6:4 | _:2 5:6" },
      figures: { pad: '=x' },
    },
    // Tea, and four cups. Whose chair this is.
    {
      chords: 'I | IV | V7 | I | vi | V',
      tunes: { lamp: "3:3 2 3:2 5:2 | 6:4 5:4 | _ 4 3 2 3:4 | 1:8 | 1':4 6:4 | _:2 5:6" },
      figures: { keys: 'a.bcd.cb', pad: '=x' },
    },
    // The garden, one birthday for two, a game that took too long.
    {
      chords: 'IV | I/3 | ii | V | i | bVI',
      tunes: {
        lamp: "- 6:2 5 6:2 1':2 | 5:8 | 4:3 3 4:2 6:2 | 5:8 | b3:4 5:4 | -:2 b6:6",
        voice: '4:8 | 3:8 | 2:8 | 7,:8 | 1:8 | 1:8',
      },
      figures: { keys: 'a.bcd.cb a.bcd.cb a.bcd.cb a.bcd.cb a...c... x-------' },
    },
    // The search. She goes.
    {
      chords: 'i | v | iv | bVII | i | V',
      tunes: { crown: `${heavyCrown.call} | 5:4 b3:4 | 2:8`, voice: "-:8 | -:8 | -:8 | -:8 | 1':8 | 7:8" },
      figures: { sub: '1-------', pad: '=x' },
    },
    // Six guests, asked kindly, one after another.
    {
      chords: 'i | bVI | iv | i | bVI | V',
      tunes: {
        bell: '1:4 -:4 | b3:4 -:4 | 4:4 -:4 | 5:4 -:4 | b6:4 -:4 | 7:4 -:4',
        crown: '-:4 5:4 | -:4 b6:4 | -:4 b6:4 | -:4 b3:4 | -:4 1:4 | -:4 2:4',
      },
      figures: { sub: '1-------', choir: '=x' },
    },
    // He looks in on them every evening.
    {
      chords: 'IV | iv | I | vi | IV | V',
      tunes: {
        lamp: '6:4 5:4 | b6:4 4:4 | 3:8 | 1:4 3:4 | 4:4 6:4 | 5:8',
        voice: "-:8 | -:8 | 5:8 | 6:8 | 1':8 | 7:8",
      },
      figures: { pad: '=x', sub: '1-------' },
    },
    // Others only count them.
    {
      chords: 'i | iv | bVI | i | iv | V',
      tunes: {
        bell: '1:4 -:4 | 4:4 -:4 | b6:4 -:4 | 5:4 -:4 | 4:4 -:4 | 5:4 -:4',
        crown: '-:8 | -:4 b6:4 | -:4 1:4 | -:4 5:4 | -:4 b6:4 | -:4 7:4',
      },
      figures: { sub: '1-------', choir: '=x' },
    },
    // And the seventh.
    {
      chords: 'i | v | bVI | V | i | bVII',
      tunes: { crown: "1:4 b3:2 4:2 | 5:4 b7:4 | _ b6:3 5:2 4:2 | 5:8 | b3':4 1':4 | 2':8" },
      seconds: { voice: 'crown' },
      figures: { sub: '1-------', choir: '=x' },
    },
    // "I'll ask you something at the door."
    {
      chords: 'IV | I | IV | iv | I | I',
      tunes: { lamp: '1:3 5 6:2 4:2 | 5:8 | 4:3 3 2:2 6,:2 | b6,:8 | 1:8 | -:8' },
      figures: { pad: '=x' },
      force: [0.9, 0.5],
    },
  ],
};

// Tavrin wants to be found, and makes it as hard as he can.
import type { Score, Section } from '../score/score';
import { beats, crashFirst } from './grooves';
import { farLamp, twoHorns } from './themes';

/**
 * All three scores here use this one object for their horn voice. Their lead is on 'horn' too but
 * sets no octaves, so the two share an instrument and this one is put an octave lower, which keeps
 * them apart when both have a tune or when horn takes its part from lead through seconds. The
 * constant has no declared type, so without as const the field on would widen from 'horn' to
 * string; it also makes both fields readonly, which suits an object that several scores hold. A
 * change for one score alone needs an object of its own.
 */
const horns = { on: 'horn', octaves: -1 } as const;
/**
 * The loud sections of all three scores spread this in, and so does broken; the calm ones with
 * only a pad leave it out. Each field is replaced whole, never merged. The light section of
 * amTavrinboss names bows and tri, and so drops strings, bass and choir at once. The one with
 * twoHorns.found repeats bass and choir but not strings, because there the strings take their part
 * from lead. No force is set here, so each section states its own or does without. In 1.11.11. the
 * bass strikes on eighths 1, 3, 4, 6 and 7 of the bar.
 */
const storm: Section = {
  chords: 'i | bVII | iv | i',
  figures: { strings: beats.tavrin.chords, bass: '1.11.11.', choir: '=x' },
  drums: beats.tavrin.charge,
};

/**
 * The version in four has to be used, because every score here has beats: 4 and so eight eighths
 * to a bar. Its first bar, 5:3 b6 5:2 4 b3, adds up to 3 + 1 + 2 + 1 + 1 = 8; the first bar of
 * twoHorns.call makes only 6 and would come out short. It is a plain string of four bars with no
 * bar line at either end, so a template has to put " | " between it and what follows. Instrument
 * and octave belong to the voice: the same notes stand under keys in the calm and under lead in
 * the storm.
 */
const call = twoHorns.inFour;
/**
 * Four bars of eight eighths that start like the call, 5:3 b6 5:2, but then climb to b7 1' where
 * the call falls to 4 b3. After the call they fill a section of eight chords, 4 + 4. One section
 * of amTavrinboss starts with them instead, so they have to fit i | bVII | iv | i as well as i |
 * bVII | bVI | V; the closing 5:8 does, being the fifth of i and the root of V. Passages that vary
 * this tune are written out by hand, such as the one ending its third bar on b6:2, and don't
 * follow a change in the theme.
 */
const answer = twoHorns.answerInFour;

/**
 * The fight with Tavrin, a friend as large as the sky. Its strength follows the sky behind him: 14 bars of calm, four
 * blows and a burst, two storms with a clearing between them, and at the end everything at once.
 */
export const amTavrinboss: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  room: { seconds: 1.6 },
  voices: {
    lead: { on: 'horn', level: 1, echo: 0.12 },
    horn: horns,
    choir: { level: 1 },
    bell: { level: -3 },
  },
  sections: [
    // 14 calm
    {
      chords: 'i | bVII | iv | i | i | bVII | bVI | bVI',
      tunes: { keys: `${call} | 5:3 b6 5:2 b7 1' | 2':3 1' b7:3 1' | _:3 b7 b6:2 5:2 | b3:8` },
      figures: { pad: '=x' },
      force: 0.36,
    },
    {
      chords: 'i | bVII | iv | bVI | bVII | V',
      tunes: { glass: "5:3 b6 5:2 4 b3 | 1:4 b7,:3 4 | _:3 5 b3:2 2:2 | 1':8 | 2':8 | _:4 7:4" },
      figures: { pad: '=x', sub: '1-------' },
      force: [0.36, 0.6],
    },
    // The four blows, on the first, third and last quarter, and one before the burst
    {
      chords: 'i | V',
      figures: { brass: 'X---X--X ......X.', bass: '1---1--1 ------1-', strings: '........ x-----x-' },
      drums: { kick: 'X...X..X ......X.', crash: 'X...X..X ......X.', floor: '........ x.x.xxxx' },
    },
    // 8 strong, 8 stronger
    {
      ...storm,
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: { lead: `${call} | 5:3 b6 5:2 b7 1' | 2':3 1' b7:3 b6 | _:3 5 4:2 b6:2 | 5:8` },
      drums: { ...beats.tavrin.drive, crash: crashFirst(8) },
      force: 0.85,
    },
    {
      ...storm,
      chords: 'i | bVII | iv | i | bVI | bVII | V | %',
      tunes: { lead: `${call} | b3':3 1' b6:3 4' | _:3 2' b7:4 | 5':4 2':2 7:2 | 5:8` },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
      force: 0.95,
    },
    // 8 light
    {
      ...storm,
      chords: 'bIII | bVII | iv | i | bIII | bVII | iv | v',
      tunes: {
        glass:
          "5:3 b7 b3':4 | 2':3 b7 4:3 b6 | _:3 1' 4':4 | b3':8 | 5:3 b7 b3':4 | 4':3 2' b7:3 1' | _:3 b6 4:4 | 5:8",
      },
      figures: { bows: 'abcbabcb', tri: '1...5...' },
      drums: { hat: 'x.o.x.o.', rim: '....x...' },
      force: 0.7,
    },
    // 7 strong, 1 calm
    {
      ...storm,
      chords: 'i | bVII | bVI | V | i | bVII | bVI',
      tunes: {
        horn: "1:2 5:2 1':3 2' | _:3 b7 4:4 | b3':3 1' b6:4 | 5:8 | b3':3 4' 5':4 | 4':3 2' b7:3 b3' | _:3 1' b6:4",
      },
      drums: beats.tavrin.drive,
      force: 0.9,
    },
    { chords: 'V', tunes: { glass: '7:2 5:2 2:4' }, figures: { pad: '=x' }, force: 0.36 },
    // 8 stronger, 8 very strong
    {
      ...storm,
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: {
        lead: `${answer} | 5':3 b6' 5':2 4' b3' | 2':3 1' b7:3 b6 | _:3 1' b3':2 1':2 | 7:8`,
        bell: "1':8 | 2':8 | 1':8 | 5:8 | 1':8 | 2':8 | 1':8 | 7:8",
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
      force: 0.95,
    },
    {
      ...storm,
      chords: 'bVI | bVII | i | i | bVI | bVII | I | V',
      tunes: {
        lead: "b3':3 4':3 b3' 1' | 4':3 5' 4':2 2' 5' | _:3 b6' 5':2 b3':2 | 1':4 5:4 | b3':3 4' b3':2 1' 4' | _:3 5' b7':2 4':2 | 3':8 | 5':4 7:4",
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
      force: 1.05,
    },
    // 8 hushed, 6 calm: for a moment he hears the title
    {
      chords: 'i | bIII | IV | v | i bVII | bIII | bVII | i',
      tunes: { glass: `${farLamp.call} | ${farLamp.home}` },
      figures: { pad: '=x', sub: '1-------' },
      force: 0.4,
    },
    {
      chords: 'bVI | bVII | i | % | bVI | V',
      tunes: { keys: "b3':4 1':4 | 2':4 b7:4 | 1':8 | _:4 5:4 | b3':4 1':4 | _:2 7:6" },
      figures: { pad: '=x' },
      force: 0.36,
    },
    // 2 light, 8 strong, 8 stronger
    {
      chords: 'V | %',
      figures: { bows: 'abcbabcb', strings: '=x', bass: '1...1...' },
      drums: { hat: 'x.x.x.x.', snare: '..x...x. ....xxxx' },
      force: [0.7, 0.85],
    },
    {
      ...storm,
      chords: 'i | bIII | IV | v | i bVII | bIII | v | V',
      tunes: { lead: `${farLamp.call} | 5':3 1' 2':2 4':2 | b3':3 4' 5':4 | _:3 1' b7:2 4:2 | 5:8` },
      drums: { ...beats.tavrin.drive, crash: crashFirst(8) },
      force: 0.9,
    },
    {
      ...storm,
      chords: 'bIII | bVII | IV | i | bIII | bVII | bVI | V',
      tunes: {
        lead: "b3':3 2':3 1' b7 | 4':3 b3' 2':3 4' | _:3 5' 6':2 4':2 | 5':8 | b3':3 2' 1':2 b7 4' | _:3 5' b7':4 | b6':3 5' b3':2 1':2 | 2':8",
      },
      seconds: { horn: 'lead' },
      drums: beats.tavrin.charge,
      force: 0.97,
    },
    // 4 rising, 8 stronger
    {
      ...storm,
      chords: 'bVI | bVII | i | V',
      tunes: { horn: "b6:2 1':2 b3':3 b7 | _:2 2':2 4':4 | 1':2 b3':2 5':4 | 7:2 2':2 5':4" },
      drums: { kick: 'x...x...', snare: 'oooooooooooooooo oooooooooooooooo xxxxxxxxxxxxxxxx xxxxxxxxxxxxxxxx' },
      force: [0.8, 1.05],
    },
    {
      ...storm,
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: {
        lead: `${call} | ${answer}`,
        horn: '1:4 5:4 | 4:4 2:4 | 1:4 4:4 | 5:4 b3:4 | 1:4 5:4 | 4:4 b7:4 | b3:4 b6:4 | 5:4 7:4',
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
      force: 0.97,
    },
    // 16 very strong: both tunes together
    {
      ...storm,
      chords: 'i | bIII | IV | v | i bVII | bIII | bVII | i',
      tunes: {
        lead: "1':3 5' 4':2 2':2 | b3':3 2' b7:3 1' | _:3 5' 6':2 4':2 | 5':8 | 5':3 1' 2':2 4':2 | b3':3 4' 5':3 4' | _:3 b3' 2':2 b7:2 | 1':8",
        horn: "5:3 b6 5:2 4 b3 | b3:4 b7,:4 | 4:3 5 6:2 4 5 | _:8 | 5:3 b6 5:2 b7 1' | b7:4 5:3 4 | _:3 5 4:2 2:2 | 1:8",
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
      force: 1.05,
    },
    {
      ...storm,
      chords: 'I | V/7 | vi | IV | I | V/7 | IV | V',
      tunes: { lead: `${twoHorns.found} | 5':3 6' 5':2 7' 1'' | 7':3 5' 2':3 6' | _:3 5' 4':2 1':2 | 2':8` },
      seconds: { horn: 'lead', strings: 'lead' },
      figures: { bass: '1.11.11.', choir: '=x' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
      force: 1.05,
    },
    // 9 peak, 1 calm
    {
      ...storm,
      chords: 'bVI | bVII | i | i | bVI | bVII | i | V | V',
      tunes: {
        lead: "b6':3 5':3 b3' 1' | b7':3 4' 2':3 5' | _:3 b6' 5':2 b3':2 | 1' b3' 5' b3' 1':4 | b6':3 5' b3':2 1' b7' | _:3 4' 2':4 | 5':2 b3':2 1'':4 | 7':8 | 5':4 2':4",
        bell: "1':8 | 2':8 | 5:8 | b3':8 | 1':8 | 2':8 | 5:8 | 7:8 | 2':8",
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(2) },
      force: 1.12,
    },
    { chords: 'v', tunes: { keys: '2:4 b7,:4' }, figures: { pad: '=x' }, force: 0.36 },
  ],
};

/** Tavrin's last form: collapse at full speed. It reaches its loop after sixteen bars and doesn't get out again. */
export const amDespair: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  voices: { lead: { on: 'horn', level: 1 }, horn: horns, bell: { level: -2 }, choir: { level: 1 } },
  sections: [
    {
      ...storm,
      chords: 'i | % | bII | %',
      tunes: { horn: '5:3 b6 5:2 4 b3 | 1:7 b6 | _:3 b7 b6:2 4 b2 | b2:8' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(2) },
      force: [0.7, 1],
    },
    {
      ...storm,
      chords: 'i | bVII | iv | V',
      tunes: { lead: "5':3 b6' 5':2 4' b3' | 1':4 b7:3 4' | _:3 5' b3':2 1':2 | 7:8" },
      seconds: { horn: 'lead' },
      drums: beats.tavrin.charge,
    },
    {
      ...storm,
      chords: 'bVI | bVII | i | bII | bVI | bVII | V | %',
      tunes: {
        lead: "b3':3 1' b6:4 | 4':3 2' b7:3 5' | _:3 b3' 1':4 | 4':3 b2' b6:4 | b3':3 1' b6:3 4' | _:3 2' b7:4 | 7:2 2':2 5':4 | 5' 4' 2' 7 5:4",
        bell: "1':8 | 2':8 | b3':8 | b2':8 | 1':8 | 2':8 | 7:8 | 2':8",
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
    // What goes round from here on: his call upside down, and what is left of the friends' voices when he has to breathe.
    {
      ...storm,
      chords: 'i | iv | bII | V',
      tunes: {
        lead: "1':3 b7 1':2 2' b3' | 4':3 b3' 1':2 b6:2 | b2':3 1' b2':2 4' b6' | 5':4 2':4",
        horn: '1:4 5:4 | 4:4 b6:4 | b2:4 b6:4 | 5:4 7:4',
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
    {
      chords: 'bVI | i | iv V | V',
      tunes: {
        bell: "b3':4 b6':4 | 5':8 | 4':4 2':4 | 5':8",
        horn: "-:4 1':2 b3':2 | -:4 b3':2 1':2 | - b6 1' 4' 2':2 7:2 | 5:2 7:2 2':2 5':2",
        lead: "-:8 | -:8 | -:8 | 5' 4' 2' 7 5':4",
      },
      figures: { bows: 'abcbabcb', choir: '=x', bass: '1------- 1------- 1---1--- 1.1.1.11' },
      drums: {
        kick: 'x....... x....... x...x... x.x.x.x.',
        snare: '........ ....o... o.x.o.x. xxxxxxxx',
        hat: 'x.x.x.x.',
      },
      force: [0.85, 1.15],
    },
  ],
};

/**
 * It has to stand below storm, whose value is read as soon as the module loads. Figures and drums
 * are both replaced, so only the chords come through the spread; choir is written again for that
 * reason, and strings give way to organ. The bass keeps strokes 1, 3 and 7 of the storm's 1.11.11.
 * and loses 4 and 6. The kick strikes on the same three eighths, and the snare answers on 5 and 8,
 * where the bass is silent. amDespair2 sets these sections against full storm ones, so the gaps
 * are heard as a contrast; filling them here would level the two.
 */
const broken: Section = {
  ...storm,
  figures: { bass: '1.1...1.', organ: 'x..x....', choir: '=x' },
  drums: { kick: 'x.x...x.', snare: '....X..X', hat: 'x.x.x.x.' },
};

/**
 * What follows for players who have beaten others up, where all others save the lost souls: his call with pieces
 * missing, and in the end only one of them keeps turning.
 */
export const amDespair2: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  room: { seconds: 1.8 },
  voices: { lead: { on: 'horn', echo: 0.2 }, horn: horns, choir: { octaves: -1, level: 2 } },
  sections: [
    {
      ...broken,
      chords: 'i | % | bVI | % | i | % | bII | V',
      tunes: { horn: '5:3 b6 -:4 | -:8 | 5:2 4 b3 -:4 | -:8 | 1:4 -:4 | -:4 b7,:4 | 4:3 5 -:4 | -:8' },
      force: [0.8, 1],
    },
    {
      ...broken,
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: {
        lead: "5':3 b6' 5' - 4' b3' | 1':3 - b7:3 - | 4':3 5' b3' - 2' 1' | _:4 -:4 | 5':3 b6' 5' - b7' 1'' | 2':3 - b7:3 - | b6:3 1' b3' - 1' 7 | _:4 -:4",
      },
    },
    {
      ...storm,
      chords: 'bVI | % | bVII | % | i | % | V | %',
      tunes: {
        horn: "1':4 b6:4 | b3':8 | 2':4 b7:4 | 4':8 | b3':4 1':4 | 5':8 | 2':4 7:4 | 5:8",
        lead: "-:4 b3' 1' b6:2 | - b3' 1' b6 b3:4 | -:4 4' 2' b7:2 | - 4' 2' b7 4:4 | -:4 5' b3' 1':2 | - 5' b3' 1' 5:4 | -:4 5' 2' 7:2 | - 5' 2' 7 5:4",
      },
      drums: { ...beats.tavrin.drive, crash: crashFirst(4) },
    },
    {
      ...broken,
      chords: 'iv | i | iv | i | bII | i | bII | V',
      tunes: { choir: "4:4 b6:4 | 5:4 b3:4 | 4:4 1':4 | _:4 b3':4 | b2':4 b6:4 | -:2 5:6 | b2':4 4':4 | 7:8" },
      figures: { bass: '1.......', bows: 'a..a..a.' },
      drums: { floor: 'x..x..x.' },
      force: 0.85,
    },
    {
      ...storm,
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: { lead: `${call} | ${answer}` },
      seconds: { horn: 'lead' },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
    },
    {
      ...storm,
      chords: 'bVI | bVII | i | bII | bVI | bVII | i | V',
      tunes: {
        lead: "b3':2 b3' 1' b6:4 | 4':2 4' 2' b7:3 5' | _:2 5' b3' 1':4 | 4':2 4' b2' b6:4 | b3':2 b3' 1' b6:4 | 4':2 4' 2' b7:3 5' | _:2 b6' 5' b3':4 | 2':4 7:4",
        horn: "b6:8 | b7:8 | 1':8 | b2':8 | b6:8 | b7:8 | 1':8 | 7:8",
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(4) },
    },
    {
      ...broken,
      chords: 'i | bII | i | bII | iv | bII | V | %',
      tunes: {
        lead: "5' 5' - 5' 5' - b3':2 | 4' 4' - 4' 4' - b2':2 | - 5' - 5' 5' - 1'':2 | b6' b6' - b6' b6' - 4':2 | 4' 4' - 4' 4' - 1':2 | b2' b2' - b2' b2' - b6 7 | _:4 2':4 | 5':8",
      },
    },
    {
      ...broken,
      chords: 'i | % | bVI | % | iv | % | V | V',
      tunes: {
        horn: '5:3 b6 5:2 4 b3 | 1:8 | b3:3 4 b3:2 1 b6, | _:8 | 4:3 5 4:2 b3:2 | 1:7 7, | _:4 2:4 | 5:4 4 b3 2:2',
      },
      force: [0.9, 1],
    },
    // What keeps turning.
    {
      ...storm,
      chords: 'i | bVI | iv | V | i | bVI | bII | V',
      tunes: {
        lead: "5':3 b6' 5':2 4' b3' | 1':4 b6:3 4' | _:3 5' b3':2 1':2 | 7:4 5:4 | 5':3 b6' 5':2 4' b3' | 1':4 b3':3 b2' | _:3 4' b6':4 | 2':4 7:4",
        choir: "1':8 | b3':8 | 1':8 | 2':8 | 1':8 | b3':8 | 4':8 | 2':8",
      },
      drums: { ...beats.tavrin.charge, crash: crashFirst(8) },
    },
    {
      ...broken,
      chords: 'i | bVI | iv | V | i | bVI | V | V',
      tunes: {
        horn: '5:3 b6 5:2 4 b3 | 1:4 b6,:3 4 | _:3 5 b3:2 1:2 | 7,:8 | 5:3 b6 5:2 4 b3 | 1:4 b3:3 7, | _:4 2:4 | 5:4 4 b3 2:2',
      },
    },
  ],
};

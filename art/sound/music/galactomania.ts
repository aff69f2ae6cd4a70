// Tessop has stopped rounding. Her "um, so" has become a battle cry, and the laboratory answers. Only once does she say it
// the way she used to.
import type { Score, Section } from '../score/score';
import { backwards } from '../score/tune';
import { beats, crashFirst } from './grooves';

/**
 * Writes out the music of one fight as three plain Score objects. Short tune strings, a set of
 * voices and two half-filled sections come first; the section lists then spread or join them, and
 * each section lays its own chords, tunes and force over what it took. Everything is built once,
 * when the module loads, so the shared constants have to stand above the exports that read them.
 * Tunes and chords are separate strings counted in bars, so a bar added to one has to be added to
 * the other as well.
 */
const cry = "b3 - b3 4 - 5:2 4 | 2 - 2 b3 - 1:3 | - - b3 4 - 5:2 b7 | 1' - b7 5 - 4:3";
/**
 * The other half of an eight-bar tune, joined on behind cry. In the third section its last two
 * bars lie over bVI and bVII: b3', 1' and b6 are the notes of the one, 4', 2' and b7 those of the
 * other, so those chords cannot change without the tune. In the ninth section cry and rise go
 * through backwards one at a time, which keeps the cry half in front; joining them first and
 * turning the whole round would put this half first.
 */
const rise = "5 - 5 b6 - 5:2 4 | - - 4 5 - b7:3 | b3' - b3' 1' - b6:2 b3' | 4' - 2' b7 - 4:3";
/**
 * Eight bars, sung in three sections over the same chords, i | bVII | i | bVII | bIII | bVII | bVI
 * | V, so a change has to suit all three. The first bar is that of cry an octave higher, and the
 * fourth is that of rise with only its last note raised. The last bar runs through 2', 7 and 5,
 * the notes of a major V; over a minor v the plain 7 would rub against b7. The _:2 that opens bar
 * six counts as two eighths, and without it the bar adds up to six.
 */
const roar =
  "b3' - b3' 4' - 5':2 4' | - - 2' b3' - 1':3 | b3' - b3' 4' - 5':2 b7' | 4' - 2' b7 - 4':3 | 5':2 b7':2 5' b3' b7 4' | _:2 b7':2 4' 2' b7:2 | b3':2 b6':2 b3' 1' b6:2 | 2' 7 5 7 2':2 5':2";
/**
 * The keys are the names that tunes, figures and seconds refer to, so renaming lead also means
 * changing each seconds: { horn: 'lead' }. The first score takes the whole set, the last spreads
 * it and adds a bell, and the quiet one borrows the horn alone and sets up its own lead without
 * level or echo. A new level for the horn is therefore heard in all three, one for the lead in
 * two. With as const the instrument names stay literal types such as 'brass' instead of widening
 * to string.
 */
const voices = {
  lead: { on: 'armonica', level: 1, echo: 0.1 },
  horn: { on: 'brass', octaves: -1, level: -1 },
  arp: { on: 'keys', level: 1 },
  jars: { on: 'glass', level: -3, echo: 0.3 },
} as const;

/**
 * Ground for the calmer sections. With eight letters to the bar, hat falls on beats one and three
 * and tick on two and four, so together they count out the bar. The spread is shallow: a section
 * that writes its own figures or drums replaces the whole group, not one line of it. The eighth
 * section gives only a pad and so loses both arp and tri, while the second has to repeat the arp
 * in order to keep it.
 */
const lab: Section = {
  chords: 'i | bVII | i | bVII',
  figures: { arp: 'abcdcbabcdcbabcd', tri: '1-------' },
  drums: { hat: 'x...x...', tick: '..x...x.' },
};
/**
 * Ground for the loud sections. The bass has sixteen letters to the bar and puts its 5 on the
 * fifth and thirteenth, beats two and four, right under the big X strokes of the charge snare. The
 * ninth section writes this bass and arp in reverse order, letter for letter, and has no bows,
 * since its figures replace these. The drums are the very object held in beats, shared with
 * whoever else reads it; sections that want a crash spread it into a new object and leave the
 * shared one as it was.
 */
const wild: Section = {
  chords: 'i | bVII | i | bVII',
  figures: { bass: '1111511111115111', bows: beats.tessop.chords, arp: 'abcdcbabcdcbabcd' },
  drums: beats.tessop.charge,
};

/**
 * The fight with Tessop on the dark route. The sky behind her has fourteen moods of eight bars each: calm, rising,
 * high, high, rising, high, calm, calm, backwards, wildly backwards, high, high, rising, rising.
 */
export const amGalactomania: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  voices,
  sections: [
    {
      ...lab,
      chords: 'i | bVII | i | bVII | bVI | bVII | i | i',
      tunes: {
        lead: 'b3 - b3 4 - 5:3 | -:8 | b3 - b3 4 - 5:3 | -:8 | 1 - 1 2 - b3:3 | 2:8 | 5:8 | -:8',
        jars: "-:8 | 4' - 4' 2' - b7:3 | -:8 | 2' - 2' b7 - 4:3 | -:8 | -:4 4' - 4' 2' | -:8 | 5' - 5' b3' - 1':3",
      },
      force: 0.6,
    },
    {
      ...lab,
      chords: 'i | bVII | i | bVII | bVI | bVII | V | %',
      tunes: { lead: `${cry} | b3' 1' b6:2 1':4 | 4' 2' b7:2 2':4 | 7:4 2':4 | 5':8` },
      figures: { arp: 'abcdcbabcdcbabcd', bass: '1.1.1.1.' },
      drums: {
        ...beats.tessop.drive,
        snare: '........ ........ ....x... ....x... ....x... ....x... x.x.x.x. xxxxxxxx',
      },
      force: [0.7, 1],
    },
    {
      ...wild,
      chords: 'i | bVII | i | bVII | i | bVII | bVI | bVII',
      tunes: { lead: `${cry} | ${rise}` },
      drums: { ...beats.tessop.charge, crash: crashFirst(8) },
    },
    {
      ...wild,
      chords: 'i | bVII | i | bVII | bIII | bVII | bVI | V',
      tunes: {
        lead: roar,
      },
      seconds: { horn: 'lead' },
    },
    {
      ...wild,
      chords: 'iv | i | iv | i | bVI | bVII | V | %',
      tunes: {
        horn: "4 - 4 5 - b6:2 1' | 5:4 b3:4 | 4 - 4 5 - b6:2 4' | - b3':3 1':4 | b3' - 1' b6 - 1':3 | 4' - 2' b7 - 2':3 | - 2' 5' 2' 7 2' 5':2 | 7 2' 5' 2' 7':4",
      },
      figures: { bass: '1.1.1.1.', arp: 'abcdcbabcdcbabcd' },
      drums: {
        ...beats.tessop.drive,
        snare: '....x... ....x... ....x... ....x... ....x... ....x... x.x.x.x. xxxxxxxx',
      },
      force: [0.8, 1.05],
    },
    {
      ...wild,
      chords: 'i | bII | i | bII | iv | bII | V | %',
      tunes: {
        lead: "5' - 5' 5' - b3':2 1' | - - 4' 4' - b2':2 b6 | 5' - 5' 5' - b3':2 5' | b6' - b6' 4' - b2':2 b6 | 1' - 1' 4' - b6':2 4' | b2' - b2' 4' - b6':2 4' | 2' 5' 7' 5' 2' 5' 7' 5' | _:4 -:4",
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
      force: 1.05,
    },
    {
      ...lab,
      chords: 'I | V | I | V | iv | % | bII | v',
      tunes: {
        lead: '3 - 3 4 - 5:2 4 | 2 - 2 3 - 2:3 | 3 - 3 4 - 5:2 6 | - 5:7 | -:8 | -:8 | -:8 | -:8',
        horn: "-:8 | -:8 | -:8 | -:8 | 1':4 4:4 | b6:4 4:4 | b2:8 | 2:8",
      },
      figures: { arp: 'a...b...c...b...', pad: '=x' },
      force: 0.55,
    },
    {
      ...lab,
      chords: 'i | bVII | i | bVII | bVI | % | bVII | %',
      tunes: {
        lead: `${cry} | 1':4 b6:4 | b3:8 | 2':4 b7:4 | _:4 4:4`,
        jars: "-:8 | -:8 | -:8 | -:8 | -:8 | -:2 b3' - b3' 1' - b6 | -:8 | -:8",
      },
      figures: { pad: '=x' },
      force: 0.6,
    },
    // The recordings are played backwards, then backwards and too fast.
    {
      ...wild,
      chords: 'bVII | i | bVII | i | bVII | i | bVII | i',
      tunes: { lead: `${backwards(cry)} | ${backwards(rise)}` },
      figures: { bass: '1115111111151111', arp: 'dcbabcdcbabcdcba' },
      drums: { kick: '..x..x.x', snare: 'o..X...X', hat: '.x.x.x.x' },
      force: 0.9,
    },
    {
      ...wild,
      chords: 'bII | i | bII | i | bVI | v | bII | i',
      tunes: {
        lead: backwards(
          "5 b3 1' 5 b3 1' 5 b3 | 4 b2 b6 4 b2 b6 4 b2 | - 5 b7 2 5 b7 2 5 | b6 b3 1 b6 b3 1 b6 b3 | 1' 5 b3 1' 5 b3 1' - | - b6 4 b2' b6 4 b2' b6 | b3' 1' 5 b3' 1' 5 b3' 1' | 4' b2' b6 4' b2' b6 4' b2'",
        ),
        horn: "b2':8 | 5:8 | b6:8 | 1':8 | 1':8 | b7:8 | b6:8 | 5:8",
      },
      figures: { bass: '1115111111151111' },
      drums: { kick: 'x.xx.xx.', snare: 'X..X..X.', hat: '.xxx.xxx' },
      force: 1.05,
    },
    {
      ...wild,
      chords: 'i | bVII | bVI | V | i | bVII | bVI | V',
      tunes: {
        lead: "b3' - b3' 4' - 5':2 4' | - - 2' 4' - b7:3 | 1' - 1' b3' - b6:2 1' | 7 - 7 2' - 5:3 | b3' - b3' 4' - 5':2 1'' | b7' - b7' 4' - 2':3 | - - b6' b3' - 1':2 b3' | 2' - 2' 5' - 7':3",
        choir: "5:8 | 4:8 | b3:8 | 2:8 | 1':8 | 2':8 | b3':8 | 2':8",
      },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
    {
      ...wild,
      shift: 2,
      chords: 'i | bVII | i | bVII | bIII | bVII | bVI | V',
      tunes: {
        lead: roar,
      },
      seconds: { horn: 'lead' },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
    {
      ...lab,
      chords: 'bVI | % | bVII | % | bVI | % | V | %',
      tunes: { horn: "b6:4 1':4 | _:4 b3':4 | b7:4 2':4 | 4':8 | 1':4 b3':4 | _:4 b6':4 | 7:4 2':4 | 5':8" },
      figures: { arp: 'abcdcbabcdcbabcd', bass: '1.1.1.1.' },
      drums: { ...beats.tessop.drive, snare: '........ ....x...' },
      force: [0.7, 0.95],
    },
    {
      ...wild,
      chords: 'i | bII | i | bII | bVI | bVII | V | %',
      tunes: {
        lead: "1 - 1 b3 - 5:2 b3 | b2 - b2 4 - b6:2 4 | - - 1' b3' - 5':2 b3' | b2' - b2' 4' - b6':2 4' | b3':2 1':2 b6:3 4' | _:2 2':2 b7:4 | 5' 5' 5' 5' 5':4 | 5:2 -:6",
      },
      drums: {
        ...beats.tessop.drive,
        snare: '....x... ....x... ....x... ....x... x.x.x.x. x.x.x.x. xxxxxxxx xx......',
      },
      force: [0.85, 1.08],
    },
  ],
};

/** The second part of that fight: two sections hardly there, two calm ones, then she gets up. */
export const amGalactomaniaQuiet: Score = {
  tonic: 'E',
  beats: 4,
  level: -2,
  room: { seconds: 2.6, level: 1.3 },
  voices: { shard: { on: 'glass', octaves: 1 }, horn: voices.horn, lead: { on: 'armonica' } },
  sections: [
    {
      chords: 'i | % | % | % | bVI | % | i | %',
      tunes: { shard: '-:4 b3:4 | -:8 | -:4 5:4 | -:8 | -:4 b3:4 | -:8 | -:4 1:4 | -:8' },
      figures: { pad: '=x' },
      force: 0.28,
    },
    {
      chords: 'i | % | bVII | % | bVI | % | v | %',
      tunes: { shard: 'b3:2 -:2 4:2 5:2 | -:8 | 2:2 -:2 4:2 2:2 | -:8 | b3:2 -:2 4:2 b6:2 | -:8 | 5:4 2:4 | -:8' },
      figures: { pad: '=x' },
      force: 0.32,
    },
    {
      chords: 'i | bVII | i | bVII | bVI | bVII | i | v',
      tunes: {
        lead: "b3 - b3 4 - 5:3 | 2 - 2 b3 - 1:3 | b3 - b3 4 - 5:2 b7 | _:4 4:4 | 1':4 b6:4 | 2':4 b7:4 | 5:8 | -:8",
      },
      figures: { pad: '=x', sub: '1-------' },
      force: 0.4,
    },
    {
      chords: 'bVI | bVII | i | % | bVI | bVII | V | %',
      tunes: {
        horn: "b3:4 b6:4 | 4:4 b7:4 | 5:4 1':4 | _:4 b3':4 | b3':4 1':4 | 4':4 2':4 | 2':8 | 7:8",
        shard: '-:4 1:4 | -:4 2:4 | -:4 b3:4 | -:8 | -:4 1:4 | -:4 2:4 | -:4 5:4 | -:8',
      },
      figures: { pad: '=x', sub: '1---1---' },
      force: 0.5,
    },
    {
      chords: 'i | bVII | iv | i | i | bVII | bVI | V',
      tunes: {
        lead: "b3 - b3 4 - 5:2 4 | 2 - 2 b3 - 4:3 | 4 - 4 5 - b6:2 1' | - 5:7 | b3 - b3 4 - 5:2 b7 | 2':4 b7:4 | 1':4 b6:3 5 | _:4 4 b3 2:2",
      },
      figures: { bows: 'abcbabcb', sub: '1---1---' },
      drums: { thud: 'x.....x.', tick: 'x.x.x.x.' },
      force: 0.9,
    },
    // What goes round from here on: she says it, and the glass answers before she has thought of the next thing.
    {
      chords: 'i | bVII | iv | i',
      tunes: { lead: "b3' - b3' 4' - 5':2 4' | 2' - 2' b3' - 4':3 | 4' - 1' b6 - 4:2 b6 | - 1':3 5:4" },
      seconds: { horn: 'lead' },
      figures: { bows: 'abcbabcb', bass: '1...1...' },
      drums: { kick: 'x.....x.', snare: '....x...', tick: 'x.x.x.x.' },
      force: 1.05,
    },
    {
      chords: 'bIII | bVII | bVI | V',
      tunes: {
        horn: "b3:3 5 b7:4 | 4:3 b7 2':4 | b6:3 1' b3':4 | 7:4 2':4",
        shard: '-:4 5 b7 5:2 | -:4 2 4 2:2 | -:4 1 b3 1:2 | -:8',
        lead: "-:8 | -:8 | -:8 | 5':4 4' b3' 2':2",
      },
      figures: { pad: '=x', bows: 'a.b.c.b. a.b.c.b. abcbabcb abcbabcb', sub: '1---1---' },
      drums: {
        thud: 'x....... x....... x...x... x...x...',
        snare: '........ ........ ....o... x.x.xxxx',
        tick: 'x.x.x.x.',
      },
      force: [0.85, 1.1],
    },
  ],
};

/** The last part of that fight: two bars to draw breath, and then no more of them. */
export const amGalactomaniaFinal: Score = {
  tonic: 'E',
  beats: 4,
  level: 1,
  voices: { ...voices, bell: { level: -3 } },
  sections: [
    {
      chords: 'i | V',
      tunes: { lead: 'b3 - b3 4 - 5:3 | 2:4 7,:4' },
      figures: { pad: '=x' },
      drums: { swell: 'x------- --------' },
      force: 0.6,
    },
    {
      ...wild,
      chords: 'i | bVII | i | bVII | bIII | bVII | bVI | V',
      tunes: {
        lead: roar,
      },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
    {
      ...wild,
      chords: 'i | iv | bII | V | i | iv | V | %',
      tunes: {
        lead: "5' b3' 5' b3' 1':2 5:2 | b6' 4' b6' 4' 1':2 b6:2 | - 4' b6' 4' b2':2 b6:2 | 7' 5' 7' 5' 2':2 7:2 | 5' b3' 5' b3' 1'':2 5':2 | b6' 4' b6' 4' 1'':2 b6':2 | 7 2' 5' 2' 7 2' 5':2 | - 5':3 4' b3' 2':2",
        horn: "1:4 5:4 | 4:4 1':4 | b2:4 b6:4 | 5:4 7:4 | 1:4 5:4 | 4:4 b6:4 | 5:8 | 5:4 4 b3 2:2",
      },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
    {
      ...wild,
      chords: 'i | bVII | bVI | bVII | i | bVII | bVI | V',
      tunes: {
        lead: "b3' - b3' 4' - 5':2 1'' | b7':4 4':3 b6' | _:2 b3':2 1':2 b3':2 | 4':4 2':4 | b3' - b3' 4' - 5':2 1'' | b7':4 4':4 | 1'':2 b6':2 b3':2 1' 2' | _:4 5':4",
        bell: "1':8 | 2':8 | b3':8 | 4':8 | 1':8 | 2':8 | b3':8 | 2':8",
      },
      seconds: { horn: 'lead' },
      figures: { bass: '1111511111115111', choir: '=x', bows: beats.tessop.chords },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
    {
      ...wild,
      chords: 'iv | i | iv | i | bII | bVI | V | V',
      tunes: {
        lead: "4':2 b6':2 4' 1' b6 5' | _:2 b3':2 1':4 | 4':2 b6':2 1'':2 b6':2 | 5':2 1'':2 5':4 | b6':2 4':2 b2':3 b6' | _:2 b3':2 1':4 | 7 2' 5' 2' 7 2' 5':2 | 5':4 4' b3' 2':2",
        horn: "1':8 | b3':8 | 1':8 | 5:8 | b2':8 | 1':8 | 2':8 | 5:4 4 b3 2:2",
      },
      drums: { ...beats.tessop.charge, crash: crashFirst(4) },
    },
  ],
};

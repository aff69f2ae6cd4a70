// All music, sounds and typing voices of the game, composed and played by code:
//   synth/    makes sound: oscillators, strings, drums, rooms, and the table of instruments
//   score/    reads melodies, chords and beats written as text, and plays them
//   music/    the pieces, one book for each place or group of people; themes.ts has their melodies, timetable.ts the
//             lengths, loops and moments on which the game relies
//   effects/  and voices/  everything else that is heard
import type { AudioKey } from '#assets/catalog';
import type { Recording } from '../types';
import { type EffectKey, recordEffect } from './effects';
import { recordMusic } from './music/record';
import type { MusicKey } from './music/timetable';
import { recordVoice, type VoiceKey } from './voices';

/** The finished recording that belongs to a key of the catalog. */
export function record(key: AudioKey): Recording {
  if (key.startsWith('am')) return recordMusic(key as MusicKey);
  return key.startsWith('av') ? recordVoice(key as VoiceKey) : recordEffect(key as EffectKey);
}

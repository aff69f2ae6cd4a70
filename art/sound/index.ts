// All music, sounds and typing voices of the game, composed and played by code.
import { type AudioKey, contentGains } from '#assets/catalog';
import type { Recording } from '../types';
import { type EffectKey, recordEffect } from './effects';
import { recordMusic } from './music/record';
import type { MusicKey } from './music/timetable';
import { recordVoice, type VoiceKey } from './voices';

/** The finished recording that belongs to a key of the catalog. */
export function record(key: string): Recording | undefined {
  if (!(key in contentGains)) return undefined;
  const sound = key as AudioKey;
  if (sound.startsWith('am')) return recordMusic(sound as MusicKey);
  return sound.startsWith('av') ? recordVoice(sound as VoiceKey) : recordEffect(sound as EffectKey);
}

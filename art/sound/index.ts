// All music, sounds and typing voices of the game, composed and played by code.
import type { Recording } from '../types';
import { music } from './music';
import { recordMusic } from './music/record';
import type { MusicKey } from './music/timetable';

/** The finished recording that belongs to a key of the catalog. */
export function record(key: string): Recording | undefined {
  if (key in music) return recordMusic(key as MusicKey);
  return undefined;
}

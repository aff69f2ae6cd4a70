import type { Score } from '../score/score';
import * as outlands from './outlands';
import type { Opening } from './record';
import type { MusicKey } from './timetable';
import * as title from './title';

export const music = { ...title, ...outlands } as unknown as Record<MusicKey, Score | Opening>;

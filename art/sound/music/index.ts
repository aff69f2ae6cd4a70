import type { Score } from '../score/score';
import * as brothers from './brothers';
import * as brumewick from './brumewick';
import * as dogs from './dogs';
import * as foundry from './foundry';
import * as ghosts from './ghosts';
import * as halcyra from './halcyra';
import * as home from './home';
import * as neighbours from './neighbours';
import * as nereth from './nereth';
import * as outlands from './outlands';
import type { Opening } from './record';
import * as shows from './shows';
import type { MusicKey } from './timetable';
import * as title from './title';

export const music = {
  ...title,
  ...outlands,
  ...home,
  ...brumewick,
  ...brothers,
  ...dogs,
  ...foundry,
  ...neighbours,
  ...ghosts,
  ...nereth,
  ...halcyra,
  ...shows,
} as unknown as Record<MusicKey, Score | Opening>;

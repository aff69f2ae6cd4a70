/*
 * Gathers the pieces exported by the music modules into one flat table, keyed by export name. Each
 * module is imported as a namespace, so a new exported piece in one of them joins the table
 * without an edit here, while a new module needs both an import and a spread.
 */
import type { Score } from '../score/score';
import * as archive from './archive';
import * as battles from './battles';
import * as brothers from './brothers';
import * as brumewick from './brumewick';
import * as citadel from './citadel';
import * as credits from './credits';
import * as dogs from './dogs';
import * as endings from './endings';
import * as foundry from './foundry';
import * as galactomania from './galactomania';
import * as ghosts from './ghosts';
import * as halcyra from './halcyra';
import * as home from './home';
import * as neighbors from './neighbors';
import * as nereth from './nereth';
import * as opera from './opera';
import * as outlands from './outlands';
import type { Opening } from './record';
import * as rescue from './rescue';
import * as shows from './shows';
import * as spotlight from './spotlight';
import * as tavrin from './tavrin';
import type { MusicKey } from './timetable';
import * as title from './title';
import * as zimble from './zimble';

/**
 * The satisfies clause makes a missing MusicKey a compile error and still keeps the precise type
 * of each entry. If two modules export the same name, the later spread wins silently, so names
 * must be unique across modules.
 */
export const music = {
  ...title,
  ...outlands,
  ...home,
  ...brumewick,
  ...brothers,
  ...dogs,
  ...foundry,
  ...neighbors,
  ...ghosts,
  ...nereth,
  ...halcyra,
  ...shows,
  ...battles,
  ...citadel,
  ...archive,
  ...tavrin,
  ...zimble,
  ...galactomania,
  ...endings,
  ...credits,
  ...rescue,
  ...opera,
  ...spotlight,
} satisfies Record<MusicKey, Score | Opening>;

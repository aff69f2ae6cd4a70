import { isThreatToTessop } from '#content/common/story/run';
import { chat } from './chat';
import { posts } from './posts';

/** The screen that lists what is posted, or written. */
export const m_halcyra = {
  sidebarCellPms1: () => (!isThreatToTessop() ? 'POSTS (NEWEST FIRST)' : 'PRIVATE MESSAGES (NEWEST FIRST)'),
  sidebarCellPms2: 'Press [X] to Finish',
  sidebarCellPms3: { ...posts, ...chat },
  sidebarCellPms4: '(NEW)',
};

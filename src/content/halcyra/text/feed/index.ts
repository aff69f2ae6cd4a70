import { world } from '#framework';
import { judged } from '#game/story';
import { chat } from './chat';
import { posts } from './posts';

/** The screen that lists what is posted, or written. */
export const m_halcyra = {
  sidebarCellPms1: () =>
    world.bad_lizard < judged.threat ? 'POSTS (NEWEST FIRST)' : 'PRIVATE MESSAGES (NEWEST FIRST)',
  sidebarCellPms2: 'Press [X] to Finish',
  sidebarCellPms3: { ...posts, ...chat },
  sidebarCellPms4: '(NEW)',
};

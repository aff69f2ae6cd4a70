// Morvena, Drogmel, Quellan, Sullimoop and Orvald, who are only remembered.
import { citadelText } from '../../text';
import { archive1, caretaker } from './caretaker';
import { archiveGroup } from './frame';
import { archive2, hero } from './hero';
import { archive5, king } from './king';
import { archive4, musician } from './musician';
import { archive3, professor } from './professor';

/**
 * Gathers the turns, the opponents and the groups of the five memories into three tables with the
 * same keys, `archive1` to `archive5`, so that one key finds all three parts of a memory. A new
 * memory needs an entry in each table.
 */
export const memoryPatterns = { archive1, archive2, archive3, archive4, archive5 };

export const memories = {
  archive1: caretaker,
  archive2: hero,
  archive3: professor,
  archive4: musician,
  archive5: king,
};

/**
 * `status0` is passed inside a function, so `citadelText` is read when that is called, not while
 * this module loads.
 */
export const memoryGroups = {
  archive1: archiveGroup(() => citadelText.b_opponent_archive1.status0, caretaker),
  archive2: archiveGroup(() => citadelText.b_opponent_archive2.status0, hero, 135),
  archive3: archiveGroup(() => citadelText.b_opponent_archive3.status0, professor),
  archive4: archiveGroup(() => citadelText.b_opponent_archive4.status0, musician),
  archive5: archiveGroup(() => citadelText.b_opponent_archive5.status0, king, 130),
};

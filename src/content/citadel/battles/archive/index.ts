// Five people who are only remembered.
import { citadelText } from '../../text';
import { archive1, caretaker } from './caretaker';
import { archiveGroup } from './frame';
import { archive2, hero } from './hero';
import { archive5, king } from './king';
import { archive4, musician } from './musician';

export const memoryPatterns = { archive1, archive2, archive4, archive5 };

export const memories = { archive1: caretaker, archive2: hero, archive4: musician, archive5: king };

export const memoryGroups = {
  archive1: archiveGroup(() => citadelText.b_opponent_archive1.status0, caretaker),
  archive2: archiveGroup(() => citadelText.b_opponent_archive2.status0, hero, 135),
  archive4: archiveGroup(() => citadelText.b_opponent_archive4.status0, musician),
  archive5: archiveGroup(() => citadelText.b_opponent_archive5.status0, king),
};

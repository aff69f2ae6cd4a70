import { arrest } from './arrest';
import { bridge } from './bridge';
import { crossword } from './crossword';
import { death } from './death';
import { genotext } from './genotext';
import { gribbTalk } from './gribb';
import { maze } from './maze';
import { meeting } from './meeting';
import { picture } from './picture';
import { wager } from './wager';

/** What Gribb and Osbrick say on the road, and what is said of them. */
export const brothers = {
  ...gribbTalk,
  ...meeting,
  ...maze,
  ...crossword,
  ...death,
  ...bridge,
  ...arrest,
  genotext: { ...genotext, ...picture, ...wager },
};

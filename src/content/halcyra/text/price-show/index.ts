import { ending } from './ending';
import { lockdown } from './lockdown';
import { opening } from './opening';
import { rounds } from './rounds';
import { vote } from './vote';

export { kneeling } from './lockdown';

/** What is said in Vexalon's studio, on air and off. */
export const priceShow = { ...opening, ...rounds, ...vote, ...ending, ...lockdown };

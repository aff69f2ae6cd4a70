import { door } from './door';

/** An evening at the captain's house. */
export const visit = { ...door };

import { belongings } from './belongings';
import { ceiling } from './ceiling';
import { date } from './date';
import { gribbsRoom } from './gribb';
import { hall } from './hall';
import { osbrickAtHome } from './osbrick';

/** Where the two brothers live, and where one of them goes to be alone. */
export const house = { ...ceiling, ...date, ...gribbsRoom, ...hall, ...osbrickAtHome };
export { belongings };

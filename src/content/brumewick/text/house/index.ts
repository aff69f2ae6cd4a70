import { belongings } from './belongings';
import { ceiling } from './ceiling';
import { date } from './date';
import { gribbsRoom } from './gribb';
import { hall } from './hall';
import { osbrickAtHome } from './osbrick';

/** Where Osbrick and Gribb live, and where Gribb goes to be alone. */
export const house = { ...ceiling, ...date, ...gribbsRoom, ...hall, ...osbrickAtHome };
export { belongings };

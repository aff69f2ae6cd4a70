import { cooking } from './cooking';
import { ends } from './ends';
import { flight } from './flight';
import { phoneCall } from './phone-call';

export { kitchenSights, kitchenThings } from './kitchen';

/** What is said in Vexalon's kitchen, on air and off. */
export const show = { ...cooking, ...flight, ...ends, ...phoneCall };

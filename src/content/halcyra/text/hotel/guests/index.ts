// The hotel was built for guests. Those who live there now complain like some.
import { diningHall, firstFloor } from './first-floor';
import { secondFloor } from './second-floor';
import { fourthFloor, plaza, thirdFloor } from './third-floor';

/** By the names that the rooms give them. */
export const guests = { ...firstFloor, ...diningHall, ...secondFloor, ...thirdFloor, ...plaza, ...fourthFloor };

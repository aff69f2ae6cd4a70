import './screens';
import { shop } from './shop';
import { open, text } from './visit';

/** Runs the visits of shops: the state of the present one, together with what can be done in it. */
export const shopper = Object.assign(shop, { open, text });

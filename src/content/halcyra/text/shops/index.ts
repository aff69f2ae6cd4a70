/*
 * Gathers both shops into one object under their own names.
 */
import { n_shop_gossip } from './gossip';
import { n_shop_swick } from './swick';

export const shops = { n_shop_gossip, n_shop_swick };

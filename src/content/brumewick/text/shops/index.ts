/*
 * Gathers the words of both shops, each under its own name.
 */
import { n_shop_hare } from './hare';
import { n_shop_moop } from './moop';

export const shops = { n_shop_hare, n_shop_moop };

/*
 * Gathers the texts of both shops into one object, keyed by their export names.
 */
import { n_shop_tortoise } from './tortoise';
import { n_shop_yibb } from './yibb';

export const shops = { n_shop_tortoise, n_shop_yibb };

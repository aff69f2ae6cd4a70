/*
 * Merges the shops' picture makers into one table, from which a key picks the one to call; where
 * two tables share a key, the later spread wins.
 */
import type { Drawing, Variant } from '#art/types';
import { gossip } from './gossip';
import { hare } from './hare';
import { moop } from './moop';
import { swick } from './swick';
import { tortoise } from './tortoise';
import { yibb } from './yibb';

const pictures: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ...gossip,
  ...hare,
  ...moop,
  ...swick,
  ...tortoise,
  ...yibb,
};

/** Shops and who keeps them. */
export const drawShop = (key: string, variant: Variant): Drawing | undefined => pictures[key]?.(variant);

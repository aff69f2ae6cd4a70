/*
 * Merges the pictures of six areas into one table and finds a resident's drawing by its key.
 */
import type { Drawing } from '#art/types';
import { brumewick } from './brumewick';
import { citadel } from './citadel';
import { city } from './city';
import { foundry } from './foundry';
import { halcyra } from './halcyra';
import { outlands } from './outlands';

/**
 * If two areas share a key, the one spread later wins.
 */
const residents: Readonly<Record<string, () => Drawing>> = {
  ...outlands,
  ...brumewick,
  ...foundry,
  ...halcyra,
  ...citadel,
  ...city,
};

/** Bystanders, shopkeepers and guests of all areas. */
export const drawResident = (key: string): Drawing | undefined => residents[key]?.();

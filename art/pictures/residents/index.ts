import type { Drawing } from '#art/types';
import { brumewick } from './brumewick';
import { citadel } from './citadel';
import { foundry } from './foundry';
import { halcyra } from './halcyra';
import { outlands } from './outlands';

const residents: Readonly<Record<string, () => Drawing>> = {
  ...outlands,
  ...brumewick,
  ...foundry,
  ...halcyra,
  ...citadel,
};

/** Bystanders, shopkeepers and guests of all areas. */
export const drawResident = (key: string): Drawing | undefined => residents[key]?.();

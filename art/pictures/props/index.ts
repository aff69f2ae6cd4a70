import type { Drawing, Variant } from '#art/types';
import { brumewickRooms } from './brumewick-rooms';
import { brumewickScreens } from './brumewick-screens';
import { brumewickStreet } from './brumewick-street';
import type { Pictures } from './forms';
import { outlands } from './outlands';
import { shared } from './shared';

const props: Pictures = {
  ...shared,
  ...outlands,
  ...brumewickStreet,
  ...brumewickRooms,
  ...brumewickScreens,
};

/** Things in the overworld. */
export const drawProp = (key: string, variant: Variant): Drawing | undefined => props[key]?.(variant);

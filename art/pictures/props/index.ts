/*
 * Merges the picture tables of the neighbouring modules into one and draws from it by key. The
 * drawing is made when asked for, with the variant passed on to the entry; a key that no table
 * holds gives undefined.
 */
import type { Drawing, Variant } from '#art/types';
import type { Pictures } from '../forms';
import { archiveKeepsakes } from './archive-keepsakes';
import { brumewickChips } from './brumewick-chips';
import { brumewickRooms } from './brumewick-rooms';
import { brumewickScreens } from './brumewick-screens';
import { brumewickStreet } from './brumewick-street';
import { citadel } from './citadel';
import { diary } from './diary';
import { foundryHomes } from './foundry-homes';
import { foundryWorks } from './foundry-works';
import { frontier } from './frontier';
import { halcyraHotel } from './halcyra-hotel';
import { halcyraShow } from './halcyra-show';
import { halcyraWorks } from './halcyra-works';
import { outlands } from './outlands';
import { shared } from './shared';
import { ship } from './ship';

/**
 * When two tables share a key, the later one wins, so shared may be overridden by any place, and
 * ship by none.
 */
const props: Pictures = {
  ...shared,
  ...outlands,
  ...diary,
  ...brumewickStreet,
  ...brumewickRooms,
  ...brumewickChips,
  ...brumewickScreens,
  ...foundryHomes,
  ...foundryWorks,
  ...halcyraHotel,
  ...halcyraShow,
  ...halcyraWorks,
  ...citadel,
  ...archiveKeepsakes,
  ...frontier,
  ...ship,
};

/** Things in the overworld. */
export const drawProp = (key: string, variant: Variant): Drawing | undefined => props[key]?.(variant);

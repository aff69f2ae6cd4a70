/*
 * Joins the quarter's parts: the walkway as its style, its doors by name, and the dressings of
 * four areas, where a later one wins if a key comes twice.
 */
import type { Quarter } from '../painter';
import { coreRooms } from './halcyra-core';
import { hotelRooms } from './halcyra-hotel';
import { labRooms } from './halcyra-lab';
import { skyRooms } from './halcyra-sky';
import { walkway } from './halcyra-styles';

export const halcyra: Quarter = {
  style: walkway,
  dressings: { ...labRooms, ...skyRooms, ...hotelRooms, ...coreRooms },
  doors: ['p1teleport', 'p2teleport', 'gossip down 160 130', 'swick down 320 110', 'sleeping2', 'sleeping3'],
};

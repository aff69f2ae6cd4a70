// Whom more than one area puts in the player's way.
import { loadLine } from '#engine/core';
import { addOpponents } from '../tables';
import { gyrolla } from './gyrolla';
import { space } from './space';
import { squelbin } from './squelbin';

export const commonOpponents = addOpponents({ gyrolla, space, squelbin });

loadLine('COMMON OPPONENTS');

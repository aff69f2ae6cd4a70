import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { nereth } from '../captain';
import { fexa } from './fexa';

/** Whom the Foundry can bring to a battle. */
export const foundryOpponents = addOpponents({ fexa, nereth });

loadLine('FOUNDRY OPPONENTS');

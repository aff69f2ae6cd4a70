import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { nereth } from '../captain';

/** Whom the Foundry can bring to a battle. */
export const foundryOpponents = addOpponents({ nereth });

loadLine('FOUNDRY OPPONENTS');

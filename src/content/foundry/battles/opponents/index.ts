import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';

/** Whom the Foundry can bring to a battle. */
export const foundryOpponents = addOpponents({});

loadLine('FOUNDRY OPPONENTS');

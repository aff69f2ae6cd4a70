import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import '../patterns';

/** Whom the Citadel can bring to a battle. */
export const citadelOpponents = addOpponents({});

loadLine('CITADEL OPPONENTS');

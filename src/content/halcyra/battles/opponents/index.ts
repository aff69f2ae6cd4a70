import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import '../patterns';

/** Whom Halcyra can bring to a battle. */
export const halcyraOpponents = addOpponents({});

loadLine('HALCYRA OPPONENTS');

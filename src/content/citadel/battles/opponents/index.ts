import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { finalorvald } from '../king';
import '../patterns';

/** Whom the Citadel can bring to a battle. */
export const citadelOpponents = addOpponents({ finalorvald });

loadLine('CITADEL OPPONENTS');

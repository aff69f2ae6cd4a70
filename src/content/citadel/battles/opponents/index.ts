import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { memories } from '../archive';
import { finalorvald } from '../king';
import '../patterns';

/** Whom the Citadel can bring to a battle. */
export const citadelOpponents = addOpponents({ ...memories, finalorvald });

loadLine('CITADEL OPPONENTS');

import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { vesto } from './vesto';

/** Whom Brumewick can bring to a battle. */
export const brumewickOpponents = addOpponents({ vesto });

loadLine('BRUMEWICK OPPONENTS');

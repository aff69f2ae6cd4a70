import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { burlo } from './burlo';
import { glimwyrm } from './glimwyrm';
import { mouse } from './mouse';
import { vesto } from './vesto';

/** Whom Brumewick can bring to a battle. */
export const brumewickOpponents = addOpponents({ glimwyrm, burlo, mouse, vesto });

loadLine('BRUMEWICK OPPONENTS');

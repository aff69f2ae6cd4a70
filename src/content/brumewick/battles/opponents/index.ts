import { addOpponents } from '#content/common';
import { loadLine } from '#engine/core';
import { osbrick } from '../osbrick';
import { burlo } from './burlo';
import { dogs, tarrak, tarrelina } from './couple';
import { glimwyrm } from './glimwyrm';
import { greatdog } from './greatdog';
import { lesserdog } from './lesserdog';
import { mouse } from './mouse';
import { shockgribb, shockorvald } from './shock';
import { vesto } from './vesto';

/** Osbrick, Vesto, Lesserdog, Greatdog, Glimwyrm and the others whom Brumewick can bring to a battle. */
export const brumewickOpponents = addOpponents({
  glimwyrm,
  burlo,
  mouse,
  vesto,
  lesserdog,
  tarrak,
  tarrelina,
  dogs,
  greatdog,
  osbrick,
  shockgribb,
  shockorvald,
});

loadLine('BRUMEWICK OPPONENTS');

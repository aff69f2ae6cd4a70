import { commonOpponents } from '#content/common';
import { battler } from '#framework';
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
export const brumewickOpponents = {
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
};

const { gyrolla } = commonOpponents;
const soloists = { glimwyrm, gyrolla, tarrak, tarrelina };

/** The first of the opponents that are left, if it has another attack for when it is alone. */
export const active0S = (): keyof typeof soloists | undefined =>
  (Object.keys(soloists) as (keyof typeof soloists)[]).find(key => soloists[key] === battler.opponents[0]);

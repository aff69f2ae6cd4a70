import { memories } from '../archive';
import { finalorvald } from '../king';
import { field } from '../last/gathering';
import { lostSouls } from '../last/souls';
import { tavrin } from '../last/tavrin';
import { scientist } from '../scientist';

/** Tessop, Orvald, Tavrin and the others whom the Citadel can bring to a battle. */
export const citadelOpponents = {
  tessop: scientist,
  ...memories,
  tavrin,
  final: field,
  finalorvald,
  ...lostSouls,
};

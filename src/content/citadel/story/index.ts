// What the Citadel's texts, fights and scenes ask about the run.
import { calcLV } from '#framework';
import { SAVE } from '#game/save';

/** Whether everybody will be there at the end: nobody has been killed, and both evenings with friends have been spent. */
export function hyper_pacifist(): boolean {
  const { exp, plot_date } = SAVE.data.n;
  return exp <= 0 && plot_date >= 2.1;
}

/** Whoever has killed so many isn't asked any more: neither what was done, nor whether they would like to stay. */
export const isPastAsking = (): boolean => calcLV() > 14;

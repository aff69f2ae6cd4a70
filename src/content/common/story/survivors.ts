import { SAVE } from '#game/save';
import { isKilled } from './run';

/** Tibbra, Osbrick and others who can still come down to the core on the killing route. */
export function survivors() {
  const { b, n } = SAVE.data;
  return {
    osbrick: b.osbrick_secret,
    tibbra: !isKilled('foundry_tibbra'),
    dummy: !isKilled('foundry_maddummy'),
    /** It takes two of the core's crew to pull the lever. */
    crew: n.corekills < 2,
  };
}

/** Whether all who are needed to save the outpost are alive. */
export function isSaved(): boolean {
  const { crew, dummy, osbrick, tibbra } = survivors();
  return osbrick && tibbra && dummy && crew;
}

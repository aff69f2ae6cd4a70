import { nereth } from '../captain';
import { datenereth } from '../date';
import { tibbra } from '../tibbra';
import { bloxen } from './bloxen';
import { fexa } from './fexa';
import { lavvik } from './lavvik';
import { quavra } from './quavra';
import { squelgor } from './squelgor';
import { squelmock } from './squelmock';

/** Nereth, Tibbra, Fexa, Quavra and the others whom the Foundry can bring to a battle. */
export const foundryOpponents = {
  bloxen,
  datenereth,
  fexa,
  lavvik,
  nereth,
  quavra,
  squelgor,
  squelmock,
  tibbra,
};

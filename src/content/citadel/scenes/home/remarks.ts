import { sayBelow } from '#content/common/stage';
import { isParty } from '#content/common/story/run';
import { game } from '#game/core';
import { citadelText } from '../../text';

const { overworld } = citadelText.a_citadel;

/** What Orvald knows by its smell. */
const hers = ['pie', 'pie2', 'pie3', 'pie4', 'snails', 'snack'];

/** While Orvald packs, he notices what becomes of some things. */
export const remarkOn = (deed: 'drop' | 'use') => (item: string) => {
  if (game.room !== 'c_orvald_orvald' || !isParty()) return undefined;
  if (hers.includes(item)) return sayBelow(...overworld[`${deed}_morv`]);
  return item === 'lumivet_tea' ? sayBelow(...overworld[deed]) : undefined;
};

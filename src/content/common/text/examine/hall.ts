/*
 * Supplies fixed lines for the mirror and the two signs; each has the same words for the bleak
 * home and the rescue run, so a change to one usually belongs in both.
 */
import { remark, thing } from './lines';

export const hall = {
  x_mirror: thing({
    bleak: 'You need a haircut.',
    rescue: 'You need a haircut.',
    remarks: [remark('A mirror, hung at your height. Somebody measured.')],
  }),
  x_sign1: thing({
    bleak: 'You stand against the marks.',
    rescue: 'You stand against the marks.',
    remarks: [remark('Pencil marks on the wall. One of them is on tiptoe.', 33)],
  }),
  x_sign2: thing({
    bleak: 'You know the rules by heart.',
    rescue: 'You know the rules by heart.',
    remarks: [remark('HOUSE RULES, says the sign.\n* 1. WAKE ME. WHATEVER IT IS.', 33)],
  }),
};

// How Tavrin speaks in the last fight, and his faces by the numbers of his figure.
import { posed } from '#content/common/text/lines';

const boy = { sly: 0, laughing: 1, angry: 2, tense: 3, tearful: 4, shaken: 5, crying: 6 } as const;
const comet = {
  calm: 0,
  fierce: 1,
  angry: 2,
  sad: 3,
  wild: 4,
  laughing: 5,
  shut: 6,
  tearful: 7,
  crying: 8,
  afraid: 9,
  strained: 10,
  smilingTear: 11,
  sobbing: 12,
} as const;

/** As a boy, between the player's turns. */
export const says = posed(boy, '<17>{#p/tavrin3}{#e/tavrin');
/** The same where the fight waits for Tavrin's words. Nobody can skip these. */
export const declares = posed(boy, '<17>{*}{#p/tavrin3}{#e/tavrin');
/** In Tavrin's last form. */
export const roars = posed(comet, '<17>{*}{#p/tavrin3}{#e/tavrin');

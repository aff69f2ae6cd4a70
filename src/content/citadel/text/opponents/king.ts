export const finalorvald = {
  name: '* Orvald',
  /** Orvald doesn't say who did it. */
  death1: ['<11>{#p/orvald}{~}The kettle.', '<11>{~}Somebody should take it off.'],
};

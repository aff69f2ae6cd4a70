// The field at the end of the road, and Orvald before a player who comes there to fight.

export { strikeKing } from './strike';
export { leaveAlone } from './walk-out';

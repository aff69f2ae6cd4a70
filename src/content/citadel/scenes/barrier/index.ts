// The field at the end of the road, and the king before whoever comes there to fight.

export { strikeKing } from './strike';
export { leaveAlone } from './walk-out';

// Who walks through the world: the player in their clothes, Tavrin and Bimm, who come along, and Nereth, who comes
// after them.
export { ulneth } from './chaser';
export * from './clothes';
export { bimmo, hornkin, hornkinTrue, isTavrinBeside, tavrinAlong } from './companions';
export { createFollower, type Follower, follow, hasRoom } from './follower';
export { dim } from './gloom';
export { alphaCheck, tintCalc } from './shade';
export { partyShift } from './shift';

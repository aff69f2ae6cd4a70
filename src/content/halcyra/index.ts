// The fourth area: walkways in the sky, and a party at which everybody performs.
import './world';
import './battles';
import './area';

export { halcyraScript, halcyraTPE } from './area';
export { halcyraGroups, halcyraOpponents, halcyraPatterns } from './battles';
export { vxa, vxb } from './battles/finale/kit';
export { halcyraAMap, halcyraRooms } from './rooms';
export { halcyraShops } from './scenes/shops';
export { gossiper } from './scenes/shops/gossiper';
export { aurora, lizard, rampup, spire, spireRooms, updateObjects } from './stage';
export { halcyraStates } from './states';
export * from './story';
export { halcyraText } from './text';

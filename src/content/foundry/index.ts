// The third area: old works on overtime, and somebody in armour who is looking for the player.
import './world';
import './battles';
import './area';

export { foundryScript, foundryTPE } from './area';
export { foundryGroups, foundryOpponents, foundryPatterns } from './battles';
export { foundryMap, foundryOverlayMap, foundryRooms } from './rooms';
export { foundryShops } from './scenes/shops';
export * from './stage';
export { foundryStates } from './states';
export * from './story';
export { foundryText } from './text';

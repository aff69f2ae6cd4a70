// The third area: old works on overtime, and somebody in armour who is looking for the player.
import './world';
import './battles';
import './area';

export { foundryScript, foundryTPE } from './area';
export { foundryGroups, foundryOpponents, foundryPatterns } from './battles';
export { fexaSpear } from './battles/patterns/fexa';
export { redspear } from './battles/patterns/red-spear';
export { foundryMap, foundryOverlayMap, foundryRooms } from './rooms';
export { orvaldAssets } from './scenes/dark-road/king';
export { resetPhish } from './scenes/finale/hunt';
export { foundryShops } from './scenes/shops';
export { updateSpooktunes } from './scenes/stereo';
export * from './stage';
export { foundryStates } from './states';
export * from './story';
export { foundryText } from './text';

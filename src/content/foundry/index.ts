// The third area: old works on overtime, and Nereth in her armour, who is looking for the player.
import './world';
import './battles';
import './area';

export { foundryScript, foundryTPE } from './area';
export { foundryGroups, foundryOpponents, foundryPatterns, pregenoAssets } from './battles';
export { nrtStandard } from './battles/patterns/captain/red';
export { nrtSequence } from './battles/patterns/captain/shield-run';
export { fexaSpear } from './battles/patterns/fexa';
export { redspear } from './battles/patterns/red-spear';
export { tibrPattern } from './battles/patterns/tibbra';
export { foundryMap, foundryOverlayMap, foundryRooms } from './rooms';
export { orvaldAssets } from './scenes/dark-road/king';
export { resetPhish } from './scenes/finale/hunt';
export { foundryShops } from './scenes/shops';
export { updateSpooktunes } from './scenes/stereo';
export * from './stage';
export { foundryStates } from './states';
export * from './story';
export { foundryText } from './text';

// The third area: old works on overtime, and Nereth in her armor, who is looking for the player.
import { inventories } from '#assets';

export { gleamsOf as pulsetestGenOver } from '#content/common/beams';
export { foundryScript, foundryTPE } from './area';
export { foundryGroups, foundryOpponents, foundryPatterns, pregenoAssets } from './battles';
export { nrtStandard } from './battles/patterns/captain/red';
export { nrtSequence } from './battles/patterns/captain/shield-run';
export { fexaSpear } from './battles/patterns/fexa';
export { redspear } from './battles/patterns/red-spear';
export { tibrPattern } from './battles/patterns/tibbra';
export { foundryMap, foundryOverlayMap, foundryRooms } from './rooms';
export { puzzleTarget } from './scenes/beams/hall';
export { showLines as pulsetest } from './scenes/beams/lines';
export { beamcast, failPuzzle, passPuzzle } from './scenes/beams/show';
export { orvaldAssets } from './scenes/dark-road/king';
export { hunt as chaseloop, resetPhish } from './scenes/finale/hunt';
export { pianosolutions } from './scenes/piano';
export { foundryShops } from './scenes/shops';
export { sullimusic, updateSpooktunes } from './scenes/stereo';
export * from './stage';
export { foundryStates } from './states';
export * from './story';
export { foundryText } from './text';

/** What Nereth needs for her hunt. */
export const yolkinAssets = inventories.chaseAssets;

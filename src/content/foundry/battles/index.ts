// The fights of the Foundry.
export { pregenoAssets } from './captain/last-stand';
export { foundryGroups } from './groups';
export { foundryOpponents } from './opponents';
export { foundryPatterns } from './patterns';

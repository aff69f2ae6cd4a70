// The fights of the Foundry.
export { foundryGroups } from './groups';
export { foundryOpponents } from './opponents';
export { foundryPatterns } from './patterns';

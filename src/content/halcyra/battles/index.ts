// The fights of Halcyra.
export { halcyraGroups } from './groups';
export { halcyraOpponents } from './opponents';
export { halcyraPatterns } from './patterns';

// The fights of the Outlands.
export { outlandsGroups } from './groups';
export { outlandsOpponents } from './opponents';
export { outlandsPatterns } from './patterns';

// The fights of the Citadel.
export { citadelGroups } from './groups';
export { citadelOpponents } from './opponents';
export { citadelPatterns } from './patterns';
export * from './rewind';

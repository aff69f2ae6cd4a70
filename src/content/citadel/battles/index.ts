// The fights of the Citadel.
export { archiveGroup, archiveOpponent } from './archive/frame';
export { citadelGroups } from './groups';
export * from './last';
export { citadelOpponents } from './opponents';
export { citadelPatterns } from './patterns';
export * from './rewind';

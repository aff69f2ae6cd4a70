// The fights of Brumewick.
export { brumewickGroups } from './groups';
export { brumewickOpponents } from './opponents';
export { brumewickPatterns } from './patterns';

// The second area: the road under the dome, and the town at its end.
export { brumewickScript, brumewickTPE } from './area';
export { brumewickGroups, brumewickOpponents, brumewickPatterns } from './battles';
export { active0S } from './battles/opponents';
export { saveBurlo } from './battles/opponents/burlo';
export { brumewickMap, brumewickRooms } from './rooms';
export { smallScreenRoll } from './scenes/puzzles/machine';
export { brumewickShops } from './scenes/town';
export * from './stage';
export { brumewickStates } from './states';
export * from './story';
export { scoreTier, xtowerHighScores } from './story/highscores';
export { brumewickText } from './text';

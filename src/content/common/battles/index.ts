// Fights: how a turn goes, whom the player runs into, and the opponents that several areas have.
export { type Candidates, roam, runEncounter, type Wilds } from './encounters';
export { autoMusic, endMusic, standardMusic } from './music';
export { addGroups, addOpponents, addPatterns, type GroupPlan, groups, opponents, patterns } from './tables';
export { type Assault, defaultSetup, idleTurn, spareFlee, turnSkip } from './turn';

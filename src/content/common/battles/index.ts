// Fights: how a turn goes, whom the player runs into, and the opponents that several areas have.
export { BoxRobot, type RobotPose, robotOf } from './box-robot';
export { createOpponent } from './create-opponent';
export { type Candidates, roam, runEncounter, type Wilds } from './encounters';
export { type EpiphanyOptions, enlighten, epiphany, kindness } from './epiphany';
export { faceHolder, faceTicker } from './face-holder';
export { float } from './float';
export { commonGroups } from './groups';
export { Head } from './head';
export { edgeHud } from './hud';
export { autoMusic, endMusic, standardMusic } from './music';
export { takeNotes } from './notes';
export { commonOpponents, maddummyFaceHeader } from './opponents';
export { dummyNotes } from './opponents/mad-dummy/notes';
export { puppetOf } from './opponents/mad-dummy/puppet';
export {
  type BimmOutcome,
  bimmFight,
  bimmHandler,
  bimmReaction,
  bimmReactionBully,
  bimmTurn,
  withBimm,
} from './party';
export { commonPatterns, type RingOptions, songAssets } from './patterns';
export { befriend, charm, checkUp, isHere, isPerishing, type Resident, resident, strike, takeBlow } from './resident';
export { shudder } from './shudder';
export {
  addFights,
  addGroups,
  addOpponents,
  addPatterns,
  type GroupPlan,
  groups,
  makeGroups,
  opponents,
  patterns,
} from './tables';
export { pickTarget, targetItems } from './target';
export { type Assault, defaultSetup, enemyTurn, idleTurn, onLines, spareFlee, turnSkip } from './turn';

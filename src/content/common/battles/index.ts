/**
 * Fights: whom the player runs into, how a turn goes, and the opponents that several areas have.
 *
 * An opponent is a record, and its `answers` tell what it does about the player's choices, in the order in which it
 * happens. A lamp that wants to be cleaned, and flickers until then:
 *
 * ```ts
 * const text = outlandsText.b_opponent_lamp;
 *
 * export const lamp = createOpponent({
 *   acts: [
 *     ['check', () => text.act_check],
 *     ['clean', () => text.act_clean],
 *     ['flirt', () => text.act_flirt],
 *   ],
 *   assets: new KintarInventory(content.ibcLamp, content.ibbPellet),
 *   exp: 5,
 *   g: 8,
 *   hp: 40,
 *   name: () => text.name,
 *   sprite: () => new KintarSprite({ anchor: FEET, frames: [content.ibcLamp] }),
 *   answers: {
 *     vars: { shine: 0 },
 *     bubble: ({ x, y }) => [{ x: x + 30, y: y - 60 }, battler.bubbles.dummy],
 *     act: {
 *       clean(answer) {
 *         answer.talk = text.cleanTalk;
 *         answer.status = () => () => text.shinyStatus;
 *         if (++answer.vars.shine === 2) answer.pacify = true;
 *       },
 *       flirt(answer) {
 *         answer.talk = text.flirtTalk;
 *       },
 *     },
 *     defaultTalk: () => [text.talk1, text.talk2],
 *     attack: () =>
 *       playInBox({ x: 100, y: 65 }, false, () => {
 *         flicker();
 *         return battler.turnTimer(5000);
 *       }),
 *     defaultStatus: () => [() => text.status1, () => text.status2],
 *   },
 * });
 * ```
 *
 * - An act's lines are typed when it is chosen, and its hook in `answers` comes after them; `battler.human` types more.
 *   Its label stands in src/content/common/text/acts.ts. Blows, mercy and flight need no hook, unless something special
 *   follows.
 * - Of several things to say one is picked, and so is what the menu tells, which is asked for only then, and so stands in
 *   a function. `text.talk1` and `text.status1` are lists of lines, each with its codes; where they depend on who is
 *   along, they are functions already. They stand in the area's `text/opponents`, and `text/battles.ts` joins them to the
 *   others.
 * - `pacify` lets it be spared from now on. `battler.spare()` lets it go at once, and `events.fire('exit')` ends the
 *   battle without a reward. Nothing comes after that.
 * - `vars` are its notes, new in each battle. All hooks, and their order, stand at `loneHandler`.
 * - How `flicker` is written, ../kit tells.
 * - With an `attack` it fights alone. Whoever is met by chance has none: it is a `resident`, and the `assault` of its
 *   group's plan is the attack of all who are left; see `GroupPlan`. `befriend` lets it be spared, and remembers that.
 *
 * Its area names it in `battles/opponents/index.ts`, and in `battles/groups.ts` whom it comes with. Then the developer
 * panel can start the fight:
 *
 * ```ts
 * lamp: { opponents: [[lamp, { x: 160, y: 120 }]], status: () => text.status0 },
 * ```
 *
 * How a turn goes: the menu fires "choice", and `dispatch` in src/framework/battle hands it to the opponent's `answers`,
 * then to its group. Who fights alone plays the enemy's turn in `loneHandler`, all others leave it to their group's
 * `defaultSetup`. What touches the heart takes HP in `heart/touch.ts` and `damage.ts`, beside `dispatch`.
 */
export { BoxRobot, type RobotPose, robotOf } from './box-robot';
export { type ActKey, type CreateOptions, createOpponent } from './create-opponent';
export { type Candidates, roam, runEncounter, type Wilds } from './encounters';
export { type EpiphanyOptions, enlighten, epiphany, kindness } from './epiphany';
export { faceHolder, faceTicker } from './face-holder';
export { float } from './float';
export { commonGroups } from './groups';
export { Head } from './head';
export { edgeHud } from './hud';
export { type LoneOptions, loneHandler } from './lone-handler';
export { autoMusic, endMusic, standardMusic } from './music';
export { type Noted, takeNotes } from './notes';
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
export { type Assault, defaultSetup, enemyTurn, idleTurn, onLines, playInBox, spareFlee, turnSkip } from './turn';

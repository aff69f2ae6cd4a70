import { attack, calculate } from './attack';
import { clipFilter } from './box';
import { reposition } from './box-state';
import { bubbles } from './bubbles';
import { computeButtons, refocus } from './buttons';
import { bonus, damage, withBonus } from './damage';
import { idle } from './dispatch';
import { vaporize } from './dust';
import { battlefall, encounter, shatter } from './encounter';
import { add, cleanup, dumpster, load, unload } from './field';
import { deadeye, deadeyeScale, fight } from './fight';
import { defeat } from './game-over';
import { activate_ability } from './heart';
import { hitbar1, hitbar2 } from './hit-bars';
import { hpboost } from './hpboost';
import { generic_magic, ghost_magic, monster } from './monster';
import { opponentHandler } from './opponent-handler';
import { pattern } from './pattern';
import { calcAT } from './player/stats';
import { love } from './rewards';
import { simple, start } from './run';
import { bullied, hurt, spare, sparing } from './spare';
import { battle, reset } from './state';
import { tellNext } from './status';
import { human, resume, sequence, turnTimer } from './turn';

export { type AttackOptions, PERFECT, tremble } from './attack';
export { box, clipFilter } from './box';
export { BUBBLE_WIDTH, type BubbleFactory, bubbleTo, NARROW_WIDTH } from './bubbles';
export type { BulletColor } from './bullet';
export type { DamageOptions } from './damage';
export { showDamage } from './damage-display';
export type { DustOptions } from './dust';
export type { EncounterOptions } from './encounter';
export { createEntry, deAllB } from './field';
export { flourish } from './flourish';
export { createLastWords } from './game-over/voice';
export { calmHeart, captureHeart, type HeartMoment, restoreHeart, sonic } from './heart';
export { shardsOf } from './heart-shards';
export { type HeartColor, heartSprite } from './heart-state';
export { mechanics } from './mechanics';
export { battleScreens } from './menus/screens';
export {
  beginAnswer,
  isLines,
  type OpponentAnswer,
  type OpponentOptions,
  sayNext,
  type Talk,
  takeChoice,
  tellStatus,
} from './opponent-handler';
export { heal } from './player/heal';
export * from './player/stats';
export { updateArmor, use } from './player/use';
export type { SpareOptions } from './spare';
export { type SpecksOptions, throwSpecks } from './specks';
export type { StatusLines } from './status';
export type { Phase } from './turn';
export type { Strike, WeaponDefinition } from './weapons';

/** Adds to a record all that another one has, getters as they are. */
const extend = <Base extends object, More extends object>(base: Base, more: More): Base & More =>
  Object.defineProperties(base, Object.getOwnPropertyDescriptors(more)) as Base & More;

/** The battles of the game: their state, which `state.ts` explains, together with all that can be done in them. */
export const battler = extend(battle, {
  // From the overworld into a battle and back.
  encounter,
  battlefall,
  shatter,
  load,
  unload,
  start,
  simple,
  love,
  reset,
  cleanup,
  dumpster,
  add,

  // Turn by turn.
  computeButtons,
  refocus,
  human,
  idle,
  resume,
  turnTimer,
  sequence,
  pattern,
  tellNext,

  // Opponents.
  opponentHandler,
  bubbles,
  generic_magic,
  ghost_magic,
  monster,
  deadeye,
  deadeyeScale,
  fight,
  calculate,
  attack,
  hitbar1,
  hitbar2,
  vaporize,
  sparing,
  spare,
  /** The opponents that could be bullied away now. */
  get bullied() {
    return bullied();
  },
  /** The opponents that have been hurt, and that the next good hit kills. */
  get hurt() {
    return hurt();
  },

  // The player.
  activate_ability,
  clipFilter,
  reposition,
  damage,
  defeat,
  hpboost,
  /** What high HP add to the damage of a bullet, and the damage with it; none stays none. */
  get bonus() {
    return bonus();
  },
  bonus_var: withBonus,
  /** What items that raise the attack add for a weak player. */
  get at_bonus() {
    const attack = calcAT();
    return [9, 14, 17, 19].filter(limit => attack < limit).length;
  },
});

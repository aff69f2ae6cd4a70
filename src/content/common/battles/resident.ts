import { type KintarAsset, type KintarImage, KintarInventory } from '#engine/assets';
import { KintarUtils, type PlainPoint, type Provider } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { type BubbleFactory, battler, bubbleTo, NARROW_WIDTH, type OpponentOptions, world } from '#framework';
import type { Act, BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { isTavrinAlong } from '../story/run';
import { type ActKey, createOpponent } from './create-opponent';
import type { Noted } from './notes';

type Mark = keyof typeof SAVE.data.b;
type Named<Prefix extends string> = Mark extends infer Key
  ? Key extends `${Prefix}_${infer Name}`
    ? Name
    : never
  : never;

/** Names for which the save has both a `spared_` and a `flirt_` mark. */
export type Resident = Named<'spared'> & Named<'flirt'>;

interface ResidentOptions<Vars, Name extends ActKey>
  extends Pick<
    Partial<ZorvaneOpponent>,
    'bullyable' | 'df' | 'exp' | 'g' | 'goodbye' | 'hp' | 'hurt' | 'metadata' | 'name' | 'sprite'
  > {
  /** The ACT menu. `answers` can have a hook for each of these acts. */
  acts: Provider<readonly Act<Name, Noted<NoInfer<Vars>>>[]>;
  assets: readonly KintarAsset[];
  /** How it looks when it has been hit, and when it goes, unless it has a `goodbye` of its own. */
  beaten?: KintarImage;
  /** Where its words come from, as seen from where it stands. */
  mouth: PlainPoint;
  /** What else follows when it has been scared away. */
  scared?: () => unknown;
  /** How it answers. */
  answers: OpponentOptions<Vars, NoInfer<Name>>;
}

/** Whether somebody of this kind is still there. */
export const isHere = (opponent: ZorvaneOpponent): boolean => battler.opponents.includes(opponent);

/** Whether the next good hit would kill it. */
export const isPerishing = (entry: BattleEntry): boolean => battler.hurt.includes(entry);

/** What "check" tells of somebody: usually, when little is left of them, once they are won over, and once charmed. */
interface Findings {
  act_check: () => string[];
  act_check2: string[];
  act_check3: string[];
  act_check4: string[];
}

/**
 * Answers "check". Tavrin, if he is along, sums everybody up in his own way. `first` wins if an opponent is charmed and
 * won over.
 */
export const checkUp =
  (text: Findings, first: 'flirted' | 'sparable' = 'sparable') =>
  (entry: BattleEntry): string[] => {
    if (isTavrinAlong()) return text.act_check();
    if (isPerishing(entry)) return text.act_check2;
    if (entry.flirted && (first === 'flirted' || !entry.sparable)) return text.act_check4;
    return entry.sparable ? text.act_check3 : text.act_check();
  };

/** The `fight` hook of opponents that defend themselves even when they could be spared: blows do the usual damage. */
export const takeBlow = ({ volatile: entry }: { volatile: BattleEntry }, power: number): Promise<boolean> =>
  battler.attack(entry, { power });

/**
 * A blow at an opponent that no longer defends itself when it could be spared, and dies of it. Tells whether it did.
 */
export const strike = (entry: BattleEntry, power: number): Promise<boolean> =>
  battler.attack(entry, entry.sparable ? { operation: 'multiply', power: 0 } : { power });

/** The player has won it over by listening. */
export function befriend(key: Resident, entry: BattleEntry): void {
  SAVE.data.b[`spared_${key}`] = true;
  entry.sparable = true;
}

/** The player has charmed it. */
export function charm(key: Resident, entry: BattleEntry): void {
  SAVE.data.b[`flirt_${key}`] = true;
  entry.flirted = true;
}

/** A neighbor on the right that is nearer than this would be hidden by a bubble beside the speaker. */
const CROWD = 100;
/** Over a crowd a bubble is close to the upper edge of the picture, and its tail ends there. */
const [TOP, TIP] = [2, 46];
/** The largest x at which a bubble still fits on the screen. */
const LAST = 237;

/** The bubble is beside the speaker, or overhead where somebody else stands. */
function bubbleOf({ x, y }: PlainPoint, mouth: PlainPoint): readonly [PlainPoint, BubbleFactory] {
  const hides = battler.alive.some(({ container: { position } }) => {
    const distance = position.x - x;
    return position.y === y && distance > 0 && distance < CROWD;
  });
  if (!hides) return [{ x: Math.min(x + mouth.x, LAST), y: y + mouth.y }, battler.bubbles.dummy];
  const half = NARROW_WIDTH / 2;
  return [{ x: x - half, y: TOP }, bubbleTo({ x: half, y: TIP - TOP }, NARROW_WIDTH)];
}

/**
 * Makes an opponent that lives in an area and is met by chance. Most can be scared away. `key` names its marks in the
 * save; a function, if they change during the story.
 */
export function resident<Vars extends object, Name extends ActKey>(
  key: Provider<Resident>,
  { assets, beaten, bullyable = true, metadata, mouth, scared, answers, ...options }: ResidentOptions<Vars, Name>,
): ZorvaneOpponent {
  const name = () => KintarUtils.provide(key);
  const bullied = () => `bullied_${name() as Resident & Named<'bullied'>}` as const;
  return createOpponent({
    goodbye: beaten ? () => new KintarSprite({ anchor: FEET, frames: [beaten] }) : null,
    ...options,
    assets: new KintarInventory(...assets),
    bullied: () => bullyable && SAVE.data.b[bullied()],
    bully() {
      SAVE.data.b[bullied()] = true;
      world.bully();
      scared?.();
    },
    bullyable,
    flirted: () => SAVE.data.b[`flirt_${name()}`],
    answers: {
      bubble: place => bubbleOf(place, mouth),
      kill: () => world.kill(),
      ...answers,
    },
    metadata: { automusic: true, ...metadata },
  });
}

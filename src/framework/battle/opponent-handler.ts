import type { PlainPoint, PointLike, Provider } from '#engine/core';
import type { BattleChoice, BattleEntry, BattleHandler, BattleVars, ZorvaneOpponent } from '#game/records';
import type { BubbleFactory } from './bubbles';

/** Lines to be said one after the other, or several such lists of which one is picked. */
export type Talk = readonly string[] | readonly (readonly string[])[];

/** Gives the lines above the menu. */
export type StatusLines = () => string[];

/** One opponent's answer to one choice. */
export interface OpponentTurn<Vars = BattleVars> {
  readonly choice: BattleChoice;
  readonly target: number;
  readonly volatile: BattleEntry;
  readonly opponent: ZorvaneOpponent;
  /** The notes on this opponent, for the whole battle. */
  readonly vars: Vars & BattleVars;
  /** What it will say at the end. */
  talk: Provider<Talk, [turn: OpponentTurn<Vars>]>;
  /** What the menu will tell next: one text, or several of which one is picked. */
  status: (turn: OpponentTurn<Vars>) => StatusLines | readonly StatusLines[];
  /** Whether the player has hit it in this turn, or killed it. */
  hurt: boolean;
  dead: boolean;
  /** Set by a hook to let the opponent be spared from now on. */
  pacify: boolean;
  /** Lets it say the lines in its bubble. */
  dialogue(keepMenu: boolean, ...lines: string[]): Promise<void>;
}

type Hook<Vars, Args extends unknown[] = []> = (turn: OpponentTurn<Vars>, ...args: Args) => unknown;

/** Each hook is waited for. */
export interface OpponentHooks<Vars> {
  prechoice: Hook<Vars>;
  prefight: Hook<Vars, [score: number]>;
  /** Strikes; tells whether that has killed. */
  fight: (turn: OpponentTurn<Vars>, score: number) => boolean | Promise<boolean>;
  kill: Hook<Vars>;
  postfight: Hook<Vars, [score: number]>;
  /** The player strikes and misses. */
  fake: Hook<Vars>;
  preact: Hook<Vars, [act: string]>;
  act: Readonly<Record<string, Hook<Vars>>>;
  postact: Hook<Vars, [act: string]>;
  preitem: Hook<Vars, [item: string]>;
  item: Readonly<Record<string, Hook<Vars>>>;
  postitem: Hook<Vars, [item: string]>;
  spare: Hook<Vars>;
  /** Tells whether that ends the turn. */
  flee: (turn: OpponentTurn<Vars>) => boolean | Promise<boolean>;
  assist: Hook<Vars>;
  postchoice: Hook<Vars>;
  pretalk: Hook<Vars>;
  posttalk: Hook<Vars>;
  prestatus: Hook<Vars>;
  poststatus: Hook<Vars>;
}

export interface OpponentOptions<Vars> extends Partial<OpponentHooks<Vars>> {
  /** Where the bubble of its speech is and what it looks like; worked out from where the opponent stands. */
  bubble?: Provider<readonly [position: PointLike, bubble: BubbleFactory], [position: PlainPoint]>;
  defaultTalk?: OpponentTurn<Vars>['talk'];
  defaultStatus?: OpponentTurn<Vars>['status'];
  /** What its notes begin with. */
  vars?: Vars;
}

/** Makes an opponent's handler of what is special about the opponent. */
export function opponentHandler<Vars extends object>(_options: OpponentOptions<Vars>): BattleHandler<ZorvaneOpponent> {
  return () => {};
}

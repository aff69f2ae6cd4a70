import { KintarUtils, type PlainPoint, type PointLike, type Provider } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { events } from '#game/core';
import type { BattleChoice, BattleEntry, BattleHandler, BattleVars, ZorvaneOpponent } from '#game/records';
import { selectNew } from '../speech/select-element';
import { attack } from './attack';
import type { BubbleFactory } from './bubbles';
import { idle } from './dispatch';
import { monster } from './monster';
import { spare, sparing } from './spare';
import { battle } from './state';
import { type StatusLines, tellNext } from './status';

/** Lines to be said one after the other, or several such lists of which one is picked. */
export type Talk = readonly string[] | readonly (readonly string[])[];

/** One opponent's answer to one choice. */
export interface OpponentAnswer<Vars = BattleVars> {
  readonly choice: BattleChoice;
  readonly target: number;
  /** The fighter that answers: its entry in `battler.volatile`. */
  readonly volatile: BattleEntry;
  readonly opponent: ZorvaneOpponent;
  /** The notes on this opponent, for the whole battle. */
  readonly vars: Vars & BattleVars;
  /** What it will say at the end. */
  talk: Provider<Talk, [answer: OpponentAnswer<Vars>]>;
  /** What the menu will tell next: one text, or several of which one is picked. Nothing special is told twice in a row. */
  status: (answer: OpponentAnswer<Vars>) => StatusLines | readonly StatusLines[];
  /** Whether the player has hit it in this turn, or killed it. */
  hurt: boolean;
  dead: boolean;
  /** Set by a hook to let the opponent be spared from now on. */
  pacify: boolean;
  /** Lets it say the lines in its bubble. */
  dialogue(keepMenu: boolean, ...lines: string[]): Promise<void>;
}

type Hook<Vars, Args extends unknown[] = []> = (answer: OpponentAnswer<Vars>, ...args: Args) => unknown;

/** Each hook is waited for. */
export interface OpponentHooks<Vars, Act extends string = string> {
  prechoice: Hook<Vars>;
  prefight: Hook<Vars, [score: number]>;
  /** Strikes; tells whether that has killed. */
  fight: (answer: OpponentAnswer<Vars>, score: number) => boolean | Promise<boolean>;
  kill: Hook<Vars>;
  postfight: Hook<Vars, [score: number]>;
  /** The player strikes and misses. */
  fake: Hook<Vars>;
  preact: Hook<Vars, [act: string]>;
  act: { readonly [Name in Act]?: Hook<Vars> };
  postact: Hook<Vars, [act: string]>;
  preitem: Hook<Vars, [item: string]>;
  item: Readonly<Record<string, Hook<Vars>>>;
  postitem: Hook<Vars, [item: string]>;
  spare: Hook<Vars>;
  /** Tells whether that ends the turn. */
  flee: (answer: OpponentAnswer<Vars>) => boolean | Promise<boolean>;
  assist: Hook<Vars>;
  postchoice: Hook<Vars>;
  pretalk: Hook<Vars>;
  posttalk: Hook<Vars>;
  prestatus: Hook<Vars>;
  poststatus: Hook<Vars>;
}

export interface OpponentOptions<Vars, Act extends string = string> extends Partial<OpponentHooks<Vars, Act>> {
  /** Where the bubble of its speech is and what it looks like; worked out from where the opponent stands. */
  bubble?: Provider<readonly [position: PointLike, bubble: BubbleFactory], [position: PlainPoint]>;
  defaultTalk?: OpponentAnswer<Vars>['talk'];
  defaultStatus?: OpponentAnswer<Vars>['status'];
  /** What its notes begin with. */
  vars?: Vars;
}

/**
 * Makes an opponent's handler of what is special about it. Opponents count on the order of the hooks:
 *
 * 1. prechoice, those of the choice (see `choose`), postchoice;
 * 2. pretalk, what it says, posttalk, while the others have their idle turns;
 * 3. prestatus, what the menu will tell, poststatus.
 *
 * An idle turn is the talk alone, and nobody talks when somebody is let go.
 */
export function opponentHandler<Vars extends object>(options: OpponentOptions<Vars>): BattleHandler<ZorvaneOpponent> {
  const met = new WeakSet<BattleEntry>();

  return async (choice, target, entry) => {
    if (!met.has(entry)) Object.assign(entry.vars, structuredClone(options.vars));
    met.add(entry);
    const answer = beginAnswer(options, choice, target, entry);
    const addressed = choice.type !== 'none';
    // Has to be known before `takeChoice` lets opponents go.
    const leaving = sparing(choice);
    let others: Promise<void> | undefined;

    if (addressed) {
      if (await takeChoice(answer, options)) return;
      if (!leaving) others = idle(entry);
    }
    if (entry.alive && !leaving) {
      await options.pretalk?.(answer);
      await speak(answer);
      await options.posttalk?.(answer);
    }
    if (addressed) {
      await others;
      if (entry.alive) await tellStatus(answer, options);
      if (answer.pacify) entry.sparable = true;
    }
    if (!battle.alive.length) battle.music?.stop();
  };
}

/** An answer in which nothing has happened yet. This and the steps below are for other handlers that have these hooks. */
export function beginAnswer<Vars>(
  { bubble, defaultStatus = () => [], defaultTalk = [] }: OpponentOptions<Vars>,
  choice: BattleChoice,
  target: number,
  entry: BattleEntry,
): OpponentAnswer<Vars> {
  return {
    choice,
    target,
    volatile: entry,
    opponent: entry.opponent,
    vars: entry.vars as Vars & BattleVars,
    talk: defaultTalk,
    status: defaultStatus,
    hurt: false,
    dead: false,
    pacify: false,
    async dialogue(keepMenu, ...lines) {
      const [position, factory] = KintarUtils.provide(bubble, entry.container.position.clone()) ?? silent;
      await monster(keepMenu, position, factory, ...lines);
    },
  };
}

const silent = [0, () => new KintarObject()] as const;

/** The first step: what follows from the choice. Tells whether the turn ends here. */
export async function takeChoice<Vars>(answer: OpponentAnswer<Vars>, hooks: OpponentOptions<Vars>): Promise<boolean> {
  await hooks.prechoice?.(answer);
  if (await choose(answer, hooks)) return true;
  if (answer.pacify) answer.volatile.sparable = true;
  await hooks.postchoice?.(answer);
  return false;
}

/** The hooks of each choice, in their order. Tells whether the turn ends here. */
async function choose<Vars>(answer: OpponentAnswer<Vars>, hooks: OpponentOptions<Vars>): Promise<boolean> {
  const { choice } = answer;
  switch (choice.type) {
    case 'fight':
      await hooks.prefight?.(answer, choice.score);
      if (await (hooks.fight ?? strike)(answer, choice.score)) {
        await hooks.kill?.(answer);
        answer.dead = true;
      } else {
        answer.hurt = true;
      }
      await hooks.postfight?.(answer, choice.score);
      return false;
    case 'fake':
      await hooks.fake?.(answer);
      return false;
    case 'act':
      await hooks.preact?.(answer, choice.act);
      await hooks.act?.[choice.act]?.(answer);
      await hooks.postact?.(answer, choice.act);
      return false;
    case 'item':
      await hooks.preitem?.(answer, choice.item);
      await hooks.item?.[choice.item]?.(answer);
      await hooks.postitem?.(answer, choice.item);
      return false;
    case 'spare':
      if (hooks.spare) await hooks.spare(answer);
      else spare();
      return false;
    case 'flee':
      return (hooks.flee ?? letFlee)(answer);
    case 'assist':
      await hooks.assist?.(answer);
      return false;
    case 'none':
      return false;
  }
}

/** An opponent that could be spared doesn't defend itself, and dies of any hit. */
const strike = ({ volatile: entry }: { volatile: BattleEntry }, power: number): Promise<boolean> =>
  attack(entry, entry.sparable ? { operation: 'multiply', power: 0 } : { power });

function letFlee(): boolean {
  events.fire('escape');
  return true;
}

async function speak<Vars>(answer: OpponentAnswer<Vars>): Promise<void> {
  const talk = KintarUtils.provide(answer.talk, answer);
  if (!talk.length) return;
  if (isLines(talk)) return answer.dialogue(false, ...talk);
  const { saying } = battle;
  // Two of a kind who talk at the same time don't say the same.
  const free = talk.filter(lines => !saying.has(`${lines}`));
  const lines = sayNext(answer.volatile, free.length ? free : talk);
  saying.add(`${lines}`);
  await answer.dialogue(false, ...lines);
  saying.delete(`${lines}`);
}

/** What each has said of several things. */
const said = new WeakMap<BattleEntry, Set<string>>();

/** Picks what somebody says next: nothing again before all else has been said, and never the same twice in a row. */
export function sayNext<Lines extends readonly string[]>(entry: BattleEntry, talk: readonly Lines[]): Lines {
  const old = said.get(entry) ?? new Set();
  said.set(entry, old);
  return selectNew(talk, old);
}

export const isLines = (talk: Talk): talk is readonly string[] => typeof talk[0] === 'string';

/** The last step: what the menu will tell. */
export async function tellStatus<Vars>(answer: OpponentAnswer<Vars>, hooks: OpponentOptions<Vars>): Promise<void> {
  await hooks.prestatus?.(answer);
  chooseStatus(answer, hooks.defaultStatus);
  await hooks.poststatus?.(answer);
}

/**
 * A special status that the menu shows already gives way to the usual one. The usual one isn't called here to compare
 * its words, since some turn a page at each call.
 */
function chooseStatus<Vars>(answer: OpponentAnswer<Vars>, usual = answer.status): void {
  let status = answer.status(answer);
  if (answer.status !== usual && typeof status === 'function' && `${status()}` === `${battle.status()}`)
    status = usual(answer);
  if (typeof status === 'function') battle.status = status;
  else if (status.length) tellNext(status);
}

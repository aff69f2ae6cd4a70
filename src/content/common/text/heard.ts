// How Tavrin and those whom he talks to are heard, again and again.

import { KintarUtils, type Provider } from '#engine/core';
import { nth } from '#framework';
import { type flagNumber, SAVE } from '#game/save';
import { dark, type Said } from './lines';

type Counter = Extract<keyof typeof flagNumber, `ga_tavrin${string}`>;

/** Gives the next page each time, counted over all runs. The last page is repeated. */
export const repeated =
  (counter: Counter, ...pages: Provider<string[]>[]) =>
  (): string[] =>
    KintarUtils.provide(nth(pages, SAVE.flag.n[counter]++));

/** The same for words that only Tavrin says. */
export const heardBefore = (counter: Counter, ...pages: Provider<Said<'tavrin2'>[]>[]): (() => string[]) =>
  repeated(counter, ...pages.map(page => () => dark(...KintarUtils.provide(page))));

/** Lets a speaker be cut off by the next one. */
export const cutOff = (lines: string[]): string[] => lines.map(line => `${line.replace('}', '}{|}')}{%}`);

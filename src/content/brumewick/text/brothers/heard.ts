// How Tavrin and those whom he talks to are heard, again and again.
import type { Said } from '#content/common/text/lines';
import { KintarUtils, type Provider } from '#engine/core';
import { SAVE } from '#game/save';
import { dark } from '../lines';

type Words = Said<'tavrin2'>[];
type Counter = `ga_tavrin${1 | 6 | 10 | 17 | 24 | 26 | 28 | 29 | '30d'}`;

/** Each time the slot hears it, there is less to say. */
export const heardBefore =
  (counter: Counter, ...pages: Provider<Words>[]) =>
  (): string[] =>
    dark(...KintarUtils.provide(pages[Math.min(SAVE.flag.n[counter]++, pages.length - 1)]));

/** Lets a speaker be cut off by the next one. */
export const cutOff = (lines: string[]): string[] => lines.map(line => `${line.replace('}', '}{|}')}{%}`);

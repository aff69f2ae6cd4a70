import type { Provider } from '#engine/core';
import { later, none } from './unwritten';

/** Morvena's answer, by the room in which she is called. */
const c_call_morvena: Record<string, Provider<string[]>> = {};

export const calls = {
  c_name_outlands: {
    hello: 'Say Hello',
    about: 'About Yourself',
    mom: 'Call Her "Mom"',
    flirt: 'Flirt',
    insult: 'Insult',
    morvena: 'Morvena',
    puzzle: 'Puzzle Help',
  },
  c_call_outlands: {
    hello: [none, none, none, none],
    helloX: none,
    about1: none,
    about2: none,
    about3: none,
    mom1: none,
    mom2: none,
    mom3: none,
    mom4: none,
    flirt1: none,
    flirt2: none,
    flirt3: none,
    flirt4: none,
    insult1: (_rude: boolean): string[] => [],
    insult2: (_rude: boolean): string[] => [],
    puzzle1: none,
    puzzle2: none,
    puzzle3: none,
  },
  c_call_morvena,
  c_call_morvena_extra: { c_call_tavrin: later, c_call_morvena_early: later, c_call_morvena_late: later },
};

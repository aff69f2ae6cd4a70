import { later, none } from './unwritten';

export const alone = {
  indie1: later,
  indie1a: later,
  indie1b: later,
  indie2a: none,
  indie2b: none,
  indie2b1: none,
  indie2f: none,
  indie3a: none,
  indie3b: none,
  indie4: later,
  indie5: [none],
  indie6: (_first: boolean): string[] => [],
  indie7: none,
  indie8: none,
  plot_call: { a: later, b: later, b1: later, b2: later, c: none, d: none },
  puzzle1A: later,
  puzzle3A: later,
};

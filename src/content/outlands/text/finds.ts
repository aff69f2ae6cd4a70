import { later, none } from './unwritten';

export const finds = {
  candy1: later,
  candy2: none,
  candy3: none,
  candy4: later,
  candy5: later,
  candy6: later,
  candy7: none,
  candy8: none,
  terminal: { a: later },
  dipper: { a: later, b: none },
  halo: { a: later, b: none },
  noequip: none,
  backdesk: { a: later, b: later, b2: later },
  closetrocket: { a: later, b: later, b2: later },
  stargum1: later,
  stargum2: none,
  stargum3: none,
  stargum4: none,
};

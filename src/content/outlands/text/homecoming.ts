import { later, none } from './unwritten';

export const homecoming = {
  return1: later,
  return2a: later,
  return2b: later,
  return2c: none,
  return3: later,
  return4: later,
  return5: none,
  return6: none,
  front1: none,
  front1x: none,
  front2: later,
  front2a: none,
  front2b: none,
  front3: later,
  front4: later,
  evac: none,
  supervisor: { a: none, b: none, c1: none, c2: none, c3: none, c4: none, c5: none, d: none, e: none },
};

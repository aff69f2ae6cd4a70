import { later, none } from './unwritten';

export const diary = {
  secret1: later,
  secret2: none,
  w_coffin0: later,
  w_coffin1: later,
  w_coffin2: later,
  w_coffin3: later,
  w_coffin4: none,
  w_coffin5: none,
  tavrinDiary: [none],
};

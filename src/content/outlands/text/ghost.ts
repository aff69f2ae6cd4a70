import { later, none } from './unwritten';

export const ghost = {
  moopy1: later,
  moopy2: later,
  moopy3: none,
  moopy4: none,
  moopy5: none,
  moopy6: none,
  moopy7: none,
};

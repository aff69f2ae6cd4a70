import { dark } from '../lines';

/** What is said between the scientist and the throne. */
export const afterfight = {
  afterfight1: dark(
    ['plain', 'It is quiet. One can hear the king put out cups.'],
    ['focusSide', 'She had put a handle in it. On the inside.'],
    ['furrow', 'A hundred years late. It was still... k-kind.'],
    ['focusClosed', '...'],
    ['focus', 'One door is left. Walk.'],
  ),
};

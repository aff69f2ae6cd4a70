import { sight } from './lines';

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_halcyra = {
  a_start: {
    name: 'First Landing',
    text: sight('a_start', {
      rescued: 'You lean on the rail. The air is cool, and yours alone.',
      beside: ['plainClosed', 'Cool air. We shall not need to hurry any more.'],
      empty: 'A fan stands here, turned towards the way out of the works. It is still running.',
      moving: ['The fan goes last.', 'Somebody may still come out of the heat.'],
      usual: ['A fan stands here, turned towards whoever comes out of the heat.', 'It nods.'],
    }),
  },
};

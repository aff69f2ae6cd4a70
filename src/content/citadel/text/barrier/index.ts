import { orvald, think } from '../lines';

/** The field at the end of the road, and Orvald before a player who comes there to fight. */
export const barrier = {
  overworld: { get20: ['<32>{*}{#s/equip}{#p/human}* (The Hangar Card is on your keyring now.){^90}{%}'] },
  story: {
    /** Orvald has been waiting, with tea. */
    choice8: orvald(['hopeful', 'There you are. Sit down, it is still w...']),
    /** The lamps of the ship are on. */
    lv20: think('The field is open. Nobody comes to the window.', 'The ship has two seats.'),
  },
};

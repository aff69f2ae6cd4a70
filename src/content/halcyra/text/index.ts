import { lookAround } from '#content/common/text/sights';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

const { sight, sights } = lookAround({
  isEmpty: () => world.killed0 || world.runaway,
  isMoving: () => SAVE.data.n.plot === at.fieldOpen && !world.runaway,
  isOrphaned: () => false,
});

/** The words of Halcyra. They are read at each use, since a change of language rewrites them in place. */
export const halcyraText = {
  a_halcyra: {
    trivia: sights({
      a_labdoor: {
        rescued: 'The door is shut. Nothing hums behind it.',
        beside: ['plain', 'A laboratory. She has locked it. How wise, and how late.'],
        empty: 'The door of the laboratory is shut. A light goes off inside.',
        moving: ['The door of the laboratory is shut.', 'ALREADY PACKED, says a note. PROBABLY.'],
        usual: ['The door of the laboratory is shut.', 'BACK IN FIVE MINUTES, GIVE OR TAKE A DAY, says a note.'],
        again: 'You knock. Somebody inside stops breathing, ninety percent of the way.',
      },
    }),
  },
  /** Where a game can be saved. Something has been left ready there for a stranger. */
  s_save_halcyra: {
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
  },
};

import { archivePoints } from './archive/save-points';
import { sight } from './lines';

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_citadel = {
  c_elevator1: {
    name: 'Upper City',
    text: sight('c_elevator1', {
      rescued: 'The rail is cold. You look down as long as you like.',
      beside: ['plainClosed', 'A whole city, and all of it in bed. We shall be quiet.'],
      empty: 'The lid of a kettle hangs next to the lantern. It has begun to rust.',
      moving: ["Next to the lantern hangs a kettle's lid.", 'It is the last thing that the king will pack.'],
      usual: ["Next to the lantern hangs a kettle's lid.", 'It is polished. Its kettle left without it.'],
    }),
  },
  c_courtroom: {
    name: 'Last Corridor',
    text: sight('c_courtroom', {
      rescued: 'You take your boots off. The hall says thank you, twice.',
      beside: ['plainClosed', 'It repeats what we do. Do something.'],
      empty: 'A pair of slippers. The hall is silent.',
      moving: ['The slippers are back by the door.', 'Everybody has had one last slide down the hall.'],
      usual: ['Slippers wait by the door, for whoever comes in late.', 'One pair is your size.'],
    }),
  },
  c_road2: {
    name: "King's Gate",
    text: sight('c_road2', {
      rescued: 'The lantern is full. You top it up anyway.',
      beside: ['plainClosed', 'He never locked it. He is like that.'],
      empty: 'There is a blanket by the gate. It has been folded too often.',
      moving: ['The blanket by the gate has been used.', 'It smells like soup, and like two guards.'],
      usual: ['There is a blanket by the gate.', 'It is for whoever would rather wait than knock.'],
    }),
  },
  c_exit: {
    name: 'The Way Out',
    text: sight('c_exit', {
      rescued: 'You can feel the air move.',
      empty: 'The field is gone. The view stayed.',
      usual: ['The field is gone. The view stayed.', 'Everybody has put a lantern into it.'],
    }),
  },
  ...archivePoints,
};

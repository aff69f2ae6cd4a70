import { sights } from '../lines';

/** What fell, what was drawn on the walls, and what grows. */
export const landmarks = sights({
  w_drone: {
    rescued: "You shut the drone's door. It shuts.",
    remark: ['smirkHappy', 'I saw it fall. I thought: at last, a step four.'],
    moving: 'Morvena packed the door.',
    usual: ['A supply drone.', 'The door is the only part that works.'],
    again: 'You open and shut the door. You did a good job on it.',
  },
  w_frieze: {
    rescued: 'There is room behind the last chalk child.',
    remark: ['ohReally', 'They never get there. I used to watch them try.'],
    empty: 'Seven people in chalk. They stopped walking.',
    moving: 'The house has smoke now.',
    usual: ['Somebody large leads six small ones home, in chalk.', 'It is not far now.'],
  },
  // All along the room that is to be crossed alone.
  w_scarf: {
    rescued: 'You wind the scarf around you both.',
    remark: ['smirkHappy', 'She never could stop. Nor could I. I asked for one more color.'],
    empty: 'A scarf, as long as the room. It could have gone around everybody.',
    moving: 'It will need a crate of its own. It will need two.',
    usual: ['A scarf, as long as the room.', 'Nobody told her how long a neck is.'],
    again: 'You try it on. You are now part of the wall.',
  },
  w_needles: {
    rescued: 'You knit one row. It shows.',
    dead: 'Two needles. The wool has slipped off.',
    moving: 'A label says: STILL GROWING. THIS WAY UP.',
    usual: ['Two needles, and the end of the scarf.', 'The end for today, that is.'],
    again: 'You add a stitch. It takes you longer than crossing the room did.',
  },
  w_footstool: {
    rescued: 'You watch the footstool for a while.',
    empty: 'WATCH THE FOOTSTOOL. Nobody does.',
    moving: 'You have all watched it long enough. It is ready to go.',
    usual: ['The footstool.', 'You watch it. It seems pleased.'],
    again: 'You keep watching. It does nothing.',
  },
  w_idle: {
    rescued: 'The terminal asks for nobody. You pat it.',
    empty: 'A terminal. It waits for a number.',
    moving: "It gets to come along. It doesn't know yet.",
    usual: ['A terminal, asleep.', "You notice you're on tiptoe."],
  },
  w_garden: {
    rescued: 'You water the radishes.',
    dead: 'Radishes and corn. Nobody has pulled up the weeds.',
    moving: 'Each plant has a ticket. The corn gets the window seats.',
    usual: ['Radishes and corn.', 'The sign says: TAKE YOUR TIME.'],
    again: 'You take your time.',
  },
  // Six went this way before. Morvena draws what each of them wouldn't let her carry, and lights a candle.
  w_whistle: {
    rescued: 'You straighten the candle.',
    dead: 'A whistle in chalk. Nobody trims the candle.',
    usual: ['A whistle in chalk.', 'The mouthpiece is drawn with great care.'],
    again: 'You whistle. Somewhere, a frog answers.',
  },
  w_lunch: {
    rescued: 'You leave half a cookie.',
    dead: 'A lunch box in chalk. There are crumbs on the shelf, and dust.',
    usual: ['A lunch box in chalk.', 'There are fresh crumbs on the shelf.'],
    again: 'Now you are hungry.',
  },
  w_raincoat: {
    rescued: 'Still no rain. You check.',
    dead: 'A raincoat in chalk. It has faded.',
    usual: ['A raincoat in chalk.', 'It never rains here. Somebody was ready.'],
    again: 'You hold out a hand. No rain.',
  },
  w_compass: {
    rescued: 'The needle points home. Or out.',
    dead: 'A compass in chalk. The needle is gone.',
    usual: ['A compass in chalk.', 'The needle was erased and drawn again.'],
    again: 'You turn around. The needle is still chalk.',
  },
  w_kite: {
    rescued: 'You draw the kite some more string.',
    dead: 'A kite in chalk. It hangs low.',
    usual: ['A kite in chalk.', 'There is no wind, and the string is tight.'],
    again: 'You blow on it. The string holds.',
  },
  w_knitting: {
    rescued: 'You count the rows. One more than before.',
    dead: 'Knitting in chalk. The last row stops halfway.',
    usual: ['Half a scarf, in chalk.', 'Every day it is a row longer.'],
    again: 'You count the rows. You lose count and begin again.',
  },
});

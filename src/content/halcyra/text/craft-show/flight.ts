// Second half of Vexalon's craft show: how to get to a switch without a floor. All that one has to know is said here.
import { isCaptainMissed } from '../../story';
import { tell, tessop, vexalon } from '../lines';
import { host, ring } from './lines';

export const flight = {
  cooker8a2: host(
    ["There was some batter left over. So it's raining BOMBS over THERE!"],
    ["And there are SPARES! It's raining BOMBS over THERE!"],
  ),
  cooker8b: vexalon('Behind the bombs is the OFF switch! Twelve thousand steps away!', 'The long cable was cheaper.'),
  cooker9: vexalon('NINETY SECONDS! One bomb, one switch, and no floor in between!'),
  cooker10: vexalon('Run to the RIGHT until the floor stops! Then think of something!'),
  // The clock runs on, so that only what has to be read waits for a key.
  cooker11: vexalon('The floor has stopped! The clock has NOT!{^20}{%}'),
  cooker12: () => [
    `${ring}{^10}{%}`,
    ...(isCaptainMissed()
      ? tessop(
          ['theFactIs', "It's me. I glued a jetpack to your phone."],
          ['cutscene3', "Jump. I have one spare bed, and it's taken."],
        )
      : tessop(
          ['shocked', 'I GLUED a jetpack to your phone! JUMP!'],
          ['nervousLaugh', 'The glue is ninety percent d-dry!'],
        )),
  ],
  // Nobody phones.
  cooker12x: tell('A box hangs at the edge. IN CASE OF TELEVISION, BREAK GLASS.', "There's a jetpack in it. You jump."),
  cooker13: () =>
    isCaptainMissed()
      ? tessop(
          ['theFactIs', 'ARROWS to steer. DOWN turns it off, and you drop.'],
          ['cutscene3', 'Green rings push. Red ones push back. Go.'],
        )
      : tessop(
          ['smileSweat', 'ARROWS to steer! DOWN turns it off, and you drop!'],
          ['shocked', 'GREEN rings push! RED ones push BACK! G-go!'],
        ),
  cooker13x: tell('The strap says: ARROWS to fly. DOWN to drop. GREEN pushes. RED pushes back.'),
  cooker14: '$(x)',
  cooker15: '$(x)%',
};

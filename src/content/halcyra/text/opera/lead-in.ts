// The scientist has two tickets, and has had them for a while. Of the guards' lines the cues show who speaks.
import { world } from '#framework';
import { tell, tessop } from '../lines';

const secondGuard = (line: string) => `<32>{#p/basic}{#x2}* ${line}{#x3}`;
const guards = (first: string, second: string) => [`<32>{#p/basic}{#x1}* ${first}`, secondGuard(second)];

export const leadIn = {
  opera1: () =>
    world.bad_lizard < 1
      ? tessop(['smileSweat', "I've had two opera tickets for a year. I just needed a f-friend!"])
      : tessop(
          ['neutralSweat', "It's me. Without a screen in between."],
          ['side', 'I have two tickets. The other one was for my coat.'],
        ),
  opera2: tessop(['haveSomeCompassion', 'Your way leads across his stage. We might as well c-clap.']),
  opera4: () => tessop(['worried', "There will be guards. I'll do the talking. F-forty percent of it."]),
  opera5: guards('Tickets! "One scientist, one friend."', 'The second name was left blank.'),
  opera5b: tessop(['sideSad', "There are always guards here. ...Let's go in quickly."]),
  opera8: tessop(['dontGetAllDreamyEyedOnMeNow', "That's us. I f-filled it in with a pencil."]),
  opera10: [secondGuard('You cry at the end. It is in the program.')],
  opera11: guards('...We can listen at the door.', 'I brought soup.'),
  opera14a: tessop(['WTF2', "Th-that's the STAGE! I thought row zero was a GOOD row!"]),
  opera14b: tell('A lamp looks for somebody, and finds you.'),
  opera14c: tessop(['yupEverythingsFine', 'You go left! I go behind the c-curtain! Sing something!']),
};

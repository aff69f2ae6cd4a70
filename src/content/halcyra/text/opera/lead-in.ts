// The scientist has two tickets, and has had them for a while. Of the guards' lines the cues show who speaks.
import { world } from '#framework';
import { tell, tessop } from '../lines';

const guards = (first: string, second: string) => [
  `<32>{#p/basic}{#x1}* ${first}`,
  `<32>{#p/basic}{#x2}* ${second}{#x3}`,
];

export const leadIn = {
  opera1: () =>
    world.bad_lizard < 1
      ? tessop(
          ['smileSweat', "H-hi! It's me! Without a screen in between!"],
          ['nervousLaugh', 'I have two tickets for the opera. I have had them for a year.'],
          ['side', 'I only needed somebody to go with.'],
        )
      : tessop(
          ['neutralSweat', "It's me. Without a screen in between."],
          ['side', 'I have two tickets. The other one was for my coat.'],
          ['worried', "There's hardly anybody left to ask, to be honest."],
        ),
  opera2: tessop(
    ['uhButHeresTheDeal', "The way to the core leads across his stage. There's no other way."],
    ['haveSomeCompassion', 'So we might as well c-clap.'],
  ),
  opera3: tessop(['side', 'I love this lift. Nobody expects me to say anyth...'], ['thatSucks', '...']),
  opera4: () => tessop(['worried', "There will be guards. I'll do the talking. F-forty percent of it."]),
  opera5: guards('Tickets!', 'And good evening.'),
  opera5b: tessop(['sideSad', "There are always guards here. ...Let's go in quickly."]),
  opera6: tessop(['nervousLaugh', 'T-two! For the opera! For us! To sit down at!']),
  opera7: () => guards('It says here: "one scientist, one friend".', 'The second name was left blank.'),
  opera8: tessop(['dontGetAllDreamyEyedOnMeNow', "That's us. I f-filled it in with a pencil."]),
  opera9: guards('Field off!', 'Off it goes.'),
  opera10: guards('Enjoy the show!', 'You cry at the end. It is in the program.'),
  opera11: guards('...I would have liked to see it.', 'We can listen at the door. I brought soup.'),
  opera12: tessop(['smileSweat', "It's dark in here! That's normal! I th-think!"]),
  opera13: tessop(['WTF', "Th-those aren't seats! That's the STAGE!"]),
  opera14a: tessop(['WTF2', 'Row zero! I thought that was a GOOD row!']),
  opera14b: tell('A lamp looks for somebody, and finds you.'),
  opera14c: tessop(['yupEverythingsFine', 'You go left! I go behind the c-curtain! Sing something!']),
};

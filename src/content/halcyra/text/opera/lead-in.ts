// The scientist has two tickets, and has had them for a while. Of the guards' lines the cues show who speaks.
import { choicer, world } from '#framework';
import { areGuardsDead } from '../../story';
import { tell, tessop } from '../lines';

const firstGuard = (line: string) => `<32>{#p/basic}{#x1}* ${line}`;
const secondGuard = (line: string) => `<32>{#p/basic}{#x2}* ${line}{#x3}`;

function offer(): string[] {
  if (areGuardsDead())
    return tessop(
      ['sideSad', "Two guards were on this door. They d-didn't come back."],
      ['theFactIs', 'I still have two tickets. I never know what to do with my hands.'],
    );
  return world.bad_lizard < 1
    ? tessop(['smileSweat', "I've had two opera tickets for a year. I just needed a f-friend!"])
    : tessop(
        ['neutralSweat', "It's me. Without a screen in between."],
        ['side', 'I have two tickets. The other one was for my coat.'],
      );
}

export const leadIn = {
  opera1: () => [...offer(), choicer.create('* (Take the other ticket?)', 'Yes', 'No')],
  opera2: tessop(['haveSomeCompassion', 'The hotel is b-behind his stage. So we both have to go in anyway!']),
  /** She has been answered, and has thought about it on the way down. */
  opera4: () =>
    choicer.result === 0
      ? tessop(['hellYeah', 'You said YES! I had only practiced for n-no!'])
      : tessop(['smileSweat', "You said no, and came along. That's my b-best no so far."]),
  opera5: () => [firstGuard(areGuardsDead() ? 'Tickets. ...Have you seen Three and Four?' : 'Tickets!')],
  opera5b: tessop(['sideSad', "There are always guards here. ...Let's go in quickly."]),
  opera8: tessop(['dontGetAllDreamyEyedOnMeNow', '"One scientist, one friend." I wrote f-friend in pencil.']),
  opera10: () => [
    secondGuard(
      areGuardsDead() ? 'They have our lunch. They are never late.' : 'You cry at the end. It is in the program.',
    ),
  ],
  opera11: [
    `${firstGuard('...We can listen at the door.')}{^20}{%}`,
    `${secondGuard('I brought a tissue. We can share.')}{^20}{%}`,
  ],
  opera14a: tessop(['WTF2', "Th-that's the STAGE! I thought row zero was a GOOD row!"]),
  opera14b: tell('A spotlight looks for somebody. It finds you.'),
  opera14c: tessop(['yupEverythingsFine', "I'm behind the c-curtain! You DANCE! With the ARROW KEYS!"]),
};

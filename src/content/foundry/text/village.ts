import { isOver, isRescue, killCount } from '#content/common/story/run';
import { isFeared } from '../story';
import { isUnwelcome } from '../story/wares';
import { ask, resident, sight, tell, think } from './lines';

/** Yibbies talk faster than they think, and agree before anything has been said. */
const yibbie = resident;

/** One of them wants to be petted. */
const petting = {
  yibbiepat1: () => ask(yibbie("Hello I have a head it's up here have you seen it!"), 'Pet it?'),
  yibbiepat2a: yibbie("That was the head yes that was it thank you I'll keep it!"),
  yibbiepat2b: yibbie("No yes you're right a head can wait it has nowhere to go!"),
  yibbiepat3a: yibbie("It's still petted feel it no don't that would be twice!"),
  yibbiepat3b: yibbie("The head's fine we've talked it over!"),
  // Where nobody agrees with anybody anymore: the question, both answers, and from then on.
  yibbiefear1: () => ask(yibbie("Hello it's a small head you can hardly see it please"), 'Pet it?'),
  yibbiefear2a: yibbie("It's still on thank you it's still on"),
  yibbiefear2b: yibbie('Thank you yes no thank you'),
  yibbiefear3: yibbie("We've met you don't have to do it again"),
  /** While Nereth is after the player. */
  yibbiepat4: yibbie('Statues have no heads pet me on Thursday!'),
};

const statue = {
  yibbstatue: () => [
    ...think('There is a button on its back. You press it.'),
    ...(isRescue()
      ? think('A flap opens. The riddle is still in there.')
      : tell(
          'A flap opens. There is a riddle behind it.',
          '"ANOTHER STATUE STANDS WHERE TWO MAKE IT DARK."',
          '"IT KNEW ONE SONG. NOW IT KNOWS THE SECOND."',
        )),
  ],
  yibbstatueAftuh: () =>
    isRescue()
      ? think('You press it once more. For luck.')
      : tell('"ANOTHER STATUE STANDS WHERE TWO MAKE IT DARK."', '"IT KNOWS THE SECOND SONG. GO AND LISTEN."'),
  yibbstatueNormuh: sight('yibbstatue', {
    rescued: 'WE WON, it says. You put your arms up, too.',
    remark: ['smirkHappy', 'It was a raffle. The prize was one flake. We all got to hold it.'],
    beside: ['focusSide', 'Its arms are up. It has seen us coming.'],
    moving: ['WE WON, says the statue.', 'It is too heavy to come along. It waves.'],
    usual: ['A Yibbie with both arms up. WE WON, it says.', 'Nobody remembers what.'],
  }),
};

const mushroom = {
  /** Sung while it dances. */
  mushroomdance1: ['<32>{#p/basic}{|}* Left! Other left! And... sway! And sway! And... sway!'],
  mushroomdance2: () => {
    if (isOver()) return yibbie('Out there it RAINS! I put in a part with an umbrella. That was the umbrella.');
    return killCount() >= 10 || isFeared()
      ? yibbie('It used to have a part for more people.', 'Thank you for standing still.')
      : yibbie('Thank you! That was my life so far. I left out the winters.');
  },
  /** While Nereth runs through the village, everybody is something else. */
  noShroom: tell('It is a mushroom. It has never been anything else.'),
};

const closed = {
  noYibb: tell("The door is shut. WE'RE NOT A SHOP WE'RE A BOX, says a voice behind it."),
  noTortoise: () =>
    isUnwelcome()
      ? tell('The door is locked. Behind it somebody breathes slowly.')
      : tell('The door is locked. "Not with HER behind you, kid! She kicks in doors!"'),
  shopclosed: think('The shop is empty. You shut the door behind you.'),
  /** After the sale of the heart locket. */
  locketseller: tell('...', 'You did not just sell that.'),
};

/** What goes on in the Yibbies' village. */
export const village = { ...petting, ...statue, ...mushroom, ...closed };

// Tessop has two tickets, and has had them for a while. Of the guards' lines the cues show who speaks.
import { SAVE } from '#game/save';
import { areGuardsDead, isCaptainMissed, isTessopGlad } from '../../story';
import { tell, tessop, wobbling } from '../lines';

/**
 * The first text gets the cue x1 and the second x2, and they are joined in that order, so the
 * first guard speaks first in each exchange. Each guard has exactly one text: opera11 gives the
 * second one three sentences in a single string. To let the second guard begin, the helper itself
 * would have to change.
 */
const guards = (first: string, second: string) => [...wobbling('x1')(first), ...wobbling('x2')(second)];

/**
 * opera1, opera4 and opera7 depend on how the run has gone, so they are functions and are worked
 * out when called. All the others are built once at load. The numbers run on into the song, which
 * begins at opera15. In the joined object a key here would replace an equal one from the
 * invitation, and would itself be replaced by one from the song.
 */
export const leadIn = {
  // The cases are tried from top to bottom and the first that holds decides, so their order is a
  // ranking. With bad_lizard set and the guards dead as well, only the bad_lizard lines are heard.
  // The last return has no condition, so there is always an opening, and each one mentions the two
  // tickets, on which the later lines rely.
  opera1() {
    // Most of Halcyra is dead.
    if (SAVE.data.b.bad_lizard)
      return tessop(
        ['theFactIs', "It's me. I sent everyone else away from you."],
        ['side', "I have two tickets for the opera. It's the shortest way out."],
      );
    // opera7 asks the same question at the door, where the two guards miss Three and Four.
    // Tessop's line here prepares for that one, so a change to either has to keep the other in
    // mind.
    if (areGuardsDead())
      return tessop(
        ['sideSad', "It's me. Two of the guards d-didn't come back from their rounds."],
        ['theFactIs', "I have two tickets for the opera. I don't want to be alone tonight."],
      );
    // This is reached only when neither case above holds. It also comes before the question
    // whether Tessop is glad, so that isn't asked here; opera4 asks it on its own, whatever was
    // said in this scene.
    if (isCaptainMissed())
      return tessop(
        ['neutralSweat', "It's me. Nereth is asleep. She told me to keep an eye on you."],
        ['side', "I have two tickets for the opera. So that's where I'll do it."],
      );
    // What is left is a run without any of the losses above. A glad Tessop says three lines and
    // the other one two, so nothing should count on a fixed number of lines from opera1.
    return isTessopGlad()
      ? tessop(
          ['smileSweat', "H-hi! It's me! Without a screen in between!"],
          ['nervousLaugh', "I have two tickets for the opera. I've had them for a year."],
          ['side', 'All I needed was a f-friend to go with.'],
        )
      : tessop(
          ['neutralSweat', "It's me. Without a screen in between."],
          ['side', 'I have two tickets for the opera. The other one was for my coat.'],
        );
  },
  opera2: tessop(
    ['uhButHeresTheDeal', 'The only way to the core is across his stage.'],
    ['haveSomeCompassion', 'So we might as well c-clap.'],
  ),
  opera3: tessop(['side', 'I love this lift. No one expects me to say anyth...'], ['thatSucks', '...']),
  // The choice is made inside the pair, so the face 'worried' is shared and only the words differ.
  // The first two sentences are the same in both; a change to one of them belongs in both strings.
  opera4: () =>
    tessop([
      'worried',
      isTessopGlad()
        ? "There'll be guards. I'll do the talking. F-forty percent of it."
        : "There'll be guards. I'll do the talking. Please do nothing.",
    ]),
  opera5: guards('Tickets!', 'And good evening.'),
  opera5b: tessop(['sideSad', "There are always guards here. ...Let's go in quickly."]),
  opera6: tessop(['nervousLaugh', 'T-two! For the opera! For us! With seats!']),
  // Both cases go through guards, so the cues x1 and x2 stay the same whichever is picked. What
  // changes is who reads out the entry: the second guard if the others are dead, the first one
  // otherwise.
  opera7: () =>
    areGuardsDead()
      ? guards(
          'Have you seen Three and Four? They have our lunch.',
          'They are never late. ...It says here: one scientist, one friend.',
        )
      : guards('It says here: one scientist, one friend!', '"Friend" is in pencil.'),
  opera8: tessop(['dontGetAllDreamyEyedOnMeNow', "I wasn't s-sure I'd find one."]),
  opera9: guards('Field off!', 'Off it goes.'),
  opera10: guards('Enjoy the show!', 'You cry at the end. It is in the program.'),
  opera11: guards("...I'd have liked to see it.", 'We can listen at the door. I brought a tissue. We can share.'),
  opera12: tessop(['smileSweat', "It's dark in here! That's normal! I th-think!"]),
  opera13: tessop(['worried', "I found our s-seats! They're made of wood! And they're very flat!"]),
  opera14a: tessop(
    ['WTF2', "Th-that's the STAGE! I thought row zero was a GOOD row!"],
    ['yupEverythingsFine', "I'll be behind the c-curtain! You just... sing something!"],
  ),
  opera14b: tell("There's a spotlight. Nobody else wants it."),
  opera14c: tell("There's a chalk cross, too. That's for the victim."),
};

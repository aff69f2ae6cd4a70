import { isKillingRoute, isRescue, isVexalonOffAir, killCount } from '#content/common/story/run';
import { ask, bimm, look, tell, think } from './lines';

/** What there is to say about a switch that has done its work. */
const worked = (thing: string, turn: string, rescued: string) => (): string[] => {
  if (isRescue()) return think(rescued);
  return isVexalonOffAir() ? tell('You throw the switch. There is no light left.') : look(thing, turn);
};

export const beams = {
  puzzle1switch: worked('The light has found its mark.', 'It looks comfortable there.', 'You leave the light on.'),
  puzzle2switch: worked(
    'The light has visited all four pylons.',
    'Nobody is sulking.',
    'You hold your hand in the light. It is warm.',
  ),
  puzzle3switch: () =>
    worked(
      'The switch has been thrown.',
      killCount() < 30 && !isKillingRoute()
        ? 'There are two small handprints on it.'
        : 'It was thrown from here to over there, by somebody strong.',
      'You leave the switch as it is.',
    )(),

  /** Bimm solves the last puzzle for a player who has fallen. */
  help: bimm(
    ['starstruck', "You LANDED! I told everyone you'd land!"],
    ['determined', 'I took the stairs! There are STAIRS! Right next to where you fell!'],
    ['starstruck', 'Now I need something that FLIES! The captain has JETPACKS!'],
  ),
  /** The same after somebody has died beside him. */
  helpHushed: bimm(
    ['serene', "You landed. I hoped you'd land."],
    ['huh', 'I took the stairs. There are stairs, right next to where you fell.'],
    ['determined', "Next time I'll catch you. I just need something that flies."],
  ),
  helpSad: bimm(['killer', "It's open."], ['side', "I did it so you'd keep going. You can't stay here."]),

  // The terminal beside the last one, for people in a hurry.
  quicksolve3() {
    if (isVexalonOffAir()) return tell('The terminal is out of service.');
    if (isRescue()) return think('The terminal is off.');
    return [...think('You wake the terminal.'), ...tell('"THE WAY IS OPEN. STOP PRESSING THINGS."')];
  },
  quicksolve4: [...think('You wake the terminal.'), ...tell('"TOO BUSY FOR A PUZZLE? ENTER THE OVERRIDE CODE."')],
  quicksolve5: [
    ...tell("You don't know the code. Somebody who loves puzzles might."),
    ...tell("He'd love it if you called."),
  ],
  /** The same to a player who can't call Osbrick. */
  quicksolve5x: tell("You don't know the code, and you can't call anybody who does."),
  quicksolve6: () => ask(tell('The terminal hums. It sounds a little disappointed.'), 'Enter the code?'),
  quicksolve7: think('You leave the terminal alone.'),
  quicksolve8: tell('"THE WAY IS OPEN. WE TOLD THE PYLONS IT WASN\'T THEIR FAULT."'),
};

import { bimm, dark, helmet, tell, think } from '../lines';

/** A bridge ends over the abyss, with Bimm, Nereth and the player on it. */
export const plank = {
  plank1: bimm(
    ['starstruck', "It just STOPS! First end of anything I've ever been to!"],
    ['side', 'The rest of the bridge is over there. They must have argued.'],
  ),
  /** The same after somebody has died beside him. */
  plank1x: bimm(['huh', 'It just stops.'], ['side', 'The rest of the bridge is over there. They must have argued.']),
  plank2: bimm(['huh', 'Did that click?'], ['shocked', 'It clicked! Step back! Back is...']),
  plank3: bimm(['shocked', '...There is no back.']),
  /** So that everybody knows which way to walk, and why. */
  plankBack: helmet('Back, human. To the end of the bridge.'),
  // Nereth has come closer, and there is nothing left to stand on.
  plank4: bimm(
    ['shocked', 'WAIT!'],
    ['shocked', 'They have no SHIELD! No one gets hit without a shield!'],
    ['determined', "It's in your song! Second verse! I know them all."],
  ),
  plank5: bimm(['starstruck', 'She stopped! First time I ever stopped a...{%}']),
  bruh: helmet('{*}See you soon, human.{^20}{%}'),
  plank6: bimm(
    ['shocked', '...You went first.'],
    ['determined', "Then I'll go first right after! I promise! Just stay down there!"],
    ['huh', 'I just have to find out how to fly.'],
  ),

  // After what has happened to Tibbra, Bimm stands in nobody's way.
  plankSad1: bimm(['killer', 'The bridge ends here.'], ['side', 'That is all right. I would have stopped, too.']),
  plankSad2: bimm(['killer', 'That was a click.']),
  plankSad4: bimm(
    ['side', 'She has a rule. No one gets hit without a shield.'],
    ['killer', "I'm not going to remind her."],
  ),
  plankSad6: bimm(['killer', "I'm not writing that one down."]),

  // On the killing road Bimm is tired, and Nereth has come for him.
  plankDark1: bimm(
    ['side', 'Is that a bench? No. It is half a bridge.'],
    ['neutral', 'We can sit at the end. Our feet would hang over everything.'],
  ),
  plankDark4: [
    ...helmet('Boy. Come here. Slowly.'),
    ...bimm(['huh', 'Me? But we are together. I look after them.']),
    ...helmet('I know. You can stop now.'),
  ],
  plankDark5: helmet('There. It is over. I am taking you home.'),
  plankDark6: bimm(
    ['side', 'But they fell.'],
    ['neutral', "Someone has to look for them. I'm slow, but I don't stop."],
  ),
  plankDark7: dark(['plain', 'Good boy.'], ['focusSide', 'Then come and look.']),
  plankDark8: bimm(['neutralSlave', 'I am coming.']),

  landing: tell('It was a long way down. You landed on gloves.'),
  landingMarked: think('You move one hand. Then the other one. You still have both.'),
};

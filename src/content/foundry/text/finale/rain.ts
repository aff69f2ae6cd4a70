import { bimm, helmet, tell } from '../lines';

/** It rains spears, and at the end of the road Bimm has learned to fly. From n1 on he moves his mouth. */
export const rain = {
  run1: helmet(
    'Eyes UP, human! I aim at three lanes out of four!',
    "First a RING up there, then a spear! Walk where there's no ring!",
  ),
  /** The same from a Nereth who has lost too much to sing. */
  run1x: helmet(
    'Eyes up. I aim at three lanes out of four.',
    "First a ring up there, then a spear. Walk where there's no ring.",
  ),

  // Tibbra is dead. Half of a phone call can be heard.
  run2a1: helmet('Tessop. I am working.', '...', 'Tibbra? I had tea there this morning.', '...', 'I am on my way.'),
  run2b1: helmet('Someone has to tell the spiders.', "That's my job, too."),
  run2a2: helmet('Tessop. I am working.', 'How many?', '...', 'Say it again, slowly. I am writing it down.'),
  run2b2: helmet('I need more paper.'),

  run3: bimm(
    ['starstruck', "{#n1}I can FLY! I said I'd go first right after!"],
    ['side', "It's her second-best jetpack. I left a note."],
  ),
  run4: bimm(
    ['shocked', "Captain! You can't throw at THEM!"],
    ['starstruck', "They're with ME! We ran away from you TOGETHER!"],
  ),
  run5: bimm(['huh', 'Is it supposed to make that noise?']),
  run6: bimm(
    ['shocked', "It's coughing! I never got to the page about landing!"],
    ['shocked', 'Can you reach me? Please? Give me your hand!'],
  ),
  run6a: bimm(['shocked', "It's getting hot! Are you coming?"]),
  run6b: bimm(['shocked', "I can't hold it! I can't..."]),
  run6c: bimm(['side', 'You were looking right at me.']),
  run6d: bimm(['side', '...Where are you going?']),

  run7: bimm(
    ['starstruck', 'They CAUGHT me! No one ever caught me! I always land!'],
    ['determined', 'So you have to put that in the song! You have to put EVERYTHING in!'],
  ),
  run8: bimm(['side', "She does that when she's out of words."]),
  run9: bimm(
    ['starstruck', 'First time flying! First time falling! First time NOT falling!'],
    ['serene', "I lost her jetpack. I owe her another note! Light's on!"],
  ),
  /** The same after somebody has died beside him. */
  run9x: bimm(
    ['serene', "You caught me. I'll tell everyone that, too."],
    ['side', "I lost her jetpack. I owe her another note. Light's on."],
  ),

  /** The player has run on and hears the rest from far away. */
  run10: tell('Behind you something heavy takes off in a hurry.', 'Then nobody is calling anymore.'),
  run11: (walkedAway: boolean) =>
    walkedAway
      ? helmet('I have him.', "He says you just forgot something, and you'll be right back.")
      : helmet('I have him.', 'He says you were just about to help. He says it every time I ask.'),
};

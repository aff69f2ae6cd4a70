/*
 * Leads a guest through the first part of an evening, from the present at the door to the small
 * chair, with a round of questions in between. Some replies depend on what is in the room rather
 * than on the save: they look up an instance on the `main` layer at the moment they are called. If
 * `k_flamer` is missing or its alpha is zero, a guest at the door is told it is still the first
 * verse. `visited` is exported apart from `host`, so spreading `host` elsewhere doesn't bring it
 * along.
 */
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { ask, nereth, osbrick, tell, think } from '../lines';

/** Nereth has planned an evening for a guest. It has verses. */
export const host = {
  nrtdate5: osbrick(['ayoo', 'CAPTAIN! A BONE FOR YOUR GUARDS. WITH A BOW!']),
  nrtdate6: [
    ...nereth(
      ['beingAwesomeForTenMinutesStraight', 'A BONE! What a surprise!'],
      ['whatevs', "I'll put it with the other surprises."],
    ),
  ],
  nrtdate7: osbrick(
    ['isThatSo', 'REGULATION 212: IF YOU BRING A GUEST, LEAVE EARLY.'],
    ['nyeh', 'I AM GOING HOME NOW. BY THIS DOOR.'],
  ),
  nrtdate8: nereth(['sus', 'That was the closet.']),
  nrtdate9: nereth(
    ['pensive', "He's polite. He'll stay in there until we've had a nice time."],
    ['imOntoYouPunk', 'So we WILL have a nice time! I wrote it down. It has three verses.'],
    ['beingAwesomeForTenMinutesStraight', 'First verse: the guest sits DOWN! The small chair is yours.'],
  ),

  // `topics` is declared further down, which works because this is a function and runs after the
  // module has loaded. As a plain value it would reach for the constant too early and throw.
  nrtdate13: () =>
    ask(nereth(['whatevs', 'Look around! Touch things! The chair can WAIT.']), 'What do you ask about?', ...topics),
  nrtdate13a1: nereth(
    ['wtfbro', "You're HUNGRY? In the first verse?"],
    ['laughcrazy', 'I can make a SNACK! Stand back from the sword!'],
  ),
  nrtdate13a2: nereth(['beingAwesomeForTenMinutesStraight', "There! On the table! It's still SPINNING a bit."]),
  nrtdate13a4a: think('Your pockets are full. You leave the snack on its plate.'),
  nrtdate13a4b: think('You take the snack. One side of it is very straight.'),
  // Asking for food again gives two answers: while a `snacc` instance is in the room she points at
  // the table, and once it is gone she refuses a second one.
  nrtdate13a5: () =>
    instance('main', 'snacc')
      ? nereth(['whatevs', "It's on the TABLE! It's the part that isn't wood."])
      : nereth(['sus', 'Another one? Then you have no room for verse THREE.']),
  nrtdate13b: () =>
    nereth(
      ['pensive', 'Forty verses. The last one was going to be our FIGHT.'],
      SAVE.data.b.nereth_respecc
        ? ['grrSide', 'Then we had it, and BOTH went home. What rhymes with "bruise"?']
        : ['grrSide', 'Then you came with a CUP. The song has nothing about a cup.'],
    ),
  nrtdate13c: nereth(['laughcrazy', "That's the BREAD knife!"], ['whatevs', 'We have very large bread.']),
  nrtdate13d: nereth(
    ['whatevs', "Don't look at the closet. He'll think we know."],
    ['uwu', 'Nine years of Thursdays, and a bone on every ONE.'],
  ),
  /** To a guest who makes for the door, before dinner and after it. */
  nrtdate13e: () =>
    instance('main', 'k_flamer')?.object.alpha.value
      ? nereth(['pensive', "Don't go. There's one verse left."])
      : nereth(['wtfbro', 'You want to LEAVE? In the first verse?'], ['whatevs', 'The chair! SIT!']),
  nrtdate14: () => ask(tell('A very small chair. Today there is a cushion on it.'), 'Sit down?'),
};

/**
 * The order matches the letters of the replies: food is `nrtdate13a`, the song `b`, the sword `c`
 * and Osbrick `d`. Moving a topic means moving its replies.
 */
const topics = ['Food', 'The song', 'The sword', 'Osbrick'];

/** What is different while there are guests. */
export const visited = {
  closet: () => [
    ...tell('Nine suits of armor, and one that breathes.'),
    ...osbrick(['nyeh', 'THERE IS NOBODY IN HERE. HOW IS IT GOING?']),
  ],
  glass: () => tell('A glass of water on the floor. It stands by itself, like something important.'),
};

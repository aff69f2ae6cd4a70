import { nereth, osbrick } from '../lines';

/** Osbrick has taught Nereth how to cook. She has added something: speed. */
export const dinner = {
  nrtdate25: nereth(
    ['imOntoYouPunk', "Osbrick's spaghetti! He does it SLOWLY. I fixed that."],
    ['beingAwesomeForTenMinutesStraight', 'Line one: I throw the vegetables, and you hit them with the SWORD!'],
  ),
  /** By how many the guest has hit. */
  nrtdate26: [
    nereth(['whatevs', 'You let ME have them all. No one has ever been so polite to me.']),
    nereth(['laughcrazy', 'One in the pot, and two in the WALL! They can meet later!']),
    nereth(['laughcrazy', "Two in the pot! The third one lives in the WALL now! It's happier!"]),
    nereth(['beingAwesomeForTenMinutesStraight', 'All THREE! My guards take a WEEK to hit a carrot!']),
  ],
  nrtdate27: nereth(['imOntoYouPunk', 'Line two: you STIR! Left and right, until something gives!']),
  nrtdate28: nereth(
    ['laughcrazy', "It's stirring ITSELF! I never got that far!"],
    ['imOntoYouPunk', 'Last line: HEAT! Osbrick always says "a little."'],
    ['laughcrazy', 'Look at the stove! It only says MORE!'],
  ),

  nrtdate29: osbrick(['isThatSo', 'THIS CLOSET SMELLS LIKE THURSDAY. IS IT DONE?']),
  nrtdate30: nereth(['dafuq', "It's done, Osbrick."]),
  nrtdate31: [
    ...osbrick(
      ['disbeef', 'CAPTAIN, YOUR HOUSE IS ON FIRE.'],
      ['nervousSweat', 'I SHALL FETCH WATER. STAY WHERE YOU ARE.'],
    ),
  ],

  /** What Nereth shouts while the guest cooks, and what there is to do. */
  nrtdateCook: {
    chop: {
      hint: 'Press [Z] when one lands on the board.',
      hits: ['CARROT! Yes!', 'TOMATO! Ha!', 'CABBAGE! Off with its hat!'],
      misses: ['MINE! ...That was a window.', 'MINE! ...That was a wall.', 'MINE! ...That was a good wall.'],
    },
    stir: {
      hint: 'Left, right, left, right!',
      shouts: [
        "It's asleep! WAKE it!",
        'Good! Now like you MEAN it!',
        'FASTER! It can still THINK!',
        'Is that the SPOON smoking?',
      ],
    },
    heat: {
      hint: 'Hold up: MORE.',
      shouts: ['MORE!', 'MORE! It likes you!', 'MORE! What is that HUM?', 'Is the wall supposed to... MORE!'],
      /** To a player who lets go. */
      doubt: "It doesn't say ENOUGH anywhere!",
      dream: 'DINNER!',
    },
  },
};

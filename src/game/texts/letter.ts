/** A letter on a windowsill, between two cups, for whoever has come this far. Each page stays for one turn of the tune. */
export const letter = [
  ['There you are.', 'Sit down for a moment.', 'The second cup is yours.'],
  ['A chair. A plate. A lamp.', 'Everybody here kept something ready', 'for somebody who was late.'],
  ['You could have stopped at the ending.', 'One person was still missing,', 'so you went back.'],
  ['Nobody had asked you to.', 'There was nothing to win there,', 'only a boy in the dark.'],
  ['If you have lost somebody, too:', 'it was never because', 'you stopped looking.'],
  ['And if you are the one who hides:', 'it is a very good hiding place.', 'Somebody is counting on you.'],
  ['This is the last room.', 'There is no secret behind it,', 'only your own front door.'],
  ['Go and see who is waiting up.', "You can come back. You don't have to.", "Light's on."],
];

import { isTavrinBeside } from '#content/common/party';
import { dark, sights, tell } from '../lines';

/** Boards that tell visitors where they are. They were put up for guests. */
const board = (rescued: string, beside: string, usual: readonly [string, string], again?: string) => ({
  rescued,
  usual,
  again,
  beside: ['plain', beside] as const,
});

/** What somebody has written and left lying, on a day when nobody was to be met. */
const note = (words: string, remark: string) => () =>
  isTavrinBeside() ? [...tell(words), ...dark(['plain', remark])] : tell(words);

/** What can be read in the core. */
export const core = sights({
  coresign1: board(
    'An arrow. It points at where the heat was.',
    'Up. They have even lit it for us.',
    ['THE CORE. ALL THE LIGHT STARTS HERE.', 'PLEASE DO NOT LEAN ON IT.'],
    'You can still see where an elbow was.',
  ),
  coresign2: board(
    'TO MEET PEOPLE, it says. You have met them all.',
    'TO MEET PEOPLE, it says. There is nobody left to meet.',
    ['THE SHORT WAY.', 'FOR THOSE WHO LIKE TO MEET PEOPLE.'],
  ),
  coresign3: board('An arrow, and a hook for coats.', 'Straight ahead. I was not going to ask.', [
    'ALMOST THERE.',
    'The sign went up before the core did.',
  ]),
  coresign4: board('A bell. Its tongue has been tied up, so it can rest.', 'Do not ring. He knows.', [
    'RING BEFORE YOU CROSS.',
    'The bell has no rope. You say "ding."',
  ]),
  coresign5: board('WAY OUT. You have been there.', 'Out. That is the word I like best.', [
    'WAY OUT.',
    'THANK YOU FOR YOUR VISIT. YOU WERE VERY WARM.',
  ]),
  coredoor: board(
    "A door as tall as a house. It's ajar.",
    'It wants a switch. It could stand to want less.',
    ['A very big door. One wire runs left, one runs right.', 'Your spanner feels small.'],
    'You knock. Somewhere inside, something falls off a shelf.',
  ),
  corenote1: note('SHIFT SCHEDULE. NAMES, AND A LINE THROUGH EACH.', 'They crossed themselves out. How tidy.'),
  corenote2: note('IF YOU CAN READ THIS YOU ARE TOO CLOSE. GO HOME. PLEASE.', 'He writes as if we could stop.'),
  corenote3: note('LEFT THE LIGHTS ON FOR WHOEVER COMES AFTER US.', 'They did. I can see every bolt.'),
  corenote4: note('CARDS ARE IN THE DRAWER. I DEALT FOR FOUR.', 'You want to look at their hands. So did I.'),
  corenote5: note('STAGE LEFT: ONE LAMP. STAGE RIGHT: ONE LAMP. AUDIENCE: NONE.', 'He counted anyway.'),
  corenote6: note('I HEARD YOU ON THE STAIRS. YOU WERE HUMMING.', 'You were. I did not want to say.'),
});

/*
 * Holds the texts of the books on the living room shelf. Five of them are finished lists, made
 * once when the module loads. The report on the pod is a function instead, because its ending
 * depends on a flag in the save that can still change, so whoever reads the shelf has to handle
 * both a list and a function.
 */
import { SAVE } from '#game/save';

/** The first line of a book names the speaker for all of them. */
const book = (first: string, ...rest: string[]) => [`<32>{#p/basic}* ${first}`, ...rest.map(line => `<32>* ${line}`)];

const survey = book(
  'ORENTHE: A SURVEY. WEEK ONE.',
  'Air: ninety-nine percent good. The rest is bees.',
  'Water: yes.',
  'Gravity: a little kinder than at home.',
  'Dangerous animals: none, give or take one goose.',
  'Sunsets: one a day. We repeated the test all week.',
  'Recommendation: unpack.',
  'Margin of error: I have stopped looking for one.',
);

/**
 * The break inside the line about the flowers is set by hand, and the two spaces after it line the
 * text up behind the star and its space.
 */
const garden = book(
  'NOTES ON THE GARDEN',
  'The carrots are up. I had put them in upside down. They managed.',
  'I used to bring flowers to six\n  people. Now they pick them.',
  'The hedge has a hole in it. The children made it. I made it wider.',
  'I asked the slugs to leave. We settled on the lettuce.',
  'If it rains, go in. If it does not, go in now and then. Eat.',
  'Something yellow came up that nobody planted.',
  'I put a small fence around it. It has a gate.',
);

const comic = book(
  'NEBBLER AND THE LAST ROCKET',
  'Nebbler wakes up. His clock already left for work.',
  'He runs. His boots run faster. He waves to them.',
  'The rocket takes off. Everybody waves from the windows.',
  'Nebbler waves back. He is polite.',
  'It gets dark. He sits down on his lunch.',
  '(A page without words.)',
  'The rocket comes back. Late.',
  '"Sorry," says the rocket. "We counted again."',
  'Nebbler gets the window seat.',
  'On the last page, his boots arrive. On foot.',
);

/**
 * The part that both endings have in common, so a change here reaches both. The title is passed on
 * its own and the rest is spread, because book requires a first argument and TypeScript doesn't
 * accept a spread of a plain array in its place.
 */
const opening = [
  'THE FIRST POD: A REPORT',
  'It was built to keep people safe. It kept one.',
  'When we opened it, his heart was gone.',
];
/**
 * Shown as long as the flag isn't set. Both endings are built at load; only the choice between
 * them waits.
 */
const unexplained = book(
  opening[0],
  ...opening.slice(1),
  'Cause of the loss: unknown. I took the machine apart, to the last screw.',
  'I can find no mistake in it. I would have liked one.',
  'I am still looking.',
);
const explained = book(
  opening[0],
  ...opening.slice(1),
  'Cause of the loss: there was none. The pod let it out.',
  'Somebody small was standing there, holding out both hands.',
  'Result: one hundred percent. No margin.',
);

const invitation = book(
  'YOU ARE INVITED!',
  'To what? To the house next door. There is one now.',
  'Bring a chair, or somebody to sit with.',
  'It begins with the lamp.',
  'It ends when you fall asleep on the coats.',
  'If you are late, come late.',
);

const guide = book(
  'YOUR HUMAN: A GUIDE FOR NEIGHBORS',
  'Humans need water. Leave a glass where they can find it.',
  'They sleep at night and get up by themselves. Let them.',
  'The small ones ask why. "Because" is not an answer. They check.',
  'If yours goes quiet, give it something to fix.',
  'They shed gloves. Always one.',
  'Do not try to keep them.',
  'Leave the door open. They know the way.',
);

/** The shelf in the living room, from left to right. Tessop can end her report once she has heard what the pod did. */
export const books = [
  survey,
  garden,
  comic,
  () => (SAVE.data.b.c_state_secret3_used ? explained : unexplained),
  invitation,
  guide,
];

// Six children, each asleep with somebody they hold on to. Whoever lets go wakes up, and does what they never did before.
import { tessop } from '../lines';
import { bravery, integrity, kindness, patience, perseverance } from './guests';

export const sleepers = {
  /** What is at stake, told by the scientist, who stands beside the bed. */
  whyHere: tessop(
    ['neutralSweat', "C-can you hear me? It's Tessop. I'm standing next to your pod."],
    ['theFactIs', 'Those are the six. Each one dreams of somebody who was good to them.'],
    ['worried', "They can't wake up while they hold on. Help them say goodbye."],
    ['sideSad', 'There is one way out, and it only opens for all seven of you.'],
    ['theFactIs', 'The first dream is up ahead, behind the big rings. Go!'],
  ),
  /** What they mumble, in the order in which they said yes. */
  mumbled: [
    'After you...\nno, after you...',
    "I'm not scared...\nnot very...",
    "I'm awake...\nno. That's a lie...",
    '...and then...\nand then...',
    'Have you...\neaten...?',
    '...and that makes\nnine years...',
  ],
  /** What they say when they have let go. */
  awake: [
    patience(
      'She called me! Supper was ready! It was only soup.',
      "I've waited ninety years for soup. I'm never waiting again. ME FIRST!",
    ),
    bravery(
      'I was scared! The WHOLE time! There, I said it!',
      "He says he was, too. He's a hero! You're allowed to be both!",
    ),
    integrity(
      'I told the king that I wanted to stay. That was a lie.',
      'I only wanted somebody to ask me twice. There. Now it is correct.',
    ),
    perseverance(
      '...so as I was saying: can I go home?',
      "That was the end of the sentence. I've been looking for it since I came here.",
    ),
    kindness("Have you eaten? Because I haven't! Nobody ever asks me!", "I'm starving! It's wonderful!"),
  ],
};

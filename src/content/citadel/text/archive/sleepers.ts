// Six children, each asleep with somebody they hold on to. One who lets go wakes up, and does what they never did
// before.
import { tessop } from '../lines';
import { bravery, integrity, kindness, patience, perseverance } from './guests';

export const sleepers = {
  /** What is at stake, told by Tessop, who stands beside the bed. */
  whyHere: tessop(
    ['neutralSweat', "C-can you hear me? It's Tessop. I'm standing next to your pod."],
    ['theFactIs', 'All six are in here. Each dreams of someone who was good to them.'],
    ['worried', "They can't wake up while they hold on. Help them say goodbye."],
    ['sideSad', 'There is one way out, and it only opens for all seven of you.'],
    ['yeahYouKnowWhatsUpCenter', 'The first dream is up ahead, behind the big rings. Go!'],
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
  /** What they call to a player who is the last to leave. */
  called: [
    'Hurry up!',
    "Psst! I'm a bit\nscared again!",
    'You look tired.\nNice, but tired.',
    'Is this the end?\nOh. Good.',
    "I'd like a sandwich,\nplease!",
    "I've stopped\ncounting.",
  ],
  /** What they say to a player who comes into their dream. */
  hello: {
    c_archive_wastelands1: patience(
      "Oh, hello! Is it supper? No? That's all right. I can wait.",
      "Morvena will call me. She's behind a field with three switches. No hurry.",
    ),
    c_archive_brumewick2: bravery(
      "HEY! YOU! Don't be scared! I'm not scared, either!",
      "There's a HERO behind the gate! It opens when the towers down the road hum! Go right!",
    ),
    c_archive_foundryA1: integrity(
      "Hello. I'm fine. No, that was a lie. I'm lost, and so is this light.",
      'It has to touch seven pylons, in four rooms. Then Professor Quellan lets us in.',
    ),
    c_archive_foundryB1: perseverance(
      '...and then I thought: hello! Sullimoop is home, but he has put his key away for later.',
      'Out there, right is later, and left is earlier. And then...',
    ),
  },
  /** What they say when they have let go. */
  awake: [
    patience(
      'She called me! Supper was ready! It was just soup.',
      "I've waited ninety years for soup. I'm never waiting again. ME FIRST!",
    ),
    bravery(
      'I was scared! The WHOLE time! There, I said it!',
      "He says he was, too. He's a hero! You're allowed to be both!",
    ),
    integrity(
      'I told the king I wanted to stay. That was a lie.',
      'I just wanted somebody to ask me twice. There. Now it is correct.',
    ),
    perseverance(
      '...so as I was saying: can I go home?',
      "That was the end of the sentence. I've been looking for it since I got here.",
    ),
    kindness("Have you eaten? Because I haven't! Nobody ever asks me!", "I'm starving! It's wonderful!"),
  ],
};

// Flowers that repeat the last thing said near them, for as long as nobody says anything else.
import { isKilled, isKillingRoute, isOsbrickDoomed, isOver, isPacking, isRescue } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { pager } from '#framework';
import { isCaptainGrave, isFeared } from '../story';
import { heardLast } from '../story/hearsay';
import { osbricksReport, type Report } from '../story/report';
import { plain, tavrin, tell } from './lines';

const echo = plain('basic}{#n1}{#s/echostart');
const whisper = (...lines: string[]) => echo(...lines.map(line => `"${line}"`));

type Row = readonly [usual: string | (() => string), gone: string, over: string];

/** What the flowers on the path repeat: usually, when people fear the player, and while everybody packs. */
const path: Record<'f_echo2' | 'f_echo3' | 'f_echo4' | 'f_echo5', Row> = {
  f_echo2: ["Have you heard? There's a human in the works!", "Don't breathe.", 'Have you packed the flowers?'],
  f_echo3: ['Does the captain know?', 'Are they gone?', "Better not. They'd only repeat it."],
  f_echo4: [
    () =>
      isCaptainGrave()
        ? "She's sharpening her spears. She isn't singing."
        : "She's sharpening her spears. She's singing!",
    "They're reading the flowers.",
    'Repeat what?',
  ],
  f_echo5: [
    () => (isCaptainGrave() ? 'She always sings.' : 'Then the human has time. The song has forty verses.'),
    'Then they can hear u...',
    'Goodbye.',
  ],
};

const rows = <Key extends string>(table: Record<Key, Row>, gone: () => boolean) =>
  Object.fromEntries(
    Object.entries<Row>(table).map(([key, [usual, missing, over]]) => [
      key,
      () => whisper(isPacking() ? over : gone() ? missing : KintarUtils.provide(usual)),
    ]),
  ) as Record<Key, () => string[]>;

/** Nereth looks for a rhyme for what Osbrick has reported. */
const rhymes: Record<Report, readonly [question: string, search: string, rhyme: string]> = {
  stopped: [
    'What did Osbrick report? One word. Stopped.',
    'Stopped! What rhymes with stopped?',
    "...Dropped. I don't like this verse.",
  ],
  alone: [
    'What did Osbrick report? One word. Alone.',
    'Alone! What rhymes with alone?',
    "...Bone. I can't sing that to OSBRICK!",
  ],
  young: [
    'What did Osbrick report? One word. Young.',
    'Young! What rhymes with young?',
    '...Lung. No one wants a verse about a LUNG!',
  ],
  polite: [
    'What did Osbrick report? One word. Polite.',
    'Polite! What rhymes with polite?',
    '...Fight. Oh, that is UNFAIR!',
  ],
};

/** Behind Nereth's hill, where she has tried out her speech. */
const hill: Record<'f_echo6' | 'f_echo7' | 'f_echo8' | 'f_echo9', Row> = {
  f_echo6: [
    'Human! You stand before... No. LOUDER!',
    'Osbrick! Report!',
    "Let go of the piano! It isn't heavy! I sweat on PURPOSE!",
  ],
  f_echo7: [() => rhymes[osbricksReport()][0], 'Osbrick?', 'Captain, drink something.'],
  f_echo8: [() => rhymes[osbricksReport()][1], 'He is never late.', '...It has bubbles!'],
  f_echo9: [() => rhymes[osbricksReport()][2], '...', "It's water. Drink slowly."],
};

/** What the flowers behind the hill say instead while everybody packs, if Nereth is dead. */
const orphaned: Record<keyof typeof hill, string> = {
  f_echo6: "Who'll take her piano?",
  f_echo7: 'All of us. Lift on three.',
  f_echo8: 'None of us can play.',
  f_echo9: "We'll learn the one song.",
};

const hillside = rows(hill, () => isKillingRoute() || isOsbrickDoomed());

/** The flowers in the abyss repeat a child who looked for Tavrin there a hundred years ago. */
const search = {
  f_echoAbyss1: 'Ready or not, here I come!',
  f_echoAbyss2: "You're not behind the boilers. I looked.",
  f_echoAbyss3: "You can come out now. It's almost supper.",
  f_echoAbyss4: 'All right. You win! Did you hear? You WIN!',
  f_echoAbyss5: "It's just me now. The others are looking upstairs.",
  f_echoAbyss6: "I fell asleep. Just for a bit. You didn't move, did you?",
  f_echoAbyss7: "I'm not tired.",
  f_echoAbyss8: "I'll count again. I'll do it slowly, so you have time.",
  f_echoAbyss9: "I'm not mad. I was never mad.",
  f_echoAbyss10: "I haven't looked in the Outlands yet.",
};

type Deep = keyof typeof search;

/** What there is to say about some of them, for a player who listens twice. */
const silence: Partial<Record<Deep, string[]>> = {
  f_echoAbyss1: tell("It's a child's voice. The flower is a hundred years old."),
  f_echoAbyss7: tell('The flower yawns.'),
  f_echoAbyss10: tell('Nobody has said anything here since.'),
};

/** Tavrin's answers when he comes through at last, and learns that somebody has looked for him. */
const answers: Partial<Record<Deep, string[]>> = {
  f_echoAbyss1: tavrin(['focus', 'I know that voice.']),
  f_echoAbyss4: tavrin(['sade1', 'I never heard that one. I was so sure that I would hear it.']),
  f_echoAbyss8: tavrin(['sade2', 'They told me that nobody had looked for more than an afternoon.']),
  f_echoAbyss10: tavrin(['grateful', 'Three days. They walked all of this, in those shoes.']),
};

const abyss = Object.fromEntries(
  Object.entries(search).map(([key, words]) => {
    const again = silence[key as Deep];
    const heard = again ? pager.create(0, whisper(words), [...whisper(words), ...again]) : () => whisper(words);
    return [key, () => (isRescue() ? [...whisper(words), ...(answers[key as Deep] ?? [])] : heard())];
  }),
) as Record<Deep, () => string[]>;

export const flowers = {
  ...rows(path, isFeared),
  ...hillside,
  ...Object.fromEntries(
    Object.entries(orphaned).map(([key, words]) => [
      key,
      () => (isOver() && isKilled('foundry_nereth') ? whisper(words) : hillside[key as keyof typeof hill]()),
    ]),
  ),
  ...abyss,
  /** The first one stands beside a careful neighbor, who is asked about it. */
  f_echo1() {
    if (heardLast() === 'f_echodude') return whisper("I've never said a word near it!");
    return whisper(isOver() ? 'last customer. turn the light off. no, leave it.' : "we're closed. come in.");
  },
  /** Tessop, the royal scientist, comes here to count crystals, she says. */
  f_echoLobby: () =>
    whisper(
      isOver() && !isKilled('foundry_nereth')
        ? 'She asked me to hold her s-spear. I held it for an hour.'
        : 'She walks past at nine. Give or take n-nothing.',
    ),
};

// What Gribb says to a player who has killed nobody. One who stands by the windows has been seen coming.
import { SAVE } from '#game/save';
import { gribb, think } from '../lines';
import { judge } from './lines';

const king = judge(
  'behind the next doors is the king.',
  "he'll ask you to stay. he means it kindly.",
  'you can say no. people forget that, with kind questions.',
);

const goodbye = (byWindows: boolean) =>
  gribb(
    byWindows
      ? ['wink', 'nice walk, by the way. i come in by the windows, too. fewer steps to sweep.']
      : ['wink', "watch the pillars on your way out. they're on loan."],
  );

const key = [
  ...gribb(['blink', "it's for my room. small door, in brumewick."], ['wink', "third drawer's yours."]),
  ...think('{#s/equip}You put the Skeleton Key on your keyring.'),
];

/** Nobody was hurt at all. */
const jspeech2 = (byWindows: boolean) => [
  ...judge(
    'yours is short. it says: killed, nobody.',
    'it says: hurt, nobody.',
    'i read it twice. then i turned it over.',
    'people here hit you as soon as they saw you. and you had a spanner.',
    'you asked them what was wrong instead.',
    "i've stood at a lot of posts. i haven't seen that before.",
    'so, thanks. from all of them. they went home tonight.',
  ),
  ...king,
  ...goodbye(byWindows),
];

/** The player was, and got away. */
const jspeech3 = (byWindows: boolean) => [
  ...judge(
    'yours says: killed, nobody.',
    "it says: hurt, a few. they're all on here.",
    "you were angry, or scared. it doesn't say which.",
    'and every time, before it was too late, you stopped.',
    "that's the line i read twice.",
    "it's easy to be kind if you've never been angry. you did it the hard way.",
    'some of them went home sore. all of them went home.',
  ),
  ...king,
  ...goodbye(byWindows),
];

const jspeech7 = (byWindows: boolean) => [
  ...judge(
    'same receipt. killed, nobody. again.',
    "last time i talked. this time i've only got a question.",
    'you knew how it all ends. you came back anyway.',
    'and you were kind to everybody. again.',
    'why?',
    '...',
    "it's fine. i just wanted to be somebody who asked.",
  ),
  ...goodbye(byWindows),
];

/** Gribb has run out of speeches, and has something better. */
const jspeech8 = (byWindows: boolean) => [
  ...judge(
    'third page. same short receipt.',
    "i wrote you a speech last night. then i found it in my book. i've already given it.",
    "so here's something that isn't in there.",
  ),
  ...key,
  ...goodbye(byWindows),
];

const jspeech9 = (byWindows: boolean) => [
  ...judge('killed, nobody. i could print these in advance.', "you'll want your key back."),
  ...(SAVE.data.b.skeleton_key ? gribb(['blink', "oh. you've still got it."]) : key),
  ...goodbye(byWindows),
];

export const shortReceipts = { jspeech2, jspeech3, jspeech7, jspeech8, jspeech9 };

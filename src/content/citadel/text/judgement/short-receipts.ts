// What Gribb says to a player who has hardly hurt anybody. One who stands by the windows has been seen coming.
import { isCaptainMissed, killCount } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { gribb, think } from '../lines';
import { judge } from './lines';

/**
 * Built once when the module loads, because nothing in it depends on the save. Only jspeech2 and
 * jspeech3 spread it in, between the verdict and the goodbye; the later speeches leave the king
 * out.
 */
const king = judge(
  'the king is behind the next doors.',
  "he'll ask you to stay. he means it kindly.",
  'you can say no. people forget that, with kind questions.',
);

/**
 * Closes each of the five speeches. The flag changes the sentence but not the wink, and the caller
 * has to pass it, since nothing here works out where the player stood.
 */
const goodbye = (byWindows: boolean) =>
  gribb(
    byWindows
      ? ['wink', 'nice walk. i come in by the windows, too. fewer steps to sweep.']
      : ['wink', "watch the pillars on your way out. they're on loan."],
  );

/**
 * Two voices in a fixed order: Gribb offers the key first, then the narration says it is on the
 * keyring. This is text only and writes no save flag. jspeech8 shows it outright, jspeech9 only
 * without skeleton_key.
 */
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
    "i've worked a lot of posts. i've never seen that before.",
    'so, thanks. from all of them. they went home tonight.',
  ),
  ...king,
  ...goodbye(byWindows),
];

/**
 * Plain strings, not yet put through judge, so that smudge can spread them as the first arguments
 * of a longer verdict.
 */
const killed = ['yours is short. but it starts with: killed.', 'and the next word is a name.'];

/** Something is on the receipt. The level doesn't tell what: a blow, a threat, or only somebody who was let down. */
function smudge(): string[] {
  // Asked first, so the captain outranks everything else. With one kill and the captain missed,
  // the receipt opens with the name and still goes on to her.
  if (isCaptainMissed())
    return judge(
      ...(killCount() > 0 ? killed : ['yours says: killed, nobody.']),
      'under that it says: the captain. she collapsed in the heat.',
      'there was water ten steps away. you walked on.',
      "that's the line i read twice.",
      "she's alive. somebody else carried the cup.",
    );
  if (killCount() > 0)
    return judge(
      ...killed,
      "you were angry, or scared. it doesn't say which.",
      'after that it stops. so you stopped.',
      "that's the line i read twice.",
      "it doesn't make the first line any better. i checked.",
    );
  // Nobody was killed if this is reached. Ten is the first count that fits; nine falls through to
  // the smudge.
  if (SAVE.data.n.bully > 9)
    return judge(
      'yours says: killed, nobody.',
      'under that it says: scared off. that part runs onto the back.',
      "you were angry, or scared. it doesn't say which.",
      'and every time, before it was too late, you stopped.',
      "that's the line i read twice.",
      'they got home. some of them ran the whole way.',
    );
  return judge(
    'yours says: killed, nobody.',
    "under that there's a smudge. so something went wrong.",
    'somebody got hurt, or scared, or let down.',
    "it doesn't say who. you know who.",
    'smudges usually spread. you kept it small.',
    "that's the line i read twice.",
    "it's easy to be kind if it always works. you did it the hard way.",
  );
}

const jspeech3 = (byWindows: boolean) => [...smudge(), ...king, ...goodbye(byWindows)];

/**
 * With oops set, the line about kindness is replaced by an empty list, so the speech closes up
 * without a gap.
 */
const jspeech7 = (byWindows: boolean) => [
  ...judge(
    killCount() > 0 ? 'another short receipt. not an empty one.' : 'another receipt. killed, nobody.',
    "last time i talked. this time i've just got a question.",
    'you knew how it all ends. you came back anyway.',
    ...(SAVE.data.b.oops ? [] : ['and you were kind to everybody.']),
    'why?',
    '...',
    "it's fine. i just wanted to be somebody who asked.",
  ),
  ...goodbye(byWindows),
];

/** Gribb has run out of speeches, and has something better. */
const jspeech8 = (byWindows: boolean) => [
  ...judge(
    killCount() > 0 ? "third page. it's short. there's a name on it." : 'third page. it says: killed, nobody.',
    'i wrote you a speech last night. then i found it in my book. i already gave it.',
    "so here's something that isn't in there.",
  ),
  ...key,
  ...goodbye(byWindows),
];

/**
 * A player who still has the key gets one surprised line; otherwise the whole handover is told
 * again.
 */
const jspeech9 = (byWindows: boolean) => [
  ...judge(
    killCount() > 0 ? 'short again. i wish it said: nobody.' : 'killed, nobody. i could print these in advance.',
    "you'll want your key back.",
  ),
  ...(SAVE.data.b.skeleton_key ? gribb(['blink', "oh. you've still got it."]) : key),
  ...goodbye(byWindows),
];

export const shortReceipts = { jspeech2, jspeech3, jspeech7, jspeech8, jspeech9 };

// The player has come by the shortcut, and there is nothing to read out. Gribb has brought a snack.
import { isKilled, killCount } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { gribb } from '../lines';
import { judge } from './lines';

/** What the receipt says of the half of the way that the player was awake for. */
function harm(): string {
  if (killCount() > 0)
    return killCount() > 1
      ? "you killed people on the way. they're all on here."
      : "you killed somebody on the way. that's on here, too.";
  if (SAVE.data.n.bully > 0) return "you've hurt some people. you slept through the rest.";
  return SAVE.data.b.oops
    ? "there's a smudge on your receipt. and you only met half of us."
    : "you haven't hurt anybody. but you only met half of us.";
}

export const iceCream = {
  jspeechU1: () =>
    judge(
      'so. my job is to read out what people did on the way here.',
      'you slept through half of it. i know. i carried you.',
      'your receipt gets as far as brumewick. then it says: one bath.',
      'i had an hour planned for this.',
    ),
  /** From here on Gribb eats, for as long as the music needs. */
  jspeechU2: gribb(['wink', 'you mind?']),
  jspeechU3: gribb(['normal', "it's vanilla. the wrapper has a message on it."], ['blink', '"you again."']),
  jspeechU4: gribb(['normal', "there's a captain you'd have liked. she throws spears. in tune."]),
  jspeechU5: gribb(
    ['normal', "then there's a robot with a cooking show."],
    ['blink', "i've never seen anybody eat on it."],
  ),
  jspeechU6: () =>
    isKilled('brumewick_osbrick')
      ? gribb(['empty', 'my brother built that room you got out of. he was proud of the lock.'])
      : gribb(
          ['normal', 'my brother locked you in, right? for your comfort.'],
          ['wink', "he'll be back with a cushion in a minute. i can't wait."],
        ),
  jspeechU7: gribb(['normal', "i'd go slower, but then it drips."]),
  jspeechU8: gribb(['blink', "it's dripping."]),
  jspeechU9: gribb(['normal', 'best part. no ice cream left to worry about.']),
  jspeechU10: (byWindows: boolean) => [
    ...gribb(['normal', 'ok. verdict.']),
    ...judge(
      harm(),
      "the king is behind the next doors. he'll ask you to stay.",
      "if i were you, i'd say: i just got here.",
    ),
    ...gribb(
      byWindows
        ? ['wink', "the way back is along the windows. it's the scenic route."]
        : ['wink', "that was my lunch break. now it's my break."],
    ),
  ],
};

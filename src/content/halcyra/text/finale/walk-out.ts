// The way to the lift. Tessop has something to say, and stops each time to say something else.
import { hasTessopTurnedAway, isAfterRewind, isKilled } from '#content/common/story/run';
import { either, type Said, tessop } from '../lines';

/** Tessop has one way with a friend, and another with a player whom she only wants to see leave. */
const unlessTurned = (usual: () => Said<'tessop'>[], turned: () => Said<'tessop'>[]) => () =>
  tessop(...(hasTessopTurnedAway() ? turned() : usual()));

/**
 * The entries form one conversation and lean on their order. endwalk1 takes up the question about
 * the six humans from end6, endwalk2 calls that answer not even a lie, and "four times now" in
 * endwalk4 fits the four steps before it, so adding or dropping a step means changing that number.
 * For a Tessop who has turned away, endwalk1 and endwalk2 both test Nereth's death, so that the
 * singing leads to what Tessop never told her. unlessTurned asks anew at each step and runs only
 * the chosen function; the walk keeps one tone only if that condition stays the same throughout.
 */
export const escort = {
  endwalk0: unlessTurned(
    () => [
      either(
        ['smileSweat', "There you are. I th-thought I'd walk you to the lift."],
        ['neutralSweat', "I'll walk you to the lift. I almost didn't come."],
      ),
      isAfterRewind()
        ? ['inquisitive', "I was dreading this walk. Now I feel fine. It's odd."]
        : ['side', "It's where the arrows point. You don't need me for that."],
    ],
    () => [
      ['theFactIs', "I'm walking you to the lift."],
      ['garboCenter', 'Not for company. I want to see you get in.'],
    ],
  ),
  endwalk1: unlessTurned(
    () => [
      ['side', 'He asks me that every year. Where the six humans are.'],
      ['theFactIs', "I always say: they're resting."],
    ],
    () =>
      isKilled('foundry_nereth')
        ? [['cutscene3', 'Nereth sang on her rounds. I was the only one who could hear it.']]
        : [['cutscene3', 'The night shift had a choir. Eleven sang, and one hummed.']],
  ),
  endwalk2: unlessTurned(
    () => [['thatSucks', "It's not even a l-lie. I'd feel better if it was."]],
    () =>
      isKilled('foundry_nereth')
        ? [
            ['sideSad', 'I wanted to tell Nereth something. I practiced for six years.'],
            ['garboCenter', "I'm not going to tell you."],
          ]
        : [['sideSad', 'I had a map with a light for everyone. I turned it off today.']],
  ),
  endwalk3: unlessTurned(
    () => [
      ['haveSomeCompassion', 'I opened all those doors for you to help you.'],
      ['worried', 'And each of them led you to that lift. I knew that, too.'],
    ],
    () => [['theFactIs', 'The king will ask you something. He asks it very kindly.']],
  ),
  endwalk4: unlessTurned(
    () => [
      ['neutralSweat', "I've tried to tell you four times now. You were there."],
      ['worried', "I c-can't say it. I'll have to show it to you. Upstairs."],
      ['haveSomeCompassion', "I'll be there before you are. I just have to find his legs first."],
    ],
    () => [
      ['cutscene3', 'Six others have stood here. I wished the last one good luck.'],
      ['garboCenter', "I'll just watch you go in."],
    ],
  ),
};

/** The player has come to the core without ever meeting Tessop. */
export const shortcut = {
  endY1: tessop(['cutscene3', "So that's you. On my map you're a dot. It's a friendlier shape."]),
  endY2: tessop(['side', 'There was going to be a show here. I called it off.']),
  endY3: tessop(
    ['theFactIs', 'The lift to the king is through there.'],
    ['sideSad', "I'm going ahead. If we walked together, I'd have to talk to you."],
  ),
};

// Those who live in the streets of the city, and wait for the seventh guest with their trunks packed.
import { isOver } from '#content/common/story/run';
import { pager } from '#framework';
import { resident } from '../lines';

/** What a neighbor says at first, and from then on; and the same when the field is gone, and everybody may leave. */
const neighbor = (first: string[], again: string[], leaving: string[], packed: string[]) => {
  // Each neighbor gets two pagers, made once when the module loads, and each pager keeps its own
  // place. Somebody who has long reached the second usual text still hears the first of the
  // leaving ones when the field is gone. With one shared pager that news could be skipped.
  const usual = pager.create(0, resident(...first), resident(...again));
  const last = pager.create(0, resident(...leaving), resident(...packed));
  // isOver is asked at each talk, which is why a function is returned and not one of the pagers.
  // Picked at load, the choice would stay the same however the story went on.
  return () => (isOver() ? last() : usual());
};

/**
 * The four lists go by position: first, again, leaving, packed. The trader, for one, begins with
 * his trunks and then goes over to "No hurry". Once isOver holds he is sold out, and after that he
 * has no hat. Swapping two lists raises no type error, since all four are lists of strings. The
 * index puts the picnic's guests into the same group after these, so the keys of both must differ.
 */
export const neighbors = {
  c_sweeper: neighbor(
    [
      "Watch the pile! That's a cloud!",
      'They come up at night and lie around. I sweep them over the edge. They float back up.',
    ],
    ['This one lets me sweep it. I think it likes the broom.'],
    ["One last sweep! You don't leave a street like that, with the whole sky watching."],
    ["The cloud's coming along. I told it no. It's in my trunk."],
  ),
  c_chalker: neighbor(
    ['The king says "mind the step" to everyone he meets.', 'There is no step. I looked. So I draw him one.'],
    ['Feet wear it off. Then I draw it again, a little higher.'],
    ["Wherever we're going, I'll build him a real one."],
    ["He asked for a low one. He'd like to say it AND be right."],
  ),
  c_neighbor: neighbor(
    [
      "This is the king's plate. On Monday I took it back to him. He put a cake on it.",
      'On Tuesday I took it back to him.',
      "It's been a good year for cake.",
    ],
    ['I could sneak it back empty at night. But he gets up for everything.'],
    ["He's got his plate back! EMPTY! He was so proud of me that he baked."],
    ['Now I have a cake, and no plate. I will have to borrow one from him.'],
  ),
  c_trader: neighbor(
    [
      'Trunks! Everyone up here has one by the door, packed, for when the field opens.',
      "No one's ever gone anywhere. It's the best business in the city.",
    ],
    ["You're a guest, aren't you? No hurry. I've only been waiting my whole life."],
    ['Sold out! Every last one! I forgot to keep one for myself.'],
    ["I'll carry my things in my hat. No. I sold the hat."],
  ),
  c_angler: neighbor(
    ['I fish in the clouds. So far: a hat, nine left socks, and a ferry.', 'I let the ferry go.'],
    ["Shh! You'll scare the socks."],
    ['I just caught a star! Well. It was just shining in the bucket.'],
    ['I let the socks go, too. All nine. They went left.'],
  ),
  c_child: neighbor(
    [
      "There are SIX guests! And you're seven! I can count to you!",
      "With seven, the field opens, and we all go outside. My bag's been packed for YEARS!",
    ],
    ['What do the guests do all day? Grandma says they rest.', 'I have to rest, too. But then I get UP again!'],
    ['Outside is BIG! I packed all the wrong things! I packed a HAT!'],
    ['Grandma says the guests got UP! All SIX! I KNEW you could do it!'],
  ),
  c_porter: neighbor(
    [
      "Going down? From here it's always down. I asked them for a second button.",
      'The hall is right there. Someone small went in. He said he was the court.',
    ],
    ['I held the door for him. He said: keep the change. There was no change.'],
    ["Going UP! I've never been allowed to say that! Going UP!"],
    ['Someone asked me which floor. I said: all of them.'],
  ),
};

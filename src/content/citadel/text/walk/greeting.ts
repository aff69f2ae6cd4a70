// How Orvald is met, and Tessop, who comes to fetch him at the end.
import { hasGoneOnKilling, isKilled } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { hasKilled } from '../../story';
import { orvald, tessop } from '../lines';

/** In this slot Orvald has told it all before. */
const isKnown = () => SAVE.flag.b.waaaaaooaaooooaaaaaaooohooohooohstooooryofvelmmoriiiiin;

/**
 * Three moments of one meeting, in order. The first two ask hasGoneOnKilling and give the whole
 * scene to Tessop if it holds, so both need the same check, or the speaker would change halfway.
 * The third asks only whether the story is known.
 */
export const greeting = {
  /** Orvald talks into a radio, as on every evening, and thinks himself alone. */
  orvaldStoryPre1: () =>
    hasGoneOnKilling()
      ? tessop(['theFactIs', "The king isn't coming out to meet you."])
      : orvald(['hopeful', 'If anybody out there can hear me: the kettle is on.'], ['pensive', 'Good night, then.']),
  orvaldStoryPre2: () =>
    hasGoneOnKilling()
      ? tessop(
          ['theFactIs', 'I asked him not to.'],
          ['garboCenter', "He's left the doors open for you."],
          ['thatSucks', "I couldn't talk him out of it."],
        )
      : orvald(['wat', 'Oh.'], ['hopeful', 'Somebody heard me.']),
  // The answer comes from SAVE.flag and not from SAVE.data, where the run itself is kept. Both
  // versions end with Orvald going on, either to the last door or ahead as a guide.
  orvaldStoryPre3: () =>
    isKnown()
      ? orvald(
          ['hopefulSide', 'You have heard this. I can see it.'],
          ['pensiveSmile', 'So I will not tell it. Take your time. I will be at the last door.'],
        )
      : orvald(
          ['hopeful', 'I am Orvald. I live here. I am also the king.'],
          ['pensiveSmile', 'Mind the step. I will show you around and tell you a story.'],
        ),
};

/**
 * Only the first of these looks at the save, so it alone is a function. The others are built once,
 * at load, and the choice between 19 and 19b is left to the caller.
 */
export const farewell = {
  // The inner question is reached only when hasKilled holds, and it changes just the words, not
  // the face or the line after it. With nobody killed there are three gentle lines. With Morvena
  // killed he speaks of his wife's door, and with somebody else killed of "not every door".
  orvaldStory18: () =>
    hasKilled()
      ? orvald(
          [
            'contemplative',
            isKilled('wastelands_morvena')
              ? "My wife's door does not open now. I heard."
              : 'Not every door down there opens now. I heard.',
          ],
          ['pensive', 'I will still ask you my question. At the last door.'],
        )
      : orvald(
          ['hopeful', 'I will ask you something at the last door.'],
          ['hopeful', 'You do not have to know the answer yet.'],
          ['pensiveSmile', 'It is a kind question. I have asked it six times.'],
        ),
  /** Tessop has run. */
  orvaldStory19: tessop(
    ['smileSweat', "Th-there you are! I've been everywhere you weren't."],
    ['neutralSweat', 'I have to tell you something. It takes nine sentences.'],
  ),
  /** She is no friend of the player's, or mourns somebody. */
  orvaldStory19b: tessop(
    ['theFactIs', 'There you are. I looked everywhere else first.'],
    ['neutralSweat', 'I have to tell you something. It takes nine sentences.'],
  ),
  orvaldStory20a: orvald(
    ['hopeful', 'The house is open. Take what you need.'],
    ['pensiveSmile', 'I will go ahead. It is a long hall. Do not run in it.'],
  ),
  orvaldStory20b: tessop(
    ['sideSad', 'He meant all of that. Every word. A hundred percent, no margin.'],
    ['neutralSweat', "But he left something out. It's in my lab, past the long hall."],
    ['worried', 'L-look at it before you answer him. Please.'],
  ),
  /** Nobody comes. */
  orvaldStory21: orvald(['side', 'Somebody usually comes to get me here.']),
  orvaldStory22: orvald(['pensive', '...'], ['pensive', 'I know the way.']),
};

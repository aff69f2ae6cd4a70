// Nobody is left to hand the phone to. Gribb has read on in his book, and has come to save the player the trip.
import { type Caller, gribb, ring } from './lines';

/**
 * Nothing here checks whether the brother is alive: the text speaks of him as gone throughout, so
 * this call fits only a save where that holds. With guards at 0 or 1, three people clap and Gribb
 * bows to the echo; from 2 on there is a guard to carry him in. isFeared changes a single line,
 * what the book says about the player's return. The last line is a raw string that bypasses
 * gribb() and brings its own markup, and no click follows it, unlike the endings of the other
 * calls, so the call stops on that sentence.
 */
export const light_gribb: Caller = ({ guards, isFeared }) => ({
  a: [...ring, ...gribb(['normal', 'hey.'], ['blink', "it's windy here."])],
  b: [
    ...gribb(
      ['normal', "i'm in the chair. the big one."],
      ['normal', 'the king left with his guests. somebody had to keep it warm.'],
      ['wink', "i'm good at sitting."],
      ['normal', 'they asked me for a speech. i read them a price list.'],
      ['blink', 'everything was free.'],
    ),
    ...(guards < 2
      ? gribb(
          ['normal', 'three people clapped. that was everybody.'],
          ['wink', 'one of them was me.'],
          ['normal', "there's an echo in here. it sounded like a crowd."],
          ['blink', 'i bowed to the echo.'],
        )
      : gribb(
          ['normal', "they clapped. they're polite that way."],
          ['wink', 'the guard carried me in. it gave them something to do.'],
          ['normal', 'nobody could tell me what a king does all day.'],
          ['blink', 'so i looked it up. he waits.'],
        )),
    ...gribb(
      ['normal', 'my brother would have liked the crown. it has points.'],
      ['wink', "he'd have inspected every one of them."],
      ['normal', 'i cook every night. his recipe. for two.'],
      ['blink', "it's as bad as his. i don't know how i do it."],
      ['normal', "i've got a lot of time now. so i read my shift book."],
      ['normal', "it's my book. my handwriting. my spelling."],
      ['blink', 'i just never wrote it.'],
      ['normal', 'most of it is old. lunch. lunch. closed. lunch.'],
      ['normal', 'then it gets to you.'],
      ['normal', 'every door you opened. and who was behind it.'],
      ['blink', 'that part was true. i was there.'],
      ['normal', "but it doesn't stop today. there's one more page."],
    ),
    ...gribb([
      'blink',
      isFeared
        ? 'it says you come back. this time they all run. all but one.'
        : "it says you come back. and you're nice to everybody.",
    ]),
    ...gribb(
      ['normal', 'you knock at our house. my brother opens the door.'],
      ['normal', "he's got flour on his cape. he doesn't remember a thing."],
      ['blink', "he asks if you've eaten."],
      ['normal', 'and you say no. like you two never met.'],
      ['normal', 'i read that page a lot. then i got up.'],
      ['blink', "i figured i'd save you the trip."],
    ),
    '<25>{*}{#x0}{#p/darkgribb}{#f/1}{#i/5}* turn around.',
  ],
});

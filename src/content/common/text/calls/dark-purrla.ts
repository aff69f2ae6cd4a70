// Nobody is left whom anybody would follow, so they have elected a doll. She has a string in her back.
import { type Caller, click, gribb, ring, tessop } from './lines';

/**
 * Takes no argument, so the call is the same whatever the game state; TypeScript accepts a
 * function with fewer parameters than its type allows. Part a starts with the ring, and part b
 * ends with the click. Each speaker helper returns a list that is spread in place, so the array
 * order is the order of speech, and several lines lean on it. Gribb's "that was the minister of
 * science" points back at Tessop's line just before it. "halt! have you eaten?" comes twice, and
 * the second has to match the first word for word because it is the same tape. "today is monday"
 * needs "mine is monday" ahead of it.
 */
export const dark_purrla: Caller = () => ({
  a: [
    ...ring,
    ...gribb(
      ['laugh1', 'big news. we had an election.'],
      ['wink', "i was on the ballot. i didn't vote for me."],
      ['normal', 'it was close.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', 'the king is flying six kids home. so the chair was free.'],
      ['normal', 'there were three of us up for it. and the doll from the price show.'],
      ['normal', 'the doll won. she had no enemies.'],
      ['wink', 'queen purrla the first. unopened.'],
      ['normal', 'she stands up very straight. her back is cardboard.'],
      ['normal', 'every morning we ask her what to do.'],
      ['blink', 'she smiles. so we do nothing. it works.'],
    ),
    ...tessop(['welp', 'Ninety percent approve of her. The rest is me.']),
    ...gribb(
      ['normal', "that was the minister of science. she's in charge of the string."],
      ['normal', "it's in the queen's back. you pull it, and she talks."],
      ['wink', 'she used to say: i love you. buy two.'],
      ['normal', 'people stood in line for that.'],
      ['blink', "there aren't a lot of us left. it was all of us."],
      ['normal', 'then the string broke.'],
      ['normal', 'that was a bad day. somebody cried into the queen.'],
    ),
    ...tessop(
      ['yeahYouKnowWhatsUpCenter', 'I fixed her. It took all night.'],
      ['uhButHeresTheDeal', 'Her old tape was ruined, though. I had to find another one.'],
    ),
    ...gribb(
      ['normal', 'she had one in a drawer. from the phone company.'],
      ['normal', "she didn't say what was on it."],
      ['normal', 'so in the morning we all stood in line.'],
      ['normal', 'somebody pulled the string.'],
      ['blink', 'and the queen said: halt! have you eaten?'],
      ['normal', 'nobody moved.'],
      ['normal', "that's my brother."],
      ['normal', "he left that on everybody's machine. he thought it was manners."],
    ),
    ...tessop(['cutscene3', "I didn't know if it was right. I still don't."]),
    ...gribb(
      ['normal', 'i got out of the line. i walked around the block.'],
      ['blink', 'then i came back.'],
      ['normal', "there was nobody in front of me. they'd all stepped aside."],
      ['normal', 'so i pulled the string.'],
      ['normal', 'halt! have you eaten?'],
      ['blink', 'and i said: not yet, bro.'],
      ['normal', "that's the law now. you have to eat something."],
      ['wink', "it's the only one. she's not strict."],
      ['normal', 'people pull the string and go have a sandwich.'],
      ['wink', "we've all put on weight."],
      ['normal', 'i asked tessop how long a tape like that lasts.'],
    ),
    ...tessop(['welp', 'Ten thousand times. Then he gets quieter.']),
    ...gribb(
      ['normal', 'so we take turns. mine is monday.'],
      ['normal', 'today is monday.'],
      ['normal', 'i was going to hold the phone up to it. so you could hear him.'],
      ['blink', 'then i thought: no.'],
      ['normal', 'you already heard him. he said halt to you, too.'],
      ['normal', 'this one is for us.'],
      ['normal', "now i'm supposed to say it to you. it's the law."],
      ['blink', 'eat something.'],
    ),
    ...click,
  ],
});

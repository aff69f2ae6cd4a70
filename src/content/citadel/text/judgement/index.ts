import { SAVE } from '#game/save';
import { iceCream } from './ice-cream';
import { judge } from './lines';
import { longReceipts } from './long-receipts';
import { shortReceipts } from './short-receipts';

/** Who Gribb is here. His book knows whether he has said it before. */
const jspeech1 = () =>
  SAVE.flag.n.meet1 > 0 && !SAVE.data.b.ultrashortcut
    ? judge(
        "we've stood here before, you and me.",
        "i don't remember it. it's in my shift book, in my handwriting.",
        "so you know how this goes. i've got your receipt.",
      )
    : judge(
        "hey. don't get up. i mean, don't go yet.",
        'this is the last hall before the king. i work here, too.',
        'everybody who comes through gets a receipt.',
        'it says what they did on the way, and to whom. i read it out.',
      );

/** Gribb is on his way to the garden, and would rather not be seen hurrying. */
const epilogue2 = () => judge("don't mind me. i'm just counting the pillars.", 'they go back on monday.');

/** The long hall, in which Gribb waits, who knows what the player has done. */
export const judgement = { story: { epilogue2, jspeech1, ...shortReceipts, ...longReceipts, ...iceCream } };

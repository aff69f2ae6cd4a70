/*
 * Holds the text of a short fight: a hug, then a promise. Promising before the hug only gets the
 * player put off, and the name stays in numbers until he can be spared.
 */
import { called, deed, says, status } from './lines';

/**
 * No color is given, which is fine as long as his lines have no brackets. A bracketed word would
 * get an empty fill, so pass a color before adding one.
 */
const orvald = says('orvald');

/** Orvald is on his own, and it is morning. */
export const archive5 = {
  name: called('Orvald'),
  status0: status('Somebody is being remembered. He is alone up here.'),
  status1: status('He holds his cup as if it were somebody. It is just a cup.'),
  status1Again: status('He looks for somewhere to put the cup. He would like his arms free.'),
  hugStatus: status('He let you hug him, cup and all. He would like to ask for something.'),
  hugStatusAgain: status('He counts to nine, and starts over. Promise him something, or let him go.'),

  hugTalk: orvald('Oh. I was only going to... Oh.', 'I forgot how this goes.', 'May I count to nine?'),

  act_hugX: deed('You hug him.', 'You were still hugging him.'),
  act_hugAgain: deed('You hug him once more.', 'He has lost count. He starts over at one.'),
  act_promiseE: deed('You promise him something.', 'That can wait, he says. Nobody has hugged him yet.'),
  act_promiseN: deed(
    'You promise him one breakfast, with everybody.',
    'He says he would give the crown for it.',
    'He would take it off at once, but then he would have to let go.',
  ),
};

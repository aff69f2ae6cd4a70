import { bubbles } from '#content/common/text/lines';

/** What Orvald's picture says in its bubble. */
const says = bubbles('orvald', 14);

/** Tavrin looks on. */
const aside = (line: string) => [`<32>{#p/tavrin2}* ${line}`];

/** Orvald has sent his picture. It can be seen and heard, and it holds a cup. */
export const shockorvald = {
  name: '* Orvald',
  act_check: aside('A picture of a king. It is all he ever sends.'),
  act_hug: ['<32>{#p/human}* (You put your arms around him.)'],
  idleText1: says(['pensive', 'Mind the step, Tavrin.'], ['pensiveSmile', 'I put the kettle on.']),
  idleText2: says(['hopeful', 'Your chair is where it was.']),
  idleText3: says(['side', 'Is your friend cold in that suit?']),
  idleText4: says(['pensive', 'If you are hungry, say so.']),
  status1: aside('He is not here. A blow would go through him. Try it.'),
  status2: aside('He goes on and on. Put it out, $(name).'),
  // What it takes no part in, and can't bear.
  foodText: says(['bouttacry', 'That smells like...'], ['pensive', "I can't smell it from here."]),
  stickText: [
    '<32>{#p/human}* (You throw the spanner. It goes through him, and into the fog.)',
    ...aside('He did not even spill his tea.'),
  ],
  hugText: [
    '<32>{#p/human}* (Your arms close on nothing. It is a little warm.)',
    ...aside('What... what was that supposed to be?'),
  ],
  miss: says(['pensive', 'You missed me.'], ['cry1', 'I missed you.']),
};

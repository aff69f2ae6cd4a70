// What Orvald tells on the way. Each box goes on by itself, since he walks to a song; {~} tells when.
import type { Said } from '#content/common/text/lines';
import { orvald, tell } from '../lines';

/**
 * Hangs {~} on the end of each line, leaves its look alone, and passes the pairs on to orvald as
 * separate arguments. From ['pensive', 'They are no trouble.'] comes ['pensive', 'They are no
 * trouble.{~}']. Lines given to it are therefore written without a {~} at the end, or they would
 * carry two. A box that is made with orvald directly lacks the mark. The return type written on
 * the callback matters too: without it, TypeScript would take the new pair for an array of strings
 * of any length, which doesn't fit Said.
 */
const paced = (...lines: Said<'orvald'>[]): string[] =>
  orvald(...lines.map(([look, line]): Said<'orvald'> => [look, `${line}{~}`]));

/**
 * These boxes are built once, when the module loads, so they can't depend on the save. The number
 * in a key ties a part to its answer in replies, which has the same key with an r at the end:
 * orvaldStory7 has four cups, orvaldStory7r puts three back. Parts 10, 11, 15, 16 and 17 have no
 * answer there, so code that looks for one must allow for that. The counts have to agree across
 * the parts: seven guests in 5, six in 16, the seventh in 17, and again six in the replies and in
 * storyEnding.
 */
export const tale = {
  orvaldStory1: paced(
    ['hopeful', 'We come from a world with two seas.'],
    ['hopefulSide', 'It was called Corrow. You could see to the bottom of both seas.'],
  ),
  orvaldStory2: paced(['pensive', 'Then the laundry stopped drying.'], ['pensive', 'Our sun was going out.']),
  orvaldStory3: paced(
    ['hopeful', 'Humans came with ships and got us out. All of us.'],
    ['pensiveSmile', 'They even took the piano.'],
  ),
  orvaldStory4: paced(
    ['side', 'That was a ship, and my chimney. They fly home low.'],
    ['pensive', 'Then, one night in their harbor, people got scared and ran.'],
    ['contemplative', 'People died. Yours, and ours.'],
  ),
  orvaldStory5: paced(
    ['pensive', 'After that, both sides locked their doors at night.'],
    ['contemplative', 'So we signed an agreement. We live up here, behind a field.'],
    ['pensive', 'It opens when seven humans have been our guests.'],
  ),
  orvaldStory6: paced(
    ['hopefulSide', 'So I lit a fire, and we waited for guests.'],
    ['pensive', 'None came. I think they forgot we had asked.'],
  ),
  orvaldStory7: paced(
    ['hopeful', 'I will put the kettle on. It can get started without us.'],
    ['pensive', 'I still take down four cups. Then I look at them.'],
  ),
  orvaldStory8: paced(
    ['pensiveSmile', "That is my son's chair. Tavrin's."],
    ['hopeful', 'That one was for a human child who had fallen from the sky.'],
    ['pensive', 'We had three good years.'],
  ),
  orvaldStory9: paced(
    ['funni', "Nobody knew the child's birthday. So Tavrin gave away half of his."],
    ['pensiveSmile', 'We had the cake out here. Most of it.'],
  ),
  orvaldStory10: paced(['pensive', 'They played hide-and-seek. All over the outpost, for weeks.']),
  orvaldStory11: paced(
    ['contemplative', 'Then my son found the perfect place. It closed behind him.'],
    ['pensive', 'His friend looked for him for three days and did not sleep.'],
    ['bouttacry', 'When we found them, neither of them woke up.'],
  ),
  orvaldStory12: paced(
    ['pensive', 'My wife wanted children in the house again. Loud ones.'],
    ['contemplative', 'I wanted them safe. We could not have both.'],
    ['pensive', 'So she moved to the Outlands, where the next one would land.'],
  ),
  orvaldStory13: paced(
    ['hopeful', 'And children did land. One. Years later, another.'],
    ['pensiveSmile', 'They were hungry, mostly.'],
  ),
  orvaldStory14: paced(
    ['pensive', 'I asked each of them if they would like to stay with me.'],
    ['hopeful', 'Nothing here would ever hurt them again. They said yes.'],
  ),
  orvaldStory15: paced(['hopefulSide', 'I look in on them every evening.'], ['pensive', 'They are no trouble.']),
  orvaldStory16: paced(
    ['contemplative', 'Down in the city they count them. Six, they say, and smile at me.'],
    ['pensive', 'I cannot smile back. I know their names.'],
  ),
  orvaldStory17: paced(
    ['pensive', 'You are the seventh.'],
    ['contemplative', 'If you stay, the field opens. Everybody else can leave.'],
  ),
};

/** What the voice that walks along remembers. It knows this house. */
export const replies = {
  orvaldStory1r: tell('He always starts with the seas.'),
  orvaldStory2r: tell('He blamed the laundry for a year.'),
  orvaldStory3r: tell('Nobody could play it.'),
  orvaldStory4r: tell('He has never told that part sitting down.'),
  orvaldStory5r: tell('Seven. It sounded like a lot of company.'),
  orvaldStory6r: tell('The fire has never gone out. He gets up for it.'),
  orvaldStory7r: tell('He puts three of them back.'),
  orvaldStory8r: tell("One of the children's chairs wobbles. They took turns."),
  orvaldStory9r: tell('Two of the presents were never opened.'),
  orvaldStory12r: tell('She packed in one evening. He carried the bags.'),
  orvaldStory13r: tell('He learned six favorite dishes.'),
  orvaldStory14r: tell("It's hard to say no to him. Everybody in his house tried."),
};

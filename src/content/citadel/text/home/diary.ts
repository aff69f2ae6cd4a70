/*
 * Gives the text of a diary, page by page, through a pager. The state of the story is checked each
 * time a page is asked for, and it can replace the page: with one line in a rescue, with another
 * when the writer was cut short, or with a single newest entry once the game is over. Otherwise
 * the page itself is built at that moment. The checks are the same for every page, so turning
 * pages doesn't get round them.
 */
import { haveAllFled, isKillingRoute, isOver, isRescue } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { plain, tell, think } from '../lines';

/**
 * Used for the words on the paper. What the player sees of the page goes through think(), and the
 * remark after the first entry through tell(), so the three voices stay apart.
 */
const write = plain('orvald');

/** What Orvald has written since the field fell, and the last guests got up. */
const newest = [
  ...think('You only look at the newest page. It is still wet.'),
  ...write(
    '615/10.',
    'Nobody slept today.',
    'The six are up. They were hungry, all at once.',
    'They ate everything. I have to bake again.',
    'I had an apology. I knew it by heart. It came out in the wrong order.',
    'They said they had heard it before. I used to tell them in the evenings.',
    'I asked what they would like. Then I listened. It took all day.',
    'They would like to go home. Two of them asked if they could visit.',
    'I said yes. I wrote down the new address.',
    'The smallest asked if they would have to sleep again. I said: only at night.',
    'Somebody has drawn a horse on the throne. It is a good horse.',
    'I will keep talking into the radio. There may be more of them out there.',
    'I will ask where they would like to be taken.',
    'My tea got cold. I did not notice.',
  ),
];

/**
 * The pages are functions, not finished arrays, because the first one looks at SAVE.data.b.oops:
 * while that is unset, it ends with an extra line about the hedge. Built at load, it would keep
 * whatever the flag was then. The order is the reading order and follows the dates, from 516/1 to
 * 615/9, with the blank page last. The newest entry, 615/10, is kept out of the list because it
 * replaces these pages and doesn't follow them.
 */
const entries: readonly (() => string[])[] = [
  () => [
    ...think('You open the diary at the first page.'),
    ...write(
      '516/1.',
      'I have bought a diary. Nothing ever happens here.',
      'A child has fallen into my hedge.',
      'We ran out. The child held up a branch and asked if it was ours.',
      'I said yes. I asked if soup would be all right.',
      'My wife says we cannot keep somebody just because there is a chair.',
      'I asked the child where home is. The child asked if there was more soup.',
      'So I took down a fourth cup.',
      'My son is laughing. I can hear it through two walls.',
    ),
    ...tell('From here on, the pages are in order.', ...(SAVE.data.b.oops ? [] : ['It was a very soft hedge.'])),
  ],
  () => [
    ...think('You turn the page. There are crumbs.'),
    ...write(
      '516/2.',
      'There are two pairs of boots in the hallway. I fell over both.',
      'My son has a birthday. He has given half of it away.',
      'They put their presents under the beds. They say that way it stays their birthday.',
      'It was so loud that I forgot the radio.',
      'I will ask tomorrow if anybody is out there. Today I did not need to know.',
    ),
  ],
  () => [
    ...think('Many blank pages. Then he goes on.'),
    ...write(
      '524/10.',
      'Nobody has slammed a door here since $(name).',
      'I dropped a spoon today, to hear it.',
      'My wife says we are out of flour. We have flour. I showed her.',
      'She said she wants children who come home with scraped knees.',
      'I said I want children who come home.',
      'She is moving to the Outlands. I carried her bags to the lift.',
      'She took the kettle. She forgot the lid.',
    ),
  ],
  () => [
    ...think('This page got wet once.'),
    ...write(
      '535/4.',
      'Another child has landed. My wife gave them breakfast and sent them up to me.',
      'The child shouted hello into every room, and fell down the stairs.',
      'I have put a carpet on them.',
      'I asked a kind question: would they like to stay where nothing can happen?',
      'The child asked: nothing at all?',
      'I said yes. The child said yes.',
      'I look in every evening. Both of them look well. Very well.',
    ),
  ],
  () => [
    ...think('Two rings on the page. They are from cups.'),
    ...write(
      '549/7.',
      'I made tea for two, and drank both. I must learn to make less.',
      'The new child asked if it would hurt. I said no. That is true.',
      'Then the child asked when it would be over.',
      'I said we would talk about that at breakfast.',
      'There was no breakfast.',
    ),
  ],
  () => [
    ...think('You turn the page. It has butter on it.'),
    ...write(
      '567/11.',
      'The pipe drips. I have put a bucket under it.',
      'The new child came in talking. I did not want it to end.',
      'I made pancakes. I called upstairs that they were ready.',
      'I called the wrong name.',
      'The child asked who $(name) is. I said: $(name) is late.',
      'Then the child ate for two, to be nice.',
    ),
  ],
  () => [
    ...think('The letters are smaller here.'),
    ...write(
      '587/3.',
      'I washed the cups. There is one for each of them. None has been used.',
      'The new child asked if I had eaten. I had to sit down on the stairs.',
      'I let the child stay up an extra hour.',
      'Then I asked my question. I have never asked it so quietly.',
      'The door behind the throne squeaks. I will oil it. They are asleep.',
    ),
  ],
  () => [
    ...think('The last page with writing on it.'),
    ...write(
      '615/9.',
      'They say another one has landed, with a spanner.',
      'I have bought chocolate, and a lettuce. I do not know what children like now.',
      'That would be the seventh. Then the field opens, and everybody may leave.',
      'Almost everybody.',
      'I tried my question on the kettle. It still sounds kind.',
      'I still have nothing ready for a no.',
      'The pipe still drips. It sounds like company.',
    ),
  ],
  () => think('The next page is blank. The pen is ready.'),
];

/** Orvald writes down what there was to do, and now and then what he did. */
export const diary = pager.create(
  0,
  ...entries.map(entry => () => {
    // Comes first, so a rescue hides every page, whatever else is true. All nine pages then give
    // this same line.
    if (isRescue()) return think('The last page says: GONE OUT. It has three exclamation marks.');
    // Has to stand before the isOver() test. If the game is over and haveAllFled() holds as well,
    // the diary breaks off here; the other way round, the player would read of hungry guests and a
    // day spent listening.
    if (isKillingRoute() || haveAllFled()) return think('The diary stops in the middle of a line.');
    // After the end, each page gives the same newest entry, so the older ones can't be read any
    // more. That entry depends on no flag and is one array built at load and handed out each time,
    // so it shouldn't be changed in place. Before the end, entry() builds the page afresh. If oops
    // is set between two readings of the first page, the second reading lacks the line about the
    // hedge.
    return isOver() ? newest : entry();
  }),
);

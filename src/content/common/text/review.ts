// Quenby, a small dog, has kept an eye on how the run was played.
import { phone } from '#framework';
import { SAVE } from '#game/save';
import { hasFeed, pms } from '../story/pms';

/**
 * One string, not one for each bark: bark(2) is two starred lines with a line break between them
 * and none at the end. The voice is set once in front, while each bark carries its own {#x1}.
 */
const bark = (count: number): string => `<25>{#p/event}${Array(count).fill('{#x1}* Woof!').join('\n')}`;
/** So many barks, and what they mean. */
const verdict = (barks: number, cry: string, finding: string, remark?: string): string[] => [
  bark(barks),
  `<25>{#p/basic}* ${cry}\n* ${finding}`,
  ...(remark ? [`<25>* ${remark}`] : []),
];

type Marks = typeof SAVE.flag.b;

/**
 * The marks tell what the player has done at least once. Having both saved and picked something up
 * is ordinary and gives an empty list, which adds nothing to the review.
 */
const belongings = ({ _item, _saved }: Marks): string[] => {
  if (_saved) return _item ? [] : verdict(2, 'Oh no!', 'Your pockets are empty.', 'Not one stick. He checked.');
  return _item
    ? verdict(3, 'Amazing!', 'You never saved.', 'Not once. He had to sit down.')
    : verdict(2, 'Hm!', 'Nothing saved, nothing picked up.', 'You barely left a smell.');
};

/** A player who has never run away, even where it would have been wise. */
const boldly = { bare: 'And in that thin suit! He worried.', clad: 'Not even when it was a good idea.' };

/**
 * The first case that fits wins, from the rarest feat down: never hit, never died, then eating and
 * running. A player who was never hit hears nothing about never dying. _equip mostly changes just
 * the remark, through worn.
 */
function battles({ _equip, _flee, _heal }: Marks): string[] {
  const { flag } = SAVE;
  const worn = (clad: string, bare: string) => (_equip ? clad : bare);
  if (flag.n._hits === 0)
    return _flee
      ? verdict(3, 'Incredible!', 'Nothing ever hit you.', worn('That is skill.', 'No armor at all! That is luck.'))
      : verdict(
          3,
          'Incredible!',
          'Nothing hit you, and you never ran.',
          worn('He was brave, too. He stood behind you.', 'Who needs armor? He never wears any.'),
        );
  // Both counters have to be zero; a single death in either one leads on to the cases below.
  if (flag.n._deaths + flag.n._deaths_zimble === 0) {
    if (_heal)
      return _flee
        ? verdict(
            2,
            'Good!',
            'You never died.',
            worn('He would have missed you.', 'All that in one suit! He only has one coat, too.'),
          )
        : verdict(
            3,
            'Good!',
            'You never died, and never ran.',
            worn('He runs from vacuums. Space is the biggest one.', 'Who needs armor? He never wears any.'),
          );
    return verdict(
      3,
      'Good!',
      _flee ? 'You never died.' : 'You never died, and never ran.',
      worn('You never ate in a fight, either!', 'No snack, no armor. Who looks after you?'),
    );
  }
  if (_heal) {
    // The only way to get no verdict here: hit, died, ate, ran and changed armor.
    if (_flee)
      return _equip ? [] : verdict(2, 'Hm!', 'You wore the same suit all the way.', 'He can tell. He has a nose.');
    return verdict(3, 'Brave!', 'You never ran away.', worn(boldly.clad, boldly.bare));
  }
  return _flee
    ? verdict(
        2,
        'Hm!',
        'You never ate in a fight.',
        worn('He would have helped you with that.', 'And you never changed your suit. He can tell.'),
      )
    : verdict(3, 'Brave!', 'You never ate, and never ran.', worn(boldly.clad, boldly.bare));
}

/**
 * The order saves work: the messages are put together only if they haven't been checked and the
 * phone shows them.
 */
const isUnread = () => SAVE.data.n.plot_pmcheck === 0 && phone.of('pms').display() && pms().length > 0;

/**
 * Not skipping comes first and always earns a verdict, with calls and messages left to its remark.
 * For those who skipped, unread messages matter more than calls never made.
 */
function talk({ _call, _skip }: Marks): string[] {
  const unread = isUnread();
  if (!_skip)
    return verdict(
      3,
      'So polite!',
      'You never skipped a word.',
      _call
        ? unread
          ? 'Only your messages are still talking.'
          : 'He could never do that.'
        : unread
          ? 'Only your phone never got a word in.'
          : 'You could have called them, too.',
    );
  if (_call) {
    if (!unread) return [];
    // On the phone that Tessop leaves lying there, nobody has written to the player.
    const remark = hasFeed() ? "He read them. They're good." : "He read them. They weren't for him, either.";
    return verdict(2, 'Psst!', 'You have messages.', remark);
  }
  return unread
    ? verdict(2, 'Psst!', 'You never used your phone.', 'He thought it was a bone, too.')
    : verdict(2, 'Psst!', 'You never called anybody.', 'He always comes without being called.');
}

/**
 * Having had no gold is tested first, since such a player can't have spent any and would otherwise
 * be told only that.
 */
const money = ({ _getg, _useg }: Marks): string[] => {
  if (!_getg) return verdict(2, 'Hm!', 'You never had any gold.', 'Neither did he. Look how happy he is.');
  return _useg ? [] : verdict(2, 'Hm!', 'You never spent any gold.', 'Good. He buries his, too.');
};

/**
 * Takes no marks, as it looks at the save itself. It has a single bark and no cry, so it doesn't
 * go through verdict.
 */
const cup = (): string[] =>
  SAVE.data.b.water ? [bark(1), '<25>{#p/basic}* You are still holding that cup. You can let go now.'] : [];

/**
 * The three parts are shown in order. dogcheck3 doesn't look at the marks, so the caller has to
 * pass true exactly when dogcheck2 came back empty.
 */
export const review = {
  dogcheck1: [
    bark(2),
    '<25>{#p/basic}* A small white dog came in through the airlock.',
    "<25>* He's been following you since the crash, and keeping a list.",
  ],
  // Built at the call, from the marks as they are then. The order of the array is the order of the
  // findings, and flatMap lets empty ones vanish: if only money objects, the result is its two
  // entries.
  dogcheck2: (): string[] => {
    const marks = SAVE.flag.b;
    return [belongings, battles, talk, money, cup].flatMap(look => look(marks));
  },
  /** By whether there was nothing to find. */
  dogcheck3: (isOrdinary: boolean): string[] => [
    bark(2),
    ...(isOrdinary
      ? ['<25>{#p/basic}* The list is empty.', '<25>* He liked following you anyway.']
      : ['<25>{#p/basic}* That was all for today.', '<25>* He eats the list. Now only you two know.']),
  ],
};

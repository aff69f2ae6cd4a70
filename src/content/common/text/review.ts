// A small dog has kept an eye on how the run was played.
import { phone } from '#framework';
import { SAVE } from '#game/save';
import { hasFeed, pms } from '../story/pms';

const bark = (count: number): string => `<25>{#p/event}${Array(count).fill('{#x1}* Woof!').join('\n')}`;
/** So many barks, and what they mean. */
const verdict = (barks: number, cry: string, finding: string, remark?: string): string[] => [
  bark(barks),
  `<25>{#p/basic}* ${cry}\n* ${finding}`,
  ...(remark ? [`<25>* ${remark}`] : []),
];

type Marks = typeof SAVE.flag.b;

const belongings = ({ _item, _saved }: Marks): string[] => {
  if (_saved) return _item ? [] : verdict(2, 'Look!', 'Empty pockets.', 'You never took a thing.');
  return _item
    ? verdict(3, 'Amazing!', 'You never saved.', 'Not once. The dog had to sit down.')
    : verdict(2, 'Hm!', 'Nothing saved, nothing taken.', 'Were you here at all?');
};

function battles({ _equip, _flee, _heal }: Marks): string[] {
  const { flag } = SAVE;
  const bare = (clad: string, plain: string) => (_equip ? clad : plain);
  if (flag.n._hits === 0)
    return _flee
      ? verdict(3, 'Incredible!', 'Nothing ever hit you.', bare('That is skill.', 'In a spacesuit! That is luck.'))
      : verdict(3, 'Incredible!', 'Nothing hit you, and you stayed.', bare('That is courage.', 'You needed no armor.'));
  if (flag.n._deaths + flag.n._deaths_zimble === 0) {
    if (_heal)
      return _flee
        ? verdict(2, 'Good!', 'You never died.', _equip ? undefined : 'You never changed clothes, either.')
        : verdict(3, 'Good!', 'You never died, and never fled.', bare('That is courage.', 'Who needs armor, then?'));
    return verdict(3, 'Good!', 'You never died.', bare('You never even healed.', 'No snack, no armor. Are you well?'));
  }
  if (_heal) {
    if (_flee) return _equip ? [] : verdict(2, 'Hm!', 'You never changed clothes.');
    return verdict(3, 'Brave!', 'You never ran away.', bare('You like close calls.', 'Some armor might have helped.'));
  }
  return _flee
    ? verdict(2, 'Hm!', 'You never ate in a fight.', _equip ? undefined : 'You never changed clothes, either.')
    : verdict(3, 'Brave!', 'No snack, and no way out.', bare('You like close calls.', 'Some armor might have helped.'));
}

const isUnread = () => SAVE.data.n.plot_pmcheck === 0 && hasFeed() && phone.of('pms').display() && pms().length > 0;

function talk({ _call, _skip }: Marks): string[] {
  const unread = isUnread();
  if (!_skip)
    return verdict(
      3,
      'So polite!',
      'You let everybody finish.',
      _call
        ? unread
          ? 'Your messages would still like a word.'
          : 'That is rarer than you think.'
        : unread
          ? 'Your phone is still in its bag.'
          : 'You could have called, too.',
    );
  if (_call) return unread ? verdict(2, 'Psst!', 'You have messages.') : [];
  return unread ? verdict(2, 'Psst!', 'That thing is a phone.') : verdict(2, 'Psst!', 'You never called anybody.');
}

const money = ({ _getg, _useg }: Marks): string[] => {
  if (!_getg) return verdict(2, 'Hm!', 'You never had any gold.');
  return _useg ? [] : verdict(2, 'Hm!', 'You never spent any gold.');
};

const cup = (): string[] => (SAVE.data.b.water ? [bark(1), '<25>{#p/basic}* You are still holding that cup.'] : []);

export const review = {
  dogcheck1: [
    bark(2),
    '<25>{#p/basic}* A small white dog has come in through the airlock.',
    '<25>* He has a list of everything you did.',
  ],
  dogcheck2: (): string[] => {
    const marks = SAVE.flag.b;
    return [belongings, battles, talk, money, cup].flatMap(look => look(marks));
  },
  /** By whether there was nothing to find. */
  dogcheck3: (isOrdinary: boolean): string[] => [
    bark(2),
    ...(isOrdinary
      ? ['<25>{#p/basic}* The list is empty.', '<25>* He wags his tail. He likes short lists.']
      : ['<25>{#p/basic}* That was all for today.', '<25>* He eats the list.']),
  ],
};

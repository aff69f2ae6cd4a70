import { nth, pager } from '#framework';
import { SAVE } from '#game/save';
import { isTavrinBeside } from '../party';
import { isRescue } from '../story/run';
import { tavrininter } from '../story/tavrininter';
import { dark, look, type Said, tavrin, tell, think } from './lines';

/** What is said of a thing in each state of the place. The first entry that fits is used. */
interface Sight {
  /** What the player thinks of it on the way through the deserted rooms, with Tavrin at their side. */
  rescued?: string;
  /** What Tavrin says to it then, once. */
  remark?: Said<'tavrin1'>;
  /** Or what Tavrin says each time; the last is repeated. A function can go by what he remembers. */
  remarks?: readonly (Said<'tavrin1'> | (() => Said<'tavrin1'>))[];
  /** What Tavrin says beside a killer, once. */
  beside?: Said<'tavrin2'>;
  /** When the place has been emptied. */
  empty?: string;
  /** When the one who looked after the place is gone for good. */
  dead?: string;
  /** The second sentence while everybody packs; or both, if the thing needs another name then. */
  moving?: string | readonly [thing: string, turn: string];
  /** The name of the thing and a second sentence that gives it a turn, or both in one. */
  usual: string | readonly [thing: string, turn: string];
  /** For a player who looks twice. */
  again?: string;
}

/** What has become of an area. */
interface Fate {
  /** Whether nobody is left. */
  isEmpty: () => boolean;
  /** Whether the one who looked after it is gone for good. */
  isOrphaned: () => boolean;
  /** Whether everybody packs. */
  isMoving: () => boolean;
}

/** How often the player has looked at something together with Tavrin, before this time. */
const timesBefore = (key: string): number => {
  const times = tavrininter[key];
  tavrininter[key] = times + 1;
  return times;
};
const firstTime = (key: string): boolean => timesBefore(key) === 0;

/** What Tavrin says to something beside a killer. He says it once. */
export const beside = (key: string, said: Said<'tavrin2'>): string[] =>
  dark(firstTime(key) ? said : ['plainClosed', '...']);

function together(key: string, { remark, remarks, rescued }: Sight): string[] {
  const thought = rescued ? think(rescued) : [];
  if (remarks) {
    const said = nth(remarks, timesBefore(key));
    return [...thought, ...tavrin(typeof said === 'function' ? said() : said)];
  }
  return remark && firstTime(key) ? [...thought, ...tavrin(remark)] : thought;
}

type Words = () => string[];

/** Has something else to tell to a player who looks twice, except where a thing is only named. */
export const lookTwice = (thing: string, turn: string | undefined, again: string): Words =>
  pager.create(
    0,
    () => look(thing, turn),
    () => (SAVE.data.b.oops || isRescue() ? look(thing) : tell(again)),
  );

/** Makes what an area's things say from tables: `sight` for one thing, `sights` for all of a place. */
export function lookAround({ isEmpty, isMoving, isOrphaned }: Fate) {
  const sight = (key: string, seen: Sight): Words => {
    const [thing, turn] = typeof seen.usual === 'string' ? [seen.usual] : seen.usual;
    const usual = seen.again ? lookTwice(thing, turn, seen.again) : () => look(thing, turn);
    return () => {
      if (isRescue()) return together(key, seen);
      if (isTavrinBeside() && seen.beside) return beside(key, seen.beside);
      if (seen.empty && isEmpty()) return tell(seen.empty);
      if (seen.dead && isOrphaned()) return tell(seen.dead);
      if (!seen.moving || !isMoving()) return usual();
      return typeof seen.moving === 'string' ? look(thing, seen.moving) : look(...seen.moving);
    };
  };
  /** Makes the words for all things of a place. A thing can also have a function of its own. */
  const sights = <Key extends string>(table: Record<Key, Sight | Words>) =>
    Object.fromEntries(
      Object.entries<Sight | Words>(table).map(([key, seen]) => [
        key,
        typeof seen === 'function' ? seen : sight(key, seen),
      ]),
    ) as Record<Key, Words>;
  return { sight, sights };
}

// What Vexalon's second form notes during the last show.
import { hasGoneOnKilling } from '#content/common/story/run';
import type { OpponentAnswer } from '#framework';
import type { BattleEntry } from '#game/records';
import { ratings } from './ratings';

/** The cables that hold Vexalon up where he is past mending. */
export const CABLES = 8;

export const openingNotes = () => ({
  ratings,
  /** The turn of the program: which piece comes next. */
  turns: 0,
  /** How often each of these was shown lately, up to 4. */
  act: { pose: 0, flirt: 0, scream: 0, heel: 0 },
  /** A boast is running: whether it was disproved, and the rating when it began. */
  boast: { value: false, hit: false, origin: 0 },
  /** The same for a turn as the villain. */
  villian: { value: false, hit: false },
  /** Clothes and weapons that the audience has seen. */
  items: [] as string[],
  spanner: false,
  /** The player has lost to Vexalon before, and he has something to say about that. */
  isReturn: false,
  flirts: 0,
  /** How often each of these has been answered as something new. */
  answered: { boast: 0, flirt: 0, scream: 0 },
  /** The cables that are left, and how far the next one is cut, up to 1; infinity drops them all. */
  wires: hasGoneOnKilling() ? CABLES : 0,
  wireprogress: 0,
  finalthreat: false,
  /** The cables that were left when the menu last told of a cut one. */
  toldWires: CABLES,
  /** How often Vexalon has spoken since nothing holds him. */
  looseTalks: 0,
  /** How often blows that nothing mends have made time run faster. */
  boosts: 0,
  /** How much of Vexalon's shield is broken where nobody is left to watch, from 0 to 1; and the turns that took. */
  ap: 0,
  neoTurns: 0,
});

export type ShowNotes = ReturnType<typeof openingNotes>;

/** One turn of the last show. */
export type ShowAnswer = OpponentAnswer<ShowNotes>;

/** The notes on Vexalon, which are there as soon as he is. */
export const showNotes = ({ vars }: BattleEntry) => vars as ShowNotes;

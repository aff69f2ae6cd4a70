// What is said between the fight with Tessop and the ship. A player who has heard it once hears less of it.
import { SAVE } from '#game/save';
import { dark, orvald } from '../lines';

/**
 * Compares the old value and then leaves it one higher: 0 gives true and stores 1, 1 gives false
 * and stores 2. So asking is also counting, and a second call for the same scene gets a different
 * answer. An unused counter has to read as 0; undefined would turn into NaN and never count as
 * first.
 */
const isFirst = (counter: 'ga_tavrin56' | 'ga_tavrin57') => SAVE.flag.n[counter]++ < 1;

/**
 * These keys are spread into one genotext after the monologue and before those of core, handInHand
 * and returns. A key used twice would be replaced by the later spread without a word. The two
 * functions below must be called once for each showing, because building their lines uses up the
 * first time.
 */
export const afterfight = {
  afterfight1: dark(
    ['plain', 'It is quiet. We can hear the king putting out cups.'],
    ['focusSide', 'The scientist put a handle in my lid. On the inside.'],
    ['furrow', 'A hundred years late. It was still... k-kind.'],
    ['focusClosed', '...'],
    ['focus', 'One door is left. Walk.'],
  ),
  /** The sleepers are gone. */
  afterfight2: () =>
    isFirst('ga_tavrin56')
      ? dark(
          ['huh', 'The beds are empty. All of them.'],
          ['focusSide', 'The scientist carried six sleepers out of here. One by one.'],
          ['plain', 'So that is what she did all day, besides building.'],
          ['ohReally', 'We talked too long.'],
          ['plainClosed', 'Let them run. There will soon be nothing to run to.'],
          ['focus', 'Wait here. We have to tell the core something.'],
        )
      : dark(['plain', 'Empty, as before. Wait here.']),
  // Has a counter of its own, so a player who heard about the empty beds but stopped before this
  // point still gets the ship in full. Later only the line about the hour is left. The const
  // assertion keeps each pair a tuple with its exact face name; without it they would widen to
  // arrays of strings.
  afterfight3: () =>
    dark(
      ['focus', 'Done. In an hour there will be no outpost. No barrels, no lids.'],
      ...(isFirst('ga_tavrin57')
        ? ([
            ['smirk', 'We shall not be here. There is a ship in the hangar. Nobody uses it.'],
            ['plain', 'It was supposed to be a birthday present. It has two seats.'],
          ] as const)
        : []),
    ),
  afterfight4: dark(
    ['focus', 'The king has the card for it.'],
    ['ohReally', 'He carries it over his heart. He would.'],
  ),

  afterfight5a: dark(['plain', 'Look at him. He is watching the dark as if it were the weather.']),
  afterfight5b: [
    ...orvald(['contemplative', 'Two pairs of boots.'], ['pensive', 'One of them skips the third step.']),
    ...dark(['fear', '...']),
  ],
  afterfight6: orvald(['hopefulSide', 'I only ever knew one person who did that.']),
  afterfight7: dark(
    ['focus', 'Do not turn around.'],
    ['plain', 'We have prepared this. It has a key and a tempo.'],
    ['furrow', 'It begins very quietly. It begins with...'],
  ),
  afterfight8: dark(['plainClosed', '...w-with nothing. We shall just take the card.']),
  afterfight10: dark(['focus', 'We have the card. That is all we came for.']),
  afterfight11: orvald(
    ['itsHim', 'You have grown.'],
    ['pensiveSmile', 'I hear what the core is doing. You used to slam doors, too.'],
    ['hopeful', 'Take a coat. It is cold out there.'],
    ['pensiveSmile', "Light's on."],
  ),
  afterfight12: dark(
    ['plain', 'The ship is in there. Somebody has washed it every week.'],
    ['focus', 'Two seats, as we said.'],
  ),
  /** In the dark, with the ship already humming. */
  afterfight13: dark(
    ['plain', 'Do you hear the core? It is counting.'],
    ['smirk', 'It even counts the seventies. You never did.'],
  ),
};

/*
 * Gives the words for the keepsakes in the small bedroom, which can be seen on the journey or from
 * the new home. keepsake takes the wordings of one object and returns the function that picks
 * among them, using the save flags and the room stored under voidkey. The caller tells that
 * function whether the kid follows. The wordings themselves are put together once, when the module
 * loads; only the choice happens at the time of looking.
 */
import { player } from '#framework';
import { SAVE } from '#game/save';
import { bimm, tavrin } from '../lines';
import { remark, thought } from './lines';

interface Keepsake {
  /** Tavrin's, who sees the room for the first time. */
  companion: string[];
  /**
   * Bare text, which keepsake passes through thought. It should have no brackets or star of its
   * own, since thought adds both: "It is still made." becomes "* (It is still made.)" after the
   * tags.
   */
  bleak: string;
  /**
   * Unlike bleak, this is already a finished line, so an entry can choose its own width, as the
   * bed does with 33.
   */
  remark: string;
  /**
   * Added after the bleak thought or the remark when the kid follows, and never after the
   * companion's lines.
   */
  kid: string[];
}

/** Something in the small bedroom in the rain. At home nobody is surprised by it anymore. */
const keepsake = (own: Keepsake) => (kidFollows?: boolean) => {
  const { svr, ufokinwotm8 } = SAVE.data.b;
  // Without a voidkey the optional chain gives undefined, which the negation turns into true, so
  // with svr set the companion speaks. A room such as "_frontier3" makes the test false and leads
  // on to the wording for home. This comes before the bleak flag is looked at, so here svr can win
  // over it, other than in thing.
  if (svr && !player.metadata.voidkey?.room.startsWith('_frontier')) return own.companion;
  const first = ufokinwotm8 ? thought(own.bleak) : own.remark;
  // Leaving kidFollows out counts as false and gives one line. The kid's lines are added to the
  // bleak thought as well as to the ordinary remark.
  return kidFollows ? [first, ...own.kid] : [first];
};

export const sanctuary = {
  bed: keepsake({
    companion: tavrin(['kawaii', 'I shall keep watch. Leave me half the blanket.']),
    bleak: 'It is still made.',
    remark: remark('A bed. It knows which side you fall asleep on.', 33),
    kid: bimm(['cutscene1', 'Is this your bed? Do you fall out on the left, too?']),
  }),
  plushie: keepsake({
    companion: tavrin(['kawaii', 'It has horns. I approve. Hand it over.']),
    bleak: 'It falls over. You set it up again.',
    remark: remark('A toy animal, hugged flat. It springs back.'),
    kid: bimm(['aww', "First time someone's softer than me!"]),
  }),
  computer: keepsake({
    companion: tavrin(
      ['furrow', 'It asks for a password.'],
      ['ohReallyClosed', 'I typed my name.\n* It has better taste.'],
    ),
    bleak: 'The cursor blinks. You wait.',
    remark: remark('The computer is waiting for one more letter.'),
    kid: bimm(['cutscene1', 'What does it do? What does it do at night?']),
  }),
  flowers: keepsake({
    companion: tavrin(['huh', 'I was one of those.\n* The rain was nice.']),
    bleak: 'They need no water.',
    remark: remark('Flowers. They drink the view.'),
    kid: bimm(['cutscene1', 'Can I smell one? Can it smell me?']),
  }),
};

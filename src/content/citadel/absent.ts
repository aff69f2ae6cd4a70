// Who and what isn't in the rooms of the Citadel, and why.
import { type Absences, once } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { arePeopleOut } from './story';

/** Whether the evening in the garden is over, for which they have come. */
const isAfterGarden = () => SAVE.data.n.plot_epilogue >= visit.garden;

/** By the tag of a thing or person: whether it is missing when the player comes in. */
export const absent: Absences = {
  citizen: () => !arePeopleOut(),
  /** Gribb behind the pillars. */
  gribber: isAfterGarden,
  c_pimsey: isAfterGarden,

  /** King Orvald's fire. */
  fire: () => haveAllFled(),
  startea: once('item_lumivet_tea'),
  ultranote: () => !SAVE.data.b.ultrashortcut,
};

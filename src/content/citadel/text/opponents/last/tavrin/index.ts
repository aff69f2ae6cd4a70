import { battler, pager } from '#framework';
import { SAVE } from '#game/save';
import { deeds } from './deeds';
import { force } from './force';
import { found } from './found';
import { game } from './game';
import { sky } from './sky';

/** What the player sees, or a plain line if they have hurt anybody in this run. `isWarned` tells what comes instead. */
const seen =
  (sight: string, plain = 'The music gets louder.') =>
  (isWarned = false): string[] => {
    if (isWarned) return ['<32>{#p/story}* Tavrin is about to light HALF A BIRTHDAY.'];
    return [SAVE.data.b.oops ? `<32>{#p/story}* ${plain}` : `<32>{#p/basic}* ${sight}`];
  };

/** Tavrin, who is fought last. The player has known him since the first room, and so has the double. */
export const tavrin = {
  /** It comes to light when Tavrin does. */
  name: (): string => {
    const style = battler.volatile[0]?.figure?.metadata.power ? '§fill=#ff7f7f§§swirl=2/1/1.05§§hue§' : '';
    return `${style}* Tavrin Vandrell`;
  },
  status0: pager.create(
    0,
    seen('...Tavrin?', 'It is a boy with horns.'),
    seen('He has both arms up, to look taller. It never worked.', 'He has both arms up.'),
    seen('He smirks. He always had a plan.'),
    // These take turns for a player who is still in the first turn then, or back in it after a death.
    pager.create(
      1,
      seen('The music gets louder.'),
      seen('He hums along. It is his own song.', 'Tavrin hums along.'),
      seen('He counts the bars. He gets past four.', 'Tavrin counts the bars.'),
    ),
  ),
  ...deeds,
  ...game,
  ...sky,
  ...found,
  ...force,
};

// Who has a picnic in the core when everybody is about to leave.
import { pager } from '#framework';
import { resident } from '../lines';

/**
 * Both texts are finished arrays by the time the pager gets them. They are put together once, at
 * load, so nothing in them can follow the save.
 */
const twice = (first: string[], again: string[]) => pager.create(0, first, again);

/**
 * Each guest has a pager of their own, made here once, so talking to one of them doesn't turn the
 * page for another. Making a pager anew for every talk would start it over each time.
 */
export const guests = {
  picnic_darkman1: twice(
    resident(
      'Sit down! We have sandwiches, and no one to be sinister at.',
      "He said I could keep the hat. I've never owned a hat.",
    ),
    resident("It's cheese. It was going to be smoked salmon, but we're not THAT dark."),
  ),
  picnic_darkman2: twice(
    resident('...Hm? Oh. Hello. Is it my turn to step out of the shadows?'),
    resident('Wake me when we land.'),
  ),
  picnic_gallomere: twice(
    resident(
      "I've been guarding this bridge for two years. I never looked over the rail.",
      "There's a view. It was there all along.",
    ),
    resident("Go on across. Go back, too, if you like. I'm not counting anymore."),
  ),
  eblocker: twice(
    resident('This lift is closed. We are putting up balloons.', "You can see them once they're sorted by size."),
    resident('Is THAT a medium? I have told them a hundred times what a medium is.'),
  ),
};

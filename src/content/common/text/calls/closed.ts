// Three calls begin alike: Gribb tries out what people hear who phone the outpost now.
import type { Facts } from './facts';
import { gribb, ring } from './lines';

/**
 * Rings and gives the greeting, nothing more. It takes no facts, so it has to fit whoever is
 * alive, and there is no click, because the call goes on from here.
 */
export const closed = (): string[] => [
  ...ring,
  ...gribb(['normal', "you've reached the outpost."], ['blink', "we're closed."]),
];

/**
 * Goes without a ring, since closed has already rung. The king's flight and Tessop as queen are
 * stated without a check, so this suits only endings where both are true. Option six hangs on
 * Morvena alone. It comes after Gribb's "staying on the line", so that without her the menu still
 * ends on a finished thought.
 */
export const menu = ({ morvena }: Facts): string[] => [
  ...gribb(
    ['normal', 'tessop made me write this. for people who call.'],
    ['normal', "nobody calls. so i'm calling you, to see if it works."],
    ['wink', 'for our hours, press one.'],
    ['normal', "we don't have any."],
    ['normal', 'for the king, press two.'],
    ['blink', "he's out. he's flying six kids home. he took the good kettle."],
    ['normal', "for the queen, press three. that's tessop now."],
    ['normal', 'nobody else could read the manual.'],
    ['blink', 'the field went down when he left. you could see right out.'],
    ['normal', 'so she built a wall there. with a door. very good door.'],
    ['normal', 'for complaints, press four.'],
    ['blink', 'that line used to be busy.'],
    ['normal', "for lost and found, press five. we've got a lot of shoes."],
    ['normal', 'to speak to a person, stay on the line.'],
    ['wink', "that's me."],
    ['normal', "i'm staying on the line, too."],
  ),
  ...(morvena
    ? gribb(
        ['normal', 'for the outlands, press six.'],
        ['normal', 'a lady picks up. when she puts you on hold, she hums.'],
        ['wink', 'i call her up and ask to be put on hold.'],
        ['blink', 'last night she hummed for an hour.'],
        ['normal', 'she asked about you. i said: still traveling.'],
        ['normal', "that's not a lie. it's just very short."],
        ['blink', 'she said: then i had better leave the oven on.'],
      )
    : []),
];

// Three calls begin alike: Gribb tries out what people hear who phone the outpost now.
import type { Facts } from './facts';
import { gribb, ring } from './lines';

export const closed = [...ring, ...gribb(['normal', "you've reached the outpost."], ['blink', "we're closed."])];

export const menu = ({ morvena }: Facts): string[] => [
  ...gribb(
    ['normal', 'tessop made me write this. for people who call.'],
    ['normal', "nobody calls. so i'm calling you, to see if it works."],
    ['wink', 'for our opening hours, press one.'],
    ['normal', "we don't have any."],
    ['normal', 'for the king, press two.'],
    ['blink', "he's out. he's flying six kids home. he took the good kettle."],
    ['normal', "for the queen, press three. that's tessop now."],
    ['normal', 'nobody else could read the manual.'],
    ['blink', 'the field went off when he left. we could see straight out.'],
    ['normal', 'so she built a wall there. with a door. very good door.'],
    ['normal', 'for complaints, press four.'],
    ['blink', 'that line used to be busy.'],
    ['normal', "for lost property, press five. we've got a lot of shoes."],
    ['normal', 'to speak to somebody, stay on the line.'],
    ['wink', "that's me."],
    ['normal', "i'm staying on the line, too."],
  ),
  ...(morvena
    ? gribb(
        ['normal', 'for the outlands, press six.'],
        ['normal', 'a lady picks up. we tell each other knock-knock jokes.'],
        ['wink', "she won't say: who's there. she says: is everybody all right?"],
        ['blink', "that's not how the joke goes."],
        ['normal', 'she asked after you. i said: still traveling.'],
        ['normal', "that isn't a lie. it's just very short."],
        ['blink', 'she said: then i had better leave the oven on.'],
      )
    : []),
];

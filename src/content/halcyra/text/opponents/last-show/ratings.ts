import { byAudience } from './lines';

// What the audience sees beside the number that changes. There is room for about sixteen letters.

export const ratings = {
  pose1: byAudience('Nice pose', 'Evil pose', 'Calm pose'),
  pose2: byAudience('Bold pose', 'Proud pose', 'Brave pose'),
  pose3: byAudience('Wounded pose', 'Poor thing', 'Steadfast pose'),
  pose4: byAudience('Last pose', 'Down, not sorry', 'Farewell pose'),
  flirt1: byAudience('Kind words', 'Sweet threat', 'Kind words'),
  flirt2: byAudience('Good manners', 'Smooth crook', 'Good manners'),
  flirt3: byAudience('Deep bow', 'Almost polite', 'Deep bow'),
  flirt4: byAudience('Everybody cries', 'Far too nice', 'Everybody cries'),
  scream: 'Screaming',
  boast1: 'Spoke too soon',
  boast2: 'Still bragging',
  boast3: 'Kept their word',
  heel1: 'Serves them right',
  heel2: 'More of that',
  heel3: 'Got away with it',
  hurt: 'Ouch',
  crit: 'Right in the box',
  dead: 'GRAND FINALE',
  hearthurt: 'Heartbreaker',
  bomb: 'Explosion',
  hopbox: 'Nice shot',
  smooch: 'An answer!',
  nosmooch: 'Dead air',
  item: {
    armor: 'New outfit',
    pain: 'Ate that live',
    repeat: 'Seen it',
    repeat_x: 'Seen it twice',
    spanner: 'Threw a spanner',
  },
};

/** The numbers of the graph. */
export const graph = { ratings: 'RATINGS $(x)', gold: 'GOLD $(x)' };

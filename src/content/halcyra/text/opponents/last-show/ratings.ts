import { SAVE } from '#game/save';

// What the audience sees beside the number that changes. There is room for about sixteen letters.

const asVillain = (usual: string, villain: string) => () => (SAVE.data.b.a_state_wendimoop ? villain : usual);

export const ratings = {
  pose1: asVillain('Nice pose', 'Calm pose'),
  pose2: asVillain('Bold pose', 'Brave pose'),
  pose3: asVillain('Wounded pose', 'Pitiful pose'),
  pose4: asVillain('Last pose', 'Farewell pose'),
  flirt1: asVillain('Shy wink', 'Sad wink'),
  flirt2: asVillain('Good wink', 'Kind wink'),
  flirt3: asVillain('Great wink', 'Warm wink'),
  flirt4: asVillain('THE wink', 'The last wink'),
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

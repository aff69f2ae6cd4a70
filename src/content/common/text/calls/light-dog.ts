// Of the guard only the dogs are left, and a small white one is king. Somebody has to translate.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { type Caller, click, guest, plain, ring } from './lines';

const bark = (count: number): string => `<32>{#s/bark}{#p/event}* Woof!${'\n{#s/bark}* Woof!'.repeat(count - 1)}`;
const court = plain('basic');
/** The guest who stayed to check the translation. */
const integrity = guest(3);

/** What the guard remembers of the player. */
function noses(): string[] {
  const { n } = SAVE.data;
  const { bullied, fetched, spared } = outcome.brumewick_vesto;
  const states = [
    n.state_brumewick_vesto,
    n.state_brumewick_lesserdog,
    n.state_brumewick_dogs,
    n.state_brumewick_greatdog,
  ];
  const [vesto, , , greatdog] = states;
  if (states.every(state => state === spared))
    return court(
      'Each of them has a place behind the ears that misses you.',
      'They try to show us where. We are always a little too far left.',
      ...(n.state_foundry_fexa === 2
        ? ['Fexa would like to charge at you again. As a friend.', 'Bring a shield, and cookies.']
        : ["Fexa is sniffing at the phone. She isn't sure yet.", 'Now she has bitten the cord. She is sure.']),
    );
  if (states.every(state => state === fetched))
    return court(
      'You threw a spanner for them, and it changed their lives.',
      'They bring us things now. A shoe. A lamp. A door.',
      'We throw the things. They bring them back.',
      'Yesterday it was one stick, for nine hours.',
      'It was the happiest day of his reign.',
      'They say that you throw better.',
    );
  if (states.slice(0, 3).every(state => state === bullied))
    return greatdog === bullied
      ? court(
          'They have smelled who it is. They are all behind the throne.',
          'The biggest one is hiding, too. You can see all of him.',
          'His Majesty has sat down in front of them.',
          'He is as tall as a loaf of bread.',
        )
      : court(
          'They have smelled who it is. They are behind the throne, all but one.',
          'The biggest one has stayed. You were kind to him.',
          'He looks at the phone, then at his friends, then at the phone.',
          'He would like you to explain that.',
        );
  if (vesto === spared)
    return court(
      'Some of them are wagging. Some are under the table.',
      'It depends on what you did. They remember all of it.',
      'Vesto says that you move very nicely.',
      'From Vesto that is a love letter.',
    );
  if (vesto === fetched)
    return court(
      'Vesto still looks up when something flies past.',
      "He doesn't run after it. He only checks if it's yours.",
      "It's never yours.",
    );
  return court(
    'Vesto has smelled who it is, and stopped moving.',
    "He thinks that you can't see him now. Please don't tell him.",
    'The others sit halfway between the phone and the door.',
    'The carpet is getting thin there.',
  );
}

/** Who else sits on the doorstep. */
function neighbors(hasTibbra: boolean, hasOsbrick: boolean): string[] {
  if (hasTibbra)
    return [
      ...court(
        'The spider from the Foundry brings her little ones. They sit in rows.',
        'He is afraid of them. He is a king, so he hides it.',
      ),
      bark(1),
      ...court('He has stopped hiding it.', 'She baked him a cake in the shape of a dog. He guarded it for nine days.'),
      bark(1),
      ...court('On the tenth it was gone.', 'He says nothing without his guard.'),
    ];
  if (!hasOsbrick)
    return [
      ...court('There is a red cape in the hall. At six he drags it to the door.', 'It is longer than he is.'),
      bark(1),
      ...court(
        'A man in slippers comes, and hangs it up again.',
        'They do that every evening. Neither of them has missed one.',
      ),
      bark(1),
      ...court('The man says it is a nuisance.', 'He is always early.'),
    ];
  return [
    ...court(
      'The royal cook is a skeleton. You see the difficulty.',
      'They have an agreement. The king may look. He may sigh.',
    ),
    bark(1),
    ...court(
      'Once he carried off a glove. There was a hand in it.',
      'He brought it back, and apologized. In writing. It is a paw.',
    ),
    bark(1),
    ...court('The cook has framed it.', 'He has never had a letter from a king.'),
  ];
}

export const light_dog: Caller = ({ isFeared, osbrick: hasOsbrick, tibbra }) => ({
  a: [
    ...ring,
    bark(2),
    ...court('His Majesty the King says good evening.'),
    bark(1),
    ...court('His Majesty the King has sat down on the telephone.'),
  ],
  b: [
    ...court(
      'The old king is taking five guests home. His throne stood empty.',
      'One morning a small white dog was asleep on it.',
      "We didn't want to wake him. So we stood there, and whispered.",
      'After an hour somebody brought him water, and walked out backwards.',
      'And we thought: oh. That is a king.',
    ),
    bark(1),
    ...court(
      'He says that it was a fair election. The whole guard voted for him.',
      'The guard is five dogs now. There used to be others in it.',
    ),
    bark(3),
    ...court('These are his laws.'),
    bark(1),
    ...court(
      'The first law: whoever comes home gets a welcome.',
      'Every time. Even if they only took out the trash.',
      'It is hard on the knees. But people have begun to take out the trash.',
    ),
    bark(1),
    ...court(
      'The second law: nobody is a stranger after the first sniff.',
      'The third law is a sock.',
      'We have hung it in the hall of judgment.',
    ),
    bark(2),
    ...court('He asks who is on the phone.', 'We told him: the human.'),
    bark(3),
    ...noses(),
    ...court(
      'The rest of us live here, too. We get up when he gets up.',
      'We lie down when he lies down. Nobody has held a meeting for weeks.',
      "He can't read. So all requests are held under his nose.",
      'Those that smell of ham are granted.',
      'We looked into it. It is as fair as it was before.',
      'There is only more ham.',
      'And everybody has stopped wearing good trousers.',
    ),
    ...court('In the guardroom some helmets are empty.', 'He sleeps in a different one each night.'),
    bark(1),
    ...court('He asks if you have a ball.'),
    ...integrity("He didn't ask. He said: ball."),
    ...court(
      'That is the sixth guest, who stayed behind to check my translation.',
      'He also has a message for your conscience.',
    ),
    bark(1),
    ...court('He says: it is never too late to sit down, and begin again.'),
    ...integrity('He said: sit.', "I take that back. He said it very kindly. Yours isn't bad."),
    ...court(
      "Beside the throne stands the captain's chair. It smells of metal and rain.",
      "He won't let anybody move it.",
      'And there is an apron from the Outlands. He sleeps on it.',
      'We washed it once. He howled until it was dirty again.',
      "So now we don't.",
      'You will know whose it was.',
    ),
    ...(isFeared
      ? court(
          'You frightened a great many people. He has a rule for that.',
          'Hold out your hand. Then wait until they come.',
        )
      : court(
          'You were kind to a good many people, too. There is a report on it.',
          'He has rolled in the report. That is his highest honor.',
        )),
    ...court('Now to the serious part.'),
    bark(1),
    ...court(
      'At six he goes to the front door, and sits down.',
      'The first time we thought that he had to go out.',
      "We opened the door. He didn't go out.",
      'He looked down the road until it was dark.',
      'The next evening the whole guard sat there with him.',
      'So we explained it to them. The captain is not coming. The lady is not coming.',
      'We explained it slowly, and with drawings.',
    ),
    bark(1),
    ...court('They listened to the end. Then it was six.'),
    ...integrity(
      'I must correct something. I told them that it was no use.',
      'I was wrong. It is very nice there at six.',
    ),
    ...court(
      'So now all of us go. People bring cushions. Somebody brings soup.',
      'We have talked more on that doorstep than in a hundred years of that hall.',
      'And when somebody comes around the corner, the dogs jump up.',
      'All of them. Each time. It is only ever the neighbor.',
      "But you should see the neighbor's face.",
    ),
    bark(2),
    ...court('He asks when you are coming home.', 'It is one word in dog.', 'It also means: door.'),
    ...neighbors(tibbra, hasOsbrick),
    ...court(
      'It is five minutes to six. I have to hang up.',
      'I would like a good place.',
      'Yours is on the left. It is the cold corner. Somebody has to have it.',
    ),
    bark(1),
    ...court(
      'He says that it is the warm one now. He is lying on it.',
      'You could come around that corner, you know. Any evening.',
      'There would be a lot of noise.',
    ),
    ...click,
  ],
});

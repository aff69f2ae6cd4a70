import { isBrumewickWarned } from '#content/common/story/run';
import { pager } from '#framework';
import { inTurn, tell, think } from './lines';

/** Vesto, Lesserdog, Greatdog, Tarrak and Tarrelina, the guards along the road, and those who stand beside them. */
export const guards = {
  // Vesto inspects the road, with the child on it.
  vesto1: tell(
    'Guard Vesto! Nine years on this road! Nothing moves past me!',
    'One bell. All the trees. One post in a spacesuit. All in order.',
    'This post is breathing.',
  ),
  // With Tavrin beside the player.
  vesto1Two: tell('One bell. All the trees. Two posts, one with ears. All in order.'),
  vesto2: [
    tell('Pass, fog! The road is yours.', 'It was always yours, I suppose.'),
    tell(
      "Take that spanner with you. If it stays here, I'll never guard again.",
      'Throw it for the others. They work so hard.',
    ),
    [],
    tell('I saw nothing!', "I'm going to go see nothing somewhere else!"),
  ],
  vesto3: pager.create(
    0,
    tell('Is that you, fog? You came back!'),
    tell('I have to tell Tarrak about you. He thinks fog has no gloves.'),
    tell('You smell like a child. You must be young fog.'),
    tell('Mostly I see leaves. I arrested one.'),
    tell("Don't tell me who you are. I like it this way."),
    tell('Good fog.'),
  ),
  vesto3x: tell('He sleeps standing, with open eyes. If anything moves, he dreams about it.'),

  lesserdog1: tell('A dog with a bucket on its head comes up to you. It looks at your hand.'),
  lesserdog2: tell('The dog has gone home. The neck is still going.'),

  greatdog1: () =>
    tell(
      'A dog comes out of the doghouse.',
      'It keeps coming out.',
      isBrumewickWarned()
        ? 'It stands between you and the doghouse.'
        : 'That was the dog. The doghouse looks relieved.',
    ),
  greatdog2: tell('The dog goes back in. You look away, to be polite.'),

  // Tarrak and Tarrelina, in turn.
  marriage1: inTurn(
    'Halt, stranger!',
    'He says that so well.',
    "We're the guards here. First we show you our dance, then our axe.",
  ),
  marriage2: inTurn('Not one wrong step, dear.', 'One. I love that one.', 'And now the axe!'),
  marriage3a: inTurn('Come see us in town, neighbor!', "He means it. We've got a third cushion."),
  marriage3b: inTurn('What a throw! Who was that, dear?', 'I never asked. Someone with a spanner.'),
  marriage3c: inTurn('Run, dear!', 'I am running! Hold up your end!'),
  marriage3d: inTurn('That smelled like a neighbor, dear.', "We'll move."),
  marriage3e: inTurn('Our new neighbor can throw!', 'I knew it when I smelled that elbow.'),
  // The same two, when they have smelled where the child comes from.
  marriage4: inTurn('What is that smell, dear?', 'Dust. It is on both of them.', "We'll dance anyway. We said always."),
  marriage5: inTurn('Not one wrong step, dear.', 'Stay close.'),

  /** Said of those who have been killed. */
  mourned: {
    vesto: tell('This is where he would say: all in order.'),
    lesserdog: tell('It had only come to look at your hand.'),
    dogs: tell('They shared one axe. Now nobody has to carry it.'),
  },

  // Frostello, the ice-cream vendor, has his first customer.
  cream_hello: tell("Ice cream! Who wants... you do? You're my first! It's on the house!"),
  cream_back: tell("You came back? No one comes BACK! You're a regular! Regulars don't pay, either!"),
  cream_get: think('You got an Ice Dream.', 'It is colder than the cart, but just barely.'),
  cream_full: think('Your hands are full. He holds it and waits.'),
  cream_deny: tell('One each, please! Think of the people behind you!'),
  // In the archive he is a memory without a voice, and has one ice cream left.
  cream_get_archive: [
    ...think('You reach into the cart. He puts an ice cream in your hand.'),
    '<32>{#p/human}{#s/equip}* (You got a Copy of Frostello.)',
  ],
  cream_empty_archive: think('You reach into the cart again.', 'He shakes your hand.'),
  cream_full_archive: think("Your hands are full. You can't reach into the cart."),
  cream_gone: tell('The cart is closed. He took the cone off the sign.'),
  // Frostello has just seen the small dog die.
  cream_shocked: tell('The vendor looks past you, at the empty road.'),
};

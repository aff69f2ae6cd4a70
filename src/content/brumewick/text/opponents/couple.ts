/*
 * Builds the battle text for two dogs who fight as a pair, as one table for each of them. Fixed
 * lines are wrapped in their markup once, when the module loads; lines that depend on the route or
 * on who is still alive are functions, and decide when they are called. Spoken lines are split
 * between the tables, so a question under one key finds its answer under the same key in the
 * other, and renumbering one half breaks the exchange. Narration about both stands only in the
 * first table, which therefore has to be asked while the two are together.
 */
import { isKillingRoute } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { battler } from '#framework';

/**
 * Takes the bare words and returns a single page with the speech markup in front: says('Is it
 * nice, dear?') gives ['<14>{#p/basic}{~}Is it nice, dear?']. The result is a finished array, not
 * a function. That is why chat calls it inside its own function: the route is asked each time, and
 * the emptied Outlands can still change the line after loading. Both otherPet entries spell out
 * the same markup by hand, so a change to it here has to be made there, too.
 */
const says = (line: string) => [`<14>{#p/basic}{~}${line}`];
/** Talk over the work. A player who has come from the emptied Outlands brings another smell. */
const chat = (line: string, dark: string) => () => says(isKillingRoute() ? dark : line);

/**
 * The first string becomes the player's page, in brackets, and each further one a page of
 * narration with its own star, so callers pass the words without either. tell('You pet Tarrak.',
 * 'He sighs. She counts the pats.') gives two pages. With the deed alone, as in flirtText, there
 * is nothing to map and the result is just the one page. The array is built at once; a text that
 * depends on the state of the fight has to call tell inside a function, or it would keep the
 * answer from loading time.
 */
const tell = (deed: string, ...lines: string[]) => [
  `<32>{#p/human}* (${deed})`,
  ...lines.map(line => `<32>{#p/story}* ${line}`),
];

// What they say at the same time has the same number: Tarrak's half first, then Tarrelina's.

/** Tarrak, a guard who trusts two noses, his and his wife's. He also tells what concerns both. */
export const tarrak = {
  name: '* Tarrak',
  act_check: status({
    tavrin: 'He goes by smell. He should know better by now.',
    alone: 'TARRAK - ATK 12 DEF 4\n* Trusts his nose. Also hers.',
  }),
  act_check2: ["<32>{#p/story}* TARRAK - ATK 12 DEF 4\n* Isn't guarding anything now."],
  act_check3: ['<32>{#p/story}* TARRAK - ATK 12 DEF 4\n* Smells a neighbor.'],
  act_check4: ['<32>{#p/story}* TARRAK - ATK 12 DEF 4\n* Has a noble nose. It was mentioned.'],
  act_check5: ['<32>{#p/story}* TARRAK - ATK 12 DEF 4\n* Smells that she is hurt.'],

  status1: status({
    tavrin: 'They sniff at us. They will not like it.',
    alone: "Two noses meet, and compare what they smell. It's you.",
  }),
  status2: status({
    tavrin: 'One axe for two. How economical.',
    alone: "They hold the axe together. It takes longer, but it's nicer.",
  }),
  status3: status({
    tavrin: 'You smell of the Outlands. So do we.',
    alone: 'They go by smell, and both of them like to be petted.',
  }),
  status4: status({
    tavrin: 'A duet. We know how those end.',
    alone: "There's frozen fog all over the road. Everybody here smells like it.",
  }),
  // This one has to be called, while rollText2 is already an array, so code that uses them
  // directly can't swap one for the other. Both texts speak to the pair; for a survivor there is
  // rollTextLone.
  rollText: () => tell('You roll around in the frozen fog.', 'Now you smell like the road. Both noses twitch.'),
  rollText2: tell('You roll around some more.', 'You had missed a spot.'),
  // For when Tarrak is the one left. Mind the direction of the lone keys: the texts and talk in
  // this table belong to Tarrak as the survivor, but the loneStatus entries in it describe
  // Tarrelina without him. After her death, the texts and talk come from here and the status from
  // her table.
  rollTextLone: () => tell('You roll around in the frost.', 'He does not sniff.'),
  rollStatus: status({
    tavrin: 'There is frost in your hair.',
    alone: 'You smell like the road. They would have to sniff you again.',
  }),

  // To a neighbor, whom both trust but haven't been petted by yet.
  neighborStatus1: status({
    tavrin: 'They take us for a neighbor. It is almost touching.',
    alone: 'They take you for a neighbor. Neighbors may pet them. Both of them.',
  }),
  neighborStatus2: status({
    tavrin: 'Two tails, two tempos.',
    alone: 'Two tails drum inside the cloaks. They like the new neighbor.',
  }),
  neighborStatus3: status({
    tavrin: 'They would fetch us soup, if they had a hand free.',
    alone: 'They tell each other how you smell, just because they like it.',
  }),

  resmellText1: tell(
    'You let them sniff you.',
    'You still smell like a stranger. Something from around here would help.',
  ),
  resmellText2: tell('You let them sniff you.', 'Fog! Road! You must live around here. Now you may pet them.'),
  resmellText3: tell('You let them sniff you.', 'You smell as good as before. They make sure.'),
  resmellTextFetch: tell('You let them sniff you.', 'All they can smell is spanner.'),
  resmellTextLone: tell('You hold out your hand.', 'He sniffs it. It smells like her.'),
  smellTalk1: says('No one we know, dear.'),
  smellTalk2: says("That's our road, dear!"),
  smellTalk3: says('Our neighbor! Again!'),

  susText: tell('You reach out.', 'Two noses stop your hand. It smells like a stranger.'),
  petText: tell('You pet Tarrak.', 'He sighs. She counts the pats.'),
  petTextLone: tell('You pet him.', 'He does not notice.'),
  petTalk1: says('That hand is a stranger!'),
  petTalk2: says("Oh! That's the spot, dear!"),
  petTalk3: says("That's my wife you're touching!"),
  petTalk4: says('Is it nice, dear?'),
  petTalk5: says('One more, and then work.'),
  /** Glad or sad, it's all he says then. */
  otherPet: ['<14>{#p/basic}{~}\u0000*sniff*'],
  petNeedStatus: status({
    tavrin: 'You have done one. Do the other.',
    alone: "Tarrak has been petted. Tarrelina hasn't.",
  }),
  petStatus: status({
    tavrin: 'They trust you. That is the moment.',
    alone: 'They still hold the axe. Neither of them remembers what for.',
  }),

  flirtText: tell('You say he has a noble nose.'),
  flirtTextLone: tell('You begin to say something.', 'He holds his cloak shut.'),
  flirtTalk1: says("I'm a married dog!"),
  flirtTalk2: says('Did you hear that, dear?'),
  flirtTalk3: says("She's a married dog!"),
  flirtTalk4: says("I've been saying so for years."),

  fetchText: tell('You throw the spanner.', 'It comes back with a dog at each end. They took the axe along.'),
  // Despite its key, this also covers a throw while more than one opponent is alive. The count is
  // taken at the moment of the call, since it drops during the fight. With two alive, the second
  // page is "Neither of them watches it go. They look at you."; with one, it is "It lies where it
  // fell." Only the number counts, not who is alive, so any other living opponent would bring up
  // the first line as well.
  fetchTextLone: () =>
    tell(
      'You throw the spanner.',
      battler.alive.length > 1 ? 'Neither of them watches it go. They look at you.' : 'It lies where it fell.',
    ),
  fetchTalk: says("I've got it!"),
  fetchTalkX: says('Petted, and now this!'),
  fetchStatus: ["<32>{#p/story}* They'd let you pass now. They'd rather you threw the spanner again."],
  fetchStatusX: ['<32>{#p/story}* They have been petted, and they got to fetch. What a shift.'],

  /** When one of them has been hit. Tarrelina answers. */
  hitTalk1: says('Was that a hello, dear?'),
  hitTalk2: says('Stay behind me, honey!'),
  hitTalk3: says('Watch the cloaks!'),
  /** By a human whom they took for a neighbor. */
  petTalk1x: says("Ow! We'd just met!"),

  randTalk1: chat('Do you smell that, dear?', 'What is that smell, dear?'),
  randTalk2: chat('You take the left side, honey.', 'Stay on my side, honey.'),
  randTalk3: chat('It smells like supper.', 'It smells like a lot of people.'),
  randTalk4: chat('Is my cloak on straight?', 'None of them are here.'),
  loneTalk1: says('She did the left side.'),
  loneTalk2: says("I can't smell her."),
  loneTalk3: says('Is my cloak on straight? Dear?'),
  /** When Tarrelina is left. */
  loneStatus: status({
    tavrin: 'Half a duet. She is off key.',
    alone: 'The axe is gone, like him. No word and no MERCY reaches her.',
  }),
  loneStatus2: status({
    tavrin: 'She still leaves room for him. It is a waste of road.',
    alone: 'Tarrelina keeps to her side of the road. Nobody takes the other.',
  }),
  loneStatus3: status({
    tavrin: 'She is listening for somebody. We are louder.',
    alone: 'Tarrelina sniffs the air, and turns to tell him what it is.',
  }),
};

/** Tarrelina, a guard who trusts two noses, hers and her husband's. */
export const tarrelina = {
  name: '* Tarrelina',
  act_check: status({
    tavrin: 'She stands behind him. Or he before her. It will not matter.',
    alone: 'TARRELINA - ATK 12 DEF 4\n* Trusts her nose. Also his.',
  }),
  act_check2: ['<32>{#p/story}* TARRELINA - ATK 12 DEF 4\n* Guards nothing but you.'],
  act_check3: ['<32>{#p/story}* TARRELINA - ATK 12 DEF 4\n* Would have you over for supper.'],
  act_check4: ['<32>{#p/story}* TARRELINA - ATK 12 DEF 4\n* Wears the finest cloak on the road. You said it.'],
  act_check5: ['<32>{#p/story}* TARRELINA - ATK 12 DEF 4\n* Smells that he is hurt.'],

  // For when Tarrelina is the one left. Her table has no rollText, rollStatus or neighborStatus,
  // because those describe both dogs and stand under tarrak. Only the lone variants exist twice,
  // since each survivor takes it differently.
  rollTextLone: () => tell('You roll around in the frost.', 'She knows what is under it.'),
  resmellTalkLone: says('I know that smell.'),
  resmellTextLone: tell('You hold out your hand.', 'It smells like him.'),
  smellTalk1: says('And it needs a bath.'),
  smellTalk2: says("That's our neighbor!"),
  smellTalk3: says('With cold ears, poor thing.'),

  petText: tell('You pet Tarrelina.', 'Her tail drums inside the cloak.'),
  petTextLone: tell('You reach out.', 'She growls until your hand is gone.'),
  petTalk1: says("That's my husband you're touching!"),
  petTalk2: says("I'm waiting, dear."),
  petTalk3: says("That hand isn't from here!"),
  petTalk4: says('Very nice. Behind the ears, please.'),
  petTalk5: says('He says that every time.'),
  otherPet: ['<14>{#p/basic}{~}\u0000*wag, wag*'],
  petNeedStatus: status({
    tavrin: 'He is waiting, too. They are like that.',
    alone: "Tarrelina has been petted. Tarrak says he doesn't mind.",
  }),

  flirtText: tell('You say her cloak is the finest on the road.'),
  flirtTextLone: tell('You begin to say something.', 'She does not hear words now.'),
  flirtTalk1: says('He is. I was there.'),
  flirtTalk2: says("I've smelled it, dear."),
  flirtTalk3: says('I can speak, dear.'),
  flirtTalk4: says('You never said a word!'),

  // Unlike Tarrak's entry with the same key, this one doesn't count who is alive: with two alive
  // it would still say that she steps on it. The line for a pair that ignores the spanner can only
  // be had from his table.
  fetchTextLone: () => tell('You throw the spanner.', 'She steps on it.'),
  fetchTalk: says("WE'VE got it, dear!"),
  fetchTalkX: says('We should work more often!'),

  hitTalk1: says("It didn't smell like one, dear."),
  hitTalk2: says('You stay behind ME!'),
  hitTalk3: says('Watch the husband!'),

  randTalk1: chat("It's the fog, dear. Again.", 'Dust, dear. Old dust.'),
  randTalk2: chat('And you the right. As always.', 'I always am.'),
  randTalk3: chat("We've never missed one.", "I can't find one alive."),
  randTalk4: chat('It never was, dear.', 'Hold the axe higher.'),
  loneTalk1: says('He held the other end.'),
  loneTalk2: says('Stand where he stood.'),
  loneTalk3: says('You smell like him now.'),
  loneTalk4: says('He counted our steps. I never had to.'),
  /** When Tarrak is left. */
  loneStatus: status({
    tavrin: 'He has stopped playing. Finish it.',
    alone: 'Tarrak holds his end of the axe. No word and no MERCY reaches him.',
  }),
  loneStatus2: status({
    tavrin: 'He looks at the wrong end of the axe.',
    alone: 'The axe is too long for one. Tarrak never noticed.',
  }),
  loneStatus3: status({
    tavrin: 'He is waiting for his cue. She gave it.',
    alone: 'Tarrak stops after every step, so that she can catch up.',
  }),
};

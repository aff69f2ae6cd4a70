/*
 * Supplies the texts for a fight with a dog whose neck grows stage by stage. Entries are either
 * ready values, fixed when the module loads, or functions to be called at the moment the text is
 * wanted. The long stages are functions because they go through inTurn, which reads the opponent's
 * affection from the running battle and picks one line by it. Nothing here changes that number, so
 * the caller decides which line appears by raising it before or after asking. A line inserted into
 * or taken out of an inTurn list shifts which act meets which line.
 */
import { status } from '#content/common/text/opponents/company';
import { battler } from '#framework';

const barks = (bark: string) => [`<14>{#p/basic}{~}${bark}`];
/**
 * Turns each argument into an entry of its own and puts the "* " in front, so texts passed in must
 * not bring one along. Two arguments would give two entries; inTurn passes exactly one.
 */
const tell = (...lines: string[]) => lines.map(line => `<32>{#p/story}* ${line}`);

/** Where a step of affection takes several acts, each has a line of its own. */
const inTurn = (...lines: string[]) => {
  // Reads the first opponent's affection; with nobody in that slot, or no mercymod set, it counts
  // as 0 and the first line is taken. Every 50 points move one line on, and the remainder wraps
  // around at the end: with four lines, 50, 100 and 150 give the second, third and fourth, and 200
  // gives the first again. Rounding makes the change fall halfway, so 74 still counts as one step
  // and 75 as two. Affection must not be negative and the list not empty, or the index would point
  // at no line.
  const affection = battler.volatile[0]?.vars.mercymod ?? 0;
  return tell(lines[Math.round(affection / 50) % lines.length]);
};

/** Lesserdog, a small guard whose neck grows with every kindness, up to the dome and down again on the other side. */
export const lesserdog = {
  name: '* Lesserdog',
  act_check: status({
    tavrin: 'A bucket with a dog in it. Mind the swords.',
    alone: 'LESSERDOG - ATK 12 DEF 0\n* Its neck grows when somebody is nice.',
  }),
  act_check2: ['<32>{#p/story}* LESSERDOG - ATK 12 DEF 0\n* Has no neck at all now.'],
  act_check3: ['<32>{#p/story}* LESSERDOG - ATK 12 DEF 0\n* Has never seen the road from up here.'],
  act_check4: ['<32>{#p/story}* LESSERDOG - ATK 12 DEF 0\n* Blushes under the bucket.'],
  act_check5: ['<32>{#p/story}* LESSERDOG - ATK 12 DEF 0\n* Guards the road, the sky and the road.'],
  act_flirt: ['<32>{#p/human}* (You say the bucket suits it.)', '<32>{#p/story}* The bucket rises, to be seen better.'],
  act_handshake: [
    '<32>{#p/human}* (You shake its paw.)',
    '<32>{#p/story}* It gives you the other one, too. And more neck.',
  ],
  act_tickle: [
    '<32>{#p/human}* (You tickle it under the bucket.)',
    '<32>{#p/story}* It laughs in barks. The neck grows with each one.',
  ],
  act_inquire: [
    '<32>{#p/human}* (You ask how the shift was.)',
    '<32>{#p/story}* Nobody ever asked. It needs more neck for the answer.',
  ],

  status0: status({
    tavrin: 'A very small guard. This will be a short piece.',
    alone: 'A small dog bars the road. It wears a bucket and looks at your hands.',
  }),
  status1: status({
    tavrin: 'It wags. Nobody has told it about us.',
    alone: 'Lesserdog sits as tall as it can. It could be taller.',
  }),
  status2: status({
    tavrin: 'It wears a bucket. We have seen crowns that did less.',
    alone: 'The tail wags. The rest of the dog is on duty.',
  }),
  status3: status({
    tavrin: 'It sits. Nobody has told it to.',
    alone: 'Lesserdog puts its head where a hand might be.',
  }),
  status4: status({
    tavrin: 'Something rattles in the bucket. The guard.',
    alone: 'It smells like bucket.',
  }),
  // One to four kind acts.
  status5: () =>
    inTurn(
      // After the fourth it lets everybody pass.
      'Lesserdog is so tall now that you could walk right under it.',
      "Lesserdog's neck is longer. Lesserdog hopes you noticed.",
      'The tail has lost count and wags on.',
      'The neck holds still and waits for the next one.',
    ),
  // With three lines the remainder is taken by 3, so a stage need not open with the line written
  // first: at 250 it is 5 % 3 = 2, the third line, at 300 the first and at 350 the second.
  status6: () =>
    inTurn(
      'Lesserdog looks down at you, kindly.',
      "You'd have to pet it on tiptoe now. It's happy to wait.",
      'It could look over any fence now. There are none.',
    ),
  // The head has left the picture.
  status7: () =>
    inTurn(
      "You're fighting a neck.",
      'Far up, someone is having a very good day.',
      'A little frost falls from above. Then a bark.',
    ),
  status8: () =>
    inTurn(
      'It goes up here and comes down there. All one dog.',
      'Lesserdog has met its own neck. They get along.',
      'The road is guarded from both sides.',
      'Two ends of a dog look at each other, and then at you.',
    ),
  // Has a single line, so affection plays no part. It is still a function like its neighbours from
  // status5 to status13, and can be called in the same way.
  status9: () => tell('The head has passed its own feet, and said hello.'),
  status10: () =>
    inTurn(
      "There's more dog than road.",
      'Somewhere below, the bucket knocks on something.',
      'You try to remember how this began. With a hand.',
    ),
  // Two lines simply alternate: an even number of steps gives the first, an odd one the second. At
  // 850 that is 17 % 2 = 1, the second line.
  status11: () => inTurn('The head looks for a way under the road.', 'The dog continues below. Please hold.'),
  status12: () => inTurn('Warm air comes from underneath. It pants.', 'The tail is a blur, and humming.'),
  status13: () => inTurn('The dog is complete.', "Nothing else fits in the picture. It's all dog."),
  // After a turn without a kind act: before it lets anybody pass, and from then on.
  pauseStatus1: tell("The tail says it's too early for MERCY. Lesserdog isn't tall enough yet."),
  pauseStatus2: tell('If your arm is tired, Lesserdog will gladly come down a bit.'),
  pauseStatus3: tell('Lesserdog has stopped growing. It looks at your hand.'),
  passStatus1: tell('You could walk on now. Lesserdog hopes for one more pat first.'),
  passStatus2: tell('Lesserdog has checked the road for you. All clear.'),
  statusX: ['<32>{#p/story}* It trusts you.'],
  hurtStatus: status({
    tavrin: 'It has pulled in its neck. One more.',
    alone: 'Lesserdog keeps its neck in now. It had looked forward to the view.',
  }),

  // The petText entries are functions throughout, even where the text is fixed, so a caller can
  // treat the whole row alike. Turning one into a plain list would break a call to it.
  petText1: () => ['<32>{#p/human}* (You pet the dog.)', '<32>{#p/story}* Its neck grows by the width of your hand.'],
  petText2: () => [
    '<32>{#p/human}* (You pet the dog.)',
    "<32>{#p/story}* Its neck grows again. So that's how it works.",
  ],
  petText3: () => ['<32>{#p/human}* (You pet it.)', '<32>{#p/story}* Lesserdog can see your collar from above.'],
  petText4: () => [
    '<32>{#p/human}* (You reach up and pet it.)',
    "<32>{#p/story}* It forgets the road for a moment. There's so much else to see.",
  ],
  petText5: () => [
    '<32>{#p/human}* (You stand on your toes.)',
    '<32>{#p/story}* You reach the chin. The chin is delighted.',
  ],
  petText6: () => [
    '<32>{#p/human}* (You jump and pet it.)',
    '<32>{#p/story}* The neck jumps, too. You land. It stays.',
  ],
  petText7: () => [
    '<32>{#p/human}* (You pet what you can reach.)',
    '<32>{#p/story}* A happy shiver runs up the neck. It takes a while to arrive.',
  ],
  petText8: () => ['<32>{#p/human}* (You pet the neck.)', '<32>{#p/story}* The bucket has gone into the fog.'],
  petText9: () => ['<32>{#p/human}* (You pet the neck.)', '<32>{#p/story}* The head is above the weather now.'],
  petText10: () => [
    '<32>{#p/human}* (You pet the neck.)',
    '<32>{#p/story}* High up, a bucket goes "clonk." That was the dome.',
  ],
  petText11: () => [
    '<32>{#p/human}* (You pet the neck.)',
    "<32>{#p/story}* There's no way past the dome. The neck turns around.",
  ],
  petText12: () => [
    '<32>{#p/human}* (You pet the neck.)',
    '<32>{#p/story}* A bucket comes down out of the fog, upside down.',
  ],
  petText13: () => [
    '<32>{#p/human}* (You pet the neck.)',
    '<32>{#p/story}* There is a dog in the bucket. It is this dog.',
  ],
  // The player's act stays the same and only the answer varies. inTurn returns a list with one
  // entry, and the spread keeps the result a flat list of two strings instead of a list within a
  // list. At 700 the answer is 14 % 5 = 4, the last one.
  petText14: () => [
    '<32>{#p/human}* (You pet both ends.)',
    ...inTurn(
      'They sniff each other, and are pleased.',
      'The upper end drools on the lower one.',
      'It barks at itself, and is answered.',
      'You need both hands now. It has planned for that.',
      'Each end thinks the other one was petted more.',
    ),
  ],
  petText15: () => [
    '<32>{#p/human}* (You keep petting.)',
    ...inTurn(
      'The head comes lower, with its tongue out.',
      'It passes your face and licks it on the way.',
      'A robot goes by, looks, and takes another road.',
      'The neck hums when you pluck it.',
      'You meet the ear you petted at the start.',
    ),
  ],
  petText16: () => [
    '<32>{#p/human}* (You pet the dog.)',
    ...inTurn(
      'It keeps heading down. It has a plan, or a smell.',
      'Your hand is warm. So is half the road.',
      'This stretch of neck is new here. You introduce yourself.',
      'You could hang laundry on it.',
    ),
  ],
  petText17: () => [
    '<32>{#p/human}* (You pet the dog.)',
    '<32>{#p/story}* The head has found a way through the floor.',
  ],
  petText18: () => [
    '<32>{#p/human}* (You pet what is here.)',
    ...inTurn(
      'Below, something barks at a lower floor.',
      'The neck runs past you like a train.',
      'You wave at it. It takes some time to wave back.',
    ),
  ],
  petText19: () => [
    '<32>{#p/human}* (You pet the dog.)',
    '<32>{#p/story}* No more neck comes. Lesserdog is as long as it has ever wanted to be.',
  ],
  // Once affection no longer changes, the same one of these two lines comes back at every call,
  // since nothing but that number moves the choice.
  petText20: () => [
    '<32>{#p/human}* (You pet the dog.)',
    ...inTurn("It's perfect. There's nothing left to pet into it.", 'All it does now is wag. So would you.'),
  ],

  petTalk1: barks('Arf!'),
  petTalk2: barks('Woof.'),
  petTalk3: barks('Arf? Arf.'),
  petTalk4: barks('\u0000*pant pant*'),
  petTalk5: barks('Arf, arf!'),
  petTalk6: barks('ARF!'),
  petTalk7: barks('(arf!)'),
  petTalk8: barks('(...arf.)'),
  petTalk9: barks('(...)'),
  petTalk10: barks('\u0000*clonk*'),
  petTalk11: barks('(...arf?)'),
  petTalk12: barks('!frA'),

  // This one has to be called, while fetchTalk and fetchStatus beside it are ready values to be
  // read.
  fetch: () => [
    '<32>{#p/human}* (You throw the spanner.)',
    '<32>{#p/story}* The head fetches it. The feet stay where they are.',
  ],
  fetchTalk: barks('Mmf! Mmf!'),
  fetchStatus: ['<32>{#p/story}* It waits for the next throw.'],
};

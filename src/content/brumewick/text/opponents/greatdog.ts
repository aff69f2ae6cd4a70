import { status } from '#content/common/text/opponents/company';

/** Greatdog, the largest guard, who would like to be the smallest. */
export const greatdog = {
  name: '* Greatdog',
  act_check: status({
    tavrin: 'A great deal of dog. It wants to be called. Do not.',
    alone: 'GREATDOG - ATK 12 DEF 4\n* Wants to be called, petted and played with. In that order.',
  }),
  act_check2: ['<32>{#p/story}* GREATDOG - ATK 12 DEF 4\n* Has come closer, in case you forgot it.'],
  act_check3: ['<32>{#p/story}* GREATDOG - ATK 12 DEF 4\n* Has had everything. Would take seconds.'],
  act_flirt: [
    '<32>{#p/human}* (You say it has lost weight.)',
    "<32>{#p/story}* It thanks you with every pound that's left.",
  ],

  status1: status({
    tavrin: 'It fills the road. We could go through it.',
    alone: 'A dog the size of a hill waits to be called.',
  }),
  status2: status({
    tavrin: 'The thimble on its head is a helmet. Evidently.',
    alone: "Greatdog makes itself small. There's only so much it can do.",
  }),
  status3: status({
    tavrin: 'It looks at your hands. So do we.',
    alone: 'The tail knocks on the road. Somebody far away says "Come in."',
  }),
  closeStatus: status({
    tavrin: 'Now it is near. Now would be easy.',
    alone: 'Greatdog has put its nose where your hand is.',
  }),
  ignoreStatus1: status({ alone: 'Greatdog has come closer by itself, in case you have a hand free.' }),
  ignoreStatus1b: status({ alone: 'Greatdog breathes on your hand, to warm it up. One pat would do.' }),
  ignoreStatus2: status({ alone: 'Greatdog is all there is to see, and all of it hopes.' }),
  // The third time it goes.
  ignoreStatus2b: status({ alone: 'If nobody pets it now, Greatdog will go home. It would rather stay.' }),
  petStatus1: status({
    tavrin: 'It wants to bounce. The road does not.',
    alone: 'Greatdog is awake now, every hill of it. It wants to play.',
  }),
  petStatus1b: status({
    tavrin: 'It wants to play. So did we, once.',
    alone: "Greatdog is sitting on a ball of frozen fog. It hopes you'll ask to play.",
  }),
  petStatus1c: status({
    tavrin: 'It will not sit still. Somebody should throw something.',
    alone: "Greatdog can hardly sit still, and the road feels it. It's time to play.",
  }),
  petStatus2: status({
    tavrin: 'It is out of breath. So were the others.',
    alone: 'Greatdog pants. After a game it likes to be petted.',
  }),
  petStatus2b: status({
    tavrin: 'It does not guard its throat. It trusts us.',
    alone: "Greatdog looks at your hand. It's a small hand for so much dog.",
  }),
  petStatus3: status({
    tavrin: 'You are under a dog. This is not dignified.',
    alone: 'Greatdog is sitting on you. One more pat, and it would get up.',
  }),
  petStatus3b: status({
    tavrin: 'You are still breathing. Barely.',
    alone: "You can't see the road anymore, just dog. A pat would move it.",
  }),
  petStatus4: status({
    tavrin: 'It smiles. Get it over with.',
    alone: 'Greatdog has everything it wanted. It looks for you, to say thank you.',
  }),
  petStatus4b: status({
    tavrin: 'It would let us go. How generous.',
    alone: "Greatdog's day is complete. It would let you go now.",
  }),
  hurtStatus: status({
    tavrin: 'It has stopped asking. One more.',
    alone: 'Greatdog has never wanted so much to be small.',
  }),

  beckonText: ['<32>{#p/human}* (You call the dog.)', '<32>{#p/story}* It comes. It was already packed.'],
  closeText: [
    '<32>{#p/human}* (You call the dog.)',
    "<32>{#p/story}* It's already here. It comes a bit closer, to be sure.",
  ],
  waitText: ['<32>{#p/story}* Greatdog waits for a pat. It waits a little closer.'],
  // Asked to let the player go: before the game, after it, and from below.
  mercyText1: ['<32>{#p/story}* Greatdog thinks MERCY is a game. It would love to play it.'],
  mercyText2: ["<32>{#p/story}* Greatdog doesn't know MERCY. It shows you where to pet it instead."],
  mercyText3: ['<32>{#p/story}* Greatdog would let you go. It would have to get off you first.'],
  doneText: [
    '<32>{#p/story}* Nobody is petting Greatdog. Its tiny helmet feels heavy.',
    '<32>{#p/story}* It will go home the long way, in case somebody calls.',
  ],
  petText0: ['<32>{#p/human}* (You reach out.)', "<32>{#p/story}* It's too far away. Call it first."],
  petText1: [
    '<32>{#p/human}* (You pet the dog.)',
    '<32>{#p/story}* It has waited all day for that. Now it wants to play.',
  ],
  petText2: ['<32>{#p/human}* (You reach out.)', '<32>{#p/story}* It has no time to be petted. It wants to play!'],
  petText3: [
    '<32>{#p/human}* (You pet the dog.)',
    '<32>{#p/story}* It climbs into your lap. Your lap was not made for this. You can hardly move.',
  ],
  petText4: [
    '<32>{#p/human}* (You pet the dog, from below.)',
    '<32>{#p/story}* It sighs and gets off you. It has never been a lap dog for so long.',
  ],
  petText5: ['<32>{#p/human}* (You pet the dog.)', "<32>{#p/story}* There's always a spot that hasn't had its turn."],
  playText1: [
    '<32>{#p/human}* (You throw a ball of frozen fog.)',
    "<32>{#p/story}* It doesn't know you well enough to fetch that. Pet it first.",
  ],
  playText2: [
    '<32>{#p/human}* (You throw a ball of frozen fog.)',
    '<32>{#p/story}* It brings back the ball, a fence and a sign.',
  ],
  playText3: [
    '<32>{#p/human}* (You throw a ball of frozen fog.)',
    '<32>{#p/story}* It lets the ball roll. It would rather be petted.',
  ],
  playText4: [
    '<32>{#p/human}* (You throw a ball of frozen fog.)',
    '<32>{#p/story}* It fetches that, too, to be polite. It liked the spanner better.',
  ],

  fetch: status({
    tavrin: 'You threw our spanner. The dog has eaten it. Well done.',
    alone: 'You throw the spanner. The hill gets up and brings it back!',
  }),
  fetchStatus: ['<32>{#p/story}* Greatdog has put the spanner on your foot, and then itself.'],
  fetchStatus2: ['<32>{#p/story}* Greatdog looks from your hand to the spanner, and back.'],
};

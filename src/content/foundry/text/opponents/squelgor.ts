// Squelgor is tall and sorry about it. It hides as the smallest thing it knows, and nobody has ever sat down with it.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/** The tall one while it hopes to pass for small. Until it is touched, nothing gives it away but the smell of lime. */
export const squelmock = {
  name: '* Squelmock',
  act_check: [
    '<32>{#p/story}* SQUELMOCK - ATK 6 DEF 4\n* Smells of lime. Seems to be crouching.',
    '<32>{#p/story}* One touch, and you would know.',
  ],
  act_imitate: ['<32>{#p/human}* (You pat it. It goes on, and on, and on.)'],
  act_slap: ['<32>{#p/human}* (You slap it.)', '<32>{#p/story}* Something much farther up says: ow.'],
  act_flirt: [
    '<32>{#p/human}* (You praise its dainty size.)',
    '<32>{#p/story}* It giggles. It takes a while to reach the top.',
  ],
  smalTalk: ['<11>{#p/basic}{~}Wibble? Is that right?'],
  status1: status({
    tavrin: 'A small jelly. It is afraid of you. They all are.',
    bimm: "It's so little! Hello, little one!",
    hushed: "It's really little. Can we just wave?",
    alone: 'A very small jelly looks up at you.',
  }),
  fakeStatus1: status({
    tavrin: 'It is holding its breath. We could wait.',
    alone: 'The small jelly holds its breath and checks if you are looking.',
  }),
  fakeStatus2: status({
    tavrin: 'It smells of lime. Who washes in lime?',
    alone: 'It smells like lime.',
  }),
  fakeStatus3: status({
    tavrin: 'It keeps still. It is working hard at it.',
    alone: 'The small jelly tries to look even smaller.',
  }),
  fakeStatus4: status({
    tavrin: 'Touch it. Hard, for all I care.',
    alone: 'The small jelly would like a pat, and would never ask.',
  }),
};

/**
 * Entries come in two forms. Plain arrays carry the whole markup in each string, while strings
 * handed to `status` start bare, and only a line after a break brings its own "* ", as `act_check`
 * shows under `alone`. Keep that difference when moving a line from one form to the other. The
 * `alone` key is in each `status` call here; `bimm` and `hushed` are left out of several. The
 * figures ATK 8 DEF 4 are typed out in all four checks, so a change to one has to be made in the
 * others. Replies once it sits have keys of their own, such as `act_flirtSitting`.
 */
export const squelgor = {
  name: '* Squelgor',
  act_check: status({
    tavrin: 'So much lime, and it is sorry about all of it.',
    alone: 'SQUELGOR - ATK 8 DEF 4\n* Would love to sit down, if anybody else did.',
  }),
  act_check2: ['<32>{#p/story}* SQUELGOR - ATK 8 DEF 4\n* It would only take a push.'],
  act_check3: ['<32>{#p/story}* SQUELGOR - ATK 8 DEF 4\n* As tall as everybody else, sitting down.'],
  act_check4: ['<32>{#p/story}* SQUELGOR - ATK 8 DEF 4\n* Stands up straight, for the first time.'],
  act_handshake: [
    '<32>{#p/human}* (You shake hands with a slab. Some of it comes along.)',
    "<32>{#p/story}* You're both sticky now. It asks if that counts as friends.",
  ],
  act_sit: [
    '<32>{#p/human}* (You sit down on the floor.)',
    '<32>{#p/story}* Squelgor looks down. Then it folds up, slab by slab, and sits beside you.',
  ],
  act_sitAgain: [
    '<32>{#p/human}* (You sit a little closer.)',
    "<32>{#p/story}* That's its sticky side. It has no other. It says sorry.",
  ],
  act_flirt: ['<32>{#p/human}* (You say the view must be lovely up there.)'],
  act_flirtSitting: ['<32>{#p/human}* (You say that its top looks lovely from down here.)'],
  act_toppleSitting: [
    '<32>{#p/human}* (You push it.)',
    '<32>{#p/story}* It makes more room for you. There was plenty.',
  ],
  act_topple1: [
    '<32>{#p/human}* (You push it.)',
    '<32>{#p/story}* It sways to the wall and back. It apologizes to the wall.',
  ],
  act_topple2: [
    '<32>{#p/human}* (You push it.)',
    '<32>{#p/story}* It comes down slab by slab. The cherry lands on top.',
  ],
  idleTalk1: ["<11>{#p/basic}{~}Sorry! There's more of me."],
  idleTalk2: ['<11>{#p/basic}{~}Can you see past me? Sorry!'],
  idleTalk3: ['<11>{#p/basic}{~}Watch the slabs! Sorry!'],
  idleTalk4: ['<11>{#p/basic}{~}I used to be small. For a day.'],
  sitTalk1: ["<11>{#p/basic}{~}So that's what a face looks like!"],
  sitTalk2: ['<11>{#p/basic}{~}Is there room for you? Good!'],
  sexyChat: ['<11>{#p/basic}{~}You can see the top from there?'],
  status1: status({
    tavrin: 'A great deal of lime, and all of it in our way.',
    bimm: "Whoa! It's a TOWER! Is it lime all the way up?",
    hushed: "It's so tall. It looks sorry about it.",
    alone: 'A tower of lime jelly is sorry to be in your way.',
  }),
  randStatus1: status({
    tavrin: 'It looks down on us, and says sorry for that.',
    alone: 'Squelgor is too tall to talk to. It would be easier if everybody sat down.',
  }),
  randStatus2: status({
    tavrin: 'It wobbles. So does its apology.',
    bimm: 'Can it see Brumewick from up there? Hi, everybody!',
    hushed: 'Can it see Brumewick from up there? Can it see my house?',
    alone: 'The cherry bumps against the string of lights. Each light gets an apology.',
  }),
  randStatus3: status({
    tavrin: 'There is room on the floor. For part of it.',
    alone: "There's room on the floor beside you. Squelgor has noticed it, too.",
  }),
  randStatus4: status({
    tavrin: 'Lime. Everywhere, lime.',
    alone: 'It smells like lime, all the way up.',
  }),
  // Once somebody has sat down with it.
  sitStatus1: status({
    tavrin: 'It has sat down for us. It should not have.',
    bimm: "It's sitting! Now we're all the same size!",
    hushed: "It's sitting with us. We can let it rest.",
    alone: "Squelgor sits, and isn't in anybody's way. You could leave it in peace.",
  }),
  sitStatus2: status({
    tavrin: 'It looks at your face. It ought to look at your hands.',
    alone: 'Down here, Squelgor can see your face. It had been wondering.',
  }),
  hurtStatus: status({
    tavrin: 'It leans. Lean on it.',
    bimm: "It's leaning. We could hold it up, right?",
    alone: 'Squelgor leans to one side. It says sorry to that side.',
  }),
  epiphany: epiphany(
    'May I go? Sorry.',
    {
      bully: 'Ducking! Sorry!',
      flirt: 'Up here, too?',
      befriend: "I'd like that. Sorry.",
      hug: 'Both arms? Wow.',
    },
    'Sorry...',
    'It was under me.',
  ),
};

// The mouse has forgotten that it is one. It takes itself for a lion, and holds up the face of one.
import { isTavrinAlong } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';

/**
 * The numbered acts follow the mouse's way back to itself: act_direct and act_direct2 still speak
 * to a lion, act_direct3 gets its answer from Mouse, and the act_disown row goes from rustling
 * paper to a mask on loan. Status texts built with status() carry one wording for Tavrin's company
 * and one for being alone, so a change of meaning has to be made in both. The two genoStatus texts
 * are in Tavrin's voice alone and have no such second wording. act_flirt holds just the player's
 * half; the mouse's side of it is in flirtTalk and flirtTalk2.
 */
export const mouse = {
  name: '* Mouse',
  // Asks about Tavrin at the moment of the check, which is why this is a function: a plain list
  // would settle the answer once, when the module loads, and keep it even if Tavrin came or went
  // later. Either way the result is a list with one string, but in Tavrin's voice it leaves out
  // ATK and DEF altogether. Those figures are typed by hand into the other string here and into
  // act_check2, act_check3 and act_check4, so a change to them has to be made in four places to
  // keep the checks in agreement.
  act_check: () =>
    isTavrinAlong()
      ? ['<32>{#p/tavrin2}* A mouse that thinks it is a king. I know the type.']
      : ["<32>{#p/story}* MOUSE - ATK 9 DEF 3\n* Has forgotten who it is. It's in the name."],
  act_check2: ["<32>{#p/story}* MOUSE - ATK 9 DEF 3\n* Lions don't cry. This one is having doubts."],
  act_check3: ['<32>{#p/story}* MOUSE - ATK 9 DEF 3\n* Itself again, all the way up to the ears.'],
  act_check4: ["<32>{#p/story}* MOUSE - ATK 9 DEF 3\n* Asks if you've met its ears."],

  // Two questions, and then one more.
  act_direct: [
    "<32>{#p/human}* (You ask: who's afraid of cats?)",
    "<32>{#p/story}* The lion knows the answer. It wishes it didn't.",
  ],
  act_direct2: [
    "<32>{#p/human}* (You ask: what's yellow and full of holes?)",
    '<32>{#p/story}* Cheese, says a very small voice. The lion wonders whose that was.',
  ],
  act_direct3: [
    "<32>{#p/human}* (You ask: who's the bravest one here?)",
    "<32>{#p/story}* Mouse says it is. It doesn't even have to roar.",
  ],
  act_disown: [
    '<32>{#p/human}* (You pluck at the mane. It rustles.)',
    '<32>{#p/story}* Paper. The lion roars until it has forgotten that.',
  ],
  act_disown2: [
    '<32>{#p/human}* (You pull the mane aside.)',
    "<32>{#p/story}* Behind it there's a paper plate, and somebody who'd rather not be seen.",
  ],
  act_disown3: [
    '<32>{#p/human}* (You pull at the mask.)',
    "<32>{#p/story}* Mouse says you may borrow it. You'd make a good lion.",
  ],
  act_flirt: ['<32>{#p/human}* (You praise its noble profile.)'],

  initTalk1: ['<11>{#p/basic}{~}ROAR! That was it.'],
  initTalk2: ["<11>{#p/basic}{~}I'm a lion! Ask anyone!"],
  initTalk3: ['<11>{#p/basic}{~}King of all this! Up to that tree!'],
  initTalk4: ['<11>{#p/basic}{~}Rrr! Rrreek! Rrr!'],
  remindTalk1: ['<11>{#p/basic}{~}Me! Why me?'],
  remindTalk2: ['<11>{#p/basic}{~}Lions know that, too!'],
  idleTalk1: ['<11>{#p/basic}{~}Why do I like cheese so much?'],
  idleTalk2: ['<11>{#p/basic}{~}Lions live in holes. Small ones.'],
  idleTalk3: ["<11>{#p/basic}{~}Whose tail is that? It's pink!"],
  idleTalk4: ['<11>{#p/basic}{~}Next question! Not THAT!'],
  remindTalk3: ["<11>{#p/basic}{~}I'm a MOUSE!", "<11>{~}It's so much less work!"],
  safeTalk1: ['<11>{#p/basic}{~}Squeak! It just comes out!'],
  safeTalk2: ['<11>{#p/basic}{~}The face is for parties now.'],
  disownTalk1: ["<11>{#p/basic}{~}That's my best side!"],
  flirtTalk: ["<11>{#p/basic}{~}Lions don't blush. Paper does."],
  flirtTalk2: ['<11>{#p/basic}{~}My ears! They go pink!'],

  status1: ['<32>{#p/story}* A lion steps out of the fog, lower than you expected.'],
  randStatus1: ['<32>{#p/story}* The lion roars. The fog asks it to repeat that.'],
  randStatus2: ['<32>{#p/story}* The lion has a long pink tail. You could ask it about that.'],
  randStatus3: ['<32>{#p/story}* The lion has forgotten who it is. Questions might help.'],
  randStatus4: ['<32>{#p/story}* A few simple questions, and it might remember.'],
  remindStatus: status({
    tavrin: 'You are reminding it. Of what? That it is small?',
    alone: 'The lion is thinking. Its whiskers got there first.',
  }),
  safeStatus: status({
    tavrin: 'It knows who it is. How nice for it.',
    alone: 'Mouse takes a very small step. It fits.',
  }),
  safeStatus2: status({
    tavrin: 'It was easier to look at with the mask on.',
    alone: 'Now and then Mouse says its name, to hear it.',
  }),
  disownStatus: status({
    tavrin: 'Paper. Pull harder.',
    alone: "The lion's mane rustles. The lion says all manes do.",
  }),
  hurtStatus: status({
    tavrin: 'It breathes like something small.',
    alone: "Somebody is breathing fast. It isn't the lion.",
  }),
  genoStatus: ['<32>{#p/tavrin2}* Its mane is paper. Our horns are not.'],
  genoStatus2: ['<32>{#p/tavrin2}* It is holding up its own face.'],
};

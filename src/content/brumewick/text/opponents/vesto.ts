/*
 * Holds the words of one opponent as a single object of ready-made texts and a few functions.
 * Bubble lines go through says, which puts the speaker mark on the first line of a group only, so
 * the later lines of a group name no speaker of their own. Status lines are given as a pair, one
 * with Tavrin along and one alone, and both are handed to status. Nothing here counts pets or
 * throws: the numbered keys are steps, and whoever uses the object picks the step.
 */
import { isTavrinAlong } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';

/** What Vesto says in his bubble. */
const says = (...lines: string[]) => lines.map((line, index) => `<14>${index ? '' : '{#p/basic}'}{~}${line}`);

/** Vesto, a guard who sees only what moves. A friend who keeps still must be the fog. */
export const vesto = {
  name: '* Vesto',
  act_check: status({
    tavrin: 'He sees only what moves. An easy audience.',
    alone: 'VESTO - ATK 12 DEF 1\n* Sees only what moves fast. Hold [X] to walk slowly.',
  }),
  act_check2: ['<32>{#p/story}* VESTO - ATK 12 DEF 1\n* Would like to know what that was.'],
  act_check3: ['<32>{#p/story}* VESTO - ATK 12 DEF 1\n* Never knew fog could be like this.'],
  act_check4: ['<32>{#p/story}* VESTO - ATK 12 DEF 1\n* The fog thinks he is handsome.'],
  act_check5: ['<32>{#p/story}* VESTO - ATK 12 DEF 1\n* Has seen the spanner fly. Will tell everybody.'],
  act_flirt: ['<32>{#p/human}* (You say a road has never been guarded so well.)'],
  // Has to be called to get its lines, unlike act_flirt just above, which is the array itself.
  // Each call builds a new array, with the player's act first and Vesto's answer second.
  act_cuddle: () => [
    '<32>{#p/human}* (You put both arms around him.)',
    '<32>{#p/story}* Vesto asks the fog to mind the sword.',
  ],

  status1: status({
    tavrin: 'He sees only what moves. So does everybody, in the end.',
    alone: 'A guard dog looks up and down the road. He sees only what moves.',
  }),
  normaStatus: status({
    tavrin: 'He has seen you. How very alert.',
    alone: 'Vesto is looking right at you. Keep still, and he will lose you again.',
  }),
  normaStatus2: status({
    tavrin: 'His nose points at you. Do something about it.',
    alone: "Vesto's nose follows your hands. He saw them move.",
  }),
  invisStatus: status({
    tavrin: 'He has lost you. We have not.',
    alone: 'Vesto has lost sight of you. You could pet him now.',
  }),
  invisStatus2: status({
    tavrin: 'He takes you for a post. Posts do not usually bite.',
    alone: "Vesto thinks you're a post. A post may pet him as often as it likes.",
  }),
  petStatus: status({
    tavrin: 'You are petting him. I shall wait.',
    alone: 'Vesto holds still for the fog. He would let it pass, whoever it is.',
  }),
  petStatus2: status({
    tavrin: 'He has fallen for the weather. Charming.',
    alone: 'Vesto hopes for more fog. You could just go now.',
  }),
  petStatus3: status({
    tavrin: 'Is there a point to this?',
    alone: 'It smells like wet dog and good weather. He would let you go.',
  }),

  // Vesto keeps order on the road, and says how.
  query1: says('Blue sword? Stand still!', 'Orange sword? Walk on, slowly!', 'Slowly is when you hold [X]!'),
  query2: says("There! It's running! It's a human!"),
  query3: says('Blue: stand. Orange: hold [X], walk.'),
  query4: says('Nothing moves. Good road.'),
  // A function, because the count depends on who is there when he speaks. The other queries are
  // built once, when the module loads, and a check made that early would fix the answer for the
  // whole run. With Tavrin along the result is a single entry, <14>{#p/basic}{~}Five posts. Two of
  // them are short.
  query5: () => says(isTavrinAlong() ? 'Five posts. Two of them are short.' : 'Four posts. One of them is short.'),
  sussy: status({
    tavrin: 'He saw that hand. Everybody did.',
    alone: 'You reach out, and he sees the hand move. Wait until he has lost sight of you.',
  }),
  sussyTalk: status({
    tavrin: 'He hears you. Now he looks for the mouth.',
    alone: 'He hears praise and sees your mouth move. Say it when he has lost sight of you.',
  }),

  // Only the act is told here. What Vesto says to it is kept apart in petTalk1 to petTalk14, so
  // the lines can move on while this one stays the same.
  pet: () => ['<32>{#p/human}* (You pet him. Slowly.)'],
  petTalk1: says('Someone is petting me!'),
  petTalk2: says("But there's no one here!"),
  petTalk3: says('Is that you, fog?'),
  petTalk4: says('Good fog! Left ear, please.'),
  petTalk5: says('The other ear. Be fair, fog.'),
  petTalk6: says('Nine years of fog, and now this!'),
  petTalk7: says('My leg is dancing without me!'),
  petTalk8: says("I'm on duty. Don't stop."),
  petTalk9: says('Fog, you have very warm hands.'),
  petTalk10: says('Wait. Fog has no hands.'),
  petTalk11: says('Is someone there? Say yes!'),
  petTalk12: says('No one said yes. So it IS fog!'),
  petTalk13: says("I'll write it down: good fog."),
  petTalk14: says('Good, good, good fog.'),
  flirt1: says("The fog says I'm handsome!"),
  // says runs anew on each call. With a single line the index is 0, so that line carries the
  // speaker mark.
  cuddle: () => says("These are arms! I'll be strict later."),

  // The order matters: the throw belongs to the player and comes first, then the story voice tells
  // of the catch. Vesto's own words about it are in fetchTalk, not in this array.
  fetch: () => [
    '<32>{#p/human}* (You throw the spanner.)',
    '<32>{#p/story}* It moves! Vesto has it back before it can land.',
  ],
  // Called like fetch, whose catch it speaks of, while fetchTalkX1 and fetchTalkX2 are plain
  // arrays and must not be called.
  fetchTalk: () => says('It flew! Did you see it FLY?'),
  fetchTalkX1: says('Is it time? Is it time now?'),
  fetchTalkX2: says("I see you! You're the thrower!"),
  fetchStatus: ['<32>{#p/story}* Vesto has forgotten the road. He can only think of the spanner.'],
  fetchStatus2: ["<32>{#p/story}* Vesto holds the sword like a stick. He'd give it up for another throw."],
  fetchpet: ['<32>{#p/human}* (You pet him.)', "<32>{#p/story}* This time he knows it's you."],
  fetchflirt: [
    '<32>{#p/human}* (You praise the catch.)',
    '<32>{#p/story}* He says it was nothing. Then he tells you how he did it.',
  ],
  fetchcuddle: ['<32>{#p/human}* (You hug him.)', '<32>{#p/story}* He asks if hugs can be thrown, too.'],
};

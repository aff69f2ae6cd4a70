/*
 * Holds the words for a fight with Gyrolla, which can be won over with a second antenna or robbed
 * of the first. Building and stealing choose their lines from the state of the current target,
 * read at the moment of the act. The statuses made by status() are functions too, and pick between
 * Tavrin and the narrator when called. Nothing here changes the fight: the words depend on its
 * state, and whoever runs the fight has to keep that state up to date.
 */
import { battler } from '#framework';
import { isTavrinAlong } from '../../story/run';
import { status } from './company';
import { epiphany } from './epiphany';

/** The antenna, in three steps. */
const creations = [
  [
    '<32>{#p/human}* (You bend a wire into a loop.)',
    "<32>{#p/story}* Gyrolla's song crackles. Was that somebody else?",
  ],
  ['<32>{#p/human}* (You hold it up. There is music.)'],
  [
    '<32>{#p/human}* (You hand over the antenna.)',
    '<32>{#p/story}* A second station! Gyrolla has no time for a fight now.',
  ],
];

/** Gyrolla, an astronaut whose antenna gets one station. */
export const gyrolla = {
  name: '* Gyrolla',
  // Just this first check depends on Tavrin. The three later ones are fixed and spoken by the
  // narrator, whoever walks along.
  act_check: () =>
    isTavrinAlong()
      ? ['<32>{#p/tavrin2}* It knows one song. We wrote four.']
      : ['<32>{#p/story}* GYROLLA - ATK 11 DEF 4\n* Gets one station. Knows all the words.'],
  act_check2: ['<32>{#p/story}* GYROLLA - ATK 11 DEF 4\n* Has heard a second station. Believes in a third.'],
  act_check3: ['<32>{#p/story}* GYROLLA - ATK 11 DEF 4\n* Dedicates the next one to you.'],
  act_check4: ['<32>{#p/story}* GYROLLA - ATK 11 DEF 4\n* The signal is getting weak.'],
  act_compliment: ['<32>{#p/human}* (You say you like the song.)'],
  act_flirt: ['<32>{#p/human}* (You ask for the next dance.)'],
  // The target's counter is the index of the step: 0 bends the wire, 1 holds it up, 2 hands it
  // over. A missing target or a counter not yet set counts as 0. This doesn't raise the counter,
  // and there is no entry for 3, so it has to be between 0 and 2 when the lines are asked for.
  act_create: () => creations[battler.target?.vars.create ?? 0],
  // The antenna comes off if this very target is in the list of the hurt; another Gyrolla being
  // hurt doesn't count, since the objects themselves are compared. Without a target it takes the
  // second branch, and the pull fails.
  act_steal: () =>
    battler.target && battler.hurt.includes(battler.target)
      ? [
          '<33>{#p/human}* (You take the antenna. It lets go.)',
          '<33>{#p/story}* The song stops. Something is still standing there.',
        ]
      : ['<32>{#p/human}* (You pull. Gyrolla pulls back.)'],
  status1: ['<32>{#p/story}* Gyrolla spins in and brings its own music.'],
  genoStatus: ['<32>{#p/tavrin2}* The same song. Turn it off.'],
  randStatus1: ['<32>{#p/story}* Gyrolla hums along, a little early.'],
  randStatus2: ['<32>{#p/story}* Now the weather, for a place that is not here.'],
  randStatus3: ['<32>{#p/story}* Gyrolla turns until the song is clear.'],
  randStatus4: ['<32>{#p/story}* A bit more wire, and Gyrolla might get two stations.'],
  // With the second antenna.
  tunedStatus1: ['<32>{#p/story}* Gyrolla gets two stations now. It hums, and would let you go.'],
  tunedStatus2: ['<32>{#p/story}* Two songs at once. Gyrolla sings the one in between.'],
  idleTalk1: ['<11>{#p/basic}{~}Can you hear it?'],
  idleTalk2: ['<11>{#p/basic}{~}This is the good part!'],
  idleTalk3: ['<11>{#p/basic}{~}And now, the same song!'],
  idleTalk4: ['<11>{#p/basic}{~}Kssh! Krr?'],
  idleTalk5: ['<11>{#p/basic}{~}Shh! The chorus!'],
  complimentTalk1: ['<11>{#p/basic}{~}It IS nice. Every time.'],
  complimentTalk2: ["<11>{#p/basic}{~}I'll tell the station!"],
  createTalk1: ['<11>{#p/basic}{~}Who was that?'],
  createTalk2: ['<11>{#p/basic}{~}The song moved!'],
  createStatus1: status({
    tavrin: 'You are building. Why are you building?',
    alone: 'Gyrolla holds its breath, so that the wire can hear better.',
  }),
  createTalk3: ['<11>{#p/basic}{~}They have DRUMS!'],
  createTalk4: ['<11>{#p/basic}{~}Who are all these people?'],
  createTalk5: ['<11>{#p/basic}{~}What year is it there?'],
  createStatus2: status({
    tavrin: 'Two stations. Neither of them plays us.',
    alone: 'Gyrolla listens with both sides of its head.',
  }),
  flirtTalk1: ["<11>{#p/basic}{~}It's not that kind of song."],
  flirtStatus1: ['<32>{#p/story}* Gyrolla would need another song for that.'],
  flirtTalk2: ['<11>{#p/basic}{~}For the kid with the wire!'],
  flirtStatus2: ['<32>{#p/story}* Gyrolla dances with the antenna. It leads.'],
  stealTalk1: ["<11>{#p/basic}{~}That's my EAR!"],
  stealTalk2: ["<11>{#p/basic}{~}I'm still LISTENING!"],
  justiceTalk: ['<11>{#p/basic}{~}Was that fair?'],
  hurtStatus: status({
    tavrin: 'The needle jumps. Lift it off.',
    alone: 'Gyrolla wobbles, and so does the song.',
  }),
  epiphany: epiphany(
    'Good night, all!',
    { bully: "I'm off. I'm OFF.", flirt: 'Our song!', befriend: 'You sing, too?', hug: 'You hear it, too?' },
    'Kssh...',
    'Take it. I have a song.',
  ),
};

// Gallomere, the gunner on the bridge, keeps everybody away, and has missed them ever since.
import { isKillingRoute } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';

/**
 * Each line becomes a bubble with the full set of codes, speaker included, so any of them can be
 * shown alone. disarmTalk passes three lines and gets three bubbles; the idle lines pass one and
 * still get a list, so both kinds are used in the same way.
 */
const bubble = (...lines: string[]): string[] => lines.map(line => `<11>{#p/basic}{~}${line}`);

/**
 * The letters in the idle lines go from far to near: at A the player is told to halt, at B stands
 * on his half, at C on his foot, and at D his wings are free. A line under the wrong letter would
 * contradict what the player sees. The disarm texts follow the same path: 1 is out of reach, 1b is
 * a step short, 2 takes the gun, 3 finds it already gone, and 4 is a refusal that sends the player
 * back. ATK 28 and DEF 6 are written out in all four check texts.
 */
export const gallomere = {
  name: '* Gallomere',
  act_check: status({
    tavrin: 'He has a bridge, and nothing else. We need the bridge.',
    alone: 'GALLOMERE - ATK 28 DEF 6\n* Has a big gun, and no company.',
  }),
  act_check2: ['<32>{#p/story}* GALLOMERE - ATK 28 DEF 6\n* Still stands where he was told to.'],
  act_check3: ['<32>{#p/story}* GALLOMERE - ATK 28 DEF 6\n* Both wings free. Tries them out.'],
  act_check4: ['<32>{#p/story}* GALLOMERE - ATK 28 DEF 6\n* Coughed. That was a thank you.'],

  /** What Gallomere says and what there is to see, by how near the player is. */
  idleTalkA1: bubble('Halt. Close enough.'),
  idleTalkA2: bubble('Bridge is shut. So am I.'),
  idleTalkA3: bubble('No visitors. Two years.'),
  idleTalkA4: bubble('Know each plank by name.'),
  idleTalkB1: bubble("This half's MINE."),
  idleTalkB2: bubble('Can see your face. Hm.'),
  idleTalkB3: bubble('No one ever comes this far.'),
  idleTalkC1: bubble("You're on my foot."),
  idleTalkC2: bubble("Can't aim at THIS."),
  idleTalkC3: bubble("Your shoe's untied. ...Hm."),
  idleTalkD1: bubble('Watch the gap. Nice gap.'),
  idleTalkD2: bubble("Go on, then. ...Or don't."),
  idleTalkD3: bubble("So that's what wings do."),

  /** Gallomere has heard who is coming. */
  genoTalk1: bubble('I know what you did. All of it.'),
  genoTalk2: bubble('The others ran. I have a bridge.'),
  genoTalk3: bubble('Not one more step. Please.'),

  status0: status({
    tavrin: 'One bird, one bridge. He has a gun. I have you.',
    alone: 'A rooster guards the bridge. His gun is huge and made for people far away.',
  }),
  randStatusA1: status({ alone: 'Gallomere aims at whatever is far away. What if you got closer?' }),
  randStatusA2: status({ alone: 'Gallomere always brings two cups. One has never been used.' }),
  randStatusA3: status({ alone: 'It smells like popcorn and gun oil.' }),
  randStatusA4: status({ alone: "Both of Gallomere's wings are busy with the gun. He can't even wave." }),
  travelStatus1: status({
    tavrin: 'His gun is bigger from here. So is the rest of him.',
    alone: 'Up close the gun is huge, and the eye above it looks hopeful. One more step!',
  }),
  /** The player has stayed there. */
  travelStatus1b: status({
    alone: 'You can see yourself in his one eye. The gun is almost within reach.',
  }),
  travelStatus2b: status({
    alone: "Gallomere's wings are tired. The gun is heavy. You could take it from him.",
  }),
  travelStatus2: status({
    tavrin: 'From here he cannot miss. Nor can you.',
    alone: 'You could touch the gun now. He is holding it out a little.',
  }),
  freeStatus: status({ alone: "Gallomere doesn't know where to put his wings. They always had a gun to hold." }),
  freeStatus2: status({ alone: 'Gallomere practices saying "welcome." It comes out as "hm."' }),
  // Like randStatusA1 this tells the player that the gun is meant for what is far away, so the
  // hint to go closer isn't lost when Tavrin does the talking. It is a function and must be
  // called; the status entries around it are built at load.
  genoStatus1: () => ['<32>{#p/tavrin2}* He shoots at what is far away. So do not be.'],
  // The empty way down that this plays on is also in distanceText2, where the player can't step
  // back any further.
  genoStatus2: () => ['<32>{#p/tavrin2}* A bird that cannot fly, on a bridge. Poor planning.'],
  // These are the two cups of randStatusA2, one of them never used, and of the tea that Gallomere
  // offers in the epiphany. A change to one of the three should keep the number the same.
  genoStatus3: () => ['<32>{#p/tavrin2}* There are two cups back there. Whom is he w-waiting for?'],
  hurtStatus: status({
    tavrin: 'He is nearly over the edge.',
    alone: "Gallomere coughs. That's all he says about it.",
  }),

  // The step itself is the same on every route and only what follows it differs: on a killing
  // route Gallomere stays where he is and nothing is said of his being pleased. The route is asked
  // on the call, since it can change after the module has loaded. travelText2 to travelText4 are
  // plain lists, so this is the only one of the four that has to be called.
  travelText1: () => [
    '<32>{#p/human}* (You take a step toward him.)',
    isKillingRoute()
      ? '<32>{#p/story}* Gallomere pulls out a bigger gun and stays where he is.'
      : '<32>{#p/story}* Gallomere pulls out a bigger gun. He looks pleased, somewhere under the eyepatch.',
  ],
  travelText2: [
    '<32>{#p/human}* (You take another step.)',
    "<32>{#p/story}* You're beak to nose. Now you could reach the gun.",
  ],
  travelText3: ["<32>{#p/human}* (You can't get any closer without an introduction.)"],
  travelText4: ['<32>{#p/human}* (You stand beside him. The view is good from here.)'],
  travelTalk1: bubble('What are you DOING?'),
  travelTalk2: bubble('People go the OTHER way.'),

  distanceText1: [
    '<32>{#p/human}* (You take a step back.)',
    '<32>{#p/story}* The gun gets smaller. So does Gallomere.',
  ],
  distanceText2: ['<32>{#p/human}* (There is nothing behind you but the bridge, and a very long way down.)'],
  distanceTalk: bubble('Hm. They all do that.'),

  disarmText1: [
    '<32>{#p/human}* (You reach for the gun.)',
    "<32>{#p/story}* You can't reach it from here. You'd have to get closer.",
  ],
  disarmText1b: [
    '<32>{#p/human}* (You reach for the gun.)',
    '<32>{#p/story}* Your fingertips touch it. One more step, and you have it.',
  ],
  disarmText2: [
    '<32>{#p/human}* (You take hold of the gun and pull gently.)',
    '<32>{#p/story}* Gallomere lets go at once.',
  ],
  disarmText3: ['<32>{#p/human}* (You look for another gun. There is only a thermos.)'],
  disarmText4: [
    '<32>{#p/human}* (You reach for the gun.)',
    '<32>{#p/story}* Gallomere has seen your hands. He kicks you back to where you came from.',
  ],
  disarmTalk0: bubble('Nice try. Long arms, though.'),
  disarmTalk1: bubble('Closer. ...I mean: HALT.'),
  disarmTalk: bubble("...Heavy, isn't it?", 'Two years, in both wings.', 'What do they do now?'),
  disarmTalkGeno: bubble('Not YOU.'),

  flirtText: ["<32>{#p/human}* (You say you came for the bridge, but you'd stay for the view.)"],
  flirtTalk1: bubble('Say that again. Louder.'),
  flirtTalk2: bubble('Hm. ...*cough*'),
  flirtStatus: status({ alone: 'Gallomere straightens his eyepatch. It was straight before.' }),

  epiphany: epiphany(
    "Shift's over.",
    { bully: 'Bridge is yours.', flirt: 'Hm. Hm! HM!', befriend: 'Tea? Two cups.', hug: 'Careful. Loaded.' },
    'Somebody had to.',
    'Toll. Hm. Fair.',
  ),
};

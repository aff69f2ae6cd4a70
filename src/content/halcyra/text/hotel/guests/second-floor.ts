// Those who live in the halls round the lookout.
import { SAVE } from '#game/save';
import { childEvac } from '../../../story';
import { chat } from '../../chat';
import { resident } from '../../lines';

/** A family that shares one opinion. Today it is about the pool. */
const slimes = {
  a_slime_father: chat({
    usual: [
      resident("We'd like to speak to someone about the pool.", "There isn't one. In our opinion, there should be."),
      resident("My wife has the opinion right now. I'll have it again at six."),
    ],
    missing: resident('In our opinion, we should stay together today.'),
    after: [
      resident('In our opinion, evenings have gotten very long.', "We look at where the pool isn't."),
      resident("The children say it's deeper on the left."),
    ],
    over: [
      resident('The new planet has a sea! We have booked it.', 'All of it.'),
      resident('In our opinion, we should have asked for a towel.'),
    ],
  }),
  a_slime_mother: chat({
    usual: [
      resident("What he said. But I'd have said it with a deep end."),
      resident('There was a fifth one of us once. It had an opinion of its own.', 'It lives in the lift now.'),
    ],
    // The only `missing` entry in these halls that is a function, because it has two situations to
    // tell apart. If childEvac() is true, she says where the children have gone. If not, she
    // speaks to them directly, which fits the second child's own `missing` line about standing
    // behind Mom. The check is made when she is spoken to; plain text here would be fixed at load
    // and would be wrong in one of the two cases. Her other entries are lists, and this one gives
    // a single text for either case.
    missing: () =>
      childEvac()
        ? resident('The children are under the bed.', "In our opinion, that's where they belong today.")
        : resident("Don't stand so far away, children."),
    after: [
      resident("We've started talking to each other at night.", "It's hard. We always know what's coming."),
      resident('Yesterday one of us said something new. We sent it to bed.'),
    ],
    over: [
      resident("We can't swim, you know. We just spread.", 'In our opinion, the sea will get used to it.'),
      resident("I'll miss the pool. You know what I mean."),
    ],
  }),
  a_slime_kid1: chat({
    usual: [
      resident("There's NO POOL! I said it FIRST! Dad just said it LOUDER!"),
      resident("If you need an opinion, I've got the same one in a SMALL!"),
    ],
    missing: resident('Are you going to say something bad about the pool?', "You don't have to."),
    over: [resident("It's a pool with NO OTHER SIDE!"), resident('I call the LEFT HALF!')],
  }),
  a_slime_kid2: chat({
    usual: [
      resident('We all got into the bathtub. Now the bathtub is in us.'),
      resident("There's some soap in me that I can't reach. Do you see it?"),
    ],
    missing: resident("I'm behind Mom. You can't see me."),
    over: [
      resident('Does the sea have a plug?'),
      resident("I packed the plug from the bathtub. Just in case it doesn't."),
    ],
  }),
};

/** Two that are flawless, and worn out by it. */
const diamonds = {
  a_diamond1: chat({
    usual: [
      resident(
        "Go on. Take a look. Find a scratch. I'll wait.",
        "I've been perfect since breakfast. You can't imagine how my feet hurt.",
      ),
      resident('A little to the left? No? Not even a small one?'),
    ],
    missing: resident('You can stop looking. There are fewer people to be perfect for.'),
    silent: resident("The studio lights have gone out. I'm just blue. Did you know that?"),
    after: [
      resident("The studio lights are off, and I don't sparkle!", "I slept until ten! I've got a crease!"),
      resident("Look at it! No, don't touch it! It's mine!"),
    ],
    over: [
      resident("They're packing me between two socks!", "It's dark in there. I'm going to slouch!"),
      resident('Until we land, please tell everyone that I was magnificent.'),
    ],
  }),
  a_diamond2: chat({
    usual: [
      () =>
        SAVE.data.b.killed_zeffa
          ? resident('Zeffa had the room above ours. She complained about the quiet.', "It's quieter now.")
          : resident(
              "She has one. A flaw. I've known for years. I won't say where.",
              "I'd like to be asked about mine, for once. I've got three.",
            ),
      () =>
        SAVE.data.b.killed_zeffa
          ? resident('We were on her list, too. Point six: "They glitter."')
          : resident("It's on the back. That's the longest I've ever kept it."),
    ],
    missing: resident('We keep shining. Someone might need to find the way out.'),
    over: [
      resident("I'm the other half of the sock."),
      resident("She snores. That's the flaw. We'll be in that sock for a year."),
    ],
  }),
};

/**
 * The two families are private and get out only through this object, which is then spread into
 * `guests` together with the other floors. A name has to be unique across all of them: one used
 * here as well would replace the entry from the first floor or the dining hall, and would itself
 * be replaced by one from the floors above. The drake mother belongs with a_drakedad in the dining
 * hall. In her `missing` line she lets him win after he has come up the stairs, and in one of his
 * he tells the same visit from his side, so a change to one needs a look at the other.
 */
export const secondFloor = {
  ...slimes,
  ...diamonds,
  /** The drake mother plays chess with her husband, who is at the buffet. */
  a_drakemom: chat({
    usual: [
      resident(
        "I'm winning! I've got to win before our son calls!",
        "He tells me a joke, I laugh, and then there's no more board.",
      ),
      resident('I thought of the beginning of one just now. HA! ...There goes the bishop.'),
    ],
    missing: resident('I let my husband win today. He came all the way up the stairs to check on me.'),
    silent: resident("I could take his queen. I don't feel like winning tonight."),
    over: [
      resident("Watch the board! It's coming with us! It's my husband's move until we're in orbit!"),
      resident("Our son's on the same ship! We've asked for thick walls. For the others!"),
    ],
  }),
};

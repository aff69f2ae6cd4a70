import { SAVE } from '#game/save';
import { bare, type Said, tell, zimble } from './lines';

/** Whether the child ended the fight with the call that ends a game. Somebody under the floor heard it. */
const hasCalled = () => SAVE.data.n.state_wastelands_morvena === 0;

const receipt: Said = [5, 'Thank you for visiting the Outlands! Here is your receipt.'];

/** At the way out the flower goes through the bill: what became of the caretaker, in this run and in those before. */
export const flowerFarewell = {
  // She was let go, or let go.
  endzimbleB: () => {
    if (hasCalled())
      return zimble(
        [5, 'Thank you for visiting the Outlands! We hope that you...'],
        [8, '{#v/1}You called it.'],
        [13, 'I was under the floor. I was halfway up before I remembered.'],
      );
    if (SAVE.data.b.w_state_lateleave)
      return zimble(
        receipt,
        [7, 'One caretaker, left on a bridge. In the middle of a sentence!'],
        [8, 'I always stayed for the end of the sentence.'],
      );
    return zimble(
      receipt,
      [7, 'One caretaker, hardly used. You waited until her arms gave out.'],
      [6, 'That takes ages. I know. I have timed it.'],
    );
  },
  // ...by somebody who killed her in the run before.
  endzimbleBC: zimble(
    [8, 'Last time it said something else here.'],
    [6, 'You wanted to see if it goes the other way. It goes eleven ways.'],
    [2, 'I have tried them all. You will tell me if you see a twelfth.'],
  ),
  // ...by somebody who has hurt nobody.
  endzimbleBA: () =>
    hasCalled()
      ? bare(
          [8, "It's only a thing people say. It doesn't work on everybody."],
          [6, '{#v/0}Please leave by the door. Mind step four.'],
        )
      : zimble(
          [6, 'No breakages! You are the careful kind.'],
          [2, 'Small print: out there they are not slow, and they are not sorry.'],
          [0, '{#v/1}One day you will be too late to be careful. Ask me how I know.'],
        ),
  // ...by somebody who has killed one, several, or all that were left.
  endzimbleBB3: () =>
    zimble(
      [8, 'And there is one more thing on it. You hoped that I had not seen.'],
      [2, 'It is only one. One is how I began.'],
    ),
  endzimbleBB1: () =>
    zimble(
      [6, 'And some breakages on the way. We never itemize those.'],
      [8, '{#v/1}I do. I could tell you what each of them was about to say.'],
    ),
  endzimbleBB2: () =>
    zimble(
      [6, 'And such quiet corridors! You could hear a pin drop.'],
      [8, '{#v/1}Nobody is there to drop it.'],
      [2, 'And you let the one go who will notice.'],
    ),
  // ...by somebody who has chased the others away.
  endzimbleD: zimble(
    [7, 'Not a scratch on anybody! You only shouted. How they ran!'],
    [6, 'I did that, too. You shout, they go, and the room is yours.'],
    [8, '{#v/1}Then you have a room.'],
  ),

  // What it has to say, once, to somebody who has killed nearly everybody.
  endzimbleB2: zimble(
    [2, "A dozen! You qualify for our collector's plan."],
    [6, 'Sixteen to a set! Fill it, and something comes out.'],
    [0, '{#v/1}I would so like to come out.'],
  ),
  endzimbleB3: zimble(
    [10, 'You nearly had the set! You looked behind every door!'],
    [13, '{#v/1}I have waited so long for somebody who looks behind every door.'],
    [0, 'Next time, leave nobody. Then you will see who is left.'],
  ),

  // She was killed.
  endzimbleI: zimble([5, 'Thank you for visiting the Outlands!'], [8, 'The management is no longer available.']),
  endzimbleIA: zimble(
    [6, "Don't look at your hands. Page two says that it may happen."],
    [8, 'She has left the kettle on.'],
    [13, '{#v/1}Somebody ought to take it off.\n* I have no hands.'],
  ),
  endzimbleIB: zimble([6, 'Nor is anybody else.']),
  endzimbleIX: zimble(
    [5, 'Thank you for visiting the Outlands!'],
    [8, 'Everybody ran. The management stayed. She always does.'],
  ),
  endzimbleIAX: zimble([6, 'You only wanted her out of the way. She is bad at that.'], [8, '{#v/1}She was.']),
  // ...after she had been spared.
  endzimbleE: zimble(
    [5, 'Thank you for visiting the Outlands again!'],
    [8, 'Last time she hugged you. I counted. Five seconds.'],
  ),
  endzimbleEA: zimble(
    [6, 'And today you pressed the other button. It was there.'],
    [0, '{#v/1}I pressed it as well, once. I said that it was for science.'],
  ),
  endzimbleEB: zimble([6, 'And today you pressed the other button. On everybody.']),
  // ...and back, and forth.
  endzimbleF: zimble([8, 'There, and back. And there again.']),
  endzimbleFA: zimble([6, "You can't leave it alone. Nor could I."]),
  endzimbleFB: zimble([7, 'And now she is back on the shelf, as if nobody had touched her.']),
  endzimbleFXA: bare(
    [8, "You don't want out. You want an ending that stays where you put it."],
    [0, 'Tell me if there is one.'],
  ),

  // A change after the same thing twice: spared at last, or killed after all.
  endzimbleH: () =>
    zimble(
      [1, 'You let her GO?'],
      [7, 'I had a speech ready. It was about habits.'],
      hasCalled()
        ? [13, '{#v/1}And you called. Warn me before you call that.']
        : [8, 'I suppose that I can use it on somebody else.'],
    ),
  endzimbleJ: zimble(
    [1, 'Oh. That is new.'],
    [8, 'Two hugs, and then that. I had begun to find you dull.'],
    [13, '{#v/1}I would have liked to go on finding you dull.'],
  ),
  endzimbleC: zimble([6, 'See you on page one. I am always in.']),

  // The same again: killed,
  endzimbleG: zimble(
    [7, 'The same as last time! You have a usual.'],
    [8, 'I used to stay for it. Now I go when she takes out the spoon.'],
  ),
  endzimbleG1: bare([8, 'Again.'], [12, 'I knew her longer than you did.']),
  endzimbleG2: bare([8, '...'], [0, 'Do it without an audience.']),
  // or spared,
  endzimbleK: zimble([7, 'And off she goes. We know this one by heart.']),
  endzimbleKA: zimble(
    [8, 'And nobody hurt. You do it as if somebody were watching.'],
    [6, 'Somebody is, as it happens.'],
  ),
  endzimbleKB: zimble([8, 'And one who is not here to see it. The same one as last time?']),
  endzimbleKC: zimble([6, 'And some of them are missing. Were you careless? Or careful?']),
  endzimbleKD: zimble([2, 'And nobody left for her to go home to. She has not noticed yet.']),
  endzimbleK1: zimble([8, 'Spared. Yes. I know.'], [6, 'I only come up in case you have something to say to me.']),
  endzimbleK2: bare([8, 'You could look down when you walk past.'], [13, "I'm not hiding. This is just where I am."]),
  // or all of it in turn.
  endzimbleL: zimble(
    [8, 'Step one, step two, step one. You are walking on the spot.'],
    [6, 'I did it for eighty years. I know all her last words by heart.'],
    [0, '{#v/1}First you stop being sorry. Then you stop being curious.'],
  ),
  endzimbleL1: bare([8, 'I have nothing on this. Go up.']),

  // Began to kill everybody in an earlier run, and stopped.
  endzimbleA1: bare(
    [12, 'You started it.'],
    [13, 'I was out. I had a heart. It hurt, and I had hands to hold it.'],
    [0, 'And you closed the leaflet.'],
  ),
  /** Did so again and again, or went to the very end. It saves the game before it speaks. */
  endzimbleA2: () =>
    SAVE.flag.n.genocide_milestone >= 7
      ? bare(
          [8, 'No leaflet today.'],
          [13, 'We had got all the way. One door was left.'],
          [12, 'And you are back on page one, being nice to frogs.'],
          [0, 'I have saved this for you. This morning, this road, and me on it.'],
          [0, 'Now it has happened. See how you like that.'],
        )
      : bare(
          [8, 'No leaflet today.'],
          [12, 'You wake me up. You let me stand in a doorway, on feet.'],
          [12, 'Then you think better of it, and I am a flower again.'],
          [13, 'How often? I count.\n* It is all I do.'],
          [0, 'I have saved this for you. I can do that, too.'],
          [0, 'Try and think better of it now.'],
        ),

  // What the voice that walks along makes of it.
  endzimbleAreaction: tell('He was shaking.', 'Flowers do that in the wind. There is no wind in here.'),
  endzimble2: tell('He has gone down again.', 'He left the hole open.'),
};

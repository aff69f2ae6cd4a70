import { outlandsKills } from '#framework';
import { SAVE } from '#game/save';
import { milestone, outcome } from '#game/story';
import { bare, type Said, tell, zimble } from './lines';

/** Whether the child ended the fight with the call that ends a game. Zimble, under the floor, heard it. */
const hasCalled = () => SAVE.data.n.state_wastelands_morvena === outcome.wastelands_morvena.unhurt;

const hasSaved = () => SAVE.data.s.room !== '';

const receipt: Said<'zimble'> = ['nice', 'Thank you for visiting the Outlands! Here is your receipt.'];

/** At the way out Zimble goes through the bill: what became of Morvena, in this run and in those before. */
export const flowerFarewell = {
  // Morvena was let go, or let the child go.
  endzimbleB: () => {
    if (hasCalled())
      return zimble(
        ['nice', 'Thank you for visiting the Outlands! We hope you...'],
        ['side', '{#v/1}You called us home.'],
        ['plead', 'I was under the floor. I was halfway up before I remembered.'],
      );
    if (SAVE.data.b.w_state_lateleave)
      return zimble(
        receipt,
        ['sassy', 'One caretaker, left on a bridge. In the middle of a sentence!'],
        ['side', 'I always stayed for the end of the sentence.'],
      );
    return zimble(
      receipt,
      ['sassy', 'One caretaker, in one piece! You waited until her arms gave out.'],
      ['plain', "That takes forever. I know. I've timed it."],
    );
  },
  // ...by a player who killed her in the run before.
  endzimbleBC: zimble(
    ['side', 'Last time, you killed her.'],
    ['plain', 'You wanted to see the other way. There are eleven.'],
    ['grin', "I've tried them all. Tell me if you see a twelfth."],
  ),
  // ...by a player who has hurt nobody.
  endzimbleBA: () =>
    hasCalled()
      ? bare(
          ['side', "It's just a thing people say. It doesn't work on everybody."],
          ['plain', '{#v/0}Please leave by the door. Watch out for step four.'],
        )
      : zimble(
          ['plain', 'Nobody killed! You know when to hold back.'],
          ['grin', 'Small print: out there nobody is slow, and nobody is sorry.'],
          ['evil', '{#v/1}One day you will hold back too late. Ask me how I know.'],
        ),
  // ...by a player who has killed one, several, or all that were left.
  endzimbleBB3: () =>
    zimble(
      ['side', "There's one more line on your receipt. You hoped I'd missed it."],
      ['grin', 'You killed one. One is how I began.'],
    ),
  endzimbleBB1: () =>
    zimble(
      ['plain', 'And a few things got broken on the way. We never itemize those.'],
      ['side', '{#v/1}I do. I could tell you what each of them was about to say.'],
    ),
  endzimbleBB2: () =>
    zimble(
      ['plain', 'And such quiet corridors! You could hear a pin drop.'],
      ['side', '{#v/1}Nobody is there to drop it.'],
      ['grin', 'And you spared the only one who will notice.'],
    ),
  // ...by a player who has chased the others away.
  endzimbleD: zimble(
    ['sassy', 'Nobody killed! You only chased them away. How they ran!'],
    ['plain', 'I did that, too. You come, they run, and the room is yours.'],
    ['side', '{#v/1}Then you have a room.'],
  ),

  // What Zimble has to say, once, to a player who has killed nearly everybody.
  endzimbleB2: zimble(
    ['grin', "A dozen! You qualify for our collector's plan."],
    ['plain', 'Sixteen to a set! Complete it, and something comes out.'],
    ['evil', '{#v/1}I would so love to come out.'],
  ),
  endzimbleB3: zimble(
    ['kawaii', 'You almost had the set! You looked behind every door!'],
    ['plead', '{#v/1}I have waited so long for somebody who looks behind every door.'],
    ['evil', 'Next time, leave nobody. Then you will see who is left.'],
  ),

  // Morvena was killed.
  endzimbleI: zimble(
    ['nice', 'Thank you for visiting the Outlands!'],
    ['side', 'The management is no longer available.'],
  ),
  endzimbleIA: zimble(
    ['plain', "Don't look at your hands. Page two says this may happen."],
    ['side', 'She left the kettle on.'],
    ['plead', '{#v/1}Somebody ought to take it off.\n* I have no hands.'],
  ),
  endzimbleIB: zimble(['plain', 'Neither is anybody else.']),
  endzimbleIX: zimble(
    ['nice', 'Thank you for visiting the Outlands!'],
    ['side', 'Everybody ran. The management stayed. She always does.'],
  ),
  endzimbleIAX: zimble(
    ['plain', 'You only wanted her out of the way. She is bad at that.'],
    ['side', '{#v/1}She was.'],
  ),
  // ...after she had been spared.
  endzimbleE: zimble(
    ['nice', 'Thank you for visiting the Outlands again!'],
    ['side', 'Last time you let her live. It suited her.'],
  ),
  endzimbleEA: zimble(
    ['plain', 'And today you pressed the other button. It was there.'],
    ['evil', '{#v/1}I pressed it, too, once. I said it was for science.'],
  ),
  endzimbleEB: zimble(['plain', 'And today you pressed the other button. On everybody.']),
  // ...and back, and forth.
  endzimbleF: zimble(['side', 'There, and back. And there again.']),
  endzimbleFA: zimble(['plain', "You can't leave it alone. Neither could I."]),
  endzimbleFB: zimble(['sassy', 'And now she is back on the shelf, as if nobody had touched her.']),
  endzimbleFXA: bare(
    ['side', "You don't want out. You want an ending that stays where you put it."],
    ['evil', 'Tell me if there is one.'],
  ),

  // A change after the same thing twice: spared at last, or killed after all.
  endzimbleH: () =>
    zimble(
      ['gonk', 'You let her GO?'],
      ['sassy', 'I had a speech ready. It was about habits.'],
      hasCalled()
        ? ['plead', '{#v/1}And then you shouted THAT. Warn me next time.']
        : ['side', 'I suppose I can use it on somebody else.'],
    ),
  endzimbleJ: zimble(
    ['gonk', "Oh. That's new."],
    ['side', 'Spared twice, and then that. I was starting to find you dull.'],
    ['plead', '{#v/1}I would have liked to keep finding you dull.'],
  ),
  endzimbleC: zimble(['plain', 'See you on page one. I am always there.']),

  // The same again: killed,
  endzimbleG: zimble(
    ['sassy', "The same as last time! You've got a usual."],
    ['side', 'I used to stay for it. Now I go when she takes out the spoon.'],
  ),
  endzimbleG1: bare(['side', 'Again.'], ['pissed', 'I knew her longer than you did.']),
  endzimbleG2: bare(['side', '...'], ['evil', 'Do it without an audience.']),
  // or spared,
  endzimbleK: zimble(['sassy', 'And she lives. We know this one by heart.']),
  endzimbleKA: zimble(
    ['side', 'And nobody killed. You do it as if somebody were watching.'],
    ['plain', 'Somebody is, as it happens.'],
  ),
  endzimbleKB: zimble(['side', 'One of the others is dead, though. The same one as last time?']),
  endzimbleKC: zimble(['plain', 'Some of the others are dead. Were you careless, or careful?']),
  endzimbleKD: zimble(['grin', "And nobody left for her to go home to. She hasn't noticed yet."]),
  endzimbleK1: zimble(
    ['side', 'Spared. Yes. I know.'],
    ['plain', 'I only come up in case you have something to say to me.'],
  ),
  endzimbleK2: bare(
    ['side', 'You could look down when you walk past.'],
    ['plead', "I'm not hiding. This is just where I am."],
  ),
  // or all of it in turn.
  endzimbleL: zimble(
    ['side', "Step one, step two, step one. You're walking in place."],
    ['plain', 'I did it for eighty years. I know all her last words by heart.'],
    ['evil', '{#v/1}First you stop being sorry. Then you stop being curious.'],
  ),
  endzimbleL1: bare(['side', 'There is no page for this. Go up.']),

  // Began to kill everybody in an earlier run, and stopped.
  endzimbleA1: bare(
    ['pissed', 'You started it.'],
    ['plead', 'I was out. I had a heart. It hurt, and I had hands to hold it.'],
    ['evil', 'And you closed the leaflet.'],
  ),
  /** Did so again and again, or went to the very end. It saves the game before it speaks, unless the player has. */
  endzimbleA2: () =>
    SAVE.flag.n.genocide_milestone >= milestone.shipReached
      ? bare(
          ['side', 'No leaflet today.'],
          ['plead', 'We got all the way. One door was left.'],
          [
            'pissed',
            outlandsKills() > 0
              ? 'And you are back on page one, counting frogs.'
              : 'And you are back on page one, being nice to frogs.',
          ],
          [
            'evil',
            hasSaved()
              ? 'You have saved your game. This road, and me on it.'
              : 'I have saved your game. This morning, this road, and me on it.',
          ],
          ['evil', 'Now it has happened. See how you like that.'],
        )
      : bare(
          ['side', 'No leaflet today.'],
          ['pissed', 'You wake me up. You let me stand in a doorway, on feet.'],
          ['pissed', "Then you think better of it, and I'm a flower again."],
          ['plead', "How many times? I count.\n* It's all I do."],
          [
            'evil',
            hasSaved()
              ? 'You have saved your game. I would have done it for you.'
              : 'I have saved your game. I can do that, too.',
          ],
          ['evil', 'Try and think better of it now.'],
        ),

  // What the voice that walks along makes of it.
  endzimbleAreaction: tell('He was shaking.', 'Flowers do that in the wind. There is no wind in here.'),
  endzimble2: tell('He went down again.', 'He left the hole open.'),
};

import type { Provider } from '#engine/core';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { brumewickCalls } from './calls/brumewick';
import { citadelCalls } from './calls/citadel';
import { foundryCalls } from './calls/foundry';
import { halcyraCalls } from './calls/halcyra';
import { outlandsCalls } from './calls/outlands';
import { dark, morvena } from './lines';

/** Morvena's answer, by the room in which she is called. Whoever calls her has parted from her well. */
const c_call_morvena: Record<string, Provider<string[]>> = {
  ...outlandsCalls,
  ...brumewickCalls,
  ...foundryCalls,
  ...halcyraCalls,
  ...citadelCalls,
  _taxi: morvena([8, 'You are on the water! Put your hand in it for me.'], [15, 'Is it cold? Then take it out again.']),
};

const insulted = () => SAVE.data.n.cell_insult > 2;

export const calls = {
  c_name_outlands: {
    hello: 'Say Hello',
    about: 'About Yourself',
    mom: 'Call Her "Mom"',
    flirt: 'Flirt',
    insult: 'Insult',
    morvena: 'Morvena',
    puzzle: 'Puzzle Help',
  },

  // On the way to her. She has something in the oven that nobody is to know of.
  c_call_outlands: {
    hello: [
      morvena(
        [8, 'You pressed the button! I was stirring something.'],
        [8, 'Never mind what.'],
        [10, 'Was there anything? No. You only called to call. How sensible.'],
      ),
      morvena([6, 'Hello again. I have flour on my fingers.'], [6, 'You are talking to an elbow.']),
      morvena(
        [10, 'I told the kettle about you. It whistled.'],
        [15, 'And now it is boiling over. It can keep nothing to itself.'],
      ),
      morvena([14, 'Hello, traveler.'], [10, 'There. That is what it is for.']),
    ],
    helloX: morvena([13, '{#v/1}Yes. I am here.'], [13, '{#v/1}I pick up when it rings. That is all it means.']),

    about1: morvena(
      [16, 'About me? I look after the place. I read. I own one good apron.'],
      [17, 'Before that I had more chairs to dust.'],
      [15, 'What a great deal of asking that was. I must see to the oven.'],
    ),
    about2: morvena(
      [10, "There isn't any more. You have had all of it."],
      [15, 'I shall have to go and do something, so that you can ask again.'],
    ),
    about3: morvena([13, "{#v/1}You have made up your mind about me. I won't interrupt it."]),

    mom1: morvena(
      [24, '...'],
      [14, 'It is such a short word. I had forgotten how far it carries.'],
      [20, 'Excuse me. Something is boiling over. It is not the pot.'],
    ),
    mom2: morvena(
      [14, 'You said it again! The first one is still warm.'],
      [10, "Don't use it all up. I should like some for later."],
    ),
    // After a compliment.
    mom3: morvena(
      [4, 'A moment ago I had eyes like teaspoons. And now I am Mom?'],
      [15, 'I think that will do. I must sit down with a cookie.'],
    ),
    mom4: morvena([18, "{#v/1}That isn't a word to put on afterward, like a bandage."]),

    flirt1: morvena(
      [7, 'My horns? They are only horns. They do go with everything, it is true.'],
      [15, 'I must go and tell the mirror.'],
    ),
    flirt2: morvena([8, 'Twice in one day! I have changed my apron for you.'], [8, 'It is the same one, but ironed.']),
    // After that word.
    flirt3: morvena([3, 'First I am Mom, and then I have eyes like teaspoons.'], [23, 'I have to look something up.']),
    flirt4: morvena([13, '{#v/1}People say that before. Not after.']),

    // The rude one has also hit a dummy and sighed at a riddle.
    insult1: (rude: boolean): string[] =>
      rude
        ? morvena([13, '{#v/1}I see.'], [13, '{#v/1}The dummy had the same from you. He took it lying down.'])
        : morvena(
            [16, 'Oh!'],
            [10, 'Did you stub your toe? People say such things.'],
            [10, 'Put it up on something soft.'],
          ),
    insult2: (rude: boolean): string[] =>
      rude
        ? morvena(
            [18, '{#v/1}That was quite clear. So was the first.'],
            [13, '{#v/1}I shall lay one plate tonight. Work out whose.'],
          )
        : morvena([17, '{#v/1}That was not a toe.'], [13, '{#v/1}I am going to knead something now. For a long time.']),

    puzzle1: morvena(
      [13, 'Does it have a switch?'],
      [13, 'It shows you a row of lights, and you walk the row.'],
      [10, 'And if the floor blinks at you? Then go while it is blinking.'],
      [15, 'I can hear it laughing. No, that is my timer.'],
    ),
    puzzle2: morvena(
      [13, '{#v/1}There is a switch. It will show you as often as you like.'],
      [17, '{#v/1}It is more patient than I am today.'],
    ),
    puzzle3: morvena(
      [15, 'Have you tried hitting it? No? Then we are getting on.'],
      [13, 'Let it show you the lights, and walk where they were.'],
      [13, 'If it blinks, go.'],
    ),
  },

  c_call_morvena,

  c_call_morvena_extra: {
    // Somebody else has her heart, and her calls.
    c_call_tavrin: pager.create(
      0,
      dark([8, 'The caretaker is out, $(name).'], [15, 'Do not let it ring again. It... it goes right through us.']),
      dark([8, 'Still out.']),
      dark([17, '...']),
    ),
    // She has come to fetch the child.
    c_call_morvena_early: () =>
      insulted()
        ? morvena([13, '{#v/1}I am on the doorstep. You can say it from there.'])
        : morvena([15, 'I can see you from here, traveler. It is quicker with legs.']),
    // She sits in her chair.
    c_call_morvena_late: () =>
      insulted()
        ? morvena([13, '{#v/1}I am in my chair. You know the way.'])
        : morvena(
            [6, 'How small you sound in there! I like you better life-size.'],
            [10, 'I am in my chair. It is a short walk from anywhere.'],
          ),
  },
};

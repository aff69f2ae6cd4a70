/*
 * Supplies the words for a stay at the inn: the candle at the desk, the bedroom door, the dream
 * book and the bellhop. The entries only hold text. None of them looks at the player's gold, takes
 * the 60G or gives it back, so whoever shows them has to choose the one that fits what really
 * happened. The letters tell guests or answers apart, and the numbers follow the course of a stay.
 * The bellhop has one pager for the whole story and asks isOver inside each page, so his pages are
 * shared between the two states, unlike talks made by moods, where each mood counts for itself.
 */
import { isOsbrickDoomed, isOver, isRescue } from '#content/common/story/run';
import { choicer, pager } from '#framework';
import { ask, resident, tell, think } from '../lines';

/** A candle keeps the inn, and charges by the dream. */
export const inn = {
  // To a new guest, to one who has paid before, and to one who hasn't.
  innkeep1a: () =>
    ask(
      isOsbrickDoomed()
        ? resident(
            'A bed? Yes. People still need beds.',
            "It's 60G for a dream. I don't think anyone will have one tonight.",
          )
        : resident('Welcome to the inn! The bed costs nothing here.', "You pay for the dream. That's 60G."),
      'Stay at the inn?',
    ),
  // For the guest who has paid before. The price is said again, since this guest may be charged
  // again, and innkeep2c is the answer if the money isn't there this time. Only innkeep1a has
  // another greeting for when Osbrick is doomed; this one stays the same.
  innkeep1b: () => ask(resident("Once more? It's 60G, but only if you dream."), 'Stay at the inn?'),
  // For the guest who has been here without paying. No price is named, so this greeting alone
  // doesn't tell the player what a dream costs; innkeep1a has said it by then. The question and
  // its answers match the other two greetings, so all three can be handled alike.
  innkeep1c: () => ask(resident('Your bed is still warm. I leaned over it.'), 'Stay at the inn?'),
  innkeep2a: resident(
    "You don't have 60G? Then make it a small dream.",
    "It's the first door. It's only dark until you get used to it.",
  ),
  innkeep2b: resident("It's the first door. Sleep well. If you need a light, call me.", "I'm a candle."),
  innkeep2c: resident("That isn't 60G. And last time you dreamed like a king."),
  // To a guest who comes out of the bedroom, whether they have slept or not.
  innkeep3a: resident("There you are! I looked in on you. I go past, and it gets bright. I can't help it."),
  innkeep3b: resident('There was no dream in there. Not a flicker. And I know flickers.'),
  innkeep3c: resident('So you owe me nothing. And you paid me nothing.', 'I love it when it comes out even.'),
  innkeep3d: resident("I don't charge for that. Here's your 60G back."),
  innkeep4: resident("I'll leave myself on for you."),
  innkeep5: resident(
    'The inn is closed. I want to see a sunrise.',
    'It does it all by itself, they say, and for EVERYONE. What does that cost?',
  ),
  innkeep6: resident(
    'The inn is closed, and the beds are on the ship.',
    "The one you had has a label on it. It's yours. You never did pay for it.",
  ),

  // From the desk, to somebody who tries the bedroom door.
  beddoor1: resident('Psst! Dreams are at the desk.'),
  beddoor2: resident('The bed is being aired. Ask at the desk.'),
  beddoor3: resident("That room is empty. We carried the dreams out first. They're light."),

  // A book in which guests have written down their dreams. One page is a hundred years old.
  bedbook1: () =>
    isRescue()
      ? think('You write down the date. You leave the rest blank.')
      : tell("There's a book by the bed: DREAMS OF OUR GUESTS. PLEASE WRITE CLEARLY."),
  bedbook3a: tell('One page is much older than the others. A child wrote it.'),
  bedbook3b: tell('The old page has been read so often that the book falls open there.'),
  // Yes leads to the long reading in bedbook5 and No to bedbook6, where the page can wait. The
  // $(name) is ordinary text to TypeScript, with round brackets in a quoted string, and has to
  // stay in that form: written as a template it would be looked up here, where there is no such
  // variable.
  bedbook4: () => [choicer.create('* (Let $(name) read it to you?)', 'Yes', 'No')],
  bedbook5: tell(
    'The letters are small, and there are a lot of them.',
    '"I can\'t sleep, and he can\'t, either. So he is telling me how it all began."',
    '"He says a prince has to know it by heart. For the hard parts he shuts his eyes."',
    '"Once there were two peoples who didn\'t know each other. It was very peaceful."',
    '"His had horns and shells and two warm seas. Mine had ships."',
    '"Then the sun over the seas got tired. I asked: like us? He said: more."',
    '"So the ships came and fetched everybody. Nobody had asked them to. I like that part."',
    '"For a while they all lived in one harbor and borrowed each other\'s ladders."',
    '"Then one night somebody shouted. He doesn\'t know what. Nobody does."',
    '"Everybody ran, and everybody lashed out, because the others were running, too."',
    '"In the morning forty-one people were dead."',
    '"His or mine, I asked. He opened his eyes. Nobody had ever counted it like that."',
    '"After that nobody borrowed a ladder. They signed a paper about who has to live where."',
    '"And they put a field around it, so nobody forgets."',
    '"I said: and then I came. He said no, that\'s another story, and it\'s better."',
    '"He fell asleep in the middle of it."',
    '"I dreamed that I looked for him everywhere. Even behind the moon."',
    '"Then I woke up, and he was sitting on my feet."',
    'Somebody drew two horns in the corner. One is better than the other.',
  ),
  bedbook6: tell('The page can wait. It has been waiting for a hundred years.'),

  // A very small rabbit on a cushion beside the desk.
  hoppet: pager.create(
    0,
    () =>
      isOver()
        ? resident("I get to carry the BELL! It's the heaviest thing we have!", 'If I trip, everyone comes running.')
        : resident(
            "I'm the night bellhop.",
            "It isn't night. So I'm asleep.",
            'Whoever sleeps here gets up with {@fill=#ff0}more HP than they have room for{@fill=#fff}. I carry the rest.',
          ),
    () => (isOver() ? resident('Ding. Sorry.') : resident('Zzz.', '...Was that good?')),
  ),
};

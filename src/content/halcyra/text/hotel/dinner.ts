// Dinner with Gribb, in a hotel that was built for guests.
import { hasTessopTurnedAway, isRescue } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { areGuardsBeaten, areGuardsDead } from '../../story';
import { ask, gribb, plain, sight, tavrin, tell, think } from '../lines';

/** Grivena, the tureen behind the counter, has reviewed this dinner before it came. */
const grivena = plain('grivena}{#n1');

/**
 * The opening line of dinnerdate1 has four versions. Zeffa's fate picks the speech, and
 * hasTessopTurnedAway() changes only its first line. If Zeffa is dead and Tessop has turned away,
 * Gribb heard the song stop from here; if Tessop hasn't, he was at the back. The lines after that
 * are the same in both cases.
 */
const invitation = {
  dinnerdate1: pager.create(
    0,
    () =>
      ask(
        SAVE.data.b.killed_zeffa
          ? gribb(
              hasTessopTurnedAway()
                ? ['normal', 'i heard the song from here. then i heard it stop.']
                : ['normal', 'i was at the back. i left when zeffa did.'],
              ['normal', 'zeffa used to sing at the grill. i bought fries to listen.'],
              ['empty', "i don't even like fries."],
              ['normal', "there's a dining hall in this place. come and sit down."],
            )
          : gribb(
              // Of those who have turned away from the player, nobody has bought a ticket.
              hasTessopTurnedAway()
                ? ['normal', 'good show. i heard it from here. nobody was in the way.']
                : ['normal', 'good show. i sold the seat next to mine. twice.'],
              ['normal', "there's a dining hall in this place. you look like dinner."],
              ['blink', "i mean, like somebody who hasn't had any."],
            ),
        'Have dinner with Gribb?',
      ),
    () => ask(gribb(['normal', "kitchen's still open. i checked. from here."]), 'Have dinner with Gribb?'),
  ),
  dinnerdate2a: pager.create(
    0,
    gribb(['wink', "sure. i'll stand here. i'm good at it."]),
    gribb(['blink', 'no rush. i had a break planned anyway.']),
  ),
  dinnerdate2b: gribb(['wink', 'great. follow me.']),
  dinnerdate3: gribb(
    ['normal', 'the dining hall is on the right.'],
    ['wink', 'so we go left. i know the delivery entrance.'],
  ),
};

const hall = {
  dinnerdate4: gribb(['wink', "here we are. that's two corridors i didn't have to walk."]),
  dinnerdate5: gribb(['normal', "not that table. it's reserved."]),
  // A function, unlike its neighbors, because the guards' fate is read when the line is wanted. It
  // explains the reserved table of dinnerdate5, so the two belong together.
  dinnerdate5b: () => {
    // Death is asked about first, so it wins even if the guards also count as beaten. Only then
    // does the hurt hand come up, and last the couple that is well.
    if (areGuardsDead()) return gribb(['empty', 'for two guards. it was going to be their first date.']);
    return areGuardsBeaten()
      ? gribb(['normal', 'for two guards. one hurt his hand. the other feeds him.'])
      : gribb(['wink', 'for two guards. they hold hands. it takes them an hour to eat.']);
  },
};

/** What Gribb doesn't joke about. */
const guestBook = {
  // The last line leads straight into the six names of dinnerdate10. That number comes back in
  // dinnerdate11, so it has to be changed in both.
  dinnerdate8: () =>
    gribb(
      ['normal', 'so. nice hotel, huh.'],
      ['normal', 'they built it for people like you. guests.'],
      ['normal', 'i covered the desk once. for a week. it was a slow week.'],
      ['blink', 'so i read the guest book.'],
    ),
  dinnerdate10: gribb(['normal', 'six names. in a hundred years.']),
  // The sentence about the column is finished by dinnerdate13, whose "it's empty" means nothing
  // without it.
  dinnerdate11: () =>
    gribb(
      ['normal', 'six kids. they stayed one night and went on to see the king.'],
      ['normal', "there's a column for when they left."],
    ),
  dinnerdate13: gribb(['empty', "it's empty."]),
  dinnerdate14: gribb(
    ['normal', 'he asked them all to stay with him. none of them came back out.'],
    ['normal', "he'll ask you, too. he'll mean it. he's the kindest guy i know."],
    ['normal', 'so when he shows you the room, do one thing for me.'],
    ['empty', 'ask what it costs.'],
    ['blink', '...'],
    ['wink', "i'll go see about the food."],
  ),
};

/**
 * Gribb goes to see about the food at the end of dinnerdate14. Grivena fills the wait, and he is
 * back with the dish in dinnerdate15. Of these entries only dinnerdate16 depends on the save.
 */
const meal = {
  dinnerdate14comment: () =>
    grivena(
      'I have already reviewed this dinner.',
      'Two stars. One is for the table.',
      "If it's late, I'm taking the table back.",
    ),
  dinnerdate15: () => gribb(['normal', "chef's surprise."], ['wink', 'the chef was surprised, too.']),
  // All three answers start with him not being hungry; the cases differ in the reason he gives.
  dinnerdate16() {
    // Read inside the method, so the answer fits the save at the time of the dinner and not at the
    // time of loading.
    const { exp, plot_date } = SAVE.data.n;
    // Any exp above zero ends the choice here, however late the evening is. With exp at 0 the
    // brother is talked about instead.
    if (exp > 0)
      return gribb(
        ['normal', "i'm not hungry. i looked around on the way."],
        ['normal', "somebody won't be at any table tonight. i know who."],
        ['empty', 'so do you.'],
      );
    // The captain's evening itself already counts: from then on the brother is in the building,
    // before it he is at home cooking.
    return plot_date >= evening.captain
      ? gribb(
          ['normal', "i'm not hungry. my brother's in the building."],
          ['wink', 'he told everybody at the desk he knows you. he made a card.'],
        )
      : gribb(
          ['normal', "i'm not hungry. i eat at home."],
          ['wink', "my brother cooks for two. since you came by, it's three."],
        );
  },
  dinnerdate18: () => gribb(['normal', "you know, that's the first time i've told anybody."]),
  // Picks up the claim of dinnerdate18 in the middle of the sentence ("the first time... or the
  // tenth"), so nothing should come between the two.
  dinnerdate19: () =>
    gribb(
      ['blink', "or the tenth. my shift book isn't clear on that."],
      ['normal', 'your lift is in the last hall, past the bedrooms.'],
      ['normal', "well. break's over."],
      ['wink', "don't worry about the bill. i put it on that table over there."],
    ),
};

const food = {
  // Only the description changes with the rescue. The question is shared, so both cases offer the
  // same choice.
  hotelfood0: () =>
    ask(
      isRescue()
        ? think('The bowl is still here. Its eyes are shut.')
        : tell("The chef's surprise. It looks up at you. It has hope."),
      'Take it with you?',
    ),
  // Tavrin answers only in a rescue while b.freedom isn't set. In a rescue with it set, or outside
  // of one, the empty array leaves just the line about the dish.
  hotelfood1: () => [
    ...think('You got the Mystery Dish.'),
    ...(isRescue() && !SAVE.data.b.freedom
      ? tavrin(['huh', 'It looked at me.'], ['nervous', 'I am not h-hungry. I am only saying that it looked.'])
      : []),
  ],
  hotelfood2: think('Your bag is full. The dish stays here. It understands.'),
  hotelfood3: think('You leave it. It waves with one eye.'),
};

/**
 * The groups are joined without calling any of their functions, so each still looks at the state
 * later. A name used in two groups would lose its earlier text without an error.
 */
export const dinner = { ...invitation, ...hall, ...guestBook, ...meal, ...food };

/**
 * Only the texts are given here; none of them is chosen in this place. Mind the arrays: `beside`
 * starts with the word 'plain' ahead of its line, while `moving` and `usual` hold two sentences
 * each.
 */
export const table = {
  DINNERTIME: sight('DINNERTIME', {
    rescued: 'A table for two. You push the chairs in.',
    beside: ['plain', 'Two chairs and a candle. They did not expect us.'],
    empty: 'A table for two. The candle went out on its own.',
    moving: ['A table for two.', 'The cloth was packed. Somebody took it out again for tonight.'],
    usual: ['A table for two. The candle is new.', 'The napkin has been folded into a smaller table.'],
    again: "It's set for two. So is the tiny one.",
  }),
};

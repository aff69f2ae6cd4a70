// A few are left, and eat together in the hotel's kitchen. Two of the guests have stayed to wash the dishes.
import type { Facts } from './facts';
import { type Caller, click, gribb, guest, osbrick, ring, tessop } from './lines';

/** Perseverance goes on from the last sentence, Kindness has bread. */
const [perseverance, kindness] = [guest(4), guest(5)];

/**
 * The same for each version of this call, so it mustn't say anything about Osbrick or Morvena, who
 * may be dead. Only Gribb, Tessop and the two guests speak. It ends with everybody taking the same
 * plates, and dark_generic goes straight on with whose plate Gribb takes. A line put in at the end
 * would come between the two.
 */
const kitchen: string[] = [
  ...gribb(
    ['normal', 'everybody eats here now. it saves on lamps.'],
    ['normal', "the king's away. he was going to fly six guests home."],
    ['wink', "two of them got back off. they'd seen our dishes."],
  ),
  ...perseverance('...and another thing. Who lets dishes pile up for a hundred years?'),
  ...kindness('Have you eaten? Not you, Gribb. The one on the phone.'),
  ...gribb(
    ['normal', 'one never stops talking. one goes around with bread.'],
    ['blink', "it's never been so loud in here."],
  ),
  ...perseverance('...as I was saying. A plate is a promise.'),
  ...tessop(
    ['neutralSweat', "I'm the queen, by the way. For lack of a better word."],
    ['smileSweat', 'And of anyone else.'],
  ),
  ...gribb(['normal', 'she cuts the onions. so nobody can tell.']),
  ...tessop(['yeahYouKnowWhatsUpCenter', "They're very g-good onions!"]),
  ...gribb(
    ['normal', 'there are rules. if you eat here, you wash something.'],
    ['normal', 'you wash a cup and say how your day was.'],
    ['normal', 'you wash a fork, and nobody asks.'],
    ['wink', "you wash the pot and say what's wrong."],
    ['blink', 'not a lot of people start with the pot.'],
  ),
  ...kindness("Take some bread first. It's easier with bread."),
  ...gribb(
    ['normal', 'the first evening, we set the tables.'],
    ['normal', 'we went by the old list. nobody had checked it.'],
    ['blink', 'so there were all those plates. and there was us.'],
    ['normal', 'nobody said a word. you could hear the soup.'],
    ['normal', 'then the talker started washing them. the clean ones.'],
  ),
  ...perseverance("...because they'd been WAITING. You don't put a plate back unused."),
  ...kindness('So each of us ate from three plates. It was a lot of soup.'),
  ...gribb(
    ['wink', 'i had soup coming out of my ears.'],
    ['normal', "that's how we've done it ever since."],
    ['blink', 'nobody says who the other plates are for.'],
    ['normal', 'but everybody takes the same ones.'],
  ),
];

/** Osbrick hands out the dish towels, and more of them to those who are sad. */
const towels: string[] = [
  ...osbrick(['whatchaGonnaDo', 'HALT! ONE TOWEL EACH!']),
  ...gribb(['normal', "that's my brother. he's in charge of the dish towels."]),
  ...osbrick(
    ['isThatSo', 'TWO FOR ANYBODY WHO IS SAD!'],
    ['nervousSweat', 'EVERYBODY SAYS THEY ARE SAD.'],
    ['cutscene1', 'I BELIEVE THEM.'],
  ),
  ...gribb(['wink', 'we go through a lot of towels.']),
  ...osbrick(['isThatSo', 'IS THAT THE HUMAN? ASK IF THEY ARE SAD!']),
  ...gribb(['normal', "it's a machine, bro."]),
  ...osbrick(['cutscene1', 'ASK IT ANYWAY.']),
  ...gribb(['blink', '...'], ['normal', "he says you'd get two."]),
  ...osbrick(['nervousLaugh', 'THREE! BUT THEY HAVE TO WASH THE POT!']),
  ...gribb(['blink', 'you heard him. the pot.']),
  ...osbrick(['nervousSweat', 'I WASHED IT TODAY. I MISS THE CAPTAIN.']),
  ...gribb(['normal', 'it took him two hours. it shines.']),
  ...osbrick(['cutscene1', 'NEXT, PLEASE!']),
];

/** What has become of Morvena, or of her apron. */
function outlands({ kills, morvena, osbrick: hasOsbrick }: Facts): string[] {
  // The same limit as in confession, where it is worked out again: 19 kills are not yet many, 20
  // are. If one changes without the other, Gribb and Tessop contradict each other within one call.
  const areManyDead = kills > 19;
  // The number of dead only matters in this half. Once Morvena is in the kitchen, her garlic or
  // her joke takes the place of the remark about the room.
  if (!morvena) {
    // One remark out of four. With 25 kills and Osbrick alive the line for soup has grown short;
    // with 25 and no Osbrick the chairs stay up. With 5 kills he knows everybody's towel, or, if
    // he is dead, they still eat in two shifts.
    const room = () => {
      if (areManyDead)
        return hasOsbrick
          ? 'the line for soup used to be longer. he still says: no pushing.'
          : 'most of the chairs stay up on the tables.';
      return hasOsbrick
        ? "he knows everybody's towel. he never has to ask."
        : 'we still eat in two shifts. i like that. it means people.';
    };
    // The apron is Morvena's, and Gribb is the one who knows. Osbrick can find it only if he is
    // alive; otherwise it hangs on a hook.
    return [
      ...gribb([
        'blink',
        hasOsbrick
          ? "my brother found an apron. i didn't tell him whose it was."
          : "there's an apron on the hook. nobody knows whose it is. i do.",
      ]),
      ...gribb(['normal', room()]),
    ];
  }
  // Osbrick decides the middle part alone: he fights with her about garlic, or else she tells
  // Gribb a joke. The slice at the end goes up on the top shelf, where the player's plate stands.
  // dark_generic has to mention that plate before it calls this.
  return [
    ...(hasOsbrick
      ? gribb(
          ['normal', 'a lady came up from the outlands. she brought her own apron.'],
          ['blink', 'she and my brother fight about garlic.'],
          ['laugh1', "it's the best thing that's happened here."],
        )
      : gribb(
          ['normal', 'a lady came up from the outlands. she brought her own apron.'],
          ['blink', 'she told me a joke. it was one of mine.'],
          ['laugh1', 'she told it wrong. it was better.'],
        )),
    ...gribb(
      ['normal', 'she asked who did this to us.'],
      ['normal', 'i said: customers come and go.'],
      ['blink', 'she looked at me for a while. then she made pie.'],
      ['normal', 'one slice went up on the top shelf.'],
    ),
  ];
}

/** Tessop watched all of it, and stayed at her desk. */
function confession({ kills, osbrick: hasOsbrick }: Facts): string[] {
  // Used twice below, for the line about the clock and for comfort. The two have to agree, because
  // each comfort refers back to the line before it.
  const areManyDead = kills > 19;
  // With 20 kills or more, "it" is the clock that Tessop has just mentioned, turned to the wall.
  // Below that, she answers the people who say it wasn't that many. Osbrick then hands her towels,
  // and if he is dead, Gribb passes the bread.
  const comfort = () => {
    if (areManyDead)
      return hasOsbrick
        ? 'I turned it to the wall. You can still hear it tick.'
        : 'I turned it to the wall on the day it lost Osbrick.';
    return hasOsbrick
      ? "I tell Osbrick I'm fine. He hands me three towels."
      : 'Gribb sits next to me when they say that. He passes the bread.';
  };
  // Her pot that won't come clean prepares the last line of the call, in which it does. Osbrick's
  // towel for the human is offered only while he lives; without him Gribb says that he'd dry.
  return [
    ...tessop(['inquisitive', 'Gribb? Is that the human?']),
    ...gribb(['normal', "it's their machine."]),
    ...tessop(
      ['neutralSweat', 'I have something for it. I wrote it down.'],
      ['nervousLaugh', 'The first version was l-longer.'],
      ['garbo', 'I watched you the whole way. I have forty cameras.'],
      ['garbo', 'I saw you go left. I saw you go right. I wrote it all down.'],
      ['garboCenter', 'I never went out there and said: stop.'],
    ),
    ...gribb(['blink', 'she washes the pot every night.']),
    ...tessop(['WTF', "I can't get it c-clean."]),
    ...tessop(
      [
        'garboCenter',
        areManyDead
          ? 'I knew every time. I have a clock that counts people.'
          : "People say it wasn't that many. As if there were a number.",
      ],
      ['garbo', comfort()],
    ),
    ...tessop(
      ['garbo', 'So that was my part. You have yours.'],
      ['garboCenter', 'The sink is wide enough for two people. I checked.'],
      [
        'garbo',
        hasOsbrick
          ? 'Osbrick saved you a towel. It says: HUMAN.'
          : "Gribb says he'd dry. He's never dried anything in his life.",
      ],
    ),
  ];
}

/**
 * The order carries the story: the plates in the kitchen, then Gribb's own, then the player's on
 * the top shelf, and only after that Morvena's pie and Tessop's confession. Osbrick speaks in
 * towels, so that part drops out without him, and Gribb eats from his brother's plate instead of
 * the captain's. The captain is spoken of as gone in any case, so this call needs Nereth dead.
 */
export const dark_generic: Caller = facts => ({
  a: [
    ...ring,
    ...gribb(
      ['normal', 'hotel kitchen. what can we burn for you?'],
      ['blink', "sorry. habit. i'm the one who called you."],
    ),
  ],
  b: [
    ...kitchen,
    ...(facts.osbrick
      ? gribb(
          ['normal', "mine is the captain's. there's a dent in it, from her fork."],
          ['blink', 'my brother salutes the fork.'],
        )
      : gribb(
          ['normal', "mine is my brother's. it has a chip."],
          ['blink', "he'd have written a report about that chip."],
        )),
    ...gribb(
      ['normal', "and there's one plate on the top shelf."],
      ['normal', "it's yours."],
      ['wink', "i didn't put it there. just so you know."],
      ['normal', 'the one with the bread did.'],
      ['normal', "i asked why. they said: it's a kid. kids get hungry."],
      ['blink', "i still don't have an answer to that."],
    ),
    ...(facts.osbrick ? towels : []),
    ...gribb(['normal', 'anyway.']),
    ...outlands(facts),
    ...confession(facts),
    ...tessop(['hellYeah', "Gribb! Look at the pot! It's c-clean!"]),
    ...click,
  ],
});

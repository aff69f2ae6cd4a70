// The calls that Gribb makes, where most of those are gone whom he used to sell things to.
import type { Guard } from './facts';
import { type Caller, click, gribb, guest, osbrick, ring, tessop } from './lines';

/**
 * Turns the facts of a run into calls that Gribb opens, with other voices cutting in. Each caller
 * returns two lists, `a` for the opening and `b` for the rest, and picks between wordings by the
 * facts it destructures. The three callers about his new job share this one array as their `a`,
 * built when the module loads, so changing it in place would change all three. They also start `b`
 * with the same news, which depends on whether Morvena lives. Two of them look up the last guard
 * in a table, so they need a run with a guard left.
 */
const opening = [...ring, ...gribb(['normal', 'hey. is this thing on?'], ['blink', "it's me. the telescope guy."])];

/** What three of his calls have in common is that he has a job again. */
const news = (isMorvenaAlive: boolean): string[] => [
  ...gribb(
    ['normal', 'we do a head count now. every evening.'],
    ['blink', 'it used to take all evening.'],
    ['normal', "tessop does the counting. she's the queen now."],
    ['normal', "the king is out. he's flying the six guests home."],
    ['blink', 'and the field is open. so she has built a door.'],
  ),
  ...(isMorvenaAlive
    ? gribb(
        ['normal', "there's a lady behind a door, in the outlands."],
        ['normal', 'i tell her knock-knock jokes. she has stopped asking who.'],
      )
    : gribb(
        ['normal', 'a lady lived behind a door, in the outlands. i still knock.'],
        ['blink', "nobody says: who's there."],
      )),
];

/** Who is the whole guard now. */
const lastOf: Readonly<Record<Guard, readonly [who: string, what: string]>> = {
  vesto: ['vesto', "he stands still all day. nothing moves. he says it's a quiet post."],
  lesserdog: ['the lesserdog', 'nobody pets him. his neck has gone quite short.'],
  dogs: ['tarrak and tarrelina', 'they patrol each other.'],
  greatdog: ['the greatdog', 'he guards a spanner. nobody throws it.'],
  fexa: ['fexa', 'she charges at her own tail. she reports it, too.'],
  royalguards: ['the two in armor', 'they salute each other. somebody has to.'],
  sorvak: ['sorvak', 'he pulls people out of a hat. so far: no people.'],
  somnard: ['somnard', 'he sleeps in front of the door. it counts.'],
};

/** One guard is left, and a queen who has built walls. */
export const dark_tessop: Caller = ({ firstLeft, isBrumewickEmpty, kills, morvena }) => {
  // This needs at least one living guard: with none, `firstLeft` is undefined, the lookup gives
  // undefined and the destructuring throws. The chooser in index.ts keeps to that by taking this
  // call at exactly one guard, which also makes the first one left the whole guard, as the text
  // claims. If Fexa alone is alive, `who` is "fexa" and `what` is her line about charging at her
  // own tail, so Gribb says "the royal guard is fexa." and adds that line. With two alive, the
  // second would go unmentioned.
  const [who, what] = lastOf[firstLeft];
  return {
    a: opening,
    b: [
      ...news(morvena),
      ...gribb(['normal', `the royal guard is ${who}.`], ['blink', what]),
      ...tessop(['theFactIs', 'Gribb. Who are you talking to?']),
      ...gribb(['wink', 'customer service.']),
      ...tessop(
        ['garboCenter', 'Tell them the door is shut. From our side, this time.'],
        ['garbo', 'I used to leave a margin for people. I have used it up.'],
      ),
      ...gribb(
        ['normal', 'she means it nicely. she checks the lock twice so we can sleep.'],
        ['blink', kills > 19 ? "there's a lot of room to sleep in." : 'some of us do.'],
        ['normal', isBrumewickEmpty ? 'i sold my stand. to me.' : 'i still have the stand. nobody haggles.'],
        ['blink', 'i keep a plate for my brother. i know. i know.'],
        ['normal', "i don't want anything. i just had a minute left on this phone."],
        ['blink', 'there. that was it.'],
      ),
      ...click,
    ],
  };
};

/** What the last guard has to say in Osbrick's circle of chairs. */
const confessions: Readonly<Record<Guard, string>> = {
  vesto: 'VESTO SAID: IT MOVED. WE ALL CLAPPED.',
  lesserdog: 'THE LESSERDOG SAID NOTHING. FOR AN HOUR. IT HELPED.',
  dogs: 'TARRAK CRIED. SO TARRELINA CRIED.',
  greatdog: 'THE GREATDOG SAT DOWN. WE ARE ONE CHAIR SHORT.',
  fexa: 'FEXA BIT THE CHAIR. THEN SHE SAID SORRY TO IT.',
  royalguards: 'ZERO ONE MISSED THE OTHERS. ZERO TWO HELD HIS HAND.',
  sorvak: "SORVAK'S SADNESS VANISHED. INTO HIS OTHER HAND.",
  somnard: 'SOMNARD SLEPT. WE ALL TALKED VERY QUIETLY.',
};

/** A brother who sets up chairs. */
export const dark_tessop_therapy: Caller = ({ firstLeft, morvena }) => ({
  a: opening,
  b: [
    ...news(morvena),
    ...gribb(['normal', 'my brother wants the phone. he has something to read out.']),
    ...osbrick(
      ['nyeh', 'HELLO, FRIEND! I HAVE FOUNDED A CIRCLE.'],
      ['isThatSo', 'IT IS FOR GUARDS WHO ARE SAD. ON THURSDAYS.'],
      ['nervousSweat', 'I PUT OUT NINE CHAIRS.'],
      ['disbeef', 'WE NEEDED FEWER.'],
      ['isThatSo', confessions[firstLeft]],
      ['nyeh', 'THEN IT WAS MY TURN.'],
      ['sad', 'I SAID: A CHILD CAME DOWN MY ROAD.'],
      ['sad', 'IT WAS THE BEST DAY.'],
      ['sad', 'AND THEN I SAID THE OTHER THING.'],
    ),
    ...gribb(['blink', 'nobody said anything. so i put the kettle on.']),
    ...osbrick(
      ['isThatSo', 'I AM NOT ANGRY. I LOOKED FOR IT EVERYWHERE.'],
      ['isThatSo', 'I FOUND A QUESTION INSTEAD. IT IS: ARE YOU ALL RIGHT?'],
      ['nervousLaugh', 'YOU CANNOT ANSWER. THIS IS A MACHINE.'],
      ['nyeh', 'THERE IS A CHAIR WITH YOUR NAME ON IT.'],
      ['nyeh', 'I DID NOT KNOW YOUR NAME.'],
      ['nyeh', 'IT SAYS: FRIEND.'],
    ),
  ],
});

/** There is no guard anymore. Osbrick doesn't let that stop him. */
export const dark_tessop_virtual: Caller = ({ kills, morvena }) => ({
  a: opening,
  b: [
    ...news(morvena),
    ...gribb(['wink', 'the guard has a new captain. and eight new guards.'], ['normal', 'wait. he hears me.']),
    ...osbrick(
      ['isThatSo', 'VESTO REPORTS: NOTHING HAS MOVED!'],
      ['AYAYA', 'WELL DONE, VESTO! THANK YOU, CAPTAIN!'],
      ['isThatSo', 'FEXA REPORTS: WUFF!'],
      ['disbeef', 'THAT IS NOT IN THE REGULATIONS, FEXA.'],
      ['nyeh', 'IT IS NOW, SAYS THE CAPTAIN.'],
    ),
    ...gribb(
      ['normal', 'he has a helmet for each of them.'],
      ['normal', 'he changes behind a screen. so they never meet.'],
    ),
    ...osbrick(
      ['nervousSweat', 'GRIBB. THERE IS A PROBLEM WITH THE ROSTER.'],
      ['sad', 'ALL OF THEM ASKED FOR THE SAME EVENING OFF.'],
      ['sad', 'MINE.'],
    ),
    ...gribb(
      ['blink', 'i told him: give it to them.'],
      ['normal', "so tonight the outpost has no guard at all. we're having soup."],
      [
        'blink',
        kills > 19 ? "there's hardly anybody left to guard." : 'it would have been a good evening to sneak in.',
      ],
      ['normal', 'stay where you are, customer.'],
      ['blink', 'i mean that both ways.'],
    ),
    ...click,
  ],
});

/** Nobody was left who wanted the chair. They gave it to somebody whom all of them like. */
export const dark_purrla: Caller = () => ({
  a: [
    ...ring,
    ...gribb(['laugh1', 'big news. we held an election.'], ['wink', "i was on the ballot. i didn't vote for me."]),
  ],
  b: [
    ...gribb(
      ['normal', 'there were three of us, and the doll from the price show.'],
      ['normal', 'the doll won. it had no enemies.'],
      ['wink', 'queen purrla the first. unopened.'],
      ['normal', 'she stands very straight. her back is cardboard.'],
      ['normal', 'each morning somebody asks her: what shall we do today?'],
      ['blink', 'she smiles. so we do nothing. it works.'],
    ),
    ...tessop(['welp', 'Ninety percent approve of her. The rest is me.']),
    ...gribb(
      ['normal', 'that was the minister of science. she minds the string.'],
      ['normal', "it's on the queen. if you pull it, she says: i love you."],
      ['blink', "there's a line."],
      ['normal', 'i stood in it myself.'],
      ['normal', 'it takes a while, with four people. some go twice.'],
      ['blink', "it isn't the worst voice to hear it in."],
      ['normal', "anyway. you're welcome to pull it, if you come by."],
      ['blink', "i wouldn't come by."],
    ),
    ...click,
  ],
});

/** Committees. */
export const dark_ulmeric: Caller = () => ({
  a: [
    ...ring,
    ...gribb(
      ['normal', 'minutes of the call to the human. present: me.'],
      ['wink', 'sorry. everything has minutes now.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', 'somebody had to be king. ulmeric had a form for it.'],
      ['normal', 'he chairs nine committees. there are six people.'],
      ['laugh1', "i'm on the committee for chairs. we're short of people to sit."],
      ['normal', 'last week he asked who is missing. for the list.'],
      ['blink', "it's a long meeting. we're still in it."],
      ['normal', 'when it gets late i go out, and call home.'],
      ['normal', 'nobody is there. so the machine answers. listen.'],
    ),
    ...osbrick(
      ['AYAYA', 'YOU HAVE REACHED THE HOUSE OF OSBRICK!'],
      ['nyeh', 'AND GRIBB! HE IS ASLEEP!'],
      ['isThatSo', 'LEAVE A MESSAGE. I SHALL ANSWER IT IN FULL.'],
      ['nervousLaugh', 'IF YOU ARE A TRAVELER, I AM ON MY WAY!'],
    ),
    ...gribb(
      ['blink', '...'],
      ['normal', 'i always leave one.'],
      ['normal', 'i say: no need to hurry.'],
      ['blink', 'motion to end the call. all in favor.'],
    ),
    ...click,
  ],
});

/** A few are left. Two of the guests have stayed to help. */
export const dark_generic: Caller = ({ kills, morvena, osbrick: hasBrother }) => ({
  a: [
    ...ring,
    ...gribb(
      ['laugh1', 'hotel kitchen. what can we burn for you?'],
      ['normal', 'sorry. habit. it was me who called you.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', 'everybody eats at the hotel now. it saves lamps.'],
      ['normal', 'the king meant to fly six guests home.'],
      ['wink', 'two of them got off again. they had seen our dishes.'],
    ),
    ...guest(4)('...and another thing. Who lets dishes pile up like that? For a hundred years?'),
    ...guest(5)('Have you eaten? Not you, Gribb. The one on the phone.'),
    ...gribb(['normal', 'they run the place. it has never been so loud.']),
    ...guest(4)('...as I was saying, a plate is a promise.'),
    ...tessop(
      ['neutralSweat', "I'm the queen, by the way."],
      ['neutralSweat', 'F-for want of a better word. And of anyone else.'],
    ),
    ...(hasBrother
      ? [
          ...gribb(['normal', 'my brother guards the soup.']),
          ...osbrick(
            ['isThatSo', 'HALT! ONE LADLE EACH! TWO FOR WHOEVER IS SAD!'],
            ['nervousSweat', 'EVERYBODY SAYS THEY ARE SAD.'],
            ['isThatSo', 'I BELIEVE THEM.'],
          ),
        ]
      : gribb(
          ['blink', "there's always one plate too many. i wash it anyway."],
          ['normal', "kindness doesn't ask. perseverance hands me the towel."],
        )),
    ...(morvena
      ? gribb(
          ['normal', 'a lady came up from the outlands. she brought her own apron.'],
          ['blink', 'she asked who did it. i said: customers come and go.'],
          ['normal', 'she looked at me for a while. then she made pie.'],
        )
      : []),
    ...tessop(
      ['uhButHeresTheDeal', 'I keep a list of who is missing. I read it out on Sundays.'],
      ['garbo', kills > 19 ? 'We start on Saturday.' : 'Then everyone adds something that they did well.'],
      ['uhButHeresTheDeal', "You aren't on it. You're not missing. You're only g-gone."],
    ),
    ...click,
  ],
});

/** The shortcut leads past nearly everybody. */
export const light_ultra: Caller = ({ guards, isFeared, kills, morvena }) => ({
  a: [
    ...ring,
    ...gribb(
      ['wink', 'you took the staff entrance. and the staff exit.'],
      ['laugh1', 'best customer i ever had. zero complaints.'],
    ),
  ],
  b: [
    ...gribb(
      ['normal', 'people keep asking: was there a human?'],
      ['wink', 'i say: blink and you miss it. i blinked.'],
      ...(morvena ? [] : [['blink', "there was a lady who would have noticed. you didn't miss her."] as const]),
      ['normal', 'the big chair is for rent. the king is flying his guests home.'],
      [
        'normal',
        isFeared ? 'nobody wants it. they think you might come back for it.' : 'two have asked. one was a plant.',
      ],
      [
        'blink',
        guards < 6
          ? 'the guard has vacancies, too. you know which.'
          : 'the guard would like to meet you. they read about you.',
      ],
    ),
    ...osbrick(
      ['ayoo', 'IS THAT THE HUMAN? FROM MY WAITING ROOM?'],
      ['disbeef', 'THE CHAIR WAS STILL WARM. THE WALL WAS GONE.'],
      ['nervousLaugh', 'I HAD NINE PUZZLES READY. NINE!'],
      ['isThatSo', 'I DID THEM MYSELF. I WAS VERY FAST. I KNEW THE ANSWERS.'],
    ),
    ...gribb(
      ['normal', 'he kept your chair. he dusts it.'],
      [
        'normal',
        kills > 9
          ? 'next time, take the road. slowly. with your hands in your pockets.'
          : 'next time, take the road. it has a skeleton on it.',
      ],
      ['wink', "two, if i'm awake."],
    ),
    ...click,
  ],
});

/** Nobody is left to hand the phone to. It ends where one stands behind the child. */
export const light_gribb: Caller = ({ guards, isFeared }) => ({
  a: [...ring, ...gribb(['normal', 'hey.'], ['blink', 'windy here.'])],
  b: [
    ...gribb(
      ['normal', "i'm in the chair. the big one."],
      ['normal', 'the king went off with the guests. somebody had to keep it warm.'],
      ['wink', "i'm good at sitting."],
      ['normal', 'they asked me for a speech. i read them a price list.'],
      [
        'blink',
        guards < 2 ? 'three people clapped. that was all of us.' : "they clapped. they're polite, what's left of them.",
      ],
      ['normal', 'my brother would have liked the crown. it has points.'],
      ['blink', 'he would have inspected each of them.'],
      ['normal', 'i have a lot of time now. i read my shift book.'],
      ['normal', "there's a page in it i haven't written yet. in my handwriting."],
      ['blink', 'it says what you do next.'],
      [
        'normal',
        isFeared
          ? 'it says you knock on a door, and nobody dares to open.'
          : 'it says you come back, and are nice about it.',
      ],
      ['normal', 'it even says sorry. it looks good on you.'],
      ['blink', "so i thought: i'll save you the trip."],
    ),
    '<25>{*}{#x0}{#p/darkgribb}{#f/1}{#i/5}* turn around.',
  ],
});

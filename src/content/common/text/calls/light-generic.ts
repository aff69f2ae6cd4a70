// Nobody died. A whole house full of people calls, and has kept a day of the week free.
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { type Caller, click, gribb, nereth, osbrick, ring, tessop } from './lines';

/** Tuesday belongs to Nereth, who talks about how the two of them parted. */
function tuesday(): string[] {
  const { b, n } = SAVE.data;
  if (b.nereth_respecc)
    return [
      ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
      ...nereth(
        ['beingAwesomeForTenMinutesStraight', 'Tuesday is the BEST day, human! You know my law?'],
        ['beingAwesomeForTenMinutesStraight', 'Everyone has to finish what they start! Songs! Soup! FIGHTS!'],
      ),
      ...tessop(['inquisitive', 'She means yours.']),
      ...nereth(['whatevs', 'You put your weapon down. In the middle of MY last verse.'], ['wtfbro', 'Who DOES that?']),
      ...tessop(['FR', 'She has asked the whole street.']),
      ...nereth(
        ['whatevs', 'For years that verse ended with someone falling over.'],
        ['cutscene1', 'Now it ends: and then they both went home.'],
      ),
      ...tessop(['cutscene2', "It's the best line in the whole ballad."]),
      ...nereth(['wtfbro', "It doesn't RHYME, Tessop!"]),
      ...tessop(['smileSweat', "It d-doesn't have to."]),
    ];
  if (n.plot_date >= 2.1)
    return [
      ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
      ...nereth(['beingAwesomeForTenMinutesStraight', 'On Tuesdays everyone cooks! With FIRE!']),
      ...tessop(['inquisitive', 'On Wednesdays we paint the ceiling.']),
      ...nereth(
        ['beingAwesomeForTenMinutesStraight', 'You have to see the new kitchen, human! It has a DOOR!'],
        ['wtfbro', 'The old one had a door, too. You were there. You saw it go.'],
      ),
      ...tessop(['FR', 'I have the bill. It says: one house.']),
      ...nereth(['whatevs', 'I kept your cup. No one else may drink from it.'], ['cutscene1', "It's only a cup."]),
      ...tessop(['cutscene2', 'She salutes it in the morning.']),
      ...nereth(['whatevs', 'I salute the SHELF, Tessop.']),
      ...tessop(['smileSweat', "There's nothing else on that shelf."]),
      ...nereth(['wtfbro', "It's a NEW shelf!"]),
    ];
  return [
    ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
    ...nereth(['whatevs', "I don't even know this human."]),
    ...tessop(['IDK', 'You chased them through the whole Foundry.']),
    ...nereth(['wtfbro', "That's not KNOWING someone! That's running behind them!"]),
    ...tessop(['neutralSweat', "She'd like to see you from the front."]),
    ...nereth(['pensive', 'My law is: no one eats before the guests do.']),
    ...tessop(['neutralSweat', 'We had no guests on Tuesday.']),
    ...nereth(['pensive', 'So no one ate.']),
    ...tessop(['smileSweat', 'It was a long Tuesday.']),
    ...nereth(['whatevs', 'Whatever. The law is GOOD.']),
  ];
}

/** What people say when Tessop mentions the human. */
const talkOfTown = (isFeared: boolean): string[] =>
  isFeared
    ? tessop(
        ['neutralSweat', 'I should say that not everyone is looking forward to you.'],
        ['uhButHeresTheDeal', "You didn't kill anyone. But you showed them that you could."],
        ['thatSucks', 'Some of them still take the long way around the market.'],
        ['FR', 'So my law was: no one has to be afraid today.'],
        ['FR', 'They stuck to it. Until midnight.'],
        ['neutralSweat', 'It was such a nice evening.'],
        ['cutscene2', 'I think that law would work better if it came from you.'],
      )
    : tessop(
        ['theFactIs', 'People ask me when you are coming. In shops. On the stairs.'],
        ['welp', "I say I don't know. I used to have a percent for that."],
        ['cutscene2', 'They ask again the next morning.'],
      );

const thursday = (): string[] => [
  ...tessop(
    ['cutscene2', 'You see, a week has seven days. We are six.'],
    ['welp', "We've asked everyone. No one will take Thursday."],
  ),
  ...osbrick(['isThatSo', 'THURSDAY IS TAKEN!'], ['nyeh', 'HELLO, FRIEND! THIS IS THE KING! IT IS WEDNESDAY!']),
  ...tessop(['yeahYouKnowWhatsUpCenter', "Your Majesty, you're standing on the cable."]),
  ...osbrick(['cutscene1', 'I AM KING UNTIL MIDNIGHT.'], ['nervousLaugh', 'MY LAW IS: NOBODY COOKS FOR ONE.']),
  ...nereth(
    ['beingAwesomeForTenMinutesStraight', 'So they all came to MY kitchen! ELEVEN people!'],
    ['sweating', 'I have six chairs.'],
  ),
  ...osbrick(['isThatSo', 'I MEASURED CHAIRS. THEN I MEASURED PEOPLE.'], ['nervousSweat', 'THE RESULT WAS: LAPS.']),
  ...nereth(['cutscene1', "I held Tessop's plate. The whole evening."], ['wtfbro', 'It was EMPTY. So WHAT?']),
  ...tessop(['cutscene1', 'It was a very g-good evening.']),
  ...osbrick(
    ['cutscene1', 'THEN I SET THE TABLE FOR TOMORROW.'],
    ['nervousSweat', 'AND I LOOKED AT THE LIST. WHOSE DAY IS IT?'],
    ['cutscene1', 'IT IS YOURS, FRIEND.'],
  ),
  ...tessop(['smileSweat', 'We wrote you down for Thursday. In pencil.']),
  ...osbrick(['nyeh', 'I WENT OVER IT IN INK.']),
];

function invitation(): string[] {
  const { b, n } = SAVE.data;
  if (n.plot_date < 1.1) return osbrick(['cutscene1', 'YOU NEVER SAW MY ROOM. IT HAS A DOOR FOR THAT.']);
  return b.flirt_osbrick
    ? osbrick(['cutscene1', 'YOU ONCE SAID A VERY GALLANT THING TO ME. I FILED IT.'])
    : osbrick(['cutscene1', 'WE HAD AN EVENING ONCE. I GAVE IT FULL MARKS.']);
}

/** Saturday belongs to Bimm, unless he was left hanging from a bridge. */
const saturday = (): string[] =>
  SAVE.data.b.f_state_bimm_betray
    ? osbrick(
        ['isThatSo', 'WE ASKED BIMM TO SPEAK TO YOU, TOO.'],
        ['nervousSweat', 'HE SAID: NO, THANK YOU.'],
        ['nervousSweat', 'HE IS VERY POLITE NOW.'],
        ['isThatSo', 'WHAT HAPPENED ON THAT BRIDGE?'],
        ['cutscene1', 'HE HELD A DOOR FOR ME TODAY. I DID NOT LIKE IT.'],
      )
    : osbrick(
        ['isThatSo', 'BIMM IS PULLING AT MY CAPE. HE WANTS TO SPEAK.'],
        ['nervousLaugh', 'HE MAY NOT. HE WOULD NEVER STOP.'],
        ['cutscene1', 'HE SAYS: FIRST THURSDAY WITH A HUMAN!'],
        ['isThatSo', 'HE SAYS: AND WILL THEY FALL OFF THE THRONE?'],
        ['nervousLaugh', 'HE SAYS IT IS EASY. HE IS SHOWING US NOW.'],
      );

/** How the player is remembered from the shows. */
const fame = (isFeared: boolean): string[] =>
  iFancyYourVilliany()
    ? [
        ...tessop(['WTF', 'On television you were the villain. People still boo your poster.']),
        ...osbrick(['isThatSo', 'I HAVE THE POSTER. I BOO IT GOOD NIGHT.']),
        ...tessop(['WTF2', 'He means that kindly.']),
        ...(isFeared
          ? tessop(
              ['FR', 'But you did it off television, too. No one boos that.'],
              ['smileSweat', "Come anyway. We'll leave the p-poster at home."],
            )
          : tessop(
              ['nervousLaugh', 'I tell them it was a costume.'],
              ['smileSweat', 'You never even dented anyone. I have that in writing!'],
            )),
      ]
    : [
        ...tessop(['WTF', 'They run your shows again. Every single evening!']),
        ...osbrick(['isThatSo', 'THE HUMAN LIVES! I AM SURPRISED EACH TIME.']),
        ...tessop(['WTF2', 'He watches from behind the sofa.']),
        ...(isFeared
          ? tessop(
              ['FR', "They don't run what you did between the shows."],
              ['smileSweat', "I'd like to talk about that. With tea, and not on a tape."],
            )
          : tessop(
              ['nervousLaugh', 'Three kids built themselves a spanner. Out of spaghetti.'],
              ['smileSweat', 'It bends. They have fixed a lot of p-pillows.'],
            )),
      ];

/** Gribb has done the books, and something is left over. */
const receipt: string[] = [
  ...gribb(
    ['normal', "hey. friday's king here."],
    ['blink', 'my law was: everybody lies down. you missed it. so did we.'],
  ),
  ...tessop(['yeahYouKnowWhatsUp', 'It was the best law of the whole week!']),
  ...gribb(['normal', "i'd like a word with the human. alone."]),
  ...osbrick(['isThatSo', 'WE ARE ALL STANDING RIGHT HERE, GRIBB.']),
  ...gribb(['wink', 'then look at the wall.']),
  ...osbrick(['cutscene1', 'WE ARE LOOKING AT THE WALL.']),
  ...tessop(['neutralSweat', "It's a nice wall."]),
  ...gribb(
    ['normal', 'i keep a book. who comes in. who goes out.'],
    ['normal', 'last night i added up your page.'],
    ['blink', 'nobody is missing. i added it up again. nobody.'],
    ['normal', "and it still doesn't come out even."],
  ),
  ...osbrick(['nervousSweat', 'SHALL I HELP YOU WITH THE SUM, BROTHER?']),
  ...tessop(['inquisitive', 'He turned around! Osbrick, you turned around!']),
  ...osbrick(['nervousLaugh', 'THE WALL WAS FINISHED.']),
  ...gribb(
    ['blink', "like when you leave a shop, and you've still got the basket."],
    ['normal', 'you paid. everybody waved. and there you stand with a basket.'],
  ),
  ...tessop(['theFactIs', "What's in the basket?"]),
  ...gribb(['normal', "everything we didn't get around to."]),
  ...osbrick(['cutscene1', 'I HAVE A LIST OF THAT!'], ['isThatSo', 'ONE: AN EVENING AT MY HOUSE.']),
  ...tessop(['smileSweat', "Two: an evening at Nereth's. Wear something f-fireproof."]),
  ...osbrick(['isThatSo', 'THREE: SAY GOOD NIGHT TO EVERYBODY.'], ['AYAYA', 'I LIKE THREE!']),
  ...tessop(
    ['theFactIs', 'Four is from the king. He crossed it out.'],
    ['neutralSweat', 'It says: I had one more thing to ask them.'],
    ['welp', 'I think you could say yes to that.'],
  ),
  ...gribb(
    ['normal', 'so if you ever find yourself in that lift again.'],
    ['blink', "and don't ask me how. i only keep the book."],
    ['normal', "don't hurry."],
  ),
  ...tessop(
    ['inquisitive', 'What kind of book is that, Gribb?'],
    ['welp', "He's looking at the wall."],
    ['neutralSweat', 'Oh no. The tape is nearly full.'],
    ['smileSweat', 'Does anyone want to say something? Quickly?'],
    ['cutscene3', '...'],
    ['WTF', "You've all been talking for TEN MINUTES!"],
  ),
  ...osbrick(
    ['nervousSweat', 'I HAD A LAST WORD. IT WAS BEAUTIFUL.'],
    ['nervousSweat', 'NOW EVERYBODY IS LOOKING AT ME.'],
    ['cutscene1', 'FRIEND. HAVE YOU EATEN?'],
  ),
  ...gribb(['wink', "that's it. that was the beautiful one."]),
  ...tessop(
    ['yeahYouKnowWhatsUpCenter', 'We can just leave the phone here, on your chair.'],
    ['yeahYouKnowWhatsUp', "Then you'll hear a bit of the evening."],
    ['smileSweat', 'Osbrick, the pot is b-boiling over.'],
  ),
  ...osbrick(
    ['AYAYA', 'IT IS SINGING!'],
    ['nyeh', 'SIX PLATES! NO. WAIT. IT IS NEARLY MIDNIGHT.'],
    ['nervousLaugh', 'WHO IS KING IN A MINUTE?'],
  ),
  ...tessop(['inquisitive', 'Thursday.'], ['cutscene2', 'Then we need seven.']),
  ...osbrick(['cutscene1', 'SEVEN PLATES!']),
  ...gribb(['blink', "take your time. it's your day."]),
  ...tessop(['smileSweat', "Light's on."]),
];

export const light_generic: Caller = ({ isFeared }) => {
  const { b, n } = SAVE.data;
  return {
    a: [
      ...ring,
      ...tessop(
        ['yeahYouKnowWhatsUp', "Quiet, everyone! It's r-ringing!"],
        ['cutscene2', "Oh. It's only the machine."],
        ['yeahYouKnowWhatsUpCenter', 'Hello, machine! Tell the human that ninety percent of us are here!'],
        ['smileSweat', 'The other ten percent is in the kitchen.'],
      ),
    ],
    b: [
      ...tessop(
        ['yeahYouKnowWhatsUp', 'First: the field is open! And no one has left! Only the king.'],
        ['theFactIs', "He's flying his six guests home. It's a long way."],
        ['smileSweat', 'He calls every evening, and asks what children eat.'],
        ['neutralSweat', 'So now we have an empty throne, and no one wants it.'],
        ['haveSomeCompassion', 'We held a meeting. It took two days. I cried in it.'],
        ['yeahYouKnowWhatsUpCenter', 'In the end we made a list. Everyone is king for one day a week!'],
        ['welp', 'Whoever is king makes one law. At midnight the law is over.'],
        ['sideSad', 'It was my idea. You were always so good at taking turns.'],
      ),
      ...tuesday(),
      ...tessop(
        ['yeahYouKnowWhatsUp', 'Saturday is Bimm. His law was: everyone goes first!'],
        ['WTF', 'There was an a-accident at the door.'],
        ['yeahYouKnowWhatsUp', 'Sunday is Sullimoop.'],
        ['yeahYouKnowWhatsUp', 'His law says: please look at something else.'],
      ),
      ...talkOfTown(isFeared),
      ...tessop(['cutscene2', 'Did I s-say that well?']),
      ...nereth(['whatevs', 'You said it FINE.']),
      ...(b.nereth_respecc || n.plot_date >= 2.1
        ? [
            ...nereth(['squidgames', 'Now tell them about THURSDAY!']),
            ...tessop(['smileSweat', 'I was getting to Thursday.']),
            ...nereth(['cutscene1', 'You were going AROUND it.']),
          ]
        : [
            ...nereth(['squidgames', "Tell them what's wrong with THURSDAY!"]),
            ...tessop(['smileSweat', "N-nothing is wrong with it. It's just empty."]),
            ...nereth(['cutscene1', "That's what's WRONG with it."]),
          ]),
      ...thursday(),
      ...invitation(),
      ...osbrick(
        ['nervousLaugh', 'I WANTED TO SAY THAT FIRST.'],
        ['nervousLaugh', 'I TRIED IT OUT ON THE KETTLE. IT WHISTLED.'],
      ),
      ...saturday(),
      ...osbrick(['whatchaGonnaDo', 'I AM TOLD TO HURRY. THE TAPE IS SHORT.']),
      ...tessop(['inquisitive', "It's a v-very long tape, Osbrick."]),
      ...osbrick(['isThatSo', 'THEN WHY DO YOU ALL KEEP LOOKING AT IT?']),
      ...tessop(['welp', 'Because when it ends we have to hang up.']),
      ...osbrick(['nervousLaugh', 'OH.'], ['isThatSo', 'THEN I SHALL TALK MORE SLOWLY.']),
      ...fame(isFeared),
      ...receipt,
      ...click,
    ],
  };
};

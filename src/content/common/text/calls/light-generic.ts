// Nobody died. A whole house full of people calls, and has kept a day of the week free.
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { type Caller, click, gribb, nereth, osbrick, ring, tessop } from './lines';

/** Tuesday belongs to Nereth, who talks about how the two of them parted. */
function tuesday(): string[] {
  // The save is read here, inside the function, so the choice between the three versions follows
  // the save at the moment the call is put together, not at import. Whichever version is chosen
  // opens with the same line about Monday and Tuesday, because light_generic spreads the result
  // straight after Tessop has explained the weekly turns and goes on to Saturday right afterwards.
  // A new version has to start and stop at those same two points.
  const { b, n } = SAVE.data;
  // This flag is tested before the date, so it wins when both would apply: a save with
  // nereth_respecc set and a plot_date past evening.captainEnd still gets the law about finishing
  // songs, not the new kitchen. Each speaker helper yields its own run of strings, and the spreads
  // join them into one flat list whose order is the order of the conversation. Moving a spread
  // therefore moves a reply away from the line it answers.
  if (b.nereth_respecc)
    return [
      ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
      ...nereth(
        ['beingAwesomeForTenMinutesStraight', 'Tuesday is the BEST day, human! Want to hear my law?'],
        ['beingAwesomeForTenMinutesStraight', 'Everyone has to finish what they start! Songs! Soup! FIGHTS!'],
      ),
      ...tessop(['inquisitive', 'She means yours.']),
      ...nereth(['whatevs', 'I said STOP. In the middle of MY last verse.'], ['wtfbro', 'Who DOES that?']),
      ...tessop(['FR', 'She asked the whole street.']),
      ...nereth(
        ['whatevs', 'For years that verse ended with someone falling over.'],
        ['cutscene1', 'Now it ends: and then they both went home.'],
      ),
      ...tessop(['cutscene2', "It's the best line in the whole ballad."]),
      ...nereth(['wtfbro', "It doesn't RHYME, Tessop!"]),
      ...tessop(['smileSweat', "It d-doesn't have to."]),
    ];
  // The comparison includes the boundary, so a plot_date equal to evening.captainEnd already
  // counts as having been there for the cooking, and one just below it falls through to the last
  // version. Nereth speaks here as someone who knows the player: she keeps a cup for them and
  // reminds them of the old door. That is why light_generic repeats this test, together with the
  // flag above, when she later brings up Thursday.
  if (n.plot_date >= evening.captainEnd)
    return [
      ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
      ...nereth(['beingAwesomeForTenMinutesStraight', 'On Tuesdays everyone cooks! With FIRE!']),
      ...tessop(['inquisitive', 'On Wednesdays we paint the ceiling.']),
      ...nereth(
        ['beingAwesomeForTenMinutesStraight', 'You have to see the new kitchen, human! It has a DOOR!'],
        ['wtfbro', 'The old one had a door, too. You were there. You saw it go.'],
      ),
      ...tessop(['FR', 'I have the bill. It says: one house.']),
      ...nereth(['whatevs', 'I kept your cup. No one else gets to drink from it.'], ['cutscene1', "It's just a cup."]),
      ...tessop(['cutscene2', 'She salutes it in the morning.']),
      ...nereth(['whatevs', 'I salute the SHELF, Tessop.']),
      ...tessop(['smileSweat', "There's nothing else on that shelf."]),
      ...nereth(['wtfbro', "It's a NEW shelf!"]),
    ];
  // The player has stood at her door, and gone.
  const hasOpened = n.plot_date >= evening.doorOpen;
  // Only a save that failed both tests above gets here, so Nereth can say she does not know this
  // human. The one boolean hasOpened picks three separate lines, which have to agree with one
  // another. With plot_date at or past evening.doorOpen they are the opened door, the visit that
  // was only wind, and a rhyme for door. Below it they are the cup of water, the bath, and a rhyme
  // for cup. Changing one of the three means changing its partners.
  return [
    ...tessop(['smileSweat', 'Monday is me. Tuesday is Nereth.']),
    ...nereth(['whatevs', "I don't even know this human."]),
    ...tessop(['IDK', hasOpened ? 'You opened your door to them.' : 'They poured a cup of water on you.']),
    ...nereth([
      'wtfbro',
      hasOpened
        ? "Then they were GONE! That wasn't a VISIT! That was the WIND!"
        : "That's not KNOWING someone! That's a BATH!",
    ]),
    ...tessop([
      'neutralSweat',
      hasOpened ? 'Now she needs something that rhymes with door.' : 'Now she needs something that rhymes with cup.',
    ]),
    ...nereth(['pensive', 'My law was: no one eats before the guests do.']),
    ...tessop(['neutralSweat', 'We had no guests on Tuesday.']),
    ...nereth(['pensive', 'So no one ate.']),
    ...tessop(['smileSweat', 'It was a long Tuesday.']),
    ...nereth(['whatevs', "Whatever. It's a GOOD law."]),
  ];
}

/** What people say when Tessop mentions the human. */
const talkOfTown = (isFeared: boolean): string[] =>
  isFeared
    ? tessop(
        ['neutralSweat', 'I should warn you. Not everyone is looking forward to seeing you.'],
        ['uhButHeresTheDeal', "You didn't kill anyone. But you showed them you could."],
        ['thatSucks', 'Some of them still take the long way around the market.'],
        ['FR', 'So my law was: no one has to be scared today.'],
        ['FR', 'And no one was. Until midnight.'],
        ['neutralSweat', 'It was such a nice evening.'],
        ['cutscene2', 'I think that law would work better coming from you.'],
      )
    : tessop(
        ['theFactIs', "People keep asking me when you're coming. In stores. On the stairs."],
        ['welp', "I say I don't know. I used to have a percentage for that."],
        ['cutscene2', 'The next morning they ask again.'],
      );

/**
 * The joke rests on a count kept across several functions: Tessop has Monday, Nereth Tuesday,
 * Osbrick Wednesday, Gribb Friday, Bimm Saturday and Sullimoop Sunday. That is six rulers for
 * seven days, so exactly Thursday is left. Giving anyone another day breaks it. The six chairs
 * matter too: eleven people came, five more than could sit, hence the laps, and receipt() later
 * raises six chairs to seven for the player. Nothing here depends on the save or on isFeared, so
 * the text is the same for each player who gets this call.
 */
const thursday = (): string[] => [
  ...tessop(
    ['cutscene2', 'The thing is, a week has seven days. And there are six of us.'],
    ['welp', 'We asked around. No one wants Thursday.'],
  ),
  ...osbrick(['isThatSo', 'THURSDAY IS TAKEN!'], ['nyeh', 'HELLO, FRIEND! THIS IS THE KING! IT IS WEDNESDAY!']),
  ...tessop(['yeahYouKnowWhatsUpCenter', "Your Majesty, you're standing on the cord."]),
  ...osbrick(['cutscene1', 'I AM KING UNTIL MIDNIGHT.'], ['nervousLaugh', 'MY LAW IS: NOBODY COOKS FOR ONE.']),
  ...nereth(
    ['beingAwesomeForTenMinutesStraight', 'So they all came to MY kitchen! ELEVEN people!'],
    ['sweating', 'I have six chairs.'],
  ),
  ...osbrick(['isThatSo', 'I MEASURED THE CHAIRS. THEN THE PEOPLE.'], ['nervousSweat', 'THE RESULT WAS: LAPS.']),
  ...nereth(['cutscene1', 'I got Tessop. On my KNEE. All evening.'], ['wtfbro', 'My leg fell asleep. So WHAT?']),
  ...tessop(['cutscene1', 'It was a really g-good evening.']),
  ...osbrick(
    ['cutscene1', 'THEN I LOOKED AT THE LIST.'],
    ['nervousSweat', 'WHO IS KING TOMORROW?'],
    ['cutscene1', 'YOU ARE, FRIEND.'],
  ),
  ...tessop(['smileSweat', 'We wrote you down for Thursday. In pencil.']),
  ...osbrick(['nyeh', 'I WENT OVER IT IN INK.']),
];

/**
 * Each of the three outcomes is a single line spoken by Osbrick, and that is a condition for the
 * caller: light_generic follows it at once with Osbrick saying he wanted to say that first and had
 * tried it on the kettle. An outcome given to another speaker, or one that is not a warm remark to
 * the player, would leave that follow-up pointing at nothing. It also carries on from thursday(),
 * which closes with Osbrick.
 */
function invitation(): string[] {
  // Both values come from the same save, but they do not weigh the same. The date is judged first,
  // and flirt_osbrick is looked at only once that test has been passed. A save with the flirt flag
  // set and a plot_date below evening.osbrickEnd still hears about the dinner that is keeping
  // warm.
  const { b, n } = SAVE.data;
  // The boundary itself belongs to the later lines: a plot_date equal to evening.osbrickEnd counts
  // as an evening spent, and only a smaller one as a dinner missed. receipt() makes the same
  // comparison for the first entry on Osbrick's list, a long evening before the boundary and
  // another evening from it on. The two must use the same test, or he would regret a missed dinner
  // here and ask for a second one a few minutes later.
  if (n.plot_date < evening.osbrickEnd) return osbrick(['cutscene1', 'YOU NEVER STAYED FOR DINNER. IT IS STILL WARM.']);
  // From here on the evening has taken place, so both answers may refer back to it. The flag is
  // tested for truthiness, which means that a value never set gives the gold star, the same as one
  // set to false.
  return b.flirt_osbrick
    ? osbrick(['cutscene1', 'YOU ONCE SAID A VERY GALLANT THING TO ME. I FILED IT.'])
    : osbrick(['cutscene1', 'WE HAD AN EVENING ONCE. I GAVE IT A GOLD STAR.']);
}

/** Saturday belongs to Bimm, unless he was left hanging from a bridge. */
const saturday = (): string[] =>
  SAVE.data.b.f_state_bimm_betray
    ? osbrick(
        ['isThatSo', 'WE ASKED BIMM TO SAY HELLO, TOO.'],
        ['nervousSweat', 'HE SAID: NO, THANK YOU.'],
        ['nervousSweat', 'HE IS VERY POLITE NOW.'],
        ['isThatSo', 'WHAT HAPPENED ON THAT BRIDGE?'],
        ['cutscene1', 'HE HELD A DOOR FOR ME TODAY. I DID NOT LIKE IT.'],
      )
    : osbrick(
        ['isThatSo', 'BIMM IS PULLING ON MY CAPE. HE WANTS A TURN.'],
        ['nervousLaugh', 'HE MAY NOT HAVE ONE. HE WOULD NEVER STOP.'],
        ['cutscene1', 'HE SAYS: FIRST THURSDAY WITH A HUMAN!'],
        ['isThatSo', 'HE SAYS: AND WILL THEY FALL OFF THE THRONE?'],
        ['nervousLaugh', 'HE SAYS IT IS EASY. HE IS SHOWING US NOW.'],
      );

/** How the player is remembered from the shows. */
const fame = (isFeared: boolean): string[] =>
  iFancyYourVilliany()
    ? [
        ...tessop(['WTF', 'On TV you were the villain. People still boo your poster.']),
        ...osbrick(['isThatSo', 'I HAVE THE POSTER. I BOO IT GOOD NIGHT.']),
        ...tessop(['WTF2', 'He means that kindly.']),
        ...(isFeared
          ? tessop(
              ['FR', 'But you did it off the air, too. No one boos that.'],
              ['smileSweat', "Come anyway. We'll leave the p-poster at home."],
            )
          : tessop(
              ['nervousLaugh', 'I tell them it was a costume.'],
              ['smileSweat', 'Everyone got home in one piece. I have that in writing!'],
            )),
      ]
    : [
        ...tessop(['WTF', "They're showing your shows again. I can't look!"]),
        ...osbrick(['isThatSo', 'THE HUMAN LIVES! I AM SURPRISED EVERY TIME.']),
        ...tessop(['WTF2', 'He watches from behind the couch. So do I.']),
        ...(isFeared
          ? tessop(
              ['FR', "They don't show what you did in between."],
              ['smileSweat', "I'd like to talk about that. Over tea, not on a tape."],
            )
          : tessop(
              ['nervousLaugh', 'Three kids built their own spanner. Out of spaghetti.'],
              ['smileSweat', "It bends. So far they've fixed a lot of p-pillows."],
            )),
      ];

/** Gribb has done the books, and something is left over. */
const receipt = (): string[] => [
  ...gribb(
    ['normal', "hey. friday's king here."],
    ['blink', 'my law was: naps for everybody. you missed it. so did we.'],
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
    ['blink', "nobody's missing. i added it up again. nobody."],
    ['normal', "and it still doesn't come out even."],
  ),
  ...osbrick(['nervousSweat', 'SHALL I HELP YOU WITH THE MATH, BROTHER?']),
  ...tessop(['inquisitive', 'He turned around! Osbrick, you turned around!']),
  ...osbrick(['nervousLaugh', 'THE WALL WAS FINISHED.']),
  ...gribb(
    ['blink', "it's like when you walk out of a store with the basket."],
    ['normal', 'you paid. everybody waved. and there you are, with a basket.'],
  ),
  ...tessop(['theFactIs', "What's in the basket?"]),
  ...gribb(['normal', "everything we didn't get around to."]),
  ...osbrick(
    ['cutscene1', 'I HAVE THAT AS A LIST!'],
    [
      'isThatSo',
      SAVE.data.n.plot_date < evening.osbrickEnd
        ? 'ONE: A LONG EVENING AT MY HOUSE.'
        : 'ONE: ANOTHER EVENING AT MY HOUSE.',
    ],
  ),
  ...tessop(['smileSweat', "Two: an evening at Nereth's. Wear something f-fireproof."]),
  ...osbrick(['isThatSo', 'THREE: SAY GOOD NIGHT TO EVERYBODY.'], ['AYAYA', 'I LIKE THREE!']),
  ...tessop(
    ['theFactIs', 'Four is from the king. He crossed it out.'],
    ['neutralSweat', 'It says: I had one more thing to ask them.'],
    ['welp', 'I think you could say yes to that.'],
  ),
  ...gribb(
    ['normal', 'so if you ever end up in that lift again.'],
    ['blink', "don't ask me how. i just keep the book."],
    ['normal', 'no rush.'],
  ),
  ...tessop(
    ['inquisitive', 'What kind of book is that, Gribb?'],
    ['welp', "He's looking at the wall."],
    ['neutralSweat', "Oh no. The tape's almost full."],
    ['smileSweat', 'Does anyone want to say one last thing? Quick!'],
    ['cutscene3', '...'],
    ['WTF', "You've all been talking for TEN MINUTES!"],
  ),
  ...osbrick(
    ['nervousSweat', 'I HAD ONE LAST THING. IT WAS BEAUTIFUL.'],
    ['nervousSweat', 'NOW EVERYBODY IS LOOKING AT ME.'],
    ['cutscene1', 'FRIEND. HAVE YOU EATEN?'],
  ),
  ...gribb(['wink', "that's it. that was the beautiful one."]),
  ...tessop(
    ['yeahYouKnowWhatsUpCenter', 'We could just leave the phone off the hook.'],
    ['yeahYouKnowWhatsUp', "Then you'd hear a little of the evening."],
    ['smileSweat', 'Osbrick, the pot is b-boiling over.'],
  ),
  ...osbrick(
    ['AYAYA', 'IT IS SINGING!'],
    ['nyeh', 'I SHALL SET THE TABLE. SIX CHAIRS!'],
    ['nervousLaugh', 'WHY ARE YOU ALL LOOKING AT THE CLOCK?'],
  ),
  ...tessop(['inquisitive', "Because it's almost Thursday."], ['cutscene2', 'Then we need seven.']),
  ...osbrick(['cutscene1', 'SEVEN CHAIRS!']),
  ...gribb(['blink', "take your time. it's your day."]),
  ...tessop(['smileSweat', "Light's on."]),
];

/**
 * The week is told out of order, and the pieces lean on that. Every version of tuesday() covers
 * Monday and Tuesday, the lines after it take Saturday and Sunday, thursday() reveals that Osbrick
 * rules on Wednesday, and Friday waits for Gribb in receipt(). Of the facts handed in only
 * isFeared is used, and it goes to both talkOfTown() and fame(), so that the warning in the first
 * and the talk about what was done off the air in the second belong to the same player. The ring
 * opens the first list and the click closes the second.
 */
export const light_generic: Caller = ({ isFeared }) => {
  // These two values serve one choice further down, the way Nereth leads into Thursday. Its
  // condition joins the first two tests of tuesday() with an or, so it is true exactly when she
  // spoke there as a friend. With nereth_respecc unset and plot_date one below evening.captainEnd,
  // tuesday() has her say she does not know this human, and the lead-in is the one where she asks
  // what is wrong with Thursday. A change to either test in tuesday() has to be made here as well.
  const { b, n } = SAVE.data;
  return {
    a: [
      ...ring,
      ...tessop(
        ['yeahYouKnowWhatsUp', "Quiet, everyone! It's r-ringing!"],
        ['cutscene2', "Oh. It's just the machine."],
        ['yeahYouKnowWhatsUpCenter', 'Hello, machine! Tell the human ninety percent of us are here!'],
        ['smileSweat', 'The other ten percent is in the kitchen.'],
      ),
    ],
    b: [
      ...tessop(
        ['yeahYouKnowWhatsUp', 'So, the field is open! And no one left! Well. The king did.'],
        ['theFactIs', "He's flying his six guests home. It's a long way."],
        ['smileSweat', 'He calls every night to ask what kids eat.'],
        ['sideSad', "So now there's an empty throne, and no one wants it."],
        ['neutralSweat', 'We had a meeting about it. It took two days. I cried on both.'],
        ['yeahYouKnowWhatsUpCenter', 'Now we take turns! Each of us is king for one day a week!'],
        ['welp', 'Whoever is king makes one law. It runs out at midnight.'],
        ['haveSomeCompassion', 'I got the idea from you. You were always so good at taking turns.'],
      ),
      ...tuesday(),
      ...tessop(
        ['yeahYouKnowWhatsUp', 'Saturday is Bimm. His law was: everyone goes first!'],
        ['WTF', 'There was an a-accident at the door.'],
        ['yeahYouKnowWhatsUp', 'Sunday is Sullimoop.'],
        ['yeahYouKnowWhatsUp', 'His law says: please look at something else.'],
      ),
      ...talkOfTown(isFeared),
      ...tessop(['cutscene2', 'Did that come out all r-right?']),
      ...nereth(['whatevs', 'You did FINE.']),
      ...(b.nereth_respecc || n.plot_date >= evening.captainEnd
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
        ['nervousLaugh', 'I TRIED IT ON THE KETTLE. THERE WERE TEARS.'],
      ),
      ...saturday(),
      ...osbrick(['whatchaGonnaDo', 'I AM TOLD TO HURRY. THE TAPE IS SHORT.']),
      ...tessop(['inquisitive', "It's a v-very long tape, Osbrick."]),
      ...osbrick(['isThatSo', 'THEN WHY DO YOU ALL KEEP LOOKING AT IT?']),
      ...tessop(['welp', 'Because when it ends we have to hang up.']),
      ...osbrick(['nervousLaugh', 'OH.'], ['isThatSo', 'THEN I SHALL TALK MORE SLOWLY.']),
      ...fame(isFeared),
      ...receipt(),
      ...click,
    ],
  };
};

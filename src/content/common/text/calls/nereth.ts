// The calls about a captain who has nobody left to take orders from.
import { SAVE } from '#game/save';
import { type Caller, click, gribb, nereth, osbrick, ring, tessop } from './lines';

/** She doesn't leave a message. */
export const dark_death: Caller = ({ osbrick: hasFriend }) => ({
  a: [],
  b: [
    ...ring,
    ...nereth(
      ['youKilledHimStare', 'Is it on? Good.'],
      ['youKilledHim', 'I read the list of my guard this morning. It took four seconds.'],
      ['youKilledHimPensive', 'I used to need a breath in the middle.'],
      ['grr', "I've been writing a ballad about you."],
      ['grr', 'Since I was a cadet. You know how it ends?'],
    ),
    ...tessop(['neutralSweat', 'N-Nereth. You said you only wanted to hear their voice.']),
    ...nereth(
      ['grrSide', "I AM hearing it. It's breathing."],
      ['youKilledHim', 'It ends with: and no one came after them.'],
      ['youKilledHimStare', "That's a BAD ending. It doesn't rhyme with anything."],
    ),
    ...tessop(['uhButHeresTheDeal', "There's one ship left. It has fuel for one way."]),
    ...nereth(['youKilledHimSmile', 'I only need one.']),
    ...(hasFriend
      ? [
          ...osbrick(
            ['isThatSo', 'CAPTAIN. I HAVE PACKED YOU A LUNCH.'],
            ['nervousSweat', 'IT IS FOR TWO. IN CASE THE CHILD IS HUNGRY.'],
          ),
          ...nereth(['whatevs', '...'], ['youKilledHimPensive', "Osbrick. Go inside. It's cold."]),
          ...osbrick(['sad', 'YOU WILL BE BACK BY THURSDAY?']),
          ...nereth(['youKilledHimSide', "Don't hold the pasta for me."]),
        ]
      : [
          ...nereth(
            ['youKilledHim', "He filed a report on you. Did I tell you? It's one word."],
            ['youKilledHimStare', 'It says: polite.'],
          ),
          ...tessop(['garbo', 'I made it faster. I turned off everything that says: careful.']),
        ]),
    ...nereth(['grr', 'You have a small ship, human. It has one window.'], ['imOntoYouPunk', 'Look out of it.']),
    '<25>{*}{#x0}{#p/nereth}{#f/7}* From the top.{^40}{%}',
  ],
});

/**
 * One of two voices on the crossed line in dark_nereth. The markup is written out by hand, and
 * speaker and color are repeated on every line, unlike guest, which names its speaker only on the
 * first. That way a line needs nothing from the one before it, and the voice can come in right
 * after Tessop or after violet. pink('No!') gives one finished line in the color ffbbdc, and a
 * call without lines gives an empty list.
 */
const pink = (...lines: string[]) => lines.map(line => `<32>{#p/basic}{@fill=#ffbbdc}* ${line}`);
/**
 * The second voice, built the same way. Both use the speaker 'basic', so the color d4bbff is all
 * that marks a line as this one's and not pink's. The dots at the start come from the lines
 * themselves and aren't added here, so new lines have to bring their own. In dark_nereth violet
 * answers right after pink, and twice finishes a thought about Morvena's lamp or bench. Both ask
 * the same morvena flag there: if one were switched without the other, pink would talk of a bench
 * and violet would say that it's lit.
 */
const violet = (...lines: string[]) => lines.map(line => `<32>{#p/basic}{@fill=#d4bbff}* ${line}`);

/** The thrift shop has a telephone that hears more than it should. */
export const dark_nereth: Caller = ({ kills, morvena, osbrick: hasFriend }) => ({
  a: [
    ...ring,
    ...tessop(
      ['smarmy', 'This is the office of Her Majesty. I have ninety seconds.'],
      ['welp', "She thinks I'm ordering spears."],
    ),
  ],
  b: [
    ...tessop(
      ['uhButHeresTheDeal', "Nereth is the queen. She didn't want to."],
      ['uhButHeresTheDeal', 'No one else could lift the crown.'],
      ['neutralSweat', 'She has one law. It says: shoes OFF.'],
    ),
    ...pink('Did you hear? It says shoes off!'),
    ...violet("...and that's how he lost the other toe."),
    ...tessop(['inquisitive', 'Is there someone on this line?']),
    ...pink('No!'),
    ...violet('...never was.'),
    ...tessop(
      ['theFactIs', 'I built a star once. It had legs. You know what became of it.'],
      ['garbo', "I've kept the screws. I don't know what you do with screws like that."],
      ['garboCenter', 'Nereth says:'],
      ['garboCenter', 'build something that no one has to clap for.'],
    ),
    ...pink(
      morvena
        ? 'She means the lamp for the lady in the Outlands!'
        : 'She means the bench for the lady in the Outlands!',
    ),
    ...violet(
      morvena ? '...it is lit already. You can see it from here.' : '...nobody sits on it. But somebody could.',
    ),
    ...(hasFriend
      ? tessop(
          ['neutralSweat', 'Osbrick tests it every day.'],
          ['neutralSweat', "He says it's APPROVED. Then he stays for an hour."],
        )
      : tessop(['thatSucks', 'We called it after Osbrick. It only says: HALT, AND SIT.'])),
    ...tessop(
      [
        'garbo',
        kills > 19 ? 'People ask how many are left. I say: enough.' : 'People ask me about you. I tell them the facts.',
      ],
      ['uhButHeresTheDeal', 'One: you were eleven. Two: no one stopped you.'],
      ['uhButHeresTheDeal', 'Three: I watched, on nine monitors.'],
      ['thatSucks', "I can't make it add up. I've t-tried it in three colors."],
    ),
    ...pink('Oh, dear. I had no idea she stammers!'),
    ...violet('...only when it matters.'),
    ...tessop(['yupEverythingsFine', 'Ninety seconds. I have to go and not order spears.']),
    ...click,
  ],
});

/**
 * A function and not a constant, so that the save is read when a call is put together and not when
 * the module loads, which could be long before the player gets anywhere. Either condition is
 * enough. With nereth_respecc unset, a plot_date of 2 gives a no and 2.1 gives a yes; with it set,
 * the date isn't looked at. light_nereth uses it to choose between the cup kept as evidence and a
 * Nereth who has to ask what the human was like, and light_generic to choose how she talks about
 * the chair. A change here shifts both calls.
 */
const knowsHome = () => SAVE.data.b.nereth_respecc || SAVE.data.n.plot_date >= 2.1;

/** Most of those who are missing had no post, and no captain to ask after them. */
function unsaid(kills: number): string {
  // The larger bound comes first, because 12 is also above 1 and would otherwise end up with the
  // line about names. Exactly 9 isn't enough for the table. light_nereth asks for this only while
  // Osbrick is there and at least 7 guards are left; below that, the gaps in her list say it
  // already, and without Osbrick she writes him reports.
  if (kills > 9) return 'We all fit around one table now. Nobody says why.';
  // From 2 to 9 it's names, and for anything lower it's one name. A count of 0 would get the one
  // name as well, so this counts on a caller who knows that somebody is dead.
  return kills > 1 ? 'There are names that nobody says at dinner.' : 'There is one name that nobody says at dinner.';
}

/** Somebody is dead, and the captain has the chair. She hates it. */
export const light_nereth: Caller = ({ guards, isFeared, kills, morvena, osbrick: hasFriend, vexalon }) => ({
  a: [
    ...ring,
    ...tessop(
      ['worried', "H-hello? It's me. Tessop. The one with the phone."],
      ['neutralSweat', "You don't have to say anything. It's recorded."],
    ),
  ],
  b: [
    ...tessop(
      ['smileSweat', 'Nereth is wearing the crown. It was on the kettle.'],
      ['neutralSweat', "She says it's a HELMET for people without a plan."],
      ['neutralSweat', 'The king left it there. He had six guests to take home.'],
      ['smileSweat', "And the field is open. That wasn't me. I checked."],
      ...(vexalon ? [] : [['worried', "There's no television anymore. Nereth reads the news from a ladder."] as const]),
    ),
    ...tessop([
      'thatSucks',
      hasFriend
        ? guards < 7
          ? 'She goes through the list of her guard every evening. There are g-gaps in it.'
          : unsaid(kills)
        : "She writes her reports to Osbrick. She frames them herself. He'd have liked that.",
    ]),
    ...tessop([
      'IDK',
      knowsHome()
        ? "She still has your cup. She says it's EVIDENCE. No one else may wash it."
        : 'She asked me what you were like. I could only say: short.',
    ]),
    ...tessop([
      isFeared ? 'FR' : 'uhButHeresTheDeal',
      isFeared
        ? "People still lock their doors. They say it's the wind."
        : 'I think she misses having someone to shout at who stays.',
    ]),
    ...(hasFriend
      ? [
          ...osbrick(
            ['ayoo', 'IS THAT THE RECORDING? MAY I BE ON IT?'],
            ['isThatSo', 'I GUARD THE ROYAL ROAD NOW. IT IS THE SAME ROAD.'],
            ['nervousSweat', 'I CANNOT SAY WHAT YOU DID. I CAN SAY WHAT I SAW.'],
            ['nyeh', 'I SAID: HALT. AND YOU HALTED.'],
          ),
          ...gribb(['normal', 'he tells everybody that.'], ['blink', "it's what we've got. so we use it."]),
        ]
      : gribb(
          ['normal', "hey. it's my turn."],
          ['blink', 'i had a whole speech. it was about my brother.'],
          [
            'normal',
            kills === 1
              ? 'it was only him. did you know that? nobody else. only him.'
              : "he's on a list now. he loved lists.",
          ],
          ['blink', "i'm not selling anything today."],
        )),
    ...(morvena
      ? tessop(
          ['yeahYouKnowWhatsUp', 'A lady moved in next door.'],
          ['yeahYouKnowWhatsUp', "She asked if you've eaten. I said sixty percent."],
        )
      : tessop(['nervousLaugh', 'Someone used to call from the Outlands. That line is very quiet now.'])),
    ...tessop(
      ['smileSweat', "That's all. I tested three endings. Two exploded."],
      ['worried', 'Be kind to someone? Probably?'],
    ),
    ...click,
  ],
});

/** What is still missing before everybody can come along. */
function missing(): string[] {
  // Read afresh on every call, like knowsHome, so the answer follows the save as it stands when
  // the phone is picked up. The function takes no facts: both things it asks about are in the save
  // itself.
  const { b, n } = SAVE.data;
  // Just one missing visit is named, and the earlier one goes first. At a plot_date of 1 Osbrick
  // asks about his room and doesn't bring up the captain; at exactly 1.1 he is already past this.
  // The flag f_state_bimm_betray changes the first line only, where the words stay the same but
  // the face turns sad and the exclamation mark becomes a full stop. The invitation after it is
  // meant for both, so it stands outside the choice.
  if (n.plot_date < 1.1)
    return osbrick(
      b.f_state_bimm_betray ? ['sad', 'YOU NEVER SAW MY ROOM.'] : ['nervousLaugh', 'YOU NEVER SAW MY ROOM!'],
      ['isThatSo', 'I HAVE A HOUSE IN BRUMEWICK.'],
      ['isThatSo', 'THE DOOR IS OPEN. KNOCK ANYWAY.'],
    );
  // Everything from 1.1 up ends here, with no upper bound. Like the branch above, it leaves
  // Osbrick as the last to speak, and light_generic needs that: Gribb comes next with "what he
  // means", which would point at the wrong person if somebody else had the last word. It also
  // means there's always something for him to explain, since neither branch comes back empty.
  return osbrick(
    ['nervousSweat', 'YOU NEVER VISITED THE CAPTAIN!'],
    ['isThatSo', 'HER HOUSE LOOKS LIKE A FISH.'],
    ['isThatSo', 'I SHALL WAIT AT THE DOOR.'],
  );
}

/** Nobody died. One could nearly leave it at that. */
export const light_generic: Caller = ({ isFeared }) => ({
  a: [
    ...ring,
    ...tessop(
      ['yeahYouKnowWhatsUp', "Th-they picked up! No. It's the machine."],
      ['smileSweat', 'Hello, machine! Eighty percent of us are here!'],
    ),
  ],
  b: [
    ...tessop(
      ['yeahYouKnowWhatsUpCenter', 'The field is open, and no one has left! Only the king.'],
      ['uhButHeresTheDeal', "He's taking his six guests home. He called from the ship."],
      ['uhButHeresTheDeal', "He'd never seen a sunrise from behind."],
      ['neutralSweat', "So now there's an empty throne. We had a meeting about it."],
    ),
    ...(knowsHome()
      ? nereth(
          ['beingAwesomeForTenMinutesStraight', 'I said: BURN the chair!'],
          ['whatevs', "It didn't burn. It's a good chair."],
        )
      : nereth(['pensive', 'I said: leave it empty. Whoever is tired may sit.'], ['whatevs', "I've sat in it. ONCE."])),
    ...tessop([
      'WTF',
      isFeared
        ? 'I should say that people are still a b-bit afraid of you.'
        : 'I should say that people ask about you. All the time.',
    ]),
    ...(isFeared ? tessop(['smileSweat', 'One of them has moved into a c-cupboard.']) : []),
    ...nereth(['squidgames', 'Tell them about the DINNER!']),
    ...tessop(['hellYeah', "There's a dinner! Every Thursday! It has a table!"]),
    ...osbrick(
      ['AYAYA', 'I COOK! I COOK FOR ELEVEN!'],
      ['isThatSo', 'ONE PLATE IS LEFT. I COUNTED THE PEOPLE.'],
      ['nervousSweat', 'I COUNTED THEM AGAIN. IT IS YOURS.'],
    ),
    ...missing(),
    ...gribb(
      ['wink', 'what he means: it was nice. it was just a bit short.'],
      ['normal', "i have this feeling we didn't get to the end."],
      ['blink', "like when you leave a shop, and you've still got the basket."],
      ['normal', "so. if you ever find yourself on that lift again. don't hurry."],
    ),
    ...tessop(['smileSweat', 'Visit everyone first! THEN s-say yes to things!']),
    ...nereth(['beingAwesomeForTenMinutesStraight', 'From the TOP, human!']),
    ...click,
  ],
});

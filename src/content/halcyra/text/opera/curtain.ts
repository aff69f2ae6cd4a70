// After the last verse: the trapdoor, Zeffa with a list, and a goodbye. "x4" sends Vexalon off; every version has it.
// At "x5" Tessop looks at the player, at "x6" at the floor.
import { hasTessopTurnedAway, isFriendToTessop } from '#content/common/story/run';
import { choicer, iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isCaptainMissed, teenEvac } from '../../story';
import { either, tessop } from '../lines';

const host = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}${line}`);

/** Whether the player has the doll that Tessop has always wanted, in a pocket or in one of the boxes. */
export function hasDoll(): boolean {
  const { dimboxA, dimboxB, inventory } = SAVE.storage;
  const isWon = SAVE.data.b.item_qox_purrla && !SAVE.data.b.failshow;
  return isWon && [inventory, dimboxA, dimboxB].some(box => box.has('qox_purrla'));
}

const askForDoll = () =>
  hasDoll()
    ? [
        ...tessop(
          ['side', 'C-could I ask you something? You can say no.'],
          ['dontGetAllDreamyEyedOnMeNow', "You've got the Purrla doll. The one with the tail on backwards."],
        ),
        choicer.create('* (Give her the doll?)', 'Yes', 'No'),
      ]
    : [];

/** What Tessop takes home from an evening with a player who is no friend of hers. */
function farewell(): Parameters<typeof tessop>[0] {
  if (SAVE.data.b.bad_lizard) return ['side', '{#x6}No one came, and he sang all eight verses.'];
  return isCaptainMissed()
    ? ['side', "{#x6}I have to get back to Nereth. I'll hum her the song."]
    : ['side', '{#x6}That was my best evening this year. It was my only one.'];
}

export const curtain = {
  opera33: () => host('* ...And that was the song.', '* What comes after a song? The TRAPDOOR! Ah! The TRAGEDY!'),
  opera34() {
    if (hasTessopTurnedAway()) return host('* Farewell, human. It is four floors down. No one came to pad them.');
    return host(
      iFancyYourVilliany() ? '{#x1}* Farewell, sweet villain!' : '{#x1}* Farewell, sweet human!',
      "{#x2}* It's four floors down! We padded TWO!",
    );
  },
  opera35: () => {
    if (SAVE.data.b.killed_zeffa)
      return host(
        SAVE.data.n.plot === at.operaAlone
          ? '{#x1}* No one was there to see it. Just me.'
          : '{#x1}* So many seats, and no one in them.',
        '* She just wanted to be asked to stay. I had written it on a card.',
        '{#x4}* The show is over. The hotel is behind the stage.',
      );
    // Tessop comes along even if the others have been warned.
    if (hasTessopTurnedAway() || SAVE.data.b.bad_lizard)
      return host(
        '{#x0}* That was not in the program!',
        '{#x1}* No one clapped. There was no one there. I keep forgetting that.',
        teenEvac()
          ? '{#x4}* The hotel is behind the stage. They left the keys in the doors.'
          : "{#x4}* The hotel is behind the stage. That's where they all are.",
      );
    return host(
      '{#x0}* That was NOT in the program!',
      '{#x1}* ...It was better than the program.',
      '{#x2}* NINE people! In SEATS!',
      '{#x3}* The hotel is behind the stage! Try the soap! It has my face on it!',
      "{#x4}* And now I make my EXIT! Don't look! LOOK a little!",
    );
  },
  opera36a: () =>
    isFriendToTessop()
      ? [
          ...tessop(
            either(
              ['soAwesome', 'We were in an OPERA! I held a CURTAIN!'],
              ['side', "I held a curtain. For an hour I didn't think of anything else."],
            ),
            ['smileSweat', "I'm going back to the lab. I'll open the c-core's doors for you."],
          ),
          ...askForDoll(),
        ]
      : [
          ...tessop(farewell(), ['worried', "{#x5}I'll open the core. Please don't hurt anyone in there."]),
          ...askForDoll(),
        ],
  opera36b1: tessop(
    ['hellYeah', 'PURRLA! With the TAIL! On BACKWARDS!'],
    ['dontGetAllDreamyEyedOnMeNow', "I'll give her the g-good chair."],
  ),
  opera36b2: tessop(['smileSweat', 'Of c-course! You won her! I still have all her comics!']),
  /** A player who has kept Purrla, the doll, has somebody to say good night to. */
  opera37: (isGiven: boolean) =>
    tessop(
      isGiven
        ? ['smileSweat', "Good night! I've never said that in p-person!"]
        : ['haveSomeCompassion', 'Say good night to Purrla from me. ...And to you.'],
    ),
  opera38: tessop(['nervousLaugh', "I'll be w-watching you! ...That sounded different in my head!"]),
};

/** What is found out later. */
export const aftermath = {
  evac: ['<32>{#p/basic}* While you were on stage, the rest of Halcyra moved out. Quietly, and by the back door.'],
  afear: [
    '<32>{#s/phone}{#p/event}* Ring...',
    ...tessop(
      ['sideSad', 'I was behind the curtain.'],
      ['theFactIs', 'I practiced what to say to you. It was about the song.'],
      ['sideSad', "She never got to the end of her list. I'd like to have heard it."],
      ['theFactIs', "I'll open the core. If I call, it's just to tell you the way."],
    ),
    '<32>{#s/equip}{#p/event}* Click...',
  ],
};

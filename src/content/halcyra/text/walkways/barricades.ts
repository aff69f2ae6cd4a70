// Gates that ask about Vexalon, and Tessop, who doesn't know him as well as she thought. Where the cue "x1" stands,
// they open.
import { commonText } from '#content/common';
import { isAfterRewind, isKilled } from '#content/common/story/run';
import { portrayed } from '#content/common/text/lines';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isTessopGlad } from '../../story';
import { ask, either, tell, tessop } from '../lines';

/**
 * A single string, not a list. It is put in front of the lines of a call as it is, while the
 * results of tessop and opening are lists and have to be spread.
 */
const ring = '<32>{#p/event}* Ring, ring...';
/** Tessop's first word opens a gate. */
const opening = portrayed('tessop', '{#x1}');

/** Whether the doll has been won, and is nowhere about the player anymore. */
function hasLostDoll(): boolean {
  // All three places where the doll could be kept are searched, so moving it from the bag into a
  // box does not count as losing it.
  const { dimboxA, dimboxB, inventory } = SAVE.storage;
  // The flag remembers the win and the search tells what is left of it. Won and lying in dimboxA
  // gives false; won and in none of the three gives true. A doll that was never won also gives
  // false, so false does not mean that the player has it.
  return SAVE.data.b.item_qox_purrla && ![inventory, dimboxA, dimboxB].some(box => box.has('qox_purrla'));
}

/**
 * The first gate. Entries that depend on the save are functions and are worked out each time they
 * are asked for; the others are lists built once when the module loads. Anything that reads SAVE,
 * or picks with either, belongs in a function, or it would keep the answer it got at loading.
 */
const first = {
  barricade1: (): string[] => {
    // Both ways out of this function begin with these lines, so they are gathered once. The last
    // of them already states the question, which is why the branch without a choice still makes
    // sense.
    const call = [
      ring,
      ...tessop(
        either(
          ['nervousLaugh', "H-hi! It's Tessop! Did Vexalon block the way? I can open it!"],
          ['neutralSweat', "It's Tessop. Vexalon blocked the way. I can open it."],
        ),
        either(
          ['smileSweat', 'I know his password! I picked it for him!'],
          ['side', 'I know his password. I picked it for him.'],
        ),
        ['neutralSweat', "...He changed it. Now there's a question about him!"],
        ['side', 'It asks: "WHO WATCHES ME MOST?" Not me. I watch YOU.'],
      ),
    ];
    // After a rewind the call ends on a sentence that is cut short, and ask is never reached. The
    // player gets no answers to choose from here.
    if (isAfterRewind()) return [...call, ...tessop(['uhButHeresTheDeal', 'So, think of someone who l...{%}'])];
    // The answers stand in the order of the replies barricade1b1 to barricade1b4: Tessop, the
    // king, Osbrick, Nereth. Osbrick is third, and barricade1b3 is the reply that carries the
    // opening cue. Swapping two answers means swapping their replies as well.
    return ask(
      [...call, ...tessop(['WTF', "It's TICKING! It's a GATE! Quick: who watches him most?"])],
      'Who is it?',
      'Tessop',
      'The king',
      'Osbrick',
      'Nereth',
    );
  },
  /** The player has been through here before, and the gates remember it better than Tessop does. */
  barricade1x: tessop(
    ['shocked', "It's going up! They're ALL going up! I didn't touch anything!"],
    ['inquisitive', "It's like we've done this before."],
    ['side', 'I would remember that. Ninety-nine percent.'],
  ),
  barricade1b1: tessop(
    ['WTF', "M-me? I've only seen two episodes! I was IN them!"],
    ['thatSucks', 'It says: WRONG. It has a little trumpet for that.'],
  ),
  barricade1b2: tessop(
    ['neutralSweat', 'It says: WRONG.'],
    ['side', 'The king thinks a television is a lamp with opinions.'],
  ),
  // The cue sits in front of the first line, through opening. What follows about Osbrick goes
  // through tessop, which adds no cue, so the gate is told to open once whether he is alive or
  // not. Using opening for the second part would break the test that counts the cues.
  barricade1b3: () => [
    ...opening(
      either(['soAwesome', "OSBRICK! That's RIGHT! It's OPEN!"], ['neutralSweat', "Osbrick. That's right. It's open."]),
      ['side', 'He writes to the show every week. He signs it: THE AUDIENCE.'],
    ),
    ...(isKilled('brumewick_osbrick')
      ? tessop(['sideSad', "This week there's no letter. That's not like him."])
      : tessop(['smileSweat', "I'll send Osbrick a certificate. He collects them."])),
  ],
  // Only the outcome leftLying brings the cold reply; every other value, or none, gets the joke.
  // Both replies say WRONG and neither holds the cue.
  barricade1b4: () =>
    SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying
      ? tessop(['garboCenter', "Don't say her name. Not you."], ['cutscene3', 'It says: WRONG.'])
      : tessop(['neutralSweat', 'It says: WRONG.'], ['smileSweat', "I w-won't tell her you said that. If I do: run."]),
};

/**
 * The second gate follows the same pattern, with the right answer in fourth place: Television
 * belongs to barricade2b4, the only reply here made with opening.
 */
const second = {
  // A function, because either has to choose its wording at the time of the call. The replies
  // below have one wording each and can stay fixed lists.
  barricade2: () =>
    ask(
      [
        ring,
        ...tessop(
          either(
            ['nervousLaugh', 'Me again! There are three of them. I should have mentioned that.'],
            ['neutralSweat', "It's me again. There are three of them. I should have said so."],
          ),
          ['garbo', 'Every night at eight, there he is! I even pulled the PLUG!'],
          ['cutscene3', 'It says: "I SELL FOUR THINGS. WHICH ONE CAN\'T BE TURNED OFF?"'],
        ),
      ],
      'What is it?',
      'Beauty',
      'Cooking',
      'Technology',
      'Television',
    ),
  barricade2b1: tessop(
    ['neutralSweat', 'It says: WRONG.'],
    ['side', 'The cream has a timer. At nine you look like yourself again.'],
  ),
  barricade2b2: tessop(
    ['neutralSweat', 'It says: WRONG.'],
    ['welp', "The soup stops when it reaches the ceiling. That's in the recipe."],
  ),
  barricade2b3: tessop(
    ['neutralSweat', 'It says: WRONG.'],
    ['thatSucks', 'The broom has a switch. It took me a week of sweeping to find it.'],
  ),
  barricade2b4: opening(
    ['smileSweat', "Television! That's right. It's open."],
    ['side', 'Mine is in the basement now. It sells shoes to the mice.'],
  ),
};

/**
 * The third gate has two texts that open it. One is barricade3b4, the reply to the fourth answer,
 * Vexalon; the other is barricade3c, in which Tessop pulls the plug and no answer is named. Each
 * needs its own cue.
 */
const third = {
  barricade3: () =>
    ask(
      [
        ring,
        ...tessop(
          ['worried', "The last one! It's the hardest. There's a drum roll."],
          ['cutscene3', '"WHO AM I?"'],
          ['inquisitive', "...That's all? That's the question?"],
        ),
      ],
      'Who is he?',
      'Model Three',
      'Wendimoop',
      'Norbert',
      'Vexalon',
    ),
  barricade3b1: tessop(['side', "That's only what it says on his foot. I wrote it there."]),
  /** It is the truth, and Tessop has promised never to say so. */
  barricade3b2: tessop(
    ['WTF', 'W-where did you hear that name?'],
    ['yupEverythingsFine', "It's wrong! Very wrong! A hundred and ten percent!"],
  ),
  barricade3b3: tessop(['inquisitive', 'Norbert mops the studio.'], ['haveSomeCompassion', "He'd be so flattered."]),
  barricade3b4: opening(
    ['inquisitive', "Vexalon. That's right. It's playing his song."],
    ['smileSweat', 'I was n-nervous for that. I was actually nervous.'],
  ),
  barricade3c: opening(
    ['garbo', "You know what? I've had enough questions."],
    ['garbo', "I pulled the plug. There. They're all open. Go!"],
  ),
};

/** Two wrong guesses are too many for the gate. Tessop gets it open all the same. */
const override = {
  barricadeFail1: tessop(
    ['uhButHeresTheDeal', "Then I'll pick the lock. From here. Wait twenty seconds."],
    ['smileSweat', "I'll call you back! Don't go away!"],
  ),
  barricadeFail2: [
    ring,
    ...tessop(
      ['smileSweat', 'Done! All the barricades are open. I cut the blue wire.'],
      ['side', 'They were all blue. I cut all of them.'],
    ),
  ],
  barricadeFail2x: tessop(['inquisitive', '...You went away. I can see your dot.']),
  barricadeFail3: tessop(['smileSweat', 'Go on up! If anything beeps, it was like that before.']),
};

/** At the last gate Tessop has two tickets to mention. */
const invitation = () => [
  ring,
  ...tessop(['hellYeah', 'Another barricade? Watch THIS! Open!']),
  ...opening(
    ['soAwesome', 'No question! I changed his password while he was on stage!'],
    ['smileSweat', "It's PASSWORD. He'd never think of anything so plain."],
  ),
  ...tessop(
    ['uhButHeresTheDeal', "Almost there! Past the fountain there's a lift to the opera."],
    ['yeahYouKnowWhatsUpCenter', 'I have two tickets for tonight. I always b-buy two.'],
    ['sideSad', 'The other seat is for my coat. It has seen every opera.'],
    ['neutralSweat', "It's a good seat. I'm just saying. My coat likes it."],
    ['nervousLaugh', 'Anyway! Bye! I mean, not bye yet!'],
  ),
];

/** To a player who worries her she only shows the way there. */
const directions = () => [
  ring,
  ...tessop(
    ['neutralSweat', "Another barricade. Wait. {#x1}...It's open."],
    ['side', 'I changed his password while he was on stage.'],
    ['uhButHeresTheDeal', "Almost there. Past the fountain there's a lift to the opera."],
    ['haveSomeCompassion', 'Please go straight there. And p-please be nice to people.'],
  ),
];

/** Tessop has seen who is left, and wants nobody to be in the player's way. */
const wayOut = () => [
  ring,
  ...opening(
    ['cutscene3', 'I opened the barricade. Just keep walking.'],
    ['theFactIs', 'Take the lift to the opera. The way out is behind it.'],
  ),
];

/** Tessop has always wanted the doll that was on television. Not everybody has won it there. */
function askForDoll(isAfraid: boolean): string[] {
  // This covers two cases at once: the doll was never won, or it was won and is still in the bag
  // or a box. In both Tessop starts to speak of her wish and is cut off.
  if (!hasLostDoll())
    return isAfraid
      ? tessop(['side', 'I saw that Purrla doll on television. I always w...{%}'])
      : tessop(['inquisitive', "Oh, and about that Purrla doll! I've always w...{%}"]);
  // From here on the doll is known to have been won and to be gone. A frightened Tessop states it
  // in two lines, while otherwise she asks after it and answers herself.
  return isAfraid
    ? tessop(['side', "You won that Purrla doll. You don't have it anymore."], ['theFactIs', "I'd have taken it home."])
    : tessop(
        ['inquisitive', "Where's your Purrla doll? You WON it! On television!"],
        ['thatSucks', 'You gave it away? Everyone wants one of those!'],
        ['side', "I don't know why, either."],
      );
}

/**
 * The last gate asks nothing, so there are no replies to keep in step. The call itself has to
 * bring the cue.
 */
const last = {
  barricade4: (): string[] => {
    const { bad_lizard: isAfraid, failshow } = SAVE.data.b;
    // Fear is tested first, so a frightened Tessop gives wayOut whatever isTessopGlad says. Each
    // of the three calls holds the cue exactly once: invitation and wayOut through opening,
    // directions in the middle of a sentence. A fourth variant would need it too.
    const call = isAfraid ? wayOut() : isTessopGlad() ? invitation() : directions();
    // The doll comes up only while failshow is unset. With bad_lizard and failshow unset, a glad
    // Tessop and the doll in the bag, the result is invitation, the sentence that breaks off, and
    // the common end of a call. That end is one string and so is not spread.
    return [...call, ...(failshow ? [] : askForDoll(isAfraid)), commonText.c_call_common.end];
  },
};

/**
 * The groups are merged into one flat table, where a later group silently replaces an earlier
 * entry of the same name. That is why each name carries the number of its gate. The tests pick the
 * opening texts by these names.
 */
export const barricades = {
  overworld: {
    barricade: tell('A barricade. Three bars, two red lamps, and no way around.'),
  },
  story: { ...first, ...second, ...third, ...override, ...last },
};

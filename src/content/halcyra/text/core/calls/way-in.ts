// From the lift to the core, past Sorvak and Somnard, who wait there.
import { nth } from '#framework';
import { SAVE } from '#game/save';
import { isTessopGlad } from '../../../story';
import { call, either, tessop } from '../../lines';
import type { Line } from './lines';

/**
 * Every welcome contains this line, whatever the count, so a player who skipped the first call
 * still learns the way.
 */
const onTheWay: Line = ['cutscene2', 'Go up, then straight ahead. The Citadel lift is behind the core.'];

// A player who goes back to the hotel and comes down again hears something else each time, which is counted.

const welcomes = [
  () => {
    // Only the first welcome asks about the shortcut. From the second visit on, the flag makes no
    // difference to what is said.
    if (SAVE.data.b.ubershortcut)
      return call(['garboCenter', 'You found the lift. Good.'], onTheWay, [
        'cutscene3',
        "I'm staying on the line. I want to hear you leave.",
      ]);
    return call(
      either(
        ['nervousLaugh', "It's me again! You're in the core! It powers all our lights!"],
        ['neutralSweat', "It's me. You're in the core. It powers all our lights."],
      ),
      onTheWay,
      either(
        ['smileSweat', "I'm not hanging up this time. If I hum, that's nerves."],
        ['worried', "I'll stay on the line. Please don't hurt anyone while I listen."],
      ),
    );
  },
  () =>
    call(
      either(['hellYeah', "There's your dot! I kept the lights warm!"], ['neutralSweat', "You're down there again."]),
      onTheWay,
    ),
  () => call(['inquisitive', 'Down again? Is it the music in the lift?'], onTheWay),
];

/**
 * These are counted apart from the welcomes, and there are two of them against three. The entries
 * are functions, so only the page that is picked gets built.
 */
const goodbyes = [
  () =>
    tessop(
      ['inquisitive', "...You're in the hotel? Your dot went up."],
      either(
        ['smileSweat', "That's fine! The core isn't going anywhere. Eighty percent."],
        ['worried', 'Just get some rest up there. Nothing else. Please.'],
      ),
      ['cutscene2', "I'll hang up now and call when you're back down."],
    ),
  () => tessop(['side', 'Up again? It must be the view.'], ['cutscene2', "I'll call when you're back down."]),
];

/**
 * The old count picks the page and the saved one goes up in the same step: with 0 in the save the
 * first page is read and 1 is stored. Asking for a text therefore has a side effect and should
 * happen once per visit. Nothing here caps the count, so nth is also handed numbers beyond the
 * last page.
 */
const page = (pages: readonly (() => string[])[], counter: 'state_halcyra_coreenter' | 'state_halcyra_coreleave') =>
  nth(pages, SAVE.data.n[counter]++)();

/** After the second ambush Tessop finds out that it was Vexalon's idea. */
function explain(): string[] {
  // The new names follow the order of the ambushes: Sorvak comes first, Somnard second.
  const { killed_somnard: second, killed_sorvak: first } = SAVE.data.b;
  // This answer comes before the two flags are looked at, so the lines for a glad Tessop take it
  // as given that both men lived.
  if (isTessopGlad())
    return tessop(
      ['hellYeah', 'Two out of two! They both walked away!'],
      ['garbo', 'I found the ad! "WANTED: DARK FIGURES. HATS PROVIDED."'],
      ['worried', "It's from Vexalon! He hired people to stop you!"],
    );
  // This stands when neither flag is set. The steps below replace it in the other three cases.
  let about: Line = ['neutralSweat', 'They both walked away. Both of them.'];
  // With Sorvak dead, Somnard's fate decides between two people lost and "This one gets to go
  // home." The else is reached only if Sorvak lived, which is why its line can say that the first
  // one was let go.
  if (first)
    about = second
      ? ['sideSad', "Two people came to work tonight. I don't know who to call."]
      : ['sideSad', 'This one gets to go home.'];
  else if (second) about = ['thatSucks', 'You let the first one go. Why not him?'];
  return tessop(
    about,
    ['cutscene3', 'I found the ad. "WANTED: DARK FIGURES. HATS PROVIDED."'],
    ['worried', 'Vexalon hired them to stop you. There will be more. Please.'],
  );
}

/**
 * Entries without a condition are arrays built once at load, the others are functions, and core6
 * hands over explain itself without calling it. An entry that comes to depend on the save has to
 * become a function.
 */
export const wayIn = {
  core2a: () => page(welcomes, 'state_halcyra_coreenter'),
  core2b: () => page(goodbyes, 'state_halcyra_coreleave'),
  core3: tessop(['WTF', "Who's that?"]),
  core4: () =>
    SAVE.data.b.killed_sorvak
      ? tessop(['shocked', '...His dot went out.'], ['thatSucks', 'I just wanted to know who he was.'])
      : tessop(
          either(['worried', 'Are you all right? Who was that?'], ['neutralSweat', 'You let him go. ...Thank you.']),
          ['side', 'I have a list of everyone in the core. It just says: you.'],
        ),
  core5: tessop(['WTF', 'Another one!']),
  core6: explain,
};

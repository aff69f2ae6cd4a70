// What Tavrin says when a run goes on from before something that he has already seen end well. First in full, then
// sharply.
import { nth } from '#framework';
import { SAVE } from '#game/save';
import { dark, think } from '../lines';

type Counter =
  | 'ga_tavrinRespawn0'
  | 'ga_tavrinRespawn1'
  | 'ga_tavrinRespawn2'
  | 'ga_tavrinRespawn4'
  | 'ga_tavrinRespawn6'
  | 'ga_tavrinRespawn7';

/** Gives the next of several reactions, and the last one from then on. */
function next<Reaction>(counter: Counter, reactions: readonly Reaction[]): Reaction {
  // The old value is the index, so a stored 0 picks the first reaction and leaves 1 behind. Each
  // call moves on, so a scene should ask once and keep the answer.
  const count = SAVE.flag.n[counter]++;
  return nth(reactions, count);
}

/**
 * One list shared by several reactions. Changing it in place would change them all.
 */
const sigh = dark(['plainClosed', '...']);

/** The player has died since. By how often, and by what had been won: the road, Nereth, the show, Tessop. */
const deaths = [
  [
    dark(['ohReally', 'You died.'], ['focus', 'And the fog was already behind us. You could have saved there.']),
    dark(['ohReally', 'You died.'], ['focus', 'After the captain. We had gotten past her. Next time, save.']),
    dark(['ohReally', 'You died.'], ['focus', 'There was a save point in the hotel. It glitters.']),
    dark(['huh', 'You died. After that fight.'], ['ohReally', 'Did you eat something from the floor?']),
  ],
  [
    dark(['focus', 'Again. All of that road, again.']),
    dark(['focus', 'We have to beat her again. She will shout again.']),
    dark(['focus', 'We have to watch him perform again. We hold you responsible.']),
    dark(['ohReally', 'This is becoming a habit.']),
  ],
  [
    dark(['plain', 'The yellow thing that glitters. Touch it.']),
    dark(['plain', 'The yellow thing that glitters. Touch it.']),
    dark(['plain', 'The yellow thing that glitters. Touch it.']),
    dark(['evil', 'Touch it, $(name).']),
  ],
  [sigh, sigh, sigh, sigh],
];

const thinks = think('Tavrin is deep in thought.');

export const returns = {
  // The count picks the row, the milestone the column. Halving and rounding down makes 0 and 1 the
  // road, 2 and 3 Nereth, 4 and 5 the show, 6 and 7 Tessop; from 8 on there is no entry. A third
  // death at milestone 5 gives row 2, column 2. The rows share one counter, so Tavrin's patience
  // does not start again after a new victory.
  respawn0: () => next('ga_tavrinRespawn0', deaths)[Math.floor(SAVE.flag.n._genocide_milestone_last / 2)],
  // Counted apart from the deaths and from the other returns, so each of them begins with its full
  // reaction.
  respawn1: () =>
    next('ga_tavrinRespawn1', [
      dark(
        ['huh', 'We were through the fog a moment ago.'],
        ['ohReally', 'You went back for something. We shall not ask.'],
      ),
      dark(['ohReally', 'Back in the fog.']),
      sigh,
    ]),
  respawn2: () =>
    next('ga_tavrinRespawn2', [
      dark(['huh', 'She had fallen. We saw it.'], ['focus', 'Time does this, with you. We had forgotten.']),
      dark(['ohReally', 'Her again.']),
      sigh,
    ]),
  respawn4: () =>
    next('ga_tavrinRespawn4', [
      dark(['huh', 'The robot was scrap.'], ['ohReally', 'Now he is on the posters again. Why?']),
      dark(['ohReally', 'He will sing again. You know that.']),
      sigh,
    ]),
  respawn6: () =>
    next('ga_tavrinRespawn6', [
      dark(['huh', 'We had won.'], ['fear', 'She said things, at the end. We did not want to hear them again.']),
      dark(['focus', 'Faster, this time.']),
      sigh,
    ]),
  // The last two reactions end with the narrator's line. It is added to a new list, so the shared
  // sigh stays as it is.
  respawn7: () =>
    next('ga_tavrinRespawn7', [
      dark(['huh', 'There was a ship. We sat in it.'], ['furrow', 'Did you not like it?']),
      dark(['plain', 'You came back. Again.'], ['furrow', 'Was it the seat?']),
      [...dark(['plainClosed', '...'], ['furrow', '$(name). Was it the company?']), ...thinks],
      [...sigh, ...thinks],
    ]),

  /** Something has struck from afar, and nobody has been seen. */
  respawnWitnessA: () =>
    [
      dark(['fear', 'What was that?']),
      dark(['furrow', 'It was lightning. Indoors.']),
      dark(['focus', 'The scientist. It can only be the scientist.']),
    ][Math.min(SAVE.flag.n.ga_tavrinWitness++, 2)],
  // Goes by the number it is given and counts nothing itself, unlike respawnWitnessA. Above 0,
  // Tavrin has his guess confirmed; at 0 he is surprised. The last line is the same.
  respawnWitnessB: (previous: number) => [
    ...(previous > 0
      ? dark(['focus', 'So it was the scientist.'])
      : dark(['huh', 'The scientist. We thought she had run away.'])),
    ...dark(['smirk', 'Good. We had nothing to read.']),
  ],
};

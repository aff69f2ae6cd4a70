/*
 * The opera's lines are fetched here through the finished text of the area and checked for two
 * things: the cue that ends the host's scene, and the size of the sung lines. Many lines read the
 * save when they are called, so each test sets SAVE.ready and SAVE.state before it asks for one.
 * Replacing the state as a whole keeps one case from leaking into the next.
 */
import { expect, test } from 'vitest';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { judged } from '#game/story';
import { halcyraText } from '..';

const { story } = halcyraText.a_halcyra;

// Each row holds a name, which fills the %s in the title, and a save with only the fields that
// matter to it. A new way for the scene to end deserves a row, since without {#x4} whatever waits
// for that cue would go on waiting.
test.each<[after: string, state: typeof SAVE.state]>([
  ['a good evening', {}],
  ['a death on the stage', { b: { killed_zeffa: true } }],
  ['an evening without the scientist', { n: { bad_lizard: judged.threat } }],
  ['one without guests', { b: { bad_lizard: true }, n: { bad_lizard: judged.suspect } }],
])('after %s the host leaves the stage, for which others wait', (_, state) => {
  SAVE.ready = true;
  SAVE.state = state;
  game.room = 'a_auditorium';
  expect(story.opera35().join('')).toContain('{#x4}');
});

test('the song keeps to its beats and to the stage', () => {
  SAVE.ready = true;
  // The words of the song depend on the save, so the same limits are checked on an empty one and
  // on one with kills.
  for (const state of [{}, { b: { genocide: true, oops: true }, n: { kills_wastelands: 16 } }]) {
    SAVE.state = state;
    for (let line = 17; line <= 32; line++) {
      // The keys are known to the compiler one by one, and a number built in a loop isn't. The
      // cast lets 17 stand for all of them; at run time the real number is used, so opera17 to
      // opera32 must all exist and be functions.
      const words = story[`opera${line as 17}`]();
      // Splitting at the bars counts the pieces: 'Oh hu|man,| oh guest' has three, where an odd
      // line may have five and an even one seven. The words are passed along as the message, so a
      // failure shows which line it was.
      expect(words.split('|').length, words).toBeLessThanOrEqual(line % 2 ? 5 : 7);
      // The bars only mark beats and take no room, so they go before the letters are counted.
      // 'Good night,| human.|' becomes 'Good night, human.', which is exactly eighteen and just
      // fits.
      const rows = words.replaceAll('|', '').split('\n');
      expect(rows.length, words).toBeLessThanOrEqual(2);
      for (const row of rows) expect(row.length, row).toBeLessThanOrEqual(18);
    }
  }
});

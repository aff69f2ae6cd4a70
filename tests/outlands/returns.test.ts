/*
 * Starts runs in the middle of things and checks that the story picks up from there. One group
 * meets the flower again and again and compares its first words and the stored progress; another
 * enters a room at a given plot, finishes its lesson with the matching entry of `lessons` and goes
 * on to the next room. The last tests cover the long room, whose outcome depends on the answers
 * given and on who arrives first. `comeBack` opens a separate game for each test, so they can run
 * side by side, and each closes its own.
 */
import { afterAll, expect, test } from 'vitest';
import { at, lesson, milestone } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

// Whoever breaks off in the Outlands and comes back is remembered, and finds everything as the story left it.

afterAll(closeBrowser);

async function comeBack(n: object, room: string): Promise<Traveler> {
  return new Traveler(await openRun({ n: { hp: 20, ...n }, s: { name: 'Ode', room } }));
}

/** Walks up to the flower, and gives the keys of its first words and how far it has got with its lesson. */
async function meetFlower(ode: Traveler) {
  const { game } = ode;
  await ode.walk({ trigger: ['teleport', 'w_zimble'] });
  await ode.free();
  // Replaces `typer.text` in the page with a version that notes which texts are said and then
  // passes them on to the old function, so the game still shows them.
  await game.ask(({ outlandsText, typer }) => {
    const words = Object.entries(outlandsText.a_outlands);
    const say = typer.text.bind(typer);
    typer.text = (...lines) => {
      // A text is recognised by its first line alone. When one call says the first lines of both
      // `zimble1` and `zimble2`, the result is "zimble1,zimble2".
      const said = words
        .filter(([, text]) => Array.isArray(text) && lines.includes(String(text[0])))
        .map(([key]) => key);
      // The title serves as a note that can be read from outside. `||=` keeps the first match:
      // calls without a known text leave it empty, and later words cannot overwrite it.
      document.title ||= said.join();
      return say(...lines);
    };
    // The page's own title must go, or it would be taken for the first words.
    document.title = '';
  });
  await ode.walk({ trigger: ['outlands', 'zimble'] });
  await game.until(() => document.title);
  return game.ask(({ SAVE }) => [document.title, SAVE.flag.n.progress_zimble]);
}

// Each row gives a name, the flags set beforehand, and what every meeting in turn should yield.
// The flags are set once, so later meetings rest on what the earlier ones left behind.
test.concurrent.for<[who: string, flags: Record<string, number>, meetings: [words: string, progress: number][]]>([
  [
    'has left it',
    {},
    [
      ['zimble1,zimble2', lesson.none],
      ['zimble1,zimble3', lesson.none],
      ['zimble4', lesson.none],
    ],
  ],
  [
    'was hurt by it',
    { progress_zimble: lesson.hit },
    [
      ['zimble6,zimble8', lesson.again],
      ['zimble7,zimble8', lesson.again],
    ],
  ],
  ['got out of its way', { progress_zimble: lesson.dodged }, [['zimble6a,zimble8', lesson.again]]],
  [
    'has been through it all',
    { progress_zimble: lesson.rescued },
    [
      ['zimble9', lesson.over],
      ['zimble21', lesson.over],
    ],
  ],
  [
    'has killed for it',
    { genocide_milestone: milestone.captainDead, genocide_zimble: 1, progress_zimble: lesson.rescued },
    [['zimble9a,zimble9a3,zimble9a8', lesson.over]],
  ],
])('the flower remembers who %s', async ([, flags, meetings]) => {
  const ode = await comeBack({}, 'w_start');
  const { game } = ode;
  await game.ask(({ SAVE }, flags) => void Object.assign(SAVE.flag.n, flags), flags);
  const met: unknown[] = [];
  for (const _ of meetings) {
    // Reloads between meetings but not before the first. Somebody hurt by the flower thus hears
    // `zimble6` at first and `zimble7` after one reload.
    if (met.length) await game.reload(true);
    met.push(await meetFlower(ode));
  }
  expect(met).toEqual(meetings);
  expect(game.errors).toEqual([]);
  await game.close();
});

test.concurrent('whoever is out three times is asked whether it is a game, and has time to read that', async () => {
  const ode = await comeBack({}, 'w_start');
  const { game } = ode;
  await ode.walk({ trigger: ['teleport', 'w_zimble'] });
  await ode.free();
  await ode.walk({ trigger: ['outlands', 'zimble'] });
  // Turns one page and tells whether the question is now on screen. The invulnerability is renewed
  // at every press, so it holds for as long as the reading takes.
  const readOn = async () => {
    await game.press('KeyZ');
    await game.ticks(3);
    return game.ask(({ battler, game, outlandsText }) => {
      battler.invulnerable = 1e9;
      return game.text === outlandsText.a_outlands.zimble14;
    });
  };
  // The limit of 200 pages makes the test fail, instead of looping for ever, if the question does
  // not come.
  for (let page = 0; !(await readOn()); page++) expect(page).toBeLessThan(200);
  // Five more presses, with three ticks after each, must not push the question away.
  for (let page = 0; page < 5; page++) expect(await readOn()).toBe(true);
  await game.close();
});

/** How to finish the lesson of each room, wherever it was broken off. */
const lessons = {
  async w_tutorial(ode: Traveler) {
    for (const y of [174, 254, 334]) await ode.reach({ place: { x: 210, y } });
  },
  async w_dummy(ode: Traveler) {
    await ode.examine('outlands', 'dummy', 'dummybody');
    await ode.meet();
  },
  async w_danger(ode: Traveler) {
    for (let reading = 0; reading < 2; reading++) {
      await ode.examine('outlands', 'danger_puzzle', 'terminal');
      await ode.read();
    }
  },
  w_zigzag: (ode: Traveler) => ode.reach({ place: { x: 810, y: 125 } }),
  // Nothing has to be done in this room before going on, but the entry is needed because the test
  // looks up every room here.
  w_puzzle1: () => {},
  w_moopy: () => {},
};

// A row holds the room, the plot on entering, where the player stands, the room that follows and
// the plot expected there. In `w_puzzle1` and `w_moopy` the plot is the same before and after.
test.concurrent.for<
  [room: keyof typeof lessons, plot: number, from: [x: number, y: number], next: string, then: number]
>([
  ['w_tutorial', at.gates, [90, 170], 'w_dummy', at.dummy],
  ['w_tutorial', at.secondGate, [90, 170], 'w_dummy', at.dummy],
  ['w_dummy', at.dummyAskedTwice, [60, 160], 'w_danger', at.riddle],
  ['w_danger', at.riddleAsked, [80, 430], 'w_zigzag', at.longRoom],
  ['w_zigzag', at.longRoomLeft, [280, 580], 'w_tadrook', at.onTheirOwn],
  ['w_puzzle1', at.puzzle1, [60, 160], 'w_puzzle2', at.puzzle1],
  ['w_moopy', at.ghostGone, [40, 190], 'w_pacing', at.ghostGone],
])('whoever comes back to %s at %d can go on from there', async ([room, plot, [x, y], next, then]) => {
  const ode = await comeBack({ plot }, 'w_entrance');
  const { game } = ode;
  // The run opens at the entrance and then jumps, so the room is entered with the plot already
  // set.
  await game.skipTo(room, 'right', x, y);
  await ode.free();
  await game.ticks(3);
  await ode.meet();
  // Characters without a visible preset are left out. She must be there exactly once while the
  // plot is below `at.onTheirOwn`, and not at all from then on, so a doubled Morvena fails as
  // well.
  const morvenas = await game.ask(
    ({ characters, fetchCharacters }) =>
      fetchCharacters().filter(({ key, preset }) => key === 'morvena' && preset !== characters.none).length,
  );
  await lessons[room](ode);
  await ode.enter(next);
  // Compared as one object, so a failure shows the errors, the count and the plot together.
  expect({ errors: game.errors, morvenas, plot: (await ode.place()).plot }).toEqual({
    errors: [],
    morvenas: plot < at.onTheirOwn ? 1 : 0,
    plot: then,
  });
  await game.close();
});

test.concurrent('whoever was taken home from the long room can cross it later, and nobody tests them', async () => {
  const ode = await comeBack({ plot: at.riddleEnd }, 'w_entrance');
  await ode.game.skipTo('w_zigzag', 'right', 280, 580);
  await ode.game.ticks(3);
  await ode.read(1, 1, 1);
  expect(await ode.place()).toMatchObject({ plot: at.firstNight, room: 'w_morvena_tavrin' });
  await ode.game.skipTo('w_zigzag', 'right', 280, 580);
  await ode.free();
  // `walk` gives true only if the far end is reached without interruption, and the plot must not
  // move on the way.
  expect(await ode.walk({ place: { x: 810, y: 125 } })).toBe(true);
  expect((await ode.place()).plot).toBe(at.firstNight);
  await ode.game.close();
});

test.concurrent('whoever is first at the end of the long room is not greeted before Morvena has come', async () => {
  const ode = await comeBack({ plot: at.riddleEnd }, 'w_entrance');
  const { game } = ode;
  await game.skipTo('w_zigzag', 'right', 280, 580);
  await game.ticks(3);
  await ode.read(0);
  // Sets the player down at the end at once, which brings them there before her.
  await game.ask(({ player }) => void player.position.set(810, 140));
  await game.until(({ atlas }) => atlas.target !== null);
  // Her place is taken at the moment when something first has the focus. At 105 she stands 35
  // above the player's 140, so she had arrived before the talk began.
  const place = await game.ask(({ fetchCharacters }) => {
    const { x, y } = fetchCharacters().find(({ key }) => key === 'morvena')!.position;
    return [x, y];
  });
  expect(place).toEqual([810, 105]);
  await game.close();
});

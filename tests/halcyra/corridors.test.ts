/*
 * Walks the two corridors that lead back into themselves, and checks what their panels and their
 * ends do. The game counts the rounds as an offset for each room, and a walk goes on until that
 * offset is reached or the player is stopped. The panels are judged by whether the plot moves on
 * after they are used. The last test sets the offset by hand to get near the end, where a warning
 * or a reload of the page follows.
 */
import { afterAll, expect, test } from 'vitest';
import { at, judged } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

/** Walks on until the corridor has led back into itself so many times, or somebody stops the player. */
async function goRound(game: Game, way: 'Left' | 'Up', rounds: number) {
  // The condition runs inside the page and can't see this function's variables, so the rounds are
  // handed over as an argument.
  await game.walkOn(
    way,
    ({ game, halcyraStates }, rounds) => {
      // A room that has no offset yet counts as zero rounds.
      const { offset = 0 } = halcyraStates.room(game.room as 'a_puzzle1' | 'a_puzzle2');
      // The offset must match exactly, so a walk that would pass the number by goes on until
      // somebody stops the player. Without the first half, a scene on the way would leave the walk
      // waiting for a round that can't come.
      return !game.movement || offset === rounds;
    },
    rounds,
  );
}

const offset = (game: Game) => game.ask(({ halcyraStates }) => halcyraStates.room('a_puzzle1').offset);

/** Stands before the panel, and uses it. */
async function usePanel(you: Traveler, x: number, y: number) {
  await you.reach({ place: { x, y } });
  // KeyZ examines what the player faces, so the presses upwards first bring them up to the panel
  // and turn them to it.
  await you.game.press('ArrowUp', 'ArrowUp', 'ArrowUp', 'KeyZ');
  await you.read();
}

test('a corridor goes round until its panel is content, and then leads on', async () => {
  const game = await openRun({
    b: { a_state_puzzlehelp: true },
    n: { hp: 20, plot: at.thirdBarricade },
    s: { room: 'a_barricade1' },
  });
  const you = new Traveler(game);
  await game.ask(({ player }) => void player.position.set(130, 20));
  await you.reach({ trigger: ['halcyra', 'p1teleport'] });
  await game.until(({ game }) => game.room === 'a_puzzle1' && game.movement);
  await you.reach({ place: { x: 130, y: 400 } });
  // Six rounds are one too few: the panel is used, but the plot must stay where it was. With
  // seven, below, it moves on.
  await goRound(game, 'Up', 6);
  await usePanel(you, 160, 365);
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(at.thirdBarricade);
  await you.reach({ place: { x: 130, y: 370 } });
  await goRound(game, 'Up', 7);
  await usePanel(you, 160, 365);
  await game.picture('corridor-open');
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(at.firstCorridor);
  // This place lies far beyond the panel, so reaching it shows that the corridor no longer turns
  // back.
  await you.reach({ place: { x: 660, y: 240 } });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the second one has kept the rounds up, and wants those to the left again', async () => {
  // The rounds of an earlier visit come from the save, here as -2.
  const n = { hp: 20, plot: at.secondCorridorHalf, state_halcyra_puzzle2os: -2 };
  const game = await openRun({ n, s: { room: 'a_prepuzzle' } });
  const you = new Traveler(game);
  await game.ask(({ player }) => void player.position.set(30, 60));
  await you.reach({ trigger: ['halcyra', 'p2teleport'] });
  await game.until(({ game }) => game.room === 'a_puzzle2' && game.movement);
  await game.picture('corridor-second');
  await goRound(game, 'Left', 5);
  await usePanel(you, 820, 245);
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(at.secondCorridorEnd);
  await you.enter('a_vexalon2');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever walks too far is set back, and whoever goes on is out of the game', async () => {
  const game = await openRun({
    b: { a_state_puzzlehelp: true },
    n: { hp: 20, plot: at.thirdBarricade },
    s: { room: 'a_puzzle1' },
  });
  const you = new Traveler(game);
  await game.ask(({ halcyraStates, player }) => {
    // Spares the test 24 rounds on foot.
    halcyraStates.room('a_puzzle1').offset = 24;
    player.position.set(130, 200);
  });
  // Thirty is not meant to be reached. The walk ends when the player is stopped, and an offset of
  // 15 afterwards shows that they were set back.
  await goRound(game, 'Up', 30);
  await you.read();
  expect(await offset(game)).toBe(15);

  // Nobody warns a killer.
  await game.ask(({ halcyraStates, SAVE }, threat) => {
    halcyraStates.room('a_puzzle1').offset = 24;
    SAVE.data.n.bad_lizard = threat;
  }, judged.threat);
  // Listening starts before the walk, since the page may load anew at any moment of it. A wait
  // begun afterwards could miss the event.
  const left = game.page.waitForEvent('load');
  await goRound(game, 'Up', 30);
  await game.ticks(10);
  await game.picture('corridor-end');
  // The page may go away under these ticks, which makes the call fail. That failure is expected
  // and dropped, and the load awaited next is the real check.
  await game.ticks(100).catch(() => {});
  await left;
  // The loaded page has no running game yet, so it is started once more before closing.
  await game.start();
  await game.close();
});

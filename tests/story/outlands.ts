// The way through the Outlands.
import type { Traveler } from '../driver/traveler';
import { hunt } from './hunt';

/** Solves a puzzle as a player does: watches which buttons light up, and steps on them. */
async function solveBoard(ode: Traveler, columns: number): Promise<void> {
  const { game } = ode;
  const { room } = await ode.place();
  await ode.examine('outlands', room.slice(2), 'switch');
  const lit = new Map<number, { x: number; y: number }>();
  while (lit.size < columns) {
    await game.ticks(3);
    const seen = await game.ask(({ KintarSprite, renderer }, room) => {
      const buttons = renderer.layers.main.list.filter(({ metadata }) =>
        metadata.tags?.some(tag => tag === `${room}_button`),
      );
      const pictures = buttons.map(({ children }) => children[0]);
      return pictures.flatMap(picture =>
        picture instanceof KintarSprite && picture.index === 1 ? [picture.position.value()] : [],
      );
    }, room);
    for (const place of seen) lit.set(place.x, place);
  }
  await game.ticks(30);
  // Each column is crossed at its button.
  for (const { x, y } of [...lit.values()].sort((a, b) => a.x - b.x))
    for (const side of [-20, 20]) await ode.reach({ place: { x: x + side, y } });
}

/** Crosses the corridor, each pad while it blinks. */
async function crossPads(ode: Traveler, way: 1 | -1): Promise<void> {
  const { game } = ode;
  const { room } = await ode.place();
  const pads = await game.ask(({ renderer }, room) => {
    const objects = [...renderer.layers.below.list, ...renderer.layers.main.list];
    return objects
      .filter(({ metadata }) => metadata.tags?.some(tag => tag === `${room}_pad`))
      .map(({ position }) => position.value());
  }, room);
  for (const { x, y } of pads.sort((a, b) => (a.y - b.y) * way)) {
    await ode.reach({ place: { x, y: y - 12 * way } });
    await game.until(
      ({ KintarSprite, renderer }, { room, y }) => {
        const objects = [...renderer.layers.below.list, ...renderer.layers.main.list];
        const pad = objects.find(
          ({ metadata, position }) => metadata.tags?.some(tag => tag === `${room}_pad`) && position.y === y,
        );
        const picture = pad?.children[0];
        return picture instanceof KintarSprite && picture.index === 14 && !picture.active;
      },
      { room, y },
    );
    await game.hold(way === 1 ? 'ArrowDown' : 'ArrowUp', 7);
  }
}

/** Walks from the crashed drone past the flower. */
export const land = (you: Traveler) => you.enter('w_entrance');

/** Goes through all that the caretaker teaches. */
export async function learn(you: Traveler): Promise<void> {
  await you.enter('w_tutorial');
  await you.goTo([150, 170], [210, 174], [210, 254], [210, 334]);
  await you.enter('w_dummy');
  await you.examine('outlands', 'dummy', 'dummybody');
  await you.meet();
  await you.enter('w_danger');
  await you.reach({ trigger: ['outlands', 'danger_puzzle', 'tadrook'] });
  for (let reading = 0; reading < 2; reading++) await you.ask(['outlands', 'danger_puzzle', 'terminal']);
  await you.enter('w_zigzag');
  await you.goTo([810, 125]);
  await you.enter('w_tadrook');
}

export async function solvePuzzles(you: Traveler): Promise<void> {
  await you.enter('w_puzzle1');
  await solveBoard(you, 4);
  await you.enter('w_puzzle2');
  await crossPads(you, 1);
  await you.enter('w_puzzle3');
  await solveBoard(you, 5);
  await you.enter('w_puzzle4');
  await crossPads(you, -1);
  await you.enter('w_mouse');
}

/** Past the ghost, and home by the caretaker's hand. */
export async function goHome(you: Traveler): Promise<void> {
  await you.enter('w_moopy');
  await you.reach({ trigger: ['outlands', 'moopy', 'talk'] });
  await you.enter('w_pacing');
  if (you.intent !== 'spare') await hunt(you, [80, 200], [200, 200]);
  await you.enter('w_courtyard');
  await you.reach({ trigger: ['outlands', 'home'] });
  // First she shows them their room.
  await you.enter('w_morvena_hallway', 'w_morvena_living');
  await you.ask(['outlands', 'benchora']);
  // She has read them to sleep.
  await you.reach({ trigger: ['outlands', 'morvena_tavrin_exit'] });
  await you.free();
  await you.enter('w_courtyard');
}

/** Takes the key from the caretaker's sock drawer, and reads what she has written about another child. */
export async function readDiary(you: Traveler): Promise<void> {
  await you.enter('w_morvena_morvena');
  await you.ask(['outlands', 'socks']);
  await you.enter('w_candy');
  await you.walk({ trigger: ['outlands', 'secret'] });
  await you.read();
  await you.ask(['outlands', 'coffin']);
  await you.enter('w_courtyard');
}

/** Asks her for the way out. She waits at the end of it. */
export async function leaveHome(you: Traveler): Promise<void> {
  await you.enter('w_morvena_living');
  await you.ask(['outlands', 'benchora'], 2, 1, 1);
  await you.enter('w_exit');
  if (you.intent === 'kill') await you.ask(['outlands', 'partner', 'talk']);
  else await you.reach({ trigger: ['outlands', 'exit'] });
  await you.arrive('s_start');
}

export async function meetGribb(you: Traveler): Promise<void> {
  await leaveHome(you);
  await you.enter('s_gribb');
  await you.goTo([345, 400]);
  await you.enter('s_crossroads');
}

/** Shows mercy until the menu offers the call from the diary, and makes it. Everybody comes out for that. */
export const callHome = (you: Traveler) =>
  you.takeTurns(async () => {
    const { game } = you;
    await you.choose('mercy');
    if (await game.ask(({ battler }) => battler.assist))
      while ((await game.ask(({ atlas }) => atlas.navigators.of('battlerAdvancedMercy').selection())) !== 'assist')
        await game.press('ArrowDown');
    await game.press('KeyZ');
  });

/** The scenes that every run plays here, each from one save point to the next. */
export const road = [land, learn, solvePuzzles, goHome];

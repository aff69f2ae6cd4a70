// What comes after the archive: the last fight, the way home with the other child, and a balcony.
import { trueEnding } from '#game/story';
import type { Traveler } from '../driver/traveler';
import { openThrone, outlastFlower } from './citadel';
import { ride } from './halcyra';

/**
 * Plays the last fight: strikes the field until all friends have come, and calls them back when they have been taken.
 */
export async function callFriends(you: Traveler): Promise<void> {
  const { game } = you;
  await you.enter('c_road3');
  await you.walk({ trigger: ['teleport', 'c_exit'] });
  await game.until(({ game }) => game.room === 'c_exit');
  const look = () =>
    game.ask(({ battler, SAVE }) => ({ left: battler.alive.length, stage: SAVE.flag.n.pacifist_marker }));
  await you.takeTurns(async turn => {
    const { left, stage } = await look();
    if (stage < trueEnding.gathered) await you.strike();
    else if (stage < trueEnding.saving) await you.act(0);
    else if (left > 1) await you.act(turn % 2 ? 3 : 2);
    else if (stage < trueEnding.last) await you.choose('mercy', 'KeyZ');
    else {
      // Only one button is left by now. It holds out a hand, and Tavrin takes the fifth one.
      await game.press('KeyZ', 'KeyZ');
    }
  });
}

/** Goes back to the room in which the story began, since Tavrin waits there. */
export async function fetchTavrin(you: Traveler): Promise<void> {
  await you.enter('c_start');
  await ride(you, 'a_citadelevator');
  await you.enter('a_lookout');
  await sail(you);
  await you.enter('w_start');
  await you.ask(['outlands', 'latetavrin']);
  await you.enter('w_entrance');
}

/** Takes the boat that lies here to the first dock. */
async function sail(you: Traveler): Promise<void> {
  const place = await you.game.ask(({ renderer }) => {
    const boxes = renderer.calculate('below', ({ metadata }) => metadata.args?.[0] === 'riverboi');
    const [[min, max]] = boxes.map(({ region }) => region).sort(([a], [b]) => a.x - b.x);
    return { x: max.x + 12, y: (min.y + max.y) / 2 };
  });
  await you.reach({ place });
  await you.game.press('ArrowLeft', 'KeyZ');
  await you.read();
}

/** Walks through all areas once more, with Tavrin, who hasn't seen them for a hundred years. */
export async function walkHome(you: Traveler): Promise<void> {
  await you.enter('w_exit');
  await you.reach({ trigger: ['outlands', 'exit'] });
  await you.arrive('s_start');
  await you.enter('s_exit');
  await you.walk({ trigger: ['brumewick', 'exit'] });
  await you.arrive('f_start');
  await you.enter('f_bird');
  await you.ask(['foundry', 'birdcheck']);
  await you.enter('f_battle');
  await you.walk({ trigger: ['foundry', 'nerethfight', 'truetp'] });
  await you.arrive('f_exit');
  await you.walk({ trigger: ['foundry', 'exit'] });
  await you.arrive('a_start');
  await ride(you, 'a_lift', 4);
  await ride(you, 'a_citadelevator', 3);
  await you.enter('c_road2');
}

/** Reads on until the run is over and the game begins anew. */
export async function readToTheEnd({ game }: Traveler): Promise<void> {
  let isOver = false;
  const loaded = game.page.waitForEvent('load').then(() => {
    isOver = true;
  });
  // The page may reload before it answers.
  const unless = (step: Promise<unknown>) => step.catch(() => {});
  while (!isOver) {
    await unless(game.ask(({ typer }) => typer.skip()));
    await unless(game.press('KeyZ'));
    await unless(game.ticks(30));
  }
  await loaded;
  await game.start();
}

/** On the killing road Tavrin leads the way to the ship. */
export async function board(you: Traveler): Promise<void> {
  await openThrone(you);
  await you.walk({ trigger: ['teleport', 'c_bastion'] });
  await readToTheEnd(you);
}

/** With everybody on a ship to a new home, and out onto its balcony. */
export async function flyHome(you: Traveler): Promise<void> {
  await you.enter('c_throneroom');
  await you.walk({ trigger: ['citadel', 'final_frontier'] });
  await you.game.until(({ game }) => !game.movement);
  await you.read(1);
}

export async function goOut(you: Traveler): Promise<void> {
  await you.enter('_frontier7');
  await you.walk({ trigger: ['_view'] });
  await readToTheEnd(you);
}

/** The ending for players who have left somebody out: they fly home alone, and the phone rings. */
export async function flyAlone(you: Traveler): Promise<void> {
  await outlastFlower(you);
  await readToTheEnd(you);
}

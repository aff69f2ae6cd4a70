// The six memories of the archive, each behind the ring of its hall.
import type { Traveler } from '../driver/traveler';
import { push } from './foundry';

/** Steps through the ring in a hall, into its memory. */
async function remember(you: Traveler, memory: number, x: number, y: number): Promise<void> {
  const hall = `c_archive_path${memory}`;
  if ((await you.place()).room !== hall) await you.enter(hall);
  await you.walk({ place: { x, y } });
  await you.game.until(({ game }, hall) => game.room !== hall, hall);
  await you.free();
  await you.read();
}

/** Meets whoever is remembered there, and wakes up in the hall. */
async function face(you: Traveler, who: string): Promise<void> {
  await you.walk({ trigger: ['citadel', who] });
  await you.meet();
}

export async function openField(you: Traveler): Promise<void> {
  await remember(you, 1, 430, 280);
  await you.examine('citadel', 'cw_switch');
  await you.enter('c_archive_wastelands2');
  await you.examine('citadel', 'cw_switch');
  await you.enter('c_archive_wastelands4');
  await you.examine('citadel', 'cw_switch');
  await you.enter('c_archive_wastelands3');
  await face(you, 'cw_battle');
}

/** Brings the halves of three pillars together, with towers that move them. */
export async function movePillars(you: Traveler): Promise<void> {
  const { game } = you;
  for (const [tower, [x, y]] of [
    [-36, 16],
    [28, 20],
    [16, -12],
  ].entries()) {
    await you.examine('citadel', 'cs_tower', String(tower));
    for (const [axis, goal, key] of [
      ['x', x, tower ? 'ArrowLeft' : 'ArrowRight'],
      ['y', y, tower < 2 ? 'ArrowUp' : 'ArrowDown'],
    ] as const) {
      await game.hold(key);
      await game.until(({ cs_state }, { goal, part }) => cs_state[part] === goal, {
        goal,
        part: `p${tower + 1}${axis}` as 'p1x',
      });
      await game.release(key);
    }
    await you.free();
  }
}

async function crossRoad(you: Traveler): Promise<void> {
  await remember(you, 2, 90, 160);
  await you.enter('c_archive_brumewick1');
  await movePillars(you);
  await you.enter('c_archive_brumewick3');
  await face(you, 'cs_battle');
}

/** Leads one light through four rooms. */
export async function leadLight(you: Traveler): Promise<void> {
  await push(you, 'pylonA', { y: 180 });
  await push(you, 'pylonB', { x: 40 });
  await you.enter('c_archive_foundryA2');
  await push(you, 'pylonC', { y: 240 });
  await push(you, 'pylonD', { y: 230 });
  await you.enter('c_archive_foundryA3');
  await push(you, 'pylonE', { x: 90 });
  await push(you, 'pylonF', { x: 350 });
  await you.enter('c_archive_foundryA4');
  await push(you, 'pylonG', { x: 40 });
  await you.enter('c_archive_foundryA3');
}

async function meetProfessor(you: Traveler): Promise<void> {
  await remember(you, 3, 900, 100);
  await leadLight(you);
  await face(you, 'cf1_battle');
}

/** Walks round the corridor that leads into itself, until it shows that year. */
async function walkRound(you: Traveler, way: 'Left' | 'Right', year: number): Promise<void> {
  const { game } = you;
  await you.goTo([way === 'Right' ? 290 : 30, 140]);
  await game.walkOn(way, ({ cf2_state }, year) => cf2_state.time === year, year);
  await you.free();
}

/** The key lies at the end of that corridor, and its door at the beginning. */
export async function fetchKey(you: Traveler): Promise<void> {
  await you.enter('c_archive_foundryB2');
  for (const year of [1, 2, 3, 4, 5, 6]) await walkRound(you, 'Right', year);
  await you.enter('c_archive_foundryB1');
  await you.ask(['citadel', 'cf2_key']);
  await you.enter('c_archive_foundryB2');
  for (const year of [5, 4, 3, 2, 1, 0]) await walkRound(you, 'Left', year);
  await you.enter('c_archive_foundryB3');
  await you.walk({ trigger: ['citadel', 'cf2_moopdoor'] });
  await you.arrive('c_archive_foundryB4');
}

async function meetMusician(you: Traveler): Promise<void> {
  await remember(you, 4, 60, 240);
  await fetchKey(you);
  await face(you, 'cf2_battle');
}

/** Rides the lift again and again, up to the ninth floor. */
async function rideUp(you: Traveler): Promise<void> {
  const { game } = you;
  for (;;) {
    await you.enter('c_archive_halcyra2');
    await you.examine('citadel', 'ca_lift');
    await game.ticks(2);
    await game.until(({ game }) => game.menu);
    await you.walk({ trigger: ['citadel', 'ca_elevator'] });
    await game.until(({ game }) => game.room !== 'c_archive_halcyra2');
    await you.read();
    await you.enter('c_archive_halcyra3');
    if (await game.ask(({ ca_state }) => ca_state.floor === 9)) return;
    await you.goTo([220, 70]);
    await you.enter('c_archive_halcyra1');
  }
}

async function meetKingAgain(you: Traveler): Promise<void> {
  await remember(you, 5, 740, 280);
  await rideUp(you);
  await you.walk({ place: { x: 220, y: 70 } });
  await you.meet();
}

/** In the last memory, a night, the player only listens. After that the archive has a way out. */
export async function wakeUp(you: Traveler): Promise<void> {
  await remember(you, 6, 60, 220);
  await you.enter('c_archive_exit');
  await you.ask(['citadel', 'exitarchive']);
  await you.enter('c_road2');
}

export const memories = [openField, crossRoad, meetProfessor, meetMusician, meetKingAgain, wakeUp];

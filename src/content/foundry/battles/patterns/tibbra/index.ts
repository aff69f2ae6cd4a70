// Tea with Tibbra, the spider lady. The heart runs along the lines of her web; what she serves does so, too.
import { hunt } from './chase';
import { courses, games, type Kitchen, serveAll, serveFaster } from './menu';
import { Table } from './pastries';
import { pourTea } from './tea';

/** Serves what a script wants along the lines, and waits until all of it has gone. */
export async function tibrPattern(speed: number, script: (...kitchen: Kitchen) => unknown): Promise<void> {
  const table = new Table(speed);
  await script(
    (dish, line, side = 1, pace = 5, bounce = 0) => table.serve({ bounce, dish, line, pace, side }),
    ms => table.wait(ms),
    (who, ms, climb, serve) => hunt(table, { climb, ms, serve, who }),
  );
  await table.empty();
}

/** The attack of a turn, from 0 to 11: tea comes first, and three of them end in a chase. */
export function tibbra(turn: number, speed: number): Promise<void> {
  if (turn === 0) return pourTea();
  return tibrPattern(speed, (...kitchen) => {
    if (!(turn in games)) return serveAll(kitchen, courses[turn]);
    const { climb, who } = games[turn];
    const [, , chase] = kitchen;
    return chase(who, 8000, climb, () => serveFaster(kitchen, games[turn]));
  });
}

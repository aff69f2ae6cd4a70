// Tea with Tibbra, the spider lady. The heart runs along the lines of her web; what she serves does so, too.
import { hunt, hunts } from './chase';
import { courses, serveAll } from './menu';
import { Table } from './pastries';
import { pourTea } from './tea';

/** Serves something along the lines, and waits until all of it has gone. */
export async function tibrPattern(speed: number, script: (table: Table) => unknown): Promise<void> {
  const table = new Table(speed);
  await script(table);
  await table.empty();
}

/** The attack of a turn, from 0 to 11: tea comes first, and three of them end in a chase. */
export async function tibbra(turn: number, speed: number): Promise<void> {
  if (turn === 0) await pourTea();
  else if (turn in hunts) await tibrPattern(speed, table => hunt(table, hunts[turn]));
  else await tibrPattern(speed, table => serveAll(table, courses[turn]));
}

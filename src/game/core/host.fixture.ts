// A desktop host that stands in the page before the game loads: tests import it before anything of the game.
import { vi } from 'vitest';

/** What it does when it is asked. */
export const answers: Record<string, unknown> = { reload: true };

export const host = {
  data: () => '',
  exec: vi.fn((operation: string) => answers[operation]),
  writeSave: vi.fn((_list: string) => {}),
};
Reflect.set(globalThis, '___deduzorev___', host);

import { world } from '#framework';

/** An encounter in an emptied area. */
export const nobody = (): string =>
  world.bullied && !world.genocide ? '* You wait. They have all run.' : '* You wait. Nobody comes.';

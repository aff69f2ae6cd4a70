import { shell } from '../shell';
import { inspect } from './inspect';

/** What has gone wrong in the running game. Recording is added to this record in ./logician. */
export const errors = {
  /** The newest first. */
  error: [] as string[],
  /** Whether an error waits that the player hasn't dealt with. */
  errored: false,
  /** The page that was open before. */
  tab: 0,

  inspect,

  /** Goes back to where the panel was. */
  resume(): void {
    if (!errors.errored) return;
    errors.errored = false;
    if (shell.userError) shell.stop();
    shell.userError = false;
    shell.tab.switch(errors.tab);
  },
};

import { panel } from '../panel';
import { recordCrash } from './crash-records';
import { errors } from './errors';

const LIMIT = 100;

function textOf(error: unknown): string {
  if (typeof error === 'string') return error;
  return (error instanceof Error && error.stack) || errors.inspect([error]);
}

/** The console for errors. */
export const logician = Object.assign(errors, {
  /** Takes in whatever went wrong in the running game, which goes on. */
  suspend(error: unknown): void {
    console.error(error);
    if (error instanceof Error && error.cause) console.error(error.cause);
    const text = textOf(error);
    // An error that comes on every tick is reported once.
    if (errors.errored && errors.error.includes(text)) return;
    errors.error = [text, ...errors.error.filter(other => other !== text)].slice(0, LIMIT);
    recordCrash(errors.inspect([text]));
    if (errors.errored) return;
    errors.errored = true;
    logician.show();
  },

  /** Opens the panel on the console if an error waits there. */
  show(): void {
    if (!errors.errored || !panel.ready) return;
    if (!panel.active) {
      panel.userError = true;
      panel.start();
    }
    errors.tab = panel.tab.value;
    panel.tab.switch(panel.tab.objects.length - 1);
  },
});

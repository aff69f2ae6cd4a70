import { SAVE } from '#game/save';
import type { Portrayed } from '../speech/expressions';
import type { Said } from './lines';

type Step<Speaker extends Portrayed> = readonly [until: number, ...lines: Said<Speaker>[]];

/** What somebody says until the story has come so far, and then until the next point. */
export const byPlot =
  <Speaker extends Portrayed>(says: (...lines: Said<Speaker>[]) => string[]) =>
  (...steps: Step<Speaker>[]) =>
  (): string[] => {
    const [, ...lines] = steps.find(([until]) => SAVE.data.n.plot < until)!;
    return says(...lines);
  };

import { SAVE } from '#game/save';
import { morvena, type Said } from '../lines';

type Step = readonly [until: number, ...lines: Said<'morvena'>[]];

/** What she says until the story has come so far, and then until the next point. */
export const byPlot =
  (...steps: Step[]) =>
  (): string[] => {
    const [, ...lines] = steps.find(([until]) => SAVE.data.n.plot < until)!;
    return morvena(...lines);
  };

import { instanceDestroy } from './tags';

/** The fewer people are left, the fewer dare to stand about. Takes those of a room away who have had enough. */
export const seeOff =
  <Who extends string>(hasLeft: (who: Who) => boolean, ...people: Who[]) =>
  (): void => {
    for (const who of people) if (hasLeft(who)) instanceDestroy([who]);
  };

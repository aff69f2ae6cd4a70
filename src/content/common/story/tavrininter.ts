import { KintarUtils } from '#engine/core';
import { SAVE } from '#game/save';

const read = () => KintarUtils.parse<Record<string, number>>(SAVE.data.s.tavrininter, {});

/** How often the player has looked at something together with Tavrin, by its name. Saved with the run. */
export const tavrininter: Record<string, number> = new Proxy(
  {},
  {
    get: (_, name) => (typeof name === 'string' ? (read()[name] ?? 0) : undefined),
    set(_, name, count) {
      SAVE.data.s.tavrininter = KintarUtils.serialize({ ...read(), [name]: count });
      return true;
    },
  },
);

// What the lists of acts have in common: the ACT menu, and a MERCY menu that an opponent has changed.
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { atlas, events } from '#game/core';
import type { Act } from '#game/records';
import { dialogue_primitive } from '../../speech/dialogue';
import { menuText } from '../../widgets/menu-text';
import { refocus } from '../buttons';
import { battle } from '../state';

/** How everything is written that can be chosen in the box. */
export const list = { fontFamily: content.fKorrimono, fontSize: 16 };

export const MOST_ACTS = 6;

function label([key, , color]: Act): string {
  const entry = battle.target;
  const code = color === undefined || !entry ? undefined : KintarUtils.provide(color, entry);
  return (code === undefined ? '' : `§fill=${code}§`) + battle.acts.of(key)();
}

/** The labels of up to six acts, two to a row. */
export const actLabels = (acts: () => readonly Act[]): KintarObject =>
  new KintarObject({
    ...list,
    objects: KintarUtils.populate(MOST_ACTS, index => {
      const words = () => {
        const act = acts()[index];
        return act ? label(act) : '';
      };
      return menuText(100 + 256 * (index % 2), 274 + 32 * Math.floor(index / 2), words);
    }),
  });

/** Does one of the acts: its lines are read, and then the opponent answers. */
export async function perform(acts: readonly Act[], chosen: unknown): Promise<void> {
  const act = acts.find(([key]) => key === chosen);
  const entry = battle.target;
  if (!act || !entry) return;
  const [key, lines, , locked] = act;
  if (locked) return;
  battle.SOUL.alpha.value = 0;
  refocus();
  events.fire('select', 'act', key);
  atlas.switch('battlerAdvancedText');
  await dialogue_primitive(...KintarUtils.provide(lines, entry));
  atlas.switch(null);
  events.fire('choice', { type: 'act', act: key });
}

/*
 * Offers the ways to end a battle peacefully, in one of two forms. If the target has a
 * `mercyoverride`, its acts fill two columns and go through `perform`, as in the ACT menu;
 * otherwise spare, flee and assist are listed as far as they are open, and the pick is announced
 * by a `choice` event. Both sets of labels exist all along, and the override decides on each tick
 * which is visible.
 */
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import type { KintarText } from '#engine/text';
import { atlas, events, renderer } from '#game/core';
import type { Act } from '#game/records';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { menuText } from '../../widgets/menu-text';
import { refocus } from '../buttons';
import { bullied } from '../spare';
import { battle } from '../state';
import { actLabels, list, MOST_ACTS, perform } from './acts';
import { BULLIED, PLAIN, SPARABLE } from './colors';

type Mercy = 'spare' | 'flee' | 'assist';

/** What the opponent offers in place of the usual mercy. */
const override = (): readonly Act[] | null => KintarUtils.provide(battle.target?.opponent.mercyoverride ?? null);

function options(): Mercy[] {
  const open: Record<Mercy, boolean> = {
    spare: true,
    flee: battle.flee,
    assist: battle.assist && !SAVE.data.b.oops,
  };
  // Keeps the order of the record, and closed options leave no gap: without flee, assist moves up
  // to the second place.
  return (Object.keys(open) as Mercy[]).filter(option => open[option]);
}

/** Two columns, as the labels stand. */
function columns(acts: readonly Act[]): string[][] {
  const keys = acts.slice(0, MOST_ACTS).map(([key]) => key);
  // Even places go left and odd ones right: five keys make columns of three and two. An empty
  // column is dropped, so a single act leaves just one.
  return [0, 1].map(side => keys.filter((_, index) => index % 2 === side)).filter(column => column.length > 0);
}

function color(option: Mercy): number {
  if (option === 'assist') return SPARABLE;
  if (option === 'flee') return PLAIN;
  // One sparable opponent is enough to color the option, and it outranks those that could be
  // bullied away.
  if (battle.alive.some(entry => entry.sparable)) return SPARABLE;
  return bullied().length ? BULLIED : PLAIN;
}

function optionLabel(index: number): KintarText {
  const label = menuText(100, 274 + 32 * index, () => {
    const option = options()[index];
    return option ? systemsText.battle[`mercy_${option}`] : '';
  });
  return label.on('tick', () => {
    const option = options()[index];
    if (option) label.fill = color(option);
  });
}

/** Shown while the opponent has, or hasn't, an offer of its own. */
function shownWhen(condition: () => boolean, object: KintarObject): KintarObject {
  return object.on('tick', () => {
    object.alpha.value = condition() ? 1 : 0;
  });
}

/** The ways to end the battle without a blow. */
const menu = new KintarNavigator<string>({
  grid() {
    const acts = override();
    return acts ? columns(acts) : [options()];
  },
  next(self) {
    const acts = override();
    atlas.navigators.of('battlerAdvancedTarget').setpos();
    if (acts) {
      void perform(acts, self.selection());
      return undefined;
    }
    const type = self.selection() as Mercy;
    battle.SOUL.alpha.value = 0;
    refocus();
    atlas.switch(null);
    // The main menu attaches the text box when it opens, so it is taken off here before the choice
    // is announced.
    atlas.detach(renderer, 'menu', 'battlerAdvancedText');
    events.fire('select', type);
    events.fire('choice', { type });
    return undefined;
  },
  prev: 'battlerAdvanced',
  objects: [
    shownWhen(
      () => override() !== null,
      actLabels(() => override() ?? []),
    ),
    shownWhen(() => override() === null, new KintarObject({ ...list, objects: [0, 1, 2].map(optionLabel) })),
  ],
});
addMenu('battlerAdvancedMercy', menu, { audible: true, parent: 'battlerAdvanced', shown: true });

/** The cursor starts on the first act that isn't locked. */
menu.on('from', () => {
  const first = override()?.findIndex(([, , , locked]) => !locked) ?? 0;
  // The fourth act, index 3, is at column 1, row 1. If all are locked, `first` is -1 and the
  // cursor isn't moved.
  if (first > 0) menu.setpos(first % 2, Math.floor(first / 2));
});

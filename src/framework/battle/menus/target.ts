/*
 * Lists living opponents and lets the player pick one, to fight, for an act or for an item. The
 * button chosen in the main menu tells which, and so decides what opens next, where going back
 * leads, whether HP bars are shown and whether a sound is played on leaving. Three rows are built
 * once and refilled on every tick from `battle.alive`.
 */
import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { atlas, events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { addMenu } from '../../widgets/add-menu';
import { fight } from '../fight';
import { bullied } from '../spare';
import { battle } from '../state';
import { list } from './acts';
import { BULLIED, FLIRTED, PLAIN, SPARABLE } from './colors';

/** The number of opponents in a column. */
const ROWS = 3;

/** The length of a full bar of HP. */
const BAR = 50.5;

/** What the opponent is picked for. */
const purpose = () => atlas.navigators.of('battlerAdvanced').selection();

interface Row {
  whole: KintarObject;
  name: KintarText;
  charm: KintarSprite;
  harm: KintarSprite;
  bar: KintarRectangle;
  hp: KintarRectangle;
}

function createRow(index: number): Row {
  const name = new KintarText();
  const charm = new KintarSprite({ frames: [content.ibuCharm], scale: 0.5 });
  const harm = new KintarSprite({ frames: [content.ibuHarm], scale: 0.5 });
  const hp = new KintarRectangle({ fill: 0x00ff00, size: { x: 0, y: 8.5 } });
  // The green part is a child of the red bar, so moving the bar takes it along, and lost HP show
  // as red.
  const bar = new KintarRectangle({ fill: 0xff0000, objects: [hp], position: { y: 3 }, size: { x: BAR, y: 8.5 } });
  const whole = new KintarObject({ objects: [name, charm, harm, bar], position: { x: 50, y: 137 + 16 * index } });
  return { whole, name, charm, harm, bar, hp };
}

/**
 * Call it after the name's content is set, since the icons are placed by the width of the name.
 */
function fill({ charm, harm, hp, name }: Row, { flirted, hp: left, opponent, sparable }: BattleEntry, weak: boolean) {
  const width = name.compute().x;
  const charmed = opponent.flirted();
  name.fill = sparable ? SPARABLE : weak ? BULLIED : PLAIN;
  name.stroke = flirted ? FLIRTED : -1;
  charm.alpha.value = charmed ? 1 : 0;
  charm.position.x = width + 2;
  harm.alpha.value = opponent.bullied() ? 1 : 0;
  // Moves 10 pixels further when the charm icon already stands beside the name.
  harm.position.x = width + (charmed ? 12 : 2);
  // Rounded up, so that a little HP still shows: 1 of 1000 gives a length of 1, not 0.05. Infinite
  // HP are handled apart, because infinity divided by infinity is not a number.
  hp.size.x = left === Infinity ? BAR : Math.ceil((BAR * left) / opponent.hp);
}

const rows = KintarUtils.populate(ROWS, createRow);

const names = new KintarObject({ ...list, objects: rows.map(row => row.whole) }).on('tick', () => {
  const { alive } = battle;
  const weak = bullied();
  for (const [index, { name, whole }] of rows.entries()) {
    name.content = alive[index]?.opponent.name() ?? '';
    whole.alpha.value = index < alive.length ? 1 : 0;
  }
  // The bars share one column behind the longest name, so all names have to be set before this.
  const widest = Math.max(...rows.map(row => row.name.compute().x));
  for (const [index, row] of rows.entries()) {
    const entry = alive[index];
    if (!entry) break;
    fill(row, entry, weak.includes(entry));
    row.bar.alpha.value = purpose() === 'act' ? 0 : 1;
    // A widest name of 100 puts the bar at 145; from 141 on it stays at 186.
    row.bar.position.x = Math.min(45 + widest, 186);
  }
});

const menu = new KintarNavigator({
  grid() {
    const { indexes } = battle;
    return KintarUtils.populate(Math.min(Math.ceil(indexes.length / ROWS), 2), column =>
      indexes.slice(column * ROWS, (column + 1) * ROWS),
    );
  },
  next() {
    switch (purpose()) {
      case 'item':
        // The code that has asked for an item's target goes on by itself.
        return null;
      case 'act':
        return 'battlerAdvancedAct';
      default:
        events.fire('select', 'fight');
        void fight();
        return null;
    }
  },
  prev: () => (purpose() === 'item' ? 'battlerAdvancedItem' : 'battlerAdvanced'),
  objects: [names],
});

menu.on('from', previous => {
  // After a return from the acts, the cursor isn't reset and the same opponent can be picked
  // again.
  if (previous === 'battlerAdvanced' || previous === 'battlerAdvancedItem') menu.setpos();
});
menu.on('to', next => {
  if ((next === null || next === 'battlerAdvancedAct') && purpose() !== 'item') sounds.select.instance(renderer);
});

/** The opponents, of whom one is picked. */
addMenu('battlerAdvancedTarget', menu, { audible: true, shown: true });

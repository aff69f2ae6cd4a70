// The line under the battle box: who fights, and how they are.
import { content, fInstruments } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { atlas, items, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { world } from '../../run/world';
import { finite, level, levelLabel } from '../player/labels';
import { calcHP } from '../player/stats';
import { battle } from '../state';

const font = { fontFamily: fInstruments, fontSize: 12 };

const label = (words: () => string, position: Partial<PlainPoint>): KintarText => {
  const text = new KintarText({ ...font, position });
  return text.on('tick', () => {
    text.content = words();
  });
};

const levelText = () => `${levelLabel()} ${level()}`;

/** A HUD fades with the battle. */
function fading(...objects: KintarObject[]): KintarObject {
  const hud = new KintarObject({ fill: 0xffffff, objects, stroke: -1 });
  return hud.on('tick', () => {
    hud.alpha.value = battle.alpha.value;
  });
}

interface HitPointOptions {
  position: PlainPoint;
  /** Where the bar begins, and where the number stands beside an empty one. */
  bar: number;
  number: number;
  words: () => string;
  /** The HP that the player is about to win or to lose. */
  outlook?: () => number;
}

const two = (value: number): string => (value === Infinity ? finite(value) : `${value}`.padStart(2, '0'));

const HEIGHT = 10.5;
/** The length of a bar for each HP; where there are more than 99, they share the length of 99. */
const UNIT = 0.6;
const FULL = 99;
/** What a whole bar stands for where HP have no limit: as many as everybody begins with. */
const FIRST = 20;

/** For how many ticks the number shows a loss, and for how many of them it jumps. */
const SORE = 12;
const JUMP = 3;

/** The HP as a bar: yellow what there is, green what an item would bring back, red what is missing. */
function hitPoints({ position, bar, number, words, outlook = () => 0 }: HitPointOptions): KintarObject {
  const part = (fill: number, x = bar) => new KintarRectangle({ fill, position: { x }, size: { x: 0, y: HEIGHT } });
  const [yellow, green, red] = [0xffff00, 0x00ff00, 0xff0000].map(color => part(color));
  const text = label(words, { y: 1 });
  const group = new KintarObject({
    objects: [
      new KintarSprite({ frames: [content.ibuHP], position: { y: 2.5 }, scale: 0.5 }),
      yellow,
      green,
      red,
      text,
    ],
    position,
  });
  let known = -Infinity;
  let sore = 0;
  return group.on('tick', () => {
    const { hp } = SAVE.data.n;
    sore = hp < known ? SORE : Math.max(sore - 1, 0);
    known = hp;
    text.fill = sore > 0 ? 0xff2b2b : undefined;
    text.position.y = sore > SORE - JUMP ? -0.5 : 1;
    const limit = calcHP();
    const most = limit === Infinity && hp < Infinity ? Math.max(hp, FIRST) : limit;
    const whole = Math.min(most, FULL);
    const present = hp === Infinity ? whole : Math.max(most, hp) > FULL ? (FULL * hp) / most : hp;
    const change = outlook();
    const left = present + Math.min(Math.max(change, -present), 0);
    const won = Math.max(Math.min(change, whole - present), 0);
    yellow.size.x = left * UNIT + 0.5;
    green.position.x = bar + 0.5 + left * UNIT;
    green.size.x = won * UNIT;
    red.position.x = green.position.x + green.size.x;
    red.size.x = Math.max(whole - left - won, 0) * UNIT;
    text.position.x = number + Math.max(whole, present) * UNIT;
    if (battle.sparkle) void shine(group, yellow);
  });
}

/** Lets a bar flash. */
async function shine(group: KintarObject, { fill, position, size }: KintarRectangle): Promise<void> {
  battle.sparkle = false;
  const light = new KintarRectangle({ anchor: 0, fill, position: size.divide(2).add(position), size });
  group.attach(light);
  void light.scale.modulate(renderer, 1000, 2);
  await light.alpha.modulate(renderer, 1000, 0);
  group.detach(light);
}

/** What is seen of the player in a battle without a menu. */
export const simpleHud = (): KintarObject =>
  fading(
    label(levelText, { x: 100, y: 201 }),
    hitPoints({
      bar: 18,
      number: 28,
      position: { x: 137, y: 200 },
      words: () => `${two(SAVE.data.n.hp)} / ${two(calcHP())}`,
    }),
  );

/** What the item under the cursor would do to the player's HP. */
function itemOutlook(): number {
  if (atlas.target !== 'battlerAdvancedItem' || SAVE.data.n.hp === Infinity) return 0;
  const slot = atlas.navigator()!.selection() as number;
  const { type, value } = items.of(SAVE.storage.inventory.of(slot) ?? '');
  return type === 'consumable' ? value : 0;
}

/** The width of a letter in a name, and the number of letters for a player without a name. */
const LETTER = 7.5;
const NAMELESS = 6;

/** What is seen of the player in a battle with a menu. */
export function fullHud(): KintarObject {
  const { general } = systemsText;
  const name = label(() => SAVE.data.s.name || general.mystery1, { y: -0.5 });
  const rank = label(levelText, { y: -0.5 });
  rank.on('tick', () => {
    // Some languages have wider ones. None has a width before it is drawn.
    const letters = SAVE.data.s.name.length || NAMELESS;
    rank.position.x = 13.5 + Math.max(LETTER * letters, name.measure(name.content));
  });
  return fading(
    new KintarObject({ objects: [name, rank], position: { x: 15, y: 201.5 } }),
    hitPoints({
      bar: 15.5,
      number: 23,
      outlook: itemOutlook,
      position: { x: 122, y: 200 },
      words: () => (battle.fakehp ?? two(SAVE.data.n.hp)) + (world.archive ? '' : ` / ${two(calcHP())}`),
    }),
    ...battle.buttons,
  );
}

import { content } from '#assets';
import { KintarUtils, type Provider } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { atlas, renderer, typer } from '#game/core';
import { formatter } from '#game/texts';
import { addMenu } from '../widgets/add-menu';
import { menuFinder, menuSOUL } from '../widgets/menu-text';

/** A choice within a dialogue: two to six options, two to a row. */
export const choicer = {
  /** The menu that the choice has opened over, and goes back to. */
  navigator: null as string | null,
  options: [] as string[],
  optioncount: 0,
  /** How many rows the tallest option has above its last one. */
  riseline: 0,
  /** The number of the option that was chosen last. */
  result: 0,

  /** Makes the line of a dialogue that asks the question. */
  create(question: string, ...options: string[]): string {
    const rise = Math.max(...options.map(option => option.split('\n').length - 1));
    const rows = options.map((option, index) => `/${option}${index % 2 ? '\n' : ''}`);
    return `{#p/human}${formatter(question, 32)}{#c/${rise}${rows.join('')}}`;
  },
};

const rows = () =>
  KintarUtils.populate(Math.ceil(choicer.optioncount / 2), row =>
    [2 * row, 2 * row + 1].filter(option => option < choicer.optioncount),
  );

/** Opens the choice that a line carries: its rise and its options, between slashes. The line waits beneath. */
export function openChoice(code: string): void {
  const [rise, ...options] = code.split('/');
  choicer.riseline = Number(rise);
  choicer.options = options.map(option => option.trimEnd());
  choicer.optioncount = options.length;
  choicer.result = 0;
  choicer.navigator = atlas.target;
  // Not by a switch: the menu beneath stays open.
  atlas.target = 'choicer';
  atlas.attach(renderer, 'menu', 'choicer');
  choice.setpos();
}

/** A label in logical pixels: yellow while that menu is open and its cursor on that entry. */
export function choicerText(
  x: number,
  y: number,
  words: Provider<string>,
  menu: string,
  entry: unknown,
  row?: Provider<number | undefined>,
): KintarText {
  const text = new KintarText({
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x, y },
    priority: 1,
    spacing: { x: 0, y: 3 },
    stroke: -1,
  });
  return text.on('tick', () => {
    text.content = KintarUtils.provide(words);
    text.fill = menuFinder(menu, entry, row) ? 0xffff00 : 0xffffff;
  });
}

/** Where the lowest of three rows ends up, by the box that the question is in, and how far apart they are. */
const places: Readonly<Record<string, { left: number; top: number; height: number }>> = {
  battlerAdvancedText: { left: 62, top: 139, height: 16 },
  dialoguerTop: { left: 66, top: 19, height: 19 },
};
const bottom = { left: 66, top: 174, height: 19 };

function createOption(index: number): KintarObject {
  const label = choicerText(13, 0, () => choicer.options[index] ?? '', 'choicer', index);
  const option = new KintarObject({ objects: [menuSOUL(0, 6, 'choicer', index), label] });
  return option.on('tick', () => {
    const { left, top, height } = places[choicer.navigator ?? ''] ?? bottom;
    const row = 3 - Math.ceil(choicer.optioncount / 2) + Math.floor(index / 2);
    option.position.set(left + 128 * (index % 2), top + height * row);
    label.position.y = -18 * choicer.riseline;
  });
}

const choice = new KintarNavigator<number>({
  flip: true,
  grid: rows,
  next(menu) {
    choicer.result = menu.selection() ?? 0;
    atlas.switch(choicer.navigator);
    typer.read(true);
    return undefined;
  },
  objects: KintarUtils.populate(6, createOption),
});

choice.on('to', next => {
  atlas.detach(renderer, 'menu', 'choicer');
  // Something else has put an end to the dialogue, and the menu beneath hasn't heard of it.
  if (next === choicer.navigator || choicer.navigator === null) return;
  const beneath = atlas.navigators.of(choicer.navigator);
  beneath.fire('to', next, beneath);
});

addMenu('choicer', choice, { audible: true });

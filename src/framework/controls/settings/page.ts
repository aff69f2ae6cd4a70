// What the pages of the touch settings have in common.
import { content, sounds } from '#assets';
import { KintarUtils, type Provider } from '#engine/core';
import { type Direction, KintarNavigator, type MenuTarget } from '#engine/input';
import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import { systemsText } from '#game/texts';
import { addMenu } from '../../widgets/add-menu';
import { createCover } from '../../widgets/backdrop';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { menuValue, type ValueOptions } from '../../widgets/setting';

/** A line of a page: what the keys do on it, and what is said about it at the foot of the page. */
export interface Line {
  /** The interact key; may lead to another menu. */
  press?(): MenuTarget;
  /** The left and right keys. */
  turn?(way: 1 | -1): void;
  help?(): string;
}

interface PageOptions<Entry extends string> {
  title(): string;
  /** The lines of the page by name. */
  lines: Readonly<Record<Entry, Line>>;
  /** The names of those that it has at present, from top to bottom. */
  entries: Provider<readonly Entry[]>;
  /** Where going back leads. */
  prev(): MenuTarget;
  objects: KintarObject[];
}

/** A column of lines, on which left and right change what the cursor is on. */
class TouchPage extends KintarNavigator<string> {
  lines: Readonly<Record<string, Line>> = {};

  get line(): Line {
    return this.lines[this.selection() ?? ''] ?? {};
  }

  override seek(direction: Direction): void {
    if (direction === 'up' || direction === 'down') {
      super.seek(direction);
      return;
    }
    sounds.menu.instance(renderer);
    this.line.turn?.(direction === 'left' ? -1 : 1);
  }
}

export const createTitle = (words: () => string): KintarObject =>
  menuText(320, 32, words, { anchor: { x: 0 }, fontSize: 32 });

/** The words of a line, and what it is set to. */
export const lineMaker = (menu: string) => ({
  label: (entry: string, x: number, y: number, words: () => string) => menuChoice({ x, y, words, menu, entry }),
  value: (entry: string, y: number, words: () => string, canTurn?: ValueOptions['canTurn']) =>
    menuValue({ x: 400, y, words, canTurn, menu, entry }),
});

export const percent = (share: number): string =>
  systemsText.general.percent.replace('$(x)', `${Math.round(100 * share)}`);

export function addPage<Entry extends string>(name: string, options: PageOptions<Entry>): void {
  const { title, lines, entries, prev, objects } = options;
  const help = menuText(40, 420, () => page.line.help?.() ?? '', {
    fill: 0x808080,
    fontFamily: content.fDiaryOfAn8BitMage,
    fontSize: 10,
    spacing: { y: 3 },
  });
  const page = new TouchPage({
    grid: () => [KintarUtils.provide(entries)],
    next: () => page.line.press?.(),
    prev,
    objects: createCover([createTitle(title), ...objects, help]),
  });
  page.lines = lines;
  page.on('from', () => page.setpos());
  addMenu(name, page, { shown: true });
}

/** A chime for what is done, where the game has it at hand. */
export function chime(sound: 'purchase' | 'save'): void {
  if (sounds[sound].audio.loaded) sounds[sound].instance(renderer);
}

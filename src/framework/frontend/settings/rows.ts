import { content } from '#assets';
import type { KintarObject } from '#engine/scene';
import type { KintarText, TextOptions } from '#engine/text';
import { backend } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { menuChoice, menuFinder, menuText } from '../../menus/widgets/menu-text';
import { frontEnd } from '../state';
import { borderChoice, hasStick, hasTouchSettings, type OptionKey } from './options';

const MENU = 'frontEndSettings';
const LEFT = 40;
const RIGHT = 320;

// Signs that only the game's fonts have.
const OFF = '\u4dc4';
const ON = '\u4dc5';
/** The first of eleven signs that show a volume. */
const SILENCE = 0x4dd0;

const { menu } = systemsText;

const label = (entry: OptionKey, x: number, y: number, words: () => string) =>
  menuChoice({ x, y, words, menu: MENU, entry });

const box = (entry: OptionKey, x: number, y: number, on: () => boolean, words: () => string) =>
  label(entry, x, y, () => (on() ? ON : OFF) + words());

const heading = (y: number, words: () => string) =>
  menuText(LEFT, y, words, { fill: 0x00ffff, fontFamily: content.fDiaryOfAn8BitMage, fontSize: 10 });

interface Value extends TextOptions {
  words(): string;
  /** Whether it can be turned down and up; nothing while it can't be turned at all. */
  room?(): readonly [down: boolean, up: boolean] | undefined;
}

/** What an option is set to. While the cursor is on it, arrows around it show where it can go. */
function value(entry: OptionKey, y: number, { words, room = () => [true, true], ...look }: Value): KintarText {
  const arrow = (sign: string, free: boolean) => `§fill=${free ? '#ff0' : '#808000'}§${sign}`;
  let framed = false;
  const text = menuText(
    RIGHT,
    y,
    () => {
      const chosen = menuFinder(MENU, entry);
      const ends = chosen ? room() : undefined;
      framed = ends !== undefined;
      if (!ends) return (chosen ? '§fill=#ff0§' : '') + words();
      return `${arrow('< ', ends[0])}§fill=#ff0§${words()}${arrow(' >', ends[1])}`;
    },
    look,
  );
  const offset = text.offsets[0];
  // The value itself stays where it is.
  return text.on('pre-render', () => {
    offset.x = framed ? -text.measure('< ') : 0;
  });
}

const volume = (entry: 'sfx' | 'music', y: number, mute: 'muteSFX' | 'muteMusic', level: 'volumeSFX' | 'volumeMusic') =>
  value(entry, y, {
    words: () =>
      frontEnd[mute] ? systemsText.general.disabled : String.fromCharCode(SILENCE + Math.round(10 * frontEnd[level])),
    room: () => (frontEnd[mute] ? undefined : [frontEnd[level] > 0, frontEnd[level] < 1]),
  });

/** All that is written in the settings. */
export function createRows(): KintarObject[] {
  const { b, n, s } = SAVE.flag;
  return [
    menuText(320, 32, () => menu.settings1, { anchor: { x: 0 }, fontSize: 32 }),
    label('exit', LEFT, 89, () => menu.settings2),

    heading(129, () => menu.settingsprompt1),
    label('language', LEFT, 154, () => menu.settings3),
    value('language', 154, { words: () => menu.settings3a }),
    label('sfx', LEFT, 189, () => menu.settings4),
    volume('sfx', 189, 'muteSFX', 'volumeSFX'),
    label('music', LEFT, 224, () => menu.settings5),
    volume('music', 224, 'muteMusic', 'volumeMusic'),
    label('border', LEFT, 259, () => menu.border.option),
    value('border', 259, {
      words() {
        const { index, list } = borderChoice();
        return menu.border.list[list[index]?.[1] ?? 0];
      },
      room() {
        const { index, list } = borderChoice();
        return [index > 0, index < list.length - 1];
      },
    }),

    heading(304, () => menu.settingsprompt2),
    box(
      'fancy',
      LEFT,
      329,
      () => b.$option_fancy,
      () => menu.settings6,
    ),
    box(
      'epilepsy',
      RIGHT,
      329,
      () => !b.$option_epilepsy,
      () => menu.settings7,
    ),
    box(
      'running',
      LEFT,
      364,
      () => b.$option_running,
      () => menu.settings6a,
    ),
    box(
      'coloredsprite',
      RIGHT,
      364,
      () => s.$option_colorMode !== 'default',
      () => menu.settings6b,
    ),
    label('deadzone', LEFT, 399, () => (hasStick() ? menu.settings9 : '')),
    value('deadzone', 399, {
      words: () =>
        hasStick() ? systemsText.general.percent.replace('$(x)', `${Math.round(100 * n.$option_deadzone)}`) : '',
      room: () => [n.$option_deadzone > 0, n.$option_deadzone < 1],
    }),
    label('mods', LEFT, 434, () => (backend ? menu.settings10 : menu.settings11)),
    label('mobile', RIGHT, 434, () => (hasTouchSettings() ? menu.settings8 : '')),
  ];
}

/*
 * Lays out the settings screen: fixed positions joined to functions that read the current
 * settings. Labels, boxes and values carry the key of an option, under which the options module
 * keeps what the keys do. Nothing is changed here; the rows only show the state and tell which way
 * a value can still be turned.
 */
import type { KintarObject } from '#engine/scene';
import { backend } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { checkbox, menuHeading, menuValue, type ValueOptions } from '../../widgets/setting';
import { frontEnd } from '../state';
import { borderChoice, hasStick, type OptionKey } from './options';

const MENU = 'frontEndSettings';
const LEFT = 40;
const RIGHT = 320;

/** The first of eleven signs that show a volume. */
const SILENCE = 0x4dd0;

const { menu } = systemsText;

const label = (entry: OptionKey, x: number, y: number, words: () => string) =>
  menuChoice({ x, y, words, menu: MENU, entry });

interface Switch {
  entry: OptionKey;
  x: number;
  y: number;
  /**
   * Whether the box is ticked, which need not be the flag itself: the epilepsy row shows the
   * opposite of its flag.
   */
  on: () => boolean;
  words: () => string;
}

const box = ({ entry, on, words, x, y }: Switch) => label(entry, x, y, () => checkbox(on()) + words());

type Value = Pick<ValueOptions, 'words' | 'canTurn' | 'fontFamily'>;

const value = (entry: OptionKey, y: number, options: Value) =>
  menuValue({ x: RIGHT, y, menu: MENU, entry, ...options });

const volume = (entry: 'sfx' | 'music', y: number, mute: 'muteSFX' | 'muteMusic', level: 'volumeSFX' | 'volumeMusic') =>
  value(entry, y, {
    // The level runs from 0 to 1 and picks one of the eleven signs: 0.7 gives SILENCE + 7.
    words: () =>
      frontEnd[mute] ? systemsText.general.disabled : String.fromCharCode(SILENCE + Math.round(10 * frontEnd[level])),
    // Left, then right, with the same ends at which turnVolume stops. While muted, turnVolume does
    // nothing, so there is no pair.
    canTurn: () => (frontEnd[mute] ? undefined : [frontEnd[level] > 0, frontEnd[level] < 1]),
  });

/** All that is written in the settings. */
export function createRows(): KintarObject[] {
  const { b, n, s } = SAVE.flag;
  return [
    menuText(320, 32, () => menu.settings1, { anchor: { x: 0 }, fontSize: 32 }),
    label('exit', LEFT, 89, () => menu.settings2),

    menuHeading(LEFT, 129, () => menu.settingsprompt1),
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
        // Without borders the index is -1, and the first name in the list is shown.
        return menu.border.list[list[index]?.[1] ?? 0];
      },
      canTurn() {
        const { index, list } = borderChoice();
        return [index > 0, index < list.length - 1];
      },
    }),

    menuHeading(LEFT, 304, () => menu.settingsprompt2),
    box({ entry: 'fancy', x: LEFT, y: 329, on: () => b.$option_fancy, words: () => menu.settings6 }),
    box({ entry: 'epilepsy', x: RIGHT, y: 329, on: () => !b.$option_epilepsy, words: () => menu.settings7 }),
    box({ entry: 'running', x: LEFT, y: 364, on: () => b.$option_running, words: () => menu.settings6a }),
    box({
      entry: 'coloredsprite',
      x: RIGHT,
      y: 364,
      // Pressing steps through all the color modes, so the box stays ticked until the default
      // comes round again.
      on: () => s.$option_colorMode !== 'default',
      words: () => menu.settings6b,
    }),
    label('deadzone', LEFT, 399, () => (hasStick() ? menu.settings9 : '')),
    value('deadzone', 399, {
      // A dead zone of 0.3 reads as 30. Without a stick the row stays blank, and the cursor's
      // columns leave it out as well.
      words: () =>
        hasStick() ? systemsText.general.percent.replace('$(x)', `${Math.round(100 * n.$option_deadzone)}`) : '',
      canTurn: () => [n.$option_deadzone > 0, n.$option_deadzone < 1],
    }),
    label('mods', LEFT, 434, () => (backend ? menu.settings10 : menu.settings11)),
    label('mobile', RIGHT, 434, () => menu.settings8),
  ];
}

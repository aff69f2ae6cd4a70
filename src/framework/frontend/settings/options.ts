// What the player can set, and what the keys do there.
import { colorModes } from '#assets';
import type { MenuTarget } from '#engine/input';
import { atlas, backend, game, reload_full } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { battle } from '../../battle/state';
import { saver } from '../../run/saver';
import { firstMenu, frontEnd } from '../state';
import {
  hundredths,
  toggleMute,
  turnVolume,
  updateColoredSprite,
  updateDeadzone,
  updateEpilepsy,
  updateFancy,
} from './device';
import { refreshAssets, refreshText } from './refresh';

export interface Option {
  /** The interact key. */
  press?(): MenuTarget;
  /** The left and right keys. */
  turn?(way: 1 | -1): void;
}

type Toggle = '$option_fancy' | '$option_running' | '$option_epilepsy';

function toggle(option: Toggle, apply?: () => void): undefined {
  SAVE.flag.b[option] = !SAVE.flag.b[option];
  apply?.();
}

/** The neighbor of an entry in a list without ends. An entry that isn't in the list counts as the first. */
function neighbor<Entry>(list: readonly Entry[], entry: Entry, way: number): Entry {
  return list[(Math.max(list.indexOf(entry), 0) + way + list.length) % list.length];
}

/** The borders to choose from, and the place of the chosen one. The story can have taken some of them back. */
export function borderChoice() {
  const list = frontEnd.borders?.getAvaliableBorder() ?? [];
  return { list, index: Math.min(SAVE.flag.n.$option_border, list.length - 1) };
}

const options = {
  exit: { press: closeSettings },
  language: {
    turn(way) {
      const { s } = SAVE.flag;
      const code = neighbor(translator.langs, s.$option_language, way);
      if (code === s.$option_language) return;
      s.$option_language = code;
      void refreshText();
    },
  },
  sfx: { press: () => void toggleMute('SFX'), turn: way => turnVolume('SFX', way / 10) },
  music: { press: () => void toggleMute('Music'), turn: way => turnVolume('Music', way / 10) },
  border: {
    turn(way) {
      const { index, list } = borderChoice();
      const next = Math.min(Math.max(index + way, 0), list.length - 1);
      if (next === index) return;
      SAVE.flag.n.$option_border = next;
      frontEnd.borders?.handleUpdateBorder(list[next]);
    },
  },
  fancy: { press: () => toggle('$option_fancy', updateFancy) },
  epilepsy: { press: () => toggle('$option_epilepsy', updateEpilepsy) },
  running: { press: () => toggle('$option_running') },
  coloredsprite: {
    press() {
      const { s } = SAVE.flag;
      if (!colorModes.modes.length) return;
      s.$option_colorMode = neighbor(colorModes.modes, s.$option_colorMode, 1);
      updateColoredSprite();
    },
  },
  deadzone: {
    turn(way) {
      const { n } = SAVE.flag;
      n.$option_deadzone = hundredths(Math.min(Math.max(n.$option_deadzone + way / 10, 0), 1));
      updateDeadzone();
    },
  },
  mods: {
    press() {
      if (backend) backend.exec('mods');
      else {
        saver.time_but_real.stop();
        reload_full();
      }
    },
  },
  mobile: { press: () => 'mobileSettings' },
} satisfies Record<string, Option>;

export type OptionKey = keyof typeof options;

export const optionOf = (key: OptionKey): Option => options[key];

/** Whether there is a gamepad whose stick can be set. */
export const hasStick = (): boolean => SAVE.flag.s.$gamepad_input_f !== '';

/** Where the settings were opened from. */
function opener(): string | null {
  if (battle.active) return 'battlerAdvanced';
  return game.active ? null : firstMenu();
}

/** Leaves the settings. In another language the pictures with words in them are changed first. */
export function closeSettings(): MenuTarget {
  const { $option_language } = SAVE.flag.s;
  if (frontEnd.language === $option_language) return opener();
  frontEnd.language = $option_language;
  void refreshAssets().then(() => atlas.switch(opener()));
  return undefined;
}

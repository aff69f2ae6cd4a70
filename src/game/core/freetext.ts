import type { KintarAtlas } from '#engine/input';
import { atlas } from './atlas';
import { game } from './game';

interface Capture {
  value?: string;
  filter?: (character: string) => boolean;
  update?: () => void;
}

const anyCharacter = () => true;
const nothing = () => {};

/**
 * Takes typed text through the page's hidden text field, composed characters of any language included. The field holds
 * one space at rest, so that a backspace at the start shows as an empty field.
 */
export const freetext = {
  active: false,
  /** The menus that Enter and Escape act on meanwhile. */
  atlas,
  /** Characters are being composed; the field is read when that is done. */
  compose: false,
  input: (document.getElementById('freetext') as HTMLInputElement | null) ?? document.createElement('input'),
  filter: anyCharacter as (character: string) => boolean,
  update: nothing as () => void,
  value: '',
  /** Swallows the key press that opened the field, until the caller clears it. */
  warmup: false,

  /** Captures text from now on, while the game's keys rest. `update` is called after every change. */
  enable(menus: KintarAtlas, { value = '', filter = anyCharacter, update = nothing }: Capture = {}): void {
    game.input = false;
    freetext.active = true;
    freetext.atlas = menus;
    freetext.compose = false;
    freetext.filter = filter;
    freetext.update = update;
    freetext.value = value;
    freetext.warmup = true;
    update();
    freetext.clear();
    freetext.input.focus();
  },

  disable(): void {
    freetext.input.blur();
    freetext.active = false;
    game.input = true;
  },

  clear(): void {
    freetext.input.value = ' ';
    freetext.input.setSelectionRange(1, 1);
  },

  /** Reads what was typed since the last time. */
  handle(): void {
    if (!freetext.active || freetext.compose) return;
    if (!freetext.warmup) {
      const typed = freetext.input.value;
      if (typed === '') freetext.value = [...freetext.value].slice(0, -1).join('');
      else freetext.value += [...typed.slice(1)].filter(character => freetext.filter(character)).join('');
      freetext.update();
    }
    freetext.clear();
  },
};

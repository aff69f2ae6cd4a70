import { music } from '#assets';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { systemsText } from '#game/texts';

/** A window border to choose: its picture, if any, and the place of its name in the list of names. */
export type BorderEntry = readonly [picture: string | null, name: number];

/** The module that draws a border around the game's window. */
export interface WindowBorders {
  /** The borders that the player has come across, in the order in which the settings offer them. */
  getAvaliableBorder(): BorderEntry[];
  handleUpdateBorder(border: BorderEntry): void;
}

/** The title music grows with the story: each row lasts until the plot has got so far. */
const titleMusic: readonly [plot: number, piece: KintarDaemon][] = [
  [at.osbrick, music.menu1],
  [at.captain, music.menu2],
  [at.lastShow, music.menu3],
  [Infinity, music.menu4],
];

/**
 * What the screens before the game, and the settings, know of each other. This is the state alone; the folder's index
 * adds the operations to the same record.
 */
export const frontEnd = {
  // The title.
  /** The picture of the legend that is shown, from 1 on. */
  index: 0,
  /** How far the last picture has opened up, from 0 to 1. */
  scroll: new KintarValue(),
  introMusic: null as KintarInstance | null,
  /** The sound with which the title appears. */
  impactNoise: null as KintarInstance | null,
  menuMusic: null as KintarInstance | null,
  /** Whether the title begins with its menu. A scene that has told something itself sets this. */
  nostory: false,

  /** The title music: sparse for a story that has just begun or turned dark, fuller the farther it has come. */
  get menuMusicResource(): KintarDaemon {
    const { exp, plot, state_foundry_nereth } = SAVE.data.n;
    if (
      SAVE.flag.b.true_reset ||
      exp > 0 ||
      state_foundry_nereth === outcome.foundry_nereth.leftLying ||
      plot < at.caretaker
    )
      return music.menu0;
    return titleMusic.find(([end]) => plot < end)![1];
  },

  // The naming of the child.
  /** Whether the slot is to forget everything. */
  trueReset: false,
  name: {
    value: '',
    /** The game time of the last letter. */
    time: 0,
    /** How much the chosen name trembles, in logical pixels. */
    shake: new KintarValue(),
    /** The name that the new run will have. */
    get value_true(): string {
      return mayChooseName() ? frontEnd.name.value : SAVE.data.s.name || systemsText.general.mystery1;
    },
  },

  // The settings.
  /** The language that was spoken when they were opened. */
  language: '',
  muteMusic: false,
  muteSFX: false,
  volumeMusic: 1,
  volumeSFX: 1,
  borders: null as WindowBorders | null,
};

/** Whether the player may choose a name: once for the canonical run, and again after it has been forgotten. */
export const mayChooseName = (): boolean => SAVE.isCanon() && (!SAVE.data.s.name || frontEnd.trueReset);

/** The menu behind the title: that of a saved run, if there can be one. */
export const firstMenu = (): string => (SAVE.isCanon() && !SAVE.data.s.name ? 'frontEndStart' : 'frontEndLoad');

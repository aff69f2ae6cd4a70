import { letterGrid } from './letter-grid';
import { nameFonts, nameReplies, nicknames, takenNames } from './names';
import { textFormat, textPunctuation } from './text-format';

/**
 * What else differs between languages than words. Packs bring a record of the same shape, and each field is read at the
 * moment of its use, since a change of language exchanges it.
 */
export const languageControls = {
  // By how many logical pixels labels move that are wider or narrower than in English.
  cellInventoryX: 0,
  cellBoxX: 0,
  cellFinishX: 0,
  footerX: 0,
  itemEquipX: 0,
  itemUseX: 0,
  itemInfoX_equip: 0,
  itemInfoX_use: 0,
  itemDropX_equip: 0,
  itemDropX_use: 0,
  loadContinueX: 0,
  loadLVX: 0,
  loadObserveX: 0,
  loadResetX: 0,
  loadSettingsX: 0,
  loadTimeX: 0,
  loadTrueResetX: 0,

  /** What is said to a name in place of a question, by the name's key. */
  nameChoiceCameos: nameReplies,
  nameChoiceFonts: nameFonts,
  /** The keys of names that can't be had. */
  nameChoiceRestrictions: takenNames,
  namePromptX: 0,
  nameValueY: 0,
  ...letterGrid(7, [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'], [...'abcdefghijklmnopqrstuvwxyz']),
  /** Whether a name takes a letter that is typed. */
  nameLetterValidation: (text: string) => /[A-Za-z]/.test(text),
  /** The key under which a name is looked up. */
  nameValueTranslator(name: string): string {
    const key = name.toLowerCase();
    return nicknames.get(key) ?? key;
  },
  nameQuitX: 0,
  nameBackspaceX: 0,
  nameDoneX: 0,
  nameConfirmX: 0,
  nameNoX: 0,
  nameYesX: 0,
  nameGoBackX: 0,

  saveLVX: 0,
  saveReturnX: 0,
  saveSaveX: 0,
  settingsHeaderX: 0,
  /** Widens the stat box. */
  statBoxSizeX: 0,

  textFormat,
  /** How long a name counts. */
  textLength: (text: string) => text.length,
  /** The room that a text takes, in letters. */
  textLengthPrecise: (text: string) => text.length,
  textPunctuation,
};

/** The room that the rows of a text need between them: Asian signs fill the whole height of theirs. */
export const rowGap = (text: string): number => (languageControls.textLengthPrecise(text) > text.length ? 2 : 0);

/** For typewriters, which are made once and outlast each language. */
export const formatter = (text: string, width?: number, plain?: boolean): string =>
  languageControls.textFormat(text, width, plain);
export const punctuation = (character: string): boolean => languageControls.textPunctuation(character);

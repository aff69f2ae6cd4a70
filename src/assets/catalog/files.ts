import type { AnimationKey, FontKey, Key } from './keys';

/** Room pictures of a whole area in one atlas, one frame a room. They are loaded by the areas, not by the catalog. */
export const maps = [
  'im_',
  'imOutlands',
  'imBrumewick',
  'imFoundry',
  'imFoundryOverlay',
  'imHalcyraA',
  'imHalcyraAOverlay',
  'imHalcyraB',
  'imHalcyraBDark',
  'imCitadel',
] as const;
export type MapKey = (typeof maps)[number];

/** Pictures that the page shows outside the game's canvas: touch buttons, window frames, the waiting picture. */
export const pagePictures = [
  'border-archive-brumewick',
  'border-archive-foundry',
  'border-archive-outlands',
  'border-brumewick',
  'border-citadel',
  'border-core',
  'border-foundry',
  'border-frontier',
  'border-halcyra',
  'border-main',
  'border-morvena',
  'border-orvald',
  'border-outlands',
  'border-rec-center',
  'border-simple',
  'border-tavrin-battle',
  'ieButton0',
  'ieButton1',
  'ieButton1N',
  'ieButton1P',
  'ieButton2',
  'ieButton3',
  'ieButton4',
  'ieButton5N',
  'ieButton5P',
  'ieButtonC',
  'ieButtonDEBUG',
  'ieButtonF',
  'ieButtonLK',
  'ieButtonR',
  'ieButtonRK',
  'ieButtonTR',
  'ieButtonX',
  'ieButtonZ',
  'splash',
] as const;
export type PagePicture = (typeof pagePictures)[number];

/** A file's name: the key itself, and the key with "$info" for the data of a sheet, an atlas or a font. */
export type FileKey = Key | MapKey | PagePicture | `${AnimationKey | FontKey | MapKey}$info`;

/** Entries without files of their own: they show another entry's, changed pixel by pixel as they load. */
export const borrowed: Partial<Record<Key, Key>> = {
  ibuBubbleMoopyInverted: 'ibuBubbleMoopy',
  idcTavrinBoopedTrue: 'idcTavrinBooped',
  idcTavrinCockyTrue: 'idcTavrinCocky',
  idcTavrinEvilTrue: 'idcTavrinEvil',
  idcTavrinEvilClosedTrue: 'idcTavrinEvilClosed',
  idcTavrinFocusTrue: 'idcTavrinFocus',
  idcTavrinFocusClosedTrue: 'idcTavrinFocusClosed',
  idcTavrinFocusSideTrue: 'idcTavrinFocusSide',
  idcTavrinFurrowTrue: 'idcTavrinFurrow',
  idcTavrinHuhTrue: 'idcTavrinHuh',
  idcTavrinOhReallyTrue: 'idcTavrinOhReally',
  idcTavrinOhReallyClosedTrue: 'idcTavrinOhReallyClosed',
  idcTavrinPlainTrue: 'idcTavrinPlain',
  idcTavrinPlainClosedTrue: 'idcTavrinPlainClosed',
  idcTavrinSmirkTrue: 'idcTavrinSmirk',
  idcTavrinSmirkHappyTrue: 'idcTavrinSmirkHappy',
  iocTavrinHug1Normal: 'iocTavrinHug1',
  ionFLongsyDark: 'ionFLongsy',
  ionFShortsyDark: 'ionFShortsy',
  ionODummyDark: 'ionODummy',
  iooFCoolerDark: 'iooFCooler',
  iooFEchoflowerDark: 'iooFEchoflower',
  iooOButtonDark: 'iooOButton',
  iooSavePointDark: 'iooSavePoint',
  iooSavePointSemiDark: 'iooSavePoint',
  iooSCrosswordDark: 'iooSCrossword',
};

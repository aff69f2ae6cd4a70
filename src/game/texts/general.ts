const letters = 'abcdefghijklmnopqrstuvwxyz';
const capitals = letters.toUpperCase();

/** Six letters that never stand still, in typed text: the name of somebody who has none yet. */
const nameless = (from: string) => `{@mystify=${from}}aaaaaa{@mystify=}`;

export const general = {
  disabled: 'DISABLED',
  enabled: 'ENABLED',
  finish: 'Press [X] to Finish',
  g: 'G',
  hp: 'HP',
  inf: '∞',
  landing1: '[PRESS Z OR ENTER]',
  lv: 'LV',
  mystery1: `§mystify=${capitals}${letters}§aaaaaa§mystify=§`,
  mystery2: nameless(capitals + letters),
  mystery2l: nameless(letters),
  mystery2u: nameless(capitals),
  no: 'No',
  nominal: '§fill=#0f0§NOMINAL',
  percent: '$(x)%',
  player: 'player',
  settings: 'Settings',
  shopg: 'G',
  tamsel: 'Tamsel',
  tavrin: 'Tavrin',
  tavrin_location: 'The Oblivion',
  unknown: '?',
  xm: 'XM',
  yes: 'Yes',
};

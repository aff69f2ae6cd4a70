/** A name that isn't known yet: `name` gives its length, the others the letters that take turns in its place. */
const nobody = { capitals: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', letters: 'abcdefghijklmnopqrstuvwxyz', name: 'aaaaaa' };

/** Letters that never stand still, in typed text. */
const nameless = (from: string) => `{@mystify=${from}}${nobody.name}{@mystify=}`;

export const general = {
  disabled: 'DISABLED',
  enabled: 'ENABLED',
  finish: 'Press [X] to Finish',
  g: 'G',
  hp: 'HP',
  inf: '∞',
  landing1: '[PRESS Z OR ENTER]',
  lv: 'LV',
  mystery1: `§mystify=${nobody.capitals}${nobody.letters}§${nobody.name}§mystify=§`,
  mystery2: nameless(nobody.capitals + nobody.letters),
  mystery2l: nameless(nobody.letters),
  mystery2u: nameless(nobody.capitals),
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

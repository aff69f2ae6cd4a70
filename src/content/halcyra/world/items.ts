/*
 * Sets the numbers of Halcyra's items and joins them to their texts through `defineItems`. The
 * burger shop's foods come in pairs: the `_x` one has the same value with its sign turned, so
 * `galaxelle` has 23 and `galaxelle_x` has -23. The laser and the visor don't follow that rule, as
 * their `_x` forms go from 12 to 10. The filament loses 5 with each step, from 30 down to 10.
 */
import { sounds } from '#assets';
import { defineItems, type ItemIn } from '#content/common';
import { halcyraText } from '../text';

/**
 * Merges the item keys found in Halcyra's text into the shared `Items` interface, so that the type
 * checker knows them everywhere. A new item text widens the type by itself. Nothing of this
 * remains at run time.
 */
declare module '#content/common/items' {
  interface Items extends Record<ItemIn<typeof halcyraText>, unknown> {}
}

/** What can be found, won and bought here. */
export const halcyraItems = defineItems(halcyraText, {
  qox_radio: { value: 0, sell: [80, 50], type: 'special' },
  qox_fireworks: { value: 0, sell: [250, 20], type: 'special' },
  qox_purrla: { value: 0, sell: [999, 400], type: 'special' },
  galaxelle: { value: 23, sell: [40, 16] },
  legendary_hero: { value: 40, sell: [30, 30], healSFX: sounds.hero },
  dazzlebun: { value: 34, sell: [40, 34] },
  face_steak: { value: 55, sell: [25, 69] },
  // What the burger shop sells to a player whom Snelliwick is afraid of.
  galaxelle_x: { value: -23, sell: [80, 1] },
  legendary_hero_x: { value: -40, sell: [60, 1], healSFX: sounds.heroDark },
  dazzlebun_x: { value: -34, sell: [80, 1] },
  face_steak_x: { value: -55, sell: [50, 1] },
  // Its HP are only drawn at the first bite.
  trash: { value: 0, sell: [20, 5] },
  laser: { value: 12, sell: [40, 70], type: 'weapon' },
  laser_x: { value: 10, sell: [40, 60], type: 'weapon' },
  visor: { value: 12, sell: [30, 70], type: 'armor' },
  visor_x: { value: 10, sell: [30, 60], type: 'armor' },
  filament: { value: 30, sell: [8, 40] },
  filament_use1: { value: 25, sell: [8, 24] },
  filament_use2: { value: 20, sell: [8, 16] },
  filament_use3: { value: 15, sell: [8, 12] },
  filament_use4: { value: 10, sell: [8, 10] },
  tablaphone: { value: 10, sell: [110, 90], type: 'weapon' },
  sonic: { value: 11, sell: [15, 110], type: 'armor' },
  mystery_food: { value: 13, sell: [10, 10] },
  super_pop: { value: 22, sell: [30, 56] },
  old_gun: { value: 0, sell: [30, 140], type: 'special' },
  old_bomb: { value: 0, sell: [20, 105], type: 'special' },
  old_spray: { value: 0, sell: [10, 70], type: 'special' },
  corndog: { value: 10, sell: [40, 5], healSFX: sounds.dog },
  corngoat: { value: 20, sell: [80, 20] },
  moon_pie: { value: 99, sell: [36, 36] },
  orange_soda: { value: 16, sell: [25, 15] },
  demise: { value: -99, sell: [20, 1] },
});

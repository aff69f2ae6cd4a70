// Morvena, Bimm and others whom the player has met and kept stand together behind the menu of the saved run.

import { AdvancedBloomFilter, OutlineFilter } from 'pixi-filters';
import { type AnimationKey, content, type ImageKey } from '#assets';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening, outcome } from '#game/story';
import { world } from '../../run/world';

interface Companion {
  figure: AnimationKey | ImageKey;
  x: number;
  y?: number;
  /** Whether the figure moves. */
  active?: boolean;
  /** Ticks for each of its pictures, where the sheet's own pace doesn't fit. */
  duration?: number;
  rotation?: number;
  here(): boolean;
}

const { b, n } = SAVE.data;

const friends: readonly Companion[] = [
  { figure: 'iocTavrinTrueDown', x: 22.5, here: () => b.svr },
  {
    figure: 'iocMorvenaDown',
    x: 48,
    here: () =>
      n.state_wastelands_morvena < outcome.wastelands_morvena.killed && n.plot >= at.caretaker && !b.w_state_lateleave,
  },
  { figure: 'iocOrvaldDownHappy', x: 92, here: () => n.plot >= at.fieldOpen },
  { figure: 'iocBimmDown', x: 132, here: () => !b.f_state_bimm_betray && n.plot >= at.bimmSpeaks },
  { figure: 'iocOsbrickCape', x: 160, active: true, here: () => n.plot_date >= evening.osbrickEnd },
  { figure: 'iocNerethDateFlex', x: 191, active: true, here: () => n.plot_date >= evening.captainEnd },
  { figure: 'iocTessopDown', x: 219, here: () => n.plot >= at.tessop },
  {
    figure: 'iocVexalonWave',
    x: 255,
    active: true,
    duration: 9,
    here: () => n.plot >= at.lastShow && !b.a_state_wendimoop,
  },
  {
    figure: 'iocVexalonWaveWendimoop',
    x: 255,
    active: true,
    duration: 9,
    here: () => n.plot >= at.lastShow && b.a_state_wendimoop,
  },
  { figure: 'iocSullimoopBody', x: 292, y: 2, active: true, here: () => world.happy_ghost },
  { figure: 'iooSippy', x: 8, active: true, here: () => b.water },
  {
    figure: 'iocGribbWink',
    x: 48,
    y: -228,
    rotation: 180,
    here: () => n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free,
  },
];

/** The guests in the archive come back one after the other. */
const guests = (['Patience', 'Bravery', 'Integrity', 'Perserverance', 'Kindness', 'Justice'] as const).map(
  (guest, index): Companion => ({
    figure: `iocHumans${guest}Down`,
    x: 60 + 40 * index,
    here: () => n.state_citadel_archive > index,
  }),
);

const murderer: Companion = { figure: 'iocTavrinDown', x: 160, here: () => world.genocide };

export const inArchive = (): boolean => SAVE.data.s.room.startsWith('c_archive');

/**
 * Whether friends stand behind the menu: not after the end of the game, nor in the archive, nor if the player has
 * killed somebody or left Nereth lying.
 */
const inPeace = () =>
  !SAVE.flag.b.true_reset && n.exp <= 0 && n.state_foundry_nereth !== outcome.foundry_nereth.leftLying && !inArchive();

function createFigure({ figure, x, y = 0, active, duration, rotation, here }: Companion): KintarSprite {
  const asset = content[figure];
  const options = { active, anchor: FEET, duration, position: { x, y }, rotation };
  const sprite =
    'data' in asset
      ? new KintarAnimation({ ...options, extrapolate: !duration, resources: asset })
      : new KintarSprite({ ...options, frames: [asset] });
  return sprite.on('tick', () => {
    sprite.alpha.value = here() ? 1 : 0;
  });
}

function createGroup(companions: readonly Companion[], together: () => boolean): KintarObject {
  const group = new KintarObject({ objects: companions.map(createFigure) });
  return group.on('tick', () => {
    group.alpha.value = together() ? 1 : 0;
  });
}

const outline = (thickness: number) => new OutlineFilter({ alpha: 0.1, color: 0xffffff, quality: 0.1, thickness });

export const companions = new KintarObject({
  area: renderer.area,
  filters: [
    outline(2),
    outline(1),
    new AdvancedBloomFilter({ bloomScale: 0.1, brightness: 1, quality: 10, threshold: 0 }),
  ],
  objects: [createGroup(friends, inPeace), createGroup(guests, inArchive), createFigure(murderer)],
  position: { y: 220 },
});

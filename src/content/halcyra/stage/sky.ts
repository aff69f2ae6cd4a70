// What hangs in the sky behind the walkways: a far spire, and northern lights.

import { AdvancedBloomFilter } from 'pixi-filters';
import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import type { RoomKey } from '#framework';
import { game, renderer } from '#game/core';
import { Aurora } from './aurora';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Between these the spire follows the camera; scenes that hold it still narrow them. */
    min?: number;
    max?: number;
  }
}

/** The rooms from which the spire is seen: on which of three levels they lie, and how far along the way up. */
export const spireRooms: Readonly<Record<string, { height: 0 | 1 | 2; x: number }>> = {
  f_battle: { height: 0, x: 0 },
  f_exit: { height: 0, x: 1500 },
  a_start: { height: 0, x: 1820 },
  a_path1: { height: 0, x: 2680 },
  a_path2: { height: 0, x: 2820 },
  a_path3: { height: 0, x: 3020 },
  a_rg1: { height: 0, x: 4020 },
  a_path4: { height: 0, x: 4520 },
  a_barricade1: { height: 0, x: 4800 },
  a_puzzle1: { height: 0, x: 4800 },
  a_vexalon1: { height: 0, x: 5160 },
  a_elevator1: { height: 0, x: 6160 },
  a_elevator2: { height: 1, x: 6120 },
  a_gribb: { height: 1, x: 5800 },
  a_pacing: { height: 1, x: 5040 },
  a_prepuzzle: { height: 1, x: 4040 },
  a_puzzle2: { height: 1, x: 3640 },
  a_vexalon2: { height: 1, x: 2900 },
  a_rg2: { height: 1, x: 2560 },
  a_barricade2: { height: 1, x: 2600 },
  a_split: { height: 1, x: 2540 },
  a_offshoot1: { height: 1, x: 2980 },
  a_elevator3: { height: 1, x: 2220 },
  a_lookout: { height: 2, x: 3690 },
};

/** How much of them reaches the last rooms of the works. */
const haze: Readonly<Record<string, { aurora: number; spire: number }>> = {
  f_battle: { aurora: 0.4, spire: 0x404040 },
  f_exit: { aurora: 0.7, spire: 0x5f5f5f },
};
const clear = { aurora: 1, spire: 0x7f7f7f };

/** Half of it is lost in the night, or it would stand in every picture of the outpost. One goes to the lookout for it. */
const isFaint = (room: RoomKey): boolean => room !== 'a_lookout' && !(room in haze);

/** It moves by a pixel while the player walks 80. */
export const spire = new KintarSprite({
  anchor: { x: -1, y: 0 },
  filters: [new AdvancedBloomFilter({ bloomScale: 0.6, brightness: 1, quality: 10, threshold: 0.2 })],
  frames: [content.iooAPrimespire],
  metadata: { min: -Infinity, max: Infinity },
  parallax: 1,
  priority: -99999,
});
spire.on('tick', () => {
  const place = spireRooms[game.room];
  if (!place) {
    renderer.detach('below', spire);
    return;
  }
  const { min = -Infinity, max = Infinity } = spire.metadata;
  const camera = game.camera.position.clamp(...renderer.region).clamp(min, max).x;
  const scale = 1 / renderer.zoom.value;
  spire.tint = (haze[game.room] ?? clear).spire;
  spire.alpha.value = isFaint(game.room) ? 0.5 : 1;
  spire.scale.set(scale);
  spire.position.set(scale * (-(place.x + camera) / 80 - 160), scale * [-60, 0, 60][place.height]);
});

export const aurora = new Aurora();
aurora.on('tick', () => {
  const place = spireRooms[game.room];
  if (!place) {
    renderer.detach('base', aurora);
    return;
  }
  aurora.alpha.value = (haze[game.room] ?? clear).aurora;
  aurora.place = place.x + game.camera.position.clamp(...renderer.region).x;
});

export function showSpire(room: RoomKey): void {
  if (!(room in spireRooms)) return;
  if (!content.iooAPrimespire.loaded) void content.iooAPrimespire.load();
  renderer.attach('base', aurora);
  renderer.attach('below', spire);
}

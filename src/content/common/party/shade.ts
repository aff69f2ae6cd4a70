// Some rooms are only lit in places. A walker there darkens and lights up by where they are.
import { ratio01, ratio02 } from '#assets';
import type { KintarObject } from '#engine/scene';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { isDarkRoute } from './gloom';

/** The light at a place: 1 or more is full light, 0 or less is none. */
type Light = (x: number, y: number) => number;

/** The gray to tint somebody with in this light. `darkest` is their brightness without any. */
export function tintCalc(light: number, darkest: number): number {
  if (light >= 1) return 0xffffff;
  const level = Math.round(255 * (darkest + (1 - darkest) * Math.max(light, 0)));
  return (level << 16) | (level << 8) | level;
}

const CELL = 20;
/** How far the light reaches beyond its edge. */
const REACH = 40;
/** The brightness of people where the lamps are out. */
const NIGHT = 0.6;

/** Where a lit area ends, at the coordinate `way`. `edge` has this for every cell of 20 pixels, from `start` on. */
function edgeAt(edge: readonly number[], start: number, way: number): number {
  const cell = Math.min(Math.max((way - start) / CELL, 0), edge.length);
  const from = edge[Math.min(Math.floor(cell), edge.length - 1)];
  const to = edge[Math.min(Math.floor(cell) + 1, edge.length - 1)];
  return from + (to - from) * (cell % 1);
}

/** The light at so many pixels outside of a lit area. */
const beyond = (distance: number) => 1 - Math.min(Math.max(distance / REACH, 0), 1);

const lamps = {
  hub1: [320, 300, 280, 260, 260, 240, 220, 200, 200, 180, 180, 160, 160, 160, 140],
  hub2: [
    ...[300, 280, 260, 240, 220, 220, 200, 200, 200, 180, 180, 180, 180],
    ...[180, 180, 180, 180, 200, 200, 200, 220, 220, 240, 260, 280, 300],
  ],
  hub3: [
    ...[0, 20, 40, 60, 60, 80, 100, 120, 120, 140, 160],
    ...[160, 160, 180, 180, 180, 180, 180, 180, 180, 160, 140],
  ],
  hub4Above: [300, 320, 340, 340, 320, 320, 300, 300, 280, 260],
  hub4Below: [300, 320, 340, 340, 340, 340, 340, 320, 320, 320, 300, 300, 280, 260, 240, 220],
  hub5Above: [120, 140, 140, 160, 180, 200],
  hub5Below: [200, 220, 240, 260, 280, 300, 300, 320, 320, 320, 340, 340, 340, 340, 340, 320, 300],
};

/** Places that lie in the dark only when the world does. */
const streets: Readonly<Record<string, Light>> = {
  a_hub1: (x, y) => beyond(edgeAt(lamps.hub1, 80, y) - x),
  a_hub2: (x, y) => beyond(edgeAt(lamps.hub2, 20, x) - y),
  a_hub3: (x, y) => beyond(x - edgeAt(lamps.hub3, 80, y)),
  a_hub4(x, y) {
    if (x < 100 && y < 240) return (y - 200) / REACH;
    return y < 260 ? beyond(x - edgeAt(lamps.hub4Above, 80, y)) : beyond(y - edgeAt(lamps.hub4Below, 0, x));
  },
  a_hub5: (x, y) =>
    y < 240 ? beyond(edgeAt(lamps.hub5Above, 160, y) - x) : beyond(y - edgeAt(lamps.hub5Below, 140, x)),
  a_lookout(x, y) {
    if (x < 80) return 1 - Math.min(x - 60, y - 20) / REACH;
    if (x > 260) return 1 - Math.min(280 - x, y - 20) / REACH;
    return (60 - y) / REACH;
  },
  a_sleeping1: (_, y) => (y - 220) / REACH,
};

/** The light that falls past the columns of the throne room. */
function throneLight(x: number, y: number): number {
  const fromBelow = (540 - y) / 80;
  if (x < 120) {
    if (y < 280) return 1 - (300 - y) / 80;
    if (y < 340) return (340 - y) / 80;
    return y < 480 ? 1 - (500 - y) / 80 : fromBelow;
  }
  return x < 220 && y > 300 ? fromBelow : 0;
}

/** By room: how bright people are in the dark, and the light at each place. */
const shades: Readonly<Record<string, readonly [darkest: number, light: Light]>> = {
  w_morvena_tavrin: [ratio02, () => (SAVE.data.b.w_state_lamp ? 0 : 1)],
  f_entrance: [ratio02, x => (x - 100) / 200],
  f_abyss: [ratio02, x => 1 - x / 200],
  f_tibbra: [ratio02, x => (x - 820) / 200],
  f_plank: [ratio02, x => 1 - (x - 220) / 200],
  f_dummy: [ratio01, (x, y) => (x < 80 || x > 240 ? 0 : (y - 200) / 40)],
  f_village: [ratio02, (_, y) => y / 60],
  f_battle: [ratio02, x => (x - 180) / 160],
  ...Object.fromEntries(
    Object.entries(streets).map(([room, light]) => [
      room,
      [NIGHT, (x: number, y: number) => (isDarkRoute() ? light(x, y) : 1)] as const,
    ]),
  ),
  c_throneroom: [NIGHT, throneLight],
};

/** Gives somebody the light of the place where they stand. Elsewhere their color stays as the room has it. */
export function alphaCheck(this: KintarObject): void {
  const shade = Object.hasOwn(shades, game.room) ? shades[game.room] : undefined;
  if (!shade) return;
  const [darkest, light] = shade;
  this.tint = tintCalc(light(this.position.x, this.position.y), darkest);
}

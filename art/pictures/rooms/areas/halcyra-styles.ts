/*
 * Builds four ways of painting a room, as records of colors, measures and functions that the
 * painter calls with a room. The walkway is the full one; laboratory, hotel and core spread it
 * first and then put their own values over it, so of its parts only the things, the troughs, come
 * through to them. What a style hangs on the wall and the light it gives are worked out separately
 * from the same faces, so positions in the two functions have to agree.
 */
import { mix } from '#art/kit';
import { archway, placesOn, rimOf } from '../decor';
import { laid, slabs } from '../floors';
import type { Spot } from '../light';
import type { Room, Style } from '../painter';
import { rail } from '../rails';
import { drapes, panels } from '../surfaces';
import { carpet, hexagons, roundTiles } from '../tiles';
import { tonesOf } from '../tones';
import { gangway, threshold } from '../ways';
import {
  globeLight,
  globes,
  gold,
  liftTower,
  nearEdges,
  rimLights,
  steps,
  trough,
  troughOnAir,
  troughWithBoard,
  troughWithSeat,
} from './halcyra-sights';

// How Halcyra is built: walkways in the open, the laboratory, the hotel, and the core under them all.

/** What the small lights under the rims give. */
export const rimGlow = (room: Room): Spot[] =>
  rimOf(room, 100).map(([x, y]) => ({ x, y, rx: 64, ry: 46, strength: 0.42 }));

/**
 * The base of the other three styles: a field added here reaches them as well, unless they name it
 * themselves. That is why they set what stands behind to undefined instead of leaving it out.
 */
export const walkway: Style = {
  open: 0.5,
  floor: roundTiles({
    ramp: ['plum', 'violet', mix('orchid', 'violet', 0.25), mix('orchid', 'lilac', 0.62), 'lilac', 'cream', 'white'],
    dark: 2.1,
    range: 2.5,
    joint: ['plum', 'violet', mix('orchid', 'copper', 0.5), 'amber', 'honey'],
  }),
  wall: { heights: [18, 16], surface: rail({ metal: ['cream', 'honey', 'amber'], bars: 'orchid' }), cap: [] },
  edge: {
    ramp: ['violet', 'amber', 'honey', 'honey', 'cream'],
    under: ['ink', 'plum', 'violet', 'orchid'],
    drop: [12, 13],
    block: 20,
  },
  passage: threshold(['jade', 'mint', 'white']),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: gold,
      floor: ['violet', 'orchid', 'lilac', 'white'],
      wall: ['plum', 'violet', 'orchid'],
    }),
  // Two sources in one list: the light of the globes and the small glow along the rims.
  lamps: room => [...globeLight(room), ...rimGlow(room)],
  behind: liftTower,
  // The steps come first, so that the rim lights are painted after them.
  ground: room => {
    steps(room);
    rimLights(room);
  },
  adorn: globes,
  things: { lumivet: troughWithSeat, lumivet2: troughWithBoard, lumivet3: trough, lumivet5: troughOnAir },
};

/** A strip of light under the ceiling, and below it numbers that nobody reads. */
export const laboratory: Style = {
  ...walkway,
  behind: undefined,
  ground: steps,
  open: 0.8,
  floor: laid(
    slabs(20, 0.12),
    ['abyss', 'petrol', mix('teal', 'fog', 0.4), mix('jade', 'mist', 0.55), mix('mint', 'mist', 0.5), 'white'],
    {
      dark: 1.7,
      range: 1.7,
      joint: 0.4,
      warm: ['white', 0.2],
    },
  ),
  wall: {
    heights: [44, 26],
    surface: panels({
      ramp: ['ink', 'abyss', 'petrol', 'teal', mix('teal', 'aqua', 0.5), 'ice'],
      width: 40,
      dark: 1.2,
      range: 1.3,
    }),
    cap: ['white', 'mist', 'mist', 'fog'],
  },
  edge: {
    ramp: ['iron', 'fog', 'mist', 'white', 'white'],
    under: ['ink', 'abyss', 'petrol', 'teal'],
    drop: [10, 12],
    block: 20,
  },
  passage: threshold(['moss', 'leaf', 'lime']),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: ['white', 'mist', 'fog'],
      floor: ['petrol', 'teal', 'mint', 'white'],
      wall: ['abyss', 'petrol', 'teal'],
    }),
  // Two lights for each place: a wide one on the floor, 30 below the foot of the wall, and a
  // strong flat one on the wall itself, 8 below its top. The spacing of 80 is the same as in the
  // adornment below; change one without the other and the light no longer falls from the strips.
  lamps: room =>
    placesOn(room, 80).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 30, rx: 86, ry: 60, strength: 0.42 },
      { x, y: base - height + 8, rx: 50, ry: 26, strength: 0.9, wall: true },
    ]),
  adorn: room => {
    for (const { x, from, to, face } of placesOn(room, 80)) {
      const top = face.base - face.height;
      room.site
        .box(x - 12, top + 4, 24, 4, 'ink')
        .box(x - 11, top + 5, 22, 2, 'white')
        .halo([x, top + 6], 17, 'mint', { strength: 0.2, rings: 2, flat: 0.5 });
      // A short run gets its strip of light but no pipe. At 60 the pipe is 52 long, with 4 left
      // free at both ends.
      if (to - from < 60) continue;
      // Pipes with lime in them; nobody has labeled which way it flows.
      room.site.box(from + 4, top + 17, to - from - 8, 3, 'ink').box(from + 4, top + 18, to - from - 8, 1, 'lime');
    }
  },
};

export const hotel: Style = {
  ...walkway,
  behind: undefined,
  ground: steps,
  open: 0.85,
  floor: carpet({
    ramp: ['ink', 'wine', mix('wine', 'cherry', 0.6), 'cherry', mix('cherry', 'rose', 0.5), 'rose'],
    dark: 1.2,
    range: 2.2,
    thread: 'honey',
  }),
  wall: {
    heights: [46, 28],
    surface: drapes({ ramp: ['ink', 'plum', 'wine', mix('wine', 'magenta', 0.5), 'magenta'], hem: 'honey' }),
    cap: ['cream', 'honey', 'amber', 'amber', 'copper'],
  },
  edge: {
    ramp: ['wine', 'copper', 'amber', 'honey', 'cream'],
    under: ['ink', 'plum', 'wine', 'cherry'],
    drop: [10, 12],
    block: 24,
  },
  passage: threshold(['copper', 'honey', 'cream']),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: gold,
      floor: ['wine', 'cherry', 'coral', 'salmon'],
      wall: ['plum', 'wine', 'cherry'],
      // Over the middle it would hang on whoever comes in.
      lamp: 0.15,
    }),
  // The spacing of 84 is shared with the tulips below. The light on the wall sits 18 under the
  // top, close to the middle of their halo at 17.
  lamps: room =>
    placesOn(room, 84).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 30, rx: 90, ry: 60, strength: 0.5, warm: true },
      { x, y: base - height + 18, rx: 40, ry: 34, strength: 1.1, wall: true },
    ]),
  adorn: room => {
    // With a foot at 100 and a height of 46 the top is at 54, and the lamp begins at 66.
    for (const { x, face } of placesOn(room, 84)) {
      const y = face.base - face.height + 12;
      // A lamp of three tulips.
      room.site.box(x - 1, y + 8, 2, 8, 'ink').box(x - 8, y + 9, 16, 2, 'amber');
      // The tulips stand 7 apart. Their ink ends in the row just above the amber bar, so they seem
      // to grow out of it.
      for (const side of [-8, -1, 6])
        room.site
          .box(x + side - 1, y + 1, 5, 8, 'ink')
          .box(x + side, y + 2, 3, 6, 'honey')
          .box(x + side, y + 3, 2, 3, 'white');
      room.site.halo([x, y + 5], 20, 'amber', { strength: 0.3, rings: 3 });
    }
  },
};

/** Stripes under each straight edge from which one could fall. */
function warningBars(room: Room): void {
  // It serves as the core's adornment, where the walkway has its globes.
  for (const { from, to, y } of nearEdges(room)) {
    // About one sign for 100 pixels, and at least one from a length of 30 on. An edge of 250 gets
    // three, one of 40 rounds to none and is given one after all, one of 20 stays bare.
    const count = Math.round((to - from) / 100) || (to - from < 30 ? 0 : 1);
    for (let place = 0; place < count; place++) {
      // The edge is cut into equal parts and a sign put in the middle of each: 250 pixels from 0
      // give 42, 125 and 208.
      const middle = Math.round(from + ((place + 0.5) * (to - from)) / count);
      // Adding 18 keeps the remainder from going negative on the left half. The 18 columns begin
      // with three of ink and end with three of honey.
      for (let i = -9; i < 9; i++) room.site.box(middle + i, y + 4, 1, 4, (i + 18) % 6 < 3 ? 'honey' : 'ink');
    }
  }
}

/**
 * Seven tones from dark to light; the wall of the core asks for them by number.
 */
const glow = tonesOf(['ink', 'pitch', 'bark', 'rust', 'copper', 'amber', 'honey']);

export const core: Style = {
  ...walkway,
  behind: undefined,
  ground: steps,
  open: 0.6,
  floor: hexagons({
    ramp: ['ink', 'bark', mix('bark', 'rust', 0.5), 'rust', mix('rust', 'copper', 0.5), 'copper', 'amber'],
    dark: 1.2,
    range: 2.4,
    joint: 'ink',
    glow: 'amber',
  }),
  wall: {
    heights: [44, 26],
    // Ribs over a glow that comes from below.
    surface: (x, up, height, light) => {
      // A plain remainder is negative left of zero: -3 would give -3, and this gives 13, so the
      // ribs keep their step of 16 there too.
      const along = ((x % 16) + 16) % 16;
      // Six columns of rib, then ten of glow. The left column is bright and the right one nearly
      // black, which makes the rib look round; only the four between them answer to the light.
      if (along < 6) return glow(along === 0 ? 3.2 : along === 5 ? 0.6 : 1.6 + light * 0.8);
      // The glow falls from 5.6 at the foot towards 1 at the top, before the light is added.
      // Halfway up a wall of 44 it is 3.3. The uppermost rows stay at 1 whatever the light.
      return up > height - 5 ? glow(1) : glow(5.6 - (up / height) * 4.6 + light * 0.6);
    },
    cap: ['amber', 'copper', 'rust', 'rust', 'bark'],
  },
  edge: {
    ramp: ['bark', 'rust', 'copper', 'amber', 'honey'],
    under: ['ink', 'pitch', 'bark', 'rust'],
    drop: [12, 18],
    block: 16,
  },
  passage: gangway({
    planks: ['bark', 'rust'],
    rail: ['amber', 'copper'],
    mat: ['wine', 'coral', 'cream'],
    lamp: 'coral',
  }),
  door: ({ site }, area) =>
    archway(site, area, {
      frame: ['honey', 'copper', 'rust'],
      floor: ['bark', 'rust', 'copper', 'amber'],
      wall: ['pitch', 'bark', 'rust'],
    }),
  // One light for each face instead of one at set distances, because the glow runs along the whole
  // wall. A face of 100 gets a radius of 80, so it reaches 30 past both ends; faces of 20 or less
  // get none.
  lamps: room =>
    room.faces
      .filter(({ from, to }) => to - from > 20)
      .map(
        ({ from, to, base }): Spot => ({
          x: (from + to) / 2,
          y: base + 8,
          rx: (to - from) * 0.6 + 20,
          ry: 46,
          strength: 0.7,
        }),
      ),
  adorn: warningBars,
};

import { type Colour, mix, random } from '#art/kit';
import { chanceAt } from '../../sky';
import { archway, gapsOf, placesOn, rimOf } from '../decor';
import { type Laying, laid } from '../floors';
import type { Dressing, Quarter, Room, Style } from '../painter';
import type { Site } from '../site';
import { pipes } from '../surfaces';
import type { WallStyle } from '../walls';
import { gangway } from '../ways';

const frame = ['amber', 'copper', 'rust'] as const;

/** Plates of two cells, each row half a plate on. */
const plates: Laying = function* ({ x, y, width, height }) {
  for (let row = Math.floor(y / 20); row * 20 < y + height; row++)
    for (let column = Math.floor(x / 40) - 1; column * 40 < x + width; column++)
      yield {
        x: column * 40 + (row % 2) * 20,
        y: row * 20,
        width: 40,
        height: 20,
        shift: (chanceAt(column, row, 3) - 0.5) * 0.3,
      };
};

const steel: readonly Colour[] = [
  'ink',
  'abyss',
  mix('abyss', 'slate', 0.5),
  mix('petrol', 'slate', 0.6),
  mix('petrol', 'iron', 0.75),
  mix('iron', 'fog', 0.5),
  'fog',
];

export const foundryWall: WallStyle = {
  heights: [40, 24],
  surface: pipes({
    ramp: ['ink', 'pitch', 'abyss', mix('abyss', 'petrol', 0.7), mix('petrol', 'iron', 0.5), mix('teal', 'fog', 0.4)],
    ring: ['rust', 'amber'],
  }),
  cap: ['amber', 'copper', 'rust', 'rust', 'bark'],
};

const lamps = (room: Room) => placesOn(room, 104);

/** A bulb behind three wires. */
function cageLamp(site: Site, x: number, y: number): void {
  site
    .box(x - 4, y - 2, 8, 3, 'ink')
    .box(x - 3, y - 1, 6, 1, 'copper')
    .box(x - 3, y + 1, 6, 8, 'ink')
    .box(x - 2, y + 1, 4, 6, 'amber');
  site
    .box(x - 1, y + 2, 2, 4, 'cream')
    .box(x, y + 1, 1, 7, 'bark')
    .halo([x, y + 4], 14, 'amber', { strength: 0.26, rings: 2 });
}

function gauge(site: Site, x: number, y: number, needle: number): void {
  for (let j = -5; j <= 5; j++)
    for (let i = -5; i <= 5; i++) {
      const away = Math.hypot(i, j);
      if (away <= 5.4) site.set(x + i, y + j, away > 4.4 ? 'ink' : away > 3.2 ? 'copper' : 'cream');
    }
  for (let step = 0; step < 3; step++)
    site.set(x + Math.round(Math.cos(needle) * step), y - Math.round(Math.sin(needle) * step), 'cherry');
}

/** Pale flowers that live on steam. */
function paleFlower(site: Site, x: number, y: number, high: number): void {
  site
    .box(x, y - high, 1, high, 'teal')
    .set(x - 1, y - (high >> 1), 'petrol')
    .set(x + 1, y - (high >> 1) - 1, 'petrol');
  site
    .box(x - 2, y - high - 2, 5, 2, 'aqua')
    .box(x - 1, y - high - 3, 3, 1, 'ice')
    .set(x, y - high - 1, 'white');
  site.halo([x + 0.5, y - high - 1], 7, 'aqua', { strength: 0.22, rings: 2 });
}

function adorn(room: Room): void {
  const { site, key } = room;
  const chance = random(`pipes ${key}`);
  for (const { x, from, to, face } of lamps(room)) {
    const top = face.base - face.height;
    cageLamp(site, x, top + 11);
    if (to - from > 44) gauge(site, x + (chance.chance(0.5) ? 20 : -20), top + 17, chance() * 3);
    if (chance.chance(0.35)) {
      // A valve on top that lets off steam.
      const cap = top - face.height * 0 - 5;
      site
        .box(x - 12, cap - 6, 7, 6, 'ink')
        .box(x - 11, cap - 5, 5, 5, 'copper')
        .box(x - 11, cap - 5, 1, 5, 'amber');
      for (const [up, radius] of [
        [9, 2],
        [13, 3],
        [18, 3],
      ] as const)
        for (let j = -radius; j <= radius; j++)
          for (let i = -radius; i <= radius; i++)
            if (Math.hypot(i, j) <= radius)
              site.canvas.blend(x - 8 + i + (up >> 3) - site.frame.x, cap - up + j - site.frame.y, 'mist', 0.22);
    }
  }
  for (const face of room.faces)
    for (const { from, to } of gapsOf(room, face, 4))
      for (let x = from + 6; x < to - 5; x += chance.int(17, 60))
        if (chance.chance(0.34)) paleFlower(site, x, face.base + 1, chance.int(4, 9));
  for (const [x, y] of rimOf(room, 72)) paleFlower(site, x, y + 1, chance.int(5, 9));
}

/** Slots through which steam rises. */
function grates({ site, marked }: Room): void {
  for (const { x, y, width, height } of marked('steamgap'))
    for (let j = y; j < y + height; j += 20)
      for (let i = x; i < x + width; i += 20) {
        site
          .box(i + 1, j + 1, 18, 18, 'slate')
          .box(i + 1, j + 1, 18, 1, 'fog')
          .box(i + 2, j + 2, 16, 16, 'ink');
        for (let slot = 0; slot < 4; slot++)
          site.box(i + 3, j + 4 + slot * 4, 14, 1, 'iron').box(i + 3, j + 5 + slot * 4, 14, 1, 'slate');
        site.halo([i + 10, j + 11], 8, 'amber', { strength: 0.18, rings: 2 });
      }
}

const style: Style = {
  open: 0.45,
  dims: true,
  floor: laid(plates, steel, {
    dark: 1.7,
    range: 2.7,
    warm: ['salmon', 0.22],
    accent: {
      share: 0.04,
      ramp: [
        'ink',
        'pitch',
        'bark',
        mix('bark', 'rust', 0.5),
        mix('rust', 'iron', 0.3),
        mix('rust', 'fog', 0.3),
        'copper',
      ],
    },
    detail: ({ width, height }, i, j) => ((i === 3 || i === width - 5) && (j === 3 || j === height - 5) ? 0.55 : 0),
  }),
  wall: foundryWall,
  edge: {
    ramp: ['ink', 'bark', 'rust', 'copper', 'amber'],
    under: ['ink', 'pitch', 'abyss', 'petrol'],
    drop: [10, 15],
    block: 20,
  },
  passage: gangway({
    planks: ['slate', 'iron'],
    rail: ['copper', 'rust'],
    mat: ['rust', 'copper', 'honey'],
    lamp: 'amber',
  }),
  door: ({ site }, area) =>
    archway(site, area, { frame, floor: ['slate', 'iron', 'fog', 'mist'], wall: ['abyss', 'petrol', 'rust'] }),
  ground: grates,
  lamps: room =>
    lamps(room).flatMap(({ x, face: { base, height } }) => [
      { x, y: base + 30, rx: 92, ry: 58, strength: 0.55, warm: true },
      { x, y: base - height + 15, rx: 44, ry: 30, strength: 1.2, wall: true },
    ]),
  adorn,
};

const dressings: Readonly<Record<string, Dressing>> = {
  // Brumewick's last scene brings the player in.
  f_kitchen: { plan: { arrivals: [[160, 230]] } },
  f_start: { plan: { arrivals: [[160, 490]] } },
  f_taxi: { plan: { solid: ['taxibarrier'] } },
};

export const foundry: Quarter = {
  style,
  dressings,
  doors: ['exit', 'nerethfight truetp', 'shop tortoise', 'shop yibb', 'wendidoor'],
};

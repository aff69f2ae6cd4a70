import { type Colour, mix } from '#art/kit';
import { drawHouse } from '../../props/houses';
import { chanceAt, drawLampLine } from '../../sky';
import { closedWall } from '../closed';
import { laid, rows, slabs } from '../floors';
import { loop } from '../loop';
import type { Dressing } from '../painter';
import { runner } from '../textiles';
import { all, hanging, meadowEdge, nearRails } from './foundry-foreground';
import { cousinHome, ghostHome, kitchen, yibbHouse } from './foundry-homes';
import { darkest, dusk, evenPlates, gallery, like, paleFlower, steel, webbed, wild, yard } from './foundry-places';
import { bellPost, compass, lightShaft, moonLamp, organ, parcel, rooster } from './foundry-sights';
import { chasm, evenCliffs, piers, river, suspension } from './foundry-works';

// The other rooms: what grows in them, and who has moved in.

const amethyst: readonly Colour[] = [
  'ink',
  'plum',
  mix('plum', 'violet', 0.4),
  mix('violet', 'slate', 0.4),
  mix('orchid', 'slate', 0.4),
  'orchid',
  'lilac',
];
const midnight: readonly Colour[] = [
  'ink',
  mix('navy', 'ink', 0.4),
  'navy',
  mix('navy', 'cobalt', 0.5),
  mix('cobalt', 'iron', 0.3),
  'sky',
  'ice',
];
const planks: readonly Colour[] = [
  'ink',
  'pitch',
  mix('bark', 'pitch', 0.4),
  'bark',
  mix('bark', 'clay', 0.6),
  'clay',
  'sand',
];

const lookoutPosts = [40, 130, 220, 330, 670, 780, 870, 960];

export const living: Readonly<Record<string, Dressing>> = {
  f_entrance: like(wild, {
    gloom: dusk(300, 100),
    ground: ({ site, floor }) => {
      for (let x = 330; x < 470; x++)
        for (let y = 100; y < 140; y++)
          if (floor.has(x, y) && chanceAt(x >> 1, y, 4) > 0.42)
            site.tint(x, y, chanceAt(x, y, 5) > 0.5 ? 'leaf' : 'pine', 0.4);
    },
    furnish: room => lightShaft(room, 590, 20, 150, 46, 'mint'),
    above: all(
      meadowEdge([
        [322, 478, 140],
        [122, 318, 160],
        [484, 598, 180],
      ]),
      hanging([
        [344, 72, 24, 11],
        [430, 72, 30, 14],
      ]),
    ),
  }),
  f_abyss: like(wild, {
    gloom: dusk(0, 200),
    above: all(
      meadowEdge([
        [20, 412, 320],
        [486, 636, 420],
        [704, 834, 300],
        [1146, 1296, 380],
      ]),
      hanging([
        [260, 222, 40, 16],
        [520, 318, 30, 14],
        [930, 98, 44, 18],
        [1190, 278, 36, 15],
      ]),
    ),
  }),
  f_tibbra: like(webbed, {
    gloom: dusk(1020, 820),
    furnish: ({ site }) => {
      for (const [x, drop] of [
        [96, 9],
        [236, 16],
        [398, 6],
        [604, 12],
        [742, 18],
        [908, 8],
      ] as const)
        parcel(site, x, 94, drop);
    },
  }),
  f_quavra: like(wild, { ground: room => compass(room, 160, 150, 46, ['ice', 'aqua', 'petrol']) }),
  f_statue: like(wild, {
    furnish: room => {
      lightShaft(room, 200, 0, 140, 30, 'ice');
      for (const x of [166, 172, 230, 236]) paleFlower(room.site, x, 138, 6 + (x % 4));
    },
  }),
  f_piano: like(wild, {
    style: { wall: { ...wild.wall, heights: [76, 26] } },
    furnish: ({ site }) => {
      // The board on which notes light up.
      site
        .box(106, 67, 108, 61, 'ink')
        .box(107, 68, 106, 59, 'bark')
        .box(107, 68, 106, 1, 'copper')
        .box(110, 71, 100, 53, 'pitch');
      organ(site, 82, 140, [44, 52, 60]);
      organ(site, 217, 140, [60, 52, 44]);
      // Both side ways lead into the rock.
      for (const x of [16, 280]) site.put(closedWall(24, 104, wild.wall), x, 132);
    },
  }),
  f_artifact: like(wild, {
    style: { floor: laid(slabs(20, 0.3), amethyst, { dark: 1.5, range: 1.9, warm: ['blush', 0.2] }) },
    ground: ({ site }) => runner(site, { x: 166, y: 136, width: 28, height: 62 }, ['honey', 'violet', 'plum']),
    furnish: room => {
      for (const x of [136, 226]) moonLamp(room.site, x, 78, 7, 'orchid');
      lightShaft(room, 180, 30, 136, 18, 'orchid');
    },
  }),
  f_truth: like(wild, {
    style: { floor: laid(slabs(20, 0.3), midnight, { dark: 1.4, range: 1.7, warm: ['ice', 0.2] }) },
    ground: room => {
      for (const radius of [16, 28, 40]) compass(room, 80, 146, radius, ['white', 'sky', 'cobalt']);
    },
    furnish: ({ site }) => {
      for (let star = 0; star < 34; star++)
        site.box(
          46 + Math.floor(chanceAt(star, 1, 2) * 128),
          62 + Math.floor(chanceAt(star, 2, 2) * 34),
          1,
          1,
          star % 3 ? 'sky' : 'white',
        );
      moonLamp(site, 150, 76, 6, 'sky');
    },
  }),
  f_view: like(gallery, {
    style: {
      behind: room => {
        chasm(room);
        // The bridge that ends on the next platform once went on to here. The city needs the middle for itself.
        piers(room.site, 0, 160, 0, 160);
        piers(room.site, 841, 1000, 0, 160);
      },
    },
    lights: lookoutPosts.map(x => ({ x: x + 9, y: 104, rx: 72, ry: 44, strength: 0.75, warm: true })),
    ground: room => {
      runner(room.site, { x: 330, y: 96, width: 340, height: 28 }, ['amber', 'petrol', 'abyss']);
      compass(room, 500, 110, 34, ['honey', 'amber', 'copper']);
    },
    furnish: ({ site }) => {
      const { x: left, y: top } = site.frame;
      for (const [index, x] of lookoutPosts.entries()) {
        const next = lookoutPosts[index + 1];
        if (next)
          drawLampLine(site.canvas, [x - left, 47 - top], [next - left, 47 - top], { sag: 7, colour: 'copper' });
        bellPost(site, x, 80, 'amber');
      }
      for (const [x, awake] of [
        [76, false],
        [90, false],
        [103, true],
        [268, false],
        [742, true],
        [926, false],
        [940, false],
      ] as const)
        rooster(site, x, 64, awake);
    },
  }),
  f_plank: like(gallery, {
    gloom: dusk(220, 420),
    style: {
      behind: room => {
        chasm(room);
        piers(room.site, 240, 580, 128, 240);
      },
      floor: laid(rows(10, [40, 70]), planks, { dark: 2.2, range: 2.4 }),
    },
    furnish: ({ site }) => {
      // The boards end one by one.
      for (const [row, long] of [9, 26, 15, 34, 6, 20].entries())
        site
          .box(160, 80 + row * 10, long + 1, 10, 'ink')
          .box(160, 81 + row * 10, long, 8, row % 2 ? 'bark' : mix('bark', 'clay', 0.4))
          .box(160, 81 + row * 10, long, 1, 'clay');
    },
  }),
  f_village: like(yard, {
    gloom: (_x, y) => darkest.half * Math.max(0, 1 - y / 60),
    style: { door: () => undefined },
    furnish: room => {
      yibbHouse(64, 74, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      yibbHouse(254, 132, ['rust', 'copper', 'amber', 'honey', 'cream'], { x: 66, colour: 'cobalt', open: true })(room);
      yibbHouse(404, 92, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      drawLampLine(room.site.canvas, [60, 96], [262, 92], { sag: 8, colour: 'copper', every: 14 });
      drawLampLine(room.site.canvas, [380, 92], [570, 96], { sag: 8, colour: 'copper', every: 14 });
    },
  }),
  f_hub: like(yard, {
    ground: room => compass(room, 220, 140, 42, ['honey', 'copper', 'plum']),
    furnish: room => {
      const house = drawHouse({
        size: [132, 100],
        wall: 44,
        roof: 44,
        ridge: 10,
        shape: 'dome',
        rime: false,
        tiles: ['ink', 'pine', 'moss', mix('moss', 'leaf', 0.5), 'leaf', 'lime'],
        boards: ['ink', 'bark', mix('bark', 'clay', 0.5), 'clay', mix('clay', 'sand', 0.5), 'sand'],
        door: { x: 74, colour: 'moss', open: true },
        panes: [{ x: 96, curtain: 'coral' }],
        portholes: [[66, 36, 7]],
      });
      room.site.put(house, 446, 0);
    },
  }),
  f_bird: like(gallery, {
    furnish: ({ site }) => {
      bellPost(site, 96, 120);
      bellPost(site, 1396, 120);
    },
    finish: picture => loop(picture, { x: 400, width: 700 }, { x: 400, width: 100 }),
    style: {
      behind: room => {
        chasm(room, evenCliffs);
        piers(room.site, 190, 1310, 150, 240);
      },
    },
    above: nearRails([
      [84, 176, 160],
      [1324, 1416, 160],
    ]),
  }),
  f_nereth: like(yard, {
    furnish: ({ site }) => {
      for (const x of [46, 272]) moonLamp(site, x, 196, 6, 'amber');
    },
  }),
  f_kitchen: kitchen,
  f_moopy: like(yard, {
    furnish: ({ site }) => {
      drawLampLine(site.canvas, [190, 84], [356, 84], { sag: 9, colour: 'violet', every: 10 });
      for (const [x, y] of [
        [212, 66],
        [268, 54],
        [324, 68],
      ] as const)
        moonLamp(site, x, y, 7, 'lilac');
    },
  }),
  f_snail: like(yard, {
    // The track lies behind the fence.
    mend: floor => floor.mark({ x: 20, y: 80, width: 300, height: 100 }),
    ground: ({ site }) => {
      for (const y of [106, 132]) for (let x = 24; x < 316; x += 10) site.box(x, y, 6, 1, 'cream');
      for (let j = 0; j < 80; j++)
        for (let i = 0; i < 12; i++) site.set(288 + i, 84 + j, ((i >> 2) + (j >> 2)) % 2 ? 'white' : 'ink');
      for (let j = 84; j < 164; j++) site.box(48, j, 2, 1, 'cream');
    },
    furnish: ({ site }) => {
      for (const [index, colour] of (['coral', 'honey', 'aqua', 'lilac', 'lime', 'rose'] as const).entries())
        moonLamp(site, 46 + index * 50, 56, 4, colour);
    },
  }),
  f_sullimoop: ghostHome,
  f_wendimoop: cousinHome,
  f_taxi: like(gallery, {
    plan: { solid: ['taxibarrier'] },
    style: {
      behind: ({ site }) => {
        river(site, { x: 0, y: -96, width: 320, height: 156 }, 'amber');
        for (const [x, y] of [
          [40, -100],
          [120, -104],
          [232, -102],
          [292, -98],
        ] as const)
          moonLamp(site, x, y, 3, 'amber');
      },
    },
    // The lamp of the landing, and what the water gives back of it.
    lights: [
      { x: 92, y: 24, rx: 60, ry: 50, strength: 0.6, warm: true },
      { x: 160, y: 40, rx: 190, ry: 120, strength: 0.62 },
    ],
    furnish: ({ site }) => bellPost(site, 92, 6, 'amber'),
  }),
  f_battle: like(gallery, {
    gloom: dusk(340, 180),
    // The same every 20 pixels, since this way is longer than it is.
    style: {
      behind: ({ site }) => suspension(site, 0, 1500, 106, 262, [150, 700, 1250]),
      floor: laid(evenPlates, steel, { dark: 2, range: 2.2 }),
      edge: { ...gallery.edge, drop: [12, 12] },
      lamps: undefined,
      adorn: undefined,
    },
  }),
};

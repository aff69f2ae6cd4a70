import { type Colour, mix } from '#art/kit';
import { drawHouse } from '../../props/houses';
import { chanceAt, drawLampLine } from '../../sky';
import { starWindow, terminal } from '../decor';
import { laid, rows, slabs } from '../floors';
import type { Dressing, PaintThing, Quarter, Style } from '../painter';
import { runner } from '../textiles';
import { all, hanging, lintel, meadowEdge, nearRails, overhead, uprights, washing } from './foundry-foreground';
import { cousinHome, ghostHome, kitchen, yibbHouse } from './foundry-homes';
import {
  alarm,
  dump,
  evenPlates,
  gallery,
  molten,
  paleFlower,
  repeated,
  steel,
  webbed,
  wild,
  works,
  yard,
} from './foundry-places';
import {
  awning,
  bellPost,
  boiler,
  boots,
  coil,
  compass,
  dogDoor,
  emitter,
  errorScreen,
  goal,
  groove,
  helmets,
  history,
  ladder,
  lightJars,
  lightShaft,
  moonLamp,
  organ,
  parcel,
  paws,
  pit,
  quay,
  shiftClock,
  signBack,
  spearRack,
  ventilator,
} from './foundry-sights';
import { chasm, falls, furnace, greatPipe, machinery, piers, river, slag, suspension } from './foundry-works';

const things: Readonly<Record<string, PaintThing>> = {
  f_backsign: signBack,
  f_lobbywindow: ({ site }, { x, y, width }) =>
    starWindow(site, { x: x + 4, y: y - 12, width: width - 8, height: 20 }, ['amber', 'copper', 'rust']),
  f_yibbhistory: history,
  quicksolve: ({ site }, { x, y, width }) => terminal(site, x + (width >> 1) - 15, y - 16, 30),
  saver: pit,
};

const like = (style: Style, dressing: Dressing = {}): Dressing => ({
  ...dressing,
  style: { ...style, things, ...dressing.style },
});

const full = { dark01: 0.66, dark02: 0.54 } as const;
type Dark = keyof typeof full;

/** Light on the left turns into dark on the right, or the other way round if the first place lies behind the second. */
const dusk =
  (bright: number, black: number, dark: Dark = 'dark02') =>
  (x: number): number =>
    full[dark] * Math.max(0, Math.min(1, (x - bright) / (black - bright)));

// The puzzles: where beams begin, and in which grooves the pylons slide.

type Line = readonly [fromX: number, fromY: number, toX: number, toY: number];

const square = (x: number, y: number, size: number): Line[] => [
  [x, y, x + size, y],
  [x, y + size, x + size, y + size],
  [x, y, x, y + size],
  [x + size, y, x + size, y + size],
];

const puzzle = (beams: readonly (readonly [number, number])[], grooves: readonly Line[], rest: Dressing): Dressing => ({
  ...rest,
  ground(room) {
    for (const [x, y, toX, toY] of grooves) groove(room.site, [x, y], [toX, toY]);
    for (const area of room.marked('beamwall')) goal(room.site, area);
    rest.ground?.(room);
  },
  furnish(room) {
    for (const [x, y] of beams) emitter(room.site, x, y);
    rest.furnish?.(room);
  },
});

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

const dressings: Readonly<Record<string, Dressing>> = {
  // Brumewick's last scene brings the player in.
  f_start: {
    plan: { arrivals: [[160, 490]] },
    style: {
      behind: room => {
        machinery({ fires: 0, wheels: 0 })(room);
        // Six fires on each side, each nearer to the end of its shift.
        for (const [index, y] of [96, 168, 240, 312, 384, 456].entries())
          for (const side of [-1, 1]) furnace(room.site, 160 + side * (index % 2 ? 62 : 92), y, 22, 15);
      },
    },
    above: overhead([132, 276, 420]),
  },
  f_gribb: { furnish: ({ site }) => boiler(site, 152, 37) },
  f_corridor: {
    furnish: ({ site }) => {
      for (const x of [190, 250, 310]) ventilator(site, x, 224, 9, 'coral', x);
    },
    above: uprights([216, 344, 500]),
  },
  f_fexa: {
    ground: room => {
      paws(room, 60, 470, 150);
      paws(room, 110, 370, 186);
    },
    furnish: ({ site }) => dogDoor(site, 346, 140),
  },
  f_quiche: {
    style: {
      behind: room => {
        machinery({ fires: 0, wheels: 0.5 })(room);
        // The air of the whole works comes through here. It smells of soup.
        for (const [x, y, radius] of [
          [68, 104, 24],
          [262, 96, 30],
        ] as const)
          ventilator(room.site, x, y, radius, 'teal', x);
      },
    },
    above: ({ site }) => {
      lintel(site, 140, 34, 40);
      // Cups, in the order of their owners' rank.
      for (const [index, colour] of (['coral', 'honey', 'aqua', 'lilac', 'mist'] as const).entries())
        site
          .box(124 + index * 16, 121, 9, 9, 'ink')
          .box(125 + index * 16, 122, 7, 7, colour)
          .box(133 + index * 16, 123, 2, 4, colour);
      site.box(116, 130, 88, 5, 'ink').box(117, 131, 86, 3, 'copper').box(117, 131, 86, 1, 'amber');
    },
  },
  f_puzzle1: puzzle(
    [[75, 105]],
    [
      [70, 180, 70, 260],
      [130, 200, 190, 200],
    ],
    { above: all(({ site }) => lintel(site, 220, 44, 20), nearRails([[262, 392, 120]])) },
  ),
  f_puzzle2: puzzle(
    [[315, 45]],
    [
      [310, 120, 310, 200],
      [310, 200, 350, 200],
      [350, 120, 350, 160],
      [350, 120, 390, 120],
      [230, 200, 270, 200],
      [270, 120, 270, 160],
    ],
    {
      furnish: ({ site }) => lightJars(site, 206, 296, 36),
      above: nearRails([
        [8, 198, 260],
        [424, 492, 260],
      ]),
    },
  ),
  f_puzzle3: puzzle(
    [
      [655, 125],
      [735, 125],
    ],
    [...square(590, 200, 60), ...square(730, 200, 60), [590, 320, 650, 320], [730, 320, 790, 320]],
    {
      furnish: ({ site }) => {
        for (const x of [624, 695, 766]) coil(site, x, 116);
      },
      above: nearRails([
        [466, 536, 140],
        [844, 994, 140],
      ]),
    },
  ),
  f_story1: {
    style: {
      behind: room => {
        machinery({ fires: 0.5, wheels: 0.5 })(room);
        shiftClock(room.site, 262, 214, 36);
      },
    },
  },
  f_story2: {
    style: {
      behind: room => {
        machinery({ fires: 0.4, wheels: 0 })(room);
        helmets(room.site, 58, 0, 500);
      },
    },
  },
  f_prechase: {
    plan: { frame: { x: 0, y: 0, width: 1500, height: 380 } },
    // A gallery above, which nobody reaches from here, and no floor on the water.
    mend: floor =>
      floor.mark({ x: 180, y: 48, width: 320, height: 70 }).mark({ x: 600, y: 240, width: 660, height: 40 }, 0),
    style: {
      behind: room => {
        machinery({ fires: 0.5, wheels: 0.7 })(room);
        river(room.site, { x: 596, y: 226, width: 668, height: 154 }, 'aqua');
      },
    },
    furnish: ({ site }) => {
      for (const x of [228, 308, 388, 468]) furnace(site, x, 38, 32, 17);
      for (const x of [590, 1272]) bellPost(site, x, 240, 'aqua');
      for (const x of [590, 1260]) quay(site, x, 282, 380);
    },
    above: nearRails([
      [164, 584, 280],
      [1276, 1356, 280],
    ]),
  },
  f_chase: {
    furnish: ({ site }) => {
      // One colour for each part of the maze.
      for (const [x, y, colour] of [
        [300, 206, 'aqua'],
        [640, 128, 'lime'],
        [600, 388, 'lilac'],
        [1040, 248, 'honey'],
        [1230, 308, 'coral'],
        [1180, 28, 'sky'],
        [120, 428, 'blush'],
      ] as const)
        moonLamp(site, x, y, 5, colour);
    },
  },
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
  f_lobby: {
    ground: ({ site }) => runner(site, { x: 206, y: 88, width: 28, height: 74 }, ['honey', 'cherry', 'wine']),
    furnish: ({ site }) => {
      shiftClock(site, 264, 56, 11);
      // Coats that nobody has collected.
      for (const [x, colour] of [
        [86, 'cherry'],
        [96, 'cobalt'],
      ] as const)
        site
          .box(x - 1, 47, 10, 23, 'ink')
          .box(x, 49, 8, 20, colour)
          .box(x, 49, 2, 20, mix(colour, 'white', 0.3))
          .box(x + 3, 46, 2, 3, 'honey');
    },
  },
  f_error: { furnish: ({ site }) => errorScreen(site, { x: 212, y: 84, width: 58, height: 30 }) },
  f_telescope: {
    furnish: ({ site }) => starWindow(site, { x: 122, y: 62, width: 176, height: 26 }, ['amber', 'copper', 'rust']),
  },
  f_stand: {
    furnish: ({ site }) => {
      awning(site, 264, 42, 78, ['white', 'rose']);
      drawLampLine(site.canvas, [84, 78], [240, 62], { sag: 6, colour: 'copper', every: 12 });
      for (const [x, colour] of [
        [276, 'honey'],
        [296, 'blush'],
        [316, 'mint'],
      ] as const)
        moonLamp(site, x, 64, 4, colour);
    },
  },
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
    style: { wall: { ...wild.wall, heights: [66, 26] } },
    furnish: ({ site }) => {
      // The board on which notes light up.
      site
        .box(106, 76, 108, 60, 'ink')
        .box(107, 77, 106, 58, 'bark')
        .box(107, 77, 106, 1, 'copper')
        .box(110, 80, 100, 52, 'pitch');
      organ(site, 82, 140, [44, 52, 60]);
      organ(site, 217, 140, [60, 52, 44]);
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
  f_path: {
    furnish: ({ site }) => {
      lightJars(site, 262, 360, 295, 'amber');
      lightJars(site, 1030, 1150, 75, 'amber');
    },
    style: {
      behind: room => {
        machinery({ fires: 0.3, wheels: 0.6 })(room);
        // What the works pour away runs along, and falls.
        slag(room.site, 0, 800, 462, 20);
        slag(room.site, 790, 1500, 252, 20);
        greatPipe(room.site, { at: 776, thick: 22, upright: true, from: 30, to: 262, near: 0.9 });
        slag(room.site, 780, 800, 262, 210);
      },
    },
  },
  f_view: like(gallery, {
    ground: room => {
      runner(room.site, { x: 330, y: 96, width: 340, height: 28 }, ['amber', 'petrol', 'abyss']);
      compass(room, 500, 110, 34, ['honey', 'amber', 'copper']);
    },
    furnish: ({ site }) => {
      for (const x of [120, 330, 670, 880]) bellPost(site, x, 80, 'amber');
    },
  }),
  f_prespear: like(alarm, {
    ground: room => {
      boots(room, 240, 170, 490);
    },
    furnish: ({ site }) => {
      for (const x of [34, 104, 214]) spearRack(site, x, 100);
      for (let y = 200; y < 480; y += 80) for (const x of [184, 296]) moonLamp(site, x, y, 6, 'coral');
    },
  }),
  f_spear: like(alarm, {
    style: {
      passage: { own: false, paint: () => undefined },
      floor: laid(evenPlates, steel, { dark: 1.7, range: 2.4 }),
    },
    furnish: ({ site }) => {
      for (let y = 30; y < 160; y += 80) for (const x of [104, 216]) moonLamp(site, x, y, 6, 'coral');
    },
    ground: room => boots(room, 160, 0, 160),
    finish: picture => repeated(picture, 160, 'down'),
  }),
  f_corner: like(alarm, {
    ground: room => {
      // Whatever bent the bars has also cracked the plates.
      for (let crack = 0; crack < 9; crack++)
        for (let step = 0; step < 26; step++) {
          const angle = (crack * Math.PI) / 4.5 + Math.sin(step / 3 + crack) * 0.16;
          const [x, y] = [
            Math.round(160 + Math.cos(angle) * (24 + step)),
            Math.round(120 + Math.sin(angle) * (22 + step)),
          ];
          if (room.floor.has(x, y)) room.site.set(x, y, 'ink').tint(x + 1, y, 'fog', 0.2);
        }
    },
    furnish: ({ site }) => {
      for (const x of [86, 212]) spearRack(site, x, 60);
      for (const x of [52, 268]) ventilator(site, x, 120, 16, 'coral', x);
    },
  }),
  f_plank: like(gallery, {
    gloom: dusk(220, 420),
    style: { floor: laid(rows(10, [40, 70]), planks, { dark: 2.2, range: 2.4 }) },
    furnish: ({ site }) => {
      // The boards end one by one.
      for (const [row, long] of [9, 26, 15, 34, 6, 20].entries())
        site
          .box(160, 80 + row * 10, long + 1, 10, 'ink')
          .box(160, 81 + row * 10, long, 8, row % 2 ? 'bark' : mix('bark', 'clay', 0.4))
          .box(160, 81 + row * 10, long, 1, 'clay');
    },
  }),
  f_tunnel: like(dump, {
    furnish: room => {
      lightShaft(room, 160, 0, 158, 40, 'honey');
      for (const [x, y] of [
        [128, 150],
        [136, 156],
        [186, 152],
        [194, 146],
      ] as const)
        paleFlower(room.site, x, y, 6);
    },
  }),
  f_chute: like(dump, {
    style: {
      behind: room => {
        dump.behind!(room);
        falls(room.site, 60, 0, 236);
        falls(room.site, 250, 0, 356);
      },
    },
  }),
  f_dummy: like(dump, {
    gloom: (x, y) => (y < 200 || x < 80 || x > 240 ? full.dark01 : full.dark01 * Math.max(0, 1 - (y - 200) / 40)),
    style: { wall: { ...dump.wall, heights: [54, 26] } },
    // The ladder stands against the wall of the lower floor.
    mend: floor => floor.mark({ x: 150, y: 180, width: 20, height: 60 }, 0),
    furnish: ({ site }) => ladder(site, 150, 178, 242),
    above: washing(84, 236, 70, ['coral', 'honey', 'sky', 'lilac', 'mint']),
  }),
  f_village: like(yard, {
    gloom: (_x, y) => full.dark02 * Math.max(0, 1 - y / 60),
    style: { door: () => undefined },
    furnish: room => {
      yibbHouse(64, 74, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      yibbHouse(254, 132, ['rust', 'copper', 'amber', 'honey', 'cream'], { x: 66, colour: 'cobalt', open: true })(room);
      yibbHouse(404, 92, ['navy', 'cobalt', 'cobalt', 'sky', 'ice'])(room);
      drawLampLine(room.site.canvas, [60, 96], [262, 92], { sag: 8, colour: 'copper', every: 14 });
      drawLampLine(room.site.canvas, [380, 92], [570, 96], { sag: 8, colour: 'copper', every: 14 });
      history(room, { x: 140, y: 140, width: 70, height: 20 });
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
    finish: picture => repeated(picture, 100, 'right', 400, 1100),
    style: {
      behind: room => {
        chasm(room);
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
  f_prepuzzle: {
    furnish: ({ site }) => {
      bellPost(site, 122, 80, 'aqua');
      bellPost(site, 188, 80, 'aqua');
    },
    above: nearRails([[8, 512, 140]]),
  },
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
    furnish: ({ site }) => bellPost(site, 92, 6, 'amber'),
  }),
  f_pacing: {
    ground: ({ site }) => {
      // A belt that would bring one back, if it ran.
      for (let x = 24; x < 356; x += 24)
        for (let i = 0; i < 8; i++) {
          const half = i < 4 ? i : 7 - i;
          site.tint(x + half, 156 + i, 'honey', 0.5);
          site.tint(x + half + 1, 156 + i, 'honey', 0.5);
        }
    },
    furnish: ({ site }) => {
      for (let x = 40; x < 360; x += 60) ventilator(site, x, 122, 10, x % 120 === 40 ? 'amber' : 'coral', x);
    },
  },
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
  f_exit: like(molten),
};

export const foundry: Quarter = {
  style: { ...works, things },
  dressings,
  doors: ['exit', 'nerethfight truetp', 'shop tortoise', 'shop yibb', 'wendidoor'],
};
